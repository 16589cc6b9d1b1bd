import { EmitChargeBarViewComponent } from '../marks/EmitChargeBarViewComponent';
import { TouchedMarkAnimationBuilder } from './TouchedMarkAnimationBuilder';
import type { TouchAnswerOptions } from './touchedItem';

/** A generator says how much it holds. */
export class EntityChargeBarAnimationBuilder extends TouchedMarkAnimationBuilder {
  constructor(options: TouchAnswerOptions) {
    super(options, 'emitChargeBar', EmitChargeBarViewComponent);
  }
}
