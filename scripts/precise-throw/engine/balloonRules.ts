import {
  ActivationEntityPolicy,
  ActivationEntitySystem,
  type CellRecord,
  type Entity,
  type Input,
  PipelineProcessSystem,
  type PlaceRecord,
  type ResourceAdapter,
  type StateKey,
  type SystemKey,
  TapInputHandler,
  type World,
} from '@quorvane/tesselix/engine';
import { ActivateOnStateComponent, ModifyResourceComponent } from './balloonComponents';

/** Counts each touch of a cell as a tap. */
export class SingleTapInputHandler extends TapInputHandler {
  protected override _checkInput(current: Input): boolean {
    return this._getCell(current) !== null;
  }
}

/** Asks to activate the entity of the first state that is present, or the last one if that has several. */
export class ActivateOnStateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ActivateOnStateSystem> = Symbol('ActivateOnStateSystem.KEY');

  constructor(
    private readonly _world: World,
    private readonly _states: readonly StateKey<CellRecord | CellRecord[]>[],
  ) {
    super();
  }

  override process(): boolean {
    const state = this._states.map((key) => this._world.getState(key)).find((found) => found !== null);
    for (const { cell, entity, grid } of [state?.data ?? []].flat() as PlaceRecord[]) {
      if (!entity?.hasEnabledComponent(ActivateOnStateComponent.KEY)) continue;
      // After a tap, `grid` is undefined. The rules of this game don't need it.
      this._world.setState(ActivationEntitySystem.STATE_DO_ACTIVATION, { grid, cell, entity });
    }
    return false;
  }
}

/** Allows the activation of entities with a `ModifyResourceComponent` if the player can pay the price. */
export class ResourceActivationPolicy extends ActivationEntityPolicy {
  constructor(private readonly _resources: ResourceAdapter) {
    super();
  }

  override canActivateEntity(entity: Entity): boolean {
    const price = entity.getEnabledComponent(ModifyResourceComponent.KEY)?.getSubstract();
    return price?.every(({ type, amount }) => this._resources.get(type) >= amount) ?? false;
  }
}

/** Gives and takes the resources of an activation. */
export class ModifyResourceOnActivateSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ModifyResourceOnActivateSystem> = Symbol(
    'ModifyResourceOnActivateSystem.KEY',
  );

  constructor(
    private readonly _world: World,
    private readonly _resources: ResourceAdapter,
  ) {
    super();
  }

  override process(): boolean {
    const activated = this._world.getState(ActivationEntitySystem.STATE_ACTIVATION)?.data?.entity;
    const change = activated?.getEnabledComponent(ModifyResourceComponent.KEY);
    for (const { type, amount } of change?.getAdd() ?? []) this._resources.add(type, amount);
    for (const { type, amount } of change?.getSubstract() ?? []) this._resources.substract(type, amount);
    return false;
  }
}
