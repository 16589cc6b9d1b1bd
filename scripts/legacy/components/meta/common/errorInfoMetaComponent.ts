import { Component, component, type Label } from '@quorvane/stage';

/** A panel that shows an error to testers. Not used yet. */
@component('errorInfoMetaComponent')
export class errorInfoMetaComponent extends Component {
  /** The stack. */
  errorStask: Label | null = null;
  errorName: Label | null = null;
  errorMessage: Label | null = null;

  setData(error: Partial<Error> | null | undefined): void {
    if (!error) return;
    const texts = [
      [this.errorStask, error.stack],
      [this.errorName, error.name],
      [this.errorMessage, error.message],
    ] as const;
    for (const [label, text] of texts) if (label) label.string = text ?? '';
    this.node.active = true;
  }

  onClose(): void {
    this.node.removeFromParent();
  }
}
