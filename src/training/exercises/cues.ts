import type { StepPair } from './steps/types';
import type { FamilyKey } from './tables';

/** What to watch, and what not to do, in every exercise of a movement family. */
export const familyCues: Readonly<Record<FamilyKey, StepPair>> = {
  press: [
    'Houd het gewicht, je pols en je onderarm in één lijn met je elleboog, met je schouderbladen naar achteren en omlaag. Laat het gewicht niet op je borst stuiteren.',
    'Keep the weight, your wrist and your forearm in line with your elbow, with your shoulder blades back and down. Do not bounce the weight off your chest.',
  ],
  pushup: [
    'Houd je hoofd, romp en heupen in één lijn en zak met alles tegelijk. Laat je onderrug niet doorhangen en steek je kin niet vooruit.',
    'Keep your head, trunk and hips in one line and lower them all together. Do not let your lower back sag or poke your chin forward.',
  ],
  wallpush: [
    'Beweeg vanuit je enkels, met je lichaam als één rechte plank. Breng je borst naar de muur, niet alleen je hoofd.',
    'Move from your ankles with your body as one straight board. Bring your chest to the wall, not just your head.',
  ],
  scapula: [
    'Houd je ellebogen gestrekt en laat alleen je schouderbladen naar elkaar toe en weer uit elkaar glijden. Zak niet door je onderrug.',
    'Keep your elbows straight and let only your shoulder blades slide together and apart. Do not sag through your lower back.',
  ],
  fly: [
    'Houd je ellebogen steeds even licht gebogen, alsof je een dikke boom omhelst. Ga niet verder open dan voor je schouders prettig voelt.',
    'Keep the same slight bend in your elbows, as if hugging a thick tree. Do not open further than feels comfortable for your shoulders.',
  ],
  row: [
    'Trek je ellebogen langs je lichaam naar achteren en houd je romp stil. Leun niet achterover om het gewicht in beweging te krijgen.',
    'Pull your elbows back along your body and keep your trunk still. Do not lean back to get the weight moving.',
  ],
  bentrow: [
    'Houd je rug lang en stil terwijl je je ellebogen naar achteren trekt. Kom niet omhoog met je borst om het gewicht een zwaai te geven.',
    'Keep your back long and still while you pull your elbows back. Do not raise your chest to swing the weight up.',
  ],
  pulldown: [
    'Stuur je ellebogen omlaag naar je zij en trek de greep vóór je gezicht langs. Trek nooit achter je nek en hang niet achterover.',
    'Drive your elbows down to your sides and pull the handle down in front of your face. Never pull behind your neck and do not hang back.',
  ],
  pullup: [
    'Trek eerst je schouders omlaag, weg van je oren, en breng dan je ellebogen naar je ribben. Zwaai of schop niet met je benen.',
    'First draw your shoulders down, away from your ears, then bring your elbows to your ribs. Do not swing or kick your legs.',
  ],
  inverted: [
    'Houd je lichaam recht van schouders tot hielen en trek je borst naar je handen. Laat je heupen niet zakken en steek je kin niet omhoog.',
    'Keep your body straight from shoulders to heels and pull your chest to your hands. Do not let your hips drop or reach up with your chin.',
  ],
  pullover: [
    'Beweeg vanuit je schouders en houd de lichte buiging in je ellebogen gelijk. Laat je ribben niet omhoogkomen en maak je onderrug niet hol.',
    'Move from your shoulders and keep the slight bend in your elbows the same. Do not let your ribs flare or your lower back arch.',
  ],
  yraise: [
    'Til je armen op vanuit je schouderbladen; een paar centimeter is genoeg. Houd je voorhoofd naar de vloer en trek je schouders niet op.',
    'Lift your arms from your shoulder blades; a few centimetres are enough. Keep your forehead facing the floor and do not shrug.',
  ],
  overhead: [
    'Duw het gewicht recht omhoog en houd je ribben boven je bekken. Maak je onderrug niet hol om de laatste centimeters te halen.',
    'Press the weight straight up and keep your ribs over your pelvis. Do not arch your lower back to reach the last few centimetres.',
  ],
  landpress: [
    'Duw de stang schuin naar voren en omhoog en laat je schouderblad meekomen. Leun niet achterover en trek je schouder niet op.',
    'Press the bar forward and up and let your shoulder blade travel with it. Do not lean back or shrug your shoulder.',
  ],
  raise: [
    'Leid met je ellebogen en stop op schouderhoogte, met je schouders laag. Haal geen vaart uit je heupen of romp.',
    'Lead with your elbows and stop at shoulder height, keeping your shoulders low. Do not take a swing from your hips or trunk.',
  ],
  front: [
    'Til met bijna gestrekte armen tot schouderhoogte en blijf rechtop staan. Leun niet achterover en zwaai het gewicht niet omhoog.',
    'Lift with nearly straight arms to shoulder height and stay upright. Do not lean back or swing the weight up.',
  ],
  reversefly: [
    'Beweeg je armen wijd naar buiten met licht gebogen ellebogen, vanuit de achterkant van je schouders. Trek je schouders niet op naar je oren.',
    'Move your arms out wide with slightly bent elbows, from the back of your shoulders. Do not shrug towards your ears.',
  ],
  facepull: [
    'Trek het touw naar je voorhoofd met je ellebogen hoog en eindig met je handen naast je oren. Steek je hoofd niet naar voren.',
    'Pull the rope to your forehead with your elbows high and finish with your hands beside your ears. Do not push your head forward.',
  ],
  rotation: [
    'Houd je elleboog 90 graden gebogen tegen je zij en draai alleen je onderarm naar buiten. Laat je pols niet knikken en je romp niet meedraaien.',
    'Keep your elbow bent at 90 degrees against your side and rotate only your forearm outwards. Do not bend your wrist or turn your trunk.',
  ],
  squat: [
    'Houd druk op je hele voet en laat je knieën dezelfde kant op wijzen als je tenen. Laat je knieën niet naar binnen vallen bij het opstaan.',
    'Keep pressure on your whole foot and let your knees point the same way as your toes. Do not let your knees cave in as you stand up.',
  ],
  lunge: [
    'Zak recht omlaag en houd je voorste hiel op de vloer, met je knie boven je tenen gericht. Laat die knie niet naar binnen vallen.',
    'Sink straight down and keep your front heel on the floor, with your knee tracking over your toes. Do not let that knee fall inwards.',
  ],
  lateral: [
    'Laat je knieën in de richting van je tenen wijzen en houd je romp rustig. Laat je knieën niet naar binnen zakken als je gewicht van been wisselt.',
    'Point your knees the way your toes point and keep your trunk quiet. Do not let your knees drift inwards as your weight changes legs.',
  ],
  stepup: [
    'Zet je hele voet op de verhoging en duw jezelf met dat been omhoog. Zet je niet af met je onderste voet en laat je niet terugvallen.',
    'Put your whole foot on the step and push yourself up with that leg. Do not push off with your lower foot or drop back down.',
  ],
  legext: [
    'Houd je billen op de zitting en strek je knieën in een rustig tempo. Schop de rol niet omhoog en laat het gewicht niet terugvallen.',
    'Keep your hips on the seat and straighten your knees at a steady pace. Do not kick the roller up or let the weight drop back.',
  ],
  legcurl: [
    'Houd je heupen tegen het bankje gedrukt terwijl je je hiel naar je bil trekt. Til je bekken niet op en laat het gewicht niet terugvallen.',
    'Keep your hips pressed into the bench while you pull your heel towards your buttock. Do not lift your pelvis or let the weight drop back.',
  ],
  hinge: [
    'Duw je heupen naar achteren met een lange rug en licht gebogen knieën. Stop zodra je rug rond wil worden; je hoeft de vloer niet te halen.',
    'Push your hips back with a long back and slightly bent knees. Stop as soon as your back wants to round; you need not reach the floor.',
  ],
  slidecurl: [
    'Houd je heupen van de vloer, ook terwijl je je benen strekt. Wordt je onderrug hol of zakt je bekken, strek dan minder ver.',
    'Keep your hips off the floor, also while you straighten your legs. If your lower back arches or your pelvis drops, do not extend as far.',
  ],
  bridge: [
    'Duw je heupen omhoog tot je romp en bovenbenen één lijn vormen en knijp je billen aan. Ga niet hoger door je onderrug hol te maken.',
    'Push your hips up until your trunk and thighs form one line and squeeze your glutes. Do not go higher by arching your lower back.',
  ],
  kickback: [
    'Beweeg alleen je been, vanuit je heup, en span je bil aan in de eindstand. Maak je onderrug niet hol om je voet verder te krijgen.',
    'Move only your leg, from the hip, and tighten your glute in the end position. Do not arch your lower back to get your foot further.',
  ],
  abduct: [
    'Breng je been vanuit je heup naar opzij en houd je bekken stil. Kantel je romp niet om je been hoger te krijgen.',
    'Take your leg out to the side from the hip and keep your pelvis still. Do not tilt your trunk to get your leg higher.',
  ],
  clam: [
    'Houd je heupen recht boven elkaar en je hielen samen terwijl je bovenste knie opengaat. Rol je bekken niet naar achteren.',
    'Keep your hips stacked and your heels together while your top knee opens. Do not roll your pelvis backwards.',
  ],
  calf: [
    'Kom recht omhoog over je grote en tweede teen en laat je hielen langzaam zakken. Kantel niet naar de buitenkant van je voet en veer niet.',
    'Rise straight up over your big and second toe and lower your heels slowly. Do not roll to the outside of your foot or bounce.',
  ],
  seatedcalf: [
    'Houd je knieën in dezelfde buiging en beweeg alleen vanuit je enkels. Veer niet onderin en duw niet mee met je handen.',
    'Keep the same bend in your knees and move only from your ankles. Do not bounce at the bottom or help with your hands.',
  ],
  tibialis: [
    'Trek je voorvoet naar je scheenbeen en houd je hiel op zijn plaats. Laat je voet niet terugvallen, maar laat hem langzaam zakken.',
    'Pull your forefoot towards your shin and keep your heel in place. Do not let your foot drop back; lower it slowly.',
  ],
  biceps: [
    'Houd je bovenarm stil en buig alleen je elleboog, met een rechte pols. Zwaai niet met je romp en laat het gewicht niet terugvallen.',
    'Keep your upper arm still and bend only your elbow, with a straight wrist. Do not swing your trunk or let the weight drop back.',
  ],
  triceps: [
    'Houd je bovenarm op zijn plaats en strek alleen je elleboog. Help niet mee door je schouder of romp te bewegen.',
    'Keep your upper arm in place and straighten only your elbow. Do not help by moving your shoulder or trunk.',
  ],
  overtri: [
    'Houd je bovenarmen naast je hoofd en strek alleen je ellebogen. Laat je ellebogen niet wijd wegdraaien en maak je onderrug niet hol.',
    'Keep your upper arms beside your head and straighten only your elbows. Do not let your elbows flare wide or your lower back arch.',
  ],
  skull: [
    'Houd je bovenarmen stil en laat het gewicht langzaam zakken door je ellebogen te buigen. Laat het nooit naar je gezicht toe vallen.',
    'Keep your upper arms still and lower the weight slowly by bending your elbows. Never let it drop towards your face.',
  ],
  deadbug: [
    'Houd je onderrug licht tegen de mat en adem rustig door. Komt je rug los, ga dan niet verder maar maak de beweging kleiner.',
    'Keep your lower back lightly against the mat and keep breathing. If your back comes away, do not go further but make the movement smaller.',
  ],
  birddog: [
    'Reik met je hand en voet ver van elkaar weg en houd beide heupen even hoog. Draai je bekken niet open en zak niet door je onderrug.',
    'Reach your hand and foot far away from each other and keep both hips level. Do not let your pelvis turn open or your lower back sag.',
  ],
  crunch: [
    'Rol je ribben naar je bekken en houd ruimte tussen je kin en borst. Trek niet aan je hoofd en buig niet vanuit je heupen.',
    'Curl your ribs towards your pelvis and keep some space between chin and chest. Do not pull on your head or bend from your hips.',
  ],
  reversecrunch: [
    'Rol je bekken rustig van de mat en breng je knieën naar je borst. Zwaai niet met je benen en laat je heupen niet terugploffen.',
    'Curl your pelvis gently off the mat and bring your knees to your chest. Do not swing your legs or let your hips flop back.',
  ],
  legraise: [
    'Laat je benen alleen zo ver zakken als je onderrug tegen de mat blijft. Laat ze niet vallen en duw je hoofd niet in de mat.',
    'Lower your legs only as far as your lower back stays against the mat. Do not let them drop or push your head into the mat.',
  ],
  situp: [
    'Rol je rug geleidelijk op en weer af, met je kin los van je borst. Trek niet aan je hoofd en gooi je armen niet naar voren.',
    'Roll your back up and down gradually, with your chin off your chest. Do not pull on your head or throw your arms forward.',
  ],
  plank: [
    'Houd je schouders, heupen en knieën in één lijn en span je buik en billen aan. Laat je onderrug niet doorhangen en houd je adem niet vast.',
    'Keep your shoulders, hips and knees in one line and tighten your abs and glutes. Do not let your lower back sag or hold your breath.',
  ],
  sideplank: [
    'Zet je elleboog recht onder je schouder en duw je heupen hoog. Laat je bovenste schouder niet naar voren rollen en houd je adem niet vast.',
    'Place your elbow right under your shoulder and push your hips high. Do not let your top shoulder roll forward or hold your breath.',
  ],
  sidebridge: [
    'Til je heupen recht omhoog vanuit je onderste zij, met je elleboog onder je schouder. Draai je borst niet naar de vloer.',
    'Lift your hips straight up from your lower side, with your elbow under your shoulder. Do not turn your chest towards the floor.',
  ],
  pallof: [
    'Strek je armen midden voor je borst en houd je heupen en schouders recht vooruit. Laat de weerstand je niet opzij draaien.',
    'Extend your arms in front of the middle of your chest and keep your hips and shoulders square. Do not let the resistance turn you.',
  ],
  chop: [
    'Draai je ribben en heupen samen en laat je armen volgen. Trek niet alleen met je armen en draai niet door vanuit je onderrug.',
    'Turn your ribs and hips together and let your arms follow. Do not pull with your arms alone or keep twisting from your lower back.',
  ],
  carry: [
    'Loop rechtop met korte, rustige passen en houd beide schouders even hoog. Leun niet naar het gewicht toe en ook niet ervan weg.',
    'Walk tall with short, calm steps and keep both shoulders level. Lean neither towards the weight nor away from it.',
  ],
  rollout: [
    'Rol alleen zo ver uit als je ribben laag blijven en je rug niet hol wordt. Beweeg je heupen mee naar voren; laat ze niet achter.',
    'Roll out only as far as your ribs stay down and your back does not arch. Move your hips forward with you; do not leave them behind.',
  ],
};

