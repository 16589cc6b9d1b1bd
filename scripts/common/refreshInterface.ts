import { globalEvents, globals } from '@quorvane/stage';
import { GameFlags } from './GameFlags';
import { InterfaceEvents } from './InterfaceEvents';

/**
 * Lets the interface show something new, unless a window is open: it would cover the way out, and it comes
 * back by itself afterwards.
 */
export function refreshInterface(): void {
  if (!globals[GameFlags.WINDOW_IS_OPEN]) globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
}
