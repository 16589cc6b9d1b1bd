import { Inject } from '@quorvane/corebits';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { LAST_GIFT } from '#scripts/user/paidParams';
import type { SupportItem, SupportMessage, SupportMessageService } from './supportMessageServices';

interface Options {
  supportMessageService: SupportMessageService;
  enabled: boolean;
}

/** Ids of the last messages that were paid. Their source may not know it yet, or a proxy may repeat an old answer. */
const PAID = 'paidSupportMessages';
const MAX_PAID = 40;
/** A merge item is given by its own id. */
const { mergeItem: _, ...goods } = resourcesEnum;

/**
 * Messages are written by hand. With goods that the game doesn't know, the window wouldn't open, or would come back after
 * each touch and pay the rest again.
 */
const isPayable = ({ payload }: SupportMessage): boolean =>
  Array.isArray(payload?.items) &&
  payload.items.every((item: SupportItem | null) => {
    const isMergeItem = item?.type === 'mergeItem';
    const known = isMergeItem ? mergeItemsEnum : goods;
    // Without an amount, a merge item is a single one.
    const amount = item?.amount ?? Number(isMergeItem);
    return Object.values(known).includes(Number(item?.id)) && Number(amount) > 0;
  });

/** Gifts and compensations that the team hands to one player. They are shown one after the other. */
export class SupportModule {
  @Inject('userStorage') private readonly userStorage!: UserStorage;
  private messages = new Map<string, SupportMessage>();

  constructor(private readonly options: Options) {}

  async requestMessages(): Promise<void> {
    try {
      const messages = await this.options.supportMessageService.getUnprocessed();
      const { paid } = this;
      const due = messages.filter((message) => !paid.includes(message._id) && isPayable(message));
      this.messages = new Map(due.map((one) => [one._id, one]));
      for (const message of messages) if (paid.includes(message._id)) void this.settle(message);
    } catch (error) {
      this.messages.clear();
      console.error('Request support messages error', error);
    }
  }

  /**
   * Notes the message as paid, so that it pays only once, even if its source can't be reached. With `save`
   * off, the note is only stored by the save that pays.
   */
  notePaid({ _id }: SupportMessage, save = true): void {
    if (this.paid.includes(_id)) return;
    this.userStorage.setParam(LAST_GIFT, Date.now(), false);
    this.userStorage.setParam(PAID, [...this.paid, _id].slice(-MAX_PAID), save);
  }

  /** Removes a message that was paid. Doesn't wait for its source to hear of it. */
  processMessage(message: SupportMessage): void {
    this.notePaid(message);
    this.messages.delete(message._id);
    void this.settle(message);
  }

  hasMessage(): boolean {
    return this.messages.size > 0;
  }
  isAvailable(): boolean {
    return this.options.enabled;
  }
  getFirstMessage(): SupportMessage | undefined {
    return this.messages.values().next().value;
  }
  get needShowSupportWindow(): boolean {
    return this.isAvailable() && this.hasMessage();
  }

  private get paid(): readonly string[] {
    return this.userStorage.getParam<readonly string[]>(PAID) ?? [];
  }

  /** Tells the source that the message was paid. If that fails, `requestMessages` tries again. */
  private async settle(message: SupportMessage): Promise<void> {
    try {
      // Afterwards the source forgets the message, so the payment must be safe.
      await this.userStorage.savedEverywhere();
      await this.options.supportMessageService.process(message);
    } catch (error) {
      console.error(`Process support message ${message._id} error`, error);
    }
  }
}

declare module '#scripts/common/services' {
  interface Services {
    SupportModule: SupportModule;
  }
}
