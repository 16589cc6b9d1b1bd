import type { NodeAnimation } from './base/NodeAnimation';

/** Lets any step that can be waited for take part in a sequence. */
export class PromiseAnimation<T = unknown> implements NodeAnimation {
  constructor(private readonly act: () => Promise<T>) {}

  run(): Promise<T> {
    return this.act();
  }
}
