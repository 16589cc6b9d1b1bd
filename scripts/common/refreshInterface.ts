import { globalEvents, globals } from '@quorvane/stage';
import { GameFlags } from './GameFlags';
import { InterfaceEvents } from './InterfaceEvents';

/**
 * Shows the interface with a button that has just been added. Not while a window is open: it could cover the
 * window's close button, and is shown again anyway when the window closes.
 */
export function refreshInterface(): void {
  if (!globals[GameFlags.WINDOW_IS_OPEN]) globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
}
