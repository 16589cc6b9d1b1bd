import { EventEmitter, Inject } from '@quorvane/corebits';
import { Component, component, errorHook, globalEvents, globals, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameFlags } from '#scripts/common/GameFlags';
import { ArtGalleryGameSceneManagerComponent } from './ArtGalleryGameSceneManagerComponent';

@component('shopManagerComponent')
class Shop extends Component {
  isEventPackSaleAllowed = (name?: string) => name !== 'easter';
}

let stage: TestStage;
let log: string[];
const owner = {};
const note = (name: string) => async (): Promise<void> => void log.push(name);
const events = Object.assign(new EventEmitter(), {
  check: vi.fn(),
  getActiveEvents: () =>
    ['xmas', 'easter'].map((eventName) => ({ eventName, config: { showEventOfferWindowAction: 'show' } })),
});

beforeEach(async () => {
  stage = createStage();
  log = [];
  // Without prices, no packs are offered.
  globals['_products'] = { pack: {} };
  globalEvents.on('blockUserInput', (isBlocked) => log.push(isBlocked ? 'blocked' : 'free'), owner);
  events.check.mockImplementation(note('events'));
  const services: Record<string, unknown> = {
    EventGameManager: events,
    TaskGameManager: Object.assign(new EventEmitter(), { check: note('tasks') }),
    PaymentHelper: { purchasesSyncInProcess: false, consumeSyncedPurchases: note('purchases') },
    ActionManager: { run: (_key: string, { eventName }: { eventName: string }) => note(eventName)() },
  };
  Inject.setRegistry({ getInject: (key) => services[key] });
  stage.canvas.attach(make(Shop));
});
afterEach(() => {
  stage.destroy();
  globalEvents.offOwner(owner);
  Inject.setRegistry(null);
  for (const key of Object.keys(globals)) delete globals[key];
});

async function enter() {
  const scene = node({ components: [make(ArtGalleryGameSceneManagerComponent)] });
  stage.canvas.addChild(scene);
  await stage.play(0.1);
  return scene;
}

test('the checks run one after another, and the input is blocked except during an offer', async () => {
  await enter();
  const offer = ['free', 'xmas', 'blocked'];
  expect(log).toEqual(['blocked', 'purchases', ...offer, 'events', 'tasks', 'free']);
});

test('a failed check does not leave the input locked', async () => {
  const reported = vi.fn();
  const forget = errorHook.on(reported);
  events.check.mockRejectedValueOnce(new Error('offline'));
  await enter();
  forget();
  expect(log.slice(-2)).toEqual(['tasks', 'free']);
  expect([reported.mock.calls.length, globals[GameFlags.UPDATING_MERGE_STATE]]).toEqual([1, false]);
});

test('an open window delays the checks, and leaving during a check unblocks the input', async () => {
  globals[GameFlags.WINDOW_IS_OPEN] = true;
  await enter();
  expect(log).toEqual([]);
  globals[GameFlags.WINDOW_IS_OPEN] = false;
  events.check.mockReturnValueOnce(new Promise(() => {}));
  await stage.play(0.5);
  expect(log.at(-1)).toBe('blocked');
  stage.scene.destroy();
  expect([log.at(-1), globals[GameFlags.UPDATING_MERGE_STATE]]).toEqual(['free', false]);
});
