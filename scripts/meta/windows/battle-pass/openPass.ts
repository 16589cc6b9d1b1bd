import type { Node } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { BattlePassMainWindowLayoutComponent } from './BattlePassMainWindowLayoutComponent';
import { BattlePassRewardsWindowLayoutComponent } from './BattlePassRewardsWindowLayoutComponent';

/** A param of the player's record: true after the full lesson about a pass. Later ones are shorter. */
export const PASS_TUTORIAL_COMPLETED = 'battlePassTutorialFullyCompleted';

const openWindow = () => service('WindowsHelper').getCurrentWindow();

/** The parts of the open pass at which tutorials point. */
export const openPass = {
  frame: () => openWindow()?.getLayout('content', BattlePassMainWindowLayoutComponent),
  rewards: () => openWindow()?.getLayout('rewardsContent', BattlePassRewardsWindowLayoutComponent),

  freeReward: (index: number): Node | undefined => openPass.rewards()?._rewards[index]?._defaultReward?.node,
  buyButton: (): Node | null | undefined =>
    openPass.rewards()?.getTicketBuyButton() ?? openPass.frame()?._buyPassButton,
};
