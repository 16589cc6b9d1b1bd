import { reportError } from '@quorvane/stage';
import { PipelineProcessSystem, type SystemKey, SystemKeys, type World } from '../../engine';
import type { Animation } from '../animations';
import type { AnimationQueue, GameActionEntry, GameActionPipeline, QueuedEntry } from './AnimationQueue';
import { dismiss, playAfter, predecessorOf, register } from './turns';

/**
 * Shows what the rules did. It builds animations in each pass and plays them after the run, with the
 * board's input locked. Runs that overlap play side by side, but each item moves in the order of the passes.
 */
export class GameActionSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<GameActionSystem> = SystemKeys.GameActionSystem.KEY;
  static readonly TYPE_WAIT = 'wait';
  static readonly TYPE_SETTLED = 'settled';
  /** All animations have ended, or a run had none to show, even while those of an earlier run still play. */
  static readonly EVENT_END = 'end';

  private _pending: QueuedEntry[][] = [];
  private _playingQueues = 0;
  /** What groups of the type "settled" wait for: all earlier groups that were not the last of their entry. */
  private _settled: Promise<unknown> = Promise.resolve();
  private _isSkipping = false;
  /** The stages that can't be skipped. If the rest is, the first of them plays. */
  private _finalQueue: QueuedEntry[][] = [];

  constructor(
    protected readonly _world: World,
    private _pipeline: GameActionPipeline = [],
  ) {
    super();
  }

  setPipeline(pipeline: GameActionPipeline): void {
    this._pipeline = pipeline;
  }

  hasActiveAnimationPipeline(): boolean {
    return this._playingQueues !== 0;
  }

  override preProcess(): void {
    // If a rule failed after this system had built, what the run did before that is still shown.
    if (this._pending.length > 0) this._playPending();
  }

  override process(): boolean {
    this._processState();
    return false;
  }

  override postProcess(_changed: boolean): void {
    this.animate();
  }

  /** Builds once more, for states that were set after the last pass, and plays it all. */
  animate(suppressEnd = false): void {
    this._processState();
    this._playPending(suppressEnd);
  }

  protected _processState(): void {
    try {
      for (const stage of this._pipeline) this._buildStage(stage);
    } catch (error) {
      // The run ends here. What is already built is queued on its items and would hold up all that follow.
      this._playPending();
      throw error;
    }
  }

  private _buildStage(stage: readonly GameActionEntry[]): void {
    const queued: QueuedEntry[] = [];
    for (const { builder, state = [], type = 'wait', skippable = true } of stage) {
      const keys = Array.isArray(state) ? state : [state];
      const states = keys.map((key) => this._world.getState(key));
      if (keys.length > 0 && states.every((found) => found === null)) continue;
      const groups = builder.build(...states);
      if (groups.length === 0) continue;
      register(groups.flat());
      // A stage is queued with its first entry; one without any is left out.
      if (queued.push({ type, skippable, groups }) === 1) this._pending.push(queued);
    }
  }

  private _playPending(suppressEnd = false): void {
    const queue = this._pending;
    this._pending = [];
    if (queue.length > 0) this._start(this.prepareQueue(queue), suppressEnd);
    // Announced after the run, as it would be if there were something to show.
    else if (!suppressEnd) queueMicrotask(() => this._announceEnd());
  }

  private _start(queue: AnimationQueue, suppressEnd: boolean): void {
    this._playingQueues++;
    this._world.lockInput();
    this._processAnimationQueue(queue, suppressEnd);
  }

  /** Plays stage after stage. An empty queue is done before the call returns. */
  protected async _processAnimationQueue(queue: AnimationQueue, suppressEnd: boolean): Promise<void> {
    let remaining = queue;
    while (remaining.length > 0) {
      await Promise.all(remaining[0].flatMap((entry) => this._playEntry(entry)));
      remaining = this.prepareQueue(remaining.slice(1));
    }
    this._world.unlockInput();
    this._playingQueues--;
    if (this._playingQueues === 0 && !suppressEnd) this._announceEnd();
  }

  /**
   * Starts each group of an entry as soon as it can. Groups of the type "wait" never wait for each other, but
   * each also waits for what the groups before it wait for.
   */
  private _playEntry({ type, groups }: QueuedEntry): Promise<void>[] {
    const ofEntry = new Set<Animation>();
    const predecessors: Promise<void>[] = [];
    let settled: Promise<void>[] = [];
    return groups.flatMap((group) => {
      for (const { animation } of group) ofEntry.add(animation);
      for (const record of group) {
        const predecessor = predecessorOf(record);
        if (predecessor && !ofEntry.has(predecessor)) predecessors.push(predecessor.wait);
      }
      if (settled.length > 0) this._settled = Promise.all([this._settled, ...settled]).then(() => {});
      const start = type === GameActionSystem.TYPE_SETTLED ? this._settled : Promise.all(predecessors);
      const turns = group.map((record) => playAfter(record, start));
      settled = turns.map((turn) => turn.settled);
      return turns.map((turn) => turn.ended);
    });
  }

  /**
   * Called before each stage with those that are left. Stores the unskippable ones as the final queue, unless
   * there is one. Once skipping has been requested, drops all that are left.
   */
  prepareQueue(queue: AnimationQueue): AnimationQueue {
    if (this._isSkipping) {
      for (const { groups } of queue.flat()) groups.flat().forEach(dismiss);
      return [];
    }
    if (this._finalQueue.length === 0) {
      const unskippable = queue.map((stage) => stage.filter((entry) => !entry.skippable));
      this._finalQueue = unskippable.filter((stage) => stage.length > 0);
      // The final queue starts at once when the rest is skipped.
      for (const entry of this._finalQueue[0] ?? []) entry.type = GameActionSystem.TYPE_WAIT;
    }
    return queue;
  }

  /**
   * Drops what hasn't started yet, and all later runs. Of the unskippable stages only the first still plays;
   * if there is none, nothing is skipped.
   */
  skipAnimations(): void {
    if (this._isSkipping || this._finalQueue.length === 0) return;
    this._isSkipping = true;
    this._start(this._finalQueue, false);
  }

  /** Lets the next run set its own final queue; an existing one is never replaced. */
  resetFinalQueue(): void {
    this._finalQueue = [];
  }

  private _announceEnd(): void {
    try {
      this.events.emit(GameActionSystem.EVENT_END).catch(reportError);
    } catch (error) {
      reportError(error);
    }
  }
}
