/*
 * Holds the written instructions for the abs group as plain data, one entry per exercise id, with
 * each step as a pair of Dutch and English. Position carries the meaning: first the starting
 * position, then the effort, then the way back or the finish, then what goes wrong, and last the
 * amount and how to progress. The code elsewhere picks steps by that position: the first three
 * together form the tip, and the workout screen shows the first one as set-up. A step in another
 * place would therefore turn up under the wrong heading.
 */
import type { ExerciseSteps } from './types';

/**
 * Each entry needs all five steps, as loading the texts fails with the id of one that falls short.
 * Keys must equal the library's ids, which logbooks keep, so correct an entry in place and do not
 * renumber. Numbers in the fifth step follow the ranges the library derives: 6 to 12 repetitions,
 * or 15 to 40 seconds for the held ones (`abs_15` to `abs_18` and `abs_24`). Advice on logging has
 * to fit as well: `abs_09` counts two dumbbells, so a single one held in both hands is entered at
 * half its weight. Change both languages together.
 */
export const abs: ExerciseSteps = {
  abs_01: [
    [
      'Ga op je rug liggen met gebogen knieën en je voeten plat op heupbreedte. Draag sokken op een gladde vloer, zodat je hielen glijden. Leg je armen naast je en kantel je bekken tot je onderrug de vloer licht raakt.',
      'Lie on your back with your knees bent and your feet flat, hip-width apart. Wear socks on a smooth floor so that your heels can glide. Rest your arms beside you and tilt your pelvis until your lower back lightly touches the floor.',
    ],
    [
      'Adem uit en schuif één hiel in drie tellen van je af, zo ver als je onderrug kan blijven liggen. Helemaal gestrekt hoeft niet.',
      'Breathe out and slide one heel away from you over three counts, as far as your lower back can stay down. Your leg need not go fully straight.',
    ],
    [
      'Adem in en sleep je hiel in twee tellen terug naar je bil. Zet je voet plat en neem dan het andere been.',
      'Breathe in and drag your heel back towards your buttock over two counts. Put your foot flat, then take the other leg.',
    ],
    [
      'Let op: kun je halverwege ineens een hand onder je rug steken, dan ben je te ver gegaan. Je heupspier trekt je rug dan hol en je buik is gestopt met werken. Maak de weg korter.',
      'Watch out: if a hand suddenly fits under your back halfway through, you have gone too far. Your hip muscle is arching your back and your abs have stopped working. Shorten the slide.',
    ],
    [
      'Doe 6 tot 12 keer per been. Dit is een van de lichtste buikoefeningen en een goede plek om te beginnen na een tijd weinig bewegen. Moeilijker wordt het als je hiel net boven de vloer zweeft in plaats van glijdt.',
      'Do 6 to 12 per leg. This is one of the gentlest core exercises and a good place to begin after a spell of little movement. It gets harder if your heel hovers just above the floor instead of sliding.',
    ],
  ],
  abs_02: [
    [
      'Ga op je rug liggen met gebogen knieën, je voeten plat op de vloer en je armen langs je lichaam. Leg je onderrug zacht tegen de mat en houd je kin een beetje naar je borst.',
      'Lie on your back with your knees bent, feet flat on the floor and arms by your sides. Settle your lower back gently against the mat and keep your chin slightly tucked.',
    ],
    [
      'Adem uit en til één voet in twee tellen van de vloer, tot je knie boven je heup staat. De buiging in je knie verandert niet.',
      'Breathe out and lift one foot off the floor over two counts until your knee is above your hip. The bend in your knee does not change.',
    ],
    [
      'Adem in en zet je voet in drie tellen terug, tenen eerst en zonder geluid. Daarna komt de andere knie omhoog.',
      'Breathe in and set your foot back down over three counts, toes first and without a sound. Then the other knee comes up.',
    ],
    [
      'Let op: druk je stiekem met de voet die blijft staan, dan rolt je bekken naar één kant. Leg je vingers op je heupbotten; die horen stil te liggen terwijl je been beweegt.',
      'Watch out: if you secretly push with the foot that stays down, your pelvis rolls to one side. Put your fingers on your hip bones; they should lie still while your leg moves.',
    ],
    [
      'Reken 6 tot 12 keer per been, om en om. Gaat dat rustig, til dan de tweede knie op voordat de eerste voet weer staat. Lukt dat zonder holle rug, dan ben je klaar voor de dead bug.',
      'Count 6 to 12 per leg, taking turns. When that feels calm, lift the second knee before the first foot is back down. If you can do so without arching your back, you are ready for the dead bug.',
    ],
  ],
  abs_03: [
    [
      'Ga op je rug liggen en til je benen op, tot je knieën boven je heupen staan en je schenen evenwijdig aan de vloer zijn. Strek je armen recht omhoog boven je schouders. Je onderrug ligt tegen de mat.',
      'Lie on your back and raise your legs until your knees are above your hips and your shins are parallel to the floor. Stretch your arms straight up over your shoulders. Your lower back rests against the mat.',
    ],
    [
      'Adem uit en laat één hiel in drie tellen naar de vloer zakken. Je knie blijft gebogen; het been scharniert in je heup. Tik de vloer aan zonder erop te steunen.',
      'Breathe out and lower one heel to the floor over three counts. Your knee stays bent; the leg hinges at your hip. Tap the floor without putting weight on it.',
    ],
    [
      'Adem in en breng je knie in twee tellen terug tot boven je heup. Wissel dan van been; het wachtende been blijft al die tijd in de lucht.',
      'Breathe in and bring your knee back above your hip over two counts. Then change legs; the waiting leg stays in the air the whole time.',
    ],
    [
      'Let op: vaak schuift de knie van het stilstaande been ongemerkt naar je borst, waardoor het lichter wordt. Houd hem recht boven je heup. Komt je rug los, tik dan niet tot op de vloer maar tot halverwege.',
      'Watch out: the knee of the still leg often creeps towards your chest, which makes it easier. Keep it right above your hip. If your back comes away, stop halfway instead of tapping the floor.',
    ],
    [
      'Met 12 tikken per been zonder dat je rug beweegt, mag je hiel verder van je bil neerkomen. Worden je benen te zwaar, zet er dan tussendoor één op de vloer. Noteer 0 kg.',
      'With 12 taps per leg and a quiet back, you can let your heel land further from your buttock. If your legs become too heavy, rest one on the floor in between. Log 0 kg.',
    ],
  ],
  abs_04: [
    [
      'Lig op je rug met gebogen knieën en je voeten op de vloer. Wijs met beide armen naar het plafond, recht boven je schouders. Trek je onderste ribben een beetje omlaag, zodat je rug de mat raakt.',
      'Lie on your back with your knees bent and your feet on the floor. Point both arms at the ceiling, straight above your shoulders. Draw your lowest ribs down a little so that your back meets the mat.',
    ],
    [
      'Adem uit en laat één gestrekte arm in drie tellen langs je oor naar achteren zakken. Stop zodra je ribben omhoog willen, ook als je hand nog niet bij de vloer is.',
      'Breathe out and let one straight arm sink back past your ear over three counts. Stop as soon as your ribs want to rise, even if your hand has not reached the floor.',
    ],
    [
      'Adem in en breng je arm in twee tellen weer boven je schouder. Strek daarna de andere arm naar achteren.',
      'Breathe in and bring your arm back above your shoulder over two counts. Then reach back with the other arm.',
    ],
    [
      'Let op: het lijkt een armoefening, maar je buik moet voorkomen dat je borstkas meekantelt. Leg voor de test een boek op je onderste ribben; wipt dat omhoog, reik dan minder ver.',
      'Watch out: it looks like an arm exercise, but your stomach has to stop your ribcage from tipping along. As a test, lay a book on your lowest ribs; if it bobs up, do not reach as far.',
    ],
    [
      'Wissel steeds van arm tot je er aan elke kant 6 tot 12 hebt. Is het te makkelijk, til dan je voeten op met je knieën boven je heupen. Bij stijve schouders is halverwege het hoofd al een volledige herhaling.',
      'Keep changing arms until you have 6 to 12 on each side. If it is too easy, lift your feet with your knees above your hips. With stiff shoulders, halfway back already counts as a full repetition.',
    ],
  ],
  abs_05: [
    [
      'Lig op je rug met je knieën boven je heupen en je schenen vlak. Strek je armen recht omhoog. Druk je onderrug licht in de mat: dat contact houd je vast tot de laatste herhaling.',
      'Lie on your back with your knees above your hips and your shins level. Stretch your arms straight up. Press your lower back lightly into the mat: you keep that contact until the last repetition.',
    ],
    [
      'Adem uit en strek in drie tellen je rechterarm naar achteren en je linkerbeen naar voren. Je hiel zweeft laag boven de vloer en je andere arm en been doen niets.',
      'Breathe out and take three counts to reach your right arm back and extend your left leg. Your heel hovers low above the floor and your other arm and leg do nothing.',
    ],
    [
      'Adem in, haal hand en knie in twee tellen tegelijk terug en wissel: linkerarm en rechterbeen.',
      'Breathe in, bring hand and knee back together over two counts, then swap: left arm and right leg.',
    ],
    [
      'Let op: wie haast heeft, strekt het volgende been al voordat het vorige terug is. Dan helpt de zwaai en mist je buik het werk. Begin elke herhaling vanuit volledige stilstand.',
      'Watch out: people in a hurry extend the next leg before the last one is back. The swing then helps and your stomach misses the work. Start every repetition from a complete standstill.',
    ],
    [
      'Strek je been hoger of minder ver als je rug hol trekt. Haal je 12 per kant, blijf dan uitgestrekt twee keer rustig ademen voordat je terugkomt. Extra gewicht is niet nodig, dus noteer 0 kg.',
      'Extend your leg higher or less far if your back arches. When you reach 12 per side, stay stretched out for two calm breaths before coming back. There is no need for extra weight, so log 0 kg.',
    ],
  ],
  abs_06: [
    [
      'Ga op handen en knieën zitten, met je handen onder je schouders. Til je rechterhand en linkerknie op en breng je elleboog en knie onder je buik naar elkaar toe. Vanuit die ronde houding begin je.',
      'Get onto your hands and knees with your hands under your shoulders. Lift your right hand and left knee and bring elbow and knee together under your stomach. You begin from that rounded position.',
    ],
    [
      'Adem in en strek je arm naar voren en je been naar achteren, in twee tellen, tot ze in het verlengde van je rug liggen. Wacht daar één tel.',
      'Breathe in and take two counts to stretch your arm forward and your leg back until they are in line with your spine. Wait there for one count.',
    ],
    [
      'Adem uit, maak je rug bol en trek je elleboog en knie in twee tellen weer naar elkaar. Ze hoeven elkaar niet te raken.',
      'Breathe out, round your back and draw elbow and knee together again over two counts. They do not have to touch.',
    ],
    [
      'Let op: buig je alleen je knie en elleboog, dan blijft je buik lui. Trek eerst je navel in en laat je ribben naar je bekken komen. Leun ook niet opzij over je steunhand om in balans te blijven.',
      'Watch out: if only your knee and elbow bend, your stomach stays lazy. Pull in your navel first and let your ribs move towards your pelvis. Nor should you lean out over your supporting hand for balance.',
    ],
    [
      'Blijf 6 tot 12 herhalingen met dezelfde arm en hetzelfde been werken en wissel dan van kant. Verlies je steeds je evenwicht, zet dan je tenen van het gestrekte been kort op de vloer. Een mat onder je steunknie scheelt veel.',
      'Stay with the same arm and leg for 6 to 12 repetitions, then change sides. If you keep losing your balance, briefly touch the floor with the toes of the straight leg. A mat under the supporting knee helps a lot.',
    ],
  ],
  abs_07: [
    [
      'Ga op je rug liggen met gebogen knieën en je voeten plat. Leg je vingertoppen achter je oren, met je ellebogen wijd. Houd een vuist ruimte tussen je kin en je borst.',
      "Lie on your back with your knees bent and your feet flat. Rest your fingertips behind your ears with your elbows wide. Keep a fist's width between your chin and your chest.",
    ],
    [
      'Adem uit en rol je hoofd en schouderbladen in twee tellen van de mat. Breng je onderste ribben naar je bekken; je onderrug blijft liggen.',
      'Breathe out and curl your head and shoulder blades off the mat over two counts. Bring your lowest ribs towards your pelvis; your lower back stays down.',
    ],
    [
      'Adem in en rol in drie tellen terug, wervel voor wervel, tot je hoofd de mat net raakt.',
      'Breathe in and roll back over three counts, one vertebra at a time, until your head just touches the mat.',
    ],
    [
      'Let op: trek je je hoofd met je handen naar voren, dan voel je morgen je nek in plaats van je buik. Kijk schuin omhoog naar het plafond en laat je vingers alleen raken, niet dragen. Sla deze oefening over bij botontkalking.',
      'Watch out: if you haul your head forward with your hands, tomorrow you will feel your neck instead of your stomach. Look diagonally up at the ceiling and let your fingers touch, not carry. Skip this exercise if you have osteoporosis.',
    ],
    [
      'Kom liever een paar centimeter hoog met al je lucht eruit dan half rechtop met een zwaai. Gaan 12 herhalingen makkelijk, blijf dan bovenin twee tellen hangen. Zonder gewicht noteer je 0 kg.',
      'A few centimetres with all your air breathed out is worth more than swinging yourself halfway up. If 12 feels easy, hang on at the top for two counts. Without weight, log 0 kg.',
    ],
  ],
  abs_08: [
    [
      'Ga op je rug liggen, knieën gebogen en voeten plat op heupbreedte. Kruis je armen en leg elke hand op de schouder ertegenover. Trek je kin licht in, alsof je een perzik onder je kaak houdt.',
      'Lie on your back, knees bent and feet flat at hip width. Cross your arms and place each hand on the opposite shoulder. Tuck your chin slightly, as if holding a peach under your jaw.',
    ],
    [
      'Adem helemaal uit en krul je bovenrug in twee tellen van de vloer. Je ellebogen bewegen richting je bovenbenen, maar hoeven die niet te halen.',
      'Breathe all the way out and curl your upper back off the floor over two counts. Your elbows move towards your thighs but need not reach them.',
    ],
    [
      'Adem in en laat je schouderbladen in drie tellen terugzakken. Je hoofd komt als laatste aan.',
      'Breathe in and let your shoulder blades sink back over three counts. Your head is the last to arrive.',
    ],
    [
      'Let op: je armen mogen niet van je borst af zwaaien om je omhoog te helpen. Wordt je nek moe voor je buik, leg dan één hand achter je hoofd om het gewicht ervan te dragen. Sla deze oefening over bij botontkalking.',
      'Watch out: your arms must not swing off your chest to help you up. If your neck tires before your stomach, put one hand behind your head to support its weight. Skip this exercise if you have osteoporosis.',
    ],
    [
      'Met je armen gekruist kun je niet aan je hoofd trekken, dus dit is de beste crunch om mee te leren. Voeten onder een kast haken heeft geen zin: dan doen je heupen het werk. Na 12 goede kun je je handen achter je oren leggen.',
      'With crossed arms you cannot pull on your head, so this is the best crunch to learn with. Hooking your feet under a cupboard is no use: your hips then do the work. After 12 good ones, move your hands behind your ears.',
    ],
  ],
  abs_09: [
    [
      'Ga op je rug liggen met gebogen knieën en je voeten plat. Houd in elke hand een lichte dumbbell op je bovenborst, net onder je sleutelbeenderen, met je ellebogen langs je lichaam. Ze rusten daar en drukken niet op je hals.',
      'Lie on your back with your knees bent and your feet flat. Hold a light dumbbell in each hand on your upper chest, just below your collarbones, elbows by your sides. They rest there without pressing on your throat.',
    ],
    [
      'Adem uit en rol je schouderbladen in twee tot drie tellen van de mat. De dumbbells gaan mee omhoog zonder van hun plek te komen.',
      'Breathe out and curl your shoulder blades off the mat over two to three counts. The dumbbells travel up with you without leaving their place.',
    ],
    [
      'Adem in en laat je bovenrug in drie tellen terugkomen. Met dit gewicht erbij val je sneller terug dan je denkt, dus rem bewust.',
      'Breathe in and bring your upper back down over three counts. With this extra weight you fall back faster than you expect, so brake on purpose.',
    ],
    [
      'Let op: duw de dumbbells niet met je armen naar je knieën, want dan wordt het een press. Til ook je hoofd niet los vooruit; het volgt je borst. Doet je nek pijn, werk dan zonder gewicht. Sla deze oefening over bij botontkalking.',
      'Watch out: do not push the dumbbells towards your knees with your arms, or it becomes a press. Nor should your head jut out ahead; it follows your chest. If your neck hurts, work without weight. Skip this exercise if you have osteoporosis.',
    ],
    [
      'Begin met je lichtste paar, als 12 gewone crunches geen moeite meer kosten. Noteer het gewicht van één dumbbell. Houd je er één met beide handen vast, vul dan de helft in, want er worden er twee geteld.',
      'Start with your lightest pair, once 12 ordinary crunches take no effort. Log the weight of one dumbbell. If you hold a single one in both hands, enter half of it, because two are counted.',
    ],
  ],
  abs_10: [
    [
      'Ga op je rug liggen met je armen naast je, handpalmen op de vloer. Til je benen op tot je knieën boven je heupen staan, met je knieën ongeveer haaks gebogen.',
      'Lie on your back with your arms beside you, palms on the floor. Raise your legs until your knees are above your hips, bent at roughly a right angle.',
    ],
    [
      'Adem uit en rol je bekken in twee tellen van de mat, zodat je knieën naar je borst komen. Je staartbeen gaat maar een paar centimeter omhoog.',
      'Breathe out and curl your pelvis off the mat over two counts so that your knees come towards your chest. Your tailbone rises only a few centimetres.',
    ],
    [
      'Adem in en leg je rug in drie tellen terug, eerst je taille en dan pas je billen. Stop als je knieën weer boven je heupen zijn.',
      'Breathe in and lay your back down over three counts, first your waist and only then your hips. Stop when your knees are above your hips again.',
    ],
    [
      'Let op: schop je je benen naar achteren, dan komen je billen vanzelf mee en voelt je buik niets. Denk aan een kom water in je bekken die je naar je navel toe leeggiet. Met botontkalking kies je beter een plank.',
      'Watch out: if you kick your legs back, your hips simply follow and your stomach feels nothing. Think of your pelvis as a bowl of water that you tip out towards your navel. With osteoporosis, a plank is the better choice.',
    ],
    [
      'Druk je handpalmen in de vloer als je hulp nodig hebt en draai ze naar het plafond als het lichter gaat. Haal je er 12, strek dan je benen iets verder. Lukken er geen 6, oefen dan alleen het kantelen met je voeten op de vloer.',
      'Press your palms into the floor if you need help, and turn them to the ceiling as it gets easier. At 12, straighten your legs a little more. If you cannot do 6, practise just the tilt with your feet on the floor.',
    ],
  ],
  abs_11: [
    [
      'Ga op je rug liggen met je handen plat naast je heupen. Buig je knieën en zet je hielen licht op de vloer. Druk je onderrug tegen de mat voordat je voeten loskomen.',
      'Lie on your back with your hands flat beside your hips. Bend your knees and rest your heels lightly on the floor. Press your lower back into the mat before your feet leave it.',
    ],
    [
      'Adem uit en til beide benen in twee tellen op, tot je knieën boven je heupen staan. De hoek in je knieën blijft gelijk.',
      'Breathe out and lift both legs over two counts until your knees are above your hips. The angle at your knees stays the same.',
    ],
    [
      'Adem in en laat je hielen in drie tot vier tellen zakken, tot ze de vloer bijna raken. Houd je onderrug daarbij op de mat.',
      'Breathe in and lower your heels over three to four counts until they almost touch the floor. Keep your lower back on the mat as you do.',
    ],
    [
      'Let op: onderin wil je rug het liefst hol trekken. Voel je daar spanning of een kiertje, keer dan eerder om. Wat je lager zakt dan je buik kan houden, komt op je onderrug terecht.',
      'Watch out: at the bottom your back would love to arch. If you feel strain or a gap there, turn back sooner. Whatever you lower beyond what your stomach can hold ends up on your lower back.',
    ],
    [
      'Maak het lichter door je hielen dichter bij je billen te houden of één been tegelijk te nemen. Bij 12 rustige herhalingen strek je je knieën een klein beetje meer; zo groei je vanzelf naar gestrekte benen.',
      'Make it easier by keeping your heels closer to your buttocks or taking one leg at a time. At 12 steady repetitions, straighten your knees slightly more; that way you grow into straight legs by degrees.',
    ],
  ],
  abs_12: [
    [
      'Ga op je rug liggen met gestrekte benen tegen elkaar en je handpalmen naast je heupen op de vloer. Druk je onderrug in de mat en til je hielen een paar centimeter op: dat is je laagste punt.',
      'Lie on your back with your legs straight and together, palms on the floor beside your hips. Press your lower back into the mat and raise your heels a few centimetres: that is your lowest point.',
    ],
    [
      'Adem uit en til je benen in twee tot drie tellen op, tot je voetzolen naar het plafond wijzen. Een kleine knik in je knieën mag als je hamstrings kort zijn.',
      'Breathe out and raise your legs over two to three counts until your soles face the ceiling. A slight bend in your knees is fine if your hamstrings are tight.',
    ],
    [
      'Adem in en laat je benen in vier tellen zakken. Keer om op het punt waar je rug nog net tegen de mat ligt, hoe hoog dat vandaag ook is.',
      'Breathe in and lower your legs over four counts. Turn around at the point where your back is only just still on the mat, however high that is today.',
    ],
    [
      'Let op: gestrekte benen zijn een lange hefboom, en je heupbuigers trekken daarmee hard aan je onderrug. Pijn of kramp daar is een reden om te stoppen en je knieën te buigen, niet om door te bijten.',
      'Watch out: straight legs make a long lever, and your hip flexors use it to pull hard on your lower back. Pain or cramp there is a reason to stop and bend your knees, not to push on.',
    ],
    [
      'Begin hieraan als 12 herhalingen met gebogen knieën geen moeite kosten. Verleng eerst de weg omlaag naar zes tellen; enkelgewichten zijn voor later. Leg je handen onder je billen als je bekken steeds wegkantelt.',
      'Start these when 12 with bent knees cost you no effort. First stretch the way down to six counts; ankle weights are for later. Put your hands under your buttocks if your pelvis keeps tipping away.',
    ],
  ],
  abs_13: [
    [
      'Ga op je rug liggen met je knieën gebogen en je voeten plat, ongeveer twee voetlengtes van je billen. Leg je vingertoppen licht naast je oren of kruis je armen voor je borst.',
      'Lie on your back with your knees bent and your feet flat, about two foot lengths from your buttocks. Rest your fingertips lightly beside your ears or cross your arms over your chest.',
    ],
    [
      'Adem uit en rol in twee tot drie tellen omhoog: eerst je hoofd, dan je schouders, dan je onderrug, tot je borst bij je bovenbenen is.',
      'Breathe out and roll up over two to three counts: head first, then shoulders, then lower back, until your chest is near your thighs.',
    ],
    [
      'Adem in, kantel je bekken naar achteren en rol in drie tellen af, van je onderrug naar je schouders.',
      'Breathe in, tip your pelvis back and roll down over three counts, from your lower back to your shoulders.',
    ],
    [
      'Let op: kom je met een rechte rug en een ruk omhoog, dan trekken je heupspieren aan je onderrug. Doe de oefening niet bij botontkalking of een rug die slecht tegen buigen kan; neem dan een plank.',
      'Watch out: if you jerk up with a straight back, your hip muscles pull on your lower back. Skip this exercise if you have osteoporosis or a back that dislikes bending; do a plank instead.',
    ],
    [
      'Blijf je halverwege steken, strek dan je armen naar voren of leg een kussen onder je bovenrug. Na 12 vloeiende herhalingen kun je een schijf tegen je borst houden en dat gewicht noteren. Lukt het helemaal niet, oefen dan alleen het afrollen.',
      'If you get stuck halfway, stretch your arms forward or put a cushion under your upper back. After 12 smooth ones you can hug a weight plate and log it. If you cannot get up at all, practise only the roll down.',
    ],
  ],
  abs_14: [
    [
      'Hang het touw aan de hoge pulley en kniel op een mat, een halve meter van het apparaat en met je gezicht ernaartoe. Trek het touw omlaag en houd je handen naast je hoofd. Je heupen staan boven je knieën, iets naar achteren.',
      'Attach the rope to the high pulley and kneel on a mat half a metre from the machine, facing it. Pull the rope down and hold your hands beside your head. Your hips are above your knees, set slightly back.',
    ],
    [
      'Adem uit en rol je rug in twee tot drie tellen bol, tot je ellebogen naar je bovenbenen wijzen. Je heupen blijven op dezelfde hoogte.',
      'Breathe out and round your back over two to three counts until your elbows point at your thighs. Your hips stay at the same height.',
    ],
    [
      'Adem in en laat het gewicht je rug in drie tellen weer recht trekken. Stop als je lang bent, voordat je hol gaat staan.',
      'Breathe in and let the weight draw your back straight again over three counts. Stop when you are tall, before your back starts to arch.',
    ],
    [
      'Let op: ga je met je billen naar je hielen zitten, dan trekt je lichaamsgewicht de kabel omlaag en niet je buik. Ook je armen trekken niet; ze houden het touw alleen op zijn plek. Met botontkalking kies je beter een plank.',
      'Watch out: if you sit back onto your heels, your body weight pulls the cable down, not your stomach. Your arms do not pull either; they only keep the rope in place. With osteoporosis, a plank is the better choice.',
    ],
    [
      'Begin met een gewicht waarbij je je ribben echt naar je bekken voelt gaan en noteer wat je instelt. Voeg een blokje toe als 12 herhalingen rond blijven. Trekt het je van je knieën, dan ben je te ver gegaan.',
      'Start with a weight that lets you really feel your ribs move to your pelvis, and log what you set. Add a plate when all 12 repetitions stay round. If it lifts you off your knees, you have gone too far.',
    ],
  ],
  abs_15: [
    [
      'Ga op je buik liggen en zet je ellebogen onder je schouders, met je onderarmen naar voren. Zet je tenen op de vloer. Leg een mat onder je ellebogen als de vloer hard is.',
      'Lie on your stomach and place your elbows under your shoulders with your forearms pointing forward. Tuck your toes under. Put a mat under your elbows if the floor is hard.',
    ],
    [
      'Til je heupen op tot je van hoofd tot hielen recht bent en start dan de tijd. Duw de vloer weg met je onderarmen, knijp je billen aan en adem rustig door.',
      'Lift your hips until you are straight from head to heels, then start the clock. Push the floor away with your forearms, squeeze your glutes and keep breathing calmly.',
    ],
    [
      'Laat na je laatste seconde eerst je knieën zakken en dan pas je heupen. Zo vang je het niet op met je onderrug.',
      'After your last second, let your knees down first and your hips only then. That way your lower back does not have to catch you.',
    ],
    [
      'Let op: gaat je buik hangen, dan is de plank voorbij, wat de klok ook zegt. Een tent met je billen omhoog telt evenmin. Vraag iemand te kijken of film jezelf een keer van opzij.',
      'Watch out: once your belly sags the plank is over, whatever the clock says. A tent with your hips in the air does not count either. Ask someone to look, or film yourself from the side once.',
    ],
    [
      'Vul het aantal seconden in. Begin met 15 en doe er per training een paar bij. Voorbij 40 seconden wordt het vooral wachten: schuif dan liever je ellebogen tien centimeter naar voren en begin opnieuw bij 15.',
      'Enter the number of seconds. Start at 15 and add a few each session. Beyond 40 seconds it is mostly waiting: instead, slide your elbows ten centimetres forward and begin again at 15.',
    ],
  ],
  abs_16: [
    [
      'Kniel op een mat en zet je onderarmen neer, ellebogen onder je schouders. Loop met je knieën naar achteren tot je schouders, heupen en knieën straks een rechte lijn kunnen maken. Je voeten blijven liggen.',
      'Kneel on a mat and put your forearms down, elbows under your shoulders. Walk your knees back until your shoulders, hips and knees will be able to form a straight line. Your feet stay down.',
    ],
    [
      'Breng je heupen naar voren en omlaag in die lijn, span je buik aan en tel de seconden. Blijf door je neus of mond ademen, zonder je buikspanning te verliezen.',
      'Bring your hips forward and down into that line, tighten your stomach and count the seconds. Keep breathing through your nose or mouth without losing that tension.',
    ],
    [
      'Ben je klaar, schuif dan je billen naar je hielen en laat je rug even rond worden voor je opstaat.',
      'When you are done, slide your hips back to your heels and let your back round for a moment before you get up.',
    ],
    [
      'Let op: blijven je heupen boven je knieën, dan steun je gewoon op ellebogen en knieën en hoeft je buik niets te doen. Schuif ze naar voren tot je voelt dat het ineens zwaarder wordt.',
      'Watch out: if your hips stay above your knees, you are simply resting on elbows and knees and your stomach has nothing to do. Move them forward until you feel it suddenly get harder.',
    ],
    [
      'Noteer de seconden. Houd je 40 seconden vol zonder te trillen, probeer dan de laatste tien met je knieën los. Drukt de mat op je knieschijven, leg er dan iets zachts net boven.',
      'Log the seconds. If you can hold for 40 without shaking, try lifting your knees for the last ten. If the mat presses on your kneecaps, put something soft just above them.',
    ],
  ],
  abs_17: [
    [
      'Ga op je zij liggen met je knieën gebogen en je voeten achter je. Zet je onderste elleboog recht onder je schouder, met je onderarm naar voren. Leg je heupen en schouders recht boven elkaar en je vrije hand op je heup.',
      'Lie on your side with your knees bent and your feet behind you. Place your lower elbow directly under your shoulder, forearm pointing forward. Stack your hips and shoulders and rest your free hand on your hip.',
    ],
    [
      'Duw je heupen omhoog tot je van je hoofd tot je knieën recht bent en start de tijd. Adem rustig door en duw je onderarm in de vloer, zodat je niet in je schouder hangt.',
      'Push your hips up until you are straight from head to knees and start the clock. Keep breathing calmly and press your forearm into the floor so that you do not hang in your shoulder.',
    ],
    [
      'Laat je heup in twee tellen terugzakken naar de mat. Draai je om en houd de andere kant even lang vast.',
      'Let your hip sink back to the mat over two counts. Turn over and hold the other side for the same time.',
    ],
    [
      'Let op: met je heupen iets naar achteren lijkt het makkelijker, maar dan hang je in een knik. Duw ze naar voren, alsof er een muur vlak achter je billen en schouders staat.',
      'Watch out: with your hips slightly back it seems easier, but you are hanging in a fold. Push them forward, as if a wall stood right behind your buttocks and shoulders.',
    ],
    [
      'Noteer de seconden van één kant; begin met je zwakste. Doet je schouder pijn, kijk dan of je elleboog er echt onder staat. Na 40 seconden per kant ben je toe aan gestrekte benen.',
      'Log the seconds for one side, and begin with your weakest. If your shoulder hurts, check that your elbow really is below it. After 40 seconds per side you are ready for straight legs.',
    ],
  ],
  abs_18: [
    [
      'Ga op je zij liggen met gestrekte benen, je voeten op elkaar. Zet je elleboog onder je schouder en je onderarm naar voren. Wiebel je snel, zet dan je bovenste voet voor je onderste.',
      'Lie on your side with your legs straight and your feet stacked. Put your elbow under your shoulder with your forearm pointing forward. If you wobble easily, place your top foot in front of the lower one.',
    ],
    [
      'Til je heupen op tot je enkels, heupen en schouders een schuine, rechte lijn vormen. Vanaf dat moment telt de tijd; haal kalm adem en kijk recht vooruit.',
      'Lift your hips until your ankles, hips and shoulders form one slanting, straight line. Time counts from that moment; breathe calmly and look straight ahead.',
    ],
    [
      'Zak met controle terug op je heup, rol naar je andere zij en doe daar hetzelfde aantal seconden.',
      'Lower yourself to your hip with control, roll onto your other side and do the same number of seconds there.',
    ],
    [
      'Let op: rond de twintig seconden rolt de bovenste schouder vaak naar de vloer. Draai je borst terug naar voren. Lukt dat niet meer, maak dan de tijd vol op je knieën in plaats van scheef door te gaan.',
      'Watch out: around twenty seconds in, the top shoulder often rolls towards the floor. Turn your chest to face forward again. If you cannot, finish the time on your knees instead of carrying on crooked.',
    ],
    [
      'Vul de seconden per kant in en laat je zwakke kant bepalen hoe lang de sterke mag. Strek bij 40 seconden je bovenste arm naar het plafond; til daarna ook je bovenste been een stukje op.',
      'Enter the seconds per side and let your weak side decide how long the strong one may go. At 40 seconds, reach your top arm to the ceiling; after that, raise your top leg a little too.',
    ],
  ],
  abs_19: [
    [
      'Steun op je zij op je onderarm, elleboog onder je schouder, met gestrekte benen en je voeten op of vlak voor elkaar. Laat je onderste heup net boven de mat hangen en leg je bovenste hand op je heup.',
      'Prop yourself on your side on your forearm, elbow under your shoulder, legs straight and feet stacked or just in front of each other. Let your lower hip hang just above the mat and rest your top hand on your hip.',
    ],
    [
      'Adem uit en til je heupen in twee tellen op tot je lichaam recht is, of een fractie hoger. Het voelt alsof je onderste zij korter wordt.',
      'Breathe out and raise your hips over two counts until your body is straight, or a touch higher. It feels as if your lower side is getting shorter.',
    ],
    [
      'Adem in en zak in drie tellen tot je heup de mat bijna raakt. Ga niet liggen uitrusten.',
      'Breathe in and lower over three counts until your hip almost touches the mat. Do not lie down for a rest.',
    ],
    [
      'Let op: beweeg op en neer, niet naar voren en achteren. Gaat je bovenste heup naar achteren draaien, dan helpen je rugspieren mee. Kijk langs je lichaam: je navel wijst recht vooruit.',
      'Watch out: move up and down, not forwards and back. If your top hip rolls backwards, your back muscles are helping out. Look down your body: your navel points straight ahead.',
    ],
    [
      'Doe 6 tot 12 keer op je ene zij en wissel dan. Met gebogen knieën op de mat is het ongeveer half zo zwaar. Gaan er 12 vlot, houd dan de laatste herhaling aan elke kant tien tellen hoog.',
      'Do 6 to 12 on one side, then change. With bent knees on the mat it is about half as hard. When 12 go smoothly, hold the last repetition on each side up for ten counts.',
    ],
  ],
  abs_20: [
    [
      'Zet de pulley op borsthoogte en ga met je zij naar het apparaat staan. Pak de greep met beide handen voor je borstbeen en stap opzij tot de kabel strak staat. Zet je voeten op schouderbreedte met licht gebogen knieën.',
      'Set the pulley to chest height and stand side-on to the machine. Hold the handle in both hands in front of your breastbone and step away until the cable is taut. Place your feet shoulder-width apart with soft knees.',
    ],
    [
      'Adem uit en duw de greep in twee tellen recht naar voren, tot je armen gestrekt zijn. De kabel wil je naar het apparaat draaien; houd dat twee tellen tegen.',
      'Breathe out and press the handle straight ahead over two counts until your arms are extended. The cable tries to turn you towards the machine; resist it for two counts.',
    ],
    [
      'Adem in en haal je handen in twee tellen terug naar je borstbeen, langs dezelfde rechte lijn.',
      'Breathe in and bring your hands back to your breastbone over two counts along the same straight line.',
    ],
    [
      'Let op: wijken je handen naar het apparaat uit, dan wint de kabel. Leun ook niet de andere kant op om hem tegen te houden. Je romp blijft staan als een paal en alleen je armen bewegen.',
      'Watch out: if your hands drift towards the machine, the cable is winning. Do not lean the other way to hold it off either. Your trunk stands like a post and only your arms move.',
    ],
    [
      'Doe 6 tot 12 keer en draai je dan om voor de andere kant. Twee of drie blokjes is vaak al genoeg; noteer het ingestelde gewicht. Zet je voeten dichter bij elkaar voordat je zwaarder gaat.',
      'Do 6 to 12, then turn round for the other side. Two or three plates on the stack is often enough; log the weight you set. Move your feet closer together before you go heavier.',
    ],
  ],
  abs_21: [
    [
      'Lus de band om de staander van je optrekrek, op borsthoogte. Een deurstang kan ook als je hem op die hoogte kunt vastschroeven; klemmen alleen is niet genoeg. Ga er met je zij naartoe staan, houd de band met beide handen tegen je borstbeen en stap weg tot hij strak is.',
      'Loop the band round the upright of your pull-up station at chest height. A doorway bar also works if it can be screwed in at that height; one that merely clamps will not do. Stand side-on, hold the band to your breastbone with both hands and step away until it is taut.',
    ],
    [
      'Adem uit en strek je armen in twee tellen recht voor je uit. Hoe verder je handen van je af zijn, hoe harder de band aan je romp draait; blijf daar twee tellen.',
      'Breathe out and extend your arms straight in front of you over two counts. The further your hands are from you, the harder the band twists your trunk; stay there for two counts.',
    ],
    [
      'Buig je ellebogen in twee tellen terwijl je inademt, tot je handen weer bij je borstbeen zijn. Geef de band ook nu geen centimeter naar opzij.',
      'Bend your elbows over two counts as you breathe in, until your hands are back at your breastbone. Even now, do not give the band a centimetre sideways.',
    ],
    [
      'Let op: trek eerst een paar keer aan de band voordat je begint, met je gezicht afgewend. Zit hij op een scherpe rand of schuift hij langs de staander, dan kan hij losschieten of knappen.',
      'Watch out: before you begin, give the band a few tugs with your face turned away. If it sits on a sharp edge or slides along the upright, it can fly off or snap.',
    ],
    [
      'Maak alle herhalingen af en wissel van kant door je om te draaien, op dezelfde afstand van de staander. Leg daar een stukje tape neer. Een halve pas verder weg is de eerste stap zwaarder, een dikkere band de tweede. Noteer 0 kg.',
      'Finish your repetitions and change sides by turning round at the same distance from the upright; mark the spot with tape. Half a step further away is the first way to make it harder, a thicker band the second. Log 0 kg.',
    ],
  ],
  abs_22: [
    [
      'Ga met je zij naar de hoge pulley staan, op ruim een armlengte afstand. Pak de enkele greep met beide handen over elkaar en draai je borst ernaartoe. Zet je voeten breder dan je schouders; je armen zijn bijna gestrekt.',
      "Stand side-on to the high pulley, a good arm's length away. Hold the single handle with one hand over the other and turn your chest towards it. Place your feet wider than your shoulders; your arms are almost straight.",
    ],
    [
      'Adem uit en draai je romp en heupen in twee tellen weg van het apparaat. Je handen gaan schuin voor je langs, van boven je ene schouder naar je andere heup, en de hiel aan de kant van het apparaat komt los.',
      'Breathe out and turn your trunk and hips away from the machine over two counts. Your hands travel diagonally across you, from above one shoulder to the opposite hip, and the heel on the machine side lifts.',
    ],
    [
      'Adem in en laat de kabel je in drie tellen terugdraaien. Jij remt; het gewicht mag niet neerkomen.',
      'Breathe in and let the cable turn you back over three counts. You do the braking; the weight must not touch down.',
    ],
    [
      'Let op: blijven je heupen vaststaan terwijl je doordraait, dan moet je onderrug de hele draai maken, en daar is hij niet voor gebouwd. Laat je knie en voet aan de kant van het apparaat meedraaien.',
      'Watch out: if your hips stay fixed while you keep turning, your lower back has to make the whole twist, and it is not built for that. Let the knee and foot on the machine side turn with you.',
    ],
    [
      'Werk 6 tot 12 keer naar één kant, draai je om en doe de andere kant met hetzelfde gewicht. Begin licht genoeg om halverwege te kunnen stoppen. Noteer het ingestelde gewicht en ga omhoog als dat stoppen bij 12 nog lukt.',
      'Work 6 to 12 times to one side, turn round and do the other side with the same weight. Start light enough to be able to stop halfway. Log the weight you set, and go up if you can still stop like that at 12.',
    ],
  ],
  abs_23: [
    [
      'Ga met je zij naar de lage pulley staan en pak de enkele greep met beide handen. Buig je knieën, duw je heupen iets naar achteren en draai naar het apparaat, tot je handen naast je dichtstbijzijnde knie zijn. Houd je rug lang.',
      'Stand side-on to the low pulley and take the single handle in both hands. Bend your knees, push your hips back slightly and turn towards the machine until your hands are beside the nearer knee. Keep your back long.',
    ],
    [
      'Adem uit, duw je benen in de vloer en breng je handen in twee tellen schuin omhoog, tot boven je andere schouder. Je komt overeind terwijl je draait, alsof je een koffer op een hoge plank zet.',
      'Breathe out, drive your legs into the floor and take two counts to bring your hands diagonally up above your other shoulder. You rise as you turn, like putting a suitcase on a high shelf.',
    ],
    [
      'Adem in en volg de kabel in drie tellen terug. Zak door je knieën en heupen, niet door je rug bol te maken.',
      'Breathe in and follow the cable back over three counts. Go down by bending your knees and hips, not by rounding your back.',
    ],
    [
      'Let op: til je de greep alleen met je armen, dan geven je schouders het snel op. Begin bij je voeten. Leun bovenin niet achterover; je eindigt lang, met je ribben boven je bekken.',
      'Watch out: if you lift the handle with your arms alone, your shoulders soon give out. Start from your feet. Do not lean back at the top; you finish tall, with your ribs over your pelvis.',
    ],
    [
      'Omhoog kun je meestal minder aan dan omlaag, dus begin een blokje lichter dan bij de woodchop. Doe 6 tot 12 keer, draai je om en herhaal dat aan de andere kant. Het getal op het apparaat is wat je noteert.',
      'You can usually handle less going up than coming down, so start one plate lighter than for the woodchop. Do 6 to 12, turn round and repeat on the other side. The number on the machine is what you log.',
    ],
  ],
  abs_24: [
    [
      'Zoek een vrije strook van minstens tien passen. Zet een dumbbell naast je voet, zak door je knieën en til hem met een rechte rug op, zoals een koffer. Laat hem langs je been hangen; je andere arm blijft leeg.',
      'Find a clear stretch of at least ten paces. Stand a dumbbell beside your foot, bend your knees and pick it up with a straight back, like a suitcase. Let it hang beside your leg; your other arm stays empty.',
    ],
    [
      'Loop met korte passen en start de tijd. Maak je lang, houd je schouders even hoog en adem gewoon door. Laat de dumbbell niet tegen je been rusten.',
      'Walk with short steps and start the clock. Stand tall, keep your shoulders level and just keep breathing. Do not let the dumbbell rest against your leg.',
    ],
    [
      'Draai aan het eind met een ruime bocht en loop terug. Is je tijd om, zak dan door je knieën om de dumbbell neer te zetten en pak hem met je andere hand.',
      'At the end, turn in a wide curve and walk back. When your time is up, bend your knees to put the dumbbell down and take it in your other hand.',
    ],
    [
      'Let op: de meeste mensen leunen weg van het gewicht en merken het niet. Loop eens naar een spiegel toe: je riem en schouders horen horizontaal te blijven. Zet hem neer voordat je greep het begeeft, niet erna.',
      'Watch out: most people lean away from the weight without noticing. Walk towards a mirror: your belt and shoulders should stay horizontal. Put it down before your grip fails, not after.',
    ],
    [
      'Loop aan elke kant 15 tot 40 seconden en noteer de tijd van één kant plus het gewicht van de dumbbell. Lukt 40 seconden recht, neem dan een zwaardere en begin weer bij 15. Geen ruimte? Marcheer op de plaats.',
      'Walk for 15 to 40 seconds on each side and log the time for one side plus the weight of the dumbbell. If you stay upright for 40, take a heavier one and go back to 15. No room? March on the spot.',
    ],
  ],
  abs_25: [
    [
      'Kniel op een dikke mat met het ab wheel voor je op de vloer. Pak de handvatten en zet het wiel onder je schouders. Strek je armen, knijp je billen aan en maak je rug een klein beetje bol.',
      'Kneel on a thick mat with the ab wheel on the floor in front of you. Hold the handles and place the wheel under your shoulders. Straighten your arms, squeeze your glutes and round your back very slightly.',
    ],
    [
      'Adem in en rol het wiel in drie tellen naar voren. Je heupen en schouders gaan samen vooruit, tot het punt waar je rug nog net niet hol trekt.',
      'Breathe in and roll the wheel forward over three counts. Your hips and shoulders move forward together, to the point just before your back starts to arch.',
    ],
    [
      'Adem uit en trek het wiel met gestrekte armen terug tot onder je schouders. Begin die weg door je buik aan te spannen, niet door je billen naar achteren te steken.',
      'Breathe out and draw the wheel back under your shoulders with straight arms. Begin that journey by tightening your stomach, not by sticking your hips back.',
    ],
    [
      'Let op: zakt je onderrug door, dan hangt je hele gewicht aan je wervels. Ga daar niet doorheen maar laat je rustig op je buik zakken en rol de volgende keer minder ver. Een steek in je rug betekent stoppen.',
      'Watch out: if your lower back gives way, your whole weight hangs on your spine. Do not fight through it; ease yourself down onto your stomach and roll less far next time. A sharp pain in your back means stop.',
    ],
    [
      'Kniel eerst met je gezicht naar een muur, zodat het wiel daar na een halve meter stopt. Lukken er 12, schuif dan een handbreedte naar achteren. Kun je nog geen 40 seconden planken, begin dan daarmee. Noteer 0 kg.',
      'At first, kneel facing a wall so that it stops the wheel after half a metre. When you manage 12, move back by the width of a hand. If you cannot hold a plank for 40 seconds yet, start there. Log 0 kg.',
    ],
  ],
};
