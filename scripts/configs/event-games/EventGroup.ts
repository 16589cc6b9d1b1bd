/**
 * Of the events of one group, only one runs at a time. A player who has finished a run of one dice board no
 * longer counts as new to the others.
 */
export const EventGroup = { BoardGame: 'board-game', Collection: 'collection' } as const;

export type EventGroup = (typeof EventGroup)[keyof typeof EventGroup];
