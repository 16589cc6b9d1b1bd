import type { Node } from '@quorvane/stage';
import type { Cell, Entity } from '@quorvane/tesselix/engine';

/** What tutorials do with the panels around the board. */

export interface OrderCard {
  readonly node: Node;
  /** One view for each item of the type that the order asks for. */
  getTaskParts(itemType: string): readonly { readonly node: Node }[];
}

export interface OrderList {
  /** The newest card of the type. */
  getTaskViewByType(type: string): OrderCard | null | undefined;
  /** The first card in sight that shows a hint. */
  getTopVisibleTaskView(): OrderCard | null | undefined;
  switchMask(isOn: boolean): void;
  updateScroll(immediately: boolean): void;
  /** Both are names of cards' nodes. */
  changeElementIndex(target: string, moveAbove: string): void;
}

export interface ItemPanel {
  getCurrentEntity(): Entity | null;
  getCurrentCell(): Cell | null;
  showEntityInfo(entity: Entity, cell: Cell): void;
}

export interface EventBar {
  /** Completes when the element is in sight. */
  scrollTo(key: string): Promise<unknown>;
  disableScroll(): void;
  enableScroll(): void;
  /** Puts the element first. */
  accentElement(key: string): void;
  resetElement(key: string): void;
}
