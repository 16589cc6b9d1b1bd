import {
  CollectResourceOnTapComponent,
  type Input,
  InputHandler,
  type InputType,
  TapSystem,
  type World,
} from '@quorvane/tesselix/engine';

/** Collects the item that the input names, or else the one that the player selected before. */
export class CollectResourceInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = 'tryCollectResource';

  override handle({ type, data }: Input, previous: Input | null, world: World): boolean {
    if (type !== CollectResourceInputHandler.INPUT_TYPE) return false;
    const { cell } = data.grid && data.cell ? data : (previous?.data ?? data);
    const entity = cell?.getEntity();
    if (!cell || !entity?.hasEnabledComponent(CollectResourceOnTapComponent.KEY)) return false;
    // A tap is what collects such an item.
    world.setState(TapSystem.STATE_TAP, { cell, entity });
    return true;
  }
}
