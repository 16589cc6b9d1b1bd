import {
  type Button,
  Component,
  component,
  ease,
  forever,
  instantiate,
  type Node,
  type Prefab,
  record,
  run,
  type Sprite,
  type SpriteFrame,
  scaleTo,
  sequence,
  stopAllActions,
} from '@quorvane/stage';
import type { Task, TaskReward } from '@quorvane/tesselix/engine';
import { animateCardAppear, animateCardDisappear } from '#scripts/common/animations/cardMotions';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { MergeOrderReward } from '../../orders/MergeOrder';
import { toggle } from '../toggle';
import { TaskPartViewComponent } from './TaskPartViewComponent';
import { TaskRewardViewComponent } from './TaskRewardViewComponent';

/** The prefab for one kind of reward. With `event`, it is only for what that event adds to an order. */
@record
export class KeyPrefab {
  /** Name of a resource. */
  key = '';
  prefab: Prefab | null = null;
  container: Node | null = null;
  event = '';

  constructor(fields: Partial<KeyPrefab> = {}) {
    Object.assign(this, fields);
  }
}

/** The decorations of a card during an event. */
@record
export class EventDecorations {
  event = '';
  eventNodes: Node[] = [];

  constructor(fields: Partial<EventDecorations> = {}) {
    Object.assign(this, fields);
  }
}

const { cashDashPoint } = config.general.resources;
const DEFAULT = 'default';
let cards = 0;

/** The events that an order belongs to. */
export const eventsOf = (order: Task): readonly string[] =>
  (order.payload as { events?: readonly string[] }).events ?? [];

/** An order's card: the customer, what they want and what they pay. */
@component('TaskViewComponent', { menu: 'MergeGame/TaskViewComponent' })
export class TaskViewComponent extends Component {
  /** The player wants to hand in the order. */
  static readonly EVENT_INPUT = 'input';
  // Also offered here for other kinds of cards. Nothing uses them yet.
  static readonly animateCardAppear = animateCardAppear;
  static readonly animateCardDisappear = animateCardDisappear;

  _partPrefab: Prefab | null = null;
  _rewardPrefabs: KeyPrefab[] = [];
  _eventDecorations: EventDecorations[] = [];
  _partHolder: Node | null = null;
  _button: Button | null = null;
  _characterSprite: Sprite | null = null;
  /** Pulses while the order can be handed in. */
  _taskNode: Node | null = null;
  /** The inner frame, animated when the card appears or disappears. */
  _wrapNode: Node | null = null;
  _normalStatusNodes: Node[] = [];
  _activeStatusNodes: Node[] = [];

  /**
   * The list of orders is sorted by this, too: the number of the sorting in which the order got its first
   * complete part, or lost its last one.
   */
  sortIdx = 0;
  /** The number at the end of the order's type. */
  idx = 0;
  /** Whether the card pulses. */
  _hintIsRunning = false;
  #happyFrame: SpriteFrame | null = null;
  readonly #id = String(cards++);
  readonly #rewardLooks = new Map<string, KeyPrefab[]>();
  readonly #parts = new Map<string, TaskPartViewComponent[]>();
  readonly #rewards = new Map<TaskReward, TaskRewardViewComponent>();

  /** Unique to each card. */
  get id(): string {
    return this.#id;
  }

  initialize(): void {
    for (const look of this._rewardPrefabs) {
      const group = look.event || DEFAULT;
      this.#rewardLooks.set(group, [...(this.#rewardLooks.get(group) ?? []), look]);
    }
  }

