import {
  ease,
  fadeTo,
  forever,
  globalEvents,
  globals,
  moveBy,
  parallel,
  run,
  scaleTo,
  sequence,
  stopAction,
  type Vec2,
} from '@quorvane/stage';
import { ask, blockInput } from '#scripts/common/ask';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config } from '#scripts/configs/config';
import { metaHelper } from '../../services/metaHelper';
import type { BacklightOptions } from '../common/backlightMetaComponent';
import { RoomEvents } from '../RoomEvents';
import { PlacedItem } from './PlacedItem';

type Done = () => void;

export interface ParticleOptions {
  scaleX?: number;
  scaleY?: number;
  /** Where the effect plays, from the item's position and in the item's own units. */
  at?: Vec2;
  onEnd?: Done;
}

export interface SpawnOptions {
  skipParticle?: boolean;
  onEnd?: Done;
}

/** Seconds in which an item on trial fades out, or in again. */
const PULSE = 0.65;
/** Height from which a newly chosen item falls. */
const DROP = 60;
/** How far above their position the middle of the stars is, on the screen. */
const STARS_RISE = 85;
/** Phones don't show what is higher above the middle of a room. */
const MAX_STARS_HEIGHT = 400;
/** How much larger the stars for a new covering are. */
const WIDE_STARS_SCALE = 1.7;

const { ceilingCovering, facadeCovering, floorCovering, wallCovering } = config.meta.itemGroups;
/** Groups of items that cover a whole surface. They don't pulse while they are on trial: nothing lies behind them. */
const COVERINGS: readonly unknown[] = [ceilingCovering, facadeCovering, floorCovering, wallCovering];

/** The animations with which an item appears, disappears and shows what happens to it. */
export abstract class AnimatedItem extends PlacedItem {
  /** Whether the item looks as if it may not stand here. */
  outOfAreaState = false;
  /** True while the item still grows or fades into the room. */
  isAppearing = false;

  animateApply(callback?: Done): void {
    this.animateOpacity(false);
    this.animateParticle({ ...this.whereSeen(), onEnd: callback });
  }

  animateRemove(callback?: Done): void {
    stopAction(this.node, 'changeOpacity');
    const leave = this.isStationary() ? fadeTo(0.5, 0) : scaleTo(0.5, 0);
    this.perform(ease(leave, 'backIn'), undefined, callback);
  }

  animateSpawn({ skipParticle, onEnd }: SpawnOptions = {}): void {
    this.isAppearing = true;
    const arrived = (): void => {
      this.isAppearing = false;
      if (!skipParticle) this.animateParticle();
      onEnd?.();
    };
    if (this.isStationary()) this.animateFadeIn({ onEnd: arrived });
    else this.animateScaleIn({ onEnd: arrived });
  }

  animateScaleIn({ onEnd }: { onEnd?: Done } = {}): void {
    const { node } = this;
    const { scaleX, scaleY } = node;
    node.opacity = 0;
    node.setScale(0, 0);
    this.showWithView();
    const grow = ease(scaleTo(0.5, scaleX, scaleY), 'backOut');
    this.perform(parallel(fadeTo(0.1, 255), grow), undefined, onEnd);
  }

  animateFadeIn({ onEnd }: { onEnd?: Done } = {}): void {
    this.node.opacity = 0;
    this.showWithView();
    this.perform(ease(fadeTo(0.4, 255), 'backInOut'), undefined, onEnd);
  }

