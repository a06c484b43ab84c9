import { html } from '../kit/markup';
import { contact, type InfoPages } from './page';

/** Describes what the application, its server and its database do: change them together. */
export const privacy: InfoPages = {
  nl: {
    title: 'Privacy',
    lead: 'Wat Tavomi van je bewaart, waar dat staat, en hoe je het meeneemt of wist.',
    notice:
      'Tavomi heeft geen advertenties en geen volgcookies. Gebruiksstatistieken staan uit tot jij ze aanzet.',
    sections: [
      {
        id: 'verantwoordelijk',
        title: 'Wie is verantwoordelijk?',
        text: html`
          <p>De beheerder die je een account gaf, is verantwoordelijk voor je gegevens. Je bereikt die via ${contact('de uitnodiging die je kreeg')}. De gegevens staan op een server van de beheerder of bij een hostingpartij die de beheerder kiest; vraag gerust welke dat is.</p>`,
      },
      {
        id: 'account',
        title: 'Wat staat er in je account?',
        text: html`
          <ul>
            <li><strong>Je login:</strong> je e-mailadres, een versleutelde afdruk van je wachtwoord waaruit het wachtwoord zelf niet te lezen is, en wanneer je account is gemaakt.</li>
            <li><strong>Tijdstippen van inloggen:</strong> wanneer je voor het laatst inlogde, en per apparaat sinds wanneer je er bent ingelogd en wanneer de app dat heeft verlengd. Dat doet de app vanzelf, ongeveer elk uur dat je hem gebruikt.</li>
            <li><strong>Je logboek, alleen met jouw toestemming:</strong> wat je invult over jezelf, zoals lengte, gewicht, blessures en, als je dat deelt, een zwangerschap; en je trainingen, metingen, eten, drinken en planning.</li>
            <li><strong>Je receptkeuzes:</strong> favorieten, voor hoeveel mensen je kookt, wat je niet eet en wat je vervangt. Geef je geen toestemming voor het logboek, dan bewaren we alleen deze.</li>
            <li><strong>Je keuzes over privacy</strong>, met de datum.</li>
          </ul>
          <p>Andere gebruikers kunnen niet bij je gegevens. De beheerder kan dat technisch wel, om de database te onderhouden.</p>`,
      },
      {
        id: 'apparaat',
        title: 'Wat staat er op je apparaat?',
        text: html`
          <p>Op elk apparaat waarop je inlogt, staat een kopie van je logboek. Zo opent de app ook zonder verbinding, tot 24 uur nadat je hem daar voor het laatst met verbinding gebruikte. De kopie blijft na uitloggen staan en is niet apart versleuteld: wie jouw browser kan openen, kan erbij. Kies op een gedeeld apparaat daarom <strong>Uitloggen en dit apparaat wissen</strong>.</p>
          <p>Je browser bewaart ook de app zelf, je instellingen en de afbeeldingen die je hebt bekeken.</p>`,
      },
      {
        id: 'meldingen',
        title: 'Meldingen',
        text: html`
          <p>Zet je meldingen aan, dan bewaren we het adres waarop je browser ze ontvangt en de kookwekkers die nog moeten afgaan. De melding reist versleuteld via de dienst van je browser, bijvoorbeeld die van Google, Apple of Mozilla. In een herinnering staat nooit je gewicht. Zet je alles uit of log je uit, dan wissen we het adres.</p>`,
      },
      {
        id: 'anderen',
        title: 'Wie ziet er nog iets?',
        text: html`
          <ul>
            <li><strong>Open Food Facts.</strong> Zoek je online naar een product of scan je een barcode, dan vraagt onze server het daar op. Die stuurt alleen je zoekwoorden of de barcode mee, niet wie je bent. Een productfoto haalt je browser daar rechtstreeks op; dan is je IP-adres zichtbaar, zoals bij elke website.</li>
            <li><strong>Je camera</strong> leest een barcode op je eigen apparaat. Het beeld verlaat je apparaat niet.</li>
            <li><strong>E-mail.</strong> Uitnodigingen en herstellinks kunnen via een maildienst gaan die de beheerder kiest.</li>
          </ul>`,
      },
      {
        id: 'statistieken',
        title: 'Gebruiksstatistieken',
        text: html`
          <p>Deze staan uit. Zet je ze aan, dan leggen we het elke keer vast als je een onderdeel opent of bijvoorbeeld een training afrondt, met het tijdstip en onder een code in plaats van je naam. Soms staat er een kort kenmerk bij, zoals je sport, je trainingsdoel of hoelang je ongeveer trainde. Er gaan geen namen, e-mailadressen, gerechten of gezondheidswaarden mee. Ook bewaren we dan wanneer je de app opent, gekoppeld aan je account. Beheerders zien alleen de totalen.</p>`,
      },
      {
        id: 'fouten',
        title: 'Foutmeldingen',
        text: html`
          <p>Gaat er iets mis, dan kan de app een technische melding sturen: wat er misging, op welke pagina en in welke browser. E-mailadressen, wachtwoorden en accountnummers halen we eruit voordat de melding je apparaat verlaat. Er staat een willekeurige code bij die elke dag verandert. Deel je gebruiksstatistieken, dan ook een vaste code, zodat we zien welke meldingen bij elkaar horen.</p>`,
      },
      {
        id: 'bewaartijd',
        title: 'Hoelang bewaren we het?',
        text: html`
          <ul>
            <li><strong>Je login en logboek:</strong> tot jij ze verwijdert.</li>
            <li><strong>Tijdstippen van inloggen:</strong> die van een apparaat tot je daar uitlogt terwijl je verbinding hebt; wanneer je voor het laatst inlogde, zolang je account bestaat.</li>
            <li><strong>Kookwekkers:</strong> tot ze zijn afgegaan.</li>
            <li><strong>Gebruiksstatistieken:</strong> 400 dagen, elke handeling met het tijdstip erbij, ook als je de statistieken intussen uitzet. <strong>Tijdstippen van openen:</strong> zolang je account bestaat.</li>
            <li><strong>Foutmeldingen en back-ups van de server:</strong> dat bepaalt de beheerder.</li>
          </ul>`,
      },
      {
        id: 'meenemen-en-wissen',
        title: 'Meenemen en wissen',
        text: html`
          <p>Open in de app Instellingen en kies <strong>Privacy beheren</strong>. Daar vind je:</p>
          <ul>
            <li><strong>Mijn gegevens downloaden:</strong> alles wat bij je account hoort, in één bestand.</li>
            <li><strong>Toestemming intrekken:</strong> je profiel, logboek en planning worden gewist. Je receptkeuzes blijven.</li>
            <li><strong>Uitloggen en dit apparaat wissen:</strong> alleen de kopie op dit apparaat verdwijnt.</li>
            <li><strong>Account definitief verwijderen:</strong> je login en alles wat erbij hoort gaan meteen uit de database. Dat is niet terug te draaien.</li>
          </ul>
          <p>Back-ups die de beheerder al had gemaakt, verdwijnen later. Bestanden die je zelf hebt gedownload en kopieën op andere apparaten wis je zelf.</p>`,
      },
      {
        id: 'rechten',
        title: 'Je rechten',
        text: html`
          <p>Je mag je gegevens inzien, verbeteren, meenemen en laten wissen, en je toestemming altijd intrekken. Het meeste doe je zelf in de app; vraag de beheerder om de rest. Kom je er samen niet uit, dan kun je een klacht indienen bij de <a href="https://www.autoriteitpersoonsgegevens.nl/" target="_blank" rel="noopener">Autoriteit Persoonsgegevens</a>.</p>`,
      },
    ],
  },
  en: {
    title: 'Privacy',
    lead: 'What Tavomi keeps about you, where it is, and how to take it with you or erase it.',
    notice:
      'Tavomi has no advertising and no tracking cookies. Usage statistics are off until you switch them on.',
    sections: [
      {
        id: 'verantwoordelijk',
        title: 'Who is responsible?',
        text: html`
          <p>The administrator who gave you an account is responsible for your data. You can reach them via ${contact('the invitation you received')}. The data is kept on the administrator’s own server or with a hosting company of their choice; feel free to ask which one.</p>`,
      },
      {
        id: 'account',
        title: 'What is in your account?',
        text: html`
          <ul>
            <li><strong>Your login:</strong> your email address, an encrypted imprint of your password from which the password itself can’t be read, and when your account was made.</li>
            <li><strong>Sign-in times:</strong> when you last signed in, and for each device since when you have been signed in there and when the app renewed that. It does so by itself, about once an hour while you use it.</li>
            <li><strong>Your logbook, only with your consent:</strong> what you enter about yourself, such as height, weight, injuries and, if you share it, a pregnancy; and your workouts, measurements, food, drinks and planning.</li>
            <li><strong>Your recipe choices:</strong> favourites, how many people you cook for, what you don’t eat and what you replace. Without consent for the logbook, these are all we keep.</li>
            <li><strong>Your privacy choices</strong>, with their date.</li>
          </ul>
          <p>Other users can’t reach your data. The administrator technically can, to maintain the database.</p>`,
      },
      {
        id: 'apparaat',
        title: 'What is on your device?',
        text: html`
          <p>Every device you sign in on holds a copy of your logbook, so that the app opens without a connection too, for up to 24 hours after you last used it there with one. The copy stays after you sign out and isn’t encrypted separately: whoever can open your browser can get to it. On a shared device, choose <strong>Sign out and clear this device</strong>.</p>
          <p>Your browser also keeps the app itself, your settings and the pictures you have viewed.</p>`,
      },
      {
        id: 'meldingen',
        title: 'Notifications',
        text: html`
          <p>If you switch on notifications, we keep the address at which your browser receives them and the cooking timers that still have to ring. A notification travels encrypted through your browser’s own service, such as Google’s, Apple’s or Mozilla’s. A reminder never contains your weight. When you switch everything off or sign out, we erase the address.</p>`,
      },
      {
        id: 'anderen',
        title: 'Who else sees anything?',
        text: html`
          <ul>
            <li><strong>Open Food Facts.</strong> When you search for a product online or scan a barcode, our server asks for it there. It passes on only your search words or the barcode, not who you are. Your browser fetches a product photo there directly; your IP address is then visible, as with any website.</li>
            <li><strong>Your camera</strong> reads a barcode on your own device. The image never leaves it.</li>
            <li><strong>Email.</strong> Invitations and recovery links may travel through a mail service chosen by the administrator.</li>
          </ul>`,
      },
      {
        id: 'statistieken',
        title: 'Usage statistics',
        text: html`
          <p>These are off. If you switch them on, we keep a record each time you open a part of the app or, for instance, finish a workout, with its time and under a code instead of your name. Some records carry a short detail, such as your sport, your training goal or roughly how long you trained. No names, email addresses, meals or health values are sent. We then also keep when you open the app, linked to your account. Administrators see only totals.</p>`,
      },
      {
        id: 'fouten',
        title: 'Error reports',
        text: html`
          <p>When something goes wrong, the app may send a technical report: what went wrong, on which page and in which browser. Email addresses, passwords and account numbers are removed before the report leaves your device. It carries a random code that changes every day. If you share usage statistics, it also carries a fixed one, so that we see which reports belong together.</p>`,
      },
      {
        id: 'bewaartijd',
        title: 'How long do we keep it?',
        text: html`
          <ul>
            <li><strong>Your login and logbook:</strong> until you delete them.</li>
            <li><strong>Sign-in times:</strong> those of a device until you sign out there while connected; your last sign-in, as long as your account exists.</li>
            <li><strong>Cooking timers:</strong> until they have rung.</li>
            <li><strong>Usage statistics:</strong> 400 days, each record with its time, even if you switch the statistics off in the meantime. <strong>Times of opening:</strong> as long as your account exists.</li>
            <li><strong>Error reports and backups of the server:</strong> the administrator decides.</li>
          </ul>`,
      },
      {
        id: 'meenemen-en-wissen',
        title: 'Taking it with you and erasing it',
        text: html`
          <p>In the app, open Settings and choose <strong>Manage privacy</strong>. There you will find:</p>
          <ul>
            <li><strong>Download my data:</strong> everything that belongs to your account, in one file.</li>
            <li><strong>Withdraw consent:</strong> your profile, logbook and planning are erased. Your recipe choices stay.</li>
            <li><strong>Sign out and clear this device:</strong> only the copy on this device goes.</li>
            <li><strong>Permanently delete account:</strong> your login and everything that belongs to it leave the database at once. This can’t be undone.</li>
          </ul>
          <p>Backups that the administrator had already made disappear later. Files you downloaded and copies on other devices are yours to erase.</p>`,
      },
      {
        id: 'rechten',
        title: 'Your rights',
        text: html`
          <p>You may see, correct, take along and erase your data, and withdraw your consent at any time. Most of this you can do in the app; ask the administrator for the rest. If you can’t work it out together, you can complain to the <a href="https://www.autoriteitpersoonsgegevens.nl/en" target="_blank" rel="noopener">Dutch Data Protection Authority</a> or the authority of your own country.</p>`,
      },
    ],
  },
};
