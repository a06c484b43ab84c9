import type { PhrasePair } from '.';

/** The fixed one-year plan. Its paragraphs are translated sentence by sentence. */
export const fixedPlanPhrases: readonly PhrasePair[] = [
  ['Liggend knieheffen · per kant', 'Lying knee lift · per side'],
  ['Squat', 'Squat'],
  ['Cable row · lage pulley', 'Cable row · low pulley'],
  ['Verhoogde push-up', 'Incline push-up'],
  ['Leg curl · bankje', 'Leg curl · bench'],
  ['Lat pulldown · hoge pulley', 'Lat pulldown · high pulley'],
  ['Leg extension · bankje', 'Leg extension · bench'],
  ['Eénarmige cable row · lage pulley', 'Single-arm cable row · low pulley'],
  ['Eénarmige pulldown · hoge pulley', 'Single-arm pulldown · high pulley'],
  ['Cable row met pauze · lage pulley', 'Paused cable row · low pulley'],
  ['Lat pulldown met pauze · hoge pulley', 'Paused lat pulldown · high pulley'],
  ['Dead bug · hiel aantikken per kant', 'Dead bug · heel taps per side'],
  ['Bird dog · per kant', 'Bird dog · per side'],
  ['Dead bug · arm en hiel per kant', 'Dead bug · arm and heel per side'],
  ['Zijbrug vanaf knieën · per kant', 'Side bridge from the knees · per side'],

  ['Benen & billen', 'Legs & glutes'],
  ['Rug & armen', 'Back & arms'],
  ['Borst, schouders & armen', 'Chest, shoulders & arms'],
  ['Achterkant bovenbenen', 'Back of the thighs'],
  ['Voorkant bovenbenen', 'Front of the thighs'],
  ['Rug & romp', 'Back & core'],
  ['Buik, rug & romp', 'Abs, back & core'],
  ['Zijkant buik & romp', 'Side abs & core'],

  [
    'Ga op je rug liggen met gebogen knieën en je voeten plat op de grond.',
    'Lie on your back with your knees bent and your feet flat on the floor.',
  ],
  [
    'Adem uit, span je onderbuik licht aan en til één voet op tot je knie boven je heup staat.',
    'Breathe out, gently tighten your lower abs and lift one foot until your knee is above your hip.',
  ],
  [
    'Je bekken en onderrug blijven daarbij stil liggen.',
    'Your pelvis and lower back stay still as you do so.',
  ],
  ['Zet je voet zacht terug en wissel van kant.', 'Lower your foot softly and switch sides.'],
  [
    'Til je voet maar een paar centimeter op, of schuif je hiel over de grond naar je toe.',
    'Lift your foot only a few centimetres, or slide your heel along the floor towards you.',
  ],
  [
    'Stop de set als je buik naar buiten bolt of je onderrug hol trekt.',
    'End the set if your abdomen bulges outwards or your lower back arches.',
  ],
  [
    'Stop helemaal bij pijn of een zwaar gevoel in je bekken.',
    'Stop altogether if you feel pain or heaviness in your pelvis.',
  ],
  ['Gebruik geen extra gewicht en vul 0 kg in.', 'Use no extra weight and enter 0 kg.'],
  [
    'Tel de herhalingen per kant: 8 betekent 8 keer links en 8 keer rechts.',
    'Count the repetitions per side: 8 means 8 on the left and 8 on the right.',
  ],
  ['Beide kanten samen zijn één set.', 'Both sides together make one set.'],

  [
    'Zet je voeten op schouderbreedte met je tenen iets naar buiten.',
    'Place your feet shoulder-width apart with your toes turned slightly out.',
  ],
  [
    'Buig je heupen en knieën tegelijk, alsof je op een stoel gaat zitten.',
    'Bend your hips and knees together, as if you were sitting down on a chair.',
  ],
  [
    'Laat je knieën dezelfde kant op wijzen als je tenen en houd je hele voet op de grond.',
    'Keep your knees pointing the same way as your toes and your whole foot on the floor.',
  ],
  [
    'Adem uit en duw de vloer van je weg om op te staan.',
    'Breathe out and push the floor away to stand up.',
  ],
  [
    'Zet een stevige stoel achter je, raak de zitting licht aan en sta weer op.',
    'Put a sturdy chair behind you, touch the seat lightly and stand up again.',
  ],
  [
    'Zak alleen zo diep als je zonder pijn en met een rechte rug kunt.',
    'Go only as deep as you can without pain and with a straight back.',
  ],
  [
    'Stop de set als je knieën naar binnen vallen of je hielen loskomen.',
    'End the set if your knees fall inwards or your heels come up.',
  ],
  [
    '0 kg betekent alleen je lichaamsgewicht, en daar begin je mee.',
    '0 kg means your body weight alone, and that is where you start.',
  ],
  [
    'Gaat dat makkelijk, houd dan een lichte schijf tegen je borst en vul dat gewicht in.',
    'Once that is easy, hold a light plate against your chest and enter that weight.',
  ],
  [
    'Train je later met een stang, tel dan het gewicht van de stang mee.',
    'If you train with a bar later, include the weight of the bar.',
  ],

  [
    'Ga rechtop voor de lage pulley zitten, met je voeten stevig neergezet en je knieën licht gebogen.',
    'Sit upright in front of the low pulley, with your feet planted and your knees slightly bent.',
  ],
  [
    'Trek de greep naar je onderste ribben en laat je ellebogen langs je lichaam naar achteren gaan.',
    'Pull the handle to your lower ribs and let your elbows travel back along your body.',
  ],
  ['Houd je schouders laag en je romp stil.', 'Keep your shoulders low and your torso still.'],
  [
    'Laat de kabel rustig terugkomen tot je armen bijna gestrekt zijn.',
    'Let the cable return slowly until your arms are almost straight.',
  ],
  [
    'Kies minder gewicht als je achterover moet leunen om de greep bij je te krijgen.',
    'Choose less weight if you have to lean back to bring the handle to you.',
  ],
  [
    'Stop de set zodra je gaat zwaaien of je schouders optrekt.',
    'End the set as soon as you start to swing or shrug your shoulders.',
  ],
  [
    'Stop helemaal bij pijn in je schouder of onderrug.',
    'Stop altogether if your shoulder or lower back hurts.',
  ],
  [
    'Vul de belasting in die je op de kabel instelt, met de vaste lage pulley.',
    'Enter the load you set on the cable, with the fixed low pulley.',
  ],
  [
    'Vergelijk dat getal alleen met trainingen op dezelfde opstelling.',
    'Compare that number only with workouts on the same setup.',
  ],
  [
    'Op een ander toestel voelt hetzelfde getal vaak lichter of zwaarder.',
    'On another machine the same number often feels lighter or heavier.',
  ],

  [
    'Zet je handen iets breder dan je schouders op een bankje dat niet kan schuiven.',
    'Place your hands slightly wider than your shoulders on a bench that cannot slide.',
  ],
  [
    'Maak van je hoofd tot je hielen één rechte lijn en span je buik en billen aan.',
    'Make one straight line from your head to your heels and tighten your abs and glutes.',
  ],
  [
    'Zak met je borst naar de rand, met je ellebogen schuin naar achteren.',
    'Lower your chest to the edge, with your elbows pointing diagonally back.',
  ],
  [
    'Adem uit en duw jezelf omhoog zonder je heupen te laten doorzakken.',
    'Breathe out and push yourself up without letting your hips sag.',
  ],
  [
    'Kies een hogere steun, zoals een stevig aanrecht of de muur.',
    'Choose a higher support, such as a sturdy worktop or the wall.',
  ],
  [
    'Hoe rechter je staat, hoe lichter het wordt.',
    'The more upright you stand, the lighter it gets.',
  ],
  [
    'Stop de set als je heupen doorzakken, en stop helemaal bij pijn in je schouder of pols.',
    'End the set if your hips sag, and stop altogether if your shoulder or wrist hurts.',
  ],
  ['0 kg betekent je eigen lichaamsgewicht.', '0 kg means your own body weight.'],
  [
    'Extra gewicht is niet nodig: een lagere steun maakt de oefening al zwaarder.',
    'You need no extra weight: a lower support already makes the exercise harder.',
  ],

  [
    'Ga op je buik liggen met je knieën net voorbij de rand van het bankje en de rol vlak boven je hielen.',
    'Lie face down with your knees just past the edge of the bench and the roller just above your heels.',
  ],
  [
    'Buig je knieën en breng de rol rustig naar je billen.',
    'Bend your knees and bring the roller slowly towards your glutes.',
  ],
  ['Houd je heupen op het bankje.', 'Keep your hips on the bench.'],
  [
    'Laat de rol in drie tellen zakken en stop vlak voordat je knieën helemaal gestrekt zijn.',
    'Lower the roller over a count of three and stop just before your knees are fully straight.',
  ],
  [
    'Haal de extra schijven van de hefboom of buig je knieën minder ver.',
    'Take the extra plates off the lever or bend your knees less far.',
  ],
  [
    'Schiet er kramp in je bovenbeen, stop dan de set en strek je been voorzichtig.',
    'If your thigh cramps, end the set and straighten your leg carefully.',
  ],
  [
    'Stop helemaal bij pijn in of achter je knie.',
    'Stop altogether if you feel pain in or behind your knee.',
  ],
  [
    'Vul alleen de extra schijven in die je op de hefboom legt.',
    'Enter only the extra plates you put on the lever.',
  ],
  ['0 kg betekent dat er geen schijven op liggen.', '0 kg means there are no plates on it.'],
  ['De hefboom zelf telt niet mee.', 'The lever itself does not count.'],

  [
    'Pak de stang iets breder dan je schouders vast en ga rechtop onder de hoge pulley zitten.',
    'Hold the bar slightly wider than your shoulders and sit upright under the high pulley.',
  ],
  [
    'Breng eerst je schouders omlaag en trek de stang dan voor je gezicht langs naar je bovenborst.',
    'First bring your shoulders down, then pull the bar past the front of your face to your upper chest.',
  ],
  ['Laat je ellebogen naar de grond wijzen.', 'Let your elbows point to the floor.'],
  [
    'Laat de stang rustig omhooggaan tot je armen bijna gestrekt zijn.',
    'Let the bar rise slowly until your arms are almost straight.',
  ],
  [
    'Kies minder gewicht of trek de stang alleen tot je kin.',
    'Choose less weight or pull the bar only as far as your chin.',
  ],
  [
    'Stop de set als je achterover gaat hangen om de stang omlaag te krijgen.',
    'End the set if you start hanging back to get the bar down.',
  ],
  [
    'Trek nooit achter je nek en stop helemaal bij pijn in je schouder.',
    'Never pull behind your neck, and stop altogether if your shoulder hurts.',
  ],
  [
    'Vul de belasting in die je op de kabel instelt, met de vaste hoge pulley.',
    'Enter the load you set on the cable, with the fixed high pulley.',
  ],

  [
    'Ga rechtop zitten met je knieholtes tegen de rand van het bankje en de rol op je onderbenen, net boven je voeten.',
    'Sit upright with the backs of your knees against the edge of the bench and the roller on your shins, just above your feet.',
  ],
  [
    'Houd het bankje vast en strek je knieën rustig.',
    'Hold on to the bench and straighten your knees slowly.',
  ],
  ['Span je bovenbenen bovenin één tel aan.', 'Tighten your thighs for a count of one at the top.'],
  [
    'Laat de rol langzaam zakken en houd je billen op het bankje.',
    'Lower the roller slowly and keep your seat on the bench.',
  ],
  [
    'Haal de extra schijven van de hefboom of strek je knieën minder ver.',
    'Take the extra plates off the lever or straighten your knees less far.',
  ],
  [
    'Blijf in het deel van de beweging dat geen pijn doet.',
    'Stay within the part of the movement that does not hurt.',
  ],
  [
    'Stop helemaal bij pijn rond je knieschijf.',
    'Stop altogether if you feel pain around your kneecap.',
  ],

  [
    'Ga rechtop voor de lage pulley zitten en pak de greep met één hand.',
    'Sit upright in front of the low pulley and take the handle in one hand.',
  ],
  [
    'Trek je elleboog langs je lichaam naar achteren tot je hand naast je ribben is.',
    'Pull your elbow back along your body until your hand is beside your ribs.',
  ],
  [
    'Houd je borst recht naar voren, zodat je romp niet meedraait.',
    'Keep your chest facing forward, so your torso does not turn with it.',
  ],
  [
    'Strek je arm rustig, maak alle herhalingen af en wissel dan van kant.',
    'Straighten your arm slowly, finish all repetitions and then switch sides.',
  ],
  [
    'Kies minder gewicht en steun met je vrije hand op het bankje.',
    'Choose less weight and rest your free hand on the bench.',
  ],
  [
    'Blijft je romp meedraaien, kies dan het alternatief: de cable row met twee armen.',
    'If your torso keeps turning, choose the alternative: the two-arm cable row.',
  ],
  ['Stop bij pijn in je schouder of onderrug.', 'Stop if your shoulder or lower back hurts.'],
  [
    'Vul de kabelbelasting voor één arm in en tel de herhalingen per kant.',
    'Enter the cable load for one arm and count the repetitions per side.',
  ],
  [
    'Neem het gewicht van de cable row met twee armen niet over: begin hier lichter.',
    'Do not copy the weight of the two-arm cable row: start lighter here.',
  ],

  [
    'Ga rechtop onder de hoge pulley zitten en pak de greep met één hand.',
    'Sit upright under the high pulley and take the handle in one hand.',
  ],
  [
    'Breng je schouder omlaag en trek je elleboog naar je zij.',
    'Bring your shoulder down and pull your elbow to your side.',
  ],
  [
    'Houd beide billen op je plek en leun niet opzij.',
    'Keep both sides of your seat in place and do not lean sideways.',
  ],
  [
    'Laat de greep rustig omhooggaan, maak alle herhalingen af en wissel dan van kant.',
    'Let the handle rise slowly, finish all repetitions and then switch sides.',
  ],
  [
    'Kies minder gewicht en maak de beweging iets korter.',
    'Choose less weight and make the movement a little shorter.',
  ],
  [
    'Hang je toch scheef, kies dan het alternatief: de lat pulldown met twee armen.',
    'If you still hang to one side, choose the alternative: the two-arm lat pulldown.',
  ],
  ['Stop bij pijn in je schouder.', 'Stop if your shoulder hurts.'],
  [
    'Begin opnieuw licht: het gewicht van de pulldown met twee armen geldt hier niet.',
    'Start light again: the weight of the two-arm pulldown does not apply here.',
  ],

  [
    'Begin zoals bij de gewone cable row: rechtop, met je voeten stevig neergezet.',
    'Start as in the regular cable row: upright, with your feet planted.',
  ],
  [
    'Trek de greep naar je onderste ribben en houd hem daar twee tellen stil.',
    'Pull the handle to your lower ribs and hold it still there for a count of two.',
  ],
  ['Blijf ademen en houd je schouders laag.', 'Keep breathing and keep your shoulders low.'],
  ['Laat de kabel daarna rustig terugkomen.', 'Then let the cable return slowly.'],
  [
    'Kies minder gewicht of houd maar één tel stil.',
    'Choose less weight or hold still for a count of one only.',
  ],
  [
    'Schiet de greep meteen terug, kies dan het alternatief: de cable row zonder pauze.',
    'If the handle shoots straight back, choose the alternative: the cable row without a pause.',
  ],
  ['Vul de belasting in die je op de kabel instelt.', 'Enter the load you set on the cable.'],
  [
    'Door de pauze past een lager gewicht dan bij de gewone cable row vaak beter.',
    'Because of the pause, a lower weight than in the regular cable row often suits you better.',
  ],

  [
    'Begin zoals bij de gewone lat pulldown: rechtop, met je handen iets breder dan je schouders.',
    'Start as in the regular lat pulldown: upright, with your hands slightly wider than your shoulders.',
  ],
  [
    'Trek de stang naar je bovenborst en houd hem daar twee tellen stil.',
    'Pull the bar to your upper chest and hold it still there for a count of two.',
  ],
  ['Laat de stang daarna rustig omhooggaan.', 'Then let the bar rise slowly.'],
  [
    'Trekt de stang je schouders omhoog, kies dan het alternatief: de lat pulldown zonder pauze.',
    'If the bar pulls your shoulders up, choose the alternative: the lat pulldown without a pause.',
  ],
  [
    'Kies een gewicht dat licht genoeg is om de stang twee tellen stil te houden.',
    'Choose a weight light enough to hold the bar still for a count of two.',
  ],

  [
    'Ga op je rug liggen en til je benen één voor één op, tot je knieën boven je heupen staan.',
    'Lie on your back and lift your legs one at a time, until your knees are above your hips.',
  ],
  [
    'Adem uit en laat één voet zakken tot je hiel de grond aantikt.',
    'Breathe out and lower one foot until your heel taps the floor.',
  ],
  [
    'Je knie blijft gebogen en je onderrug blijft stil.',
    'Your knee stays bent and your lower back stays still.',
  ],
  ['Breng je been terug en wissel van kant.', 'Bring your leg back and switch sides.'],
  ['Laat je voet maar halverwege zakken.', 'Lower your foot only halfway.'],
  [
    'Trekt je onderrug hol of bolt je buik naar buiten, kies dan het alternatief: liggend knieheffen.',
    'If your lower back arches or your abdomen bulges outwards, choose the alternative: the lying knee lift.',
  ],
  [
    'Stop bij pijn in je rug of een zwaar gevoel in je bekken.',
    'Stop if your back hurts or your pelvis feels heavy.',
  ],
  [
    'Tel elke tik met je hiel als één herhaling, per kant.',
    'Count every heel tap as one repetition, per side.',
  ],

  [
    'Ga op handen en knieën zitten, met je handen onder je schouders en je knieën onder je heupen.',
    'Get on your hands and knees, with your hands under your shoulders and your knees under your hips.',
  ],
  [
    'Schuif één been naar achteren en til het op tot hoogstens heuphoogte, terwijl je de andere arm naar voren strekt.',
    'Slide one leg back and lift it no higher than your hip, while you reach forward with the opposite arm.',
  ],
  [
    'Houd je rug stil en je heupen naar de grond gericht.',
    'Keep your back still and your hips facing the floor.',
  ],
  ['Kom rustig terug en wissel van kant.', 'Return slowly and switch sides.'],
  [
    'Laat beide handen staan en strek alleen je been.',
    'Leave both hands on the floor and straighten only your leg.',
  ],
  [
    'Blijft je bekken kantelen of doen je polsen pijn, kies dan het alternatief: liggend knieheffen.',
    'If your pelvis keeps tilting or your wrists hurt, choose the alternative: the lying knee lift.',
  ],
  ['Stop bij pijn in je rug.', 'Stop if your back hurts.'],
  ['Tel de herhalingen per kant.', 'Count the repetitions per side.'],
  [
    'Schrijf bij je notities welke variant je deed: alleen je been, of je arm en been samen.',
    'Write in your notes which variation you did: your leg only, or your arm and leg together.',
  ],

  [
    'Ga op je rug liggen met je knieën boven je heupen en je handen naar het plafond.',
    'Lie on your back with your knees above your hips and your hands towards the ceiling.',
  ],
  [
    'Adem uit en laat één hiel zakken, terwijl je de andere arm langs je hoofd naar achteren brengt.',
    'Breathe out and lower one heel, while you take the opposite arm back past your head.',
  ],
  [
    'Ga niet verder dan je onderrug stil kan blijven liggen.',
    'Go no further than your lower back can stay still.',
  ],
  ['Kom terug en wissel van kant.', 'Return and switch sides.'],
  [
    'Maak de beweging van je arm en je been kleiner.',
    'Make the movement of your arm and your leg smaller.',
  ],
  [
    'Trekt je onderrug toch hol, kies dan het alternatief: de dead bug waarbij je alleen je hiel aantikt.',
    'If your lower back still arches, choose the alternative: the dead bug in which you only tap your heel.',
  ],
  ['Stop bij pijn in je rug, schouder of bekken.', 'Stop if your back, shoulder or pelvis hurts.'],
  [
    'Eén arm en het andere been samen zijn één herhaling, en je telt per kant.',
    'One arm and the opposite leg together make one repetition, and you count per side.',
  ],

  [
    'Ga op je zij liggen met gebogen knieën en je elleboog recht onder je schouder.',
    'Lie on your side with your knees bent and your elbow directly under your shoulder.',
  ],
  [
    'Duw je onderarm in de grond en til je heup op tot je schouder, heup en knie op één lijn staan.',
    'Press your forearm into the floor and lift your hip until your shoulder, hip and knee are in line.',
  ],
  [
    'Zak rustig terug tot je heup de grond bijna raakt.',
    'Lower slowly until your hip almost touches the floor.',
  ],
  [
    'Maak alle herhalingen af en wissel dan van kant.',
    'Finish all repetitions and then switch sides.',
  ],
  [
    'Til je heup minder hoog op en steun met je bovenste hand voor je op de grond.',
    'Lift your hip less high and support yourself with your top hand on the floor in front of you.',
  ],
  [
    'Krijg je pijn in je schouder of lukt het niet zonder in te zakken, kies dan het alternatief: liggend knieheffen.',
    'If your shoulder hurts or you cannot do it without sagging, choose the alternative: the lying knee lift.',
  ],
  [
    'Tel hoe vaak je je heup optilt, per kant, dus geen seconden.',
    'Count how often you lift your hip, per side, not the seconds.',
  ],

  ['Squat, trekken & hamstrings', 'Squat, pull & hamstrings'],
  [
    'Vijf oefeningen. Drie sets. Een minuut rust.',
    'Five exercises. Three sets. One minute of rest.',
  ],
  ['Squat, rug & quadriceps', 'Squat, back & quads'],
  [
    'Dezelfde basis, een andere prikkel voor je benen.',
    'The same basis, a different stimulus for your legs.',
  ],

  ['Basis leren', 'Learn the basics'],
  ['Eén kant tegelijk', 'One side at a time'],
  ['Controle met een pauze', 'Control with a pause'],
  ['Basis & nieuwe rompvariaties', 'Basics & new core variations'],
  ['Eénarmig verder bouwen', 'Build on with one arm'],
  ['Rustig kracht vasthouden', 'Keep your strength, calmly'],
  ['Sterk het jaar afronden', 'Finish the year strong'],

  ['Techniek & vertrekpunt', 'Technique & starting point'],
  [
    'Leer de bewegingen met weinig gewicht. Alle drie de sets mogen zonder extra gewicht. Houd 3–4 herhalingen over.',
    'Learn the movements with little weight. All three sets may be without extra weight. Keep 3–4 repetitions in reserve.',
  ],
  ['Een vaste routine', 'A steady routine'],
  [
    'Bouw eerst herhalingen op. Verhoog pas als twee vergelijkbare trainingen aan de bovengrens makkelijk en pijnvrij gaan.',
    'Build up repetitions first. Go up only when two comparable workouts at the top of the range feel easy and free of pain.',
  ],
  ['De eerste kleine stap', 'The first small step'],
  [
    'Gebruik de kleinste gewichtsstap als je eraan toe bent. Na een verhoging begin je weer onderaan de range.',
    'Use the smallest weight step when you are ready for it. After going up, start again at the bottom of the range.',
  ],
  ['Controle onder belasting', 'Control under load'],
  [
    'Houd je techniek gelijk bij meer belasting. Meer kilo’s tellen alleen als de uitvoering goed blijft.',
    'Keep your technique the same with more load. More kilos count only if your form stays good.',
  ],
  ['Herhalen & sterker worden', 'Repeat & get stronger'],
  [
    'Blijf bij dezelfde basis. Kijk naar nette herhalingen en herstel, niet naar een verplicht gewicht.',
    'Stick to the same basis. Look at clean repetitions and recovery, not at a weight you have to reach.',
  ],
  ['Halverwege beoordelen', 'Take stock halfway'],
  [
    'Bespreek hoe energie, bekken en training voelen. Stel doelen bij als herstel of borstvoeding daarom vraagt.',
    'Consider how your energy, pelvis and training feel. Adjust your goals if recovery or breastfeeding asks for it.',
  ],
  ['Verder vanaf jouw niveau', 'On from your level'],
  [
    'Ga verder met het laatst goed verdragen gewicht. Na een langere pauze bouw je eerst rustig opnieuw op.',
    'Continue with the last weight that felt fine. After a longer break, first build up again calmly.',
  ],
  ['Meer kwaliteit per set', 'More quality per set'],
  [
    'Voeg waar mogelijk een herhaling toe. Houd 2–3 herhalingen over; trainen tot uitputting is niet nodig.',
    'Add a repetition where you can. Keep 2–3 repetitions in reserve; there is no need to train to exhaustion.',
  ],
  ['Kleine stappen blijven tellen', 'Small steps keep counting'],
  [
    'Een kleinere gewichtsstap of dezelfde belasting met meer controle is ook vooruitgang.',
    'A smaller weight step, or the same load with more control, is progress too.',
  ],
  ['Een routine die past', 'A routine that fits'],
  [
    'Stem lopen en kracht op elkaar af. Een drukke week vraagt om aanpassen, niet om inhalen.',
    'Balance running and strength. A busy week asks for adjusting, not for catching up.',
  ],
  ['Stabiele kracht', 'Stable strength'],
  [
    'Houd het tempo gecontroleerd. Alleen verhogen als de laatste twee vergelijkbare trainingen dat ondersteunen.',
    'Keep the pace controlled. Go up only if your last two comparable workouts support it.',
  ],
  ['Ruimte voor herstel', 'Room for recovery'],
  [
    'Kijk of dezelfde training lichter voelt. Neem een lichtere week als vermoeidheid zich opstapelt.',
    'See whether the same workout feels lighter. Take a lighter week if fatigue builds up.',
  ],
  ['Jouw jaar afronden', 'Round off your year'],
  [
    'Vergelijk je eerste en laatste trainingen. Kies daarna nieuwe doelen; een maximale krachttest is niet nodig.',
    'Compare your first and latest workouts. Then choose new goals; there is no need for a maximum strength test.',
  ],
];
