import { BaseState, ContextResetState, StateMachineContext } from './BaseState';
import { StateMachineController } from './StateMachineController';
import { TransitionsConfig } from './TransitionsConfig';

/** All classes that are needed to build a state machine, under one name. Not used yet. */
export const StateMachine = {
  Context: StateMachineContext,
  Controller: StateMachineController,
  Config: { Transitions: TransitionsConfig },
  State: { Base: BaseState, ContextReset: ContextResetState },
} as const;
