export { EventConfig } from './EventConfig';
export { EventEnums } from './EventEnums';
export type { EventGameRecord } from './records/entry';
