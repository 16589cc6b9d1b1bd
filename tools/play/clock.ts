/** How the page's time stands. */
export interface PlayClock {
  /** Milliseconds that the game has been ahead of the real time since the page opened. */
  passed: number;
  /** Frames come only when they are asked for. */
  isStopped: boolean;
  isPainting: boolean;
}

declare global {
  interface Window {
    playClock?: PlayClock;
  }
}

/** Runs in the page before anything else: the game's time is the player's from then on. */
export function takeClock(date: string): void {
  const EARLIER = 'play-clock';
  const RealDate = Date;
  const offset = date ? RealDate.parse(date) - RealDate.now() : 0;
  const earlier = Number(sessionStorage.getItem(EARLIER));
  const clock: PlayClock = { passed: 0, isStopped: false, isPainting: true };
  const now = () => RealDate.now() + offset + earlier + clock.passed;
  window.playClock = clock;
  window.addEventListener('pagehide', () => sessionStorage.setItem(EARLIER, String(earlier + clock.passed)));
  window.Date = new Proxy(RealDate, {
    construct: (real, parts: []) => (parts.length > 0 ? new real(...parts) : new real(now())),
    get: (real, name) => (name === 'now' ? now : Reflect.get(real, name)),
  });
  const ask = window.requestAnimationFrame.bind(window);
  window.requestAnimationFrame = (frame) => ask((time) => clock.isStopped || frame(time));
  const { prototype } = WebGL2RenderingContext;
  for (const paint of ['drawElements', 'drawArrays'] as const) {
    const own = prototype[paint] as (...values: unknown[]) => void;
    prototype[paint] = function (this: WebGL2RenderingContext, ...values: unknown[]) {
      // A photo of the game is none of the screen's business, and can't be made up for later.
      if (clock.isPainting || this.getParameter(this.FRAMEBUFFER_BINDING)) own.apply(this, values);
    };
  }
}
