import { Button, ClickHandler, type Component, componentName, type Node } from '@quorvane/stage';

/** Lets a tap on a button's node call a component by name, as prefabs store it. */
export function callOnTap(button: Node, component: Component, handler: string, data?: string): void {
  const call = { target: component.node, component: componentName(component), handler, data };
  button.getComponent(Button)?.clickEvents.push(new ClickHandler(call));
}
