import { DI, Inject } from '@quorvane/corebits';
import {
  bundles,
  director,
  gameSource,
  globalEvents,
  globals,
  type Modules,
  make,
  node,
  Scene,
  setDefaultFont,
  type Vec2,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { localeModules } from '#assets/locales/localeModules';
import { addControlPanel } from '#assets/rooms/controlPanel';
import { roomModules } from '#assets/rooms/roomModules';
import { startStage } from '#platform/page/startStage';
import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerBundleResolver } from '#scripts/assets-manager/AssetsManagerBundleResolver';
import { AssetsManagerCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerCharactersStrategy';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import '#scripts/legacy/components/language/languageTranslator';
import { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import { RoomCamera } from '#scripts/legacy/components/meta/rooms/RoomCamera';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { taskMetaHelper } from '#scripts/legacy/components/services/taskMetaHelper';
import { MetaTasksManager } from '#scripts/meta/modules/meta-tasks/MetaTasksManager';
import type { TaskActionRequest } from '#scripts/meta/modules/meta-tasks/startTask';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});
/** `?room=3&tasks=1,2`: the id of the room, and which of its tasks are done. */
const ROOM = Number(new URLSearchParams(location.search).get('room') ?? 0);
const DONE = new URLSearchParams(location.search).get('tasks')?.split(',').filter(Boolean) ?? [];

const { money, crystal, energy, experienceLevel } = resourcesEnum;
const stored: SavedData = {
  id: 'anna',
  params: { currentRoomConfigId: ROOM },
  resources: { [money]: 5000, [crystal]: 50, [energy]: 100, [experienceLevel]: 1 },
};
const userAdapter = {
  load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data: stored }),
  save: async (data: SavedData) => ({ data }),
};
const sdks = { analytics: { event() {} } };
const services: Record<string, object> = {
  sdks,
  languageHelper,
  userStorage,
  UserAdapter: userAdapter,
  ActionManager: { run: async (key: string) => console.log('runs', key) },
  AdService: { hasAd: () => true },
  MergeGameManager: { getCurrentGameKey: () => 'main' },
  AssetsManager: new AssetsManager({
    defaultResolverKey: 'bundle',
    defaultStrategyKey: AssetsManagerCharactersStrategy.KEY,
    resolvers: { bundle: new AssetsManagerBundleResolver() },
    strategies: {
      [AssetsManagerCharactersStrategy.KEY]: new AssetsManagerCharactersStrategy({
        bundle: 'resources',
        dir: 'characters',
        spritePath: 'sprite',
        iconsPath: 'icons',
      }),
    },
  }),
};
Inject.setRegistry({ getInject: (key) => services[key] });
userStorage.setDI(new DI(Object.fromEntries(Object.entries(services).map(([k, v]) => [k, DI.value(v)]))));

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules }, modulesOf: roomModules }));
const resources = await bundles.load('resources');
await Promise.all(
  ['buttons', 'icons', 'panels', 'marks', 'board', 'bars'].map((path) => resources.loadFolder(`ui/${path}`)),
);
await userStorage.load();
await languageHelper.setLanguage('en');
const state = userStorage.getCurrentRoom();
globals.currentRoom = state;
for (const id of DONE) {
  state.tasks = { ...state.tasks, [id]: { completed: true, rewarded: true } };
  if (config.meta.roomsConfig[ROOM].tasks[Number(id)]?.actionId === 'firstRoomCleaning')
    Object.assign(state, { firstCleanComplete: true, oldFurnitureRemoved: true });
}

// In the game, `RoomState` loads the items.
const itemIds = Object.keys(config.meta.roomsConfig[ROOM].itemsConfig ?? {}).map(Number);
await Promise.all([metaHelper.loadItems(ROOM, itemIds), metaHelper.loadItemsViews(ROOM, itemIds)]);

const tasks = new MetaTasksManager({ config, taskMetaHelper, roomMetaHelper: metaHelper, userStorage, sdks });
const run = async (id: number): Promise<void> => {
  const entry = tasks.syncCurrentRoomTasks().tasks.find((task) => task.id === id);
  if (entry) await tasks.executeTask(entry);
};
// In the game, the player types this name into a window.
globalEvents.on('actionTasks:hangDoorplate', (request: TaskActionRequest) => {
  userStorage.setParam('studioName', 'Hearthmoor');
  globalEvents.emit('studioName:update');
  globalEvents.emit('studioName:show', true);
  request.onEnd?.();
});

const scene = new Scene('main');
const camera = make(RoomCamera);
const children = [await metaHelper.getRoom(ROOM)];
const roomParent = node({ name: 'room', components: [camera], children });
scene.canvas.addChild(roomParent);
const panel = addControlPanel(scene.canvas, camera);
director.runScene(scene);
const manager = scene.canvas.getComponentInChildren(itemsManagerMetaComponent)!;

function onPage(point: Vec2): Vec2 {
  const scale = view.scaleX / view.pixelRatio;
  return { x: point.x * scale, y: view.frameSize.height - point.y * scale };
}

/**
 * Places the furniture of all tasks in one look, the number at the end of the items' names. Returns the names
 * of the tasks for which that failed.
 */
async function furnish(look: number): Promise<string[]> {
  const { tasks, itemsConfig = {} } = config.meta.roomsConfig[ROOM];
  const variants = Object.entries(itemsConfig).filter(([id]) =>
    String(config.meta.items[Number(id)]).endsWith(`_${look}`),
  );
  const missing: string[] = [];
  for (const taskConfig of Object.values(tasks))
    for (const wanted of taskConfig.itemsGroups) {
      const id = variants.find(([, { group }]) => group === wanted)?.[0];
      const options = { force: true, applied: true, animate: false, taskConfig };
      if (!id || !(await manager.placeItem(Number(id), options))) missing.push(taskConfig.name);
    }
  manager.sortRoomItems();
  return missing;
}

/** What the test can do and read. */
const report = {
  run,
  furnish,
  /** For the browser's console: emits an event as stories do: `room.tell('room:checkTime', {})`. */
  tell: (event: string, ...args: unknown[]) => void globalEvents.emit(event, ...args),
  state,
  items: () =>
    Object.values(manager.placedItems).map(({ itemConfigId }) => String(config.meta.items[itemConfigId])),
  completed: () =>
    Object.entries(state.tasks ?? {}).flatMap(([id, task]) => (task.completed ? [Number(id)] : [])),
  money: () => userStorage.getResource(money),
  isPanelOpen: () => panel.state,
  /** Returns where to take hold of an item. Until it is there, this is the lower left corner. */
  handleOf(name: string) {
    const item = manager.getItemInRoomByConfigId(Number(config.meta.items[name]));
    const point = item ? item.hitboxNodes[0].toWorld({ x: 0, y: 0 }) : { x: 0, y: 0 };
    return onPage(point);
  },
  placeOf(path: string, x = 0, y = 0) {
    return onPage(scene.canvas.find(path)!.toWorld({ x, y }));
  },
};

declare global {
  interface Window {
    room: typeof report;
  }
}
window.room = report;
