import { config } from '../config';
import type { RoomKey } from '../meta/rooms';
import { type AnalyticsData, eventMap, isOneOf, type ProviderEvent } from './AnalyticsEventMap';
import { isAdMilestone, outOfResource } from './milestones';
import { realPrice } from './realPrice';

/** The rooms whose opening is reported, with their numbers in the order of the story. */
const roomNumbers: Partial<Record<RoomKey, number>> = {
  officeStudio: 2,
  richladyGarden: 3,
  officeChillout: 4,
  richladyBathroom: 5,
  artistGarden: 6,
  artistGirlroom: 7,
  richladyKitchen: 8,
  sheikhGarden: 9,
  sheikhRoom: 10,
  captainJetty: 12,
  treehouse: 15,
  rudurCafe: 20,
  surferWedding: 23,
  chaletInside: 25,
  margoBedroom: 28,
  castleGreenhouse: 30,
  farmDoraviRoom: 33,
  rudurGallery: 35,
  motorHome: 36,
  junkyard: 38,
  rudurStudio: 40,
  brooksStudio: 42,
  oldTheatre: 44,
  williamCafe: 46,
};
const numberByRoomId = new Map(
  Object.entries(roomNumbers).map(([room, number]) => [
    config.meta.rooms[room as RoomKey] as unknown,
    number,
  ]),
);

/** A dialog's `dialogId` is its step of the story. The first room opens when the dialog of this step ends. */
const FIRST_ROOM_DIALOG = -10;

function payment({ type, offer, offerId, isFirstPaid }: AnalyticsData): (ProviderEvent | false)[] {
  if (type !== 'real' || !offer?.currency) return [];
  const data = { product: offerId, amount: realPrice(offer), currency: offer.currency };
  const names = data.amount ? ['revenue', 'purchase_success', `purchase_${offerId}`] : [];
  return [...names.map((event) => ({ event, data })), Boolean(isFirstPaid) && { event: 'first_purchase' }];
}

export const adjustEvents = eventMap({
  'game:room:dialog': ({ dialogId, type }) =>
    dialogId === FIRST_ROOM_DIALOG && isOneOf(type, ['skipped', 'finished']) && { event: 'open_new_room_1' },
  'game:room': ({ type, roomId }) => {
    const number = type === 'openNew' ? numberByRoomId.get(roomId) : undefined;
    return number !== undefined && { event: `open_new_room_${number}` };
  },
  game: ({ type }) => [
    type === 'started' && { event: 'app_open' },
    type === 'preloadCompleted' && { event: 'app_load' },
  ],
  'game:ad': (data) =>
    data.type === 'watch' && data.provider === 'rewarded'
      ? [{ event: 'ad_watch' }, isAdMilestone(data.watchCount) && { event: `ads_${data.watchCount}`, data }]
      : [],
  'ad:revenue': (data, { format }) => format !== 'banner' && { event: 'ad_revenue', data },
  'shop:offerPurchaseCancel': () => ({ event: 'purchase_fail' }),
  'game:tutorial': ({ type }) => [
    type === 'startTutorialStep' && { event: 'tutorial_start' },
    type === 'completeTutorialStep' && { event: 'tutorial_finish' },
  ],
  'game:payment': payment,
  'game:userReturnBonus': (data) => ({ event: 'return_bonus', data }),
  'game:resource': (data) =>
    data.resourceId === config.general.resources.experienceLevel
      ? [
          { event: 'level_complete', data },
          isOneOf(data.amount, [1, 5, 10, 15, 20, 25, 30]) && { event: `player_level_${data.amount}`, data },
        ]
      : [],
  'game:ua': (data) => outOfResource(data, [1, 5]),
});
