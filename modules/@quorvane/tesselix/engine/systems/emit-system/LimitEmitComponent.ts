import { Component } from '../../components/Component';

export interface LimitEmitOptions {
  currentEmitCount?: number;
  /** Absent: as often as it likes. */
  maxEmitCount?: number | null;
}

/** Caps how often its owner emits. What happens at the cap is said by those who derive from it. */
export class LimitEmitComponent extends Component {
  currentEmitCount: number;
  readonly maxEmitCount: number;

  constructor({ currentEmitCount, maxEmitCount }: LimitEmitOptions = {}) {
    super();
    this.currentEmitCount = currentEmitCount ?? 0;
    this.maxEmitCount = maxEmitCount ?? Number.POSITIVE_INFINITY;
  }

  get isReached(): boolean {
    return this.currentEmitCount >= this.maxEmitCount;
  }

  override serialize(): object | null {
    const { currentEmitCount } = this;
    return currentEmitCount === 0 ? null : { currentEmitCount };
  }
}
