import { system } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { changeToNewVersion } from './newVersion';

const sessionItems = new Map<string, string>();
const pageOf = (version: string) => ({ querySelector: () => ({ getAttribute: () => version }) });
const never = () => new Promise<void>(() => {});

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  sessionItems.clear();
  vi.stubGlobal('document', pageOf('old.js'));
  vi.stubGlobal('location', { pathname: '/' });
  vi.stubGlobal('fetch', async () => ({ text: async () => 'new.js' }));
  vi.stubGlobal(
    'DOMParser',
    class {
      parseFromString = pageOf;
    },
  );
  const sessionStorage = {
    getItem: (key: string) => sessionItems.get(key) ?? null,
    setItem: (key: string, value: string) => void sessionItems.set(key, value),
  };
  vi.stubGlobal('window', { sessionStorage });
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  vi.useRealTimers();
});

async function tryToChange(saved: () => Promise<void>, delivered: () => Promise<void>): Promise<void> {
  const change = changeToNewVersion({ saved, delivered });
  await vi.advanceTimersByTimeAsync(10_000);
  await change;
}

test.each([
  ['the device has the record', async () => {}, never],
  ['another device has taken over the record', () => Promise.reject(new Error('taken over')), never],
  ['only the backend can take the record', () => Promise.reject(new Error('full')), async () => {}],
])('the game restarts with a new version when %s, and only once', async (_case, saved, delivered) => {
  const restart = vi.spyOn(system, 'restart').mockImplementation(() => {});
  for (let tries = 0; tries < 2; tries++) await tryToChange(saved, delivered);
  expect(restart).toHaveBeenCalledOnce();
});

test('a tab without storage never restarts by itself, as it would restart for ever', async () => {
  vi.stubGlobal('window', {});
  const restart = vi.spyOn(system, 'restart').mockImplementation(() => {});
  await tryToChange(async () => {}, never);
  expect(restart).not.toHaveBeenCalled();
});
