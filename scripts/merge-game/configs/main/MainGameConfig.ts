import { MergeGameConfig } from '../MergeGameConfig';
import { MainStateConfig } from './MainStateConfig';
import { MainTutorialsConfig } from './MainTutorialsConfig';
import { mainTasks } from './mainTasks';

/** The board for all rooms except the Christmas courtyard. */
export const MainGameConfig = {
  ...MergeGameConfig,
  state: MainStateConfig,
  tasks: mainTasks,
  tutorials: MainTutorialsConfig,
};
