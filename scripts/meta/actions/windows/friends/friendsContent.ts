import type { Message } from '@quorvane/playrig';
import { MESSAGES } from '#scripts/configs/constants/MessageConstants';
import { FRIENDS_TABS } from '#scripts/configs/constants/WindowConstants';
import type { ChartUser } from '../../../modules/social/ViralModule';
import type { FriendsListContent } from '../../../windows/friends/FriendsListComponent';
import type { ChartRowContent } from '../../../windows/friends/FriendsListTopItemComponent';
import type { FriendsWindowContent } from '../../../windows/friends/FriendsWindowLayoutComponent';
import type { ShowFriendsWindowActionOptions } from './ShowFriendsWindowAction';

type Services = Pick<ShowFriendsWindowActionOptions, 'viralModule' | 'userStorage' | 'languageHelper'>;

/** Returns what the friends window shows. Friends and message limits have to be loaded before. */
export function friendsContent(services: Services): FriendsWindowContent {
  return {
    counters: { [FRIENDS_TABS.MAIL]: services.viralModule.messagesCount },
    tabs: { [FRIENDS_TABS.FRIENDS]: friends(services), [FRIENDS_TABS.MAIL]: mail(services) },
  };
}

function friends({ viralModule, userStorage }: Services): FriendsListContent {
  const reward = viralModule.refEnabled ? viralModule.refReward : null;
  if (viralModule.friends.length === 0) return { available: false, unavailablePrefabContent: { reward } };
  const limits = viralModule.messageLimits;
  const row = (user: ChartUser): ChartRowContent & { item: string } => {
    const selected = user.id === userStorage.getId();
    return {
      item: 'user',
      place: user.position + 1,
      label: user.name,
      level: user.level,
      avatar: user.avatar,
      selected,
      buttonsAvailable: !selected,
      payload: user,
      sendAvailable: limits?.isMessageAvailableFor(MESSAGES.SEND_ENERGY, user.id) ?? false,
      requestAvailable: limits?.isMessageAvailableFor(MESSAGES.REQUEST_ENERGY, user.id) ?? false,
    };
  };
  return {
    available: true,
    itemsPrefabsContent: viralModule.chart.map(row),
    footerPrefabContent: { reward },
  };
}

function mail(services: Services): FriendsListContent {
  const { viralModule } = services;
  const count = viralModule.messageLimits?.getMessageCount(MESSAGES.RECEIVE_ENERGY) ?? 0;
  return {
    available: true,
    itemsPrefabsContent: viralModule.messages.map((message) => letter(message, services)),
    // How much energy the player can still accept.
    footerPrefabContent: { currentValue: count * viralModule.requestEnergyAmount },
  };
}

function letter(message: Message, { viralModule, languageHelper }: Services) {
  const { type, userFrom } = message;
  const sender = viralModule.users.get(userFrom);
  const isAvailable = viralModule.isActionAvailable(message);
  const common = {
    label: sender ? sender.name : languageHelper.get('friendNamePlaceholder'),
    avatar: sender?.avatar,
    subLabel: languageHelper.get(`${type}.listMessage`, ''),
    payload: message,
  };
  switch (type) {
    case MESSAGES.SEND_ENERGY:
      return {
        ...common,
        item: 'messageReceive',
        receiveAvailable: isAvailable,
        reward: viralModule.requestEnergyReward,
      };
    case MESSAGES.SEND_INVITE_REWARD:
      return {
        ...common,
        item: 'messageReceive',
        receiveAvailable: isAvailable,
        reward: viralModule.refReward,
      };
    case MESSAGES.REQUEST_ENERGY:
      return { ...common, item: 'messageSend', sendAvailable: isAvailable };
    default:
      throw new Error(`Invalid message type: ${type}`);
  }
}
