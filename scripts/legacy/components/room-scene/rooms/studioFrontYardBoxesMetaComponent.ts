import { Component, component, globalEvents, globals, type Node, tween } from '@quorvane/stage';
import { userStorage } from '../../saved-data/userStorage';
import { FrontYardEvents } from './FrontYardEvents';

/** The movers' boxes stand in the yard until the first task is done. */
@component('studioFrontYardBoxesMetaComponent', { menu: 'Ruzid/Main/Items/StudioFrontYardBoxesComponent' })
export class studioFrontYardBoxesMetaComponent extends Component {
  boxesOutside: Node | null = null;

  override onLoad(): void {
    // The story of the game begins with step -10, in which the truck brings the boxes.
    const step = userStorage.getTutorial() ?? Number.NEGATIVE_INFINITY;
    const firstTask = globals.currentRoom?.tasks?.[1];
    this.show(step > -10 && firstTask !== undefined && !firstTask.completed);
    globalEvents.on(FrontYardEvents.SHOW_BOXES, this.deliver, this);
  }

  show(isShown?: boolean, callback?: () => void): void {
    if (this.boxesOutside) this.boxesOutside.active = isShown === true;
    callback?.();
  }

  private deliver(isShown?: boolean, callback?: () => void): void {
    this.show(isShown, callback);
    const { boxesOutside } = this;
    if (!isShown || !boxesOutside) return;
    const grown = { scaleX: boxesOutside.scaleX, scaleY: boxesOutside.scaleY };
    tween(boxesOutside).set({ scaleX: 0, scaleY: 0 }).to(0.3, grown, { easing: 'backOut' }).start();
  }
}
