import { Mask, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { StayInSightComponent } from './StayInSightComponent';

test.each([
  ['all of it is in sight', 300, 0, 0],
  ['only its left end is in sight', 1000, 350, -350],
  ['only its right end is in sight', 1000, -350, 350],
  ['less of it is in sight than the name needs', 1000, -600, 450],
])('a name is near the middle of the visible part of its group: %s', (_, width, x, place) => {
  const stage = createStage();
  const name = node({ width: 100, components: [make(StayInSightComponent)] });
  const group = node({ x, width, children: [name] });
  stage.canvas.addChild(node({ width: 300, components: [make(Mask)], children: [group] }));
  stage.advance(0.1);
  expect(name.x).toBeCloseTo(place);
});
