import { type Message, WindowComponent } from '@quorvane/playrig';
import { Button, globalEvents, type Node, reportError, ScrollEvent, ScrollView } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { ActionEvents } from '#scripts/common/ActionEvents';
import { MESSAGES } from '#scripts/configs/constants/MessageConstants';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { ChartUser, ViralModule } from '../../../modules/social/ViralModule';
import { FriendsListMessageReceiveItemComponent } from '../../../windows/friends/FriendsListMessageReceiveItemComponent';
import { FriendsListMessageSendItemComponent } from '../../../windows/friends/FriendsListMessageSendItemComponent';
import { FriendsListTopItemComponent } from '../../../windows/friends/FriendsListTopItemComponent';
import { FriendsListUserItemComponent } from '../../../windows/friends/FriendsListUserItemComponent';
import { FriendsWindowLayoutComponent } from '../../../windows/friends/FriendsWindowLayoutComponent';
import {
  FriendsListInvitePlaceholderComponent,
  FriendsTabFooterComponent,
} from '../../../windows/friends/inviting';
import { BaseWindowAction, type BaseWindowActionOptions } from '../BaseWindowAction';
import { onePress } from '../onePress';
import { friendsContent } from './friendsContent';

export interface ShowFriendsWindowActionOptions extends BaseWindowActionOptions {
  viralModule: ViralModule;
  userStorage: Pick<UserStorage, 'getId'>;
  languageHelper: Pick<LanguageHelper, 'get'>;
}

/** Lists friends and their messages, and lets the player send, request and accept energy. */
export class ShowFriendsWindowAction extends BaseWindowAction<ShowFriendsWindowActionOptions> {
  static readonly CALLER_INVITE = Symbol('ShowFriendsWindowAction.CALLER_INVITE');
  static readonly CALLER_INVITE_FULLSCREEN = Symbol('ShowFriendsWindowAction.CALLER_INVITE_FULLSCREEN');

  private isClosed = false;

  override async closeWindow(window: WindowComponent): Promise<void> {
    this.isClosed = true;
    await super.closeWindow(window);
  }

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', FriendsWindowLayoutComponent);
    if (!layout) return;
    window.events.once(WindowComponent.EVENT_DESTROY, () => {
      this.isClosed = true;
    });
    this.handleButtons(window, layout);
    this.handleHints(window, layout);
    this.load(layout).catch(reportError);
  }

  private async load(layout: FriendsWindowLayoutComponent): Promise<void> {
    const { viralModule } = this.options;
    layout.setContent({ loading: true });
    try {
      await viralModule.requestUsersIfNeeded();
      await this.refresh(layout);
      if (!this.isClosed) layout.setContent({ loading: false });
    } catch (error) {
      console.error('The friends could not be loaded:', error);
      if (!this.isClosed) layout.setContent({ failed: true });
    }
  }

  private async refresh(layout: FriendsWindowLayoutComponent): Promise<void> {
    if (this.isClosed) return;
    await this.options.viralModule.requestLimits();
    if (!this.isClosed) layout.setContent(friendsContent(this.options));
  }

  private handleButtons(window: WindowComponent, layout: FriendsWindowLayoutComponent): void {
    const { viralModule } = this.options;
    // Shared by all buttons: while one tap is being handled, no other counts.
    const press = onePress((work: () => Promise<unknown>) => work(), layout.node);
    const update = (work: () => Promise<unknown>): Promise<void> =>
      press(async () => {
        await work();
        await this.refresh(layout);
      });
    const send =
      (type: string) =>
      ({ id }: ChartUser): Promise<void> =>
        update(() => viralModule.sendMessageToUser(type, id));
    const { events } = window;
    events.on(FriendsWindowLayoutComponent.EVENT_RETRY_CLICK, () => press(() => this.load(layout)));
    events.on(FriendsListInvitePlaceholderComponent.EVENT_INVITE_CLICK, () => press(() => this.invite()));
    // The invitation fills the screen if there is a reward for it.
    events.on(FriendsTabFooterComponent.EVENT_INVITE_CLICK, () =>
      press(() => this.invite(viralModule.refEnabled)),
    );
    events.on(FriendsListTopItemComponent.EVENT_SEND_CLICK, send(MESSAGES.SEND_ENERGY));
    events.on(FriendsListTopItemComponent.EVENT_REQUEST_CLICK, send(MESSAGES.REQUEST_ENERGY));
    events.on(FriendsListMessageSendItemComponent.EVENT_SEND_CLICK, (message: Message) =>
      update(() => viralModule.processMessage(message)),
    );
    events.on(
      FriendsListMessageReceiveItemComponent.EVENT_RECEIVE_CLICK,
      (message: Message, nodes: readonly Node[]) =>
        update(() => keepingOpen(window, () => viralModule.processMessage(message, nodes))),
    );
  }

  private handleHints(window: WindowComponent, layout: FriendsWindowLayoutComponent): void {
    const hint = layout.hintComponent;
    if (!hint) return;
    const hideAtOnce = (): Promise<void> => hint.hide(true);
    window.events.on(FriendsListUserItemComponent.EVENT_SHOW_BUTTON_HINT, (button: Node, key: TextKey) => {
      const above = (button.height + hint.node.height) / 2;
      const place = hint.node.parent?.toLocal(button.toWorld({ x: 0, y: above }));
      hint.tooltip({ message: this.options.languageHelper.get(key), position: place }).catch(reportError);
    });
    window.events.on(FriendsWindowLayoutComponent.EVENT_TAB_CHANGE, hideAtOnce);
    for (const list of window.getComponentsInChildren(ScrollView))
      list.node.on(ScrollEvent.BEGAN, hideAtOnce, this);
  }

  private async invite(isFullscreen = false): Promise<void> {
    const { CALLER_INVITE, CALLER_INVITE_FULLSCREEN } = ShowFriendsWindowAction;
    await this.caller?.run(isFullscreen ? CALLER_INVITE_FULLSCREEN : CALLER_INVITE);
  }
}

/** Disables the close button until the rewards have flown away; doesn't wait for the backend's answer. */
async function keepingOpen(window: WindowComponent, work: () => Promise<unknown>): Promise<void> {
  const close = window._buttonClose?.getComponent(Button);
  const enableClose = (): void => {
    if (close?.isValid) close.interactable = true;
  };
  if (close) close.interactable = false;
  globalEvents.once(ActionEvents.REWARDS_GIVEN, enableClose);
  try {
    await work();
  } finally {
    globalEvents.off(ActionEvents.REWARDS_GIVEN, enableClose);
    enableClose();
  }
}
