import type { DI } from '@quorvane/corebits';
import type { AnalyticsService } from '@quorvane/hostlink';
import { director, storage, system } from '@quorvane/stage';
import type { ActivityTracker } from '#scripts/activity-tracker/ActivityTracker';
import type { EventGameAnalyticsAdapter } from '#scripts/configs/analytics/EventGameAnalyticsAdapter';
import { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { generateId } from '#scripts/legacy/components/services/ids';
import type { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { playerFields } from './playerFields';

const DEVICE_ID = '__deviceID';
const EVENT_COUNT = 'analyticsEventCount';
/** Here the counter begins again at 0, as the statistics keep it in 32 bits. */
const EVENT_COUNT_END = 2 ** 32 - 1;

type Fields = Record<string, unknown>;

export interface AppAnalyticsServiceOptions {
  service: AnalyticsService;
  userStorage: UserStorage;
  activityTracker: ActivityTracker;
  di: DI;
}

function newDeviceId(): string {
  const id = generateId();
  try {
    storage.set(DEVICE_ID, id);
  } catch (error) {
    console.warn('Cannot store the device id:', error);
  }
  return id;
}

/** Adds what is known about the device, the player and the game to every event. */
export class AppAnalyticsService {
  private readonly service: AnalyticsService;
  private readonly userStorage: UserStorage;
  private readonly activityTracker: ActivityTracker;
  private readonly di: DI;
  private mergeGameManager!: MergeGameManager;
  private eventGameManager!: EventGameManager;
  private eventDates!: EventGameAnalyticsAdapter;
  private deviceId = '';

  constructor({ service, userStorage, activityTracker, di }: AppAnalyticsServiceOptions) {
    this.service = service;
    this.userStorage = userStorage;
    this.activityTracker = activityTracker;
    this.di = di;
  }

  async init(): Promise<void> {
    // Not in the constructor, as the managers need services that need this one.
    this.mergeGameManager = this.di.create('MergeGameManager');
    this.eventGameManager = this.di.create('EventGameManager');
    this.eventDates = this.di.create('EventGameAnalyticsAdapter');
    await this.service.init();
  }

  isAvailable(): boolean {
    return this.service.isAvailable();
  }

  setUserId(id: string): Promise<void> {
    return this.service.setUserId(id);
  }

  /**
   * Permanent on this device. If it can't be stored, it lasts for this run. Stored only once in a run, as it must
   * not come back when the player deletes the game.
   */
  getDeviceID(): string {
    this.deviceId ||= storage.get(DEVICE_ID) || newDeviceId();
    return this.deviceId;
  }

  getEventCount(): number {
    return this.userStorage.getParam<number>(EVENT_COUNT) ?? 0;
  }

  setEventCount(count: number): void {
    this.userStorage.setParam(EVENT_COUNT, count % EVENT_COUNT_END);
  }

  async logEvent(name: string, data: Fields = {}, extraData: Fields = {}): Promise<void> {
    const { inited } = this.userStorage;
    const fields = {
      ...data,
      ...this.deviceFields(),
      userInnerId: data['userInnerId'] ?? this.userStorage.getId(),
      ...(inited && playerFields(this.userStorage, this.mergeGameManager.getCurrentGameKey())),
    };
    this.activityTracker.track();
    const eventCount = this.getEventCount();
    if (inited) this.setEventCount(eventCount + 1);
    await this.service.logEvent(name, {
      data: fields,
      extraData: {
        ...extraData,
        clientTimestamp: Date.now(),
        activity: this.activityTracker.getActivity(),
        userCreatedAt: extraData['userCreatedAt'] || this.userStorage.data['createdAtServer'],
        eventCount,
      },
    });
  }

  /** Returns the fields that are also sent while the player isn't loaded yet. */
  private deviceFields(): Fields {
    return {
      activeEvents: this.activeEvents(),
      appVersion: config.appVersion,
      appPlatform: config.currentAppPlatform,
      browserType: system.browser,
      os: system.os,
      // The statistics have these five fields for web pages. The game always leaves them empty.
      page_location: null,
      page_referrer: null,
      page_title: null,
      session_engaged: null,
      engagement_time_msec: null,
      userAgent: globalThis.navigator?.userAgent || null,
      userScene: director.scene?.name,
      deviceID: this.getDeviceID(),
    };
  }

  /** Maps event names to start dates such as 20250307. */
  private activeEvents(): Record<string, number> {
    const events = this.eventGameManager.getActiveEvents();
    return Object.fromEntries(
      events.map((event) => [event.eventName, this.eventDates.getStartDateStampForEvent(event) || 0]),
    );
  }
}
