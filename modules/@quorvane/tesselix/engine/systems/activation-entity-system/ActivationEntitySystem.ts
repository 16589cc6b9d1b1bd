import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { PlaceRecord } from '../../models/records';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { ActivationComponent } from './ActivationComponent';
import type { ActivationEntityPolicy } from './ActivationEntityPolicy';

const KEYS = SystemKeys.ActivationEntitySystem;

/** Activates what was asked for, once. Without a policy everything may be activated. */
export class ActivationEntitySystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ActivationEntitySystem> = KEYS.KEY;
  static readonly STATE_DO_ACTIVATION: StateKey<PlaceRecord> = KEYS.STATE_DO_ACTIVATION;
  static readonly STATE_ACTIVATION: StateKey<PlaceRecord> = KEYS.STATE_ACTIVATION;
  /** Also written beside STATE_ACTIVATION when a board runs the system twice in a pass. */
  static readonly STATE_ALREADY_ACTIVATED: StateKey<PlaceRecord> = KEYS.STATE_ALREADY_ACTIVATED;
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
