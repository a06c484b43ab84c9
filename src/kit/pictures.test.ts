// @vitest-environment happy-dom
import { expect, it } from 'vitest';
import { startPictures } from './pictures';

it('leaves no broken frames without a connection, and fetches them again with one', () => {
  startPictures();
  document.body.innerHTML = '<img alt="" src="/a.webp"><img alt="Squat" src="/b.webp">';
  const pictures = [...document.querySelectorAll('img')];
  const [adornment, told] = pictures;
  // These events don't bubble; the listeners on the document hear them because they are set to
  // capture.
  for (const picture of pictures) picture.dispatchEvent(new Event('error'));
  // What is described has its description to show.
  expect([adornment, told].map((one) => one!.style.visibility)).toEqual(['hidden', '']);
  const asked: string[] = [];
  // An own property hides the method of the prototype, so the second request is noted here and
  // `src` isn't really set again.
  adornment!.setAttribute = (_, value) => void asked.push(value);
  window.dispatchEvent(new Event('online'));
  expect(asked).toEqual(['/a.webp']);
  adornment!.dispatchEvent(new Event('load'));
  expect(adornment!.style.visibility).toBe('');
});
