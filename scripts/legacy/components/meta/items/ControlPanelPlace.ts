import {
  type Button,
  Component,
  delay,
  ease,
  moveTo,
  type Node,
  type Prefab,
  type Rect,
  run,
  ScrollView,
  type SpriteFrame,
  sequence,
  stopAction,
  type TouchEvent,
  type Vec2,
  view,
} from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { config } from '#scripts/configs/config';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import type { Point } from '../roomNotes';
import type { RoomCamera } from '../rooms/RoomCamera';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import type { itemsManagerMetaComponent } from './itemsManagerMetaComponent';
import type { MiniShopHost } from './MiniShopHost';

type Done = () => void;

const MARGIN = 30;

/** The parts of the control panel, and where on the screen it stands. */
export abstract class ControlPanelPlace extends Component {
  /** Moved as a whole. */
  panel: Node | null = null;
  /** Tries out places. */
  dummyPanel: Node | null = null;
  controls: Node | null = null;
  miniShop: Node | null = null;
  miniShopApplyButton: Button | null = null;
  miniShopUnlockButton: Button | null = null;
  /** On the button that takes money. */
  miniShopPrice: LocalisedLabel | null = null;
  /** In its place, where nothing is to be paid. */
  miniShopTick: Node | null = null;
  /** In the corner of the screen. */
  miniShopCloseButton: Button | null = null;
  miniShopHost: MiniShopHost | null = null;
  roomCamera: RoomCamera | null = null;
  miniShopItems: Node | null = null;
  miniShopItemCard: Prefab | null = null;
  moveIcon: Node | null = null;
  moveIconAnimationFrames: SpriteFrame[] = [];
  moveButton: Node | null = null;
  controlsApplyButton: Button | null = null;
  controlsCancelButton: Button | null = null;
  scalePlusButton: Button | null = null;
  scaleMinusButton: Button | null = null;
  mirrorButton: Button | null = null;
  storageButton: Button | null = null;
  miniShopButton: Button | null = null;

  itemsManager: itemsManagerMetaComponent | null = null;
  /** The one that is being changed. */
  item: baseItemMetaComponent | false = false;
  /** Where the player has dragged the panel. */
  userPanelPosition: Point | false = false;
  private delayedMove: { onEnd?: Done } | null = null;

  get selected(): baseItemMetaComponent | null {
    return this.item !== false && this.item.isValid ? this.item : null;
  }

  updateControlPanelPosition(animate = false, callback?: Done): void {
    this.moveControlPanel(this.getControlPanelPosition(), animate, callback);
  }

  getControlPanelPosition(): Point | false {
    this.cancelPanelMove();
    const item = this.selected;
    if (!item) return false;
    const end = this.getViewportRect().height / 2 - (this.miniShop?.height ?? 0) / 2 - MARGIN;
    const [above, below] = [end, -end].map((y) => ({ x: 0, y }));
    if (item.hasFeatures([itemFeatures.forceBottomMinishop])) return below;
    if (item.hasFeatures([itemFeatures.forceTopMinishop])) return above;
    if (this.userPanelPosition) return this.userPanelPosition;
    if (this.miniShop?.active) return isLow(item) ? below : above;
    return this.besideItem(item);
  }

  /** `callback` comes when it stands, or when something else has moved it first. */
  moveControlPanel(position: Point | false, animate = false, callback?: Done): void {
    this.cancelPanelMove();
    const { panel } = this;
    if (!position || !panel?.isValid) {
      callback?.();
      return;
    }
    if (!animate) {
      stopAction(panel, 'moving');
      panel.setPosition(position.x, position.y);
      callback?.();
      return;
    }
    const move = { onEnd: callback };
    this.delayedMove = move;
    const steps = sequence(delay(0.5), ease(moveTo(0.1, position), 'sineIn'));
    void run(panel, steps, 'moving').then(() => {
      if (this.delayedMove === move) this.cancelPanelMove();
    });
  }

