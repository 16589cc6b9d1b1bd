import { DownloadWatchdog } from './DownloadWatchdog';

/** Milliseconds without data after which code counts as stuck. */
const LONGEST_SILENCE = 45_000;

let stuck = 0;

/** Whether some code is stuck. Browsers request it only once, so it may never arrive without a reload. */
export const isCodeStuck = (): boolean => stuck > 0;

/** Whether the code is gone from the server because there is a newer version. `tellIfGone` sets this name. */
export const isCodeGone = (error: unknown): boolean =>
  error instanceof Error && (error.name === 'CodeGone' || isCodeGone(error.cause));

/**
 * Wraps code that is fetched when needed. All callers share one attempt, because two copies of the code
 * wouldn't recognise each other's classes. It fails if nothing arrives for too long.
 */
export function codeOnDemand<T>(load: () => Promise<T>): () => Promise<T> {
  let coming: Promise<T> | null = null;
  return () => {
    coming ??= attempt(load, (next) => {
      coming = next;
    });
    return coming;
  };
}

/** Loads the code. `settle` gets what later callers share: the code, however late, or null to retry. */
function attempt<T>(load: () => Promise<T>, settle: (next: Promise<T> | null) => void): Promise<T> {
  return new Promise<T>((resolve, reject) => {
    const watch = new DownloadWatchdog(false, LONGEST_SILENCE);
    const onTimeout = (): void => {
      stuck++;
      reject(watch.signal.reason);
    };
    watch.signal.addEventListener('abort', onTimeout);
    const loading = load();
    const end = (next: Promise<T> | null): void => {
      watch.end();
      if (watch.signal.aborted) stuck--;
      settle(next);
    };
    loading.then(
      () => end(loading),
      () => end(null),
    );
    loading.then(resolve, reject);
  });
}
