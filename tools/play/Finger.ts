import type { CDPSession, Page } from 'playwright-core';

export type Point = { x: number; y: number };

const DRAG_STEPS = 4;

/** Touches the page like a real finger, which moves over it in steps. */
export class Finger {
  private constructor(
    private readonly session: CDPSession,
    private readonly afterTouch: () => Promise<void>,
  ) {}

  /** `afterTouch` is called after each event of a touch: its start, its moves and its end. */
  static async on(page: Page, afterTouch = async (): Promise<void> => {}): Promise<Finger> {
    return new Finger(await page.context().newCDPSession(page), afterTouch);
  }

  async tap(place: Point): Promise<void> {
    await this.touch('touchStart', place);
    await this.touch('touchEnd');
  }

  async drag(from: Point, to: Point, steps = DRAG_STEPS): Promise<void> {
    await this.touch('touchStart', from);
    for (let step = 1; step <= steps; step++) {
      const progress = step / steps;
      await this.touch('touchMove', {
        x: from.x + (to.x - from.x) * progress,
        y: from.y + (to.y - from.y) * progress,
      });
    }
    await this.touch('touchEnd');
  }

  private async touch(type: 'touchStart' | 'touchMove' | 'touchEnd', point?: Point): Promise<void> {
    await this.session.send('Input.dispatchTouchEvent', { type, touchPoints: point ? [point] : [] });
    await this.afterTouch();
  }
}
