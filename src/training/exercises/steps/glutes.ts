/*
 * Supplies the written coaching for a set of glute exercises as one constant object, with no logic
 * and no state. Each key leads to an ordered list of steps, and each step is a pair holding the
 * same instruction in Dutch first and English second. The list order is the order in which someone
 * performs the movement: set up, brace or lift, lower, with one "Let op" / "Watch out" correction
 * in fourth or fifth place. Advice on load, logging or progression closes the list, either inside
 * that correction or as its own last step. The import is type-only, so it leaves nothing behind at
 * run time.
 */
import type { ExerciseSteps } from './types';

/**
 * Both halves of a pair are plain strings, so position alone marks the language, and an edit to
 * one half needs the same edit in the other. Keep counts and rep limits equal across steps too:
 * glutes_01 lifts for 2, holds for 2 and lowers for 3, so a repetition takes 7 counts and its
 * limit of 15 takes 105. Logging rules differ per entry: glutes_19 logs the steps of one
 * direction, while glutes_20 counts a left plus a right step as one repetition, and both log 0 kg.
 * Some texts name another exercise, as glutes_25 does with the donkey kick, so renaming one means
 * searching these strings.
 */
export const glutes: ExerciseSteps = {
  glutes_01: [
    [
      'Ga op je rug liggen met je knieën gebogen en je voeten plat op heupbreedte. Zet je hielen zo ver van je billen dat je onderbenen bovenin rechtop staan. Je armen liggen naast je.',
      'Lie on your back with your knees bent and your feet flat, hip-width apart. Place your heels far enough from your hips for your shins to be upright at the top. Your arms rest beside you.',
    ],
    [
      'Kantel je bekken tot je onderrug licht tegen de mat ligt en span je buik een beetje aan. Houd die kanteling vast als je omhooggaat.',
      'Tilt your pelvis until your lower back rests lightly on the mat and tighten your stomach a little. Keep that tilt as you go up.',
    ],
    [
      'Adem uit, druk je hielen in de vloer en til je heupen in twee tellen op. Knijp bovenin je billen twee tellen samen; je schouders dragen, niet je nek.',
      'Breathe out, press your heels into the floor and lift your hips over two counts. Squeeze your glutes together for two counts at the top; your shoulders carry you, not your neck.',
    ],
    [
      'Adem in en laat je heupen in drie tellen zakken. Raak de mat net aan en ga meteen weer omhoog.',
      'Breathe in and lower your hips over three counts. Just touch the mat and go straight back up.',
    ],
    [
      'Let op: voel je het vooral in je hamstrings, dan staan je voeten te ver weg. Schuif ze een stukje naar je toe. Zijn 15 herhalingen met die tellen bovenin geen werk meer, ga dan verder op één been of met een dumbbell.',
      'Watch out: if you mostly feel your hamstrings, your feet are too far away. Slide them in a little. When 15 with that pause at the top are no longer work, move on to one leg or add a dumbbell.',
    ],
  ],
  glutes_02: [
    [
      'Ga zitten, leg de dumbbell dwars in de plooi van je heupen en houd hem vast terwijl je op je rug gaat liggen. Leg een handdoek ertussen als hij drukt. Zet je voeten plat, op heupbreedte, vlak bij je billen.',
      'Sit down, lay the dumbbell across the crease of your hips and hold on to it as you lie back. Put a towel underneath if it digs in. Place your feet flat and hip-width apart, close to your buttocks.',
    ],
    [
      'Houd beide uiteinden van de dumbbell vast, zodat hij niet naar je buik rolt. Maak je onderrug lang en span je buik onder het gewicht aan.',
      'Hold both ends of the dumbbell so that it cannot roll onto your stomach. Lengthen your lower back and tighten your stomach under the weight.',
    ],
    [
      'Duw je heupen in twee tellen omhoog en adem uit. Bovenin ligt de dumbbell waterpas en knijp je één tel stevig in je billen.',
      'Push your hips up over two counts as you breathe out. At the top the dumbbell lies level and you squeeze your glutes firmly for one count.',
    ],
    [
      'Zak in drie tellen terug terwijl je inademt. Laat je billen de mat raken zonder het gewicht even te laten rusten.',
      'Come back down over three counts, breathing in. Let your buttocks meet the mat without giving the weight a rest there.',
    ],
    [
      'Let op: ligt de dumbbell op je buik of op je heupbotten, dan gaat dat pijn doen lang voordat je billen moe zijn. Hij hoort in de plooi waar je bovenbeen begint. Start licht en rol hem na de set opzij van je af.',
      'Watch out: a dumbbell on your stomach or hip bones will hurt long before your glutes are tired. It belongs in the crease where your thigh begins. Start light, and roll it off to one side after the set.',
    ],
  ],
  glutes_03: [
    [
      'Ga met gestrekte benen op de vloer zitten en rol de stang, met een dik schuimkussen eromheen, tot in de plooi van je heupen. Past hij met kleine schijven niet over je benen, laat hem dan aangeven. Ga op je rug liggen en zet je voeten plat neer.',
      'Sit on the floor with straight legs and roll the bar, wrapped in a thick pad, into the crease of your hips. If small plates keep it from clearing your legs, have someone hand it to you. Lie back and plant your feet.',
    ],
    [
      'Pak de stang iets buiten je heupen vast en houd je armen gestrekt. Controleer of hij midden ligt en de klemmen vastzitten. Breng dan je ribben omlaag en span je buik aan.',
      'Hold the bar just outside your hips with straight arms. Check that it is centred and that the collars are tight. Then bring your ribs down and brace your stomach.',
    ],
    [
      'Adem uit en druk de stang met je heupen omhoog, tot je romp en bovenbenen in één lijn liggen. Houd hem daar één tel stil.',
      'Breathe out and press the bar up with your hips until your trunk and thighs are in line. Hold it there for one count.',
    ],
    [
      'Adem in en laat de stang in drie tellen zakken. Vang hem met je billen op en laat de schijven niet op de vloer stuiteren.',
      'Breathe in and lower the bar over three counts. Control it with your glutes and do not let the plates bounce off the floor.',
    ],
    [
      'Let op: loopt de stang naar één kant, dan duw je met één been harder. Stop, leg hem recht en haal gewicht weg. Begin met de lege stang; de weg is kort, dus je groeit vlot door zolang je bovenin even stilstaat. Rol hem na de set over je benen weg of laat hem aannemen.',
      'Watch out: if the bar drifts to one side, one leg is pushing harder. Stop, centre it and take weight off. Begin with the empty bar; the path is short, so you progress quickly as long as you pause at the top. Afterwards, roll it away over your legs or have it taken from you.',
    ],
  ],
  glutes_04: [
    [
      'Zet het bankje met de lange kant tegen een muur. Ga ervoor op de vloer zitten, met de rand net onder je schouderbladen, en leg je handen tegen je heupen. Zet je voeten plat, op heupbreedte.',
      'Put the long side of the bench against a wall. Sit on the floor in front of it with the edge just below your shoulder blades and rest your hands against your hips. Place your feet flat, hip-width apart.',
    ],
    [
      'Kom een klein stukje van de vloer en schuif je voeten tot je onderbenen straks rechtop staan. Trek je kin licht in en kijk naar je knieën, dan blijft je onderrug uit de beweging.',
      'Come a little way off the floor and move your feet so that your shins will be upright at the top. Tuck your chin slightly and look at your knees, which keeps your lower back out of it.',
    ],
    [
      'Duw vanuit je hielen en adem uit, tot je lichaam van knieën tot schouders zo vlak is als een tafel. Knijp je billen twee tellen aan.',
      'Push through your heels and breathe out until you are as flat as a table from knees to shoulders. Squeeze your glutes for two counts.',
    ],
    [
      'Laat je billen in drie tellen zakken en adem in. Je bovenrug kantelt over de rand van het bankje, maar schuift er niet langs.',
      'Lower your hips over three counts as you breathe in. Your upper back pivots on the edge of the bench but does not slide along it.',
    ],
    [
      'Let op: kijk je naar het plafond, dan gaan je ribben open en maak je de laatste centimeters met je onderrug. Houd je blik naar voren. Na 15 herhalingen kun je bovenin vijf tellen wachten of een dumbbell op je heupen leggen.',
      'Watch out: if you look at the ceiling, your ribs flare and your lower back makes the last few centimetres. Keep looking forward. After 15 repetitions you can hold the top for five counts or put a dumbbell on your hips.',
    ],
  ],
  glutes_05: [
    [
      'Ga voor een bankje zitten dat tegen een muur staat, met de rand onder je schouderbladen. Leg de dumbbell dwars in de plooi van je heupen, op een opgevouwen handdoek. Zet je voeten plat en iets breder dan je heupen.',
      'Sit in front of a bench that stands against a wall, its edge below your shoulder blades. Lay the dumbbell across the crease of your hips on a folded towel. Plant your feet slightly wider than your hips.',
    ],
    [
      'Houd de dumbbell aan beide koppen vast en leun met je bovenrug op het bankje. Trek je ribben omlaag en til je billen net van de vloer, zodat je voelt of het gewicht stabiel ligt.',
      'Hold the dumbbell by both ends and lean your upper back on the bench. Draw your ribs down and lift your hips just off the floor to feel whether the weight sits securely.',
    ],
    [
      'Adem uit en breng je heupen in twee tellen tot de hoogte van het bankje. Daar staan je onderbenen rechtop; span je billen één tel maximaal aan.',
      'Breathe out and bring your hips level with the bench over two counts. Your shins are upright there; tighten your glutes as hard as you can for one count.',
    ],
    [
      'Adem in en zak in drie tellen tot vlak boven de vloer. Houd de dumbbell op zijn plek met je handen, maar til hem er niet mee op.',
      'Breathe in and sink over three counts to just above the floor. Your hands keep the dumbbell in place but do not lift it.',
    ],
    [
      'Let op: gaan je hielen los, dan nemen je bovenbenen het over. Zet je voeten iets verder naar voren. Begin licht. Blijft een zware dumbbell niet meer liggen, dan is het tijd voor de stang.',
      'Watch out: if your heels lift, your thighs take over. Move your feet slightly further forward. Start light. When a heavy dumbbell will no longer stay put, it is time for the barbell.',
    ],
  ],
  glutes_06: [
    [
      'Zet het bankje stevig tegen een muur en ga ervoor zitten, met de rand onder je schouderbladen. Rol de stang over je benen tot in de plooi van je heupen, met een dik schuimkussen eromheen. Houd hem aan beide kanten vast.',
      'Set the bench firmly against a wall and sit in front of it, the edge below your shoulder blades. Roll the bar over your legs into the crease of your hips, with a thick pad around it. Hold it on both sides.',
    ],
    [
      'Trek je voeten bij tot ze plat staan, iets breder dan je heupen. Kin licht naar je borst, ribben laag, en span je buik aan voordat de stang van de vloer komt.',
      'Draw your feet in until they are flat, slightly wider than your hips. Chin a little towards your chest, ribs down, and brace your stomach before the bar leaves the floor.',
    ],
    [
      'Druk de stang omhoog terwijl je uitademt, tot je heupen gestrekt zijn en je onderbenen rechtop staan. Houd hem één tel vast met je billen hard aangespannen.',
      'Press the bar up as you breathe out until your hips are straight and your shins upright. Hold it for one count with your glutes squeezed hard.',
    ],
    [
      'Laat de stang in twee tot drie tellen zakken en adem in. Stop vlak voor de schijven de vloer raken, of leg hem neer als je opnieuw wilt aanspannen.',
      'Lower the bar over two to three counts, breathing in. Stop just before the plates reach the floor, or set it down if you want to brace afresh.',
    ],
    [
      'Let op: kom je alleen nog boven door je rug hol te trekken, dan tilt je onderrug de stang. Haal er schijven af. Leer de beweging met de lege stang en ga met 5 kg tegelijk omhoog. Rol hem na de set eerst van je benen.',
      'Watch out: if you only reach the top by arching, your lower back is lifting the bar. Take plates off. Learn the lift with the empty bar and go up 5 kg at a time. After the set, roll it off your legs before you get up.',
    ],
  ],
  glutes_07: [
    [
      'Ga op je rug liggen met je armen naast je en je knieën gebogen. Zet één voet midden onder je, dus iets dichter bij je middenlijn dan normaal. Til je andere voet op.',
      'Lie on your back with your arms beside you and knees bent. Place one foot under the middle of your body, so slightly nearer your centre line than usual. Lift the other foot.',
    ],
    [
      'Strek het vrije been tot je bovenbenen naast elkaar liggen, of trek die knie naar je borst als dat prettiger is. Breng beide heupbotten op gelijke hoogte en span je buik aan.',
      'Straighten the free leg until your thighs are side by side, or pull that knee to your chest if you prefer. Bring both hip bones level and tighten your stomach.',
    ],
    [
      'Adem uit en duw je met één hiel omhoog, in twee tellen. Houd je bekken vlak, alsof er een glas water op staat, en knijp twee tellen.',
      'Breathe out and push up from one heel over two counts. Keep your pelvis as flat as if a glass of water stood on it, and squeeze for two.',
    ],
    [
      'Adem in en zak in drie tellen. Maak je herhalingen met dit been af voordat je van voet wisselt; begin met de kant die het meest wiebelt.',
      'Breathe in and lower over three counts. Finish your repetitions on this leg before you change feet; start with the side that wobbles more.',
    ],
    [
      'Let op: de heup van je vrije been zakt vaak weg, waardoor je met een gedraaide rug tilt. Til minder hoog tot hij gelijk blijft. Lukken er geen 8 per kant, doe dan eerst de B-stance glute bridge.',
      'Watch out: the hip of your free leg often drops, so that you lift with a twisted back. Go less high until it stays level. If you cannot do 8 per side, do the B-stance glute bridge first.',
    ],
  ],
  glutes_08: [
    [
      'Ga op je rug liggen met gebogen knieën. Zet één voet plat, dicht bij je billen, en schuif de andere een halve onderbeenlengte naar voren, op zijn hiel. De voet dichtbij doet straks het werk.',
      'Lie on your back with bent knees. Place one foot flat, close to your buttocks, and slide the other half a shin length forward, resting on its heel. The near foot will be doing the work.',
    ],
    [
      'Leg driekwart van je gewicht op de voet dichtbij; de verste hiel helpt alleen met je evenwicht. Kantel je onderrug licht naar de mat.',
      'Put three quarters of your weight on the near foot; the far heel only helps you balance. Tilt your lower back gently towards the mat.',
    ],
    [
      'Druk je met de voet dichtbij omhoog en adem uit. Span bovenin de bil aan die kant twee tellen aan; je mag gerust even voelen of hij hard is.',
      'Press up from the near foot and breathe out. At the top, tighten the buttock on that side for two counts; feel free to poke it and check that it is firm.',
    ],
    [
      'Zak in drie tellen en adem in, zonder de druk naar je andere voet te verplaatsen. Na al je herhalingen wissel je van stand en doet de andere bil evenveel.',
      'Lower over three counts, breathing in, without shifting the pressure to your other foot. After all your repetitions, switch the stance and give the other side the same number.',
    ],
    [
      'Let op: het verste been gaat stiekem meeduwen als het zwaar wordt. Til de tenen van die voet hoog op, of leg alleen de punt van je hiel neer. Haal je er 15 per kant, dan ben je klaar voor de versie op één been.',
      'Watch out: the far leg quietly starts pushing when things get tough. Pull up the toes of that foot, or rest only the tip of your heel. At 15 per side you are ready for the single-leg version.',
    ],
  ],
  glutes_09: [
    [
      'Ga op je rug liggen, zet je voetzolen tegen elkaar en laat je knieën naar buiten vallen, als een kikker. Trek je hielen zo dicht naar je billen als prettig is. Steun op je onderarmen of leg je armen naast je.',
      'Lie on your back, put the soles of your feet together and let your knees fall outwards like a frog. Bring your heels as close to your buttocks as is comfortable. Rest on your forearms or lay your arms beside you.',
    ],
    [
      'Druk de buitenranden van je voeten in de vloer en je zolen tegen elkaar. Trek je kin een beetje in en breng je onderrug naar de mat, nog voor je omhooggaat.',
      'Press the outer edges of your feet into the floor and your soles against each other. Tuck your chin a little and bring your lower back to the mat before you go up.',
    ],
    [
      'Adem uit en pomp je heupen in één tel omhoog. De weg is kort; stop zodra je billen hard zijn en houd dat één tel vast.',
      'Breathe out and pump your hips up in one count. The path is short; stop as soon as your glutes are hard and hold that for one count.',
    ],
    [
      'Adem in en laat je heupen in twee tellen zakken tot ze de mat bijna raken. Je knieën blijven even ver open.',
      'Breathe in and lower your hips over two counts until they almost touch the mat. Your knees stay equally wide.',
    ],
    [
      'Let op: knijpt het voor in je heupen of trekt het in je liezen, forceer je knieën dan niet naar de vloer. Zet je voeten iets verder weg. Voelen 15 herhalingen licht, houd de laatste dan tien tellen boven vast.',
      'Watch out: if the front of your hips pinches or your groin pulls, do not force your knees to the floor. Move your feet a little further away. If 15 repetitions feel light, hold the last one at the top for ten counts.',
    ],
  ],
  glutes_10: [
    [
      'Trek een lusband tot net boven je knieën en ga op je rug liggen. Zet je voeten plat op heupbreedte, dicht genoeg bij je billen om je hielen bijna te kunnen aanraken.',
      'Pull a loop band up to just above your knees and lie on your back. Place your feet flat and hip-width apart, close enough that you can almost touch your heels.',
    ],
    [
      'Duw je knieën naar buiten tot ze recht boven je voeten staan en de band strak is. Dat is de stand voor de hele set. Span ook je buik licht aan.',
      'Push your knees out until they are right above your feet and the band is taut. That is their place for the whole set. Tighten your stomach lightly as well.',
    ],
    [
      'Til je heupen in twee tellen op terwijl je uitademt. Geef bovenin twee tellen extra druk tegen de band, zodat ook de zijkant van je billen meewerkt.',
      'Lift your hips over two counts as you breathe out. At the top, press a little harder against the band for two counts so that the sides of your glutes join in.',
    ],
    [
      'Adem in en zak in drie tellen. De band wil je knieën nu naar elkaar trekken; laat dat niet gebeuren.',
      'Breathe in and lower over three counts. The band now tries to pull your knees together; do not let it.',
    ],
    [
      'Let op: duw je te ver naar buiten, dan kantel je op de zijkant van je voeten. Je grote teen blijft op de vloer. Kies een band waarmee dat 15 keer lukt en neem daarna een stuggere. Controleer hem op scheurtjes.',
      'Watch out: if you push out too far, you roll onto the sides of your feet. Your big toe stays on the floor. Choose a band that lets you do that 15 times, then take a stiffer one. Check it for small tears.',
    ],
  ],
  glutes_11: [
    [
      'Doe de enkelband om en maak hem vast aan de lage pulley. Ga met je gezicht naar het apparaat staan, een armlengte ervandaan, en houd je eraan vast. Buig je standbeen licht, leun iets naar voren en zet je andere voet zo neer dat de kabel net strak staat.',
      "Put on the ankle strap and clip it to the low pulley. Face the machine at arm's length and hold on to it. Bend your standing leg slightly, lean forward a little and place your other foot where the cable is just taut.",
    ],
    [
      'Adem uit en breng je been in twee tellen recht naar achteren, tot je bil helemaal aanspant. Dat is meestal al als je voet op kuithoogte is.',
      'Breathe out and take your leg straight back over two counts until your glute is fully tight. That is usually when your foot is only at calf height.',
    ],
    [
      'Adem in en laat de kabel je been in drie tellen terugbrengen. Stop naast je standbeen, voordat de gewichten elkaar raken.',
      'Breathe in and let the cable bring your leg back over three counts. Stop beside your standing leg, before the weights touch.',
    ],
    [
      'Let op: wie hoger wil, buigt vanzelf voorover en trekt de onderrug hol. Leg je vrije hand op je buik: die blijft op zijn plek terwijl alleen je heup strekt.',
      'Watch out: if you try to go higher, you automatically bow forward and arch your lower back. Put your free hand on your stomach: it stays where it is while only your hip extends.',
    ],
    [
      'Doe eerst alle herhalingen met je zwakste been en zet daarna de enkelband om. Begin licht en noteer wat je instelt. Zwaarder mag bij 15 herhalingen met een tel stilstand achter.',
      'Do all repetitions with your weaker leg first, then move the strap across. Begin light and log what you set. Go heavier at 15 repetitions with a one-count pause at the back.',
    ],
  ],
  glutes_12: [
    [
      'Steun op handen en knieën, met je handen onder je schouders en je knieën onder je heupen. Leg een mat of handdoek onder je knieën. Houd je nek lang en kijk naar de vloer.',
      'Get on your hands and knees, hands under your shoulders and knees under your hips. Put a mat or towel under your knees. Keep your neck long and look at the floor.',
    ],
    [
      'Houd één knie in een rechte hoek en duw die voetzool in twee tellen naar het plafond terwijl je uitademt. Stop als je bovenbeen gelijk ligt met je rug.',
      'Keep one knee at a right angle and push the sole of that foot towards the ceiling over two counts, breathing out. Stop when your thigh is level with your back.',
    ],
    [
      'Adem in en breng je knie in drie tellen terug naast de andere. Laat hem vlak boven de mat zweven, dan blijft je bil aan het werk.',
      'Breathe in and bring your knee back beside the other one over three counts. Let it hover just above the mat, so that your glute stays at work.',
    ],
    [
      'Let op: een trap met vaart eindigt bijna altijd in een holle onderrug. Zet je buik schrap en beweeg alsof je een dienblad op je voetzool omhoogbrengt.',
      'Watch out: a fast kick nearly always ends in an arched lower back. Brace your stomach and move as though you were raising a tray on the sole of your foot.',
    ],
    [
      'Maak de set met één been af en doe dan het andere. Houden je polsen het niet vol, steun dan op je onderarmen. Kom je makkelijk aan 15, houd dan de eindstand drie tellen vast of leg een band om je bovenbenen.',
      'Finish the set with one leg, then do the other. If your wrists complain, rest on your forearms. When 15 come easily, hold the end position for three counts or put a band around your thighs.',
    ],
  ],
  glutes_13: [
    [
      'Trek een lusband tot vlak boven je knieën en kom op handen en knieën. Je knieën staan onder je heupen, zo ver uit elkaar dat de band net niet verschuift. Duw de vloer weg met je handen.',
      'Pull a loop band up to just above your knees and get on your hands and knees. Your knees are under your hips, just far enough apart to keep the band from slipping. Push the floor away with your hands.',
    ],
    [
      'Adem uit en til één gebogen been in twee tellen naar achteren en omhoog, tegen de band in. Je stopt waar de band je been tegenhoudt of waar je bovenbeen in lijn met je romp is.',
      'Breathe out and lift one bent leg back and up against the band over two counts. Stop where the band halts you or where your thigh is in line with your trunk.',
    ],
    [
      'Rem de band in drie tellen af tot je knieën weer naast elkaar zijn en adem in. Laat hem je been niet terugschieten.',
      'Take three counts to resist the band until your knees are side by side again, breathing in. Do not let it snap your leg back.',
    ],
    [
      'Let op: de band trekt ook aan de knie waarop je steunt. Schuift die mee of draait je bekken open, dan is de band te stug. Druk je steunknie in de mat en houd beide heupen naar de vloer gericht.',
      'Watch out: the band also pulls on the knee you are kneeling on. If that one slides or your pelvis turns open, the band is too stiff. Press your supporting knee into the mat and keep both hips facing the floor.',
    ],
    [
      'Alle herhalingen links, dan rechts, of andersom als rechts zwakker is. Een lichte band geeft hier al veel tegendruk; noteer 0 kg en de kleur in je notities. Neem de volgende als je er 15 haalt en bovenin telkens één tel kunt wachten.',
      'All repetitions on the left, then the right, or the other way round if the right is weaker. Even a light band resists a lot here; log 0 kg, with its colour in your notes. Take the next one when you get 15 with a one-count hold at the top.',
    ],
  ],
  glutes_14: [
    [
      'Kom op handen en knieën, met je knieën op heupbreedte onder je heupen. Verplaats je gewicht vast een beetje naar je ene knie zonder met je romp naar die kant te hangen.',
      'Get on your hands and knees, knees hip-width apart under your hips. Shift a little weight onto one knee in advance without letting your trunk hang to that side.',
    ],
    [
      'Adem uit en til je andere knie in twee tellen opzij, gebogen zoals hij is. Zie het als een deur die opengaat; je voet en knie komen even hoog.',
      'Breathe out and lift your other knee out to the side over two counts, bent as it is. Think of a door swinging open; foot and knee rise to the same height.',
    ],
    [
      'Adem in en sluit de deur in drie tellen. Tik de mat aan en begin de volgende zonder eerst uit te rusten.',
      'Breathe in and close the door over three counts. Tap the mat and begin the next one without resting first.',
    ],
    [
      'Let op: je romp leunt graag weg om je knie hoger te krijgen. Houd allebei je ellebogen gestrekt en je navel boven het midden van de mat. Halverwege is voor de meeste heupen hoog genoeg.',
      'Watch out: your trunk likes to lean away to get the knee higher. Keep both elbows straight and your navel over the middle of the mat. Halfway up is high enough for most hips.',
    ],
    [
      'Doe 8 tot 15 herhalingen per kant zonder tussendoor te wisselen. De zijkant van je steunende heup wordt ook moe, dus gun je heupen even rust voor je van kant verandert. Zwaarder: drie tellen stil bovenin.',
      'Do 8 to 15 repetitions per side without alternating. The side of your supporting hip tires as well, so give your hips a short rest before you switch. To make it harder, hold still for three counts at the top.',
    ],
  ],
  glutes_15: [
    [
      'Ga op je zij liggen met je onderste knie gebogen voor je stabiliteit. Strek je bovenste been in het verlengde van je romp, met die voet een paar centimeter achter je. Leg je hoofd op je arm en zet je andere hand voor je op de vloer.',
      'Lie on your side with your bottom knee bent for stability. Stretch your top leg in line with your trunk, that foot a few centimetres behind you. Rest your head on your arm and put your other hand on the floor in front.',
    ],
    [
      'Til je bovenste been in twee tellen op en adem uit. Laat je hiel de weg wijzen en je tenen naar voren; 30 tot 40 cm hoogte is genoeg.',
      'Lift your top leg over two counts as you breathe out. Let your heel lead with your toes pointing forward; a height of 30 to 40 cm will do.',
    ],
    [
      'Laat je been in drie tellen zakken en adem in. Stop vlak boven de vloer en ga vandaar weer omhoog.',
      'Lower your leg over three counts, breathing in. Stop just above the floor and go back up from there.',
    ],
    [
      'Let op: draait je knie naar het plafond en komt je been naar voren, dan doet je heupbuiger het werk. Rol je bovenste heup iets naar voren en denk aan je hiel langs een muur achter je.',
      'Watch out: if your knee turns to the ceiling and your leg drifts forward, your hip flexor does the work. Roll your top hip slightly forward and imagine your heel brushing a wall behind you.',
    ],
    [
      'Draai je na de laatste herhaling om voor de andere kant. Je voelt het hoog opzij in je bil; voel je het niet, maak de beweging dan kleiner. Haal je er 15, teken dan bovenin vijf kleine cirkels met je hiel voordat je zakt.',
      'Turn over after the last repetition for the other side. You should feel it high on the side of your hip; if not, make the movement smaller. At 15, draw five small circles with your heel at the top before you lower.',
    ],
  ],
  glutes_16: [
    [
      'Ga op je zij liggen met je heupen en knieën gebogen en je hielen in lijn met je zitbotten. Leg je hoofd op je onderste arm. Stapel je heupen recht boven elkaar en zet je vrije hand voor je borst op de vloer.',
      'Lie on your side with hips and knees bent and your heels in line with your sitting bones. Rest your head on your lower arm. Stack your hips and put your free hand on the floor in front of your chest.',
    ],
    [
      'Houd je hielen tegen elkaar en open je bovenste knie in twee tellen, als een schelp. Adem uit en stop zodra je bekken wil meerollen.',
      'Keep your heels together and open your top knee like a shell over two counts. Breathe out and stop the moment your pelvis wants to roll along.',
    ],
    [
      'Adem in en sluit in drie tellen. Laat je knie niet dichtvallen; juist dit langzame stuk maakt de oefening zwaar.',
      'Breathe in and close over three counts. Do not let your knee fall shut; this slow part is exactly what makes the exercise hard.',
    ],
    [
      'Let op: wijst je bovenste heup op het eind naar het plafond, dan heb je je rug gedraaid en niet je heup. Ga met je rug tegen een muur liggen, dan merk je het direct.',
      'Watch out: if your top hip ends up facing the ceiling, you have turned your back rather than your hip. Lie with your back against a wall and you will notice straight away.',
    ],
    [
      'Werk één zij af en draai je dan om. Voel je niets in je bil, leg dan je vingers vlak achter je heupbot en zoek de hoek in je heupen waarbij het daar hard wordt. Bij 15 per kant is een lusband de volgende stap.',
      'Finish one side, then roll over. If you feel nothing in your glute, put your fingers just behind your hip bone and find the hip angle that makes it firm there. At 15 per side, a loop band is the next step.',
    ],
  ],
  glutes_17: [
    [
      'Trek een lusband tot vlak boven je knieën en ga op je zij liggen. Buig je heupen een beetje en je knieën tot een rechte hoek, met je hielen op elkaar. De band ligt plat en staat net strak.',
      'Pull a loop band to just above your knees and lie on your side. Bend your hips a little and your knees to a right angle, heels together. The band lies flat and is only just taut.',
    ],
    [
      'Adem uit en druk je bovenste knie in twee tellen omhoog tegen de band. Een kleine opening van een handbreedte of twee is genoeg; houd die één tel vast.',
      'Breathe out and press your top knee up against the band over two counts. A small gap of a hand or two is plenty; hold it for one count.',
    ],
    [
      'Adem in en geef de band in drie tot vier tellen zijn zin. Houd onderin nog een beetje spanning over.',
      'Breathe in and give in to the band over three to four counts. Keep some tension in it at the bottom.',
    ],
    [
      'Let op: duw je met je voeten tegen elkaar om de band open te krijgen, dan helpen je bovenbenen mee en verkrampen ze. Laat je voeten ontspannen op elkaar liggen en neem een lichtere band als dat niet lukt.',
      'Watch out: if you shove your feet together to get the band open, your thighs help and cramp up. Let your feet rest loosely on each other, and take a lighter band if you cannot.',
    ],
    [
      'Doe beide kanten na elkaar, te beginnen met de kant die het minst ver opengaat. Begin met de dunste band en noteer 0 kg. Rolt hij op, neem dan een brede stoffen band. Haal je 15 keer dezelfde opening, kies dan een stuggere.',
      'Do both sides in a row, beginning with the one that opens less. Start with the thinnest band and log 0 kg. If it rolls up, take a wide fabric one. When you reach the same gap 15 times, choose a stiffer band.',
    ],
  ],
  glutes_18: [
    [
      'Sta met je zij naar de lage pulley en doe de enkelband om je buitenste been, dat het verst van het apparaat is. De kabel loopt voor je standbeen langs. Houd het apparaat vast en stap opzij tot de kabel strak staat.',
      'Stand side-on to the low pulley with the strap around your outer ankle, the one furthest from the machine. The cable runs in front of your standing leg. Hold on to the machine and step sideways until the cable is taut.',
    ],
    [
      'Adem uit en breng je buitenste been in twee tellen opzij, van het apparaat af. Je tenen blijven naar voren wijzen; 30 graden is al ver.',
      'Breathe out and take your outer leg away from the machine over two counts. Your toes keep pointing forward; 30 degrees is already far.',
    ],
    [
      'Adem in en laat je been in drie tellen terugkomen tot vlak naast je standbeen. Zet het pas neer als de set klaar is of je evenwicht het vraagt.',
      'Breathe in and let your leg return over three counts until it is right beside your standing leg. Put it down only when the set is over or your balance asks for it.',
    ],
    [
      'Let op: hang je met je romp naar het apparaat, dan lijkt je been hoger te komen zonder dat je heup meer doet. Maak je lang en houd je riem waterpas. Lukt dat niet, verlaag dan het gewicht.',
      'Watch out: if your trunk hangs towards the machine, your leg seems to go higher without your hip doing more. Stand tall and keep your belt level. If you cannot, lower the weight.',
    ],
    [
      'Draai je na alle herhalingen om en doe de enkelband om je andere been. Begin met het lichtste blokje en noteer dat. Je standbeen werkt hard mee, dus rust even voordat je van kant wisselt.',
      'After all repetitions, turn round and put the strap on your other leg. Begin with the lightest plate and log that. Your standing leg works hard too, so rest briefly before changing sides.',
    ],
  ],
  glutes_19: [
    [
      'Doe een lusband om je benen, net boven je knieën, en houd een paar meter naast je vrij. Zet je voeten op heupbreedte, buig je knieën een beetje en breng je heupen iets naar achteren. Je tenen wijzen vooruit.',
      'Put a loop band around your legs just above your knees and keep a few metres clear beside you. Place your feet hip-width apart, bend your knees slightly and bring your hips back a little. Your toes point forward.',
    ],
    [
      'Adem uit en stap ongeveer een voetlengte opzij met de voet aan de kant waar je heen gaat. Duw je af met je andere been en blijf even laag.',
      'Breathe out and step sideways with the foot on the side you are heading for, about a foot length. Push off with your other leg and stay equally low.',
    ],
    [
      'Adem in en haal je andere voet langzaam bij tot je weer op heupbreedte staat. Zo blijft de band de hele tijd gespannen.',
      'Breathe in and slowly bring the other foot along until you are hip-width apart again. That way the band stays tight the whole time.',
    ],
    [
      'Let op: sleep je de achterste voet of wieg je met je schouders, dan doen je heupen minder dan het lijkt. Maak je stap kleiner en til elke voet echt op. Je knieën blijven boven je voeten, ook bij het bijhalen.',
      'Watch out: if you drag the trailing foot or sway your shoulders, your hips do less than it seems. Take a smaller step and really lift each foot. Your knees stay over your feet, also when you close the gap.',
    ],
    [
      'Zet 8 tot 15 stappen naar rechts en dan evenveel naar links; noteer het aantal voor één richting en 0 kg. Meer uitdaging krijg je door de band naar je enkels te schuiven, of met een stuggere band.',
      'Take 8 to 15 steps to the right, then as many to the left; log the number for one direction, and 0 kg. For more of a challenge, slide the band down to your ankles or use a stiffer one.',
    ],
  ],
  glutes_20: [
    [
      'Trek een lusband tot net boven je knieën en zet je voeten iets breder dan je heupen, zodat hij strak staat. Zak een stukje door je knieën, met je borst vooruit. Zorg voor een paar meter vrije ruimte voor je.',
      'Pull a loop band to just above your knees and place your feet slightly wider than your hips so that it is taut. Bend your knees a little, chest facing forward. Make sure there are a few clear metres in front of you.',
    ],
    [
      'Stap met één voet schuin naar voren en naar buiten, en doe dan hetzelfde met de andere. Adem uit bij de ene stap en in bij de volgende. Je voeten blijven wijd, alsof er een sloot tussen ligt.',
      'Step diagonally forward and out with one foot, then do the same with the other. Breathe out on one step and in on the next. Your feet stay wide, as if there were a ditch between them.',
    ],
    [
      'Loop op dezelfde manier terug, schuin naar achteren, en adem rustig door. Zet eerst je tenen neer en dan je hiel.',
      'Walk back the same way, diagonally backwards, and keep breathing steadily. Put your toes down first, then your heel.',
    ],
    [
      'Let op: bij elke stap komt je gewicht op één been en wil de band die knie naar binnen trekken. Duw hem actief naar buiten. Worden je passen smaller, dan is de set voorbij.',
      'Watch out: with each step your weight lands on one leg and the band tries to pull that knee in. Actively push it out. When your steps get narrower, the set is over.',
    ],
    [
      'Eén stap links plus één stap rechts telt als één herhaling; verdeel ze over heen en terug. Noteer 0 kg. Is 15 niet lastig meer, zak dan dieper door je knieën of pak een stuggere band.',
      'One step left plus one step right counts as one repetition; split them between there and back. Log 0 kg. When 15 are no longer tricky, bend your knees more or take a stiffer band.',
    ],
  ],
  glutes_21: [
    [
      'Hang het touw aan de lage pulley, ga er met je rug naartoe staan en pak het tussen je benen door vast. Loop een paar passen naar voren tot de kabel strak staat. Zet je voeten iets breder dan je heupen, met je knieën licht gebogen.',
      'Attach the rope to the low pulley, stand with your back to it and take hold between your legs. Walk a few steps forward until the cable is taut. Place your feet slightly wider than your hips, knees softly bent.',
    ],
    [
      'Adem in en laat je heupen in drie tellen naar achteren trekken, met een lange rug. Je handen gaan tussen je benen door tot je rek in je hamstrings voelt.',
      'Breathe in and let your hips be drawn back over three counts, keeping a long back. Your hands pass between your legs until you feel a stretch in your hamstrings.',
    ],
    [
      'Adem uit en duw je heupen naar voren tot je rechtop staat, met je billen hard. Je armen zijn alleen een ketting tussen je schouders en het touw.',
      'Breathe out and push your hips forward until you stand upright with your glutes hard. Your arms are just a chain between your shoulders and the rope.',
    ],
    [
      'Let op: trek je het touw met je armen omhoog, dan wordt het een rare front raise en doen je billen weinig. Houd je handen laag bij je kruis. Word je achteruit getrokken, leun dan een fractie naar voren of neem minder gewicht.',
      'Watch out: if you pull the rope up with your arms, it turns into an odd front raise and your glutes do little. Keep your hands low. If you are being dragged back, lean forward a fraction or use less weight.',
    ],
    [
      'Begin licht en noteer wat je op de kabel instelt. Zo leer je vanuit je heupen buigen zonder iets zwaars op te tillen. Raak je uit balans voordat je billen moe zijn, dan ben je eroverheen gegroeid en past een deadlift beter.',
      'Begin light and log what you set on the cable. It teaches you to bend from the hips without picking up anything heavy. When balance gives out before your glutes do, you have outgrown it and a deadlift makes more sense.',
    ],
  ],
  glutes_22: [
    [
      'Zet één dumbbell rechtop op de vloer en ga er met wijde voeten boven staan, je tenen 30 tot 45 graden naar buiten. De dumbbell staat precies tussen je enkels.',
      'Stand one dumbbell upright on the floor and straddle it with your feet wide and your toes turned out 30 to 45 degrees. The dumbbell is exactly between your ankles.',
    ],
    [
      'Duw je heupen naar achteren, buig je knieën richting je tenen en pak de bovenste kop met beide handen vast. Houd je rug lang en je armen gestrekt, en span je buik aan.',
      'Push your hips back, bend your knees towards your toes and take the top end with both hands. Keep your back long and your arms straight, and brace your stomach.',
    ],
    [
      'Adem uit en duw de vloer weg tot je rechtop staat. Je knieën en heupen zijn op hetzelfde moment gestrekt; knijp dan je billen aan.',
      'Breathe out and push the floor away until you are standing upright. Knees and hips straighten at the same moment; then squeeze your glutes.',
    ],
    [
      'Adem in en laat de dumbbell in drie tellen recht tussen je voeten zakken. Tik de vloer aan, span opnieuw aan en ga weer omhoog.',
      'Breathe in and lower the dumbbell straight down between your feet over three counts. Tap the floor, brace again and go back up.',
    ],
    [
      'Let op: vallen je knieën naar binnen, dan staan je voeten te wijd of is het gewicht te zwaar. Kom je er alleen met een ronde rug bij, zet de dumbbell dan op een verhoging. Noteer het gewicht van die ene dumbbell.',
      'Watch out: if your knees cave in, your feet are too wide or the weight is too heavy. If you have to round your back to reach it, stand the dumbbell on a raised surface. Log the weight of that single dumbbell.',
    ],
  ],
  glutes_23: [
    [
      'Zet de kettlebell op de vloer tussen je voeten, met het handvat in lijn met je enkels. Sta op heup- tot schouderbreedte, met je tenen iets naar buiten.',
      'Put the kettlebell on the floor between your feet with the handle in line with your ankles. Stand with your feet hip- to shoulder-width apart, toes slightly out.',
    ],
    [
      'Schuif je heupen naar achteren en buig je knieën zo ver als nodig is om het handvat met twee handen te pakken. Knijp erin, houd je bovenarmen tegen je zij en maak je rug lang.',
      'Slide your hips back and bend your knees just enough to take the handle with both hands. Grip it hard, tuck your upper arms to your sides and make your back long.',
    ],
    [
      'Adem uit en sta op alsof je je voeten door de vloer wilt duwen. De kettlebell hangt bovenin stil tegen je bovenbenen, met je billen aangespannen.',
      'Breathe out and stand up as if you were pushing your feet through the floor. At the top the kettlebell hangs still against your thighs and your glutes are tight.',
    ],
    [
      'Adem in, breng eerst je heupen naar achteren en zet de kettlebell in drie tellen terug op dezelfde plek.',
      'Breathe in, send your hips back first and return the kettlebell to the same spot over three counts.',
    ],
    [
      'Let op: staat hij te ver naar voren, dan moet je rug hem naar je toe hijsen. Schuif hem terug tussen je enkels. Begin licht, noteer dat gewicht en kies de volgende kettlebell als je er 15 keer rustig mee opstaat.',
      'Watch out: if it stands too far forward, your back has to haul it in. Move it back between your ankles. Start light, log that weight and choose the next kettlebell when you can stand up calmly with it 15 times.',
    ],
  ],
  glutes_24: [
    [
      'Ga op één been staan met je knie licht gebogen. Houd de dumbbell in de hand aan de kant van je standbeen en raak met je andere hand zo nodig een muur aan. Steun nog even met de tenen van je vrije voet.',
      'Stand on one leg with that knee slightly bent. Hold the dumbbell in the hand on the side of your standing leg and touch a wall with the other hand if you need to. Keep the toes of your free foot on the floor for now.',
    ],
    [
      'Adem in en kantel in drie tellen vanuit je heup naar voren, terwijl je vrije been naar achteren gaat. Je hoofd en hiel bewegen als een wip. Stop als je rug niet verder kan zonder rond te worden.',
      'Breathe in and tip forward from your hip over three counts as your free leg goes back. Head and heel move like a seesaw. Stop when your back can go no further without rounding.',
    ],
    [
      'Adem uit, duw je standvoet in de vloer en breng je heup naar voren tot je rechtop bent. Tik met je vrije voet de vloer aan als je wankelt.',
      'Breathe out, press your standing foot into the floor and bring your hip forward until you are upright. Tap your free foot down if you wobble.',
    ],
    [
      'Let op: draait de heup van je vrije been open, dan sta je scheef en verlies je je evenwicht. Laat de tenen van die voet naar de vloer wijzen, niet opzij. Dan komt je bekken vanzelf recht.',
      'Watch out: if the hip of your free leg rolls open, you end up crooked and lose your balance. Let the toes of that foot point at the floor, not sideways. Your pelvis will then square up by itself.',
    ],
    [
      'Begin met je minst stabiele been, eerst zonder gewicht en dan met een lichte. Geef de dumbbell voor je andere kant door aan je andere hand. Je noteert het gewicht van die dumbbell; steun aan een muur is geen smokkelen.',
      'Start with your less steady leg, first without weight and then with a light one. Pass the dumbbell to your other hand for the second side. Log what that dumbbell weighs; using a wall for support is not cheating.',
    ],
  ],
  glutes_25: [
    [
      'Kom op handen en knieën. Strek één been naar achteren en laat de tenen daarvan op de vloer rusten. Houd je schouders boven je handen en je onderrug vlak.',
      'Get on your hands and knees. Stretch one leg out behind you with its toes resting on the floor. Keep your shoulders over your hands and your lower back flat.',
    ],
    [
      'Adem uit en til het gestrekte been in twee tellen op tot heuphoogte. Maak je been lang, alsof je met je hiel een muur achter je wilt wegduwen.',
      'Breathe out and lift the straight leg to hip height over two counts. Make it long, as if your heel were pushing away a wall behind you.',
    ],
    [
      'Adem in en laat het in drie tellen zakken tot je tenen de vloer aantikken. Je knie buigt onderweg niet.',
      'Breathe in and lower it over three counts until your toes tap the floor. Your knee does not bend on the way.',
    ],
    [
      'Let op: een gestrekt been is een lange hefboom en trekt je onderrug gauw hol. Span je buik aan vóór je voet loskomt. Voel je je rug toch, buig dan je knie en doe de donkey kick.',
      'Watch out: a straight leg is a long lever and soon pulls your lower back into an arch. Tighten your stomach before your foot leaves the floor. If you still feel your back, bend your knee and do the donkey kick.',
    ],
    [
      'Houd hetzelfde been aan het werk tot je aantal vol is en ga dan naar de andere kant. Na 15 herhalingen blijf je de laatste keer tien tellen boven. Lukt dat aan beide kanten even goed, doe dan een licht enkelgewicht om.',
      'Keep the same leg working until you have your number, then go to the other side. After 15 repetitions, stay up for ten counts on the last one. When both sides manage that equally well, strap on a light ankle weight.',
    ],
  ],
};
