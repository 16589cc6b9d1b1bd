interface Fields {
  ticker?: string;
  title?: string;
  text?: string;
  delay?: number;
}

/** One reminder. Its texts are keys of the player's language. */
export class LocalNotificationMessage {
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
