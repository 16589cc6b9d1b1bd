import { MergeGameConfig } from '../MergeGameConfig';
import { ChristmasCourtyardTasksConfig } from './ChristmasCourtyardTasksConfig';
import { NewYearStateConfig } from './NewYearStateConfig';
import { NewYearTutorialsConfig } from './NewYearTutorialsConfig';

/** The seasonal board, whose orders and lessons belong to the Christmas courtyard. */
export const NewYearGameConfig = {
  ...MergeGameConfig,
  state: NewYearStateConfig,
  tasks: { christmasCourtyard: ChristmasCourtyardTasksConfig },
  tutorials: NewYearTutorialsConfig,
  resourcesPrefabs: { ...MergeGameConfig.resourcesPrefabs, cell: 'ny-cell' },
};
