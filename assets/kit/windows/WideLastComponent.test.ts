import { make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { GridLayout } from '#scripts/meta/components/GridLayout';
import { WideLastComponent } from './WideLastComponent';

test('a button that is alone in its row is as wide as two, until another one joins it', () => {
  const stage = createStage();
  const children = [1, 2, 3, 4].map((name) => node({ name: `${name}`, width: 100, height: 10 }));
  const grid = make(GridLayout, { _spacingX: 20 });
  const wide = make(WideLastComponent, { column: 100, gap: 20 });
  stage.canvas.addChild(node({ width: 230, components: [grid, wide], children }));
  const look = () => {
    stage.advance(0.05);
    return children.filter(({ active }) => active).map(({ width, x }) => [width, Math.round(x)]);
  };
  children[3]!.active = false;
  expect(look()).toEqual([
    [100, -60],
    [100, 60],
    [220, 0],
  ]);
  children[3]!.active = true;
  expect(look().slice(2)).toEqual([
    [100, -60],
    [100, 60],
  ]);
  stage.destroy();
});
