import {
  type EmitComponent,
  EmitValidator,
  type Entity,
  type ValidationResult,
  type World,
} from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { MergeGameManager } from '../game/MergeGameManager';

/**
 * Keeps items from giving bubbles to beginners. It refuses everything that the trigger would give, but no
 * trigger gives both bubbles and other items.
 */
export class BubbleEmitValidator extends EmitValidator {
  static readonly VALIDATE_ERROR: symbol = Symbol('BubbleEmitValidator.VALIDATE_ERROR_CANNOT_EMIT_BUBBLE');

  private readonly _mergeGameManager: MergeGameManager;

  constructor({ mergeGameManager }: { mergeGameManager: MergeGameManager }) {
    super();
    this._mergeGameManager = mergeGameManager;
  }

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    const emitted = entity.getEnabledComponent<EmitComponent>(trigger)?.entities ?? {};
    const isBubble = Object.values(emitted).some(({ options }) => Boolean(options['bubble']));
    if (isBubble && this._isBeginner()) return { code: BubbleEmitValidator.VALIDATE_ERROR, data: {} };
    return super.validateEmit(entity, trigger, world);
  }

  private _isBeginner(): boolean {
    const level = service('userStorage').getResource(config.general.resources.experienceLevel);
    return level < this._mergeGameManager.getCurrentGameParams().minLevelForEnableBubbles;
  }
}
