import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { Button, component, globals, type Node, type ProgressBar, type Sprite } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { GameFlags } from '#scripts/common/GameFlags';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { service } from '#scripts/common/services';
import { setShown } from '../../components/helpers/setShown';

/** The resource that a task asks the player to spend or earn; empty if it has no picture here. */
export type TaskResource = 'crystal' | 'energy' | 'money' | 'cup' | '';

export interface BattlePassTaskContent {
  isComplete: boolean;
  /** Counted since the player got the task. */
  currentCount: number;
  neededCount: number;
  description: TextKey | '';
  /** False if the text has no placeholders. */
  descriptionFormatData: false | number | string | readonly (number | string)[];
  /** False if the task isn't about a resource. */
  resource: TaskResource | false;
  reward?: readonly ShownReward[];
  /** The merge item that is to be created, or empty. */
  entityType: string;
  /** Only for owners of the pass. */
  isPremiumTask?: boolean;
  hasBattlePass: boolean;
}

/** One task of a battle pass. */
@component('BattlePassTaskComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/DailyTasks/BattlePassTaskComponent',
})
export class BattlePassTaskComponent extends WindowLayoutComponent {
  static readonly EVENT_ENTITY_INFO_CLICK = Symbol();
  static readonly EVENT_SHOW_OFFER_WINDOW = Symbol();

  _progressLabel: LocalisedLabel | null = null;
  _progressBar: ProgressBar | null = null;
  _description: LocalisedLabel | null = null;
  _ruby: Node | null = null;
  _energy: Node | null = null;
  _money: Node | null = null;
  _trophy: Node | null = null;
  /** Shown for tasks without a picture of their own. */
  _mergeItems: Node | null = null;
  _completeMark: Node | null = null;
  _rewardHolder: Node | null = null;
  _premiumLock: Node | null = null;
  _entitySprite: Sprite | null = null;
  #entityType = '';

  override setContent(content: BattlePassTaskContent): void {
    const { isComplete, description, descriptionFormatData: values } = content;
    this.#showProgress(content);
    this._description?.setString(description);
    if (values !== false) this._description?.setFormatData([values].flat());
    this.#showSubject(content);
    setShown(isComplete, this._completeMark);
    setShown(Boolean(content.isPremiumTask) && !content.hasBattlePass, this._premiumLock);
    const [reward] = content.reward ?? [];
    const { reward: options } = this.getOptions() as { reward?: LayoutOptions };
    if (isComplete || !reward || !options || !this._rewardHolder) return;
    this._instantiateLayout(this._rewardHolder, options, { reward });
  }

  showEntityInfo(): void {
    // A lesson asks for this tap. Behind another window it would find nothing more of the pass.
    if (!this.#entityType || this.#isLocked || globals[GameFlags.DIALOG_IS_ACTIVE]) return;
    this.tellWindow(BattlePassTaskComponent.EVENT_ENTITY_INFO_CLICK, this.#entityType);
  }

  onPremiumLockClick(): void {
    if (this.#isLocked) this.tellWindow(BattlePassTaskComponent.EVENT_SHOW_OFFER_WINDOW);
  }

  get #isLocked(): boolean {
    return this._premiumLock?.active === true;
  }

  #showProgress({ isComplete, currentCount, neededCount }: BattlePassTaskContent): void {
    const count = Math.min(currentCount, neededCount);
    showRaw(this._progressLabel, `${count}/${neededCount}`);
    setShown(!isComplete, this._progressLabel?.node);
    if (this._progressBar) this._progressBar.progress = count / neededCount;
  }

  #showSubject({ entityType, resource }: BattlePassTaskContent): void {
    const sprite = this._entitySprite;
    const picture = entityType && sprite && service('metaHelper').getMergeItemView(entityType);
    if (picture) {
      this.#entityType = entityType;
      sprite.node.active = true;
      sprite.spriteFrame = picture;
    }
    // Only tasks about an item have more to tell.
    const button = this.getComponent(Button);
    if (button) button.interactable = Boolean(this.#entityType);
    if (resource) {
      setShown(resource === 'crystal', this._ruby);
      setShown(resource === 'energy', this._energy);
      setShown(resource === 'money', this._money);
      setShown(resource === 'cup', this._trophy);
    } else if (!entityType) setShown(true, this._mergeItems);
  }
}
