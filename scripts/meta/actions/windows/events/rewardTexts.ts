import type { WindowComponent } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';
import { service } from '#scripts/common/services';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import { HeaderWindowLayoutComponent } from '../../../windows/common/HeaderWindowLayoutComponent';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';

/** The texts of a window with rewards. */
export interface RewardTexts {
  /** If omitted, the window keeps its own. */
  header?: TextKey;
  message: TextKey;
  rewardsLabel: TextKey;
}

export function setWindowTexts(
  window: WindowComponent,
  texts: RewardTexts,
  languageHelper: Pick<LanguageHelper, 'get'> = service('languageHelper'),
): void {
  const layout = window.getLayout('content', RewardWindowLayoutComponent);
  layout?.setMessage(languageHelper.get(texts.message));
  layout?.setRewardsLabel(languageHelper.get(texts.rewardsLabel));
  if (texts.header) window.getLayout('header', HeaderWindowLayoutComponent)?.setTitle(texts.header);
}
