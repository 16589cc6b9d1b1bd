import type { EventKey } from '@quorvane/corebits';
import type { WindowComponent } from '@quorvane/playrig';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { ViralModule } from '../../../modules/social/ViralModule';
import { InviteWindowLayoutComponent } from '../../../windows/friends/InviteWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';

export interface ShowInviteWindowActionOptions extends BaseWindowActionOptions {
  viralModule: Pick<ViralModule, 'refEnabled' | 'refReward' | 'sharingEnabled' | 'inviteEnabled'>;
  languageHelper: Pick<LanguageHelper, 'get'>;
}

/** Lets the player invite friends or post about the game. */
export class ShowInviteWindowAction extends BaseWindowAction<ShowInviteWindowActionOptions> {
  static readonly CALLER_INVITE = Symbol('ShowInviteWindowAction.CALLER_INVITE');
  static readonly CALLER_SHARE = Symbol('ShowInviteWindowAction.CALLER_SHARE');

  private isPressed = false;

  protected override _configureWindow(window: WindowComponent): void {
    const { viralModule, languageHelper } = this.options;
    const { refEnabled, refReward, sharingEnabled, inviteEnabled } = viralModule;
    const content = window.getLayout('content', InviteWindowLayoutComponent);
    content?.setMessage(
      languageHelper.get(refEnabled ? 'inviteWindowSubHeaderRewarded' : 'inviteWindowSubHeaderNotRewarded'),
    );
    if (refEnabled) content?.setReward(refReward);
    content?.setShareButtonVisibility(sharingEnabled);
    content?.setInviteButtonVisibility(inviteEnabled);
    const { EVENT_INVITE_CLICK, EVENT_SHARE_CLICK } = InviteWindowLayoutComponent;
    const { CALLER_INVITE, CALLER_SHARE } = ShowInviteWindowAction;
    window.events.on(EVENT_INVITE_CLICK, () => this.answer(window, CALLER_INVITE));
    window.events.on(EVENT_SHARE_CLICK, () => this.answer(window, CALLER_SHARE));
  }

  private async answer(window: WindowComponent, slot: EventKey): Promise<void> {
    if (this.isPressed) return;
    this.isPressed = true;
    try {
      await this.caller?.run(slot);
    } finally {
      await this.closeWindow(window);
    }
  }
}
