/** Returns the object that an outside script has put into the page under that name. */
export function pageGlobal<T>(name: string): T {
  const found: T | undefined = Reflect.get(globalThis, name);
  if (!found) throw new Error(`${name} not found: its script has not been loaded`);
  return found;
}
