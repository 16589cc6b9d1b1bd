/** Whether a target is a record of the given type. */
export const isTargetOf = <T extends object>(target: unknown, type: string): target is T =>
  typeof target === 'object' && target !== null && 'type' in target && target.type === type;
