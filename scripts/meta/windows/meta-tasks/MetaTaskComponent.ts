import { type ControlComponent, type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component, type Node, reportError, type Sprite } from '@quorvane/stage';
import { FallDownAnimation } from '#scripts/animations/FallDownAnimation';
import type { NodeAnimation } from '#scripts/animations/NodeAnimation';
import { DelayAnimation, PromiseAnimation } from '#scripts/animations/sequences';
import { FadeInAnimation, FadeOutAnimation, FadeToAnimation } from '#scripts/animations/simpleMotions';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { tutorialTargetMetaComponent } from '#scripts/legacy/components/room-scene/widgets/tutorialTargetMetaComponent';
import type { ExtendedButtonOptions } from '../../components/ExtendedButtonControlComponent';
import type { MetaTaskContent } from './MetaTasksContent';
import type { RoomThingComponent } from './RoomThingComponent';

export enum MetaTaskComponentAnimation {
  Completion = 0,
  Collapse = 1,
  Spawn = 2,
}

export interface MetaTaskOptions extends LayoutOptions {
  /** The layout that shows one reward. */
  resource?: LayoutOptions;
  /** For tasks that cost something. */
  button?: ExtendedButtonOptions;
  /** For tasks that cost nothing. */
  completeButton?: ExtendedButtonOptions;
}

/** Seconds. */
const FADE = 0.25;
const GAP_CLOSE_TIME = 0.5;
const DONE_OPACITY = 150;

/** A decoration task with its price. */
@component('MetaTaskComponent', { menu: 'Windows/MetaTasks/MetaTaskComponent' })
export class MetaTaskComponent extends WindowLayoutComponent {
  static readonly EVENT_CLICK = Symbol('MetaTaskComponent.EVENT_CLICK');

  /** The icon of the task's kind, for tasks that bring no furniture. */
  _icon: Sprite | null = null;
  _thing: RoomThingComponent | null = null;
  _nameLabel: LocalisedLabel | null = null;
  /** The badge that says how many items are left to place. */
  _info: Node | null = null;
  _leftCompleteLabel: LocalisedLabel | null = null;
  _rewardsRoot: Node | null = null;
  _buttonRoot: Node | null = null;
  /** Shown when the player can pay for the task. */
  _accent: Node | null = null;
  _completeMark: Node | null = null;
  /** Takes the taps. `_buttonRoot` in it shows the price. */
  _taskButton: Button | null = null;
  #content: MetaTaskContent | null = null;
  #priceButton: ControlComponent | null = null;
  #takesTaps = false;
  /** Whether a tap on the row has to be handled when the list has come to rest. */
  #hasWaitingTap = false;

  override setContent(content: MetaTaskContent): void {
    this.#content = content;
    const { icon, thing, name, showInfo, leftComplete, showAccent, initialState, tutorialIds } = content;
    if (this._icon) this._icon.spriteFrame = icon;
    // Some rows only take their time to disappear.
    if (initialState.active) this._thing?.show(thing).catch(reportError);
    this._nameLabel?.setString(name);
    if (this._info) this._info.active = showInfo;
    if (showInfo) showRaw(this._leftCompleteLabel, leftComplete);
    if (this._accent) this._accent.active = showAccent;
    this.#showRewards(content);
    this.#addButton(content);
    this.node.active = initialState.active;
    if (initialState.needAppearAnim) this.node.opacity = 0;
    const target = this.#tutorialTarget;
    if (!target) return;
    target.ids.push(...tutorialIds);
    target.targetIsReady = false;
  }

  getState(): MetaTaskContent['initialState'] {
    if (!this.#content) throw new Error('The task has no content yet');
    return this.#content.initialState;
  }

  createAnimation(type: MetaTaskComponentAnimation): NodeAnimation {
    switch (type) {
      case MetaTaskComponentAnimation.Completion:
        return new PromiseAnimation(() => this.#complete());
      case MetaTaskComponentAnimation.Collapse:
        return new PromiseAnimation(() => this.#collapse());
      case MetaTaskComponentAnimation.Spawn:
        return new FadeInAnimation({ targetNode: this.node, duration: FADE });
      default:
        throw new Error('Invalid animation type');
    }
  }

  /** Called when the list rests: tutorials may point at a task not begun yet, and the player may tap. */
  afterAnimations(): void {
    const target = this.#tutorialTarget;
    if (target && target.ids.length > 0 && (this.#content?.completedAmount ?? 0) < 1)
      target.whenTargetIsReady();
    this.#takesTaps = true;
    if (this.#hasWaitingTap) this.handleClick();
  }

  /**
   * While the list still moves, a tap is kept until it rests, unless the row is invisible or its task is
   * done.
   */
  handleTap(): void {
    if (this.#takesTaps) this.handleClick();
    else this.#hasWaitingTap = this.node.opacity > 0 && !this.getState().animateComplete;
  }

  /** Unlike `handleTap`, ignores a tap that comes too early. */
  handleClick(): void {
    if (!this.#takesTaps || !this.#content) return;
    this.tellWindow(MetaTaskComponent.EVENT_CLICK, this.#content.clickData);
  }

  get #tutorialTarget(): tutorialTargetMetaComponent | null {
    return this._taskButton?.getComponent<tutorialTargetMetaComponent>('tutorialTargetMetaComponent') ?? null;
  }

  #showRewards({ rewards }: MetaTaskContent): void {
    const root = this._rewardsRoot;
    const { resource } = this.getOptions() as MetaTaskOptions;
    if (!root) return;
    root.active = rewards.length > 0;
    if (resource) for (const reward of rewards) this._instantiateLayout(root, resource, { reward });
  }

  #addButton({ taskPrice, showAccent }: MetaTaskContent): void {
    const { button = {}, completeButton = {} } = this.getOptions() as MetaTaskOptions;
    if (!this._buttonRoot) return;
    const style = showAccent ? 'green' : 'tooExpensive';
    const priced = taskPrice && { ...button, style, reward: taskPrice, label: ['raw', taskPrice.amount] };
    this.#priceButton = this._instantiateControl(this._buttonRoot, priced ?? completeButton);
  }

  /** Lets the button fall off, and shows a check mark in its place. */
  async #complete(): Promise<void> {
    if (!this.isValid) return;
    this.#priceButton?.setDisabled(true);
    if (this._accent) this._accent.active = false;
    const fadeAway = { duration: FADE, toggleActive: true };
    const changes: NodeAnimation[] = [
      new FadeToAnimation({ targetNode: this._nameLabel?.node, duration: FADE, fadeTo: DONE_OPACITY }),
      new FadeOutAnimation({ targetNode: this._info, ...fadeAway }),
      new FadeOutAnimation({ targetNode: this._buttonRoot, ...fadeAway }),
    ];
    const mark = this._completeMark;
    if (mark) {
      Object.assign(mark, { opacity: 0, active: true });
      changes.push(new FadeInAnimation({ targetNode: mark, duration: FADE }));
    }
    const [piece, parent] = [this._taskButton?.node, this.#content?.windowContent];
    if (piece && parent) changes.push(new FallDownAnimation({ targetNode: piece, newParentNode: parent }));
    await Promise.all(changes.map((change) => change.run()));
  }

  async #collapse(): Promise<void> {
    const window = this.window?.node;
    if (this.isValid) this.node.active = false;
    await new DelayAnimation({ targetNode: window, duration: GAP_CLOSE_TIME }).run();
  }
}
