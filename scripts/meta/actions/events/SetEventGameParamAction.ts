import { Action, type ActionOptions } from '@quorvane/playrig';
import type { EventGame } from '../../modules/events/EventGame';

export interface SetEventGameParamActionOptions extends ActionOptions {
  eventGameResolver: { getGame(): EventGame | null | undefined };
  param: string;
  value: unknown;
  /** Saves at once. */
  push?: boolean;
}

export class SetEventGameParamAction extends Action {
  private readonly options: SetEventGameParamActionOptions;

  constructor(options: SetEventGameParamActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    const { eventGameResolver, param, value, push = false } = this.options;
    const event = eventGameResolver.getGame();
    if (!event) throw new Error(`There is no event that could keep "${param}"`);
    event.setParam(param, value, push);
  }
}
