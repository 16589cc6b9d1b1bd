import {
  type Button,
  Component,
  component,
  type GlobalListener,
  globalEvents,
  globals,
  type Node,
  NodeEvent,
  type Prefab,
  reportError,
  type SpriteFrame,
  type TouchEvent,
} from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { frameWith } from '#scripts/common/waits';
import { panelFeatures } from '#scripts/configs/meta/itemVocabulary';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import type { RoomCamera } from '../rooms/RoomCamera';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import { ControlPanelButtons, reportItem } from './ControlPanelButtons';
import { ControlPanelFaces } from './ControlPanelFaces';
import { ControlPanelPlace } from './ControlPanelPlace';
import { ItemDragging } from './ItemDragging';
import type { itemsManagerMetaComponent } from './itemsManagerMetaComponent';
import type { MiniShopHost } from './MiniShopHost';
import { MiniShopPanel } from './MiniShopPanel';
import type { PanelFace, PlacementOptions } from './PlacementOptions';
import type { RoomItemRecord } from './RoomItemRecord';

type Done = () => void;
type Item = baseItemMetaComponent;

export interface ShowOptions {
  /** Called when the panel is open or closed, or when that was refused. */
  onEnd?: Done;
  /** Opens or closes the panel even while `controlsApplyButton` waits for the player's decision. */
  force?: boolean;
  /** The face to open. Built-in furniture that the player owns always gets the mini shop. */
  panel?: PanelFace;
  /** The interface of the room stays as it is, unless the mini shop opens. */
  skipInterface?: boolean;
  taskConfig?: PlacementOptions['taskConfig'];
  /** The player has chosen the item's place. */
  wasMoved?: boolean;
  /** The marker that led to the item; only for statistics. */
  markerId?: number;
  /** The panel makes way for a drag, or comes back after it. */
  itemMoved?: boolean;
  /** The player buys the item. Without this or `cancel`, closing the panel takes back what is on trial. */
  applying?: boolean;
  /** The player has decided against the item, and the caller takes it back. */
  cancel?: boolean;
}

interface Request {
  item: Item | false | null;
  /** Whether to open the panel or to close it. */
  state: boolean;
  options: ShowOptions;
  /** Includes the callbacks of the requests that this one has replaced. */
  waiting: Done[];
}

/** Seconds after which a request is tried again that came while the panel was moving. */
const RETRY_DELAY = 0.05;

/** Everything that the player does with an item of the room, one item at a time. */
@component('itemControlMetaComponent', { menu: 'Ruzid/Main/Items/ItemControlComponent' })
export class itemControlMetaComponent extends Component {
  /** Holds its two faces: `controls`, the item's buttons, and `miniShop`, the variants to choose from. */
  panel: Node | null = null;
  /** A stand-in for the panel, for trying out positions. */
  dummyPanel: Node | null = null;
  controls: Node | null = null;
  miniShop: Node | null = null;
  miniShopApplyButton: Button | null = null;
  miniShopUnlockButton: Button | null = null;
  /** The price on the button that takes money. */
  miniShopPrice: LocalisedLabel | null = null;
  /** Shown instead of the price when nothing is to be paid. */
  miniShopTick: Node | null = null;
  miniShopCloseButton: Button | null = null;
  miniShopHost: MiniShopHost | null = null;
  roomCamera: RoomCamera | null = null;
  /** Holds the cards of the variants. */
  miniShopItems: Node | null = null;
  miniShopItemCard: Prefab | Node | null = null;
  /** A hand that shows that the item can be dragged. */
  moveIcon: Node | null = null;
  moveIconAnimationFrames: SpriteFrame[] = [];
  /** The handle by which the player drags the panel. */
  moveButton: Node | null = null;
  controlsApplyButton: Button | null = null;
  controlsCancelButton: Button | null = null;
  scalePlusButton: Button | null = null;
  scaleMinusButton: Button | null = null;
  mirrorButton: Button | null = null;
  storageButton: Button | null = null;
  miniShopButton: Button | null = null;

  itemsManager: itemsManagerMetaComponent | null = null;
  /** The item for which the panel is open. */
  item: baseItemMetaComponent | false = false;

