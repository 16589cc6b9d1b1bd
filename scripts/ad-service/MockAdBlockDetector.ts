import { AdBlockDetector } from './AdBlockDetector';

/** Answers with `value`, whether ads are blocked, and sends no request. */
export class MockAdBlockDetector extends AdBlockDetector {
  private readonly value: boolean;

  constructor({ value = false }: { value?: boolean } = {}) {
    super();
    this.value = value;
  }

  protected override async _processCheckExists(): Promise<boolean> {
    return this.value;
  }
}
