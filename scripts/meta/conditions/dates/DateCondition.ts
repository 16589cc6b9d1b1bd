import { type Bounds, isWithin, mapBounds } from '../bounds';
import { MetaCondition } from '../MetaCondition';

type DateSource = Date | (() => Date | null | undefined);

const timeOf = (source: DateSource | null | undefined): number | null =>
  (typeof source === 'function' ? source() : source)?.getTime() ?? null;

/** Where the present moment lies. A function is asked anew at every check. */
export class DateCondition extends MetaCondition {
  constructor(private readonly bounds: Bounds<'', DateSource>) {
    super();
  }

  override check(): boolean {
    return isWithin(Date.now(), mapBounds(this.bounds, timeOf));
  }
}
