import type { PhrasePair } from '.';

/** What the hosted service and the session have to say. */
export const cloudPhrases: readonly PhrasePair[] = [
  ['Nieuwe accounts zijn nog niet ingeschakeld.', 'New registrations have not been enabled yet.'],
  [
    'Bevestig eerst je e-mailadres. Je kunt hieronder een nieuwe bevestigingsmail aanvragen.',
    'Confirm your email address first. You can request another confirmation email below.',
  ],
  [
    'Kies een sterker wachtwoord. Gebruik minimaal 8 tekens.',
    'Choose a stronger password. Use at least 8 characters.',
  ],
  [
    'De mailservice staat dit e-mailadres nog niet toe. De beheerder moet de e-mailinstellingen controleren.',
    'The email service does not allow this email address yet. The administrator needs to check the email settings.',
  ],
  [
    'Er zijn te veel e-mails aangevraagd. Wacht even en probeer later opnieuw.',
    'Too many emails have been requested. Please wait and try again later.',
  ],
  ['Controleer of je e-mailadres klopt.', 'Check that your email address is correct.'],
  [
    'Inloggen lukt niet. Controleer e-mailadres en wachtwoord.',
    'Could not sign in. Check your email address and password.',
  ],
  [
    'Te veel pogingen. Wacht even en probeer opnieuw.',
    'Too many attempts. Please wait and try again.',
  ],
  [
    'De aanmeldservice kan je verzoek nu niet verwerken. Probeer later opnieuw.',
    'The authentication service cannot process your request right now. Try again later.',
  ],
  [
    'Controleer je toestemming voor je persoonlijke logboek. Je lokale invoer blijft bewaard.',
    'Review consent for your personal logbook. Your local entries are saved.',
  ],
  [
    'Er zijn lokale wijzigingen en een nieuwere cloudversie. Kies welke versie je wilt gebruiken.',
    'There are local changes and a newer cloud version. Choose which version to use.',
  ],
  [
    'Je sessie is verlopen. Log opnieuw in om je bewaarde invoer te synchroniseren.',
    'Your session expired. Sign in again to sync your saved entries.',
  ],
  [
    'Opslaan lukt nu niet. Je lokale invoer blijft bewaard. Probeer later opnieuw.',
    'Unable to save right now. Your local entries are saved. Try again later.',
  ],
  [
    'Je logboek is te groot voor de cloud. Op dit apparaat blijft alles bewaard. Download een back-up via Instellingen en verwijder daarna oude trainingen of maaltijden.',
    'Your logbook is too large for the cloud. Everything stays on this device. Download a backup under Settings, then delete old workouts or meals.',
  ],
  [
    'De verbinding duurt te lang. Je invoer blijft lokaal bewaard.',
    'The connection is taking too long. Your entries remain saved on this device.',
  ],
  [
    'Geen verbinding. Je invoer blijft lokaal bewaard.',
    'No connection. Your entries remain saved on this device.',
  ],
  [
    'Vul eerst de publieke Supabase-instellingen in config in.',
    'Fill in the public Supabase settings in config first.',
  ],

  [
    'Je browser kan de login niet bewaren. Controleer of websiteopslag is toegestaan.',
    'Your browser cannot save the sign-in. Check that site storage is allowed.',
  ],
  ['Ongeldige aanmeldreactie.', 'Invalid sign-in response.'],
  ['Log eerst in.', 'Please sign in first.'],
  ['Je account is gewijzigd. Log opnieuw in.', 'Your account has changed. Sign in again.'],
  ['Je bent uitgelogd.', 'You are signed out.'],
  ['Log opnieuw in.', 'Sign in again.'],
  ['Accountcontrole mislukt.', 'Account check failed.'],
  ['Je bent uitgelogd. Je kunt later opnieuw kiezen.', 'You are signed out. You can choose later.'],

  ['Onverwachte database-reactie.', 'Unexpected database response.'],
  ['Ongeldige databaseversie.', 'Invalid database version.'],
  [
    'Op Android regelt de app zelf de meldingen.',
    'On Android the app takes care of notifications itself.',
  ],
  [
    'Deze browser ondersteunt hier geen push. Op iPhone: open eerst de geïnstalleerde app vanaf het beginscherm.',
    "This browser doesn't support push here. On iPhone: open the installed app from the home screen first.",
  ],
  [
    'De publieke pushsleutel is nog niet ingesteld. Zie de installatiehandleiding.',
    'The public push key has not been set up yet. See the installation guide.',
  ],
  [
    'Meldingen zijn niet toegestaan. Je kunt dit later aanpassen in de browserinstellingen.',
    'Notifications are not allowed. You can change this later in your browser settings.',
  ],
  [
    'Meldingen zijn nog niet klaar. Herlaad Tavomi en probeer opnieuw.',
    'Notifications are not ready yet. Reload Tavomi and try again.',
  ],
  [
    'Je browser kon geen pushmeldingen aanzetten. Kijk of meldingen in je browser en op je toestel zijn toegestaan, en probeer het daarna opnieuw.',
    'Your browser could not turn on push notifications. Check that notifications are allowed in your browser and on your device, then try again.',
  ],
];
