/** A player who has finished a run of one event no longer counts as new to the others of its group. */
export const EventGroup = { BoardGame: 'board-game', Collection: 'collection' } as const;

export type EventGroup = (typeof EventGroup)[keyof typeof EventGroup];
