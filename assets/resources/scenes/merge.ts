import { BackdropController, SceneHolder, WindowController } from '@quorvane/playrig';
import {
  Button,
  defineScene,
  getAsset,
  instantiateFrom,
  Layout,
  Mask,
  make,
  type Node,
  NodeEvent,
  node,
  Prefab,
  Scene,
} from '@quorvane/stage';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { devTools } from '#assets/kit/hud/devTools';
import { shopButton } from '#assets/kit/hud/shopButton';
import { MostWidthComponent } from '#assets/kit/MostWidthComponent';
import { boardView } from '#assets/kit/merge/boardView';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { interfaceItem } from '#assets/kit/panels/interfaceItem';
import { itemPanel } from '#assets/kit/panels/itemPanel';
import { popUpMessage, slotOffer } from '#assets/kit/panels/messages';
import { orderColumn } from '#assets/kit/panels/orderColumn';
import { inventorySlot } from '#assets/kit/panels/slots';
import { picture, sheet } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { TopOfComponent } from '#assets/kit/TopOfComponent';
import { touchBlocker } from '#assets/kit/touchBlocker';
import { boardPlaces } from '#scripts/configs/meta/boardPlaces';
import { rooms } from '#scripts/configs/meta/rooms';
import { HotKeysComponent } from '#scripts/legacy/components/interface/HotKeysComponent';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { userGesture } from '#scripts/legacy/components/sound/userGesture';
import { DividedPopUpMessageComponent } from '#scripts/merge-game/panels/grid/DividedPopUpMessageComponent';
import { InventoryPopUpComponent } from '#scripts/merge-game/panels/inventory/InventoryPopUpComponent';
import { InventorySlotViewComponent } from '#scripts/merge-game/panels/inventory/InventorySlotViewComponent';
import { EntityInfoComponent } from '#scripts/merge-game/panels/item-info/EntityInfoComponent';
import { MergeGameSceneLayoutController } from '#scripts/merge-game/panels/layout/MergeGameSceneLayoutController';
import { TasksAvailabilityViewComponent } from '#scripts/merge-game/panels/orders/TasksAvailabilityViewComponent';
import { StorageViewComponent } from '#scripts/merge-game/panels/storage/StorageViewComponent';
import { MergeGameScene } from '#scripts/merge-game/scene/MergeGameScene';
import { mergeBackgroundMergeComponent } from '#scripts/merge-game/scene/mergeBackgroundMergeComponent';
import { mergeManagerMergeComponent } from '#scripts/merge-game/scene/mergeManagerMergeComponent';
import { RoomSprite } from '#scripts/merge-game/scene/RoomSprite';
import { AvailableMetaTasksInfoComponent } from '#scripts/meta/components/attention-indicators/AvailableMetaTasksInfoComponent';
import { HiddenByWindowsComponent } from '#scripts/meta/components/interface/HiddenByWindowsComponent';
import { RoomPreviewComponent } from '#scripts/meta/components/interface/RoomPreviewComponent';
import { OffersInitComponent } from '#scripts/meta/components/offers/OffersInitComponent';
import { WindowsSceneComponent } from '#scripts/window-manager/WindowsSceneComponent';

const WIDTH = 1920;
// Heights of the top bar, the board and the row below it, then widths of the blocks beside the board.
const TOP = 150;
const MIDDLE = 930;
const BOTTOM = 170;
const LEFT = 420;
const RIGHT = 180;
/** What stands beside the board keeps this distance from the edges of the screen. */
const SIDE_MARGIN = 16;
/** The width that the back button and the panel of the selected item take up in the top bar. */
const BESIDE_COUNTERS = 1050;
/** The distance of the bag below the board from the middle of its row. */
const BAG_X = WIDTH / 2 - 100;
const ORDER_HEIGHT = 264;
/** The space that stays free below the orders. */
const MARGIN = 54;
const CENTER = WIDTH - LEFT - RIGHT;

const row = (name: string, size: { width?: number; height: number }, children: Node[]): Node =>
  node({ name, ...size, components: [make(Layout, { type: 'row', resize: 'container' })], children });

const block = (name: string, width: number, height: number, children: Node[] = []): Node =>
  node({ name, width, height, children });

