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
  ['Even geduld…', 'One moment…'],
  ['Log in met je eigen account.', 'Sign in with your own account.'],
  [
    'De verbinding is nog niet ingesteld. Neem contact op met de beheerder.',
    'The connection has not been set up yet. Contact the administrator.',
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
  ['Sessie controleren…', 'Checking your session…'],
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
  ['Onleesbaar logboek downloaden ↓', 'Download unreadable logbook ↓'],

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
  ['Synchronisatie herstellen', 'Restore sync'],

  ['Apptaal', 'App language'],
  ['Back-up & synchronisatie', 'Backup & sync'],
  [
    'Onbekend back-upformaat. Kies het bestand dat je maakt met ‘Exporteer back-up’, bij Instellingen → Back-up & synchronisatie.',
    'Unknown backup format. Choose the file that you make with ‘Export backup’, under Settings → Backup & sync.',
  ],
  ['Uitloggen', 'Sign out'],

  ['Kies een back-up van maximaal 2 MB.', 'Choose a backup of at most 2 MB.'],
  ['Geen geldig JSON-back-upbestand.', 'Not a valid JSON backup file.'],
  ['Wacht tot de synchronisatie klaar is.', 'Wait until syncing is done.'],
  ['Wacht tot synchroniseren klaar is.', 'Wait until syncing is done.'],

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
];
