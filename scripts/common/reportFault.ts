import { globalEvents } from '@quorvane/stage';
import { GameEvents } from './GameEvents';

/** Logs a fault after which the game goes on, and tells the statistics, too. */
export function reportFault(what: string, error: unknown): void {
  console.error(what, error);
  globalEvents.emit(GameEvents.ERROR, error);
}
