import { WINDOWS } from '../constants/WindowConstants';
import { eventMap, isOneOf } from './AnalyticsEventMap';

/** The pixel has few events of its own; all others must be sent as custom ones. */
const custom = (event: string, data: object = {}) => ({ event, data: { ...data, _method: 'trackCustom' } });

export const fbPixelEvents = eventMap({
  game: ({ type }) => [
    type === 'started' && custom('GameStarted'),
    type === 'loaded' && custom('GameLoaded'),
  ],
  'game:room': ({ type, roomId }) => type === 'openNew' && custom('GameRoomOpenNew', { roomId }),
  'game:room:dialog': ({ type = '', dialogId, dialogName }) =>
    isOneOf(type, ['started', 'finished', 'skipped']) &&
    custom(`GameRoomDialog${type[0].toUpperCase()}${type.slice(1)}`, { dialogId, dialogName }),
  'game:window': ({ type, windowType }) =>
    type === 'open' && windowType === WINDOWS.SHOP && custom('GameWindowOpen', { windowType }),
  'game:payment': ({ type, offer }) =>
    type === 'real' && offer?.price && offer.currency
      ? [
          // The game has no cart, so both are sent at once.
          { event: 'AddToCart' },
          { event: 'Purchase', data: { value: Number(offer.price), currency: offer.currency } },
        ]
      : [],
});
