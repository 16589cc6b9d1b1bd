import {
  Batch,
  Container,
  clearList,
  type InstructionSet,
  type Renderer as PixiRenderer,
  type RenderLayer,
  updateRenderGroupTransforms,
} from 'pixi.js';
import { LayeredDirtyRegion } from './blur/LayeredDirtyRegion';

/** The topmost view of a convoy, a branch of the tree that only moves as a whole. See `RigidBranch`. */
interface Leader {
  disband(): void;
}

/** Everything that is visible. PixiJS rebuilds its drawing order when something joins or leaves it. */
export class World extends Container {
  readonly damage = new LayeredDirtyRegion();
  readonly leaders = new Set<Leader>();

  constructor() {
    super({ isRenderGroup: true });
  }

  /** Ends all convoys: they don't tell PixiJS where their views are, and now it needs to know. */
  settle(): void {
    for (const leader of this.leaders) leader.disband();
  }

  /** Marks all its textures as used, or PixiJS would unload those that are visible but not redrawn. */
  keepPictures(now: number): void {
    const { instructions, instructionSize } = this.renderGroup.instructionSet;
    for (let i = 0; i < instructionSize; i++) {
      const step = instructions[i];
      if (!(step instanceof Batch)) continue;
      const { textures, count } = step.textures;
      for (let j = 0; j < count; j++) textures[j]._gcLastUsed = now;
    }
  }

  /**
   * Called instead of drawing it. Otherwise PixiJS would keep everything that has changed, even if it is long
   * gone.
   */
  skip(): void {
    const { renderGroup } = this;
    renderGroup.structureDidChange = true;
    clearList(renderGroup.childrenRenderablesToUpdate.list, 0);
    renderGroup.childrenRenderablesToUpdate.index = 0;
    updateRenderGroupTransforms(renderGroup);
  }

  /** Called when PixiJS rebuilds the drawing order. */
  override collectRenderablesWithEffects(set: InstructionSet, pixi: PixiRenderer, layer: RenderLayer): void {
    this.damage.restart();
    this.settle();
    super.collectRenderablesWithEffects(set, pixi, layer);
  }
}
