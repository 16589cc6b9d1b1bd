/** Names an event or a caller slot. Unique tokens are symbols. */
export type EventKey = string | number | symbol;
