import { Component, component, globalEvents, type Node, type Vec2 } from '@quorvane/stage';
import { blockInput, finished } from '#scripts/common/ask';
import { SpeedUp } from '#scripts/common/SpeedUp';
import { pauseWith } from '#scripts/common/waits';
import { FrontYardEvents } from './FrontYardEvents';
import type { studioFrontYardTruckMetaComponent } from './studioFrontYardTruckMetaComponent';

/** Units per second. */
const SPEED = 700;
const STOP_SECONDS = 0.3;

const timeFor = (from: Vec2, to: Vec2): number => Math.hypot(to.x - from.x, to.y - from.y) / SPEED;

/** Shows the movers bringing the boxes. */
@component('studioFrontYardTruckControllerMetaComponent', {
  menu: 'Ruzid/Main/Rooms/StudioFrontYardTruckControllerComponent',
})
export class studioFrontYardTruckControllerMetaComponent extends Component {
  truck: studioFrontYardTruckMetaComponent | null = null;
  stopPoint: Node | null = null;
  offScreenPoint: Node | null = null;
  #isDriving = false;
  readonly #speedUp = new SpeedUp();

  override onLoad(): void {
    globalEvents.on(FrontYardEvents.ANIMATE_TRUCK, this.animateTruck, this);
  }

  override onDestroy(): void {
    this.#speedUp.end();
    if (this.#isDriving) blockInput(false);
  }

  async animateTruck(callback?: () => void): Promise<void> {
    const { truck, stopPoint, offScreenPoint } = this;
    if (truck && stopPoint && offScreenPoint) {
      this.#isDriving = true;
      blockInput(true);
      this.#speedUp.begin(this.node);
      const { node } = truck;
      node.active = true;
      const start = node.position;
      const [stop, end] = [stopPoint.position, offScreenPoint.position];
      await finished((done) => truck.moveToAnim(stop, timeFor(start, stop), done));
      await pauseWith(this, STOP_SECONDS);
      await finished((done) => truck.leaveAnim(end, timeFor(stop, end), done));
      node.position = start;
      node.active = false;
      this.#isDriving = false;
      this.#speedUp.end();
      blockInput(false);
    }
    callback?.();
  }
}
