import type { TextKey } from '#assets/locales/TextKey';
import { cardPackOffers } from '../card-collection/cardPackOffers';
import type { CalendarSeason } from '../constants/CalendarSeasons';
import { type EventName, EventNames } from '../event-games/EventNames';
import { dartPackIds } from '../event-games/precise-throw/dartPackIds';
import type { MergeItemName } from '../merge/mergeItemsEnum';
import { offerChains } from './offerChains';
import { resourcesEnum } from './resourcesEnum';
import { pay, payItem, type RewardRecord } from './rewardRecord';
import type { ShopOfferConfig } from './ShopCategoryConfig';

interface Pack {
  price: number;
  title: TextKey;
  give: RewardRecord[];
}

const small: Pack = { price: 1.99, title: 'packSmall', give: [pay('crystal', 100), pay('energy', 100)] };
const medium: Pack = {
  price: 4.99,
  title: 'packMedium',
  give: [pay('crystal', 275), pay('energy', 250), payItem('energy-bar-3')],
};
const large: Pack = {
  price: 12.99,
  title: 'packLarge',
  give: [pay('crystal', 800), pay('energy', 600), payItem('chest-1')],
};
/** Contains the three other packs. */
const everything: Pack = {
  price: 16.99,
  title: 'packEverything',
  give: [pay('crystal', 1175), pay('energy', 950), payItem('energy-bar-3'), payItem('chest-1')],
};

/** For each event, the group in which its packs are shown and the prefix of their numbered ids. */
const EVENTS: readonly (readonly [event: EventName, groupId: string, prefix: string])[] = [
  [EventNames.CHAMPIONSHIP, 'eventPacksChampionship', 'championshipoffer'],
  [EventNames.GARDEN_PARTY, 'eventPacksGardenParty', 'gardenpartyoffer'],
  [EventNames.OFFICE_PARTY, 'eventPacksOfficeParty', 'officepartyoffer'],
  [EventNames.OFFICE_PARTY_NEW_OFFER_1, 'eventPacksOfficePartyNew1', 'officepartynew1offer'],
  [EventNames.OFFICE_PARTY_NEW_OFFER_2, 'eventPacksOfficePartyNew2', 'officepartynew2offer'],
  [EventNames.OFFICE_PARTY_NEW_OFFER_3, 'eventPacksOfficePartyNew3', 'officepartynew3offer'],
  [EventNames.EASTER_OFFER_1, 'eventPacksEaster1', 'easter1offer'],
  [EventNames.EASTER_OFFER_2, 'eventPacksEaster2', 'easter2offer'],
  [EventNames.EASTER_OFFER_3, 'eventPacksEaster3', 'easter3offer'],
  [EventNames.SWIM_DAY, 'eventPacksSwimDay', 'swimdayoffer'],
  [EventNames.ART_GALLERY, 'eventPacksArtGallery', 'artgalleryoffer'],
  [EventNames.ART_GALLERY_2025, 'eventPacksArtGallery2025', 'artgallery2025offer'],
  [EventNames.DAILY_LIMITED_PACKS, 'eventPacksDailyLimited', 'dailylimitedoffer'],
  [EventNames.XMAS, 'eventPacksXmas', 'xmasoffer'],
  [EventNames.NEW_YEAR_OFFER, 'eventPacksNewYear', 'newyearoffer'],
  [EventNames.HALLOWEEN, 'eventPacksHalloween', 'halloweenoffer'],
  [EventNames.PHOTO_GALLERY, 'eventPacksPhotoGallery', 'photogalleryoffer'],
  [EventNames.MAKEOVER_1, 'eventPacksMakeover1', 'makeover1offer'],
  [EventNames.MAKEOVER_2, 'eventPacksMakeover2', 'makeover2offer'],
  [EventNames.MAKEOVER_3, 'eventPacksMakeover3', 'makeover3offer'],
  [EventNames.MAKEOVER_RUDUR_1, 'eventPacksMakeoverRudur1', 'makeoverrudur1offer'],
  [EventNames.MAKEOVER_RUDUR_2, 'eventPacksMakeoverRudur2', 'makeoverrudur2offer'],
  [EventNames.MAKEOVER_RUDUR_3, 'eventPacksMakeoverRudur3', 'makeoverrudur3offer'],
  [EventNames.LONG_ORDER_OFFER_1, 'eventPacksLongOrder1', 'longorder1offer'],
  [EventNames.LONG_ORDER_OFFER_2, 'eventPacksLongOrder2', 'longorder2offer'],
  [EventNames.RUDUR_LONG_ORDER_OFFER_1, 'eventPacksRudurLongOrder1', 'rudurlongorder1offer'],
  [EventNames.RUDUR_LONG_ORDER_OFFER_2, 'eventPacksRudurLongOrder2', 'rudurlongorder2offer'],
  [EventNames.EVA_LONG_ORDER_OFFER_1, 'eventPacksEvaLongOrder1', 'evalongorder1offer'],
  [EventNames.EVA_LONG_ORDER_OFFER_2, 'eventPacksEvaLongOrder2', 'evalongorder2offer'],
  [EventNames.CHINESE_NEW_YEAR_OFFER, 'eventPacksChineseNewYear', 'chinesenewyearoffer'],
  [EventNames.SUMMERS_END, 'eventPacksSummersEnd', 'summersendoffer'],
  [EventNames.THANKSGIVING, 'eventPacksThanksgiving', 'thanksgivingoffer'],
  [EventNames.BLACK_FRIDAY, 'eventPacksBlackFriday', 'blackfridayoffer'],
  [EventNames.GAME_BIRTHDAY_2025_OFFERS, 'eventPacksGameBirthday2025', 'gamebirthdayoffer'],
];

