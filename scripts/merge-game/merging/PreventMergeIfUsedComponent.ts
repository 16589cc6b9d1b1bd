import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** A generator that has given something does not merge any more. */
export class PreventMergeIfUsedComponent extends Component {
  static override readonly KEY: ComponentKey<PreventMergeIfUsedComponent> = 'preventMergeIfUsed';
}
