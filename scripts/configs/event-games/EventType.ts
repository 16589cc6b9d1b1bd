/** Of the events of one type, only one runs at a time. */
export const EventType = { Weekly: 'weekly' } as const;

export type EventType = (typeof EventType)[keyof typeof EventType];
