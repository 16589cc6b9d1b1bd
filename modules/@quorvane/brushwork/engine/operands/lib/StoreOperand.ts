import type { Painter } from '../../Painter';
import type { AbstractStore } from '../../stores/AbstractStore';
import type { ToolInUse } from '../../ToolInUse';
import type { Vector2D } from '../../utils/Vector2D';
import { AbstractOperand, type OperandValue } from '../AbstractOperand';

export class StoreOperand extends AbstractOperand {
  private readonly key: string;

  constructor(painter: Painter, { store }: { store: string }) {
    super(painter);
    this.key = store;
  }

  override getValue(_tool: ToolInUse, position: Vector2D): OperandValue {
    return this.store.getPixel(position);
  }

  override setValue(_tool: ToolInUse, value: OperandValue, position: Vector2D): void {
    this.store.setPixel(Number(value), position);
  }

  /** Looked up at every use: tools are made before the stores. */
  private get store(): AbstractStore {
    const store = this.painter.getStore(this.key);
    if (!store) throw new Error(`Unknown store: ${this.key}`);
    return store;
  }
}
