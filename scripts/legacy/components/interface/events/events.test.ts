import {
  Button,
  Component,
  component,
  globalEvents,
  globals,
  make,
  node,
  ProgressBar,
  Sprite,
} from '@quorvane/stage';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { BoardGamePassComponent } from '#scripts/board-game/BoardGamePassComponent';
import { busy } from '#scripts/common/busy';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config as gameConfig } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { LayoutSortElementComponent } from '#scripts/merge-game/panels/layout/LayoutSortElementComponent';
import { label } from '#scripts/meta/components/helpers/kit.fixture';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type {
  BattlePassConfig,
  BattlePassEventGame,
} from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import { done, openRoom, type TestRoom } from '../../room-scene/room.fixture';
import { userStorage } from '../../saved-data/userStorage';
import { timerHelper } from '../../services/timerHelper';
import { giveGoods } from '../../shop/giveGoods';
import { interfaceItemComponent } from '../items/interfaceItemComponent';
import { battlePassOpenInterfaceMetaComponent } from './battlePassOpenInterfaceMetaComponent';
import { cashDashEventInfoInterfaceMetaComponent } from './cashDashEventInfoInterfaceMetaComponent';
import { dailyTasksEventInfoInterfaceMetaComponent } from './dailyTasksEventInfoInterfaceMetaComponent';
import { eventChampionshipOpenInterfaceMetaComponent } from './eventChampionshipOpenInterfaceMetaComponent';
import { eventInfoInterfaceMetaComponent } from './eventInfoInterfaceMetaComponent';
import { eventTeaserInterfaceMetaComponent } from './eventTeaserInterfaceMetaComponent';
import { eventWindowOpenInterfaceMetaComponent } from './eventWindowOpenInterfaceMetaComponent';
import { eventWithFreeOfferOpenInterfaceMetaComponent } from './eventWithFreeOfferOpenInterfaceMetaComponent';
import { limitedPacksOpenInterfaceMetaComponent } from './limitedPacksOpenInterfaceMetaComponent';
import { longOrderEventInfoInterfaceMetaComponent } from './longOrderEventInfoInterfaceMetaComponent';
import { toyShopEventOpenButtonMetaComponent } from './toyShopEventOpenButtonMetaComponent';
import { weeklyEventTeaserComponent } from './weeklyEventTeaserComponent';

const { gardenPartyLevel, gardenPartyPoint, experienceLevel } = resourcesEnum;
const HOUR = 3_600_000;
const event = EventIds.gardenParty;

type Party = { -readonly [Key in keyof BattlePassEventGame]?: BattlePassEventGame[Key] };

let room: TestRoom;
let params: Record<string, unknown>;
let party: Party;
let config: { -readonly [Key in keyof BattlePassConfig]: BattlePassConfig[Key] };
/** A running event of the same type. */
let other: Partial<EventGame> | null;

beforeEach(async () => {
  room = await openRoom();
  vi.spyOn(timerHelper, 'formatCountdown').mockImplementation((seconds) => `${seconds}s`);
  params = {};
  config = {
    levelResourceType: gardenPartyLevel,
    pointsResourceType: gardenPartyPoint,
    requiredUserLevel: 7,
  };
  party = {
    eventName: 'gardenParty',
    isActive: true,
    isAvailable: true,
    timeLeftForEnd: HOUR,
    config,
    getParam: (name) => params[name] as never,
    setParam: (name, value) => {
      params[name] = value;
    },
    hasAvailableRewards: () => true,
  };
  other = null;
  room.services['EventGameManager'] = {
    getActiveEvents: () => (party.isActive ? [party] : []),
    getEventByName: (name: string) => (name === party.eventName ? party : undefined),
    getActiveEventWithSameType: () => other,
  };
});
afterEach(() => room.close());

function button<T extends eventWindowOpenInterfaceMetaComponent>(type: new () => T, fields: Partial<T> = {}) {
  const [timer, lockLabel] = [label('timer'), label('lockLabel')];
  const lock = node({ name: 'lock', children: [lockLabel.node] });
  const part = make(type, { event, timer, lock, lockLabel, ...fields } as never);
  const components = [part, make(interfaceItemComponent)];
  room.stage.canvas.addChild(node({ name: 'party', components, children: [timer.node, lock] }));
  room.stage.advance(0);
  const seen = () => [
    part.node.active && 'button',
    timer.node.active && timer.text,
    lock.active && `lock ${lockLabel.text}`,
  ];
  return { part, seen: () => (part.node.active ? seen().filter(Boolean).join(', ') : '') };
}

