/** Where a change comes from. Statistics rely on the values of `source`, so they must stay as they are. */
export interface ChangeAttributes {
  source?: string;
  /** Details of the source: for the shop, the offer and what is in it. */
  sourceType?: unknown;
  sourceId?: unknown;
  taskId?: unknown;
  tasksGroupId?: unknown;
}

export interface ResourceChange extends ChangeAttributes {
  type: 'give' | 'take';
  resourceId: number;
  resourceName?: string;
  /** After the change. */
  amount: number;
  /** Never negative. */
  delta: number;
}

const gainAttributes = ['source', 'sourceType', 'sourceId'] as const;

/** Which attributes are passed on with a change of each type. */
export const attributesOf = {
  give: gainAttributes,
  take: [...gainAttributes, 'taskId', 'tasksGroupId'],
} as const;
