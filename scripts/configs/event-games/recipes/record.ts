import { DI, type InstanceRawDI } from '@quorvane/corebits';
import { pay, payItem, type RewardRecord } from '../../general/rewardRecord';
import type { MergeItemName } from '../../merge/mergeItemsEnum';
import { rooms } from '../../meta/rooms';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';
import type { EventName } from '../EventNames';

type Raw<Value> = Date extends Value ? Exclude<Value, Date> | InstanceRawDI<Date> : Value;

/** An event's settings, with dates wrapped in `DI.raw`. The container unwraps them for the event. */
export type EventGameRecord = { [Field in keyof BaseEventGameConfig]: Raw<BaseEventGameConfig[Field]> };

export type EventRecords = Partial<Record<EventName, EventGameRecord>>;

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;

/** A text without a time zone, such as "2026-03-19T10:00:00", is in the device's own time. */
export const on = (date: Date | string): InstanceRawDI<Date> => DI.raw(new Date(date));

/** Puts the current year before a date such as "03-14T10:00:00". */
export const everyYear = (date: string): string => `${new Date().getFullYear()}-${date}`;

export type Gift = MergeItemName | RewardRecord;

/** Makes rewards from merge items, one of each, and amounts of resources. */
export const gifts = (...list: readonly Gift[]): RewardRecord[] =>
  list.map((gift) => (typeof gift === 'string' ? payItem(gift) : gift));

export const crystals = (amount: number): RewardRecord => pay('crystal', amount);
export const energy = (amount: number): RewardRecord => pay('energy', amount);

/** Rooms of events in which most offers of other events neither open by themselves nor have a button. */
export const roomsWithoutOffers = [rooms.christmasCourtyard, rooms.officePartyNew, rooms.chilloutXmas];
