/** An exercise of the fixed one-year plan. Texts are Dutch, one sentence after the other. */
export interface FixedExercise {
  /**
   * exerciseSet copies this text into the set of a new draft, so the draft holds the wording from
   * the moment it was made. Where repetitions count per side, some names say so themselves;
   * perSide doesn't add it to the text.
   */
  name: string;
  /**
   * Free text rather than a union: the compiler won't notice when two exercises for the same area
   * are spelled differently.
   */
  area: string;
  /**
   * Decides more than a label. After two good sessions at the top, stepUpHint proposes a harder
   * variant for 'body', the same exercise without weight for 'core', and the smallest weight step
   * for the other two. canIncrease accepts 'compound' and 'isolation' even when every row is at 0
   * kg. Fixed exercises carry no equipment, so a 'body' or 'core' one passes there only when some
   * row has more than 0 kg.
   */
  kind: 'compound' | 'isolation' | 'body' | 'core';
  /**
   * Where recommendation starts over: the first time, after more than 14 days without the
   * exercise, after a hard session, in a recovery week and after a step up. nextTarget also
   * returns it when any row was not done or has no count. It must not exceed max, because clamp
   * applies max last and would then return max for every value.
   */
  min: number;
  /**
   * Both a ceiling and a threshold. With a range of 8 to 12, a lowest count of 11 gives a target
   * of 12, and a lowest count of 12 gives 13, which clamp brings back to 12. A step up needs every
   * row done with at least this many, at one weight, in two sessions running. When carryOver finds
   * 14 in the first row, the target becomes 12 while the row itself keeps 14.
   */
  max: number;
  /** Repetitions count per side. */
  perSide?: true;
  /** An easier alternative. */
  fallback?: FixedExerciseId;
  /**
   * For the ids in withSteps, define puts a getter over this text that prefers the library's tip.
   * This one is still needed there, as it shows whenever the library has none or an empty one.
   */
  tip: string;
  /**
   * Advice in words, unrelated to the boolean of the same name in a Recommendation. In the entries
   * with a fallback this text also names that alternative, so the two have to change together.
   */
  easy: string;
  /**
   * Tells which number the person types as kg, and so what the logbook's weights mean. The
   * convention differs per exercise: the leg curl counts only the added discs, a squat with a bar
   * counts the bar too. Weights of different sessions are compared and carried over as bare
   * numbers, so changing a convention here gives earlier entries another meaning. A typed 0 is a
   * real weight to sameWeight, unlike an empty field.
   */
  load: string;
}

/**
 * The record below must have exactly these keys, and fallback can only name one of them. The ids
 * are also what sessions store as their exercise and what history is looked up by, so after a
 * rename earlier sessions are no longer found. withSteps and the aliases are looked up with plain
 * strings, so the compiler does not catch a rename there. Fallbacks may chain, as from
 * deadbug_reach to deadbug_taps to kneelift, and should end at an entry without one.
 */
export type FixedExerciseId =
  | 'kneelift'
  | 'squat2'
  | 'lowrow'
  | 'incline'
  | 'curl'
  | 'pulldown2'
  | 'extension'
  | 'lowrow_single'
  | 'pulldown_single'
  | 'lowrow_pause'
  | 'pulldown_pause'
  | 'deadbug_taps'
  | 'birddog'
  | 'deadbug_reach'
  | 'sidebridge';

/**
 * Without 'as const', kind would widen to string and perSide to boolean, and the entries that
 * spread this would no longer fit FixedExercise. The range holds for one side: 8 means 8 left and
 * 8 right, together one set. After two sessions with every row at 10, the advised target drops
 * back to 6, still without weight.
 */
const core = { kind: 'core', min: 6, max: 10, perSide: true } as const;
/**
 * Counts for both sides together unless an entry adds perSide itself, as the one-armed versions
 * do. For example, rows of 10, 9 and 8 done at one weight in a session that wasn't hard lead
 * nextTarget to 9: the lowest count plus one.
 */
const compound = { kind: 'compound', min: 8, max: 12 } as const;
/**
 * After a gap of 14 days the advice still builds on the last counts; from 15 days on it returns to
 * 10. Because of this kind, an increase can be chosen even from 0 kg, which for these exercises
 * means a lever without discs: adding 2.5 then gives 2.5.
 */
const isolation = { kind: 'isolation', min: 10, max: 15 } as const;