  /** How far a panel of this place and size sticks out of the screen. */
  isPanelInScreenBoundaries({ x, y, width, height }: Rect): { isInside: boolean; correction: Vec2 } {
    const { dummyPanel } = this;
    if (!dummyPanel) return { isInside: true, correction: { x: 0, y: 0 } };
    dummyPanel.setPosition(x, y);
    dummyPanel.setSize(width, height);
    const box = dummyPanel.worldBoundingBox();
    const screen = this.getViewportRect();
    const correction = {
      x: pushIn(box.x, box.width, screen.x, screen.width),
      y: pushIn(box.y, box.height, screen.y, screen.height),
    };
    return { isInside: correction.x === 0 && correction.y === 0, correction };
  }

  /** The visible part of the world, in its own units. */
  getViewportRect(): Rect {
    const { x, y, width, height } = view.viewport;
    return {
      x: 0 - x / view.scaleX,
      y: 0 - y / view.scaleY,
      width: width / view.scaleX,
      height: height / view.scaleY,
    };
  }

  onMiniShopStartMove(): void {
    this.letMiniShopScroll(false);
  }

  onMiniShopMoved(touch: TouchEvent): void {
    touch.stopPropagation();
    const { panel } = this;
    if (panel) this.moveControlPanel({ x: panel.x + touch.delta.x, y: panel.y + touch.delta.y });
  }

  onMiniShopEndMove(): void {
    this.letMiniShopScroll(true);
    const { panel } = this;
    const face = this.miniShop?.active ? this.miniShop : this.controls;
    if (!panel || !face) return;
    const { x, y } = panel;
    const { isInside, correction } = this.isPanelInScreenBoundaries({ x, y, ...face.size });
    this.userPanelPosition = { x: x + correction.x, y: y + correction.y };
    if (!isInside) this.moveControlPanel(this.userPanelPosition, true);
  }

  protected cancelPanelMove(): void {
    const move = this.delayedMove;
    if (!move) return;
    this.delayedMove = null;
    if (this.panel) stopAction(this.panel, 'moving');
    move.onEnd?.();
  }

  private besideItem(item: baseItemMetaComponent): Point {
    const { node, viewComponent, standingScale } = item;
    const place = viewComponent?.roomControlsPosition?.boundingBox();
    const controls = this.controls?.size ?? { width: 0, height: 0 };
    const imageHeight = viewComponent?.roomImage?.boundingBox().height ?? node.height;
    const shift = place
      ? { x: place.x * Math.abs(standingScale.x), y: place.y * standingScale.y }
      : { x: 0, y: (-imageHeight * standingScale.y) / 2 - controls.height / 2 };
    const { x, y } = this.toPanel(node, shift);
    const { correction } = this.isPanelInScreenBoundaries({ x, y, ...controls });
    return { x: x + correction.x, y: y + correction.y };
  }

  /** From the room's units to those that the panel moves in. */
  private toPanel(node: Node, { x, y }: Point): Point {
    const point = { x: node.x + x, y: node.y + y };
    const world = node.parent?.toWorld(point) ?? point;
    return this.panel?.parent?.toLocal(world) ?? world;
  }

  private letMiniShopScroll(isOn: boolean): void {
    const scroll = this.miniShop?.getComponentInChildren(ScrollView);
    if (scroll) scroll.enabled = isOn;
  }
}

/** What lies on the floor would be hidden by a panel above it. */
function isLow(item: baseItemMetaComponent): boolean {
  const { layer = -1, group = -1 } = item.config ?? {};
  const isOnFloor = config.meta.bottomItemLayers.includes(layer) || group === itemGroups.umbrella;
  return item.hasFeatures([itemFeatures.bottomItem]) && isOnFloor;
}

function pushIn(start: number, length: number, from: number, room: number): number {
  if (start < from) return from - start + MARGIN;
  if (start + length > from + room) return from + room - (start + length) - MARGIN;
  return 0;
}
