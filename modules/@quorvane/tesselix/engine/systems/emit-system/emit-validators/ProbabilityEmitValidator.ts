import type { Random } from '@quorvane/corebits';
import type { Entity } from '../../../entities/Entity';
import type { World } from '../../../entities/World';
import { SystemKeys } from '../../../keys';
import type { ValidationResult } from '../../../models/records';
import { EmitValidator } from './EmitValidator';
import { ProbabilityEmitComponent } from './ProbabilityEmitComponent';

/** Leaves an emission to chance. */
export class ProbabilityEmitValidator extends EmitValidator {
  static readonly VALIDATE_ERROR: symbol = SystemKeys.ProbabilityEmitValidator.VALIDATE_ERROR;
  static readonly MIN_RANDOM_INTEGER = 0;
  static readonly MAX_RANDOM_INTEGER = 100;

  private readonly _random: Random;

  constructor({ random }: { random: Random }) {
    super();
    this._random = random;
  }

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    const percent = entity.getEnabledComponent(ProbabilityEmitComponent.KEY)?.probabilities[trigger];
    if (percent && percent < this._draw()) return { code: ProbabilityEmitValidator.VALIDATE_ERROR, data: {} };
    return super.validateEmit(entity, trigger, world);
  }

  private _draw(): number {
    const { MIN_RANDOM_INTEGER, MAX_RANDOM_INTEGER } = ProbabilityEmitValidator;
    return this._random.getInteger(MIN_RANDOM_INTEGER, MAX_RANDOM_INTEGER);
  }
}