  /** Whether the panel is open. */
  state = false;
  /** True while the panel opens or the cart's shop replaces the buttons. Taps on the room don't count then. */
  showing = false;
  /** True while a face is being shown or hidden. */
  showingPanel = false;
  /** While true, the panel refuses to open and close. */
  blocked = false;
  /** True while the panel does what a button asks for; the others don't work meanwhile. */
  buttonPressing = false;
  /** Whether the player has chosen the item's place. */
  wasMoved = false;
  itemMarkerId: number | false = false;
  taskConfig: PlacementOptions['taskConfig'];
  showCallbacks: Done[] = [];
  panelOriginalScale = 1;
  /** The scale from which the controls grow, and to which they shrink. */
  panelHideScale = 1;
  private readonly markShowing = busy.switch(GameFlags.CONTROL_PANEL_SHOWING);
  private request: Request | null = null;

  readonly place = new ControlPanelPlace(this);
  readonly variants = new MiniShopPanel(this);
  readonly faces = new ControlPanelFaces(this);
  readonly buttons = new ControlPanelButtons(this);
  readonly dragging = new ItemDragging(this);

  override onLoad(): void {
    globals.controlPanelOpen = false;
    globals.movingItemRightNow = false;
    this.panelOriginalScale = this.controls?.scale ?? 1;
    this.panelHideScale = (this.panelOriginalScale - 0.2) / this.panelOriginalScale;
    this.variants.home = this.miniShop?.position ?? { x: 0, y: 0 };
    if (this.panel) this.panel.active = false;
    // An active face takes taps, whether or not it is visible.
    for (const face of [this.controls, this.miniShop])
      if (face) Object.assign(face, { opacity: 0, active: false });
    for (const [event, handler] of this.roomListeners()) globalEvents.on(event, handler, this);
    for (const [event, handler] of this.handleListeners()) this.moveButton?.on(event, handler, this);
    this.node.on(NodeEvent.SIZE_CHANGED, this.fitScreen, this);
  }

  override onDestroy(): void {
    this.variants.miniShopItemCardTemplate?.destroy();
    globals.controlPanelOpen = false;
  }

  override update(dt: number): void {
    this.dragging.update(dt);
  }

  get selected(): baseItemMetaComponent | null {
    return this.item !== false && this.item.isValid ? this.item : null;
  }

  /** Whether the panel is opening, or a face is being shown or hidden. */
  get isMoving(): boolean {
    return this.showing || this.showingPanel;
  }

  isBusy(): boolean {
    return this.isMoving || this.item !== false;
  }

  isAvailable(item: Item | false | null): item is Item {
    return Boolean(
      item !== false && item?.isValid && panelFeatures.some((feature) => item.hasFeatures([feature])),
    );
  }

  block(isBlocked = false): void {
    this.blocked = isBlocked;
  }

  /** Opens the panel for the item, or closes it. While the panel is moving, the request waits. */
  show(item: Item | false | null, state: boolean, options: ShowOptions = {}): void {
    const waiting = options.onEnd ? [options.onEnd] : [];
    const request = { item, state, options, waiting };
    if (this.isMoving) this.postpone(request);
    else void this.perform(request);
  }

  releaseAllCallbacks(): void {
    const released = this.showCallbacks;
    this.showCallbacks = [];
    for (const callback of released) callback();
  }

  highlightEditItem(state: boolean): void {
    const item = this.selected;
    if (!item) return;
    item.editModeEnabled = state;
    if (!item.isCharacter()) for (const one of [item, ...item.placedChildren()]) one.animateOpacity(state);
    this.setMoveIconToItem(state);
  }

  /** Takes the item on trial away, and brings back the first item that it had displaced. */
  async cancel(
    item: Item | false | null,
    { fitting, onEnd }: { fitting?: boolean; onEnd?: Done } = {},
  ): Promise<void> {
    const data = item !== false && item?.isValid ? item.data : null;
    const manager = this.itemsManager;
    if (item && data && manager && !data.applied && !data.preInstalled) {
      blockInput(true);
      const [displaced] = Object.values(data.returnItems ?? {});
      const animate = !displaced;
      // Saved in the same turn as the removal below, and so both are stored at once.
      const returning = recordToRestore(displaced, data);
      if (item.isFromStorage()) await manager.placeInStorage(data, { animate, fitting });
      else await manager.removeItem(item, { animate, fitting, fullRemove: true });
      const back = this.restoreItem(returning);
      globalEvents.emit(RoomEvents.ITEM_CANCELED, item);
      reportItem('cancel', data.configId);
      await back;
      blockInput(false);
    }
    onEnd?.();
  }

