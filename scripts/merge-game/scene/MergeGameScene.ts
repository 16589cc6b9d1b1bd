import { EventListener } from '@quorvane/corebits';
import { BackdropManager, SceneComponent, WindowManager } from '@quorvane/playrig';
import {
  bundles,
  component,
  globalEvents,
  globals,
  type Node,
  NodeEvent,
  Prefab,
  type Size,
} from '@quorvane/stage';
import {
  HoldInputComponent,
  Input,
  type InputData,
  InventoryInputHandler,
  MergeSystem,
} from '@quorvane/tesselix/engine';
import type { SelectionViewComponent } from '@quorvane/tesselix/view';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { hideRefusal } from '#scripts/common/refuse';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { frameWith } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { SavedMergeItem } from '#scripts/legacy/components/saved-data/SavedData';
import { AvailableMetaTasksInfoComponent } from '#scripts/meta/components/attention-indicators/AvailableMetaTasksInfoComponent';
import type { OffersInitComponent } from '#scripts/meta/components/offers/OffersInitComponent';
import { EventGameEvents } from '#scripts/meta/modules/events/EventGameEvents';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { MergeGame } from '../game/MergeGame';
import type { EventBarComponent } from '../panels/event-bar/EventBarComponent';
import type { DividedPopUpMessageComponent } from '../panels/grid/DividedPopUpMessageComponent';
import type { MergeGridViewComponent } from '../panels/grid/MergeGridViewComponent';
import type { InventoryPopUpComponent } from '../panels/inventory/InventoryPopUpComponent';
import type { InventorySlotViewComponent } from '../panels/inventory/InventorySlotViewComponent';
import type { EntityInfoComponent } from '../panels/item-info/EntityInfoComponent';
import type { LayoutSortComponent } from '../panels/layout/LayoutSortComponent';
import type { MergeGameBackgroundComponent } from '../panels/layout/MergeGameBackgroundComponent';
import type { MergeGameSceneLayoutController } from '../panels/layout/MergeGameSceneLayoutController';
import type { FlashSaleBuilder } from '../panels/orders/FlashSale';
import type { TaskCollectionViewComponent } from '../panels/orders/TaskCollectionViewComponent';
import type { StorageViewComponent } from '../panels/storage/StorageViewComponent';
import type { BoardViews } from './BoardViews';
import { connectBoardInput } from './connectBoardInput';
import { getTaskGroupInfo, repeatInputOnHold, trackActions } from './followBoard';
import { showBoard } from './showBoard';

/** How far the width or height of the canvas may change before `_onCanvasSizeChanged` reloads the scene. */
const RESIZE_THRESHOLD = 64;

/** By board, the service that puts together its flash sale. Orders for items on sale point to the shop. */
const OFFER_BUILDERS: Readonly<Record<string, FlashSaleBuilder>> = {
  [MergeGameKey.Main]: 'FlashSaleOfferGroupContentBuilder',
  [MergeGameKey.NewYear]: 'NewYearFlashSaleOfferGroupContentBuilder',
};

/** Where an item from the inventory goes, and where it comes from. */
interface SlotChoice {
  /** The cell that it was dragged to. If omitted, any free cell will do. */
  targetCell?: unknown;
  /** Its slot. An item that has to make room for it on the board goes there. */
  slotIndex?: number;
}

/** The root of the scene in which the merge board is played. */
@component('MergeGameScene', { menu: 'MergeGame/MergeGameScene' })
export class MergeGameScene extends EventListener(SceneComponent) {
  _gridView!: MergeGridViewComponent;
  _selectionView!: SelectionViewComponent;
  _entityInfo!: EntityInfoComponent;
  _taskCollectionView!: TaskCollectionViewComponent;
  _taskCollectionSortComponent!: LayoutSortComponent;
  _eventBarComponent!: EventBarComponent;
  _popUpMessageComponent!: DividedPopUpMessageComponent;
  _inventoryPopUpComponent!: InventoryPopUpComponent;
  _metaTasksInfo!: AvailableMetaTasksInfoComponent;
  _newYearMetaTasksInfo!: AvailableMetaTasksInfoComponent;
  _gridBackgroundComponent: MergeGameBackgroundComponent | null = null;
  _effectsLayer!: Node;
  _sceneLayoutController!: MergeGameSceneLayoutController;
  /** Chosen by the layout, like the next two. */
  _inventorySlotView!: InventorySlotViewComponent;
  _storageView!: StorageViewComponent;
  _offers!: OffersInitComponent;

  private _mergeGame: MergeGame | null = null;
  /** Names of the active events. Others keep a reference to this array, so it is changed in place. */
  private readonly _activeEvents: string[] = [];
  private _startCanvasSize: Size = { width: 0, height: 0 };
  private _isCanvasSizeChangeReacted = false;

