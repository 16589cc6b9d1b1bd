import { service } from '#scripts/common/services';

const launcher = () => service('PlatformLauncher');

export const platform = {
  async launch(): Promise<void> {
    await launcher().init();
    await service('ScreenManager').init();
  },

  /** Whether the game shows its own progress. If not, the platform's loading screen covers the game. */
  hasLoadingProgress: (): boolean => launcher().hasLoadingProgress(),

  /** `progress` is a number from 0 to 1, or an object with `current` and `target`. */
  setLoadingProgress(progress: unknown): void {
    const fraction = typeof progress === 'number' ? progress : fractionOf(progress);
    if (fraction !== null) launcher().setLoadingProgress(fraction);
  },

  /** Ends the platform's loading screen. */
  async completeLoading(): Promise<void> {
    await launcher().complete();
  },
};

function fractionOf(progress: unknown): number | null {
  const { current, target } = (progress ?? {}) as { current?: unknown; target?: unknown };
  if (typeof current !== 'number' || typeof target !== 'number') return null;
  return target > 0 ? Math.min(Math.max(current / target, 0), 1) : 0;
}
