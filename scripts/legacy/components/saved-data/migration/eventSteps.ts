import { timerHelper } from '../../services/timerHelper';
import type { StoredRecord } from '../SavedData';
import { at, type OldRecord, type Steps } from './oldRecord';

const THURSDAY = 4;
/** Milliseconds. */
const THREE_DAYS = 259_200_000;

const eventOf = ({ data }: OldRecord, name: string): StoredRecord | undefined => at(data.events, name);

function deleteEvent({ data }: OldRecord, name: string): void {
  delete data.events?.[name];
}

/** Adds reward states for the levels that the dice board's battle pass has gained. */
function fillRewards(record: OldRecord, last: number): void {
  const params = at(eventOf(record, 'boardGameBattlePass'), 'params');
  const rewards = params?.['rewardsState'] as Record<number, object> | undefined;
  if (!rewards) return;
  for (let level = 0; level <= last; level++) rewards[level] ??= { default: false, extra: false };
}

const parties = ['officeParty', 'gardenParty'];

/** Steps for the saved state of timed events, by the record version that they convert. */
export const eventSteps: Steps = {
  38: ({ data }) => {
    if (Array.isArray(data.events)) data.events = {};
  },
  47: (record) => {
    const event = eventOf(record, 'cashDash');
    if (!event?.['startedAt']) return;
    event['endDate'] = timerHelper.getDateByDayOfWeek({ dayOfWeek: THURSDAY, hourOfDay: 7 }).toISOString();
  },
  80: (record) => {
    if (eventOf(record, 'photoGallery')?.['endedAt']) deleteEvent(record, 'photoGallery');
  },
  81: (record) => {
    if (eventOf(record, 'artGallery')?.['endedAt']) deleteEvent(record, 'artGallery');
  },
  83: (record) => deleteEvent(record, 'valentine'),
  87: (record) => fillRewards(record, 19),
  89: (record) => fillRewards(record, 25),
  97: (record) => {
    for (const name of parties) delete eventOf(record, name)?.['awaitExtensionStartedAt'];
  },
  98: (record) => {
    const event = eventOf(record, 'springBoardGame');
    // 0 stands for 1970, so a run that is still open has no time left.
    if (event?.['endDate']) event['endDate'] = 0;
  },
  99: (record) => {
    for (const name of ['hardCurrency20Extra', 'hardCurrency50Extra'])
      delete eventOf(record, name)?.['startDate'];
    for (const name of parties) {
      const event = eventOf(record, name);
      if (event?.['startedAt']) event['firstStartedAt'] = event['startedAt'];
    }
  },
  100: (record) => {
    const event = eventOf(record, 'preciseThrow');
    const startedAt = event?.['startedAt'];
    if (!event || !startedAt) return;
    event['startDate'] ||= startedAt;
    const start = new Date(startedAt as string | number).getTime();
    event['endDate'] ||= new Date(start + THREE_DAYS).toISOString();
  },
};
