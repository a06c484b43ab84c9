import type { PhrasePair } from '.';

/** The frame, signing in, saving and syncing, and the settings. */
export const shellPhrases: readonly PhrasePair[] = [
  ['Naar Home', 'Go to Home'],
  ['Instellingen', 'Settings'],
  ['Informatie', 'Information'],
  ['Beloningen', 'Rewards'],
  ['Jouw plan. Jouw vooruitgang.', 'Your plan. Your progress.'],

  ['Tavomi openen…', 'Opening Tavomi…'],
  ['Even geduld, we halen je account op.', 'One moment, we are loading your account.'],
  ['Openen lukt even niet', 'We could not open Tavomi'],
  [
    'We kunnen je account nu niet laden. Controleer je verbinding en probeer opnieuw.',
    'We cannot load your account right now. Check your connection and try again.',
  ],
  ['Opnieuw proberen', 'Try again'],
  ['Naar inloggen', 'Go to sign in'],
  ['Je sessie is verlopen. Log opnieuw in.', 'Your session has expired. Please sign in again.'],

  ['JOUW MOMENT. JOUW VOORTGANG.', 'YOUR MOMENT. YOUR PROGRESS.'],
  ['Fijn dat je er bent.', 'Good to see you.'],
  ['Heb je al een account? Log hieronder in.', 'Already have an account? Sign in below.'],
  ['E-mailadres', 'Email address'],
  ['Wachtwoord', 'Password'],
  ['Inloggen →', 'Sign in →'],
  ['Even geduld…', 'One moment…'],
  ['Sessie controleren…', 'Checking your session…'],
  ['Log in met je eigen account.', 'Sign in with your own account.'],
  [
    'De verbinding is nog niet ingesteld. Neem contact op met de beheerder.',
    'The connection has not been set up yet. Contact the administrator.',
  ],
  ['Eerder op dit apparaat getraind?', 'Trained on this device before?'],
  [
    'Heb je je account op een ander apparaat verwijderd? Dan kun je niet meer inloggen. Wis dan wat dit apparaat er nog van bewaart.',
    'Did you delete your account on another device? Then you can no longer sign in. Clear what this device still keeps of it.',
  ],
  ['Dit apparaat wissen', 'Clear this device'],
  ['Download lokaal logboek ↓', 'Download local logbook ↓'],
  ['Nog geen toegang tot Tavomi?', 'No access to Tavomi yet?'],
  ['Op uitnodiging', 'By invitation'],
  ['Tavomi groeit stap voor stap', 'Tavomi is growing step by step'],
  [
    'Accounts worden op dit moment op aanvraag aangemaakt. Je stelt je account in via een persoonlijke uitnodiging.',
    'Accounts are currently created on request. You set up your account through a personal invitation.',
  ],
  ['Wil je toegang aanvragen? Mail ons via', 'Want to request access? Email us at'],
  ['Nog geen bevestigingsmail?', 'No confirmation email yet?'],
  ['Bevestigingsmail opnieuw aanvragen', 'Request another confirmation email'],
  ['Je kunt na één minuut opnieuw aanvragen.', 'You can request another one after a minute.'],
  [
    'Aanvraag verwerkt. Als dit e-mailadres nog bevestigd moet worden, ontvang je een link. Al bevestigd? Log dan direct in.',
    'Request processed. If this email address still needs to be confirmed, you will receive a link. Already confirmed? Sign in right away.',
  ],
  ['Voorwaarden', 'Terms'],
  ['Jouw dag. Jouw ritme.', 'Your day. Your rhythm.'],

  ['Gelukt', 'Done'],
  ['Je account is aangemaakt', 'Your account is ready'],
  ['Wachtwoord vergeten?', 'Forgot your password?'],
  [
    'Je wachtwoord is opgeslagen. Ga nu verder op je telefoon: installeer de Tavomi-app en log daar in met je e-mailadres en wachtwoord.',
    'Your password is saved. Now continue on your phone: install the Tavomi app and sign in there with your email address and password.',
  ],
  ['Open de installatiehulp →', 'Open the installation help →'],
  [
    'Liever in de browser? Dat kan ook, met hetzelfde e-mailadres en wachtwoord.',
    'Prefer the browser? That works too, with the same email address and password.',
  ],
  ['Hier inloggen ↓', 'Sign in here ↓'],

  [
    'De lokale gegevens konden niet worden gelezen. Exporteer of importeer een back-up via Instellingen; het origineel wordt niet overschreven.',
    'The data on this device could not be read. Export or import a backup through Settings; the original will not be overwritten.',
  ],
  ['Onleesbaar logboek', 'Unreadable logbook'],
  ['Onleesbaar logboek downloaden ↓', 'Download unreadable logbook ↓'],
  [
    'Het logboek op dit apparaat was onleesbaar. Je cloudversie is geladen; het origineel staat bij Instellingen.',
    'The logbook on this device could not be read. Your cloud version is loaded; the original is under Settings.',
  ],
  [
    'Op dit apparaat staat een logboek dat niet gelezen kon worden. Download het om het te bewaren of te laten herstellen.',
    'This device holds a logbook that could not be read. Download it to keep it or have it repaired.',
  ],
  [
    'Heb je het onleesbare logboek gedownload? Dan wissen we die kopie van dit apparaat.',
    'Did you download the unreadable logbook? Then we will erase that copy from this device.',
  ],

  ['Alles gesynchroniseerd.', 'Everything is synced.'],
  ['Nieuwe wijzigingen worden nog verstuurd.', 'New changes are still being sent.'],
  ['Cloudversie geladen.', 'Cloud version loaded.'],
  ['Ingelogd; persoonlijk logboek geladen.', 'Signed in; personal logbook loaded.'],
  ['Uitgelogd.', 'Signed out.'],
  [
    'Er staan lokale wijzigingen en een nieuwere cloudversie. Exporteer eerst een back-up.',
    'There are local changes and a newer cloud version. Export a backup first.',
  ],
  [
    'Je toestemming moet worden gecontroleerd. Kies Synchronisatie herstellen.',
    'Your consent needs review. Choose Restore sync.',
  ],
  [
    'Synchroniseren is niet gelukt. Je invoer staat veilig op dit apparaat; we proberen het straks opnieuw.',
    'Syncing did not work. Your entries are safe on this device; we will try again shortly.',
  ],
  [
    'Er is tijdens het ophalen nieuwe invoer gedaan. Probeer opnieuw.',
    'Something new was entered while loading. Please try again.',
  ],
  ['Synchroniseren…', 'Syncing…'],
  ['Synchronisatie herstellen', 'Restore sync'],
  ['Nog niet gesynchroniseerd', 'Not synced yet'],
  ['Opgeslagen in de cloud', 'Saved in the cloud'],
  ['Cloud klaar · log in', 'Cloud ready · sign in'],
  ['Alleen op dit apparaat', 'On this device only'],

  ['Persoonlijk logboek', 'Personal logbook'],
  ['Licht of donker', 'Light or dark'],
  [
    'Standaard volgt Tavomi. de instelling van je telefoon.',
    "By default Tavomi. follows your phone's setting.",
  ],
  ['Apptaal', 'App language'],
  ['Kies de taal waarin je Tavomi. gebruikt.', 'Choose your language for Tavomi.'],
  ['Back-up & synchronisatie', 'Backup & sync'],
  [
    'Exporteer een kopie van je volledige logboek om zelf te bewaren of over te zetten.',
    'Export a copy of your full logbook to keep or to transfer.',
  ],
  ['Exporteer back-up ↓', 'Export backup ↓'],
  [
    'Onbekend back-upformaat. Kies het bestand dat je maakt met ‘Exporteer back-up’, bij Instellingen → Back-up & synchronisatie.',
    'Unknown backup format. Choose the file that you make with ‘Export backup’, under Settings → Backup & sync.',
  ],
  ['Importeer back-up', 'Import backup'],
  ['Back-upbestand kiezen', 'Choose a backup file'],
  ['Cloudversie laden', 'Load cloud version'],
  [
    'Importeren vervangt je huidige logboek, ook in de cloud. Het voegt geen gegevens samen. Maak bij een synchronisatieconflict eerst een back-up voordat je de cloudversie laadt.',
    'Importing replaces your current logbook, in the cloud too. It does not merge data. With a sync conflict, make a backup first before you load the cloud version.',
  ],
  ['Hoe worden mijn gegevens bewaard?', 'How is my data kept?'],
  [
    'Je gegevens staan in je eigen account en als lokale kopie op dit apparaat. Bij openen en terugkeren haalt de app de cloudversie op wanneer er geen lokale wijzigingen wachten.',
    'Your data is in your own account and in a local copy on this device. When you open or return to the app it loads the cloud version, unless local changes are waiting.',
  ],
  [
    'Alleen als je gebruiksstatistieken deelt, wordt bij appgebruik ook een bezoekrecord met je account en het tijdstip bewaard, zonder locatie of apparaatdetails. Gebruik op een gedeeld apparaat een eigen browserprofiel.',
    'Only if you share usage statistics do we also record your visits, with your account and the time but without location or device details. On a shared device, use your own browser profile.',
  ],
  ['Uitloggen', 'Sign out'],
  ['Logboek opnieuw beginnen', 'Start a new logbook'],
  [
    'Dit wist je huidige logboek en synchroniseert het lege logboek met je account. Exporteer eerst een back-up als je je gegevens wilt bewaren.',
    'This erases your current logbook and syncs the empty logbook with your account. Export a backup first if you want to keep your data.',
  ],
  ['Huidige logboek wissen', 'Erase current logbook'],

  ['Back-up klaargezet voor downloaden.', 'Backup ready to download.'],
  ['Kies een back-up van maximaal 2 MB.', 'Choose a backup of at most 2 MB.'],
  ['Geen geldig JSON-back-upbestand.', 'Not a valid JSON backup file.'],
  ['Deze back-up is te groot voor je logboek.', 'This backup is too large for your logbook.'],
  ['Back-up geïmporteerd.', 'Backup imported.'],
  ['Wacht tot de synchronisatie klaar is.', 'Wait until syncing is done.'],
  ['Wacht tot synchroniseren klaar is.', 'Wait until syncing is done.'],
  [
    'De cloudversie vervangt lokale wijzigingen. Heb je die geëxporteerd en wil je doorgaan?',
    'The cloud version replaces local changes. Have you exported them and do you want to continue?',
  ],
  [
    'Er staan nog lokale wijzigingen klaar. Ze blijven op dit apparaat bewaard voor de volgende login. Toch uitloggen?',
    'Local changes are still waiting. They stay on this device for your next sign-in. Sign out anyway?',
  ],
  ['Logboek gewist; synchronisatie volgt.', 'Logbook erased; syncing follows.'],
  ['Logboek gewist.', 'Logbook erased.'],
  [
    'Niet alle lokale gegevens konden worden gewist. Wis de appopslag via je toestelinstellingen.',
    'Some local data could not be cleared. Clear app storage in your device settings.',
  ],
  [
    'Je account is in een ander venster gewijzigd. Log hier opnieuw in.',
    'Your account was changed in another window. Sign in here again.',
  ],

  [
    'Los eerst het opslag- of synchronisatieprobleem op.',
    'Resolve the storage or sync problem first.',
  ],
  ['Los eerst het synchronisatieprobleem op.', 'Resolve the sync problem first.'],
  [
    'Wacht tot je account klaar is met synchroniseren.',
    'Wait until your account has finished syncing.',
  ],
  ['Log eerst in.', 'Please sign in first.'],
  [
    'Je logboek is vol. Download een back-up via Instellingen en verwijder daarna oude trainingen of maaltijden.',
    'Your logbook is full. Download a backup under Settings, then delete old workouts or meals.',
  ],
  ['Je logboek nadert de opslaglimiet.', 'Your log is approaching the storage limit.'],
  [
    'Je logboek nadert de opslaglimiet. Exporteer eerst een back-up via Instellingen.',
    'Your log is approaching the storage limit. Export a backup via Settings first.',
  ],
  [
    'Maak eerst een back-up: je logboek nadert de opslaglimiet.',
    'Make a backup first: your log is approaching the storage limit.',
  ],
];
