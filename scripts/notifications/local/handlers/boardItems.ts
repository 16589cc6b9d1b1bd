import { service } from '#scripts/common/services';

interface Components {
  timer?: { startTime: number; duration: number; skipDuration: number };
  activation?: { activated?: boolean };
  lock?: { type?: string };
}

/** An item on a board, as far as reminders look at it. */
export interface BoardItem {
  id: number;
  components: Components;
  /** Milliseconds; 0 without a timer. */
  timeLeft: number;
}

/** What lies on the boards of all merge games. */
export function boardItems(): BoardItem[] {
  return service('userStorage')
    .getMergeItemsOnFieldFromAllGames()
    .map(({ id, state }) => {
      const components: Components = state?.components ?? {};
      const { startTime = 0, duration = 0, skipDuration = 0 } = components.timer ?? {};
      return { id, components, timeLeft: Math.max(startTime + duration - skipDuration - Date.now(), 0) };
    });
}