/** Shows up to two of the current offers, in a row or a column. */
const offers = (place: Parameters<typeof node>[0], direction: 'row' | 'column'): Node =>
  node({
    name: 'offers',
    ...place,
    components: [
      make(OffersInitComponent, {
        _initOnStart: false,
        _limitShownOffers: 2,
        _horizontalLayout: direction === 'row',
        _offersPrefab: getAsset(Prefab, 'resources/prefabs/interface/offers'),
      }),
    ],
  });

/** A button with the picture of a room in which the player can pay for a task. It leads there. */
function tasksInfo(
  name: string,
  fields: Partial<AvailableMetaTasksInfoComponent>,
): AvailableMetaTasksInfoComponent {
  const sprite = picture('scenery/room');
  const preview = make(RoomPreviewComponent, { _sprite: sprite });
  const room = node({ name: 'room', components: [sprite, make(CoverComponent), preview] });
  const glass = node({ name: 'glass', components: [make(Mask), filling(12)], children: [room] });
  // A tick would say that the room is finished.
  const ready = node({ name: 'ready', x: 72, y: 54, components: [picture('marks/alert')] });
  const info = make(AvailableMetaTasksInfoComponent, { _indicator: ready, _roomPreview: preview, ...fields });
  const panel = node({
    name,
    width: 170,
    height: 144,
    active: false,
    components: [sheet('panels/wood'), make(Button, { transition: 'scale' }), info],
    children: [glass, ready],
  });
  callOnTap(panel, info, 'onClick');
  return info;
}

/** The buttons to the rooms; at most one of the two is shown. */
function roomButtons() {
  // Once all rooms of the story that can be opened are finished, it leads to the trophy room.
  const main = tasksInfo('tasksInfo', { _useFallbackRoomId: true, _fallbackRoomId: rooms.officeTrophy });
  // The board of the winter fair leads only to the fair's own room.
  const newYear = tasksInfo('newYearTasksInfo', {
    _useOnlyFallbackRoom: true,
    _fallbackRoomId: rooms.christmasCourtyard,
  });
  return { main, newYear, node: node({ name: 'rooms', children: [main.node, newYear.node] }) };
}

/** The back button, the player's resources, and the selected item. */
function topBar() {
  const back = node({
    name: 'back',
    components: [
      picture('buttons/round-orange'),
      make(Button, { transition: 'scale' }),
      at({ left: 20, verticalCenter: 0 }),
      interfaceItem('backButton'),
    ],
    children: [node({ name: 'sign', y: 6, components: [picture('icons/back')] })],
  });
  const mostCounters = make(MostWidthComponent);
  const resources = node({
    name: 'resources',
    anchorX: 0,
    height: TOP,
    components: [
      make(Layout, { type: 'row', spacingX: 12, resize: 'container' }),
      at({ left: 150, verticalCenter: 0 }),
      mostCounters,
    ],
  });
  const panel = itemPanel(840);
  panel.attach(at({ right: 20, verticalCenter: 0 }));
  const bar = node({
    name: 'topBlock',
    // It grows downwards, away from the edge of the screen.
    anchorY: 1,
    height: TOP,
    components: [at({ left: 0, right: 0, top: 0 })],
    children: [back, resources, panel],
  });
  bar.on(NodeEvent.SIZE_CHANGED, () => {
    mostCounters.width = bar.width - BESIDE_COUNTERS;
    mostCounters.fit();
  });
  return { node: bar, back, itemInfo: panel.getComponent(EntityInfoComponent)! };
}

/** Customers and events, on the left of the board. */
function leftSide() {
  const column = orderColumn(LEFT, MIDDLE);
  const _source = column.orders._taskHolder;
  // Where a lesson's hand taps the first order.
  const firstOrder = node({
    name: 'ordersHand',
    components: [make(TopOfComponent, { _source, _distance: ORDER_HEIGHT / 2 })],
  });
  for (const part of [column.node, firstOrder]) part.x = SIDE_MARGIN;
  return { node: block('leftBlock', LEFT, MIDDLE, [column.node, firstOrder]), column, firstOrder };
}