  override onLoad(): void {
    const canvas = this.node.scene!.canvas;
    this._startCanvasSize = canvas.size;
    this._open(canvas).catch((error: unknown) => globalEvents.emit(GameEvents.ERROR, error));
  }

  override onDisable(): void {
    const canvas = this.node.scene?.canvas;
    if (canvas?.isValid) canvas.offOwner(this);
  }

  override onDestroy(): void {
    super.onDestroy();
    // Drops the listeners of the whole scene. The next scene adds its own.
    service('EventGameManager').removeAll();
    service('MergeGameManager').setCurrentGame(null);
    this._mergeGame = null;
  }

  /** Builds the board, loads the player's items onto it and starts it. */
  override async run(): Promise<void> {
    const backdropManager = service('BackdropManager');
    const mergeGameManager = service('MergeGameManager');
    const eventGameManager = service('EventGameManager');
    const windowManager = service('WindowManager');
    const prefabs = this.getResources();
    this._gridView.clean();
    // While the screen is dimmed, items can only be dragged to highlighted cells. A tutorial highlights some
    // cells, a dragged booster the whole board.
    const canBeSeen = (node: Node): boolean => backdropManager.hasHighlight(node);
    this._gridView.setAvailableNodeHandler((cell) => canBeSeen(cell) || canBeSeen(this._gridView.node));
    this._taskCollectionView.clean();
    this._selectionView.hide();
    const game = this._createMergeGame(prefabs);
    await frameWith(this);
    this._mergeGame = game;
    mergeGameManager.setCurrentGame(game);
    game.load();
    this._gridView.setMergeSystem(game.getSystem(MergeSystem.KEY)!);
    this._gridView.setGridBackground(this._gridBackgroundComponent?.node ?? null);
    this.schedule(() => this.onTick(), 1);
    connectBoardInput(game, this._views);
    for (const { node } of [this._metaTasksInfo, this._newYearMetaTasksInfo]) {
      node.on(AvailableMetaTasksInfoComponent.EVENT_EXIT_GAME, () => game.exitGame());
    }
    this._taskCollectionView.setTaskGroupInfoGetter(() => getTaskGroupInfo(game));
    this._entityInfo.setWorld(game.getWorld());
    const updateTasks = (): void => void game.updateTasks();
    for (const event of [EventGameEvents.START, EventGameEvents.END]) {
      this.listenTo(eventGameManager, event, () => {
        this._updateActiveEvents();
        // Once for all events that end together: two updates at a time would show every order twice.
        this.scheduleOnce(updateTasks);
      });
    }
    trackActions(game);
    repeatInputOnHold(game);
    // Hint bubbles disappear when the screen is dimmed, for a tutorial or a window. Held touches end when a
    // window has opened.
    this.listenTo(backdropManager, BackdropManager.EVENT_SHOW, hideRefusal);
    this.listenTo(windowManager, WindowManager.EVENT_SHOWN, () => this._endHold());
    await frameWith(this);
    this._updateMergeGame();
  }

  onTick(): void {
    this._mergeGame?.tick();
  }

  /** A button calls it by name, like the next method. */
  exitGame(): Promise<void> {
    return service('ActionManager').run(ACTIONS.BACK_TO_LAST_ROOM);
  }

  showInventoryWindow(): Promise<void> {
    return service('ActionManager').run(ACTIONS.SHOW_INVENTORY_WINDOW);
  }

  /** Returns the loaded prefabs of the board, keyed by name. */
  getResources(): Record<string, Prefab> {
    const bundle = bundles.get('resources');
    const loaded = (bundle?.paths('merge/prefabs') ?? []).flatMap((path) => {
      const prefab = bundle?.get(path, Prefab);
      return prefab ? [[path.slice(path.lastIndexOf('/') + 1), prefab] as const] : [];
    });
    return Object.fromEntries(loaded);
  }

  private get _views(): BoardViews {
    return {
      grid: this._gridView,
      selection: this._selectionView,
      itemPanel: this._entityInfo,
      orderList: this._taskCollectionView,
      inventorySlot: this._inventorySlotView,
      inventoryPopUp: this._inventoryPopUpComponent,
      storage: this._storageView,
      eventBar: this._eventBarComponent,
      popUps: this._popUpMessageComponent,
      effectsLayer: this._effectsLayer,
    };
  }

