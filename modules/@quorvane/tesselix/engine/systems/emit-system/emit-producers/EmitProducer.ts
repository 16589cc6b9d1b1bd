import type { GridComponent } from '../../../components/GridComponent';
import type { World } from '../../../entities/World';
import { type ComponentKey, ComponentKeys } from '../../../keys';
import type { EmitData } from '../../../models/records';
import { TapSystem } from '../../tap-system/TapSystem';
import { EmitOnTapComponent } from '../EmitComponent';

/** Base of the classes that find out from the states of a pass which generators should emit. */
export class EmitProducer {
  produce(_world: World): EmitData[] {
    return [];
  }
}

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

/** Lets the tapped entity emit, if there is one with an enabled component whose key is `trigger`. */
export const produceOnTap = (world: World, trigger: string): EmitData[] => {
  const { cell, entity } = world.getState(TapSystem.STATE_TAP)?.data ?? {};
  const grid = world.getComponent(TILES)?.grid;
  return grid && cell && entity?.hasEnabledComponent(trigger) ? [{ trigger, grid, cell, entity }] : [];
};

export class OnTapEmitProducer extends EmitProducer {
  override produce(world: World): EmitData[] {
    return produceOnTap(world, EmitOnTapComponent.KEY);
  }
}
