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
import { boardPlaces } from '#scripts/configs/meta/boardPlaces';
import { rooms } from '#scripts/configs/meta/rooms';
import { HotKeysComponent } from '#scripts/legacy/components/interface/HotKeysComponent';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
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
import { CoverComponent } from '../../kit/CoverComponent';
import { devTools } from '../../kit/hud/devTools';
import { shopButton } from '../../kit/hud/shopButton';
import { MostWidthComponent } from '../../kit/MostWidthComponent';
import { boardView } from '../../kit/merge/boardView';
import { callOnTap } from '../../kit/merge/callOnTap';
import { interfaceItem } from '../../kit/panels/interfaceItem';
import { itemPanel } from '../../kit/panels/itemPanel';
import { popUpMessage, slotOffer } from '../../kit/panels/messages';
import { orderColumn } from '../../kit/panels/orderColumn';
import { inventorySlot } from '../../kit/panels/slots';
import { picture, sheet } from '../../kit/pictures';
import { at, edge, filling } from '../../kit/place';
import { TopOfComponent } from '../../kit/TopOfComponent';
import { touchBlocker } from '../../kit/touchBlocker';

const WIDTH = 1920;
const TOP = 150;
const MIDDLE = 930;
const BOTTOM = 170;
const LEFT = 420;
const RIGHT = 180;
/** What stands beside the board keeps away from the edges of the screen. */
const INWARDS = 16;
/** What the way back and the panel of the selected item take of the bar above. */
const BESIDE_COUNTERS = 1050;
/** The middle of the bag below the board, from that of the row. */
const BAG = WIDTH / 2 - 100;
/** How high one is. */
const ORDER = 264;
/** Stays free below the orders. */
const MARGIN = 54;
const CENTER = WIDTH - LEFT - RIGHT;

const row = (name: string, size: { width?: number; height: number }, children: Node[]): Node =>
  node({ name, ...size, components: [make(Layout, { type: 'row', resize: 'container' })], children });

const block = (name: string, width: number, height: number, children: Node[] = []): Node =>
  node({ name, width, height, children });

/** Two of those that are on sale. */
const offers = (where: Parameters<typeof node>[0], _horizontalLayout: boolean): Node =>
  node({
    name: 'offers',
    ...where,
    components: [
      make(OffersInitComponent, {
        _initOnStart: false,
        _limitShownOffers: 2,
        _horizontalLayout,
        _offersPrefab: getAsset(Prefab, 'resources/prefabs/interface/offers'),
      }),
    ],
  });

/** The room that can be decorated further, and the way there. */
function tasksInfo(name: string, fields: Partial<AvailableMetaTasksInfoComponent> = {}): Node {
  const sprite = picture('scenery/room');
  const preview = make(RoomPreviewComponent, { _sprite: sprite });
  const room = node({ name: 'room', components: [sprite, make(CoverComponent), preview] });
  const glass = node({ name: 'glass', components: [make(Mask), filling(12)], children: [room] });
  const ready = node({ name: 'ready', x: 72, y: 54, components: [picture('marks/ready')] });
  const info = make(AvailableMetaTasksInfoComponent, { _roomPreview: preview, ...fields });
  const panel = node({
    name,
    width: 170,
    height: 144,
    active: false,
    components: [sheet('panels/wood'), make(Button, { transition: 'scale' }), info],
    children: [glass, ready],
  });
  callOnTap(panel, info, 'onClick');
  return panel;
}

/** The room that is being decorated, from afar. */
function background(): Node {
  const backgroundView = picture('scenery/room');
  const backgrounds = Object.entries(boardPlaces).map(
    ([room, path]) => new RoomSprite(Number(room), `resources/${path}`),
  );
  const choice = make(mergeBackgroundMergeComponent, { backgroundView, backgrounds });
  return node({ name: 'background', components: [backgroundView, make(CoverComponent), choice] });
}

/** Where characters talk. */
const dialog = (name: string, sides: Parameters<typeof at>[0]): Node =>
  node({ name, width: 1300, height: 450, components: [at(sides)] });

