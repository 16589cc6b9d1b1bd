/**
 * Ids whose action isn't built yet: nobody can ask for them. Whoever gives one its row in `ActionConfig` takes its
 * line away here.
 */
export type ActionToCome =
  // Dice board
  'BOARD_GAME_MOVE_DEV_CONSOLE_ACTION';
