import type { BoardEventConfig } from '#scripts/configs/board-game/BoardEventConfig';
import type { BoardEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import type { SavedBoard } from './BoardEventGameSyncAdapter';
import type { BoardGame } from './BoardGame';

/** The event of a dice board; it holds the board while its scene is open. */
export type DiceBoardEvent = BoardEventGame<SavedBoard, BoardGame, BoardEventConfig>;
