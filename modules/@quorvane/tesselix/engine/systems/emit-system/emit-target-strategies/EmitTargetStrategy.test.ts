import { expect, test } from 'vitest';
import { boardFrom } from '../../../testing';
import { DragComponent } from '../../drag-system/DragSystem';
import { TapComponent } from '../../tap-system/TapSystem';
import { ComponentEmitTargetStrategy, type EmitTargetOptions } from './EmitTargetStrategy';

class Choosy extends ComponentEmitTargetStrategy {
  accepts = this._isCorrectEntity;
}

// `exceptedEntityComponents` are the ones that an entity must have.
test.each<[EmitTargetOptions, string[]]>([
  [{}, ['cup', 'pot', 'box']],
  [{ excludedEntityTypes: ['cup'] }, ['pot', 'box']],
  [{ exceptedEntityComponents: [DragComponent] }, ['cup', 'pot']],
  [{ exceptedEntityComponents: [DragComponent], excludedEntityComponents: [TapComponent] }, ['cup']],
])('with %o, the entities %j can be targets', (options, expected) => {
  const board = boardFrom('cup pot box', {
    entities: {
      cup: { components: { drag: {} } },
      pot: { components: { drag: {}, tap: {} } },
      box: { components: { drag: {} } },
    },
  });
  board.at(0, 2).components.drag.enable = false;
  const strategy = new Choosy(options);
  const accepted = board.grid.filterEntities((entity) => strategy.accepts(entity));
  expect(accepted.map(({ type }) => type)).toEqual(expected);
});
