import {
  bundles,
  definePrefab,
  globals,
  Layout,
  make,
  memorySource,
  type Node,
  node,
  ScrollView,
} from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { config } from '#scripts/configs/config';
import { itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import type { SavedData } from '../../saved-data/SavedData';
import { openRecord } from '../../saved-data/testRecord';
import { userStorage } from '../../saved-data/userStorage';
import { metaHelper } from '../../services/metaHelper';
import { roomMetaComponent } from '../rooms/roomMetaComponent';
import { itemControlMetaComponent } from './itemControlMetaComponent';
import { itemMetaComponent } from './itemMetaComponent';
import { itemPlaceMetaComponent } from './itemPlaceMetaComponent';
import { itemPositionPlaceMetaComponent } from './itemPositionPlaceMetaComponent';
import { itemsManagerMetaComponent } from './itemsManagerMetaComponent';
import { itemViewMetaComponent } from './itemViewMetaComponent';
import type { RoomItemRecord } from './RoomItemRecord';

/** Meta item ids: a tree, which the player can move, a built-in mailbox, and another variant of each. */
export const tree = 10291;
export const otherTree = 10292;
export const mailbox = 10611;
export const otherMailbox = 10612;
/** A portrait that is a gift in the story: covered with a cloth, and without it. */
export const coveredPortrait = 203;
export const openPortrait = 204;
/** Number of the resource money. */
export const MONEY = 1;
/** The player's money at the start of a test. */
export const START_MONEY = 500;
const UID = 'yard';

/**
 * The view of an item: a picture of 100 × 100, with margins, that the design places at this point. At its right side,
 * a flag of 40 × 40 also takes touches.
 */
const view = (x: number, y: number) =>
  definePrefab(() => {
    const roomOutline = node({ name: 'outline', width: 60, height: 80 });
    const hitboxes = node({ name: 'hitboxes', children: [node({ x: 70, width: 40, height: 40 })] });
    const room = node({ name: 'room', x, y, width: 100, height: 100, children: [roomOutline, hitboxes] });
    const shop = node({ name: 'shop', width: 50, height: 50 });
    const parts = { room, shop, roomImage: room, roomOutline, hitboxes, roomPrePositioned: true };
    return node({ children: [shop, room], components: [make(itemViewMetaComponent, parts)] });
  });

const at = (itemId: number) => `items/${config.meta.items[itemId]}`;

/** Opens the first room, which has number 0, for a test: with a floor and these items. */
export async function enterYard(items: RoomItemRecord[] = [], more: Partial<SavedData> = {}) {
  const stage = createStage();
  const room = {
    uid: UID,
    configId: 0,
    opened: true,
    items: Object.fromEntries(items.map((item) => [item.uid, item])),
  };
  const record = await openRecord(
    {
      id: 'anna',
      params: { currentRoomConfigId: 0 },
      resources: { [MONEY]: START_MONEY },
      rooms: { [UID]: room },
      ...more,
    },
    userStorage,
  );
  bundles.setSource(
    memorySource({
      'room-officeFrontYard': {
        'item-default': definePrefab(() => node({ components: [make(itemMetaComponent)] })),
        [at(tree)]: view(-300, -200),
        [at(otherTree)]: view(-300, -200),
        [at(mailbox)]: view(200, -100),
        [at(otherMailbox)]: view(210, -100),
        [at(coveredPortrait)]: view(0, -150),
        [at(openPortrait)]: view(0, -150),
      },
    }),
  );
  // Forgets the prefabs of former tests.
  Object.assign(metaHelper.loaded, { itemsPrefabs: {}, itemsViewsPrefabs: {} });
  globals.currentRoom = userStorage.getCurrentRoom();
  const floor = { x: 0, y: -300, width: 1600, height: 600 };
  const { bottom } = itemPlaces;
  const surface = make(itemPlaceMetaComponent, { itemPlaceId: bottom, suitableForPlaceItem: true });
  const places = node({
    children: [
      node({ ...floor, components: [surface] }),
      node({ ...floor, components: [make(itemPositionPlaceMetaComponent, { itemPlaceId: bottom })] }),
    ],
  });
  const itemsParent = node({ name: 'items' });
  const manager = make(itemsManagerMetaComponent, { itemsParent, itemsPlacesParent: places });
  const panel = make(itemControlMetaComponent, panelParts());
  stage.canvas.attach(panel);
  if (panel.panel) stage.canvas.addChild(panel.panel);
  const root = node({
    components: [make(roomMetaComponent, { roomConfig: 0 })],
    children: [places, node({ width: 1920, height: 1080, components: [manager], children: [itemsParent] })],
  });
  stage.canvas.addChild(node({ children: [root] }));
  await stage.play(0.5);
  return { stage, manager, panel, record, room: globals.currentRoom };
}

function panelParts(): Partial<itemControlMetaComponent> {
  const controls = node({ name: 'controls', width: 300, height: 100 });
  const miniShopItems = node({
    name: 'cards',
    height: 200,
    components: [make(Layout, { type: 'row', resize: 'container' })],
  });
  const strip = node({ name: 'strip', width: 800, height: 200, children: [miniShopItems] });
  const scroll = make(ScrollView, { content: miniShopItems, horizontal: true, vertical: false });
  const frame = node({ name: 'frame', components: [scroll], children: [strip] });
  const miniShop = node({ name: 'miniShop', width: 800, height: 200, children: [frame] });
  const panel: Node = node({ name: 'panel', children: [controls, miniShop] });
  return { panel, controls, miniShop, miniShopItems };
}
