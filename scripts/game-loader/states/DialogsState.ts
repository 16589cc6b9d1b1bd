import { globals, NotFoundError } from '@quorvane/stage';
import { LoadingState } from '../LoadingState';

const TABLE = 'meta/dialogs/config';

/** Loads what the characters say, once. When the connection fails, a later load tries again. */
export class DialogsState extends LoadingState {
  static readonly PROGRESS_KEY = 'gameLoaderDialogsStateProgress';
  private isDone = false;

  protected override async _load(): Promise<void> {
    if (this.isDone) return;
    this.context.asyncEmitAnalyticsEvent('game', 'loadDialogsStarted');
    const rows = await this.getRows();
    globals._dialogs ??= [];
    globals._dialogs.push(...rows);
  }

  private getRows(): Promise<object[]> {
    const progress = this._progressOf(DialogsState.PROGRESS_KEY);
    return new Promise((resolve) => {
      const done = (error: unknown, content: unknown): void => {
        if (error) console.error('Error in ', error, TABLE);
        this.isDone = !error || error instanceof NotFoundError;
        resolve(error ? [] : (content as object[]));
      };
      this.context.gameHelper.getResource(TABLE, done, false, progress);
    });
  }
}