  private postpone(request: Request): void {
    const previousRequest = this.request;
    // A mere tap must not replace a request that carries out the player's decision.
    const winner = previousRequest?.options.force && !request.options.force ? previousRequest : request;
    this.request = { ...winner, waiting: [...(previousRequest?.waiting ?? []), ...request.waiting] };
    this.scheduleOnce(this.retry, RETRY_DELAY);
  }

  private retry(): void {
    const { request } = this;
    this.request = null;
    if (!request) return;
    if (this.isMoving) this.postpone(request);
    else void this.perform(request);
  }

  /** Adapts the panel to a new size of the screen, once everything else has adapted. */
  private async fitScreen(): Promise<void> {
    do await frameWith(this);
    while (this.showingPanel);
    if (!this.panel?.active || !this.selected) return;
    this.updateControlPanelPosition();
    if (this.miniShop?.active) this.variants.fitScreen();
  }

  private async perform({ item, state, options, waiting }: Request): Promise<void> {
    this.showCallbacks.push(...waiting);
    const { markerId, taskConfig, wasMoved, itemMoved } = options;
    // During a drag, the panel is hidden but belongs to the dragged item, unless something ends that.
    const isEnded = state && itemMoved && this.item !== item;
    if (isEnded || this.isRefused(item, options.force)) {
      this.endShow();
      return;
    }
    this.itemMarkerId = state && markerId ? markerId : false;
    this.taskConfig = taskConfig;
    this.wasMoved = wasMoved === true;
    this.showing = state;
    this.markShowing(state);
    const isOpening = state && (itemMoved || !this.selected) && this.isAvailable(item);
    const keptItem = (itemMoved && this.state && item) || false;
    // While the panel still leaves, the interface may already come back, except during a drag.
    globals.controlPanelOpen = isOpening || keptItem !== false;
    try {
      if (isOpening) await this.open(item, options);
      else await this.close(keptItem, options);
    } catch (error) {
      reportError(error);
    }
    if (!isOpening && !itemMoved) globalEvents.emit(RoomEvents.PANEL_CLOSED);
    if (isOpening && this.selected) globalEvents.emit(RoomEvents.LOOK_TO_ITEM, true, this.selected);
    this.endShow();
    // The next room's panel may be open by now.
    if (this.isValid) globals.controlPanelOpen = this.item !== false;
    globalEvents.emit(RoomEvents.UPDATE_TASKS_LIST);
  }

  private async open(item: Item, { panel, skipInterface }: ShowOptions): Promise<void> {
    this.item = item;
    this.buttonPressing = false;
    const isOwned = item.isApplied() || item.isFromStorage() || item.isInStorage();
    const face = item.isStationary() && isOwned ? 'miniShop' : panel;
    await this.showPanel(true, { panel: face, skipInterface });
    this.state = true;
    this.highlightEditItem(true);
  }

  /** Also if the player has tapped another item: only the next tap opens the panel for that one. */
  private async close(keptItem: Item | false, options: ShowOptions): Promise<void> {
    const { applying: isBought, cancel: isCancelled, skipInterface, itemMoved } = options;
    const isDragged = itemMoved && this.selected?.moved;
    const cancel = !isBought && !isCancelled && !isDragged;
    await this.showPanel(false, { panel: 'all', skipInterface, cancel, isBought, isDragged });
    this.highlightEditItem(false);
    this.item = keptItem;
    this.state = false;
    this.buttonPressing = false;
  }

  private endShow(): void {
    this.showing = false;
    this.markShowing(false);
    this.releaseAllCallbacks();
  }

  private isRefused(item: Item | false | null, force = false): boolean {
    if (this.blocked) return true;
    if (item !== false && item?.isValid) {
      const isInvisible = item.node.opacity === 0 && !item.isAppearing;
      if (item.isCharacter() || isInvisible) return true;
    }
    return !force && this.controlsApplyButton?.node.isLive === true;
  }

  private async restoreItem(record: RoomItemRecord | null): Promise<void> {
    if (!record) return;
    const options = { skipParticle: true, dontShowControlsPanel: true, fitting: true, applied: true };
    const item = await this.itemsManager?.placeItem(record, { ...options, animate: false });
    // A mini shop that is still open goes on with the item that has come back.
    if (item && this.miniShop?.active && !this.selected) this.item = item;
  }

  private roomListeners(): [event: string, handler: (...args: never[]) => unknown][] {
    return [
      [RoomEvents.SHOW_PANEL, this.show],
      [RoomEvents.BLOCK_PANEL, this.block],
      [RoomEvents.SELECT_ITEM, this.onSelectItem],
      [RoomEvents.SET_MOVE_ICON, this.setMoveIconToItem],
      [RoomEvents.CANCEL_PANEL, this.onCancel],
    ] satisfies GlobalListener[];
  }

