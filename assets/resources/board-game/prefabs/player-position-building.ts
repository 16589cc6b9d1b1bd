import { definePrefab, make, node } from '@quorvane/stage';
import { BoardGamePlayerPositionComponent } from '#scripts/board-game/engine/presentation/views/BoardGamePlayerPositionComponent';

/** Marks where the player's piece stands on the cell of a building: in front of the building. */
export default definePrefab(() => {
  const _target = node({ name: 'target', y: -10 });
  return node({
    name: 'position',
    components: [make(BoardGamePlayerPositionComponent, { _target })],
    children: [_target],
  });
});
