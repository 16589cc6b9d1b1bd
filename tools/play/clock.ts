/** How the page's time stands. */
export interface PlayClock {
  /** Milliseconds that were given to the game, or jumped over, since the page opened. */
  passed: number;
  /** Work that is done beside the game, such as requests, and not yet over. */
  asked: number;
  /** From now on time only passes by `pass`. Until then it hurries, but waits for what comes over the line. */
  stop(): void;
  /** Time hurries again. */
  goOn(): void;
  /** Timers that are due ring, then comes a frame. */
  pass(milliseconds: number): void;
  /** Leaves the machine to others for a moment, in which the game's time doesn't pass. */
  rest(): Promise<void>;
}

declare global {
  interface Window {
    playClock?: PlayClock;
  }
}

/** Runs in the page before anything else: the game's time is the player's from then on. */
export function takeClock(date: string): void {
  const EARLIER = 'play-clock';
  /** How often time passes while the screen shows one frame. */
  const PACE = 6;
  /** Milliseconds that pass at once, and while a finger is down. */
  const [STEP, SHORT_STEP] = [50, 16];
  /** Milliseconds. */
  const REST = 5;
  /** Higher than those of any real timer. */
  let lastId = 1e12;
  const RealDate = Date;
  const earlier = Number(sessionStorage.getItem(EARLIER));
  let isStopped = false;
  let isPassing = false;
  const firstFrame = performance.now();
  let given = 0;
  let frames: FrameRequestCallback[] = [];
  const timers = new Map<number, { due: number; every: number; ring: () => void }>();
  /** A named day stands still: a page that opens later goes on where the last one stopped. */
  const realTime = () => (date ? RealDate.parse(date) : RealDate.now());
  const openedAt = realTime();

  const clock: PlayClock = {
    passed: 0,
    asked: 0,
    stop() {
      isStopped = true;
    },
    goOn() {
      isStopped = false;
      keepPassing();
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
    rest: () => new Promise((resolve) => realTimeout(resolve, REST)),
  };
  const now = () => openedAt + earlier + clock.passed;
  window.playClock = clock;
  window.addEventListener('pagehide', () => sessionStorage.setItem(EARLIER, String(now() - realTime())));
  window.Date = new Proxy(RealDate, {
    construct: (real, parts: []) => (parts.length > 0 ? new real(...parts) : new real(now())),
    get: (real, name) => (name === 'now' ? now : Reflect.get(real, name)),
  });

  // What only waits for its turn has it while time stands still, too, and without the pause of a real timer.
  const turns = new Set<number>();
  const start =
    (isEvery: boolean) =>
    (ring: (...values: unknown[]) => void, wait = 0, ...values: unknown[]) => {
      const id = ++lastId;
      const call = () => ring(...values);
      if (wait > 0 || isEvery) {
        timers.set(id, { due: given + wait, every: isEvery ? Math.max(wait, 1) : 0, ring: call });
      } else {
        turns.add(id);
        void scheduler.postTask(() => {
          if (turns.delete(id)) call();
        });
      }
      return id;
    };
  const end = (id?: number) => void (timers.delete(id!) || turns.delete(id!));
  const realTimeout = window.setTimeout.bind(window);
  Object.assign(window, {
    setTimeout: start(false),
    clearTimeout: end,
    setInterval: start(true),
    clearInterval: end,
  });

  // A touch lasts as long as the finger stays, however fast the game is.
  let isTouched = false;
  window.addEventListener('touchstart', () => (isTouched = true), true);
  for (const end of ['touchend', 'touchcancel'])
    window.addEventListener(end, () => (isTouched = false), true);
  const ask = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (frame) => frames.push(frame);
  const passByItself = async () => {
    for (let step = 0; step < (isTouched ? 1 : PACE) && !isStopped; step++) {
      if (clock.asked === 0) clock.pass(isTouched ? SHORT_STEP : STEP);
      await new Promise((resolve) => setTimeout(resolve));
    }
    isPassing = !isStopped;
    if (isPassing) ask(passByItself);
  };
  /** However often it is told to go on, time passes once. */
  const keepPassing = () => {
    if (!isPassing) ask(passByItself);
    isPassing = true;
  };
  keepPassing();
  const count = async <Result>(work: Promise<Result>): Promise<Result> => {
    clock.asked++;
    try {
      return await work;
    } finally {
      clock.asked--;
    }
  };
  const fetchReally = window.fetch.bind(window);
  window.fetch = (...request) => count(fetchReally(...request));
  const { prototype } = XMLHttpRequest;
  const sendReally = prototype.send;
  prototype.send = function (body) {
    void count(new Promise((resolve) => this.addEventListener('loadend', resolve)));
    sendReally.call(this, body);
  };
  const decodeReally = BaseAudioContext.prototype.decodeAudioData;
  BaseAudioContext.prototype.decodeAudioData = function (sound) {
    return count(decodeReally.call(this, sound));
  };
}