/** Exercises for which the cue of their family would be wrong or miss the point. */
export const exerciseCues: Readonly<Record<string, StepPair>> = {
  back_20: [
    'Houd je ellebogen gestrekt en trek alleen je schouderbladen omlaag. Dit is een kleine beweging, geen volledige pull-up.',
    'Keep your elbows straight and draw only your shoulder blades down. This is a small movement, not a full pull-up.',
  ],
  calves_21: [
    'Houd je knieën en heupen stil en duw alleen vanuit je enkels. Dit is een enkelbeweging, geen leg press met gebogen benen.',
    'Keep your knees and hips still and push only from your ankles. This is an ankle movement, not a bent-leg press.',
  ],
  triceps_25: [
    'Buig in je ellebogen en houd je romp recht van hoofd tot hielen. Laat je borst niet zakken zoals bij een push-up.',
    'Bend at your elbows and keep your trunk straight from head to heels. Do not lower your chest as in a push-up.',
  ],
  glutes_22: [
    'Houd de dumbbell tussen je benen, dicht bij je zwaartepunt. Strek je heupen en knieën tegelijk en laat je heupen niet vooruitlopen.',
    'Keep the dumbbell between your legs, close to your centre of mass. Extend your hips and knees together and do not let your hips rise first.',
  ],
  glutes_23: [
    'Houd de kettlebell dicht bij je lichaam en duw de vloer van je weg. Trek hem nooit omhoog met een ronde rug.',
    'Keep the kettlebell close to your body and push the floor away. Never pull it up with a rounded back.',
  ],
};

/** Every cue with its twin, and the one for the way back from a hang. */
export const cuePairs: readonly StepPair[] = [
  ...Object.values(familyCues),
  ...Object.values(exerciseCues),
  ['Zak langzaam terug tot een comfortabele hang.', 'Lower slowly back to a comfortable hang.'],
];
