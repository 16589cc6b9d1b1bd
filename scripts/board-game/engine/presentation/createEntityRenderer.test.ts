import { make, node } from '@quorvane/stage';
import { Entity, RenderComponent } from '@quorvane/tesselix/engine';
import { EntityViewComponent, PrefabFactory, viewNodeOf } from '@quorvane/tesselix/view';
import { expect, test } from 'vitest';
import { createEntityRenderer } from './createEntityRenderer';

test('a new building is drawn with the stages that are named after it', () => {
  const factory = new PrefabFactory({
    'building-lighthouse': node({ components: [make(EntityViewComponent)] }),
    'building-stage-lighthouse': node({ name: 'stages' }),
  });
  const building = new Entity('building-lighthouse');
  building.addComponent(RenderComponent.KEY, new RenderComponent({ decorators: ['building-stage'] }));
  createEntityRenderer(factory).render(building);
  const view = viewNodeOf(building)?.getComponent(EntityViewComponent);
  expect(view?.getDecorator('building-stage')?.name).toBe('stages');
});
