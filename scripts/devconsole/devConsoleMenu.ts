import {
  ActionDevConsoleCommand,
  ActionInputCallbackDevConsoleCommand,
  CallbackDevConsoleCommand,
  CompositeDevConsoleCommand,
  type DevConsoleItem,
  type DevConsoleMenu,
  DevConsoleMenuGenerator,
  InputCallbackDevConsoleCommand,
} from '@quorvane/playrig/devconsole';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { isFurnished } from '#scripts/configs/meta/furnishedRooms';
import { rooms } from '#scripts/configs/meta/rooms';
import { EventGameGetter } from '#scripts/getters/EventGameGetter';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { setCounter } from '#scripts/legacy/components/stories/counter';
import { currentStory } from '#scripts/legacy/components/stories/stories';
import { UserStorageMockRemoteConfig } from '#scripts/remote-config/UserStorageMockRemoteConfig';
import { sdks } from '#scripts/sdks/sdks';
import AppDI from '../AppDI';
import { collectionMenu } from './collectionMenu';
import { AnalyticsEventDevConsoleCommand } from './commands/analytics/AnalyticsEventDevConsoleCommand';
import { ResetTimersDevConsoleCommand } from './commands/clock';
import {
  DeleteEventDevConsoleCommand,
  EndEventDevConsoleCommand,
  ResetAllEventsDevConsoleCommand,
  ResetEventDevConsoleCommand,
  StartEventDevConsoleCommand,
} from './commands/events';
import { numberOf } from './commands/InputDevConsoleCommand';
import {
  AddMergeItemsForTasksDevConsoleCommand,
  InputAddMergeItemDevConsoleCommand,
} from './commands/mergeItems';
import {
  PrintRemoteConfigDevConsoleCommand,
  ResetRemoteConfigDevConsoleCommand,
  SetRemoteConfigPropertyDevConsoleCommand,
} from './commands/remote-config/remoteConfigCommands';
import {
  AddEventLevelDevConsoleCommand,
  GiveResourceDevConsoleCommand,
  InputAddUserStorageParamDevConsoleCommand,
  InputGiveResourceDevConsoleCommand,
  InputSetLevelDevConsoleCommand,
  InputSetResourceDevConsoleCommand,
} from './commands/resources';
import { LoadProgressDevConsoleCommand, SaveProgressDevConsoleCommand } from './commands/saves';
import {
  ReloadDevConsoleCommand,
  ResetAdsProviderDevConsoleCommand,
  ResetShopDevConsoleCommand,
  SetObjectInWindowDevConsoleCommand,
} from './commands/services';
import { AdsOfferDevConsoleMenu, AnalyticsBufferMenu, InfoGameDevConsoleMenu } from './diagnosticMenus';

const player = { userStorage };
const { money, crystal, energy } = { money: 'money', crystal: 'crystal', energy: 'energy' } as const;

const give = (title: string, resource: ResourceName, amount: number): DevConsoleItem => ({
  title,
  command: new GiveResourceDevConsoleCommand({ ...player, resource, amount }),
});

function resource(name: ResourceName): DevConsoleItem {
  const options = { ...player, resource: name, placeholder: 'How many?' };
  return {
    title: name,
    items: {
      give: { title: 'Give', command: new InputGiveResourceDevConsoleCommand(options) },
      set: {
        title: 'Set, without a word to anybody',
        command: new InputSetResourceDevConsoleCommand(options),
      },
    },
  };
}

const playerMenu = (): DevConsoleMenu => ({
  money: give('1000 money', money, 1000),
  crystal: give('100 crystals', crystal, 100),
  energy: give('100 energy', energy, 100),
  level: {
    title: 'Set the level',
    command: new InputSetLevelDevConsoleCommand({
      ...player,
      config,
      resource: 'experienceLevel',
      placeholder: 'Which level?',
    }),
  },
  tasks: {
    title: 'Count money as earned, for tasks',
    command: new InputAddUserStorageParamDevConsoleCommand({
      ...player,
      placeholder: 'How much?',
      param: 'progressTracking',
      paramPath: `earnCount.${resourcesEnum.money}`,
    }),
  },
  all: {
    title: 'All resources',
    items: Object.fromEntries(
      Object.keys(resourcesEnum).map((name) => [name, resource(name as ResourceName)]),
    ),
  },
});

const boardMenu = (): DevConsoleMenu => ({
  orders: {
    title: 'What the present orders need',
    command: new AddMergeItemsForTasksDevConsoleCommand(player),
  },
  items: {
    title: 'Items by name',
    command: new InputAddMergeItemDevConsoleCommand({ ...player, placeholder: 'design-tool-[1-3] * 2' }),
  },
  dice: {
    title: 'Dice board: move',
    command: new ActionInputCallbackDevConsoleCommand({
      actionManager: service('ActionManager'),
      action: ACTIONS.BOARD_GAME_MOVE_DEV_CONSOLE_ACTION,
      placeholder: '8, or left:2,right:3',
    }),
  },
});

/** Tells the checks of the room that something has changed. */
const checkRoom = (): void => globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);

function enter([name, eventRoomId]: [string, number]): [string, DevConsoleItem] {
  const command = new ActionDevConsoleCommand({
    actionManager: service('ActionManager'),
    action: ACTIONS.OPEN_ROOM,
    options: { eventRoomId },
    actionBefore() {
      const room = userStorage.getRoomByConfigId(eventRoomId) || userStorage.addRoom(eventRoomId);
      Object.assign(room, { lockRemoved: true, opened: true });
    },
  });
  return [name, { title: name, command, closeBefore: true }];
}

