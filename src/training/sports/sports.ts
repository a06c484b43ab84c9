/**
 * How the time of a session matters: it limits the number of exercises, it grows over the weeks, or
 * it is the length of a class.
 */
type SportTiming = 'budget' | 'open' | 'class';

/**
 * One sport a person can choose, with the texts that explain it and the numbers for planning it.
 * The id ties it to the rest: sportsTasks reads the keys of the intake's sports as ids, builds
 * task ids from them and looks the name up again through byId. An id that no entry has still gives
 * week items, only under the general name 'Sport'.
 */
export interface Sport {
  /** Lower-case letters only: task ids are split on "_" to find the sport. */
  readonly id: string;
  /**
   * Dutch text for display, which sportsTasks copies into the week item. Nothing is looked up by
   * it, so it may hold spaces, capitals and signs such as the dot in 'Boksen · techniek &
   * zaktraining'.
   */
  readonly name: string;
  /**
   * A phrase of a few words without a full stop, unlike the three texts below, which are whole
   * sentences.
   */
  readonly focus: string;
  /**
   * What the training does for the body, in sentences that speak to the reader as 'je'.
   */
  readonly benefit: string;
  /**
   * Holds more than equipment: cautions stand here too, such as no sparring for boxing and a
   * specialised teacher during pregnancy for yoga. Shortening a text to a list of gear would lose
   * them.
   */
  readonly needs: string;
  /**
   * Follows the order of a session, beginning with a gentle start, so the sentences can't be
   * swapped around.
   */
  readonly steps: string;
  /**
   * Strength is the one sport with 'budget'. The endurance sports, from walking to swimming, have
   * 'open', and the five from dance to pilates have 'class', each with 60 minutes as its default.
   */
  readonly timing: SportTiming;
  /**
   * Whole minutes for one session, from 25 to 60 in this list. The week's tasks don't read it:
   * they take their minutes from the intake, where running: [25, 40] gives sport_running_0 with 25
   * minutes and sport_running_1 with 40.
   */
  readonly defaultMinutes: number;
}

/**
 * The order counts, as it is the order of display. Each id must occur once, because byId is built
 * from this list and a later entry would replace an earlier one with the same id. Two ids are also
 * written out in the code for the week's tasks: 'strength', which is left out there, and
 * 'running', whose open sessions are matched with loose runs. Renaming either one here alone would
 * break that link.
 */
