export function isOfType<T extends object>(target: unknown, type: string): target is T {
  return typeof target === 'object' && target !== null && 'type' in target && target.type === type;
}
