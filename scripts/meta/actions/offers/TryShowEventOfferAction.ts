import { Action, type ActionManager, type ActionOptions, WindowComponent } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import { untilWindow } from '#scripts/common/waits';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { EventGame } from '../../modules/events/EventGame';
import type { EventGameManager } from '../../modules/events/EventGameManager';

export interface TryShowEventOfferActionOptions extends ActionOptions {
  eventName: string;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  actionManager: Pick<ActionManager, 'run'>;
  userSessionStorage: Pick<UserSessionStorage, 'getParam' | 'setParam'>;
}

interface Visits {
  /** Visits to the rooms since the offer was last shown, that visit included. At 0 it is due again. */
  count: number;
  /** Whether the current visit has been counted. */
  countChangedOnThisScene: boolean;
  /** Always the rooms' scene: a check in any other scene ends the visit. */
  lastScene: string;
}

const COUNTERS = 'tryShowEventOfferCounters';
const SKIPPED = 'isAlreadySkipped';

declare module '@quorvane/stage' {
  interface Globals {
    /** An event with its own room has shown its offer. Then being in such a room is no reason for another. */
    eventOfferShownInRoom?: boolean;
  }
}

/** Shows an event's offer at the start of the game, after enough visits to the rooms, or in its own room. */
export class TryShowEventOfferAction extends Action<TryShowEventOfferActionOptions> {
  override async run(): Promise<void> {
    const event = this.options.eventGameManager.getEventByName(this.options.eventName);
    if (!event || event.config.disableEventOfferAutoShow) return;
    const location = service('metaHelper').getLocation();
    const isInRooms = location === SceneName.Main;
    const { alwaysShowOfferInRoomWithoutAvailableTasks: showsWithoutTasks } = event.config;
    // The player has left the rooms, so the next visit to the event's room may show the offer again.
    // That is all to be done here, as no event with this option counts visits.
    if (!isInRooms && globals.eventOfferShownInRoom && showsWithoutTasks) {
      globals.eventOfferShownInRoom = false;
      return;
    }
    const visits = this.getVisits(event.eventName, location);
    const place = this.look(event);
    const isDue = place.isDueInOwnRoom || place.isDueWithoutTasks || isVisitDue(event, visits);
    const isFirst = !globals.currentEventOfferShownOnStart;
    if (isInRooms && (isFirst || isDue) && canShowOffer(event) && place.isAllowed) {
      await this.show(event, visits, showsWithoutTasks === true || place.isDueInOwnRoom);
    } else if (isInRooms) skip(event, visits, place.isAllowed);
  }

  private getVisits(eventName: string, location: string): Visits {
    const { userSessionStorage } = this.options;
    const counters = userSessionStorage.getParam<Record<string, Visits>>(COUNTERS) ?? {};
    userSessionStorage.setParam(COUNTERS, counters);
    counters[eventName] ??= { count: 0, countChangedOnThisScene: false, lastScene: SceneName.Main };
    const visits = counters[eventName];
    if (visits.lastScene !== location) visits.countChangedOnThisScene = false;
    return visits;
  }

  /** Returns how the current room affects the offer. */
  private look({ config }: EventGame) {
    const { currentRoom } = globals;
    const room = currentRoom?.configId;
    const { eventOfferWindowAvailableInRooms: only = [], eventOfferWindowUnavailableInRooms: never = [] } =
      config;
    const isAllowed = room === undefined || (only.length > 0 ? only.includes(room) : !never.includes(room));
    const isUnseenInItsRoom =
      config.relatedRoomConfigId !== undefined &&
      config.relatedRoomConfigId === room &&
      !globals.eventOfferShownInRoom;
    return {
      isAllowed,
      isDueInOwnRoom: Boolean(isUnseenInItsRoom && config.showOnlyInRelatedRoom && isAllowed),
      isDueWithoutTasks: Boolean(
        isUnseenInItsRoom &&
          config.alwaysShowOfferInRoomWithoutAvailableTasks &&
          currentRoom &&
          !service('taskMetaHelper').userCanCompleteAnyTask(currentRoom),
      ),
    };
  }

  /** Waits until the window is gone, or was refused. */
  private async show({ config }: EventGame, visits: Visits, isNotedInRoom: boolean): Promise<void> {
    const action = config.showEventOfferWindowAction;
    if (!action) return;
    let isShown = false;
    const note = { event: WindowComponent.EVENT_SHOW, once: true, callback: () => (isShown = true) };
    await untilWindow(WindowComponent.EVENT_DESTROY, ({ callbacks }) =>
      this.options.actionManager.run(action, {
        ...opensDuring.eventOffer,
        callbacks: [...callbacks, note],
      }),
    );
    if (!isShown) return;
    if (isNotedInRoom) globals.eventOfferShownInRoom = true;
    if (visits.countChangedOnThisScene) return;
    visits.count++;
    visits.countChangedOnThisScene = true;
  }
}

const isVisitDue = ({ config }: EventGame, { count, countChangedOnThisScene }: Visits): boolean =>
  Boolean(config.showOfferOnMetaByCounter) && count === 0 && !countChangedOnThisScene;

function canShowOffer(event: EventGame): boolean {
  const { skipShowOfferOnStart, showEventOfferAfterMinRoomTutorialStep: step } = event.config;
  const isReady = !step || (globals.currentRoom?.roomTutorialStep ?? 0) >= step;
  return (
    isReady && (!skipShowOfferOnStart || event.getParam(SKIPPED) === true) && (event.timeLeftForEnd || 0) > 0
  );
}

/** Counts a visit without the offer. After one to a room that doesn't allow the offer, it is due again. */
function skip(event: EventGame, visits: Visits, isAllowed: boolean): void {
  const { skipShowOfferOnStart, showOfferOnMetaByCounter } = event.config;
  const { showOfferOnMetaCounterResetValue: maxVisits = Number.POSITIVE_INFINITY } = event.config;
  if (skipShowOfferOnStart && event.getParam(SKIPPED) !== true) event.setParam(SKIPPED, true);
  if (!showOfferOnMetaByCounter || visits.countChangedOnThisScene) return;
  const beginsAnew = !isAllowed || visits.count >= maxVisits;
  visits.count = beginsAnew ? 0 : visits.count + 1;
  visits.countChangedOnThisScene = true;
}
