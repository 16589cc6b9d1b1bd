import type { Container } from 'pixi.js';
import type { Part } from '../batch/Part';

/** Draws one component of a node. */
export interface Picture {
  /** In drawing order. Another list means that the batch has to be rebuilt. */
  readonly parts: readonly Part[];
  /** What PixiJS draws by itself, over the parts and below the node's children. */
  readonly drawing?: Container;
  /** Updates the picture from the component's current state and its node's size and colour. */
  update(): void;
  destroy(): void;
}

export const NO_PARTS: readonly Part[] = [];
