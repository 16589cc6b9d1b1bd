import type { PageTextKey } from './pageTexts';

declare const pageNotice: (key: PageTextKey) => HTMLElement;

declare global {
  interface Window {
    /** The game's page hears by this that all code is there, or that something else keeps the game from beginning. */
    endWatch?(): void;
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
  const came = new Set<EventTarget | null>();
  let isLeaving = false;

  const ask = (file: string, how?: RequestInit): Promise<boolean> =>
    fetch(file, { ...how, signal: AbortSignal.timeout(PATIENCE) }).then(
      ({ ok }) => ok,
      () => false,
    );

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
    const modules = document.querySelectorAll('link[rel=modulepreload], script[type=module][src]');
    const missing = [...modules].filter((module) => !came.has(module));
    // Safari remembers for ever that a preloaded file didn't come, unless it is asked for in another way.
    const asked = missing.map((module) => ask((module.getAttribute('href') ?? module.getAttribute('src'))!));
    if (asked.length > 0) await Promise.all(asked);
    location.reload();
  };

  addEventListener('load', ({ target }) => came.add(target), true);
  addEventListener(
    'error',
    ({ target }) => {
      // Others may have scripts here, too, such as a sign-in. The game can do without them.
      const isOwn = target instanceof HTMLScriptElement && target.src.startsWith(`${location.origin}/`);
      if (isOwn && target.type === 'module') window.beginAnew!(true);
    },
    true,
  );

  /** Minutes without a further file after which the page gives up. Who keeps no notes can't count how often it did. */
  const patience = (change = (minutes: number) => minutes): number => {
    try {
      const minutes = change(Number(sessionStorage.getItem('patience')) || 1);
      sessionStorage.setItem('patience', `${minutes}`);
      return minutes;
    } catch {
      return 10;
    }
  };
  const longest = patience() * MINUTE;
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
    // The line may only be slow.
    patience((minutes) => minutes + 1);
    window.beginAnew!(true);
  }, SECOND);
  window.endWatch = () => {
    end();
    // What still comes then is too late.
    if (!isLeaving) patience(() => 1);
  };
}
