import {
  type Color,
  Component,
  component,
  type Node,
  repeat,
  run,
  sequence,
  stopAllActions,
  tintTo,
  WHITE,
} from '@quorvane/stage';

export interface BacklightOptions {
  backlightColor?: Readonly<Color>;
  /** Seconds for each half of a blink. */
  backlightSpeed?: number;
  backlightTimes?: number;
}

/** Lets `target` blink in a colour, to draw the eye. Not used yet. */
@component('backlightMetaComponent', { menu: 'Ruzid/Common/BacklightComponent' })
export class backlightMetaComponent extends Component {
  target: Node | null = null;
  backlightColor: Readonly<Color> = WHITE;
  backlightSpeed = 1;
  backlightTimes = 1;

  override onLoad(): void {
    this.node.on('backlight', this.animateBacklight, this);
  }

  animateBacklight(options: BacklightOptions = {}): void {
    const { target } = this;
    if (!target?.isValid) return;
    const color = options.backlightColor || this.backlightColor;
    const seconds = options.backlightSpeed || this.backlightSpeed;
    const times = options.backlightTimes || this.backlightTimes;
    stopAllActions(target);
    void run(target, repeat(sequence(tintTo(seconds, color), tintTo(seconds, WHITE)), times));
  }
}