function bar<T extends eventInfoInterfaceMetaComponent>(type: new () => T, fields: Partial<T> = {}) {
  const progressBar = make(ProgressBar, { bar: make(Sprite), totalLength: 100 });
  const [points, level] = [label('points'), label('level')];
  const icon = node({ name: 'icon' });
  const all = { event, progressBar, progressLabel: points, amountLabel: level, icon, ...fields };
  const part = make(type, all as never);
  const children = [node({ components: [progressBar] }), points.node, level.node, icon];
  room.stage.canvas.addChild(node({ name: 'info', components: [part], children }));
  room.stage.advance(0);
  return { part, shown: () => [level.text, points.text, Math.round(100 * progressBar.progress)] };
}

test('a bar shows the points to the next level, starts again there, and disappears when the event ends', async () => {
  const sound = room.listen('playSound');
  const updated = room.listen('resources:updated');
  Object.assign(params, { pointsBeforeNewLevel: 10, pointsNeededForNextLevel: 20 });
  userStorage.setResource(gardenPartyPoint, 26);
  const { part, shown } = bar(eventInfoInterfaceMetaComponent);
  expect([shown(), updated.mock.calls.length, sound.mock.calls.length]).toEqual([['0', '16 / 20', 80], 1, 0]);
  Object.assign(params, { pointsBeforeNewLevel: 30 });
  userStorage.setResource(gardenPartyPoint, 34);
  userStorage.setResource(gardenPartyLevel, 1);
  await room.play(1.1);
  expect(Number(shown()[2])).toBeGreaterThan(80);
  await room.play(0.9);
  expect([shown(), sound.mock.calls]).toEqual([['1', '4 / 20', 20], [['bucksAccrual']]]);
  // The last level.
  params['pointsNeededForNextLevel'] = 0;
  userStorage.setResource(gardenPartyLevel, 2);
  part.updateState();
  expect(shown()[1]).toBe('maxCounter');
  party.isAvailable = false;
  globalEvents.emit('eventGameManager:endGameEvent');
  expect(part.node.active).toBe(false);
});

test('the bar of the dice board shows medals once they have landed', async () => {
  Object.assign(params, { pointsBeforeNewLevel: 0, pointsNeededForNextLevel: 20 });
  const { shown } = bar(BoardGamePassComponent);
  globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, true);
  userStorage.setResource(gardenPartyPoint, 10);
  await room.play(3);
  expect(shown()[1]).toBe('0 / 20');
  globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, false);
  expect(shown()[1]).toBe('10 / 20');
});

test('a tap on a bar opens the window of its event or the one that sells more time, unless a window is open', async () => {
  Object.assign(config, { showEventWindowAction: 'show', showEventExtensionWindowAction: 'prolong' });
  const { part } = bar(eventInfoInterfaceMetaComponent);
  await part.onClick();
  party.isAwaitingExtension = true;
  await part.onClick();
  globals['windowIsOpen'] = true;
  await part.onClick();
  expect(room.log).toEqual(['show', 'prolong']);
});

test('daily tasks call for attention until paid, and change no more that day once all are done', async () => {
  const tasks = [1, 2, 3].map(() => ({ isComplete: false, isRewarded: false }));
  Object.assign(params, { tasks });
  const front = room.listen('eventBar:accentElement');
  const back = room.listen('eventBar:resetElement');
  const { part, shown } = bar(dailyTasksEventInfoInterfaceMetaComponent, { accentIcon: node() });
  tasks[0].isComplete = true;
  part.updateState();
  tasks[0].isRewarded = true;
  part.updateState();
  expect([shown()[1], front.mock.calls, back.mock.calls]).toEqual(['1/3', [['info']], [['info']]]);
  for (const task of tasks) task.isComplete = true;
  await room.play(2.5);
  expect([...shown().slice(1), part.accentIcon!.active]).toEqual(['3/3', 100, true]);
  // Neither this nor landed rewards wake the bar before the next day.
  tasks[0].isComplete = false;
  globalEvents.emit('interface:resources:pauseUpdate', false);
  await room.play(1.5);
  expect(shown()[1]).toBe('3/3');
  // The next day has begun.
  globalEvents.emit(GameEvents.START_GAME_EVENT);
  await room.play(1.5);
  expect([shown()[1], part.accentIcon!.active]).toEqual(['2/3', true]);
  params['isRewardsReceived'] = true;
  globalEvents.emit('interface:dailyTasks:hide');
  await room.play(0.6);
  expect(part.node.active).toBe(false);
  Object.assign(params, { tasks: [{ isComplete: false }], isRewardsReceived: false });
  globalEvents.emit(GameEvents.START_GAME_EVENT);
  expect([part.node.active, part.node.opacity]).toEqual([true, 255]);
});

