import { IconComponent } from '@quorvane/playrig';
import {
  type Action,
  cloneNode,
  color,
  ease,
  fadeTo,
  forever,
  globalEvents,
  globals,
  instantiate,
  LabelOutline,
  moveTo,
  type Node,
  NodeEvent,
  parallel,
  type Rect,
  run,
  ScrollView,
  scaleTo,
  sequence,
  set,
  stopAction,
} from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import type { Point } from '../roomGlobals';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import type { itemControlMetaComponent } from './itemControlMetaComponent';
import { miniShopItemCardMetaComponent } from './miniShopItemCardMetaComponent';
import type { PlacementOptions } from './PlacementOptions';
import type { RoomItemConfig } from './RoomItemRecord';

type Done = () => void;

/** Outline of a price that the player can pay, and of one that is too high. */
const AFFORDABLE_OUTLINE = color('#28590d');
const UNAFFORDABLE_OUTLINE = color('#b3202c');
const CARDS_IN_VIEW = 4;
/** What the strip hides of the outer edges of the first and the last card, together. */
const HIDDEN_EDGES = 20;
/** With four cards or more, how much wider than four the strip is: a part of the next one shows. */
const NEXT_CARD_PART = 20;
/** Width of the frame's two sides. */
const FRAME_SIDES = 24;
/** Width that a panel at the top of the screen leaves free on each side: the money counter stays there. */
const PURSE_OFFSET = 475;
const SLIDE_DISTANCE = 200;
/** Seconds for which the camera stays on a bought item, while stars shine around it. */
const CELEBRATION_SECONDS = 1.1;

/** The strip of variants: what else could stand in the item's place. */
export class MiniShopPanel {
  miniShopItemCardTemplate: Node | null = null;
  /** The strip's place on the control panel. The strip slides there from the edge of the screen. */
  home: Point = { x: 0, y: 0 };
  private isSwapping = false;
  /** False as soon as the strip slides away. A variant that was chosen before may still be loading. */
  private isOpen = false;
  private isHostOnLeft = false;

  constructor(private readonly control: itemControlMetaComponent) {}

  /** Returns everything that could stand in the item's place, including the item itself. */
  getVariants(item: baseItemMetaComponent | null): RoomItemConfig[] {
    const { data, config: ownConfig } = item ?? {};
    if (!data || !ownConfig) return [];
    if (item?.hasFeatures([itemFeatures.singletonInMiniShop])) return [ownConfig];
    const room = Number(data.roomConfigId ?? globals.currentRoom?.configId);
    const isFreeMode = Boolean(globals.currentRoom?.tasksComplete);
    return Object.values<RoomItemConfig>(config.meta.itemsConfig).filter(
      ({ rooms, shopGroups, group, availableInFreeMode }) =>
        group === ownConfig.group &&
        rooms.includes(room) &&
        shopGroups.length > 0 &&
        (isFreeMode || !availableInFreeMode),
    );
  }

  /** Creates the cards of the variants. Those that have to be unlocked come last, even once they are. */
  getMiniShopItems(item: baseItemMetaComponent | null): miniShopItemCardMetaComponent[] {
    this.miniShopItemCardTemplate ??=
      this.control.miniShopItemCard && instantiate(this.control.miniShopItemCard);
    const template = this.miniShopItemCardTemplate;
    if (!template || !item?.data) return [];
    const { roomUid = '', applied, configId: current } = item.data;
    const cards = this.getVariants(item).flatMap((variant) => {
      const card = cloneNode(template).getComponent(miniShopItemCardMetaComponent);
      const replaced = userStorage.findRoomReturnItems(roomUid, variant.configId) || {};
      const isInUse = (applied && Number(current) === variant.configId) || Object.keys(replaced).length > 0;
      card?.init(variant, this.control.itemsManager, isInUse);
      return card ?? [];
    });
    return cards.sort((a, b) => Number(a.config?.isLocked) - Number(b.config?.isLocked));
  }

