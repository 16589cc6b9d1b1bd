import type { Entity } from '../entities/Entity';
import type { ComponentKey } from '../keys';
import { type Clock, deviceClock } from '../models/Clock';

/**
 * One aspect of an entity. It is built from its configuration, overridden by the saved record; `serialize`
 * returns the part that changes during play.
 */
export class Component {
  static readonly KEY: ComponentKey<Component> = 'component';

  enable = true;
  protected _entity: Entity | null = null;

  constructor(
    _options?: unknown,
    protected readonly _clock: Clock = deviceClock,
  ) {}

  get entity(): Entity | null {
    return this._entity;
  }

  initialize(entity: Entity): void {
    this._entity = entity;
  }

  release(_entity: Entity): void {
    this._entity = null;
  }

  /** Null leaves the component out of the save. */
  serialize(): object | null {
    return null;
  }

  protected _getTimeNow(): number {
    return this._clock.now();
  }
}
