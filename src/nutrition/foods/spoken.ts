/** What people type, and the word under which the lists have it; all in lower case without accents. */
const spellings: Readonly<Record<string, string>> = {
  aardbeienjam: 'jam',
  cappuchino: 'cappuccino',
  cappucino: 'cappuccino',
  capuccino: 'cappuccino',
  cherrytomaat: 'tomaat',
  cherrytomaatjes: 'tomaat',
  coke: 'cola',
  cookie: 'koekje',
  cookies: 'koekje',
  energydrank: 'energydrink',
  framboos: 'frambozen',
  raspberry: 'raspberries',
  blueberry: 'blueberries',
  blackberry: 'blackberries',
  fries: 'frites',
  frietje: 'frites',
  frietjes: 'frites',
  frikadel: 'frikandel',
  frikadellen: 'frikandel',
  gebakje: 'taart',
  houmous: 'hummus',
  humus: 'hummus',
  kibbeling: 'lekkerbekje',
  kibbelingen: 'lekkerbekje',
  kippenpoot: 'drumstick',
  kippenpoten: 'drumstick',
  meatball: 'gehaktbal',
  meatballs: 'gehaktbal',
  monster: 'energydrink',
  oatmeal: 'havermout',
  pannekoek: 'pannenkoek',
  pannekoeken: 'pannenkoek',
  paprikachips: 'chips',
  redbull: 'red bull',
  rusk: 'beschuit',
  rusks: 'beschuit',
  sinasappel: 'sinaasappel',
  sinasappels: 'sinaasappel',
  snert: 'erwtensoep',
  snoeptomaatjes: 'tomaat',
  sperzieboontjes: 'sperziebonen',
  spiegelei: 'gebakken ei',
  stampot: 'stamppot',
  strawberries: 'aardbei',
  strawberry: 'aardbei',
  suikerklontje: 'suiker',
  suikerklontjes: 'suiker',
  taartpunt: 'taart',
  tomatoes: 'tomato',
  tompoes: 'tompouce',
  tompoezen: 'tompouce',
  walnoot: 'walnoten',
  yogurt: 'yoghurt',
};

/** The same for words that belong together. */
const phrases: Readonly<Record<string, string>> = {
  'black coffee': 'zwarte koffie',
  'bruin brood': 'tarwebrood bruin',
  'bruine boterham': 'tarwebrood bruin',
  'bruine boterhammen': 'tarwebrood bruin',
  'wit brood': 'witbrood',
  'witte boterham': 'witbrood',
  'witte boterhammen': 'witbrood',
  'boiled egg': 'gekookt ei',
  'boiled eggs': 'gekookt ei',
  'fried egg': 'gebakken ei',
  'fried eggs': 'gebakken ei',
  'cola zero': 'cola light',
  'iced tea': 'icetea',
  'filet americain naturel': 'filet americain',
  "jus d'orange": 'sinaasappelsap',
  'soy milk': 'sojamelk',
  'strawberry jam': 'jam',
  'veggie burger': 'vegaburger',
};

/** "Kopje koffie": how much of it is chosen later. */
const measures =
  /^(?:een |a )?(?:blikje|cup|flesje|glas|glaasje|glass|handje|kop|kopje|plak|plakje|portie|schaaltje|slice|snee|stuk|stukje|zak|zakje)(?: of)? (?=\S)/;

/** A query in the words of the lists. */
export function asListed(query: string): string {
  const typed = query.trim().replace(/['’]s\b/g, '');
  const known = phrases[typed];
  if (known) return known;
  return typed.replace(measures, '').replace(/[a-z0-9]+/g, (word) =>
    // A word such as "constructor" is on every record.
    Object.hasOwn(spellings, word) ? spellings[word]! : word,
  );
}
