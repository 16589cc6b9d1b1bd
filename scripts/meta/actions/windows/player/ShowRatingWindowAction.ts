import type { WindowComponent } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import {
  type RatingMood,
  RatingWindowCharacterLayoutComponent,
} from '../../../windows/player/RatingWindowCharacterLayoutComponent';
import { RatingWindowLayoutComponent } from '../../../windows/player/RatingWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';

/** What happens after a rating with a certain number of stars. */
interface RatingAnswer {
  isOpenMail?: boolean;
  isRunAppReview?: boolean;
}

export interface ShowRatingWindowActionOptions extends BaseWindowActionOptions {
  appReviewManager: { runAppReview(): unknown };
  userStorage: Pick<UserStorage, 'getParam' | 'setParam'>;
  rateConfig: { stars?: Readonly<Record<number, RatingAnswer>> };
}

interface Rating {
  starsCount?: number;
}

/** Asks for a rating, then leads satisfied players to the store and the others to support. */
export class ShowRatingWindowAction extends BaseWindowAction<ShowRatingWindowActionOptions> {
  static readonly CALLER_OPEN_REVIEW_MAIL = Symbol('ShowRatingWindowAction.CALLER_OPEN_REVIEW_MAIL');
  /** Emitted on the window when the player has been led to the store. */
  static readonly RATE = Symbol('ShowRatingWindowAction.RATE');

  protected override _configureWindow(window: WindowComponent): void {
    const content = window.getLayout('content', RatingWindowLayoutComponent);
    const character = window.getLayout('character', RatingWindowCharacterLayoutComponent);
    const show = (mood: RatingMood): void => {
      content?.setContent(mood);
      character?.setContent(mood);
    };
    show({ isPositive: true });
    const { CHANGE_STAR, EVENT_LATER_CLICK, EVENT_RATE_CLICK } = RatingWindowLayoutComponent;
    window.events.on(CHANGE_STAR, (rating: Rating) =>
      show({ isPositive: !this.answerTo(rating)?.isOpenMail }),
    );
    window.events.on(EVENT_LATER_CLICK, () => this.closeWindow(window));
    window.events.on(
      EVENT_RATE_CLICK,
      onePress((rating: Rating) => this.rate(window, rating)),
    );
  }

  private answerTo({ starsCount = 0 }: Rating): RatingAnswer | undefined {
    return this.options.rateConfig.stars?.[starsCount];
  }

  private async rate(window: WindowComponent, rating: Rating): Promise<void> {
    const { appReviewManager, userStorage } = this.options;
    const { isOpenMail, isRunAppReview } = this.answerTo(rating) ?? {};
    try {
      if (isOpenMail) await this.caller?.run(ShowRatingWindowAction.CALLER_OPEN_REVIEW_MAIL, rating);
      if (!isRunAppReview) return;
      await appReviewManager.runAppReview();
      if (!userStorage.getParam('isAppRated')) userStorage.setParam('isAppRated', true);
      await window.events.emit(ShowRatingWindowAction.RATE);
    } finally {
      await this.closeWindow(window);
    }
  }
}
