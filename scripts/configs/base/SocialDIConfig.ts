import { DI, ObjectFactory } from '@quorvane/corebits';
import { SocialRequest } from '@quorvane/hostlink';
import {
  ImagePublicationResolver,
  MessageCenter,
  MessagePublicationResolver,
  PublicationManager,
} from '@quorvane/playrig';
import { requester } from '#scripts/backend/requester';
import { ServerChartService } from '#scripts/chart/ServerChartService';
import { LocalMessageHandler } from '#scripts/message-center/LocalMessageHandler';
import { ServerMessageService } from '#scripts/message-center/ServerMessageService';
import { GroupSubscribeModule } from '#scripts/meta/modules/social/GroupSubscribeModule';
import { RoomScreenshotModule } from '#scripts/meta/modules/social/RoomScreenshotModule';
import { ViralModule } from '#scripts/meta/modules/social/ViralModule';
import { SupportModule } from '#scripts/meta/modules/support/SupportModule';
import {
  CompositeSupportMessageService,
  RemoteSupportMessageService,
  UserStorageSupportMessageService,
} from '#scripts/meta/modules/support/supportMessageServices';
import { socialRequest } from '../ConfigShortcuts';
import { config } from '../config';
import { IMAGES, publicationImages } from '../constants/ImageConstants';
import { MESSAGES } from '../constants/MessageConstants';
import { resourcesEnum } from '../general/resourcesEnum';
import { rooms } from '../meta/rooms';

/** The remote switches that turn on the friends features, all together or one by one. */
const friendSwitches = {
  enabledConfigKey: 'viralModuleEnabled',
  sharingEnabledConfigKey: 'viralSharingEnabled',
  inviteEnabledConfigKey: 'viralInviteEnabled',
};

const { FBInstant, Vkontakte } = config.general.appPlatforms;

/** Services that connect the player with others. */
export const SocialDIConfig = {
  MessageHandler: DI.singleton(LocalMessageHandler, { di: DI.self() }),
  MessageCenter: DI.singleton(MessageCenter, {
    messageService: DI.instance(ServerMessageService),
    messageHandler: DI.cfg('MessageHandler'),
  }),
  ChartService: DI.singleton(ServerChartService),
  ViralModule: DI.singleton(ViralModule, {
    socialService: DI.cfg('SocialService'),
    messageCenter: DI.cfg('MessageCenter'),
    messageHandler: DI.cfg('MessageHandler'),
    chartService: DI.cfg('ChartService'),
    socialRequestFactory: DI.instance(
      ObjectFactory,
      DI.self(),
      DI.raw({
        [MESSAGES.REQUEST_ENERGY]: socialRequest({
          image: IMAGES.REQUEST_ENERGY,
          message: 'requestEnergy.socialMessage',
        }),
        [MESSAGES.SEND_ENERGY]: socialRequest({
          image: IMAGES.SEND_ENERGY,
          message: 'sendEnergy.socialMessage',
        }),
      }),
    ),
    config: DI.cfg('ViralModuleConfig'),
    remoteConfig: DI.cfg('RemoteConfig'),
    ...friendSwitches,
  }),
  SupportModule: DI.singleton(SupportModule, {
    enabled: true,
    supportMessageService: DI.instance(CompositeSupportMessageService, [
      DI.instance(RemoteSupportMessageService, DI.cfg('userStorage'), DI.raw(requester)),
      DI.instance(UserStorageSupportMessageService, {
        userStorage: DI.cfg('userStorage'),
        paramKey: 'userStorageSupportMessages',
      }),
    ]),
  }),
  GroupSubscribeModule: DI.singleton(GroupSubscribeModule, {
    userStorage: DI.cfg('userStorage'),
    settings: {
      enabled: true,
      rewardAmount: 10,
      rewardResourceId: resourcesEnum.crystal,
      enabledSinceRoomOpened: rooms.officeStudio,
      subscriptionNetwork: {
        en: { network: FBInstant, localeId: 'fbGroupLink' },
        ru: { network: Vkontakte, localeId: 'vkGroupLink' },
      },
    },
  }),
  RoomScreenshotModule: DI.singleton(RoomScreenshotModule, { defaultConfig: { enabled: false } }),
  /** None of our platforms has notifications to subscribe to. */
  NotificationAdapter: DI.value(null),
  SocialRequest: DI.instance(SocialRequest, { i18n: DI.cfg('I18N') }),
  PublicationManager: DI.singleton(PublicationManager, {
    resolvers: [
      DI.instance(MessagePublicationResolver, { i18n: DI.cfg('I18N'), keys: ['message'] }),
      DI.instance(ImagePublicationResolver, {
        map: publicationImages,
      }),
    ],
  }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    ChartService: ServerChartService;
    MessageCenter: MessageCenter;
    MessageHandler: LocalMessageHandler;
    PublicationManager: PublicationManager;
  }
}