const offer = (event: EventName, groupId: string, { price, title, give }: Pack): ShopOfferConfig => ({
  take: { type: resourcesEnum.realMoney, price, currency: 'USD' },
  give,
  title,
  event,
  groupId,
});

/** Players can buy either the last pack, which contains all others, or any of the others. */
function oneOrAll(
  event: EventName,
  groupId: string,
  names: readonly string[],
  packs: readonly Pack[],
): Record<string, ShopOfferConfig> {
  const all = names.at(-1)!;
  return Object.fromEntries(
    names.map((name, index) => [
      name,
      {
        ...offer(event, groupId, packs[index]!),
        ...(name === all ? { hideIfAnyOfferBought: names.slice(0, -1) } : { hideIfOfferBought: all }),
      },
    ]),
  );
}

/** Two tickets that unlock a pass. Each also gives something at once. */
const ticket: Pack = {
  price: 4.99,
  title: 'passTicketName',
  give: [pay('crystal', 50), pay('energy', 100)],
};
const richTicket: Pack = {
  price: 9.99,
  title: 'passRichTicketName',
  give: [pay('crystal', 350), pay('energy', 300), payItem('magic-chest-1')],
};
const emeraldTicket: Pack = { ...ticket, title: 'eventmoneydashemeraldticket1Name' };

/** Either ticket unlocks the whole pass, so once one is bought, the other is no longer sold. */
const pass = (
  event: EventName,
  groupId: string,
  ticketId: string,
  richTicketId: string,
): Record<string, ShopOfferConfig> => ({
  [ticketId]: { ...offer(event, groupId, ticket), hideIfAnyOfferBought: [richTicketId] },
  [richTicketId]: { ...offer(event, groupId, richTicket), hideIfAnyOfferBought: [ticketId] },
});

const seasonPass = (event: EventName, season: 'Spring' | 'Summer' | 'Autumn' | 'Winter') => {
  const prefix = `event${season.toLowerCase()}passgoldticket`;
  return pass(event, `eventPacks${season}BattlePass`, `${prefix}newbie`, `${prefix}pro`);
};

const { NEW_YEAR_BATTLE_PASS, CASH_DASH_BATTLE_PASS, MID_SEASON_BATTLE_PASS } = EventNames;

const passes: Record<string, ShopOfferConfig> = {
  ...seasonPass(EventNames.SPRING_BATTLE_PASS, 'Spring'),
  ...seasonPass(EventNames.SUMMER_BATTLE_PASS, 'Summer'),
  ...seasonPass(EventNames.AUTUMN_BATTLE_PASS, 'Autumn'),
  ...seasonPass(EventNames.WINTER_BATTLE_PASS, 'Winter'),
  ...pass(
    MID_SEASON_BATTLE_PASS,
    'eventPacksMidSeasonBattlePass',
    'eventmiddlepassgoldticketnewbie',
    'eventmiddlepassgoldticketpro',
  ),
  eventnewyearpassgoldticketnewbie: offer(NEW_YEAR_BATTLE_PASS, 'eventPacksNewYearBattlePass', ticket),
  eventmoneydashemeraldticket1: offer(CASH_DASH_BATTLE_PASS, 'eventPacksCashDashBattlePass', emeraldTicket),
};
const patrickDay = oneOrAll(
  EventNames.PATRICK_DAY,
  'eventPacksPatrickDay',
  [1, 2, 3, 4].map((number) => `stpatrickoffer${number}`),
  [small, medium, large, everything],
);