  private async _open(canvas: Node): Promise<void> {
    const presenterManager = service('MergeScenePresenterManager');
    const mergeGameManager = service('MergeGameManager');
    const sdks = service('sdks');
    await presenterManager.init();
    // The player may have left in the meantime. A board without a scene would go on saving itself.
    if (!this.isValid) return;
    // `mergeManagerMergeComponent` sends this as well, but before the interface has loaded. New players see
    // only the `initialItems` of the interface.
    if ((service('userStorage').getTutorial() ?? 0) > 0)
      globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
    const isNewYear = mergeGameManager.getCurrentGameKey() === MergeGameKey.NewYear;
    (isNewYear ? this._newYearMetaTasksInfo : this._metaTasksInfo).init();
    globalEvents.on(GameEvents.GET_MERGE_ITEM_FROM_INVENTORY, this._onGetMergeItemFromInventory, this);
    globalEvents.on(GameEvents.MERGE_UPDATE, this._updateMergeGame, this);
    void runAction(ACTIONS.SET_GAME_BGM);
    // Each step gets a frame of its own. All in one frame, they would freeze a slow phone for a quarter of a
    // second.
    await frameWith(this);
    if (canvas.isValid) canvas.on(NodeEvent.SIZE_CHANGED, this._layOutAnew, this);
    await this.run();
    await frameWith(this);
    this._taskCollectionSortComponent.init();
    this._offers.init();
    sdks.analytics.event('game:merge:started', {
      balance: service('RemoteConfigStorage').getConfig()['balance'] || 'default',
    });
    if (canvas.isValid) canvas.on(NodeEvent.SIZE_CHANGED, this._onCanvasSizeChanged, this);
  }

  private _createMergeGame(prefabs: Readonly<Record<string, Prefab>>): MergeGame {
    const mergeGameManager = service('MergeGameManager');
    const game = mergeGameManager.createCurrentGame();
    const boardKey = mergeGameManager.getCurrentGameKey();
    this._updateActiveEvents();
    this._taskCollectionView.setActiveEvents(this._activeEvents);
    this._taskCollectionView.setLegacyOfferGroupContentBuilder(OFFER_BUILDERS[boardKey]);
    this._taskCollectionView.init();
    this._gridBackgroundComponent?.setStyle(boardKey);
    this._chooseViews();
    showBoard({ game, prefabs, views: this._views, node: this.node, activeEvents: this._activeEvents });
    return game;
  }

  /** Some panels exist twice, for narrow and for wide screens. */
  private _chooseViews(): void {
    const layout = this._sceneLayoutController;
    this._layOut();
    this._inventorySlotView = layout.getInventorySlot()!;
    this._storageView = layout.getStorage()!;
  }

  /** Needed when a phone is unfolded or a window is resized. */
  private _layOutAnew(): void {
    this._layOut();
    this._offers.init();
  }

  private _layOut(): void {
    this._sceneLayoutController.checkLayout();
    this._offers = this._sceneLayoutController.getOffers()!;
    if (config.general.showMergeOfferWidgets) this._offers.initPrefab();
    else this._offers.node.active = false;
  }

  private _updateMergeGame(): void {
    this._mergeGame?.process();
  }

  private _onGetMergeItemFromInventory({ uid }: SavedMergeItem, options: SlotChoice = {}): void {
    const { targetCell, slotIndex } = options;
    const data = { entityId: uid, grid: 'tiles', targetCell, slotIndex } as unknown as InputData;
    this._mergeGame?.input(new Input({ type: InventoryInputHandler.INPUT_TYPE_GET_ITEM, data }));
  }

  /** When a window has opened, ends a hold under it and hides the offer of an inventory slot. */
  private _endHold(): void {
    this._mergeGame?.getWorld().removeComponentByClass(HoldInputComponent);
    if (this._gridView.isValid) this._gridView.resetHolded();
    this._inventoryPopUpComponent.hide();
  }

  private _updateActiveEvents(): void {
    const eventGameManager = service('EventGameManager');
    const mergeGameManager = service('MergeGameManager');
    const names = eventGameManager.getActiveEventsIdsByMergeGame(mergeGameManager.getCurrentGameKey());
    this._activeEvents.splice(0, Number.POSITIVE_INFINITY, ...names);
  }

  /** Reloads the scene once, after a large change, if the platform is configured for it. */
  private _onCanvasSizeChanged(): void {
    const { width, height } = this.node.scene!.canvas;
    const { width: startWidth, height: startHeight } = this._startCanvasSize;
    if (!service('NeedRebootGameSceneAfterChangeDimensions').get() || this._isCanvasSizeChangeReacted) return;
    if (this._isCanvasSizeClose(startWidth, startHeight, width, height) || globals['isPaymentProcess'])
      return;
    this._isCanvasSizeChangeReacted = true;
    const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;
    void runAction(SCENE_MANAGER_CHANGE_SCENE, { sceneName: SceneName.Merge });
  }

  private _isCanvasSizeClose(
    width1: number,
    height1: number,
    width2: number,
    height2: number,
    threshold = RESIZE_THRESHOLD,
  ): boolean {
    // A size of 0 is unknown, and counts as different.
    if (![width1, height1, width2, height2].every(Boolean)) return false;
    return Math.abs(width1 - width2) <= threshold && Math.abs(height1 - height2) <= threshold;
  }
}