/** Bag and offers, on the right of the board. */
function rightSide() {
  const bag = inventorySlot('inventory');
  bag.setPosition(-SIDE_MARGIN, -350);
  // Between the button to the room and the shop.
  const sales = offers({ x: -SIDE_MARGIN, y: 294 }, 'column');
  return { node: block('rightBlock', RIGHT, MIDDLE, [bag, sales]), bag, sales };
}

/** The same parts below the board, for square screens. */
function bottomSide() {
  const bag = inventorySlot('inventory', 'left');
  bag.x = BAG_X;
  // Between the orders and the button to the room.
  const sales = offers({ x: LEFT + 50 - WIDTH / 2, y: 128 }, 'row');
  const bottom = block('bottomBlock', WIDTH, BOTTOM, [bag, sales]);
  bottom.attach(at({ horizontalCenter: 0, bottom: 0 }));
  return { node: bottom, bag, sales };
}

/** The board and what stands around it. */
const makeParts = () => ({
  board: boardView(),
  top: topBar(),
  left: leftSide(),
  right: rightSide(),
  bottom: bottomSide(),
  toRooms: roomButtons(),
});
type Parts = ReturnType<typeof makeParts>;

/** Puts each part in its place, which depends on the shape of the screen. */
function arrange({ board, top, left, right, bottom, toRooms }: Parts) {
  const center = block('center', CENTER, MIDDLE, [board.node]);
  const gridBlock = row('gridBlock', { width: CENTER + RIGHT, height: MIDDLE }, [center, right.node]);
  // On square screens the board grows, and then only downwards.
  center.anchorY = 1;
  center.y = MIDDLE / 2;
  const middle = row('middle', { height: MIDDLE }, [left.node, gridBlock]);
  const hanging = at({ horizontalCenter: 0, top: TOP });
  middle.attach(hanging);
  // On square screens the bar at the top is higher.
  top.node.on(NodeEvent.SIZE_CHANGED, () => {
    hanging.top = top.node.height;
  });
  const layout = node({
    name: 'layout',
    components: [filling(edge())],
    children: [top.node, middle, bottom.node],
  });
  const controller = make(MergeGameSceneLayoutController, {
    _center: center,
    _rightBlock: right.node,
    _bottomBlock: bottom.node,
    _topBlock: top.node,
    _leftBlock: left.node,
    _gridBlock: gridBlock,
    _mask: left.column.view,
    _infoBlock: node({ name: 'margin', height: MARGIN }),
    _layouts: [gridBlock, middle].map((block) => block.getComponent(Layout)!),
    _rightInventorySlot: right.bag.getComponent(InventorySlotViewComponent),
    _bottomInventorySlot: bottom.bag.getComponent(InventorySlotViewComponent),
    _storageView: left.column.storage.getComponent(StorageViewComponent),
    _waysOut: [
      { node: toRooms.node, right: { x: -SIDE_MARGIN, y: 378 }, bottom: { x: BAG_X - 550, y: 0 } },
      // Beside the bag. Between them, another slot is offered.
      {
        node: shopButton(interfaceItem('shop')),
        right: { x: -SIDE_MARGIN, y: -140 },
        bottom: { x: BAG_X - 370, y: 0 },
      },
    ],
    _rightOffers: right.sales.getComponent(OffersInitComponent),
    _bottomOffers: bottom.sales.getComponent(OffersInitComponent),
  });
  return { layout, controller };
}

/** The room that is being decorated, out of focus. */
function background(): Node {
  const backgroundView = picture('scenery/room');
  const backgrounds = Object.entries(boardPlaces).map(
    ([room, path]) => new RoomSprite(Number(room), `resources/${path}`),
  );
  const choice = make(mergeBackgroundMergeComponent, { backgroundView, backgrounds });
  return node({ name: 'background', components: [backgroundView, make(CoverComponent), choice] });
}

const talk = (name: string, sides: Parameters<typeof at>[0]): Node =>
  node({ name, width: 1300, height: 450, components: [at(sides)] });

/** Where dialogs appear. */
const makeDialogPlaces = () => ({
  'dialog-center': talk('talk', { horizontalCenter: 0, bottom: 10 }),
  'dialog-left': talk('talkLeft', { left: 20, bottom: 30 }),
  'dialog-top-center': talk('talkTop', { horizontalCenter: 0, top: 30 }),
});

