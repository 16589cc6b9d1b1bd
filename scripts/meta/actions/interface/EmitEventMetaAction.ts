import type { PlainRecord } from '@quorvane/corebits';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { askScene } from '#scripts/common/waits';

export interface EmitEventMetaActionOptions extends ActionOptions {
  event: string;
  /** Doesn't wait for an answer. */
  async?: boolean;
  /** What the event carries. */
  options?: PlainRecord;
  /** Called without arguments at the first answer. Never called if `async`. */
  cb?: () => unknown;
}

/** Emits a game event and waits until its listener is done. Not used yet. */
export class EmitEventMetaAction extends Action<EmitEventMetaActionOptions> {
  /** Has no slots. */
  override readonly caller = null;

  override async run(): Promise<void> {
    const { event, async: mustNotWait = false, options = {}, cb } = this.options;
    if (mustNotWait) {
      globalEvents.emit(event, options);
      return;
    }
    await askScene(event, (done) => {
      let isOver = false;
      const end = (): void => {
        if (isOver) return;
        isOver = true;
        cb?.();
        done();
      };
      // Some listeners call `onEnd`, some `cb`, and some the second argument.
      return [{ ...options, onEnd: end, cb: end }, end];
    });
  }
}