const withDarts = (pack: Pack, darts: number, energy: number): Pack => ({
  ...pack,
  give: [pay('preciseThrowDarts', darts), pay('energy', energy)],
});

const darts = oneOrAll(
  EventNames.PRECISE_THROW_OFFER,
  'eventPacksPreciseThrow',
  dartPackIds,
  // Each balloon takes one dart, and the ten boards have some 300 balloons.
  [
    withDarts(small, 15, 50),
    withDarts(medium, 45, 150),
    withDarts(large, 130, 400),
    withDarts(everything, 190, 600),
  ],
);

const withCards = (
  pack: Pack,
  crystals: number,
  energy: number,
  cards: MergeItemName,
  box: MergeItemName,
) => ({
  ...pack,
  give: [pay('crystal', crystals), pay('energy', energy), payItem(cards), payItem(box)],
});

const cardPacks = [
  withCards(small, 50, 50, 'card-set-3', 'chest-1'),
  withCards(medium, 150, 150, 'card-set-4', 'magic-chest-1'),
  withCards(large, 450, 400, 'card-set-5', 'magic-chest-2'),
];

const { HOBBY_2025_COLLECTION_OFFERS_QUEUE, HALLOWEEN_COLLECTION_OFFERS_QUEUE } = EventNames;
const { WINTER_2025_COLLECTION_OFFERS_QUEUE, TRAVEL_2025_COLLECTION_OFFERS_QUEUE } = EventNames;

/** The season's event sells one of its packs at a time, and the next one after a purchase. */
const CARD_SEASONS = [
  [HOBBY_2025_COLLECTION_OFFERS_QUEUE, 'eventPacksCollectionGameHobby2025', cardPackOffers.hobby2025],
  [HALLOWEEN_COLLECTION_OFFERS_QUEUE, 'eventPacksCollectionGameHalloween', cardPackOffers.halloween],
  [WINTER_2025_COLLECTION_OFFERS_QUEUE, 'eventPacksCollectionGameWinter2025', cardPackOffers.winter2025],
  [TRAVEL_2025_COLLECTION_OFFERS_QUEUE, 'eventPacksCollectionGameTravel2025', cardPackOffers.travel2025],
] as const;

const cards = Object.fromEntries(
  CARD_SEASONS.flatMap(([event, groupId, names]) =>
    names.map((name, index) => [name, offer(event, groupId, cardPacks[index]!)]),
  ),
);

/** The event of a dice board, and the part of its offers' ids that names it. */
type Board = readonly [event: 'boardGame' | `${Lowercase<CalendarSeason>}BoardGame`, idPart: string];

const BOARDS: readonly Board[] = [
  ['boardGame', ''],
  ['springBoardGame', 'spring'],
  ['summerBoardGame', 'summer'],
  ['autumnBoardGame', 'autumn'],
  ['winterBoardGame', 'winter'],
];

/**
 * Sells throws of the dice, as often as the player likes, and a ticket for both the board's pass and the
 * premium piece.
 */
const boardGame = ([event, idPart]: Board): Record<string, ShopOfferConfig> => {
  const throws = (price: number, amount: number, title: TextKey): ShopOfferConfig => ({
    ...offer(event, `eventPacks-${event}`, { price, title, give: [pay(`${event}DiceRoll`, amount)] }),
    skipBoughtStatusUpdate: true,
  });
  const pass: EventName = `${event}BattlePass`;
  const ticket: Pack = { price: 4.99, title: 'boardGamePassTitle', give: [pay(`${event}PremiumPlayer`, 1)] };
  return {
    [`eventboardgame${idPart}dices1`]: throws(0.99, 10, 'packSmall'),
    [`eventboardgame${idPart}dices2`]: throws(2.99, 35, 'packMedium'),
    [`eventboardgame${idPart}dices3`]: throws(7.99, 110, 'packLarge'),
    [`eventboardgame${idPart}silverticket1`]: offer(pass, `eventPacks-${pass}`, ticket),
  };
};

/**
 * What is sold while an event runs. Without `skipBoughtStatusUpdate`, each pack can be bought once; most
 * events forget that when they begin again.
 */
export const eventPacks: Record<string, ShopOfferConfig> = {
  ...passes,
  ...offerChains,
  ...Object.fromEntries(
    EVENTS.flatMap(([event, groupId, prefix]) =>
      [small, medium, large].map((pack, index) => [`${prefix}${index + 1}`, offer(event, groupId, pack)]),
    ),
  ),
  ...patrickDay,
  ...darts,
  ...cards,
  ...Object.assign({}, ...BOARDS.map(boardGame)),
};
