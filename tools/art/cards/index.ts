import { pages as halloween } from '#assets/event-collection-game-halloween/art/pages';
import { pages as hobby2025 } from '#assets/event-collection-game-hobby2025/art/pages';
import { pages as travel2025 } from '#assets/event-collection-game-travel2025/art/pages';
import { pages as winter2025 } from '#assets/event-collection-game-winter2025/art/pages';
import type { CardPage } from '#assets/merge/art/cardPage';
import type { CardSetName } from '#scripts/configs/card-collection/cardSets';
import type { BundleRecipes } from '../recipe';
import { albumPictures } from './album';
import { cardPictures } from './pictures';
import { albumSkeletons } from './skeletons';

/** Seasons whose cards are drawn. */
const seasons = { halloween, winter2025, travel2025, hobby2025 } satisfies Partial<
  Record<CardSetName, readonly CardPage[]>
>;

const underUi = <T>(records: Readonly<Record<string, T>>, folder = 'ui'): Record<string, T> =>
  Object.fromEntries(Object.entries(records).map(([name, record]) => [`${folder}/${name}`, record]));

/** The album of the card seasons, and a bundle for the cards of each. */
export const albumSets = (): BundleRecipes[] => [
  {
    bundle: 'event-collection-game',
    pictures: underUi(albumPictures()),
    skeletons: underUi(albumSkeletons, 'ui/skeletons'),
  },
  ...Object.entries(seasons).map(([season, pages]) => ({
    bundle: `event-collection-game-${season}`,
    pictures: cardPictures(season as CardSetName, pages),
  })),
];
