import { DI } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import { packs } from '#scripts/meta/actions/shop/packWindows';
import { gift, plain } from '#scripts/meta/actions/windows/events/eventRows';
import { DefaultEventWindowAction } from '#scripts/meta/actions/windows/events/eventWindowActions';
import { AreLevelsPaidCondition } from '#scripts/meta/conditions/eventRewards';
import type { EventLevel, EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { caller, windowAction } from '../../ConfigShortcuts';
import { ACTIONS } from '../../constants/ActionConstants';
import { eventFollowUps } from '../../constants/eventFollowUps';
import { WINDOWS } from '../../constants/WindowConstants';
import { resourcesEnum } from '../../general/resourcesEnum';
import { all } from '../conditions';
import { EventNames } from '../EventNames';
import { leaveBoard, setProgress, showWindow, talk, tidyBoards } from '../hooks/hookKit';
import { raiseEventLevelAndPay } from '../hooks/levelHooks';
import {
  type EventFacts,
  type EventPage,
  eventGame,
  hasLasted,
  hasRequiredLevel,
  isAnnounced,
  mayBegin,
} from '../recipes/event';
import { DAY, everyYear, type Gift, gifts, roomsWithoutOffers } from '../recipes/record';

/** The reward is paid when the player completes the level. */
const level = (pointsNeededForNextLevel: number | null, ...reward: readonly Gift[]): EventLevel => ({
  pointsNeededForNextLevel,
  reward: gifts(...reward),
});

const levels: EventLevelTable = {
  1: level(5, 'energy-bar-1'),
  2: level(90, 'ruby-2'),
  3: level(110, 'choice-item-box-1'),
  4: level(130, 'money-case-1', 'card-set-1'),
  5: level(150, 'energy-bar-1', 'cabinet-web-box'),
  6: level(165, 'money-case-1', 'card-set-2'),
  7: level(180, 'designer-pack'),
  8: level(195, 'ruby-4', 'card-set-3'),
  9: level(210, 'choice-chest-1'),
  10: level(250, 'magic-chest-1', 'money-case-1', 'card-set-4'),
  11: level(null),
};

const event: EventFacts = {
  name: EventNames.SWIM_DAY,
  levels,
  record: {
    availableAfter: everyYear('08-03T10:00:00'),
    availableBefore: everyYear('08-09T10:00:00'),
    availableFromUserLevel: 7,
    requiredUserLevel: 7,
    requiredEventLevelToComplete: 11,
    durationAfterStarted: 3 * DAY,
    restartDelayAfterEnded: 30 * DAY,
    levelResourceType: resourcesEnum.swimDayLevel,
    pointsResourceType: resourcesEnum.swimDayPoint,
    showEventWindowAction: ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW,
    openEventRoomAction: ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW,
    showNewLevelWindowAction: eventFollowUps.SHOW_SWIM_DAY_NEW_LEVEL,
    showEventOfferWindowAction: ACTIONS.SHOW_SWIM_DAY_OFFER_WINDOW,
    eventOfferWindowUnavailableInRooms: roomsWithoutOffers,
    disableEventOfferAutoShow: true,
  },
};

const isPaid = DI.instance(AreLevelsPaidCondition, {
  di: DI.self(),
  eventName: event.name,
  levelsConfig: levels,
  userStorage: DI.cfg('userStorage'),
});

/** Swim rings on the board give points. Each level pays, and the event waits until all prizes are taken. */
export const swimDay = {
  ...event,
  game: eventGame(event, {
    availableCondition: isAnnounced(event),
    startCondition: mayBegin(event),
    completeCondition: all(hasRequiredLevel(event), isPaid),
    endCondition: all(hasLasted(event), isPaid),
    onUpdate: raiseEventLevelAndPay(levels),
    onBeforeStart: async (actions, game) => {
      const answer = await leaveBoard(actions, 'preventEventStart');
      if (answer) return answer;
      setProgress(game, 1);
      game.resetParams();
      return undefined;
    },
    onStarted: async (actions) => {
      await talk(actions, 'dialog_swim_day_intro');
      await showWindow(actions, ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW, {}, WindowComponent.EVENT_CLOSE);
    },
    onEnded: async (actions, game) => {
      await tidyBoards(actions, game);
      // By now, the main window says whether the player has won.
      await showWindow(actions, ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW);
    },
  }),
  actions: {
    [ACTIONS.SHOW_SWIM_DAY_OFFER_WINDOW]: packs(WINDOWS.SWIM_DAY_OFFER, 'eventPacksSwimDay', event.name),
    [ACTIONS.SHOW_SWIM_DAY_MAIN_WINDOW]: DI.instance(
      DefaultEventWindowAction,
      windowAction({
        window: WINDOWS.SWIM_DAY_MAIN,
        eventGameManager: DI.cfg('EventGameManager'),
        eventName: event.name,
        caller: caller([
          [DefaultEventWindowAction.CALLER_EVENT_INFO, eventFollowUps.SHOW_SWIM_DAY_INFO],
          // The window adds the name of the scene, which is the merge board.
          [
            DefaultEventWindowAction.CALLER_EVENT_PLAY,
            SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE,
          ],
        ]),
      }),
    ),
    [eventFollowUps.SHOW_SWIM_DAY_INFO]: plain('SWIM_DAY_INFO'),
    [eventFollowUps.SHOW_SWIM_DAY_NEW_LEVEL]: gift('SWIM_DAY_NEW_LEVEL'),
  },
} satisfies EventPage;
