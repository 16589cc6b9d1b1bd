import type { Cell } from '../../entities/Cell';
import type { World } from '../../entities/World';
import { Input } from './Input';
import { InputHandler } from './InputHandler';

/** Acts on the second of two raw inputs in a row. */
export class RawInputHandler extends InputHandler {
  override capture(current: Input, _previous: Input | null = null, _world?: World): boolean {
    return current.type === Input.TYPE_RAW;
  }

  override handle(current: Input, previous: Input | null, world: World): boolean {
    if (!this._checkInput(current, previous)) return false;
    this._doHandle(this._getCell(current), this._getCell(previous), world);
    return true;
  }

  protected _getCell(input: Input | null): Cell | null {
    return input?.data.cell ?? null;
  }

  protected _checkInput(current: Input | null, previous: Input | null): boolean {
    return current?.type === Input.TYPE_RAW && previous?.type === Input.TYPE_RAW;
  }

  protected _doHandle(_cell: Cell | null, _previousCell: Cell | null, _world: World): void {}
}
