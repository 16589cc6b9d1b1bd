// Conditions on the merge board: its items, orders and tutorials.

import { Inject } from '@quorvane/corebits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

interface HasMergeItemOptions {
  userStorage: Pick<UserStorage, 'getMergeItems'>;
  config: { readonly merge: { readonly items: Readonly<Record<string, number | string | undefined>> } };
  mergeItemType: string;
}

/** The current board, its inventory or its storage holds a certain item. */
export class HasMergeItemCondition extends ConditionWithOptions<HasMergeItemOptions> {
  override check(): boolean {
    const { userStorage, config, mergeItemType } = this.options;
    const wanted = config.merge.items[mergeItemType];
    return wanted !== undefined && Object.values(userStorage.getMergeItems()).some(({ id }) => id === wanted);
  }
}

/** Not used yet. */
export class InventoryFreeSlotsCondition extends MetaCondition {
  @Inject('userStorage') private readonly userStorage!: Pick<UserStorage, 'isAvailablePlaceInInventory'>;

  override check(): boolean {
    return this.userStorage.isAvailablePlaceInInventory();
  }
}

/** Not used yet. */
export class DragInputStatusCondition extends MetaCondition {
  constructor(private readonly dragStatus: { isInDrag(): boolean }) {
    super();
  }

  override check(): boolean {
    return this.dragStatus.isInDrag();
  }
}

interface MergeTasksAllCompletedOptions {
  userStorage: Pick<UserStorage, 'getMergeTasks'>;
  /** The orders' name in the record. */
  mergeGameTasksKey: string;
  /** A list of groups, or groups by number. */
  mergeTasksConfig: object;
}

/** The player has carried out every group of a list of orders. Not used yet. */
export class MergeTasksAllCompletedCondition extends ConditionWithOptions<MergeTasksAllCompletedOptions> {
  override check(): boolean {
    const { userStorage, mergeGameTasksKey, mergeTasksConfig } = this.options;
    const { group } = userStorage.getMergeTasks().collections?.[mergeGameTasksKey] ?? {};
    return group === Object.keys(mergeTasksConfig).length;
  }
}

interface MergeTasksGroupCompletedOptions {
  userStorage: Pick<UserStorage, 'getMergeTasks'>;
  mergeGameTasksKey: string;
}

/**
 * No order of the current group is done yet, so the group before it, if there is one, is complete.
 * Not used yet.
 */
export class MergeTasksGroupCompletedCondition extends ConditionWithOptions<MergeTasksGroupCompletedOptions> {
  override check(): boolean {
    const { userStorage, mergeGameTasksKey } = this.options;
    return userStorage.getMergeTasks().collections?.[mergeGameTasksKey]?.completed?.length === 0;
  }
}

interface TutorialOptions {
  userStorage: Pick<UserStorage, 'isTutorialCompleted' | 'isTutorialActive'>;
  tutorialName: string;
  /** The expected answer, yes or no. If both are given, only this one counts. */
  checkCompleted?: boolean;
  checkActive?: boolean;
}

/** Whether a tutorial of the current board has been completed, or is active. Not used yet. */
export class TutorialCondition extends ConditionWithOptions<TutorialOptions> {
  override check(): boolean {
    const { userStorage, tutorialName, checkCompleted, checkActive } = this.options;
    if (checkCompleted != null) return userStorage.isTutorialCompleted(tutorialName) === checkCompleted;
    if (checkActive != null) return userStorage.isTutorialActive(tutorialName) === checkActive;
    throw new Error(`TutorialCondition: No checks specified for tutorial "${tutorialName}".`);
  }
}

/** A tutorial of the current board is active and not yet complete. */
export class ActiveMergeTutorialCondition extends MetaCondition {
  constructor(
    private readonly userStorage: Pick<UserStorage, 'isTutorialActiveAndIncomplete'>,
    private readonly tutorialId: string,
  ) {
    super();
  }

  override check(): boolean {
    return this.userStorage.isTutorialActiveAndIncomplete(this.tutorialId);
  }
}

interface CompleteMergeTutorialOptions {
  userStorage: Pick<UserStorage, 'getMergeData'>;
  /** The board's key; if omitted, the current board. */
  mergeGame?: string;
  tutorialId: string;
}

export class CompleteMergeTutorialCondition extends ConditionWithOptions<CompleteMergeTutorialOptions> {
  override check(): boolean {
    const { userStorage, mergeGame, tutorialId } = this.options;
    return userStorage.getMergeData(mergeGame || undefined).completedTutorials.includes(tutorialId);
  }
}
