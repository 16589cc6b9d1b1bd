import {
  Component,
  component,
  delay,
  forever,
  type Node,
  run,
  runningAction,
  sequence,
  stopAllActions,
} from '@quorvane/stage';
import { service } from '#scripts/common/services';

const WIGGLE_TAG = 818;
/** Seconds between two wiggles. */
const PAUSE = 1.2;

/** A sign that something waits for the player. It wiggles while it is visible. */
@component('BaseAttentionIndicator', { menu: 'Ruzid/Common/Components/Indicators/BaseAttentionIndicator' })
export class BaseAttentionIndicator extends Component {
  _indicator: Node | null = null;

  showIndicator(on: boolean): void {
    const sign = this._indicator;
    if (!sign) return;
    if (on) {
      const wiggle =
        !runningAction(sign, WIGGLE_TAG) &&
        service('metaHelper').wiggleIcon(sign, { duration: 1, deltaAngle: 12, dontRun: true });
      if (wiggle) void run(sign, forever(sequence(wiggle, delay(PAUSE))), WIGGLE_TAG);
      sign.active = true;
    } else if (sign.active) {
      stopAllActions(sign);
      sign.active = false;
      sign.scale = 1;
      sign.angle = 0;
    }
  }
}
