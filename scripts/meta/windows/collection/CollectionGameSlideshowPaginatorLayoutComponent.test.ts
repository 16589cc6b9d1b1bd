import { Component, definePrefab, make, node } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { createTestScene } from '../../components/helpers/kit.fixture';
import {
  CollectionGameSlideshowPaginatorLayoutComponent,
  DotComponent,
} from './CollectionGameSlideshowPaginatorLayoutComponent';

/** A dot with a look of its own, which is dark whenever it appears. */
class Lamp extends Component {
  override onEnable(): void {
    this.node.opacity = 0;
    this.node.on('changeState', (isActive: boolean) => {
      this.node.opacity = isActive ? 255 : 0;
    });
  }
}

test.each([
  ['of a new kind', () => node({ components: [make(Lamp)] }), 'opacity', [0, 255]],
  ['of the usual kind', usualDot, 'children.0.active', [false, true]],
])('the dot of the open slide is lit whenever it appears: %s', (_, createDot, property, lit) => {
  const { add } = createTestScene();
  const dots = node();
  const paginator = make(CollectionGameSlideshowPaginatorLayoutComponent, {
    _dotPrefab: definePrefab(createDot),
    _dotsRoot: dots,
  });
  paginator.updateCount(2);
  paginator.updateSelection(1);
  add(paginator, dots);
  paginator.node.active = false;
  paginator.node.active = true;
  for (const [index, value] of lit.entries()) expect(dots.children[index]).toHaveProperty(property, value);
});

function usualDot() {
  const light = node();
  return node({ components: [make(DotComponent, { _dotActive: light })], children: [light] });
}
