import { type DI, Inject } from '@quorvane/corebits';
import { withTimeout } from '@quorvane/hostlink';
import type { ActionManager, Message, MessageHandler } from '@quorvane/playrig';
import type { Node } from '@quorvane/stage';
import { type Services, service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { MESSAGES } from '#scripts/configs/constants/MessageConstants';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { Sdks } from '#scripts/sdks/sdks';

/** Parameter that lists messages already paid out, in case the game ends before the server hears of it. */
const PAID_MESSAGES = 'paidFriendMessages';
const MAX_PAID_MESSAGES = 40;
/** Seconds to wait for the save. If it takes longer, the message stays on the server. */
const SAVE_TIMEOUT = 10;

/** Does what friends' messages ask for. */
export class LocalMessageHandler implements MessageHandler {
  @Inject('sdks') private readonly sdks!: Sdks;

  private readonly di: Pick<DI, 'create'>;
  private rewardNodes: readonly Node[] = [];

  constructor({ di }: { di: Pick<DI, 'create'> }) {
    this.di = di;
  }

  /** The nodes from which the next rewards fly. */
  setRewardNodes(nodes: readonly Node[]): void {
    this.rewardNodes = nodes;
  }

  async handle(messages: readonly Message[], onHandled?: (message: Message) => void): Promise<void> {
    // Waits until all of them have ended, even if one fails, before forgetting the nodes.
    const endings = await Promise.allSettled(
      messages.map(async (message) => {
        await this.handleOne(message);
        onHandled?.(message);
      }),
    );
    this.rewardNodes = [];
    for (const ending of endings) if (ending.status === 'rejected') throw ending.reason;
  }

  private async handleOne(message: Message): Promise<void> {
    await this.answer(message);
    this.sdks.analytics.event('game:message', { action: 'handle', message });
  }

  private async answer(message: Message): Promise<unknown> {
    const { type, userFrom } = message;
    // Paid already, but the backend may only forget the message when it has the save.
    if (this.paid.includes(keyOf(message))) return untilSaved();
    const friends = this.di.create<Services['ViralModule']>('ViralModule');
    switch (type) {
      case MESSAGES.REQUEST_ENERGY:
        return friends.sendMessageToUser(MESSAGES.SEND_ENERGY, userFrom);
      case MESSAGES.SEND_INVITE_REWARD:
        return this.give(message, friends.refReward, 'inviteReward');
      case MESSAGES.SEND_ENERGY:
        // `false` skips the platform's dialog, in which the player could choose more friends.
        await friends.sendMessageToUser(MESSAGES.RECEIVE_ENERGY, userFrom, false);
        return this.give(message, friends.requestEnergyReward, 'sendEnergyReward');
      default:
        throw new Error(`Can't handle message "${type}"`);
    }
  }

  /** Completes when the gift is saved at the backend, too. The save runs while its icons still fly. */
  private async give(
    message: Message,
    rewards: readonly RewardRecord[],
    rewardSource: string,
  ): Promise<void> {
    const reward = rewards.map((one, index) => ({ ...one, animatedNode: this.rewardNodes[index] }));
    const actions = this.di.create<ActionManager>('ActionManager');
    let arrival = Promise.resolve();
    const onPaid = (): void => {
      // Not saved by itself, but together with the reward.
      service('userStorage').setParam(
        PAID_MESSAGES,
        [...this.paid, keyOf(message)].slice(-MAX_PAID_MESSAGES),
        false,
      );
      arrival = untilSaved();
      // Awaited only after the flight. Until then, a failure must not be reported as unhandled.
      arrival.catch(() => {});
    };
    const options = { reward, rewardSource, scaleFactor: 1.3, speedFactor: 0.8, onPaid };
    await actions.run(ACTIONS.GIVE_REWARD, options);
    await arrival;
  }

  private get paid(): readonly string[] {
    return service('userStorage').getParam<readonly string[]>(PAID_MESSAGES) ?? [];
  }
}

const untilSaved = (): Promise<void> =>
  withTimeout(service('userStorage').savedEverywhere(), SAVE_TIMEOUT, 'saving a present');

/** Contains the time, because the same friend may write again. */
const keyOf = ({ id, updatedAt }: Message): string => `${id}:${updatedAt}`;
