import {
  Component,
  director,
  globalEvents,
  globals,
  type Node,
  Skeleton,
  Sprite,
  tween,
} from '@quorvane/stage';
import { ActionEvents } from '#scripts/common/ActionEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import type { EffectName } from '#scripts/configs/general/sounds';
import { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';
import { playOnce } from '#scripts/legacy/components/meta/items/taskAnimations/playOnce';

/** Animates the special things of one room for its story, and restores them from the saved progress. */
export abstract class RoomBehaviour extends Component {
  /** Brings the room in line with the saved progress. */
  _updateState(): void {}

  /** The step of the room's story that comes next. Steps that were added later have a fraction. */
  protected get nextStep(): number {
    return globals.currentRoom?.roomTutorialStep ?? 0;
  }

  /** Whether this step comes next, or one that was added between it and the following one. */
  protected isNextStep(step: number): boolean {
    return Math.floor(this.nextStep) === step;
  }

  protected isTaskDone(id: number): boolean {
    return globals.currentRoom?.tasks?.[id]?.completed === true;
  }

  protected updateOnRoomChange(): void {
    globalEvents.on(RoomSceneEvents.STATE_UPDATED, () => this._updateState(), this);
  }
  /** The scene starts its music once all of its nodes have loaded, unless the same music already plays. */
  protected updateOnceLoaded(): void {
    globalEvents.once(ActionEvents.MUSIC_CHANGED, () => this._updateState(), this);
  }
  /** An item's moving parts exist only once its pictures have loaded. */
  protected updateOnViewLoaded(item: Node | null | undefined): void {
    item?.once(baseItemMetaComponent.VIEW_LOADED, () => this._updateState(), this);
  }

  protected playSoundLater(sound: EffectName, seconds: number): void {
    this.scheduleOnce(() => globalEvents.emit(InterfaceEvents.PLAY_SOUND, sound), seconds);
  }
}

export const skeletonUnder = (node: Node | null | undefined): Skeleton | null =>
  node?.getComponentInChildren(Skeleton) ?? null;
export const spriteUnder = (node: Node | null | undefined): Sprite | null =>
  node?.getComponentInChildren(Sprite) ?? null;

export function skeletonOfScene(name: string): Skeleton | null {
  return director.scene?.getComponentsInChildren(Skeleton).find(({ node }) => node.name === name) ?? null;
}

/** Plays animations one after the other; the last one loops, unless its name is empty. */
export function play(skeleton: Skeleton | null, ...names: readonly string[]): void {
  if (!skeleton) return;
  const [name, ...rest] = names;
  skeleton.node.active = true;
  if (rest.length === 0) {
    skeleton.onComplete = null;
    if (name) skeleton.setAnimation(0, name, true);
  } else playOnce(skeleton, name, () => play(skeleton, ...rest));
}

/** Shows the node, and raises its opacity from `from` to 255. */
export function fadeIn(node: Node | null | undefined, seconds: number, from = 0): void {
  if (!node) return;
  node.active = true;
  node.opacity = from;
  tween(node).to(seconds, { opacity: 255 }).start();
}

export function fadeOut(node: Node | null | undefined, seconds: number, onGone?: () => void): void {
  if (!node) {
    onGone?.();
    return;
  }
  tween(node)
    .to(seconds, { opacity: 0 })
    .set({ active: false })
    .call(() => onGone?.())
    .start();
}

/** Shows or hides darkness, cold or whatever else covers the whole room. */
export function cover(mask: Node | null, isOn: boolean, seconds: number): void {
  if (!mask) return;
  if (isOn) mask.active = true;
  tween(mask)
    .to(seconds, { opacity: isOn ? 255 : 0 })
    .set({ active: isOn })
    .start();
}
