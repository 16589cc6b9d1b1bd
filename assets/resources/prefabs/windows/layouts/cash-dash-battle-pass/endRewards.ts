import { definePrefab } from '@quorvane/stage';
import { endRewards } from '../../../../../kit/pass/endRewards';
import { eventStage, onStageAbove, STAGE } from '../../../../../kit/windows/eventWindow';

export default definePrefab(() => {
  const content = endRewards();
  const stage = eventStage('green');
  stage.y = onStageAbove(content.height);
  content.insertChild(stage, 0);
  content.y = -STAGE.height / 2;
  return content;
});
