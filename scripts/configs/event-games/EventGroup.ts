/** Events of one group share their first-start state. */
export const EventGroup = { BoardGame: 'board-game', Collection: 'collection' } as const;

export type EventGroup = (typeof EventGroup)[keyof typeof EventGroup];
