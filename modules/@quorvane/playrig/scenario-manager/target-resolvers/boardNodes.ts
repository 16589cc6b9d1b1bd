import { Node } from '@quorvane/stage';
import type { BoardCell, BoardEntity } from '../Board';

/** Which nodes of a cell are meant; both without a word. */
export type CellPart = 'cell' | 'entities';

/** The cell's own node before those of its entities. What isn't drawn has none. */
export function nodesOf(
  cell: BoardCell,
  entities: readonly BoardEntity[],
  renderKey: string,
  only?: CellPart,
): Node[] {
  const drawn = [...(only === 'entities' ? [] : [cell]), ...(only === 'cell' ? [] : entities)];
  return drawn.flatMap((entity) => {
    const render = entity.getComponent(renderKey) as { node?: unknown } | null;
    return render?.node instanceof Node ? [render.node] : [];
  });
}
