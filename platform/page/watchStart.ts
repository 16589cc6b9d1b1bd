import type { PageTextKey } from './pageTexts';

declare const pageNotice: (key: PageTextKey) => HTMLElement;

declare global {
  interface Window {
    /** Called when all code is there, or when something else keeps the game from starting. */
    endWatch?(): void;
    /** Called when code has arrived but can't be read. It exists until `endWatch` is called. */
    fetchAnew?(): Promise<void>;
  }
}

/**
 * Reloads the page when a file of code doesn't arrive, and tells the player. Until the game's code is there,
 * nothing else could do this; later the game itself restarts with `beginAnew`. The build writes this function
 * into the page, so apart from `pageNotice` it can use nothing from outside.
 */
export function watchStart(): void {
  /** Milliseconds. */
  const [SECOND, RETRY_DELAY, ANSWER_TIMEOUT, MINUTE] = [1000, 2000, 5000, 60_000];
  /** After this many restarts in vain, the page waits until the server no longer refuses its code. */
  const MOST_RESTARTS = 3;
  /** Then it restarts anyway: the network may ask the player to sign in, which he only sees after a restart. */
  const LONGEST_REFUSAL = 10 * MINUTE;
  /** After this many tries, code that can't be read wasn't cut off: the fault is in the code itself. */
  const MOST_CUTS = 4;
  let isLeaving = false;
  let isFetching = false;

  const ask = (file: string, init?: RequestInit): Promise<boolean> =>
    fetch(file, { ...init, signal: AbortSignal.timeout(ANSWER_TIMEOUT) }).then(
      ({ ok, status, body, headers }) => {
        // The page loads the content itself when it restarts.
        body?.cancel();
        // The browser may keep a network's login page in place of the file, and for weeks.
        const isPage = headers.get('content-type')?.includes('text/html');
        if (isPage && !init) return ask(file, { cache: 'reload' });
        if (ok) return !(isPage && isOurs(file));
        // A bot protection may ask the player something, which he only sees after a restart. If one restart hasn't
        // led to the game, it refuses the code without a question.
        return (status === 403 || status === 405) && count('vainRestarts') === 0;
      },
      () => false,
    );
  /** Other scripts on the page, such as a sign-in, aren't needed for the game. */
  const isOurs = (file: string): boolean => file.startsWith(`${location.origin}/assets/`);
  /** Requests all code that the page has asked for so far. */
  const askForCode = (how?: RequestInit): Promise<boolean[]> => {
    const links = document.querySelectorAll<HTMLLinkElement>('link[rel=modulepreload]');
    const scripts = document.querySelectorAll<HTMLScriptElement>('script[type=module]');
    const files = [...[...links].map(({ href }) => href), ...[...scripts].map(({ src }) => src)];
    return Promise.all(files.filter(isOurs).map((file) => ask(file, how)));
  };
  /** Returns the address of the script that the game begins with, if this is a page of the game. */
  const firstScriptOf = (page: Document) =>
    page.querySelector("script[type=module][src^='/assets/']")?.getAttribute('src');
  /** Whether the server now has a newer version, which names other files. Other pages, such as a login, don't count. */
  const isReplaced = async (): Promise<boolean> => {
    const answer = await fetch('/', { cache: 'no-cache', signal: AbortSignal.timeout(MINUTE) });
    const script = firstScriptOf(new DOMParser().parseFromString(await answer.text(), 'text/html'));
    return answer.ok && Boolean(script) && script !== firstScriptOf(document);
  };
  /** Whether the next restart would be in vain as well, because the server still refuses some of the code. */
  const isStillRefused = async (): Promise<boolean> =>
    count('vainRestarts') >= MOST_RESTARTS &&
    performance.now() < LONGEST_REFUSAL &&
    (await askForCode()).includes(false) &&
    !(await isReplaced().catch(() => false));

  window.beginAnew = async (isConnectionLost = false) => {
    if (isLeaving) return;
    isLeaving = true;
    const isServed = () => ask('/', { method: 'HEAD', cache: 'no-store' });
    // Otherwise an error page of the browser or a proxy would replace the game, and never go away by itself.
    if (isConnectionLost || !(await isServed())) {
      pageNotice('noConnectionYet');
      do {
        await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
        // Hanging requests block the connections that the next try needs.
        window.stop();
      } while (!(await isServed()) || (await isStillRefused()));
    }
    // Safari remembers for ever that a preloaded file failed, unless `fetch` requests it.
    await askForCode();
    count('vainRestarts', 1);
    location.reload();
  };

  /**
   * Returns how often this has happened in the tab since the code was last complete, after adding `more`: a start that
   * ended in silence, one with unreadable code, or a restart in vain.
   */
  const count = (what: 'silences' | 'cutOffs' | 'vainRestarts', more = 0): number => {
    try {
      const now = Number(sessionStorage.getItem(what)) + more;
      sessionStorage.setItem(what, `${now}`);
      return now;
    } catch {
      // A tab that can't store anything must not keep restarting.
      return what === 'silences' ? 1 : 10;
    }
  };

  // Some browsers take a truncated file for a complete one, and keep it until `fetch` requests it with
  // `cache: 'reload'`.
  window.fetchAnew = async () => {
    // Each script that needs the broken file reports it.
    if (isFetching) return;
    isFetching = true;
    const canRestart = count('cutOffs', 1) < MOST_CUTS;
    // Other downloads would delay the answers. They start again with the page.
    window.stop();
    const answers = await askForCode({ cache: 'reload' });
    if (canRestart) return answers.includes(false) ? window.beginAnew!(true) : location.reload();
    window.endWatch!();
    pageNotice('startFailed');
  };

  addEventListener(
    'error',
    ({ target, error, filename }) => {
      const isModule = target instanceof HTMLScriptElement && target.type === 'module';
      if (isModule && isOurs(target.src)) window.beginAnew!(true);
      // The page's first code was cut off. None of it runs, so nothing else would notice.
      if (error instanceof SyntaxError && isOurs(filename)) window.fetchAnew?.();
    },
    true,
  );

  /**
   * Milliseconds without another file before the page restarts. As the connection may be slow, the next start
   * then waits a minute longer.
   */
  const longest = (1 + count('silences')) * MINUTE;
  let lastResponse = performance.now();
  let lastCheck = lastResponse;
  const observer = new PerformanceObserver(() => {
    lastResponse = performance.now();
  });
  observer.observe({ type: 'resource' });
  const end = (): void => {
    clearInterval(watch);
    observer.disconnect();
  };
  // A request that gets lost on its way causes no error, so a long silence counts as one.
  const watch = setInterval(() => {
    const now = performance.now();
    // The page stands still while the phone is put away, so this time doesn't count as silence.
    if (now - lastCheck > 2 * SECOND) lastResponse = now;
    lastCheck = now;
    if (now - lastResponse < longest) return;
    end();
    count('silences', 1);
    window.beginAnew!(true);
  }, SECOND);
  window.endWatch = () => {
    end();
    window.fetchAnew = undefined;
    // The page is already restarting, so code that arrives now is too late.
    if (isLeaving) return;
    for (const what of ['silences', 'cutOffs', 'vainRestarts'] as const) count(what, -count(what));
  };
}
