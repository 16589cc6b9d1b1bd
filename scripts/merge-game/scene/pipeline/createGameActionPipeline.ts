import type { GameActionPipeline } from '@quorvane/tesselix/view';
import type { AnimationContext } from './AnimationContext';
import { createClosingStages } from './closingStages';
import { createInputStages } from './inputStages';
import { createItemStages } from './itemStages';
import { createLockStage } from './lockStages';
import { createMergeStage } from './mergeStage';
import { createPanelStages } from './panelStages';

/** Everything that a run of the rules shows and plays, stage by stage. */
export const createGameActionPipeline = (show: AnimationContext): GameActionPipeline => [
  ...createInputStages(show),
  ...createItemStages(show),
  createLockStage(show),
  createMergeStage(show),
  ...createPanelStages(show),
  ...createClosingStages(show),
];
