import type { ActionId } from '@quorvane/playrig';
import type { BoardGameConfig } from '#scripts/meta/modules/events/event-games/miniGames';
import type { CalendarSeason } from '../constants/CalendarSeasons';
import type { BaseEventGameConfig } from '../event-games/BaseEventGameConfig';
import type { EventName } from '../event-games/EventNames';
import type { SeasonBoard } from './SeasonBoard';

/** The fixed settings of a dice board's event. */
export interface BoardEventRecord extends BoardGameConfig, BaseEventGameConfig {
  boardGame: SeasonBoard;
  /** The folder of the season's own pictures. */
  resourcesBundle: string;
  /** How many throws of the dice the player can spend at once. The cells pay accordingly. */
  availableMultipliers: readonly number[];
  /** The player can choose a multiplier after having had this many throws at once. */
  movesResourceToUnlockMultipliers: number;
  openEventRoomAction: ActionId;
  showEventOfferWindowAction: ActionId;
  showInfoWindowAction: ActionId;
  showNoMovesWindowAction: ActionId;
  showEndWindowAction: ActionId;
  /** Until this tutorial is over, the board neither shows its rules nor offers throws by itself. */
  firstTutorial: string;
  /** The board only offers throws by itself while this event's packs are on sale. */
  eventToShowOffer: EventName;
  /** Opens the board after the event's introduction, which only the first run has. */
  startGameAction?: ActionId;
  /** The event's season. Only a note: the game uses the next two fields, which are computed from it. */
  scheduledForSeason?: CalendarSeason;
  getSeasonalStartDate?: () => Date;
  getSeasonalEndDate?: () => Date;
}

/** The settings that the event uses, with the resources that hold the points and the level of its pass. */
export interface BoardEventConfig extends BoardEventRecord {
  battlePassResource: number;
  /** The resource with the player's level in the pass. The board doesn't need it yet. */
  battlePassLevel: number;
}
