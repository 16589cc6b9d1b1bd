import type {
  IRemoteConfig,
  SocialAdapter,
  SocialRequest,
  SocialService,
  UserInfo,
} from '@quorvane/hostlink';
import { Message, type MessageCenter, type MessageLimits } from '@quorvane/playrig';
import { globalEvents, type Node } from '@quorvane/stage';
import type { PlayerSummary, ServerChartService } from '#scripts/chart/ServerChartService';
import { GameEvents } from '#scripts/common/GameEvents';
import { service } from '#scripts/common/services';
import { DRAWABLE_MESSAGES, MESSAGES, SENDABLE_MESSAGES } from '#scripts/configs/constants/MessageConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { pay, type RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { ResourceChange } from '#scripts/legacy/components/saved-data/ResourceChange';
import type { LocalMessageHandler } from '#scripts/message-center/LocalMessageHandler';
import type { ViralController } from '../../components/interface/ViralController';

export interface ViralConfig {
  /** Whether the player is rewarded for inviting friends. */
  refEnabled: boolean;
  /** For each invited friend. */
  refReward: readonly RewardRecord[];
  /** Energy in each gift from a friend. */
  requestEnergyAmount: number;
  /** The lowest level at which the player can have friends. */
  requiredLevel: number;
}

interface Switches {
  enabled: boolean;
  sharingEnabled: boolean;
  inviteEnabled: boolean;
}

export interface ViralOptions {
  socialService: Pick<SocialService, 'getCurrentAdapter'>;
  messageCenter: MessageCenter;
  messageHandler: Pick<LocalMessageHandler, 'setRewardNodes'>;
  chartService: Pick<ServerChartService, 'getFriendsChart'>;
  socialRequestFactory: { create(key: string): SocialRequest };
  config: ViralConfig;
  remoteConfig: Pick<IRemoteConfig, 'getBoolean'>;
  enabledConfigKey: string;
  sharingEnabledConfigKey: string;
  inviteEnabledConfigKey: string;
}

export interface ChartUser {
  id: string;
  name?: string;
  avatar?: string;
  level: number;
  /** The place in the chart, from 0. */
  position: number;
  socialId: string;
}

/** The player level from which the window for invitations opens by itself, once. */
const INVITE_LEVEL = 3;
const INVITE_SHOWN = 'inviteWindowAutoShowed';

/** Friends who also play the game: their levels, and the presents and requests between them. */
export class ViralModule {
  readonly users = new Map<string, ChartUser>();
  private readonly idsBySocialId = new Map<string, string>();
  private switches: Switches | null = null;
  private limits: MessageLimits | null = null;
  private needsUsers = true;
  private controller: ViralController | null = null;
  private canCheckAutoShow = false;
  private isAutoShowChecked = false;

  constructor(protected readonly options: ViralOptions) {}

  async init(): Promise<void> {
    if (this.switches) return;
    const { remoteConfig, enabledConfigKey, sharingEnabledConfigKey, inviteEnabledConfigKey } = this.options;
    const isOn = async (key: string): Promise<boolean> => Boolean((await remoteConfig.getBoolean(key)).value);
    this.switches = {
      enabled: await isOn(enabledConfigKey),
      sharingEnabled: await isOn(sharingEnabledConfigKey),
      inviteEnabled: await isOn(inviteEnabledConfigKey),
    };
    if (!this.switches.enabled) return;
    globalEvents.on(GameEvents.RESOURCE, ({ resourceId }: ResourceChange) => {
      if (resourceId !== resourcesEnum.experienceLevel) return;
      this.setNeedRequestUsers();
      this.update();
    });
  }

  /** False until the story reaches the second room: the steps in the first one have negative numbers. */
  isAvailable(): boolean {
    return Boolean(this.switches?.enabled) && (service('userStorage').getTutorial() ?? -1) >= 0;
  }
  isAvailableForCurrentUser(): boolean {
    return this.playerLevel >= this.options.config.requiredLevel;
  }

  requestMessages(): Promise<void> {
    return this.options.messageCenter.init();
  }

  async requestUsersIfNeeded(): Promise<void> {
    if (!this.needsUsers) return;
    await this.requestUsers();
    this.needsUsers = false;
  }
  setNeedRequestUsers(): void {
    this.needsUsers = true;
  }

  async requestLimits(): Promise<void> {
    this.limits = await this.options.messageCenter.getLimits(SENDABLE_MESSAGES, this.friends);
    this.update();
  }

  setController(controller: ViralController | null): void {
    this.controller = controller;
    this.update();
  }

  update(): void {
    this.controller?.updateButton({
      show: this.isAvailable(),
      interactable: this.isAvailableForCurrentUser(),
      counter: this.messagesCount,
      hint: String(service('languageHelper').get('friendsWindowUnlockMessage')).replace(
        '{0}',
        String(this.options.config.requiredLevel),
      ),
    });
  }

  isActionAvailable({ type, userFrom }: Message): boolean {
    const answer = answers[type];
    return !answer || Boolean(this.limits?.isMessageAvailableFor(answer, userFrom));
  }

  /** With a social request, the platform may let the player choose more friends for the message. */
  async sendMessageToUser(type: string, userId: string, withSocialRequest = true): Promise<void> {
    const friend = this.users.get(userId);
    if (!friend) throw new Error(`User not found: ${userId}`);
    const reached = withSocialRequest
      ? await this.sendSocialRequest(type, friend.socialId)
      : [friend.socialId];
    const ids = reached
      .map((socialId) => this.idsBySocialId.get(socialId))
      .filter((id): id is string => id !== undefined && id !== this.playerId);
    // The caller has checked the limits for this friend, but not for others chosen in the platform's dialog.
    const receivers = ids.length === 1 && ids[0] === userId ? ids : await this.withinLimits(type, ids);
    if (receivers.length === 0) return;
    const messages = receivers.map((userTo) => new Message({ userFrom: this.playerId, userTo, type }));
    await this.options.messageCenter.send(messages);
    service('sdks').analytics.event('game:messages', { action: 'send', messages });
  }

