import { settings } from '../settings';
import type { Publication } from '../textKeys';

const address = (path: string) => settings.staticHost + path;

/** Pictures of social requests and publications on the static file host. */
export const IMAGES = {
  DEFAULT: address('/static/hearthmoor-merge/notifications/facebook/friends1.png'),
  REQUEST_ENERGY: address('/static/hearthmoor-merge/notifications/facebook/get.png'),
  SEND_ENERGY: address('/static/hearthmoor-merge/notifications/facebook/send.png'),
  ART_GALLERY_WIN: address('/static/hearthmoor-merge/notifications/facebook/gallery9.png'),
  PHOTO_GALLERY_WIN: address('/static/hearthmoor-merge/notifications/facebook/photo10.png'),
  EASTER_WIN: address('/static/hearthmoor-merge/notifications/facebook/easter.png'),
} as const;

/** The picture that goes with each publication. */
export const publicationImages: Readonly<Record<Publication, string>> = {
  invitePublication: IMAGES.DEFAULT,
  artGalleryWinPublication: IMAGES.ART_GALLERY_WIN,
  photoGalleryWinPublication: IMAGES.PHOTO_GALLERY_WIN,
  easterWinPublication: IMAGES.EASTER_WIN,
};
