import { globalEvents, globals } from '@quorvane/stage';
import { GameFlags } from './GameFlags';
import { InterfaceEvents } from './InterfaceEvents';

/** The interface makes room for something new. Over a window it would cover the way out, and comes back without that. */
export function joinInterface(): void {
  if (!globals[GameFlags.WINDOW_IS_OPEN]) globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
}
