/** The name of an event or of an `ActionCaller`'s slot. A symbol can't clash with other names. */
export type EventKey = string | number | symbol;
