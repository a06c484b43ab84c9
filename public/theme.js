// Runs before anything is drawn, so that the page never flashes in the wrong colours.
(() => {
  try {
    const stored = localStorage.getItem('tavomi-theme');
    const dark = matchMedia('(prefers-color-scheme: dark)').matches;
    document.documentElement.dataset.theme =
      stored === 'light' || stored === 'dark' ? stored : dark ? 'dark' : 'light';
  } catch {
    // The light theme holds until the page takes over.
  }
})();
