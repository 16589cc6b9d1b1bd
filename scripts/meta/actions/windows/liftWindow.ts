import type { ActionCaller, WindowComponent } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';

/**
 * Moves the window above everything else, by the action in this slot of the caller. If `isOn`, all the rest gets
 * dark and ignores touches.
 */
export async function liftWindow(
  { node: target }: WindowComponent,
  isOn: boolean,
  caller: ActionCaller | null,
  slot: symbol,
): Promise<void> {
  const options = { target, disableBackInteraction: isOn, showHighlight: isOn };
  await caller?.run(slot, options).catch(reportError);
}
