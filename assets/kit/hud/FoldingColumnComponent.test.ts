import { Layout, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { FoldingColumnComponent } from './FoldingColumnComponent';

test('icons that do not fit into one column fold into two', () => {
  const stage = createStage();
  const children = [1, 2, 3, 4, 5].map((name) =>
    node({ name: `${name}`, width: 100, height: 100, active: name < 5 }),
  );
  const fold = make(FoldingColumnComponent, { _taken: 80, _columnWidth: 100, _rowHeight: 100 });
  const column = node({
    anchorX: 0,
    anchorY: 1,
    components: [make(Layout, { type: 'grid' }), fold],
    children,
  });
  stage.canvas.addChild(node({ width: 900, height: 500, children: [column] }));
  const places = () => children.filter(({ active }) => active).map(({ x, y }) => `${x},${-y}`);
  stage.advance(0.1);
  expect(places()).toEqual(['50,50', '50,150', '50,250', '50,350']);
  children[4]!.active = true;
  stage.advance(0.1);
  expect(places()).toEqual(['50,50', '150,50', '50,150', '150,150', '50,250']);
});
