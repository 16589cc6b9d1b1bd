export const EventType = { Weekly: 'weekly' } as const;

export type EventType = (typeof EventType)[keyof typeof EventType];
