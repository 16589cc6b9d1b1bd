import { Button, ClickHandler, type Component, componentName, type Node } from '@quorvane/stage';

/** The names of the methods that a tap may call. */
export type MethodOf<Target> = {
  [Name in keyof Target]-?: Target[Name] extends (...args: never[]) => unknown ? Name : never;
}[keyof Target] &
  string;

/**
 * Calls a method of a component. The method is given by name, so that a copy of the node calls its own
 * component: a function would act on the original.
 */
export function clickHandlerFor<Target extends Component>(
  component: Target,
  handler: MethodOf<Target>,
  data?: string,
): ClickHandler {
  const call = new ClickHandler({ component: componentName(component), handler, data });
  // The component may join its node later. Copies of the handler only get enumerable fields.
  Object.defineProperty(call, 'target', { get: () => component.node ?? null, enumerable: true });
  return call;
}

/** Lets a tap on a button's node call a method of a component, with the touch and `data`. */
export function callOnTap<Target extends Component>(
  button: Node,
  component: Target,
  handler: MethodOf<Target>,
  data?: string,
): void {
  button.getComponent(Button)?.clickEvents.push(clickHandlerFor(component, handler, data));
}
