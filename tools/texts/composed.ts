import { cardSeasons, cardSetOf } from '#scripts/configs/card-collection/CollectionGameConfig';
import { config } from '#scripts/configs/config';
import { publicationImages } from '#scripts/configs/constants/ImageConstants';
import { dialogCharacters } from '#scripts/configs/general/dialogCharacters';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { ShopCategoryConfig, Take } from '#scripts/configs/general/ShopCategoryConfig';
import { reminders } from '#scripts/configs/google-play/storeReminders';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { mergeItemsLines } from '#scripts/configs/merge/mergeItemsLines';
import { rooms } from '#scripts/configs/meta/rooms';
import { textKeys } from '#scripts/configs/textKeys';

const parts = ['ticker', 'title', 'text'] as const;

/** Rooms that appear in the journal. */
const ranked = Object.values(config.meta.roomsConfig).filter(({ rank }) => rank);

const costsRealMoney = (take: Take) =>
  [take].flat().some((price) => price && 'type' in price && price.type === resourcesEnum.realMoney);
const shop: Readonly<Record<string, ShopCategoryConfig>> = config.general.shop;
/** Packs that the shop sells for real money and that have no title of their own. */
const packs = Object.values(shop)
  .flatMap(({ offers }) => Object.entries(offers))
  .filter(([, { take, give, title }]) => costsRealMoney(take) && Array.isArray(give) && !title);

/** Keys that `textKeys` makes from the game's tables. */
export const composed: readonly string[] = [
  ...Object.values(rooms).map(textKeys.roomTitle),
  ...ranked.map(({ configId }) => textKeys.roomTasks(configId)),
  ...Object.values(resourcesEnum).map(textKeys.resourceForms),
  ...Object.keys(resourcesEnum),
  ...Object.keys(dialogCharacters),
  ...Object.values(config.meta.roomsConfig).flatMap(({ tasks }) =>
    Object.values(tasks).map(({ name }) => name),
  ),
  ...Object.keys(mergeItemsEnum).map(textKeys.item),
  ...Object.keys(mergeItemsLines).map(textKeys.itemLine),
  ...Object.keys(publicationImages).map((key) => `${key}.message`),
  ...packs.map(([id]) => textKeys.offer(id)),
  // 30 and 31 are the two sets of texts of the championship's reminder, which no build has yet.
  ...[...reminders.map(({ ID }) => ID), 30, 31].flatMap((id) =>
    parts.map((part) => textKeys.reminder(id, part)),
  ),
  ...Object.values(cardSeasons).flatMap((season) => {
    const { cards, collections } = cardSetOf(season);
    const things = [
      'name',
      ...collections.map(({ id }) => `collection_${id}`),
      ...cards.map(({ id }) => `card_${id}`),
    ];
    return things.map((thing) => textKeys.cards(season.cards, thing));
  }),
];