  private handleListeners(): [event: string, handler: (touch: TouchEvent) => void][] {
    return [
      [NodeEvent.TOUCH_START, this.onMiniShopStartMove],
      [NodeEvent.TOUCH_MOVE, this.onMiniShopMoved],
      [NodeEvent.TOUCH_END, this.onMiniShopEndMove],
      [NodeEvent.TOUCH_CANCEL, this.onMiniShopEndMove],
    ];
  }

  // Methods of the parts, for callers that only know this component.

  readonly updateControlPanelPosition = this.place.updateControlPanelPosition.bind(this.place);
  readonly getControlPanelPosition = this.place.getControlPanelPosition.bind(this.place);
  readonly moveControlPanel = this.place.moveControlPanel.bind(this.place);
  readonly isPanelInScreenBoundaries = this.place.isPanelInScreenBoundaries.bind(this.place);
  readonly getViewportRect = this.place.getViewportRect.bind(this.place);
  readonly onMiniShopStartMove = this.place.onMiniShopStartMove.bind(this.place);
  readonly onMiniShopMoved = this.place.onMiniShopMoved.bind(this.place);
  readonly onMiniShopEndMove = this.place.onMiniShopEndMove.bind(this.place);

  readonly getMiniShopItems = this.variants.getMiniShopItems.bind(this.variants);
  readonly onSelectItem = this.variants.onSelectItem.bind(this.variants);
  readonly updateMinishopButtons = this.variants.updateMinishopButtons.bind(this.variants);
  readonly showMiniShopPanel = this.variants.showMiniShopPanel.bind(this.variants);
  readonly onOpenItemsShop = this.variants.onOpenItemsShop.bind(this.variants);
  readonly onBackToControls = this.variants.onBackToControls.bind(this.variants);
  readonly onUnlock = this.variants.onUnlock.bind(this.variants);
  readonly scrollMiniShopToFirstItem = this.variants.scrollMiniShopToFirstItem.bind(this.variants);
  readonly scrollMiniShopToSelectedItem = this.variants.scrollMiniShopToSelectedItem.bind(this.variants);

  readonly showPanel = this.faces.showPanel.bind(this.faces);
  readonly setMoveIconToItem = this.faces.setMoveIconToItem.bind(this.faces);

  readonly onApply = this.buttons.onApply.bind(this.buttons);
  readonly onCancel = this.buttons.onCancel.bind(this.buttons);
  readonly onPutInStorage = this.buttons.onPutInStorage.bind(this.buttons);
  readonly onMirror = this.buttons.onMirror.bind(this.buttons);
  readonly onScale = this.buttons.onScale.bind(this.buttons);

  readonly canClick = this.dragging.canClick.bind(this.dragging);
  readonly onItemTouchStart = this.dragging.onItemTouchStart.bind(this.dragging);
  readonly onItemMoved = this.dragging.onItemMoved.bind(this.dragging);
  readonly onItemTouchEnded = this.dragging.onItemTouchEnded.bind(this.dragging);
  readonly interactable = this.dragging.interactable.bind(this.dragging);
  readonly moveItem = this.dragging.moveItem.bind(this.dragging);
  readonly getMoveDelta = this.dragging.getMoveDelta.bind(this.dragging);
  readonly getAvailMovementBoundaries = this.dragging.getAvailMovementBoundaries.bind(this.dragging);
  readonly sortAllItems = this.dragging.sortAllItems.bind(this.dragging);
  readonly releaseMoveItemCallbacks = this.dragging.releaseMoveItemCallbacks.bind(this.dragging);
}

/**
 * Saves the displaced item as owned again, in the place of the item that goes. Returns its record, or null if
 * nothing was displaced.
 */
function recordToRestore(
  displaced: RoomItemRecord | undefined,
  former: RoomItemRecord,
): RoomItemRecord | null {
  const { roomUid = '', uid = '' } = displaced ?? {};
  const stored = userStorage.getRoomItem(roomUid, uid);
  if (!stored) return null;
  const { index, scaleX, scaleY, scaleRatio, position } = former;
  const place = { index, scaleX, scaleY, scaleRatio, position };
  const record: RoomItemRecord = { ...stored, ...place, inStorage: false, fromStorage: false, applied: true };
  userStorage.setRoomItem(roomUid, uid, record);
  return record;
}
