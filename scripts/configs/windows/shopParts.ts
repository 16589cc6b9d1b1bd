import type { Subject } from '#assets/locales/TextKey';
import { type Season, type SeasonTone, seasons } from './emblems';
import type { GameWindow, Part } from './GameWindow';
import { layout, seasonFrame } from './parts';

export const buyButton = layout('shop/offer-cards/buy-button-md');
const buyButtonStyles = { default: 'green', free: 'blue' };

/** Shows what a chest can contain. */
const dropsButton = layout('shop/drops-button', {
  bubble: layout('shop/drops-bubble', { infoTile: layout('shop/drop') }),
});

const card = (size: 'small' | 'large', items: string, priceButton: Part, look = 'card') =>
  layout(`shop/offer-cards/${size}/${look}`, {
    layout: layout(`shop/offer-cards/${size}/${items}`, {
      item: layout(`shop/offer-cards/${size}/items/resource`),
      // Only seen while it flies to the player's things.
      animatedItem: layout('shop/offer-cards/small/items/hidden-resource'),
      // A button on each thing. Some windows have one for the whole card instead: the card's `dropsButton`.
      dropsButton,
      collectionItemsDropsButton: layout('shop/drops-button', { bubble: layout('shop/pack-bubble') }),
    }),
    dropsButton,
    buyButton: priceButton,
    buyButtonStyles,
  });

/** Small cards, side by side. */
export const smallCards = layout('shop/horizontal', {
  defaultCard: card('small', 'items-1', layout('shop/offer-cards/buy-button-card')),
});

const packs = (look: string) =>
  layout('shop/packs', {
    defaultCard: card('large', 'items-grid', layout('shop/offer-cards/buy-button-lg'), look),
  });

/** One big card for each pack of several things. */
export const packCards = packs('card');

/** A single pack, with its things side by side. */
export const solePack = packs('sole-card');

const header = layout('shop/offer-group-header');

export const offerGroup = (cards: Part) => layout('shop/offer-group', { header, layout: cards });

export const packGroup = (options: Part = {}) =>
  layout('shop/pack-group', { header, layout: packCards, ...options });

/** A window that sells one group of offers. */
export const sale = (
  subject: Subject<'Title'>,
  defaultGroup: Part = packGroup(),
  layouts: GameWindow['layouts'] = {},
): GameWindow => ({
  parent: 'fullscreenWithHeader',
  layouts: {
    header: { title: `${subject}Title` },
    content: layout('shop/layout-one-group', { defaultGroup }),
    ...layouts,
  },
});

export const saleInColour = (subject: Subject<'Title'>, tone: SeasonTone, group?: Part): GameWindow => ({
  ...sale(subject, group),
  ...seasonFrame(tone),
});

export const eventSale = (season: Extract<Season, Subject<'Title'>>): GameWindow =>
  saleInColour(season, seasons[season]);
