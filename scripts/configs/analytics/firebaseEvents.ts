import { config } from '../config';
import { type AnalyticsData, eventMap, isOneOf, isSet, part } from './AnalyticsEventMap';

const { crystal, cup, experienceLevel, halloweenLevel, money, trophy } = config.general.resources;
const earned = [money, crystal, cup, halloweenLevel];
const spent = [money, crystal];

const screenView = (data: AnalyticsData, screen_name = '') => ({
  event: 'screen_view',
  data: { screen_name, screen_class: data.userScene },
});

function dialogScreen(data: AnalyticsData) {
  if (data.type === 'started') return screenView(data, `showDialog_${data.dialogId}`);
  if (data.type === 'skipped')
    return screenView(data, data.userScene === 'main' ? `room-${data.currentRoom}` : '');
  return data.type === 'finished' && screenView(data);
}

function currencyChange(event: string, data: AnalyticsData) {
  const { isPayer, userInnerId, userLevel, mergeTasksKey, mergeTasksGroup } = data;
  return {
    event,
    data: {
      virtual_currency_name: data.resourceName,
      value: data.delta,
      isPayer,
      userInnerId,
      userLocation: data.userScene,
      userLevel,
      mergeTasksKey,
      mergeTasksGroup,
      ...(isSet(data.source) && { item_name: data.source }),
      ...(isSet(data.sourceType) && { item_type: data.sourceType }),
      ...(isSet(data.sourceId) && { item_id: data.sourceId }),
    },
  };
}

function message(data: AnalyticsData, value: unknown) {
  const { userFrom, userTo, type } = part(value);
  return { event: `game_message_${data.action}`, data: { userFrom, userTo, type } };
}

export const firebaseEvents = eventMap({
  game: (data) => ({ event: `game_${data.type}`, data }),
  'game:custom': (data) => ({ event: `game_custom_${data.type}`, data }),
  'game:room': (data) => [
    data.type === 'openNew' && { event: 'open_new_room', data },
    data.type === 'complete' && { event: 'complete_room', data },
  ],
  'game:events': (data) => ({ event: `game_events_${data.type}_${data.name}`, data }),
  'game:tasks': (data) => ({ event: `game_tasks_${data.type}`, data }),
  'game:intro': (data) => [screenView(data), { event: `game_intro_${data.type}`, data }],
  'game:payment': (data) => ({ event: `game_payment_${data.type}`, data }),
  'ad:revenue': (data, { format, platform }) =>
    format !== 'banner' && {
      event: 'ad_impression',
      data: {
        ad_platform: platform,
        ad_source: data.network,
        ad_unit_name: data.adUnitId,
        ad_format: format,
        value: data.amount,
        currency: data.currency,
      },
    },
  'game:reset': (data) => ({ event: 'game_reset', data }),
  // `delta` is the change, `amount` what the player has after it; for trophies, also the id of the newest.
  'game:resource': (data) => [
    data.type === 'give' && isOneOf(data.resourceId, earned) && currencyChange('earn_virtual_currency', data),
    data.type === 'take' && isOneOf(data.resourceId, spent) && currencyChange('spend_virtual_currency', data),
    data.resourceId === experienceLevel && {
      event: 'player_level_up',
      data: { ...data, newLevel: data.amount },
    },
    data.resourceId === trophy && { event: 'player_new_trophy', data: { ...data, trophyId: data.amount } },
  ],
  'game:merge': (data) => ({ event: `game_merge_${data.type}`, data }),
  'game:merge:tasks': ({ type, isPayer, userInnerId, userLevel, mergeTasksKey, mergeTasksGroup, taskId }) =>
    type === 'complete' && {
      event: 'game_merge_tasks_complete',
      data: { isPayer, userInnerId, userLevel, mergeTasksKey, mergeTasksGroup, mergeTasksId: taskId },
    },
  'game:merge:generatorCharge': ({ type, isPayer, userInnerId, userLevel, ...generator }) =>
    type === 'newLevel' && {
      event: 'game_merge_generator_charge_new_level',
      data: {
        isPayer,
        userInnerId,
        userLevel,
        generatorName: generator.generatorName,
        generatorChargeLevel: generator.generatorChargeLevel,
      },
    },
  'game:room:tasks': (data) =>
    isOneOf(data.type, ['new', 'complete']) && { event: `game_room_tasks_${data.type}`, data },
  'game:room:dialog': (data) => [{ event: `game_room_dialog_${data.type}`, data }, dialogScreen(data)],
  'game:error': (data) => ({ event: 'game_error', data }),
  'game:message': (data) => message(data, data.message),
  'game:messages': (data) =>
    Array.isArray(data.messages) ? data.messages.map((each) => message(data, each)) : [],
  'game:ua': (data) => ({ event: `game_ua_${data.type}`, data }),
  'game:room:item': ({ type, isToy, itemConfigId, itemConfigName }) =>
    type === 'placed' &&
    Boolean(isToy) && {
      event: 'game_itemsShop_toy',
      data: { action: 'buy', itemConfigId, itemConfigName },
    },
});
