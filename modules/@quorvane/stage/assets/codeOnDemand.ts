import { SilenceWatch } from './SilenceWatch';

/** Milliseconds. */
const LONGEST_SILENCE = 45_000;

let stuck = 0;

/** Browsers ask for code only once: what has got stuck on its way comes when the page begins anew. */
export const isCodeStuck = (): boolean => stuck > 0;

/** Another version has taken its place on the server. The build of the page lets such code fail by this name. */
export const isCodeGone = (error: unknown): boolean => error instanceof Error && error.name === 'CodeGone';

/**
 * For code that is fetched when it is needed. All that wait share one attempt, as in two copies nothing would know its
 * own kind. It fails when nothing comes for too long.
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

/** Tells what counts from then on: the code, however late, or nothing. */
function attempt<T>(load: () => Promise<T>, settle: (next: Promise<T> | null) => void): Promise<T> {
  return new Promise<T>((resolve, reject) => {
    const watch = new SilenceWatch(false, LONGEST_SILENCE);
    const giveUp = (): void => {
      stuck++;
      reject(watch.signal.reason);
    };
    watch.signal.addEventListener('abort', giveUp);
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
