import { UnlockByEntityViewComponent } from '../locks/UnlockByEntityViewComponent';
import { TouchedMarkAnimationBuilder } from './TouchedMarkAnimationBuilder';
import type { TouchAnswerOptions } from './touchedItem';

/** A closed item says what it waits for. */
export class UnlockByEntityAnimationBuilder extends TouchedMarkAnimationBuilder {
  constructor(options: TouchAnswerOptions) {
    super(options, 'lockByEntity', UnlockByEntityViewComponent);
  }
}
