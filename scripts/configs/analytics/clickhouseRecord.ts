import { config } from '../config';
import { type AnalyticsData, type ProviderEvent, part } from './AnalyticsEventMap';
import { ClickhouseEventBuilder } from './ClickhouseEventBuilder';

/** The columns that one event adds to the basic ones. Each list fills its columns from the first one on. */
export interface StatisticsRow {
  name: string;
  ints?: [unknown?, unknown?, unknown?];
  floats?: [unknown?, unknown?];
  strings?: [unknown?, unknown?, unknown?];
  json?: unknown;
}

export const flag = (value: unknown): number => (value ? 1 : 0);

export const text = (value: unknown): string | undefined =>
  value === undefined || value === null ? undefined : String(value);

/** Returns the number for a name in a two-way table, which also maps numbers to names. */
export function idOf(table: Readonly<Record<string, unknown>>, name: unknown): number | undefined {
  const id = Object.hasOwn(table, String(name)) ? table[String(name)] : undefined;
  return typeof id === 'number' ? id : undefined;
}

export function clickhouseRecord(
  row: StatisticsRow,
  data: AnalyticsData,
  extra: AnalyticsData,
): ProviderEvent {
  const activity = part(extra.activity);
  const played = Number(activity.totalGameTime);
  return new ClickhouseEventBuilder()
    .setSchemaName('analytics')
    .setBasicData({
      eventName: row.name,
      eventClientTmestamp: extra.clientTimestamp,
      appVersion: data.appVersion || '',
      userId: data.userInnerId || 'unknown',
      userLevel: data.userLevel || 0,
      currentScene: data.userScene || '',
      currentRoomId: idOf(config.meta.rooms, data.currentRoom) ?? 0,
      currentMergeField: data.mergeFieldKey || 'unknown',
      isPayer: flag(data.isPayer),
      sessionNumber: activity.sessionNumber ?? 0,
      totalGameTime: played >= 0 ? Math.round(played / 1000) : 0,
      isCheater: flag(activity.isCheater),
      // 1 stands for an unknown time.
      userCreatedAt: extra.userCreatedAt || 1,
      browserType: data.browserType || 'unknown',
      os: data.os || 'unknown',
      userAgent: data.userAgent || 'unknown',
      deviceID: data.deviceID || 'unknown',
      eventCount: extra.eventCount,
    })
    .addExtraInts(...(row.ints ?? []))
    .addExtraFloats(...(row.floats ?? []))
    .addExtraStrings(...(row.strings ?? []))
    .addJson(data.activeEvents, 'active_events')
    .addJson(row.json)
    .build();
}
