import { Component, component, type Node, NodeEvent, tween } from '@quorvane/stage';

interface SpeechIndexes {
  /** The index of the first `DialogRecord` that is played. */
  begin: number;
  /** Records before this one don't wait for a tap after their last speech. */
  start: number;
  /** The last record that is played. */
  end: number;
  /** `begin` for the first speech, one more for each later one. A record can have several speeches. */
  current: number;
}

const APPEAR_SECONDS = 0.2;

/** A box in which characters speak to the player. Scenarios control it, and subclasses show its content. */
@component('DialogComponent')
export class DialogComponent extends Component {
  /** Sent by `DialogScenarioBuilder`, with the box as argument. The game doesn't listen to them. */
  static readonly Events = {
    /** A dialog is about to appear. */
    SHOW: Symbol('DialogComponent.SHOW'),
    /** A dialog is about to disappear. */
    HIDE: Symbol('DialogComponent.HIDE'),
    /** A dialog has ended that the player skipped. */
    SKIP: Symbol('DialogComponent.SKIP'),
    /** The next speech is about to appear. */
    SPEECH: Symbol('DialogComponent.SPEECH'),
  } as const;

  /** Lets the player skip the rest, where the scenario allows it. */
  _buttonSkip: Node | null = null;

  #id: unknown = null;
  #options: unknown = null;
  #isSkipAll = false;
  #isShown = false;
  readonly #speeches: SpeechIndexes = { begin: 0, start: 0, end: 0, current: 0 };

  /** The `id` of the tutorial step. Only for listeners of the events, like `options`. */
  get id(): unknown {
    return this.#id;
  }
  /** The `options` of the record that is played, or of the last one that had any. */
  get options(): unknown {
    return this.#options;
  }
  get speeches(): Readonly<SpeechIndexes> {
    return this.#speeches;
  }

  /** Whether the player has skipped the rest of this dialog. */
  get isSkipAll(): boolean {
    return this.#isSkipAll;
  }

  override onLoad(): void {
    this._buttonSkip?.on(NodeEvent.TOUCH_END, this.skipAll, this);
  }

  skipAll(): void {
    this.#isSkipAll = true;
    this.skipSpeech();
  }

  /** Forgets that the player has skipped a dialog, so that the next one in this box is played. */
  stopSkipping(): void {
    this.#isSkipAll = false;
  }

  /**
   * Fades the box in, unless it is shown already; the caller activates its node. Anything but a number means
   * the usual time.
   */
  async show(seconds: unknown = APPEAR_SECONDS): Promise<void> {
    if (this.#isShown) return;
    this.#isShown = true;
    this.node.opacity = 0;
    await tween(this.node)
      .to(typeof seconds === 'number' ? seconds : APPEAR_SECONDS, { opacity: 255 })
      .start().finished;
  }

  async hide(_duration?: unknown): Promise<void> {
    this.#isShown = false;
    this.stopSkipping();
    this.node.active = false;
  }

  /** Called before a step's first speech. */
  async begin(): Promise<void> {}

  /** Called after a step's last speech, but not in state "stay"; in state "end" again after the last tap. */
  async end(): Promise<void> {}

  async setId(id: unknown): Promise<void> {
    this.#id = id;
  }

  async setSpeechBeginIndex(index: number): Promise<void> {
    this.#speeches.begin = index;
  }
  async setSpeechStartIndex(index: number): Promise<void> {
    this.#speeches.start = index;
  }
  async setSpeechEndIndex(index: number): Promise<void> {
    this.#speeches.end = index;
  }
  async setSpeechIndex(index: number): Promise<void> {
    this.#speeches.current = index;
  }

  async setSkippable(flag: boolean): Promise<void> {
    if (this._buttonSkip) this._buttonSkip.active = flag;
  }

  async setOptions(options: unknown): Promise<void> {
    this.#options = options;
  }

  /** Sets who takes part, by key. */
  async setHeroes(_heroes: readonly string[]): Promise<void> {}

  async setHeroEmotion(_hero: string, _emotion: string): Promise<void> {}

  async setSpeaker(_hero: string): Promise<void> {}

  async setEmotion(_emotion: string): Promise<void> {}

  /** Resolves when the whole text is visible. */
  async setSpeech(_text: string): Promise<void> {}

  /** Called with "show" when the box has appeared, and with the step's `DialogState` after its speeches. */
  async setState(_state: string): Promise<void> {}

  /** Speeds up the current speech. */
  skipSpeech(): void {}
}
