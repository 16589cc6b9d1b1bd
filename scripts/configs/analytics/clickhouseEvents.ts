import { config } from '../config';
import { EventEnums } from '../event-games/EventEnums';
import { type AnalyticsData, type AnalyticsRule, eventMap, isOneOf, part } from './AnalyticsEventMap';
import { clickhouseRecord, flag, idOf, type StatisticsRow, text } from './clickhouseRecord';
import { resourceRows } from './clickhouseResources';
import { realPrice } from './realPrice';

type Row = StatisticsRow | false | undefined;
type RowRule = (data: AnalyticsData, extra: AnalyticsData) => Row | Row[];

const loadingNames: Record<string, string> = {
  started: 'started',
  userLoaded: 'user_loaded',
  preloadCompleted: 'preload_completed',
  loadingResourcesStarted: 'loading_resources_started',
  preloadSoundsStarted: 'preload_sounds_started',
  preloadScenesStarted: 'preload_scenes_started',
  loadDialogsStarted: 'load_dialogs_started',
  loadWindowsStarted: 'load_windows_started',
  loadRoomStarted: 'load_room_started',
  loadResourcesStarted: 'load_resources_started',
  loadingResourcesCompleted: 'loading_resources_completed',
  loaded: 'loaded',
};

const acquisitionNames: Record<string, string> = {
  outOfRubyAndOpenShop: 'out_of_ruby_and_open_shop',
  outOfEnergyAndBuyEnergyForRuby: 'out_of_energy_and_buy_energy_for_ruby',
  outOfRubyAndBuyRuby: 'out_of_ruby_and_buy_ruby',
};

/** Card packs, the only items whose way into the storage is reported. */
const cardPacks = ['card-set-1', 'card-set-2', 'card-set-3', 'card-set-4', 'card-set-5'];

function nameIn(names: Record<string, string>, type = ''): string | undefined {
  return Object.hasOwn(names, type) ? names[type] : undefined;
}

function payment({ type, offer, offerId }: AnalyticsData, extra: AnalyticsData): Row {
  const json = { utm: extra.utm };
  if (type === 'real' && offer?.currency) {
    const price = realPrice(offer);
    const { paymentId, amount } = part(extra.paymentTransactionData);
    const strings: StatisticsRow['strings'] = [offer.id, offer.currency, paymentId || ''];
    return price !== 0 && { name: 'game_payment_real', strings, floats: [price, amount || 0], json };
  }
  if (type !== 'inner') return undefined;
  const resource = Object.entries(config.general.resources).find(([, id]) => id === offer?.type)?.[0];
  const strings: StatisticsRow['strings'] = [offerId, resource ?? 'free'];
  return { name: 'game_payment_inner', strings, floats: [Number(offer?.amount) || 0], json };
}

