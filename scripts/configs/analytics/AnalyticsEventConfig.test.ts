import { expect, test } from 'vitest';
import { config } from '../config';
import { EventIds } from '../event-games/EventIds';
import { AnalyticsEventConfig } from './AnalyticsEventConfig';

const { cup, energy, experienceLevel, money, trophy } = config.general.resources;

/** Returns the provider events for one event of the game, as [name, data] pairs. */
function tell(provider: keyof typeof AnalyticsEventConfig, key: string, data = {}, extraData = {}) {
  const entry = AnalyticsEventConfig[provider][key];
  if (typeof entry !== 'function') throw new Error(`Nothing for ${key}`);
  return entry({ data, extraData }).map(({ event, data }) => [event, data]);
}
const names = (...event: Parameters<typeof tell>) => tell(...event).map(([name]) => name);

const purchase = { type: 'real', offerId: 'pack1', offer: { price: 4.99, currency: 'EUR' } };

test.each<[expected: string[], ...event: Parameters<typeof tell>]>([
  [['open_new_room'], 'Firebase', 'game:room', { type: 'openNew' }],
  [['screen_view', 'game_intro_start'], 'Firebase', 'game:intro', { type: 'start' }],
  [[], 'Firebase', 'ad:revenue', {}, { format: 'banner' }],
  [['game_room_dialog_step'], 'Firebase', 'game:room:dialog', { type: 'step' }],
  [['earn_virtual_currency'], 'Firebase', 'game:resource', { type: 'give', resourceId: cup }],
  [[], 'Firebase', 'game:resource', { type: 'take', resourceId: cup }],
  // The type isn't checked, as levels only rise.
  [['player_level_up'], 'Firebase', 'game:resource', { type: 'take', resourceId: experienceLevel }],
  [['player_new_trophy'], 'Firebase', 'game:resource', { type: 'give', resourceId: trophy }],
  [[], 'Firebase', 'game:messages', { action: 'send', messages: [] }],
  [['game_itemsShop_toy'], 'Firebase', 'game:room:item', { type: 'placed', isToy: true }],
  [[], 'Firebase', 'game:room:item', { type: 'placed' }],

  // The first room opens when the dialogs of the story's first step, -10, have ended.
  [['open_new_room_1'], 'Adjust', 'game:room:dialog', { type: 'skipped', dialogId: -10 }],
  [[], 'Adjust', 'game:room:dialog', { type: 'started', dialogId: -10 }],
  [['open_new_room_12'], 'Adjust', 'game:room', { type: 'openNew', roomId: config.meta.rooms.captainJetty }],
  [[], 'Adjust', 'game:room', { type: 'openNew', roomId: config.meta.rooms.officeFrontYard }],
  [['ad_watch', 'ads_10'], 'Adjust', 'game:ad', { type: 'watch', provider: 'rewarded', watchCount: 10 }],
  [['ad_watch'], 'Adjust', 'game:ad', { type: 'watch', provider: 'rewarded', watchCount: 11 }],
  [[], 'Adjust', 'game:ad', { type: 'watch', provider: 'interstitial', watchCount: 10 }],
  [['revenue', 'purchase_success', 'purchase_pack1'], 'Adjust', 'game:payment', purchase],
  // Without a known price, there is no revenue to report.
  [
    ['first_purchase'],
    'Adjust',
    'game:payment',
    { ...purchase, offer: { price: 0, currency: 'EUR' }, isFirstPaid: true },
  ],
  [
    ['level_complete', 'player_level_15'],
    'Adjust',
    'game:resource',
    { resourceId: experienceLevel, amount: 15 },
  ],
  // Each provider only gets some of the attempts.
  [['out_of_rubies_5'], 'Adjust', 'game:ua', { type: 'outOfRubyAndOpenShop', attempt: 5 }],
  [[], 'Adjust', 'game:ua', { type: 'outOfRubyAndOpenShop', attempt: 3 }],
  [['adRevenue'], 'AdjustChina', 'ad:revenue', {}, { format: 'banner' }],

  [['af_open_new_room_0'], 'AppsFlyer', 'game:room', { type: 'openNew', roomId: 0 }],
  // An unknown room.
  [['af_open_new_room_'], 'AppsFlyer', 'game:room', { type: 'openNew', roomId: -1 }],

  [['out_of_rubies_3'], 'FBInstant', 'game:ua', { type: 'outOfRubyAndOpenShop', attempt: 3 }],
  [['fb_mobile_level_achieved'], 'FBInstant', 'game:resource', { resourceId: experienceLevel, amount: 15 }],
  [
    ['unlockOnMerge_web'],
    'FirebaseWebsite',
    'game:resource',
    { type: 'take', resourceId: money, source: 'unlockOnMerge', sourceType: 'web' },
  ],
  [['purchase'], 'FirebaseWebsite', 'game:payment', purchase],
  [['buyEnergyOffer1'], 'FirebaseWebsite', 'game:payment', { type: 'inner', offerId: 'energyOffer1' }],
  [['GameRoomDialogSkipped'], 'FBPixel', 'game:room:dialog', { type: 'skipped' }],
  [['GameWindowOpen'], 'FBPixel', 'game:window', { type: 'open', windowType: 'shopWindow' }],
  [[], 'FBPixel', 'game:window', { type: 'open', windowType: 'settings' }],
])('the events %j are sent to %s for %s %j', (expected, ...event) => {
  expect(names(...event)).toEqual(expected);
});

