import { Mask, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { StayInSightComponent } from './StayInSightComponent';

test.each([
  ['all of the group is in sight', 300, 0, 0],
  ['it begins here and goes on to the right', 1000, 350, -350],
  ['it ends here', 1000, -350, 350],
  ['only its end is left', 1000, -600, 450],
])('a name stays above the visible part of its group: %s', (_, width, x, place) => {
  const stage = createStage();
  const name = node({ width: 100, components: [make(StayInSightComponent)] });
  const group = node({ x, width, children: [name] });
  stage.canvas.addChild(node({ width: 300, components: [make(Mask)], children: [group] }));
  stage.advance(0.1);
  expect(name.x).toBeCloseTo(place);
});
