import {
  Batch,
  Container,
  clearList,
  type InstructionSet,
  type Renderer as PixiRenderer,
  type RenderLayer,
  updateRenderGroupTransforms,
} from 'pixi.js';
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

  /** All its pictures are in use, also those below a blur and where nothing is drawn anew. */
  keepPictures(now: number): void {
    const { instructions, instructionSize } = this.renderGroup.instructionSet;
    for (let i = 0; i < instructionSize; i++) {
      const step = instructions[i];
      if (!(step instanceof Batch)) continue;
      const { textures, count } = step.textures;
      for (let j = 0; j < count; j++) textures[j]._gcLastUsed = now;
    }
  }

  /** Instead of drawing it: PixiJS keeps whatever has changed, even if it is long gone, until it knows where it is. */
  skip(): void {
    const { renderGroup } = this;
    renderGroup.structureDidChange = true;
    clearList(renderGroup.childrenRenderablesToUpdate.list, 0);
    renderGroup.childrenRenderablesToUpdate.index = 0;
    updateRenderGroupTransforms(renderGroup);
  }

  override collectRenderablesWithEffects(set: InstructionSet, pixi: PixiRenderer, layer: RenderLayer): void {
    this.damage.restart();
    this.settle();
    super.collectRenderablesWithEffects(set, pixi, layer);
  }
}
