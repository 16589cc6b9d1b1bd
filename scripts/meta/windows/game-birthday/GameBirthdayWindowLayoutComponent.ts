import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, reportError, type Skeleton } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { ResourceIconLayoutComponent } from '../rewards/ResourceIconLayoutComponent';
import { GameBirthdayControlComponent } from './GameBirthdayControlComponent';
import type { GameBirthdayPart1Component } from './GameBirthdayPart1Component';
import type { GameBirthdayPart2Component, GameBirthdayRewardEntry } from './GameBirthdayPart2Component';
import type { GameBirthdayPartComponent } from './GameBirthdayPartComponent';
import { untilPlayed } from './untilPlayed';

export interface GameBirthdayLayoutOptions extends LayoutOptions {
  letterContent?: TextKey;
  rewardSpacing?: number;
  /** The layout of a reward's place in the row. */
  rewardTarget?: LayoutOptions;
  /** The layout that shows one reward. */
  item?: LayoutOptions;
}

export interface GameBirthdayContent {
  rewards: readonly ShownReward[];
}

/** Seconds in which a character's animation blends into the next. */
const BLEND_TIME = 0.2;

/** The game's birthday: a tap opens a letter, the next one a present, and the last one takes the gifts. */
@component('GameBirthdayWindowLayoutComponent', {
  menu: 'Windows/GameBirthday/GameBirthdayWindowLayoutComponent',
})
export class GameBirthdayWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_RECEIVE_CLICK = Symbol('GameBirthdayWindowLayoutComponent.EVENT_RECEIVE_CLICK');

  /** The letter as a whole, which appears and goes. `_part1Component` is what happens in it. */
  _contentPart1: GameBirthdayPartComponent | null = null;
  /** The present as a whole; `_part2Component` is what happens in it. */
  _contentPart2: GameBirthdayPartComponent | null = null;
  _controlComponent: GameBirthdayControlComponent | null = null;
  _part1Component: GameBirthdayPart1Component | null = null;
  _part2Component: GameBirthdayPart2Component | null = null;
  _doraviSpine: Skeleton | null = null;
  _robinSpine: Skeleton | null = null;
  _fireworksSpine: Skeleton | null = null;

  override initialize(options: GameBirthdayLayoutOptions = {}): void {
    super.initialize(options);
    const { letterContent, rewardSpacing = 0 } = options;
    if (letterContent) this._part1Component?.setFormatData(letterContent);
    this._controlComponent?.setInteractive(false);
    this._part2Component?.setLayoutSpacing(rewardSpacing);
  }

  override setContent({ rewards }: GameBirthdayContent): void {
    const { rewardTarget, item } = this._options as GameBirthdayLayoutOptions;
    const present = this._contentPart2?.node;
    if (present && rewardTarget && item) {
      for (const reward of rewards) {
        const target = this._instantiateLayout(present, rewardTarget);
        const icon = this._instantiateLayout<ResourceIconLayoutComponent>(present, item, { reward });
        this._part2Component?.addReward(icon, target.node);
      }
    }
    for (const character of this.#characters) character.setAnimation(0, 'idle', true);
    if (this._fireworksSpine) this._fireworksSpine.node.active = false;
  }

  getRewardNodes(): readonly GameBirthdayRewardEntry[] {
    return this._part2Component?.rewards ?? [];
  }

  /** Starts the scene, which goes on with the player's taps. */
  processLogic(): void {
    this.#play().catch(reportError);
  }

  /** Stops when the window is closed, which may happen at any moment. */
  async #play(): Promise<void> {
    const { _contentPart1: letter, _contentPart2: present } = this;
    const steps = [
      () => letter?.animateShow(),
      () => this._part1Component?.setStateShow(),
      () => this.#awaitTap(),
      () => Promise.all([this._runLocalAnimation(), this._part1Component?.setStateOpen()]),
      () => this.#awaitTap(),
      () => Promise.all([letter?.animateHide(), present?.animateShow()]),
      () => Promise.all([this._runLocalAnimation(), this._part2Component?.runRewardAnimation()]),
      () => this.#awaitTap(),
    ];
    for (const step of steps) {
      await step();
      if (!this.isValid) return;
    }
    this.tellWindow(GameBirthdayWindowLayoutComponent.EVENT_RECEIVE_CLICK);
    this._part2Component?.hideRewardsContainer();
  }

  /** Both characters play "approve" while fireworks go off. */
  protected async _runLocalAnimation(): Promise<void> {
    const approve = async (character: Skeleton): Promise<void> => {
      character.setMix('idle', 'approve', BLEND_TIME);
      character.setMix('approve', 'idle', BLEND_TIME);
      await untilPlayed(character, 'approve', 'idle');
    };
    await Promise.all([...this.#characters.map(approve), this.#lightFireworks()]);
  }

  async #lightFireworks(): Promise<void> {
    const fireworks = this._fireworksSpine;
    if (!fireworks) return;
    fireworks.node.active = true;
    await untilPlayed(fireworks, 'animation');
    if (fireworks.isValid) fireworks.node.active = false;
  }

  get #characters(): readonly Skeleton[] {
    return [this._doraviSpine, this._robinSpine].filter((character) => character !== null);
  }

  async #awaitTap(): Promise<void> {
    const control = this._controlComponent;
    if (!control) return;
    control.setInteractive(true);
    let unsubscribe = (): void => {};
    await new Promise<void>((resolve) => {
      unsubscribe = control.node.whenDestroyed(() => resolve());
      control.node.once(GameBirthdayControlComponent.EVENT_CLICK, () => resolve());
    });
    unsubscribe();
    if (control.isValid) control.setInteractive(false);
  }
}
