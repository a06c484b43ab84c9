/*
 * Holds the written coaching for a set of back exercises as one constant table, with no logic of
 * its own. Each exercise key leads to an ordered list of steps, and each step is a pair with the
 * Dutch text first and the English text second. A reader of the table therefore goes from key to
 * step position to language position, and nothing but position tells the two languages apart. The
 * steps follow one course: setting up, the two halves of the movement, a mistake to watch for,
 * then advice on load, progress or logging. The import is type-only, so it leaves no runtime
 * dependency behind.
 */
import type { ExerciseSteps } from './types';

/**
 * Order carries meaning at both inner levels: back.back_03[1][1] is the English text of the second
 * step, the pull to the lower belly with its two-count hold. Change both halves of a pair
 * together, since counts and limits are written out in each; back_17 gives 8 and 12 repetitions in
 * both. Step four opens with "Let op:" or "Watch out:" inside the string itself. Logging advice
 * differs by equipment: one dumbbell for a pair, bar plus plates for barbell rows, 0 kg for
 * unloaded pull-ups. Some texts lean on other exercises, as back_13 starts from the overhand row
 * weight, so rewording one can affect another.
 */
export const back: ExerciseSteps = {
  back_01: [
    [
      'Haak een greep voor twee handen aan de lage pulley; heb je alleen een enkele greep, leg dan je handen over elkaar. Ga op de vloer zitten met je voeten tegen het apparaat en je knieën licht gebogen. Schuif naar achteren tot de kabel strak staat als je armen gestrekt zijn.',
      'Clip a two-handed grip to the low pulley; if you only have a single handle, place one hand over the other. Sit on the floor with your feet against the machine and your knees slightly bent. Slide back until the cable is taut with your arms straight.',
    ],
    [
      'Adem uit en trek de greep in één tot twee tellen naar je navel. Je ellebogen gaan vlak langs je ribben naar achteren en je schouderbladen schuiven naar elkaar toe.',
      'Breathe out and pull the handle to your navel over one to two counts. Your elbows pass close to your ribs and your shoulder blades slide together.',
    ],
    [
      'Adem in en strek je armen in drie tellen. Laat je schouderbladen aan het eind een stukje naar voren glijden, maar blijf zelf rechtop zitten.',
      'Breathe in and straighten your arms over three counts. Let your shoulder blades glide forward a little at the end while you stay sitting tall.',
    ],
    [
      'Let op: schommel je heen en weer als een roeier, dan tilt je onderrug het gewicht. Zet er een paar blokjes af tot alleen je armen en schouderbladen bewegen.',
      'Watch out: if you rock back and forth like a rower, your lower back is lifting the weight. Take a few plates off the stack until only your arms and shoulder blades move.',
    ],
    [
      'Noteer het gewicht dat je op het apparaat instelt en doe er een blokje bij als je 15 keer je navel haalt. Zak je onderuit omdat je hamstrings trekken, ga dan op een opgevouwen mat zitten of buig je knieën meer.',
      'Log the weight you set on the machine, and add one plate when you can reach your navel 15 times. If tight hamstrings make you slump, sit on a folded mat or bend your knees more.',
    ],
  ],
  back_02: [
    [
      'Ga op de vloer voor de lage pulley zitten, met beide voeten tegen het apparaat en je knieën wat gebogen. Pak de greep met één hand, met je handpalm naar binnen, en leg je andere hand op je bovenbeen. Schuif naar achteren tot de kabel aan je gestrekte arm trekt.',
      'Sit on the floor facing the low pulley with both feet against the machine and your knees slightly bent. Hold the handle in one hand, palm facing in, and rest the other hand on your thigh. Slide back until the cable pulls on your straight arm.',
    ],
    [
      'Trek je elleboog in twee tellen langs je zij naar achteren terwijl je uitademt. Je hand eindigt naast je onderste ribben; je borstbeen blijft naar de pulley wijzen.',
      'Draw your elbow back past your side over two counts as you breathe out. Your hand finishes beside your lowest ribs; your breastbone keeps pointing at the pulley.',
    ],
    [
      'Laat de kabel je arm in drie tellen weer strekken en adem in. Je schouderblad mag meekomen, je romp niet.',
      'Let the cable straighten your arm again over three counts as you breathe in. Your shoulder blade may go with it, your trunk may not.',
    ],
    [
      'Let op: met één arm draai je ongemerkt mee om de greep dichterbij te krijgen. Controleer of je schouders even ver van het apparaat blijven en neem anders minder gewicht.',
      'Watch out: with one arm it is easy to twist without noticing, just to get the handle closer. Check that both shoulders stay equally far from the machine; if not, use less weight.',
    ],
    [
      'Begin met je zwakkere arm en laat die het aantal herhalingen bepalen voor de andere. Neem ongeveer de helft van wat je met twee handen trekt en noteer het ingestelde gewicht, niet dat van beide kanten samen.',
      'Start with your weaker arm and let it set the number of repetitions for the other. Use about half of what you row with both hands, and log the weight on the stack, not both sides added up.',
    ],
  ],
  back_03: [
    [
      'Ga zitten als bij de gewone lage cable row: op de vloer, voeten tegen het apparaat, knieën los en een greep voor twee handen aan de lage pulley. Maak je lang en strek je armen, zodat het gewicht net vrij hangt.',
      'Sit as for the ordinary seated cable row: on the floor, feet against the machine, knees soft and a two-handed grip on the low pulley. Sit tall and straighten your arms so that the weight just hangs free.',
    ],
    [
      'Adem uit en trek de greep naar je onderbuik. Houd hem daar twee volle tellen stil, met je schouderbladen naar elkaar toe en je borst open.',
      'Breathe out and pull the handle to your lower belly. Hold it still there for two full counts, shoulder blades together and chest open.',
    ],
    [
      'Adem in en geef pas na die twee tellen mee. Neem drie tellen om je armen te strekken, zonder dat de gewichten op elkaar tikken.',
      'Breathe in and give way only after those two counts. Take three more to straighten your arms, without letting the weights clink together.',
    ],
    [
      'Let op: zakt de greep tijdens de pauze van je buik weg, dan is het gewicht te zwaar. Je houdt hem dan vast met je armen, terwijl juist je middenrug moet leren vasthouden.',
      'Watch out: if the handle drifts away from your belly during the pause, the weight is too heavy. Your arms are then doing the holding, when it is your middle back that should learn to.',
    ],
    [
      'Reken op een kwart minder gewicht dan zonder pauze. Lukken er 15 met een echte stilstand, maak de pauze dan eerst drie tellen en ga daarna pas omhoog in gewicht.',
      'Expect to use about a quarter less weight than without the pause. Once you get 15 with a true standstill, first stretch the pause to three counts and only then go heavier.',
    ],
  ],
  back_04: [
    [
      'Haak een stang aan de hoge pulley, of pak een enkele greep met beide handen. Kniel op een mat vlak voor de pulley en houd de stang iets breder dan je schouders, met je handpalmen naar voren. Heeft het apparaat een zitting, ga dan zitten en klem je bovenbenen onder de rollen.',
      'Clip a bar to the high pulley, or hold a single handle in both hands. Kneel on a mat just in front of the pulley and grip the bar slightly wider than your shoulders, palms forward. If the machine has a seat, sit down and lock your thighs under the pads.',
    ],
    [
      'Adem uit en trek je ellebogen omlaag naar je zij, tot de stang onder je kin bij je bovenborst is. Laat eerst je schouders zakken en buig dan pas je armen.',
      'Breathe out and pull your elbows down to your sides until the bar is below your chin, near your upper chest. Let your shoulders drop first, then bend your arms.',
    ],
    [
      'Adem in en laat de stang in drie tellen omhooggaan tot je armen gestrekt zijn. Je voelt dan rek langs je zij, maar je blijft stevig op je knieën of je zitting.',
      'Breathe in and let the bar rise over three counts until your arms are straight. You will feel a stretch down your sides but stay firmly on your knees or seat.',
    ],
    [
      'Let op: trek de stang nooit achter je hoofd. Je schouders komen dan in een kwetsbare stand en je nek moet naar voren om plaats te maken. Voor je gezicht langs werkt je rug minstens zo hard.',
      'Watch out: never pull the bar behind your head. It puts your shoulders in a vulnerable position and forces your neck forward to make room. In front of your face, your back works at least as hard.',
    ],
    [
      'Kies een gewicht waarbij de stang ook bij de laatste herhaling onder je kin komt. Trekt de kabel je van je knieën, dan ben je toe aan een zitting met dijrollen of aan optrekken met een band. Noteer het ingestelde gewicht.',
      'Choose a weight that still lets the bar come below your chin on the last repetition. If the cable lifts you off your knees, you are ready for a seat with thigh pads or for band-assisted pull-ups. Log the weight on the stack.',
    ],
  ],
  back_05: [
    [
      'Hang een enkele greep aan de hoge pulley en kniel er recht onder, een klein stukje naar achteren. Pak de greep met één hand en strek die arm boven je hoofd, met je handpalm naar voren. Je andere hand rust op je heup.',
      'Attach a single handle to the high pulley and kneel just behind the point below it. Hold the handle in one hand and stretch that arm overhead with your palm facing forward. Rest your other hand on your hip.',
    ],
    [
      'Adem uit en breng je elleboog in twee tellen naar je broekzak. Je hand draait onderweg vanzelf een kwartslag en eindigt naast je schouder.',
      'Breathe out and bring your elbow towards your trouser pocket over two counts. Your hand turns a quarter of the way round by itself and ends beside your shoulder.',
    ],
    [
      'Adem in en laat je arm in drie tellen weer lang worden. Reik bovenin nog een paar centimeter extra door vanuit je schouderblad.',
      'Breathe in and let your arm grow long again over three counts. At the top, reach a few centimetres further from your shoulder blade.',
    ],
    [
      'Let op: buig je opzij naar de werkende kant, dan lijkt de elleboog lager te komen terwijl je rug minder doet. Houd je ribben aan beide kanten even lang.',
      'Watch out: bending towards the working side makes the elbow look lower while your back does less. Keep your ribs equally long on both sides.',
    ],
    [
      'Werk één arm helemaal af en ga dan naar de andere, met hetzelfde gewicht en evenveel herhalingen. Begin onder de helft van je gewone pulldown. Te zwaar merk je doordat je schouder naar je oor schiet zodra je begint.',
      'Finish one arm completely, then do the other with the same weight and number of repetitions. Start below half of your ordinary pulldown. If your shoulder jumps to your ear as you begin, it is too heavy.',
    ],
  ],
  back_06: [
    [
      'Maak het touw vast aan de hoge pulley en kniel ervoor. Pak de uiteinden net boven de knoppen, met je handpalmen naar elkaar toe. Strek je armen en leun vanuit je heupen een klein beetje achterover, zodat het touw vrij langs je gezicht komt.',
      'Fasten the rope to the high pulley and kneel in front of it. Hold the ends just above the knobs with your palms facing each other. Straighten your arms and lean back very slightly from your hips so that the rope clears your face.',
    ],
    [
      'Trek je vuisten in twee tellen naar de voorkant van je schouders en adem uit. Laat de touwuiteinden onderweg uit elkaar gaan, zodat je ellebogen langs je ribben omlaag kunnen.',
      'Pull your fists to the front of your shoulders over two counts, breathing out. Let the rope ends spread on the way so that your elbows can travel down beside your ribs.',
    ],
    [
      'Adem in en volg het touw in drie tellen terug omhoog, tot je armen weer gestrekt zijn. De lichte helling van je romp verandert niet.',
      'Breathe in and follow the rope back up over three counts until your arms are straight. The slight lean of your trunk does not change.',
    ],
    [
      'Let op: knijp niet zo hard dat je polsen naar binnen krullen, want dan geven je onderarmen het eerder op dan je rug. Laat de knoppen tegen de zijkant van je handen steunen.',
      'Watch out: do not grip so hard that your wrists curl in, or your forearms will give up before your back. Let the knobs rest against the edge of your hands.',
    ],
    [
      'Deze greep is vaak prettig als een brede stang aan je schouders trekt, en je biceps helpen flink mee. Noteer het ingestelde gewicht. Haal je 15 keer je schouders, doe er dan het kleinste blokje bij.',
      'This grip often feels better if a wide bar bothers your shoulders, and your biceps help a good deal. Log the weight on the stack. Once your fists reach your shoulders 15 times, add the smallest step available.',
    ],
  ],
  back_07: [
    [
      'Ga op een grote pas van de hoge pulley staan en pak een rechte stang, of een enkele greep met twee handen. Duw je heupen iets naar achteren en buig licht voorover. Houd je armen vrijwel gestrekt voor je, met je handen op ooghoogte.',
      'Stand a long step away from the high pulley and hold a straight bar, or a single handle in both hands. Push your hips back a little and lean forward slightly. Keep your arms almost straight in front of you, hands at eye level.',
    ],
    [
      'Adem uit en duw de greep in een boog omlaag tot bij je bovenbenen. Denk aan je oksels die dichtgaan; je ellebogen buigen niet verder.',
      'Breathe out and sweep the handle down in an arc to your thighs. Think of closing your armpits; your elbows do not bend any further.',
    ],
    [
      'Adem in en laat je handen in drie tellen terugkomen tot ooghoogte. Stop daar, voordat je schouders worden opgetrokken.',
      'Breathe in and let your hands return to eye level over three counts. Stop there, before your shoulders are pulled up.',
    ],
    [
      'Let op: buig en strek je je ellebogen onderweg, dan neemt je triceps het over en wordt het een pushdown. Neem minder gewicht en zet je armen vast alsof ze in het gips zitten.',
      'Watch out: if your elbows bend and straighten on the way down, your triceps take over and it becomes a pushdown. Use less weight and fix your arms as though they were in plaster.',
    ],
    [
      'Begin met ongeveer een derde van je lat pulldown: lange armen maken weinig gewicht zwaar. Voel je het vooral in je armen, ga dan eerst langzamer. Het getal op de gewichten is wat je noteert.',
      'Start with about a third of your lat pulldown: long arms make a small weight heavy. If you mostly feel it in your arms, slow down first. The number on the stack is what you log.',
    ],
  ],
  back_08: [
    [
      'Pak een enkele greep aan de hoge pulley en stap naar achteren tot je arm gestrekt voor je wijst, met je hand op ooghoogte. Zet je voeten op heupbreedte, buig iets vanuit je heupen en leg je vrije hand op je bovenbeen.',
      'Take a single handle on the high pulley and step back until your arm points straight ahead with your hand at eye level. Stand hip-width apart, lean in a little from the hips and rest your free hand on your thigh.',
    ],
    [
      'Adem uit en strijk je gestrekte arm in twee tellen omlaag tot naast je bovenbeen. Je handpalm wijst naar achteren en je schouder blijft ver van je oor.',
      'Breathe out and sweep your straight arm down over two counts until it is beside your thigh. Your palm faces back and your shoulder stays well away from your ear.',
    ],
    [
      'Laat je hand in drie tellen langs dezelfde boog stijgen terwijl je inademt. Houd je heupen recht voor de pulley als de kabel aan je trekt.',
      'Let your hand rise along the same arc over three counts as you breathe in. Keep your hips square to the pulley while the cable pulls at you.',
    ],
    [
      'Let op: aan het eind draait vaak de schouder naar voren en omlaag, zodat je hand nog wat verder komt. Stop naast je been en houd je borst breed; meer boog levert je rug niets op.',
      'Watch out: at the end the shoulder often rolls forward and down to gain the hand a little more travel. Stop beside your leg and keep your chest broad; a longer arc gains your back nothing.',
    ],
    [
      'Doe eerst alle herhalingen met de arm waarin je je rug het slechtst voelt werken, daarna evenveel met de andere. Voel met je vrije hand eens onder de oksel van je werkende arm: daar hoort de spier hard te worden. Begin met één of twee blokjes.',
      'First do every repetition with the arm where you feel your back least, then match it with the other. Try feeling below the armpit of the working arm with your free hand: the muscle there should go hard. Begin with one or two plates on the stack.',
    ],
  ],
  back_09: [
    [
      'Zet je linkerknie en linkerhand op het bankje, met je hand onder je schouder. Je rechtervoet staat ernaast op de vloer, iets naar buiten. Pak de dumbbell met rechts en laat hem recht onder je schouder hangen, met je rug zo vlak als een tafel.',
      'Place your left knee and left hand on the bench, hand under your shoulder. Your right foot is on the floor beside it, slightly out to the side. Take the dumbbell in your right hand and let it hang below your shoulder, your back as flat as a table.',
    ],
    [
      'Trek je elleboog in één tot twee tellen omhoog en naar je heup, en adem uit. De dumbbell eindigt naast je onderste ribben, niet bij je oksel.',
      'Pull your elbow up and towards your hip over one to two counts, breathing out. The dumbbell ends beside your lowest ribs, not at your armpit.',
    ],
    [
      'Adem in en laat de dumbbell in drie tellen zakken tot je arm lang is. Geef je schouderblad onderin wat ruimte om mee te zakken.',
      'Breathe in and lower the dumbbell over three counts until your arm is long. At the bottom, give your shoulder blade some room to sink with it.',
    ],
    [
      'Let op: draai je je borst open naar opzij, dan ruk je aan de dumbbell als aan het startkoord van een grasmaaier. Houd beide schouders even ver van het bankje en neem zo nodig een lichtere.',
      'Watch out: if your chest swings open to the side, you are yanking the dumbbell like the cord of a lawnmower. Keep both shoulders the same distance from the bench and take a lighter one if needed.',
    ],
    [
      'Wissel van kant als je alle herhalingen hebt gedaan; je knie en steunhand wisselen mee. Je rug is sterk, dus reken op een zwaardere dumbbell dan je met één arm omhoog kunt duwen. Noteer het gewicht van die ene dumbbell.',
      'Change sides once all repetitions are done, swapping your supporting knee and hand too. Your back is strong, so expect a heavier dumbbell than you can press overhead with one arm. Log the weight of that one dumbbell.',
    ],
  ],
  back_10: [
    [
      'Sta op heupbreedte met in elke hand een dumbbell. Buig je knieën licht en duw je heupen naar achteren tot je romp ruim halverwege voorover is. De dumbbells hangen onder je schouders, met je handpalmen naar elkaar toe.',
      'Stand hip-width apart with a dumbbell in each hand. Bend your knees slightly and push your hips back until your trunk is well over halfway down. The dumbbells hang below your shoulders, palms facing each other.',
    ],
    [
      'Adem uit en trek beide dumbbells naar de zijkant van je middel. Je ellebogen komen net boven je rug uit; houd ze daar één tel.',
      'Breathe out and row both dumbbells to the sides of your waist. Your elbows rise just above your back; hold them there for one count.',
    ],
    [
      'Adem in en laat ze in drie tellen terugzakken tot onder je schouders. Voel of je gewicht nog midden boven je voeten staat en niet op je tenen.',
      'Breathe in and lower them to below your shoulders over three counts. Feel that your weight is still over the middle of your feet, not on your toes.',
    ],
    [
      'Let op: bij vermoeidheid komt je romp elke herhaling wat hoger, tot je half rechtop staat te trekken. Kijk naar een vast punt op de vloer een meter voor je en stop als je die hoogte niet meer houdt.',
      'Watch out: as you tire, your trunk creeps up with every repetition until you are half upright. Fix your eyes on a spot on the floor a metre ahead and stop when you can no longer hold the angle.',
    ],
    [
      'Noteer één dumbbell. Wordt je onderrug eerder moe dan je bovenrug, doe deze oefening dan vroeg in je training of ga met je borst op een schuin bankje liggen. Kun je bovenin 15 keer stilhouden, neem dan een zwaarder paar.',
      'Log one dumbbell. If your lower back tires before your upper back, do this early in your session or lie chest-down on an incline bench instead. When you can pause at the top 15 times, take a heavier pair.',
    ],
  ],
  back_11: [
    [
      'Zet de rugleuning op 30 tot 45 graden en ga er met je borst tegenaan liggen, je kin net boven de rand. Je voeten staan achter je op de vloer. Laat in elke hand een dumbbell recht naar beneden hangen.',
      'Set the backrest to 30 to 45 degrees and lie with your chest against it, your chin just over the top edge. Your feet are on the floor behind you. Let a dumbbell hang straight down from each hand.',
    ],
    [
      'Adem uit en trek je ellebogen schuin naar buiten omhoog, halverwege je ribben en je schouders. Knijp je schouderbladen één tel naar elkaar toe.',
      'Breathe out and pull your elbows up and out at an angle, halfway between your ribs and shoulder height. Squeeze your shoulder blades together for one count.',
    ],
    [
      'Laat de dumbbells in drie tellen zakken en adem in. Onderin mogen je schouderbladen uit elkaar glijden om het bankje heen.',
      'Lower the dumbbells over three counts, breathing in. At the bottom, let your shoulder blades slide apart around the bench.',
    ],
    [
      'Let op: komt je borst los van de leuning, dan help je alsnog met je onderrug, en die wil je hier juist sparen. Blijf met je borstbeen tegen het kussen drukken.',
      'Watch out: if your chest leaves the pad, your lower back is helping after all, and sparing it is the whole point here. Keep your breastbone pressed into the cushion.',
    ],
    [
      'Neem een lichter paar dan bij voorovergebogen roeien, want smokkelen gaat hier niet. Raken de dumbbells de vloer, zet de leuning dan een stand steiler. Noteer wat één dumbbell weegt.',
      'Use a lighter pair than for bent-over rows, because you cannot cheat here. If the dumbbells touch the floor, set the backrest one notch steeper. Log what one dumbbell weighs.',
    ],
  ],
  back_12: [
    [
      'Ga met je voeten onder de stang staan, op heupbreedte. Pak hem bovenhands, iets breder dan je schouders, en kom met een rechte rug overeind. Buig je knieën licht en duw je heupen naar achteren tot je romp ongeveer 45 graden voorover is en de stang voor je knieën hangt.',
      'Stand with your feet under the bar, hip-width apart. Grip it overhand slightly wider than your shoulders and stand up with a straight back. Soften your knees and push your hips back until your trunk leans about 45 degrees and the bar hangs by your knees.',
    ],
    [
      'Trek de stang in één tot twee tellen naar je onderste ribben en adem uit. Laat hem dicht langs je bovenbenen gaan; hoe verder hij voor je hangt, hoe zwaarder je onderrug het heeft.',
      'Row the bar to your lowest ribs over one to two counts, breathing out. Keep it close to your thighs; the further it hangs in front, the harder your lower back has to work.',
    ],
    [
      'Adem in, zet je buik opnieuw vast en laat de stang in drie tellen zakken tot je armen gestrekt zijn.',
      'Breathe in, brace your stomach again and lower the bar over three counts until your arms are straight.',
    ],
    [
      'Let op: een rug die onderin bol trekt, draagt de hele stang op zijn tussenwervelschijven en banden. Strek je borst naar voren, kantel minder diep of leg gewicht af. Zet de stang neer als dat niet helpt.',
      'Watch out: if your back rounds at the bottom, its discs and ligaments carry the whole bar. Reach your chest forward, lean over less or take weight off. If that does not help, put the bar down.',
    ],
    [
      'Oefen de houding eerst met een lege stang en houd hem tien tellen stil zonder te roeien. Voelt dat stevig, voeg dan kleine schijven toe. Noteer stang en schijven samen en zet de schijven vast met klemmen.',
      'Practise the position with an empty bar first, holding it still for ten counts without rowing. When that feels solid, add small plates. Log the bar and plates together and secure them with collars.',
    ],
  ],
  back_13: [
    [
      'Pak de stang op schouderbreedte met je handpalmen naar voren en til hem met rechte rug van de vloer of uit een rek. Buig je knieën iets en kantel vanuit je heupen naar voren, wat minder diep dan bij een bovenhandse row. De stang hangt net boven je knieën.',
      'Grip the bar at shoulder width with your palms facing forward and lift it from the floor or a rack with a straight back. Bend your knees a little and tip forward from the hips, less far than for an overhand row. The bar hangs just above your knees.',
    ],
    [
      'Adem uit en trek de stang langs je bovenbenen omhoog naar je navel. Je ellebogen strijken langs je zij naar achteren.',
      'Breathe out and draw the bar up along your thighs to your navel. Your elbows brush past your sides on their way back.',
    ],
    [
      'Laat de stang in drie tellen langs dezelfde weg zakken terwijl je inademt. Strek je armen rustig en niet met een klap: in deze greep vangt je bicepspees die op.',
      'Lower the bar the same way over three counts as you breathe in. Straighten your arms gently rather than with a jolt: in this grip your biceps tendon would take it.',
    ],
    [
      'Let op: je biceps kunnen hier veel, dus het wordt snel een halve curl. Houd je polsen recht en stuur met je ellebogen. Doet de binnenkant van je polsen pijn, ga dan terug naar de bovenhandse greep.',
      'Watch out: your biceps can do a lot here, so it soon turns into half a curl. Keep your wrists straight and lead with your elbows. If the inside of your wrists hurts, go back to an overhand grip.',
    ],
    [
      'Begin met het gewicht van je bovenhandse row en kijk of je navel nog haalbaar is. Noteer de stang met schijven. Lukt 15 keer zonder dat je romp omhoogkomt, leg er dan aan elke kant een kleine schijf bij.',
      'Begin with the weight of your overhand row and see whether the bar still reaches your navel. Log the bar with its plates. After 15 without your trunk rising, add a small plate to each side.',
    ],
  ],
  back_14: [
    [
      'Leg de stang voor je op de vloer, met grote schijven of op een verhoging zodat hij op halve scheenbeenhoogte ligt. Zet je voeten eronder en pak hem bovenhands, ruim buiten je knieën. Duw je heupen naar achteren tot je rug bijna evenwijdig aan de vloer is.',
      'Rest the bar on the floor with large plates, or on blocks, so that it sits at mid-shin height. Stand with your feet under it and grip it overhand, well outside your knees. Push your hips back until your back is almost parallel to the floor.',
    ],
    [
      'Adem in en span je buik aan terwijl de stang nog ligt. Trek hem dan in één vlotte beweging naar de onderkant van je borst en adem bovenin uit; je rug blijft vlak.',
      'Breathe in and brace your stomach while the bar is still down. Then pull it to the bottom of your chest in one brisk movement and breathe out at the top; your back stays flat.',
    ],
    [
      'Breng de stang in één tot twee tellen terug naar de vloer. Laat hem helemaal tot rust komen, adem in en zet je rug opnieuw recht voor de volgende.',
      'Bring the bar back to the floor over one to two counts. Let it come to a complete rest, breathe in and set your back again before the next one.',
    ],
    [
      'Let op: veert de stang op van de vloer, dan sla je het zwaarste stuk over. Gaat je borst omhoog voordat de stang loskomt, dan is het te zwaar en trek je met je onderrug.',
      'Watch out: bouncing the bar off the floor skips the hardest part. If your chest rises before the bar leaves the ground, it is too heavy and your lower back is doing the pulling.',
    ],
    [
      'Leer eerst de gewone voorovergebogen row en begin hier met minder gewicht. Kun je je rug zo diep niet recht houden, leg de stang dan hoger. Noteer stang plus schijven en stop als de snelheid eruit is, ook als je nog verder kunt.',
      'Learn the ordinary bent-over row first and start lighter here. If you cannot keep your back straight this low, raise the bar. Log bar plus plates, and stop when the speed has gone even if you could continue.',
    ],
  ],
  back_15: [
    [
      'Schuif de stang in de landmine en leg schijven op het vrije uiteinde. Ga met je rug naar het scharnierpunt over de stang staan en haak een V-greep onder de stang, vlak achter de schijven. Buig je knieën, duw je heupen naar achteren en til de stang met rechte rug van de vloer.',
      'Slot the bar into the landmine and load the free end. Stand astride the bar with your back to the pivot and hook a V-handle under it, just behind the plates. Bend your knees, push your hips back and lift the bar off the floor with a straight back.',
    ],
    [
      'Adem uit en trek de greep naar je bovenbuik, met je ellebogen dicht langs je lichaam. Stop als de schijven bijna je borst raken.',
      'Breathe out and pull the handle to your upper belly, elbows close to your body. Stop when the plates almost touch your chest.',
    ],
    [
      'Adem in en laat de stang in drie tellen zakken tot je armen gestrekt zijn. De schijven blijven net van de vloer.',
      'Breathe in and lower the bar over three counts until your arms are straight. The plates stay just clear of the floor.',
    ],
    [
      'Let op: met grote schijven stoot je vroeg tegen je borst en wordt de weg kort. Gebruik liever een paar kleine. Kom niet rechter op staan om ruimte te maken, want dan zwaai je het gewicht op vanuit je onderrug.',
      'Watch out: large plates hit your chest early and cut the movement short. Use several small ones instead. Do not stand up taller to make room, or you will be heaving the weight up from your lower back.',
    ],
    [
      'Noteer stang en schijven samen, ook al draagt de landmine een deel. Zo kun je trainingen eerlijk vergelijken. Zonder V-greep pak je de stang met twee handen achter elkaar en wissel je elke set welke hand voor zit.',
      'Log the bar and plates together, even though the landmine carries part of it; that keeps your sessions comparable. Without a V-handle, grip the bar with one hand behind the other and swap the front hand each set.',
    ],
  ],
  back_16: [
    [
      'Ga in de lengte op het bankje liggen met je hoofd aan het uiteinde en je voeten plat op de vloer. Houd één dumbbell rechtop boven je borst, met beide handpalmen tegen de onderkant van de bovenste schijf en je duimen om de stang. Buig je ellebogen licht.',
      'Lie along the bench with your head at one end and your feet flat on the floor. Hold one dumbbell upright above your chest, both palms against the underside of the top plate and your thumbs around the bar. Bend your elbows slightly.',
    ],
    [
      'Adem in en breng de dumbbell in drie tellen met een boog achter je hoofd. Stop als je bovenarmen naast je oren zijn of zodra je ribben omhoog willen komen.',
      'Breathe in and take the dumbbell back over your head in an arc, over three counts. Stop when your upper arms are beside your ears, or as soon as your ribs want to lift.',
    ],
    [
      'Adem uit en trek je bovenarmen terug tot de dumbbell weer boven je borst staat. De buiging in je ellebogen blijft gelijk; alleen je schouders draaien.',
      'Breathe out and pull your upper arms back until the dumbbell is above your chest again. The bend in your elbows stays the same; only your shoulders turn.',
    ],
    [
      'Let op: de dumbbell gaat over je gezicht, dus controleer vooraf of een verstelbare goed vastzit en of je greep droog is. Maak je onderrug niet hol om dieper te komen; de rek hoort langs je oksels te zitten.',
      'Watch out: the dumbbell passes over your face, so check beforehand that an adjustable one is locked and your grip is dry. Do not arch your lower back to go deeper; the stretch belongs along your armpits.',
    ],
    [
      'Begin licht en noteer die ene dumbbell. Ga pas zwaarder als je achterin 15 keer rustig omkeert. Zet de dumbbell na de set op je borst en kom ermee overeind, of laat hem aannemen.',
      'Start light and log that single dumbbell. Go heavier only when you can turn round smoothly at the back 15 times. Afterwards, rest it on your chest and sit up with it, or have someone take it.',
    ],
  ],
  back_17: [
    [
      'Pak de optrekstang met je handpalmen van je af, iets breder dan je schouders; gebruik een opstapje als je er niet bij kunt. Hang met gestrekte armen, kruis je enkels en span je buik licht aan.',
      'Take hold of the pull-up bar with your palms facing away, slightly wider than your shoulders; use a step if you cannot reach it. Hang with straight arms, cross your ankles and brace your stomach lightly.',
    ],
    [
      'Adem uit, trek eerst je schouders omlaag en dan je ellebogen naar je ribben. Ga door tot je kin boven de stang is, zonder je nek te strekken om erbij te komen.',
      'Breathe out, draw your shoulders down first and then your elbows to your ribs. Keep going until your chin is over the bar, without craning your neck to get there.',
    ],
    [
      'Zak in drie tellen terug tot je armen helemaal gestrekt zijn en adem in. Rem ook het laatste stuk af, zodat je niet in je schouders valt.',
      'Lower over three counts until your arms are fully straight, breathing in. Control the last part too, so that you do not drop into your shoulders.',
    ],
    [
      'Let op: trappen of zwaaien levert een extra herhaling op maar geen sterkere rug, en je schouders vangen de ruk onderin op. Hang na elke herhaling een tel stil voordat je weer trekt.',
      'Watch out: kicking or swinging buys an extra repetition but not a stronger back, and your shoulders absorb the jerk at the bottom. Hang still for a count before pulling again.',
    ],
    [
      'Haal je er nog geen 8, verdeel ze dan over meer sets of gebruik een band. Vanaf 12 nette herhalingen kun je een schijf aan een gewichtsriem hangen. Noteer 0 kg zonder extra gewicht en anders alleen wat je eraan hangt.',
      'If you cannot do 8 yet, spread them over more sets or use a band. From 12 clean repetitions you can hang a plate from a weight belt. Log 0 kg without added weight, otherwise only what you hang on.',
    ],
  ],
  back_18: [
    [
      'Pak de optrekstang op schouderbreedte met je handpalmen naar je toe en je duimen om de stang. Stap van je opstapje en hang met gestrekte armen, je benen iets voor je lichaam en je billen aangespannen.',
      'Grip the pull-up bar at shoulder width with your palms towards you and your thumbs around it. Step off your box and hang with straight arms, legs slightly in front of your body and glutes tight.',
    ],
    [
      'Adem uit en trek je bovenborst naar de stang. Je ellebogen blijven voor je lichaam en komen omlaag tot naast je ribben.',
      'Breathe out and pull your upper chest towards the bar. Your elbows stay in front of you and come down beside your ribs.',
    ],
    [
      'Adem in en laat jezelf in drie tellen zakken tot je armen gestrekt zijn. Halve herhalingen boven de stang maken je armen moe, maar je rug mist dan het werk onderin.',
      'Breathe in and let yourself down over three counts until your arms are straight. Half repetitions near the bar tire your arms, while your back misses out on the work at the bottom.',
    ],
    [
      'Let op: krijg je pijn aan de binnenkant van je ellebogen, zet je handen dan iets dichter bij elkaar of wissel af met een greep waarbij je handpalmen naar elkaar wijzen. Train niet door die pijn heen; pezen herstellen traag.',
      'Watch out: if the inside of your elbows starts to hurt, move your hands slightly closer or alternate with a grip where your palms face each other. Do not train through that pain; tendons are slow to recover.',
    ],
    [
      'De meeste mensen doen hier een paar herhalingen meer dan bovenhands, omdat de biceps harder meetrekken. Nog geen één? Stap naar boven en zak in vijf tellen, vijf keer achter elkaar. Extra gewicht noteer je apart van je lichaamsgewicht.',
      'Most people manage a few more of these than overhand, as the biceps pull harder. Cannot do one yet? Step up to the top and lower over five counts, five times in a row. Log only the weight you add, not your body weight.',
    ],
  ],
  back_19: [
    [
      'Sla een lange, gesloten band over de optrekstang en haal hem door zichzelf, zodat hij vastzit. Pak de stang bovenhands, iets breder dan je schouders. Zet vanaf een opstapje één voet in de lus en leg je andere voet eroverheen.',
      'Loop a long closed band over the pull-up bar and pull it through itself so that it holds. Grip the bar overhand, slightly wider than your shoulders. From a step, put one foot in the loop and place your other foot over it.',
    ],
    [
      'Adem uit en trek je borst omhoog naar de stang, tot je kin erboven is. De band helpt vooral onderin; het laatste stuk doe je zelf.',
      'Breathe out and pull your chest up towards the bar until your chin is over it. The band helps mostly at the bottom; the last part is up to you.',
    ],
    [
      'Adem in en zak in drie tellen, zodat je de band langzaam uitrekt. Ga door tot je armen gestrekt zijn en begin dan opnieuw, zonder op te veren.',
      'Breathe in and lower over three counts, stretching the band slowly. Carry on until your arms are straight, then start again without bouncing.',
    ],
    [
      'Let op: schiet de band van je voet, dan komt hij met kracht omhoog naar je gezicht. Laat hem onder het midden van je schoen lopen, controleer hem op scheurtjes en stap eruit met je handen nog aan de stang.',
      'Watch out: if the band slips off your foot, it flies up towards your face. Run it under the middle of your shoe, check it for small tears and step out of it while your hands are still on the bar.',
    ],
    [
      'Kies een band waarmee je er 8 tot 10 haalt. Bij 15 neem je een dunnere; die helpt minder. Noteer 0 kg en schrijf de kleur van de band in je notities, want daaraan zie je dat je vooruitgaat.',
      'Choose a band that gets you 8 to 10. At 15, move to a thinner one, which helps less. Log 0 kg and write the colour of the band in your notes, because that is what shows your progress.',
    ],
  ],
  back_20: [
    [
      'Hang aan de optrekstang met je handpalmen van je af en je handen iets breder dan je schouders. Strek je ellebogen en laat je schouders naar je oren komen. Kun je niet lang hangen, laat dan je tenen op een opstapje steunen.',
      'Hang from the pull-up bar with your palms facing away and your hands slightly wider than your shoulders. Straighten your elbows and let your shoulders rise towards your ears. If you cannot hang for long, rest your toes on a step.',
    ],
    [
      'Adem uit en trek je schouderbladen omlaag, alsof je je nek langer maakt. Je lichaam stijgt maar een paar centimeter; houd dat twee tellen vast.',
      'Breathe out and draw your shoulder blades down as if making your neck longer. Your body rises only a few centimetres; hold it for two counts.',
    ],
    [
      'Adem in en laat je schouders in twee tellen weer omhoogkomen. Laat je niet in je gewrichten vallen, maar houd wat spanning rond je schouders.',
      'Breathe in and let your shoulders rise again over two counts. Do not drop into the joints; keep some tension around your shoulders.',
    ],
    [
      'Let op: buig je je ellebogen, dan nemen je armen het over en leert je onderste trapezius niets. Kijk een keer in de spiegel of laat je filmen: je armen blijven twee rechte lijnen.',
      'Watch out: if your elbows bend, your arms take over and your lower trapezius learns nothing. Check in a mirror or film yourself: your arms stay two straight lines.',
    ],
    [
      'Dit is de eerste helft van een goede pull-up en een fijne opwarming ervoor. Steun meer op je tenen om het lichter te maken. Haal je er 15, houd de hoge stand dan vijf tellen vast. Noteer 0 kg.',
      'This is the opening part of a good pull-up and a fine warm-up for it. Put more weight on your toes to make it easier. When you reach 15, hold the high position for five counts. Log 0 kg.',
    ],
  ],
  back_21: [
    [
      'Leg de stang op heuphoogte in het rack en controleer of hij diep in de steunen ligt. Ga eronder liggen met je borst onder de stang en pak hem bovenhands, iets breder dan je schouders. Strek je benen, steun op je hielen en til je heupen op.',
      'Set the bar at hip height in the rack and check that it sits deep in the hooks. Lie underneath with your chest below the bar and grip it overhand, slightly wider than your shoulders. Straighten your legs, rest on your heels and lift your hips.',
    ],
    [
      'Adem uit en trek je borst in twee tellen naar de stang. De stang komt uit bij de onderkant van je borst, niet bij je hals.',
      'Breathe out and pull your chest to the bar over two counts. The bar meets the bottom of your chest, not your throat.',
    ],
    [
      'Zak in drie tellen terug tot je armen gestrekt zijn en adem in. Je hele lichaam gaat als één plank omlaag.',
      'Lower over three counts until your arms are straight, breathing in. Your whole body goes down as one board.',
    ],
    [
      'Let op: knikken je heupen naar beneden, dan trek je alleen je bovenlijf omhoog en til je minder dan je denkt. Knijp je billen aan of buig je knieën en zet je voeten plat.',
      'Watch out: if your hips fold down, you pull up only your upper body and lift less than you think. Squeeze your glutes, or bend your knees and put your feet flat.',
    ],
    [
      'Met de stang een gat hoger sta je schuiner en wordt het lichter; lager wordt het zwaarder. Gaan er 15, zet dan je hielen op een verhoging. Je tilt je eigen gewicht, dus noteer 0 kg: de stang telt hier niet mee.',
      'One hole higher puts you at a steeper angle and makes it easier; lower makes it harder. After 15, raise your heels on a box. You are lifting yourself, so log 0 kg: the bar does not count here.',
    ],
  ],
  back_22: [
    [
      'Hang de suspension trainer boven je hoofd op en stel de banden zo af dat de grepen op heuphoogte hangen. Pak ze met je gezicht naar het ankerpunt, loop een paar stappen naar voren en leun met gestrekte armen achterover. Je handpalmen wijzen naar elkaar.',
      'Anchor the suspension trainer above head height and adjust the straps so that the handles hang at hip level. Hold them facing the anchor, walk forward a few steps and lean back with straight arms. Your palms face each other.',
    ],
    [
      'Trek jezelf in twee tellen omhoog tot je handen naast je ribben zijn en adem uit. Duw je borst tussen de grepen door en houd je nek lang.',
      'Pull yourself up over two counts until your hands are beside your ribs, breathing out. Push your chest through between the handles and keep your neck long.',
    ],
    [
      'Adem in en strek je armen in drie tellen, terwijl je recht als een plank achterover zakt. De banden blijven de hele tijd strak.',
      'Breathe in and straighten your arms over three counts, sinking back as straight as a board. The straps stay taut throughout.',
    ],
    [
      'Let op: vaak zwaaien de heupen eerst naar voren en volgen de armen pas daarna. Span je billen voor je begint en laat borst en heupen tegelijk aankomen. Draag schoenen met grip, anders glijd je onder het ankerpunt door.',
      'Watch out: often the hips swing forward first and the arms only follow. Tighten your glutes before you start and let chest and hips arrive together. Wear shoes with grip, or you will slide under the anchor.',
    ],
    [
      'Je voeten bepalen hoe zwaar het is: dichter bij het ankerpunt hang je schuiner en trek je meer. Begin bijna rechtop. Schuif een halve voetlengte naar voren zodra 15 herhalingen soepel gaan en noteer 0 kg.',
      'Your feet decide how hard this is: closer to the anchor you hang lower and pull more. Begin almost upright. Move forward half a foot length once 15 repetitions go smoothly, and log 0 kg.',
    ],
  ],
  back_23: [
    [
      'Ga op je buik op een mat liggen met je voorhoofd op een opgevouwen handdoek. Strek je armen schuin boven je hoofd, zodat je van bovenaf een Y vormt, en draai je duimen naar het plafond.',
      'Lie face down on a mat with your forehead on a folded towel. Stretch your arms diagonally overhead so that you form a Y seen from above, and turn your thumbs to the ceiling.',
    ],
    [
      'Adem uit, schuif je schouderbladen richting je achterzakken en til je armen in twee tellen een paar centimeter op. Houd ze boven twee tellen stil.',
      'Breathe out, slide your shoulder blades towards your back pockets and raise your arms a few centimetres over two counts. Hold them still at the top for two.',
    ],
    [
      'Adem in en laat je armen in drie tellen zakken tot je duimen of handen de mat weer voelen. Ontspan je nek voordat je opnieuw begint.',
      'Breathe in and lower your arms over three counts until your hands feel the mat again. Relax your neck before you start once more.',
    ],
    [
      'Let op: trek je je borst mee van de vloer, dan werkt je onderrug en niet de spier onder je schouderblad. Laat je ribben liggen. Schieten je schouders naar je oren, breng je armen dan iets wijder.',
      'Watch out: if your chest comes off the floor too, your lower back works instead of the muscle below your shoulder blade. Leave your ribs down. If your shoulders shoot up to your ears, take your arms a little wider.',
    ],
    [
      'Krijg je je armen niet los, ga dan met je borst op een schuin bankje liggen of til één arm tegelijk. Na 15 rustige herhalingen houd je boven vijf tellen vast. Neem daarna hooguit een halve kilo per hand; deze spier is klein.',
      'If your arms will not leave the floor, lie chest-down on an incline bench or lift one arm at a time. After 15 steady ones, hold the top for five counts. Then add at most half a kilo per hand; this muscle is small.',
    ],
  ],
  back_24: [
    [
      'Ga op je buik liggen met je voorhoofd op een handdoek. Buig je ellebogen en leg ze iets onder schouderhoogte naast je, met je handen naast je hoofd en je duimen omhoog. Van boven lijken je armen op een W.',
      'Lie on your stomach with your forehead on a towel. Bend your elbows and place them beside you just below shoulder height, hands by your head and thumbs up. From above, your arms look like a W.',
    ],
    [
      'Til je ellebogen en handen samen een paar centimeter van de vloer terwijl je uitademt. Trek je schouderbladen naar elkaar toe en iets omlaag, en wacht twee tellen.',
      'Lift your elbows and hands together a few centimetres off the floor as you breathe out. Draw your shoulder blades together and slightly down, and wait for two counts.',
    ],
    [
      'Laat je armen in drie tellen terugzakken en adem in. Je schouderbladen glijden weer uit elkaar voordat je de volgende begint.',
      'Let your arms sink back over three counts, breathing in. Your shoulder blades slide apart again before you begin the next one.',
    ],
    [
      'Let op: komen alleen je ellebogen omhoog en hangen je handen omlaag, dan draai je je schouders naar binnen. Denk aan je duimen die naar het plafond gaan en maak de beweging liever kleiner.',
      'Watch out: if only your elbows rise and your hands droop, you are rolling your shoulders inwards. Think of your thumbs moving to the ceiling, and make the movement smaller if you have to.',
    ],
    [
      'Handig als je veel achter een scherm zit: één set tussendoor vraagt alleen een stukje vloer. Zwaarder wordt het door boven vijf tellen te wachten, of door je armen vanuit de W langzaam naar een Y te strekken. Noteer 0 kg.',
      'Handy if you spend your days at a screen: one set in between takes only a patch of floor. Make it harder by waiting five counts at the top, or by slowly reaching from the W into a Y. Log 0 kg.',
    ],
  ],
  back_25: [
    [
      'Steun op handen en knieën, met je handen onder je schouders en je knieën onder je heupen. Houd je rug lang en recht, van je stuitje tot je kruin, en kijk naar de vloer tussen je handen.',
      'Support yourself on hands and knees, hands under your shoulders and knees under your hips. Keep your back long and straight, from tailbone to crown, and look at the floor between your hands.',
    ],
    [
      'Adem uit en strek in twee tellen je rechterarm naar voren en je linkerbeen naar achteren. Ga niet hoger dan je rug en houd drie tellen vast, met je hiel ver van je af.',
      'Breathe out and take two counts to reach your right arm forward and your left leg back. Go no higher than your back and hold for three, heel pushing far away from you.',
    ],
    [
      'Adem in en zet hand en knie in twee tellen zacht terug. Daarna zijn je linkerarm en rechterbeen aan de beurt.',
      'Breathe in and take two counts to set hand and knee down softly. Then it is the turn of your left arm and right leg.',
    ],
    [
      'Let op: je bekken kantelt graag open naar de kant van het gestrekte been. Stel je een kop thee voor op je onderrug; dreigt die te morsen, til je been dan minder hoog.',
      'Watch out: your pelvis likes to tip open towards the side of the raised leg. Imagine a cup of tea on your lower back; if it is about to spill, do not lift that leg as high.',
    ],
    [
      'Tel 8 tot 15 herhalingen per kant. Wankel je, strek dan alleen je been en laat beide handen staan. Zwaarder wordt het door tien tellen vast te houden of met je hand kleine vierkantjes in de lucht te tekenen.',
      'Count 8 to 15 repetitions per side. If you wobble, extend only your leg and leave both hands down. To make it harder, hold for ten counts or draw small squares in the air with your hand.',
    ],
  ],
};
