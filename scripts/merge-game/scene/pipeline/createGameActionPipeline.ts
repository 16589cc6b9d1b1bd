import type { GameActionPipeline } from '@quorvane/tesselix/view';
import type { AnimationContext } from './AnimationContext';
import { createClosingStages } from './closingStages';
import { createInputStages } from './inputStages';
import { createItemStages } from './itemStages';
import { createLockStage } from './lockStages';
import { createMergeStage } from './mergeStage';
import { createPanelStages } from './panelStages';

/** Everything that a run of the rules shows and plays, stage by stage. */
export const createGameActionPipeline = (context: AnimationContext): GameActionPipeline => [
  ...createInputStages(context),
  ...createItemStages(context),
  createLockStage(context),
  createMergeStage(context),
  ...createPanelStages(context),
  ...createClosingStages(context),
];
