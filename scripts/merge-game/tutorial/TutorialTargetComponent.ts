import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/** A name by which tutorial steps find the item. */
export class TutorialTargetComponent extends Component {
  static override readonly KEY: ComponentKey<TutorialTargetComponent> = 'tutorialTarget';

  name: string;

  constructor({ name = 'target' }: { name?: string } = {}) {
    super();
    this.name = name;
  }
}
