import { definePrefab, make, node } from '@quorvane/stage';
import { GameBirthdayRewardTargetLayoutComponent } from '#scripts/meta/windows/game-birthday/GameBirthdayRewardTargetLayoutComponent';

export default definePrefab(() =>
  node({ name: 'target', components: [make(GameBirthdayRewardTargetLayoutComponent)] }),
);
