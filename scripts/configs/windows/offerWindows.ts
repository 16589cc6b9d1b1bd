import type { Subject } from '#assets/locales/TextKey';
import type { SeasonTone } from './emblems';
import type { GameWindow, Part } from './GameWindow';
import { layout, seasonFrame, type WindowRows } from './parts';
import { buyButton, eventSale, saleInColour } from './shopParts';

/** Offers that open one after another. */
const chain = (subject: Subject<'Title'>, kind: 'endless' | 'ads', items: Part): GameWindow => ({
  parent: 'shop',
  layouts: {
    header: layout('shop/header', { title: `${subject}Title` }),
    purse: layout('shop/purse'),
    content: layout(`${kind}-chain/content`, {
      // Both kinds of chain have the same group.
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
const endless = (subject: Subject<'Title'>) =>
  chain(subject, 'endless', layout('endless-chain/items', { item: layout('endless-chain/item') }));

/** A chain of many levels, mostly paid for by watching ads. */
const adChain = (subject: Subject<'Title'>) =>
  chain(
    subject,
    'ads',
    layout('shop/offer-cards/large/items-grid', {
      item: layout('shop/offer-cards/large/items/resource'),
      // Only seen while it flies to the player's things.
      animatedItem: layout('shop/offer-cards/small/items/hidden-resource'),
    }),
  );

/** One pack at a time: with the first one bought, the next is offered. */
const onePack = (subject: Subject<'Title'>, tone: SeasonTone): GameWindow => ({
  ...seasonFrame(tone),
  width: 1240,
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('event/pack', {
      possibleItemDropInfo: layout('event/pack-drops', { infoTile: layout('shop/drop') }),
    }),
  },
});

/** The packs that are sold while their event runs. */
export const offerWindows = {
  OFFICE_PARTY_OFFER: eventSale('officeParty'),
  OFFICE_PARTY_NEW_OFFER: eventSale('officePartyNew'),
  GARDEN_PARTY_OFFER: eventSale('gardenParty'),
  HALLOWEEN_OFFER: eventSale('halloween'),
  XMAS_OFFER: eventSale('xmas'),
  NEW_YEAR_OFFER: eventSale('newYear'),
  CHINESE_NEW_YEAR_OFFER_WINDOW: saleInColour('chineseNewYear', 'red'),
  SWIM_DAY_OFFER: eventSale('swimDay'),
  CHAMPIONSHIP_OFFER: eventSale('championship'),
  SUMMERS_END_OFFER: onePack('summersEnd', 'yellow'),
  PATRICK_DAY_OFFER: saleInColour('patrickDay', 'green'),
  EASTER_OFFER: eventSale('easter'),
  THANKSGIVING_OFFER: onePack('thanksgiving', 'orange'),
  BLACK_FRIDAY_OFFER: saleInColour('blackFriday', 'purple'),
  GAME_BIRTHDAY_OFFER: saleInColour('gameBirthdayOffer', 'pink'),
  PRECISE_THROW_OFFER_WINDOW: eventSale('preciseThrow'),

  ART_GALLERY_OFFER: eventSale('artGallery'),
  ART_GALLERY_2025_OFFER: eventSale('artGallery'),
  PHOTO_GALLERY_OFFER: eventSale('photoGallery'),

  MAKEOVER_1_OFFER: eventSale('makeover'),
  MAKEOVER_2_OFFER: eventSale('makeover'),
  MAKEOVER_3_OFFER: eventSale('makeover'),
  MAKEOVER_RUDUR_1_OFFER: eventSale('makeoverRudur'),
  MAKEOVER_RUDUR_2_OFFER: eventSale('makeoverRudur'),
  MAKEOVER_RUDUR_3_OFFER: eventSale('makeoverRudur'),

  LONG_ORDER_OFFER_1: eventSale('longOrder'),
  LONG_ORDER_OFFER_2: eventSale('longOrder'),
  RUDUR_LONG_ORDER_OFFER_1: eventSale('rudurLongOrder'),
  RUDUR_LONG_ORDER_OFFER_2: eventSale('rudurLongOrder'),
  EVA_LONG_ORDER_OFFER_1: eventSale('evaLongOrder'),
  EVA_LONG_ORDER_OFFER_2: eventSale('evaLongOrder'),

  BOARD_GAME_OFFER: eventSale('boardGame'),
  SPRING_BOARD_GAME_OFFER: saleInColour('boardGame', 'pink'),
  SUMMER_BOARD_GAME_OFFER: saleInColour('boardGame', 'yellow'),
  AUTUMN_BOARD_GAME_OFFER: saleInColour('boardGame', 'orange'),
  WINTER_BOARD_GAME_OFFER: saleInColour('boardGame', 'blue'),

  ENDLESS_ADVENTURE_OFFER: endless('endlessAdventure'),
  ADS_ADVENTURE_OFFER: adChain('adsAdventure'),
  ADS_CINEMA_OFFER: adChain('adsCinema'),
} satisfies WindowRows;
