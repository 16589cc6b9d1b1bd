import { globalEvents } from '@quorvane/stage';
import { ActionEvents } from '#scripts/common/ActionEvents';
import type { ResourceId } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { GroupSubscriptionController } from '../../components/interface/GroupSubscriptionController';

interface Group {
  /** The social network that has the group. The button shows its icon. */
  network: string;
  /** Text key of the group's address. */
  localeId: string;
}

export interface GroupSettings {
  enabled: boolean;
  rewardAmount: number;
  rewardResourceId: ResourceId;
  /** Offered once this room can be entered. */
  enabledSinceRoomOpened: number;
  /** By language. English is used for languages without a group. */
  subscriptionNetwork: Readonly<{ en: Group } & Record<string, Group>>;
}

interface Options {
  settings: GroupSettings;
  userStorage: Pick<UserStorage, 'getParam' | 'setParam' | 'getRoomByConfigId' | 'giveResource'>;
}

/** A reward for joining the game's group, once. */
export class GroupSubscribeModule {
  private config: GroupSettings | null = null;
  private controller: GroupSubscriptionController | null = null;

  constructor(private readonly options: Options) {}

  async init(): Promise<void> {
    if (this.config) return;
    this.config = this.options.settings;
    // The button disappears once its reward has been given.
    if (this.config.enabled) globalEvents.on(ActionEvents.REWARDS_GIVEN, this.update, this);
  }

  setController(controller: GroupSubscriptionController | null): void {
    this.controller = controller;
    this.update();
  }

  isAvailable(): boolean {
    if (!this.config?.enabled || this.isSubscribed) return false;
    // Without an address there is no group to join.
    if (!languageHelper.get(this.getNetworkLocale(), '')) return false;
    const room = this.options.userStorage.getRoomByConfigId(this.config.enabledSinceRoomOpened);
    return room !== false && Boolean(room.lockRemoved);
  }

  getNetwork(): string {
    return this.group.network;
  }
  getNetworkLocale(): string {
    return this.group.localeId;
  }

  getReward(): RewardRecord {
    const { rewardResourceId: type, rewardAmount: amount } = this.options.settings;
    return { type, amount };
  }

  /** Gives nothing the second time. */
  giveReward(): void {
    if (this.isSubscribed) return;
    const { type, amount } = this.getReward();
    const { userStorage } = this.options;
    // `false`: it is saved together with the reward.
    userStorage.setParam('groupSub', true, false);
    userStorage.giveResource(type, amount, { source: 'GroupSubscribeModule' });
  }

  private get isSubscribed(): boolean {
    return Boolean(this.options.userStorage.getParam('groupSub'));
  }

  private get group(): Group {
    const { subscriptionNetwork } = this.options.settings;
    return subscriptionNetwork[languageHelper.getLanguage()] ?? subscriptionNetwork.en;
  }

  private update(): void {
    if (this.config?.enabled) this.controller?.updateButton(this.isAvailable(), this.getNetwork());
  }
}

declare module '#scripts/common/services' {
  interface Services {
    GroupSubscribeModule: GroupSubscribeModule;
  }
}
