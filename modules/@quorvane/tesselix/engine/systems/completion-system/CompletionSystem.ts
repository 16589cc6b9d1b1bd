import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { GoalCollectorComponent } from '../goal-system/GoalComponent';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

const GOALS: ComponentKey<GoalCollectorComponent> = ComponentKeys.goals;

export interface CompletionOptions {
  /** Run in order until one of them changes something. */
  actions?: readonly { run(): boolean }[];
  /** The level isn't over while any of these states is set. */
  emptyStateKeys?: readonly StateKey[];
}

/**
 * Ends the level when the world's goals are reached: from then on, sets `STATE` and runs the actions in every
 * pass in which nothing else is going on.
 */
export class CompletionSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<CompletionSystem> = SystemKeys.CompletionSystem.KEY;
  static readonly STATE: StateKey<true> = SystemKeys.CompletionSystem.STATE;

  private readonly _actions: readonly { run(): boolean }[];
  private readonly _emptyStateKeys: readonly StateKey[];

  constructor(
    private readonly _world: World,
    { actions = [], emptyStateKeys = [] }: CompletionOptions = {},
  ) {
    super();
    this._actions = actions;
    this._emptyStateKeys = emptyStateKeys;
  }

  override process(): boolean {
    const goals = this._world.getComponent(GOALS);
    if (!goals) throw new Error('Goals component not found in world');
    const isBusy = this._emptyStateKeys.some((key) => this._world.hasState(key));
    if (!goals.isAllGoalsCompleted || isBusy) return false;
    this._world.setState(CompletionSystem.STATE, true);
    return this._actions.some((action) => action.run());
  }
}
