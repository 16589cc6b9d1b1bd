import { EventObject } from '@quorvane/corebits';

/** Base of everything that an engine holds. */
export class System extends EventObject {}
