/*
 * Holds the text of the terms page in Dutch and English, as data without logic. The list of pages
 * in index.ts files it under "abonnement", so it is built as abonnement.html and
 * abonnement-en.html. For each language the page builder takes the section titles twice, once for
 * the contents list and once as headings, and puts the text below. The last section holds the one
 * part that can change in the browser: its words about the invitation stay until start.ts puts a
 * mail link in their place. Without a notice, the page goes from its lead straight to the
 * contents.
 */
import { html } from '../kit/markup';
import { contact, type InfoPages } from './page';

/**
 * Both languages have the same six ids in the same order, so an anchor such as #kosten works in
 * either. Links inside the text are written by hand: the English half needs the "-en" file names
 * but keeps the Dutch anchor, as in /privacy-en.html#meenemen-en-wissen. That anchor is a section
 * id in privacy.ts; after a rename there the link still opens the page, but no longer at that
 * section. The 24 hours without a connection and the menu name "Privacy beheren" or "Manage
 * privacy" also appear in privacy.ts, so a change to either belongs in both files and both
 * languages.
 */
export const terms: InfoPages = {
  nl: {
    title: 'Voorwaarden',
    lead: 'Wat je van Tavomi mag verwachten, wat het kost en hoe je stopt.',
    sections: [
      {
        id: 'toegang',
        title: 'Je account',
        text: html`
          <p>Je krijgt toegang met een persoonlijke uitnodiging. Het account is voor jou alleen: houd je wachtwoord voor jezelf en gebruik op een gedeeld apparaat een eigen browserprofiel.</p>`,
      },
      {
        id: 'kosten',
        title: 'Kosten',
        text: html`
          <p>In Tavomi valt niets te kopen: er zijn geen betaalde onderdelen en je kunt er geen abonnement afsluiten. Vraagt de beheerder een bijdrage, dan spreken jullie die buiten de app af. Je trainingen pauzeren in de app verandert zo’n afspraak niet.</p>`,
      },
      {
        id: 'gezondheid',
        title: 'Jij kent je lichaam het best',
        text: html`
          <p>Tavomi helpt je plannen en bijhouden. Het is geen arts, fysiotherapeut of diëtist, en de schema’s en caloriedoelen zijn schattingen op basis van wat je zelf invult. Train binnen je grenzen, stop bij pijn of duizeligheid en overleg met een arts als je een aandoening hebt, medicijnen gebruikt of zwanger bent. <a href="/over-inhoud.html">Lees hoe de inhoud tot stand komt</a>.</p>`,
      },
      {
        id: 'beschikbaarheid',
        title: 'Beschikbaarheid en back-ups',
        text: html`
          <p>De app opent ook zonder verbinding, tot 24 uur nadat je hem op dat toestel voor het laatst met verbinding gebruikte, en stuurt je invoer door zodra dat weer kan. Toch kan er iets misgaan, met je toestel of met de server. Wil je zeker zijn van je gegevens, maak dan af en toe zelf een back-up: Instellingen, <strong>Back-up &amp; synchronisatie</strong>, <strong>Exporteer back-up</strong>.</p>`,
      },
      {
        id: 'stoppen',
        title: 'Stoppen',
        text: html`
          <p>Je stopt wanneer je wilt. Download eerst je gegevens als je ze wilt houden en verwijder daarna je account bij Instellingen, <strong>Privacy beheren</strong>. Er is geen opzegtermijn. <a href="/privacy.html#meenemen-en-wissen">Dit gebeurt er dan met je gegevens</a>.</p>`,
      },
      {
        id: 'vragen',
        title: 'Vragen',
        text: html`<p>Je bereikt de beheerder via ${contact('de uitnodiging die je kreeg')}.</p>`,
      },
    ],
  },
  en: {
    title: 'Terms',
    lead: 'What you can expect of Tavomi, what it costs and how to stop.',
    sections: [
      {
        id: 'toegang',
        title: 'Your account',
        text: html`
          <p>You get access through a personal invitation. The account is for you alone: keep your password to yourself, and use a browser profile of your own on a shared device.</p>`,
      },
      {
        id: 'kosten',
        title: 'Cost',
        text: html`
          <p>There is nothing to buy in Tavomi: it has no paid features and no subscription to take out. If the administrator asks for a contribution, you agree on that outside the app. Pausing your training in the app doesn’t change such an agreement.</p>`,
      },
      {
        id: 'gezondheid',
        title: 'You know your body best',
        text: html`
          <p>Tavomi helps you plan and keep track. It is not a doctor, physiotherapist or dietitian, and its plans and calorie targets are estimates based on what you enter. Train within your limits, stop when you feel pain or dizziness, and talk to a doctor if you have a medical condition, take medication or are pregnant. <a href="/over-inhoud-en.html">Read how the content is made</a>.</p>`,
      },
      {
        id: 'beschikbaarheid',
        title: 'Availability and backups',
        text: html`
          <p>The app also opens without a connection, for up to 24 hours after you last used it with one on that device, and sends your entries as soon as it can. Still, something may go wrong with your device or with the server. To be sure of your data, make a backup of your own now and then: Settings, <strong>Backup &amp; sync</strong>, <strong>Export backup</strong>.</p>`,
      },
      {
        id: 'stoppen',
        title: 'Stopping',
        text: html`
          <p>You can stop whenever you like. Download your data first if you want to keep it, then delete your account under Settings, <strong>Manage privacy</strong>. There is no notice period. <a href="/privacy-en.html#meenemen-en-wissen">This is what happens to your data</a>.</p>`,
      },
      {
        id: 'vragen',
        title: 'Questions',
        text: html`<p>You can reach the administrator via ${contact('the invitation you received')}.</p>`,
      },
    ],
  },
};
