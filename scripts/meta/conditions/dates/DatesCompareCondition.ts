import { MetaCondition } from '../MetaCondition';

type Time = Date | string | number;

interface Options {
  firstDate?: Time | (() => Time);
  secondDate?: Time | (() => Time);
  lt?: boolean;
  gt?: boolean;
  lte?: boolean;
  gte?: boolean;
}

const timeOf = (source: Time | (() => Time)): number =>
  new Date(typeof source === 'function' ? source() : source).getTime();

/** How two dates stand to each other. One of the wished relations is enough. */
export class DatesCompareCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { firstDate, secondDate, lt, gt, lte, gte } = this.options;
    if (firstDate == null || secondDate == null) return false;
    const [first, second] = [timeOf(firstDate), timeOf(secondDate)];
    return Boolean(
      (lt && first < second) ||
        (gt && first > second) ||
        (lte && first <= second) ||
        (gte && first >= second),
    );
  }
}
