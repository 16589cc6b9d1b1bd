// Entities that can be activated once, such as chests.

import { Component } from '../../components/Component';
import { GridComponent } from '../../components/GridComponent';
import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';
import {
  type ComponentKey,
  ComponentKeys,
  type InputType,
  type StateKey,
  type SystemKey,
  SystemKeys,
} from '../../keys';
import type { PlaceRecord } from '../../models/records';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

/** Lets the player activate the entity once, for example to open a chest. */
export class ActivationComponent extends Component {
  static override readonly KEY: ComponentKey<ActivationComponent> = ComponentKeys.activation;

  isActivated: boolean;

  constructor({ activated = false }: { activated?: boolean } = {}) {
    super();
    this.isActivated = activated;
  }

  override serialize(): { activated: true } | null {
    return this.isActivated ? { activated: true } : null;
  }
}

/** The entity may be activated only while nothing else on the board is. */
export class UniqueActivationComponent extends Component {
  static override readonly KEY: ComponentKey<UniqueActivationComponent> = ComponentKeys.uniqueActivation;

  /** Whether another entity is activated. */
  isRestricted: boolean;

  constructor({ restricted = false }: { restricted?: boolean } = {}) {
    super();
    this.isRestricted = restricted;
  }

  override serialize(): { restricted: true } | null {
    return this.isRestricted ? { restricted: true } : null;
  }
}

/** Decides which entities can be activated. The base class allows none. */
export class ActivationEntityPolicy {
  canActivateEntity(_entity: Entity): boolean {
    return false;
  }

  /** Called in every pass, at the end of the activation system's turn. */
  updateActivationState(): void {}
}

/** Refuses entities with a `UniqueActivationComponent` while any other entity is activated. */
export class UniqueActivationEntityPolicy extends ActivationEntityPolicy {
  constructor(
    private readonly _world: World,
    /** The states after which the restrictions are worked out again. */
    private readonly _states: readonly StateKey[] = [],
  ) {
    super();
  }

  override canActivateEntity(entity: Entity): boolean {
    return !entity.getEnabledComponent(UniqueActivationComponent.KEY)?.isRestricted;
  }

  override updateActivationState(): void {
    if (!this._states.some((state) => this._world.hasState(state))) return;
    const waiting: UniqueActivationComponent[] = [];
    let isAnyActivated = false;
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      grid.forEachEntities((entity) => {
        const unique = entity.getEnabledComponent(UniqueActivationComponent.KEY);
        if (entity.getEnabledComponent(ActivationComponent.KEY)?.isActivated) isAnyActivated = true;
        else if (unique) waiting.push(unique);
      });
    }
    for (const unique of waiting) unique.isRestricted = isAnyActivated;
  }
}

const KEYS = SystemKeys.ActivationEntitySystem;

/** Activates entities on request, each of them once. Without a policy, all entities can be activated. */
export class ActivationEntitySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ActivationEntitySystem> = KEYS.KEY;
  static readonly STATE_DO_ACTIVATION: StateKey<PlaceRecord> = KEYS.STATE_DO_ACTIVATION;
  static readonly STATE_ACTIVATION: StateKey<PlaceRecord> = KEYS.STATE_ACTIVATION;
  /**
   * The entity was activated before. Also set, beside `STATE_ACTIVATION`, if a board runs the system twice in
   * a pass.
   */
  static readonly STATE_ALREADY_ACTIVATED: StateKey<PlaceRecord> = KEYS.STATE_ALREADY_ACTIVATED;
  /** The policy doesn't allow it. */
  static readonly STATE_INVALID_ACTIVATION: StateKey<PlaceRecord> = KEYS.STATE_INVALID_ACTIVATION;

  constructor(
    private readonly _world: World,
    private readonly _activationPolicy: ActivationEntityPolicy | null = null,
  ) {
    super();
  }

  override process(): boolean {
    const request = this._world.getState(ActivationEntitySystem.STATE_DO_ACTIVATION)?.data;
    const activation = request?.entity?.getEnabledComponent(ActivationComponent.KEY);
    if (request && activation) {
      const { grid, cell, entity } = request;
      this._world.setState(this._activate(activation, request), { grid, cell, entity });
    }
    this._activationPolicy?.updateActivationState();
    return false;
  }

  private _activate(activation: ActivationComponent, { entity }: PlaceRecord): StateKey<PlaceRecord> {
    if (activation.isActivated) return ActivationEntitySystem.STATE_ALREADY_ACTIVATED;
    const allowed = this._activationPolicy?.canActivateEntity(entity) ?? true;
    if (!allowed) return ActivationEntitySystem.STATE_INVALID_ACTIVATION;
    activation.isActivated = true;
    return ActivationEntitySystem.STATE_ACTIVATION;
  }
}

/** Asks to activate the entity that the input names, or else the one that the player selected before. */
export class ActivationInputHandler extends InputHandler {
  static readonly INPUT_TYPE_ACTIVATE: InputType = SystemKeys.ActivationInputHandler.INPUT_TYPE_ACTIVATE;

  override handle(current: Input, previous: Input | null, world: World): boolean {
    if (current.type !== ActivationInputHandler.INPUT_TYPE_ACTIVATE) return false;
    const named = current.data.grid && current.data.cell ? current.data : previous?.data;
    const { grid, cell } = named ?? {};
    const entity = cell?.getEntity();
    if (!grid || !cell || !entity) return false;
    world.setState(ActivationEntitySystem.STATE_DO_ACTIVATION, { grid, cell, entity });
    return true;
  }
}
