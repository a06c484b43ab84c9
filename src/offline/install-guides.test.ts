/*
 * Pins which install steps a device is given and in which language the linked help page opens. The
 * table feeds detect hand-made device data; the second test reads the source address that guide
 * builds.
 */
import { expect, test } from 'vitest';
import { guide } from './install-guides';
import { detect, type InstallPlatform } from './install-platform';

const mac = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15';
const windows = 'Mozilla/5.0 (Windows NT 10.0; Win64; x64)';

// Several rows depend on the order of the checks in detect. The Edge agent also holds Chrome/, so
// Edge has to be tried first. Opera on a Mac is refused as Chrome and then matches Mac and
// Safari/.
test.each<[string, Parameters<typeof detect>[0], InstallPlatform]>([
  ['iPad as a Mac', { userAgent: mac, platform: 'MacIntel', maxTouchPoints: 5 }, 'ios'],
  ['Chrome on iPhone', { userAgent: 'iPhone CriOS/1 Safari/604' }, 'ios'],
  ['Safari', { userAgent: `${mac} Version/17 Safari/605`, platform: 'MacIntel' }, 'safari'],
  ['Chrome on a Mac', { userAgent: `${mac} Chrome/126 Safari/537` }, 'chrome'],
  ['Edge', { userAgent: `${windows} Chrome/126 Safari/537 Edg/126` }, 'edge'],
  ['Edge on Android', { userAgent: 'Android 14 Chrome/126 EdgA/126' }, 'android'],
  ['Opera on a Mac', { userAgent: `${mac} Chrome/126 Safari/537 OPR/1` }, 'safari'],
  ['Opera on Windows', { userAgent: `${windows} Chrome/126 Safari/537 OPR/1` }, 'other'],
  ['Firefox', { userAgent: `${windows} Gecko Firefox/128` }, 'other'],
  ['nothing known', {}, 'other'],
])('%s gets the right steps', (_, device, platform) => {
  expect(detect(device)).toBe(platform);
});

test('help pages are in the language of the reader where the maker has one', () => {
  expect(guide('android', false).source).toMatch(/co=GENIE\.Platform%3DAndroid&hl=nl$/);
  expect(guide('ios', true).source).toContain('/en-us/guide/iphone/');
  expect(guide('safari', false).source).toMatch(/\/nl-nl\/104996$/);
});
