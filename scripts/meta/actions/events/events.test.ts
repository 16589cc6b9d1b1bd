import { expect, test } from 'vitest';
import { config } from '#scripts/configs/config';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { EventGameManager } from '../../modules/events/EventGameManager';
import { fakeEvent } from '../actions.fixture';
import { RejectEventExtensionAction, ResetEventOffersAction, SetEventGameParamAction } from './eventRecord';
import { ResetGameTaskAction } from './ResetGameTaskAction';
import { UpdateEventGameMergeItemsAction } from './UpdateEventGameMergeItemsAction';

const definitions = MergeEntitiesConfig as unknown as Record<string, Record<string, unknown>>;
const [goes, turns, successor, stays] = ['chest-1', 'chest-2', 'chest-3', 'box-1'];
Object.assign(definitions[goes]!, { event: 'easter', removeOnEndEvent: true });
Object.assign(definitions[turns]!, { event: 'swimDay', convertOnEndEvent: successor });
const idOf = (name: string): number => config.merge.items[name] as number;
const { places } = config.merge;

async function openBoards() {
  const items = () => ({
    a: { uid: 'a', id: idOf(goes), place: places.inventory },
    b: { uid: 'b', id: idOf(turns), place: places.field, state: { x: 1, y: 2, components: { timer: {} } } },
    c: { uid: 'c', id: idOf(stays), place: places.inventory },
    // The game no longer has an item with this id.
    d: { uid: 'd', id: 987654, place: places.storage },
  });
  const board = { inited: true, inventory: { 1: 'a', 2: 'c' } };
  const mergeGames = { main: { ...board, items: items() }, newYear: { ...board, items: items() } } as never;
  return openRecord({ id: 'anna', mergeGames });
}

const clean = (
  userStorage: Awaited<ReturnType<typeof openRecord>>['record'],
  running: string[],
  options: object,
) => {
  const event = (eventName: string) =>
    fakeEvent({}, { eventName, isActive: running.includes(eventName) }).event;
  const eventGameManager = new EventGameManager({ events: ['easter', 'swimDay'].map(event) });
  return new UpdateEventGameMergeItemsAction({ userStorage, eventGameManager, ...options }).run();
};

test('items of ended events are removed or converted, on the board and in its inventory', async () => {
  const { record, saved } = await openBoards();
  await clean(record, [], { mergeGameKey: 'main' });
  const { items, inventory } = record.getMergeData('main');
  expect(Object.keys(items)).toEqual(['b', 'c']);
  expect(items['b']).toEqual({
    uid: 'b',
    id: idOf(successor),
    place: places.field,
    state: { x: 1, y: 2, components: {} },
  });
  // The gap that "a" left is closed, and the board gets the three slots with which every board begins.
  expect(inventory).toEqual({ 1: 'c', 2: '', 3: '' });
  expect(Object.keys(record.getMergeData('newYear').items)).toHaveLength(4);
  // The record is saved even if nothing in the current board's inventory has changed.
  await clean(record, [], { mergeGameKey: 'newYear' });
  // The record is stored shortly after the action.
  await new Promise((resolve) => setTimeout(resolve));
  expect(Object.keys(saved.at(-1)!.mergeGames!['newYear']!.items)).toEqual(['b', 'c']);
});

test('items of an event stay as they are while it runs', async () => {
  const { record } = await openBoards();
  // No other event is checked. This one hasn't ended, so not even the unknown item is removed.
  await clean(record, ['easter'], { eventName: 'easter' });
  expect(Object.keys(record.getMergeData('main').items)).toHaveLength(4);
});

test('a refused extension, reset offers and single values are written into an event’s record', async () => {
  const { event, params, saves } = fakeEvent();
  const eventGameManager = new EventGameManager({ events: [event] });
  await new RejectEventExtensionAction({ eventGameManager, eventName: 'party' }).run();
  await new RejectEventExtensionAction({ eventGameManager, eventName: 'nobody' }).run();
  await new ResetEventOffersAction({ eventGameManager, eventName: 'party' }).run();
  await expect(new ResetEventOffersAction({ eventGameManager, eventName: 'nobody' }).run()).rejects.toThrow(
    'nobody',
  );
  const eventGameResolver = { getGame: () => event };
  await new SetEventGameParamAction({ eventGameResolver, param: 'savedLater', value: 1 }).run();
  await new SetEventGameParamAction({ eventGameResolver, param: 'savedAtOnce', value: 2, push: true }).run();
  expect(event.isExtensionRejected).toBe(true);
  expect([params, saves]).toEqual([
    { boughtEventOffers: [], savedLater: 1, savedAtOnce: 2 },
    ['boughtEventOffers', 'savedAtOnce'],
  ]);
});

test('a scripted scene is reset if there is one', async () => {
  const reset: string[] = [];
  const taskGameManager = {
    getTaskById: (id: string) => (id === 'intro' ? { reset: () => reset.push(id) } : null),
  };
  const run = (taskId: string) => new ResetGameTaskAction({ taskGameManager, taskId }).run();
  expect([await run('intro'), await run('outro'), reset]).toEqual([true, false, ['intro']]);
});