  createTask(order: Task, activeEvents: readonly string[]): void {
    for (const [itemType, amount] of Object.entries(order.parts)) {
      const parts = Array.from({ length: amount }, () => this.#createPart(itemType));
      this.#parts.set(itemType, parts);
    }
    for (const reward of paidRewards(order, activeEvents)) this.#createReward(reward);
    this.updateTask(order, activeEvents);
  }

  updateTask(order: Task, activeEvents: readonly string[]): void {
    for (const [itemType, parts] of this.#parts) {
      parts.forEach((part, index) => {
        part.setStatusActive(index < order.state[itemType]);
      });
    }
    const { isActive } = order;
    if (this._button) {
      this._button.interactable = isActive;
      const pointer = this._button.getComponent('cursorPointer');
      if (pointer) pointer.enabled = isActive;
    }
    const events = eventsOf(order).filter((event) => activeEvents.includes(event));
    for (const { event, eventNodes } of this._eventDecorations) {
      if (events.includes(event)) toggle(true, ...eventNodes);
    }
    toggle(!isActive, ...this._normalStatusNodes);
    toggle(isActive, ...this._activeStatusNodes);
    for (const reward of paidRewards(order, activeEvents)) this.getRewardView(reward)?.updateState(isActive);
    if (isActive) this.#startHint();
    else this.stopHintAction();
  }

  /** Marks the parts that are on sale in the shop. `offered` holds item ids. */
  updateSale(_order: Task, offered: readonly number[]): void {
    for (const [itemType, parts] of this.#parts) {
      const isOnSale = offered.includes(Number(config.merge.items[itemType]));
      for (const part of parts) part.setSaleStatus(isOnSale);
    }
  }

  stopHintAction(): void {
    if (!this._hintIsRunning || !this._taskNode) return;
    this._hintIsRunning = false;
    stopAllActions(this._taskNode);
    this._taskNode.scale = 1;
  }

  /** One view for each item of this type that the order asks for. */
  getTaskParts(itemType: string): readonly TaskPartViewComponent[] {
    return this.#parts.get(itemType) ?? [];
  }

  getRewardView(reward: TaskReward): TaskRewardViewComponent | null {
    return this.#rewards.get(reward) ?? null;
  }

  setCharacterIcon(frame: SpriteFrame, happy: SpriteFrame | null = null): void {
    if (this._characterSprite) this._characterSprite.spriteFrame = frame;
    this.#happyFrame = happy;
  }

  /** Makes the customer look happy while the ordered items arrive. */
  cheerUp(): void {
    if (this.#happyFrame) this.setCharacterIcon(this.#happyFrame);
  }

  /** Only the inner frame grows if `isWithinPlace`, as at the end of the list; otherwise the whole card. */
  animateAppear(isWithinPlace = false): Promise<void> {
    const frame = this._wrapNode ?? this.node;
    return animateCardAppear(isWithinPlace ? frame : this.node, frame);
  }

  animateDisappear(): Promise<void> {
    return animateCardDisappear(this.node, this._wrapNode ?? this.node);
  }

  handleButtonClick(): void {
    this.node.emit(TaskViewComponent.EVENT_INPUT);
  }

  #createPart(itemType: string): TaskPartViewComponent {
    const node = instantiate(this._partPrefab!);
    const part = node.getComponent(TaskPartViewComponent)!;
    part.setEntityType(itemType);
    part.setSpriteFrame(service('metaHelper').getMergeItemView(itemType));
    this._partHolder?.addChild(node);
    return part;
  }

  /** A reward without a prefab isn't shown, but is still paid. */
  #createReward(reward: MergeOrderReward): void {
    const look = this.#findLook(reward.event || DEFAULT, reward) ?? this.#findLook(DEFAULT, reward);
    if (!look?.prefab) return;
    const node = instantiate(look.prefab);
    const view = node.getComponent(TaskRewardViewComponent)!;
    view.setReward(reward);
    look.container?.addChild(node);
    this.#rewards.set(reward, view);
    // There are always as many of these points as coins, so the card shows only the coins.
    if (reward.resource === cashDashPoint) node.active = false;
  }

  #findLook(group: string, { resource }: MergeOrderReward): KeyPrefab | undefined {
    const name = config.general.resources[resource];
    return this.#rewardLooks.get(group)?.find(({ key }) => key === name);
  }

  #startHint(): void {
    if (this._hintIsRunning || !this._taskNode) return;
    this._hintIsRunning = true;
    const pulse = sequence(ease(scaleTo(0.8, 1.03), 'sineInOut'), ease(scaleTo(0.8, 1), 'sineInOut'));
    void run(this._taskNode, forever(pulse));
  }
}

/** Some rewards are paid only while their event runs. */
const paidRewards = (order: Task, activeEvents: readonly string[]): MergeOrderReward[] =>
  (order.reward as readonly MergeOrderReward[]).filter(({ event }) => !event || activeEvents.includes(event));
