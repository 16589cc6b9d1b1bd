import { Component, type ComponentKey } from '@quorvane/tesselix/engine';

/**
 * Marks an item for a tutorial, whose steps find it by this component or by its name. If the player drags it
 * onto another one to merge them, the result appears in the cell that it came from.
 */
export class TutorialTargetComponent extends Component {
  static override readonly KEY: ComponentKey<TutorialTargetComponent> = 'tutorialTarget';

  name: string;

  constructor({ name = 'target' }: { name?: string } = {}) {
    super();
    this.name = name;
  }
}
