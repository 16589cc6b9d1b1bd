import { Label, type Node, vec2, view } from '@quorvane/stage';
import { LockComponent } from '@quorvane/tesselix/engine';
import { viewNodeOf } from '@quorvane/tesselix/view';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { FirstBoard } from './FirstBoard';

/** Where the middle of a node is on the page. */
function placeOf(node: Node): { x: number; y: number } {
  const { x, y } = node.toWorld(vec2(0, 0));
  return {
    x: x * (view.scaleX / view.pixelRatio),
    y: view.frameSize.height - y * (view.scaleY / view.pixelRatio),
  };
}

/** For tests and for looking around while developing: what lies where, and what the player has. */
export const inspect = (board: FirstBoard, canvas: Node) => ({
  cells: () =>
    board.grid.cells.flat().map((cell) => {
      const entity = cell.getEntity();
      const lock = entity?.getComponent(LockComponent.KEY)?.type ?? null;
      const node = viewNodeOf(cell)!;
      const item = entity && viewNodeOf(entity);
      const isAtRest = !item || (item.x === node.x && item.y === node.y);
      return { type: entity?.type ?? null, lock, isAtRest, ...placeOf(node) };
    }),
  orders: () =>
    board.orders.map(({ type, parts, isActive }) => ({ type, parts: Object.keys(parts), isActive })),
  has: (resource: ResourceName) => board.wallet.get(resourcesEnum[resource]),
  /** What its counter reads. */
  shows: (resource: ResourceName) => canvas.find(`${resource}/amount`)!.getComponent(Label)!.string,
  placeOf: (path: string) => placeOf(canvas.find(path)!),
});

export type BoardReport = ReturnType<typeof inspect>;

declare global {
  interface Window {
    /** Only in development. */
    board: BoardReport;
  }
}
