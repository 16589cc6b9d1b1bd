/** Controls the page's time. */
export interface PlayClock {
  /**
   * Milliseconds that have passed in the game since the page opened. Adding to it sets the game's date
   * forward without calling timers.
   */
  passed: number;
  /** Number of tasks outside the game, such as requests, that haven't finished yet. */
  pending: number;
  /** From now on time only passes through `pass`. Until then it runs fast, but waits for the network. */
  stop(): void;
  /** Lets time run fast again. */
  goOn(): void;
  /** Moves the game's time on, calls the timers that are due, then draws a frame. */
  pass(milliseconds: number): void;
  /** Waits a few real milliseconds, so that downloads and decoding go on. Doesn't move the game's time. */
  rest(): Promise<void>;
}

declare global {
  interface Window {
    playClock?: PlayClock;
  }
}

/** Takes control of the game's time. Runs in the page before anything else does. */
export function takeClock(date: string): void {
  const LEAD_KEY = 'play-clock';
  /** Steps of time in each frame of the screen. */
  const PACE = 6;
  /** Milliseconds in a step, normally and while a finger is down. */
  const [STEP, SHORT_STEP] = [50, 16];
  /** Milliseconds that `rest` takes. */
  const REST = 5;
  /** Higher than the ids of any real timers. */
  let lastId = 1e12;
  const RealDate = Date;
  /** Milliseconds by which the game's time was ahead of `realTime` when the tab's previous page closed. */
  const lead = Number(sessionStorage.getItem(LEAD_KEY));
  let isStopped = false;
  let isPassing = false;
  const firstFrame = performance.now();
  /** As `clock.passed`, but without what was added to that from outside. Timers and frames go by this. */
  let given = 0;
  let frames: FrameRequestCallback[] = [];
  const timers = new Map<number, { due: number; every: number; ring: () => void }>();
  /** With a given date this stands still, so a page that opens later goes on where the last one stopped. */
  const realTime = () => (date ? RealDate.parse(date) : RealDate.now());
  const openedAt = realTime();

  const clock: PlayClock = {
    passed: 0,
    pending: 0,
    stop() {
      isStopped = true;
    },
    goOn() {
      isStopped = false;
      startPassing();
    },
    pass(milliseconds) {
      given += milliseconds;
      clock.passed += milliseconds;
      const dueTimers = [...timers]
        .filter(([, timer]) => timer.due <= given)
        .sort(([, a], [, b]) => a.due - b.due);
      for (const [id, timer] of dueTimers) {
        // An earlier timer may have cancelled this one.
        if (!timers.has(id)) continue;
        if (timer.every) timer.due = given + timer.every;
        else timers.delete(id);
        try {
          timer.ring();
        } catch (error) {
          reportError(error);
        }
      }
      const requested = frames;
      frames = [];
      for (const frame of requested) frame(firstFrame + given);
    },
    rest: () => new Promise((resolve) => realTimeout(resolve, REST)),
  };
  const now = () => openedAt + lead + clock.passed;
  window.playClock = clock;
  window.addEventListener('pagehide', () => sessionStorage.setItem(LEAD_KEY, String(now() - realTime())));
  window.Date = new Proxy(RealDate, {
    construct: (real, parts: []) => (parts.length > 0 ? new real(...parts) : new real(now())),
    get: (real, name) => (name === 'now' ? now : Reflect.get(real, name)),
  });

  // Timers without a delay run even while time stands still, and without the pause of a real timer.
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

  // While a finger is down, time passes at its normal speed, so that a tap stays short in the game.
  let isTouched = false;
  window.addEventListener('touchstart', () => (isTouched = true), true);
  for (const event of ['touchend', 'touchcancel'])
    window.addEventListener(event, () => (isTouched = false), true);
  const requestFrame = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (frame) => frames.push(frame);
  const passByItself = async () => {
    for (let step = 0; step < (isTouched ? 1 : PACE) && !isStopped; step++) {
      if (clock.pending === 0) clock.pass(isTouched ? SHORT_STEP : STEP);
      await new Promise((resolve) => setTimeout(resolve));
    }
    isPassing = !isStopped;
    if (isPassing) requestFrame(passByItself);
  };
  /** Starts the passing of time only once, however often it is called. */
  const startPassing = () => {
    if (!isPassing) requestFrame(passByItself);
    isPassing = true;
  };
  startPassing();
  const count = async <Result>(work: Promise<Result>): Promise<Result> => {
    clock.pending++;
    try {
      return await work;
    } finally {
      clock.pending--;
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
