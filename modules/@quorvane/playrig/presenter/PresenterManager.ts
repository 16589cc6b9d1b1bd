/** Controls one part of a screen. */
export interface Presenter<Arguments = never> {
  init(args: Arguments): unknown;
  run?(): unknown;
  release?(): unknown;
}

export interface PresenterManagerOptions {
  presenters: Readonly<Record<string, Presenter>>;
}

/** Manages a screen's presenters, calling them one after another. */
export class PresenterManager {
  private readonly presenters: Readonly<Record<string, Presenter>>;

  constructor({ presenters }: PresenterManagerOptions) {
    this.presenters = presenters;
  }

  getPresenter<T extends Presenter = Presenter>(name: string): T | null {
    return Object.hasOwn(this.presenters, name) ? (this.presenters[name] as T) : null;
  }

  /** Passes each presenter the entry under its own name. */
  async init(args: Readonly<Record<string, unknown>> = {}): Promise<void> {
    for (const [name, presenter] of Object.entries(this.presenters))
      await presenter.init(args[name] as never);
  }

  async run(): Promise<void> {
    for (const presenter of Object.values(this.presenters)) await presenter.run?.();
  }

  release(): void {
    for (const presenter of Object.values(this.presenters)) presenter.release?.();
  }
}
