/** What people call things, in both languages, by where it stands on the settings screen. */
export const settingsSynonyms: readonly (readonly [address: string, words: string])[] = [
  [
    '#settings-account',
    'account profiel profile e-mail email mailadres adres wachtwoord password uitloggen logout sign out afmelden inloggen login synchroniseren synchronisatie sync cloud opslaan save logboek logbook',
  ],
  [
    '#settings-modules',
    '3d lichaamsmodel body model onderdelen modules functies features recepten recipes trainen training dagboek diary agenda calendar voortgang progress gewicht weight water beloningen rewards aanzetten uitzetten enable disable toggle weergave display kiezen choose mijn tavomi',
  ],
  [
    '.home-recipes-settings',
    'home startscherm dashboard receptenkaart recipe card weergave display overzicht overview',
  ],
  [
    '.reward-settings',
    'beloningen rewards badges vieringen celebrations animatie animation mijlpalen milestones gewoontes habits',
  ],
  [
    '#settings-profile',
    'profiel profile intake trainingsprofiel training profile materiaal equipment sporten sports sport ervaring experience schema plan tijd time niveau level situatie situation',
  ],
  [
    '[data-coach-intake]',
    'sportkeuze sport choice beschikbare tijd available time materiaal equipment persoonlijke situatie personal situation meetmoment measurement logboek log trainingslogboek',
  ],
  [
    '#life-card',
    'situatie situation levensfase life zwanger zwangerschap pregnant pregnancy herstel recovery borstvoeding breastfeeding pauze pause blessure injury bevalling',
  ],
  [
    '#profile-form',
    'gewichtsmijlpalen mijlpalen milestones streefgewicht target weight doelgewicht goal weight startgewicht start weight startdatum start date insights',
  ],
  [
    '#settings-nutrition-goals',
    'voeding nutrition food eten water drinken drink doelen goals dagdoel daily target calorieën calories kcal macro macros eiwit protein koolhydraten carbs carbohydrates vet fat',
  ],
  [
    '#diary-settings-goals-form',
    'dagboek diary insights doelen goals dagdoelen daily goals calorieën calories kcal water',
  ],
  [
    '[data-cooking-enabled]',
    'koken cooking kookherinnering cooking reminder herinnering reminder melding meldingen notification notifications portie portion gerecht dish recept recipe twee uur two hours',
  ],
  [
    '#settings-reminders',
    'herinneringen reminders meldingen notificaties notifications push alerts melding herinnering reminder',
  ],
  [
    '#notifications-card',
    'meldingen notificaties notifications push herinnering herinneringen reminder reminders alerts alert geluid sound trillen vibrate bellen ring meetmoment weegmoment measurement weight gewicht agenda calendar kookwekker cooking timer timer koken lopende sessie statusbalk status bar vaste melding sticky ongoing training workout rust rest uitzetten aanzetten disable enable off on uit aan stil silent mute android telefoon phone toestemming permission browser systeeminstellingen system settings',
  ],
  [
    '#settings-language',
    'taal language english engels nederlands dutch vertaling translation apptaal app language',
  ],
  ['#settings-theme', 'weergave thema donker licht dark light systeem appearance theme'],
  ['#settings-data', 'app gegevens data'],
  [
    '#export-data',
    'back-up backup export exporteren importeren import download herstellen restore bestand file json cloud cloudversie synchronisatie sync conflict opslaan bewaren keep overzetten transfer',
  ],
  [
    '#metrics-card',
    'statistieken statistics metrics analytics anoniem anonymous gebruik usage meten tracking beheerder admin dashboard delen share',
  ],
  ['.native-settings', 'android telefoon phone widget startscherm home screen app versie version'],
  [
    '[data-show-intro]',
    'uitleg explanation rondleiding tour intro introductie introduction help hulp onderdelen modules',
  ],
  [
    '.content-about',
    'over about inhoud content bronnen sources versie version informatie information licentie licence contact',
  ],
  [
    '#settings-privacy',
    'privacy gegevens data toestemming consent verwijderen delete remove account wissen erase avg gdpr downloaden download exporteren export gezondheid health',
  ],
  [
    '#settings-danger',
    'uitloggen logout sign out afmelden opnieuw beginnen start over reset wissen erase logboek logbook verwijderen delete account',
  ],
  ['#body-model-settings', '3d lichaam body model man vrouw woman figuur figure'],
];