/** For each event, the data fields that the endpoint's reports need, by column. */
const rows: Record<string, RowRule> = {
  'user:beforeLoad': () => ({ name: 'user_before_load' }),
  'user:afterSync': ({ utm }) => ({ name: 'user_after_sync', json: { utm } }),
  'user:afterCreate': ({ utm, adjustDeviceId }) => ({
    name: 'user_after_create',
    json: { utm },
    strings: [adjustDeviceId],
  }),
  'user:beforeReset': () => ({ name: 'user_before_reset' }),
  'user:afterReset': () => ({ name: 'user_after_reset' }),
  'user:beforeDelete': () => ({ name: 'user_before_delete' }),
  'user:afterDelete': () => ({ name: 'user_after_delete' }),

  game: ({ type, isFirstLoad, loadingTime }) => {
    const name = nameIn(loadingNames, type);
    if (!name) return undefined;
    if (isOneOf(type, ['preloadSoundsStarted', 'loadRoomStarted'])) {
      return { name: `game_${name}`, ints: [flag(isFirstLoad)] };
    }
    return { name: `game_${name}`, ints: type === 'loaded' ? [loadingTime] : [] };
  },
  // `adsWatchCount` counts the ads watched for an offer that costs several, `watchCount` all of this kind.
  'game:ad': ({ type, data, watchCount, placement, provider }) => ({
    name: `game_ad_${type}`,
    ints: [part(data).itemId, part(data).adsWatchCount, watchCount],
    strings: [part(placement).main, provider, part(placement).addition],
  }),
  'game:node': ({ eventType, key, info, currentWindow }) =>
    eventType === 'touchEnd' && { name: 'game_node_touch_end', strings: [key, info, currentWindow] },
  'game:payment': payment,
  'game:resource': resourceRows,

  'game:events': ({ type, name, isCompleted, prestigeCounter }) => {
    const detail = { start: undefined, end: flag(isCompleted), prestige: prestigeCounter };
    return (
      isOneOf(type, ['start', 'end', 'prestige']) && {
        name: `game_event_${type}`,
        ints: [idOf(EventEnums, name), detail[type as keyof typeof detail]],
      }
    );
  },
  'game:tasks': ({ type, taskId }) =>
    type === 'executed' && { name: 'game_tasks_executed', strings: [text(taskId)] },
  'game:tutorial': ({ type, tutorialName, tutorialStep }) => {
    const strings: StatisticsRow['strings'] = [text(tutorialName), text(tutorialStep)];
    return [
      type === 'startTutorialStep' && { name: 'game_tutorial_start_tutorial_step', strings },
      type === 'completeTutorialStep' && { name: 'game_tutorial_complete_tutorial_step', strings },
    ];
  },
  'game:ua': ({ type, offerId }) => {
    const name = nameIn(acquisitionNames, type);
    const strings: StatisticsRow['strings'] = type === 'outOfRubyAndOpenShop' ? [] : [offerId];
    return name !== undefined && { name: `game_ua_${name}`, strings };
  },
  'game:error': ({ name, message, stack }) =>
    Array.isArray(stack)
      ? { name: 'game_error', strings: [name, message], json: stack }
      : { name: 'game_error', strings: [name, message, stack] },
  'game:window': ({ type, windowType, action, studioName, itemConfigName, url, itemConfigId }) =>
    isOneOf(type, ['close', 'open', 'action']) && {
      name: `game_window_${type}`,
      strings: [text(windowType), action, studioName || itemConfigName || url],
      ints: [itemConfigId],
    },

  'game:room': ({ type, roomId }) => [
    type === 'complete' && { name: 'complete_room', ints: [roomId] },
    type === 'openNew' && { name: 'open_new_room', ints: [roomId] },
  ],
  'game:room:tasks': ({ type, taskId, tasksGroupId }) =>
    isOneOf(type, ['new', 'complete']) && { name: `game_room_tasks_${type}`, ints: [taskId, tasksGroupId] },
  // `dialogId` is the step of the story, such as 3.1, and `step` the line of the dialog.
  'game:room:dialog': ({ type, dialogId, step, dialogName }) =>
    isOneOf(type, ['step', 'skipped', 'started', 'finished']) && {
      name: `game_room_dialog_${type}`,
      floats: [dialogId],
      ints: [step],
      strings: [dialogName],
    },

  'game:merge': ({ type, slotId }) => type === 'buySlot' && { name: 'buy_inventory_slot', ints: [slotId] },
  'game:merge:started': ({ balance }) => ({ name: 'game_merge_started', strings: [balance] }),
  'game:merge:generatorCharge': ({ type, generatorName, generatorChargeLevel }) => {
    const item = type === 'newLevel' ? idOf(config.merge.items, generatorName) : undefined;
    return (
      item !== undefined && {
        name: 'game_merge_generator_charge_new_level',
        ints: [generatorChargeLevel, item],
      }
    );
  },
  'game:merge:tasks': ({ type, taskId, taskGroup, mergeTasksKey }) =>
    isOneOf(type, ['create', 'complete']) && {
      name: `game_merge_tasks_${type}`,
      strings: [taskId, text(taskGroup), mergeTasksKey || ''],
    },
  'game:merge:removed': ({ type, amountLeft }) =>
    isOneOf(type, ['box', 'web']) && { name: `game_merge_removed_${type}`, strings: [text(amountLeft)] },
  'game:merge:addToStorage': ({ itemName, source, itemId }) =>
    isOneOf(itemName, cardPacks) && {
      name: 'game_merge_add_to_storage',
      strings: [itemName, source],
      ints: [itemId],
    },

  'game:events:battlepass': ({ type, index, isDaily }) =>
    type === 'taskComplete' && { name: 'game_event_battlepass_task_complete', ints: [index, flag(isDaily)] },
  'game:events:boardGame': ({ type, cell, effect, buildingLevel, buildingsWithMaxLevel }) =>
    type === 'cellEffect' && {
      name: 'game_event_board_game_cell_effect',
      strings: [cell, effect],
      ints: [buildingLevel, buildingsWithMaxLevel],
    },
  'game:events:collection': (data) => [
    data.type === 'cardCollected' && {
      name: 'game_event_collection_card_collected',
      strings: [data.cardId, data.collectionId, data.packId],
      ints: [data.cardPosition, data.collectionPosition, data.packPosition],
    },
    data.type === 'starsSpend' && {
      name: 'game_event_collection_stars_spend',
      ints: [data.amount],
      strings: starsSpentOn(data),
    },
  ],

  'ad:revenue': ({ currency, network, amount, adUnitId, precision }, { format }) => ({
    name: 'ad_revenue',
    strings: [currency, format, network],
    floats: [amount],
    json: { adUnitId, precision },
  }),
};

function starsSpentOn({ reason, offerId }: AnalyticsData): StatisticsRow['strings'] {
  if (reason === 'conversion') return [reason];
  return reason === 'shop' ? [reason, offerId] : [];
}

const toAnalyticsRule = (rule: RowRule): AnalyticsRule => {
  return (data, extra) => [rule(data, extra)].flat().map((row) => row && clickhouseRecord(row, data, extra));
};

export const clickhouseEvents = eventMap({
  ...Object.fromEntries(Object.entries(rows).map(([key, rule]) => [key, toAnalyticsRule(rule)])),
  /** Goes to a table of its own, without the basic columns. */
  experiments: ({ userInnerId, experimentId, variationId }) => ({
    event: 'experiments',
    data: { user_id: userInnerId, experiment_id: experimentId, variation_id: variationId },
  }),
});
