import { DI, type InstanceRawDI } from '@quorvane/corebits';
import type { EventName } from '#scripts/configs/event-games/EventNames';
import { pay, payItem, type RewardRecord } from '../../general/rewardRecord';
import type { MergeItemName } from '../../merge/mergeItemsEnum';
import { rooms } from '../../meta/rooms';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';

type Raw<Value> = Date extends Value ? Exclude<Value, Date> | InstanceRawDI<Date> : Value;

/** A row of the table. The container makes the event's own copy of it, in which dates are dates. */
export type EventGameRecord = { [Field in keyof BaseEventGameConfig]: Raw<BaseEventGameConfig[Field]> };

export type EventRecords = Partial<Record<EventName, EventGameRecord>>;

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

/** A date without a zone is the device's own. */
export const on = (date: Date | string): InstanceRawDI<Date> => DI.raw(new Date(date));

/** Such as "03-14T10:00:00", every year. */
export const everyYear = (date: string): string => `${new Date().getFullYear()}-${date}`;

export type Gift = MergeItemName | RewardRecord;

/** One of each merge item, and amounts of resources. */
export const gifts = (...list: readonly Gift[]): RewardRecord[] =>
  list.map((gift) => (typeof gift === 'string' ? payItem(gift) : gift));

export const crystals = (amount: number): RewardRecord => pay('crystal', amount);
export const energy = (amount: number): RewardRecord => pay('energy', amount);

/** Event rooms with a story of their own, in which nothing else is sold. */
export const quietRooms = [rooms.christmasCourtyard, rooms.officePartyNew, rooms.chilloutXmas];
