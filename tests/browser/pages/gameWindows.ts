import { DI, DIInjectRegistry, Inject, ObjectFactory } from '@quorvane/corebits';
import { MessageCenter, type WindowComponent, type WindowManager } from '@quorvane/playrig';
import {
  bundles,
  director,
  gameSource,
  globals,
  type Modules,
  picturesShown,
  setDefaultFont,
  Texture,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { localeModules } from '#assets/locales/localeModules';
import { roomModules } from '#assets/rooms/roomModules';
import { startStage } from '#platform/page/startStage';
import { ActionConfig } from '#scripts/configs/actions/ActionConfig';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { type RoomKey, rooms } from '#scripts/configs/meta/rooms';
import '#scripts/legacy/components/language/languageTranslator';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { ViralModule } from '#scripts/meta/modules/social/ViralModule';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import {
  createEvents,
  eventRecords,
  eventRequests,
  eventResources,
  GoAction,
  placesToGo,
} from './eventRequests';
import { friends } from './friends';
import { gameTables } from './gameTables';
// Adds `window.shownTexts` for the tests that read this page.
import './shownTexts';
import { speak } from './speak';
import { windowScene } from './windowScene';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});
const { money, crystal, energy, experienceLevel, experiencePoint, mergeItem } = resourcesEnum;

const inBag = (['design-tool-1', 'design-tool-4', 'cleaning-box-5'] as const).map((name, index) => ({
  uid: name,
  id: mergeItemsEnum[name],
  place: config.merge.places.inventory,
  slot: index + 1,
}));
/** The last room of the story has the highest id. */
const lastRoom = Math.max(
  ...Object.values(config.meta.roomsConfig).map(({ rank, configId }) => (rank ? configId : 0)),
);
const doneRoom = {
  tasksAwardReceived: true,
  tasksHalfAwardReceived: true,
  tasksComplete: true,
  completed: true,
  openNewRoomTaskCompleted: true,
};
const query = new URLSearchParams(location.search);
/** `?room=next`: the room is done, and there is a next one. `?room=soon`: the story's last room is done. */
const state = query.get('room');
/**
 * `?done=3`: the player has finished this many rooms of the story, at least 2, and can open the next one. The
 * first of them is the room `here`. With `&offer`, the task of opening the next one isn't done yet.
 */
const behind = Object.values(config.meta.roomsConfig)
  .filter(({ rank }) => rank && rank > 1 && rank <= Number(query.get('done') ?? 0))
  .map(({ configId, rank }) => {
    const openNewRoomTaskCompleted = !query.has('offer') || String(rank) !== query.get('done');
    return [
      `r${configId}`,
      { uid: `r${configId}`, configId, opened: true, ...doneRoom, openNewRoomTaskCompleted },
    ];
  });
/** `?in=gardenParty` names the room. The toy shop opens in the room that its toys are for. */
const place = query.get('open') === 'SHOW_TOY_SHOP_WINDOW' ? 'christmasCourtyard' : query.get('in');
const room = state === 'soon' ? lastRoom : rooms[(place ?? 'officeFrontYard') as RoomKey];
const stored = {
  id: 'anna-1962',
  params: {
    progressTracking: { mergeCount: 12, spendCount: { [energy]: 37 }, tasksCompleteCount: 1 },
    currentRoomConfigId: room,
    tutorialStep: 0,
    experiencePointsBeforeNewLevel: 100,
    needExperiencePointsForNextLevel: 60,
  },
  resources: {
    ...eventResources,
    [money]: 1250,
    [crystal]: 480,
    [energy]: 87,
    [experienceLevel]: 6,
    [experiencePoint]: 136,
  },
  rooms: {
    here: {
      uid: 'here',
      configId: room,
      opened: true,
      ...(state || behind.length ? doneRoom : { tasks: { 1: { completed: true } } }),
    },
    ...Object.fromEntries(behind),
  },
  events: eventRecords,
  mergeGames: {
    main: {
      items: Object.fromEntries(inBag.map((item) => [item.uid, item])),
      inventory: Object.fromEntries(inBag.map(({ slot, uid }) => [slot, uid])),
      openedItems: [1, 2, 3, 4, 5, 6].flatMap(
        (level) => mergeItemsEnum[`design-tool-${level}` as keyof typeof mergeItemsEnum] ?? [],
      ),
    },
  },
} as unknown as SavedData;

