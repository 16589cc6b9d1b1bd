import {
  type EmitComponent,
  EmitValidator,
  type Entity,
  type ValidationResult,
  type World,
} from '@quorvane/tesselix/engine';

/** Stops generators that may give an item missing from the board's configuration. */
export class EntitiesEmitValidator extends EmitValidator {
  static readonly VALIDATE_ERROR: symbol = Symbol('EntitiesEmitValidator.VALIDATE_ERROR_ENTITIES_NOT_VALID');

  private readonly _entities: object;

  constructor({ entities = {} }: { entities?: object } = {}) {
    super();
    this._entities = entities;
  }

  override validateEmit(entity: Entity, trigger: string, world?: World): ValidationResult {
    const emitted = entity.getEnabledComponent<EmitComponent>(trigger)?.entities ?? {};
    const isKnown = Object.keys(emitted).every((type) => Object.hasOwn(this._entities, type));
    if (!isKnown) return { code: EntitiesEmitValidator.VALIDATE_ERROR, data: {} };
    return super.validateEmit(entity, trigger, world);
  }
}
