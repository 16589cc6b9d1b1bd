import { UnlockByFuelBarViewComponent } from '../locks/UnlockByFuelBarViewComponent';
import { TouchedMarkAnimationBuilder } from './TouchedMarkAnimationBuilder';
import type { TouchAnswerOptions } from './touchedItem';

/** A closed item says how much of its fuel it has. */
export class UnlockByFuelAnimationBuilder extends TouchedMarkAnimationBuilder {
  constructor(options: TouchAnswerOptions) {
    super(options, 'lockByFuel', UnlockByFuelBarViewComponent);
  }
}
