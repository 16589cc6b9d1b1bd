import {
  globalEvents,
  globals,
  make,
  node,
  ProgressBar,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { artGallery2025 } from '#scripts/configs/event-games/events/galleries';
import { newYear } from '#scripts/configs/event-games/events/newYear';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { BaseAttentionIndicator } from '../attention-indicators/BaseAttentionIndicator';
import { CountdownTimerComponent } from '../CountdownTimerComponent';
import { createTestScene, label, type TestLabel } from '../helpers/kit.fixture';
import { EventProgressBarValueViewController } from '../value-views/EventProgressBarValueViewController';
import { ProgressBarValueView } from '../value-views/ProgressBarValueView';
import { ProgressRewardsStateComponent } from '../value-views/ProgressRewardsStateComponent';
import {
  ResourceLabelType,
  ResourceValuesViewComponent,
  ResourceViewConfig,
} from '../value-views/ResourceValuesViewComponent';
import { BattlePassEventInfoComponent } from './BattlePassEventInfoComponent';
import { EventImageChangeComponent, EventImageConfig } from './EventImageChangeComponent';
import { EventInfoComponent } from './EventInfoComponent';
import { EventInterfaceComponent } from './EventInterfaceComponent';
import { PointsEventInfoComponent } from './PointsEventInfoComponent';
import { RoomRelatedEventInfoComponent } from './RoomRelatedEventInfoComponent';

const { gardenPartyLevel: LEVEL, gardenPartyPoint: POINT } = resourcesEnum;
const ROOM = 5;

let kit: ReturnType<typeof createTestScene>;
let amounts: Record<number, number>;
let params: Record<string, number>;
let heard: unknown[][];
const run = vi.fn(async () => {});
const checkResourcesDepends = vi.fn();
const party = {
  eventName: 'gardenParty',
  isActive: true,
  isAvailable: true,
  isAwaitingExtension: false,
  timeLeftForEnd: false as number | false,
  config: {
    levelResourceType: LEVEL,
    pointsResourceType: POINT,
    relatedRoomConfigId: ROOM,
    showEventWindowAction: 'showParty',
    showEventExtensionWindowAction: 'extendParty',
  },
  getParam: (name: string) => params[name],
  hasAvailableRewards: () => false,
  nextRewardCanBeSafe: () => true,
};
const gallery = { ...party, eventName: 'artGallery2025', config: artGallery2025.record };
const fair = { ...party, eventName: 'newYear', config: newYear.record };
const games = [party, gallery, fair];

beforeEach(() => {
  Object.assign(party, { isActive: true, isAwaitingExtension: false, timeLeftForEnd: false });
  amounts = { [LEVEL]: 2, [POINT]: 135 };
  params = { pointsBeforeNewLevel: 100, pointsNeededForNextLevel: 90 };
  run.mockClear();
  kit = createTestScene({
    ActionManager: { run },
    EventGameManager: { getEventByName: (name: string) => games.find(({ eventName }) => eventName === name) },
    userStorage: {
      getResource: (resource: number) => amounts[resource] ?? 0,
      getRoomByConfigId: (room: number) =>
        room === ROOM && { tasks: { 1: { completed: true }, 2: { completed: true }, 3: {} } },
      checkResourcesDepends,
    },
    metaHelper: new MetaHelper(),
    timerHelper: { format: String },
    EventLevels: {
      gardenParty: [10, 20, 30, 40, 50].map((pointsNeededForNextLevel) => ({ pointsNeededForNextLevel })),
    },
    AnimationManager: { run },
  });
  heard = [];
  for (const event of [
    'resources:updated',
    'eventBar:accentElement',
    'eventBar:resetElement',
    'mergeManager:updateState',
  ]) {
    globalEvents.on(event, (...args: unknown[]) => heard.push([event, ...args]), heard);
  }
});
afterEach(() => {
  globalEvents.offOwner(heard);
  for (const flag of ['windowIsOpen', 'checkingTutorial', 'isDialogManagerActive']) delete globals[flag];
  kit.close();
});

function aBar<T extends EventInfoComponent>(Bar: new () => T, fields: Partial<T> = {}) {
  const fill = make(ProgressBar, { bar: make(Sprite), totalLength: 100 });
  const view = make(ProgressBarValueView, { _progressBar: fill });
  const [sign, icon] = [node({ active: false }), node()];
  const indicator = make(BaseAttentionIndicator, { _indicator: sign });
  const bar = make(Bar as new () => EventInfoComponent, {
    _event: EventIds.gardenParty,
    _progressLabel: label(),
    _eventLevelLabel: label(),
    _progressView: view,
    _attentionIndicator: indicator,
    _icon: icon,
    ...fields,
  }) as T;
  node({
    name: 'bar',
    components: [bar],
    children: [node({ components: [fill, view, indicator] }), sign, icon],
  });
  kit.add(bar);
  const texts = (): string[] =>
    [bar._eventLevelLabel, bar._progressLabel].map((part) => (part as TestLabel).text);
  return { bar, view, sign, icon, texts };
}

describe('the bar of an event', () => {
  it('shows level and points, and is animated when points come in', async () => {
    const { view, icon, texts } = aBar(EventInfoComponent);
    expect([texts(), view.getValue()]).toEqual([['2', '35 / 90'], 35 / 90]);
    expect(heard).toEqual([['resources:updated']]);
    await kit.stage.play(2);
    expect([heard.length, icon.scale]).toEqual([1, 1]);
    amounts[POINT] = 190;
    await kit.stage.play(1.1);
    expect([icon.scale > 1, view.getValue() < 0.9, heard.length]).toEqual([true, true, 2]);
    await kit.stage.play(1);
    expect([texts()[1], view.getValue()]).toEqual(['90 / 90', 1]);
    // The next level begins: the bar fills up and starts anew.
    params = { pointsBeforeNewLevel: 190, pointsNeededForNextLevel: 100 };
    amounts[POINT] = 200;
    await kit.stage.play(2.2);
    expect(view.getValue()).toBeCloseTo(0.1);
  });

  it.each([
    ['is empty before there is a next level', 1, 0, ''],
    ['is full at the last level', 5, 1, 'maxCounter'],
  ])('%s, as no points are needed', (_, level, share, text) => {
    params = {};
    amounts[LEVEL] = level;
    const { view, texts } = aBar(EventInfoComponent);
    expect([view.getValue(), texts()[1]]).toEqual([share, text]);
  });

  it('stays as it is while updates are paused, and then catches up', async () => {
    const { texts } = aBar(EventInfoComponent);
    await kit.stage.play(0.1);
    globalEvents.emit('interface:resources:pauseUpdate', true);
    amounts[POINT] = 140;
    await kit.stage.play(3);
    expect(texts()[1]).toBe('35 / 90');
    globalEvents.emit('interface:resources:pauseUpdate', false);
    expect(texts()[1]).toBe('40 / 90');
    amounts[POINT] = 141;
    await kit.stage.play(1.1);
    expect(texts()[1]).toBe('41 / 90');
  });

  it('is shown once its event has begun, and never if there is no such event', async () => {
    party.isActive = false;
    const { bar } = aBar(EventInfoComponent);
    // No event has the number 1.
    const { bar: lost } = aBar(EventInfoComponent, { _event: 1 });
    expect([bar.node.active, lost.node.active]).toEqual([false, false]);
    party.isActive = true;
    globalEvents.emit('eventGameManager:startGameEvent', party);
    expect([bar.node.active, lost.node.active]).toEqual([true, false]);
  });

  it('opens the event’s window or the one for an extension, but not over another window', async () => {
    const { bar } = aBar(EventInfoComponent);
    await bar.onClick();
    party.isAwaitingExtension = true;
    await bar.onClick();
    expect(run.mock.calls).toEqual([
      ['showParty', { eventGameName: 'gardenParty' }],
      ['extendParty', undefined],
    ]);
    globals['windowIsOpen'] = true;
    await bar.onClick();
    globals['windowIsOpen'] = false;
    // A step of the story blocks taps as well, except during a dialog.
    globals['checkingTutorial'] = true;
    expect(bar.canClick()).toBe(false);
    globals['isDialogManagerActive'] = true;
    expect([bar.canClick(), run.mock.calls.length]).toEqual([true, 2]);
  });

  it('opens the pass of the winter fair', async () => {
    await aBar(EventInfoComponent, { _event: EventIds.newYear }).bar.onClick();
    expect(run).toHaveBeenCalledWith(ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW, {
      eventGameName: 'newYearBattlePass',
    });
  });

  it('makes the scene check what is due when the event’s time is up', async () => {
    party.timeLeftForEnd = 0;
    const timer = make(CountdownTimerComponent);
    kit.add(timer);
    aBar(EventInfoComponent, { _timer: timer });
    await kit.stage.play(0.1);
    expect(heard).toContainEqual(['mergeManager:updateState']);
    expect(checkResourcesDepends).toHaveBeenCalled();
  });

  it('draws attention to a pass while there is a reward to take', async () => {
    const [level, safe, accent] = [node(), node(), node()];
    const { bar, sign, texts } = aBar(BattlePassEventInfoComponent, {
      _battlePassLevelIcon: level,
      _battlePassSafeIcon: safe,
      _battlePassAccentIcon: accent,
    });
    // Level 2 is reached, so the player is working on level 3.
    expect([texts()[0], level.active, safe.active, accent.active]).toEqual(['3', false, true, false]);
    party.hasAvailableRewards = () => true;
    bar.updateState();
    // The second update must not emit the event again.
    bar.updateState();
    expect([accent.active, sign.active]).toEqual([true, true]);
    party.hasAvailableRewards = () => false;
    bar.updateState();
    expect([accent.active, sign.active]).toEqual([false, false]);
    expect(heard.slice(1)).toEqual([
      ['eventBar:accentElement', 'bar'],
      ['eventBar:resetElement', 'bar'],
    ]);
  });

  it('shows only the points of a game without levels, and opens that game', async () => {
    params = {};
    amounts[resourcesEnum.artGallery2025Point] = 61.4;
    const { bar, texts } = aBar(PointsEventInfoComponent, { _event: EventIds.artGallery2025 });
    expect(texts()).toEqual(['61', '']);
    await bar.onClick();
    expect(run).toHaveBeenCalledWith(ACTIONS.START_ART_GALLERY_2025_GAME, {
      eventGameName: 'artGallery2025',
    });
  });

  it('shows no higher level than the tasks done in the event’s room allow', async () => {
    amounts[LEVEL] = 5;
    const { texts, sign } = aBar(RoomRelatedEventInfoComponent);
    await kit.stage.play(0.05);
    // Two tasks are done, so the bar shows level 3, and adds the points that levels 3 and 4 needed.
    expect([texts(), sign.active]).toEqual([['3', '125 / 40'], true]);
    amounts[LEVEL] = 3;
    await kit.stage.play(1.1);
    expect([texts(), sign.active]).toEqual([['3', '35 / 90'], false]);
  });
});

describe('other views of an event', () => {
  it('show its picture while it runs, or are hidden until it does', () => {
    const [plain, festive] = [new SpriteFrame(new Texture(1, 1)), new SpriteFrame(new Texture(2, 2))];
    const picture = make(Sprite, { spriteFrame: plain });
    const imageChange = make(EventImageChangeComponent, {
      _image: picture,
      _eventImages: [
        new EventImageConfig({ eventId: EventIds.halloween, image: plain }),
        new EventImageConfig({ eventId: EventIds.gardenParty, image: festive }),
      ],
    });
    kit.add(imageChange, picture);
    expect([picture.spriteFrame, imageChange.getActiveImages()]).toEqual([festive, [festive]]);
    // There is only one picture, so this changes nothing.
    imageChange.setImageByIndex(3);
    expect(picture.spriteFrame).toBe(festive);
    const sign = kit.add(make(EventInterfaceComponent, { _event: EventIds.gardenParty }));
    party.isActive = false;
    globalEvents.emit('eventGameManager:endGameEvent', party);
    expect(sign.node.active).toBe(false);
    party.isActive = true;
    // A new item stays beyond the edge of the screen until the interface is asked to show itself again.
    const show = vi.fn();
    globalEvents.on(InterfaceEvents.SHOW, show, sign);
    globalEvents.emit('eventGameManager:startGameEvent', party);
    expect([sign.node.active, show.mock.calls.length]).toEqual([true, 1]);
  });

  it('include a progress bar that follows its points', async () => {
    const fill = make(ProgressBar, { bar: make(Sprite) });
    const view = make(ProgressBarValueView, { _progressBar: fill });
    kit.add(view, fill);
    kit.add(make(EventProgressBarValueViewController, { _progressView: view, _event: EventIds.gardenParty }));
    await kit.stage.play(0.05);
    expect(view.getValue()).toBeCloseTo(35 / 90);
    amounts[POINT] = 145;
    await kit.stage.play(2.2);
    expect(view.getValue()).toBeCloseTo(0.5);
  });
});

describe('a bar', () => {
  function aView() {
    const [packs, none, percent] = [label(), node(), label()];
    const fill = make(ProgressBar, { bar: make(Sprite), progress: 0.8 });
    const view = make(ProgressBarValueView, {
      _progressBar: fill,
      _pointPackAmount: packs,
      _noPointPacksNode: none,
      percentAmount: percent,
    });
    kit.add(view, fill, packs.node, none, percent.node);
    return { view, packs, none, percent };
  }

  it('fills up first on its way to a lower value, unless it may run backwards', async () => {
    const { view, percent } = aView();
    view.setValue(0.3, { animate: true });
    expect(percent.text).toBe('30');
    await kit.stage.play(0.25);
    expect(view.getValue()).toBeGreaterThan(0.8);
    await kit.stage.play(0.8);
    expect(view.getValue()).toBeCloseTo(0.3);
    view.setValue(0.1, { animate: true, animationTime: 0.2, reversable: true });
    await kit.stage.play(0.1);
    expect(view.getValue()).toBeCloseTo(0.2, 1);
    // Rounded down, as 100 would mean that the bar is full.
    view.setValue(0.999);
    expect([view.getValue(), percent.text]).toEqual([0.999, '99']);
  });

  it('counts how often it was full, and shows a count of 0 only on request', () => {
    const { view, packs, none } = aView();
    view.initialize(100);
    const state = (): unknown[] => [packs.text, packs.node.active, none.active];
    view.setValue(0.5, { totalPoints: 250 });
    expect(state()).toEqual(['2', true, false]);
    view.setValue(0.4, { totalPoints: 40, showZeroPacks: true });
    expect(state()).toEqual(['0', true, true]);
    view.setValue(0.4, { totalPoints: 40 });
    expect(state()).toEqual(['0', false, true]);
  });
});

it('rewards along a bar are animated when they are taken, but not when they are first shown', () => {
  const [open, taken] = [
    [node(), node()],
    [node(), node()],
  ];
  const row = make(ProgressRewardsStateComponent, { _unconsumedNodes: open, _consumedNodes: taken });
  kit.add(row, ...open, ...taken);
  row.setState([true, false]);
  expect([run.mock.calls.length, open.map(({ active }) => active)]).toEqual([0, [false, true]]);
  row.setConsumedCount(2);
  expect(run.mock.calls).toEqual([['ArtGalleryProgressRewardScale', { targetNode: taken[1] }]]);
  // A count never takes a reward back.
  row.setConsumedCount(0);
  expect(taken.map(({ active }) => active)).toEqual([true, true]);
});

it('amounts go into the label of their resource', () => {
  const money = label();
  const view = kit.add(
    make(ResourceValuesViewComponent, {
      _config: [
        new ResourceViewConfig({ resourceId: 1, labelType: ResourceLabelType.Translator, translator: money }),
      ],
    }),
  );
  view.setContent({ 1: 70, 2: 5 });
  expect(money.text).toBe('70');
});
