export { type AnyHandler, type EventKey, EventTarget } from './EventTarget';
export * from './globals';
export * from './NodeEvent';