  async processMessage(message: Message, rewardNodes: readonly Node[] = []): Promise<void> {
    this.options.messageHandler.setRewardNodes(rewardNodes);
    await this.options.messageCenter.read([message]);
    this.update();
  }

  /** Lets the room's next check open the friends' window, if there are messages. */
  checkWindowAutoShow(): void {
    if (this.isAutoShowChecked) return;
    this.canCheckAutoShow = true;
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  }
  completeWindowAutoShowCheck(): void {
    this.isAutoShowChecked = true;
  }
  completeInviteWindowAutoShow(): void {
    service('userStorage').setParam(INVITE_SHOWN, true);
  }

  /** The players in the order of the chart, including this one. */
  get chart(): readonly ChartUser[] {
    return [...this.users.values()];
  }
  get friends(): readonly string[] {
    return [...this.users.keys()].filter((id) => id !== this.playerId);
  }
  get messageLimits(): MessageLimits | null {
    return this.limits;
  }
  get messages(): readonly Message[] {
    const isMail = ({ type }: Message): boolean => (DRAWABLE_MESSAGES as readonly string[]).includes(type);
    return this.options.messageCenter
      .getMessages()
      .filter((message) => isMail(message) && this.isActionAvailable(message));
  }
  get messagesCount(): number {
    return this.messages.length;
  }
  get refEnabled(): boolean {
    return this.options.config.refEnabled;
  }
  get refReward(): readonly RewardRecord[] {
    return this.options.config.refReward;
  }
  get requestEnergyAmount(): number {
    return this.options.config.requestEnergyAmount;
  }
  get requestEnergyReward(): readonly RewardRecord[] {
    return [pay('energy', this.requestEnergyAmount)];
  }
  get sharingEnabled(): boolean {
    return this.switches?.sharingEnabled ?? false;
  }
  get inviteEnabled(): boolean {
    return this.switches?.inviteEnabled ?? false;
  }
  get canCheckWindowAutoShow(): boolean {
    return this.canCheckAutoShow;
  }
  get windowAutoShowChecked(): boolean {
    return this.isAutoShowChecked;
  }
  get needAutoShowWindow(): boolean {
    return this.isAvailable() && this.isAvailableForCurrentUser() && this.messagesCount > 0;
  }
  get needAutoShowInviteWindow(): boolean {
    const isNew = service('userStorage').getParam(INVITE_SHOWN) !== true;
    const mayInvite = this.isAvailable() && this.isAvailableForCurrentUser() && this.refEnabled;
    return isNew && mayInvite && this.playerLevel >= INVITE_LEVEL;
  }

  protected async requestUsers(): Promise<void> {
    this.users.clear();
    this.idsBySocialId.clear();
    const infos = await this.getSocialInfos();
    if (infos.size === 0) return;
    // Looked up here, because platforms without friends don't have it.
    const platformKey = service('UserPlatform').getDefaultPlatformAuthKey() ?? '';
    for (const row of await this.options.chartService.getFriendsChart([...infos.keys()])) {
      const info = infos.get(String(row[platformKey]));
      if (info) this.addUser(row, info);
    }
  }

  protected addUser(row: PlayerSummary, { id, name, photo }: UserInfo): void {
    const socialId = String(id);
    const level = row.resources?.[resourcesEnum.experienceLevel] ?? 0;
    this.users.set(row._id, { id: row._id, name, avatar: photo, level, position: row.position, socialId });
    this.idsBySocialId.set(socialId, row._id);
  }

  protected async sendSocialRequest(type: string, socialId: string): Promise<readonly string[]> {
    const adapter = this.adapter;
    if (!adapter) throw new Error('Social adapter is not set');
    return adapter.sendRequest(this.options.socialRequestFactory.create(type), { ids: [socialId] });
  }

  protected get playerId(): string {
    return service('userStorage').getId() ?? '';
  }

  private get adapter(): SocialAdapter | undefined {
    return this.options.socialService.getCurrentAdapter();
  }
  private get playerLevel(): number {
    return service('userStorage').getResource(resourcesEnum.experienceLevel);
  }

  private async getSocialInfos(): Promise<Map<string, UserInfo>> {
    const { adapter } = this;
    if (!adapter) {
      console.warn('Social adapter is not set');
      return new Map();
    }
    const self = await adapter.getUserInfo();
    const infos = [...(await adapter.getAppFriends()), self];
    return new Map(infos.map((info) => [String(info.id), info]));
  }

  private async withinLimits(type: string, ids: readonly string[]): Promise<readonly string[]> {
    if (ids.length === 0) return [];
    const limits = await this.options.messageCenter.getLimits([type], ids);
    return limits.getMessageUsers(type).slice(0, limits.getMessageCount(type));
  }
}

/** What the player must still be allowed to send in order to deal with a message. */
const answers: Readonly<Record<string, string | undefined>> = {
  [MESSAGES.SEND_ENERGY]: MESSAGES.RECEIVE_ENERGY,
  [MESSAGES.REQUEST_ENERGY]: MESSAGES.SEND_ENERGY,
};

declare module '#scripts/common/services' {
  interface Services {
    ViralModule: ViralModule;
  }
}
