/**
 * Waits for a small code file. If it fails or doesn't arrive within half a minute, `retry` requests it at
 * another address, as browsers never ask twice at the same one. The first request still counts if it succeeds
 * later.
 * The build copies this function into the game's files, so it can't use anything from outside.
 */
export function retryOnce<T>(first: Promise<T>, retry: () => Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    let isAsked = false;
    function ask() {
      if (isAsked) return;
      isAsked = true;
      Promise.any([first, retry()]).then(resolve, ({ errors }) => reject(errors[0]));
    }
    const timer = setTimeout(ask, 30_000);
    first.then(resolve, ask).finally(() => clearTimeout(timer));
  });
}

/**
 * Marks the error if the server no longer has the file: a newer version has replaced it, so it won't come
 * later either. The build copies this function, too.
 */
export async function tellIfGone(error: Error, file: string): Promise<never> {
  const answer = await fetch(file, { method: 'HEAD', signal: AbortSignal.timeout(5000) }).catch(() => null);
  // `isCodeGone` checks for this name.
  if (answer?.status === 404) error.name = 'CodeGone';
  throw error;
}