/** What the windows have reported, such as "sold", or the action that would lead to another place. */
const heard: string[] = [];
const chest = { type: mergeItem, amount: 2, mergeItemId: mergeItemsEnum['chest-1'] };
const prize = [{ type: crystal, amount: 15 }, { type: energy, amount: 50 }, chest];

/** The options that the game passes when it opens the windows. */
const requests: Readonly<Record<string, object>> = {
  ...eventRequests(heard),
  [ACTIONS.SHOW_NEW_LEVEL_WINDOW]: { rewardLevel: 6, cb: () => heard.push('level paid') },
  [ACTIONS.SHOW_ROOM_PROGRESS_WINDOW]: {
    // 1: half of the room's tasks are done; 2: all.
    prizeNumber: query.has('share') ? 1 : 2,
    reward: prize,
    cb: () => heard.push('room paid'),
    module: { isAvailable: () => query.has('share'), getRewardAmount: () => 10 },
  },
  [ACTIONS.SHOW_AUTH_REWARDS_WINDOW]: { reward: prize },
  [ACTIONS.SHOW_CONFIRM_ITEM_SALE_WINDOW]: {
    sellConfig: { type: money, amount: 12 },
    mergeItemId: mergeItemsEnum['cleaning-box-5'],
    onSell: () => heard.push('sold'),
  },
  [ACTIONS.SHOW_BREAK_BUBBLE_CONFIRMATION_WINDOW]: { mergeItemId: mergeItemsEnum['design-tool-5'] },
  [ACTIONS.SHOW_TOY_SHOP_WINDOW]: { eventGameName: EventNames.NEW_YEAR },
  [ACTIONS.SHOW_SELECT_ITEM_WINDOW_ACTION]: {
    states: [
      {
        data: {
          entity: { type: 'chest-1' },
          preselectEntity: 'cleaning-box-5',
          entities: ['design-tool-4', 'cleaning-box-5', 'design-tool-1'],
        },
      },
    ],
  },
  'window:showPhotoShare': { screenshot: new Texture() },
  [ACTIONS.SHOW_UNLOCK_ROOM_ITEM_WINDOW]: {
    roomItemConfig: {
      ...config.meta.itemsConfig[config.meta.items['House_Office_Front_Yard_Tree_2'] as number],
      unlockCost: 5,
      unlockResource: crystal,
      canUnlockByAds: query.has('film') ? 1 : 0,
    },
  },
  [ACTIONS.SHOW_MERGE_ITEM_LINE_WINDOW]: { itemId: mergeItemsEnum['design-tool-7'] },
  [ACTIONS.SHOW_ACCOUNT_CONNECT_WITH_REWARD_WINDOW]: { rewardInfo: { enabled: true, rewards: prize } },
  [ACTIONS.SHOW_SUPPORT_MESSAGE_WINDOW]: {
    supportMessage: {
      _id: 'sorry',
      type: 'compensation',
      payload: { items: [{ type: 'resource', id: crystal, amount: 50 }] },
    },
  },
  [ACTIONS.SHOW_USER_DATA_SELECTION_WINDOW]: {
    mergeData: [
      { id: 'phone', roomLabel: 'officeFrontYardFull', resources: { [experienceLevel]: 2, [money]: 140 } },
      { id: 'tablet', roomLabel: 'officeStudioFull', resources: stored.resources },
      { id: 'old', roomLabel: 'officeFrontYardFull', resources: { [experienceLevel]: 1 } },
    ].slice(0, Number(query.get('games') ?? 2)),
  },
};

