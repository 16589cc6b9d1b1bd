import type { DI } from '@quorvane/corebits';
import type { EventGame } from '../../modules/events/EventGame';
import type { EventGameManager } from '../../modules/events/EventGameManager';

/** For conditions that are themselves made while the events are being made. */
export function findLiveEvent(di: Pick<DI, 'getSingleton'>, name: string): EventGame | null {
  const manager = di.getSingleton('EventGameManager') as EventGameManager | undefined;
  return manager?.getEventByName(name) ?? null;
}
