import { HoldInputSystem, type Input, SelectableEntityProbabilityComponent } from '@quorvane/tesselix/engine';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import type { MergeGame } from '../game/MergeGame';
import { SimpleGameActionSystem } from '../input/SimpleGameActionSystem';
import { TaskCollectionManagerComponent } from '../orders/TaskCollectionManagerComponent';

/** Sets a flag while something plays on the board, so that nothing else asks for the player's attention. */
export function trackActions(game: MergeGame): void {
  const actions = game.getSystem(SimpleGameActionSystem.KEY)!;
  const setPlaying = busy.switch(GameFlags.MERGE_GAME_ACTIONS_ACTIVE);
  actions.events.on(SimpleGameActionSystem.EVENT_START, () => setPlaying(true));
  // A run with nothing to show ends at once, even while an earlier one still plays.
  actions.events.on(SimpleGameActionSystem.EVENT_END, () => setPlaying(actions.hasActiveAnimationPipeline()));
}

/**
 * Repeats the input while the finger rests on an item or on the storage, unless the item lets the player
 * choose what it gives.
 */
export function repeatInputOnHold(game: MergeGame): void {
  game.getSystem(HoldInputSystem.KEY)!.events.on(HoldInputSystem.Events.Input, (input: Input) => {
    if (input.data.entity?.hasEnabledComponent(SelectableEntityProbabilityComponent.KEY)) return;
    game.input(input);
  });
}

/** Returns the index of the current group of orders, and how many orders that group has. */
export function getTaskGroupInfo(game: MergeGame): { groupIdx: number; groupSize: number } {
  const manager = game.getWorld().getEnabledComponent(TaskCollectionManagerComponent.KEY);
  const collection = manager?.getCurrentTaskCollection();
  return {
    groupIdx: collection?.group ?? 0,
    groupSize: collection?.tasksData?.[collection.group]?.length ?? 0,
  };
}
