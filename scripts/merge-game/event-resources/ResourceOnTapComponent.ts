import { Component, type ComponentKey, type UnlockResource } from '@quorvane/tesselix/engine';

export interface ResourceOnTapEvent {
  /** Name of the timed event during which it is paid. */
  event: string;
  /** Percent. */
  chance: number;
  resources: readonly UnlockResource[];
}

/** What the player may get on top when the generator gives something. */
export class ResourceOnTapComponent extends Component {
  static override readonly KEY: ComponentKey<ResourceOnTapComponent> = 'resourceOnTap';

  private readonly _events: readonly ResourceOnTapEvent[];

  constructor({ events = [] }: { events?: readonly ResourceOnTapEvent[] } = {}) {
    super();
    this._events = events;
  }

  getEvents(): readonly ResourceOnTapEvent[] {
    return this._events;
  }
}
