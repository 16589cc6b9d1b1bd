import type { Component } from '../components/Component';
import { type Clock, deviceClock } from '../models/Clock';
import type { Options } from '../models/records';

/** Each class asks for options of its own, which only the configuration knows. */
export type ComponentClass = new (options: never, clock: Clock) => Component;

export interface ComponentCreator {
  create(options: Options, clock: Clock): Component;
}

/** Builds components by key and hands each of them the board's clock. */
export class ComponentFactory {
  constructor(
    private readonly _componentClasses: Readonly<Record<string, ComponentClass>> = {},
    private readonly _componentCreators: Readonly<Record<string, ComponentCreator>> = {},
    private readonly _clock: Clock = deviceClock,
  ) {}

  create(key: string, options: Options = {}): Component {
    if (Object.hasOwn(this._componentCreators, key)) {
      return this._componentCreators[key].create(options, this._clock);
    }
    if (Object.hasOwn(this._componentClasses, key)) {
      return new this._componentClasses[key](options as never, this._clock);
    }
    throw new Error(`Not found component by type '${key}'`);
  }
}
