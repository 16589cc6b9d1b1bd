import type { ActionManager } from '@quorvane/playrig';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { EventGroup } from '#scripts/configs/event-games/EventGroup';
import type { EventType } from '#scripts/configs/event-games/EventType';
import type { MetaCondition } from '../../conditions/MetaCondition';
import { EventState, type EventStorage } from './EventState';
import type { HookAnswer } from './HookResult';
import { getTimeLeftForEnd, getTimeLeftTillStart } from './runDates';

export type EventHook = (
  actionManager: Pick<ActionManager, 'run'>,
  eventGame: EventGame,
) => HookAnswer | Promise<HookAnswer>;

/** The options with conditions, in the order in which `updateConditions` updates them. */
const CONDITIONS = [
  'availableCondition',
  'startCondition',
  'completeCondition',
  'awaitExtensionStartCondition',
  'awaitExtensionEndCondition',
  'endCondition',
  'availablePrestigeCondition',
  'startPrestigeCondition',
] as const;

/**
 * A missing condition doesn't keep the event from being available, or from a prestige, which is a restart
 * with better rewards. Everything else never happens without its condition.
 */
type EventConditions = { readonly [Slot in (typeof CONDITIONS)[number]]?: MetaCondition | null };

export interface EventHooks {
  /** Runs at startup, whether or not the event is active. */
  onInitialized?: EventHook;
  /** Runs for an active event, at least at the beginning and the end of each check. */
  onUpdate?: EventHook;
  onBeforeStart?: EventHook;
  onStarted?: EventHook;
  onBeforeEnd?: EventHook;
  onEnded?: EventHook;
  /** These two run before the wait for an extension begins or ends, despite their names. */
  onAwaitExtensionStarted?: EventHook;
  onAwaitExtensionEnded?: EventHook;
  onBeforePrestigeStarted?: EventHook;
  onPrestigeStarted?: EventHook;
}

export interface EventGameOptions extends EventConditions, EventHooks {
  eventName: string;
  /** If false or omitted, the event never begins, but a running one still ends. */
  enabled?: boolean;
  /** Other events can have the start condition that no event with this flag is running. */
  exclusive?: boolean;
  blocksNewRoomsWhileActive?: boolean;
  /** Its offers can be bought again and again. */
  skipBoughtStatusUpdate?: boolean;
  /** The merge board on which it is played. Without one, orders on every board pay the event's rewards. */
  mergeGameKey?: string;
  /** The key of its own list of orders on that board. */
  mergeGameTasksKey?: string;
  config?: BaseEventGameConfig;
  storageAdapter: EventStorage;
  actionManager: Pick<ActionManager, 'run'>;
  isOfferAvailable?: (
    actionManager: Pick<ActionManager, 'run'>,
    eventGame: EventGame,
    offerId: string,
  ) => boolean;
  previousScene?: string;
}

/** One timed event, with its record, conditions and hooks. `EventGameManager` makes it begin and end. */
export class EventGame<Config extends BaseEventGameConfig = BaseEventGameConfig> extends EventState {
  /** The scene from which the player came to the event's own. */
  previousScene: string | undefined;

  private readonly settings: EventGameOptions;

  constructor(options: EventGameOptions) {
    super();
    this.settings = options;
    this.previousScene = options.previousScene;
  }

  get eventName(): string {
    return this.settings.eventName;
  }
  get enabled(): boolean | undefined {
    return this.settings.enabled;
  }
  get exclusive(): boolean | undefined {
    return this.settings.exclusive;
  }
  get blocksNewRoomsWhileActive(): boolean | undefined {
    return this.settings.blocksNewRoomsWhileActive;
  }
  get skipBoughtStatusUpdate(): boolean | undefined {
    return this.settings.skipBoughtStatusUpdate;
  }
  get mergeGameKey(): string {
    return this.settings.mergeGameKey ?? '';
  }
  get mergeGameTasksKey(): string {
    return this.settings.mergeGameTasksKey ?? '';
  }
  /** The event's settings. Each kind of event adds some of its own. */
  get config(): Config {
    return (this.settings.config ?? NO_CONFIG) as Config;
  }
  get eventType(): EventType | undefined {
    return this.config.eventType;
  }
  get eventGroup(): EventGroup | undefined {
    return this.config.eventGroup;
  }