/** A hand that shows what to do. */
function pointingHand(name: string): Node {
  const hand = instantiateFrom('resources/prefabs/interface/hand');
  hand.name = name;
  hand.attach(make(HiddenByWindowsComponent));
  return hand;
}

/** The parts that lessons and stories find by these names. */
const placesIn = ({ board, top, left, right, bottom, toRooms }: Parts): Record<string, Node> => ({
  grid: board.grid.node,
  selection: board.selection.node,
  storage: left.column.storage,
  // `MergeSceneDIConfig` puts the card of the weekly cash dash here.
  [left.column.dash.name]: left.column.dash,
  back: top.back,
  'tasks-cursor-place': left.firstOrder,
  'new-year-meta-tasks-available': toRooms.newYear.node,
  // The item that opens the selected one, in the panel at the top.
  'unlock-entity-icon': top.itemInfo._unlockEntityNode!,
  bag: right.bag,
  'bag-bottom': bottom.bag,
  'sale-button': top.itemInfo._saleButton!.node,
  ...Object.fromEntries(left.column.eventBar._elements.map(({ node: widget }) => [widget.name, widget])),
});

/** The merge board with everything around it. */
export default defineScene(() => {
  const parts = makeParts();
  const { board, top, left, right, bottom, toRooms } = parts;
  const { orders, sorter, eventBar } = left.column;
  orders.noTasks!.getComponent(TasksAvailabilityViewComponent)!.rooms = [toRooms.main, toRooms.newYear];
  const { layout, controller } = arrange(parts);
  const message = popUpMessage(controller);
  const slots = slotOffer(controller);
  const effectsLayer = node({ name: 'effects' });
  const backdrop = instantiateFrom('resources/prefabs/interface/backdrop');
  // Lessons use the first hand; the second points at orders that can be handed in.
  const [hand, readyOrderHand] = [pointingHand('hand'), pointingHand('readyOrderHand')];
  const windows = node({ name: 'windows', components: [make(WindowController), filling()] });
  const talks = makeDialogPlaces();
  const places = { ...placesIn(parts), cursor: hand, 'tasks-cursor': readyOrderHand, ...talks };
  const game = make(MergeGameScene, {
    _holders: Object.entries(places).map(([key, place]) => new SceneHolder(key, place)),
    _gridView: board.grid,
    _gridBackgroundComponent: board.ground,
    _selectionView: board.selection,
    _entityInfo: top.itemInfo,
    _taskCollectionView: orders,
    _taskCollectionSortComponent: sorter,
    _eventBarComponent: eventBar,
    _popUpMessageComponent: message.getComponent(DividedPopUpMessageComponent)!,
    _inventoryPopUpComponent: slots.getComponent(InventoryPopUpComponent)!,
    _metaTasksInfo: toRooms.main,
    _newYearMetaTasksInfo: toRooms.newYear,
    _effectsLayer: effectsLayer,
    _sceneLayoutController: controller,
  });
  callOnTap(top.back, game, 'exitGame');
  for (const { bag } of [right, bottom]) callOnTap(bag, game, 'showInventoryWindow');
  const canvas = node({
    components: [
      make(shopManagerComponent),
      make(HotKeysComponent),
      controller,
      game,
      make(mergeManagerMergeComponent),
      make(WindowsSceneComponent, {
        _backdropController: backdrop.getComponent(BackdropController),
        _windowController: windows.getComponent(WindowController),
      }),
    ],
    children: [
      background(),
      // Below the bag and the shop: a tap on their edges, or on the bag's sign, must not buy anything.
      slots,
      layout,
      message,
      effectsLayer,
      node({ name: 'userGesture', components: [make(userGesture)] }),
      backdrop,
      ...Object.values(talks),
      readyOrderHand,
      hand,
      windows,
      instantiateFrom('resources/prefabs/interface/backdrop-cat-loader'),
      touchBlocker(),
      ...(devTools.board ? [devTools.board()] : []),
    ],
  });
  return new Scene('merge', canvas);
});
