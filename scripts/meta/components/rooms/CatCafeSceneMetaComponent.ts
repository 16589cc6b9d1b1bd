import { component, globalEvents } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { characterItemMetaComponent } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { RoomBehaviour, skeletonOfScene } from './RoomBehaviour';

const TOY = 'toySpine';
const PLAY = 'playStart';

@component('CatCafeSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/CatCafeSceneMetaComponent' })
export class CatCafeSceneMetaComponent extends RoomBehaviour {
  override onLoad(): void {
    this.updateOnRoomChange();
    this.updateOnceLoaded();
  }

  startCatToys(): void {
    const toy = skeletonOfScene(TOY);
    if (!toy || (toy.animation === PLAY && toy.loop)) return;
    const chase = (cat: characterItemMetaComponent): void =>
      cat.animateCustom('catPlayingIdle', true, undefined, false, { forceAnimation: true });
    globalEvents.emit('roomCharacters:getCharacter', config.meta.items.Character_Cat, chase);
    toy.setAnimation(0, PLAY, true);
  }

  /** Plays the toy's animation once more from its start, and leaves it on the last frame. */
  stopCatToys(): void {
    const toy = skeletonOfScene(TOY);
    if (toy?.animation === PLAY) toy.setAnimation(0, PLAY, false);
  }

  override _updateState(): void {
    // The toys run between steps 12 and 13 of the story, and again after step 17.
    const isTime = this.isNextStep(13) || this.nextStep >= 18;
    // Step 13 has just stopped them when the room is updated during its scene.
    if (isTime && skeletonOfScene(TOY)?.animation !== PLAY) this.startCatToys();
  }
}
