export type { EventKey } from './eventKey';
export * from './records';
