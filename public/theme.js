// Runs before anything is drawn, so that the page never flashes in the wrong colours or language.
(() => {
  // The application reads this first of all, and a browser takes a while to open it.
  const { database } = document.currentScript.dataset;
  if (database) {
    try {
      const opening = indexedDB.open(database);
      opening.onupgradeneeded = () => opening.result.createObjectStore('texts');
      globalThis.tavomiOpening = new Promise((opened) => {
        opening.onsuccess = () => opened(opening.result);
        opening.onerror = () => opened();
      });
    } catch {
      // The application finds out for itself.
    }
  }
  try {
    const stored = localStorage.getItem('tavomi-theme');
    const dark = matchMedia('(prefers-color-scheme: dark)').matches;
    document.documentElement.dataset.theme =
      stored === 'light' || stored === 'dark' ? stored : dark ? 'dark' : 'light';
    if (localStorage.getItem('tavomi-language') === 'en') document.documentElement.dataset.reads = 'en';
    if (localStorage.getItem('morsk-auth')) {
      // Who is signed in soon sees Home: telling that it opens would only make that later.
      document.documentElement.dataset.opening = '';
      setTimeout(() => delete document.documentElement.dataset.opening, 1000);
    }
  } catch {
    // The light theme holds until the page takes over.
  }
})();
