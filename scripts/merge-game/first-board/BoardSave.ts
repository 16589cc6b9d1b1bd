/*
 * Writes the board, its tasks and the wallet as one JSON text under one key, and reads them back
 * whole or not at all. A save only notes what to write and starts a timer; the timer, or an early
 * call to flush, does the serializing.
 */
import { reportError, storage } from '@quorvane/stage';
import {
  type GridRecord,
  type SavedTaskCollection,
  SyncAdapter,
  type World,
} from '@quorvane/tesselix/engine';
import type { SavedWallet, Wallet } from './Wallet';

const KEY = 'first-board';
/** A few quick merges are written once. */
const DELAY = 1000;

export interface SavedBoard {
  tiles: GridRecord;
  tasks: SavedTaskCollection;
  wallet: SavedWallet;
}

/** Keeps the board on this device. */
export class BoardSave extends SyncAdapter {
  private _timer: ReturnType<typeof setTimeout> | null = null;
  private _write = (): void => {};

  constructor(private readonly _wallet: Wallet) {
    super();
  }

  static read(): SavedBoard | null {
    try {
      const saved: Partial<SavedBoard> | null = JSON.parse(storage.get(KEY) ?? 'null');
      const { tiles, tasks, wallet } = saved ?? {};
      return tiles && tasks && wallet ? { tiles, tasks, wallet } : null;
    } catch (error) {
      reportError(error);
      return null;
    }
  }

  override save({ components: { tiles, tasks } }: World): boolean {
    // The closure serializes when it runs, so the write after a burst holds the state of that
    // later moment.
    this._write = () => {
      const saved = { tiles: tiles.serialize(), tasks: tasks.serialize(), wallet: this._wallet.serialize() };
      storage.set(KEY, JSON.stringify(saved));
    };
    // A running timer is left alone: moves at 0, 300 and 900 ms are all written at 1000.
    this._timer ??= setTimeout(() => this.flush(), DELAY);
    return true;
  }

  /** Writes at once what still waits, as before the page is left. */
  flush(): void {
    if (!this._timer) return;
    clearTimeout(this._timer);
    // Cleared before the write, so a write that throws doesn't keep the next save from starting a
    // timer.
    this._timer = null;
    try {
      this._write();
    } catch (error) {
      reportError(error);
    }
  }
}
