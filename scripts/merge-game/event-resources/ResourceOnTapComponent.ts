import { Component, type ComponentKey, type UnlockResource } from '@quorvane/tesselix/engine';

export interface ResourceOnTapEvent {
  /** Name of the timed event during which these resources are given. */
  event: string;
  /** Percent. */
  chance: number;
  resources: readonly UnlockResource[];
}

/** Extra resources that the player may get when the generator gives something. */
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
