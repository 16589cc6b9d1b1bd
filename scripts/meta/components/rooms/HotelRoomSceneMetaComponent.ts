import { component, type Node, tween } from '@quorvane/stage';
import { playOnce } from '#scripts/legacy/components/meta/items/taskAnimations/playOnce';
import { fadeIn, fadeOut, play, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

/** Once the trash is out, the old bath overflows until the player stops the water. */
const [TRASH_TASK, WATER_TASK] = [1, 2];
const SUITCASE_RACK_TASK = 21;

@component('HotelRoomSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/HotelRoomSceneMetaComponent' })
export class HotelRoomSceneMetaComponent extends RoomBehaviour {
  _suitcaseNode: Node | null = null;
  _giftNode: Node | null = null;
  _bathNode: Node | null = null;

  override onLoad(): void {
    this._updateState();
    this.updateOnRoomChange();
  }

  showSuitcase(): void {
    fadeIn(this._suitcaseNode, 0.5);
  }
  showGift(): void {
    fadeIn(this._giftNode, 0.5);
  }

  startGiftScene(): void {
    const gift = this._giftNode;
    if (!gift) return;
    gift.active = true;
    const skeleton = skeletonUnder(gift);
    if (!skeleton) return;
    playOnce(skeleton, 'play', () => {
      skeleton.setAnimation(0, 'idle', true);
      tween(gift).to(0.5, { opacity: 0 }).start();
    });
  }

  /** Doesn't wait for the animation, and neither does `stopWater`. */
  async startWater(): Promise<void> {
    const water = skeletonUnder(this._bathNode);
    if (water && !water.node.active) play(water, 'start', 'idle');
  }

  async stopWater(): Promise<void> {
    const water = skeletonUnder(this._bathNode);
    if (water?.node.active) playOnce(water, 'end', () => fadeOut(water.node, 0.5));
  }

  override _updateState(): void {
    if (this.isTaskDone(TRASH_TASK) && !this.isTaskDone(WATER_TASK)) void this.startWater();
    // Step 10 of the story brings the suitcase, step 11 the gift, which step 12 opens.
    if (this._giftNode) this._giftNode.active = this.isNextStep(12);
    if (this._suitcaseNode)
      this._suitcaseNode.active = this.nextStep >= 11 && !this.isTaskDone(SUITCASE_RACK_TASK);
  }
}
