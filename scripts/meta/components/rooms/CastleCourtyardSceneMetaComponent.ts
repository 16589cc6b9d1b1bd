import { component, type Node } from '@quorvane/stage';
import { playOnce } from '#scripts/legacy/components/meta/items/taskAnimations/playOnce';
import { play, RoomBehaviour, skeletonUnder, spriteUnder } from './RoomBehaviour';

/** Ringing the old bell, which breaks. */
const BELL_TASK = 3;

@component('CastleCourtyardSceneMetaComponent', {
  menu: 'Ruzid/Common/Rooms/CastleCourtyardSceneMetaComponent',
})
export class CastleCourtyardSceneMetaComponent extends RoomBehaviour {
  _oldBellNode: Node | null = null;
  _newBellNode: Node | null = null;

  override start(): void {
    this._updateState();
  }

  breakTheBell(): void {
    if (showMoving(this._oldBellNode, 'oldBroke', 'oldIdle')) this.playSoundLater('bellBreak', 0.5);
  }

  ringTheBell(): void {
    const bell = skeletonUnder(this._newBellNode);
    const sprite = spriteUnder(this._newBellNode);
    if (!bell || !sprite) return;
    bell.node.active = true;
    sprite.node.active = false;
    playOnce(bell, 'new', () => {
      bell.node.active = false;
      sprite.node.active = true;
    });
    this.playSoundLater('bellRing', 0.5);
  }

  override _updateState(): void {
    if (this.isTaskDone(BELL_TASK)) showMoving(this._oldBellNode, 'oldIdle');
  }
}

/** Replaces a thing's still picture with its animation. Returns false if it lacks one of them. */
export function showMoving(thing: Node | null, ...animations: string[]): boolean {
  const skeleton = skeletonUnder(thing);
  const still = spriteUnder(thing);
  if (!skeleton || !still) return false;
  still.node.active = false;
  play(skeleton, ...animations);
  return true;
}