test('the daily tasks change at ten, also for a player who is in the room then', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 5, 9, 45) });
  party.startedAt = new Date(2026, 4, 5, 9, 30);
  config.maxDuration = 24 * HOUR;
  params['tasks'] = [{}];
  const timer = label('time');
  bar(dailyTasksEventInfoInterfaceMetaComponent, { timer, timerNode: timer.node });
  // The day that began yesterday at ten ends in a quarter of an hour.
  expect(timer.text).toBe('900s');
  const checks = room.listen('roomManager:updateState');
  await room.play(1.1);
  expect(checks).not.toHaveBeenCalled();
  vi.setSystemTime(new Date(2026, 4, 5, 10));
  await room.play(3);
  expect(checks).toHaveBeenCalledTimes(1);
  vi.useRealTimers();
});

test('the weekly dash raises one level at a time', async () => {
  room.services['EventLevels'] = { gardenParty: { 1: { pointsNeededForNextLevel: 5 } } };
  config.battlePass = EventNames.CASH_DASH_BATTLE_PASS;
  const raise = vi.fn();
  room.actions[ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS] = raise;
  userStorage.setResource(gardenPartyPoint, 4);
  const { part, shown } = bar(cashDashEventInfoInterfaceMetaComponent);
  part.updateState();
  expect(raise).toHaveBeenCalledTimes(1);
  // What the action would have set.
  params['pointsNeededForNextLevel'] = 5;
  await room.play(1.1);
  expect([shown(), raise.mock.calls.length]).toEqual([['0', '4/5', 80], 1]);
  // The bar also has a button that opens the pass of the event.
  const passes: unknown[] = [];
  room.actions[ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW] = (options) => passes.push(options);
  await part.onGetRewardClick();
  expect(passes).toEqual([{ eventGameName: EventNames.CASH_DASH_BATTLE_PASS }]);
});

test('of the two cards of the weekly dash, only that of the room appears when an event begins', () => {
  room.services['EventLevels'] = {};
  const { part } = bar(cashDashEventInfoInterfaceMetaComponent);
  const item = part.node.addComponent(interfaceItemComponent);
  const seen = [globals.currentRoom!.configId, rooms.officeTrophy].map((id) => {
    item.availableInRooms = [id];
    globalEvents.emit(GameEvents.START_GAME_EVENT);
    return part.node.active;
  });
  expect(seen).toEqual([true, false]);
});

test('a button that appears behind a window does not bring up the interface', async () => {
  const shows = room.listen('interface:show');
  const { seen } = button(eventWindowOpenInterfaceMetaComponent);
  Object.assign(party, { isActive: false, timeLeftForEnd: false });
  await room.play(2.5);
  expect(seen()).toBe('');
  const isOpen = busy.switch(GameFlags.WINDOW_IS_OPEN);
  isOpen(true);
  Object.assign(party, { isActive: true, timeLeftForEnd: 2000 });
  globalEvents.emit('eventGameManager:startGameEvent');
  isOpen(false);
  expect(seen()).toMatch(/^button/);
  expect(shows).not.toHaveBeenCalled();
});

test('a button is shown while its event runs, and reports the end of the event once', async () => {
  const checks = room.listen('roomManager:updateState');
  const shows = room.listen('interface:show');
  const { seen } = button(eventWindowOpenInterfaceMetaComponent);
  expect(seen()).toBe('button, 3600s');
  Object.assign(party, { isActive: false, timeLeftForEnd: false });
  await room.play(2.5);
  expect([seen(), checks.mock.calls.length, shows.mock.calls.length]).toEqual(['', 1, 0]);
  // Without time left, it isn't shown even for a moment.
  globalEvents.emit('eventGameManager:startGameEvent');
  expect([seen(), shows.mock.calls.length]).toEqual(['', 0]);
  Object.assign(party, { isActive: true, timeLeftForEnd: 2000 });
  globalEvents.emit('eventGameManager:startGameEvent');
  expect(shows).toHaveBeenCalledWith({ withoutAnimation: true });
  await room.play(1.1);
  expect(seen()).toBe('button, 2s');
});