  get availableCondition(): MetaCondition | null {
    return this.settings.availableCondition ?? null;
  }
  get startCondition(): MetaCondition | null {
    return this.settings.startCondition ?? null;
  }
  get completeCondition(): MetaCondition | null {
    return this.settings.completeCondition ?? null;
  }
  get endCondition(): MetaCondition | null {
    return this.settings.endCondition ?? null;
  }
  get awaitExtensionStartCondition(): MetaCondition | null {
    return this.settings.awaitExtensionStartCondition ?? null;
  }
  get awaitExtensionEndCondition(): MetaCondition | null {
    return this.settings.awaitExtensionEndCondition ?? null;
  }
  get availablePrestigeCondition(): MetaCondition | null {
    return this.settings.availablePrestigeCondition ?? null;
  }
  get startPrestigeCondition(): MetaCondition | null {
    return this.settings.startPrestigeCondition ?? null;
  }

  get isAvailable(): boolean {
    return Boolean(this.enabled && (this.isActive || (this.availableCondition?.check() ?? true)));
  }

  get getEndDate(): BaseEventGameConfig['getEndDate'] {
    return this.config.getEndDate;
  }

  /** This and `timeLeftTillStart` are milliseconds, or false when there is nothing to count to. */
  get timeLeftForEnd(): number | false {
    return getTimeLeftForEnd(this);
  }
  get timeLeftTillStart(): number | false {
    return getTimeLeftTillStart(this);
  }

  /** Only events with a room of their own store this. Nothing reads it yet. */
  set isRelatedRoomOpened(flag: boolean) {
    if (this.config.relatedRoomConfigId !== undefined) this.data.isRelatedRoomOpened = flag;
  }

  init(): void {
    this.loadData();
  }

  loadData(): void {
    this.data = this.settings.storageAdapter.load(this.eventName);
  }

  syncData(save = true): void {
    this.settings.storageAdapter.sync(this.eventName, this.data, save);
  }

  getParam<T = unknown>(key: string): T | undefined {
    return this.params[key] as T | undefined;
  }

  setParam(key: string, value: unknown, save = true): void {
    this.params[key] = value;
    this.syncData(save);
  }

  resetParams(save = true, keep: readonly string[] = []): void {
    const { params = {} } = this.data;
    this.data.params = Object.fromEntries(keep.map((key) => [key, params[key]]));
    this.syncData(save);
  }

  async updateConditions(): Promise<void> {
    for (const slot of CONDITIONS) await this[slot]?.update();
  }

  async onInitialized(): Promise<HookAnswer> {
    return this.runHook('onInitialized');
  }
  async onUpdate(): Promise<HookAnswer> {
    return this.runHook('onUpdate');
  }
  async onBeforeStart(): Promise<HookAnswer> {
    return this.runHook('onBeforeStart');
  }
  async onStarted(): Promise<HookAnswer> {
    return this.runHook('onStarted');
  }
  async onBeforeEnd(): Promise<HookAnswer> {
    return this.runHook('onBeforeEnd');
  }
  async onEnded(): Promise<HookAnswer> {
    return this.runHook('onEnded');
  }
  async onAwaitExtensionStarted(): Promise<HookAnswer> {
    return this.runHook('onAwaitExtensionStarted');
  }
  async onAwaitExtensionEnded(): Promise<HookAnswer> {
    return this.runHook('onAwaitExtensionEnded');
  }
  async onBeforePrestigeStarted(): Promise<HookAnswer> {
    return this.runHook('onBeforePrestigeStarted');
  }
  async onPrestigeStarted(): Promise<HookAnswer> {
    return this.runHook('onPrestigeStarted');
  }

  getTeaserImage(): string {
    return this.config.teaserImage ?? this.eventName;
  }

  /** True until a run has ended. */
  isFirstStart(): boolean {
    return !this.data.endedAt;
  }

  isOfferAvailable(offerId: string): boolean {
    const { isOfferAvailable, actionManager } = this.settings;
    return isOfferAvailable?.(actionManager, this, offerId) ?? true;
  }

  /** Whether something in the event waits for the player. */
  needToShowAccentIndicator(): boolean {
    return false;
  }

  isPrestigeAvailable(): boolean {
    const { maxPrestigeCounter = 0 } = this.config;
    return (
      this.eventPrestigeCounter < maxPrestigeCounter && (this.availablePrestigeCondition?.check() ?? true)
    );
  }

  canStartPrestige(): boolean {
    return Boolean(this.isPrestigeAccepted) && (this.startPrestigeCondition?.check() ?? true);
  }

  protected get actionManager(): Pick<ActionManager, 'run'> {
    return this.settings.actionManager;
  }

  private get params(): Record<string, unknown> {
    this.data.params ??= {};
    return this.data.params;
  }

  private runHook(name: keyof EventHooks): HookAnswer | Promise<HookAnswer> {
    return this.settings[name]?.(this.actionManager, this);
  }
}

const NO_CONFIG: BaseEventGameConfig = {};
