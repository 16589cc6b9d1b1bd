import {
  DailyEntityEmitCounterComponent,
  EmitCounterStrategy,
  type Entity,
  LockComponent,
  type World,
} from '@quorvane/tesselix/engine';

const KIND = 'bubbleAd';

/** Counts new bubbles that can be opened by watching an advertisement, as their number per day is limited. */
export class BubbleAdEmitCounterStrategy extends EmitCounterStrategy {
  constructor(private readonly _world: World) {
    super();
  }

  override countEntity(entity: Entity): void {
    if (entity.getEnabledComponent(LockComponent.KEY)?.type !== KIND) return;
    this._world.getEnabledComponent(DailyEntityEmitCounterComponent.KEY)?.addEntity(KIND);
  }
}
