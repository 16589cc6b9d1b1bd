import { deepMerge, type EventKey } from '@quorvane/corebits';
import type { TextKey } from '#assets/locales/TextKey';
import type { GameWindow, Part } from '../windows/GameWindow';
import { controls, host, largeButton, largeResource, resource, wideButton } from '../windows/parts';
import { packCards, sale } from '../windows/shopParts';
import { windowTemplates } from '../windows/templates';
import { windowEvents } from '../windows/windowEvents';
import { type CollectionGameWindow, CollectionGameWindows } from './CollectionGameWindows';
import { cardWindowEvents } from './cardWindowEvents';

const W = CollectionGameWindows;

/** A part whose prefab is in the bundle of the albums. */
const own = (name: string, options: Part = {}): Part => ({
  prefab: `event-collection-game/${name}`,
  ...options,
});

/** A button from the same bundle. It sends the event when the player taps it. */
const tap = (name: string, event: EventKey, options: Part = {}): Part => ({
  ...own(name),
  events: { click: event },
  ...options,
});

/** Cards and pages have pictures in the bundle of their season. */
const pictureOf = (type: 'card' | 'collection') =>
  own('card-picture', { strategy: 'collection-event-game', request: { type } });

const card = (options: Part = {}) =>
  own('card', { image: pictureOf('card'), stars: own('card-stars'), ...options });

const cover = (options: Part = {}) => own('page-cover', { image: pictureOf('collection'), ...options });

const title = (prefab: string) => ({ prefab: `resources/prefabs/windows/templates/${prefab}` });
const smallRewards = own('rewards', { resource: { ...resource, scale: 0.84 } });
const closeControl = tap('close-control', windowEvents.close);

/**
 * Frames that other windows of the card seasons name as their parent. The winter season has windows with ids
 * of their own, even where they look like the others.
 */
const templates = {
  [W.FullscreenTemplate]: { ...own('fullscreen-template'), buttonClose: false },
  [W.BookTemplate]: own('book-template'),
  [W.FullscreenTemplateWinter]: { ...own('fullscreen-template'), buttonClose: false },
  [W.BookTemplateWinter]: own('book-template-winter'),
  [W.OfferTemplate]: windowTemplates.fullscreenWithHeader,
} satisfies Partial<Record<CollectionGameWindow, GameWindow>>;

const album = (parent: CollectionGameWindow): GameWindow => ({
  parent,
  layouts: {
    content: own('album', {
      layouts: {
        mainLabel: title('fullscreen/header'),
        timer: own('timer'),
        progressBar: own('progress'),
        rewards: own('album-prize', { resource: { ...resource, scale: 0.84 } }),
      },
      contentLayouts: {
        collections: cover({
          showProgressBar: true,
          showCompleteNode: true,
          interactable: true,
          // Marks pages with new cards.
          showAccentNode: true,
        }),
      },
      controls: {
        infoControl: tap('info-control', cardWindowEvents.albumInfo),
        shopControl: tap('star-store-control', cardWindowEvents.starStore),
        moreRewards: tap('more-rewards-control', cardWindowEvents.moreRewards, {
          label: 'evenMoreRewards',
          style: 'green',
        }),
        closeControl,
      },
    }),
  },
});

const page = (parent: CollectionGameWindow): GameWindow => ({
  parent,
  layouts: {
    content: own('page', {
      layouts: { timer: own('timer') },
      controls: { infoControl: tap('info-control', cardWindowEvents.pageInfo), closeControl },
      collection: cover(),
      progressBar: own('progress'),
      rewards: smallRewards,
      dots: own('dots'),
      card: card(),
    }),
  },
});

const largeCard = (parent: CollectionGameWindow): GameWindow => ({
  parent,
  layouts: { content: own('large-card', { card: card({ interactable: false }) }) },
});

const starCards = deepMerge(packCards, {
  defaultCard: { buyButton: own('buy-button'), hideTitle: true },
}) as Part;

