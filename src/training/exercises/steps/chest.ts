/*
 * Supplies the written coaching for a set of chest exercises as one constant lookup table, with no
 * logic of its own. A caller picks an entry by its exercise id and gets an ordered list of steps,
 * each a pair holding the same instruction in Dutch and then in English. Nothing in a pair labels
 * its language, so position alone tells the two texts apart. The steps are meant to be followed in
 * sequence, from getting into position, through the two halves of a repetition, to a warning and
 * finally advice on load and progress. The import is type-only, so it is erased on compilation and
 * adds no runtime dependency.
 */
import type { ExerciseSteps } from './types';

/**
 * Every entry has five pairs, and the fourth opens with "Let op:" or "Watch out:", so inserting or
 * reordering steps breaks that shared layout. Change both halves of a pair together, since counts,
 * angles and limits are repeated in each; only notation differs, as in "2,5 kg" against "2.5 kg".
 * What to log depends on equipment: one dumbbell, bar plus plates, one side of a double cable, or
 * 0 kg without added weight. In chest_02 the 20 kg bar counts, so the first 2.5 kg increase is
 * logged as 22.5. Some texts mention other exercises in prose only, so changing one exercise can
 * leave another's advice outdated.
 */
export const chest: ExerciseSteps = {
  chest_01: [
    [
      'Ga op het uiteinde van het bankje zitten met de dumbbells rechtop op je bovenbenen. Ga achterover liggen en help ze met je knieën omhoog. Zet je voeten plat, trek je schouderbladen naar achteren en houd de dumbbells naast je borst, met je handpalmen richting je voeten.',
      'Sit on the end of the bench with the dumbbells upright on your thighs. Lie back, using your knees to help them up. Plant your feet, draw your shoulder blades back and hold the dumbbells beside your chest with your palms facing your feet.',
    ],
    [
      'Adem uit en duw de dumbbells in één tot twee tellen omhoog, tot je armen recht boven je schouders staan. Ze mogen bovenin wat naar elkaar toe komen, maar hoeven elkaar niet te raken.',
      'Breathe out and press the dumbbells up over one to two counts until your arms are straight above your shoulders. They may drift together at the top but need not touch.',
    ],
    [
      'Adem in en laat ze in twee tot drie tellen terugzakken naar de zijkant van je borst. Je ellebogen gaan schuin opzij: niet strak langs je ribben, maar ook niet tot op schouderhoogte.',
      'Breathe in and take two to three counts to lower them to the sides of your chest. Let your elbows travel out at an angle: not tight to your ribs, but not level with your shoulders either.',
    ],
    [
      'Let op: staan je ellebogen recht opzij van je schouders, dan komt er veel trek op de voorkant van je schouder. Breng ze iets dichter naar je ribben en houd je polsen boven je ellebogen.',
      'Watch out: with your elbows straight out from your shoulders, the front of the joint takes a lot of strain. Bring them a little closer to your ribs and keep your wrists above your elbows.',
    ],
    [
      'Noteer het gewicht van één dumbbell. Haal je met dit paar 15 rustige herhalingen, pak dan het volgende en begin weer rond de 8. Zet de dumbbells na je set eerst op je bovenbenen en kom er dan mee overeind.',
      'Log the weight of one dumbbell. Once you manage 15 steady repetitions with this pair, take the next one up and start again at around 8. After the set, bring the dumbbells to your thighs first, then sit up with them.',
    ],
  ],
  chest_02: [
    [
      'Zet het bankje midden in het rack, met de safeties net onder de hoogte van je borst als je ligt. Ga met je ogen onder de stang liggen, pak hem iets breder dan je schouders en zet je voeten stevig neer. Til hem uit de steunen en houd hem met gestrekte armen boven je schouders.',
      'Centre the bench in the rack, with the safeties just below the height of your chest when lying down. Lie with your eyes under the bar, grip it slightly wider than your shoulders and plant your feet. Lift it off the hooks and hold it over your shoulders with straight arms.',
    ],
    [
      'Adem in en laat de stang in twee tot drie tellen zakken, tot hij ter hoogte van je tepels licht je borst raakt. Je onderarmen staan dan rechtop onder de stang.',
      'Breathe in and lower the bar over two to three counts until it lightly touches your chest at nipple height. Your forearms should then be upright beneath it.',
    ],
    [
      'Duw de stang omhoog en een klein beetje naar achteren, terug boven je schouders. Adem uit als je het zwaarste stuk voorbij bent en houd je billen op het bankje.',
      'Press the bar up and very slightly back until it is over your shoulders again. Breathe out once you are past the hardest part, and keep your hips on the bench.',
    ],
    [
      'Let op: leg je duimen helemaal om de stang. Ligt hij los op je handpalmen, dan kan hij op je borst of hals rollen. Voel bij het terugleggen of beide kanten in de steunen liggen voordat je loslaat.',
      'Watch out: wrap your thumbs right around the bar. Resting loose on your palms, it can roll onto your chest or neck. When you rack it, feel that both sides are in the hooks before letting go.',
    ],
    [
      'Leer de beweging met de lege stang, die meestal 20 kg weegt en meetelt in wat je noteert. Leg er schijven bij zodra de stang elke keer dezelfde plek op je borst raakt. Ga daarna met 2,5 kg per keer omhoog en zet de schijven vast met klemmen.',
      'Learn the lift with the empty bar, which usually weighs 20 kg and counts towards the load you log. Add plates once the bar meets the same spot on your chest every time. From there go up 2.5 kg at a time and secure the plates with collars.',
    ],
  ],
  chest_03: [
    [
      'Zet de rugleuning op ongeveer 30 graden. Ga zitten met de dumbbells op je bovenbenen, breng ze om de beurt met een duwtje van je knie naar je schouder en leun achterover. Houd ze naast je bovenborst, met je handpalmen naar voren.',
      'Set the backrest to about 30 degrees. Sit with the dumbbells on your thighs, nudge them up to your shoulders one knee at a time and lean back. Hold them beside your upper chest with your palms facing forward.',
    ],
    [
      'Duw beide dumbbells recht naar het plafond en adem uit. Bovenin staan ze boven je schouders, niet boven je buik, en liggen je schouderbladen nog tegen de leuning.',
      'Press both dumbbells straight towards the ceiling as you breathe out. At the top they are above your shoulders, not your stomach, and your shoulder blades are still against the pad.',
    ],
    [
      'Laat ze in drie tellen terugkomen naar je bovenborst terwijl je inademt. Houd je onderarmen de hele weg rechtop, zodat de dumbbells niet naar buiten wegvallen.',
      'Take three counts to bring them back to your upper chest as you breathe in. Keep your forearms upright all the way so that the dumbbells do not tip outwards.',
    ],
    [
      'Let op: hoe steiler de leuning, hoe meer je schouders het werk van je borst overnemen. Voel je het vooral voor in je schouders, zet de leuning dan een stand lager.',
      'Watch out: the steeper the backrest, the more your shoulders take over from your chest. If you mainly feel it in the front of your shoulders, drop the pad by one notch.',
    ],
    [
      'Schuin druk je minder weg dan plat, dus begin één of twee maten lichter dan bij de gewone dumbbell bench press. Noteer wat er op één dumbbell staat en ga omhoog als je de 15 haalt zonder je rug hol te trekken.',
      'You can press less on an incline than lying flat, so start one or two sizes lighter than for the ordinary dumbbell bench press. Log what one dumbbell weighs and go heavier when you reach 15 without arching your back.',
    ],
  ],
  chest_04: [
    [
      'Zet het bankje in het rack met de leuning op ongeveer 30 graden en de safeties net onder de hoogte van je bovenborst. Ga liggen, pak de stang iets breder dan je schouders en til hem uit de steunen. Houd hem met gestrekte armen recht boven je schouders.',
      'Put the bench in the rack with the backrest at about 30 degrees and the safeties just below your upper chest. Lie back, grip the bar slightly wider than your shoulders and lift it off the hooks. Hold it directly above your shoulders with straight arms.',
    ],
    [
      'Adem in en breng de stang in drie tellen omlaag, tot een paar centimeter onder je sleutelbeenderen. Houd je ellebogen recht onder de stang en niet erachter.',
      'Breathe in and bring the bar down over three counts to a few centimetres below your collarbones. Keep your elbows directly under the bar, not behind it.',
    ],
    [
      'Adem uit en duw de stang recht omhoog tot je armen gestrekt zijn. Hij komt vlak langs je gezicht, dus houd je hoofd tegen de leuning.',
      'Breathe out and press the bar straight up until your arms are extended. It passes close to your face, so keep your head against the pad.',
    ],
    [
      'Let op: komen je billen los, dan maak je er stiekem een vlakke press van en hangt de druk op je onderrug. Haal gewicht van de stang en duw je voeten stevig in de vloer.',
      'Watch out: if your hips lift, you are quietly turning this into a flat press and loading your lower back. Take weight off the bar and push your feet firmly into the floor.',
    ],
    [
      'Oefen eerst met de lege stang, want schuin uittillen en terugleggen is even wennen. Noteer stang en schijven samen en reken op minder dan bij vlak bankdrukken. Lukt 15 keer, leg dan aan elke kant de kleinste schijf erbij.',
      'Practise with the empty bar first, because unracking and racking at an angle takes getting used to. Log bar and plates together and expect less than on the flat bench. When you get 15, add the smallest plate to each side.',
    ],
  ],
  chest_05: [
    [
      'Zet het bankje 15 tot 20 graden aflopend en haak je enkels achter de rollen. Houd de dumbbells tegen je borst terwijl je rustig achterover gaat liggen, of laat ze aangeven. Breng ze daarna naast je onderborst, met je ellebogen onder je handen.',
      'Set the bench to slope down 15 to 20 degrees and hook your ankles behind the rollers. Hug the dumbbells to your chest as you ease yourself back, or have someone hand them to you. Then move them beside your lower chest, elbows under your hands.',
    ],
    [
      'Adem uit en duw de dumbbells recht naar het plafond, tot je armen gestrekt zijn. Door de helling voelt dat alsof je een beetje richting je voeten duwt.',
      'Breathe out and press the dumbbells straight at the ceiling until your arms are extended. Because of the slope it will feel as if you are pressing slightly towards your feet.',
    ],
    [
      'Laat ze in drie tellen zakken naar de zijkant van je onderborst en adem in. Stop als je bovenarmen ongeveer gelijk liggen met je romp.',
      'Lower them over three counts to the sides of your lower chest, breathing in. Stop when your upper arms are roughly level with your trunk.',
    ],
    [
      'Let op: met je hoofd omlaag loopt de druk in je hoofd op, zeker als je je adem vasthoudt. Word je duizelig, leg de dumbbells dan weg en kom langzaam overeind. Kies bij hoge bloeddruk of glaucoom het vlakke bankje.',
      'Watch out: with your head low, pressure builds in your head, especially if you hold your breath. If you feel dizzy, put the dumbbells down and sit up slowly. With high blood pressure or glaucoma, use the flat bench.',
    ],
    [
      'Begin met minder dan je plat gebruikt: de dumbbells veilig op hun plek krijgen is hier het lastigst. Noteer het gewicht van één dumbbell. Neemt niemand ze na de set van je aan, breng ze dan naar je borst en leg ze één voor één naast het bankje.',
      'Start with less than you use lying flat: getting the dumbbells safely into place is the tricky part here. Log the weight of one dumbbell. If nobody takes them from you afterwards, bring them to your chest and set them down beside the bench one by one.',
    ],
  ],
  chest_06: [
    [
      'Zet het bankje 15 tot 20 graden aflopend in het rack en de safeties net onder de hoogte van je onderborst, zodat ze boven je hals blijven. Haak je benen vast, pak de stang iets breder dan je schouders en til hem uit tot boven je schouders.',
      'Set the bench in the rack sloping down 15 to 20 degrees, with the safeties just below your lower chest so that they stay higher than your neck. Hook your legs in, grip the bar slightly wider than your shoulders and lift it out until it is above them.',
    ],
    [
      'Adem in en laat de stang in drie tellen zakken naar de onderkant van je borstbeen. Raak je borst licht aan, zonder de stang daar te laten rusten.',
      'Breathe in and lower the bar over three counts to the bottom of your breastbone. Touch your chest lightly without letting the bar rest there.',
    ],
    [
      'Duw de stang omhoog tot boven je schouders en adem uit. De weg is korter dan op een vlak bankje, dus haast je niet.',
      'Press the bar up until it is over your shoulders and breathe out. The distance is shorter than on a flat bench, so there is no need to rush.',
    ],
    [
      'Let op: een stang die je niet meer houdt, rolt hier naar je hals. Train dus nooit zonder safeties, houd je duimen om de stang en laat bij zware sets iemand achter je staan. Kies bij hoge bloeddruk of glaucoom het vlakke bankje.',
      'Watch out: a bar you lose control of will roll towards your neck here. Never train without safeties, keep your thumbs around the bar and have someone stand behind you for heavy sets. With high blood pressure or glaucoma, choose the flat bench.',
    ],
    [
      'Veel mensen drukken aflopend meer dan plat, maar begin toch lichter tot het uittillen soepel gaat. Noteer de stang met de schijven erbij. Stop zodra je denkt dat er nog één of twee herhalingen in zitten, en kom daarna rustig overeind.',
      'Many people press more on a decline than lying flat, but start lighter until unracking goes smoothly. Log the bar with its plates. End the set when you think you have one or two repetitions left, then sit up slowly.',
    ],
  ],
  chest_07: [
    [
      'Ga op de vloer zitten met de dumbbells op je heupen en rol met gebogen knieën achterover. Laat je bovenarmen op de vloer rusten, schuin naast je romp. Je onderarmen wijzen recht omhoog en je handpalmen naar je voeten.',
      'Sit on the floor with the dumbbells in the crease of your hips and roll back with your knees bent. Rest your upper arms on the floor, angled away from your trunk. Your forearms point straight up and your palms face your feet.',
    ],
    [
      'Duw de dumbbells vanuit stilstand omhoog tot je armen gestrekt zijn en adem uit. Houd je schouderbladen op de vloer; alleen je armen komen los.',
      'From a dead stop, press the dumbbells up until your arms are straight, breathing out. Keep your shoulder blades on the floor; only your arms leave it.',
    ],
    [
      'Adem in en laat ze in drie tellen zakken tot je bovenarmen de vloer zacht raken. Wacht daar één tel met de spanning erop voor je weer duwt.',
      'Breathe in and lower them over three counts until your upper arms gently meet the floor. Pause there for one count, still tense, before pressing again.',
    ],
    [
      'Let op: laat je ellebogen niet op de vloer ploffen, want die klap komt rechtstreeks in je gewrichten. Hoor je ze neerkomen, neem dan lichtere dumbbells of leg een mat onder je armen.',
      'Watch out: do not let your elbows thud onto the floor, because your joints take the knock. If you can hear them land, use lighter dumbbells or put a mat under your arms.',
    ],
    [
      'De vloer houdt je ellebogen tegen voordat je schouders ver naar achteren gaan, prettig als diep zakken op een bankje gevoelig is. Noteer één dumbbell. Voelt 15 keer makkelijk, maak de pauze onderin dan twee tellen of pak een zwaarder paar.',
      'The floor stops your elbows before your shoulders go far back, which helps if lowering deep on a bench is uncomfortable. Log one dumbbell. When 15 feels easy, pause for two counts at the bottom or move up a pair.',
    ],
  ],
  chest_08: [
    [
      'Lig op je rug met gebogen knieën en je voeten op heupbreedte. Haal de dumbbell met twee handen naar je borst en neem hem over in één hand, met die bovenarm schuin op de vloer. Leg je vrije hand op je heup.',
      'Lie on your back with your knees bent and feet hip-width apart. Bring the dumbbell to your chest with both hands, then hold it in one, with that upper arm angled out on the floor. Rest your free hand on your hip.',
    ],
    [
      'Span je buik aan, adem uit en duw de dumbbell in twee tellen recht boven je schouder. Beide schouders en beide billen blijven even zwaar op de vloer.',
      'Brace your stomach, breathe out and press the dumbbell up over two counts until it is right above your shoulder. Both shoulders and both hips stay equally heavy on the floor.',
    ],
    [
      'Laat hem in drie tellen zakken en adem in, tot je bovenarm de vloer weer raakt. Juist op die weg omlaag wil het gewicht je naar zijn kant draaien; houd dat tegen.',
      'Take three counts to lower it, breathing in, until your upper arm is back on the floor. On the way down the weight tries to roll you towards its side; resist that.',
    ],
    [
      'Let op: kantelt je bekken of komt je andere schouder los, dan duw je met je romp in plaats van je borst. Zet je voeten wat verder uit elkaar en kies een lichtere dumbbell.',
      'Watch out: if your pelvis tips or your other shoulder lifts, you are pressing with your trunk instead of your chest. Place your feet wider apart and choose a lighter dumbbell.',
    ],
    [
      'Begin met je zwakkere arm en doe met je sterke arm precies evenveel herhalingen. Geef de dumbbell boven je borst met twee handen over. Moeilijker wordt het met je voeten dichter bij elkaar, nog voor je zwaarder gaat.',
      'Start with your weaker arm and do exactly as many repetitions with the stronger one. Swap the dumbbell over above your chest using both hands. Before going heavier, you can make it harder by moving your feet closer together.',
    ],
  ],
  chest_09: [
    [
      'Ga met de dumbbells op je bovenbenen op het bankje zitten en breng ze mee als je gaat liggen. Draai je handpalmen naar elkaar toe en houd de dumbbells naast je ribben, met je ellebogen dicht langs je lichaam.',
      'Sit on the bench with the dumbbells on your thighs and bring them with you as you lie back. Turn your palms to face each other and hold the dumbbells beside your ribs, elbows close to your body.',
    ],
    [
      'Adem uit en duw de dumbbells omhoog tot boven je schouders. Je handpalmen blijven naar elkaar wijzen, alsof je een smalle kist optilt.',
      'Breathe out and press the dumbbells up until they are over your shoulders. Your palms stay facing each other, as if you were lifting a narrow crate.',
    ],
    [
      'Laat ze in drie tellen langs dezelfde lijn zakken tot naast je ribben en adem in. Je ellebogen strijken bijna langs je zij.',
      'Lower them along the same line over three counts until they are beside your ribs, breathing in. Your elbows almost brush your sides.',
    ],
    [
      'Let op: met deze greep knikken je polsen snel naar buiten zodra je moe wordt. Houd je knokkels naar het plafond gericht en stop de set als dat niet meer lukt.',
      'Watch out: with this grip your wrists easily cave outwards as you tire. Keep your knuckles pointing at the ceiling and end the set when you no longer can.',
    ],
    [
      'Je triceps werken meer mee dan met je handpalmen naar voren, en veel mensen met gevoelige schouders drukken zo prettiger. Neem ongeveer hetzelfde paar als bij de gewone dumbbell bench press, of één maat lichter. Noteer één dumbbell.',
      'Your triceps help more than with palms forward, and many people with sensitive shoulders find this more comfortable. Use about the same pair as for the regular dumbbell bench press, or one size lighter. Log one dumbbell.',
    ],
  ],
  chest_10: [
    [
      'Ga op het bankje liggen met de dumbbells op het midden van je borst, in de lengte tegen elkaar en met je handpalmen naar elkaar toe. Zeskantige dumbbells blijven het best tegen elkaar liggen. Houd je ellebogen langs je ribben.',
      'Lie on the bench with the dumbbells on the middle of your chest, side by side and touching along their length, palms facing each other. Hexagonal dumbbells stay together best. Keep your elbows by your ribs.',
    ],
    [
      'Knijp de dumbbells hard tegen elkaar en duw ze zo in twee tot drie tellen omhoog terwijl je uitademt. Stop met gestrekte armen boven het midden van je borst.',
      'Squeeze the dumbbells hard against each other and, still squeezing, press them up over two to three counts as you breathe out. Finish with straight arms above the middle of your chest.',
    ],
    [
      'Adem in en breng ze in drie tellen terug tot vlak boven je borstbeen. Het knijpen gaat gewoon door, ook naar beneden.',
      'Breathe in and bring them back over three counts until they hover just above your breastbone. The squeeze carries on all the way down.',
    ],
    [
      'Let op: wijken de dumbbells uit elkaar, dan doen vooral je triceps het werk en kunnen ze langs elkaar wegschieten. Neem een lichter paar en druk met je hele handpalm naar binnen, niet alleen met je vingers.',
      'Watch out: if the dumbbells drift apart, your triceps do most of the work and they may slip past each other. Take a lighter pair and push inwards with your whole palm, not just your fingers.',
    ],
    [
      'Reken op ongeveer een kwart minder gewicht dan bij de gewone bench press; de kracht zit hier in het knijpen. Noteer één dumbbell. Knijp eerst harder en langer voor je een zwaarder paar pakt.',
      'Expect to use about a quarter less than for the regular bench press; here the effort lies in the squeeze. Log one dumbbell. Squeeze harder and for longer before you pick up a heavier pair.',
    ],
  ],
  chest_11: [
    [
      'Zet je handen op de vloer, iets breder dan je schouders en met je vingers naar voren. Strek je benen naar achteren en steun op je tenen. Span je buik en billen aan, zodat je van hoofd tot hielen één lijn bent.',
      'Place your hands on the floor slightly wider than your shoulders, fingers pointing forward. Stretch your legs out behind you and balance on your toes. Tighten your stomach and glutes so that you form one line from head to heels.',
    ],
    [
      'Adem in en zak in twee tot drie tellen tot je borst vlak boven de vloer is. Je ellebogen wijzen schuin naar achteren; van boven gezien maak je met je armen een pijlpunt, geen T.',
      'Breathe in and take two to three counts to lower your chest to just above the floor. Your elbows point diagonally back; seen from above, your arms and body make an arrowhead, not a T.',
    ],
    [
      'Duw de vloer van je weg en adem uit, tot je armen weer gestrekt zijn. Je borst en heupen komen op hetzelfde moment omhoog.',
      'Push the floor away and breathe out until your arms are straight again. Your chest and hips rise at the same moment.',
    ],
    [
      'Let op: zakken je heupen eerder dan je borst, dan hang je in je onderrug. Knijp je billen aan. Helpt dat niet meer, ga dan voor de laatste herhalingen op je knieën verder.',
      'Watch out: if your hips drop before your chest, you are hanging on your lower back. Squeeze your glutes. When that no longer helps, finish the last repetitions on your knees.',
    ],
    [
      'Noteer 0 kg als je zonder extra gewicht werkt. Lukken er nog geen 8, zet je handen dan op een bankje. Na 15 nette push-ups kun je een pauze onderin toevoegen of je voeten hoger zetten.',
      'Log 0 kg if you use no extra weight. If you cannot do 8 yet, put your hands on a bench. After 15 clean push-ups you can add a pause at the bottom or raise your feet.',
    ],
  ],
  chest_12: [
    [
      'Kniel op een mat en loop met je handen naar voren, tot je schouders boven je handen staan en je romp en bovenbenen één schuine lijn vormen. Zet je handen iets breder dan je schouders. Je voeten mogen op de vloer blijven liggen.',
      'Kneel on a mat and walk your hands forward until your shoulders are over your hands and your trunk and thighs form one slanting line. Set your hands slightly wider than your shoulders. Your feet can stay resting on the floor.',
    ],
    [
      'Zak in drie tellen met je borst naar de vloer en adem in. Je kantelt over je knieën; je heupen gaan dus mee naar beneden en blijven niet achter in de lucht.',
      'Lower your chest towards the floor over three counts as you breathe in. You pivot over your knees, so your hips travel down with you instead of staying up in the air.',
    ],
    [
      'Adem uit en duw jezelf met beide handen even hard omhoog, tot je ellebogen gestrekt zijn. Ook boven blijft de lijn van je knieën tot je hoofd recht.',
      'Breathe out and push up evenly through both hands until your elbows are straight. At the top, too, the line from your knees to your head stays straight.',
    ],
    [
      'Let op: zit je half op je hielen, dan dragen je armen bijna niets en werkt je borst nauwelijks. Schuif je knieën verder naar achteren en duw je heupen naar voren.',
      'Watch out: if you sit back towards your heels, your arms carry almost nothing and your chest hardly works. Slide your knees further back and bring your hips forward.',
    ],
    [
      'Drukt de vloer op je knieschijven, leg dan een opgevouwen handdoek net erboven onder je bovenbenen. Kun je er 12 tot 15 met je borst laag, begin je set dan met een paar push-ups op je tenen en maak hem op je knieën af.',
      'If the floor presses on your kneecaps, put a folded towel just above them, under your thighs. Once you can do 12 to 15 with your chest low, start the set with a few push-ups on your toes and finish it on your knees.',
    ],
  ],
  chest_13: [
    [
      'Ga op ongeveer een armlengte van een stevige muur staan, met je voeten op heupbreedte. Zet je handen plat tegen de muur op borsthoogte, iets breder dan je schouders. Strek je armen en leun licht naar voren.',
      "Stand about an arm's length from a solid wall with your feet hip-width apart. Place your hands flat on it at chest height, slightly wider than your shoulders. Straighten your arms and lean in a little.",
    ],
    [
      'Adem in, buig je ellebogen en breng je borst in drie tellen naar de muur. Je hielen mogen loskomen als je kuiten trekken.',
      'Breathe in, bend your elbows and bring your chest to the wall over three counts. Your heels may lift if your calves feel tight.',
    ],
    [
      'Duw jezelf van de muur af tot je armen gestrekt zijn en adem uit. Laat je handen op hun plek; het is geen afzet.',
      'Push yourself away from the wall until your arms are straight, breathing out. Your hands stay put; this is a steady push, not a shove.',
    ],
    [
      'Let op: vaak komt alleen het hoofd bij de muur en blijven de heupen achter. Knijp je billen licht aan en laat je borst als eerste aankomen.',
      'Watch out: often only the head reaches the wall while the hips stay behind. Squeeze your glutes lightly and let your chest arrive first.',
    ],
    [
      'Maak het lichter door dichter bij de muur te gaan staan en zwaarder door je voeten telkens een halve voetlengte naar achteren te zetten. Gaan 15 herhalingen met gemak, ga dan verder met je handen op een bankje.',
      'Stand closer to the wall to make it easier, or move your feet back half a foot length at a time to make it harder. When 15 feels comfortable, carry on with your hands on a bench.',
    ],
  ],
  chest_14: [
    [
      'Zet het bankje dwars voor je op een stroeve vloer of mat, zodat het niet wegschuift. Pak de rand iets breder dan je schouders vast en loop met je voeten naar achteren, tot je lichaam van hoofd tot hielen recht is.',
      'Place the bench sideways on in front of you, on a mat or a floor with good grip so that it cannot slide. Take hold of the edge slightly wider than your shoulders and walk your feet back until your body is straight from head to heels.',
    ],
    [
      'Zak in drie tellen met het midden van je borst naar de rand van het bankje en adem in. Je ellebogen gaan schuin naar achteren.',
      'Take three counts to lower the middle of your chest to the edge of the bench, breathing in. Your elbows move diagonally backwards.',
    ],
    [
      'Adem uit en druk het bankje van je weg tot je armen gestrekt zijn. Houd je kin een vuistbreedte van je borst, zodat je niet met je hoofd omhoog trekt.',
      "Breathe out and press the bench away until your arms are straight. Keep a fist's width between chin and chest so that you do not lead with your head.",
    ],
    [
      'Let op: komt de rand bij je hals uit, dan staan je voeten te ver naar achteren. Stap iets naar voren tot de rand op borsthoogte zit, anders krijgen je schouders de druk.',
      'Watch out: if the edge ends up at your neck, your feet are too far back. Step in slightly until it meets your chest, or your shoulders will take the strain.',
    ],
    [
      'Hoe hoger je handen, hoe lichter de push-up: een aanrecht of tafel die vaststaat is een goede tussenstap als het bankje te laag is. Haal je hier 15 herhalingen, probeer dan een lagere verhoging of de vloer.',
      'The higher your hands, the easier the push-up: a fixed worktop or sturdy table is a good step in between if the bench is too low. Once you reach 15 here, try a lower surface or the floor.',
    ],
  ],
  chest_15: [
    [
      'Zet het bankje vast tegen een muur en kniel ervoor met je rug ernaartoe. Plaats je handen op de vloer, iets breder dan je schouders, en zet je voeten één voor één met de tenen op het bankje. Breng je heupen in lijn met je schouders en hielen.',
      'Brace the bench against a wall and kneel with your back to it. Place your hands on the floor slightly wider than your shoulders, then put your feet on the bench one at a time, toes down. Bring your hips into line with your shoulders and heels.',
    ],
    [
      'Adem in en laat je borst in drie tellen naar de vloer zakken. Kijk naar een punt net voor je handen, zodat je neus niet als eerste beneden is.',
      'Breathe in and lower your chest to the floor over three counts. Look at a spot just ahead of your hands so that your nose does not get there first.',
    ],
    [
      'Duw jezelf omhoog en adem uit. Houd je buik stevig aangespannen: met je voeten hoog kost het extra moeite om je heupen op hun plaats te houden.',
      'Push yourself up and breathe out. Keep your stomach firmly braced: with your feet raised, holding your hips in place takes extra effort.',
    ],
    [
      'Let op: zakt je buik door, dan komt de spanning in je onderrug. Leg dan je schenen in plaats van je tenen op het bankje; met die kortere hefboom houd je de lijn beter vast.',
      'Watch out: if your belly sags, the strain goes to your lower back. Rest your shins rather than your toes on the bench; the shorter lever makes it easier to hold the line.',
    ],
    [
      'Begin hiermee als je op de vloer 12 tot 15 push-ups haalt. Is een bankje nog te hoog, gebruik dan een stoeprand of een stevige step. Stap na je set voet voor voet terug naar de vloer in plaats van eraf te springen.',
      'Start these once you can do 12 to 15 push-ups on the floor. If a bench is still too high, use a kerb or a sturdy step. After the set, step down one foot at a time instead of jumping off.',
    ],
  ],
  chest_16: [
    [
      'Ga in push-uphouding en zet elke hand ongeveer een handbreedte verder naar buiten dan normaal. Draai je vingers een klein beetje naar buiten. Je schouders staan midden boven de lijn tussen je handen.',
      "Get into a push-up position and move each hand about a hand's width further out than usual. Turn your fingers out slightly. Your shoulders sit midway above the line between your hands.",
    ],
    [
      'Zak in drie tellen terwijl je inademt, tot je bovenarmen ongeveer evenwijdig aan de vloer zijn. Verder hoeft niet; je voelt dan al rek over je borst.',
      'Lower yourself over three counts as you breathe in, until your upper arms are roughly parallel to the floor. No need to go further; you will already feel a stretch across your chest.',
    ],
    [
      'Adem uit en kom omhoog alsof je de vloer tussen je handen bijeen wilt schuiven. Je handen blijven staan, maar je borst spant zich harder aan.',
      'Breathe out and come up as though you were trying to slide the floor together between your hands. They stay where they are, but your chest works harder.',
    ],
    [
      'Let op: hoe breder je staat, hoe meer je schouders te verduren krijgen als je diep zakt. Voel je daar een steek of knelling, zet je handen dan iets dichter bij elkaar en zak minder ver.',
      'Watch out: the wider your hands, the more your shoulders take when you go deep. If you feel a sharp pain or pinch there, bring your hands in a little and do not go as low.',
    ],
    [
      'Vanaf je knieën is deze variant een stuk lichter. Gaan 15 herhalingen goed, zet je handen dan niet nóg breder maar neem vier tot vijf tellen voor de weg omlaag. Zonder extra gewicht noteer je 0 kg.',
      'This version is much easier from your knees. When 15 go well, do not place your hands wider still; take four to five counts on the way down instead. Without added weight, log 0 kg.',
    ],
  ],
  chest_17: [
    [
      'Zet je handen recht onder je schouders of een paar centimeter smaller, met je vingers naar voren. Strek je benen naar achteren en draai de binnenkant van je ellebogen iets naar voren, zodat ze straks langs je lichaam buigen.',
      'Set your hands directly under your shoulders or a few centimetres closer, fingers forward. Extend your legs behind you and turn the insides of your elbows slightly forward so that they will bend along your body.',
    ],
    [
      'Adem in en zak in drie tellen, met je ellebogen rakelings langs je ribben naar achteren. Stop vlak boven de vloer of zodra je ellebogen naar buiten willen.',
      'Breathe in and lower over three counts, your elbows skimming your ribs as they move back. Stop just above the floor, or as soon as your elbows want to flare.',
    ],
    [
      'Duw door de muis van je handen omhoog en adem uit. De laatste centimeters komen uit je triceps, dus strek je armen helemaal.',
      'Push up through the heels of your hands and breathe out. The last few centimetres come from your triceps, so straighten your arms fully.',
    ],
    [
      'Let op: hangen je schouders ver vóór je handen, dan buigen je polsen scherp door. Schuif je voeten iets naar achteren of steun op twee zeskantige dumbbells als je polsen pijn doen.',
      'Watch out: if your shoulders are well ahead of your hands, your wrists bend sharply. Shift your feet back slightly, or hold on to two hexagonal dumbbells if your wrists hurt.',
    ],
    [
      'Verwacht er een paar minder dan met je handen op gewone breedte; je triceps zijn sneller moe dan je borst. Lukken er geen 8, doe ze dan met je handen op een bankje. Haal je er 15, voeg dan onderin een tel pauze toe.',
      'Expect a few fewer than with your usual hand width; your triceps tire before your chest does. If you cannot reach 8, do them with your hands on a bench. At 15, add a one-count pause at the bottom.',
    ],
  ],
  chest_18: [
    [
      'Neem de gewone push-uphouding aan: handen iets breder dan je schouders, benen gestrekt, steun op je tenen. Leg eventueel een opgerolde handdoek onder je borst als vast punt voor de pauze.',
      'Take up a normal push-up position: hands slightly wider than your shoulders, legs straight, up on your toes. If you like, put a rolled-up towel under your chest to mark where you will pause.',
    ],
    [
      'Adem in, zak in twee tellen en blijf twee tellen stil hangen met je borst een paar centimeter boven de vloer. Je ligt nergens op; je spieren dragen je.',
      'Breathe in, lower over two counts and hover for two more with your chest a few centimetres off the floor. You are not resting on anything; your muscles hold you.',
    ],
    [
      'Adem uit en duw jezelf vanuit die stilstand omhoog, zonder eerst iets dieper te zakken voor vaart. Boven neem je kort de tijd om je romp weer vast te zetten.',
      'Breathe out and push up from that standstill, without first dipping for momentum. At the top, take a moment to set your trunk again.',
    ],
    [
      'Let op: tijdens de pauze kruipen je schouders makkelijk naar je oren. Trek ze omlaag, richting je achterzakken. Kun je niet stil hangen, stop dan een paar centimeter hoger.',
      'Watch out: your shoulders tend to creep up to your ears during the pause. Pull them down, towards your back pockets. If you cannot hold still, stop a few centimetres higher.',
    ],
    [
      'Reken op ongeveer twee derde van je gewone aantal push-ups. Maak het zwaarder met een pauze van drie of vier tellen voordat je meer herhalingen doet, en lichter door vanaf je knieën te werken.',
      'Count on roughly two thirds of your usual number of push-ups. To make it harder, pause for three or four counts before you add repetitions; to make it easier, work from your knees.',
    ],
  ],
  chest_19: [
    [
      'Begin boven in een push-up, met je handen iets breder dan je schouders en je benen gestrekt. Leg een mat onder je knieën: daarop kom je straks weer omhoog.',
      'Start at the top of a push-up with your hands slightly wider than your shoulders and your legs straight. Put a mat under your knees: you will use them to come back up.',
    ],
    [
      'Zak zo gelijkmatig mogelijk in vier tot vijf tellen helemaal tot op de vloer. Adem rustig in op de eerste helft en laat de lucht daarna langzaam ontsnappen.',
      'Lower yourself as evenly as you can, over four to five counts, all the way to the floor. Breathe in gently for the first half, then let the air out slowly.',
    ],
    [
      'Zet je knieën neer, adem uit en duw je vanaf je knieën omhoog. Strek daarna je benen weer en adem in voor de volgende keer zakken.',
      'Put your knees down, breathe out and push up from your knees. Then straighten your legs again and breathe in before the next descent.',
    ],
    [
      'Let op: de laatste tien centimeter gaan vaak in een plof. Juist daar word je sterker, dus rem door. Kun je dat stuk niet remmen, begin dan met je handen op een verhoging.',
      'Watch out: the last ten centimetres often end in a flop. That is exactly where you get stronger, so keep braking. If you cannot control that part, start with your hands on a raised surface.',
    ],
    [
      'Zo werk je rechtstreeks toe naar je eerste volledige push-up. Zak je 8 keer vijf tellen zonder te ploffen, probeer er dan één vanaf je tenen omhoog te duwen. Langzaam zakken geeft meer spierpijn dan je gewend bent, dus begin met twee sets.',
      'This is a direct route to your first full push-up. When you can lower for five counts 8 times without flopping, try pushing one back up from your toes. Slow lowering leaves you sorer than usual, so start with two sets.',
    ],
  ],
  chest_20: [
    [
      'Steun op je handen en tenen zoals boven in een push-up, met je handen recht onder je schouders. Strek je ellebogen en laat ze de hele oefening gestrekt.',
      'Support yourself on hands and toes as at the top of a push-up, hands directly under your shoulders. Straighten your elbows and keep them that way throughout.',
    ],
    [
      'Adem in en laat je borstkas in twee tellen een paar centimeter tussen je armen zakken. Je schouderbladen glijden daarbij naar elkaar toe.',
      'Breathe in and let your ribcage sink a few centimetres between your arms over two counts. Your shoulder blades slide towards each other as it does.',
    ],
    [
      'Adem uit en duw de vloer weg tot je bovenrug iets bol wordt en je schouderbladen om je ribben naar buiten glijden. Houd dat één tel vast.',
      'Breathe out and push the floor away until your upper back rounds slightly and your shoulder blades slide out around your ribs. Hold for one count.',
    ],
    [
      'Let op: buigen je ellebogen, dan wordt het een gewone, halve push-up. De weg is maar een paar centimeter; beweeg je meer, dan komt dat waarschijnlijk uit je heupen of armen.',
      'Watch out: if your elbows bend, it turns into an ordinary half push-up. The movement is only a few centimetres; anything more probably comes from your hips or arms.',
    ],
    [
      'Doe het eerst op handen en knieën of tegen een muur als je je schouderbladen nog niet goed voelt schuiven. Gaat het 15 keer soepel op je tenen, houd de hoogste stand dan drie tellen vast. Noteer 0 kg.',
      'Do it on hands and knees or against a wall first if you cannot yet feel your shoulder blades slide. When 15 go smoothly on your toes, hold the highest point for three counts. Log 0 kg.',
    ],
  ],
  chest_21: [
    [
      'Ga op het bankje liggen met je voeten plat en duw de dumbbells omhoog tot boven je borst. Draai je handpalmen naar elkaar toe en buig je ellebogen een klein beetje. Die buiging verandert straks niet meer.',
      'Lie on the bench with your feet flat and press the dumbbells up above your chest. Turn your palms to face each other and bend your elbows slightly. From now on that bend does not change.',
    ],
    [
      'Open je armen in drie tellen zijwaarts in een wijde boog en adem in. Stop als je ellebogen op de hoogte van het bankje zijn en je een milde rek over je borst voelt.',
      'Open your arms out to the sides in a wide arc over three counts, breathing in. Stop when your elbows are level with the bench and you feel a mild stretch across your chest.',
    ],
    [
      'Adem uit en breng je armen via dezelfde boog terug tot de dumbbells boven je borst bij elkaar komen. Denk aan je bovenarmen die naar elkaar toe gaan, niet aan je handen.',
      'Breathe out and bring your arms back along the same arc until the dumbbells meet above your chest. Think of moving your upper arms together, not your hands.',
    ],
    [
      'Let op: buig je je ellebogen steeds verder, dan maak je er een press van. Strek je ze helemaal, dan trekt het gewicht hard aan je elleboog en biceps. Beide betekenen meestal dat de dumbbells te zwaar zijn.',
      'Watch out: if your elbows keep bending further, you are turning this into a press. If they lock straight, the weight pulls hard on your elbow and biceps. Either usually means the dumbbells are too heavy.',
    ],
    [
      'Begin met minder dan de helft van wat je per hand bij de bench press gebruikt en noteer één dumbbell. Ga pas zwaarder als je bij 15 herhalingen onderin nog rustig kunt omkeren. Buig na de set eerst je armen en breng de dumbbells dan naar je borst.',
      'Start with less than half of what you bench press per hand and log one dumbbell. Go heavier only when repetition 15 still changes direction smoothly at the bottom. After the set, bend your arms first, then bring the dumbbells to your chest.',
    ],
  ],
  chest_22: [
    [
      'Zet de leuning op ongeveer 30 graden en leun achterover met de dumbbells bij je schouders. Duw ze omhoog tot boven je bovenborst, handpalmen naar elkaar toe. Houd je ellebogen licht gebogen.',
      'Set the backrest to about 30 degrees and lean back with the dumbbells at your shoulders. Press them up above your upper chest with your palms facing each other. Keep your elbows slightly bent.',
    ],
    [
      'Adem in en laat je armen in drie tellen naar opzij zakken, recht naast je schouders en niet richting je heupen. Stop op schouderhoogte.',
      'Breathe in and let your arms sink out to the sides over three counts, straight out from your shoulders and not towards your hips. Stop at shoulder height.',
    ],
    [
      'Adem uit en sluit je armen weer boven je bovenborst, alsof je iemand omhelst. Laat je schouders daarbij tegen de leuning liggen.',
      'Breathe out and close your arms above your upper chest again, as if giving someone a hug. Leave your shoulders resting against the pad as you do.',
    ],
    [
      'Let op: dieper zakken voelt als extra rek, maar voorbij schouderhoogte hangt het gewicht vooral aan je gewricht. Voel je trek voor in je schouder in plaats van over je borst, keer dan een stuk eerder om.',
      'Watch out: going deeper feels like extra stretch, but below shoulder height the weight mostly hangs on the joint. If you feel a pull in the front of your shoulder rather than across your chest, turn back much sooner.',
    ],
    [
      'Neem een maat lichter dan bij de vlakke fly. Zijn de stappen tussen je dumbbells groot, maak dan eerst de weg omlaag een tel langer voor je het zwaardere paar probeert. Noteer het gewicht van één dumbbell.',
      'Go one size lighter than for the flat fly. If the jumps between your dumbbells are big, first take a count longer on the way down before trying the heavier pair. Log the weight of one dumbbell.',
    ],
  ],
  chest_23: [
    [
      'Lig op je rug op een mat met gebogen knieën. Duw de dumbbells omhoog tot boven je borst en draai je handpalmen naar elkaar toe. Zorg dat er naast je ruimte is voor je gespreide armen.',
      'Lie on your back on a mat with your knees bent. Press the dumbbells up above your chest and turn your palms to face each other. Make sure there is room on both sides for your outstretched arms.',
    ],
    [
      'Open je armen in drie tellen met licht gebogen ellebogen en adem in. Laat je bovenarmen de vloer zacht aanraken; de dumbbells blijven er net boven.',
      'Open your arms over three counts with slightly bent elbows, breathing in. Let your upper arms touch the floor softly; the dumbbells stay just clear of it.',
    ],
    [
      'Adem uit en breng je armen met dezelfde buiging terug boven je borst. Begin de beweging vanuit je borst en niet door je handen eerst op te tillen.',
      'Breathe out and bring your arms back above your chest, keeping the same bend. Start the movement from your chest rather than lifting your hands first.',
    ],
    [
      'Let op: rust onderin niet uit op de vloer, want dan valt alle spanning weg en begin je elke keer met een ruk. Raak de vloer aan en keer meteen rustig om.',
      'Watch out: do not rest on the floor at the bottom, or all the tension goes and every repetition starts with a jerk. Touch the floor and calmly turn straight back.',
    ],
    [
      'De vloer begrenst hoever je opengaat, dus dit is een goede eerste fly. Begin met een licht paar en noteer één dumbbell. Gaan 15 herhalingen stil en gelijkmatig, neem dan een halve tot hele kilo meer.',
      'The floor limits how far you open, which makes this a good first fly. Begin with a light pair and log one dumbbell. When 15 repetitions are quiet and even, add half a kilo to a kilo.',
    ],
  ],
  chest_24: [
    [
      'Zet de pulley op borsthoogte en ga met je rug naar het apparaat staan. Pak de greep naast je borst, met je elleboog naar achteren, en stap naar voren tot de kabel strak staat. Duw je met rechts, zet dan je linkervoet voor, en andersom.',
      'Set the pulley at chest height and stand with your back to the machine. Hold the handle beside your chest, elbow behind you, and step forward until the cable is taut. If you press with your right arm, have your left foot in front, and the other way round.',
    ],
    [
      'Adem uit en duw de greep in twee tellen recht naar voren tot je arm gestrekt is. Je borstbeen en beide heupen blijven vooruit wijzen.',
      'Breathe out and press the handle straight ahead over two counts until your arm is extended. Your breastbone and both hips keep facing forward.',
    ],
    [
      'Adem in en laat de kabel je hand in drie tellen terugbrengen tot naast je borst. Stop voordat je schouder mee naar achteren wordt getrokken.',
      'Breathe in and let the cable bring your hand back beside your chest over three counts. Stop before your shoulder gets dragged back with it.',
    ],
    [
      'Let op: draait je romp mee om de greep vooruit te krijgen, dan mis je de helft van de oefening. Leg je vrije hand op je heup; zo voel je meteen of je draait. Blijft het gebeuren, zet dan gewicht eraf.',
      'Watch out: if your trunk turns to get the handle forward, you miss half the exercise. Put your free hand on your hip so you feel any twist at once. If it keeps happening, reduce the weight.',
    ],
    [
      'Maak alle herhalingen met je ene arm af, wissel je voeten en doe er evenveel met je andere. Noteer het gewicht dat je op het apparaat instelt. Zwaarder zonder extra gewicht: zet je voeten naast elkaar.',
      'Finish all repetitions with one arm, swap your feet round and do the same number with the other. Log the weight set on the machine. To make it harder without adding any, stand with your feet side by side.',
    ],
  ],
  chest_25: [
    [
      'Zet beide pulleys op schouderhoogte met aan elke kabel een greep. Pak ze één voor één, ga precies in het midden staan en doe een stap naar voren. Strek je armen wijd naar opzij, met licht gebogen ellebogen en je handpalmen naar voren.',
      'Set both pulleys at shoulder height with a handle on each cable. Take them one at a time, stand exactly in the middle and step forward. Hold your arms out wide with slightly bent elbows and palms facing forward.',
    ],
    [
      'Adem uit en breng je handen in twee tellen met een wijde boog voor je borst bij elkaar. Knijp daar één tel je borst aan.',
      'Breathe out and bring your hands together in front of your chest in a wide arc over two counts. Squeeze your chest there for one count.',
    ],
    [
      'Laat de kabels je armen in drie tellen openen en adem in. Stop als je handen op één lijn met je borst zijn; verder naar achteren trekt het gewicht aan je schouders.',
      'Let the cables open your arms over three counts as you breathe in. Stop when your hands are in line with your chest; any further back, the weight pulls on your shoulders.',
    ],
    [
      'Let op: val niet voorover om de grepen bij elkaar te krijgen. Zet één voet voor, houd je ribben boven je bekken en kies een gewicht waarbij alleen je armen bewegen.',
      'Watch out: do not fall forward to bring the handles together. Stand with one foot in front, keep your ribs over your pelvis and pick a weight that lets only your arms move.',
    ],
    [
      'Stel links en rechts hetzelfde gewicht in en noteer dat van één kant. Begin met één of twee blokjes: met lange armen weegt het veel zwaarder dan duwen. Wissel per set welke voet voor staat.',
      'Set the same weight left and right and log that of one side. Start with one or two plates on each stack: with long arms it feels far heavier than a press. Change which foot is in front from set to set.',
    ],
  ],
};
