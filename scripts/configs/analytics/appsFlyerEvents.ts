import { eventMap } from './AnalyticsEventMap';

export const appsFlyerEvents = eventMap({
  'game:payment': ({ type, offer, offerId }) =>
    type === 'real' &&
    Boolean(offer?.price && offer.currency) && {
      event: 'af_purchase',
      data: { af_content_id: offerId, af_revenue: offer?.price, af_currency: offer?.currency },
    },
  'game:ad': ({ type }) => type === 'watch' && { event: 'af_showads' },
  // If the room isn't known, the event's name ends with the underscore.
  'game:room': ({ type, roomId }) =>
    type === 'openNew' && { event: `af_open_new_room_${Number(roomId) >= 0 ? roomId : ''}` },
});