function friendsOf(count: number) {
  const { socialService, messageService, chartService } = friends(count, query.has('offline'));
  return {
    SocialService: DI.value(socialService),
    ChartService: DI.value(chartService),
    UserPlatform: DI.value({ getDefaultPlatformAuthKey: () => 'id' }),
    MessageCenter: DI.singleton(MessageCenter, {
      messageService: DI.value(messageService),
      messageHandler: DI.cfg('MessageHandler'),
    }),
    RemoteConfig: DI.value({ getBoolean: async () => ({ value: true }) }),
  };
}

const dayTask = (trackingName: string, count: number, changes: object = {}) => ({
  trackingName,
  count,
  startCount: 0,
  reward: { type: crystal, amount: 5 },
  isComplete: false,
  isRewarded: false,
  ...changes,
});
const spent = { trackingData: [energy], startCount: { [energy]: 0 }, reward: prize[1] };
/** One task is done. With `&ready` all are done, and the others have been paid. */
const dayTasks = [
  dayTask('mergeCount', 10, { isComplete: true }),
  dayTask('spendCount', 100, { ...spent, isComplete: query.has('ready'), isRewarded: query.has('ready') }),
  dayTask('tasksCompleteCount', 3, {
    reward: chest,
    isComplete: query.has('ready'),
    isRewarded: query.has('ready'),
  }),
];
const di = new DI({
  ...gameTables,
  ActionFactory: DI.instance(
    ObjectFactory,
    DI.self(),
    DI.raw({
      ...ActionConfig,
      ...Object.fromEntries(
        placesToGo.map((place) => [place, DI.instance(GoAction, DI.raw({ heard, place }))]),
      ),
    }),
  ),
  EventGameManager: DI.singleton(EventGameManager, { events: DI.raw(createEvents()) }),
  UserAdapter: DI.value({
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data: stored }),
    save: async (data: SavedData) => ({ data }),
    delivered: async () => {},
    delete: async () => heard.push('deleted'),
  }),
  UserManager: DI.value({ merge: async (id: string) => heard.push(`kept ${id}`) }),
  ...friendsOf(Number(query.get('friends') ?? 8)),
  sdks: DI.value({
    analytics: { event() {} },
    social: { getIsAvalibleSignOut: () => false },
    push: { mute: async () => {} },
  }),
});
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);
metaHelper.setDI(di);

const windowManager = di.create<WindowManager>('WindowManager');

/** What the test can do and read. */
const report = {
  heard,
  param: (name: string) => userStorage.getParam(name),
  amountOf: (resource: number) => userStorage.getResource(resource),
  open(action: string, options: object = {}) {
    const id = action in ACTIONS ? ACTIONS[action as keyof typeof ACTIONS] : action;
    return di
      .create<{ run(key: string, options?: object): Promise<void> }>('ActionManager')
      .run(id, { ...requests[id], ...options });
  },
  pressBackKey: () => di.create<WindowsHelper>('WindowsHelper').closeCurrentWindow(),
  windows: () => windowManager.getWindows().map((window: WindowComponent) => String(window.key)),
  isReady: () => windowManager.getCurrentWindow()?.isShowed === true,
  drawn: picturesShown,
  /** Returns where a part of the front window is. "cards/card:2" is the third child of `cards`. */
  placeOf(path: string) {
    const [place, index] = path.split(':');
    const first = windowManager.getCurrentWindow()?.node.find(place);
    const found = index ? first?.parent?.children[Number(index)] : first;
    if (!found) throw new Error(`The window has no "${path}"`);
    const point = found.toWorld({ x: 0, y: 0 });
    return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
  },
};

declare global {
  interface Window {
    gameWindows: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules }, modulesOf: roomModules }));
await userStorage.load();
di.create<EventGameManager>('EventGameManager')
  .getEventByName(EventNames.DAILY_TASKS)
  ?.setParam('tasks', dayTasks);
const social = di.create<ViralModule>('ViralModule');
await social.init();
await social.requestMessages();
await speak();
const resources = await bundles.load('resources');
await Promise.all(['meta/taskIcons', 'merge/sprites'].map((path) => resources.loadFolder(path)));
globals.currentRoom = userStorage.getCurrentRoom();
director.runScene(await windowScene());
window.gameWindows = report;
const wanted = query.get('open');
if (wanted) await report.open(wanted);
