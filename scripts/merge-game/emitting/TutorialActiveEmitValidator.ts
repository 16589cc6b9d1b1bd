import {
  EmitValidator,
  type Entity,
  TutorialComponent,
  type ValidationResult,
  type World,
} from '@quorvane/tesselix/engine';

/** Merges give no extra items by chance while a tutorial is teaching, nor on a board without tutorials. */
export class TutorialActiveEmitValidator extends EmitValidator {
  static readonly VALIDATE_ERROR: symbol = Symbol(
    'TutorialActiveEmitValidator.VALIDATE_ERROR_TUTORIAL_IS_ACTIVE',
  );

  private readonly _world: World;

  constructor({ world }: { world: World }) {
    super();
    this._world = world;
  }

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    if (this._world.getEnabledComponent(TutorialComponent.KEY)?.isTeaching !== false) {
      return { code: TutorialActiveEmitValidator.VALIDATE_ERROR, data: {} };
    }
    return super.validateEmit(entity, trigger, world);
  }
}
