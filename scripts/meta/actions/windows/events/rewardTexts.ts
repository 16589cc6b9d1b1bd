import type { WindowComponent } from '@quorvane/playrig';
import { service } from '#scripts/common/services';
import { HeaderWindowLayoutComponent } from '../../../windows/common/HeaderWindowLayoutComponent';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';

/** Locale keys. */
export interface RewardTexts {
  /** Without one the window keeps its own. */
  header?: string;
  message: string;
  rewardsLabel: string;
}

/** Somebody may have written a message of his own. */
export function sayInWindow(window: WindowComponent, texts: RewardTexts, message?: string): void {
  const languageHelper = service('languageHelper');
  const layout = window.getLayout('content', RewardWindowLayoutComponent);
  layout?.setMessage(message || languageHelper.get(texts.message));
  layout?.setRewardsLabel(languageHelper.get(texts.rewardsLabel));
  if (texts.header) window.getLayout('header', HeaderWindowLayoutComponent)?.setTitle(texts.header);
}
