import { type GameFlag, GameFlags } from './GameFlags';

const {
  AWAIT_RECEIVED_LEVEL_UP_REWARD,
  AWAIT_RECEIVED_TASKS_AWARD,
  CHECKING_TUTORIAL,
  CONTROL_PANEL_SHOWING,
  PLACING_ITEM,
  UPDATING_ROOM_STATE,
} = GameFlags;

const inSpiteOf = (...ignoreBlockingGameFlags: readonly GameFlag[]) => ({ ignoreBlockingGameFlags });

/**
 * A busy game refuses windows, and only the log says so. An action that opens a window while the game is busy
 * with that very thing adds one of these to the window's options. Windows that the player opens from there
 * need none.
 */
export const opensDuring = {
  /** The checks of any scene, with everything that they hand out. Events begin, pay and end in them. */
  checks: inSpiteOf(UPDATING_ROOM_STATE, AWAIT_RECEIVED_TASKS_AWARD, CONTROL_PANEL_SHOWING),
  /** As `checks`, and also while the player's new level waits for its reward. */
  levelUp: inSpiteOf(
    UPDATING_ROOM_STATE,
    AWAIT_RECEIVED_TASKS_AWARD,
    CONTROL_PANEL_SHOWING,
    AWAIT_RECEIVED_LEVEL_UP_REWARD,
  ),
  /** The checks of a room, but not while it hands out anything. */
  roomUpdate: inSpiteOf(UPDATING_ROOM_STATE),
  /** As `roomUpdate`, and also while the panel for a piece of furniture is opening. */
  eventOffer: inSpiteOf(UPDATING_ROOM_STATE, CONTROL_PANEL_SHOWING),
  /** The checks of a room while they hand out the prize for half of its tasks, or for all. */
  roomReward: inSpiteOf(UPDATING_ROOM_STATE, AWAIT_RECEIVED_TASKS_AWARD),
  lesson: inSpiteOf(CHECKING_TUTORIAL),
  story: inSpiteOf(CHECKING_TUTORIAL, UPDATING_ROOM_STATE),
  /** The scene of a room task. */
  taskScene: inSpiteOf(
    CHECKING_TUTORIAL,
    UPDATING_ROOM_STATE,
    AWAIT_RECEIVED_TASKS_AWARD,
    CONTROL_PANEL_SHOWING,
  ),
  /** Furniture is being tried out. */
  placing: inSpiteOf(PLACING_ITEM, CONTROL_PANEL_SHOWING),
  /** The furniture goes back, and the room checks what is due. */
  puttingBack: inSpiteOf(PLACING_ITEM, CONTROL_PANEL_SHOWING, UPDATING_ROOM_STATE, CHECKING_TUTORIAL),
  /** For choices without which nobody could play on, and for connection errors. */
  anything: inSpiteOf(...Object.values(GameFlags)),
};
