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
    this.updateOnFirstMusic();
  }

  startCatToys(): void {
    const toy = skeletonOfScene(TOY);
    if (!toy || toy.animation === PLAY) return;
    const chase = (cat: characterItemMetaComponent): void =>
      cat.animateCustom('catPlayingIdle', true, undefined, false, { forceAnimation: true });
    globalEvents.emit('roomCharacters:getCharacter', config.meta.items.Character_Cat, chase);
    toy.setAnimation(0, PLAY, true);
  }

  /** Lets the toy finish the current run of its animation. */
  stopCatToys(): void {
    const toy = skeletonOfScene(TOY);
    if (toy?.animation === PLAY) toy.setAnimation(0, PLAY, false);
  }

  override _updateState(): void {
    // Steps 12 and 17 of the story start the toys, and step 13 stops them.
    if ((this.step >= 13 && this.step < 14) || this.step >= 18) this.startCatToys();
  }
}