const roomMenu = (): DevConsoleMenu => ({
  enter: {
    title: 'Enter a room',
    items: Object.fromEntries(
      Object.entries(rooms)
        .filter(([, id]) => isFurnished(id))
        .map(enter),
    ),
  },
  step: {
    title: 'Set the step of the story',
    closeAfter: true,
    command: new InputCallbackDevConsoleCommand({
      placeholder: 'Which step?',
      callback(step) {
        setCounter(currentStory() ?? {}, numberOf(step));
        checkRoom();
      },
    }),
  },
  check: {
    title: 'Run the checks',
    closeBefore: true,
    command: new CallbackDevConsoleCommand({ callback: checkRoom }),
  },
});

function event(eventName: string): DevConsoleItem {
  const eventGameManager = service('EventGameManager');
  const one = { ...player, eventGameManager, eventName };
  const eventGameGetter = new EventGameGetter({ di: AppDI, request: { eventName } });
  return {
    title: eventName,
    items: {
      start: { title: 'Begin now', command: new StartEventDevConsoleCommand(one), closeBefore: true },
      end: { title: 'End now', command: new EndEventDevConsoleCommand(one), closeBefore: true },
      level: { title: 'Points for a level', command: new AddEventLevelDevConsoleCommand(one) },
      reset: {
        title: 'Reset',
        command: new ResetEventDevConsoleCommand({ ...player, eventGameGetter }),
      },
      delete: { title: 'Delete its record', command: new DeleteEventDevConsoleCommand(one) },
    },
  };
}

const eventsByName = (names: readonly string[]): DevConsoleMenu =>
  Object.fromEntries(names.map((name) => [name, event(name)]));

class RunningEventsDevConsoleMenu extends DevConsoleMenuGenerator {
  override generate(): DevConsoleMenu {
    const running = service('EventGameManager').getActiveEvents();
    return eventsByName(running.map(({ eventName }) => eventName));
  }
}

const eventMenu = (): DevConsoleMenu => ({
  running: { title: 'Running now', items: new RunningEventsDevConsoleMenu() },
  all: { title: 'All', items: eventsByName(Object.values(EventNames).sort()) },
  reset: { title: 'Forget all of them', command: new ResetAllEventsDevConsoleCommand(player) },
});

const shopMenu = (): DevConsoleMenu => ({
  reset: { title: 'Nothing was ever bought', command: new ResetShopDevConsoleCommand(player) },
  energy: {
    title: 'Purchases of the energy offer',
    items: new AdsOfferDevConsoleMenu({ ...player, offerId: 'energyOffer2' }),
  },
  ads: {
    title: 'Reset the provider of ads',
    command: new ResetAdsProviderDevConsoleCommand({ adService: service('AdService') }),
  },
});

/** The running game would go on with what it remembers of the other record. */
const begin = (command: LoadProgressDevConsoleCommand) =>
  new CompositeDevConsoleCommand({ commands: [command, new ReloadDevConsoleCommand()] });

const saveMenu = (): DevConsoleMenu => ({
  save: { title: 'Save into a file', command: new SaveProgressDevConsoleCommand(player) },
  load: { title: 'Load a file', command: begin(new LoadProgressDevConsoleCommand(player)) },
  test: {
    title: 'A player in his second room',
    command: begin(new LoadProgressDevConsoleCommand({ ...player, testProgress: true })),
  },
  reload: { title: 'Start the game again', command: new ReloadDevConsoleCommand() },
  timers: {
    title: 'See all timers end, then start again',
    command: new ResetTimersDevConsoleCommand(player),
    closeBefore: true,
  },
});

function remoteConfigMenu(): DevConsoleMenu {
  const remoteConfigStorage = service('RemoteConfigStorage');
  const values = { remoteConfigStorage, mockRemoteConfig: new UserStorageMockRemoteConfig(player) };
  return {
    print: {
      title: "Print them in the browser's console",
      command: new PrintRemoteConfigDevConsoleCommand(values),
    },
    set: {
      title: 'Set one',
      command: new SetRemoteConfigPropertyDevConsoleCommand({ ...values, placeholder: 'name: value' }),
    },
    reset: { title: 'Forget what was set here', command: new ResetRemoteConfigDevConsoleCommand(values) },
  };
}

const analyticsMenu = (): DevConsoleMenu => ({
  event: {
    title: 'Send a test event',
    command: new AnalyticsEventDevConsoleCommand({ sdks, event: 'game:error', data: { message: 'Test' } }),
  },
  buffer: {
    title: 'Buffer',
    items: new AnalyticsBufferMenu(AppDI.create('BufferClickhouseAnalyticsProvider')),
  },
});

const publish = (title: string, key: string, object: unknown): DevConsoleItem => ({
  title,
  command: new SetObjectInWindowDevConsoleCommand({ key, object }),
});

/** What the team can do in the running game. Commands belong to one panel, so each console gets its own. */
export const createDevConsoleMenu = (): DevConsoleMenu => ({
  player: { title: 'Player', items: playerMenu() },
  board: { title: 'Boards', items: boardMenu() },
  room: { title: 'Rooms and story', items: roomMenu() },
  events: { title: 'Events', items: eventMenu() },
  'controls-category-collection-game': collectionMenu(),
  shop: { title: 'Shop and ads', items: shopMenu() },
  save: { title: 'Saved game and time', items: saveMenu() },
  remoteConfig: { title: 'Values from afar', items: remoteConfigMenu() },
  analytics: { title: 'Statistics', items: analyticsMenu() },
  globals: {
    title: "For the browser's console",
    items: [
      publish('userStorage', 'userStorage', userStorage),
      publish('metaHelper', 'metaHelper', metaHelper),
      publish('config', 'config', config),
    ],
  },
  info: { title: 'About this game', items: new InfoGameDevConsoleMenu(player) },
});
