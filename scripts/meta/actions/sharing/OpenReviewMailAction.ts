import { Action, type ActionOptions } from '@quorvane/playrig';
import { system } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface OpenReviewMailActionOptions extends ActionOptions {
  rateConfig?: { readonly supportMail?: string } | null;
  userStorage: Pick<UserStorage, 'getId'>;
  config: { readonly currentAppPlatform: string; readonly appVersion: string };
}

/** Starts an email to support, for players who don't like the game. */
export class OpenReviewMailAction extends Action<OpenReviewMailActionOptions> {
  override async run(): Promise<void> {
    const { rateConfig, userStorage, config } = this.options;
    if (!rateConfig?.supportMail) return;
    const subject = `[HM]_${config.currentAppPlatform}_[${userStorage.getId()}]_(${config.appVersion})`;
    const text = String(service('languageHelper').get('ratingWindowDescribeProblem'));
    const content = `subject=${encodeURIComponent(subject)}&body=%0A%0A${encodeURIComponent(text)}`;
    system.openUrl(`mailto:${rateConfig.supportMail}?${content}`);
  }
}