  /**
   * Plays the sound and the effect of furniture that finds its place. Calls `onEnd` at once: nobody waits for
   * the particles.
   */
  animateParticle({ scaleX, scaleY, at = { x: 0, y: 0 }, onEnd }: ParticleOptions = {}): void {
    const { node } = this;
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'placeFurniture');
    globalEvents.emit(RoomEvents.PLAY_PARTICLE, {
      name: 'furnitureSpawn',
      pos: onScreen({ x: node.x + at.x * node.scaleX, y: node.y + at.y * node.scaleY }),
      type: 'play',
      zIndex: 1,
      scaleX: scaleX ?? node.scaleX,
      scaleY: scaleY ?? node.scaleY,
    });
    onEnd?.();
  }

  /** A pulse shows that the item isn't bought yet. */
  animateOpacity(pulse = false): void {
    const { node } = this;
    stopAction(node, 'changeOpacity');
    // A covering may still fade in while the old one fades out. A second fade would slow it and leave a gap.
    if (this.isCovering()) return;
    const full = ease(fadeTo(PULSE, 255), 'sineIn');
    if (pulse) void run(node, forever(sequence(ease(fadeTo(PULSE, 135), 'sineIn'), full)), 'changeOpacity');
    else void run(node, full);
  }

  private isCovering(): boolean {
    return COVERINGS.includes(this.config?.group);
  }

  /**
   * Puts the stars around what is seen of the item: its position is elsewhere if it covers a wall or belongs
   * to a van.
   */
  private whereSeen(): ParticleOptions {
    const { node, ownBoundaries: box } = this;
    const outline = this.viewComponent?.roomOutline;
    const isCovering = this.isCovering();
    if (!outline && !isCovering) return {};
    const factor = isCovering ? WIDE_STARS_SCALE : 1;
    const middle = outline?.position ?? { x: 0, y: (box.y + box.height / 2) / node.scaleY };
    const rise = (STARS_RISE * factor) / (globals.roomScale ?? 1);
    return {
      scaleX: node.scaleX * factor,
      scaleY: node.scaleY * factor,
      at: { x: middle.x, y: Math.min(middle.y, MAX_STARS_HEIGHT) - rise },
    };
  }

  /** Makes the item fall into place, where stars burst. Its position is the final one already. */
  animateDrop(): void {
    const roomView = this.viewComponent?.room;
    if (!roomView) return;
    roomView.y += DROP;
    void run(roomView, ease(moveBy(0.25, { x: 0, y: -DROP }), 'sineIn')).then(() => this.showLanding());
  }

  /** Plays the effect of new furniture, at the scale at which the room is shown. */
  private showLanding(): void {
    if (!this.isValid) return;
    const { node, viewComponent } = this;
    const { roomScale = 1 } = globals;
    this.animateParticle({
      scaleX: node.scaleX * roomScale,
      scaleY: node.scaleY * roomScale,
      at: { x: 0, y: viewComponent?.roomSortPoint?.y ?? 0 },
    });
  }

  showShadow(show = false): void {
    const shadow = this.viewComponent?.isValid ? this.viewComponent.roomImageShadow : null;
    if (!shadow?.isValid) return;
    stopAction(shadow, 'showShadow');
    void run(shadow, ease(show ? fadeTo(0.2, 255) : fadeTo(0.1, 0), 'sineIn'), 'showShadow');
  }

  /** Makes a dragged item half transparent where it may not stand. */
  showOutOfArea(outOfArea = false): void {
    if (outOfArea === this.outOfAreaState) return;
    this.outOfAreaState = outOfArea;
    stopAction(this.node, 'outOfArea');
    void run(this.node, ease(fadeTo(0.15, outOfArea ? 150 : 255), 'sineIn'), 'outOfArea');
  }

  /** Not called yet. */
  animateBacklight(options: BacklightOptions = {}): void {
    const light = this.backlightMetaComponent as {
      animateBacklight?(options: BacklightOptions): void;
    } | null;
    const color = { r: 200, g: 200, b: 200 };
    light?.animateBacklight?.({ backlightSpeed: 0.1, backlightTimes: 1, backlightColor: color, ...options });
  }

  /** The money of a sold item flies to its counter. The game doesn't let players sell anything yet. */
  async flyMoney(callback?: Done): Promise<void> {
    const { money } = config.general.resources;
    const items = [metaHelper.getInterfaceItemName(Number(money))];
    blockInput(true);
    await ask(InterfaceEvents.SHOW, (onEnd) => [{ items, silent: true, onEnd }]);
    // With null instead of a node, the point is in world coordinates.
    const target = await new Promise<Vec2 | undefined>((found) => {
      metaHelper.getResourceEndPoint(Number(money), null, found);
    });
    if (target && this.node.isValid) {
      globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'furnitureSold');
      const pos = this.node.toWorld({ x: 0, y: 0 });
      // `isInstant` and `speed` belong to the event, though the effect ignores them.
      const trail = { name: 'trailParticle', subType: 'money' as const, isWorldPos: true, isInstant: true };
      await ask(RoomEvents.PLAY_PARTICLE, (onEnd) => [
        { ...trail, pos, target, scale: 1.5, speed: 3, onEnd },
      ]);
      blockInput(false);
      if (!globals[GameFlags.CONTROL_PANEL_SHOWING] && !globals.controlPanelOpen)
        globalEvents.emit(InterfaceEvents.SHOW, { showPreviousItems: true, silent: true });
    } else blockInput(false);
    callback?.();
  }

  /** Characters override these: they float while they are dragged. */
  animateFloat(): void {}
  animatePutDown(): void {}

  /** An item whose pictures aren't there yet stays hidden. */
  protected showWithView(): void {
    this.node.active = this.viewComponent?.room?.active === true;
  }
}

/** Converts an item's position in the room to the one at which an effect over the room is drawn. */
export function onScreen({ x, y }: { x: number; y: number }): { x: number; y: number } {
  const { roomScale: scale = 1, roomOffset: offset = { x: 0, y: 0 } } = globals;
  return { x: x * scale + offset.x, y: y * scale + offset.y };
}
