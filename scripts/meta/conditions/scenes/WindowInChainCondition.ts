import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';
import { MetaCondition } from '../MetaCondition';

/** A window is open or waits, anywhere or at a certain place: 0 is in front. */
export class WindowInChainCondition extends MetaCondition {
  constructor(
    private readonly windowsHelper: Pick<WindowsHelper, 'isWindowInChain' | 'isWindowInChainAt'>,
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
