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
import type { Point } from '../roomNotes';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import { ControlPanelPlace } from './ControlPanelPlace';
import { miniShopItemCardMetaComponent } from './miniShopItemCardMetaComponent';
import type { PanelFace, PlacementOptions } from './PlacementOptions';
import type { RoomItemConfig } from './RoomItemRecord';

type Done = () => void;

export interface FaceOptions {
  panel?: PanelFace | 'all';
  skipInterface?: boolean;
  /** What is on trial goes with the panel. */
  cancel?: boolean;
}

/** Around the letters of a price, by what the player has. */
const PAYABLE = color('#28590d');
const DEAR = color('#b3202c');
const CARDS_IN_VIEW = 4;
/** So far from the side of the screen stands the purse, at its upper edge. */
const PURSE = 475;
const SLIDE = 200;

/** The strip of variants: what else could stand in the item's place. */
export abstract class MiniShopPanel extends ControlPanelPlace {
  taskConfig: PlacementOptions['taskConfig'];
  buttonPressing = false;
  miniShopItemCardTemplate: Node | null = null;
  protected panelOriginalScale = 1;
  /** Where the face belongs; it slides in from the edge of the screen. */
  protected miniShopHome: Point = { x: 0, y: 0 };
  private isSwapping = false;

  abstract showPanel(state: boolean, options?: FaceOptions, callback?: Done): Promise<void>;
  abstract show(item: baseItemMetaComponent | false | null, state: boolean, options?: object): void;
  abstract setMoveIconToItem(state: boolean, item?: baseItemMetaComponent | false | null): void;

  /** Everything that could stand there instead, itself included. */
  getVariants(item: baseItemMetaComponent | null): RoomItemConfig[] {
    const { data, config: own } = item ?? {};
    if (!data || !own) return [];
    if (item?.hasFeatures([itemFeatures.singletonInMiniShop])) return [own];
    const room = Number(data.roomConfigId ?? globals.currentRoom?.configId);
    const isFreeMode = Boolean(globals.currentRoom?.tasksComplete);
    return Object.values<RoomItemConfig>(config.meta.itemsConfig).filter(
      ({ rooms, shopGroups, group, availableInFreeMode }) =>
        group === own.group &&
        rooms.includes(room) &&
        shopGroups.length > 0 &&
        (isFreeMode || !availableInFreeMode),
    );
  }

  /** Locked variants last. */
  getMiniShopItems(item: baseItemMetaComponent | null): miniShopItemCardMetaComponent[] {
    this.miniShopItemCardTemplate ??= this.miniShopItemCard && instantiate(this.miniShopItemCard);
    const template = this.miniShopItemCardTemplate;
    if (!template || !item?.data) return [];
    const { roomUid = '', applied, configId: current } = item.data;
    const cards = this.getVariants(item).flatMap((variant) => {
      const card = cloneNode(template).getComponent(miniShopItemCardMetaComponent);
      const replaced = userStorage.findRoomReturnItems(roomUid, variant.configId) || {};
      const isInUse = (applied && Number(current) === variant.configId) || Object.keys(replaced).length > 0;
      card?.init(variant, this.itemsManager, isInUse);
      return card ?? [];
    });
    return cards.sort((a, b) => Number(a.config?.isLocked) - Number(b.config?.isLocked));
  }

