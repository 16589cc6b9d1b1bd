import { type MergeRecord, type State, TagComponent } from '@quorvane/tesselix/engine';
import { AnimationData, FunctionAnimation, MergeAnimationBuilder } from '@quorvane/tesselix/view';
import { playEffect } from '../items/playEffect';
import { ActionAnimationController } from '../toolkit/ActionAnimationController';
import { itemNode } from '../toolkit/itemViews';
import { hopBeside } from './hopBeside';
import { putDown } from './putDown';

/** The higher the level, the richer the light; each lasts for four levels. */
const GLOWS = ['default', 'merge', 'star'];

/** Draws two items together, and lights up what they have become. */
export class MergeWithGlowAnimationBuilder extends MergeAnimationBuilder {
  override build(state: State<Partial<MergeRecord>> | null): AnimationData[][] {
    const { grid, cell, entity, mergedEntities = [] } = state?.data ?? {};
    // One of them may still be on its way out of a generator.
    for (const merged of mergedEntities) {
      itemNode(merged)?.getComponent(ActionAnimationController)?.stopActions();
    }
    const flights = super.build(state);
    if (!entity) return flights;
    const level = Number(entity.getComponent(TagComponent.KEY)?.value) || 0;
    const glow = GLOWS[Math.min(Math.floor((level - 2) / 4), GLOWS.length - 1)];
    const celebrate = async (): Promise<void> => {
      if (grid && cell) hopBeside(grid, cell);
      await playEffect(entity, 'mergeGlowAnim', glow);
      if (grid && cell?.entities.includes(entity)) putDown(entity, grid, cell);
    };
    return [...flights, [new AnimationData(null, new FunctionAnimation(celebrate))]];
  }
}