test('the button of a party is back as soon as more time is bought', async () => {
  const { seen } = button(eventWindowOpenInterfaceMetaComponent);
  Object.assign(party, { startedAt: new Date(), timeLeftForEnd: 0 });
  await room.play(2.5);
  expect(seen()).toBe('');
  party.timeLeftForEnd = HOUR;
  const day = { type: resourcesEnum.eventTimeDay, amount: 1 };
  giveGoods(day, { offerId: 'day', event: party as unknown as EventGame, save: false });
  expect(seen()).toMatch(/^button/);
});

test('a tap runs the action that suits the state of the event, and a double tap runs it once', async () => {
  Object.assign(config, {
    unavailableLAction: 'explain',
    openEventRoomAction: 'enter',
    showEventExtensionWindowAction: 'prolong',
  });
  const { part } = button(eventWindowOpenInterfaceMetaComponent);
  party.isActive = false;
  await Promise.all([part.onClick(), part.onClick()]);
  await part.onClick();
  party.isActive = true;
  await part.onClick();
  // In the event's own room a tap shows the player's progress.
  Object.assign(config, {
    relatedRoomConfigId: globals.currentRoom?.configId,
    progressRoomAction: 'climb',
  });
  await part.onClick();
  party.isAwaitingExtension = true;
  await part.onClick();
  expect(room.log).toEqual(['explain', 'explain', 'enter', 'climb', 'prolong']);
});

test('the championship button stays between championships once the trophy room is begun', async () => {
  Object.assign(party, { isActive: false, isAvailable: false, timeLeftForEnd: false });
  config.openEventRoomAction = ACTIONS.OPEN_ROOM;
  const { seen: without } = button(eventChampionshipOpenInterfaceMetaComponent);
  userStorage.addRoom(rooms.officeTrophy).roomTutorialStep = 2;
  const { part, seen } = button(eventChampionshipOpenInterfaceMetaComponent);
  await part.onClick();
  expect([without(), seen(), room.log]).toEqual(['', 'button, lock eventLevelLocked 7', [ACTIONS.OPEN_ROOM]]);
});

@component('shopManagerComponent')
class TestShop extends Component {
  isOpen = true;
  packsLeft = 1;
  isCategorySaleAllowed = (): boolean => true;
  getAvailableCategoryOffersCount = (): number => this.packsLeft;
  getShopState = (): object => ({});
  isEventPackSaleAllowed = (): boolean => this.isOpen;
  getEventOffersConfig = (): object => ({ a: {}, b: {}, c: {} });
  getOfferStateById = (id: string): object => ({ offer: { take: { free: id === 'b' } } });
}

test('offers are sold in their rooms only, and their button is marked when the next one is free', async () => {
  const shop = room.add(TestShop);
  const accentIcon = node();
  config.eventOfferWindowAvailableInRooms = [rooms.officeStudio];
  const { part, seen } = button(eventWithFreeOfferOpenInterfaceMetaComponent, { accentIcon });
  expect(seen()).toBe('');
  config.eventOfferWindowAvailableInRooms = [];
  config.eventOfferWindowUnavailableInRooms = [rooms.officeStudio];
  // After four purchases, the second of the three offers comes next, which is free.
  params['boughtEventOffers'] = [1, 2, 3, 4];
  globalEvents.emit('game:levelUp');
  await room.play(0.1);
  expect([seen(), accentIcon.active]).toEqual(['button, 3600s', true]);
  config.showEventOfferWindowAction = ACTIONS.SHOW_PATRICK_DAY_OFFER;
  await Promise.all([part.onEventOfferClick(), part.onEventOfferClick()]);
  expect(room.log).toEqual([ACTIONS.SHOW_PATRICK_DAY_OFFER]);
  shop.isOpen = false;
  globalEvents.emit('shop:offerPurchased', 'pack');
  expect(seen()).toBe('');
});

