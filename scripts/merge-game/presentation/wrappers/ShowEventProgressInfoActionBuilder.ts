import type { ActionManager } from '@quorvane/playrig';
import { Input, type InputState, type State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { startAction } from './startAction';

export interface ShowEventProgressInfoOptions {
  actionManager: Pick<ActionManager, 'run'>;
  action: string;
}

/** A second tap on an event's item tells about the event. */
export class ShowEventProgressInfoActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: ShowEventProgressInfoOptions) {
    super({});
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const { currentInput, prevInput } = state?.data?.input ?? {};
    if (currentInput && this._checkInput(currentInput, prevInput)) {
      const { actionManager, action } = this._options;
      startAction(actionManager, action, { entity: currentInput.data.entity });
    }
    return [];
  }

  protected _checkInput(current: Input | null | undefined, previous: Input | null | undefined): boolean {
    if (current?.type !== Input.TYPE_RAW || !previous) return false;
    return current.data.cell !== undefined && current.data.cell === previous.data.cell;
  }
}
