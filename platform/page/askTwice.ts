/**
 * For a small file of code: when it doesn't come, or nothing is heard of it for half a minute, it is asked for at
 * another address, as browsers never ask twice at the same. The first may still come then, and counts, too.
 *
 * The build writes this function into the game's files. It can use nothing from outside.
 */
export function askTwice<T>(first: Promise<T>, again: () => Promise<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    let isAsked = false;
    function ask() {
      if (isAsked) return;
      isAsked = true;
      Promise.any([first, again()]).then(resolve, ({ errors }) => reject(errors[0]));
    }
    const patience = setTimeout(ask, 30_000);
    first.then(resolve, ask).finally(() => clearTimeout(patience));
  });
}

/**
 * Says why code didn't come: what the server has no more, as another version took its place, won't come later either.
 *
 * The build writes this function, too.
 */
export async function tellIfGone(error: Error, file: string): Promise<never> {
  const answer = await fetch(file, { method: 'HEAD', signal: AbortSignal.timeout(5000) }).catch(() => null);
  // `isCodeGone` knows it by this name.
  if (answer?.status === 404) error.name = 'CodeGone';
  throw error;
}
