import type { LayoutOptions, WindowOptions } from '@quorvane/playrig';
import { layout, type WindowRows } from './parts';
import { buyButton, sale } from './shopParts';

/** Offers that open one after another. */
const chain = (subject: string, kind: 'endless' | 'ads', items: LayoutOptions): WindowOptions => ({
  parent: 'fullscreenWithHeader',
  layouts: {
    header: { title: `${subject}Title` },
    purse: layout('shop/purse'),
    content: layout(`${kind}-chain/content`, {
      defaultGroup: layout('ads-chain/group', {
        layout: layout(`${kind}-chain/row`, {
          defaultCard: layout(`${kind}-chain/card`, {
            layout: items,
            buyButton,
            buyButtonStyles: { default: 'green', free: 'blue' },
          }),
        }),
      }),
    }),
  },
});

/** Only the first card of the row can be bought. */
const endless = (subject: string) =>
  chain(subject, 'endless', layout('endless-chain/items', { item: layout('endless-chain/item') }));

/** A way of many levels, mostly paid with films. */
const films = (subject: string) =>
  chain(
    subject,
    'ads',
    layout('shop/offer-cards/large/items-grid', {
      item: layout('shop/offer-cards/large/items/resource'),
      animatedItem: layout('shop/offer-cards/small/items/hidden-resource'),
    }),
  );

/** One pack at a time: with the first one bought, the next is offered. */
const onePack = (subject: string): WindowOptions => ({
  parent: 'fullscreenWithHeader',
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('event/pack', {
      possibleItemDropInfo: layout('event/pack-drops', { infoTile: layout('shop/drop') }),
    }),
  },
});

/** The packs that are sold while their event runs. */
export const offerWindows = {
  OFFICE_PARTY_OFFER: sale('officeParty'),
  OFFICE_PARTY_NEW_OFFER: sale('officePartyNew'),
  GARDEN_PARTY_OFFER: sale('gardenParty'),
  HALLOWEEN_OFFER: sale('halloween'),
  XMAS_OFFER: sale('xmas'),
  NEW_YEAR_OFFER: sale('newYear'),
  CHINESE_NEW_YEAR_OFFER_WINDOW: sale('chineseNewYear'),
  SWIM_DAY_OFFER: sale('swimDay'),
  CHAMPIONSHIP_OFFER: sale('championship'),
  SUMMERS_END_OFFER: onePack('summersEnd'),
  PATRICK_DAY_OFFER: sale('patrickDay'),
  EASTER_OFFER: sale('easter'),
  THANKSGIVING_OFFER: onePack('thanksgiving'),
  BLACK_FRIDAY_OFFER: sale('blackFriday'),
  GAME_BIRTHDAY_OFFER: sale('gameBirthdayOffer'),
  PRECISE_THROW_OFFER_WINDOW: sale('preciseThrow'),

  ART_GALLERY_OFFER: sale('artGallery'),
  ART_GALLERY_2025_OFFER: sale('artGallery'),
  PHOTO_GALLERY_OFFER: sale('photoGallery'),

  MAKEOVER_1_OFFER: sale('makeover'),
  MAKEOVER_2_OFFER: sale('makeover'),
  MAKEOVER_3_OFFER: sale('makeover'),
  MAKEOVER_RUDUR_1_OFFER: sale('makeoverRudur'),
  MAKEOVER_RUDUR_2_OFFER: sale('makeoverRudur'),
  MAKEOVER_RUDUR_3_OFFER: sale('makeoverRudur'),

  LONG_ORDER_OFFER_1: sale('longOrder'),
  LONG_ORDER_OFFER_2: sale('longOrder'),
  RUDUR_LONG_ORDER_OFFER_1: sale('rudurLongOrder'),
  RUDUR_LONG_ORDER_OFFER_2: sale('rudurLongOrder'),
  EVA_LONG_ORDER_OFFER_1: sale('evaLongOrder'),
  EVA_LONG_ORDER_OFFER_2: sale('evaLongOrder'),

  BOARD_GAME_OFFER: sale('boardGame'),
  SPRING_BOARD_GAME_OFFER: sale('boardGame'),
  SUMMER_BOARD_GAME_OFFER: sale('boardGame'),
  AUTUMN_BOARD_GAME_OFFER: sale('boardGame'),
  WINTER_BOARD_GAME_OFFER: sale('boardGame'),

  ENDLESS_ADVENTURE_OFFER: endless('endlessAdventure'),
  ADS_ADVENTURE_OFFER: films('adsAdventure'),
  ADS_CINEMA_OFFER: films('adsCinema'),
} satisfies WindowRows;
