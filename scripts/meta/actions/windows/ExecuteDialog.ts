import { Action, type ActionOptions } from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import { DialogEvents } from '#scripts/common/DialogEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { askScene } from '#scripts/common/waits';

export interface ExecuteDialogOptions extends ActionOptions {
  /** The name of a row in the table of dialogs. */
  dialogName: string;
}

/** Plays a dialog with the interface hidden. */
export class ExecuteDialog extends Action<ExecuteDialogOptions> {
  override async run(): Promise<void> {
    const { dialogName } = this.options;
    const silentOptions = { force: true, silent: true };
    await askScene(InterfaceEvents.HIDE, (onEnd) => [{ ...silentOptions, onEnd }]);
    await askScene(DialogEvents.EXECUTE, (cb) => [{ dialogName, cb }]);
    await askScene(InterfaceEvents.SHOW, (onEnd) => [{ ...silentOptions, showPreviousItems: true, onEnd }]);
    // Dialogs start in a scene's checks, which block touches; the windows that follow need them again.
    blockInput(false);
  }
}
