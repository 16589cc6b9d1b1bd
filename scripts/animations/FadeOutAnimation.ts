import { type FadeOptions, FadeToAnimation } from './FadeToAnimation';

interface Options extends FadeOptions {
  /** Switches the node off at the end. */
  toggleActive?: boolean;
}

export class FadeOutAnimation extends FadeToAnimation {
  private readonly isSwitchedOff: boolean;

  constructor({ toggleActive = false, ...options }: Options) {
    super({ ...options, fadeTo: 0 });
    this.isSwitchedOff = toggleActive;
  }

  override async run(): Promise<void> {
    await super.run();
    const { targetNode } = this.options;
    if (this.isSwitchedOff && targetNode?.isValid) targetNode.active = false;
  }
}
