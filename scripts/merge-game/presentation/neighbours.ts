import type { Component, Node, Vec2 } from '@quorvane/stage';
import type { Cell, Entity, Task, TaskReward, UnlockResource } from '@quorvane/tesselix/engine';

/** What the board's animations ask of the panels around it. */

export interface ItemPanel extends Component {
  getCurrentEntity(): Entity | null;
  showEntityInfo(entity: Entity, cell: Cell): unknown;
  hideEntityInfo(): unknown;
  hideReduceTimerButton(): void;
  updateUnlockInfo(price: UnlockResource): unknown;
  /** Keeps the bubble with help open, or lets it close. */
  pinHelpBubble(isPinned: boolean): unknown;
}

export interface OrderList {
  /** Completes when the new cards have appeared. */
  createTasks(tasks: readonly Task[]): unknown;
  updateTasks(tasks: readonly Task[]): unknown;
  /** Completes when the card has left. */
  completeTask(task: Task): unknown;
  /** Takes all cards away at once. */
  clean(): void;
  getTaskView(task: Task): OrderCard | null | undefined;
}

export interface OrderCard {
  stopHintAction(): void;
  /** One for each item of the type that the order asks for. */
  getTaskParts(itemType: string): readonly { readonly node: Node }[];
  getRewardView(reward: TaskReward): OrderRewardView | null | undefined;
}

export interface OrderRewardView {
  getIcon(): Node | null | undefined;
  disableLayout(): void;
  /** Both complete when it has faded. */
  hideLabel(): unknown;
  hideBackground(): unknown;
}

export interface InventorySlot {
  getPreviewNode(uid: string): Node;
  /** Where the stored item is seen, in the space of the layer. */
  getPreviewPosition(layer: Node, uid: string): Vec2;
  updateItemPreviews(): unknown;
}

export interface StorageButton extends Component {
  updateState(): unknown;
}

/** Runs the game's actions by their keys. */
export interface Actions {
  run(key: string, options?: object): Promise<unknown>;
}

export interface Backdrop {
  show(): Promise<unknown>;
  /** Completes when it has faded. */
  hide(): Promise<unknown>;
  highlight(node: Node): void;
  unhighlight(node: Node): void;
}

export interface Analytics {
  analytics: { event(name: string, data?: object): unknown };
}
