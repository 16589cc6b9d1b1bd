import { BaseState } from './BaseState';
import { ContextResetState } from './ContextResetState';
import { StateMachineContext } from './StateMachineContext';
import { StateMachineController } from './StateMachineController';
import { TransitionsConfig } from './TransitionsConfig';

export const StateMachine = {
  Context: StateMachineContext,
  Controller: StateMachineController,
  Config: { Transitions: TransitionsConfig },
  State: { Base: BaseState, ContextReset: ContextResetState },
} as const;
