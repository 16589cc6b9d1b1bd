import {
  type Action,
  Component,
  call,
  component,
  ease,
  globalEvents,
  moveTo,
  type Node,
  parallel,
  progress,
  run,
  sequence,
  stopAction,
  type Vec2,
} from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

const MOVE = 'truckMove';
/** Share of a drive's time that it takes to brake, or to gather speed. */
const ACCELERATION_SHARE = 0.33;

type Done = () => void;

/** The truck of the movers. It cruises at one speed, without a jerk when it brakes or sets off. */
@component('studioFrontYardTruckMetaComponent')
export class studioFrontYardTruckMetaComponent extends Component {
  wheelDiam = 225;
  /** Lit from the start of braking until it sets off. */
  stopSignals: Node | null = null;
  wheels: Node[] = [];

  moveToAnim(target: Vec2, duration: number, callback?: Done): void {
    const braking = ACCELERATION_SHARE * duration;
    const from = this.node.position;
    const offset = accelerationDistance(from, target, duration, braking);
    const brakingPoint = { x: target.x - offset.x, y: target.y - offset.y };
    this.drive(duration, callback, [
      moveTo(duration - braking, brakingPoint),
      call(() => this.setSignals(true)),
      ease(moveTo(braking, target), 'quadOut'),
    ]);
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'truck');
  }

  leaveAnim(target: Vec2, duration: number, callback?: Done): void {
    const speedingUp = ACCELERATION_SHARE * duration;
    const from = this.node.position;
    const offset = accelerationDistance(from, target, duration, speedingUp);
    this.setSignals(false);
    this.drive(duration, callback, [
      ease(moveTo(speedingUp, { x: from.x + offset.x, y: from.y + offset.y }), 'quadIn'),
      moveTo(duration - speedingUp, target),
    ]);
  }

  /** The wheels roll as far as the truck moves. */
  rotateWheelsAction(duration: number): Action {
    let before = this.node.position;
    return progress(duration, () => {
      const { x, y } = this.node.position;
      const distance = Math.hypot(x - before.x, y - before.y);
      const angle = (-Math.sign(x - before.x) * distance) / (this.wheelDiam / 2);
      for (const wheel of this.wheels) wheel.angle += (angle * 180) / Math.PI;
      before = { x, y };
    });
  }

  private drive(duration: number, callback: Done | undefined, steps: readonly Action[]): void {
    stopAction(this.node, MOVE);
    const end = call(() => callback?.());
    void run(this.node, parallel(sequence(...steps, end), this.rotateWheelsAction(duration)), MOVE);
  }

  private setSignals(isOn: boolean): void {
    if (this.stopSignals) this.stopSignals.active = isOn;
  }
}

/** Returns how far the truck gets in the part of the drive in which its speed changes evenly. */
function accelerationDistance(from: Vec2, to: Vec2, duration: number, changeDuration: number): Vec2 {
  const share = (0.5 * changeDuration) / (duration - 0.5 * changeDuration);
  return { x: (to.x - from.x) * share, y: (to.y - from.y) * share };
}
