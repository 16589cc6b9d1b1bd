// Actions of the game that the board runs.

import type { ActionId, ActionManager } from '@quorvane/playrig';
import {
  Input,
  type InputState,
  RemoveOnTimerExpiredComponent,
  type State,
  TimerComponent,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  DummyAnimation,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { NoResourceRecord } from '../../unlock/UnlockByResourcesSystem';

export interface RunActionOptions {
  actionManager: Pick<ActionManager, 'run'>;
  action: ActionId;
  options?: object;
  /** Whether the board continues while the action runs. */
  async?: boolean;
}

/** Seconds. The action may open a window, where the player can take some time. */
const ACTION_TIMEOUT = 600;

/** Runs an action of the game as a step among the animations. */
export class RunActionActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: RunActionOptions) {
    super();
  }

  override build(...states: (State | null)[]): AnimationData[][] {
    const step = new FunctionAnimation(() => this._processRun(states), ACTION_TIMEOUT);
    // With `async`, the group ends with its first member, which is over at once.
    const group = new GroupAnimation([new DummyAnimation(), step], this._options.async);
    return [[new AnimationData(null, group)]];
  }

  protected _processRun(states: readonly (State | null)[], extraOptions: object = {}): Promise<unknown> {
    const { actionManager, action, options } = this._options;
    return actionManager.run(action, { ...options, states, ...extraOptions });
  }
}

/** Shows more about an event when the player taps one of its items that the last input had selected. */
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

/** A bubble waits meanwhile, as paying in the store may take longer than it lasts. */
async function offerResource({ entity, resourceData }: Partial<NoResourceRecord>): Promise<void> {
  const { type: resource, amount: price } = resourceData ?? {};
  const isBubble = entity?.hasEnabledComponent(RemoveOnTimerExpiredComponent.KEY);
  const timer = isBubble ? entity?.getEnabledComponent(TimerComponent.KEY) : null;
  const start = Date.now();
  if (timer) timer.enable = false;
  await runAction(ACTIONS.SHOW_NO_RESOURCE_WINDOW, { resource, price });
  if (!timer) return;
  await runAction(ACTIONS.WAIT_CLOSE_WINDOWS);
  timer.startTime += Date.now() - start;
  timer.enable = true;
}

/** Offers the missing resource when the player can't pay for a lock. */
export class ShowNoResourceWindowActionBuilder extends GameActionBuilder {
  override build(state: State<Partial<NoResourceRecord>> | null): AnimationData[][] {
    void offerResource(state?.data ?? {});
    return [];
  }
}
