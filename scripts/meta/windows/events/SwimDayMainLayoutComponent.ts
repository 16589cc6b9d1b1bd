import { WindowComponent } from '@quorvane/playrig';
import { component, type Node, type ProgressBar, record, type Skeleton, tween } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { textKeys } from '#scripts/configs/textKeys';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { setShown } from '../../components/helpers/setShown';
import type { EventGame } from '../../modules/events/EventGame';
import { DefaultEventLayoutComponent } from './DefaultEventLayoutComponent';

/** A part of the scene that belongs to some levels. */
@record
export class windowEnvNode {
  showFromLevel = 0;
  /** Hidden from this level on. */
  showTillLevel = 0;
  node: Node | null = null;
  /** Whether it fades in when `showFromLevel` is reached. */
  animateShow = false;
  /** Whether it fades out when `showTillLevel` is reached. */
  animateHide = false;

  constructor(fields: Partial<windowEnvNode> = {}) {
    Object.assign(this, fields);
  }
}

export interface SwimDayOptions {
  /** Opened again because a level was reached. */
  isLevelUp?: boolean;
}

/** Seconds. */
const FADE = 1.5;
/** The share of the bar that one level takes. */
const SEGMENT = 0.1;
/** Indexes in `doraviExpressions`. */
const LOST = 1;
const WON = 2;
/** How an item bobs: the distances above its resting place, and the seconds to get there. */
const WAVES = [
  [-4, 0.7],
  [9, 0.8],
  [-7, 0.9],
  [2, 1],
] as const;

/** Shows the pool party, which changes with the player's level in the event. */
@component('SwimDayMainLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/SwimDayMainLayoutComponent',
})
export class SwimDayMainLayoutComponent extends DefaultEventLayoutComponent {
  /** The host's speech bubble. */
  _bubble: Node | null = null;
  /** Shows the progress through all levels. */
  progressBarLevel: ProgressBar | null = null;
  /** Where each level begins on the bar, in percent, from level 1 on. */
  percentSeparator: string[] = [];
  /** Gifts along the bar, by the level that ends with them. Each has the children "done" and "giftIcon". */
  rewardStages: (Node | null)[] = [];
  /** The host's faces: during the event, after a loss and after a victory. */
  doraviExpressions: Node[] = [];
  floatingItems: (Node | null)[] = [];
  _playButton: Node | null = null;
  _infoButton: Node | null = null;
  /** Its parent is the frame around it. */
  _timer: LocalisedLabel | null = null;
  _levelLabel: LocalisedLabel | null = null;
  /** How many points are missing for the next gift. */
  _missing: LocalisedLabel | null = null;
  /** Its parent is the frame around it, which is only shown when the event has ended. */
  _headerLabel: LocalisedLabel | null = null;
  /** The same words in another layer. */
  _headerBgLabel: LocalisedLabel | null = null;
  _appearAnim: Skeleton | null = null;
  windowEnvNodes: windowEnvNode[] = [];
  /** Seconds. */
  updateInterval = 1;
  protected eventGame: EventGame | null = null;
  protected eventLevel = 1;
  protected isLevelUp = false;
  protected bubbleLabel: LocalisedLabel | null = null;

  animateFloat(node: Node, index: number): void {
    const { y } = node;
    const waves = tween(node).delay(0.1 * index);
    for (const [offset, seconds] of WAVES) waves.to(seconds, { y: y + offset });
    waves.forever().start();
  }

