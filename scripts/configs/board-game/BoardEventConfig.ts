import type { ActionId } from '@quorvane/playrig';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { BoardGameConfig } from '#scripts/meta/modules/events/event-games/miniGames';
import type { CalendarSeason } from '../constants/CalendarSeasons';
import type { SeasonBoard } from './SeasonBoard';

/** Everything that is fixed about the event of one dice board. */
export interface BoardEventRecord extends BoardGameConfig, BaseEventGameConfig {
  boardGame: SeasonBoard;
  /** The folder of the season's own pictures. */
  resourcesBundle: string;
  availableMultipliers: readonly number[];
  /** So many throws at once let the player choose a multiplier. */
  movesResourceToUnlockMultipliers: number;
  openEventRoomAction: ActionId;
  showEventOfferWindowAction: ActionId;
  showInfoWindowAction: ActionId;
  showNoMovesWindowAction: ActionId;
  showEndWindowAction: ActionId;
  /** Before it is over nothing is offered for sale. */
  firstTutorial: string;
  eventToShowOffer: EventName;
  startGameAction?: ActionId;
  scheduledForSeason?: CalendarSeason;
  getSeasonalStartDate?: () => Date;
  getSeasonalEndDate?: () => Date;
}

/** The event's own copy, which also knows the points and the level of its pass. */
export interface BoardEventConfig extends BoardEventRecord {
  battlePassResource: number;
  battlePassLevel: number;
}
