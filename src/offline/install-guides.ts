// How to install the app, by browser: each text in Dutch and in English.

import type { InstallPlatform } from './install-platform';

/**
 * A guide in one language, ready to show. Platform below holds the same material with both
 * languages side by side, and guide turns the one into the other.
 */
export interface InstallGuide {
  title: string;
  intro: string;
  steps: readonly string[];
  /**
   * Empty when the platform has no note of its own; the help then puts a general hint in its
   * place.
   */
  note: string;
  /** Help page of the browser's maker. */
  source: string;
}

/**
 * The order counts: guide reads index 0 for Dutch and 1 for English. Both are plain strings, so a
 * swapped pair still compiles and shows the wrong language.
 */
type Text = readonly [dutch: string, english: string];

/**
 * Shared by chrome, edge, safari and other, so a change of wording here shows in all four.
 */
const desktop: { title: Text; intro: Text } = {
  title: ['Tavomi. als app op je computer.', 'Tavomi. as an app on your computer.'],
  intro: [
    'Je eigen app-venster, direct bereikbaar via je app-icoon.',
    'Your own app window, ready to open from its icon.',
  ],
};
/**
 * Shared by ios and android. Its type is taken from desktop, which keeps the two interchangeable
 * as the about of a platform.
 */
const homeScreen: typeof desktop = {
  title: ['Tavomi. op je beginscherm.', 'Tavomi. on your home screen.'],
  intro: [
    'Open je trainingen met één tik op het app-icoon.',
    'Open your workouts with one tap on the app icon.',
  ],
};

/**
 * Takes the platform first and returns the function that Platform.source asks for, so the language
 * is chosen only when a guide is made. chromeHelp('Android')(false) ends in
 * Platform%3DAndroid&hl=nl. The %3D is an encoded equals sign that belongs to the value of co, so
 * it must not be written as a plain one.
 */
const chromeHelp =
  (platform: 'Desktop' | 'Android') =>
  (english: boolean): string =>
    `https://support.google.com/chrome/answer/9658361?co=GENIE.Platform%3D${platform}&hl=${english ? 'en' : 'nl'}`;
/**
 * Works in two steps like chromeHelp. The path has to begin with a slash because it is joined
 * straight to the language: '/104996' becomes /nl-nl/104996 or /en-us/104996.
 */
const appleHelp =
  (path: string) =>
  (english: boolean): string =>
    `https://support.apple.com/${english ? 'en-us' : 'nl-nl'}${path}`;

interface Platform {
  about: typeof desktop;
  /**
   * Exactly three steps: a platform with one fewer or one more does not compile.
   */
  steps: readonly [Text, Text, Text];
  note?: Text;
  source(english: boolean): string;
}

/**
 * Being a Record over InstallPlatform, this must have an entry for each platform: adding a name to
 * that type gives a compile error here until its steps are written.
 */