  /** Lets the speech bubble grow, with what the host says about the state of the event. */
  fadeBubble(): void {
    const text = this.#words();
    if (text) this.bubbleLabel?.setString(...text);
    const bubble = this._bubble;
    if (!bubble) return;
    bubble.scale = 0;
    tween(bubble).delay(0.4).to(0.4, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }).start();
  }

  updateDecorations(): void {
    for (const decoration of this.windowEnvNodes) this.#updateDecoration(decoration);
  }

  updateState(): void {
    const left = (this.eventGame?.isActive && this.eventGame.timeLeftForEnd) || 0;
    const frame = this._timer?.node.parent;
    if (frame) frame.active = left > 0;
    if (left > 0) showRaw(this._timer, service('timerHelper').format(Math.round(left / 1000)));
    else this.unschedule(this.updateState);
  }

  override setContent(eventGame: EventGame, options: SwimDayOptions = {}): void {
    const { isActive, isEnded, isCompleted, config } = eventGame;
    this.eventGame = eventGame;
    this.isLevelUp = options.isLevelUp ?? false;
    this.eventLevel = service('userStorage').getResource(config.levelResourceType ?? 0) || 1;
    this.bubbleLabel = this._bubble?.getComponentInChildren<LocalisedLabel>('languageTranslator') ?? null;
    for (const [stage, node] of this.rewardStages.entries()) {
      setShown(this.eventLevel > stage, node?.child('done'));
      setShown(this.eventLevel <= stage, node?.child('giftIcon'));
    }
    this.fadeBubble();
    this.updateDecorations();
    if (isEnded) this.#showEnd(isCompleted ?? false);
    for (const [index, node] of this.floatingItems.entries()) if (node) this.animateFloat(node, index);
    const isInRoom = service('metaHelper').getLocation() === SceneName.Main;
    // This button leads to the board, where players above level 1 have been already.
    setShown(Boolean(isActive && this.eventLevel < 2 && isInRoom), this._playButton);
    setShown(Boolean(!this.isLevelUp && isActive && !isEnded), this._infoButton);
    showRaw(this._levelLabel, this.eventLevel);
    this.#showProgress(eventGame);
    this.updateState();
    this.schedule(this.updateState, this.updateInterval);
  }

  closeWindow(): void {
    this.tellWindow(WindowComponent.EVENT_CLOSE);
  }

  #words(): [key: TextKey, values?: readonly unknown[]] | null {
    const { isActive, isEnded, isCompleted, config } = this.eventGame ?? {};
    if (isEnded) return [isCompleted ? 'swimDayWindowVictory' : 'swimDayWindowLoss'];
    if (isActive) return [textKeys.swimDayStage(this.eventLevel)];
    const level = config?.requiredUserLevel;
    return level ? ['eventWindowLevelLockedText', [level]] : null;
  }

  #updateDecoration({ node, showFromLevel, showTillLevel, animateShow, animateHide }: windowEnvNode): void {
    const { eventLevel, isLevelUp } = this;
    if (!node) return;
    if (eventLevel >= showFromLevel && eventLevel < showTillLevel) {
      node.active = true;
      if (!animateShow || !isLevelUp || eventLevel !== showFromLevel) return;
      node.opacity = 0;
      this.#showSparks(node);
      tween(node).to(FADE, { opacity: 255 }).start();
    } else if (animateHide && isLevelUp && eventLevel === showTillLevel) {
      const hide = (): void => setShown(false, node);
      tween(node).to(FADE, { opacity: 0 }).call(hide).start();
    } else node.active = false;
  }

  /** Shows sparks where something new appears. */
  #showSparks(node: Node): void {
    const sparks = this._appearAnim;
    if (!sparks || !node.parent) return;
    sparks.node.active = true;
    sparks.node.position = this.node.toLocal(node.parent.toWorld(node.position));
    sparks.setAnimation(0, 'play', false);
  }

  #showEnd(isCompleted: boolean): void {
    for (const label of [this._headerLabel, this._headerBgLabel]) label?.setString('eventEnded');
    setShown(true, this._headerLabel?.node.parent);
    const face = isCompleted ? WON : LOST;
    for (const [index, expression] of this.doraviExpressions.entries()) expression.active = index === face;
  }

  #showProgress(eventGame: EventGame): void {
    const bar = this.progressBarLevel;
    if (!bar) return;
    const needed = eventGame.getParam<number>('pointsNeededForNextLevel') || 0;
    const points = service('userStorage').getResource(eventGame.config.pointsResourceType ?? 0);
    const gained = points - (eventGame.getParam<number>('pointsBeforeNewLevel') || 0);
    bar.node.active = Boolean(eventGame.isActive && needed);
    // After the end, a player who collects the last gifts can't earn another one.
    const isMissing = bar.node.active && gained < needed && eventGame.timeLeftForEnd !== 0;
    setShown(isMissing, this._missing?.node);
    if (isMissing) this._missing?.setString('swimDayPointsMissing', [needed - gained]);
    const share = needed ? Math.min(gained, needed) / needed : 1;
    bar.progress = Number(this.percentSeparator[this.eventLevel - 1] ?? 100) / 100 + SEGMENT * share;
  }
}