test('after a skipped dialog the reported screen is the room, or empty outside the room scene', () => {
  const skipped = { type: 'skipped', currentRoom: 'museum' };
  expect(tell('Firebase', 'game:room:dialog', { ...skipped, userScene: 'main' })[1]).toEqual([
    'screen_view',
    { screen_name: 'room-museum', screen_class: 'main' },
  ]);
  expect(tell('Firebase', 'game:room:dialog', { ...skipped, userScene: 'merge' })[1]).toEqual([
    'screen_view',
    { screen_name: '', screen_class: 'merge' },
  ]);
});

test('the messages of a list are reported one by one, in their order', () => {
  const messages = [
    { userFrom: 1, userTo: 2, type: 'gift' },
    { userFrom: 1, userTo: 3, type: 'gift' },
  ];
  expect(tell('Firebase', 'game:messages', { action: 'send', messages })).toEqual([
    ['game_message_send', messages[0]],
    ['game_message_send', messages[1]],
  ]);
});

test('a price that the store gives only as text is read from that text', () => {
  const offer = { price: 0, formatedPrice: '1.299,00 €', currency: 'EUR' };
  const [revenue] = tell('Adjust', 'game:payment', { ...purchase, offer });
  expect(revenue).toEqual(['revenue', { product: 'pack1', amount: 1299, currency: 'EUR' }]);
});

const player = {
  data: {
    appVersion: '1.2',
    userInnerId: 'u1',
    userLevel: 7,
    currentRoom: 'museum',
    isPayer: true,
    activeEvents: { cashDash: 20250303 },
  },
  extraData: {
    clientTimestamp: 5,
    eventCount: 3,
    activity: { sessionNumber: 2, totalGameTime: 1499, isCheater: false },
  },
};

/** Returns the event's name and the extra columns of each record for the statistics endpoint. */
function columns(key: string, data = {}, extraData = {}) {
  return tell('Clickhouse', key, data, extraData).map(([, data]) => {
    const record = Object.entries(data as Record<string, unknown>);
    return Object.fromEntries(record.filter(([column]) => /^extra_|^event_name/.test(column)));
  });
}

test('a statistics record has all basic columns, with defaults for what is unknown', () => {
  const [[event, record]] = tell('Clickhouse', 'user:beforeLoad', player.data, player.extraData);
  expect(event).toBe('analytics');
  expect(record).toEqual({
    event_name: 'user_before_load',
    event_client_timestamp: 5,
    app_version: '1.2',
    user_id: 'u1',
    user_level: 7,
    current_scene: '',
    current_room_id: config.meta.rooms.museum,
    current_merge_field: 'unknown',
    is_payer: 1,
    session_number: 2,
    total_game_time: 1,
    is_cheater: 0,
    // Stands for an unknown time.
    user_created_at: 1,
    browser_type: 'unknown',
    os: 'unknown',
    user_agent: 'unknown',
    device_id: 'unknown',
    event_count: 3,
    active_events: '{"cashDash":20250303}',
  });
});

