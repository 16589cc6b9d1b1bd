import { Component } from '../components/Component';
import type { ComponentClass } from '../entities/EntityFactory';
import * as engine from '../index';

const isKeyedComponent = (value: unknown): value is ComponentClass & { readonly KEY: string } =>
  typeof value === 'function' && value.prototype instanceof Component && Object.hasOwn(value, 'KEY');

/** Returns every component class of the engine by its key. */
export const engineComponentClasses = (): Record<string, ComponentClass> =>
  Object.fromEntries(
    Object.values(engine)
      .filter(isKeyedComponent)
      .map((componentClass) => [componentClass.KEY, componentClass]),
  );