test('packs for a short time are offered until they are bought', () => {
  const shop = room.add(TestShop);
  const sold = node();
  room.stage.canvas.addChild(
    node({ components: [make(limitedPacksOpenInterfaceMetaComponent, { button: sold })] }),
  );
  room.stage.advance(0);
  expect(sold.active).toBe(true);
  shop.packsLeft = 0;
  globalEvents.emit('shop:offerPurchased', 'pack');
  expect(sold.active).toBe(false);
});

test('packs for a short time lose their button when the store answers that it sells nothing', () => {
  onTestFinished(() => void delete globals['_products']);
  room.add(TestShop);
  const sold = node();
  room.stage.canvas.addChild(
    node({ components: [make(limitedPacksOpenInterfaceMetaComponent, { button: sold })] }),
  );
  room.stage.advance(0);
  const isShown = [sold.active];
  globals['_products'] = {};
  room.stage.advance(2);
  isShown.push(sold.active);
  globalEvents.emit('game:levelUp');
  expect([...isShown, sold.active]).toEqual([true, false, false]);
});

test('a battle pass shows that something can be collected, and opens on a tap', async () => {
  const accentIcon = node({ active: false });
  const { part } = button(battlePassOpenInterfaceMetaComponent, { accentIcon });
  await part.onClick();
  expect([accentIcon.active, room.log]).toEqual([true, [ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW]]);
});

test('the first tap on a pass starts its lesson if its first reward can be collected', async () => {
  const lesson = vi.fn(({ onEnd }: { onEnd(): void }) => onEnd());
  room.listen('actionTasks:battlePassTutorial', lesson);
  const { part } = button(battlePassOpenInterfaceMetaComponent);
  const isRewardAvailable = vi.fn(() => true);
  Object.assign(config, { tasksConfig: {} });
  Object.assign(party, { isRewardAvailable });
  await Promise.all([part.onClick(), part.onClick()]);
  expect([lesson.mock.calls.length, room.log]).toEqual([1, []]);
  isRewardAvailable.mockReturnValue(false);
  await part.onClick();
  isRewardAvailable.mockReturnValue(true);
  userStorage.setParam('battlePassTutorialFullyCompleted', true);
  await part.onClick();
  const { SHOW_BATTLE_PASS_MAIN_WINDOW } = ACTIONS;
  expect(lesson).toHaveBeenCalledTimes(1);
  expect(room.log).toEqual([SHOW_BATTLE_PASS_MAIN_WINDOW, SHOW_BATTLE_PASS_MAIN_WINDOW]);
});

test('beside the merge board, which has no lesson, the first pass opens at once', async () => {
  const { part } = button(battlePassOpenInterfaceMetaComponent);
  Object.assign(config, { tasksConfig: {} });
  Object.assign(party, { isRewardAvailable: () => true });
  await part.onClick();
  expect(room.log).toEqual([ACTIONS.SHOW_BATTLE_PASS_MAIN_WINDOW]);
});

test('a teaser counts down to the start of its event and then disappears', async () => {
  Object.assign(party, { isActive: false, timeLeftTillStart: HOUR });
  const { part, seen } = button(eventTeaserInterfaceMetaComponent);
  expect(seen()).toBe('button, 3600s, lock eventLevelLocked 7');
  Object.assign(party, { isActive: true, timeLeftTillStart: false });
  part.updateState();
  expect(seen()).toBe('');
});

test('a weekly teaser waits for the level, then for the start, then leads into the event', async () => {
  let start = new Date(Date.now() + 2 * HOUR);
  Object.assign(party, { isActive: false });
  Object.assign(config, {
    getStartDate: () => start,
    showTeaserWindowAction: 'tell',
    openEventRoomAction: 'enter',
  });
  const { part, seen } = button(weeklyEventTeaserComponent);
  expect(seen()).toBe('button, lock eventLevelLocked 7');
  userStorage.setResource(experienceLevel, 7);
  part.updateState();
  expect(seen()).toBe('button, comingSoon 7200s');
  await part.onClick();
  // Hidden, as an event of the same type will still be running at the start.
  other = { endDate: new Date(Date.now() + 3 * HOUR) };
  globalEvents.emit('game:levelUp');
  expect(seen()).toBe('');
  other = null;
  globalEvents.emit('game:levelUp');
  // Once the event is due, and not sooner, the room is asked to begin it. The countdown stays in sight.
  const onUpdate = vi.fn();
  const hidden = vi.fn();
  globalEvents.on('roomManager:updateState', onUpdate);
  Object.assign(part.timer!, { onDisable: hidden });
  start = new Date(Date.now() + 400);
  part.updateState();
  expect(onUpdate).not.toHaveBeenCalled();
  start = new Date(Date.now());
  part.updateState();
  part.updateState();
  expect([onUpdate.mock.calls.length, hidden.mock.calls.length]).toEqual([1, 0]);
  expect(seen()).toBe('button, comingSoon 0s');
  party.isActive = true;
  globalEvents.emit('eventGameManager:endGameEvent');
  part.updateState();
  expect(seen()).toBe('button, 3600s');
  await part.onClick();
  expect(room.log).toEqual(['tell', 'enter']);
});

