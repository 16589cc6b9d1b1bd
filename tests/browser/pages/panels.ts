import { DI, DIInjectRegistry, Inject } from '@quorvane/corebits';
import {
  bundles,
  director,
  gameSource,
  type Modules,
  make,
  type Node,
  node,
  Scene,
  setDefaultFont,
  vec2,
  view,
} from '@quorvane/stage';
import { type Entity, LockComponent, Task, TimerComponent } from '@quorvane/tesselix/engine';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { itemPanel } from '#assets/kit/panels/itemPanel';
import { popUpMessage, slotOffer } from '#assets/kit/panels/messages';
import { orderColumn } from '#assets/kit/panels/orderColumn';
import { inventorySlot } from '#assets/kit/panels/slots';
import { picture } from '#assets/kit/pictures';
import { localeModules } from '#assets/locales/localeModules';
import type { TextKey } from '#assets/locales/TextKey';
import { startStage } from '#platform/page/startStage';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import '#scripts/legacy/components/language/languageTranslator';
import { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { TimerHelper } from '#scripts/legacy/components/services/timerHelper';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { MainGameParams } from '#scripts/merge-game/configs/main/MainGameParams';
import { play } from '#scripts/merge-game/configs/play.fixture';
import { DividedPopUpMessageComponent } from '#scripts/merge-game/panels/grid/DividedPopUpMessageComponent';
import { InventoryPopUpComponent } from '#scripts/merge-game/panels/inventory/InventoryPopUpComponent';
import { InventorySlotViewComponent } from '#scripts/merge-game/panels/inventory/InventorySlotViewComponent';
import { EntityInfoComponent } from '#scripts/merge-game/panels/item-info/EntityInfoComponent';
import { MergeGameSceneLayoutController } from '#scripts/merge-game/panels/layout/MergeGameSceneLayoutController';
import { TaskCollectionViewComponent } from '#scripts/merge-game/panels/orders/TaskCollectionViewComponent';
import { StorageViewComponent } from '#scripts/merge-game/panels/storage/StorageViewComponent';
// Adds `window.shownTexts` for the tests that read this page.
import './shownTexts';
import { speak } from './speak';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});
const { crystal, experienceLevel, halloweenLevel, halloweenPoint, mergeItem, money } = resourcesEnum;
const idOf = (type: string) => Number(config.merge.items[type]);

/** What the panels have requested, in the order of the touches. */
const asked: string[] = [];

/** Items by place: a full bag (2), and two presents that wait in the storage (3). */
const places = {
  2: ['design-tool-1', 'design-tool-2', 'exp-1', 'money-2', 'cup-1'],
  3: ['chest-1', 'energy-1'],
};
const items = Object.entries(places).flatMap(([place, types]) =>
  types.map((type) => ({ uid: type, id: idOf(type), place: Number(place) })),
);
const player = {
  id: 'anna',
  resources: { [crystal]: 50, [experienceLevel]: 5, [halloweenLevel]: 3, [halloweenPoint]: 12 },
  mergeGames: {
    main: {
      items: Object.fromEntries(items.map((item) => [item.uid, item])),
      inventory: Object.fromEntries(places[2].map((uid, index) => [index + 1, uid])),
      completedTutorials: ['sell', 'inventory'],
    },
  },
} as unknown as SavedData;

const halloween = {
  eventName: 'halloween',
  isActive: true,
  isAvailable: true,
  timeLeftForEnd: 86_400_000,
  config: { levelResourceType: halloweenLevel, pointsResourceType: halloweenPoint },
  getParam: (name: string) => (name === 'pointsNeededForNextLevel' ? 20 : 0),
};

const userStorage = new UserStorage();
const services: Record<string, object> = {
  userStorage,
  metaHelper: new MetaHelper(),
  mergeHelper: new MergeHelper(MergeEntitiesConfig),
  timerHelper: new TimerHelper(),
  languageHelper,
  UserAdapter: { load: async () => ({ data: player }), save: async (data: SavedData) => ({ data }) },
  AdService: { hasAd: () => true },
  EventLevels: {},
  ActionManager: { run: async (key: string) => void asked.push(key) },
  MergeEntitiesConfig,
  MergeGameManager: {
    getCurrentGameKey: () => 'main',
    getCurrentGame: () => null,
    getCurrentGameTasksKey: () => 'officeFrontYard',
    getCurrentGameParams: () => MainGameParams,
  },
  EventGameManager: {
    getEventByName: (eventName: string) => (eventName === 'halloween' ? halloween : null),
    getActiveEvents: () => [halloween],
  },
  sdks: { analytics: { event() {} } },
};
const di = new DI(Object.fromEntries(Object.entries(services).map(([key, each]) => [key, DI.value(each)])));
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);

