import { DI } from '@quorvane/corebits';
import { SocialRequest } from '@quorvane/hostlink';
import {
  ImagePublicationResolver,
  MessageCenter,
  MessagePublicationResolver,
  PublicationManager,
} from '@quorvane/playrig';
import { ServerChartService } from '../../chart/ServerChartService';
import { LocalMessageHandler } from '../../message-center/LocalMessageHandler';
import { ServerMessageService } from '../../message-center/ServerMessageService';
import { IMAGES } from '../constants/ImageConstants';

const { DEFAULT, ART_GALLERY_WIN, PHOTO_GALLERY_WIN, EASTER_WIN } = IMAGES;

/** What the player has to do with others. */
export const SocialDIConfig = {
  MessageHandler: DI.singleton(LocalMessageHandler, { di: DI.self() }),
  MessageCenter: DI.singleton(MessageCenter, {
    messageService: DI.instance(ServerMessageService),
    messageHandler: DI.cfg('MessageHandler'),
  }),
  ChartService: DI.singleton(ServerChartService),
  SocialRequest: DI.instance(SocialRequest, { i18n: DI.cfg('I18N') }),
  PublicationManager: DI.singleton(PublicationManager, {
    resolvers: [
      DI.instance(MessagePublicationResolver, { i18n: DI.cfg('I18N'), keys: ['message'] }),
      DI.instance(ImagePublicationResolver, {
        map: {
          invitePublication: DEFAULT,
          artGalleryWinPublication: ART_GALLERY_WIN,
          photoGalleryWinPublication: PHOTO_GALLERY_WIN,
          easterWinPublication: EASTER_WIN,
        },
      }),
    ],
  }),
};
