import { type Scenario, ScenarioBuilder, ScenarioProducer, type ScenarioStep } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '../../../common/GameEvents';
import { WaitingScenario } from './WaitingScenario';

interface GameEventStep extends ScenarioStep {
  event: string;
  action: string;
  options?: unknown;
}

/** Waits for something that the whole game can hear, or says it. */
export class GameEventScenarioProducer extends ScenarioProducer {
  private _isInputBlocked = false;

  override produce({ event, action, options }: GameEventStep): Scenario {
    if (action === 'wait') {
      return new WaitingScenario((happened) => {
        globalEvents.once(event, happened);
        return () => globalEvents.off(event, happened);
      });
    }
    const builder = new ScenarioBuilder();
    if (action === 'emit') builder.addAction(() => this._emit(event, options));
    return builder.build();
  }

  /** The step that was to release the player's touches will not come. */
  override giveBack(): void {
    if (this._isInputBlocked) this._emit(GameEvents.BLOCK_USER_INPUT, false);
  }

  private _emit(event: string, options: unknown): void {
    if (event === GameEvents.BLOCK_USER_INPUT) this._isInputBlocked = Boolean(options);
    globalEvents.emit(event, options);
  }
}
