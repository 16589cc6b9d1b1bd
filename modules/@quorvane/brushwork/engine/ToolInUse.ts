import type { PlainRecord } from '@quorvane/corebits';

/** What conditions, operands and handlers can see of the tool that uses them. */
export interface ToolInUse {
  /** Values that the painter's modules and the caller add for this use of the tool. */
  readonly context: PlainRecord;
}
