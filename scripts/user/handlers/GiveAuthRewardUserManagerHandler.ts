import { storage } from '@quorvane/stage';
import type { UserData } from '../UserData';
import { type Authorizations, UserManagerHandler, type UserOperations } from '../UserManagerHandler';

export interface GiveAuthRewardUserManagerHandlerOptions {
  userStorage: {
    getParam(name: string): unknown;
    setParam(name: string, value: unknown, save: boolean): void;
  };
  /**
   * Key of a device flag, set before a sign-in that earns the reward. Without a key, the reward can be taken
   * from the next save on.
   */
  localStorageFlagRequired?: string;
  /** Players who are already signed in with one of these get no offer, unless the device flag is set. */
  requiredAuthTypes?: readonly string[];
}

// The player's parameters: whether the reward is on offer, can be taken now, and has been taken.
const AVAILABLE = '_isLoginRewardAvailable';
const CAN_RECEIVE = '_isLoginRewardCanReceive';
const RECEIVED = '_isLoginRewardReceived';

/** Offers the reward for signing in, once. Not used yet. */
export class GiveAuthRewardUserManagerHandler extends UserManagerHandler {
  /** No code uses this constant yet. */
  static readonly FLAG = AVAILABLE;

  private readonly userStorage: GiveAuthRewardUserManagerHandlerOptions['userStorage'];
  private readonly flagKey: string | undefined;
  private readonly requiredTypes: readonly string[];
  /** Whether `afterSave` has to restore the device flag. */
  private keepsFlag = false;

  constructor(options: GiveAuthRewardUserManagerHandlerOptions) {
    super();
    this.userStorage = options.userStorage;
    this.flagKey = options.localStorageFlagRequired;
    this.requiredTypes = options.requiredAuthTypes ?? [];
  }

  override async afterSync(
    _manager: UserOperations,
    all: Authorizations,
    _records: UserData[],
    chosen: UserData | null,
  ): Promise<void> {
    if (!this.flagKey || !chosen || !this.hasFlag()) return;
    this.offer(all, chosen);
    if (this.isRewardAvailable()) this.allowReceiving();
    this.copyTo(chosen);
    storage.remove(this.flagKey);
  }

  override async beforeSave(_manager: UserOperations, all: Authorizations, record: UserData): Promise<void> {
    this.keepsFlag = this.hasFlag();
    this.offer(all, record);
    if (!this.flagKey || (this.keepsFlag && this.isRewardAvailable())) this.allowReceiving();
    this.copyTo(record);
  }

  /**
   * Restores the flag, which `ClearLocalStorageFlagsUserManagerHandler` may have removed before the save.
   * Only the next sync uses it up.
   */
  override async afterSave(): Promise<void> {
    if (this.keepsFlag) storage.set(this.flagKey!, 'true');
    this.keepsFlag = false;
  }

  private hasFlag(): boolean {
    return this.flagKey !== undefined && storage.get(this.flagKey) === 'true';
  }

  private isRewardAvailable(): boolean {
    return this.userStorage.getParam(AVAILABLE) === true && this.userStorage.getParam(RECEIVED) !== true;
  }

  private allowReceiving(): void {
    if (this.userStorage.getParam(CAN_RECEIVE) !== true) this.userStorage.setParam(CAN_RECEIVE, true, false);
  }

  private offer(all: Authorizations, record: UserData): void {
    const saved = (name: string): unknown =>
      this.userStorage.getParam(name) ?? record.getParams()?.[name] ?? false;
    if (saved(AVAILABLE) || saved(RECEIVED)) return;
    if (!this.hasFlag() && all.some(({ type }) => this.requiredTypes.includes(type))) return;
    this.userStorage.setParam(AVAILABLE, true, false);
    this.userStorage.setParam(RECEIVED, false, false);
  }

  /** Without this, the save would miss the changes: the record was filled from `userStorage` before. */
  private copyTo(record: UserData): void {
    const params = record.getParams();
    if (!params) return;
    for (const name of [AVAILABLE, CAN_RECEIVE, RECEIVED]) {
      const value = this.userStorage.getParam(name);
      if (value === undefined || value === params[name]) continue;
      params[name] = value;
      // The parameters change in place, which the record doesn't notice.
      record.changed.push('params');
    }
  }
}
