import type { GameActionPipeline } from '@quorvane/tesselix/view';
import type { BoardShow } from './BoardShow';
import { createClosingStages } from './closingStages';
import { createHandStages } from './handStages';
import { createItemStages } from './itemStages';
import { createLockStage } from './lockStages';
import { createMergeStage } from './mergeStage';
import { createPanelStages } from './panelStages';

/** Everything that is seen and heard of a run of the rules, one stage after the other. */
export const createGameActionPipeline = (show: BoardShow): GameActionPipeline => [
  ...createHandStages(show),
  ...createItemStages(show),
  createLockStage(show),
  createMergeStage(show),
  ...createPanelStages(show),
  ...createClosingStages(show),
];
