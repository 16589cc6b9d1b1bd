import type { PageTextKey } from './pageTexts';

declare const pageNotice: (key: PageTextKey) => HTMLElement;

declare global {
  interface Window {
    /** The game's page hears by this that all code is there, or that something else keeps the game from beginning. */
    endWatch?(): void;
    /** For code that came and can't be read. It is there until `endWatch` is called. */
    fetchAnew?(): Promise<void>;
  }
}

/**
 * Until the game's code is there, nobody else could go on trying: where a file doesn't come, the page says so and begins
 * anew. So does the game when it has to.
 *
 * The build writes this function into the page. It can use nothing else from outside.
 */
export function watchStart(): void {
  /** Milliseconds. */
  const [SECOND, PAUSE, PATIENCE, MINUTE] = [1000, 2000, 5000, 60_000];
  /** So often code may have been cut off. Then it's our own fault that it can't be read. */
  const MOST_CUTS = 4;
  let isLeaving = false;
  let isFetching = false;

  const ask = (file: string, how?: RequestInit): Promise<boolean> =>
    fetch(file, { ...how, signal: AbortSignal.timeout(PATIENCE) }).then(
      ({ ok, body }) => {
        // The page itself fetches it when it begins anew.
        body?.cancel();
        return ok;
      },
      () => false,
    );
  /** Others may have scripts here, too, such as a sign-in. The game can do without them. */
  const isOurs = (file: string): boolean => file.startsWith(`${location.origin}/assets/`);
  /** For all code that the page has wanted so far. */
  const askForCode = (how?: RequestInit): Promise<boolean[]> => {
    const links = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]');
    const scripts = document.querySelectorAll<HTMLScriptElement>('script[type=module]');
    const files = [...[...links].map(({ href }) => href), ...[...scripts].map(({ src }) => src)];
    return Promise.all(files.filter(isOurs).map((file) => ask(file, how)));
  };

  window.beginAnew = async (isLineLost = false) => {
    if (isLeaving) return;
    isLeaving = true;
    if (isLineLost) {
      pageNotice('noConnectionYet');
      do {
        await new Promise((resolve) => setTimeout(resolve, PAUSE));
        // What hangs holds the connections that are needed to ask anew.
        window.stop();
      } while (!(await ask('/', { method: 'HEAD', cache: 'no-store' })));
    }
    // Safari remembers for ever that a preloaded file didn't come, unless it is asked for in another way.
    await askForCode();
    location.reload();
  };

  /** What the tab remembers of its starts that came to nothing. Who lets it keep nothing can't count them. */
  const count = (what: 'patience' | 'cuts', change = (known: number) => known): number => {
    try {
      const now = change(Number(sessionStorage.getItem(what)) || 1);
      sessionStorage.setItem(what, `${now}`);
      return now;
    } catch {
      return 10;
    }
  };

  // Some browsers take a file that was cut off on its way for whole, and keep it until it is asked for in this way.
  window.fetchAnew = async () => {
    // Each script that needs the file tells of it.
    if (isFetching) return;
    isFetching = true;
    const mayCome = count('cuts', (cuts) => cuts + 1) <= MOST_CUTS;
    // The rest comes when the page begins anew, and would hold up the answers.
    window.stop();
    const answers = await askForCode({ cache: 'reload' });
    if (mayCome) return answers.includes(false) ? window.beginAnew!(true) : location.reload();
    window.endWatch!();
    pageNotice('startFailed');
  };

  addEventListener(
    'error',
    ({ target, error, filename }) => {
      const isModule = target instanceof HTMLScriptElement && target.type === 'module';
      if (isModule && isOurs(target.src)) window.beginAnew!(true);
      // None of the page's first code runs then, and nobody else would hear of it.
      if (error instanceof SyntaxError && isOurs(filename)) window.fetchAnew?.();
    },
    true,
  );

  /** Without a further file. The line may only be slow: it has more time at each start. */
  const longest = count('patience') * MINUTE;
  let heard = performance.now();
  let looked = heard;
  const listener = new PerformanceObserver(() => {
    heard = performance.now();
  });
  listener.observe({ type: 'resource' });
  const end = (): void => {
    clearInterval(watch);
    listener.disconnect();
  };
  // What gets lost on its way is no failure.
  const watch = setInterval(() => {
    const now = performance.now();
    // While the phone is put away the page stands still, and misses nothing.
    if (now - looked > 2 * SECOND) heard = now;
    looked = now;
    if (now - heard < longest) return;
    end();
    count('patience', (minutes) => minutes + 1);
    window.beginAnew!(true);
  }, SECOND);
  window.endWatch = () => {
    end();
    window.fetchAnew = undefined;
    // What still comes then is too late.
    if (isLeaving) return;
    count('patience', () => 1);
    count('cuts', () => 1);
  };
}
