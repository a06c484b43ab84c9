/*
 * Supplies the written coaching for a set of lower-leg exercises as plain data, with nothing
 * computed at run time. A lookup by exercise id gives an ordered list of steps, and each step is a
 * pair holding the same instruction in Dutch first and English second. The steps follow one
 * movement from start to finish: set-up, the effort on the out-breath, the controlled return on
 * the in-breath, a warning about a typical mistake, then advice on progressing, often with what to
 * log. Position alone carries both language and step order, since neither is labelled. The type
 * import is erased on compilation, so it only checks the shape.
 */
import type { ExerciseSteps } from './types';

/**
 * Keep both halves of a pair in step when editing: counts, repetitions and weights are written out
 * in each language, so raising the 5 kg jump in calves_08 means changing two strings. Swapping the
 * halves would still compile, as both are strings, but would show the wrong language. Logging
 * advice depends on the equipment: calves_03 logs one dumbbell of the pair, calves_08 bar plus
 * plates, calves_20 the set weight without the arm, and calves_01 0 kg. Some texts lean on other
 * exercises, as calves_24 does on the wall version in calves_22. Importers share this one object,
 * so a change made at run time reaches them all.
 */
export const calves: ExerciseSteps = {
  calves_01: [
    [
      'Ga vlak bij een muur staan en leg er je vingertoppen tegenaan. Zet je voeten op heupbreedte, met je tenen recht vooruit. Je knieën zijn gestrekt, maar niet op slot.',
      'Stand close to a wall and rest your fingertips on it. Place your feet hip-width apart with your toes straight ahead. Your knees are straight but not locked.',
    ],
    [
      'Adem uit en kom in twee tellen op je tenen, zo hoog als je kunt. Druk daarbij vooral door je grote en tweede teen.',
      'Breathe out and rise onto your toes over two counts, as high as you can. Push mostly through your big toe and the one next to it.',
    ],
    [
      'Adem in en breng je hielen in drie tellen terug naar de vloer. Laat ze even echt rusten, zodat je elke keer vanuit stilstand begint.',
      'Breathe in and bring your heels back to the floor over three counts. Let them truly rest for a moment, so that every repetition starts from a standstill.',
    ],
    [
      'Let op: val je naar voren tegen de muur, dan rol je over je tenen in plaats van omhoog te gaan. Denk aan je kruin die naar het plafond gaat en houd je handen licht.',
      'Watch out: if you lean into the wall, you are rolling over your toes instead of going up. Think of the crown of your head rising to the ceiling, and keep your hands light.',
    ],
    [
      'Kuiten zijn gewend om je de hele dag te dragen, dus 15 keer lukt vaak snel. Ga dan niet sneller maar verder: zet je voorvoeten op een step, of doe het op één been. Noteer 0 kg.',
      'Calves are used to carrying you all day, so you may soon reach 15. Do not go faster then, but further: put the balls of your feet on a step, or use one leg. Log 0 kg.',
    ],
  ],
  calves_02: [
    [
      'Zet één hand tegen een muur en verplaats je gewicht naar één voet. Buig je andere knie, zodat die voet achter je los van de vloer is. Houd je heupen even hoog.',
      'Place one hand on a wall and move your weight onto one foot. Bend your other knee so that that foot is off the floor behind you. Keep your hips level.',
    ],
    [
      'Kom in twee tellen zo hoog mogelijk op je voorvoet terwijl je uitademt. Eindig boven je grote teen en tel daar één.',
      'Take two counts to rise as high as you can on the ball of your foot, breathing out. Finish above your big toe and count one there.',
    ],
    [
      'Laat je hiel in drie tellen zakken en adem in. Houd je knie gestrekt; veren vanuit je knie telt niet mee.',
      'Lower your heel over three counts, breathing in. Keep your knee straight; a bounce from the knee does not count.',
    ],
    [
      'Let op: na een paar herhalingen wordt de beweging ongemerkt half zo hoog. Kies een punt op de muur waar je kruin bovenin bij komt. Haal je dat niet meer, dan is de set klaar.',
      'Watch out: after a few repetitions you may be rising only half as high without noticing. Pick a spot on the wall that the top of your head reaches. When you no longer get there, the set is over.',
    ],
    [
      'Begin met je zwakste been en doe met het andere niet méér. Lukken er nog geen 10, duw dan een beetje mee met je hand of tik je andere tenen aan. Vanaf 15 pak je een dumbbell.',
      'Begin with your weaker leg and do no more on the other. If you cannot manage 10 yet, push a little with your hand or touch down with your other toes. From 15 on, pick up a dumbbell.',
    ],
  ],
  calves_03: [
    [
      'Neem in elke hand een dumbbell en laat ze naast je heupen hangen. Sta rechtop op een vlakke vloer, met je voeten op heupbreedte en je schouders laag.',
      'Take a dumbbell in each hand and let them hang beside your hips. Stand upright on a level floor with your feet hip-width apart and your shoulders low.',
    ],
    [
      'Adem uit en duw de ballen van je voeten in de vloer, tot je na twee tellen hoog op je tenen staat. Blijf één tel boven zonder te wankelen.',
      'Breathe out and push the balls of your feet into the floor until, after two counts, you are high on your toes. Stay up for one count without wobbling.',
    ],
    [
      'Zak in drie tellen terug terwijl je inademt. De dumbbells gaan recht omlaag en zwaaien niet.',
      'Come back down over three counts as you breathe in. The dumbbells travel straight down and do not swing.',
    ],
    [
      'Let op: met volle handen kun je nergens steunen. Kantel je steeds naar voren, kijk dan naar een vast punt en verdeel het gewicht over je hele voorvoet. Gaat het nog mis, doe dan de versie op één been met een hand aan de muur.',
      'Watch out: with your hands full, you have nothing to hold on to. If you keep tipping forward, look at a fixed point and spread your weight over the whole ball of your foot. If that fails, do the single-leg version with a hand on the wall.',
    ],
    [
      'Noteer één dumbbell. Je kuiten kunnen meer dan je denkt: begin gerust met een stevig paar. Meestal is je greep het eerst op; sta dan liever op een step of op één been dan dat je steeds zwaarder gaat.',
      'Log one dumbbell. Your calves can do more than you think, so feel free to begin with a solid pair. Grip usually goes first; then use a step or one leg instead of ever heavier weights.',
    ],
  ],
  calves_04: [
    [
      'Houd één dumbbell in de hand aan de kant van je standbeen en leg je andere hand tegen een muur. Til je vrije voet achter je op. Je standvoet wijst recht naar voren.',
      'Hold one dumbbell in the hand on the side of your standing leg and put your other hand on a wall. Lift your free foot behind you. Your standing foot points straight ahead.',
    ],
    [
      'Adem uit en kom in twee tellen recht omhoog op je voorvoet. Bovenin staat je hiel boven je middelste tenen, niet naar buiten gedraaid.',
      'Breathe out and go straight up onto the ball of your foot over two counts. At the top your heel is above your middle toes, not swung outwards.',
    ],
    [
      'Adem in en laat je in drie tellen zakken, tot je hiel de vloer raakt. Het gewicht maakt dit deel zwaar, dus juist hier niet haasten.',
      'Breathe in and lower yourself over three counts until your heel meets the floor. The weight makes this part hard, so it is the last place to hurry.',
    ],
    [
      'Let op: duw je met je hand tegen de muur omhoog, dan til je de dumbbell voor niets. Steun met twee vingers. Heb je meer nodig, neem dan een lichtere.',
      'Watch out: if your hand pushes you up the wall, you are carrying the dumbbell for nothing. Use two fingers for support. If you need more than that, choose a lighter one.',
    ],
    [
      'Eerst alle herhalingen links, dan draai je om en doe je rechts, met de dumbbell in je andere hand. Begin licht en noteer die ene dumbbell. Haal je aan beide kanten 15 keer je volle hoogte, dan mag er 2 kg bij.',
      'Do all repetitions on the left, then turn round and do the right with the dumbbell in your other hand. Begin light and log that one dumbbell. When both sides reach full height 15 times, add 2 kg.',
    ],
  ],
  calves_05: [
    [
      'Zet de step tegen een muur of bij een leuning, zodat je je kunt vasthouden. Ga er met de ballen van je voeten op staan, op heupbreedte, met je hielen vrij over de rand. Strek je knieën.',
      'Put the step by a wall or a rail so that you can hold on. Stand on it with the balls of your feet, hip-width apart, heels free over the edge. Straighten your knees.',
    ],
    [
      'Duw je in twee tellen omhoog tot je hoog op je tenen staat en adem uit. Ga door voorbij het punt waarop je voeten horizontaal zijn.',
      'Push up over two counts until you are high on your toes, breathing out. Keep going past the point where your feet are level.',
    ],
    [
      'Adem in en zak in drie tot vier tellen, tot je hielen onder de rand van de step komen en je kuiten rekken. Wacht daar één tel.',
      'Breathe in and take three to four counts to sink until your heels are below the edge of the step and your calves stretch. Wait there for one count.',
    ],
    [
      'Let op: terugveren uit die rek laat je achillespees werken in plaats van je kuit, en dat neemt hij je soms kwalijk. Die tel onderin is er om de vering eruit te halen. Schuiven je voeten weg, stap dan even af en zet ze opnieuw.',
      'Watch out: bouncing out of that stretch makes your Achilles tendon work instead of your calf, and it may complain later. The count at the bottom is there to stop that. If your feet slide off, step down and set them again.',
    ],
    [
      'Zak de eerste week niet verder dan tot je voeten horizontaal zijn; anders kunnen je kuiten dagen stijf blijven. Bouw op tot 15 keer de hele weg en noteer 0 kg. Daarna neem je dumbbells of ga je op één been staan.',
      'For the first week, stop when your feet are level, or your calves may be stiff for days. Build up to 15 over the full path and log 0 kg. After that, add dumbbells or stand on one leg.',
    ],
  ],
  calves_06: [
    [
      'Ga met de bal van één voet op de rand van een step staan die niet kan kantelen. Houd een muur of leuning vast. Haak je vrije voet losjes achter je standbeen.',
      'Stand with the ball of one foot on the edge of a step that cannot tip. Hold on to a wall or rail. Hook your free foot loosely behind your standing leg.',
    ],
    [
      'Adem uit, duw je in twee tellen omhoog en houd je hoogste punt één tel vast. Je heup blijft recht boven je voet.',
      'Breathe out, push up over two counts and hold your highest point for one. Your hip stays directly above your foot.',
    ],
    [
      'Laat je hiel in vier tellen tot onder de rand zakken en adem in. Stop waar de rek prettig blijft.',
      'Lower your heel below the edge over four counts, breathing in. Stop where the stretch still feels comfortable.',
    ],
    [
      'Let op: rolt je enkel naar buiten, dan sta je op je kleine tenen en kun je van de step glijden. Houd druk onder je grote teen. Lukt dat niet meer, zet dan je andere voet erbij en stop. Heb je een pijnlijke achillespees, overleg dan eerst met een fysiotherapeut.',
      'Watch out: if your ankle rolls outwards, you end up on your little toes and can slip off the step. Keep pressure under your big toe. When you no longer can, put your other foot down and stop. If your Achilles tendon hurts, talk to a physiotherapist first.',
    ],
    [
      'Doe links en rechts evenveel en begin waar je minder hoog komt. Haal je er nog geen 10, ga dan met twee benen omhoog en met één omlaag. Na 15 kun je een dumbbell in je vrije hand nemen. Noteer 0 kg zolang je die niet gebruikt.',
      'Do the same number left and right, starting where you rise less high. If you cannot do 10 yet, go up on two legs and down on one. After 15 you can take a dumbbell in your free hand. Log 0 kg as long as you go without.',
    ],
  ],
  calves_07: [
    [
      'Leg de dumbbells naast een lage, stabiele step. Pak ze op, stap er met je hele voet op en schuif dan pas naar achteren, tot je hielen vrij zijn. Je armen hangen recht omlaag.',
      'Lay the dumbbells beside a low, stable step. Pick them up, step on with your whole foot and only then shuffle back until your heels are free. Your arms hang straight down.',
    ],
    [
      'Kom in twee tellen op je tenen terwijl je uitademt. Houd de dumbbells dicht langs je lichaam, want als ze naar voren zwaaien, ga jij mee.',
      'Rise onto your toes over two counts as you breathe out. Keep the dumbbells close to your body, because if they swing forward, you will follow.',
    ],
    [
      'Adem in en zak in drie tellen tot je hielen een paar centimeter onder de rand zijn. Sta één tel stil voor je weer omhoogduwt.',
      'Breathe in and sink over three counts until your heels are a few centimetres below the edge. Stand still for one count before you push up again.',
    ],
    [
      'Let op: je kunt je hier niet vastgrijpen. Oefen dus eerst zonder gewicht met losse handen. Wankel je, stap dan naar achteren van de step af in plaats van je te redden met een gewicht in je hand. Heb je een pijnlijke achillespees, overleg dan eerst met een fysiotherapeut.',
      'Watch out: you cannot grab hold of anything here, so practise without weight and with your hands free first. If you wobble, step back off the step rather than trying to save yourself with a weight in your hand. If your Achilles tendon hurts, talk to a physiotherapist first.',
    ],
    [
      'Gebruik minder dan op de vloer, want de weg is langer. Noteer één dumbbell. Kom je bij de vijftiende nog even hoog als bij de eerste, neem dan het volgende paar.',
      'Use less than on the floor, because the path is longer. Log one dumbbell. When your fifteenth is still as high as your first, take the next pair.',
    ],
  ],
  calves_08: [
    [
      'Hang de stang net onder schouderhoogte en zet de safeties een handbreedte daaronder. Leg hem op de spieren van je bovenrug, til hem uit en stap één kleine pas naar achteren. Je blijft boven de safeties staan, met je voeten op heupbreedte.',
      "Hook the bar just below shoulder height with the safeties a hand's width lower. Rest it on your upper back muscles, lift it out and take one small step back. Stay above the safeties with your feet hip-width apart.",
    ],
    [
      'Adem uit en duw je in twee tellen recht omhoog op je tenen. Span je buik en billen aan, zodat alleen je enkels bewegen.',
      'Breathe out and push straight up onto your toes over two counts. Tighten your stomach and glutes so that only your ankles move.',
    ],
    [
      'Adem in en laat je hielen in drie tellen naar de vloer komen. Vind je balans voordat je opnieuw omhooggaat.',
      'Breathe in and bring your heels to the floor over three counts. Find your balance before you go up again.',
    ],
    [
      'Let op: een stang op je rug maakt elke wankeling groter. Buig je je knieën om hem omhoog te krijgen, dan is hij te zwaar. Raak je uit evenwicht, zak dan door je knieën tot de safeties hem dragen.',
      'Watch out: a bar on your back makes every wobble bigger. If you bend your knees to get it up, it is too heavy. If you lose your balance, bend your knees until the safeties carry it.',
    ],
    [
      'Begin met de lege stang, ook als je er veel meer mee kunt squatten, en noteer stang plus schijven. Ga met 5 kg omhoog zodra je bovenin één tel stil kunt staan, 15 keer achter elkaar. Loop daarna naar voren tot de stang de steunen raakt.',
      'Start with the empty bar, even if you squat far more, and log bar plus plates. Add 5 kg once you can stand still for a count at the top 15 times in a row. Then walk forward until the bar touches the uprights.',
    ],
  ],
  calves_09: [
    [
      'Ga op de rand van het bankje zitten met je voeten plat op heupbreedte en je knieën recht boven je enkels. Leg je handen op je bovenbenen, vlak achter je knieën.',
      'Sit on the edge of the bench with your feet flat and hip-width apart, knees right above your ankles. Rest your hands on your thighs, just behind your knees.',
    ],
    [
      'Adem uit en til je hielen in twee tellen zo hoog mogelijk op. Je knieën gaan recht omhoog, als twee zuigers.',
      'Breathe out and lift your heels as high as possible over two counts. Your knees rise straight up like two pistons.',
    ],
    [
      'Laat je hielen in drie tellen zakken tot ze de vloer aantikken, terwijl je inademt. Begin dan direct opnieuw.',
      'Lower your heels over three counts until they tap the floor, breathing in. Then start again straight away.',
    ],
    [
      'Let op: staan je voeten ver naar voren, dan schuif je ze weg in plaats van je hielen te tillen. Zet ze onder je knieën, of zelfs een klein stukje naar achteren.',
      'Watch out: with your feet far out in front, you slide them away instead of lifting your heels. Put them under your knees, or even a touch further back.',
    ],
    [
      'Met gebogen knieën werkt vooral de soleus, de diepe kuitspier die bij wandelen en hardlopen steeds doorwerkt. Zonder gewicht is dit licht: druk met je handen op je knieën voor weerstand, of leg er een schijf op. Noteer 0 kg.',
      'Bent knees shift the work to the soleus, the deep calf muscle that keeps working when you walk or run. Without weight this is light: press on your knees with your hands for resistance, or add a plate. Log 0 kg.',
    ],
  ],
  calves_10: [
    [
      'Ga op het bankje zitten met je voeten onder je knieën. Zet op elk bovenbeen een dumbbell rechtop, een paar centimeter achter je knieschijf, en houd hem met je hand in evenwicht. Leg er een handdoek onder als de rand drukt.',
      'Sit on the bench with your feet under your knees. Stand a dumbbell upright on each thigh, a few centimetres behind the kneecap, and steady it with your hand. Put a towel underneath if the edge digs in.',
    ],
    [
      'Adem uit en druk je voorvoeten in de vloer, tot je hielen na twee tellen op hun hoogst zijn. De dumbbells reizen mee op je benen.',
      'Breathe out and press the balls of your feet into the floor until your heels are at their highest after two counts. The dumbbells ride along on your legs.',
    ],
    [
      'Adem in en breng ze in drie tellen terug. Laat je hielen zacht landen, anders hobbelen de dumbbells van hun plek.',
      'Breathe in and bring them back over three counts. Let your heels land softly, or the dumbbells will bump out of place.',
    ],
    [
      'Let op: trek je aan de dumbbells, dan til je met je biceps. Je handen houden ze alleen rechtop. Zet ze ook niet op je knieschijf zelf; daar zit niets dat de druk opvangt.',
      'Watch out: if you pull on the dumbbells, you are lifting with your biceps. Your hands only keep them upright. Do not rest them on the kneecap itself either; nothing there cushions the pressure.',
    ],
    [
      'Noteer het gewicht van één dumbbell. Begin met wat je makkelijk op je bovenbenen zet. Na 15 herhalingen met een tel bovenin neem je het volgende paar, tot het optillen en neerzetten onhandig wordt; ga dan op één been verder.',
      'Log the weight of one dumbbell. Start with what you can easily lift onto your thighs. After 15 repetitions with a count at the top, take the next pair, until picking them up gets awkward; then go on with one leg at a time.',
    ],
  ],
  calves_11: [
    [
      'Ga rechtop op het bankje zitten en zet één voet recht onder je knie. Schuif je andere voet een stuk naar voren, zodat hij niet kan meehelpen. Leg beide handen op het been dat gaat werken.',
      'Sit upright on the bench and place one foot directly under its knee. Slide your other foot well forward so that it cannot help. Rest both hands on the leg that is about to work.',
    ],
    [
      'Til de hiel onder die knie in twee tellen hoog op en adem uit. Druk met je handen licht tegen, dan heeft je kuit iets om te tillen.',
      'Lift the heel under that knee high over two counts, breathing out. Press down lightly with your hands to give your calf something to lift.',
    ],
    [
      'Adem in en laat je hiel in drie tellen zakken, terwijl je de druk van je handen gelijk houdt.',
      'Breathe in and lower your heel over three counts while keeping the pressure from your hands the same.',
    ],
    [
      'Let op: als je knie naar binnen of buiten zwaait, gaat je voet over de rand rollen. Stel je een lijn voor van je tweede teen naar je knie en blijf daarop.',
      'Watch out: if your knee swings in or out, your foot rolls onto its edge. Picture a line from your second toe to your knee and stay on it.',
    ],
    [
      'Doe 10 tot 15 herhalingen met je ene been en dan met je andere. Leun met je onderarm op je knie als je handdruk te weinig wordt. Daarna is een dumbbell op je bovenbeen de logische stap. Noteer 0 kg.',
      'Do 10 to 15 repetitions with one leg, then the other. Lean your forearm on your knee when hand pressure is no longer enough. After that, a dumbbell on your thigh is the logical step. Log 0 kg.',
    ],
  ],
  calves_12: [
    [
      'Ga op het bankje zitten met één voet onder je knie en de andere ver naar voren. Zet de dumbbell rechtop op het bovenbeen van je werkende kant, vlak achter de knieschijf, en houd hem met twee handen vast.',
      'Sit on the bench with one foot under its knee and the other well forward. Stand the dumbbell upright on the thigh of your working side, just behind the kneecap, and hold it with both hands.',
    ],
    [
      'Adem uit en breng je knie in twee tellen omhoog door je hiel op te tillen. Houd de dumbbell boven je scheenbeen, zodat hij recht op je kuit drukt.',
      'Breathe out and raise your knee over two counts by lifting your heel. Keep the dumbbell above your shin so that it loads your calf directly.',
    ],
    [
      'Adem in en laat je hiel in drie tot vier tellen zakken, tot hij de vloer net raakt.',
      'Breathe in and lower your heel over three to four counts until it only just touches the floor.',
    ],
    [
      'Let op: schuift de dumbbell naar je heup, dan wordt de oefening ineens licht en denk je dat je sterker bent. Zet hem terug voordat je verder telt.',
      'Watch out: if the dumbbell slides towards your hip, the exercise suddenly gets light and you think you have become stronger. Put it back before you count on.',
    ],
    [
      'Zet hem na de laatste herhaling over op je andere been en doe daar hetzelfde aantal. Begin licht, noteer dat gewicht en neem de volgende zodra je zwakste kuit 15 keer tot bovenin komt.',
      'After the last repetition, move it to your other leg and match the number. Begin light, log that weight, and take the next one up once your weaker calf gets right to the top 15 times.',
    ],
  ],
  calves_13: [
    [
      'Ga op het bankje zitten met je voeten en knieën op heupbreedte. Leg een schijf plat over je bovenbenen, net achter je knieën, met een handdoek eronder. Houd hem aan beide randen vast.',
      'Sit on the bench with your feet and knees hip-width apart. Lay a plate flat across your thighs, just behind your knees, with a towel underneath. Hold it by both edges.',
    ],
    [
      'Adem uit en druk de schijf in twee tellen omhoog door op je voorvoeten te komen. Hij blijft vlak liggen als je benen even hard werken.',
      'Breathe out and raise the plate over two counts by coming up on the balls of your feet. It stays level if both legs work equally hard.',
    ],
    [
      'Adem in en zak in drie tellen. Laat je hielen aantikken en houd je knieën op dezelfde afstand van elkaar.',
      'Breathe in and come down over three counts. Let your heels tap and keep your knees the same distance apart.',
    ],
    [
      'Let op: een schijf glijdt makkelijk van schuine bovenbenen, en dan ligt hij op je tenen. Kies een bankje waarop je knieën niet lager zijn dan je heupen en laat hem geen moment los.',
      'Watch out: a plate easily slides off sloping thighs and onto your toes. Use a bench that keeps your knees no lower than your hips, and do not let go of it for a moment.',
    ],
    [
      'Begin met een lichte schijf en noteer wat erop staat. Bij 15 herhalingen neem je de volgende schijf. Leg liever geen losse schijven op elkaar; wordt één schijf te licht, doe de oefening dan op één been.',
      'Start with a light plate and log what it says. At 15 repetitions, move up to the next plate. Avoid stacking loose plates; when a single one gets too light, use one leg at a time.',
    ],
  ],
  calves_14: [
    [
      'Zet een lage step vlak voor het bankje en ga zitten. Plaats de ballen van je voeten op de rand, met je hielen vrij aan de kant van het bankje. Je knieën staan boven je voorvoeten.',
      'Put a low step just in front of the bench and sit down. Place the balls of your feet on its edge, heels free on the side nearest the bench. Your knees are above the balls of your feet.',
    ],
    [
      'Duw je hielen in twee tellen omhoog terwijl je uitademt. Houd de top één tel vast en druk daarbij je grote tenen in de step.',
      'Push your heels up over two counts as you breathe out. Hold the top for one count, pressing your big toes into the step.',
    ],
    [
      'Adem in en laat je hielen in drie tellen tot onder de rand zakken. Rek je kuiten daar twee tellen; dat stuk krijg je op de vloer niet.',
      'Breathe in and let your heels sink below the edge over three counts. Stretch your calves there for two; this is the part the floor does not give you.',
    ],
    [
      'Let op: kantelt de step als je op de rand drukt, dan schieten je voeten eraf. Test hem eerst met je handen. Leg er desnoods aan de andere kant een schijf op. Laat een fysiotherapeut eerst kijken als je achillespees pijn doet.',
      'Watch out: if the step tips when you press on its edge, your feet will shoot off. Test it with your hands first. If need be, weigh down the far side with a plate. Have a physiotherapist look first if your Achilles tendon is sore.',
    ],
    [
      'Leun met je onderarmen op je bovenbenen om het zwaarder te maken, of leg er een dumbbell op. Doe dat pas als je 15 keer de hele weg haalt, van volle rek tot volle hoogte. Noteer 0 kg zonder extra gewicht.',
      'Lean your forearms on your thighs to make it harder, or rest a dumbbell there. Do so only when you can cover the whole path 15 times, from full stretch to full height. Log 0 kg without added weight.',
    ],
  ],
  calves_15: [
    [
      'Ga met je gezicht naar een muur staan en leg je handen er op borsthoogte tegenaan. Buig je knieën 20 tot 30 graden, alsof je op een hoge kruk gaat zitten, met je hielen op de vloer.',
      'Face a wall and put your hands on it at chest height. Bend your knees 20 to 30 degrees, as if about to sit on a high stool, with your heels on the floor.',
    ],
    [
      'Adem uit en til je hielen in twee tellen op. Je knieën houden precies dezelfde knik; je hele lichaam gaat als één blok omhoog.',
      'Breathe out and lift your heels over two counts. Your knees keep exactly the same bend; your whole body goes up as one block.',
    ],
    [
      'Adem in en laat je hielen in drie tellen zakken. Je blijft ook beneden door je knieën gezakt.',
      'Breathe in and lower your heels over three counts. Down here, too, you remain in your half squat.',
    ],
    [
      'Let op: de meeste mensen strekken hun knieën als het zwaar wordt, en dan is het een gewone calf raise. Kijk af en toe omlaag: je knieën horen de hele set even ver gebogen te blijven.',
      'Watch out: most people straighten their knees when it gets hard, which turns it into an ordinary calf raise. Glance down now and then: your knees should stay bent by the same amount for the whole set.',
    ],
    [
      'Branden je bovenbenen eerder dan je kuiten, buig je knieën dan iets minder. Lukken 15 herhalingen met een tel bovenin, ga dan over op één been. Noteer 0 kg.',
      'If your thighs burn before your calves do, bend your knees slightly less. When you manage 15 with a count at the top, change to one leg. Log 0 kg.',
    ],
  ],
  calves_16: [
    [
      'Zet beide handen op borsthoogte tegen een muur en sta op één been. Buig die knie 20 tot 30 graden boven je tenen en til je andere voet achter je op.',
      'Place both hands on a wall at chest height and stand on one leg. Bend that knee 20 to 30 degrees over your toes and lift your other foot behind you.',
    ],
    [
      'Duw je voorvoet in de vloer en til je hiel in twee tellen op, terwijl je uitademt. Je knie schuift mee omhoog, niet naar achteren.',
      'Push the ball of your foot into the floor and lift your heel over two counts as you breathe out. Your knee moves up with it, not back.',
    ],
    [
      'Adem in en laat je hiel in vier tellen zakken, zonder je knie verder te buigen of te strekken.',
      'Breathe in and lower your heel over four counts without bending or straightening your knee any further.',
    ],
    [
      'Let op: op één been zakt een gebogen knie makkelijk naar binnen en rolt je enkel mee. Richt je knie op je tweede teen. Blijft hij wegvallen, oefen dan eerst met twee benen.',
      'Watch out: on one leg, a bent knee easily drops inwards and your ankle rolls with it. Aim your knee at your second toe. If it keeps dropping in, practise on two legs first.',
    ],
    [
      'Maak je kant af voor je wisselt, en begin met het been waarop je minder stabiel staat. Hardlopers trainen zo de diepe kuitspier die bij elke pas remt en afzet. Na 15 per kant kun je een dumbbell vasthouden.',
      'Finish one side before changing, beginning with the leg that feels less steady. This is how runners train the deep calf muscle that brakes and pushes off at every stride. After 15 per side you can hold a dumbbell.',
    ],
  ],
  calves_17: [
    [
      'Ga met je voeten op heupbreedte bij een muur staan en steun met je vingertoppen. Strek je knieën en zorg dat je rustig tot vijf kunt tellen, hardop of met een klok in zicht.',
      'Stand by a wall with your feet hip-width apart and your fingertips on it. Straighten your knees and make sure that you can count to five steadily, aloud or with a clock in view.',
    ],
    [
      'Adem uit en kom in één tel op je tenen. Dit is alleen de aanloop; het echte werk begint bovenin.',
      'Breathe out and rise onto your toes in one count. This is merely the run-up; the real work begins at the top.',
    ],
    [
      'Laat je hielen in vijf tellen zakken en adem langzaam in. Verdeel de weg eerlijk: bij drie ben je halverwege en pas bij vijf raak je de vloer.',
      'Take five counts to lower your heels, breathing in slowly. Share out the distance fairly: at three you are halfway, and only at five do you touch the floor.',
    ],
    [
      'Let op: het laatste stuk gaat ongemerkt sneller, en dan sla je een deel van het werk over. Komen je hielen vóór de vijf neer, rem de volgende keer dan eerder af.',
      'Watch out: the final part speeds up unnoticed, and then you skip some of the work. If your heels land before five, start braking earlier on the next one.',
    ],
    [
      'Langzaam zakken geeft meer spierpijn dan je van een oefening zonder gewicht verwacht; begin met één of twee sets. Na 15 herhalingen doe je het omlaaggaan op één been. Bij een pijnlijke achillespees overleg je eerst met een fysiotherapeut.',
      'Slow lowering makes you sorer than you would expect without weight, so begin with one or two sets. After 15 repetitions, go down on one leg. If your Achilles tendon hurts, talk to a physiotherapist first.',
    ],
  ],
  calves_18: [
    [
      'Sta met twee voeten naast elkaar bij een muur en leg er een hand tegenaan. Spreek met jezelf af welk been het zakken doet; het andere helpt je alleen omhoog.',
      'Stand by a wall with both feet side by side and one hand on it. Decide which leg will do the lowering; the other only helps you up.',
    ],
    [
      'Adem uit en kom met beide voeten in één tel op je tenen. Verplaats je gewicht boven naar je werkende been en til je andere voet op.',
      'Breathe out and rise onto your toes with both feet in one count. At the top, move your weight onto your working leg and lift the other foot.',
    ],
    [
      'Adem in en laat je op dat ene been in vijf tellen zakken, tot je hiel de vloer raakt. Zet dan je andere voet weer neer voor de volgende.',
      'Breathe in and lower yourself on that one leg over five counts until your heel touches the floor. Then put your other foot down again for the next one.',
    ],
    [
      'Let op: plof je meteen na het optillen van je voet een stuk omlaag, dan is je kuit dit gewicht nog niet de baas. Laat de tenen van je andere voet licht meesteunen tot je gelijkmatig zakt.',
      'Watch out: if you drop as soon as you lift your foot, your calf cannot control this weight yet. Let the toes of your other foot share a little of it until you come down evenly.',
    ],
    [
      'Houd 10 tot 15 keer hetzelfde been aan en wissel daarna. Ga pas verder als je de volgende dag geen pijn in je achillespees hebt. Dan kun je op de rand van een step gaan staan en je hiel dieper laten zakken.',
      'Keep to the same leg for 10 to 15 repetitions, then change. Move on only if your Achilles tendon is free of pain the next day. You can then stand on the edge of a step and let your heel sink lower.',
    ],
  ],
  calves_19: [
    [
      'Zet je voeten op heupbreedte en raak met je vingertoppen een muur of stoelleuning aan. Verdeel je gewicht over beide voeten en strek je knieën.',
      'Place your feet hip-width apart and touch a wall or the back of a chair with your fingertips. Share your weight between both feet and straighten your knees.',
    ],
    [
      'Adem uit terwijl je in twee tellen zo hoog mogelijk op je tenen komt. Blijf daar drie tellen staan en adem gewoon door.',
      'Breathe out as you rise as high as possible onto your toes over two counts. Stay there for three more and keep breathing normally.',
    ],
    [
      'Adem in en zak in drie tellen terug. Begin weer zodra je hielen de vloer raken, want de rust zit niet onderin.',
      'Breathe in and come back down over three counts. Start again as soon as your heels touch the floor, because there is no rest at the bottom.',
    ],
    [
      'Let op: tijdens de pauze zak je vaak een centimeter of twee in. Duw bij de laatste tel nog eens na, alsof je iets van een hoge plank wilt pakken.',
      'Watch out: during the pause you often sink by a centimetre or two. Give an extra push on the last count, as if reaching for something on a high shelf.',
    ],
    [
      'Hier maak je niet het gewicht groter, maar de pauze langer: van drie naar vijf tellen zodra 15 keer lukt. Krijg je kramp in je voetzool, stap dan even rond en houd de pauze korter. Noteer 0 kg.',
      'Here you lengthen the pause rather than adding weight: from three counts to five once you manage 15. If the sole of your foot cramps, walk about for a bit and shorten the pause. Log 0 kg.',
    ],
  ],
  calves_20: [
    [
      'Stel de schouderkussens zo af dat je er met licht gebogen knieën onder past. Zet de ballen van je voeten op de rand van de voetplaat, met je hielen vrij. Strek je benen om het gewicht op te nemen en haal zo nodig de vergrendeling eraf.',
      'Adjust the shoulder pads so that you fit under them with slightly bent knees. Place the balls of your feet on the edge of the footplate, heels free. Straighten your legs to take the weight and release the lock if there is one.',
    ],
    [
      'Adem uit en druk de kussens in twee tellen omhoog door op je tenen te komen. Houd je handen losjes aan de grepen.',
      'Breathe out and press the pads up over two counts by rising onto your toes. Hold the handles loosely.',
    ],
    [
      'Adem in en laat je hielen in drie tellen tot onder de voetplaat zakken. Sta één tel stil in de rek, zodat het gewicht je niet terugkaatst.',
      'Breathe in and lower your heels below the footplate over three counts. Stand still in the stretch for a count so that the weight does not bounce you back.',
    ],
    [
      'Let op: trek je je schouders op, dan druk je met je nek tegen de kussens. Houd ze laag en je rug lang. Je knieën blijven bijna gestrekt; wippen vanuit je knieën betekent dat er te veel op zit. Laat een fysiotherapeut eerst kijken als je achillespees pijn doet.',
      'Watch out: if you shrug, your neck is pushing against the pads. Keep your shoulders low and your back long. Your knees stay almost straight; bobbing from the knees means that there is too much on. Have a physiotherapist look first if your Achilles tendon is sore.',
    ],
    [
      'Begin licht en noteer wat je instelt, zonder het gewicht van de arm. Ga één stap omhoog als je 15 keer van diep naar hoog komt. Buig na de set eerst je knieën tot het gewicht rust en stap dan pas onder de kussens uit.',
      'Begin light and log what you set, not counting the arm itself. Go up one notch when you can travel from deep to high 15 times. After the set, bend your knees until the weight is at rest and only then step out from under the pads.',
    ],
  ],
  calves_21: [
    [
      'Ga in de leg press zitten met je rug en billen tegen de leuning. Duw de plaat weg tot je benen bijna gestrekt zijn en laat de veiligheidsstops ingeschakeld. Schuif je voeten één voor één omlaag tot alleen je voorvoeten op de onderrand steunen.',
      'Sit in the leg press with your back and hips against the pad. Push the plate away until your legs are almost straight and leave the safety stops engaged. Slide your feet down one at a time until only the balls of your feet rest on the lower edge.',
    ],
    [
      'Adem uit en duw de plaat in twee tellen een paar centimeter verder door je tenen van je af te strekken. Je knieën doen niet mee.',
      'Breathe out and push the plate a few centimetres further over two counts by pointing your toes away from you. Your knees take no part.',
    ],
    [
      'Adem in en laat de plaat in drie tellen terugkomen, tot je tenen naar je toe wijzen en je kuiten rekken. Houd je hielen vrij van de plaat.',
      'Breathe in and let the plate return over three counts until your toes point towards you and your calves stretch. Keep your heels clear of the plate.',
    ],
    [
      'Let op: glijden je voeten van de rand, dan komt de plaat op je af. Train met droge, stroeve zolen en zonder stops liever helemaal niet. Sla je knieën ook nooit op slot; houd er een klein knikje in.',
      'Watch out: if your feet slip off the edge, the plate comes at you. Wear dry soles with grip, and without stops it is better not to do this at all. Never snap your knees locked either; keep a slight bend in them.',
    ],
    [
      'Begin met ongeveer de helft van wat je bij een gewone leg press gebruikt en noteer dat. Bij 15 keer met volle rek mag er 10 kg bij. Zet na de set eerst je hele voeten op de plaat voordat je hem terug laat komen.',
      'Start with about half of what you use for an ordinary leg press and log that. At 15 with a full stretch, add 10 kg. After the set, put your whole feet back on the plate before you let it return.',
    ],
  ],
  calves_22: [
    [
      'Leun met je rug en billen tegen een muur en zet je voeten één tot twee voetlengtes naar voren, op heupbreedte. Strek je knieën. Hoe verder je voeten van de muur, hoe zwaarder het wordt.',
      'Lean your back and hips against a wall and put your feet one to two foot lengths in front of it, hip-width apart. Straighten your knees. The further your feet are from the wall, the harder it gets.',
    ],
    [
      'Adem uit en trek je tenen en voorvoeten in twee tellen naar je schenen. Alleen je hielen staan nog op de vloer.',
      'Breathe out and pull your toes and the front of your feet towards your shins over two counts. Only your heels are left on the floor.',
    ],
    [
      'Adem in en laat je voeten in drie tellen zakken tot je voorvoeten de vloer net raken. Laat ze niet klappen.',
      'Breathe in and lower your feet over three counts until the balls of your feet just touch the floor. Do not let them slap.',
    ],
    [
      'Let op: duw je je billen van de muur of buig je je knieën, dan wip je jezelf omhoog en doet je scheen weinig. Houd je rug, billen en hielen op hun plek.',
      'Watch out: if you push your hips off the wall or bend your knees, you are rocking yourself up and your shin does little. Keep your back, hips and heels where they are.',
    ],
    [
      'Je voelt dit aan de voorkant van je scheen, vaak al na tien keer, want die spier wordt zelden getraind. Zet je voeten een halve voetlengte verder zodra je 15 haalt. Doe dat op stroeve zolen, niet op sokken. Noteer 0 kg.',
      'You feel this at the front of your shin, often after only ten, because that muscle rarely gets trained. Move your feet half a foot length further out when you reach 15. Wear shoes with grip, not socks. Log 0 kg.',
    ],
  ],
  calves_23: [
    [
      'Leun met je rug tegen een muur en zet één voet ongeveer een voetlengte naar voren, met die knie gestrekt. Til je andere voet een klein stukje op en houd hem stil. Je handen mogen de muur raken.',
      'Lean your back against a wall and place one foot about a foot length in front of it, that knee straight. Lift your other foot slightly and keep it still. Your hands may touch the wall.',
    ],
    [
      'Adem uit en trek de voorvoet waarop je staat in twee tellen omhoog, zodat je op je hiel steunt. Breng ook je kleine teen mee omhoog.',
      'Breathe out and pull up the forefoot you are standing on over two counts, so that you rest on your heel. Bring your little toe up too.',
    ],
    [
      'Laat je voorvoet in drie tellen zakken terwijl je inademt. Rem tot je de vloer voelt.',
      'Lower your forefoot over three counts as you breathe in. Keep braking until you feel the floor.',
    ],
    [
      'Let op: trek je alleen je grote teen op, dan werkt vooral de spier van die teen. Til je hele voorvoet. Verlies je steeds je evenwicht, zet dan de tenen van je andere voet licht neer.',
      "Watch out: if you only pull up your big toe, it is mainly that toe's own muscle that works. Lift your whole forefoot. If you keep losing your balance, rest the toes of your other foot lightly on the floor.",
    ],
    [
      'Doe eerst je zwakste kant en daarna evenveel met je andere been. Bijna al je gewicht rust op één hiel, dus begin dicht bij de muur. Lukken er 15, zet je voet dan vijf centimeter verder naar voren.',
      'Do your weaker side first, then the same number with your other leg. Nearly all your weight rests on one heel, so begin close to the wall. When you can do 15, put your foot five centimetres further forward.',
    ],
  ],
  calves_24: [
    [
      'Ga rechtop op het bankje zitten met je voeten plat, iets vóór je knieën. Laat je handen op je bovenbenen rusten en houd je hielen op heupbreedte.',
      'Sit upright on the bench with your feet flat, slightly in front of your knees. Rest your hands on your thighs and keep your heels hip-width apart.',
    ],
    [
      'Trek beide voorvoeten in twee tellen zo ver mogelijk omhoog en adem uit. Je hielen blijven staan. Houd de top twee tellen vast.',
      'Pull the front of both feet up as far as you can over two counts, breathing out. Your heels stay down. Hold the top for two counts.',
    ],
    [
      'Adem in en laat je voorvoeten in drie tellen zakken, zo zacht dat je ze niet hoort landen.',
      'Breathe in and lower them over three counts, so softly that you cannot hear them land.',
    ],
    [
      'Let op: kantelen je voetzolen naar elkaar toe, dan trek je scheef. Houd je grote en kleine teen even hoog, alsof er een boek op je voeten ligt.',
      'Watch out: if your soles turn towards each other, you are pulling unevenly. Keep big toe and little toe at the same height, as if a book were lying on your feet.',
    ],
    [
      'Dit is de lichtste manier om je scheenspieren te trainen en een goed begin als je tegen de muur nog geen 10 haalt. Zet je voeten verder naar voren voor een grotere weg, of leg de ene hiel op je andere voet als weerstand. Noteer 0 kg.',
      'This is the gentlest way to train your shins, and a good start if you cannot do 10 against the wall. Move your feet further forward for a longer path, or rest one heel on the other foot as resistance. Log 0 kg.',
    ],
  ],
  calves_25: [
    [
      'Maak een lusband laag vast aan iets dat niet meegeeft, zoals een zware tafelpoot. Ga er met je gezicht naartoe op de vloer zitten, benen gestrekt, en haak beide voorvoeten in de lus. Schuif naar achteren tot de band trekt en steun op je handen.',
      'Fix a loop band low down to something that will not give, such as a heavy table leg. Sit on the floor facing it, legs straight, and hook your toes and the balls of your feet into it. Slide back until the band pulls and lean on your hands.',
    ],
    [
      'Adem uit en trek je tenen in twee tellen naar je toe, tegen de band in. Je hielen blijven op hun plek en je knieën gestrekt.',
      'Breathe out and pull your toes towards you against the band over two counts. Your heels stay put and your knees straight.',
    ],
    [
      'Adem in en laat de band je voeten in drie tellen van je af strekken. Geef langzaam toe tot je tenen weer naar de tafelpoot wijzen.',
      'Breathe in and let the band draw your feet away from you over three counts. Give way slowly until your toes point at the table leg again.',
    ],
    [
      'Let op: een band die van je voeten schiet, komt hard terug. Leg hem over je voorvoeten, vlak onder je tenen, houd je schoenen aan en trek eerst met je hand aan het bevestigingspunt om te zien of het houdt.',
      'Watch out: a band that slips off your feet comes back hard. Lay it over the top of your feet just below the toes, keep your shoes on, and tug the anchor by hand first to see whether it holds.',
    ],
    [
      'Verder naar achteren zitten maakt het zwaarder; neem na 15 herhalingen een stuggere band. Wint je sterkste voet het steeds, haak er dan één tegelijk in en doe 10 tot 15 per kant, met je andere knie gebogen. Noteer 0 kg.',
      'Sitting further back makes it harder; after 15 repetitions, take a stiffer band. If your stronger foot keeps winning, hook in one at a time and do 10 to 15 per side with your other knee bent. Log 0 kg.',
    ],
  ],
};
