import { type Scenario, ScenarioBuilder, ScenarioProducer, type ScenarioStep } from '@quorvane/playrig';
import type { EventBarComponent } from '../../panels/event-bar/EventBarComponent';

interface EventBarStep extends ScenarioStep {
  action: string;
  options?: { holderKey?: string };
}

/** Brings an element of the event bar into sight and keeps it there. */
export class EventBarScenarioProducer extends ScenarioProducer {
  private _isScrollOff = false;

  constructor(private readonly _eventBar: EventBarComponent) {
    super();
  }

  override produce({ action, options }: EventBarStep): Scenario {
    return new ScenarioBuilder().addAction(() => this._act(action, options?.holderKey)).build();
  }

  override giveBack(): void {
    if (this._isScrollOff) this._act('enableScroll');
  }

  private _act(action: string, element?: string): unknown {
    if (action === 'disableScroll' || action === 'enableScroll') {
      this._isScrollOff = action === 'disableScroll';
      return this._eventBar[action]();
    }
    if (!element) return null;
    if (action === 'scrollTo') return this._eventBar.scrollTo(element);
    if (action === 'accentElement' || action === 'resetElement') this._eventBar[action](element);
    return null;
  }
}
