import type { Node } from '@quorvane/stage';
import type { BoardCell, BoardEntity } from '../Board';
import { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import { type CellPart, nodesOf } from './boardNodes';
import { isOfType } from './typedTarget';

export interface InputTarget {
  type: 'input';
  only?: CellPart;
}

interface InputHolder {
  currentInput?: { data?: { cell?: BoardCell } } | null;
}

/** Knows the cell under the player's finger and what lies in it. A locked board has no such cell. */
export class InputTargetResolver extends ScenarioTargetResolver {
  static readonly TYPE = 'input';

  constructor(
    private readonly _world: BoardEntity,
    private readonly _inputComponentKey = 'input',
    private readonly _renderComponentKey = 'render',
  ) {
    super();
  }

  override resolveTarget(target: unknown): Node[] {
    if (!isOfType<InputTarget>(target, InputTargetResolver.TYPE)) return super.resolveTarget(target);
    const input = this._world.getEnabledComponent(this._inputComponentKey) as InputHolder | null;
    const cell = input?.currentInput?.data?.cell;
    return cell ? nodesOf(cell, cell.entities, this._renderComponentKey, target.only) : [];
  }
}
