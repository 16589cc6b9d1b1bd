import { Button, Component, cloneNode, component, make, type Node, node } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { callOnTap } from './callOnTap';

@component('TestDoorBell')
class TestDoorBell extends Component {
  rings = 0;
  ring(): void {
    this.rings++;
  }
}

test('a button can call a component that joins its node later; in a copy, it calls the copied component', () => {
  const bell = make(TestDoorBell);
  const button = node({ components: [make(Button)] });
  callOnTap(button, bell, 'ring');
  const door = node({ components: [bell], children: [button] });
  const copy = cloneNode(door);
  const press = (place: Node) => place.children[0]!.getComponent(Button)!.clickEvents[0]!.call();
  press(door);
  press(copy);
  press(copy);
  expect([door, copy].map((place) => place.getComponent(TestDoorBell)!.rings)).toEqual([1, 2]);
});
