import type { ActionId } from '@quorvane/playrig';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { BoardGameConfig } from '#scripts/meta/modules/events/event-games/miniGames';
import type { CalendarSeason } from '../constants/CalendarSeasons';
import type { SeasonBoard } from './SeasonBoard';

/** The fixed settings of a dice board's event. */
export interface BoardEventRecord extends BoardGameConfig, BaseEventGameConfig {
  boardGame: SeasonBoard;
  /** The folder of the season's own pictures. */
  resourcesBundle: string;
  availableMultipliers: readonly number[];
  /** The player can choose a multiplier after having had this many throws at once. */
  movesResourceToUnlockMultipliers: number;
  openEventRoomAction: ActionId;
  showEventOfferWindowAction: ActionId;
  showInfoWindowAction: ActionId;
  showNoMovesWindowAction: ActionId;
  showEndWindowAction: ActionId;
  /** Nothing is offered for sale until this tutorial is over. */
  firstTutorial: string;
  /** Throws are only offered while this event's packs are on sale. */
  eventToShowOffer: EventName;
  startGameAction?: ActionId;
  scheduledForSeason?: CalendarSeason;
  getSeasonalStartDate?: () => Date;
  getSeasonalEndDate?: () => Date;
}

/** The settings that the event uses, with the resources that hold the points and the level of its pass. */
export interface BoardEventConfig extends BoardEventRecord {
  battlePassResource: number;
  battlePassLevel: number;
}
