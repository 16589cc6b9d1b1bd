import { rooms } from '../meta/rooms';
import { eventMap } from './AnalyticsEventMap';

/** The attribution service knows these events by six-character tokens. */
const roomTokens = new Map<unknown, string>([
  [rooms.officeStudio, 'room01'],
  [rooms.richladyGarden, 'room02'],
  [rooms.officeChillout, 'room03'],
]);
const WATCH_AD_TOKEN = 'adview';

export const adjustChinaEvents = eventMap({
  'game:room': ({ type, roomId }) => {
    const event = type === 'openNew' && roomTokens.get(roomId);
    return event && { event };
  },
  'game:ad': ({ type }) => type === 'watch' && { event: WATCH_AD_TOKEN },
  // Needs no token, as the service has a call of its own for it.
  'ad:revenue': (data) => ({ event: 'adRevenue', data }),
});