const starStore: GameWindow = {
  parent: 'wood',
  height: 900,
  layouts: {
    header: { title: 'starStoreTitle' },
    content: own('star-store', {
      // `ShowCollectionGameStarStoreWindowAction` writes the number of stars into the empty label.
      labels: { starsCountLabel: ['raw', ''], hintLabel: 'starStoreHint' },
      defaultGroup: {
        prefab: 'resources/prefabs/windows/layouts/shop/plain-group',
        layout: starCards,
      },
    }),
  },
};

/** A window that announces the start or the end of a season. */
const announcement = (
  parent: CollectionGameWindow,
  subject: 'cardSeasonStart' | 'cardSeasonEnd',
  image: string,
  label: TextKey,
): GameWindow => ({
  parent,
  layouts: {
    header: { ...title('fullscreen/header'), title: `${subject}Title` },
    content: own('content-with-image-and-label', { label: `${subject}Text`, image: own(image) }),
    footer: controls({ okay: largeButton(label) }),
  },
});

/** A reward window that only its button closes. */
const claim = (content: string, options: Part = {}, label: TextKey = 'receive'): GameWindow => ({
  parent: 'celebration',
  layouts: {
    content: own(content, { resource: largeResource, ...options }),
    character: host(),
    footer: controls({ receive: wideButton(label, cardWindowEvents.claim) }),
  },
});

const slide = (key: TextKey, content: string) =>
  own('slide-with-header', { header: { ...title('fullscreen/header'), title: key }, content: own(content) });

const cardPacks = deepMerge(sale('cardPacks'), {
  parent: W.OfferTemplate,
  layouts: { content: { defaultGroup: own('offer-group') } },
});

/** The windows of the card seasons. */
export const CollectionGameWindowConfig: Readonly<Record<CollectionGameWindow, GameWindow>> = {
  ...templates,
  [W.Collections]: album(W.BookTemplate),
  [W.Cards]: page(W.BookTemplate),
  [W.Card]: largeCard(W.FullscreenTemplate),
  [W.StarStore]: starStore,
  [W.EventStart]: announcement(W.FullscreenTemplate, 'cardSeasonStart', 'event-start-image', 'play'),
  [W.EventEnd]: announcement(W.FullscreenTemplate, 'cardSeasonEnd', 'event-end-image', 'okay'),

  [W.CollectionsWinter]: album(W.BookTemplateWinter),
  [W.CardsWinter]: page(W.BookTemplateWinter),
  [W.CardWinter]: largeCard(W.FullscreenTemplateWinter),
  [W.StarStoreWinter]: starStore,
  [W.EventStartWinter]: announcement(
    W.FullscreenTemplateWinter,
    'cardSeasonStart',
    'event-start-end-image-winter',
    'play',
  ),
  [W.EventEndWinter]: announcement(
    W.FullscreenTemplateWinter,
    'cardSeasonEnd',
    'event-start-end-image-winter',
    'okay',
  ),

  [W.HowToPlay]: {
    parent: W.FullscreenTemplate,
    buttonClose: true,
    layouts: {
      content: own('slideshow', {
        footer: own('pagination-with-arrows'),
        slides: [slide('howToPlayCardsTitle', 'slide-1'), slide('howToPlayStarsTitle', 'slide-2')],
      }),
      footer: own('hint', { title: 'tapToClose' }),
    },
  },
  [W.PackOpen]: {
    parent: W.FullscreenTemplate,
    layouts: {
      content: own('pack', {
        cardAnimation: own('flying-card', { card: card({ interactable: false }) }),
      }),
    },
  },
  [W.CollectionReward]: claim('page-reward', { collection: cover() }),
  [W.AllCollectionsReward]: claim('album-reward'),
  [W.PrestigeStart]: claim('prestige-start-reward'),
  [W.LostRewards]: claim('lost-rewards'),
  [W.PrestigeAccept]: {
    parent: 'celebration',
    layouts: {
      character: host(),
      content: own('prestige-accept', {
        resource: largeResource,
        controls: { closeControl },
      }),
      footer: controls({ again: wideButton('beginAlbumAnew', cardWindowEvents.beginAnew) }),
    },
  },
  [W.Winter2025Offer]: cardPacks,
  [W.Travel2025Offer]: cardPacks,
  [W.Hobby2025Offer]: cardPacks,
  [W.HalloweenOffer]: cardPacks,
};
