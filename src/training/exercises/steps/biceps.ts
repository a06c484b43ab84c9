/*
 * Holds the bilingual instruction text for a set of biceps exercises as one constant object, with
 * no logic and no state that changes here. Each key leads to an ordered list of steps, and each
 * step is a pair with the Dutch sentence first and the English one second. A reader of the data
 * therefore goes from exercise key to step position to language position, and nothing but position
 * tells the languages apart. The type import is erased when compiled, so it checks the shape of
 * the object without adding a runtime dependency.
 */
import type { ExerciseSteps } from './types';

/**
 * Each entry keeps five steps in a fixed order: starting position, lifting, lowering, a warning
 * opening with "Let op:" / "Watch out:", then load, logging and progression. For example,
 * biceps_10[2][1] is the English lowering step, and biceps_10[2][0] its Dutch twin; both say four
 * counts, so change numbers in both strings. Swapping a pair still leaves two strings but shows
 * the wrong language. What to log varies: one dumbbell's weight, bar plus plates, the machine's
 * setting, or 0 kg for bands. Some texts lean on other exercises, as biceps_14 starts from the
 * close-grip weight, and only the prose holds that link.
 */
export const biceps: ExerciseSteps = {
  biceps_01: [
    [
      'Sta op heupbreedte met in elke hand een dumbbell naast je bovenbenen. Draai je handpalmen naar voren en houd je ellebogen onder je schouders. Je knieën staan los, niet op slot.',
      'Stand hip-width apart with a dumbbell in each hand beside your thighs. Turn your palms forward and keep your elbows under your shoulders. Your knees are soft, not locked.',
    ],
    [
      'Adem uit en buig je ellebogen in twee tellen, tot de dumbbells vlak voor je schouders zijn. Je ellebogen blijven naast je ribben.',
      'Breathe out and bend your elbows over two counts until the dumbbells are just in front of your shoulders. Your elbows stay beside your ribs.',
    ],
    [
      'Adem in en laat ze in drie tellen zakken tot je armen helemaal gestrekt zijn. Dat onderste stuk is het moeilijkst; sla het niet over.',
      'Breathe in and lower them over three counts until your arms are completely straight. That bottom part is the hardest; do not skip it.',
    ],
    [
      'Let op: schuiven je ellebogen naar voren, dan tillen je schouders een deel van het gewicht. Ga met je rug tegen een muur staan, je ellebogen ook, en je merkt het meteen.',
      'Watch out: if your elbows slide forward, your shoulders lift part of the weight. Stand with your back and elbows against a wall and you will notice at once.',
    ],
    [
      'Noteer het gewicht van één dumbbell. Kies een paar waarmee de tiende herhaling moeite kost maar nog stil gaat. Bij 15 neem je het volgende paar en val je terug naar 10.',
      'Log the weight of one dumbbell. Choose a pair that makes the tenth repetition an effort but still a quiet one. At 15, take the next pair and drop back to 10.',
    ],
  ],
  biceps_02: [
    [
      'Pak één dumbbell en ga rechtop staan, voeten op heupbreedte. Laat hem naast je bovenbeen hangen met je handpalm naar je been. Je andere arm hangt ontspannen.',
      'Take one dumbbell and stand upright, feet hip-width apart. Let it hang beside your thigh with your palm facing your leg. Your other arm hangs relaxed.',
    ],
    [
      'Adem uit en buig je elleboog in twee tellen. Draai onderweg je handpalm naar boven, tot hij bovenin naar je schouder wijst.',
      'Breathe out and bend your elbow over two counts. On the way, turn your palm up until it faces your shoulder at the top.',
    ],
    [
      'Adem in, laat de dumbbell in drie tellen zakken en draai je hand weer terug. Geef hem voor je bovenbenen over en doe dezelfde herhaling met je andere arm.',
      'Breathe in, lower the dumbbell over three counts and turn your hand back. Pass it over in front of your thighs and do the same repetition with your other arm.',
    ],
    [
      'Let op: met gewicht aan één kant leun je al snel de andere kant op. Houd je schouders even hoog en je riem waterpas; lukt dat niet, dan is de dumbbell te zwaar.',
      'Watch out: with weight on one side you soon lean to the other. Keep your shoulders level and your belt horizontal; if you cannot, the dumbbell is too heavy.',
    ],
    [
      'Links en rechts samen is één herhaling van de 10 tot 15. Heb je twee gelijke dumbbells, houd er dan in elke hand een en buig om en om; noteer ook dan het gewicht van één.',
      'Left and right together make one of your 10 to 15 repetitions. If you have two equal dumbbells, hold one in each hand and alternate; log the weight of one then as well.',
    ],
  ],
  biceps_03: [
    [
      'Ga op het uiteinde van het bankje zitten met je voeten plat en je rug lang. Laat in elke hand een dumbbell naast het bankje hangen, met je handpalmen naar voren en je armen vrij van de zitting.',
      'Sit at the end of the bench with your feet flat and your back long. Let a dumbbell hang from each hand beside the bench, palms forward and arms clear of the seat.',
    ],
    [
      'Buig beide ellebogen in twee tellen en adem uit. Stop vlak voor je schouders, zolang je onderarmen nog niet helemaal rechtop staan; anders rust het gewicht op je botten.',
      'Bend both elbows over two counts, breathing out. Stop just short of your shoulders, before your forearms are fully upright; otherwise the weight rests on your bones.',
    ],
    [
      'Laat de dumbbells in drie tellen teruggaan tot ze naast het bankje hangen en adem in. Blijf rechtop; zak niet met het gewicht mee in je onderrug.',
      'Let the dumbbells return over three counts until they hang beside the bench, breathing in. Stay upright; do not sink into your lower back with the weight.',
    ],
    [
      'Let op: zittend kun je niet met je heupen helpen, dus gaat het smokkelen via je schouders. Trek je ze op, laat ze dan eerst zakken en maak de set af met een lichter paar.',
      'Watch out: sitting down you cannot help with your hips, so the cheating moves to your shoulders. If you shrug, let them drop first and finish the set with a lighter pair.',
    ],
    [
      'Begin met een kilo minder per hand dan staand. Stoten de dumbbells tegen het bankje, schuif dan verder naar de rand. Noteer één dumbbell en ga omhoog als 15 lukt zonder achterover te leunen.',
      'Start with a kilo less per hand than standing. If the dumbbells knock against the bench, move further to the edge. Log one dumbbell and go up when you get 15 without leaning back.',
    ],
  ],
  biceps_04: [
    [
      'Zet de rugleuning op 50 tot 60 graden en ga met je hoofd, schouders en billen tegen het bankje zitten. Laat je armen met de dumbbells recht naar beneden hangen, zodat je ellebogen achter je romp komen. Je handpalmen wijzen naar voren.',
      'Set the backrest to 50 to 60 degrees and sit with your head, shoulders and hips against the bench. Let your arms hang straight down with the dumbbells, so that your elbows are behind your trunk. Your palms face forward.',
    ],
    [
      'Adem uit en buig je ellebogen in twee tot drie tellen. Je bovenarmen blijven loodrecht hangen; alleen je onderarmen komen naar je toe.',
      'Breathe out and bend your elbows over two to three counts. Your upper arms stay hanging straight down; only your forearms come towards you.',
    ],
    [
      'Adem in en neem drie tellen om weer te strekken. Onderin voel je rek aan de voorkant van je bovenarm: daar is deze oefening voor, dus stop niet halverwege.',
      'Breathe in and take three counts to straighten again. At the bottom you feel a stretch along the front of your upper arm: that is what this exercise is for, so do not stop halfway.',
    ],
    [
      'Let op: trekt het voor in je schouder in plaats van in je bovenarm, zet de leuning dan rechter. Laat de dumbbells onderin nooit vallen; je lange bicepspees staat daar al op spanning.',
      'Watch out: if it pulls at the front of your shoulder rather than in your upper arm, set the backrest more upright. Never let the dumbbells drop at the bottom; your long biceps tendon is already taut there.',
    ],
    [
      'Neem twee maten lichter dan bij de staande curl, want hier mist elke hulp. Noteer één dumbbell. Gaan er 15 goed, zet de leuning dan een stand vlakker of pak een iets zwaarder paar, maar niet allebei tegelijk.',
      'Go two sizes lighter than for standing curls, because there is nothing to help you here. Log one dumbbell. When 15 go well, set the bench one notch flatter or take a slightly heavier pair, but not both at once.',
    ],
  ],
  biceps_05: [
    [
      'Houd in elke hand een dumbbell naast je bovenbenen, met je handpalmen naar elkaar toe en je duimen naar voren. Sta op heupbreedte en laat je schouders zakken.',
      'Hold a dumbbell in each hand beside your thighs with your palms facing each other and your thumbs forward. Stand hip-width apart and let your shoulders drop.',
    ],
    [
      'Adem uit en breng je duimen in twee tellen naar de voorkant van je schouders. Je handen draaien niet; de dumbbells blijven rechtop staan, als twee hamers.',
      'Breathe out and bring your thumbs to the front of your shoulders over two counts. Your hands do not turn; the dumbbells stay upright like two hammers.',
    ],
    [
      'Adem in en laat je onderarmen in drie tellen zakken tot je armen lang naast je hangen.',
      'Breathe in and lower your forearms over three counts until your arms hang long beside you.',
    ],
    [
      'Let op: laat de kop van de dumbbell bovenin niet achterover op je schouder kantelen, want dan rust je elke herhaling uit. Stop een vuistbreedte ervoor.',
      "Watch out: do not let the head of the dumbbell tip back onto your shoulder at the top, or you will rest every repetition. Stop a fist's width in front of it.",
    ],
    [
      'In deze stand helpen de spieren onder je biceps en langs je onderarm mee, dus vaak kun je een maat zwaarder dan met je handpalmen omhoog. Noteer het gewicht van één dumbbell en begin met 10 herhalingen.',
      'In this position the muscles beneath your biceps and along your forearm join in, so you can often go a size heavier than with palms up. Log the weight of one dumbbell and begin with 10 repetitions.',
    ],
  ],
  biceps_06: [
    [
      'Houd één dumbbell naast je bovenbeen, handpalm naar je been en duim naar voren. Zet je voeten iets uit elkaar en leg je vrije hand op je buik, zodat je voelt of je romp stil blijft.',
      'Hold one dumbbell beside your thigh, palm towards your leg and thumb forward. Stand with your feet slightly apart and rest your free hand on your stomach to feel whether your trunk stays still.',
    ],
    [
      'Adem uit en buig je elleboog in twee tellen, met je duim naar je schouder. Je pols blijft in het verlengde van je onderarm.',
      'Breathe out and bend your elbow over two counts, bringing your thumb to your shoulder. Your wrist stays in line with your forearm.',
    ],
    [
      'Laat de dumbbell in drie tellen zakken en adem in. Pas als je arm weer recht hangt, neemt je andere hand hem over voor de volgende.',
      'Lower the dumbbell over three counts as you breathe in. Only when your arm hangs straight again does your other hand take over for the next one.',
    ],
    [
      'Let op: begin je een herhaling met een duwtje van je heup of been, dan heeft je arm het zwaarste stuk niet gedaan. Sta een tel stil met een gestrekte arm voordat je buigt.',
      'Watch out: if you start a repetition with a nudge from your hip or leg, your arm has skipped the hardest part. Stand still for a count with a straight arm before you bend it.',
    ],
    [
      'Tel pas een herhaling als beide armen zijn geweest. Vind je het overgeven storend, doe dan eerst alles met je zwakkere arm en daarna evenveel met de andere. Twee gelijke dumbbells om en om gebruiken kan ook; noteer er één.',
      'Count a repetition only after both arms have had their turn. If passing the dumbbell bothers you, do the whole set with your weaker arm first and then match it. Alternating two equal dumbbells works too; log one.',
    ],
  ],
  biceps_07: [
    [
      'Sta rechtop met één dumbbell naast je bovenbeen, je handpalm naar je lichaam. Laat de dumbbell vlak voor je dij hangen, zodat er ruimte is om schuin voor je langs te gaan.',
      'Stand upright with one dumbbell by your thigh, palm towards your body. Let it hang just in front of your leg so that it has room to travel diagonally across you.',
    ],
    [
      'Adem uit en breng de dumbbell in twee tellen schuin voor je romp langs, naar je andere schouder. Je handpalm blijft naar je lichaam wijzen en je elleboog dicht bij je zij.',
      'Breathe out and take two counts to bring the dumbbell diagonally across your trunk towards your other shoulder. Your palm keeps facing your body and your elbow stays close to your side.',
    ],
    [
      'Adem in en volg dezelfde schuine lijn in drie tellen terug naar je bovenbeen.',
      'Breathe in and follow the same diagonal line back to your thigh over three counts.',
    ],
    [
      'Let op: draai je borst niet naar de dumbbell toe om de weg korter te maken. Komt je elleboog ver voor je buik, dan til je vanuit je schouder; houd hem naast je ribben.',
      'Watch out: do not turn your chest towards the dumbbell to shorten its path. If your elbow swings well in front of your stomach, you are lifting from the shoulder; keep it beside your ribs.',
    ],
    [
      'Maak 10 tot 15 herhalingen met één arm af en geef de dumbbell dan aan de andere. Je hammer curl is een goede maat voor het begingewicht. Stoot hij tegen je borst, neem dan een kortere dumbbell of stop iets eerder.',
      'Complete 10 to 15 repetitions with one arm, then hand the dumbbell to the other. Your hammer curl is a good guide to the starting weight. If it bumps your chest, use a shorter dumbbell or stop slightly sooner.',
    ],
  ],
  biceps_08: [
    [
      'Ga op het bankje zitten met je voeten ruim uit elkaar en buig vanuit je heupen voorover. Zet de achterkant van je bovenarm tegen de binnenkant van je dij, net boven je knie. Laat de dumbbell hangen en steun met je andere hand op je andere been.',
      'Sit on the bench with your feet wide apart and lean forward from your hips. Place the back of your upper arm against your inner thigh, just above the knee. Let the dumbbell hang and rest your other hand on your other leg.',
    ],
    [
      'Adem uit en buig je elleboog in twee tellen, met je handpalm omhoog, tot de dumbbell voor je schouder is. Span je biceps bovenin één tel extra aan.',
      'Breathe out and bend your elbow over two counts, palm up, until the dumbbell is in front of your shoulder. Tighten your biceps extra hard for one count at the top.',
    ],
    [
      'Adem in en strek je arm in drie tellen, tot de dumbbell vlak boven de vloer hangt. Je bovenarm blijft tegen je been.',
      'Breathe in and straighten your arm over three counts until the dumbbell hangs just above the floor. Your upper arm stays against your leg.',
    ],
    [
      'Let op: duw je elleboog niet met je been omhoog en leun niet achterover als het zwaar wordt. Je dij is alleen een steun, zodat je bovenarm nergens heen kan.',
      'Watch out: do not push your elbow up with your leg or lean back when it gets heavy. Your thigh is only a support that leaves your upper arm nowhere to go.',
    ],
    [
      'Doe eerst je zwakkere arm en maak daar geen herhaling minder of meer van met je sterke. Kies een lichte dumbbell en noteer die. Met 15 rustige herhalingen op zak is een halve tot hele kilo erbij genoeg.',
      'Do your weaker arm first and match that number exactly with the stronger one. Choose a light dumbbell and log it. With 15 steady repetitions in the bag, half a kilo to a kilo more is plenty.',
    ],
  ],
  biceps_09: [
    [
      'Zet het bankje op ongeveer 45 graden en ga er met je borst tegenaan liggen, je schouders net voorbij de bovenrand. Zet je tenen op de vloer. Laat in elke hand een dumbbell recht naar beneden hangen, met je handpalmen naar voren.',
      'Set the bench to about 45 degrees and lie with your chest against it, shoulders just past the top edge. Put your toes on the floor. Let a dumbbell hang straight down from each hand, palms facing forward.',
    ],
    [
      'Adem uit en krul de dumbbells in twee tellen naar je voorhoofd. Je bovenarmen blijven recht omlaag hangen, alsof ze aan touwtjes zitten.',
      'Breathe out and curl the dumbbells towards your forehead over two counts. Your upper arms stay hanging straight down, as if on strings.',
    ],
    [
      'Adem in en strek je armen in drie tellen, tot de dumbbells stil onder je schouders hangen.',
      'Breathe in and straighten your arms over three counts until the dumbbells hang still below your shoulders.',
    ],
    [
      'Let op: slingeren je ellebogen naar achteren en weer naar voren, dan doet de zwaai het werk van je biceps. Laat de dumbbells tussen twee herhalingen een tel stilhangen en neem een lichter paar als ze blijven slingeren.',
      'Watch out: if your elbows swing back and then forward, the swing is doing the work of your biceps. Let the dumbbells hang still for a count between repetitions, and take a lighter pair if they keep swaying.',
    ],
    [
      'Pak een duidelijk lichter paar dan bij staande curls en noteer er één. Drukt het bankje op je borst, leg er dan een handdoek tussen. Kun je bovenin 15 keer een tel wachten, dan mag het zwaarder.',
      'Take a clearly lighter pair than for standing curls and log one of them. If the bench presses on your chest, put a towel in between. When you can wait a count at the top 15 times, go heavier.',
    ],
  ],
  biceps_10: [
    [
      'Zet de rugleuning op ongeveer 50 graden en ga achter het bankje staan. Leg de achterkant van één bovenarm op het kussen, met je oksel tegen de bovenrand en je handpalm omhoog. Houd de leuning met je andere hand vast en buig je knieën tot je schouders recht zijn.',
      'Set the backrest to about 50 degrees and stand behind the bench. Lay the back of one upper arm on the pad, armpit against the top edge and palm up. Hold the backrest with your other hand and bend your knees until your shoulders are level.',
    ],
    [
      'Begin met een bijna gestrekte arm. Adem uit en buig je elleboog in twee tellen, tot je onderarm net niet rechtop staat.',
      'Begin with your arm almost straight. Breathe out and bend your elbow over two counts until your forearm is just short of upright.',
    ],
    [
      'Adem in en laat de dumbbell in vier tellen zakken. Rem vooral het laatste stuk en stop vlak voordat je elleboog helemaal op slot gaat.',
      'Breathe in and lower the dumbbell over four counts. Brake hardest on the last part, and stop just before your elbow locks out.',
    ],
    [
      'Let op: onderin hangt al het gewicht aan je biceps en de pees bij je elleboog, terwijl je bovenarm niet weg kan. Laat de dumbbell daar dus nooit doorvallen en begin geen herhaling met een ruk.',
      'Watch out: at the bottom all the weight hangs on your biceps and the tendon at your elbow, while your upper arm cannot give way. So never let the dumbbell drop through there, and never start with a jerk.',
    ],
    [
      'Werk je ene arm af, schuif een stukje op en doe je andere. Begin met ongeveer twee derde van de dumbbell die je bij staande curls gebruikt. Noteer dat ene gewicht en ga pas omhoog als je ook de vijftiende keer in vier tellen zakt.',
      'Finish one arm, move across and do the other. Start with about two thirds of the dumbbell you use for standing curls. Log that single weight, and go up only if you still take four counts to lower it on the fifteenth.',
    ],
  ],
  biceps_11: [
    [
      'Pak de stang onderhands op schouderbreedte en kom met een rechte rug overeind. Laat hem tegen je bovenbenen rusten, met gestrekte armen en je ellebogen naast je ribben.',
      'Grip the bar underhand at shoulder width and stand up with a straight back. Let it rest against your thighs with your arms straight and your elbows beside your ribs.',
    ],
    [
      'Adem uit en krul de stang in twee tellen met een boog naar je bovenborst. Span je billen aan, zodat je heupen niet naar voren schieten.',
      'Breathe out and curl the bar in an arc to your upper chest over two counts. Tighten your glutes so that your hips do not shoot forward.',
    ],
    [
      'Adem in en laat de stang in drie tellen terugkomen tot hij je bovenbenen raakt. Houd je polsen recht; laat ze niet achterover knikken.',
      'Breathe in and bring the bar back over three counts until it touches your thighs. Keep your wrists straight; do not let them fold back.',
    ],
    [
      'Let op: achteroverleunen om de stang op gang te krijgen belast je onderrug en ontlast je armen. Zet één voet een halve pas naar voren of haal er gewicht af.',
      'Watch out: leaning back to get the bar moving loads your lower back and spares your arms. Put one foot half a step forward or take some weight off.',
    ],
    [
      'Een lange stang weegt leeg meestal al 20 kg, en dat is voor een curl best veel. Is dat te zwaar, gebruik dan een kortere stang of dumbbells. Noteer stang en schijven samen en voeg per kant hooguit 1,25 kg toe.',
      'A full-length bar usually weighs 20 kg empty, which is plenty for a curl. If that is too heavy, use a shorter bar or dumbbells. Log the bar and plates together and add no more than 1.25 kg per side.',
    ],
  ],
  biceps_12: [
    [
      'Pak de EZ-stang onderhands op schouderbreedte, op de schuine stukken, zodat je duimen iets hoger liggen dan je pinken. Ligt dat andersom, draai de stang dan om. Ga rechtop staan met de stang voor je bovenbenen.',
      'Hold the EZ bar underhand at shoulder width on the angled sections, so that your thumbs sit slightly higher than your little fingers. If it is the other way round, flip the bar. Stand up with the bar in front of your thighs.',
    ],
    [
      'Buig je ellebogen in twee tellen en adem uit, tot de stang ter hoogte van je sleutelbeenderen is. Je ellebogen wijzen de hele weg naar de vloer.',
      'Bend your elbows over two counts, breathing out, until the bar is level with your collarbones. Your elbows point at the floor the whole way.',
    ],
    [
      'Laat de stang in drie tellen zakken tot je armen lang zijn en adem in. Raak je benen aan, maar leun er niet op.',
      'Lower the bar over three counts until your arms are long, breathing in. Touch your legs but do not rest on them.',
    ],
    [
      'Let op: knijp je de stang scheef, dan doet één arm meer. Kijk of beide uiteinden gelijk omhooggaan en zet je handen anders even ver van het midden.',
      'Watch out: with an uneven grip, one arm does more. Check that both ends rise together; if not, place your hands the same distance from the centre.',
    ],
    [
      'De schuine greep draait je polsen minder ver dan een rechte stang, dus kies deze als die pijn doet. Veel EZ-stangen wegen 6 tot 10 kg: weeg de jouwe een keer en tel hem mee met de schijven.',
      'The angled grip twists your wrists less than a straight bar does, so choose this if that one hurts. Many EZ bars weigh 6 to 10 kg: weigh yours once and count it in with the plates.',
    ],
  ],
  biceps_13: [
    [
      'Zet je handen onderhands op de binnenste schuine stukken van de EZ-stang, ongeveer een handbreedte uit elkaar. Sta rechtop met je ellebogen licht tegen je zij, de stang hangt voor je dijen.',
      "Place your hands underhand on the inner angled sections of the EZ bar, about a hand's width apart. Stand upright with your elbows lightly against your sides and the bar hanging in front of your thighs.",
    ],
    [
      'Adem uit en krul de stang in twee tellen naar de onderkant van je hals. Stop een handbreedte ervoor.',
      "Breathe out and curl the bar towards the base of your neck over two counts. Stop a hand's width short of it.",
    ],
    [
      'Adem in en strek je armen in drie tellen. Omdat je handen dicht bij elkaar zitten, kan de stang gaan wiebelen; laat hem zo langzaam zakken dat hij vlak blijft.',
      'Breathe in and straighten your arms over three counts. With your hands this close together the bar can tilt, so lower it slowly enough to keep it level.',
    ],
    [
      'Let op: met smalle handen willen je ellebogen naar buiten. Worden dat kippenvleugels, dan krijgen je polsen een knik. Schuif je handen in dat geval één greep verder uit elkaar.',
      'Watch out: with a narrow grip your elbows want to drift out. If they turn into chicken wings, your wrists get kinked. In that case move your hands one grip further apart.',
    ],
    [
      'Neem iets minder dan bij de gewone EZ-bar curl, want balanceren kost ook kracht. Zet de schijven altijd vast, zeker hier. Noteer stang en schijven en wissel deze greep per trainingsblok af met de brede.',
      'Use slightly less than for the regular EZ-bar curl, as balancing takes strength too. Always secure the plates, here above all. Log bar and plates, and alternate this grip with the wide one from one training block to the next.',
    ],
  ],
  biceps_14: [
    [
      'Pak de EZ-stang onderhands bij de buitenste grepen, een handbreedte buiten je schouders. Laat je ellebogen toch naast je ribben hangen, zodat je onderarmen als een V naar buiten wijzen.',
      "Hold the EZ bar underhand at the outermost grips, a hand's width outside your shoulders. Still let your elbows hang beside your ribs, so that your forearms point outwards in a V.",
    ],
    [
      'Adem uit en buig je ellebogen in twee tellen, tot de stang net onder je kin is. Trek je borst niet naar de stang toe; de stang komt naar jou.',
      'Breathe out and bend your elbows over two counts until the bar is just below your chin. Do not bring your chest to the bar; the bar comes to you.',
    ],
    [
      'Adem in en laat de stang in drie tellen naar je bovenbenen zakken, met links en rechts evenveel druk in je handpalmen.',
      'Breathe in and lower the bar to your thighs over three counts, with equal pressure in your left and right palm.',
    ],
    [
      'Let op: hoe breder je handen, hoe schuiner de stang aan je ellebogen trekt. Voel je een steek aan de binnenkant van je elleboog, ga dan terug naar schouderbreedte; extra breed maakt je biceps niet extra sterk.',
      'Watch out: the wider your hands, the more the bar pulls sideways on your elbows. If you feel a sharp pain inside the elbow, return to shoulder width; extra wide does not make your biceps extra strong.',
    ],
    [
      'Begin met het gewicht van je smalle curl en let op of je schouders laag blijven. Voor de kleinste stap leg je aan elke kant 0,5 of 1,25 kg. De stang zelf telt mee in wat je noteert.',
      'Begin with the weight of your close-grip curl and check that your shoulders stay low. For the smallest step, add 0.5 or 1.25 kg to each side. The bar itself counts towards what you log.',
    ],
  ],
  biceps_15: [
    [
      'Houd in elke hand een lichte dumbbell voor je bovenbenen, met je handruggen naar voren. Sta op heupbreedte, je ellebogen langs je zij en je polsen recht.',
      'Hold a light dumbbell in each hand in front of your thighs with the backs of your hands facing forward. Stand hip-width apart, elbows by your sides and wrists straight.',
    ],
    [
      'Adem uit en buig je ellebogen in twee tellen, met je handruggen naar het plafond. Stop als je onderarmen iets boven horizontaal zijn.',
      'Breathe out and bend your elbows over two counts, backs of your hands towards the ceiling. Stop when your forearms are a little above horizontal.',
    ],
    [
      'Adem in en laat de dumbbells in drie tellen zakken. De bovenkant van je onderarmen moet nu voelbaar remmen.',
      'Breathe in and lower the dumbbells over three counts. You should feel the tops of your forearms braking.',
    ],
    [
      'Let op: hangen je handen slap naar beneden, dan trekt het gewicht aan de pezen bij je elleboog. Houd je knokkels op één lijn met je onderarm en neem anders lichtere dumbbells.',
      'Watch out: if your hands droop, the weight drags on the tendons at your elbow. Keep your knuckles in line with your forearm, or use lighter dumbbells.',
    ],
    [
      'Neem ongeveer de helft van je gewone curl en noteer één dumbbell. Losse dumbbells laten je polsen zelf hun stand zoeken, dus dit is een vriendelijker begin dan met een stang. Ga met de kleinste stap omhoog.',
      'Use about half of your ordinary curl and log one dumbbell. Separate dumbbells let your wrists find their own angle, making this a kinder start than with a bar. Move up by the smallest step you have.',
    ],
  ],
  biceps_16: [
    [
      'Pak de stang bovenhands op schouderbreedte, met je duimen eromheen. Sta rechtop en laat hem voor je bovenbenen hangen. Je handruggen wijzen naar voren.',
      'Grip the bar overhand at shoulder width with your thumbs around it. Stand upright and let it hang in front of your thighs. The backs of your hands face forward.',
    ],
    [
      'Adem uit, knijp stevig in de stang en buig je ellebogen in twee tellen tot hij op borsthoogte is.',
      'Breathe out, squeeze the bar firmly and bend your elbows over two counts until it is at chest height.',
    ],
    [
      'Adem in en breng de stang in drie tellen terug naar je bovenbenen, zonder dat je polsen meebuigen.',
      'Breathe in and return the bar to your thighs over three counts, without letting your wrists bend along.',
    ],
    [
      'Let op: een rechte stang dwingt je handen helemaal plat. Trekt dat aan de duimkant van je polsen, pak hem dan wat breder of neem een EZ-stang. Doorgaan met pijn maakt het alleen erger.',
      'Watch out: a straight bar forces your hands completely flat. If that pulls on the thumb side of your wrists, hold it a bit wider or switch to an EZ bar. Carrying on through pain only makes it worse.',
    ],
    [
      'De lege stang van 20 kg is hier voor de meesten al te zwaar; zoek een kortere van 8 tot 10 kg. Je greep raakt eerder op dan je biceps, dus doe deze oefening aan het eind. Noteer de stang inclusief schijven.',
      'For most people an empty 20 kg bar is already too heavy here; find a shorter one of 8 to 10 kg. Your grip runs out before your biceps does, so leave this exercise until last. Log the bar including plates.',
    ],
  ],
  biceps_17: [
    [
      'Pak de EZ-stang bovenhands op de schuine stukken, met je duimen aan de binnenkant en iets hoger dan je pinken. Sta rechtop, de stang tegen je bovenbenen en je ellebogen onder je schouders.',
      'Take the EZ bar overhand on the angled sections, thumbs on the inside and slightly higher than your little fingers. Stand upright with the bar against your thighs and your elbows under your shoulders.',
    ],
    [
      'Buig je ellebogen in twee tellen en adem uit. Breng je knokkels omhoog tot ze op borsthoogte zijn, niet verder dan je polsen recht kunnen blijven.',
      'Bend your elbows over two counts as you breathe out. Bring your knuckles up to chest height, no further than your wrists can stay straight.',
    ],
    [
      'Laat de stang in drie tot vier tellen zakken en adem in. Juist dit rustige remmen traint de spier aan de bovenkant van je onderarm.',
      'Lower the bar over three to four counts, breathing in. It is this unhurried braking that trains the muscle along the top of your forearm.',
    ],
    [
      'Let op: gaan je ellebogen naar buiten en omhoog, dan trek je de stang op met je schouders. Klem in gedachten een krant onder elke arm en houd hem daar.',
      'Watch out: if your elbows travel out and up, you are hauling the bar with your shoulders. Imagine a newspaper clamped under each arm and keep it there.',
    ],
    [
      'Begin met de lege EZ-stang en noteer zijn eigen gewicht. Haal je 15 zonder je greep te verliezen, doe er dan aan elke kant de lichtste schijf op. Je merkt de winst ook bij roeien en tillen.',
      'Begin with the empty EZ bar and log what it weighs. If you reach 15 without losing your grip, add the lightest plate to each side. You will notice the gain in rows and everyday lifting too.',
    ],
  ],
  biceps_18: [
    [
      'Ga op heupbreedte staan met in elke hand een dumbbell naast je lichaam. Draai je handpalmen naar voren. Houd je ellebogen bij je zij en zorg dat de dumbbells je benen niet raken als je ze draait.',
      'Stand hip-width apart with a dumbbell in each hand by your sides. Turn your palms forward. Keep your elbows close and make sure the dumbbells clear your legs when you rotate them.',
    ],
    [
      'Adem uit en krul de dumbbells in twee tellen naar je schouders, handpalmen omhoog. Draai bovenin rustig je handen om, tot je handpalmen naar voren en omlaag wijzen.',
      'Breathe out and curl the dumbbells to your shoulders over two counts, palms up. At the top, calmly turn your hands over until the palms face forward and down.',
    ],
    [
      'Adem in en laat de dumbbells met je handpalmen omlaag in vier tellen zakken. Draai je handen pas terug als je armen gestrekt zijn.',
      'Breathe in and lower the dumbbells over four counts with your palms down. Turn your hands back only once your arms are straight.',
    ],
    [
      'Let op: draai niet tijdens het bewegen, want dan valt het gewicht om je pols heen. Eerst stoppen, dan draaien, dan zakken.',
      'Watch out: do not turn while the weight is travelling, or it will swing round your wrist. Stop first, then turn, then lower.',
    ],
    [
      'Je onderarmen bepalen het gewicht: neem wat je bij een reverse curl aankunt, ook al voelt de weg omhoog dan licht. Noteer één dumbbell. Verliezen je polsen de rechte lijn, dan is de set klaar.',
      'Your forearms decide the weight: use what you can handle in a reverse curl, even if the way up then feels easy. Log one dumbbell. When your wrists lose their straight line, the set is over.',
    ],
  ],
  biceps_19: [
    [
      'Haak een korte stang aan de lage pulley, of houd een enkele greep met twee handen vast. Pak hem onderhands, ga met je gezicht naar het apparaat staan en stap één pas naar achteren. De kabel is strak terwijl je armen nog gestrekt zijn.',
      'Clip a short bar to the low pulley, or hold a single handle in both hands. Take it underhand, face the machine and step back one pace. The cable is taut while your arms are still straight.',
    ],
    [
      'Adem uit en krul de greep in twee tellen naar je bovenborst. De kabel wil je naar voren trekken; duw je hielen in de vloer en blijf rechtop.',
      'Breathe out and curl the handle to your upper chest over two counts. The cable wants to pull you forward; press your heels into the floor and stay upright.',
    ],
    [
      'Adem in en geef in drie tellen mee tot je armen lang zijn. Het gewicht blijft net los van de stapel, zodat je spieren geen pauze krijgen.',
      'Breathe in and give way over three counts until your arms are long. The weight stays just clear of the stack, so your muscles get no break.',
    ],
    [
      'Let op: sta je te ver weg, dan trekt de kabel je ellebogen naar voren en wordt het half een front raise. Kom dichterbij tot je bovenarmen vanzelf naast je hangen.',
      'Watch out: if you stand too far away, the cable drags your elbows forward and it becomes half a front raise. Come closer until your upper arms hang beside you by themselves.',
    ],
    [
      'Noteer het ingestelde gewicht. Getallen verschillen per apparaat, dus vergelijk alleen met hetzelfde station. Zijn de stappen groot, doe dan eerst twee trainingen 15 herhalingen voordat je een blokje erbij neemt.',
      'Log the weight you set. The numbers differ between machines, so compare only with the same station. If the steps are big, do 15 repetitions in two sessions before you add another plate.',
    ],
  ],
  biceps_20: [
    [
      'Pak een enkele greep aan de lage pulley met je handpalm omhoog. Ga met je gezicht naar het apparaat staan, één pas ervandaan, en laat je elleboog naast je ribben hangen. Je andere arm hangt los langs je lichaam.',
      'Hold a single handle on the low pulley with your palm up. Face the machine, one pace away, and let your elbow hang beside your ribs. Your other arm hangs loosely by your side.',
    ],
    [
      'Buig je elleboog in twee tellen terwijl je uitademt, tot je vuist voor je schouder staat. Draai je pink iets naar binnen voor het laatste beetje spanning.',
      'Bend your elbow over two counts as you breathe out, until your fist is in front of your shoulder. Turn your little finger slightly inwards for the last bit of tension.',
    ],
    [
      'Strek je arm in drie tellen en adem in. Houd je schouder achter en laag, ook als de kabel hem naar voren wil halen.',
      'Straighten your arm over three counts, breathing in. Keep your shoulder back and low even when the cable tries to draw it forward.',
    ],
    [
      'Let op: sta recht voor de kabel en niet er schuin naast. Loopt hij scheef langs je been, dan trekt hij je pols opzij en draait je romp mee.',
      'Watch out: stand in line with the cable, not off to one side. If it runs at an angle past your leg, it tugs your wrist sideways and your trunk turns with it.',
    ],
    [
      'Doe alle herhalingen met links, dan met rechts, of andersom als rechts zwakker is. Neem iets minder dan de helft van wat je met twee handen krult en noteer wat er op het apparaat staat. Laat je sterke arm geen extra herhalingen doen.',
      'Do all repetitions with your left arm, then the right, or the reverse if the right is weaker. Use a little under half of what you curl with both hands and log the number on the machine. Give the stronger arm no extras.',
    ],
  ],
  biceps_21: [
    [
      'Maak het touw vast aan de lage pulley. Pak de uiteinden met je duimen naar boven en je pinken tegen de knoppen. Ga één pas van het apparaat staan, met gestrekte armen en je handpalmen naar elkaar toe.',
      'Fasten the rope to the low pulley. Hold the ends with your thumbs up and your little fingers against the knobs. Stand one pace from the machine with straight arms and palms facing each other.',
    ],
    [
      'Adem uit en trek je vuisten in twee tellen naar je schouders. Beweeg ze bovenin een paar centimeter uit elkaar.',
      'Breathe out and bring your fists to your shoulders over two counts. Move them a few centimetres apart at the top.',
    ],
    [
      'Adem in en laat het touw in drie tellen zakken tot voor je bovenbenen. Je duimen blijven boven.',
      'Breathe in and let the rope down over three counts to the front of your thighs. Your thumbs stay on top.',
    ],
    [
      'Let op: het touw glijdt makkelijk door je handen, en dan ga je knijpen in plaats van buigen. Schuif je handen omlaag tot ze op de knoppen rusten en veeg ze zo nodig droog.',
      'Watch out: the rope slips through your hands easily, and then you end up squeezing instead of bending. Slide your hands down until they rest on the knobs and wipe them dry if needed.',
    ],
    [
      'Je kunt vaak een blokje meer aan dan met een gewone cable curl, omdat je onderarmen sterk meehelpen. Noteer het ingestelde gewicht. Voor meer werk zonder extra gewicht houd je de hoogste stand twee tellen vast.',
      'You can often manage one plate more than in an ordinary cable curl, because your forearms help strongly. Log the weight you set. For more work without adding any, hold the top position for two counts.',
    ],
  ],
  biceps_22: [
    [
      'Pak een enkele greep aan de lage pulley en draai je om, zodat je met je rug naar het apparaat staat. Stap naar voren tot de kabel je arm een stukje achter je romp trekt, met je handpalm naar voren. Zet één voet voor en je vrije hand op je heup.',
      'Take a single handle on the low pulley and turn so that your back is to the machine. Step forward until the cable draws your arm slightly behind your trunk, palm facing forward. Put one foot in front and your free hand on your hip.',
    ],
    [
      'Adem uit en buig je elleboog in twee tellen, tot je hand naast je ribben omhoogkomt. Je bovenarm blijft schuin naar achteren wijzen.',
      'Breathe out and bend your elbow over two counts until your hand comes up beside your ribs. Your upper arm keeps pointing diagonally back.',
    ],
    [
      'Adem in en laat de kabel je arm in drie tellen strekken. Je voelt de rek lopen van je schouder tot je elleboog.',
      'Breathe in and let the cable straighten your arm over three counts. You feel the stretch run from your shoulder to your elbow.',
    ],
    [
      'Let op: ga niet zo ver naar voren dat je schouder vooraan uitpuilt of pijn doet. Een kleine hoek achter je lichaam is genoeg om de lange kop van je biceps op lengte te brengen.',
      'Watch out: do not step so far forward that your shoulder bulges or hurts at the front. A small angle behind your body is enough to lengthen the long head of your biceps.',
    ],
    [
      'Maak de set af met één arm, wissel van hand en zet dan ook je andere voet voor. Begin een blokje lichter dan bij de gewone eenarmige cable curl. Ga pas omhoog als je elleboog 15 keer achter je blijft.',
      'Finish the set with one arm, change hands and bring your other foot to the front as well. Start one plate lighter than in the regular single-arm cable curl. Go up only when your elbow stays behind you for all 15.',
    ],
  ],
  biceps_23: [
    [
      'Ga met je zij naar de hoge pulley staan en pak de enkele greep met de hand aan die kant. Strek je arm opzij op schouderhoogte, met je handpalm omhoog, en schuif weg tot de kabel strak is. Leg je andere hand op je heup.',
      'Stand side-on to the high pulley and take the single handle with the nearer hand. Stretch your arm out sideways at shoulder height, palm up, and move away until the cable is taut. Rest your other hand on your hip.',
    ],
    [
      'Adem uit en buig alleen je elleboog, tot je vuist in twee tellen bij je oor is. Het lijkt op een bodybuilder die zijn spierbal laat zien.',
      'Breathe out and bend only your elbow until, after two counts, your fist is by your ear. It looks like a bodybuilder showing off a biceps.',
    ],
    [
      'Adem in en strek je arm in drie tellen weer opzij. Je elleboog blijft zweven op de hoogte van je schouder.',
      'Breathe in and extend your arm out to the side again over three counts. Your elbow keeps floating at shoulder height.',
    ],
    [
      'Let op: zakt je elleboog, dan maak je er een pulldown van en doet je rug het werk. Krijg je een knellend gevoel boven in je schouder, breng je arm dan iets naar voren en iets lager.',
      'Watch out: if your elbow sinks, you are turning it into a pulldown and your back does the work. If the top of your shoulder feels pinched, bring your arm slightly forward and a little lower.',
    ],
    [
      'Eén of twee blokjes is al genoeg, want je schouder moet de arm de hele set dragen. Draai je na de laatste herhaling om en doe de andere arm. Liever 15 lichte met een tel pauze bij je oor dan 8 zware met een schokje.',
      'One or two plates on the stack is enough, as your shoulder has to hold the arm up all set. After the last repetition, turn round and do the other arm. Better 15 light ones with a pause by your ear than 8 heavy, jerky ones.',
    ],
  ],
  biceps_24: [
    [
      'Ga met beide voeten op het midden van de band staan, op heupbreedte. Pak de uiteinden met je handpalmen naar voren en kort de band in tot er met gestrekte armen al lichte spanning op staat.',
      'Stand with both feet on the middle of the band, hip-width apart. Hold the ends with your palms forward and shorten the band until there is already light tension with your arms straight.',
    ],
    [
      'Adem uit en buig je ellebogen in twee tellen tot je vuisten bij je schouders zijn. Het wordt zwaarder naarmate je hoger komt, dus zet door op het eind.',
      'Breathe out and bend your elbows over two counts until your fists are at your shoulders. It gets harder the higher you go, so keep pulling through the end.',
    ],
    [
      'Adem in en laat je handen in drie tellen zakken. Jij bepaalt het tempo, niet de band die terug wil schieten.',
      'Breathe in and lower your hands over three counts. You set the pace, not the band that wants to snap back.',
    ],
    [
      'Let op: schuift de band onder je voet vandaan, dan slaat hij tegen je benen of gezicht. Houd hem onder het midden van je schoenen, til je tenen niet op en gooi een band met scheurtjes weg.',
      'Watch out: if the band slides out from under your foot, it will whip your legs or face. Keep it under the middle of your shoes, do not lift your toes and throw away a band with small tears.',
    ],
    [
      'Sta breder of pak de band lager voor meer weerstand; met één voet erop wordt het lichter. Noteer 0 kg en zet in je notities welke band je gebruikte. Na 15 soepele herhalingen is een dikkere aan de beurt.',
      'Stand wider or grip the band lower for more resistance; with only one foot on it, it gets lighter. Log 0 kg and note which band you used. After 15 smooth repetitions it is time for a thicker one.',
    ],
  ],
  biceps_25: [
    [
      'Zet je voeten op de band, op heupbreedte en met links en rechts een even lang stuk. Pak de uiteinden met je duimen omhoog en je handpalmen naar elkaar toe, je armen gestrekt naast je.',
      'Put your feet on the band, hip-width apart and with equal lengths left and right. Hold the ends with your thumbs up and palms facing each other, arms straight by your sides.',
    ],
    [
      'Adem uit en trek je duimen in twee tellen naar je schouders. Houd één tel vast waar de band het strakst staat.',
      'Breathe out and pull your thumbs to your shoulders over two counts. Hold for one count where the band is tightest.',
    ],
    [
      'Laat de spanning in drie tellen afnemen terwijl je inademt, tot je armen weer naast je bovenbenen hangen.',
      'Ease off the tension over three counts as you breathe in, until your arms hang beside your thighs again.',
    ],
    [
      'Let op: een band trekt je polsen bovenin naar buiten. Houd je knokkels recht boven je onderarm; wikkel de band één keer om je hand als je greep het begeeft, maar niet zo strak dat je vingers gaan tintelen.',
      'Watch out: near the top a band pulls your wrists out of line. Keep your knuckles straight above your forearm; wrap the band round your hand once if your grip fails, but not so tight that your fingers tingle.',
    ],
    [
      'Een goede keuze op reis: één band is genoeg voor je hele arm. Haal je met deze band 15 herhalingen, neem dan vier tellen voor de weg omlaag en pas daarna een sterkere. Vul 0 kg in.',
      'A good one for travelling: a single band is enough for the whole arm. If you reach 15 with this band, first take four counts on the way down and only then move to a stronger one. Enter 0 kg.',
    ],
  ],
};
