import { Container, type InstructionSet, type Renderer as PixiRenderer, type RenderLayer } from 'pixi.js';
import { LayeredDamage } from './blur/LayeredDamage';

/** Who has a convoy. */
interface Leader {
  disband(): void;
}

/** Everything that can be seen. PixiJS puts it together anew when something joins or leaves it. */
export class World extends Container {
  readonly damage = new LayeredDamage();
  readonly leaders = new Set<Leader>();

  constructor() {
    super({ isRenderGroup: true });
  }

  /** Convoys leave PixiJS in the dark about where their views are; now it needs to know. */
  settle(): void {
    for (const leader of this.leaders) leader.disband();
  }

  override collectRenderablesWithEffects(set: InstructionSet, pixi: PixiRenderer, layer: RenderLayer): void {
    this.damage.restart();
    this.settle();
    super.collectRenderablesWithEffects(set, pixi, layer);
  }
}
