// Reminders, and the rules for when the player gets them.

interface Fields {
  ticker?: string;
  title?: string;
  text?: string;
  delay?: number;
}

/** One reminder. Its texts are translation keys. */
export class LocalNotificationMessage {
  /** A short line for the phone's status bar. */
  ticker?: string;
  title?: string;
  text?: string;
  /** Whole seconds until it shows. */
  delay?: number;

  constructor({ ticker, title, text, delay }: Fields = {}) {
    this.ticker = ticker;
    this.title = title;
    this.text = text;
    this.delay = delay;
  }
}

/** A rule that says whether the player should be reminded of something, and when. */
export class LocalNotificationHandler {
  /** The phone's id for the reminder. */
  static readonly ID: number = 0;

  protected readonly message: LocalNotificationMessage | null;

  constructor({ message }: { message?: LocalNotificationMessage | null } = {}) {
    this.message = message ?? null;
  }

  get id(): number {
    return (this.constructor as typeof LocalNotificationHandler).ID;
  }

  /** Returns false if there is nothing to remind the player of. */
  async handle(): Promise<LocalNotificationMessage | false> {
    return this.message ?? false;
  }

  protected remindIn(milliseconds: number): LocalNotificationMessage | false {
    const delay = Math.ceil(milliseconds / 1000);
    // An invalid date gives NaN, which isn't greater than 0 either.
    if (!this.message || !(delay > 0)) return false;
    this.message.delay = delay;
    return this.message;
  }

  protected remindAt(date: Date): LocalNotificationMessage | false {
    return this.remindIn(date.getTime() - Date.now());
  }
}

/** All rules that a build uses. */
export class LocalNotificationHandlers {
  readonly handlers: readonly LocalNotificationHandler[];

  constructor({ handlers = [] }: { handlers?: readonly LocalNotificationHandler[] } = {}) {
    this.handlers = handlers;
  }
}
