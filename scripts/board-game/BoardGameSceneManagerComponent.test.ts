import { EventEmitter, Inject } from '@quorvane/corebits';
import { globals, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BoardGameSceneManagerComponent } from './BoardGameSceneManagerComponent';

let stage: TestStage;
const board = { isAtRest: false, updateMultiplier: vi.fn() };
const event = { timeLeftForEnd: 1000 as number | false, getBoardGame: () => board };
const events = new EventEmitter();
const check = vi.fn(async () => {});
const report = vi.fn(async () => {});

beforeEach(async () => {
  stage = createStage();
  const services: Record<string, unknown> = {
    BoardEventGameContext: { getGame: () => event },
    EventGameManager: Object.assign(events, { check, getActiveEvents: () => [] }),
    TaskGameManager: Object.assign(new EventEmitter(), { check: async () => {} }),
    sdks: { analytics: { event: report } },
    PaymentHelper: { consumeSyncedPurchases: async () => {} },
  };
  Inject.setRegistry({ getInject: (key) => services[key] });
  board.isAtRest = false;
  event.timeLeftForEnd = 1000;
  stage.canvas.addChild(node({ components: [make(BoardGameSceneManagerComponent)] }));
  await stage.play(1);
});
afterEach(() => {
  stage.destroy();
  Inject.setRegistry(null);
  vi.clearAllMocks();
  for (const key of Object.keys(globals)) delete globals[key];
});

test('the checks wait until a move has ended, and the board is updated after them', async () => {
  expect(check).not.toHaveBeenCalled();
  board.isAtRest = true;
  await stage.play(1);
  expect([check, board.updateMultiplier].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

test('an event that is over is checked in the room, not on the board', async () => {
  event.timeLeftForEnd = 0;
  board.isAtRest = true;
  await stage.play(1);
  expect(check).not.toHaveBeenCalled();
});

test('an event whose start leads straight to the board is reported there', () => {
  events.emit('onStartGameEvent', { eventName: 'springBoardGame', eventStartCount: 1 });
  const start = { type: 'start', name: 'springBoardGame', startCount: 1 };
  expect(report).toHaveBeenCalledExactlyOnceWith('game:events', start);
});
