import { make, node, ProgressBar, Skeleton, Sprite } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import {
  ChargeComponent,
  type ComponentConfigs,
  DragComponent,
  LockComponent,
  LockSystem,
  RemoveByTimerExpiredSystem,
  TimerComponent,
  UnlockByTimerSystem,
} from '@quorvane/tesselix/engine';
import { EntityViewComponent, LockEntityAnimationBuilder, viewNodeOf } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import { ReduceTimerComponent } from '../../timers/ReduceTimerComponent';
import { UnlockByResourcesComponent } from '../../unlock/UnlockByResourcesSystem';
import { showBoard } from '../board.fixture';
import { SpineEntityViewComponent } from '../items/effects';
import { BubbleTimerViewComponent } from '../marks';
import { UnlockByEntityViewComponent } from '../marks/waiting';
import { WebViewComponent } from '../marks/web';
import { getAccelerateTimerTimeLeft, getChargeRestoreDuration } from './chargeTimes';
import { BubbleLockAnimationCreator, TimerLockAnimationCreator, UnlockAnimationBuilder } from './closing';
import { RemoveByTimerExpiredAnimationBuilder } from './RemoveByTimerExpiredAnimationBuilder';
import { TimerBarViewComponent } from './TimerBarViewComponent';
import { SkipTimerAnimationBuilder } from './timers';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

const bar = () => {
  const _progressBar = make(ProgressBar);
  return node({ width: 100, components: [_progressBar, make(TimerBarViewComponent, { _progressBar })] });
};
const bubble = () => {
  const _viewNode = node({});
  return node({
    active: false,
    components: [make(BubbleTimerViewComponent, { _viewNode })],
    children: [_viewNode],
  });
};
const spine = () => node({ components: [make(SpineEntityViewComponent, { _spine: make(Skeleton) })] });

const openBoard = (item: ComponentConfigs, panel: Partial<EntityInfoComponent> | null = null) => {
  const shown = showBoard(stage, 'chest', {
    items: { chest: item },
    components: { reduceTimer: ReduceTimerComponent, unlockByResource: UnlockByResourcesComponent },
    marks: { timer: bar, bubble, bubbleAd: bubble, generatorAnim: spine, lightning: spine },
    pipeline: () => [
      [
        {
          state: UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED,
          builder: new UnlockAnimationBuilder(panel as EntityInfoComponent | null),
        },
        {
          state: RemoveByTimerExpiredSystem.STATE_REMOVE_BY_TIMER_EXPIRED,
          builder: new RemoveByTimerExpiredAnimationBuilder(),
        },
      ],
      [
        {
          state: LockSystem.STATE_LOCK,
          builder: new LockEntityAnimationBuilder({
            creators: {
              delayTimer: new TimerLockAnimationCreator(),
              bubbleAd: new BubbleLockAnimationCreator(),
            },
          }),
        },
      ],
    ],
  });
  const { board } = shown;
  const entity = board.at(0, 0);
  const place = { grid: board.grid, cell: board.cell(0, 0), entity };
  const mark = (name: string) => viewNodeOf(entity)!.getComponent(EntityViewComponent)!.getDecorator(name)!;
  return { ...shown, entity, place, mark };
};

const HOUR = 3_600_000;

test('a waiting chest does not lock the board; it opens with a sound, and can’t be dragged then', async () => {
  const { board, entity, place, mark, isOpen, heard } = openBoard({
    lock: { type: 'delayTimer' },
    timer: { duration: 3 * HOUR },
    drag: {},
    activation: { activated: true },
  });
  board.world.pushState(LockSystem.STATE_LOCK, place);
  board.run();
  await stage.play(0.1);
  expect([isOpen(), mark('timer').active, mark('generatorAnim').active]).toEqual([true, true, false]);

  entity.removeComponent(LockComponent.KEY);
  board.world.pushState(UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED, place);
  board.run();
  await stage.play(0.1);
  expect([isOpen(), mark('timer').active, mark('generatorAnim').active]).toEqual([true, false, true]);
  expect([heard(), entity.getComponent(DragComponent.KEY)]).toEqual([['openChest'], null]);
});

test('the panel is updated when its item has been unlocked, and the next wait can be shortened again', async () => {
  const showEntityInfo = vi.fn();
  const panel = { isValid: true, getCurrentEntity: () => shown.entity, showEntityInfo };
  const shown = openBoard({ reduceTimer: { isLocked: true } }, panel);
  shown.board.world.pushState(UnlockByTimerSystem.STATE_UNLOCK_BY_TIMER_EXPIRED, shown.place);
  shown.board.run();
  await stage.play(0.1);
  expect(showEntityInfo).toHaveBeenCalledWith(shown.entity, shown.place.cell);
  expect(shown.entity.getComponent(ReduceTimerComponent.KEY)!.isLocked).toBe(false);
});

