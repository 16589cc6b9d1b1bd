import type { InstanceRawDI } from '@quorvane/corebits';
import type { GetDate } from '../BaseEventGameConfig';
import { on } from '../recipes/record';

/** A run may begin from the start up to the last start, and lasts until the end. */
type RunWindow = readonly [start: Date | string, lastStart: Date | string, end: Date | string];

/** A run may begin from each `…startDate` until its `…startEndDate`. */
export interface ThreeWindows {
  startDate: InstanceRawDI<Date>;
  startEndDate: InstanceRawDI<Date>;
  endDate: InstanceRawDI<Date>;
  secondStartDate: InstanceRawDI<Date>;
  secondStartEndDate: InstanceRawDI<Date>;
  secondEndDate: InstanceRawDI<Date>;
  thirdStartDate: InstanceRawDI<Date>;
  thirdStartEndDate: InstanceRawDI<Date>;
  thirdEndDate: InstanceRawDI<Date>;
  getStartDate: GetDate;
  getEndDate: GetDate;
}

/** Three runs at fixed dates, in the order of the calendar. */
export function threeWindows(windows: readonly RunWindow[]): ThreeWindows {
  const [first, second, third] = windows.map(([start, lastStart, end]) => ({
    start: on(start),
    lastStart: on(lastStart),
    end: on(end),
  }));
  const periods = [first, second, third];
  return {
    startDate: first.start,
    startEndDate: first.lastStart,
    endDate: first.end,
    secondStartDate: second.start,
    secondStartEndDate: second.lastStart,
    secondEndDate: second.end,
    thirdStartDate: third.start,
    thirdStartEndDate: third.lastStart,
    thirdEndDate: third.end,
    /** Start of the latest window that has begun. */
    getStartDate: () => periods.findLast(({ start }) => Date.now() > start.value.getTime())?.start.value,
    /** End of the first window in which a run can still begin. */
    getEndDate: () => periods.find(({ lastStart }) => Date.now() < lastStart.value.getTime())?.end.value,
  };
}
