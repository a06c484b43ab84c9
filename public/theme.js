// Runs before anything is drawn, so that the page never flashes in the wrong colours or language.
(() => {
  // Came with the oldest versions that can run the application (`build.target` names them).
  if (!CSS.supports('color', 'rgb(from red r g b)'))
    document.documentElement.dataset.tooOld = '';
  // Without the application nobody else would tell that it could not be loaded.
  addEventListener(
    'error',
    ({ target }) => {
      const title = document.getElementById('loading-title');
      if (target.type !== 'module' || !title) return;
      const root = document.documentElement;
      const english = root.dataset.reads === 'en';
      root.lang = english ? 'en' : 'nl';
      const [text, actions, retry] = ['loading-text', 'loading-actions', 'auth-retry'].map((id) =>
        document.getElementById(id),
      );
      title.textContent = english ? 'We could not open Tavomi' : 'Openen lukt even niet';
      text.textContent = english
        ? 'Check your connection and try again.'
        : 'Controleer je verbinding en probeer opnieuw.';
      retry.textContent = english ? 'Try again' : 'Opnieuw proberen';
      retry.onclick = () => location.reload();
      document.getElementById('loading-spinner').hidden = true;
      document.getElementById('auth-to-login').hidden = true;
      actions.hidden = false;
    },
    true,
  );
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