  /** Puts the variant where the item stands. */
  onSelectItem(variant?: RoomItemConfig | null): void {
    const item = this.control.selected;
    if (!variant || !item?.data || item.itemConfigId === variant.configId || this.isSwapping) return;
    this.isSwapping = true;
    this.control.setMoveIconToItem(false);
    const stored = userStorage.findRoomItems(globals.currentRoom?.uid ?? '', variant.configId, true) || {};
    const options: PlacementOptions = {
      animate: false,
      findSuitablePlace: false,
      placeItemInStorage: item.data,
      dontShowControlsPanel: true,
      fitting: true,
      taskConfig: this.control.taskConfig,
      setStartingPosition: item.data.startingPosition,
      onEnd: (placed) => {
        this.isSwapping = false;
        if (!placed) return;
        // The player has closed the panel meanwhile, or a button is closing it: nobody would decide about the variant.
        if (this.control.item !== item || (this.control.buttonPressing && !this.isOpen)) {
          void this.control.cancel(placed);
          return;
        }
        this.control.item = placed;
        this.control.setMoveIconToItem(true, placed);
        this.updateMinishopButtons();
        this.zoomTo(placed);
        // The camera doesn't zoom in on walls and floors, and they don't fall into place.
        if (this.control.roomCamera?.isZoomedIn) placed.animateDrop();
        else globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'placeFurniture');
        this.control.miniShopHost?.react(variant.configId);
      },
    };
    globalEvents.emit(RoomEvents.PLACE_ITEM, Object.values(stored)[0] ?? variant.configId, options);
  }

  updateMinishopButtons(): void {
    const item = this.control.selected;
    if (!item) return;
    const isLocked = item.isLocked();
    const { miniShopApplyButton: apply, miniShopUnlockButton: unlock } = this.control;
    if (apply) apply.node.active = !isLocked;
    this.showPrice(isLocked ? null : item);
    if (!unlock) return;
    unlock.node.active = isLocked;
    if (!isLocked) return;
    const needsAd = !item.config?.unlockCost && Boolean(item.config?.canUnlockByAds);
    unlock.interactable = !needsAd || service('AdService').hasAd();
  }

  /** Shows the price of what must still be paid for with money: there is no room for other resources. */
  private showPrice(item: baseItemMetaComponent | null): void {
    const label = this.control.miniShopPrice;
    const tag = label?.node.parent;
    if (!label || !tag) return;
    const paint = this.control.miniShopApplyButton?.getComponent(IconComponent);
    const isMoney = (item?.config?.resource ?? resourcesEnum.money) === resourcesEnum.money;
    const isOwned = !item || item.isApplied() || item.isFromStorage();
    const price = isOwned || !isMoney ? 0 : (this.control.itemsManager?.priceOf(item) ?? 0);
    const isTooExpensive = price > userStorage.getResource(resourcesEnum.money);
    tag.active = price > 0;
    if (this.control.miniShopTick) this.control.miniShopTick.active = price === 0;
    showRaw(label, price);
    // `true`, or it would also show the button, which is hidden while the variant is locked.
    paint?.setIcon(isTooExpensive ? 'tooExpensive' : 'payable', true);
    const edge = label.node.getComponent(LabelOutline);
    if (edge) edge.color = isTooExpensive ? UNAFFORDABLE_OUTLINE : AFFORDABLE_OUTLINE;
  }

  async showMiniShopPanel(state: boolean, callback?: Done): Promise<void> {
    this.control.showing = state;
    try {
      await this.control.showPanel(false, { panel: 'controls', skipInterface: true });
      await this.control.showPanel(state, { panel: 'miniShop', skipInterface: true });
    } finally {
      this.control.showing = false;
    }
    callback?.();
  }

  onOpenItemsShop(): void {
    // Buttons take taps even while they fade. A new change of the panel would stop the running one, for whose
    // end other code waits.
    if (!this.control.isMoving) void this.showMiniShopPanel(true);
  }

  async onBackToControls(): Promise<void> {
    if (this.control.selected?.isStationary()) {
      this.control.show(false, false);
      return;
    }
    if (this.control.isMoving) return;
    await this.control.showPanel(false, { panel: 'miniShop', skipInterface: true });
    await this.control.showPanel(true, { panel: 'controls', skipInterface: true });
  }

  async onUnlock(): Promise<void> {
    if (this.control.buttonPressing || this.control.isMoving) return;
    this.control.buttonPressing = true;
    await this.control.itemsManager?.unlockItem(this.control.item);
    this.control.buttonPressing = false;
    if (this.control.isValid && this.control.selected) await this.showMiniShopPanel(true);
  }

  scrollMiniShopToFirstItem(): void {
    this.scrollView?.scrollToLeft();
  }

  scrollMiniShopToSelectedItem(): void {
    const { miniShopItems: content } = this.control;
    const card = this.cards.find(({ isSelected }) => isSelected)?.node;
    if (!content || !card) return;
    const x = content.anchorX * content.width + card.x - card.width / 2;
    this.scrollView?.scrollToOffset({ x, y: 0 }, 0.5);
  }

  fillMiniShop(item: baseItemMetaComponent): void {
    const { miniShopItems: content } = this.control;
    if (!content) return;
    content.on(NodeEvent.SIZE_CHANGED, this.scrollMiniShopToFirstItem, this);
    content.on(NodeEvent.CHILD_ADDED, this.scrollMiniShopToFirstItem, this);
    const cards = this.getMiniShopItems(item);
    for (const card of cards) content.addChild(card.node);
    this.fitStrip();
    this.updateMinishopButtons();
    cards.find((card) => card.config?.configId === item.itemConfigId)?.select(true);
    const isNew = !item.isApplied() && !item.hasReplaced();
    if (isNew && this.control.miniShopApplyButton) pulse(this.control.miniShopApplyButton.node, 0.9);
  }

  fitScreen(): void {
    this.fitStrip();
    this.zoomIn();
  }

  /** Brings in the host and the close button, and shows the item where the panel and the host leave room. */
  zoomIn(): void {
    const item = this.control.selected;
    const { miniShopHost: host, miniShopCloseButton: close } = this.control;
    if (!item) return;
    this.isOpen = true;
    if (close) close.node.active = true;
    // The host must not stand in front of the item.
    this.isHostOnLeft = item.node.x > 0;
    host?.appear(this.isHostOnLeft);
    this.zoomTo(item);
  }

  /** Whether the player sees the item while the panel is at this height. */
  shows(item: baseItemMetaComponent, panelY: number): boolean {
    const { roomCamera: camera } = this.control;
    return !camera || inFullSize(item, (thing) => camera.canShow(thing, this.freeArea(panelY))) !== false;
  }

  /** Variants differ in height, and the whole item must be visible. */
  private zoomTo(item: baseItemMetaComponent): void {
    const { panel, roomCamera: camera } = this.control;
    if (panel && this.isOpen) inFullSize(item, (thing) => camera?.lookAt(thing, this.freeArea(panel.y)));
  }

  /** The part of the screen that the panel, at this height, and the host leave free. */
  private freeArea(panelY: number): Rect {
    const { miniShop, miniShopHost: host } = this.control;
    const { width, height } = this.control.getViewportRect();
    const isAbove = panelY > 0;
    const half = (miniShop?.height ?? 0) / 2;
    const [low, high] = isAbove ? [-height / 2, panelY - half] : [panelY + half, height / 2];
    const hostWidth = host?.width ?? 0;
    const left = (this.isHostOnLeft ? hostWidth : 0) - width / 2;
    return { x: left, y: low, width: width - hostWidth, height: high - low };
  }

  zoomOut(isBought = false, isDragged = false): void {
    const { roomCamera, miniShopHost: host, miniShopCloseButton: close } = this.control;
    // Nobody could decide about a variant that is chosen while the strip slides away.
    for (const { node } of this.cards) node.pauseInput();
    if (isDragged) return;
    this.isOpen = false;
    // The counters come back to its place.
    if (close) close.node.active = false;
    roomCamera?.rest(isBought ? CELEBRATION_SECONDS : 0);
    host?.leave();
  }

  emptyMiniShop(): void {
    const { miniShopItems: content } = this.control;
    content?.off(NodeEvent.SIZE_CHANGED, this.scrollMiniShopToFirstItem, this);
    content?.off(NodeEvent.CHILD_ADDED, this.scrollMiniShopToFirstItem, this);
    content?.destroyAllChildren();
  }

  /** Slides the strip in or out over the nearer edge of the screen. */
  slideMiniShop(strip: Node, state: boolean): Action {
    const { x, y } = this.home;
    const screen = this.control.getViewportRect();
    const isHigh = strip.toWorld({ x: 0, y: 0 }).y > screen.y + screen.height / 2;
    const hiddenPlace = { x, y: y + (isHigh ? SLIDE_DISTANCE : -SLIDE_DISTANCE) };
    if (!state) {
      const leave = sequence(moveTo(0.2, hiddenPlace), set<Node>({ x, y }));
      return parallel(leave, ease(fadeTo(0.2, 0), 'sineIn'));
    }
    strip.setPosition(hiddenPlace.x, hiddenPlace.y);
    strip.scale = this.control.panelOriginalScale;
    return parallel(ease(fadeTo(0.08, 255), 'sineIn'), ease(moveTo(0.2, { x, y }), 'sineOut'));
  }

  private get scrollView(): ScrollView | null {
    return this.control.miniShop?.getComponentInChildren(ScrollView) ?? null;
  }

  private get cards(): miniShopItemCardMetaComponent[] {
    return this.control.miniShopItems?.getComponentsInChildren(miniShopItemCardMetaComponent) ?? [];
  }

  private fitStrip(): void {
    const { cards } = this;
    const width = cards[0]?.node.width ?? 0;
    const strip = this.control.miniShopItems?.parent;
    if (!strip) return;
    strip.width =
      cards.length < CARDS_IN_VIEW
        ? width * cards.length - HIDDEN_EDGES
        : width * CARDS_IN_VIEW + NEXT_CARD_PART;
    const frame = strip.parent;
    if (!frame) return;
    frame.width = strip.width + FRAME_SIDES;
    const place = this.control.getControlPanelPosition();
    const maxWidth = this.control.getViewportRect().width - 2 * PURSE_OFFSET;
    frame.scale = place && place.y > 0 ? Math.min(1, maxWidth / frame.width) : 1;
  }
}

/** The item may still be growing into its place: shows it to `look` as large as it will be. */
function inFullSize<T>(item: baseItemMetaComponent, look: (thing: Node) => T): T | undefined {
  const thing = item.viewComponent?.roomOutline ?? item.viewComponent?.roomImage;
  if (!thing) return undefined;
  const { scaleX, scaleY } = item.node;
  item.updateScale();
  const result = look(thing);
  item.node.setScale(scaleX, scaleY);
  return result;
}

/** Makes a node pulse, as an invitation to press it. */
export function pulse(node: Node, small: number): void {
  stopAction(node, 'scaling');
  const breathe = [small, 1].map((scale) => ease(scaleTo(0.7, scale), 'sineIn'));
  void run(node, forever(sequence(...breathe)), 'scaling');
}
