/*
 * Holds the written coaching for a set of leg exercises as one constant table, with no logic of
 * its own. A lookup by exercise id gives an ordered list of steps, and each step is a pair holding
 * the same instruction twice, Dutch first and English second. The steps run in the order a person
 * performs them: getting into position, the two halves of the movement with breathing and tempo, a
 * common mistake with its remedy, and finally how to start, progress or make it easier. Nothing
 * but position marks the language or the role of a step, so order carries meaning throughout.
 */
import type { ExerciseSteps } from './types';

/**
 * Every entry has five pairs, and the fourth opens with "Let op:" or "Watch out:". For example,
 * thighs.thighs_15[1][0] is the Dutch text for rising onto the step and thighs.thighs_15[1][1] the
 * English; swapping a pair would show the wrong language without a type error if both are plain
 * strings. Change both halves together, since counts, centimetres and kilos are repeated in each.
 * Logging advice must stay consistent: one dumbbell's weight even when two are held, bar plus
 * plates for barbell lifts, plates without the lever for the roller exercises, and 0 kg where
 * bodyweight entries mention logging. Some texts refer to other exercises by name, so renaming one
 * affects its neighbours.
 */
export const thighs: ExerciseSteps = {
  thighs_01: [
    [
      'Zet je voeten op schouderbreedte en draai je tenen een klein stukje naar buiten. Verdeel je gewicht over je hielen en de ballen van je voeten. Laat je armen hangen en kijk recht vooruit.',
      'Stand with your feet shoulder-width apart and your toes turned out a little. Spread your weight between your heels and the balls of your feet. Let your arms hang and look straight ahead.',
    ],
    [
      'Adem in, breng je armen naar voren en zak in drie tellen, alsof er een lage kruk achter je staat. Ga tot je bovenbenen ongeveer horizontaal zijn, of minder diep als je hielen loskomen.',
      'Breathe in, reach your arms forward and sit down over three counts, as if there were a low stool behind you. Go until your thighs are roughly horizontal, or less deep if your heels lift.',
    ],
    [
      'Adem uit, duw de vloer weg en kom in één tot twee tellen overeind. Je borst en je heupen gaan samen omhoog en je armen zakken weer langs je lichaam.',
      'Breathe out, push the floor away and stand up over one to two counts. Your chest and hips rise together while your arms drop back to your sides.',
    ],
    [
      'Let op: bij het opstaan zakken de knieën graag naar elkaar toe, en dan worden ze scheef belast. Houd ze boven je tenen. Lukt dat onderin niet, zak dan een stuk minder diep.',
      'Watch out: knees like to drift together on the way up, which loads them at an angle. Keep them over your toes. If you cannot do that from the bottom, squat a good deal higher.',
    ],
    [
      'Lukken er nog geen 8, houd je dan vast aan een deurpost en help een beetje mee met je armen. Vanaf 15 wacht je onderin twee tellen. Is ook dat makkelijk, neem dan een dumbbell voor je borst en ga verder met de goblet squat.',
      'If you cannot do 8 yet, hold on to a door frame and help a little with your arms. From 15 on, wait at the bottom for two counts. When that is easy too, hold a dumbbell at your chest and move on to the goblet squat.',
    ],
  ],
  thighs_02: [
    [
      'Houd één dumbbell rechtop tegen je borstbeen, met je handpalmen onder de bovenste kop en je ellebogen omlaag. Zet je voeten iets breder dan je heupen, met je tenen wat naar buiten.',
      'Hold one dumbbell upright against your breastbone, palms under the top end and elbows pointing down. Place your feet slightly wider than your hips with your toes turned out a bit.',
    ],
    [
      'Zak in drie tellen tussen je hielen en adem in. Onderin passen je ellebogen net tussen je knieën, terwijl de dumbbell je borst blijft raken.',
      'Take three counts to sink between your heels, breathing in. At the bottom your elbows just fit between your knees, and the dumbbell is still touching your chest.',
    ],
    [
      'Adem uit en sta op door met je hele voet te duwen. De dumbbell gaat recht omhoog; stel je voor dat hij langs een paal glijdt.',
      'Breathe out and stand up by pushing through your whole foot. The dumbbell travels straight up, as if sliding along a pole.',
    ],
    [
      'Let op: komt het gewicht los van je borst, dan trekt het je bovenrug rond en hangen je armen eraan. Druk het naar je toe. Blijft het wegzakken, dan is het te zwaar om vast te houden, ook al kunnen je benen het aan.',
      'Watch out: if the weight drifts off your chest, it rounds your upper back and your arms have to carry it. Hug it in. If it keeps sagging, it is too heavy to hold, even if your legs could take it.',
    ],
    [
      'Leer hem met een licht gewicht; dat tegenwicht maakt rechtop blijven vaak makkelijker dan zonder. Noteer wat er op de dumbbell staat. Haal je er 15, pak dan de volgende maat. Worden je armen eerder moe dan je benen, stap dan over op een stang.',
      'Learn it with a light weight; that counterweight often makes staying upright easier than using none. Log what the dumbbell says. When you reach 15, take the next size. If your arms give out before your legs, switch to a barbell.',
    ],
  ],
  thighs_03: [
    [
      'Zet het bankje achter je, dwars, zodat je midden op de zitting uitkomt en het niet kan wegglijden. Ga er een halve voetlengte voor staan, met je voeten op schouderbreedte. Voel even met je hand hoe ver het is.',
      'Place the bench crosswise behind you where it cannot slide and you will land on the middle of the seat. Stand half a foot length in front of it, feet shoulder-width apart. Reach back with a hand to feel how far away it is.',
    ],
    [
      'Adem in, strek je armen naar voren en breng je billen in drie tellen naar het bankje. Raak het aan zonder erop neer te ploffen; je benen blijven je dragen.',
      'Breathe in, stretch your arms forward and take three counts to bring your hips to the bench. Touch it without plonking down; your legs keep carrying you.',
    ],
    [
      'Sta meteen weer op terwijl je uitademt. Begin vanuit je voeten en niet met een zwaai van je bovenlichaam.',
      'Stand straight back up as you breathe out. Start from your feet, not with a swing of your upper body.',
    ],
    [
      'Let op: laat je je het laatste stukje vallen, dan krijgt je onderrug de klap. Gebeurt dat steeds, leg dan een stevig kussen op het bankje, zodat je eerder contact maakt.',
      'Watch out: if you drop the last few centimetres, your lower back takes the jolt. If this keeps happening, put a firm cushion on the bench so that you make contact sooner.',
    ],
    [
      'Handig om elke keer even diep te gaan. Durf je nog niet zonder steun, zet dan een stoel naast je voor één hand. Wordt 15 keer makkelijk, raak het bankje dan alleen nog aan alsof er een ei op ligt. Noteer 0 kg.',
      'This is a handy way to reach the same depth every time. If you do not trust yourself without support, put a chair beside you for one hand. Once 15 feels easy, touch the bench as though an egg were lying on it. Log 0 kg.',
    ],
  ],
  thighs_04: [
    [
      'Zet het bankje dwars achter je en ga er vlak voor staan, met je voeten iets breder dan je heupen. Houd één dumbbell rechtop voor je borst, met beide handen onder de bovenste kop.',
      'Set the bench crosswise behind you and stand just in front of it, feet slightly wider than your hips. Hold one dumbbell upright at your chest with both hands under the top end.',
    ],
    [
      'Adem in en ga in drie tellen zitten, met je heupen eerst naar achteren. Blijf één tel zitten zonder je rug of benen te laten verslappen.',
      'Breathe in and sit down over three counts, sending your hips back first. Stay seated for one count without letting your back or legs go slack.',
    ],
    [
      'Leun een klein beetje naar voren, druk je voeten in de vloer en sta op terwijl je uitademt. Eindig rechtop, met je billen aangespannen.',
      'Lean forward slightly, press your feet into the floor and stand up as you breathe out. Finish upright with your glutes tight.',
    ],
    [
      'Let op: schommel je naar voren en naar achteren om los te komen, dan tilt de vaart je op en niet je benen. Zet je voeten iets dichter naar het bankje toe of kies een lichtere dumbbell.',
      'Watch out: if you rock back and forth to get off the bench, momentum lifts you instead of your legs. Bring your feet a little closer to the bench or choose a lighter dumbbell.',
    ],
    [
      'De pauze haalt de vering eruit, dus begin één maat lichter dan bij de gewone goblet squat. Noteer die ene dumbbell. Lukken er 15 met een echte pauze, ga dan omhoog in gewicht, of raak het bankje alleen nog aan.',
      'The pause takes the bounce out, so start one size lighter than for the ordinary goblet squat. Log that single dumbbell. When you manage 15 with a true pause, go up in weight, or only touch the bench.',
    ],
  ],
  thighs_05: [
    [
      'Hang de stang net onder schouderhoogte en zet de safeties een paar centimeter onder je diepste stand. Duik eronder, leg hem op de spieren van je bovenrug en niet op je nek. Til hem uit en stap kort achteruit, met de safeties nog onder de stang en je voeten op schouderbreedte.',
      'Hook the bar just below shoulder height and set the safeties a few centimetres below your lowest position. Duck under and rest it on your upper back muscles, not your neck. Lift it out and step back a little, safeties still under the bar, feet shoulder-width apart.',
    ],
    [
      'Adem diep in, span je buik aan en zak in drie tellen. Je heupen en knieën buigen tegelijk en de stang blijft boven het midden van je voeten. Ga zo diep als je rug lang blijft.',
      'Breathe in deeply, brace your stomach and lower yourself over three counts. Hips and knees bend together and the bar stays above the middle of your feet. Go as deep as your back stays long.',
    ],
    [
      'Duw jezelf omhoog en druk daarbij je bovenrug tegen de stang. Adem uit als je het zwaarste stuk voorbij bent en haal bovenin opnieuw adem.',
      'Drive up, pressing your upper back into the bar as you go. Breathe out once you are past the hardest part, and take a new breath at the top.',
    ],
    [
      'Let op: schieten je heupen omhoog terwijl je borst achterblijft, dan moet je onderrug de stang optillen. Haal er schijven af. Kom je vast te zitten, zak dan rustig door tot de stang op de safeties ligt.',
      'Watch out: if your hips shoot up while your chest stays behind, your lower back has to lift the bar. Take plates off. If you get stuck, sink calmly until the bar rests on the safeties.',
    ],
    [
      'Begin met de lege stang en oefen ook het uittillen en terughangen. Noteer stang en schijven samen. Haal je 12 tot 15 herhalingen even diep, leg er dan aan elke kant 1,25 of 2,5 kg bij. Loop na de set naar voren tot de stang beide steunen raakt.',
      'Begin with the empty bar and practise unracking and racking too. Log bar and plates together. When you get 12 to 15 at the same depth, add 1.25 or 2.5 kg per side. After the set, walk forward until the bar touches both uprights.',
    ],
  ],
  thighs_06: [
    [
      'Hang de stang op borsthoogte en zet de safeties net onder je diepste stand. Leg hem voor op je schouders, tegen je hals aan, met twee of drie vingers eronder en je ellebogen hoog naar voren. Til hem uit en stap kort achteruit, nog boven de safeties.',
      'Hook the bar at chest height and set the safeties just below your lowest position. Rest it on the front of your shoulders close to your neck, two or three fingers under it, elbows high and forward. Lift it out and step back a little, still above the safeties.',
    ],
    [
      'Adem in en zak in drie tellen recht omlaag, met je ellebogen nog steeds naar voren. Je knieën mogen voorbij je tenen komen, zolang je hielen op de vloer blijven.',
      'Breathe in and go straight down over three counts, elbows still pointing forward. Your knees may pass your toes as long as your heels stay on the floor.',
    ],
    [
      'Leid met je ellebogen omhoog en duw je voeten in de vloer. Adem uit zodra je halverwege bent.',
      'Lead with your elbows on the way up and push your feet into the floor. Breathe out once you are halfway.',
    ],
    [
      'Let op: zakken je ellebogen, dan rolt de stang van je schouders en trekt hij je rug rond. Til ze op zodra je dat voelt. Verlies je hem toch, laat hem dan naar voren op de safeties vallen en stap achteruit.',
      'Watch out: if your elbows drop, the bar rolls off your shoulders and rounds your back. Raise them as soon as you feel it. If you lose the bar anyway, let it fall forward onto the safeties and step back.',
    ],
    [
      'Reken op ongeveer een vijfde minder dan bij de back squat en tel de stang mee in wat je noteert. Doen je polsen pijn, kruis je armen dan en houd de stang met je handen bovenop vast. Geeft je bovenrug het op, stop dan, ook als je benen nog willen.',
      'Expect about a fifth less than on the back squat, and include the bar in what you log. If your wrists hurt, cross your arms and hold the bar with your hands on top. When your upper back gives out, stop, even if your legs want more.',
    ],
  ],
  thighs_07: [
    [
      'Breng de dumbbells één voor één naar je schouders en laat één kop van elk op je schouder rusten. Je handpalmen wijzen naar elkaar en je ellebogen schuin naar voren. Sta met je voeten op schouderbreedte.',
      'Bring the dumbbells to your shoulders one at a time and let one end of each rest there. Your palms face each other and your elbows point forward and down. Stand with your feet shoulder-width apart.',
    ],
    [
      'Zak in drie tellen terwijl je inademt. Houd je borst naar voren gericht, zodat de dumbbells op je schouders blijven liggen en niet aan je armen hangen.',
      'Lower yourself over three counts as you breathe in. Keep your chest facing forward so that the dumbbells go on resting on your shoulders instead of hanging from your arms.',
    ],
    [
      'Adem uit en kom omhoog met je ellebogen voorop. Sta bovenin even stil en leg de dumbbells goed als ze verschoven zijn.',
      'Breathe out and come up elbows first. Stand still at the top for a moment and settle the dumbbells if they have shifted.',
    ],
    [
      'Let op: het gewicht ligt voor je, dus je bovenlichaam klapt gauw naar voren. Duw je ellebogen omhoog en zak iets minder diep. Knijp de dumbbells niet tegen je hals.',
      'Watch out: the weight sits in front of you, so your upper body soon folds forward. Push your elbows up and do not go quite as deep. Take care not to squeeze the dumbbells against your neck.',
    ],
    [
      'Noteer het gewicht van één dumbbell. Begin met twee die samen even zwaar zijn als je goblet-dumbbell. Kun je ze niet rustig naar je schouders krijgen, blijf dan bij het vorige paar en zak langzamer, in vijf tellen.',
      'Log the weight of one dumbbell. Begin with two that together weigh as much as your goblet dumbbell. If you cannot get them to your shoulders calmly, stay with the previous pair and lower more slowly, over five counts.',
    ],
  ],
  thighs_08: [
    [
      'Zet je hielen op de rand van een lage, stevige verhoging van 2 tot 5 cm en de ballen van je voeten op de vloer. Houd je voeten op heupbreedte. Neem één dumbbell rechtop tegen je borst, met beide handen onder de kop.',
      'Put your heels on the edge of a low, solid raise of 2 to 5 cm, with the balls of your feet on the floor. Keep your feet hip-width apart. Hold one dumbbell upright against your chest, both hands under the top end.',
    ],
    [
      'Adem in en laat je knieën ver naar voren gaan terwijl je in vier tellen recht omlaag zakt. Je romp blijft veel rechter dan bij een gewone squat.',
      'Breathe in and let your knees travel well forward as you go straight down over four counts. Your trunk stays far more upright than in an ordinary squat.',
    ],
    [
      'Adem uit en strek je knieën tot je rechtop staat. Blijf gelijk over hiel en voorvoet duwen, zodat je niet op je tenen kantelt.',
      'Breathe out and straighten your knees until you are standing tall. Keep pushing evenly through heel and forefoot so that you do not tip onto your toes.',
    ],
    [
      'Let op: je knieën krijgen hier meer te doen, en dat is de bedoeling, maar pijn aan de voorkant van je knie niet. Ga dan minder diep of haal de verhoging weg. Controleer ook of die niet kan kantelen.',
      'Watch out: your knees have to work harder here, which is the idea, but pain at the front of the knee is not. In that case go less deep or remove the raise. Check, too, that it cannot tip.',
    ],
    [
      'Neem een dumbbell die een derde lichter is dan bij de gewone goblet squat en noteer dat gewicht. Maak eerst de beweging dieper en langzamer. Pas als 15 keer zonder zeurende knieën gaat, ook de dag erna, kies je de volgende maat.',
      'Take a dumbbell a third lighter than for the regular goblet squat and log its weight. First make the movement deeper and slower. Choose the next size only when 15 leave your knees free of aches, the day after included.',
    ],
  ],
  thighs_09: [
    [
      'Kniel met één knie op de vloer en zet je andere voet zo ver naar voren dat beide knieën een rechte hoek maken. Kom vanaf daar omhoog: dat is je stand. Houd je voeten op heupbreedte, alsof ze op twee rails staan, met je achterste hiel los.',
      'Kneel on one knee and place your other foot far enough forward for both knees to make a right angle. Rise from there: that is your stance. Keep your feet hip-width apart, as if on two rails, with your back heel raised.',
    ],
    [
      'Adem in en laat je achterste knie in drie tellen recht naar de vloer zakken, tot je er bijna op knielt. Je voorste voet draagt het meeste gewicht.',
      'Breathe in and lower your back knee straight to the floor over three counts until you are almost kneeling on it. Your front foot carries most of the weight.',
    ],
    [
      'Duw met je voorste voet en kom omhoog terwijl je uitademt. Je voeten blijven staan waar ze staan tot de set klaar is.',
      'Push through your front foot and rise as you breathe out. Your feet stay where they are until the set is done.',
    ],
    [
      'Let op: staan je voeten achter elkaar zoals op een koord, dan wiebel je en valt je knie naar binnen. Zet je voorste voet een paar centimeter opzij en probeer het nog eens.',
      'Watch out: with your feet in one line as on a tightrope, you wobble and your knee falls inwards. Move your front foot a few centimetres to the side and try again.',
    ],
    [
      'Maak 8 tot 15 herhalingen met je ene been voor en wissel dan. Een hand aan de muur is prima als je nog wankelt. Is het te zwaar, leg dan een kussen onder je achterste knie en raak dat aan. Na 15 per kant wacht je onderin drie tellen.',
      'Do 8 to 15 repetitions with one leg in front, then change over. A hand on the wall is fine while you are still wobbly. If it is too hard, put a cushion under your back knee and touch that. After 15 per side, wait at the bottom for three counts.',
    ],
  ],
  thighs_10: [
    [
      'Pak één dumbbell in de hand aan de kant van je achterste been. Zet je andere voet een flinke stap naar voren, op heupbreedte, en steun achter op je tenen. Laat de dumbbell recht naast je heup hangen.',
      'Take one dumbbell in the hand on the side of your back leg. Place your other foot a good stride in front, hip-width apart, and balance on your toes behind. Let the dumbbell hang straight down beside your hip.',
    ],
    [
      'Zak in drie tellen recht omlaag en adem in, tot je achterste knie net boven de vloer is. De dumbbell beweegt mee als een lift, niet als een slinger.',
      'Go straight down over three counts, breathing in, until your back knee is just above the floor. The dumbbell moves like a lift, not like a pendulum.',
    ],
    [
      'Adem uit en druk jezelf met je voorste been omhoog. Houd beide schouders even hoog; het gewicht wil die ene omlaag trekken.',
      'Breathe out and press yourself up with your front leg. Keep both shoulders level; the weight wants to drag one of them down.',
    ],
    [
      'Let op: leun je weg van de dumbbell, dan werkt vooral je zij en staat je voorste knie scheef onder je. Zoek eerst zonder gewicht je evenwicht en leg zo nodig je vrije hand tegen een muur.',
      'Watch out: if you lean away from the dumbbell, your side does much of the work and your front knee ends up crooked beneath you. Find your balance without weight first, and rest your free hand on a wall if need be.',
    ],
    [
      'Wissel na alle herhalingen van been en geef de dumbbell door aan je andere hand. Het getal dat erop staat, noteer je. Begin licht. Ga pas omhoog als je zwakste been er 15 haalt zonder dat je ene voet verschuift.',
      'After all repetitions change legs and pass the dumbbell to your other hand. The number on it is what you log. Start light. Move up only when your weaker leg manages 15 without either foot shifting.',
    ],
  ],
  thighs_11: [
    [
      'Ga rechtop staan met je voeten op heupbreedte en genoeg vrije vloer achter je. Leg je handen op je heupen en breng je gewicht vast naar het been dat blijft staan.',
      'Stand tall with your feet hip-width apart and enough clear floor behind you. Put your hands on your hips and shift your weight onto the leg that will stay put.',
    ],
    [
      'Adem in, zet je andere voet een grote stap naar achteren en zak door tot die knie vlak boven de vloer hangt. Land zacht op de bal van je voet.',
      'Breathe in, take a big step back with the other foot and sink until that knee hovers just above the floor. Land softly on the ball of your foot.',
    ],
    [
      'Adem uit en trek jezelf met je voorste been weer omhoog tot je voeten naast elkaar staan. Je achterste voet duwt zo min mogelijk mee.',
      'Breathe out and use your front leg to bring yourself up until your feet are side by side. Your back foot helps as little as possible.',
    ],
    [
      'Let op: is je stap te kort, dan komt je voorste hiel los en gaat alle druk naar je knie. Stap verder naar achteren en laat je bovenlichaam een klein beetje naar voren hellen.',
      'Watch out: if your step is too short, your front heel lifts and all the pressure goes to your knee. Step further back and let your upper body lean forward slightly.',
    ],
    [
      'Maak eerst alle herhalingen met hetzelfde been naar achteren, daarna met het andere. Raak je uit balans, tik dan tussendoor met je voet de vloer aan. Na 15 per kant kun je je knie aan het eind van elke herhaling voor je optillen.',
      'Do all repetitions stepping back with the same leg, then use the other. If you lose your balance, tap your foot down in between. After 15 per side, you can finish each one by lifting your knee in front of you.',
    ],
  ],
  thighs_12: [
    [
      'Sta rechtop met één dumbbell in je hand. Stap je straks met je linkerbeen naar achteren, houd hem dan links; met rechts is het andersom. Je voeten staan op heupbreedte en je vrije arm mag opzij voor je evenwicht.',
      'Stand tall with one dumbbell in your hand. If your left leg will step back, hold it on the left; for the right leg it is the other way round. Feet hip-width apart, with your free arm out to the side for balance if you like.',
    ],
    [
      'Stap naar achteren en zak in twee tot drie tellen, tot je achterste knie de vloer bijna raakt. Adem in terwijl je zakt en laat de dumbbell naast je been hangen.',
      'Step back and lower yourself over two to three counts until your back knee almost touches the floor. Breathe in on the way down and let the dumbbell hang beside your leg.',
    ],
    [
      'Adem uit, duw je voorste hiel in de vloer en kom terug tot je rechtop staat. Wacht met de volgende stap tot de dumbbell niet meer schommelt.',
      'Breathe out, drive from your front heel and return to standing. Hold the next step until the dumbbell has stopped swinging.',
    ],
    [
      'Let op: stap je schuin achter je langs, dan draait je bekken en wordt je voorste knie mee verdraaid. Zet je voet recht naar achteren neer. Een streep tussen twee tegels of planken is een goede geleiding.',
      'Watch out: if you step diagonally behind yourself, your pelvis turns and twists your front knee along with it. Place your foot straight back. A line between tiles or floorboards makes a good guide.',
    ],
    [
      'Werk één been helemaal af, verplaats de dumbbell en doe dan het andere. Begin licht en noteer dat gewicht. Laat je greep eerder los dan je benen moe zijn, houd de dumbbell dan met twee handen voor je borst.',
      'Finish one leg completely, move the dumbbell across and do the other. Begin light and log that weight. If your grip goes before your legs do, hold the dumbbell at your chest with both hands.',
    ],
  ],
  thighs_13: [
    [
      'Zorg voor een grote stap vrije ruimte vóór je. Sta met je voeten op heupbreedte, je handen op je heupen en je blik op een punt op ooghoogte.',
      'Make sure you have one big stride of clear space in front of you. Stand with your feet hip-width apart, hands on your hips, eyes on a point at eye level.',
    ],
    [
      'Adem in, stap naar voren en zet eerst je hiel neer, dan je hele voet. Vang jezelf op en zak tot je achterste knie bijna de vloer raakt.',
      'Breathe in, step forward and put your heel down first, then your whole foot. Catch yourself and sink until your back knee almost meets the floor.',
    ],
    [
      'Duw je met je voorste voet stevig af en kom in één keer terug naar je beginplaats, terwijl je uitademt. Lukt dat niet, neem dan een tussenpasje en maak je volgende stap kleiner.',
      'Push off firmly with your front foot and return to where you started in one go, breathing out. If you cannot, take a small step in between and make your next stride shorter.',
    ],
    [
      'Let op: je moet hier je eigen vaart afremmen, en dat voelen je knieën. Stamp je bij het neerkomen, stap dan rustiger. Heb je last van je knieën, dan is de reverse lunge meestal vriendelijker.',
      'Watch out: you have to brake your own momentum here, and your knees notice that. If you land with a stamp, step more calmly. If your knees trouble you, the reverse lunge is usually kinder.',
    ],
    [
      'Stap 8 tot 15 keer met hetzelfde been uit en wissel dan. Beheers je eerst de reverse lunge, dan leer je deze sneller. Moeilijker: houd onderin twee tellen stil voordat je je afzet, zodat je niet terugveert.',
      'Step out 8 to 15 times with the same leg, then switch. You will learn this faster once you have mastered the reverse lunge. To make it harder, hold still at the bottom for two counts before pushing off, so that you cannot bounce back.',
    ],
  ],
  thighs_14: [
    [
      'Ga met je voeten naast elkaar staan, je tenen naar voren, en houd aan de kant waarnaar je stapt ruim een meter vrij. Vouw je handen voor je borst.',
      'Stand with your feet together, toes forward, and keep a good metre clear on the side you will step to. Clasp your hands in front of your chest.',
    ],
    [
      'Adem in, stap wijd opzij en duw je heup naar achteren terwijl je die knie buigt. Je andere been blijft gestrekt, met de hele voet op de vloer.',
      'Breathe in, step out wide and push your hip back as you bend that knee. Your other leg stays straight with its whole foot on the floor.',
    ],
    [
      'Adem uit en zet je met het gebogen been af tot je voeten weer bij elkaar staan. Houd je borst daarbij hoog.',
      'Breathe out and push off the bent leg until your feet are back together. Keep your chest high while you do.',
    ],
    [
      'Let op: de binnenkant van je gestrekte been wordt flink gerekt. Zak de eerste keren maar half en maak geen snelle, wijde uitstap met koude spieren; zo verrek je makkelijk je lies.',
      'Watch out: the inner thigh of your straight leg gets quite a stretch. Only go halfway the first few times, and do not step out fast and wide with cold muscles; that is how groins get strained.',
    ],
    [
      'Doe alle herhalingen naar één kant, dan naar de andere. Meestal is één kant stijver; laat die bepalen hoe ver je stapt. Zwaarder maak je het door onderin drie tellen te blijven of een dumbbell voor je borst te houden.',
      'Do all repetitions to one side, then to the other. One side is usually stiffer; let that one decide how far you step. Make it harder by staying down for three counts or holding a dumbbell at your chest.',
    ],
  ],
  thighs_15: [
    [
      'Zet de verhoging tegen een muur of op een stroeve vloer. Kies een hoogte waarbij je knie niet hoger komt dan je heup; 20 tot 30 cm is een goed begin. Plaats één voet er helemaal op en houd de andere op de vloer.',
      'Put the step against a wall or on a floor with grip. Choose a height that keeps your knee no higher than your hip; 20 to 30 cm is a good start. Place one whole foot on it and keep the other on the floor.',
    ],
    [
      'Leun een beetje naar voren, duw met je bovenste voet en kom in twee tellen omhoog terwijl je uitademt. Bovenin is je heup gestrekt en tikt je andere voet hooguit even de verhoging aan.',
      'Lean forward slightly, push with your top foot and rise over two counts as you breathe out. At the top your hip is straight and your other foot does no more than tap the step.',
    ],
    [
      'Adem in en laat je in drie tellen zakken, tot de tenen van je onderste voet de vloer raken. Je bovenste voet komt er niet af.',
      'Breathe in and lower yourself over three counts until the toes of your lower foot meet the floor. Your top foot does not leave the step.',
    ],
    [
      'Let op: wip je eerst op de tenen van je onderste voet, dan doet je kuit de helft. Til die tenen vóór elke herhaling even op, zodat je niets hebt om mee af te zetten. Kom je er dan niet op, neem een lagere verhoging.',
      'Watch out: if you hop off the toes of your lower foot, your calf does half the job. Lift those toes before each repetition, so that you have nothing to push off with. If that leaves you stuck, take a lower step.',
    ],
    [
      'Rond eerst je ene been af en ga dan door met het andere. Bij 15 keer zonder wiebelen mag de verhoging 5 cm hoger. Zak je op de terugweg steeds met een plof, dan ben je daar nog niet aan toe. Noteer 0 kg.',
      'Complete one leg first, then carry on with the other. At 15 without a wobble, raise the step by 5 cm. If you keep dropping down with a thud, you are not ready for that yet. Log 0 kg.',
    ],
  ],
  thighs_16: [
    [
      'Zet één voet midden op een stabiele verhoging van kniehoogte of lager. Houd één dumbbell in de hand aan de kant van je andere been en laat hem stil langs je zij hangen.',
      'Plant one foot in the middle of a stable step that is knee height or lower. Hold one dumbbell in the hand on the side of your other leg and let it hang still at your side.',
    ],
    [
      'Adem uit en druk jezelf in twee tellen op de verhoging, zonder de dumbbell op te trekken. Sta boven één tel op dat ene been.',
      'Breathe out and press yourself onto the step over two counts without hitching the dumbbell up. Stand on that one leg for a count at the top.',
    ],
    [
      'Stap in drie tellen rustig terug omlaag en adem in. Kijk de eerste keren waar je voet neerkomt, want met een gewicht in je hand corrigeer je een misstap minder snel.',
      'Take three counts to step down calmly, breathing in. Watch where your foot lands the first few times, because with a weight in your hand you are slower to correct a misstep.',
    ],
    [
      'Let op: het gewicht trekt je romp opzij en je standbeen volgt met een knie naar binnen. Span je zij aan en houd je knie boven je middelste teen. Helpt dat niet, ga dan terug naar de step-up zonder gewicht.',
      'Watch out: the weight tugs your trunk sideways, and the knee you stand on follows inwards. Tighten your side and keep that knee above your middle toe. If it does not help, go back to the step-up without weight.',
    ],
    [
      'Begin licht en noteer dat gewicht. Na de laatste herhaling wissel je de dumbbell van hand en je voet van plaats. Komt je knie op een hogere step boven je heup uit, kies dan liever een zwaardere dumbbell.',
      'Start light and log that weight. After the last repetition, swap the dumbbell to your other hand and change feet. If a higher step would put your knee above your hip, choose a heavier dumbbell instead.',
    ],
  ],
  thighs_17: [
    [
      'Zet het bankje dwars achter je, zo dat het niet wegschuift. Ga er een grote pas voor staan en leg de wreef van één voet op de zitting. Hup je voorste voet naar voren tot je knie bij het zakken boven je voet blijft.',
      'Set the bench crosswise behind you where it will not slide. Stand a big stride in front and lay the top of one foot on the seat. Hop your front foot forward until your knee stays over your foot when you sink.',
    ],
    [
      'Adem in en zak in drie tellen, met je achterste knie schuin naar beneden en achteren. Stop als je voorste bovenbeen ongeveer horizontaal is.',
      'Breathe in and lower yourself over three counts, letting your back knee drop down and back. Stop when your front thigh is roughly horizontal.',
    ],
    [
      'Duw vanuit het midden van je voorste voet omhoog en adem uit. Je achterste voet ligt er alleen als steun; druk hem niet in het bankje.',
      'Push up from the middle of your front foot as you breathe out. Your back foot is only there as a prop; do not press it into the bench.',
    ],
    [
      'Let op: voel je vooral rek voor in je achterste bovenbeen en weinig werk in je voorste, dan hangt er te veel gewicht op je achterste been. Breng je borst wat verder boven je voorste voet of neem een lager bankje.',
      'Watch out: if you mainly feel a stretch down the front of your back thigh and little work in your front leg, too much weight is on the back one. Bring your chest further over your front foot or use a lower bench.',
    ],
    [
      'Begin met je zwakste been en rust een halve minuut voordat je het andere doet. Houd een muur of rek vast zolang je evenwicht de set beëindigt en niet je kracht. Noteer 0 kg; na 15 goede herhalingen kun je dumbbells pakken.',
      'Begin with your weaker leg and rest half a minute before doing the other. Hold on to a wall or rack for as long as balance, not strength, is what ends your set. Log 0 kg; after 15 good repetitions you can pick up dumbbells.',
    ],
  ],
  thighs_18: [
    [
      'Schuif de schijven op de hefboom en zet ze vast. Ga dan zitten met je knieholtes tegen de rand van het bankje en je knieën op één lijn met het draaipunt. Zet de rol op je schenen, net boven je enkels, en houd de zitting naast je heupen vast.',
      'Slide the plates onto the lever and secure them. Then sit with the backs of your knees at the edge of the bench and your knees level with the pivot. Set the roller on your shins, just above the ankles, and hold the seat beside your hips.',
    ],
    [
      'Adem uit en strek je knieën in twee tellen, tot je benen bijna recht zijn. Span je bovenbenen daar één tel bewust aan.',
      'Breathe out and straighten your knees over two counts until your legs are almost straight. Tense your thighs there deliberately for one count.',
    ],
    [
      'Adem in en laat de rol in drie tot vier tellen zakken. Stop bij een rechte hoek in je knieën, voordat de hefboom op zijn aanslag klapt.',
      'Breathe in and lower the roller over three to four counts. Stop at a right angle in your knees, before the lever clanks onto its stop.',
    ],
    [
      'Let op: trap je de rol omhoog, dan krijgt de pees onder je knieschijf een ruk en doet de vaart de rest. Begin elke herhaling zacht. Voelt je knieschijf pijnlijk, maak dan alleen de weg die wel prettig is.',
      'Watch out: kicking the roller up jerks the tendon below your kneecap and lets momentum do the rest. Start every repetition gently. If your kneecap hurts, use only the part of the path that feels fine.',
    ],
    [
      'Schuif om te beginnen een lichte schijf op de hefboom en noteer alleen de schijven. Lukken er 15 met die tel stilstand bovenin, leg er dan 1,25 of 2,5 kg bij. Haal de schijven er pas af als de hefboom in rust hangt.',
      'Put a light plate on the lever to begin with and log only the plates. When you get 15 with that pause at the top, add 1.25 or 2.5 kg. Take the plates off only once the lever hangs at rest.',
    ],
  ],
  thighs_19: [
    [
      'Stel de opzet in met je knie naast het draaipunt en de rol net boven je enkel. Haak één voet achter de rol en zet de andere ernaast, vrij van de hefboom, op de vloer. Leun niet naar één kant en pak de rand van het bankje vast.',
      'Adjust the attachment with your knee beside the pivot and the roller just above your ankle. Hook one foot behind the roller and put the other on the floor beside it, clear of the lever. Sit evenly and hold the edge of the bench.',
    ],
    [
      'Strek je knie in twee tellen terwijl je uitademt. Je bovenbeen blijft op de zitting liggen en je tenen wijzen naar het plafond.',
      'Straighten your knee over two counts as you breathe out. Your thigh stays down on the seat and your toes point to the ceiling.',
    ],
    [
      'Adem in en neem vier tellen om je been te buigen. Dit is het stuk waarin één been vaak duidelijk minder controle heeft dan het andere.',
      'Breathe in and take four counts to bend your leg. This is where one leg often has clearly less control than the other.',
    ],
    [
      'Let op: til je de heup van je werkende been op of draai je je knie naar buiten, dan ontwijk je het zwaarste stuk. Leg je hand op dat bovenbeen en voel of het stil blijft.',
      'Watch out: if you hitch up the hip of the working leg or turn the knee outwards, you are dodging the hardest part. Put a hand on that thigh and feel whether it stays still.',
    ],
    [
      'Begin met je zwakste been en geef het andere niet meer herhalingen of gewicht. Neem iets minder dan de helft van de schijven die je met twee benen gebruikt en noteer die. Zo zie je ook of het verschil tussen je benen kleiner wordt.',
      'Begin with your weaker leg and give the other no extra repetitions or weight. Use a little less than half the plates you lift with two legs and log those. It also shows you whether the gap between your legs is closing.',
    ],
  ],
  thighs_20: [
    [
      'Schuif eerst de schijven op de hefboom. Ga dan op je buik op het bankje liggen met je knieschijven net voorbij de rand en je knieën naast het draaipunt. Schuif de rol tot vlak boven je hielen. Houd het bankje vast en leg je hoofd opzij of steun op je voorhoofd.',
      'First slide the plates onto the lever. Then lie face down on the bench with your kneecaps just past its edge and your knees beside the pivot. Set the roller just above your heels. Hold on to the bench and rest your head on one side or on your forehead.',
    ],
    [
      'Adem uit en breng je hielen in twee tellen naar je billen. Ga zo ver als je heupen op het bankje blijven; voorbij een rechte hoek is genoeg.',
      'Breathe out and bring your heels towards your buttocks over two counts. Go as far as your hips stay on the bench; just past a right angle is enough.',
    ],
    [
      'Laat de rol in drie tot vier tellen zakken terwijl je inademt. Stop vlak voordat je knieën helemaal gestrekt zijn.',
      'Lower the roller over three to four counts as you breathe in. Stop just before your knees are completely straight.',
    ],
    [
      'Let op: komen je billen omhoog, dan trekt je onderrug hol en verliezen je hamstrings hun werk. Druk je schaambeen in het bankje en haal er een schijf af. Schiet er kramp in, strek je benen dan rustig en wacht even.',
      'Watch out: if your buttocks rise, your lower back arches and your hamstrings lose their work. Press your pubic bone into the bench and take a plate off. If you cramp, straighten your legs gently and wait a moment.',
    ],
    [
      'Dit gaat met minder dan de leg extension: één kleine schijf is een goed begin. Noteer wat je erop schuift, zonder de hefboom. Kun je 15 keer langzaam terug, leg er dan het kleinste schijfje bij.',
      'You will need less than for the leg extension: one small plate is a good start. Log what you slide on, without the lever. When you can lower slowly 15 times, add the smallest plate you have.',
    ],
  ],
  thighs_21: [
    [
      'Ga op je buik liggen met je knieschijven net over de rand van het bankje en haak één hiel onder de rol. Je andere been ligt gestrekt ernaast, buiten de baan van de hefboom. Duw beide heupbotten in het bankje.',
      'Lie on your stomach with your kneecaps just over the edge of the bench and hook one heel under the roller. Your other leg stays straight beside it, out of the path of the lever. Push both hip bones into the bench.',
    ],
    [
      'Trek je hiel in twee tellen in een rechte lijn naar je bil en adem uit. Houd je voet ontspannen, dan neemt je kuit minder over.',
      'Pull your heel in a straight line towards your buttock over two counts, breathing out. Keep your foot relaxed, so that your calf takes over less.',
    ],
    [
      'Adem in en laat je onderbeen in vier tellen zakken. Houd het laatste stuk even rustig als het eerste.',
      'Breathe in and lower your shin over four counts. Keep the last stretch as calm as the first.',
    ],
    [
      'Let op: de heup aan je werkende kant draait graag van het bankje weg. Dan trek je met een scheve rug. Leg een hand onder dat heupbot; de druk op je vingers moet gelijk blijven.',
      'Watch out: the hip on your working side likes to roll away from the bench, which means pulling with a crooked back. Slip a hand under that hip bone; the pressure on your fingers should stay the same.',
    ],
    [
      'Schuif er ongeveer de helft op van wat je met beide benen doet, of iets minder. Laat je zwakste been beginnen en het aantal bepalen voor het andere. Is het verschil groot, geef het zwakke been dan één set extra.',
      'Load about half of what you use with both legs, or slightly less. Let your weaker leg go first and set the number for the other. If the difference is large, give the weak leg one extra set.',
    ],
  ],
  thighs_22: [
    [
      'Sta met je voeten op heupbreedte en houd de dumbbells voor je bovenbenen, met je handruggen naar voren. Buig je knieën licht en trek je schouderbladen iets omlaag.',
      'Stand with your feet hip-width apart and hold the dumbbells in front of your thighs, backs of your hands facing forward. Bend your knees slightly and draw your shoulder blades down a little.',
    ],
    [
      'Adem in en duw je billen in drie tellen naar achteren, alsof je er een autodeur mee dichtduwt. De dumbbells glijden langs je bovenbenen tot net onder je knieën en je voelt rek achter in je benen.',
      'Breathe in and push your hips back over three counts, as if closing a car door with them. The dumbbells slide along your thighs to just below your knees and you feel a stretch in the back of your legs.',
    ],
    [
      'Adem uit en breng je heupen weer naar voren tot je rechtop staat. Span je billen aan en stop daar; achterover leunen voegt niets toe.',
      'Breathe out and bring your hips forward again until you are upright. Tighten your glutes and stop there; leaning back adds nothing.',
    ],
    [
      'Let op: hangen de dumbbells vóór je in plaats van tegen je benen, dan wordt je onderrug een hijskraan. Houd ze zo dichtbij dat ze je broek raken en keer om zodra je rug rond wil worden.',
      'Watch out: if the dumbbells hang out in front instead of close to your legs, your lower back becomes a crane. Keep them near enough to brush your trousers, and turn back as soon as your back wants to round.',
    ],
    [
      'Oefen eerst met je rug naar een muur, een voetlengte ervandaan: je billen tikken hem aan. Noteer één dumbbell. Je hamstrings kunnen veel aan, dus ga bij 15 herhalingen gerust een maat omhoog, zolang je greep het houdt.',
      'Practise with your back to a wall first, a foot length away: your hips tap it. Log one dumbbell. Your hamstrings can take a lot, so do go up a size at 15 repetitions, as long as your grip holds.',
    ],
  ],
  thighs_23: [
    [
      'Zet de stang op de vloer boven het midden van je voeten. Buig je knieën, pak hem net buiten je benen en sta op met een lange rug en de stang vlak langs je schenen. Houd hem nu tegen je bovenbenen, met je voeten op heupbreedte en je knieën licht gebogen.',
      'With the bar on the floor over the middle of your feet, bend your knees, grip it just outside your legs and stand up with a long back, bar close to your shins. Now hold it against your thighs, feet hip-width apart, knees slightly bent.',
    ],
    [
      'Adem in, zet je buik schrap en schuif je heupen in drie tellen naar achteren. De stang glijdt langs je bovenbenen tot net voorbij je knieën; je knieën buigen amper verder.',
      'Breathe in, brace your stomach and slide your hips back over three counts. The bar travels along your thighs to just past your knees, which hardly bend any further.',
    ],
    [
      'Duw je heupen naar voren en kom overeind terwijl je uitademt. De stang blijft tegen je benen tot je weer recht staat.',
      'Drive your hips forward and come up as you breathe out. The bar stays against your legs until you are upright again.',
    ],
    [
      'Let op: wie de vloer wil halen, maakt de laatste centimeters met een ronde rug. Het eindpunt is waar je heupen niet verder naar achteren kunnen. Film jezelf eens van opzij om dat punt te vinden.',
      'Watch out: if you try to reach the floor, a rounding back supplies the last few centimetres. The end point is where your hips can go no further back. Film yourself from the side to find it.',
    ],
    [
      'Begin met de stang en lichte schijven, of leg hem op blokken als optillen vanaf de vloer lastig is. Noteer het totaal. Bij 12 tot 15 goede herhalingen komt er 5 kg bij. Zet hem na de set met gebogen knieën terug, niet vanuit je rug.',
      'Start with the bar and light plates, or rest it on blocks if lifting it off the floor is awkward. Log the total. At 12 to 15 good repetitions, add 5 kg. After the set, put it down by bending your knees, not your back.',
    ],
  ],
  thighs_24: [
    [
      'Ga op een gladde vloer op je rug liggen, met je hielen op de sliders en je knieën gebogen. Leg je armen naast je met je handpalmen omlaag. Til je heupen op tot je schouders, heupen en knieën één lijn vormen.',
      'Lie on your back on a smooth floor with your heels on the sliders and your knees bent. Rest your arms beside you, palms down. Lift your hips until your shoulders, hips and knees form one line.',
    ],
    [
      'Adem in en laat je hielen in vier tellen van je af glijden. Je heupen mogen mee omlaag, maar raken de vloer niet.',
      'Breathe in and let your heels glide away from you over four counts. Your hips may come down with them but do not touch the floor.',
    ],
    [
      'Adem uit, trek je hielen terug onder je knieën en duw tegelijk je heupen weer hoog. Druk je hielen daarbij in de sliders, alsof je de vloer wilt oprollen.',
      'Breathe out, draw your heels back under your knees and raise your hips again at the same time. Press your heels into the sliders as you do, as if rolling up the floor.',
    ],
    [
      'Let op: krijg je kramp achter in je bovenbeen, dan ben je verder uitgegleden dan je nu aankunt. Leg je heupen neer, schud je benen los en gebruik voorlopig de helft van de weg.',
      'Watch out: a cramp in the back of your thigh means you slid out further than you can handle now. Put your hips down, shake your legs loose and use half the distance for the time being.',
    ],
    [
      'Te zwaar? Glijd alleen uit, leg je heupen neer en begin opnieuw met gebogen knieën. Lukt dat 8 keer langzaam, trek dan ook terug. Na 15 hele herhalingen kun je één been tegelijk laten glijden. Noteer 0 kg.',
      'Too hard? Only slide out, put your hips down and start again with bent knees. Once you can do that slowly 8 times, add the pull back. After 15 full repetitions you can slide one leg at a time. Log 0 kg.',
    ],
  ],
  thighs_25: [
    [
      'Ga op je rug liggen met je hielen en kuiten op de fitnessbal en je benen gestrekt. Spreid je armen naast je op de vloer, want daarmee houd je de bal in bedwang. Til je heupen op tot je lichaam van schouders tot hielen recht is.',
      'Lie on your back with your heels and calves on the ball and your legs straight. Spread your arms on the floor beside you, as they help you control the ball. Lift your hips until you are straight from shoulders to heels.',
    ],
    [
      'Rol de bal in twee tellen naar je billen terwijl je uitademt. Je knieën buigen en je heupen gaan verder omhoog, tot je voetzolen bijna plat op de bal staan.',
      'Roll the ball towards your buttocks over two counts as you breathe out. Your knees bend and your hips rise further until your soles are almost flat on the ball.',
    ],
    [
      'Adem in en rol in drie tellen terug tot je benen gestrekt zijn. Houd je heupen in de lucht.',
      'Breathe in and roll back over three counts until your legs are straight. Keep your hips in the air.',
    ],
    [
      'Let op: zakken je heupen in zodra de bal naar je toe komt, dan doen je billen niet meer mee. Duw je heupen omhoog vóórdat je trekt. Schiet de bal opzij, zet je hielen dan iets verder uit elkaar.',
      'Watch out: if your hips sag as the ball comes in, your glutes have stopped helping. Push your hips up before you pull. If the ball darts sideways, place your heels a little further apart.',
    ],
    [
      'Begin eventueel met alleen heupen optillen op de bal. Gaat dat 10 keer zonder zwabberen, voeg dan het rollen toe. Na 15 herhalingen wordt het lastiger met je handen op je buik, en later met één been. Noteer 0 kg.',
      'You can start by just lifting your hips on the ball. When 10 go without swaying, add the roll. After 15 repetitions, hands on your stomach make it trickier, and later one leg at a time. Log 0 kg.',
    ],
  ],
};
