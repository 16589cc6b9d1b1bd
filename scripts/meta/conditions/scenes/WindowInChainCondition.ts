import { MetaCondition } from '../MetaCondition';

interface Windows {
  isWindowInChain(key: string): boolean;
  isWindowInChainAt(key: string, index: number): boolean;
}

/** A window is open or waits, anywhere or at a certain place: 0 is in front. */
export class WindowInChainCondition extends MetaCondition {
  constructor(
    private readonly windowsHelper: Windows,
    private readonly windowKey: string,
    private readonly index?: number | null,
  ) {
    super();
  }

  override check(): boolean {
    const { windowsHelper, windowKey, index } = this;
    return index == null
      ? windowsHelper.isWindowInChain(windowKey)
      : windowsHelper.isWindowInChainAt(windowKey, index);
  }
}
