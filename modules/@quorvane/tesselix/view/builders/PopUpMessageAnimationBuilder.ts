import type { State } from '../../engine';
import type { PopUpMessageComponent } from '../entity-views';
import { type AnimationData, GameActionBuilder } from '../game-actions';

interface PopUpMessageRecord {
  readonly message: string;
  readonly type: string;
  readonly data?: unknown;
}

/** Shows messages at once; nothing waits for them. */
export class PopUpMessageAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _view: PopUpMessageComponent) {
    super({});
  }

  override build(state: State<readonly PopUpMessageRecord[]> | null): AnimationData[][] {
    for (const { message, type, data } of state?.data ?? []) this._view.show(message, type, data);
    return [];
  }
}