test('an expired bubble fades out with a copy of its item, and does not lock the board', async () => {
  const { board, place, mark, view, isOpen, nodeAt } = openBoard({ lock: { type: 'bubbleAd' }, drag: {} });
  board.world.pushState(LockSystem.STATE_LOCK, place);
  board.run();
  await stage.play(0.5);
  expect([mark('bubble').active, mark('bubbleAd').active]).toEqual([false, true]);
  board.world.pushState(RemoveByTimerExpiredSystem.STATE_REMOVE_BY_TIMER_EXPIRED, place);
  board.run();
  // The item itself is hidden under copies of its picture and its bubble.
  expect([nodeAt(0, 0).opacity, view.entities.children.length]).toEqual([0, 3]);
  await stage.play(0.05);
  expect(isOpen()).toBe(true);
  await stage.play(0.6);
  expect(view.entities.children.length).toBe(1);
});

test('a bar fills over the time, runs ahead when some is skipped, and goes on from there', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  try {
    const { mark } = openBoard({});
    const view = mark('timer').getComponent(TimerBarViewComponent)!;
    const progress = () => view._progressBar!.progress;
    const timer = new TimerComponent({ duration: HOUR });
    const ended = vi.fn();
    view.startTimer(timer).then(ended);
    await stage.play(0.1);
    expect(progress()).toBeCloseTo(0);
    timer.skipDuration = HOUR / 2;
    view.accelerateTimer({ duration: 1, startTimeLeft: HOUR, timer });
    await stage.play(0.5);
    // The promise of the interrupted countdown has completed.
    expect([progress(), ended.mock.calls.length]).toEqual([expect.closeTo(0.25, 1), 1]);
    await stage.play(0.6);
    expect([progress(), mark('timer').active]).toEqual([0.5, true]);
    vi.setSystemTime(Date.now() + HOUR / 2);
    // For half an hour, the bar moves only every 18 seconds.
    await stage.play(20, 1);
    expect(progress()).toBe(1);
    await view.stopTimer();
    expect(mark('timer').active).toBe(false);
  } finally {
    vi.useRealTimers();
  }
});

test('each charge of a generator can take a different time, and skipped time restores parts', () => {
  const { entity } = openBoard({
    charge: { maxPartCount: 2, partRestoreDurations: [10, 30], currentPartCount: 0, totalRestored: 1 },
  });
  const charge = entity.getComponent(ChargeComponent.KEY)!;
  // One more part of the first charge, two of the second, then the first charge again.
  expect([1, 3, 4].map((parts) => getChargeRestoreDuration(charge, parts))).toEqual([10, 70, 80]);
  const timer = { duration: 10, timeLeft: 0, isExpired: true, startTime: 100, skipDuration: 12 };
  // 3 ms have passed and 12 were skipped: one part is restored, and half of the next. Here, each takes 10 ms.
  expect(getAccelerateTimerTimeLeft(timer, charge, 103)).toBe(5);
  // 2 ms of the first part had passed before this timer.
  expect(getAccelerateTimerTimeLeft({ ...timer, duration: 8 }, charge, 103)).toBe(3);
});

test.each([
  ['is shown when a wait is accelerated', { timer: {} }, true],
  ['is left out when a wait is shortened with `noAnim`', { timer: {}, noAnim: true }, false],
  ['is shown when the player pays to end a wait', [{ lockType: 'delayTimer' }], true],
  ['is left out when the player pays to remove a web', [{ lockType: 'web' }], false],
])('the effect of a skipped wait %s', (_name, data, isShown) => {
  const builder = new SkipTimerAnimationBuilder({ build: () => [[]] } as never);
  expect(builder.build({ type: 'wait', data } as never).length > 0).toBe(isShown);
});

test('a locked item shows for two seconds what it needs', async () => {
  const { entity } = openBoard({
    lock: { type: 'lockByEntity' },
    unlockByEntity: { entitiesToUnlock: { cup: { amount: 1 } } },
  });
  const view = make(UnlockByEntityViewComponent);
  const sign = node({ active: false, opacity: 0, components: [view] });
  stage.canvas.addChild(sign);
  view.updateState(entity);
  await stage.play(2);
  expect(sign.opacity).toBe(255);
  await stage.play(0.5);
  expect(sign.active).toBe(false);
});

test('a web appears after its box has opened, and the item under it is grey', async () => {
  const skeletons = [make(Skeleton), make(Skeleton)];
  const [web, box] = skeletons.map((skeleton) => node({ components: [skeleton] }));
  const sprite = make(Sprite);
  const picture = node({ components: [sprite] });
  const view = make(WebViewComponent, {
    _webAnimation: skeletons[0],
    _boxAnimation: skeletons[1],
    _webNode: web,
  });
  const root = node({ components: [view], children: [web, box] });
  stage.canvas.addChild(root);
  // These empty skeletons have none of the animations.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  view.setEntitySprite(sprite);
  view.show();
  expect(picture.color).toEqual({ r: 190, g: 190, b: 190 });
  view.appearAnimation();
  expect(web.active).toBe(false);
  await stage.play(0.4);
  expect([web.active, box.active]).toEqual([true, false]);
  view.hide();
  expect([root.active, picture.color.r]).toEqual([false, 255]);
  vi.restoreAllMocks();
});
