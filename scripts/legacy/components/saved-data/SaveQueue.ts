import { pause } from '#scripts/common/waits';

/** Milliseconds after which a save no longer waits for unfinished work. */
const MAX_WORK_TIME = 3000;

interface PlannedSave {
  /** Resolves to true when the record was stored. */
  done: Promise<boolean>;
  /** Ends the pause before the save. */
  hurry(): void;
}

/** Decides when to write the record: once for what changes together, with a pause between ordinary saves. */
export class SaveQueue {
  /** The save that all requests join until its writing begins. */
  private next: PlannedSave | null = null;
  /** Ends with the latest save. */
  private last: Promise<unknown> = Promise.resolve();
  /** Ends with the pause after the latest save. */
  private quiet: Promise<void> = Promise.resolve();
  /** What `inOneSave` is running. */
  private readonly works = new Set<Promise<unknown>>();

  constructor(
    private readonly write: () => Promise<boolean>,
    /** Returns the length of the pause between two ordinary saves, in milliseconds. */
    private readonly delay: () => number,
  ) {}

  /** Saves after the pause. */
  saveSoon(): Promise<boolean> {
    return this.plan().done;
  }

  /** Saves without waiting for the pause. */
  saveNow(): Promise<boolean> {
    const { done, hurry } = this.plan();
    hurry();
    return done;
  }

  /** Nothing is written until the work has ended, or `MAX_WORK_TIME` is over. */
  async inOneSave<T>(work: () => Promise<T>): Promise<T> {
    const running = work();
    const end = running.catch(() => {});
    this.works.add(end);
    try {
      return await running;
    } finally {
      this.works.delete(end);
    }
  }

  private plan(): PlannedSave {
    if (this.next) return this.next;
    let hurry = (): void => {};
    const urgent = new Promise<void>((resolve) => {
      hurry = resolve;
    });
    const done = this.writeInTurn(this.last, urgent);
    this.last = done.catch(() => {});
    this.next = { done, hurry };
    return this.next;
  }

  private async writeInTurn(last: Promise<unknown>, urgent: Promise<void>): Promise<boolean> {
    await Promise.race([this.quiet, urgent]);
    await last;
    if (this.works.size > 0) {
      // Work that hangs must not keep the rest of the game from being saved.
      let hasWaited = false;
      const limit = pause(MAX_WORK_TIME).then(() => {
        hasWaited = true;
      });
      // Nothing may be awaited between this check and the write, or the next work could begin meanwhile.
      while (this.works.size > 0 && !hasWaited) await Promise.race([Promise.all(this.works), limit]);
    }
    this.next = null;
    try {
      return await this.write();
    } finally {
      const delay = this.delay();
      this.quiet = delay > 0 ? pause(delay) : Promise.resolve();
    }
  }
}
