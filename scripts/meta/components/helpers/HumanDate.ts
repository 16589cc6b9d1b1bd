type Mode = 'absolute' | 'relative';

const between = (value: number, least: number, most: number): number =>
  Math.min(most, Math.max(least, value));

const zero = { year: 0, month: 0, day: 0, hour: 0, minute: 0, second: 0 };
const epoch = { ...zero, year: 1970, day: 1 };

/**
 * A date built field by field, or an offset from another date. For offsets use the `add…` methods:
 * `months(1)` adds nothing, as it stands for January, and `days` adds at least 1. Not used yet.
 */
export class HumanDate {
  static readonly TYPE_ABSOLUTE = 'absolute';
  static readonly TYPE_RELATIVE = 'relative';

  readonly Y = this.year;
  readonly years = this.year;
  readonly M = this.month;
  readonly months = this.month;
  readonly D = this.day;
  readonly days = this.day;
  readonly h = this.hour;
  readonly hours = this.hour;
  readonly m = this.minute;
  readonly minutes = this.minute;
  readonly s = this.second;
  readonly seconds = this.second;

  /** The date from which an offset counts; null for an absolute date. */
  private readonly _from: Date | null;
  private fields: typeof zero;

  /** Without `from`, an offset counts from now. An absolute date ignores `from`. */
  constructor(mode: Mode = HumanDate.TYPE_ABSOLUTE, from?: Date | number | string | null) {
    const isRelative = mode === HumanDate.TYPE_RELATIVE;
    const base = from instanceof Date ? from : new Date(from ?? Date.now());
    this._from = isRelative ? base : null;
    // A new absolute date is at 5:00, and one after `reset` at midnight.
    this.fields = isRelative ? { ...zero } : { ...epoch, hour: 5 };
  }

  year(value: number): this {
    return this.set('year', Math.max(value, 0));
  }
  /** From 1 to 12. */
  month(value: number): this {
    return this.set('month', between(value - 1, 0, 11));
  }
  day(value: number): this {
    return this.set('day', Math.max(value, 1));
  }
  hour(value: number): this {
    return this.set('hour', between(value, 0, 23));
  }
  minute(value: number): this {
    return this.set('minute', between(value, 0, 59));
  }
  second(value: number): this {
    return this.set('second', between(value, 0, 59));
  }

  addYears(amount: number): this {
    return this.set('year', this.fields.year + amount);
  }
  addMonths(amount: number): this {
    return this.set('month', this.fields.month + amount);
  }
  addDays(amount: number): this {
    return this.set('day', this.fields.day + amount);
  }
  addHours(amount: number): this {
    return this.set('hour', this.fields.hour + amount);
  }
  addMinutes(amount: number): this {
    return this.set('minute', this.fields.minute + amount);
  }
  addSeconds(amount: number): this {
    return this.set('second', this.fields.second + amount);
  }

  reset(): this {
    this.fields = { ...(this._from ? zero : epoch) };
    return this;
  }

  toDate(): Date {
    const { year, month, day, hour, minute, second } = this.fields;
    if (!this._from) {
      const date = new Date(2000, 0);
      // The `Date` constructor would take the years 0 to 99 for 1900 to 1999.
      date.setFullYear(year, month, day);
      date.setHours(hour, minute, second);
      return date;
    }
    const date = new Date(this._from);
    date.setFullYear(date.getFullYear() + year);
    date.setMonth(date.getMonth() + month);
    date.setDate(date.getDate() + day);
    date.setHours(date.getHours() + hour);
    date.setMinutes(date.getMinutes() + minute);
    date.setSeconds(date.getSeconds() + second);
    return date;
  }

  /** Whole seconds. */
  toUnixTimestamp(): number {
    return Math.floor(this.toJsTimestamp() / 1000);
  }

  toJsTimestamp(): number {
    return this.toDate().getTime();
  }

  toString(): string {
    return this.toDate().toISOString();
  }

  /** Returns how many seconds the date is after its base, at least 0; undefined for an absolute date. */
  countdownSeconds(): number | undefined {
    if (!this._from) return undefined;
    return Math.max(0, Math.floor((this.toJsTimestamp() - this._from.getTime()) / 1000));
  }

  private set(field: keyof typeof zero, value: number): this {
    this.fields[field] = value;
    return this;
  }
}