const all: readonly Sport[] = [
  {
    id: 'strength',
    name: 'Krachttraining',
    focus: 'Spieren & belastbaarheid',
    benefit:
      'Je wordt sterker, houdt je spieren op peil en geeft je botten een prikkel om stevig te blijven. Tillen, traplopen en opstaan kosten je daardoor minder moeite.',
    needs:
      'Je eigen lichaamsgewicht is genoeg om te beginnen. Met dumbbells of de apparaten van een sportschool maak je oefeningen stap voor stap zwaarder.',
    steps:
      'Warm op met een lichte set van je eerste oefening. Train daarna rustig en gecontroleerd en stop een set als je nog een of twee herhalingen over hebt.',
    timing: 'budget',
    defaultMinutes: 30,
  },
  {
    id: 'walk',
    name: 'Wandelen',
    focus: 'Laagdrempelige conditie',
    benefit:
      'Wandelen houdt je hart en benen fit en vraagt zo weinig herstel dat het bijna elke dag kan. In een stevig tempo bouw je er ook echt conditie mee op.',
    needs:
      'Schoenen die goed zitten en een route die je prettig vindt. Draag in het donker iets wat licht geeft of weerkaatst.',
    steps:
      'Begin vijf minuten rustig. Loop daarna zo stevig door dat je sneller ademt maar nog kunt praten, en neem de laatste minuten gas terug.',
    timing: 'open',
    defaultMinutes: 30,
  },
  {
    id: 'running',
    name: 'Hardlopen',
    focus: 'Conditie & duurvermogen',
    benefit:
      'Hardlopen traint je hart en longen en went je benen aan langere inspanning. Bouw je rustig op, dan krijgen ook je pezen en botten de tijd om sterker te worden.',
    needs:
      'Hardloopschoenen die bij je voeten passen en een vlakke route. Begin je net, wissel hardlopen dan af met wandelen.',
    steps:
      'Wandel eerst vijf minuten stevig door. Loop daarna in een tempo waarin je nog korte zinnen kunt zeggen en wandel vijf minuten uit.',
    timing: 'open',
    defaultMinutes: 25,
  },
  {
    id: 'cycling',
    name: 'Fietsen',
    focus: 'Conditie met weinig schokken',
    benefit:
      'Fietsen traint je hart en bovenbenen terwijl het zadel je gewicht draagt. Daardoor houd je het lang vol zonder dat je knieën en enkels schokken opvangen.',
    needs:
      'Een fiets of hometrainer met het zadel zo hoog dat je knie onderin licht gebogen blijft. Draag buiten bij voorkeur een helm.',
    steps:
      'Trap vijf tot tien minuten licht in. Rijd daarna met een soepel, vlot beentempo en schakel lichter zodra je gaat stampen. Fiets rustig uit.',
    timing: 'open',
    defaultMinutes: 40,
  },
  {
    id: 'rowing',
    name: 'Roeien',
    focus: 'Conditie & coördinatie',
    benefit:
      'Roeien laat je benen, rug en armen samenwerken en traint tegelijk je hart en longen. Je leert kracht en ritme combineren zonder harde schokken voor je gewrichten.',
    needs:
      'Een roeimachine met stevige voetriemen en instelbare weerstand. Op het water begin je met les bij een roeivereniging.',
    steps:
      'Roei vijf minuten licht in. Duw eerst met je benen, kantel dan je romp en trek als laatste je armen in. Ga omgekeerd terug en roei rustig uit.',
    timing: 'open',
    defaultMinutes: 25,
  },
  {
    id: 'swimming',
    name: 'Zwemmen',
    focus: 'Conditie met lage gewrichtsbelasting',
    benefit:
      'Zwemmen traint je hele lichaam en je ademhaling terwijl het water een groot deel van je gewicht draagt. Dat is prettig als lopen of springen je gewrichten te veel belast.',
    needs:
      'Een zwembad met banen, badkleding en eventueel een zwembril. Kies een bad met toezicht als je je nog onzeker voelt in het water.',
    steps:
      'Zwem een paar banen rustig in. Wissel daarna vlotte banen af met korte rust aan de kant en sluit af met een paar kalme banen.',
    timing: 'open',
    defaultMinutes: 30,
  },
  {
    id: 'dance',
    name: 'Dansen',
    focus: 'Conditie & plezier',
    benefit:
      'Dansen verbetert je conditie, balans en coördinatie terwijl je vooral met de muziek bezig bent. Nieuwe passen leren houdt ook je hoofd aan het werk.',
    needs:
      'Een les of video op jouw niveau, schoenen waarmee je soepel kunt draaien en een vloer die niet glad is.',
    steps:
      'Maak op rustige muziek je enkels, heupen en schouders los. Leer de passen eerst langzaam, dans ze dan op tempo en eindig met rustig bewegen.',
    timing: 'class',
    defaultMinutes: 60,
  },
  {
    id: 'boxing',
    name: 'Boksen · techniek & zaktraining',
    focus: 'Conditie & coördinatie',
    benefit:
      'Boksen traint je conditie, snelheid en coördinatie: een goede stoot begint bij je voeten en loopt via je romp naar je hand. Door de korte rondes kun je telkens even herstellen.',
    needs:
      'Bandages, bokshandschoenen, een stootzak en uitleg van een trainer. We plannen geen sparren of contacttraining in.',
    steps:
      'Warm vijf minuten op met touwtjespringen of schaduwboksen. Doe daarna rondes van twee minuten op techniek en zak, met een minuut rust ertussen.',
    timing: 'class',
    defaultMinutes: 60,
  },
  {
    id: 'kickboxing',
    name: 'Kickboksen · zonder contact',
    focus: 'Conditie & hele lichaam',
    benefit:
      'Kickboksen combineert stoten, knieën en trappen en vraagt daardoor iets van je hele lichaam. Je werkt aan je conditie, je balans op één been en soepele heupen.',
    needs:
      'Een begeleide les zonder sparren of contact. Neem bandages en handschoenen mee en vraag de trainer of je scheenbeschermers nodig hebt.',
    steps:
      'Warm je heupen en enkels goed op. Oefen elke trap eerst langzaam en laag, maak er dan korte combinaties van en eindig met rustig bewegen.',
    timing: 'class',
    defaultMinutes: 60,
  },
  {
    id: 'yoga',
    name: 'Yoga & mobiliteit',
    focus: 'Beweeglijkheid & balans',
    benefit:
      'Yoga houdt je gewrichten beweeglijk en traint balans en kracht in rustige houdingen. De aandacht voor je ademhaling helpt veel mensen om te ontspannen.',
    needs:
      'Een mat en kleding waarin je vrij beweegt. Ben je zwanger, kies dan een gespecialiseerde docent en doe geen hot yoga.',
    steps:
      'Begin met een paar minuten rustig ademen. Ga langzaam van houding naar houding, rek niet door pijn heen en blijf aan het eind even liggen.',
    timing: 'class',
    defaultMinutes: 60,
  },
  {
    id: 'pilates',
    name: 'Pilates',
    focus: 'Rompcontrole & coördinatie',
    benefit:
      'Bij pilates leer je je romp stil te houden terwijl je armen en benen bewegen. Die controle komt van pas bij krachttraining, bij tillen en als je lang moet zitten.',
    needs:
      'Een mat en een les op jouw niveau. Ben je zwanger, was je dat kort geleden of ben je net geopereerd, kies dan gespecialiseerde begeleiding.',
    steps:
      'Zoek eerst liggend een rustige ademhaling. Doe daarna van elke oefening weinig, langzame herhalingen en stop zodra je romp gaat meebewegen.',
    timing: 'class',
    defaultMinutes: 60,
  },
];

/**
 * Both members hold the same Sport objects, so a new entry in the list is found by id without
 * further work. The empty prototype matters for keys such as 'constructor': on an ordinary object
 * that lookup would give the built-in Object function, whose name 'Object' would then appear as
 * the name of a week item. Here it gives undefined, and the caller's own fallback applies.
 * Readonly holds for the type checker only; nothing is frozen at run time.
 */
export const PelaSports = {
  /** In the order in which screens and charts list them. */
  all,
  /** Without a prototype: an id from outside finds a sport or nothing. */
  byId: Object.assign(
    Object.create(null),
    Object.fromEntries(all.map((sport) => [sport.id, sport])),
  ) as Readonly<Record<string, Sport | undefined>>,
};
