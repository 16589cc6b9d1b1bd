import { config } from '../config';
import { type AnalyticsRule, eventMap, isOneOf, type ProviderEvent } from './AnalyticsEventMap';
import { isAdMilestone, outOfResource } from './milestones';
import { realPrice } from './realPrice';

const { experienceLevel } = config.general.resources;

const openRoom: AnalyticsRule = ({ type, roomId }) =>
  type === 'openNew' && { event: `open_new_room_${roomId}` };

const watchAd: AnalyticsRule = ({ type, watchCount }) =>
  type === 'watch' ? [{ event: 'rew' }, isAdMilestone(watchCount) && { event: `ads_${watchCount}` }] : [];

const runOut: AnalyticsRule = (data) => outOfResource(data, [1, 3, 5]);

/** Payments of the type "inner" cost no real money. */
const buyEnergy: AnalyticsRule = ({ type, offerId }) =>
  type === 'inner' && offerId === 'energyOffer1' && { event: 'buyEnergyOffer1' };

function spending(source: unknown, sourceType: unknown): ProviderEvent | false {
  // Statistics use this misspelling.
  if (source === 'buyInvertorySlot') return { event: 'buyInvertorySlot' };
  const isUnlock = source === 'unlockOnMerge' && isOneOf(sourceType, ['web', 'bubble']);
  return isUnlock && { event: `unlockOnMerge_${sourceType}` };
}

const changeResource: AnalyticsRule = (data) => [
  data.resourceId === experienceLevel &&
    isOneOf(data.amount, [1, 5, 10, 20, 30]) && { event: `player_level_${data.amount}`, data },
  data.type === 'take' && spending(data.source, data.sourceType),
];

const purchase: AnalyticsRule = ({ type, offer, offerId, txId }) => {
  const value = type === 'real' && offer?.currency ? realPrice(offer) : 0;
  if (!value) return [];
  const data = {
    value,
    currency: offer?.currency,
    transaction_id: txId ?? String(Date.now() + Math.random()),
    items: [{ item_id: offerId }],
    product_id: offerId,
  };
  return { event: 'purchase', data };
};

const shared = {
  'game:room': openRoom,
  'game:ad': watchAd,
  'game:ua': runOut,
  'game:payment': buyEnergy,
  'game:resource': changeResource,
};

export const firebaseAmazonEvents = eventMap({ 'game:payment': purchase });

export const firebaseWebsiteEvents = eventMap({
  ...shared,
  'game:payment': (...event) => [purchase(...event), buyEnergy(...event)].flat(),
});

export const fbInstantEvents = eventMap({
  ...shared,
  'game:resource': (data, extra) => [
    data.resourceId === experienceLevel && {
      event: 'fb_mobile_level_achieved',
      data: { fb_level: data.amount },
    },
    ...[changeResource(data, extra)].flat(),
  ],
});
