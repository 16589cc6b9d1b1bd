import {
  component,
  fadeTo,
  forever,
  globalEvents,
  type Node,
  run,
  type Skeleton,
  sequence,
  tween,
} from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';
import { playOnce } from '#scripts/legacy/components/meta/items/taskAnimations/playOnce';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import { story } from '#scripts/legacy/components/meta/story';
import { play, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

const HALF_A_SECOND = 0.5;

/** Steps of the story, which this room counts in `getTutorial()`, like all early rooms. */
const [LAMP_STILL_HANGS, LAMP_IS_LOOSE, LAMP_FALLS] = [0, 1, 2];

/** A lamp is about to fall, and the player has to move Doravi out of the danger zone. */
@component('OfficeStudioSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/OfficeStudioSceneMetaComponent' })
export class OfficeStudioSceneMetaComponent extends RoomBehaviour {
  _dangerZone: Node | null = null;
  _lampItem: Node | null = null;
  private lamp: Skeleton | null = null;

  override onLoad(): void {
    this._lampItem?.once(
      baseItemMetaComponent.VIEW_LOADED,
      () => {
        this.lamp = skeletonUnder(this._lampItem);
        this.updateState();
      },
      this,
    );
  }

  /** Shows the lamp as the story has left it. */
  updateState(): void {
    const step = service('userStorage').getTutorial() ?? LAMP_STILL_HANGS;
    const isLoose = step === LAMP_IS_LOOSE || step === LAMP_FALLS;
    const animation = step === LAMP_STILL_HANGS ? 'idle' : isLoose ? 'beforeFall' : 'fallen';
    this.lamp?.setAnimation(0, animation, true);
  }

  breakLamp(): void {
    play(this.lamp, 'break', 'beforeFall');
    this.playSoundLater('lampBeforeFall', HALF_A_SECOND);
  }

  /** May be called again: the old listener is removed before the new one is added. */
  startScene(): void {
    this.showZone();
    globalEvents.off(RoomEvents.ITEM_MOVED, this.checkMove, this);
    globalEvents.on(RoomEvents.ITEM_MOVED, this.checkMove, this);
  }

  endScene(onDone?: () => void): void {
    const zone = this._dangerZone;
    if (zone)
      tween(zone).to(HALF_A_SECOND, { opacity: 0 }, { easing: 'backOut' }).set({ active: false }).start();
    const fallen = (): void => {
      play(this.lamp, 'fallen');
      onDone?.();
    };
    if (this.lamp) playOnce(this.lamp, 'fall', fallen);
    else fallen();
    this.playSoundLater('lampFall', 1);
  }

  private showZone(): void {
    const zone = this._dangerZone;
    if (!zone) return;
    zone.active = true;
    zone.opacity = 0;
    tween(zone).to(HALF_A_SECOND, { opacity: 255 }, { easing: 'backIn' }).start();
    const light = zone.child('blinkingNode');
    const blink = sequence(fadeTo(HALF_A_SECOND, 100), fadeTo(HALF_A_SECOND, 255));
    if (light) void run(light, forever(blink));
  }

  private checkMove(item: baseItemMetaComponent): void {
    const zone = this._dangerZone;
    const feet = item.viewComponent?.roomImageRect;
    if (!zone?.parent || !feet || item.data?.uid !== 'Character_Doravi') return;
    const { x, y } = zone.parent.toLocal(feet.toWorld({ x: 0, y: 0 }));
    const box = zone.boundingBox();
    if (x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height) return;
    globalEvents.off(RoomEvents.ITEM_MOVED, this.checkMove, this);
    globalEvents.emit('showDialogPointer', { state: false });
    service('userStorage').setTutorial(LAMP_FALLS);
    story()?.checkTutorial();
  }
}
