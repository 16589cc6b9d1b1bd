import {
  DailyEntityEmitCounterComponent,
  EmitCounterStrategy,
  type Entity,
  LockComponent,
  type World,
} from '@quorvane/tesselix/engine';

const KIND = 'bubbleAd';

/** Counts the bubbles that are opened by watching an advertisement. */
export class BubbleAdEmitCounterStrategy extends EmitCounterStrategy {
  constructor(private readonly _world: World) {
    super();
  }

  override countEntity(entity: Entity): void {
    if (entity.getEnabledComponent(LockComponent.KEY)?.type !== KIND) return;
    this._world.getEnabledComponent(DailyEntityEmitCounterComponent.KEY)?.addEntity(KIND);
  }
}
