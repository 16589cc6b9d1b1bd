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
  { page: 'for tests begins with a ready player if its address says so', inspect: 'yes', players: 1 },
  { page: 'for players ignores such an address and has no `window.game`', inspect: '', players: 0 },
])('a page $page', async ({ inspect, players }) => {
  vi.stubGlobal('__TEAM__', false);
  vi.stubGlobal('window', {});
  vi.stubEnv('VITE_INSPECT', inspect);
  vi.mocked(beReady).mockClear();
  await openScreen(new URLSearchParams('screen=room'));
  expect(beReady).toHaveBeenCalledTimes(players);
  expect('game' in window).toBe(Boolean(inspect));
});
