import { component, type Node, Skeleton } from '@quorvane/stage';
import { playOnce } from '#scripts/legacy/components/meta/items/taskAnimations/playOnce';
import { fadeOut, play, RoomBehaviour } from './RoomBehaviour';

const FOAM = 'foamSpine';

@component('CastleBathroomSceneMetaComponent', {
  menu: 'Ruzid/Common/Rooms/CastleBathroomSceneMetaComponent',
})
export class CastleBathroomSceneMetaComponent extends RoomBehaviour {
  /** Holds the foam and the bathers, each with a skeleton. */
  _bathWaterNode: Node | null = null;

  override onLoad(): void {
    this._updateState();
    // Only matters if the water is a piece of furniture, whose pictures load later than the room. The room's
    // present water isn't one.
    this.updateOnViewLoaded(this._bathWaterNode);
  }

  startBathing(): void {
    for (const skeleton of this.water) {
      if (skeleton.node.name === FOAM) play(skeleton, 'start', 'idle');
      else play(skeleton, 'bathingStart', 'bathingIdle');
    }
  }

  stopBathing(): void {
    for (const skeleton of this.water) {
      // The foam has no animation for the end: it bubbles up once more and stays.
      if (skeleton.node.name === FOAM) play(skeleton, 'start', 'idle');
      else playOnce(skeleton, 'bathingEnd', () => fadeOut(skeleton.node, 0.5));
    }
  }

  override _updateState(): void {
    // Step 14 of the story starts the bath, and step 16 ends it. On a new visit there is no foam.
    if (this.nextStep < 15 || this.nextStep >= 17) return;
    for (const skeleton of this.water) if (skeleton.node.name !== FOAM) play(skeleton, 'bathingIdle');
  }

  private get water(): Skeleton[] {
    return this._bathWaterNode?.getComponentsInChildren(Skeleton) ?? [];
  }
}
