import type { GameActionPipeline } from '@quorvane/tesselix/view';
import type { BoardShow } from './BoardShow';
import { createClosingStages } from './closingStages';
import { createHandStages } from './handStages';
import { createItemStages } from './itemStages';
import { createLockStage } from './lockStages';
import { createMergeStage } from './mergeStage';
import { createPanelStages } from './panelStages';

/** Everything that a run of the rules shows and plays, stage by stage. */
export const createGameActionPipeline = (show: BoardShow): GameActionPipeline => [
  ...createHandStages(show),
  ...createItemStages(show),
  createLockStage(show),
  createMergeStage(show),
  ...createPanelStages(show),
  ...createClosingStages(show),
];
