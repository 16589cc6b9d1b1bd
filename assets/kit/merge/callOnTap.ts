import { Button, ClickHandler, type Component, componentName, type Node } from '@quorvane/stage';

/** The names of the methods that a tap may call. */
export type MethodOf<Target> = {
  [Name in keyof Target]-?: Target[Name] extends (...args: never[]) => unknown ? Name : never;
}[keyof Target] &
  string;

/**
 * Lets a tap on a button's node call a component's method by name, as prefabs store it. The method gets the
 * touch and `data`.
 */
export function callOnTap<Target extends Component>(
  button: Node,
  component: Target,
  handler: MethodOf<Target>,
  data?: string,
): void {
  const call = new ClickHandler({ component: componentName(component), handler, data });
  // The component may be attached to its node only later.
  Object.defineProperty(call, 'target', { get: () => component.node ?? null, enumerable: true });
  button.getComponent(Button)?.clickEvents.push(call);
}
