import {
  type Action,
  Component,
  component,
  ease,
  fadeTo,
  forever,
  delay as pause,
  run,
  scaleTo,
  sequence,
  stopAction,
} from '@quorvane/stage';
import { restingScale } from './boardPlaces';

/** The loops that a prefab or another component can choose from. */
export enum ForeverActions {
  bounce = 1,
  blink = 2,
  autogeneratorBlink = 3,
  fuelIconBlink = 4,
  resourceBounce = 5,
}

const OPAQUE = 255;
/** Tags by which the running loops are stopped. */
const [BOUNCE, BLINK, RESOURCE_BOUNCE] = [18, 19, 20];

/** The least opacity of each blink. */
const BLINK_OPACITIES: Partial<Record<ForeverActions, number>> = {
  [ForeverActions.blink]: 160,
  [ForeverActions.autogeneratorBlink]: 60,
  [ForeverActions.fuelIconBlink]: 0,
};

function tagOf(kind: ForeverActions): number {
  if (kind in BLINK_OPACITIES) return BLINK;
  return kind === ForeverActions.bounce ? BOUNCE : RESOURCE_BOUNCE;
}

/** What a loop repeats. `baseScale` is the node's scale at rest. */
function loop(kind: ForeverActions, seconds: number, baseScale: number): Action {
  const half = seconds / 2;
  const faintest = BLINK_OPACITIES[kind];
  if (faintest !== undefined) {
    return sequence(ease(fadeTo(half, OPAQUE), 'sineOut'), ease(fadeTo(half, faintest), 'sineIn'));
  }
  if (kind === ForeverActions.bounce) {
    return sequence(
      ease(scaleTo(half, 1.04 * baseScale), 'sineOut'),
      ease(scaleTo(half, 0.97 * baseScale), 'sineIn'),
    );
  }
  // `resourceBounce` pauses between its bounces.
  return sequence(scaleTo(half, 1.08 * baseScale), scaleTo(half, baseScale), pause(seconds));
}

/** Makes its node pulse or blink continuously. */
@component('ForeverActionComponent')
export class ForeverActionComponent extends Component {
  anims: ForeverActions[] = [];
  #isRunning = false;
  #restingScale = 1;

  get actionLaunched(): boolean {
    return this.#isRunning;
  }

  /** `seconds` is the length of one bounce or blink. Does nothing while a loop runs or the node is off. */
  runLoopAnim(seconds: number): void {
    if (this.#isRunning || !this.node.active) return;
    this.#isRunning = true;
    this.#restingScale = restingScale(this.node);
    for (const kind of this.anims)
      run(this.node, forever(loop(kind, seconds, this.#restingScale)), tagOf(kind));
  }

  /** Stops the loop and restores the node. */
  stopLoopAnim(): void {
    if (!this.#isRunning) return;
    this.#isRunning = false;
    if (!this.node.isValid) return;
    for (const kind of this.anims) {
      stopAction(this.node, tagOf(kind));
      if (kind in BLINK_OPACITIES) this.node.opacity = OPAQUE;
      else this.node.scale = this.#restingScale;
    }
  }
}
