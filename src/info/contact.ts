/*
 * Supplies the contact page in Dutch and English as plain data: a title, a lead and a list of
 * sections with markup. The markup is built once, when the module loads, so the language is chosen
 * by the nl or en key and not by say. Both languages have the same four sections in the same
 * order, and a change to one needs the same change in the other.
 */
import { html } from '../kit/markup';
import { contact, type InfoPages } from './page';

/**
 * Section ids are Dutch in both languages, so an address ending in #toegang finds the same section
 * on either page. The link to the privacy page follows that rule too: the file differs per
 * language, while the anchor meenemen-en-wissen stays the same and has to exist in both. The words
 * handed to contact are a phrase within the sentence, so they must read well after "via". The
 * texts also describe things the app does, such as requesting a new confirmation email on the
 * sign-in screen or finding Manage privacy under Settings; when such a screen or label changes,
 * both languages need new wording.
 */
export const contactPage: InfoPages = {
  nl: {
    title: 'Contact',
    lead: 'Een vraag, een fout gezien of ergens op vastgelopen? Laat het weten.',
    sections: [
      {
        id: 'bereiken',
        title: 'Zo bereik je ons',
        text: html`
          <p>Je bereikt de beheerder via ${contact('de uitnodiging die je kreeg')}.</p>
          <p>Gaat er iets mis in de app? Vertel dan kort wat je deed, wat je zag en op welk toestel en in welke browser. Een schermafbeelding helpt. Stuur nooit je wachtwoord mee, en laat gezondheidsgegevens weg die voor je vraag niet nodig zijn.</p>`,
      },
      {
        id: 'toegang',
        title: 'Toegang en inloggen',
        text: html`
          <ul>
            <li><strong>Nog geen account?</strong> Tavomi werkt op uitnodiging. Vraag de beheerder om een persoonlijke link.</li>
            <li><strong>Wachtwoord vergeten?</strong> De beheerder kan je een link sturen waarmee je een nieuw wachtwoord kiest.</li>
            <li><strong>Geen bevestigingsmail?</strong> Kijk eerst bij ongewenste mail. Op het inlogscherm vraag je een nieuwe aan.</li>
          </ul>`,
      },
      {
        id: 'zelf-regelen',
        title: 'Dit regel je zelf',
        text: html`
          <p>Je gegevens downloaden, je toestemming intrekken of je account verwijderen kan in de app, zonder iemand te vragen. Open Instellingen en kies <strong>Privacy beheren</strong>. <a href="/privacy.html#meenemen-en-wissen">Lees wat elke keuze doet</a>.</p>`,
      },
      {
        id: 'gezondheid',
        title: 'Klachten of pijn?',
        text: html`
          <p>Tavomi geeft geen medisch advies en ook wij kunnen je klachten niet beoordelen. Bel je huisarts, of buiten kantooruren de huisartsenpost. Bel bij een noodgeval 112.</p>`,
      },
    ],
  },
  en: {
    title: 'Contact',
    lead: 'A question, a mistake you spotted, or stuck somewhere? Let us know.',
    sections: [
      {
        id: 'bereiken',
        title: 'How to reach us',
        text: html`
          <p>You can reach the administrator via ${contact('the invitation you received')}.</p>
          <p>Is something going wrong in the app? Tell us briefly what you did, what you saw, and which device and browser you use. A screenshot helps. Never send your password, and leave out health details that your question doesn’t need.</p>`,
      },
      {
        id: 'toegang',
        title: 'Access and signing in',
        text: html`
          <ul>
            <li><strong>No account yet?</strong> Tavomi works by invitation. Ask the administrator for a personal link.</li>
            <li><strong>Forgot your password?</strong> The administrator can send you a link to choose a new one.</li>
            <li><strong>No confirmation email?</strong> Check your spam folder first. You can request another on the sign-in screen.</li>
          </ul>`,
      },
      {
        id: 'zelf-regelen',
        title: 'What you can do yourself',
        text: html`
          <p>You can download your data, withdraw your consent or delete your account in the app, without asking anyone. Open Settings and choose <strong>Manage privacy</strong>. <a href="/privacy-en.html#meenemen-en-wissen">Read what each choice does</a>.</p>`,
      },
      {
        id: 'gezondheid',
        title: 'Pain or other symptoms?',
        text: html`
          <p>Tavomi gives no medical advice, and we can’t assess your symptoms either. Call your doctor or an out-of-hours service. In an emergency, call 112 or your local emergency number.</p>`,
      },
    ],
  },
};