/**
 * Each entry spreads its preset first, so a field written after it wins. The incline push-up has
 * no preset and states its kind and range itself. exercises.ts turns every entry into a definition
 * once, when that module loads, and looks here before the library, so an id used in both places
 * resolves to the entry here.
 */
export const fixedExercises: Readonly<Record<FixedExerciseId, FixedExercise>> = {
  kneelift: {
    ...core,
    name: 'Liggend knieheffen · per kant',
    area: 'Buik & romp',
    tip: 'Ga op je rug liggen met gebogen knieën en je voeten plat op de grond. Adem uit, span je onderbuik licht aan en til één voet op tot je knie boven je heup staat. Je bekken en onderrug blijven daarbij stil liggen. Zet je voet zacht terug en wissel van kant.',
    easy: 'Til je voet maar een paar centimeter op, of schuif je hiel over de grond naar je toe. Stop de set als je buik naar buiten bolt of je onderrug hol trekt. Stop helemaal bij pijn of een zwaar gevoel in je bekken.',
    load: 'Gebruik geen extra gewicht en vul 0 kg in. Tel de herhalingen per kant: 8 betekent 8 keer links en 8 keer rechts. Beide kanten samen zijn één set.',
  },
  squat2: {
    ...compound,
    name: 'Squat',
    area: 'Benen & billen',
    tip: 'Zet je voeten op schouderbreedte met je tenen iets naar buiten. Buig je heupen en knieën tegelijk, alsof je op een stoel gaat zitten. Laat je knieën dezelfde kant op wijzen als je tenen en houd je hele voet op de grond. Adem uit en duw de vloer van je weg om op te staan.',
    easy: 'Zet een stevige stoel achter je, raak de zitting licht aan en sta weer op. Zak alleen zo diep als je zonder pijn en met een rechte rug kunt. Stop de set als je knieën naar binnen vallen of je hielen loskomen.',
    load: '0 kg betekent alleen je lichaamsgewicht, en daar begin je mee. Gaat dat makkelijk, houd dan een lichte schijf tegen je borst en vul dat gewicht in. Train je later met een stang, tel dan het gewicht van de stang mee.',
  },
  lowrow: {
    ...compound,
    name: 'Cable row · lage pulley',
    area: 'Rug & armen',
    tip: 'Ga rechtop voor de lage pulley zitten, met je voeten stevig neergezet en je knieën licht gebogen. Trek de greep naar je onderste ribben en laat je ellebogen langs je lichaam naar achteren gaan. Houd je schouders laag en je romp stil. Laat de kabel rustig terugkomen tot je armen bijna gestrekt zijn.',
    easy: 'Kies minder gewicht als je achterover moet leunen om de greep bij je te krijgen. Stop de set zodra je gaat zwaaien of je schouders optrekt. Stop helemaal bij pijn in je schouder of onderrug.',
    load: 'Vul de belasting in die je op de kabel instelt, met de vaste lage pulley. Vergelijk dat getal alleen met trainingen op dezelfde opstelling. Op een ander toestel voelt hetzelfde getal vaak lichter of zwaarder.',
  },
  incline: {
    kind: 'body',
    min: 8,
    max: 12,
    name: 'Verhoogde push-up',
    area: 'Borst, schouders & armen',
    tip: 'Zet je handen iets breder dan je schouders op een bankje dat niet kan schuiven. Maak van je hoofd tot je hielen één rechte lijn en span je buik en billen aan. Zak met je borst naar de rand, met je ellebogen schuin naar achteren. Adem uit en duw jezelf omhoog zonder je heupen te laten doorzakken.',
    easy: 'Kies een hogere steun, zoals een stevig aanrecht of de muur. Hoe rechter je staat, hoe lichter het wordt. Stop de set als je heupen doorzakken, en stop helemaal bij pijn in je schouder of pols.',
    load: '0 kg betekent je eigen lichaamsgewicht. Extra gewicht is niet nodig: een lagere steun maakt de oefening al zwaarder.',
  },
  curl: {
    ...isolation,
    name: 'Leg curl · bankje',
    area: 'Achterkant bovenbenen',
    tip: 'Ga op je buik liggen met je knieën net voorbij de rand van het bankje en de rol vlak boven je hielen. Buig je knieën en breng de rol rustig naar je billen. Houd je heupen op het bankje. Laat de rol in drie tellen zakken en stop vlak voordat je knieën helemaal gestrekt zijn.',
    easy: 'Haal de extra schijven van de hefboom of buig je knieën minder ver. Schiet er kramp in je bovenbeen, stop dan de set en strek je been voorzichtig. Stop helemaal bij pijn in of achter je knie.',
    load: 'Vul alleen de extra schijven in die je op de hefboom legt. 0 kg betekent dat er geen schijven op liggen. De hefboom zelf telt niet mee.',
  },
  pulldown2: {
    ...compound,
    name: 'Lat pulldown · hoge pulley',
    area: 'Rug & armen',
    tip: 'Pak de stang iets breder dan je schouders vast en ga rechtop onder de hoge pulley zitten. Breng eerst je schouders omlaag en trek de stang dan voor je gezicht langs naar je bovenborst. Laat je ellebogen naar de grond wijzen. Laat de stang rustig omhooggaan tot je armen bijna gestrekt zijn.',
    easy: 'Kies minder gewicht of trek de stang alleen tot je kin. Stop de set als je achterover gaat hangen om de stang omlaag te krijgen. Trek nooit achter je nek en stop helemaal bij pijn in je schouder.',
    load: 'Vul de belasting in die je op de kabel instelt, met de vaste hoge pulley. Vergelijk dat getal alleen met trainingen op dezelfde opstelling.',
  },
  extension: {
    ...isolation,
    name: 'Leg extension · bankje',
    area: 'Voorkant bovenbenen',
    tip: 'Ga rechtop zitten met je knieholtes tegen de rand van het bankje en de rol op je onderbenen, net boven je voeten. Houd het bankje vast en strek je knieën rustig. Span je bovenbenen bovenin één tel aan. Laat de rol langzaam zakken en houd je billen op het bankje.',
    easy: 'Haal de extra schijven van de hefboom of strek je knieën minder ver. Blijf in het deel van de beweging dat geen pijn doet. Stop helemaal bij pijn rond je knieschijf.',
    load: 'Vul alleen de extra schijven in die je op de hefboom legt. 0 kg betekent dat er geen schijven op liggen. De hefboom zelf telt niet mee.',
  },
  lowrow_single: {
    ...compound,
    perSide: true,
    name: 'Eénarmige cable row · lage pulley',
    area: 'Rug & romp',
    fallback: 'lowrow',
    tip: 'Ga rechtop voor de lage pulley zitten en pak de greep met één hand. Trek je elleboog langs je lichaam naar achteren tot je hand naast je ribben is. Houd je borst recht naar voren, zodat je romp niet meedraait. Strek je arm rustig, maak alle herhalingen af en wissel dan van kant.',
    easy: 'Kies minder gewicht en steun met je vrije hand op het bankje. Blijft je romp meedraaien, kies dan het alternatief: de cable row met twee armen. Stop bij pijn in je schouder of onderrug.',
    load: 'Vul de kabelbelasting voor één arm in en tel de herhalingen per kant. Neem het gewicht van de cable row met twee armen niet over: begin hier lichter.',
  },
  pulldown_single: {
    ...compound,
    perSide: true,
    name: 'Eénarmige pulldown · hoge pulley',
    area: 'Rug & romp',
    fallback: 'pulldown2',
    tip: 'Ga rechtop onder de hoge pulley zitten en pak de greep met één hand. Breng je schouder omlaag en trek je elleboog naar je zij. Houd beide billen op je plek en leun niet opzij. Laat de greep rustig omhooggaan, maak alle herhalingen af en wissel dan van kant.',
    easy: 'Kies minder gewicht en maak de beweging iets korter. Hang je toch scheef, kies dan het alternatief: de lat pulldown met twee armen. Stop bij pijn in je schouder.',
    load: 'Vul de kabelbelasting voor één arm in en tel de herhalingen per kant. Begin opnieuw licht: het gewicht van de pulldown met twee armen geldt hier niet.',
  },
  lowrow_pause: {
    ...compound,
    name: 'Cable row met pauze · lage pulley',
    area: 'Rug & armen',
    fallback: 'lowrow',
    tip: 'Begin zoals bij de gewone cable row: rechtop, met je voeten stevig neergezet. Trek de greep naar je onderste ribben en houd hem daar twee tellen stil. Blijf ademen en houd je schouders laag. Laat de kabel daarna rustig terugkomen.',
    easy: 'Kies minder gewicht of houd maar één tel stil. Schiet de greep meteen terug, kies dan het alternatief: de cable row zonder pauze. Stop bij pijn in je schouder of onderrug.',
    load: 'Vul de belasting in die je op de kabel instelt. Door de pauze past een lager gewicht dan bij de gewone cable row vaak beter.',
  },
  pulldown_pause: {
    ...compound,
    name: 'Lat pulldown met pauze · hoge pulley',
    area: 'Rug & armen',
    fallback: 'pulldown2',
    tip: 'Begin zoals bij de gewone lat pulldown: rechtop, met je handen iets breder dan je schouders. Trek de stang naar je bovenborst en houd hem daar twee tellen stil. Blijf ademen en houd je schouders laag. Laat de stang daarna rustig omhooggaan.',
    easy: 'Kies minder gewicht of houd maar één tel stil. Trekt de stang je schouders omhoog, kies dan het alternatief: de lat pulldown zonder pauze. Stop bij pijn in je schouder.',
    load: 'Vul de belasting in die je op de kabel instelt. Kies een gewicht dat licht genoeg is om de stang twee tellen stil te houden.',
  },
  deadbug_taps: {
    ...core,
    name: 'Dead bug · hiel aantikken per kant',
    area: 'Buik & romp',
    fallback: 'kneelift',
    tip: 'Ga op je rug liggen en til je benen één voor één op, tot je knieën boven je heupen staan. Adem uit en laat één voet zakken tot je hiel de grond aantikt. Je knie blijft gebogen en je onderrug blijft stil. Breng je been terug en wissel van kant.',
    easy: 'Laat je voet maar halverwege zakken. Trekt je onderrug hol of bolt je buik naar buiten, kies dan het alternatief: liggend knieheffen. Stop bij pijn in je rug of een zwaar gevoel in je bekken.',
    load: 'Gebruik geen extra gewicht en vul 0 kg in. Tel elke tik met je hiel als één herhaling, per kant.',
  },
  birddog: {
    ...core,
    name: 'Bird dog · per kant',
    area: 'Buik, rug & romp',
    fallback: 'kneelift',
    tip: 'Ga op handen en knieën zitten, met je handen onder je schouders en je knieën onder je heupen. Schuif één been naar achteren en til het op tot hoogstens heuphoogte, terwijl je de andere arm naar voren strekt. Houd je rug stil en je heupen naar de grond gericht. Kom rustig terug en wissel van kant.',
    easy: 'Laat beide handen staan en strek alleen je been. Blijft je bekken kantelen of doen je polsen pijn, kies dan het alternatief: liggend knieheffen. Stop bij pijn in je rug.',
    load: 'Gebruik geen extra gewicht en vul 0 kg in. Tel de herhalingen per kant. Schrijf bij je notities welke variant je deed: alleen je been, of je arm en been samen.',
  },
  deadbug_reach: {
    ...core,
    name: 'Dead bug · arm en hiel per kant',
    area: 'Buik & romp',
    fallback: 'deadbug_taps',
    tip: 'Ga op je rug liggen met je knieën boven je heupen en je handen naar het plafond. Adem uit en laat één hiel zakken, terwijl je de andere arm langs je hoofd naar achteren brengt. Ga niet verder dan je onderrug stil kan blijven liggen. Kom terug en wissel van kant.',
    easy: 'Maak de beweging van je arm en je been kleiner. Trekt je onderrug toch hol, kies dan het alternatief: de dead bug waarbij je alleen je hiel aantikt. Stop bij pijn in je rug, schouder of bekken.',
    load: 'Gebruik geen extra gewicht en vul 0 kg in. Eén arm en het andere been samen zijn één herhaling, en je telt per kant.',
  },
  sidebridge: {
    ...core,
    name: 'Zijbrug vanaf knieën · per kant',
    area: 'Zijkant buik & romp',
    fallback: 'kneelift',
    tip: 'Ga op je zij liggen met gebogen knieën en je elleboog recht onder je schouder. Duw je onderarm in de grond en til je heup op tot je schouder, heup en knie op één lijn staan. Zak rustig terug tot je heup de grond bijna raakt. Maak alle herhalingen af en wissel dan van kant.',
    easy: 'Til je heup minder hoog op en steun met je bovenste hand voor je op de grond. Krijg je pijn in je schouder of lukt het niet zonder in te zakken, kies dan het alternatief: liggend knieheffen. Stop bij pijn in je rug.',
    load: 'Gebruik geen extra gewicht en vul 0 kg in. Tel hoe vaak je je heup optilt, per kant, dus geen seconden.',
  },
};
