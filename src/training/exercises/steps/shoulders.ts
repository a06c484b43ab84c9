/*
 * Supplies the Dutch and English instructions for the shoulder exercises as plain data, with no
 * logic of its own. Each exercise id maps to an ordered list of steps, and each step is a pair
 * holding the Dutch sentences first and the English second. The index spreads this object into one
 * combined map together with the other muscle groups, so ids share a single namespace there. If a
 * group spread after this one reused an id, its steps would replace these whole, without merging
 * and without a runtime error.
 */
import type { ExerciseSteps } from './types';

/**
 * Position carries the meaning, since no step is labelled: each entry runs setup, lift, return, a
 * "Let op" / "Watch out" warning, then load and progression. Change both languages of a pair
 * together, or their numbers drift apart. Logging rules live only in the prose: a pair of
 * dumbbells counts as one dumbbell, a barbell as bar plus plates, a band as 0 kg. In shoulders_17,
 * 10 repetitions means 10 per arm. Some texts point to other exercises by description, not id:
 * shoulders_20 suggests the incline bench version in shoulders_21, which refers back to the
 * bent-over one, so changing either affects both.
 */
export const shoulders: ExerciseSteps = {
  shoulders_01: [
    [
      'Ga staan met je voeten op heupbreedte en breng de dumbbells naar je schouders. Draai je handpalmen naar voren en houd je ellebogen iets vóór je lichaam, recht onder je handen. Span je buik en billen aan.',
      'Stand with your feet hip-width apart and bring the dumbbells up to your shoulders. Turn your palms forward and hold your elbows slightly in front of your body, right under your hands. Tighten your stomach and glutes.',
    ],
    [
      'Adem uit en duw beide dumbbells in twee tellen omhoog, tot je armen naast je oren gestrekt zijn. Laat je schouders aan het eind een beetje mee omhoogkomen.',
      'Breathe out and press both dumbbells up over two counts until your arms are straight beside your ears. Let your shoulders rise a little with them at the end.',
    ],
    [
      'Adem in en breng ze in drie tellen terug tot naast je schouders. Begin de volgende herhaling pas als ze daar stil zijn.',
      'Breathe in and bring them back beside your shoulders over three counts. Begin the next repetition only once they have come to rest there.',
    ],
    [
      'Let op: buig je achterover, dan duw je eigenlijk met je borst en komt de druk op je onderrug. Breng je ribben omlaag. Kom je dan niet meer boven, dan zijn de dumbbells te zwaar.',
      'Watch out: if you lean back, you are really pressing with your chest and loading your lower back. Bring your ribs down. If you then cannot reach the top, the dumbbells are too heavy.',
    ],
    [
      'Noteer het gewicht van één dumbbell. Kies een paar waarmee je 10 keer zonder vaart uit je knieën boven komt en ga omhoog als dat 15 keer lukt. Krijg je de dumbbells niet netjes op je schouders, dan zijn ze ook te zwaar om te drukken.',
      'Log the weight of one dumbbell. Choose a pair you can press 10 times without dipping your knees and move up when you manage 15. If you cannot get them to your shoulders tidily, they are too heavy to press as well.',
    ],
  ],
  shoulders_02: [
    [
      'Ga op het bankje zitten met je voeten plat en iets uit elkaar. Breng de dumbbells om de beurt met je knie naar je schouder. Zit lang, zonder steun in je rug, met je ellebogen onder je handen.',
      'Sit on the bench with your feet flat and slightly apart. Use each knee in turn to bring the dumbbells to your shoulders. Sit tall with nothing behind your back and your elbows under your hands.',
    ],
    [
      'Duw de dumbbells in twee tellen recht omhoog terwijl je uitademt. Maak je daarbij lang, alsof je hoofd de lucht in wil, en niet hol.',
      'Press the dumbbells straight up over two counts while breathing out. Grow taller as you do, as though your head were reaching for the ceiling, rather than arching.',
    ],
    [
      'Laat ze in drie tellen zakken tot ze ongeveer op oorhoogte of net boven je schouders zijn en adem in. Je zitbotten blijven even zwaar op het bankje.',
      'Take three counts to lower them to about ear height or just above your shoulders, breathing in. Your weight stays even on both sitting bones.',
    ],
    [
      'Let op: zittend kun je niet met je benen helpen, dus wil je rug dat doen door achterover te hellen. Zet je voeten iets dichter naar je toe en houd je ribben laag.',
      'Watch out: seated, your legs cannot help, so your back will try to do it by leaning away. Draw your feet in slightly and keep your ribs down.',
    ],
    [
      'Neem hetzelfde paar als staand of één maat lichter en noteer één dumbbell. Word je eerder moe in je rug dan in je schouders, kies dan de variant met rugsteun. Laat de dumbbells na de laatste keer eerst op je bovenbenen zakken.',
      'Use the same pair as standing, or one size lighter, and log one dumbbell. If your back tires before your shoulders, choose the version with back support. After the last repetition, lower the dumbbells to your thighs first.',
    ],
  ],
  shoulders_03: [
    [
      'Zet de rugleuning bijna rechtop, op ongeveer 75 tot 80 graden. Schuif je billen helemaal naar achteren en help de dumbbells met je knieën naar je schouders. Je bovenrug en hoofd steunen tegen de leuning.',
      'Set the backrest almost upright, at about 75 to 80 degrees. Slide your hips all the way back and use your knees to help the dumbbells to your shoulders. Your upper back and head rest on the pad.',
    ],
    [
      'Adem uit en duw de dumbbells omhoog en een klein beetje naar elkaar toe, tot je armen gestrekt zijn. Ze komen uit boven je schouders, niet vóór je gezicht.',
      'Breathe out and press the dumbbells up and slightly inwards until your arms are straight. They finish above your shoulders, not in front of your face.',
    ],
    [
      'Adem in en laat je ellebogen in drie tellen zakken, tot ze net onder schouderhoogte zijn. Je onderarmen blijven verticaal.',
      'Breathe in and lower your elbows over three counts until they are just below shoulder height. Your forearms stay vertical.',
    ],
    [
      'Let op: duw je met je bovenrug hard tegen de leuning terwijl je billen naar voren glijden, dan ligt je onderrug in een holle boog. Ga opnieuw zitten en haal één maat van het gewicht af.',
      'Watch out: if you drive your upper back into the pad while your hips slide forward, your lower back is left in an arch. Sit back in and drop one size in weight.',
    ],
    [
      'Omdat de leuning je romp vasthoudt, kun je hier vaak iets zwaarder dan vrij zittend. Noteer één dumbbell. Het omhoogkrijgen is de grens: lukt dat niet meer alleen, laat je dan helpen of doe meer herhalingen met een lichter paar.',
      'Because the pad holds your trunk, you can often go a little heavier here than sitting unsupported. Log one dumbbell. Getting them up is the limit: when you cannot manage it alone, ask for help or do more repetitions with a lighter pair.',
    ],
  ],
  shoulders_04: [
    [
      'Sta rechtop met de dumbbells bij je schouders en draai je handpalmen naar elkaar toe. Je ellebogen wijzen naar voren in plaats van opzij. De achterste uiteinden van de dumbbells zweven net boven je schouders.',
      'Stand upright with the dumbbells at your shoulders and turn your palms to face each other. Your elbows point forward rather than out. The back ends of the dumbbells hover just above your shoulders.',
    ],
    [
      'Duw ze in twee tellen recht omhoog, dicht langs je oren, en adem uit. Houd je handpalmen de hele weg naar elkaar gericht.',
      'Press them straight up past your ears over two counts as you breathe out. Your palms stay facing each other all the way.',
    ],
    [
      'Adem in en volg in drie tellen dezelfde smalle baan omlaag. Je ellebogen komen weer vóór je ribben uit.',
      'Breathe in and follow the same narrow track down over three counts. Your elbows end up in front of your ribs again.',
    ],
    [
      'Let op: zwaaien de dumbbells onderweg naar voren, dan moet je rug ze tegenhouden. Denk aan twee liften die recht omhoog gaan, vlak naast je hoofd.',
      'Watch out: if the dumbbells swing forward on the way, your back has to catch them. Picture two lifts going straight up, right beside your head.',
    ],
    [
      'Knelt het in je schouder bij drukken met je handpalmen naar voren, probeer dan eerst deze greep. Noteer het gewicht van één dumbbell. Kom je met 15 herhalingen nog strak langs je oren, pak dan het volgende paar.',
      'If pressing with your palms forward pinches your shoulder, try this grip first. Log the weight of one dumbbell. When 15 repetitions still travel close past your ears, take the next pair.',
    ],
  ],
  shoulders_05: [
    [
      'Sta met je voeten iets breder dan je heupen en breng één dumbbell met twee handen naar je schouder. Laat je andere arm hangen of strek hem opzij voor je evenwicht. Verdeel je gewicht over beide voeten.',
      'Stand with your feet slightly wider than your hips and bring one dumbbell to your shoulder using both hands. Let your other arm hang, or hold it out to the side for balance. Spread your weight over both feet.',
    ],
    [
      'Span je zij aan, adem uit en duw de dumbbell in twee tellen boven je schouder. Je bovenarm komt vlak bij je oor, terwijl je hoofd recht blijft.',
      'Tighten your side, breathe out and press the dumbbell up above your shoulder over two counts. Your upper arm comes close to your ear while your head stays straight.',
    ],
    [
      'Laat hem in drie tellen terugkomen naar je schouder en adem in. Houd beide schouders even hoog, ook die van je vrije arm.',
      'Take three counts to bring it back to your shoulder, breathing in. Keep both shoulders level, including the one on your free side.',
    ],
    [
      'Let op: de makkelijkste manier om smokkelend boven te komen is je romp opzij te buigen, weg van het gewicht. Kijk in een spiegel of je knoopjeslijn recht blijft; zo niet, pak een lichtere dumbbell.',
      'Watch out: the easiest way to cheat your way up is to bend your trunk sideways, away from the weight. Check in a mirror that your shirt buttons stay in a vertical line; if not, take a lighter dumbbell.',
    ],
    [
      'Doe eerst alle herhalingen met je zwakkere arm en daarna hetzelfde aantal met de andere. Noteer wat die ene dumbbell weegt. Ga pas omhoog in gewicht als beide kanten de 15 halen.',
      'Do all repetitions with your weaker arm first, then the same number with the other. Log what that one dumbbell weighs. Only move up once both sides reach 15.',
    ],
  ],
  shoulders_06: [
    [
      'Zet één knie op een mat onder je heup en je andere voet plat voor je, met beide knieën op 90 graden. Breng de dumbbells één voor één naar je schouders. Knijp de bil aan de kant van je achterste knie aan.',
      'Kneel with one knee on a mat under your hip and the other foot flat in front, both knees at 90 degrees. Bring the dumbbells to your shoulders one at a time. Squeeze the glute on the side of your back knee.',
    ],
    [
      'Adem uit en duw beide dumbbells in twee tellen recht boven je schouders. Blijf boven je achterste knie staan; je heupen gaan niet naar voren.',
      'Breathe out and press both dumbbells straight up above your shoulders over two counts. Stay stacked over your back knee; your hips do not move forward.',
    ],
    [
      'Adem in en laat de dumbbells in drie tellen tegelijk terugkomen. Wiebel je, wacht dan even tot je weer stilstaat.',
      'Breathe in and bring both dumbbells down together over three counts. If you wobble, wait a moment until you are steady again.',
    ],
    [
      'Let op: staan je voorste voet en achterste knie op één lijn, dan balanceer je op een koord. Zet ze een heupbreedte uit elkaar, zodat je kracht naar je schouders gaat en niet naar overeind blijven.',
      'Watch out: with your front foot and back knee in a single line, you are on a tightrope. Place them hip-width apart so that your effort goes into your shoulders and not into staying upright.',
    ],
    [
      'Wissel halverwege de set van voorste been, of per set als je dat prettiger vindt. Begin een maat lichter dan staand, want je benen kunnen hier niet helpen. Je noteert het gewicht van één dumbbell.',
      'Change your front leg halfway through the set, or from set to set if you prefer. Start one size lighter than standing, since your legs cannot help here. Log the weight of one dumbbell.',
    ],
  ],
  shoulders_07: [
    [
      'Ga rechtop op het bankje zitten met je voeten plat. Houd de dumbbells voor je schouders op kinhoogte, met je handpalmen naar je gezicht, zoals boven in een biceps curl. Je ellebogen wijzen naar voren.',
      'Sit upright on the bench with your feet flat. Hold the dumbbells in front of your shoulders at chin height with your palms facing you, like the top of a biceps curl. Your elbows point forward.',
    ],
    [
      'Open je ellebogen naar opzij en duw in dezelfde vloeiende beweging omhoog terwijl je uitademt. Je handen draaien onderweg, zodat je handpalmen boven naar voren wijzen.',
      'Open your elbows out to the sides and, in the same flowing movement, press up as you breathe out. Your hands turn on the way so that your palms face forward at the top.',
    ],
    [
      'Adem in en draai alles in drie tot vier tellen terug: eerst zakken, dan je ellebogen naar voren en je handpalmen weer naar je toe.',
      'Breathe in and reverse it all over three to four counts: lower first, then bring your elbows to the front and turn your palms back towards you.',
    ],
    [
      'Let op: draai niet pas als je al boven bent. Dan wringt je schouder met het volle gewicht erop. Spreid de draai uit over de hele weg en maak hem kleiner als je iets voelt knellen.',
      'Watch out: do not leave the turn until you are at the top. That twists your shoulder under the full weight. Spread it over the whole path and make it smaller if anything pinches.',
    ],
    [
      'Neem iets minder dan bij de gewone zittende press; de draai maakt het lastiger dan het lijkt. Noteer één dumbbell. Oefen de baan eerst een paar keer zonder gewicht en ga pas zwaarder als links en rechts gelijk draaien.',
      'Take slightly less than for the ordinary seated press; the turn makes this harder than it looks. Log one dumbbell. Rehearse the path a few times empty-handed and go heavier only when left and right turn in step.',
    ],
  ],
  shoulders_08: [
    [
      'Leg de stang in het rack op de hoogte van je bovenborst en zet de safeties iets lager. Pak hem net buiten je schouders, zet je ellebogen eronder en til hem uit de steunen. Doe één of twee kleine stappen naar achteren en blijf tussen de safeties.',
      'Set the bar in the rack at upper chest height with the safeties a little lower. Grip it just outside your shoulders, get your elbows under it and lift it off the hooks. Take one or two small steps back, staying between the safeties.',
    ],
    [
      'Trek je kin iets in, adem uit en duw de stang rakelings langs je gezicht omhoog. Zodra hij je voorhoofd voorbij is, breng je je hoofd weer recht onder de stang.',
      'Tuck your chin slightly, breathe out and press the bar up close past your face. Once it clears your forehead, bring your head back in directly under the bar.',
    ],
    [
      'Laat de stang in twee tot drie tellen zakken naar je bovenborst en adem in. Trek je kin op tijd in, zodat hij recht naar beneden kan.',
      'Lower the bar to your upper chest over two to three counts, breathing in. Tuck your chin in good time so that it can travel straight down.',
    ],
    [
      'Let op: gaat de stang in een boog om je gezicht heen, dan trekt hij je voorover en vangt je onderrug dat op. Knijp je billen aan en verplaats je hoofd, niet de stang.',
      'Watch out: if the bar curves around your face, it pulls you forward and your lower back has to deal with it. Squeeze your glutes and move your head, not the bar.',
    ],
    [
      'De lege stang van meestal 20 kg is voor veel mensen al genoeg. Is hij te zwaar, train dan eerst met dumbbells. Noteer stang plus schijven en gebruik de kleinste schijven om omhoog te gaan, want boven je hoofd word je in kleine stapjes sterker.',
      'The empty bar, usually 20 kg, is already enough for many people. If it is too heavy, train with dumbbells first. Log bar plus plates and use the smallest plates to move up, as overhead strength comes in small steps.',
    ],
  ],
  shoulders_09: [
    [
      'Zet één uiteinde van de stang vast in de landmine en schuif een schijf op het andere. Til dat uiteinde naar je borst en vouw beide handen eromheen. Zet één voet voor, leun licht naar de stang toe en houd je ellebogen langs je ribben.',
      'Fix one end of the bar in the landmine and slide a plate onto the other. Lift that end to your chest and wrap both hands around it. Put one foot in front, lean slightly into the bar and keep your elbows by your ribs.',
    ],
    [
      'Adem uit en duw de stang met beide handen schuin naar voren en omhoog, tot je armen gestrekt zijn. Reik aan het eind nog een paar centimeter door vanuit je schouderbladen.',
      'Breathe out and press the bar forward and up with both hands until your arms are straight. At the end, reach a few centimetres further from your shoulder blades.',
    ],
    [
      'Adem in en laat het uiteinde in drie tellen terugkomen naar je borstbeen. Je blijft even schuin staan; alleen je armen buigen.',
      'Breathe in and bring the end of the bar back to your breastbone over three counts. Your lean stays the same; only your arms bend.',
    ],
    [
      'Let op: sta je te dicht op de stang, dan dwingt hij je achterover. Zet een halve stap naar achteren, zodat je romp en de gestrekte armen aan het eind één schuine lijn maken.',
      'Watch out: stand too close and the bar forces you to lean back. Take half a step away so that your trunk and straight arms form one slanting line at the end.',
    ],
    [
      'Wissel elke set van voorste voet. Noteer de stang en de schijven samen, ook al rust een deel op de vloer. Voor wie moeite heeft met recht boven het hoofd drukken, is dit een goede plek om te beginnen, desnoods zonder schijf.',
      'Change your front foot every set. Log bar and plates together, even though part of the weight rests on the floor. If pressing straight overhead is difficult for you, this is a good place to begin, without a plate if need be.',
    ],
  ],
  shoulders_10: [
    [
      'Ga zijwaarts naast de lage pulley staan, een stap ervandaan, met je werkende arm aan de kant van het apparaat. Haal de greep met twee handen naar je schouder en houd hem in één hand vast, met je elleboog eronder. Zet je voeten stevig op heupbreedte.',
      'Stand side-on to the low pulley, a step away, with your working arm nearest the machine. Bring the handle to your shoulder with both hands, then hold it in one with your elbow underneath. Plant your feet hip-width apart.',
    ],
    [
      'Adem uit en duw de greep in twee tellen omhoog tot je arm naast je oor gestrekt is. De kabel trekt hem opzij; duw dus echt boven je schouder en niet naar het apparaat toe.',
      'Breathe out and press the handle up over two counts until your arm is straight beside your ear. The cable pulls it sideways, so aim right above your shoulder and not towards the machine.',
    ],
    [
      'Adem in en laat je hand in drie tellen terugzakken naar je schouder. Houd de kabel strak, zodat het gewicht niet op de stapel neerkomt.',
      'Breathe in and lower your hand back to your shoulder over three counts. Keep the cable taut so that the weight does not land on the stack.',
    ],
    [
      'Let op: schuurt de kabel langs je onderarm, ga dan iets verder van het apparaat staan. Leun je opzij om hem tegen te houden, dan is het gewicht te groot. Haal er een blokje af en span je buik aan.',
      'Watch out: if the cable rubs against your forearm, stand a little further from the machine. If you lean sideways to resist it, the weight is too much. Take off a plate and brace your stomach.',
    ],
    [
      'Maak de set met links af voor je rechts begint, of andersom, en doe aan beide kanten evenveel. Noteer het gewicht waar de pin op staat. Ga per keer één blokje omhoog; bij grote stappen haal je eerst 15 herhalingen.',
      'Finish the set on the left before you start on the right, or vice versa, with equal numbers on both sides. Log the weight the pin is set to. Go up one plate at a time, and where the jumps are large, reach 15 repetitions first.',
    ],
  ],
  shoulders_11: [
    [
      'Sta rechtop met een dumbbell in elke hand naast je bovenbenen, je handpalmen naar binnen. Buig je ellebogen een klein beetje. Laat je schouders zakken en houd je knieën los.',
      'Stand tall with a dumbbell in each hand beside your thighs, palms facing in. Bend your elbows slightly. Let your shoulders drop and keep your knees soft.',
    ],
    [
      'Adem uit en breng je armen in twee tellen wijd opzij en iets naar voren, tot je ellebogen op schouderhoogte zijn. Je handen komen niet hoger dan je ellebogen.',
      'Breathe out and raise your arms out wide and slightly forward over two counts until your elbows are at shoulder height. Your hands rise no higher than your elbows.',
    ],
    [
      'Laat je armen in drie tellen zakken en adem in. Stop vlak voor je bovenbenen, zodat er spanning op je schouders blijft.',
      'Lower your arms over three counts as you breathe in. Stop just short of your thighs to keep some tension in your shoulders.',
    ],
    [
      'Let op: voel je het vooral in je nek, dan trek je je schouders op. Denk aan je handen die naar de muren links en rechts reiken in plaats van naar het plafond.',
      'Watch out: if you mostly feel it in your neck, you are shrugging. Think of reaching for the walls on either side instead of for the ceiling.',
    ],
    [
      'Dit gaat met veel minder gewicht dan drukken. Noteer één dumbbell. Is het volgende paar meteen te zwaar, houd dan eerst elke herhaling bovenin een tel vast.',
      'You need far less weight than for pressing. Log one dumbbell. If the next pair is too big a jump, hold each repetition at the top for a count first.',
    ],
  ],
  shoulders_12: [
    [
      'Ga op de rand van het bankje zitten met je voeten plat. Laat je armen langs je heupen hangen met in elke hand een dumbbell, vrij van de zitting. Zit recht op je zitbotten.',
      'Sit on the edge of the bench with your feet flat. Let your arms hang by your hips with a dumbbell in each hand, clear of the seat. Sit upright on your sitting bones.',
    ],
    [
      'Til je armen in twee tellen zijwaarts tot schouderhoogte en adem uit. Begin rustig: vanuit zit kun je het eerste stuk niet met je benen op gang helpen.',
      'Raise your arms out to the sides over two counts to shoulder height, breathing out. Start gently: from a seat your legs cannot get the first part moving for you.',
    ],
    [
      'Adem in en laat ze in drie tellen terugkomen tot ze naast het bankje hangen. Wacht tot de dumbbells niet meer slingeren voor je weer tilt.',
      'Breathe in and bring them down over three counts until they hang beside the bench. Wait for the dumbbells to stop swinging before you lift again.',
    ],
    [
      'Let op: wip je met je bovenlichaam naar achteren om te starten, dan doet je rug het werk van je schouders. Blijf met je borstbeen boven je bekken en haal zo nodig een kilo eraf.',
      'Watch out: if you rock your upper body back to get started, your back is doing the work of your shoulders. Keep your breastbone over your pelvis and take off a kilo if you need to.',
    ],
    [
      'Verwacht een paar herhalingen minder dan staand met hetzelfde paar. Zodra 15 keer lukt zonder te wippen, neem je de eerstvolgende zwaardere dumbbells. Noteer het gewicht in één hand.',
      'Expect a few repetitions fewer than standing with the same pair. Once you do 15 without rocking, take the next heavier dumbbells. Log the weight in one hand.',
    ],
  ],
  shoulders_13: [
    [
      'Ga naast een stevige paal, deurpost of rack staan en houd je daar met één hand aan vast. Houd de dumbbell in je andere hand naast je bovenbeen. Blijf rechtop, met je gewicht op beide voeten.',
      'Stand next to a sturdy post, door frame or rack and hold on with one hand. Hold the dumbbell in the other, beside your thigh. Stay upright with your weight on both feet.',
    ],
    [
      'Adem uit en til je arm in twee tellen opzij tot schouderhoogte, met je elleboog licht gebogen. Je pink en duim blijven ongeveer even hoog.',
      'Breathe out and lift your arm out to the side over two counts to shoulder height, elbow slightly bent. Your little finger and thumb stay roughly level.',
    ],
    [
      'Laat je arm in drie tellen zakken tot vlak naast je bovenbeen en adem in. Je steunhand is er alleen voor je evenwicht en trekt niet mee.',
      'Lower your arm over three counts until it is just beside your thigh, breathing in. Your supporting hand only steadies you; it does not pull.',
    ],
    [
      'Let op: met één gewicht hel je ongemerkt naar de andere kant om je arm hoger te krijgen. Houd je oren boven je schouders en stop liever iets lager.',
      'Watch out: with a single weight you easily tip to the other side to get your arm higher. Keep your ears over your shoulders, and stop a little lower if you must.',
    ],
    [
      'Werk eerst één kant af, begin met je zwakkere arm en doe rechts en links evenveel. Noteer die ene dumbbell. Door de steun kun je vaak net iets meer aan dan met twee armen tegelijk, maar ga alleen omhoog als je romp stil blijft.',
      'Complete one side first, starting with your weaker arm, and do the same number on each. Log that one dumbbell. The support often lets you handle slightly more than with both arms at once, but only go up if your trunk stays still.',
    ],
  ],
  shoulders_14: [
    [
      'Ga met je zij naar de lage pulley staan en pak de greep met je buitenste hand, de hand het verst van het apparaat. De kabel loopt schuin voor je bovenbenen langs. Houd je met je andere hand aan het apparaat vast of laat hem hangen.',
      'Stand side-on to the low pulley and take the handle in your outer hand, the one furthest from the machine. The cable runs diagonally in front of your thighs. Hold the machine with your other hand or let it hang.',
    ],
    [
      'Breng je hand in twee tellen van voor je heup met een boog opzij, tot je arm op schouderhoogte is, en adem uit. Houd je elleboog licht gebogen en laat hem de weg wijzen.',
      'Over two counts, sweep your hand from in front of your hip out to the side until your arm is at shoulder height, breathing out. Keep your elbow slightly bent and let it lead.',
    ],
    [
      'Adem in en laat de kabel je arm in drie tellen terughalen tot voor je heup. Ook het laatste stuk blijft zwaar, anders dan bij een dumbbell.',
      'Breathe in and let the cable draw your arm back in front of your hip over three counts. Unlike with a dumbbell, it stays heavy right to the end.',
    ],
    [
      'Let op: gaat je schouder naar je oor zodra de kabel trekt, dan neemt je nek het over. Zet het gewicht lager en maak je hals lang voordat je tilt.',
      'Watch out: if your shoulder jumps to your ear as soon as the cable pulls, your neck is taking over. Lower the weight and lengthen your neck before you lift.',
    ],
    [
      'Doe je hele aantal met de ene arm, draai je om en herhaal het met de andere; samen is dat één set. Noteer het ingestelde gewicht. Het lichtste blokje is hier vaak al genoeg om mee te beginnen.',
      'Do your full number with one arm, turn round and repeat it with the other; together that is one set. Log the weight you set. The lightest plate is often enough to start with.',
    ],
  ],
  shoulders_15: [
    [
      'Ga met beide voeten op het midden van de band staan, op heupbreedte, en pak in elke hand een uiteinde. Controleer of de band onder het midden van je voeten ligt en niet kan wegschieten. Laat je armen licht gebogen naast je hangen.',
      'Stand with both feet on the middle of the band, hip-width apart, and take an end in each hand. Check that it lies under the middle of your feet and cannot slip out. Let your arms hang beside you, slightly bent.',
    ],
    [
      'Adem uit en breng je armen in twee tellen opzij tot schouderhoogte. Hoe hoger je komt, hoe harder de band trekt; houd je tempo dus gelijk tot het eind.',
      'Breathe out and take your arms out to the sides over two counts, up to shoulder height. The band pulls harder the higher you get, so keep the pace even to the end.',
    ],
    [
      'Adem in en geef in drie tellen mee tot je handen weer bij je bovenbenen zijn. Laat de band je armen niet naar beneden rukken.',
      'Breathe in and give way over three counts until your hands are back by your thighs. Do not let the band snatch your arms down.',
    ],
    [
      'Let op: knikken je polsen naar beneden onder de trek, pak de band dan zo vast dat je knokkels en onderarm één lijn vormen. Kijk voor elke set of er scheurtjes in zitten; een knappende band komt richting je gezicht.',
      'Watch out: if the pull bends your wrists down, hold the band so that your knuckles and forearm form one line. Look for small tears before every set; a band that snaps flies towards your face.',
    ],
    [
      'Zet je voeten dichter bij elkaar voor minder weerstand en verder uit elkaar voor meer. Een band heeft geen vast gewicht: noteer 0 kg en onthoud welke band je had. Haal je 15 keer schouderhoogte, kies dan een dikkere.',
      'Bring your feet closer together for less resistance, or move them apart for more. A band has no fixed weight: log 0 kg and remember which one you used. When you reach shoulder height 15 times, choose a thicker one.',
    ],
  ],
  shoulders_16: [
    [
      'Sta met je voeten op heupbreedte en laat de dumbbells voor je bovenbenen hangen, handpalmen naar je toe. Houd je ellebogen bijna gestrekt. Span je billen aan, zodat je niet naar achteren kunt hellen.',
      'Stand with your feet hip-width apart and let the dumbbells hang in front of your thighs, palms facing you. Keep your elbows almost straight. Tighten your glutes so that you cannot tip back.',
    ],
    [
      'Til beide armen in twee tellen recht naar voren tot schouderhoogte en adem uit. Houd ze op schouderbreedte, alsof je een dienblad optilt.',
      'Lift both arms straight ahead over two counts to shoulder height, breathing out. Keep them shoulder-width apart, as though raising a tray.',
    ],
    [
      'Laat ze in drie tellen terugzakken en adem in. Rem vooral het laatste stuk, zodat de dumbbells niet tegen je benen tikken.',
      'Lower them again over three counts, breathing in. Brake the last part in particular so that the dumbbells do not knock against your legs.',
    ],
    [
      'Let op: beide gewichten hangen ver voor je, dus je rug wil als tegenwicht achterover. Zie je je buik naar voren komen, til dan om de beurt of neem lichtere dumbbells.',
      'Watch out: both weights are far out in front, so your back wants to lean away as a counterweight. If you see your belly push forward, lift one arm at a time or take lighter dumbbells.',
    ],
    [
      'Begin met een licht paar en noteer één dumbbell. De voorkant van je schouders krijgt ook bij elke drukoefening al werk, dus rustige, nette sets leveren hier meer op dan zwaar tillen.',
      'Start with a light pair and log one dumbbell. The front of your shoulders already works in every pressing exercise, so you gain more here from controlled sets than from lifting heavy.',
    ],
  ],
  shoulders_17: [
    [
      'Houd één dumbbell voor je bovenbeen, met je handpalm naar je toe. Sta met je voeten op heupbreedte en laat allebei je schouders zakken. Je andere arm hangt ontspannen naast je.',
      'Hold one dumbbell in front of your thigh, palm facing you. Stand with your feet hip-width apart and let both shoulders drop. Your other arm hangs relaxed at your side.',
    ],
    [
      'Adem uit en til de dumbbell in twee tellen naar voren tot schouderhoogte. Je hand blijft recht voor je schouder en kruist niet voor je borst langs.',
      'Breathe out and raise the dumbbell forward over two counts to shoulder height. Your hand stays straight in front of your shoulder and does not drift across your chest.',
    ],
    [
      'Adem in en laat je arm in drie tellen zakken tot hij weer hangt. Geef de dumbbell dan voor je bovenbenen over en til hem met je andere arm.',
      'Breathe in and lower your arm over three counts until it hangs again. Then pass the dumbbell across in front of your thighs and lift it with your other arm.',
    ],
    [
      'Let op: met gewicht aan één kant draait je borst graag mee met de arm die omhooggaat. Houd allebei je schouders even ver naar voren. Lukt dat alleen met een zwaai, neem dan een lichtere dumbbell.',
      'Watch out: with weight on one side, your chest likes to turn along with the rising arm. Keep both shoulders equally far forward. If that takes a swing, choose a lighter dumbbell.',
    ],
    [
      'Eén keer links en één keer rechts telt samen als één herhaling, dus 10 betekent 10 per arm. Noteer het gewicht van de dumbbell. Met twee gelijke kun je er in elke hand één houden; laat de ene arm dan eerst zakken voor de andere stijgt, en noteer er één.',
      'One lift on the left and one on the right make one repetition, so 10 means 10 per arm. Log the weight of the dumbbell. With two equal ones you can hold one in each hand; then let one arm come down before the other rises, and log one.',
    ],
  ],
  shoulders_18: [
    [
      'Pak een schijf aan beide zijkanten vast, alsof je een stuur op kwart voor drie vasthoudt. Laat hem voor je bovenbenen hangen met licht gebogen ellebogen. Zet je voeten op heupbreedte.',
      'Grip a plate by its sides, like a steering wheel at a quarter to three. Let it hang in front of your thighs with slightly bent elbows. Stand with your feet hip-width apart.',
    ],
    [
      'Til de schijf in twee tellen naar voren tot je er net overheen kunt kijken en adem uit. Druk je handen licht naar elkaar toe voor een vaste greep.',
      'Raise the plate forward over two counts until you can just see over the top, breathing out. Press your hands lightly together for a secure hold.',
    ],
    [
      'Adem in en laat de schijf in drie tellen terugkomen naar je bovenbenen. Houd hem rechtop; hij kantelt niet als een dienblad.',
      'Breathe in and bring the plate back to your thighs over three counts. Keep it upright; it should not tilt flat like a tray.',
    ],
    [
      'Let op: een gladde schijf glijdt makkelijk uit zweterige handen, recht op je tenen. Kies er een met handgaten of een rubberen rand, en stop de set zodra je grip eerder moe is dan je schouders.',
      'Watch out: a smooth plate slips easily out of sweaty hands and onto your toes. Choose one with grip holes or a rubber edge, and end the set if your grip tires before your shoulders.',
    ],
    [
      'Begin met een lichte schijf en noteer het gewicht dat erop staat. De volgende maat is vaak meteen twee keer zo zwaar. Blijf daarom tot 15 herhalingen bij dezelfde en houd hem dan eerst bovenin twee tellen stil.',
      'Begin with a light plate and log the weight marked on it. The next size up is often twice as heavy. So stay with the same one up to 15 repetitions, then first try holding it still at the top for two counts.',
    ],
  ],
  shoulders_19: [
    [
      'Ga met je gezicht naar de lage pulley staan. Houd een rechte greep met beide handen bovenhands voor je bovenbenen. Stap naar achteren tot de kabel al een beetje trekt en zet je voeten iets uit elkaar.',
      'Stand facing the low pulley. Hold a straight handle in front of your thighs with both hands, in an overhand grip. Step back until the cable already pulls a little, feet slightly apart.',
    ],
    [
      'Adem uit en breng de greep in twee tellen met bijna gestrekte armen naar schouderhoogte. Blijf rechtop staan, ook al trekt de kabel je naar voren.',
      'Breathe out and bring the handle up to shoulder height over two counts with nearly straight arms. Stay upright even though the cable pulls you forward.',
    ],
    [
      'Laat de kabel je armen in drie tellen omlaag brengen en adem in. Houd onderin nog net spanning, zodat het gewicht de stapel niet raakt.',
      'Let the cable take your arms down over three counts as you breathe in. Keep a touch of tension at the bottom so that the weight does not hit the stack.',
    ],
    [
      'Let op: hang je achterover om de greep omhoog te krijgen, span dan je buik aan en haal er een blokje af. Trek niet door tot boven je hoofd; boven schouderhoogte doet vooral je nek mee.',
      'Watch out: if you lean back to get the handle up, brace your stomach and take off a plate. Do not keep going overhead; above shoulder height it is mainly your neck that joins in.',
    ],
    [
      'Noteer het gewicht dat je op het apparaat instelt. Begin bij het lichtste blokje en ga één stap omhoog als je 15 keer zonder achterover leunen haalt. Met beide handen op de greep werken je schouders samen; houd hem waterpas, dan doen ze evenveel.',
      'Log the weight set on the machine. Start with the lightest plate and move up one when you get 15 without leaning back. Both shoulders share the handle, so keep it level and they will do equal work.',
    ],
  ],
  shoulders_20: [
    [
      'Sta met licht gebogen knieën en duw je heupen naar achteren, tot je romp bijna evenwijdig aan de vloer is. Laat de dumbbells recht onder je schouders hangen met je handpalmen naar elkaar toe. Kijk naar de vloer, een meter voor je.',
      'Stand with slightly bent knees and push your hips back until your trunk is almost parallel to the floor. Let the dumbbells hang straight below your shoulders, palms facing each other. Look at the floor a metre ahead.',
    ],
    [
      'Adem uit en open je armen in twee tellen wijd naar opzij, tot je ellebogen op de hoogte van je rug zijn. Je ellebogen blijven licht gebogen.',
      'Breathe out and open your arms out wide over two counts until your elbows are level with your back. They stay slightly bent.',
    ],
    [
      'Adem in en laat ze in drie tellen terugkomen tot onder je schouders. Je romp blijft in dezelfde hoek hangen.',
      'Breathe in and bring them back under your shoulders over three counts. Your trunk stays at the same angle.',
    ],
    [
      'Let op: kom je bij elke herhaling een stukje overeind, dan zwaai je. Gaan je ellebogen naar je heupen, dan wordt het roeien. Beweeg ze recht opzij en neem desnoods de helft van het gewicht.',
      'Watch out: if you come up a little with each repetition, you are swinging. If your elbows move towards your hips, it becomes a row. Take them straight out, with half the weight if necessary.',
    ],
    [
      'De achterkant van je schouder is een kleine spier: je lichtste paar is genoeg om te starten. Noteer één dumbbell. Wordt je onderrug moe voor je schouders dat zijn, doe de oefening dan met je borst tegen een schuin bankje.',
      'The back of your shoulder is a small muscle: your lightest pair is enough to start with. Log one dumbbell. If your lower back tires before your shoulders do, do the exercise with your chest on an incline bench.',
    ],
  ],
  shoulders_21: [
    [
      'Zet de leuning op 30 tot 45 graden en ga er met je borst tegenaan liggen, je kin net over de bovenrand. Steun met je voeten op de vloer. Laat de dumbbells recht naar beneden hangen, handpalmen naar elkaar toe.',
      'Set the backrest to 30 to 45 degrees and lie with your chest on it, chin just over the top edge. Brace your feet on the floor. Let the dumbbells hang straight down, palms facing each other.',
    ],
    [
      'Breng je armen in twee tellen wijd opzij tot ze op één lijn met je schouders zijn en adem uit. Je borstbeen blijft tegen het kussen gedrukt.',
      'Take your arms out wide over two counts until they are in line with your shoulders, breathing out. Your breastbone stays pressed into the pad.',
    ],
    [
      'Adem in en laat de dumbbells in drie tellen zakken, tot ze weer stil onder je hangen. Zo begint elke herhaling zonder vaart.',
      'Breathe in and lower the dumbbells over three counts until they hang still beneath you. That way no repetition starts with a swing.',
    ],
    [
      'Let op: knijp je hard je schouderbladen samen, dan neemt je middenrug het werk over. Laat je armen breed reiken en stop zodra je voelt dat alleen je schouderbladen nog bewegen.',
      'Watch out: if you pinch your shoulder blades hard together, your middle back takes over. Reach wide with your arms and stop once you feel that only the blades are still moving.',
    ],
    [
      'Je kunt hier niet smokkelen met je rug, dus neem gerust minder dan bij de voorovergebogen versie. Noteer wat één dumbbell weegt. Haal je 15 keer volledige hoogte, ga dan met de kleinst mogelijke stap omhoog.',
      'You cannot cheat with your back here, so feel free to use less than in the bent-over version. Log what one dumbbell weighs. When you reach full height 15 times, go up by the smallest step available.',
    ],
  ],
  shoulders_22: [
    [
      'Houd de band met gestrekte armen voor je op schouderhoogte, je handen op schouderbreedte en je handpalmen naar beneden. De band staat net strak. Sta rechtop met je ribben boven je bekken.',
      'Hold the band in front of you at shoulder height with straight arms, hands shoulder-width apart and palms down. It should be just taut. Stand upright with your ribs over your pelvis.',
    ],
    [
      'Trek de band in twee tellen uit elkaar tot hij je borst raakt en adem uit. Je armen gaan als twee deuren open, op dezelfde hoogte.',
      'Pull the band apart over two counts until it touches your chest, breathing out. Your arms open like a pair of doors, staying at the same height.',
    ],
    [
      'Adem in en breng je handen in drie tellen terug naar schouderbreedte. Laat de band niet slap worden.',
      'Breathe in and bring your hands back to shoulder width over three counts. Do not let the band go slack.',
    ],
    [
      'Let op: duw je je borst naar de band toe, dan maak je je rug hol en doen je schouders minder. Houd je ribben stil. Kom je zo niet ver genoeg, pak de band dan breder vast.',
      'Watch out: if you push your chest out to meet the band, you arch your back and your shoulders do less. Keep your ribs still. If you then cannot get far enough, hold the band wider.',
    ],
    [
      'Hoe smaller je vastpakt, hoe zwaarder het wordt; zo regel je de weerstand per centimeter. Noteer 0 kg. Met een lichte band is dit ook een prima warming-up voor drukoefeningen.',
      'The narrower your grip, the harder it gets, so you can fine-tune the resistance by the centimetre. Log 0 kg. With a light band, this is also a fine warm-up for pressing exercises.',
    ],
  ],
  shoulders_23: [
    [
      'Hang het touw aan de hoge pulley en pak de uiteinden met je duimen naar je toe. Stap naar achteren tot je armen gestrekt zijn en het gewicht net loskomt. Zet één voet voor en houd je romp rechtop.',
      'Attach the rope to the high pulley and hold the ends with your thumbs towards you. Step back until your arms are straight and the weight just lifts. Put one foot in front and keep your trunk upright.',
    ],
    [
      'Adem uit en trek het midden van het touw in twee tellen naar je voorhoofd. Trek de uiteinden uit elkaar, zodat je handen naast je oren uitkomen met je ellebogen wijd.',
      'Breathe out and pull the middle of the rope to your forehead over two counts. Draw the ends apart so that your hands finish beside your ears with your elbows wide.',
    ],
    [
      'Adem in en strek je armen in drie tellen weer naar de pulley. Laat je schouders pas op het laatst een klein stukje mee naar voren gaan.',
      'Breathe in and straighten your arms towards the pulley again over three counts. Let your shoulders follow forward a little only at the very end.',
    ],
    [
      'Let op: komen je handen bij je kin of borst uit met je ellebogen omlaag, dan ben je aan het roeien. Houd je ellebogen ongeveer op schouderhoogte en maak het lichter tot je handen bij je oren komen.',
      'Watch out: if your hands end at your chin or chest with your elbows low, you are rowing. Keep your elbows at about shoulder height and go lighter until your hands reach your ears.',
    ],
    [
      'Noteer het ingestelde kabelgewicht. Word je naar voren getrokken of moet je achterover hangen, dan is het te veel. Houd liever de eindstand twee tellen vast dan dat je snel een blokje omhooggaat.',
      'Log the cable weight you set. If it drags you forward or makes you hang back, it is too much. Holding the end position for two counts is worth more here than rushing up a plate.',
    ],
  ],
  shoulders_24: [
    [
      'Ga op je zij liggen met je hoofd op je onderste arm of een kussen. Leg een opgerolde handdoek tussen je bovenste elleboog en je ribben. Buig die elleboog 90 graden en laat de dumbbell voor je buik zakken.',
      'Lie on your side with your head on your lower arm or a pillow. Put a rolled-up towel between your top elbow and your ribs. Bend that elbow to 90 degrees and let the dumbbell sink in front of your stomach.',
    ],
    [
      'Draai je onderarm in twee tellen omhoog terwijl je uitademt, tot hij net voorbij horizontaal is. Je elleboog blijft op de handdoek, als een scharnier.',
      'Rotate your forearm up over two counts as you breathe out, until it is just past horizontal. Your elbow stays on the towel and works like a hinge.',
    ],
    [
      'Adem in en laat de dumbbell in drie tot vier tellen terugzakken naar je buik. Houd je pols recht in het verlengde van je onderarm.',
      'Breathe in and lower the dumbbell to your stomach over three to four counts. Keep your wrist straight, in line with your forearm.',
    ],
    [
      'Let op: rol je naar achteren om hoger te komen, dan draait je romp en niet je schouder. Buig je knieën voor een stevige basis en stop waar je schouder vanzelf stopt.',
      'Watch out: if you roll backwards to get higher, your trunk is turning and not your shoulder. Bend your knees for a stable base and stop where your shoulder naturally stops.',
    ],
    [
      'Begin met je lichtste dumbbell of zelfs een vol flesje water; dit zijn kleine spieren die je schouderkop op zijn plek houden. Doe alle herhalingen op de ene zijde, draai je om en doe de andere. Ga met een halve kilo omhoog, nooit tot je moet rukken.',
      'Begin with your lightest dumbbell or even a small bottle of water; these are small muscles that keep your shoulder joint centred. Do all repetitions on one side, then turn over for the other. Go up by half a kilo and never to the point of jerking.',
    ],
  ],
  shoulders_25: [
    [
      'Zet de pulley op ellebooghoogte en ga er met je zij naartoe staan. Pak de greep met je buitenste hand, voor je buik langs. Buig je elleboog 90 graden en klem een opgevouwen handdoek tussen je elleboog en je zij.',
      'Set the pulley at elbow height and stand side-on to it. Reach across your stomach to take the handle in your outer hand. Bend that elbow to 90 degrees and tuck a folded towel between it and your side.',
    ],
    [
      'Adem uit en draai je onderarm in twee tellen naar buiten, weg van het apparaat. Hij blijft evenwijdig aan de vloer, alsof hij over een tafelblad schuift.',
      'Breathe out and turn your forearm outwards, away from the machine, over two counts. It stays parallel to the floor as if sliding across a table top.',
    ],
    [
      'Adem in en laat je hand in drie tellen terugdraaien tot voor je buik. Laat de kabel je schouder niet naar voren trekken.',
      'Breathe in and let your hand turn back in front of your stomach over three counts. Do not let the cable pull your shoulder forward.',
    ],
    [
      'Let op: valt de handdoek, dan kwam je elleboog los en trok je met je hele arm. Verminder het gewicht en maak de draai kleiner. Een scherpe pijn diep in je schouder is een reden om te stoppen.',
      'Watch out: if the towel drops, your elbow came away and you were pulling with your whole arm. Reduce the weight and make the turn smaller. A sharp pain deep in your shoulder is a reason to stop.',
    ],
    [
      'Het lichtste blokje is voor de meeste mensen het juiste begin. Doe alle herhalingen met één arm en draai je dan om voor de andere. Is zelfs de lichtste stand te zwaar, train dan eerst liggend met een kleine dumbbell.',
      'For most people the lightest plate is the right start. Do all repetitions with one arm, then turn round for the other. If even the lightest setting is too heavy, train lying on your side with a small dumbbell first.',
    ],
  ],
};
