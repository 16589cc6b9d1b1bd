import { Button, ClickHandler, type Component, componentName, type Node } from '@quorvane/stage';

/** Lets a tap on a button's node call a component by name, as prefabs store it. */
export function callOnTap(button: Node, component: Component, handler: string, data?: string): void {
  const call = new ClickHandler({ component: componentName(component), handler, data });
  // It may come onto its node only later.
  Object.defineProperty(call, 'target', { get: () => component.node ?? null, enumerable: true });
  button.getComponent(Button)?.clickEvents.push(call);
}
