/*
 * Holds the written coaching text for 25 triceps exercises as one constant object, with no
 * functions and no state. Each key leads to an ordered list of five steps, and each step is a pair
 * holding the same instruction in Dutch first and English second. The steps run from setup through
 * the movement and its return to a warning, and end with advice on load, progression and what
 * weight to log. Nothing in the data labels language or step number, so both are carried by
 * position alone.
 */
import type { ExerciseSteps } from './types';

/**
 * Read an entry by key, step, then language: triceps.triceps_20[4][1] is the fifth step in
 * English, which says to log 0 kg for a band. Edit both strings of a pair together, since counts,
 * angles and weights are repeated in each. Keep the logging rules consistent so that logged
 * numbers stay comparable: one dumbbell's weight even when two are held, bar plus plates for
 * barbells, and 0 kg for bands and unweighted bodyweight work. Some texts lean on other entries;
 * triceps_03 sets its load about a third below the rope pushdown in triceps_01, so changing one
 * can affect another.
 */
export const triceps: ExerciseSteps = {
  triceps_01: [
    [
      'Hang het touw aan de hoge pulley en ga er een kleine stap vandaan met je gezicht naartoe staan. Pak de uiteinden met je duimen omhoog en trek ze omlaag, tot je ellebogen naast je ribben zitten. Je handen zijn dan ongeveer op borsthoogte.',
      'Attach the rope to the high pulley and stand facing it, a small step away. Hold the ends with your thumbs up and pull them down until your elbows are beside your ribs. Your hands are then at about chest height.',
    ],
    [
      'Adem uit en strek je ellebogen in twee tellen. Trek onderin de uiteinden van het touw uit elkaar, tot je handen naast je bovenbenen zijn.',
      'Breathe out and straighten your elbows over two counts. At the bottom, pull the rope ends apart until your hands are beside your thighs.',
    ],
    [
      'Adem in en laat je handen in drie tellen terugkomen tot borsthoogte. Je bovenarmen blijven staan alsof ze aan je ribben vastzitten.',
      'Breathe in and let your hands return to chest height over three counts. Your upper arms stay put as though glued to your ribs.',
    ],
    [
      'Let op: hang je met je hele gewicht boven het touw, dan duwen je schouders en lichaam het omlaag. Ga rechtop staan en haal gewicht weg tot alleen je onderarmen bewegen.',
      'Watch out: if you lean over the rope with all your weight, your shoulders and body are pushing it down. Stand up straight and take weight off until only your forearms move.',
    ],
    [
      'Noteer het ingestelde kabelgewicht. Lukt het uit elkaar trekken onderin niet meer, dan is je set klaar, ook als er met vaart nog een paar in zitten. Bij 15 volledige herhalingen ga je één blokje omhoog.',
      'Log the cable weight you set. When you can no longer pull the ends apart at the bottom, the set is over, even if momentum would give you a few more. At 15 full repetitions, go up one plate.',
    ],
  ],
  triceps_02: [
    [
      'Klik een enkele greep aan de hoge pulley en ga ervoor staan, met je werkende arm recht onder de kabel. Pak de greep met je handpalm naar beneden en breng je elleboog naast je ribben. Leg je andere hand op je heup.',
      'Clip a single handle to the high pulley and stand facing it with your working arm directly in line with the cable. Take the handle palm down and bring your elbow beside your ribs. Rest your other hand on your hip.',
    ],
    [
      'Druk je hand in twee tellen omlaag tot je arm naast je bovenbeen gestrekt is en adem uit. Span je triceps daar één tel hard aan.',
      'Push your hand down over two counts until your arm is straight beside your thigh, breathing out. Tense your triceps hard there for one count.',
    ],
    [
      'Adem in en laat je onderarm in drie tellen omhoogkomen tot net voorbij horizontaal. Verder trekt de kabel je elleboog van zijn plaats.',
      'Breathe in and let your forearm rise over three counts to just past horizontal. Any further and the cable pulls your elbow out of place.',
    ],
    [
      'Let op: zakt je schouder mee naar voren en omlaag, dan duw je met je lichaamsgewicht. Houd je sleutelbeenderen breed en je pols recht; een geknikte pols gaat bij kabelwerk snel zeuren.',
      'Watch out: if your shoulder dips forward and down, you are pushing with your body weight. Keep your collarbones wide and your wrist straight; a bent wrist soon starts to ache on the cable.',
    ],
    [
      'Start met je zwakkere arm en doe met de andere hetzelfde aantal, ook als die meer kan. Stel ongeveer de helft in van wat je met twee armen gebruikt en noteer dat gewicht.',
      'Start with your weaker arm and match its number with the other, even if that one could do more. Set about half of what you use with both arms, and log that weight.',
    ],
  ],
  triceps_03: [
    [
      'Hang een korte, rechte greep aan de hoge pulley en pak hem met beide handpalmen naar boven. Past er maar één hand op, werk dan eerst links en daarna rechts. Trek hem omlaag tot je ellebogen naast je ribben zitten.',
      'Attach a short, straight handle to the high pulley and hold it with both palms up. If only one hand fits, work left first and then right. Pull it down until your elbows are beside your ribs.',
    ],
    [
      'Adem uit en strek je armen in twee tellen, tot de greep voor je bovenbenen is. Je knokkels wijzen onderin naar de vloer.',
      'Breathe out and straighten your arms over two counts, bringing the handle down to the front of your thighs. At the bottom your knuckles point at the floor.',
    ],
    [
      'Laat je handen in drie tellen omhoogkomen tot je onderarmen net voorbij horizontaal zijn en adem in. Houd je vingers stevig om de greep.',
      'Let your hands rise over three counts until your forearms are just past horizontal, breathing in. Keep your fingers firmly around the handle.',
    ],
    [
      'Let op: onderhands hangt de greep aan je vingers en niet onder je handpalm. Schiet hij los, dan vliegt hij omhoog langs je gezicht. Stop de set dus zodra je vingers opengaan.',
      'Watch out: with an underhand grip the handle hangs from your fingers instead of sitting under your palm. If it slips, it flies up past your face, so end the set as soon as your fingers start to open.',
    ],
    [
      'Neem ongeveer een derde minder dan bij de pushdown met touw, omdat je onderarmen hier de zwakste schakel zijn. Noteer het gewicht op de stapel. Doet je pols pijn in deze stand, dan doet het touw hetzelfde werk.',
      'Use about a third less than for the rope pushdown, because your forearms are the weakest link here. Log the weight on the stack. If your wrist hurts in this position, the rope does the same job.',
    ],
  ],
  triceps_04: [
    [
      'Ga met je zij naar de hoge pulley staan. Pak de greep met je buitenste hand, zodat de kabel schuin voor je borst langs loopt en je hand bij je andere schouder begint. Houd je bovenarm iets van je romp af, met je elleboog naar beneden.',
      'Stand side-on to the high pulley. Take the handle in your outer hand so that the cable runs diagonally across your chest and your hand starts by your opposite shoulder. Hold your upper arm slightly away from your body, elbow pointing down.',
    ],
    [
      'Adem uit en strek je elleboog in twee tellen schuin omlaag en naar buiten, tot je hand naast je heup is. Je arm en de kabel vormen dan bijna één lijn.',
      'Breathe out and straighten your elbow down and out over two counts until your hand is beside your hip. Your arm and the cable then form almost a single line.',
    ],
    [
      'Adem in en laat je hand in drie tellen terugkomen naar je andere schouder. Alleen je onderarm klapt terug; je elleboog blijft waar hij was.',
      'Breathe in and let your hand return to your opposite shoulder over three counts. Only your forearm folds back; your elbow stays where it was.',
    ],
    [
      'Let op: zwaait je hele arm opzij, dan doet de achterkant van je schouder het werk. Leg je vrije hand op je werkende bovenarm, zodat je voelt of die stil blijft.',
      'Watch out: if your whole arm swings out, the back of your shoulder is doing the work. Put your free hand on your working upper arm to feel whether it stays still.',
    ],
    [
      'Maak de ene arm af, draai je om en doe dan de andere. Begin op het lichtste blokje, ook als je bij de gewone pushdown veel meer doet. Noteer wat je hebt ingesteld en voeg pas toe als je elleboog 15 keer op zijn plek blijft.',
      'Finish one arm, turn round and then do the other. Start on the lightest plate, even if you do far more on the regular pushdown. Log what you set, and add weight only when your elbow stays in place 15 times.',
    ],
  ],
  triceps_05: [
    [
      'Hang het touw aan de lage pulley, pak de uiteinden en draai je om met je rug naar het apparaat. Breng je handen achter je hoofd en zet één voet voor. Je ellebogen wijzen naar voren en omhoog, vlak langs je oren.',
      'Attach the rope to the low pulley, hold both ends and turn your back to the machine. Bring your hands behind your head and put one foot in front. Your elbows point forward and up, close to your ears.',
    ],
    [
      'Adem uit en strek je armen in twee tellen boven je hoofd. Trek het touw aan het eind een klein stukje uit elkaar.',
      'Breathe out and straighten your arms overhead over two counts. Pull the rope slightly apart at the end.',
    ],
    [
      'Adem in en buig je ellebogen in drie tellen, tot je handen achter je nek zijn en je rek achter in je bovenarmen voelt.',
      'Breathe in and bend your elbows over three counts until your hands are behind your neck and you feel a stretch in the back of your upper arms.',
    ],
    [
      'Let op: de kabel trekt je naar achteren, waardoor je rug makkelijk hol wordt. Span je buik aan alsof je een por verwacht. Is dat niet genoeg, ga dan iets dichter bij het apparaat staan, zodat de kabel steiler loopt, of kies minder gewicht.',
      'Watch out: the cable pulls you backwards, so your back arches easily. Brace your stomach as if expecting a poke. If that is not enough, stand a little closer to the machine so that the cable runs more steeply, or choose less weight.',
    ],
    [
      'Wissel per set van voorste voet en noteer het ingestelde gewicht. Stel het laag in, want de greep achter je hoofd krijgen is al een deel van het werk. Breng na je set eerst je handen naar je schouder en draai je dan pas om.',
      'Change your front foot every set and log the weight you set. Keep it low, because getting the rope behind your head is part of the work. After the set, bring your hands to one shoulder first and only then turn round.',
    ],
  ],
  triceps_06: [
    [
      'Hang het touw aan de hoge pulley, pak de uiteinden naast je hoofd en draai je rug naar het apparaat. Stap naar voren met één voet voor en buig vanuit je heupen, met een lange rug. Je ellebogen zijn gebogen en wijzen naar voren.',
      'Attach the rope to the high pulley, hold the ends beside your head and turn your back to the machine. Step forward into a staggered stance and lean from your hips with a long back. Your elbows are bent and point forward.',
    ],
    [
      'Adem uit en strek je ellebogen in twee tellen naar voren, in het verlengde van je romp. Alsof je een bal met twee handen over je hoofd gooit, maar dan langzaam.',
      'Breathe out and extend your elbows forward over two counts, in line with your trunk. It is like throwing a ball overhead with both hands, only slowly.',
    ],
    [
      'Laat de kabel je handen in drie tellen terugbrengen tot naast je achterhoofd en adem in. Je romp blijft even ver voorover.',
      'Let the cable bring your hands back beside the back of your head over three counts as you breathe in. Your trunk keeps the same lean.',
    ],
    [
      'Let op: knik je bij elke herhaling verder voorover, dan werken je buik en rug in plaats van je triceps. Kies een vast punt op de vloer om naar te kijken en laat alleen je onderarmen bewegen.',
      'Watch out: if you bow further forward with each repetition, your abs and back work instead of your triceps. Pick a fixed spot on the floor to look at and let only your forearms move.',
    ],
    [
      'Noteer het kabelgewicht. Je kunt meestal meer aan dan met de lage pulley, omdat je tegen de trek in leunt. Word je uit balans getrokken, maak je stand dan langer voordat je gewicht weghaalt, en wissel per set je voorste voet.',
      'Log the cable weight. You can usually handle more than from the low pulley, because you lean against the pull. If it tips you off balance, lengthen your stance before taking weight off, and swap your front foot every set.',
    ],
  ],
  triceps_07: [
    [
      'Pak de greep van de lage pulley en draai je rug naar het apparaat. Breng de greep met hulp van je andere hand achter je hoofd, met je elleboog omhoog naast je oor. Zet één voet voor en leg je vrije hand op je heup.',
      'Take the handle of the low pulley and turn your back to the machine. Use your other hand to help bring it behind your head, elbow pointing up beside your ear. Put one foot in front and rest your free hand on your hip.',
    ],
    [
      'Strek je arm in twee tellen recht omhoog en adem uit. Je handpalm wijst bovenin naar voren of iets naar binnen, wat het prettigst is voor je pols.',
      'Straighten your arm up over two counts as you breathe out. At the top your palm faces forward or slightly in, whichever suits your wrist.',
    ],
    [
      'Adem in en laat je hand in drie tellen zakken tot achter je nek. Je elleboog blijft naar het plafond wijzen.',
      'Breathe in and lower your hand behind your neck over three counts. Your elbow keeps pointing at the ceiling.',
    ],
    [
      'Let op: de kabel wil je elleboog naar buiten trekken en je romp laten meebuigen. Houd beide zijden van je taille even lang en steun je bovenarm zo nodig met je vrije hand.',
      'Watch out: the cable tries to pull your elbow out and bend your trunk along with it. Keep both sides of your waist equally long and support your upper arm with your free hand if you need to.',
    ],
    [
      'Begin met de arm die het minst soepel omhooggaat en laat de andere hetzelfde aantal doen. Het lichtste blokje is een goede start; dat noteer je. Kun je je bovenarm niet zonder pijn naast je oor krijgen, neem dan een pushdown.',
      'Begin with the arm that moves overhead less easily and match its number with the other. The lightest plate is a good start, and that is what you log. If you cannot bring your upper arm beside your ear without pain, do a pushdown instead.',
    ],
  ],
  triceps_08: [
    [
      'Zet het bankje in de lengte voor de lage pulley, met ongeveer een meter ertussen. Ga met je rug naar het apparaat zitten, houd de greep met beide handen bij je schouder en ga liggen, je hoofd aan de kant van de pulley. Breng je bovenarmen rechtop.',
      'Place the bench lengthwise in front of the low pulley, about a metre away. Sit with your back to the machine, hold the handle at your shoulder with both hands and lie back, head nearest the pulley. Bring your upper arms upright.',
    ],
    [
      'Adem uit en strek je ellebogen in twee tellen, tot de greep boven je schouders is. De kabel loopt daarbij achter je hoofd langs.',
      'Breathe out and straighten your elbows over two counts until the handle is above your shoulders. The cable runs behind your head as you do this.',
    ],
    [
      'Adem in en buig alleen je ellebogen, drie tellen lang, tot je handen vlak boven je voorhoofd zijn. Laat je bovenarmen niet achterover meetrekken.',
      'Breathe in and bend only your elbows, taking three counts, until your hands are just above your forehead. Do not let your upper arms get dragged back.',
    ],
    [
      'Let op: wandelen je ellebogen uit elkaar, dan gaat je borst meeduwen. Houd ze op schouderbreedte. Raakt de kabel je hoofd of het bankje, schuif het bankje dan iets verder van de pulley.',
      'Watch out: if your elbows wander apart, your chest starts to push. Keep them at shoulder width. If the cable touches your head or the bench, move the bench a little further from the pulley.',
    ],
    [
      'De kabel blijft ook met gestrekte armen trekken, dus verwacht minder herhalingen dan met dumbbells. Noteer het ingestelde gewicht. Breng de greep na afloop naar je borst, kom overeind en breng hem dan rustig terug naar de pulley.',
      'The cable keeps pulling even with straight arms, so expect fewer repetitions than with dumbbells. Log the weight you set. Afterwards bring the handle to your chest, sit up, and then guide it slowly back to the pulley.',
    ],
  ],
  triceps_09: [
    [
      'Breng één dumbbell via je schouder boven je hoofd en houd hem rechtop, met beide handpalmen plat tegen de onderkant van de bovenste schijf en je duimen om de stang. Controleer eerst of de schijven vastzitten. Sta met je voeten op heupbreedte en je ribben laag.',
      'Bring one dumbbell over your shoulder and hold it upright above your head, both palms flat against the underside of the top plate and your thumbs around the bar. Check first that the ends are secure. Stand with your feet hip-width apart and your ribs down.',
    ],
    [
      'Adem in en buig je ellebogen in drie tellen, zodat de dumbbell achter je hoofd zakt. Ga tot je rek achter in je bovenarmen voelt, ongeveer met je onderarmen horizontaal of iets lager.',
      'Breathe in and bend your elbows over three counts so that the dumbbell sinks behind your head. Go until you feel a stretch in the back of your upper arms, with your forearms roughly horizontal or slightly lower.',
    ],
    [
      'Adem uit en strek je armen weer tot de dumbbell boven je kruin staat. Duw met beide handen even hard, zodat hij niet scheef hangt.',
      'Breathe out and straighten your arms until the dumbbell is above the crown of your head. Push equally with both hands so that it does not tilt.',
    ],
    [
      'Let op: gaat de dumbbell rakelings langs je achterhoofd, dan zijn je ellebogen naar voren gezakt. Breng ze terug of stop de set. Laat hem aan het eind via je schouder zakken, niet langs je gezicht.',
      'Watch out: if the dumbbell brushes the back of your head, your elbows have drifted forward. Bring them back or end the set. When you finish, lower it by way of your shoulder, not past your face.',
    ],
    [
      'Noteer het gewicht van die ene dumbbell. Met een lichte leer je de baan goed kennen. Kom je onderin niet ver doordat je schouders stijf zijn, houd de weg dan kort en laat hem in de loop van de weken groter worden.',
      'Log the weight of that one dumbbell. With a light one you can get to know the path well. If stiff shoulders keep you from going far, keep the movement short and let it grow over the weeks.',
    ],
  ],
  triceps_10: [
    [
      'Ga op het bankje zitten en zet de dumbbell rechtop op je bovenbeen. Til hem met twee handen via je schouder boven je hoofd, je handpalmen onder de bovenste schijf. Zet je voeten plat en iets breder dan je heupen.',
      'Sit on the bench and stand the dumbbell upright on your thigh. Lift it over your shoulder and above your head with both hands, palms under the top plate. Place your feet flat and slightly wider than your hips.',
    ],
    [
      'Laat de dumbbell in drie tellen achter je hoofd zakken en adem in. Je bovenarmen blijven zo goed als rechtop, met je ellebogen niet wijder dan je schouders.',
      'Lower the dumbbell behind your head over three counts as you breathe in. Your upper arms stay as good as upright, elbows no wider than your shoulders.',
    ],
    [
      'Adem uit en strek je ellebogen tot je armen weer recht zijn. Blijf op je zitbotten; rol niet naar achteren om hem op gang te krijgen.',
      'Breathe out and extend your elbows until your arms are straight again. Stay on your sitting bones; do not roll back to get it moving.',
    ],
    [
      'Let op: een vlak bankje heeft geen leuning die je opvangt. Voel je dat je achterover kantelt, breng de dumbbell dan meteen via je schouder naar je schoot en ga met minder gewicht verder.',
      'Watch out: a flat bench has no backrest to catch you. If you feel yourself tipping back, bring the dumbbell over your shoulder to your lap straight away and carry on with less weight.',
    ],
    [
      'Zittend kun je niet met je heupen smokkelen, dus begin gelijk met of iets lichter dan staand. Noteer de dumbbell één keer, ook al houd je hem met twee handen vast. Is 15 makkelijk, laat hem dan vier tellen over het zakken doen.',
      'Sitting stops you cheating with your hips, so begin at or just below your standing weight. Log the dumbbell once, even though you hold it with both hands. If 15 is easy, take four counts to lower it.',
    ],
  ],
  triceps_11: [
    [
      'Sta rechtop en breng één lichte dumbbell via je schouder boven je hoofd. Strek je arm met je bovenarm naast je oor en je handpalm naar voren of naar je hoofd. Steun die bovenarm met je vrije hand als hij wiebelt.',
      'Stand tall and bring one light dumbbell over your shoulder and above your head. Straighten your arm with your upper arm beside your ear, palm facing forward or towards your head. Steady that upper arm with your free hand if it wobbles.',
    ],
    [
      'Adem in en laat de dumbbell in drie tellen achter je hoofd zakken, richting je andere schouder. Je elleboog blijft omhoog wijzen.',
      'Breathe in and lower the dumbbell behind your head over three counts, towards your opposite shoulder. Your elbow keeps pointing up.',
    ],
    [
      'Adem uit en strek je arm tot de dumbbell weer recht boven je schouder staat. Neem het laatste stukje rustig, zonder je elleboog op slot te slaan.',
      'Breathe out and straighten your arm until the dumbbell is directly above your shoulder again. Take the last part gently, without snapping your elbow straight.',
    ],
    [
      'Let op: zakt je elleboog opzij, dan komt de dumbbell dicht bij je hoofd en draait je schouder ongunstig. Houd het gewicht klein genoeg om op elk punt stil te kunnen staan.',
      'Watch out: if your elbow drops out to the side, the dumbbell comes close to your head and your shoulder twists awkwardly. Keep the weight small enough that you could stop at any point.',
    ],
    [
      'Doe eerst je zwakkere arm, daarna evenveel met de andere. Begin met je lichtste en noteer die ene dumbbell. Een hele stap zwaarder is hier veel, dus maak eerst al je sets van 15 vol.',
      'Do your weaker arm first, then the same number with the other. Begin with your lightest and log that one dumbbell. A full step up is a lot here, so reach 15 in all your sets first.',
    ],
  ],
  triceps_12: [
    [
      'Pak de EZ-stang bovenhands op de binnenste, schuine delen en zet de schijven vast met klemmen. Breng hem naar je borst en duw hem boven je hoofd. Sta met één voet iets voor, je ellebogen op schouderbreedte.',
      'Hold the EZ bar overhand on the inner, angled sections and secure the plates with collars. Bring it to your chest and press it overhead. Stand with one foot slightly in front and your elbows shoulder-width apart.',
    ],
    [
      'Adem in en laat de stang in drie tellen achter je hoofd zakken door je ellebogen te buigen. Stop als je onderarmen net voorbij horizontaal zijn.',
      'Breathe in and lower the bar behind your head over three counts by bending your elbows. Stop when your forearms are just past horizontal.',
    ],
    [
      'Duw de stang langs dezelfde boog terug omhoog en adem uit. Hij eindigt boven je hoofd, niet vóór je voorhoofd.',
      'Drive the bar back up along the same arc, breathing out. It ends above your head, not in front of your forehead.',
    ],
    [
      'Let op: draaien je ellebogen naar buiten, dan pak je te breed of is de stang te zwaar. Ga niet door tot je niet meer kunt, want een stang achter je hoofd kun je niet zomaar wegleggen.',
      'Watch out: if your elbows turn out, your grip is too wide or the bar too heavy. Do not go on until you fail, because you cannot simply put down a bar that is behind your head.',
    ],
    [
      'Een lege EZ-stang weegt vaak 7 tot 10 kg; tel hem mee met de schijven. Leer de oefening zonder schijven en voeg daarna 1 tot 2,5 kg in totaal toe. Geven je polsen last, schuif je handen dan naar een schuiner deel.',
      'An empty EZ bar often weighs 7 to 10 kg; count it along with the plates. Learn the exercise without plates, then add 1 to 2.5 kg in total. If your wrists complain, move your hands to a more angled section.',
    ],
  ],
  triceps_13: [
    [
      'Ga op het bankje liggen en duw beide dumbbells omhoog tot boven je schouders, handpalmen naar elkaar toe. Kantel je bovenarmen een paar graden naar je hoofd. Zo houden je triceps ook met gestrekte armen spanning.',
      'Lie on the bench and press both dumbbells up above your shoulders, palms facing each other. Tilt your upper arms a few degrees towards your head. That keeps your triceps working even when your arms are straight.',
    ],
    [
      'Adem in en buig alleen je ellebogen, zodat de dumbbells in drie tellen links en rechts naast je hoofd zakken. Stop ter hoogte van je oren.',
      'Breathe in and bend only your elbows so that the dumbbells come down on either side of your head over three counts. Stop level with your ears.',
    ],
    [
      'Adem uit en strek je ellebogen tot de dumbbells terug zijn waar ze begonnen. Je bovenarmen houden al die tijd dezelfde kanteling.',
      'Breathe out and extend your elbows until the dumbbells are back where they started. Your upper arms keep the same tilt throughout.',
    ],
    [
      'Let op: laat de dumbbells nooit naar je gezicht zakken, maar altijd ernaast. Worden je armen moe, dan komen ze vanzelf naar binnen; dat is het moment om te stoppen.',
      'Watch out: never lower the dumbbells towards your face, always beside it. As your arms tire they drift inwards by themselves; that is the moment to stop.',
    ],
    [
      'Begin met een licht paar en noteer één dumbbell. Na je laatste herhaling laat je ze naar je borst zakken alsof je een press doet, en dan pas kom je overeind. Ga omhoog als je 15 keer op oorhoogte rustig kunt omkeren.',
      'Start with a light pair and log one dumbbell. After the last repetition, lower them to your chest as in a press, and only then sit up. Go heavier when you can stop and reverse calmly at ear height 15 times.',
    ],
  ],
  triceps_14: [
    [
      'Zit op het bankje met de EZ-stang op je bovenbenen en je handen bovenhands op de binnenste schuine delen. Ga liggen, breng de stang mee naar je borst en duw hem boven je schouders. Kantel je gestrekte armen iets naar achteren.',
      'Sit on the bench with the EZ bar on your thighs, hands overhand on the inner angled sections. Lie back, bringing the bar to your chest, and press it above your shoulders. Tilt your straight arms back slightly.',
    ],
    [
      'Adem in en buig je ellebogen in drie tellen, tot de stang net achter je kruin zakt. Je bovenarmen wijzen nog steeds bijna naar het plafond.',
      'Breathe in and bend your elbows over three counts until the bar comes down just behind the top of your head. Your upper arms still point almost at the ceiling.',
    ],
    [
      'Adem uit en strek je armen, met de stang in een ruime boog over je voorhoofd heen. Houd je ellebogen even ver uit elkaar als je schouders.',
      'Breathe out and straighten your arms, taking the bar in a generous arc over your forehead. Keep your elbows as far apart as your shoulders.',
    ],
    [
      'Let op: de bijnaam skull crusher is er niet voor niets. Zet klemmen op de stang, leg je duimen eromheen en mik achter je hoofd in plaats van op je voorhoofd. Zo heb je ruimte als een herhaling mislukt.',
      'Watch out: the name skull crusher is there for a reason. Put collars on the bar, wrap your thumbs around it and aim behind your head instead of at your forehead. That leaves you room if a repetition fails.',
    ],
    [
      'Noteer stang en schijven samen. Houd twee herhalingen over in plaats van tot het uiterste te gaan. Zeuren je ellebogen de dag erna, ga dan lichter met 12 tot 15 herhalingen of stap een tijdje over op dumbbells.',
      'Log the bar and plates together. Leave two repetitions in reserve rather than going to the limit. If your elbows ache the next day, go lighter with 12 to 15 repetitions or switch to dumbbells for a while.',
    ],
  ],
  triceps_15: [
    [
      'Ga op een mat liggen met gebogen knieën en duw de dumbbells omhoog tot boven je schouders. Draai je handpalmen naar elkaar toe en laat je armen iets naar achteren hellen, richting je hoofd. Zorg dat de vloer naast je hoofd vrij is.',
      'Lie on a mat with your knees bent and press the dumbbells up above your shoulders. Turn your palms to face each other and let your arms slope back slightly, towards your head. Make sure the floor beside your head is clear.',
    ],
    [
      'Buig je ellebogen in drie tellen tot de dumbbells naast je hoofd vlak boven de vloer zijn of hem zacht aantikken, en adem in. Je bovenarmen houden dezelfde helling.',
      'Bend your elbows over three counts until the dumbbells are just above the floor beside your head or lightly tap it, breathing in. Your upper arms keep the same slope.',
    ],
    [
      'Adem uit en strek je armen vanuit een korte stilstand weer omhoog. Denk aan je knokkels die een boog naar het plafond tekenen.',
      'Breathe out and extend your arms again from a brief stop. Picture your knuckles drawing an arc up to the ceiling.',
    ],
    [
      'Let op: veer niet terug van de vloer, want dan krijgen je ellebogen een schok en je triceps vrijaf. Controleer ook of beide dumbbells naast je hoofd hangen en niet erboven.',
      'Watch out: do not bounce off the floor; your elbows get a jolt and your triceps get time off. Check, too, that both dumbbells hang beside your head and not over it.',
    ],
    [
      'Heb je geen bankje, dan is dit een volwaardige vervanger. Noteer één dumbbell en begin met een licht paar. Wordt 15 te licht, doe dan drie tellen over het strekken én vier over het zakken.',
      'If you have no bench, this does the job just as well. Log one dumbbell and start with a light pair. When 15 gets too light, take three counts to straighten your arms and four to lower.',
    ],
  ],
  triceps_16: [
    [
      'Zet de rugleuning op 30 tot 45 graden en leun achterover met de dumbbells bij je schouders. Duw ze recht omhoog met je handpalmen naar elkaar toe. Laat je gestrekte armen iets naar achteren hellen, in de richting van je hoofd.',
      'Set the backrest to 30 to 45 degrees and lean back with the dumbbells at your shoulders. Press them straight up, palms facing each other. Let your straight arms slope back slightly, towards your head.',
    ],
    [
      'Adem in en laat de dumbbells in drie tellen achter en naast je hoofd zakken, tot je een duidelijke rek achter in je bovenarmen voelt.',
      'Breathe in and lower the dumbbells behind and beside your head over three counts, until you feel a clear stretch in the back of your upper arms.',
    ],
    [
      'Adem uit en strek je ellebogen volledig. Je bovenarmen blijven schuin staan en zwaaien niet naar voren om te helpen.',
      'Breathe out and straighten your elbows completely. Your upper arms stay at their slant and do not swing forward to help.',
    ],
    [
      'Let op: de dumbbells kunnen onderin tegen de rand van de leuning stoten. Zak één keer zonder gewicht om te zien of er ruimte is, en schuif zo nodig iets omhoog op het bankje.',
      'Watch out: at the bottom the dumbbells can knock against the edge of the backrest. Lower your arms once without weight to see if there is room, and shift up the bench a little if needed.',
    ],
    [
      'Door de rek is dit zwaarder dan op een vlak bankje, dus neem een kilo minder per hand. Noteer het gewicht van één dumbbell. Zet de leuning pas steiler als je schouders de diepe stand 15 keer prettig vinden.',
      'The stretch makes this harder than on a flat bench, so take a kilo less per hand. Log the weight of one dumbbell. Only make the backrest steeper once your shoulders are comfortable with the deep position for 15 repetitions.',
    ],
  ],
  triceps_17: [
    [
      'Zet één voet naar voren, buig vanuit je heupen en steun met de hand van diezelfde kant op dat bovenbeen. Houd de dumbbell in je andere hand. Breng die bovenarm langs je ribben, evenwijdig aan de vloer, en laat je onderarm recht omlaag hangen.',
      'Put one foot forward, lean from your hips and rest the hand of that same side on the thigh. Hold the dumbbell in the other hand. Bring that upper arm alongside your ribs, parallel to the floor, and let your forearm hang straight down.',
    ],
    [
      'Adem uit en strek je elleboog in twee tellen naar achteren, tot je hele arm evenwijdig aan de vloer is. Houd dat één tel vast; daar is het het zwaarst.',
      'Breathe out and straighten your elbow behind you over two counts until your whole arm is parallel to the floor. Hold for one count; this is where it is hardest.',
    ],
    [
      'Adem in en laat je onderarm in drie tellen zakken tot hij weer loodrecht hangt. Zwaai niet door naar je schouder.',
      'Breathe in and lower your forearm over three counts until it hangs vertically again. Do not swing on towards your shoulder.',
    ],
    [
      'Let op: zakt je elleboog, dan wordt het een slinger en doet je triceps bijna niets. Stel je voor dat er een glas water op je bovenarm staat, en neem een kleinere dumbbell als het omvalt.',
      'Watch out: if your elbow drops, this becomes a pendulum and your triceps does next to nothing. Imagine a glass of water standing on your upper arm, and take a smaller dumbbell if it would spill.',
    ],
    [
      'Maak één arm af, wissel je voeten en doe dan de andere arm. Aan een lichte heb je hier genoeg; noteer die ene dumbbell. Voor je zwaarder gaat, houd je elke herhaling achterin twee tellen vast.',
      'Finish one arm, swap your feet and do the other. A light one is plenty here; log that one dumbbell. Before going heavier, hold each repetition at the back for two counts.',
    ],
  ],
  triceps_18: [
    [
      'Ga voor het bankje staan, buig vanuit je heupen en zet je vrije hand met gestrekte arm op de zitting. Je rug is lang en bijna horizontaal. Til de bovenarm met de dumbbell tot naast je romp en laat je onderarm hangen.',
      'Stand in front of the bench, lean from your hips and place your free hand on the seat with a straight arm. Your back is long and almost horizontal. Raise the upper arm with the dumbbell until it is beside your trunk and let your forearm hang.',
    ],
    [
      'Strek je onderarm in twee tellen naar achteren terwijl je uitademt, je handpalm naar je lichaam. Je hand komt uit naast je heup, net zo hoog als je elleboog.',
      'Extend your forearm behind you over two counts as you breathe out, palm facing your body. Your hand finishes beside your hip, level with your elbow.',
    ],
    [
      'Laat de dumbbell in drie tellen terugzakken tot onder je elleboog en adem in. Leun intussen niet zwaarder op je steunhand.',
      'Lower the dumbbell over three counts until it is below your elbow, breathing in. Meanwhile, do not sink more heavily onto your supporting hand.',
    ],
    [
      'Let op: draai je borst open naar de kant van de dumbbell, dan help je met je rug. Laat je borstbeen naar het bankje wijzen en houd beide schouders even ver van de vloer.',
      'Watch out: if your chest opens towards the dumbbell, your back is helping. Keep your breastbone pointing at the bench and both shoulders the same distance from the floor.',
    ],
    [
      'Werk eerst links af en dan rechts, of begin met je zwakste kant. De steun spaart je onderrug, zodat je al je aandacht bij een stille bovenarm kunt houden. Noteer de dumbbell en ga met een halve tot hele kilo omhoog.',
      'Complete the left and then the right, or begin with your weaker side. The support spares your lower back, leaving you free to concentrate on a still upper arm. Log the dumbbell and go up by half a kilo to a kilo.',
    ],
  ],
  triceps_19: [
    [
      'Ga met je gezicht naar de lage pulley staan en pak de greep. Stap een meter naar achteren, buig vanuit je heupen en steun met je vrije hand op je bovenbeen. Trek je elleboog naast je ribben; je onderarm wijst naar de pulley.',
      'Face the low pulley and take the handle. Step back a metre, lean from your hips and rest your free hand on your thigh. Draw your elbow up beside your ribs; your forearm points towards the pulley.',
    ],
    [
      'Adem uit en strek je elleboog in twee tellen, tot je hand naast of net achter je heup is. Anders dan bij een dumbbell voel je al vanaf het begin weerstand.',
      'Breathe out and straighten your elbow over two counts until your hand is beside or just behind your hip. Unlike with a dumbbell, you feel resistance from the very start.',
    ],
    [
      'Adem in en geef in drie tellen mee, tot je elleboog ongeveer 90 graden gebogen is. De kabel mag je elleboog niet naar voren slepen.',
      'Breathe in and give way over three counts until your elbow is bent to about 90 degrees. The cable must not drag your elbow forward.',
    ],
    [
      'Let op: rolt je schouder naar voren als de kabel terugtrekt, dan verlies je je houding bij elke herhaling een beetje meer. Houd je schouderblad naar je achterzak getrokken en kies minder gewicht.',
      'Watch out: if your shoulder rolls forward as the cable pulls back, you lose a little more of your position each time. Keep your shoulder blade drawn towards your back pocket and choose less weight.',
    ],
    [
      'Doe alle herhalingen met één arm voordat je van hand wisselt. Stel het lichtste blokje in en noteer dat. Is dat al te zwaar, ga dan verder met een kleine dumbbell; daar kun je in kleinere stappen opbouwen.',
      'Do all repetitions with one arm before changing hands. Set the lightest plate and log it. If even that is too heavy, carry on with a small dumbbell, which lets you build up in smaller steps.',
    ],
  ],
  triceps_20: [
    [
      'Leg de band over de optrekstang, zodat er aan beide kanten evenveel hangt. Ga eronder staan, pak in elke hand een kant en breng je ellebogen naast je ribben. Je handen zijn op borsthoogte en de band staat al strak.',
      'Drape the band over the pull-up bar with an equal length on each side. Stand beneath it, take one side in each hand and bring your elbows beside your ribs. Your hands are at chest height and the band is already taut.',
    ],
    [
      'Strek je ellebogen in twee tellen tot je handen naast je bovenbenen zijn en adem uit. De band trekt onderin het hardst, dus maak juist dat stuk af.',
      'Straighten your elbows over two counts until your hands are beside your thighs, breathing out. The band pulls hardest at the bottom, so be sure to finish that part.',
    ],
    [
      'Adem in en laat je handen in drie tellen terug naar borsthoogte komen. Houd de band tegen; hij wil je armen omhoog katapulteren.',
      'Breathe in and let your hands come back up to chest height over three counts. Hold the band back; it wants to catapult your arms upwards.',
    ],
    [
      'Let op: trek je met gestrekte armen vanuit je schouders, dan train je je rug. Houd je bovenarmen stil. Controleer ook de plek waar de band over de stang schuurt, want daar scheurt hij het eerst.',
      'Watch out: if you pull from your shoulders with straight arms, you are training your back. Keep your upper arms still. Also check the spot where the band rubs over the bar, because that is where it tears first.',
    ],
    [
      'Pak de band hoger vast voor meer weerstand en lager voor minder. Noteer 0 kg en schrijf er eventueel de kleur van de band bij. Lukken 15 herhalingen met de armen helemaal gestrekt, neem dan een dikkere band.',
      'Hold the band higher up for more resistance, lower down for less. Log 0 kg, with the colour of the band as a note if you like. When you can fully straighten your arms 15 times, take a thicker band.',
    ],
  ],
  triceps_21: [
    [
      'Ga met je achterste voet op het ene eind van de band staan en pak het andere eind met beide handen achter je hoofd. De band loopt langs je rug omhoog. Wijs met je ellebogen naar voren en omhoog en houd je ribben laag.',
      'Stand on one end of the band with your back foot and hold the other end behind your head with both hands. The band runs up along your back. Point your elbows forward and up, and keep your ribs down.',
    ],
    [
      'Adem uit en strek je armen in twee tellen boven je hoofd. De weerstand loopt op; versnel aan het begin niet om er doorheen te komen.',
      'Breathe out and straighten your arms overhead over two counts. The resistance builds as you go; do not speed up at the start to get through it.',
    ],
    [
      'Buig je ellebogen in drie tellen tot je handen weer achter je nek zijn en adem in. Houd ook daar nog wat spanning op de band.',
      'Bend your elbows over three counts until your hands are behind your neck again, breathing in. Keep some tension on the band even there.',
    ],
    [
      'Let op: ligt de band onder je hiel of tenen, dan kan hij losschieten en tegen je rug of hoofd slaan. Zet hem onder het midden van je schoen, draag stevige zolen en kijk hem na op scheurtjes.',
      'Watch out: under your heel or toes the band can slip free and hit your back or head. Put it under the middle of your shoe, wear firm soles and check it for small tears.',
    ],
    [
      'Is de band te zwaar, sta dan dichter bij het uiteinde zodat er meer lengte overblijft. Voor extra weerstand laat je juist een stuk band achter je voet liggen. Noteer 0 kg en wissel elke set van achterste voet.',
      'If the band is too hard, stand nearer its end to leave more length. For extra resistance, leave a piece of band lying behind your foot instead. Log 0 kg and swap your back foot every set.',
    ],
  ],
  triceps_22: [
    [
      'Kniel op een mat en zet je handen recht onder je schouders, met je vingers naar voren. Schuif je knieën naar achteren tot je van knieën tot hoofd één schuine lijn bent. Draai je ellebogen naar achteren.',
      'Kneel on a mat and set your hands directly under your shoulders, fingers forward. Slide your knees back until you form one slanting line from knees to head. Turn your elbows to point behind you.',
    ],
    [
      'Adem in en zak in drie tellen, terwijl je ellebogen langs je ribben naar achteren schuiven. Ga zo laag als je kunt zonder dat ze opzij wijken.',
      'Breathe in and lower over three counts as your elbows slide back along your ribs. Go as low as you can without letting them splay.',
    ],
    [
      'Adem uit en strek je armen volledig, met je heupen en borst tegelijk omhoog. Duw vooral met de binnenkant van je handen.',
      'Breathe out and straighten your arms fully, hips and chest rising together. Push mostly through the inner side of your hands.',
    ],
    [
      'Let op: blijven je billen achter in de lucht, dan zakt alleen je hoofd en dragen je armen weinig. Knijp je billen aan en breng je navel tegelijk met je borst naar de mat.',
      'Watch out: if your bottom stays up in the air, only your head goes down and your arms carry little. Squeeze your glutes and bring your navel to the mat together with your chest.',
    ],
    [
      'Begin je net, zak dan maar halverwege en vergroot de diepte per week. Haal je er 15 met je borst vlak boven de mat, probeer dan smalle push-ups op je tenen. Noteer 0 kg.',
      'If you are just starting, lower only halfway and go a bit deeper each week. When you reach 15 with your chest just above the mat, try narrow push-ups on your toes. Log 0 kg.',
    ],
  ],
  triceps_23: [
    [
      'Zet je handen onder je borstbeen op de vloer, met je duimen en wijsvingers tegen elkaar, zodat ertussen een ruit ontstaat. Strek je benen naar achteren en zet je voeten iets uit elkaar voor je evenwicht. Span je buik en billen aan.',
      'Place your hands on the floor under your breastbone, thumbs and index fingers touching to make a diamond shape. Stretch your legs back with your feet slightly apart for balance. Tighten your stomach and glutes.',
    ],
    [
      'Adem in en zak in drie tellen tot je borstbeen bijna je handen raakt. Je ellebogen gaan schuin naar achteren, niet recht opzij.',
      'Breathe in and lower over three counts until your breastbone almost touches your hands. Your elbows travel back at an angle, not straight out.',
    ],
    [
      'Duw jezelf omhoog terwijl je uitademt en strek je ellebogen tot het eind. Houd druk op je hele handpalm, ook op de muis bij je duim.',
      'Push yourself up as you breathe out and extend your elbows all the way. Keep pressure on your whole palm, including the pad at the base of your thumb.',
    ],
    [
      'Let op: staan je handen onder je gezicht, dan krijgen je polsen en ellebogen het zwaar. Schuif ze naar het midden van je borst. Blijft het pijn doen, haal je handen dan een handbreedte uit elkaar.',
      "Watch out: with your hands under your face, your wrists and elbows take a beating. Slide them to the middle of your chest. If it still hurts, move your hands a palm's width apart.",
    ],
    [
      'Dit is een van de zwaarste push-ups, dus een set van 5 nette telt meer dan 12 halve. Bouw op vanaf je knieën of met je handen op een bankje. Zonder extra gewicht vul je 0 kg in.',
      'This is one of the hardest push-ups, so a set of 5 clean ones is worth more than 12 half ones. Build up from your knees or with your hands on a bench. Without added weight, enter 0 kg.',
    ],
  ],
  triceps_24: [
    [
      'Zet het bankje in het rack met de safeties net onder borsthoogte. Ga met je ogen onder de stang liggen en pak hem op schouderbreedte, je duimen eromheen. Til hem uit de steunen en houd hem met gestrekte armen boven je schouders.',
      'Set the bench in the rack with the safeties just below chest height. Lie with your eyes under the bar and grip it at shoulder width, thumbs around it. Lift it off the hooks and hold it above your shoulders with straight arms.',
    ],
    [
      'Adem in en laat de stang in drie tellen zakken naar de onderkant van je borst. Je ellebogen blijven dicht langs je ribben.',
      'Breathe in and lower the bar to the bottom of your chest over three counts. Your elbows stay close to your ribs.',
    ],
    [
      'Adem uit en duw de stang omhoog tot je ellebogen helemaal gestrekt zijn. Dat laatste stuk is waar je triceps het meeste werk doen.',
      'Breathe out and press the bar up until your elbows are fully straight. That last stretch is where your triceps do the most work.',
    ],
    [
      'Let op: smal betekent schouderbreedte, niet duim aan duim. Met je handen tegen elkaar knikken je polsen en wiebelt de stang. Verschuif ze een vingerbreedte naar buiten als je polsen niet recht blijven.',
      "Watch out: close grip means shoulder width, not thumb to thumb. With your hands together your wrists buckle and the bar wobbles. Move them out a finger's width if your wrists will not stay straight.",
    ],
    [
      'Reken op iets minder gewicht dan bij gewoon bankdrukken. Noteer stang plus schijven. Ga omhoog met 2,5 kg in totaal zodra je armen bij de laatste herhaling net zo soepel strekken als bij de eerste.',
      'Expect to use a little less than in your ordinary bench press. Log bar plus plates. Add 2.5 kg in total once the last repetition locks out as smoothly as the first.',
    ],
  ],
  triceps_25: [
    [
      'Leg de stang op borsthoogte in het rack en ga aan de open kant van de steunen staan, zodat je hem tegen de staanders duwt. Pak hem op schouderbreedte, strek je armen en loop naar achteren tot je lichaam schuin en recht is.',
      'Set the bar in the rack at chest height and stand on the open side of the hooks, so that you push it against the uprights. Grip it at shoulder width, straighten your arms and walk back until your body is straight and leaning.',
    ],
    [
      'Adem in en buig alleen je ellebogen, drie tellen lang, tot je voorhoofd vlak bij de stang is. Je ellebogen wijzen naar de vloer en je heupen bewegen mee in één lijn.',
      'Breathe in and bend only your elbows, taking three counts, until your forehead is close to the bar. Your elbows point at the floor and your hips travel along in one line.',
    ],
    [
      'Adem uit en duw je handen in de stang tot je armen weer gestrekt zijn. Begin vanuit je ellebogen en niet door je heupen naar achteren te steken.',
      'Breathe out and press your hands into the bar until your arms are straight again. Start from your elbows, not by pushing your hips back.',
    ],
    [
      'Let op: komt je borst naar de stang, dan doe je een push-up. Laat je voorhoofd voorop gaan. Zet je voeten op een stroeve vloer: glijden ze weg, dan val je met je gezicht op de stang.',
      'Watch out: if your chest comes to the bar, you are doing a push-up. Let your forehead lead. Stand on a floor with good grip: if your feet slide away, you fall face first onto the bar.',
    ],
    [
      'Een stap dichter bij het rack maakt het lichter, een lagere stang maakt het zwaarder. Verzet de stang één gat per keer en pas als 15 herhalingen met een rechte romp lukken. Noteer 0 kg, want je tilt alleen jezelf.',
      'Standing a step closer to the rack makes it easier; a lower bar makes it harder. Move the bar one hole at a time, and only once you manage 15 with a straight trunk. Log 0 kg, as you lift only yourself.',
    ],
  ],
};
