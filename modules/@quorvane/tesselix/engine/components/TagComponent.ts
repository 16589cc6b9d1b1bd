import { type ComponentKey, ComponentKeys } from '../keys';
import { Component } from './Component';

/** A fact that only the game's own configuration and views understand. */
export class TagComponent extends Component {
  static override readonly KEY: ComponentKey<TagComponent> = ComponentKeys.tag;

  readonly value: unknown;

  constructor({ value }: { value?: unknown } = {}) {
    super();
    this.value = value;
  }
}
