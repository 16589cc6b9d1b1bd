import { globalEvents, globals, make, node, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { createTestScene } from '../helpers/kit.fixture';
import { AvailableAuthRewardIndicator } from './AvailableAuthRewardIndicator';
import { AvailableMetaTasksIndicator } from './AvailableMetaTasksIndicator';
import { AvailableMetaTasksInfoComponent, FallbackRoomSprite } from './AvailableMetaTasksInfoComponent';
import { AvailableNewRoomIndicator } from './AvailableNewRoomIndicator';
import { AvailableResourceIndicator } from './AvailableResourceIndicator';
import { BaseAttentionIndicator } from './BaseAttentionIndicator';
import { BoardIsNextIndicator } from './BoardIsNextIndicator';

let kit: ReturnType<typeof createTestScene>;
const state = {
  canPay: true,
  amount: 0,
  isReadyToOpen: false,
  tutorial: 0,
  params: {} as Record<string, unknown>,
};
const lastRoom = { roomId: rooms.officeStudio as number, tasksComplete: false };
const reward = { enabled: true, authRequired: ['google'] };
const auth: object[] = [];
const run = vi.fn(async () => {});

beforeEach(() => {
  Object.assign(state, { canPay: true, amount: 0, isReadyToOpen: false, tutorial: 0 });
  Object.assign(lastRoom, { tasksComplete: false });
  auth.length = 0;
  kit = createTestScene({
    ActionManager: { run },
    SignInRewardConfig: reward,
    metaHelper: Object.assign(new MetaHelper(), {
      getActualRoomsInfo: () => [{ isReadyToOpen: false }, { isReadyToOpen: state.isReadyToOpen }],
      getLastOpenRoom: () => lastRoom,
    }),
    taskMetaHelper: { userCanCompleteAnyTask: () => state.canPay },
    userStorage: {
      data: { auth },
      getParam: (name: string) => state.params[name],
      getTutorial: () => state.tutorial,
      getResource: () => state.amount,
      getCurrentRoom: () => ({ configId: 1 }),
      getRoomByConfigId: (configId: number) => ({ configId }),
    },
  });
});
afterEach(() => kit.close());

it('a sign wiggles repeatedly while it is shown, and is upright again when it is hidden', async () => {
  const sign = node({ active: false });
  const indicator = kit.add(make(BaseAttentionIndicator, { _indicator: sign }), sign);
  indicator.showIndicator(true);
  // A second call must not start a second motion.
  indicator.showIndicator(true);
  await kit.stage.play(0.2);
  expect(sign.scale).toBeCloseTo(1.2, 1);
  await kit.stage.play(1.4);
  expect(sign.scale).toBe(1);
  await kit.stage.play(0.9);
  expect(sign.scale).toBeGreaterThan(1.1);
  indicator.showIndicator(false);
  await kit.stage.play(0.1);
  expect([sign.active, sign.scale, sign.angle]).toEqual([false, 1, 0]);
});

it.each([
  ['a task can be paid for', AvailableMetaTasksIndicator, 'canPay', true, 'resources:updated'],
  ['a room can be opened', AvailableNewRoomIndicator, 'isReadyToOpen', true, 'journal:checkNewRooms'],
  ['the amount isn’t 0', AvailableResourceIndicator, 'amount', -1, 'resources:updated'],
] as const)('the indicator shows its sign while %s', (_, Indicator, field, value, event) => {
  state.canPay = false;
  const sign = node();
  kit.add(make(Indicator as new () => BaseAttentionIndicator, { _indicator: sign }), sign);
  kit.stage.advance(0.02);
  expect(sign.active).toBe(false);
  Object.assign(state, { [field]: value });
  globalEvents.emit(event);
  expect(sign.active).toBe(true);
});

it.each([
  ['a task can be paid for', 'canPay'],
  ['a new room waits', 'isReadyToOpen'],
])('the button to the board pulses until %s', async (_, field) => {
  state.canPay = false;
  const indicator = kit.add(make(BoardIsNextIndicator));
  const scales = async () => {
    const first = indicator.node.scale;
    await kit.stage.play(0.4);
    return [first, indicator.node.scale];
  };
  await kit.stage.play(0.1);
  expect(new Set(await scales()).size).toBe(2);
  Object.assign(state, { [field]: true });
  globalEvents.emit('resources:updated');
  expect(await scales()).toEqual([1, 1]);
});

it.each([
  ['is shown while there is one', {}, true],
  ['is hidden when there is none', { enabled: false }, false],
  ['is hidden when the player has signed in everywhere', { status: 1 }, false],
  ['is hidden when it was received', { received: true }, false],
])(
  'the sign for the sign-in reward %s',
  (_, {
    enabled = true,
    status = 0,
    received = false,
  }: { enabled?: boolean; status?: number; received?: boolean }, isShown) => {
    reward.enabled = enabled;
    auth.push({ type: 'google', status });
    state.params = { _isLoginRewardAvailable: true, _isLoginRewardReceived: received };
    expect(kit.add(new AvailableAuthRewardIndicator()).node.active).toBe(isShown);
  },
);

describe('the button to the room', () => {
  function aPanel(fields: Partial<AvailableMetaTasksInfoComponent> = {}) {
    const [first, second] = [new SpriteFrame(new Texture(1, 1)), new SpriteFrame(new Texture(2, 2))];
    const image = make(Sprite);
    const panel = make(AvailableMetaTasksInfoComponent, {
      _image: image,
      _roomsImages: [
        new FallbackRoomSprite(rooms.officeStudio, first),
        new FallbackRoomSprite(rooms.artistGarden, second),
      ],
      ...fields,
    });
    node({ active: false, components: [panel, image] });
    kit.add(panel);
    panel.init();
    return { panel, image, first, second };
  }

  it('appears when a task can be paid, reports when it has appeared, and leads to the room', async () => {
    state.canPay = false;
    const { panel, image, first } = aPanel();
    const shown = vi.fn();
    globalEvents.on('metaTaskInfoComponent:animateComplete', shown, shown);
    expect([panel.node.active, image.spriteFrame]).toEqual([false, first]);
    state.canPay = true;
    globalEvents.emit('resources:updated');
    await kit.stage.play(0.5);
    expect([panel.node.active, shown.mock.calls.length]).toEqual([true, 0]);
    await kit.stage.play(0.15);
    globalEvents.emit('resources:updated');
    // Once after the motion, and once more when the resources change.
    expect([panel.node.scale, shown.mock.calls.length]).toEqual([1, 2]);
    const exited = vi.fn();
    // The list of tasks doesn't open by itself before step -4 of the introduction.
    state.tutorial = -8;
    panel.node.on('exitGame', exited);
    panel.onClick();
    expect([exited.mock.calls.length, globals['needAutoShowMetaTaskWindow']]).toEqual([1, undefined]);
    state.tutorial = -4;
    panel.onClick();
    expect(globals['needAutoShowMetaTaskWindow']).toBe(true);
    expect(run).toHaveBeenLastCalledWith('openRoom', { eventRoomId: lastRoom.roomId, writeToStorage: false });
    delete globals['needAutoShowMetaTaskWindow'];
    globalEvents.offOwner(shown);
  });

  it('shows the fallback room when the last one is done and no next one can be opened', () => {
    lastRoom.tasksComplete = true;
    const { image, second } = aPanel({ _useFallbackRoomId: true, _fallbackRoomId: rooms.artistGarden });
    expect(image.spriteFrame).toBe(second);
  });
});
