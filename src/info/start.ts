import { MORSK_CONFIG } from '../device/config';

const { contactEmail } = MORSK_CONFIG;

// Without an address of its own the page keeps its neutral words.
if (!contactEmail.endsWith('.example')) {
  for (const place of document.querySelectorAll('[data-contact]')) {
    const link = document.createElement('a');
    link.href = `mailto:${contactEmail}`;
    link.textContent = contactEmail;
    place.replaceChildren(link);
  }
}
