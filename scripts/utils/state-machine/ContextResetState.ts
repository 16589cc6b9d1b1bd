import { BaseState } from './BaseState';
import type { StateMachineContext } from './StateMachineContext';

export class ContextResetState<
  Context extends StateMachineContext = StateMachineContext,
> extends BaseState<Context> {
  override async enter(): Promise<void> {
    this.context.reset();
  }
}
