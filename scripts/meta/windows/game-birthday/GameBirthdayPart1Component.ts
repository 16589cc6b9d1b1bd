import { Component, component, type Skeleton } from '@quorvane/stage';
import { FadeInAnimation } from '#scripts/animations/simpleMotions';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { untilPlayed } from './untilPlayed';

/** A letter that arrives closed. */
@component('GameBirthdayPart1Component', { menu: 'Windows/GameBirthday/GameBirthdayPart1Component' })
export class GameBirthdayPart1Component extends Component {
  _letterSpine: Skeleton | null = null;
  _letterContent: LocalisedLabel | null = null;

  override onLoad(): void {
    for (const part of [this._letterSpine, this._letterContent]) if (part) part.node.opacity = 0;
  }

  /** Sets the letter's text. */
  setFormatData(...text: Parameters<LocalisedLabel['setString']>): void {
    this._letterContent?.setString(...text);
  }

  async setStateShow(): Promise<void> {
    const targetNode = this._letterSpine?.node;
    await Promise.all([
      new FadeInAnimation({ targetNode, duration: 0.2 }).run(),
      untilPlayed(this._letterSpine, 'start', 'idleClose'),
    ]);
  }

  async setStateOpen(): Promise<void> {
    await untilPlayed(this._letterSpine, 'open', 'idleOpen');
    await new FadeInAnimation({ targetNode: this._letterContent?.node, duration: 0.4 }).run();
  }
}
