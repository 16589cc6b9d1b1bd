import { EventObject } from '@quorvane/corebits';

/** Watches a part of the game and emits the events that analytics should log. */
export abstract class BaseAnalyticObserver extends EventObject {
  /** Emitted with the event's name, data and extra data. */
  static readonly ON_EVENT_EMIT_REQUIRED = Symbol('onEventEmitRequired');

  async init(): Promise<void> {
    await this._onInit();
  }

  protected abstract _onInit(): Promise<void>;

  /** Completes when the event has been logged. */
  async emitEvent(name: string, data?: object, extraData?: object): Promise<void> {
    await this.events.emit(BaseAnalyticObserver.ON_EVENT_EMIT_REQUIRED, name, data, extraData);
  }
}
