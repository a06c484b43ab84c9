// Runs before anything is drawn, so that the page never flashes in the wrong colours or language.
(() => {
  try {
    const stored = localStorage.getItem('tavomi-theme');
    const dark = matchMedia('(prefers-color-scheme: dark)').matches;
    document.documentElement.dataset.theme =
      stored === 'light' || stored === 'dark' ? stored : dark ? 'dark' : 'light';
    if (localStorage.getItem('tavomi-language') === 'en') document.documentElement.dataset.reads = 'en';
  } catch {
    // The light theme holds until the page takes over.
  }
})();
