import { EventEmitter, type PlainRecord } from '@quorvane/corebits';
import type { ChangedPixel } from '../ChangedPixel';
import type { Painter } from '../Painter';
import type { Rectangle } from '../utils/Rectangle';

export interface PainterModuleOptions {
  /** Maps this module's names for other modules to their keys in the painter. */
  imports?: Readonly<Record<string, string>>;
  /**
   * When the queue has this many batches, a new one replaces the last one that waits. Those handled since the
   * queue was last empty count, too. Unset or 0: no limit.
   */
  changesHandlingQueueMaxSize?: number;
}

type Changes = readonly ChangedPixel[];
type Batch = [changes: Changes, isStart: boolean, answer: unknown];

/**
 * Receives every batch of changed pixels: at once in `_beforeHandlingChanges`, then one batch at a time in
 * `_handleChanges`, for work that takes longer. `isStart` marks the batch with which `Painter.start` reports
 * every pixel.
 */
export class PainterModule extends EventEmitter {
  /** What the module watches over has changed. The module's class decides about the arguments. */
  static readonly EVENT_CHANGE = 'change';

  private painter: Painter | null = null;
  private readonly imported = new Map<string, PainterModule>();
  private enabled = false;
  private initOptions: PlainRecord | null = null;
  private initialisation: Promise<void> | null = null;
  /** All batches since the queue was last empty, including those already handled. */
  private queue: Batch[] = [];
  /** The position in `queue` of the batch being handled. */
  private index = 0;
  /** Resolves when the queue is empty. */
  private run: Promise<void> = Promise.resolve();

  constructor(private readonly moduleOptions: PainterModuleOptions = {}) {
    super();
  }

  protected get _painter(): Painter {
    if (!this.painter) throw new Error('Painter module: not registered');
    return this.painter;
  }
  protected get _world(): Rectangle {
    return this._painter.worldRectangle as Rectangle;
  }
  protected get _isEnabled(): boolean {
    return this.enabled;
  }

  protected _emitChange(...args: unknown[]): Promise<unknown> {
    return this.emit(PainterModule.EVENT_CHANGE, ...args);
  }

  protected _init(_options: PlainRecord): Promise<void> | void {}

  /**
   * Returning false ignores the batch; any other answer queues it and is passed on to the hooks below. If
   * this method emits an event and a listener uses a tool, it is called again before it has returned.
   */
  protected _beforeHandlingChanges(_changes: Changes, _isStart: boolean): unknown {
    return false;
  }

  protected _handleChanges(_changes: Changes, _isStart: boolean, _answer: unknown): Promise<void> | void {}

  /** Called with the last batch once the queue is empty. */
  protected _afterHandlingLastChangesInQueue(
    _changes: Changes,
    _isStart: boolean,
    _answer: unknown,
  ): Promise<void> | void {}

  /** Returns what this module adds to the context of every tool use. */
  getToolContext(): PlainRecord {
    return {};
  }

  /** Returns a function that undoes everything that tools change in this module from now on. */
  rememberState(): () => void {
    return () => {};
  }

  register(painter: Painter): void {
    this.painter = painter;
    for (const [alias, key] of Object.entries(this.moduleOptions.imports ?? {})) {
      const module = painter.getModule(key);
      if (!module) throw new Error(`Unknown module to import: ${key}`);
      this.imported.set(alias, module);
    }
  }

  setInitOptions(options: PlainRecord = {}): void {
    this.initOptions = options;
  }

  /** Runs once, after the imported modules. `importers` are the modules that wait for this one. */
  init(importers: readonly PainterModule[] = []): Promise<void> {
    if (!this.initOptions)
      return Promise.reject(
        new Error('Painter module: no init options. Use setInitOptions() before init().'),
      );
    if (importers.includes(this)) return Promise.reject(new Error('Painter module: circular import'));
    this.initialisation ??= this.initialise(this.initOptions, [...importers, this]);
    return this.initialisation;
  }

  afterChanges(changes: Changes, isStart = false): Promise<void> {
    if (!this.enabled) return Promise.resolve();
    const answer = this._beforeHandlingChanges(changes, isStart);
    if (answer === false) return Promise.resolve();
    const batch: Batch = [changes, isStart, answer];
    const limit = this.moduleOptions.changesHandlingQueueMaxSize || Number.POSITIVE_INFINITY;
    const last = this.queue.length - 1;
    // Never replaces the batch being handled, since the new one would then be skipped.
    if (this.queue.length >= limit && last > this.index) this.queue[last] = batch;
    else this.queue.push(batch);
    if (last < 0) this.run = this.handleQueue();
    return this.run;
  }

  /**
   * Ignores all later batches. Resolves when the current one has been handled or, without `skipPending`, all
   * that wait.
   */
  disable(skipPending = true): Promise<void> {
    if (!this.enabled) return Promise.resolve();
    this.enabled = false;
    // `handleQueue` stops after the current batch if `index` is already at the end.
    if (skipPending && this.queue.length > 0) this.index = this.queue.length - 1;
    return this.run;
  }

  enable(): void {
    this.enabled = true;
  }

  _getModule<M extends PainterModule = PainterModule>(alias: string): M {
    const module = this.imported.get(alias);
    if (!module) throw new Error(`PainterModule: module "${alias}" not imported`);
    return module as M;
  }

  subscribeToChanges(listener: (...args: never[]) => unknown): void {
    this.on(PainterModule.EVENT_CHANGE, listener);
  }

  unsubscribeToChanges(listener: (...args: never[]) => unknown): void {
    this.remove(PainterModule.EVENT_CHANGE, listener);
  }

  private async initialise(options: PlainRecord, importers: readonly PainterModule[]): Promise<void> {
    await Promise.all([...this.imported.values()].map((module) => module.init(importers)));
    await this._init(options);
    this.enabled = true;
  }

  /** A failed batch fails the run, but only after the others have had their turn. */
  private async handleQueue(): Promise<void> {
    const failures: unknown[] = [];
    for (;;) {
      const batch = this.queue[this.index];
      // Lets the code that changed the pixels finish first.
      await null;
      try {
        await this._handleChanges(...batch);
      } catch (error) {
        failures.push(error);
      }
      if (this.index < this.queue.length - 1) {
        this.index++;
        continue;
      }
      this.index = 0;
      this.queue = [];
      await this._afterHandlingLastChangesInQueue(...batch);
      if (failures.length > 0) throw failures[0];
      return;
    }
  }
}
