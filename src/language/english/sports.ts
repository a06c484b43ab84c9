/*
 * Pairs Dutch texts about sports with their English twins, Dutch first. The pairs run sport by
 * sport: the name, usually a short line on what it trains, then three longer texts on what it does
 * for the body, what is needed for it and how a session goes from warm-up to finish. There is no
 * logic here, only data in the shape that the language module unpacks as `[dutch, english]` and
 * registers one by one. The Dutch half is what a shown text is looked up by, so it has to change
 * together with the wording on the screen. The import is type-only and leaves nothing to load at
 * run time.
 */
import type { PhrasePair } from '.';

/**
 * Boxing and kickboxing have their name, their qualifier and the two joined by ‘ · ’ as separate
 * pairs, so a change to ‘non-contact’ has to be made in two places. English halves need not be
 * unique: ‘Low-impact fitness’ answers one Dutch line for cycling and another for swimming, so the
 * list can't be read backwards from English to Dutch. Both halves carry the same advice and
 * numbers, such as two-minute rounds with a minute of rest, and limits like no sparring; edit them
 * as a pair. `readonly` is checked while compiling only and doesn't freeze the array.
 */
export const sportPhrases: readonly PhrasePair[] = [
  ['Krachttraining', 'Strength training'],
  ['Spieren & belastbaarheid', 'Muscle & capacity'],
  [
    'Je wordt sterker, houdt je spieren op peil en geeft je botten een prikkel om stevig te blijven. Tillen, traplopen en opstaan kosten je daardoor minder moeite.',
    'You get stronger, keep your muscles in shape and give your bones a reason to stay strong. Lifting, climbing stairs and getting up then take less effort.',
  ],
  [
    'Je eigen lichaamsgewicht is genoeg om te beginnen. Met dumbbells of de apparaten van een sportschool maak je oefeningen stap voor stap zwaarder.',
    'Your own body weight is enough to begin. With dumbbells or the machines of a gym you make exercises harder step by step.',
  ],
  [
    'Warm op met een lichte set van je eerste oefening. Train daarna rustig en gecontroleerd en stop een set als je nog een of twee herhalingen over hebt.',
    'Warm up with a light set of your first exercise. Then train calmly and under control, and end a set with one or two repetitions left in you.',
  ],
  ['Wandelen', 'Walking'],
  ['Laagdrempelige conditie', 'Accessible cardio'],
  [
    'Wandelen houdt je hart en benen fit en vraagt zo weinig herstel dat het bijna elke dag kan. In een stevig tempo bouw je er ook echt conditie mee op.',
    'Walking keeps your heart and legs fit and needs so little recovery that you can do it almost every day. At a brisk pace it really builds your fitness too.',
  ],
  [
    'Schoenen die goed zitten en een route die je prettig vindt. Draag in het donker iets wat licht geeft of weerkaatst.',
    'Shoes that fit well and a route you enjoy. In the dark, wear something that lights up or reflects.',
  ],
  [
    'Begin vijf minuten rustig. Loop daarna zo stevig door dat je sneller ademt maar nog kunt praten, en neem de laatste minuten gas terug.',
    'Start with five easy minutes. Then walk briskly enough to breathe faster but still talk, and ease off in the last few minutes.',
  ],
  ['Hardlopen', 'Running'],
  ['Conditie & duurvermogen', 'Fitness & endurance'],
  [
    'Hardlopen traint je hart en longen en went je benen aan langere inspanning. Bouw je rustig op, dan krijgen ook je pezen en botten de tijd om sterker te worden.',
    'Running trains your heart and lungs and gets your legs used to longer efforts. If you build up gradually, your tendons and bones get time to grow stronger too.',
  ],
  [
    'Hardloopschoenen die bij je voeten passen en een vlakke route. Begin je net, wissel hardlopen dan af met wandelen.',
    'Running shoes that suit your feet and a flat route. If you are just starting, alternate running with walking.',
  ],
  [
    'Wandel eerst vijf minuten stevig door. Loop daarna in een tempo waarin je nog korte zinnen kunt zeggen en wandel vijf minuten uit.',
    'First walk briskly for five minutes. Then run at a pace at which you can still say short sentences, and finish with a five-minute walk.',
  ],
  ['Fietsen', 'Cycling'],
  ['Conditie met weinig schokken', 'Low-impact fitness'],
  [
    'Fietsen traint je hart en bovenbenen terwijl het zadel je gewicht draagt. Daardoor houd je het lang vol zonder dat je knieën en enkels schokken opvangen.',
    'Cycling trains your heart and thighs while the saddle carries your weight. That lets you keep going for a long time without jolts to your knees and ankles.',
  ],
  [
    'Een fiets of hometrainer met het zadel zo hoog dat je knie onderin licht gebogen blijft. Draag buiten bij voorkeur een helm.',
    'A bicycle or exercise bike with the saddle high enough to leave a slight bend in your knee at the bottom. Outdoors, preferably wear a helmet.',
  ],
  [
    'Trap vijf tot tien minuten licht in. Rijd daarna met een soepel, vlot beentempo en schakel lichter zodra je gaat stampen. Fiets rustig uit.',
    'Pedal lightly for five to ten minutes. Then ride with a smooth, quick cadence and change to a lighter gear as soon as pedalling gets heavy. Cool down gently.',
  ],
  ['Roeien', 'Rowing'],
  ['Conditie & coördinatie', 'Fitness & coordination'],
  [
    'Roeien laat je benen, rug en armen samenwerken en traint tegelijk je hart en longen. Je leert kracht en ritme combineren zonder harde schokken voor je gewrichten.',
    'Rowing makes your legs, back and arms work together while training your heart and lungs. You learn to combine power and rhythm without jolting your joints.',
  ],
  [
    'Een roeimachine met stevige voetriemen en instelbare weerstand. Op het water begin je met les bij een roeivereniging.',
    'A rowing machine with firm foot straps and adjustable resistance. On the water, start with lessons at a rowing club.',
  ],
  [
    'Roei vijf minuten licht in. Duw eerst met je benen, kantel dan je romp en trek als laatste je armen in. Ga omgekeerd terug en roei rustig uit.',
    'Row lightly for five minutes. Push with your legs first, then swing your trunk and pull your arms in last. Return in reverse order and finish with easy rowing.',
  ],
  ['Zwemmen', 'Swimming'],
  ['Conditie met lage gewrichtsbelasting', 'Low-impact fitness'],
  [
    'Zwemmen traint je hele lichaam en je ademhaling terwijl het water een groot deel van je gewicht draagt. Dat is prettig als lopen of springen je gewrichten te veel belast.',
    'Swimming trains your whole body and your breathing while the water carries much of your weight. That helps when walking or jumping asks too much of your joints.',
  ],
  [
    'Een zwembad met banen, badkleding en eventueel een zwembril. Kies een bad met toezicht als je je nog onzeker voelt in het water.',
    'A pool with lanes, swimwear and goggles if you like. Choose a pool with lifeguards if you do not feel confident in the water yet.',
  ],
  [
    'Zwem een paar banen rustig in. Wissel daarna vlotte banen af met korte rust aan de kant en sluit af met een paar kalme banen.',
    'Warm up with a few easy lengths. Then alternate brisk lengths with short rests at the side and finish with a few calm lengths.',
  ],
  ['Dansen', 'Dancing'],
  ['Conditie & plezier', 'Fitness & enjoyment'],
  [
    'Dansen verbetert je conditie, balans en coördinatie terwijl je vooral met de muziek bezig bent. Nieuwe passen leren houdt ook je hoofd aan het werk.',
    'Dancing improves your fitness, balance and coordination while your mind is mostly on the music. Learning new steps keeps your head working too.',
  ],
  [
    'Een les of video op jouw niveau, schoenen waarmee je soepel kunt draaien en een vloer die niet glad is.',
    'A class or video at your level, shoes that let you turn smoothly and a floor that is not slippery.',
  ],
  [
    'Maak op rustige muziek je enkels, heupen en schouders los. Leer de passen eerst langzaam, dans ze dan op tempo en eindig met rustig bewegen.',
    'Loosen your ankles, hips and shoulders to calm music. Learn the steps slowly first, then dance them up to speed and finish with gentle movement.',
  ],
  ['Boksen', 'Boxing'],
  ['techniek & zaktraining', 'technique & bag work'],
  ['Boksen · techniek & zaktraining', 'Boxing · technique & bag work'],
  [
    'Boksen traint je conditie, snelheid en coördinatie: een goede stoot begint bij je voeten en loopt via je romp naar je hand. Door de korte rondes kun je telkens even herstellen.',
    'Boxing trains your fitness, speed and coordination: a good punch starts at your feet and travels through your trunk to your hand. The short rounds let you recover each time.',
  ],
  [
    'Bandages, bokshandschoenen, een stootzak en uitleg van een trainer. We plannen geen sparren of contacttraining in.',
    'Hand wraps, boxing gloves, a punchbag and guidance from a coach. We do not plan any sparring or contact training.',
  ],
  [
    'Warm vijf minuten op met touwtjespringen of schaduwboksen. Doe daarna rondes van twee minuten op techniek en zak, met een minuut rust ertussen.',
    'Warm up for five minutes with skipping or shadow boxing. Then do two-minute rounds of technique and bag work with a minute of rest in between.',
  ],
  ['Kickboksen', 'Kickboxing'],
  ['zonder contact', 'non-contact'],
  ['Kickboksen · zonder contact', 'Kickboxing · non-contact'],
  ['Conditie & hele lichaam', 'Fitness & full body'],
  [
    'Kickboksen combineert stoten, knieën en trappen en vraagt daardoor iets van je hele lichaam. Je werkt aan je conditie, je balans op één been en soepele heupen.',
    'Kickboxing combines punches, knees and kicks, so your whole body takes part. You work on your fitness, your balance on one leg and supple hips.',
  ],
  [
    'Een begeleide les zonder sparren of contact. Neem bandages en handschoenen mee en vraag de trainer of je scheenbeschermers nodig hebt.',
    'A guided class without sparring or contact. Bring hand wraps and gloves, and ask the coach whether you need shin guards.',
  ],
  [
    'Warm je heupen en enkels goed op. Oefen elke trap eerst langzaam en laag, maak er dan korte combinaties van en eindig met rustig bewegen.',
    'Warm up your hips and ankles well. Practise every kick slowly and low first, then build short combinations and finish with gentle movement.',
  ],
  ['Yoga & mobiliteit', 'Yoga & mobility'],
  ['Beweeglijkheid & balans', 'Mobility & balance'],
  [
    'Yoga houdt je gewrichten beweeglijk en traint balans en kracht in rustige houdingen. De aandacht voor je ademhaling helpt veel mensen om te ontspannen.',
    'Yoga keeps your joints mobile and trains balance and strength in calm poses. The attention to your breathing helps many people to relax.',
  ],
  [
    'Een mat en kleding waarin je vrij beweegt. Ben je zwanger, kies dan een gespecialiseerde docent en doe geen hot yoga.',
    'A mat and clothes you can move freely in. If you are pregnant, choose a specialised teacher and do not do hot yoga.',
  ],
  [
    'Begin met een paar minuten rustig ademen. Ga langzaam van houding naar houding, rek niet door pijn heen en blijf aan het eind even liggen.',
    'Begin with a few minutes of calm breathing. Move slowly from pose to pose, do not stretch through pain and lie still for a while at the end.',
  ],
  ['Pilates', 'Pilates'],
  ['Rompcontrole & coördinatie', 'Core control & coordination'],
  [
    'Bij pilates leer je je romp stil te houden terwijl je armen en benen bewegen. Die controle komt van pas bij krachttraining, bij tillen en als je lang moet zitten.',
    'Pilates teaches you to keep your trunk still while your arms and legs move. That control is useful in strength training, when lifting and when you have to sit for long.',
  ],
  [
    'Een mat en een les op jouw niveau. Ben je zwanger, was je dat kort geleden of ben je net geopereerd, kies dan gespecialiseerde begeleiding.',
    'A mat and a class at your level. If you are pregnant, were so recently or have just had an operation, choose specialised guidance.',
  ],
  [
    'Zoek eerst liggend een rustige ademhaling. Doe daarna van elke oefening weinig, langzame herhalingen en stop zodra je romp gaat meebewegen.',
    'First find a calm breathing rhythm lying down. Then do a few slow repetitions of each exercise and stop as soon as your trunk starts to move too.',
  ],
];
