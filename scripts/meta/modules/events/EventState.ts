import { EventEmitter } from '@quorvane/corebits';
import type { EventRecord, StoredTime } from './EventRecord';

const toDate = (time: StoredTime | undefined): Date =>
  new Date(time === undefined ? Number.NaN : (time ?? 0));

const toTime = (date: Date): StoredTime => (Number.isNaN(date.getTime()) ? null : date.toISOString());

/** The stored record of an event as dates and flags. Writing them changes the record, and saves nothing. */
export class EventState extends EventEmitter {
  data: EventRecord = {};

  get isActive(): boolean | undefined {
    return this.data.active;
  }
  set isActive(flag: boolean) {
    this.data.active = flag;
  }

  get isCompleted(): boolean | undefined {
    return this.data.completed;
  }
  set isCompleted(flag: boolean | undefined) {
    this.data.completed = flag;
  }

  get isEnded(): boolean | undefined {
    return this.data.ended;
  }
  set isEnded(flag: boolean) {
    this.data.ended = flag;
  }

  get isAwaitingExtension(): boolean {
    return this.data.awaitingExtension ?? false;
  }
  set isAwaitingExtension(flag: boolean) {
    this.data.awaitingExtension = flag;
  }

  get isExtended(): boolean | undefined {
    return this.data.extended;
  }
  set isExtended(flag: boolean) {
    this.data.extended = flag;
  }

  get isExtensionRejected(): boolean | undefined {
    return this.data.extensionRejected;
  }
  set isExtensionRejected(flag: boolean) {
    this.data.extensionRejected = flag;
  }

  get isPrestigeAccepted(): boolean | undefined {
    return this.data.prestigeAccepted;
  }
  set isPrestigeAccepted(flag: boolean) {
    this.data.prestigeAccepted = flag;
  }

  get isPrestigeStartAwardReceived(): boolean | undefined {
    return this.data.prestigeStartAwardReceived;
  }
  set isPrestigeStartAwardReceived(flag: boolean) {
    this.data.prestigeStartAwardReceived = flag;
  }

  /** No number before the first run. */
  get eventStartCount(): number {
    return Number(this.data.eventStartCount);
  }
  set eventStartCount(count: number) {
    this.data.eventStartCount = count;
  }

  get extensionCurrentCount(): number {
    return Number(this.data.extensionCurrentCount);
  }
  set extensionCurrentCount(count: number) {
    this.data.extensionCurrentCount = count;
  }

  get eventPrestigeCounter(): number {
    return Number(this.data.eventPrestigeCounter) || 0;
  }
  set eventPrestigeCounter(count: number) {
    this.data.eventPrestigeCounter = count;
  }

  /** Dates that were never set are invalid. */
  get startedAt(): Date {
    return toDate(this.data.startedAt);
  }
  set startedAt(date: Date) {
    this.data.startedAt = toTime(date);
  }

  get endedAt(): Date {
    return toDate(this.data.endedAt);
  }
  set endedAt(date: Date) {
    this.data.endedAt = toTime(date);
  }

  get startDate(): Date {
    return toDate(this.data.startDate);
  }
  set startDate(date: Date) {
    this.data.startDate = toTime(date);
  }

  get endDate(): Date {
    return toDate(this.data.endDate);
  }
  set endDate(date: Date) {
    this.data.endDate = toTime(date);
  }

  get awaitExtensionStartedAt(): Date {
    return toDate(this.data.awaitExtensionStartedAt);
  }
  set awaitExtensionStartedAt(date: Date) {
    this.data.awaitExtensionStartedAt = toTime(date);
  }
}
