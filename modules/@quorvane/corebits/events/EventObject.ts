import { EventEmitter } from './EventEmitter';

/** An object that emits events about itself. */
export class EventObject {
  private readonly _events = new EventEmitter();

  get events(): EventEmitter {
    return this._events;
  }
}
