import { afterEach, expect, test, vi } from 'vitest';
import { beReady } from './readyPlayer';
import { openScreen } from './screens';

vi.mock('./startGame', () => ({ followLanguage() {}, async startGame() {} }));
vi.mock('./inspectGame', () => ({ inspectGame: () => ({}) }));
vi.mock('./readyPlayer', () => ({ beReady: vi.fn(), goTo: () => {} }));

afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
});

test.each([
  { page: 'for tests', inspect: 'yes', players: 1 },
  { page: 'of players', inspect: '', players: 0 },
])('an address puts $players trial players into the page $page', async ({ inspect, players }) => {
  vi.stubGlobal('__TEAM__', false);
  vi.stubGlobal('window', {});
  vi.stubEnv('VITE_INSPECT', inspect);
  vi.mocked(beReady).mockClear();
  await openScreen(new URLSearchParams('screen=room'));
  expect(beReady).toHaveBeenCalledTimes(players);
});
