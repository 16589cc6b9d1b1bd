import { definePrefab } from '@quorvane/stage';
import { gift } from '#assets/kit/gift';
import { rewardLayout } from '#assets/kit/windows/rewardLayout';

export default definePrefab(() => rewardLayout(gift()));
