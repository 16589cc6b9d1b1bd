// Conditions that compare dates with each other and with now.

import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { type Bounds, isWithin, mapBounds } from './bounds';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

type DateSource = Date | (() => Date | null | undefined);

const timeOf = (source: DateSource | null | undefined): number | null =>
  (typeof source === 'function' ? source() : source)?.getTime() ?? null;

/** Whether now lies within the bounds. A bound that is a function is called at every check. */
export class DateCondition extends MetaCondition {
  constructor(private readonly bounds: Bounds<'', DateSource>) {
    super();
  }

  override check(): boolean {
    return isWithin(Date.now(), mapBounds(this.bounds, timeOf));
  }
}

type Time = Date | string | number;

interface CompareOptions {
  firstDate?: Time | (() => Time);
  secondDate?: Time | (() => Time);
  lt?: boolean;
  gt?: boolean;
  lte?: boolean;
  gte?: boolean;
}

const dateOf = (source: Time | (() => Time)): number =>
  new Date(typeof source === 'function' ? source() : source).getTime();

/** Compares two dates. One of the requested relations is enough. */
export class DatesCompareCondition extends ConditionWithOptions<CompareOptions> {
  override check(): boolean {
    const { firstDate, secondDate, lt, gt, lte, gte } = this.options;
    if (firstDate == null || secondDate == null) return false;
    const [first, second] = [dateOf(firstDate), dateOf(secondDate)];
    return Boolean(
      (lt && first < second) ||
        (gt && first > second) ||
        (lte && first <= second) ||
        (gte && first >= second),
    );
  }
}

interface CreatedAtOptions extends Bounds<'', Date> {
  userStorage?: { readonly data: SavedData } | null;
}

/** Whether the account was created within the bounds. Not used yet. */
export class UserCreatedAtDateCondition extends ConditionWithOptions<CreatedAtOptions> {
  override check(): boolean {
    const { userStorage } = this.options;
    if (!userStorage) return false;
    const bounds = mapBounds(this.options, (date) => date?.getTime() ?? null);
    return isWithin(readCreatedAt(userStorage.data['createdAtServer']), bounds);
  }
}

/** The backend writes milliseconds or a text. Accounts without a date count as created in 1970. */
function readCreatedAt(created: unknown): number {
  return created ? new Date(created as number | string).getTime() : 0;
}