test('the toy shop opens after a certain task, and is marked as new again after a later one', async () => {
  const news = vi.fn();
  const shopButton = node();
  Object.assign(config, {
    relatedRoomConfigId: rooms.officeFrontYard,
    toyGroups: [{ availableAfterTask: 2 }, { availableAfterTask: 4 }],
  });
  room.room.tasks = done(1);
  const iconNew = { showIndicator: news } as never;
  const part = room.add(toyShopEventOpenButtonMetaComponent, { event, button: shopButton, iconNew });
  await room.play(0.1);
  expect(shopButton.active).toBe(false);
  Object.assign(room.room.tasks, done(2));
  part.updateState();
  await part.onClick();
  Object.assign(room.room.tasks, done(4));
  part.updateState();
  await part.onClick();
  expect([shopButton.active, news.mock.calls.flat()]).toEqual([true, [true, false, true, false]]);
});

test('a long order gives its first gift once, even if the window only says that it was taken', async () => {
  Object.assign(config, { introReward: [], showIntroWindowAction: 'gift' });
  const part = room.add(longOrderEventInfoInterfaceMetaComponent, { _event: event });
  const gift = vi.fn(({ cb }: { cb(): void }) => cb());
  room.actions['gift'] = gift;
  await part.onPortraitClick();
  await part.onPortraitClick();
  expect(gift).toHaveBeenCalledOnce();
});

test('a long order can be finished while its item lies on the board, but only after the first gift', async () => {
  Object.assign(config, { completionItemId: 17, introReward: [], showIntroWindowAction: 'gift' });
  const [_button, _partButton, _portraitButton] = [make(Button), make(Button), make(Button)];
  const [ownPlace, placeAbove] = [
    make(LayoutSortElementComponent, { startIndex: 5 }),
    make(LayoutSortElementComponent),
  ];
  for (const part of [_button, _partButton, _portraitButton, ownPlace, placeAbove])
    node({ components: [part] });
  const part = room.add(longOrderEventInfoInterfaceMetaComponent, {
    _event: event,
    _button,
    _partButton,
    _portraitButton,
    _layoutSortElement: ownPlace,
    _placeAboveOnComplete: placeAbove,
  });
  /** Which of the three buttons can be tapped, and the order's place in the bar. */
  const state = () => [
    ...[_button, _partButton, _portraitButton].map(({ interactable }) => interactable),
    ownPlace.necessaryIndex,
  ];
  await room.play(0.1);
  expect(state()).toEqual([false, true, true, 0]);
  room.actions['gift'] = ({ onPaid, cb }: { onPaid(): void; cb(): void }) => {
    onPaid();
    cb();
  };
  const paid = vi.fn();
  room.actions[ACTIONS.COMPLETE_LONG_ORDER] = paid;
  const { field, storage } = gameConfig.merge.places;
  const item = userStorage.addMergeItem({ id: 17, place: field }, false);
  // Completing the order now would lose the customer's first gift.
  part.onClick();
  await room.play(0.1);
  expect([paid.mock.calls.length, ...state()]).toEqual([0, true, false, false, 0]);
  item.place = storage;
  globalEvents.emit('longOrder:complete');
  expect(state()).toEqual([false, true, false, 5]);
  item.place = field;
  globalEvents.emit('longOrder:complete');
  expect(state()).toEqual([true, false, false, 0]);
  // The item has left the board, but the button hasn't been told yet.
  item.place = storage;
  part.onClick();
  expect([paid.mock.calls.length, ...state()]).toEqual([0, false, true, false, 5]);
  item.place = field;
  part.onClick();
  expect(paid).toHaveBeenCalledOnce();
});