const spent = { type: 'take', resourceId: energy, resourceName: 'energy', delta: 1 };

test.each<[string, object, object, object]>([
  [
    'game:resource',
    { ...spent, sourceId: 'chest-1', source: 'emit' },
    { amountBefore: 9 },
    {
      event_name: 'spend_virtual_currency_energy',
      extra_float_1: 1,
      extra_float_2: 9,
      extra_string_1: 'emit',
      extra_int_1: config.merge.items['chest-1'],
    },
  ],
  [
    'game:resource',
    { ...spent, sourceId: 'no-such-item' },
    {},
    { event_name: 'spend_virtual_currency_energy', extra_float_1: 1 },
  ],
  [
    'game:resource',
    // The columns can't hold both a source and a room task.
    { ...spent, sourceId: 4, taskId: 12, tasksGroupId: 2 },
    {},
    { event_name: 'spend_virtual_currency_energy', extra_float_1: 1, extra_int_1: 12, extra_int_2: 2 },
  ],
  [
    'game:payment',
    { ...purchase, offer: { id: 'pack1', price: 4.99, currency: 'EUR' } },
    { paymentTransactionData: { paymentId: 'p9', amount: 5 }, utm: 'ad' },
    {
      event_name: 'game_payment_real',
      extra_string_1: 'pack1',
      extra_string_2: 'EUR',
      extra_string_3: 'p9',
      extra_float_1: 4.99,
      extra_float_2: 5,
      extra_json: '{"utm":"ad"}',
    },
  ],
  [
    'game:payment',
    { type: 'inner', offerId: 'energyOffer1', offer: { type: 2, amount: '10' } },
    {},
    {
      event_name: 'game_payment_inner',
      extra_string_1: 'energyOffer1',
      extra_string_2: 'crystal',
      extra_float_1: 10,
      extra_json: '{}',
    },
  ],
  [
    'game:events',
    { type: 'end', name: 'cashDash', isCompleted: true },
    {},
    { event_name: 'game_event_end', extra_int_1: EventIds.cashDash, extra_int_2: 1 },
  ],
  [
    'game:ad',
    { type: 'fail', provider: 'rewarded' },
    {},
    { event_name: 'game_ad_fail', extra_string_2: 'rewarded' },
  ],
  [
    'game:error',
    { name: 'E', message: 'broken', stack: ['a', 'b'] },
    {},
    { event_name: 'game_error', extra_string_1: 'E', extra_string_2: 'broken', extra_json: '["a","b"]' },
  ],
  [
    'game:window',
    { type: 'open', windowType: 'settings', itemConfigName: 'Lamp' },
    {},
    { event_name: 'game_window_open', extra_string_1: 'settings', extra_string_3: 'Lamp' },
  ],
])('the details of %s %j fill the extra columns of its record', (key, data, extraData, expected) => {
  expect(columns(key, data, extraData)).toEqual([expected]);
});

test('events that the endpoint can’t use are not sent', () => {
  expect(tell('Clickhouse', 'game:room', { type: 'firstCleanCompleted' })).toEqual([]);
  expect(tell('Clickhouse', 'game:payment', { ...purchase, offer: { price: 0, currency: 'EUR' } })).toEqual(
    [],
  );
  const charge = { type: 'newLevel', generatorName: 'no-such-item' };
  expect(tell('Clickhouse', 'game:merge:generatorCharge', charge)).toEqual([]);
});

test('no report fails when its details are missing', () => {
  const types = ['openNew', 'started', 'real', 'inner', 'watch', 'open', 'give', 'take', 'newLevel', 'end'];
  for (const map of Object.values(AnalyticsEventConfig)) {
    for (const entry of Object.values(map)) {
      if (typeof entry !== 'function') continue;
      entry({});
      entry({ data: null, extraData: null });
      for (const type of types) entry({ data: { type, offer: null, placement: null, data: null } });
    }
  }
});