/** Items for each kind of text in the panel of the selected item. "web" is a cobweb. */
const selections: [type: string, lock?: string, minutesLeft?: number][] = [
  ['design-tool-6'],
  ['design-tool-3', 'web'],
  ['design-box-4', 'lockByChargeSpend', 50],
  ['chest-2'],
  ['chest-1', 'delayTimer', 50],
  ['design-tool-4', 'bubble', 50],
  ['booster-scissors-3'],
];

/** The time left is the last tenth of the lock's, as ads only shorten the end of a wait. */
function lock(item: Entity, type: string, minutesLeft = 0): void {
  item.addComponent('lock', new LockComponent({ type }));
  // Otherwise the panel would also offer to open a locked chest.
  item.removeComponent('activation');
  const left = minutesLeft * 60_000;
  if (left) item.addComponent('timer', new TimerComponent({ duration: 10 * left, skipDuration: 9 * left }));
}

function showItems(): Node {
  const panels = selections.map(([type, lockType, minutesLeft], index) => {
    const panel = itemPanel(960);
    panel.name = type;
    panel.y = 460 - index * 152;
    const { board } = play(type);
    const item = board.at(0, 0);
    if (lockType) lock(item, lockType, minutesLeft);
    board.run();
    const info = panel.getComponent(EntityInfoComponent)!;
    info.setWorld(board.world);
    panel.on(EntityInfoComponent.EVENT_SALE, () => asked.push('sale'));
    // The item can only be shown once the panel is in the scene.
    info.start = () => info.showEntityInfo(item, board.cell(0, 0));
    return panel;
  });
  return node({ name: 'items', x: 30, children: panels });
}

function showOrders(): Node {
  const column = orderColumn(420, 1060);
  column.orders.setActiveEvents(['halloween']);
  const reward = (amount: number) => [
    { type: 'resource', resource: money, amount },
    { type: 'resource', resource: mergeItem, amount: 1, event: 'halloween', mergeItemId: 'pumpkin-1' },
  ];
  const orders = [
    new Task({
      type: 'task-1',
      parts: { 'design-tool-2': 1, 'design-food-1': 1, 'garden-tool-3': 1 },
      reward: reward(151),
    }),
    new Task({ type: 'task-2', parts: { 'cleaning-tool-2': 2 }, reward: reward(25) }),
    new Task({ type: 'task-3', parts: { 'design-tool-4': 1 }, reward: reward(12) }),
  ];
  orders[0].updateState({ 'design-food-1': 1 });
  orders[2].updateState({ 'design-tool-4': 1 });
  column.orders.setTaskGroupInfoGetter(() => ({ groupIdx: 0, groupSize: 3 }));
  column.orders.start = () => void column.orders.createTasks(orders);
  column.node.on(TaskCollectionViewComponent.EVENT_INPUT, ({ type }: Task) => asked.push(type));
  column.storage.on(StorageViewComponent.EVENT_INPUT, () => asked.push('storage'));
  column.node.x = -740;
  return column.node;
}

function showSlots(): Node {
  const layout = make(MergeGameSceneLayoutController);
  const slot = inventorySlot('inventory');
  layout._rightInventorySlot = slot.getComponent(InventorySlotViewComponent);
  const [message, offer] = [popUpMessage(layout), slotOffer(layout)];
  slot.position = vec2(780, -360);
  report.say = (text, nextTo) =>
    void message.getComponent(DividedPopUpMessageComponent)!.show(text as TextKey, nextTo);
  const { _button: buy } = offer.getComponent(InventoryPopUpComponent)!;
  report.offer = () => void offer.getComponent(InventoryPopUpComponent)!.show();
  report.canBuy = () => buy?.interactable === true;
  return node({ name: 'slots', components: [layout], children: [slot, message, offer] });
}

/** What the test can do and read. `showSlots` replaces `say`, `offer` and `canBuy`. */
const report = {
  asked,
  say(_text: string, _nextTo: string): void {},
  offer(): void {},
  canBuy: () => false,
  placeOf(path: string) {
    const { x, y } = director.scene!.canvas.find(path)!.toWorld(vec2(0, 0));
    return { x: x * view.scaleX, y: view.frameSize.height - y * view.scaleY };
  },
};

declare global {
  interface Window {
    panels: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules } }));
await speak();
const resources = await bundles.load('resources');
await Promise.all(
  ['merge', 'prefabs/interface', 'ui', 'characters'].map((path) => resources.loadFolder(path)),
);
await userStorage.load();
const scene = new Scene('Panels');
const background = node({ name: 'background', components: [picture('scenery/room'), make(CoverComponent)] });
for (const part of [background, showOrders(), showItems(), showSlots()]) scene.canvas.addChild(part);
director.runScene(scene);
window.panels = report;
