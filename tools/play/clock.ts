/** How the page's time stands. */
export interface PlayClock {
  /** Milliseconds that were given to the game, or jumped over, since the page opened. */
  passed: number;
  isPainting: boolean;
  /** Requests that nobody has answered yet. */
  asked: number;
  /** From now on time only passes by `pass`. Until then it passes by itself, but for what comes over the line. */
  stop(): void;
  /** Timers that are due ring, then comes a frame. */
  pass(milliseconds: number): void;
}

declare global {
  interface Window {
    playClock?: PlayClock;
  }
}

/** Runs in the page before anything else: the game's time is the player's from then on. */
export function takeClock(date: string): void {
  const EARLIER = 'play-clock';
  /** Milliseconds that a slow frame takes at most. */
  const LONGEST_FRAME = 100;
  /** Higher than those of any real timer. */
  let lastId = 1e12;
  const RealDate = Date;
  const offset = date ? RealDate.parse(date) - RealDate.now() : 0;
  const earlier = Number(sessionStorage.getItem(EARLIER));
  let isStopped = false;
  let lastFrame = performance.now();
  const firstFrame = lastFrame;
  let given = 0;
  let frames: FrameRequestCallback[] = [];
  const timers = new Map<number, { due: number; every: number; ring: () => void }>();
  const realTime = () => RealDate.now() + offset;
  const openedAt = realTime();

  const clock: PlayClock = {
    passed: 0,
    isPainting: true,
    asked: 0,
    stop() {
      isStopped = true;
    },
    pass(milliseconds) {
      given += milliseconds;
      clock.passed += milliseconds;
      const due = [...timers].filter(([, timer]) => timer.due <= given).sort(([, a], [, b]) => a.due - b.due);
      for (const [id, timer] of due) {
        // An earlier one may have taken it back.
        if (!timers.has(id)) continue;
        if (timer.every) timer.due = given + timer.every;
        else timers.delete(id);
        try {
          timer.ring();
        } catch (error) {
          reportError(error);
        }
      }
      const now = frames;
      frames = [];
      for (const frame of now) frame(firstFrame + given);
    },
  };
  const now = () => openedAt + earlier + clock.passed;
  window.playClock = clock;
  window.addEventListener('pagehide', () => sessionStorage.setItem(EARLIER, String(now() - realTime())));
  window.Date = new Proxy(RealDate, {
    construct: (real, parts: []) => (parts.length > 0 ? new real(...parts) : new real(now())),
    get: (real, name) => (name === 'now' ? now : Reflect.get(real, name)),
  });

  for (const [start, end] of [
    ['setTimeout', 'clearTimeout'],
    ['setInterval', 'clearInterval'],
  ] as const) {
    const realStart = window[start].bind(window) as (ring: () => void, wait: number) => number;
    const realEnd = window[end].bind(window);
    const own = (ring: (...values: unknown[]) => void, wait = 0, ...values: unknown[]) => {
      const call = () => ring(...values);
      // What only waits for its turn has it while time stands still, too.
      if (!(wait > 0)) return realStart(call, wait);
      timers.set(++lastId, { due: given + wait, every: start === 'setInterval' ? wait : 0, ring: call });
      return lastId;
    };
    Object.assign(window, { [start]: own, [end]: (id?: number) => timers.delete(id!) || realEnd(id) });
  }

  const ask = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (frame) => frames.push(frame);
  const passByItself = (time: number) => {
    if (isStopped) return;
    if (clock.asked === 0) clock.pass(Math.min(time - lastFrame, LONGEST_FRAME));
    lastFrame = time;
    ask(passByItself);
  };
  ask(passByItself);
  const fetchReally = window.fetch.bind(window);
  window.fetch = async (...request) => {
    clock.asked++;
    try {
      return await fetchReally(...request);
    } finally {
      clock.asked--;
    }
  };
  const { prototype } = WebGL2RenderingContext;
  for (const paint of ['drawElements', 'drawArrays'] as const) {
    const own = prototype[paint] as (...values: unknown[]) => void;
    prototype[paint] = function (this: WebGL2RenderingContext, ...values: unknown[]) {
      // A photo of the game is none of the screen's business, and can't be made up for later.
      if (clock.isPainting || this.getParameter(this.FRAMEBUFFER_BINDING)) own.apply(this, values);
    };
  }
}
