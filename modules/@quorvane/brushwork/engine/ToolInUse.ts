import type { PlainRecord } from '@quorvane/corebits';

/** What conditions, operands and handlers can see of the tool that uses them. */
export interface ToolInUse {
  readonly context: PlainRecord;
}
