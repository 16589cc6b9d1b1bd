import { EventEmitter } from './EventEmitter';

/** Something that tells what happens to it. */
export class EventObject {
  private readonly _events = new EventEmitter();

  get events(): EventEmitter {
    return this._events;
  }
}
