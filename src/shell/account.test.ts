// @vitest-environment happy-dom
import { beforeEach, expect, it, vi } from 'vitest';
import { MorskCloud } from '../cloud/client';
import { TavoControls } from '../kit/controls';
import { notify } from '../kit/dom';
import { clearDevice, logout } from './account';
import { furnish } from './room-calls';
import { shell, startState } from './state';
import { stand } from './sync/versions';

/**
 * Both logout and clearDevice await this before they end the session, which gives a test a moment
 * to change who is signed in halfway.
 */
const silence = vi.fn(async () => {});

// Only notify is replaced; the other helpers of the module stay real.
vi.mock('../kit/dom', async (dom) => ({ ...(await dom<object>()), notify: vi.fn() }));
vi.mock('./render', () => ({ render: vi.fn() }));
/**
 * Hoisted because vi.mock calls are moved to the top of the file, above ordinary constants that
 * their factories might need.
 */
const address = vi.hoisted(() => ({ value: '' }));
vi.mock('./auth-screen', () => ({
  clearAuthFeedback: vi.fn(),
  emailField: () => address,
  renderAuth: vi.fn(),
}));
vi.mock('./status', () => ({ status: vi.fn() }));
vi.mock('./views', () => ({ emptySections: vi.fn() }));

const [ada, ben] = ['ada', 'ben'].map((id) => ({ id, email: `${id}@example.nl` }));
const endSession = vi.spyOn(MorskCloud, 'logout').mockResolvedValue();

// Clearing the mocks forgets their calls. The user spy is set again because tests change its
// answer, and the state and stored record are put back so that each test starts with ada signed
// in.
beforeEach(() => {
  vi.clearAllMocks();
  furnish([{ silence }]);
  Object.assign(shell, startState(), { user: ada, key: 'morsk-v2-user-ada' });
  vi.spyOn(MorskCloud, 'user').mockReturnValue(ada);
  localStorage.setItem('morsk-v2-user-ada', '{}');
});

it.each([
  ['signing out', logout, true],
  ['clearing the device', clearDevice, false],
])('tells the phone app that nobody is signed in after %s', async (_, leave, kept) => {
  // Ending the session is what makes the cloud client forget the user. The last column tells
  // whether the email field and the local record survive: they do after signing out, not after
  // clearing.
  const setUser = vi.fn();
  vi.stubGlobal('PelaNative', { setUser });
  endSession.mockImplementationOnce(async () => {
    vi.spyOn(MorskCloud, 'user').mockReturnValue(undefined);
  });
  address.value = 'ada@example.nl';
  await leave();
  vi.unstubAllGlobals();
  expect(address.value !== '').toBe(kept);
  expect(endSession).toHaveBeenCalledOnce();
  // Expects a call without arguments, which is how the phone app hears that nobody is signed in.
  expect(setUser).toHaveBeenCalledWith();
  expect(shell).toMatchObject({ user: undefined, key: 'morsk-v2-guest' });
  expect(localStorage.getItem('morsk-v2-user-ada') !== null).toBe(kept);
});

it.each([
  ['keeps', 'Ze blijven op dit apparaat bewaard'],
  ['has no room for', 'ben je ze kwijt'],
])('tells what becomes of unsent changes that this device %s', async (keeps, told) => {
  const confirm = vi.spyOn(TavoControls, 'confirm').mockResolvedValue(false);
  // A full device: cache() cannot write, so logout has to ask the question that warns of loss.
  const setItem = () => {
    throw new DOMException('', 'QuotaExceededError');
  };
  if (keeps !== 'keeps') vi.stubGlobal('localStorage', { getItem: () => null, setItem });
  // Without unsent changes logout would not ask at all. The answer is no, so ada must still be
  // signed in afterwards.
  stand(shell, { ...shell, dirty: true });
  await logout();
  vi.unstubAllGlobals();
  expect(confirm.mock.lastCall![0]).toContain(told);
  expect(shell.user).toBe(ada);
});

it.each([
  ['signing out', logout, true],
  ['clearing the device', clearDevice, false],
])('leaves somebody alone who signed in while %s took its time', async (_, leave, kept) => {
  // Ben arrives while ada is leaving. Both functions noted ada's id beforehand, so they skip
  // ending his session, yet clearDevice still wipes her record.
  silence.mockImplementationOnce(async () => {
    vi.spyOn(MorskCloud, 'user').mockReturnValue(ben);
    shell.user = ben;
  });
  await leave();
  expect(endSession).not.toHaveBeenCalled();
  expect(shell.user).toBe(ben);
  expect(localStorage.getItem('morsk-v2-user-ada') !== null).toBe(kept);
});

it.each([
  ['left this device', undefined, false],
  ['is still on it', ada, true],
])('warns after clearing only when the sign-in %s', async (_, left, warns) => {
  // The request fails in both rows; what counts is whether the client still knows ada afterwards.
  // The local record goes either way.
  endSession.mockImplementationOnce(async () => {
    vi.spyOn(MorskCloud, 'user').mockReturnValue(left);
    throw Object.assign(new Error('offline'), { network: true });
  });
  await clearDevice();
  expect(localStorage.getItem('morsk-v2-user-ada')).toBeNull();
  expect(vi.mocked(notify).mock.calls.length > 0).toBe(warns);
});
