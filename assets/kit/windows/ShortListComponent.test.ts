import { Layout, make, NodeEvent, node, vec2 } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test, vi } from 'vitest';
import { ShortListComponent } from './ShortListComponent';
import { scrollArea } from './scrollArea';

test('a short list is centred, a long one begins at the top', () => {
  const stage = createStage();
  const children = [1, 2, 3, 4].map((name) =>
    node({ name: `${name}`, width: 100, height: 200, active: name === 1 }),
  );
  const rows = node({
    width: 100,
    components: [make(Layout, { type: 'column', resize: 'container' })],
    children,
  });
  const list = scrollArea({ name: 'list', width: 100, height: 600, y: 10 }, rows);
  stage.canvas.addChild(list.attach(make(ShortListComponent, { rows })));
  const yOf = (row: number) => list.y + rows.parent!.y + rows.y + children[row]!.y;
  stage.advance(0.1);
  expect(yOf(0)).toBe(10);
  const touched = vi.fn();
  list.on(NodeEvent.TOUCH_END, touched);
  stage.tap(stage.canvas.toWorld(vec2(0, 10 - 600 / 2 - 1)));
  expect(touched, 'a tap below the list').not.toHaveBeenCalled();
  for (const child of children) child.active = true;
  stage.advance(0.1);
  // The list is 600 high, and its middle at 10. The first row, 200 high, now lies at its upper edge.
  expect(yOf(0)).toBe(210);
});
