import { type Scenario, ScenarioBuilder, ScenarioProducer, type ScenarioStep } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '../../../common/GameEvents';
import { InterfaceEvents } from '../../../common/InterfaceEvents';
import { WaitingScenario } from './WaitingScenario';

interface GameEventStep extends ScenarioStep {
  event: string;
  action: string;
  options?: unknown;
}

/** What takes something from the player until the same event says false. */
const HOLDS: readonly string[] = [GameEvents.BLOCK_USER_INPUT, InterfaceEvents.HOT_KEYS_DISABLED];

/** Waits for something that the whole game can hear, or says it. */
export class GameEventScenarioProducer extends ScenarioProducer {
  private readonly _held = new Set<string>();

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

  /** The step that was to release the player's touches and keys will not come. */
  override giveBack(): void {
    for (const event of [...this._held]) this._emit(event, false);
  }

  private _emit(event: string, options: unknown): void {
    if (options && HOLDS.includes(event)) this._held.add(event);
    else this._held.delete(event);
    globalEvents.emit(event, options);
  }
}
