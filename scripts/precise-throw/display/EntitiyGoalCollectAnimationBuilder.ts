import type { Getter } from '@quorvane/corebits';
import { tween } from '@quorvane/stage';
import {
  type DestroyRecord,
  type Entity,
  GoalComponent,
  type PipelineSystem,
  type State,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  type GoalCollectionViewComponent,
} from '@quorvane/tesselix/view';
import { RewardFlyAnimation } from '#scripts/animations/RewardFlyAnimation';
import { moveToCanvas, scaleOnCanvas } from '#scripts/common/canvas';
import { itemNode } from '#scripts/merge-game/presentation/toolkit/itemViews';
import { AudioEffectsHelper } from '#scripts/merge-game/presentation/toolkit/sounds';
import type { CharacterBubbleAnimatedCharacterLayoutComponent } from '#scripts/meta/windows/common/CharacterBubbleAnimatedCharacterLayoutComponent';

const SOUNDS = ['doraviWinLevel', 'beautyStarGet'] as const;

/** Makes a found toy fly to its type in the list, and counts it there. */
export class EntitiyGoalCollectAnimationBuilder extends GameActionBuilder {
  constructor(
    private readonly _goalsView: Getter<GoalCollectionViewComponent | null>,
    private readonly _pipeline: Pick<PipelineSystem, 'process'>,
    private readonly _character: Getter<CharacterBubbleAnimatedCharacterLayoutComponent | null>,
  ) {
    super();
  }

  override build(state: State<readonly DestroyRecord[]> | null): AnimationData[][] {
    const found = (state?.data ?? []).filter(({ entity }) => entity.hasEnabledComponent(GoalComponent.KEY));
    return found.flatMap(({ entity }) => [
      SOUNDS.map((sound) => new AnimationData(null, AudioEffectsHelper.create(sound))),
      [new AnimationData(entity, new FunctionAnimation(() => this._collect(entity)))],
    ]);
  }

  private async _collect(toy: Entity): Promise<void> {
    const { goal, counter } = toy.getComponent(GoalComponent.KEY)!;
    const goals = this._goalsView.get();
    const node = itemNode(toy);
    if (!goal || !goals?.isValid) return;
    void this._character.get()?.playAnimation('happy');
    const target = goals.getTargetNodeByGoal(goal).children[0] ?? null;
    if (node && target) {
      moveToCanvas(node);
      // On a new board the toys stay invisible for a second, and a quick player finds one before that.
      node.opacity = 255;
      tween(node).to(0.75, { angle: 0 }).start();
      const width = node.children[0]?.width || node.width || 1;
      // The flight ends at 0.9 of this scale.
      const scaleFactor = (target.width * scaleOnCanvas(target)) / width / 0.9;
      await new RewardFlyAnimation({ rewardNode: node, flyTo: target, speedFactor: 0.5, scaleFactor }).run();
    }
    // The window may have been closed in the meantime, and another one may show the board now.
    if (!goals.isValid) return;
    goals.setCounter(goal, counter);
    // Each run of the rules pays at most one level's reward. If another one is due, this run pays it.
    this._pipeline.process();
  }
}
