import { definePrefab } from '@quorvane/stage';
import { gift } from '../../../../../kit/gift';
import { rewardLayout } from '../../../../../kit/windows/rewardLayout';

export default definePrefab(() => rewardLayout(gift()));