const platforms: Record<InstallPlatform, Platform> = {
  chrome: {
    about: desktop,
    steps: [
      [
        'Klik op het installatie-icoon rechts in de adresbalk.',
        'Click the install icon on the right of the address bar.',
      ],
      [
        'Geen icoon? Open ⋮ → Casten, opslaan en delen → Pagina installeren als app.',
        'No icon? Open ⋮ → Cast, save, and share → Install page as app.',
      ],
      [
        'Bevestig Installeren. Open Tavomi. daarna vanuit je apps.',
        'Confirm Install. Then open Tavomi. from your apps.',
      ],
    ],
    source: chromeHelp('Desktop'),
  },
  edge: {
    about: desktop,
    steps: [
      [
        'Klik op het app-installatie-icoon rechts in de adresbalk.',
        'Click the app install icon on the right of the address bar.',
      ],
      [
        'Geen icoon? Open … → Meer hulpprogramma’s → Apps → Deze site installeren als app. Soms staat Apps direct in het menu.',
        'No icon? Open … → More tools → Apps → Install this site as an app. Some versions show Apps directly in the menu.',
      ],
      [
        'Bevestig Installeren. Je kunt de app daarna vastmaken aan je taakbalk of Startmenu.',
        'Confirm Install. You can then pin the app to your taskbar or Start menu.',
      ],
    ],
    // Takes no notice of the language: Dutch readers get the en-us page as well.
    source: () =>
      'https://support.microsoft.com/en-us/edge/install-manage-or-uninstall-apps-in-microsoft-edge',
  },
  safari: {
    about: desktop,
    steps: [
      ['Open Tavomi. in Safari op je Mac.', 'Open Tavomi. in Safari on your Mac.'],
      [
        'Kies bovenaan in de menubalk Archief → Voeg toe aan Dock. Dit kan ook via Delen.',
        'In the top menu bar, choose File → Add to Dock. You can also use Share.',
      ],
      [
        'Klik op Voeg toe. Open Tavomi. voortaan vanuit je Dock. Log daar zo nodig opnieuw in.',
        'Click Add. Open Tavomi. from your Dock, and sign in there if needed.',
      ],
    ],
    note: [
      'Dit werkt vanaf macOS Sonoma 14. Safari laat websites deze stap niet met een eigen installatieknop starten.',
      'Requires macOS Sonoma 14 or later. Safari does not let websites start this step with their own install button.',
    ],
    source: appleHelp('/104996'),
  },
  ios: {
    about: homeScreen,
    steps: [
      ['Open Tavomi. in Safari.', 'Open Tavomi. in Safari.'],
      [
        'Tik op Delen → Zet op beginscherm. Laat Open als webapp aan staan als je die optie ziet.',
        'Tap Share → Add to Home Screen. Leave Open as Web App enabled if shown.',
      ],
      [
        'Tik op Voeg toe en open het nieuwe app-icoon. Log daar zo nodig opnieuw in.',
        'Tap Add and open the new app icon. Sign in there if needed.',
      ],
    ],
    note: [
      'Je voegt de app toe via het Safari-menu; een website kan die bevestiging niet voor je uitvoeren.',
      'Add the app through Safari’s menu; a website cannot confirm this for you.',
    ],
    source: appleHelp('/guide/iphone/iphea86e5236/ios'),
  },
  android: {
    about: homeScreen,
    steps: [
      ['Open Tavomi. in Chrome op je telefoon.', 'Open Tavomi. in Chrome on your phone.'],
      [
        'Open ⋮ → Toevoegen aan startscherm → Installeren.',
        'Open ⋮ → Add to Home screen → Install.',
      ],
      ['Bevestig en open het nieuwe app-icoon.', 'Confirm and open the new app icon.'],
    ],
    source: chromeHelp('Android'),
  },
  other: {
    about: desktop,
    steps: [
      ['Kopieer de app-link met de knop hieronder.', 'Copy the app link with the button below.'],
      [
        'Open die link in Chrome of Edge op Windows, macOS of Linux. Op een Mac kan ook Safari vanaf macOS Sonoma 14.',
        'Open the link in Chrome or Edge on Windows, macOS or Linux. On Mac you can also use Safari with macOS Sonoma 14 or later.',
      ],
      [
        'Open daar Instellingen → Installatiehulp in Tavomi.',
        'In Tavomi., open Settings → Installation help.',
      ],
    ],
    note: [
      'Ingebouwde browsers kunnen de installatie blokkeren. Je kunt Tavomi. hier wel gewoon blijven gebruiken.',
      'Embedded browsers may block installation. You can still use Tavomi. here.',
    ],
    source: chromeHelp('Desktop'),
  },
};

/**
 * Looks up the platform and picks one side of each pair. The result is a new object on each call,
 * with a new list of steps, so the table itself is not handed out.
 */
export function guide(platform: InstallPlatform, english: boolean): InstallGuide {
  // A platform without a note gets a pair of empty strings, so note[side] below works for chrome,
  // edge and android too. The source function is taken loose from its entry and called without it,
  // so an entry must not use this in it.
  const { about, steps, note = ['', ''], source } = platforms[platform];
  const side = english ? 1 : 0;
  return {
    title: about.title[side],
    intro: about.intro[side],
    steps: steps.map((step) => step[side]),
    note: note[side],
    source: source(english),
  };
}
