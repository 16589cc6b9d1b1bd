import { Input, type InputState, type State } from '@quorvane/tesselix/engine';
import { type AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';

/** A second tap on an event's item tells about the event. */
export class ShowEventProgressInfoActionBuilder extends GameActionBuilder {
  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const { currentInput, prevInput } = state?.data?.input ?? {};
    if (currentInput && this._checkInput(currentInput, prevInput)) {
      void runAction(ACTIONS.TRY_SHOW_EVENT_PROGRESS_INFO_WINDOW, { entity: currentInput.data.entity });
    }
    return [];
  }

  protected _checkInput(current: Input | null | undefined, previous: Input | null | undefined): boolean {
    if (current?.type !== Input.TYPE_RAW || !previous) return false;
    return current.data.cell !== undefined && current.data.cell === previous.data.cell;
  }
}
