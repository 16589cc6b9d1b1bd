import {
  delay,
  ease,
  moveTo,
  type Node,
  type Rect,
  run,
  ScrollView,
  type Size,
  sequence,
  stopAction,
  type TouchEvent,
  type Vec2,
  view,
} from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import type { Point } from '../roomGlobals';
import { onScreen } from './AnimatedItem';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import type { itemControlMetaComponent } from './itemControlMetaComponent';

type Done = () => void;

const MARGIN = 30;

/** Where on the screen the control panel stands. */
export class ControlPanelPlace {
  /** Where the player has dragged the panel. */
  userPanelPosition: Point | false = false;
  private delayedMove: { onEnd?: Done } | null = null;

  constructor(private readonly control: itemControlMetaComponent) {}

  updateControlPanelPosition(animate = false, callback?: Done): void {
    this.moveControlPanel(this.getControlPanelPosition(), animate, callback);
  }

  getControlPanelPosition(): Point | false {
    // A move that is still to come would lead to an outdated place.
    this.cancelPanelMove();
    const item = this.control.selected;
    if (!item) return false;
    if (item.hasFeatures([itemFeatures.forceBottomMinishop])) return this.atEdge(item, false);
    if (item.hasFeatures([itemFeatures.forceTopMinishop])) return this.atEdge(item, true);
    if (this.userPanelPosition) return this.clampToScreen(this.userPanelPosition, this.face?.size);
    return this.control.miniShop?.active ? this.atEdge(item, !isLow(item)) : this.besideItem(item);
  }

  /**
   * Calls `callback` when the panel has arrived, or when something else has moved it first. With `animate` it
   * sets off after half a second.
   */
  moveControlPanel(position: Point | false, animate = false, callback?: Done): void {
    this.cancelPanelMove();
    const { panel } = this.control;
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

  /** Returns how far a panel of this position and size has to move to be fully visible. */
  isPanelInScreenBoundaries({ x, y, width, height }: Rect): { isInside: boolean; correction: Vec2 } {
    const { dummyPanel } = this.control;
    if (!dummyPanel) return { isInside: true, correction: { x: 0, y: 0 } };
    dummyPanel.setPosition(x, y);
    dummyPanel.setSize(width, height);
    const box = dummyPanel.worldBoundingBox();
    const screen = this.getViewportRect();
    const correction = {
      x: getCorrection(box.x, box.width, screen.x, screen.width),
      y: getCorrection(box.y, box.height, screen.y, screen.height),
    };
    return { isInside: correction.x === 0 && correction.y === 0, correction };
  }

  /** The visible part of the world, in its own units. */
  getViewportRect(): Rect {
    const { x, y, width, height } = view.viewport;
    return {
      x: -x / view.scaleX,
      y: -y / view.scaleY,
      width: width / view.scaleX,
      height: height / view.scaleY,
    };
  }

  onMiniShopStartMove(): void {
    this.letMiniShopScroll(false);
  }

  onMiniShopMoved(touch: TouchEvent): void {
    touch.stopPropagation();
    const { panel } = this.control;
    if (panel) this.moveControlPanel({ x: panel.x + touch.delta.x, y: panel.y + touch.delta.y });
  }

  onMiniShopEndMove(): void {
    this.letMiniShopScroll(true);
    const { panel } = this.control;
    if (!panel || !this.face) return;
    const { x, y } = panel;
    const place = this.clampToScreen({ x, y }, this.face.size);
    this.userPanelPosition = place;
    if (place.x !== x || place.y !== y) this.moveControlPanel(place, true);
  }

  /** Ends the current move and calls its callback. Also runs when the panel has arrived. */
  private cancelPanelMove(): void {
    const move = this.delayedMove;
    if (!move) return;
    this.delayedMove = null;
    if (this.control.panel) stopAction(this.control.panel, 'moving');
    move.onEnd?.();
  }

  /** Returns the place at the upper or lower edge; the other one if the mini shop would cover the item. */
  private atEdge(item: baseItemMetaComponent, isUpper: boolean): Point {
    const { miniShop, variants } = this.control;
    const end = this.getViewportRect().height / 2 - (miniShop?.height ?? 0) / 2 - MARGIN;
    const y = isUpper ? end : -end;
    const isCovered = miniShop?.active && !variants.shows(item, y) && variants.shows(item, -y);
    return { x: 0, y: isCovered ? -y : y };
  }

  private besideItem(item: baseItemMetaComponent): Point {
    const { node, viewComponent, standingScale } = item;
    const place = viewComponent?.roomControlsPosition?.boundingBox();
    const controls = this.control.controls?.size ?? { width: 0, height: 0 };
    const imageHeight = viewComponent?.roomImage?.boundingBox().height ?? node.height;
    // `scaleX` is negative for a mirrored item, but its controls stay on the same side.
    const shift = place
      ? { x: place.x * Math.abs(standingScale.x), y: place.y * standingScale.y }
      : { x: 0, y: (-imageHeight * standingScale.y) / 2 - controls.height / 2 };
    return this.clampToScreen(onScreen({ x: node.x + shift.x, y: node.y + shift.y }), controls);
  }

  private get face(): Node | null {
    const { miniShop, controls } = this.control;
    return miniShop?.active ? miniShop : controls;
  }

  /** Returns the nearest point at which a panel of this size is fully visible. */
  private clampToScreen({ x, y }: Point, size: Size = { width: 0, height: 0 }): Point {
    const { correction } = this.isPanelInScreenBoundaries({ x, y, ...size });
    return { x: x + correction.x, y: y + correction.y };
  }

  private letMiniShopScroll(isOn: boolean): void {
    const scroll = this.control.miniShop?.getComponentInChildren(ScrollView);
    if (scroll) scroll.enabled = isOn;
  }
}

/** Whether the variants for this item are shown at the bottom of the screen instead of at the top. */
function isLow(item: baseItemMetaComponent): boolean {
  const { layer = -1, group = -1 } = item.config ?? {};
  const isOnFloor = config.meta.bottomItemLayers.includes(layer) || group === itemGroups.umbrella;
  return item.hasFeatures([itemFeatures.bottomItem]) && isOnFloor;
}

function getCorrection(start: number, length: number, from: number, available: number): number {
  if (start < from) return from - start + MARGIN;
  if (start + length > from + available) return from + available - (start + length) - MARGIN;
  return 0;
}