/** The merge board with everything around it. */
export default defineScene(() => {
  const board = boardView();
  const column = orderColumn(LEFT, MIDDLE);
  const panel = itemPanel(840);
  const [rightSlot, bottomSlot] = [inventorySlot('inventory'), inventorySlot('inventory', 'above')];
  const [rightOffers, bottomOffers] = [
    // Between the way back to the room and the shop.
    offers({ x: -INWARDS, y: 285 }, false),
    // Between the orders and the inventory.
    offers({ x: LEFT + 50 - WIDTH / 2, y: 128 }, true),
  ];
  const mainTasks = tasksInfo('tasksInfo', {
    _useFallbackRoomId: true,
    _fallbackRoomId: rooms.officeTrophy,
  });
  // The board of the winter fair belongs to its room.
  const newYearTasks = tasksInfo('newYearTasksInfo', {
    _useOnlyFallbackRoom: true,
    _fallbackRoomId: rooms.christmasCourtyard,
  });
  column.orders.noTasks!.getComponent(TasksAvailabilityViewComponent)!.rooms = [mainTasks, newYearTasks].map(
    (info) => info.getComponent(AvailableMetaTasksInfoComponent)!,
  );
  const back = node({
    name: 'back',
    components: [picture('buttons/round-orange'), make(Button, { transition: 'scale' })],
    children: [node({ name: 'sign', y: 6, components: [picture('icons/back')] })],
  });

  const center = block('center', CENTER, MIDDLE, [board.node]);
  const rightBlock = block('rightBlock', RIGHT, MIDDLE, [rightSlot, rightOffers]);
  const waysBack = node({ name: 'rooms', children: [mainTasks, newYearTasks] });
  rightSlot.setPosition(-INWARDS, -330);
  bottomSlot.x = BAG;
  const gridBlock = row('gridBlock', { width: CENTER + RIGHT, height: MIDDLE }, [center, rightBlock]);
  // Where the hand taps the first order.
  const _source = column.orders._taskHolder;
  const ordersHand = node({
    name: 'ordersHand',
    components: [make(TopOfComponent, { _source, _distance: ORDER / 2 })],
  });
  for (const part of [column.node, ordersHand]) part.x = INWARDS;
  const leftBlock = block('leftBlock', LEFT, MIDDLE, [column.node, ordersHand]);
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
  back.attach(at({ left: 20, verticalCenter: 0 }));
  panel.attach(at({ right: 20, verticalCenter: 0 }));
  const topBlock = node({
    name: 'topBlock',
    // It grows downwards, away from the edge of the screen.
    anchorY: 1,
    height: TOP,
    components: [at({ left: 0, right: 0, top: 0 })],
    children: [back, resources, panel],
  });
  // On square screens the board grows, and then only downwards.
  center.anchorY = 1;
  center.y = MIDDLE / 2;
  const middle = row('middle', { height: MIDDLE }, [leftBlock, gridBlock]);
  const hanging = at({ horizontalCenter: 0, top: TOP });
  middle.attach(hanging);
  // On square screens the bar above is higher.
  topBlock.on(NodeEvent.SIZE_CHANGED, () => {
    hanging.top = topBlock.height;
    mostCounters.width = topBlock.width - BESIDE_COUNTERS;
    mostCounters.fit();
  });
  const bottomBlock = block('bottomBlock', WIDTH, BOTTOM, [bottomSlot, bottomOffers]);
  bottomBlock.attach(at({ horizontalCenter: 0, bottom: 0 }));
  const layout = node({
    name: 'layout',
    components: [filling(edge())],
    children: [topBlock, middle, bottomBlock],
  });

  const controller = make(MergeGameSceneLayoutController, {
    _center: center,
    _rightBlock: rightBlock,
    _bottomBlock: bottomBlock,
    _topBlock: topBlock,
    _leftBlock: leftBlock,
    _gridBlock: gridBlock,
    _mask: column.view,
    _infoBlock: node({ name: 'margin', height: MARGIN }),
    _layouts: [gridBlock, middle].map((block) => block.getComponent(Layout)!),
    _rightInventorySlot: rightSlot.getComponent(InventorySlotViewComponent),
    _bottomInventorySlot: bottomSlot.getComponent(InventorySlotViewComponent),
    _storageView: column.storage.getComponent(StorageViewComponent),
    _waysOut: [
      { node: waysBack, right: { x: -INWARDS, y: 378 }, bottom: { x: BAG - 350, y: 0 } },
      // Beside the bag.
      {
        node: shopButton(interfaceItem('shop')),
        right: { x: -INWARDS, y: -160 },
        bottom: { x: BAG - 174, y: 0 },
      },
    ],
    _rightOffers: rightOffers.getComponent(OffersInitComponent),
    _bottomOffers: bottomOffers.getComponent(OffersInitComponent),
  });
  const message = popUpMessage(controller);
  const slots = slotOffer(controller);
  const effectsLayer = node({ name: 'effects' });
  const backdrop = instantiateFrom('resources/prefabs/interface/backdrop');
  const hand = instantiateFrom('resources/prefabs/interface/hand');
  // Lessons move the other one at the same time.
  const readyOrderHand = instantiateFrom('resources/prefabs/interface/hand');
  readyOrderHand.name = 'readyOrderHand';
  for (const each of [hand, readyOrderHand]) each.attach(make(HiddenByWindowsComponent));
  const windows = node({ name: 'windows', components: [make(WindowController), filling()] });
  const talks = {
    'dialog-center': dialog('talk', { horizontalCenter: 0, bottom: 10 }),
    'dialog-left': dialog('talkLeft', { left: 20, bottom: 30 }),
    'dialog-top-center': dialog('talkTop', { horizontalCenter: 0, top: 30 }),
  };
  const places = {
    grid: board.grid.node,
    selection: board.selection.node,
    cursor: hand,
    storage: column.storage,
    [column.dash.name]: column.dash,
    back,
    'tasks-cursor': readyOrderHand,
    'tasks-cursor-place': ordersHand,
    'new-year-meta-tasks-available': newYearTasks,
    // In the panel: what a closed item waits for.
    'unlock-entity-icon': panel.getComponent(EntityInfoComponent)!._unlockEntityNode!,
    bag: rightSlot,
    'bag-bottom': bottomSlot,
    'sale-button': panel.getComponent(EntityInfoComponent)!._saleButton!.node,
    ...Object.fromEntries(column.eventBar._elements.map(({ node: widget }) => [widget.name, widget])),
    ...talks,
  };
  const game = make(MergeGameScene, {
    _holders: Object.entries(places).map(([key, place]) => new SceneHolder(key, place)),
    _gridView: board.grid,
    _gridBackgroundComponent: board.ground,
    _selectionView: board.selection,
    _entityInfo: panel.getComponent(EntityInfoComponent)!,
    _taskCollectionView: column.orders,
    _taskCollectionSortComponent: column.sorter,
    _eventBarComponent: column.eventBar,
    _popUpMessageComponent: message.getComponent(DividedPopUpMessageComponent)!,
    _inventoryPopUpComponent: slots.getComponent(InventoryPopUpComponent)!,
    _metaTasksInfo: mainTasks.getComponent(AvailableMetaTasksInfoComponent)!,
    _newYearMetaTasksInfo: newYearTasks.getComponent(AvailableMetaTasksInfoComponent)!,
    _effectsLayer: effectsLayer,
    _sceneLayoutController: controller,
  });
  const scene = new Scene(
    'merge',
    node({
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
        layout,
        message,
        slots,
        effectsLayer,
        backdrop,
        ...Object.values(talks),
        readyOrderHand,
        hand,
        windows,
        instantiateFrom('resources/prefabs/interface/backdrop-cat-loader'),
        touchBlocker(),
        ...(devTools.board ? [devTools.board()] : []),
      ],
    }),
  );
  callOnTap(back, game, 'exitGame');
  for (const bag of [rightSlot, bottomSlot]) callOnTap(bag, game, 'showInventoryWindow');
  return scene;
});
