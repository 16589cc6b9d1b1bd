import type { Subject } from '#assets/locales/TextKey';
import type { SeasonTone } from './emblems';
import type { GameWindow } from './GameWindow';
import { button, controls, layout, purse, seasonFrame, type WindowRows } from './parts';
import { offerGroup, packGroup, saleInColour, smallCards, solePack } from './shopParts';
import { mustBeAnswered } from './templates';

/** Shows a room and the pack for it. An offer's id in `ribbons` would give that pack a ribbon of its own. */
const roomPackGroup = packGroup({
  ribbons: { default: layout('shop/ribbon') },
  roomPreview: layout('common/room-preview'),
});

/** A single pack doesn't need the whole screen. A character offers it. */
const onePack = (subject: Subject<'Title'>, tone: SeasonTone): GameWindow => ({
  ...seasonFrame(tone),
  width: 1500,
  height: 960,
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('shop/layout-few-cards', { defaultGroup: packGroup({ layout: solePack }) }),
  },
});

/** One or two cards would look lost on a full screen. */
const fewCards = (subject: Subject<'Title'>, layouts: GameWindow['layouts'] = {}): GameWindow => ({
  parent: 'wood',
  width: 1060,
  height: 930,
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('shop/layout-few-cards', { defaultGroup: offerGroup(smallCards) }),
    ...layouts,
  },
});

export const shopWindows = {
  SHOP: {
    parent: 'shop',
    layouts: {
      header: layout('shop/header', { title: 'shopTitle' }),
      purse: layout('shop/purse'),
      content: layout('shop/content', {
        defaultGroup: offerGroup(smallCards),
        moreButton: layout('shop/more-button'),
        extraContent: {
          interstitialsDisabledCard: layout('shop/interstitials-disabled-card', {
            byPlatform: { default: { textKey: 'interstitialsDisabledText' } },
          }),
        },
      }),
    },
  },
  ENERGY_SHOP: fewCards('energyShop', { purse }),
  SPECIAL_ENERGY_WINDOW: fewCards('energyShop'),
  NO_RUBY: fewCards('noRuby', { purse, footer: controls({ buyRuby: button('toShop', 'buyRuby') }) }),
  ROOM_PACK: {
    parent: 'shop',
    layouts: {
      header: layout('shop/header'),
      content: layout('shop/layout-one-group', { defaultGroup: roomPackGroup }),
      character: layout('common/character-picture'),
    },
  },
  STARTER_PACK_1: onePack('starterPack', 'green'),
  STARTER_PACK_2: onePack('starterPack', 'green'),
  LIMITED_PACKS: onePack('limitedPacks', 'pink'),
  DAILY_LIMITED_PACKS_OFFER: saleInColour('limitedPacks', 'pink'),
  WELCOME_BACK: {
    parent: 'wood',
    width: 1400,
    height: 800,
    ...mustBeAnswered,
    layouts: { header: { title: 'welcomeBackTitle' }, content: layout('reward/content') },
  },
  NEW_YEAR_TOY_SHOP: {
    parent: 'shop',
    layouts: {
      header: layout('shop/header', { title: 'toyShopTitle' }),
      purse,
      content: layout('toy-shop/content', {
        filtersGrid: layout('toy-shop/filters', {
          filters: ['toys', 'stars', 'garlands'].map((sign) =>
            layout('toy-shop/filter', { nodes: { [sign]: true } }),
          ),
        }),
        itemsContainer: layout('toy-shop/items', {
          item: layout('toy-shop/item'),
          itemBig: layout('toy-shop/item-big'),
        }),
      }),
    },
  },
} satisfies WindowRows;