  /** Puts the variant where the item stands. */
  onSelectItem(variant?: RoomItemConfig | null): void {
    const item = this.selected;
    if (!variant || !item?.data || item.itemConfigId === variant.configId || this.isSwapping) return;
    this.isSwapping = true;
    this.setMoveIconToItem(false);
    const stored = userStorage.findRoomItems(globals.currentRoom?.uid ?? '', variant.configId, true) || {};
    const options: PlacementOptions = {
      animate: false,
      findSuitablePlace: false,
      placeItemInStorage: item.data,
      dontShowControlsPanel: true,
      fitting: true,
      taskConfig: this.taskConfig,
      setStartingPosition: item.data.startingPosition,
      onEnd: (placed) => {
        this.isSwapping = false;
        if (!placed) return;
        this.item = placed;
        this.setMoveIconToItem(true, placed);
        this.updateMinishopButtons();
        // A wall doesn't fall into its place.
        if (this.roomCamera?.isClose) placed.animateDrop();
        else globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'placeFurniture');
        this.miniShopHost?.react(variant.configId);
      },
    };
    globalEvents.emit(RoomEvents.PLACE_ITEM, Object.values(stored)[0] ?? variant.configId, options);
  }

  updateMinishopButtons(): void {
    const item = this.selected;
    if (!item) return;
    const isLocked = item.isLocked();
    const { miniShopApplyButton: apply, miniShopUnlockButton: unlock } = this;
    if (apply) apply.node.active = !isLocked;
    this.showPrice(isLocked ? null : item);
    if (!unlock) return;
    unlock.node.active = isLocked;
    if (!isLocked) return;
    const needsAd = !item.config?.unlockCost && Boolean(item.config?.canUnlockByAds);
    unlock.interactable = !needsAd || service('AdService').hasAd();
  }

  /** Of what is still to be paid for. Other resources than money have no room here. */
  private showPrice(item: baseItemMetaComponent | null): void {
    const label = this.miniShopPrice;
    const tag = label?.node.parent;
    if (!label || !tag) return;
    const paint = this.miniShopApplyButton?.getComponent(IconComponent);
    const isMoney = (item?.config?.resource ?? resourcesEnum.money) === resourcesEnum.money;
    const isOwned = !item || item.isApplied() || item.isFromStorage();
    const price = isOwned || !isMoney ? 0 : (this.itemsManager?.priceOf(item) ?? 0);
    const isDear = price > userStorage.getResource(resourcesEnum.money);
    tag.active = price > 0;
    if (this.miniShopTick) this.miniShopTick.active = price === 0;
    showRaw(label, price);
    paint?.setIcon(isDear ? 'dear' : 'payable', true);
    const edge = label.node.getComponent(LabelOutline);
    if (edge) edge.color = isDear ? DEAR : PAYABLE;
  }

  async showMiniShopPanel(state: boolean, callback?: Done): Promise<void> {
    await this.showPanel(false, { panel: 'controls', skipInterface: true });
    await this.showPanel(state, { panel: 'miniShop', skipInterface: true });
    callback?.();
  }

  onOpenItemsShop(): void {
    void this.showMiniShopPanel(true);
  }

  async onBackToControls(): Promise<void> {
    if (this.selected?.isStationary()) {
      this.show(false, false);
      return;
    }
    await this.showPanel(false, { panel: 'miniShop', skipInterface: true });
    await this.showPanel(true, { panel: 'controls', skipInterface: true });
  }

  async onUnlock(): Promise<void> {
    if (this.buttonPressing) return;
    this.buttonPressing = true;
    await this.itemsManager?.unlockItem(this.item);
    this.buttonPressing = false;
    if (this.isValid && this.selected) await this.showMiniShopPanel(true);
  }

  scrollMiniShopToFirstItem(): void {
    this.scrollView?.scrollToLeft();
  }

  scrollMiniShopToSelectedItem(): void {
    const card = this.cards.find(({ isSelected }) => isSelected);
    if (card) this.scrollView?.scrollToOffset({ x: card.node.x - card.node.width / 2, y: 0 }, 0.5);
  }

  protected fillMiniShop(item: baseItemMetaComponent): void {
    const { miniShopItems: content } = this;
    if (!content) return;
    content.on(NodeEvent.SIZE_CHANGED, this.scrollMiniShopToFirstItem, this);
    content.on(NodeEvent.CHILD_ADDED, this.scrollMiniShopToFirstItem, this);
    const cards = this.getMiniShopItems(item);
    for (const card of cards) content.addChild(card.node);
    this.fitStrip(cards);
    this.updateMinishopButtons();
    cards.find((card) => card.config?.configId === item.itemConfigId)?.select(true);
    this.scheduleOnce(() => this.scrollMiniShopToSelectedItem(), 0.04);
    const isNew = !item.isApplied() && Object.keys(item.data?.returnItems ?? {}).length === 0;
    if (isNew && this.miniShopApplyButton) pulse(this.miniShopApplyButton.node, 0.9);
  }

  /** The thing gets the part of the screen that the panel and the host leave. */
  protected lookCloser(): void {
    const item = this.selected;
    const view = item?.viewComponent;
    const { panel, miniShop, miniShopHost: host, miniShopCloseButton: close, roomCamera: camera } = this;
    if (!item || !panel || !miniShop) return;
    if (close) close.node.active = true;
    const isAbove = panel.y > 0;
    // He doesn't stand in front of it.
    const isHostLeft = item.node.x > 0;
    host?.appear(isHostLeft);
    const { width, height } = this.getViewportRect();
    const end = panel.y + (isAbove ? -miniShop.height : miniShop.height) / 2;
    const [low, high] = isAbove ? [-height / 2, end] : [end, height / 2];
    const taken = host?.width ?? 0;
    const left = (isHostLeft ? taken : 0) - width / 2;
    const free = { x: left, y: low, width: width - taken, height: high - low };
    if (view?.roomImage) camera?.lookAt(view.roomImage, free);
  }

  protected lookAway(): void {
    this.roomCamera?.rest();
    this.miniShopHost?.leave();
  }

  protected emptyMiniShop(): void {
    const { miniShopItems: content } = this;
    content?.off(NodeEvent.SIZE_CHANGED, this.scrollMiniShopToFirstItem, this);
    content?.off(NodeEvent.CHILD_ADDED, this.scrollMiniShopToFirstItem, this);
    content?.destroyAllChildren();
  }

  /** From, and out over, the nearer edge of the screen. */
  protected slideMiniShop(face: Node, state: boolean): Action {
    const { x, y } = this.miniShopHome;
    const screen = this.getViewportRect();
    const isHigh = face.toWorld({ x: 0, y: 0 }).y > screen.y + screen.height / 2;
    const away = { x, y: y + (isHigh ? SLIDE : -SLIDE) };
    if (!state) {
      const leave = sequence(moveTo(0.2, away), set<Node>({ x, y }));
      return parallel(leave, ease(fadeTo(0.2, 0), 'sineIn'));
    }
    face.setPosition(away.x, away.y);
    face.scale = this.panelOriginalScale;
    return parallel(ease(fadeTo(0.08, 255), 'sineIn'), ease(moveTo(0.2, { x, y }), 'sineOut'));
  }

  private get scrollView(): ScrollView | null {
    return this.miniShop?.getComponentInChildren(ScrollView) ?? null;
  }

  private get cards(): miniShopItemCardMetaComponent[] {
    return this.miniShopItems?.getComponentsInChildren(miniShopItemCardMetaComponent) ?? [];
  }

  /** Four cards show; of more, the next one peeps out. */
  private fitStrip(cards: readonly miniShopItemCardMetaComponent[]): void {
    const width = cards[0]?.node.width ?? 0;
    const strip = this.miniShopItems?.parent;
    if (!strip) return;
    strip.width = cards.length < CARDS_IN_VIEW ? width * cards.length - 20 : width * CARDS_IN_VIEW + 20;
    const frame = strip.parent;
    if (!frame) return;
    frame.width = strip.width + 24;
    const place = this.getControlPanelPosition();
    const room = this.getViewportRect().width - 2 * PURSE;
    frame.scale = place && place.y > 0 ? Math.min(1, room / frame.width) : 1;
  }
}

/** Asks to be pressed. */
export function pulse(node: Node, small: number): void {
  stopAction(node, 'scaling');
  const breathe = [small, 1].map((scale) => ease(scaleTo(0.7, scale), 'sineIn'));
  void run(node, forever(sequence(...breathe)), 'scaling');
}
