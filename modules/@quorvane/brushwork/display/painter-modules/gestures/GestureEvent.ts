import type { MouseEvent, TouchEvent, Vec2 } from '@quorvane/stage';

export interface GestureEventFields {
  /** The engine's own event. */
  event: MouseEvent | TouchEvent;
  /** In the space of the node that the gesture is made on. */
  location: Vec2;
}

export class GestureEvent implements GestureEventFields {
  event: MouseEvent | TouchEvent;
  location: Vec2;

  constructor({ event, location }: GestureEventFields) {
    this.event = event;
    this.location = location;
  }

  update(fields: Partial<this>): void {
    Object.assign(this, fields);
  }
}
