import type { PlainRecord } from '@quorvane/corebits';

/** What conditions, operands and handlers may know of the tool that asks them. */
export interface ToolInUse {
  readonly context: PlainRecord;
}
