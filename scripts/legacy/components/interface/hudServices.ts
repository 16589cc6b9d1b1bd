import type { ActionManager } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { EventEnums } from '#scripts/configs/event-games/EventGameConfig';
import { service } from '#scripts/meta/components/helpers/services';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import { SoundEvents } from '../sound/SoundEvents';
import type { HudEvent, HudEventManager } from './HudEvent';

/** What the interface asks about windows. */
export interface WindowsHelper {
  /** Of the window on top. */
  getCurrentWindowKey(): string | null | undefined;
  /** Without a key: any window. */
  isWindowOpened(key?: string): boolean;
  /** Shown or waiting for its turn. */
  isWindowInChain(key: string): boolean;
  closeCurrentWindow(): Promise<unknown>;
}

/** Looked up when they are used. */
export const hudServices = {
  get actionManager(): ActionManager {
    return service('ActionManager');
  },
  get windowsHelper(): WindowsHelper {
    return service('WindowsHelper');
  },
  get eventGameManager(): HudEventManager {
    return service('EventGameManager');
  },
  /** By event, then by level. */
  get eventLevels(): Readonly<Record<string, object | undefined>> {
    return service('EventLevels');
  },
  get rewardManager(): RewardManager {
    return service('RewardManager');
  },
};

/** Completes also when the action has failed: whoever is blocked meanwhile must come free. */
export async function runAction(key: string, options?: object): Promise<void> {
  try {
    await hudServices.actionManager.run(key, options);
  } catch (error) {
    reportError(error);
  }
}

/** Scenes store events by their numbers; most widgets start with 1, which is none. */
export function findEvent<T extends HudEvent = HudEvent>(id: number): T | null {
  const name = EventEnums[id];
  if (name === undefined) return null;
  return (hudServices.eventGameManager.getEventByName(String(name)) as T | null | undefined) ?? null;
}

export const playSound = (name: string): void => globalEvents.emit(SoundEvents.PLAY_SOUND, name);
