import { BaseState, ContextResetState, StateMachineContext } from './BaseState';
import { StateMachineController } from './StateMachineController';
import { TransitionsConfig } from './TransitionsConfig';

export const StateMachine = {
  Context: StateMachineContext,
  Controller: StateMachineController,
  Config: { Transitions: TransitionsConfig },
  State: { Base: BaseState, ContextReset: ContextResetState },
} as const;
