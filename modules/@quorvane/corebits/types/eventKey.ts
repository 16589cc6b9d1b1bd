/** The name of an event or a caller slot. Symbols serve as unique tokens. */
export type EventKey = string | number | symbol;
