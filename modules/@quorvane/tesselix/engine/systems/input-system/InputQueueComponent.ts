import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Input } from './Input';

/** Inputs that wait to be offered, one in each pass. */
export class InputQueueComponent extends Component {
  static override readonly KEY: ComponentKey<InputQueueComponent> = ComponentKeys.inputQueue;

  readonly queue: Input[] = [];
}
