// Not used yet.

import {
  Component,
  component,
  director,
  globalEvents,
  type Node,
  NodeEvent,
  type Size,
  view,
} from '@quorvane/stage';
import { SceneEvents } from '#scripts/common/SceneEvents';
import type { LayoutFitter } from '#scripts/fader-manager/LayoutFitter';
import { type Fit, fitScale, type OriginalSize } from './fitScale';

/** What a node is fitted to. */
export const AdjustBy = { Parent: 0, Canvas: 1, Target: 2, VisibleSize: 3 } as const;

const signOf = (scale: number): number => (scale < 0 ? -1 : 1);

/** Scales, stretches or hides its node to suit the shape of the screen or of another node. */
@component('autoAdjust')
export class autoAdjust extends Component implements LayoutFitter, Fit {
  adjustBy: number = AdjustBy.Parent;
  byTarget: Node | null = null;
  /** These two give the node the reference's width and height, whatever its scale. */
  width = false;
  height = false;

  scaleByFitSize = false;
  scaleByWidth = false;
  scaleByHeight = false;
  scaleByMaxSize = false;
  scaleByMinSize = false;
  scaleByDevicePixelRatio = false;
  scaleIfWidthMoreHeight = false;
  scaleIfHeightMoreWidth = false;
  scaleIfWidthMoreTargetWidth = false;
  scaleIfHeightMoreTargetHeight = false;
  steadyScale = false;
  /** Enlarges the result by this percentage, or reduces it if negative. */
  scaleModificatorPercent = 0;

  /** These hide the node by the reference's shape. It stays hidden until something else shows it. */
  hideIfWidthEqualHeight = false;
  hideIfWidthMoreHeight = false;
  hideIfHeightMoreWidth = false;
  /** Tolerance of these three comparisons. */
  admissionSizePercent = 0;

  #canvas: Node | null = null;
  #reference: Node | null = null;
  #origin: OriginalSize = { width: 0, height: 0, scaleX: 1, scaleY: 1, signX: 1, signY: 1 };

  override onLoad(): void {
    this.watchCanvas();
    this.#reference = this.chooseReference();
    this.updateOriginalParams();
    const changes = [NodeEvent.SIZE_CHANGED, NodeEvent.ANCHOR_CHANGED, NodeEvent.SCALE_CHANGED];
    for (const change of changes) this.#reference?.on(change, this.adjust, this);
    globalEvents.on(SceneEvents.RESIZED, this.adjust, this);
  }

  override onEnable(): void {
    if (!this.#canvas?.isValid) this.watchCanvas();
    this.adjust();
  }

  updateOriginalParams(keepScales = false): void {
    const { width, height, scaleX, scaleY } = this.node;
    const scales = { scaleX, scaleY, signX: signOf(scaleX), signY: signOf(scaleY) };
    this.#origin = { ...this.#origin, width, height, ...(keepScales ? {} : scales) };
  }

  adjust(): void {
    const { node } = this;
    const size = this.referenceSize();
    if (!size) return;
    if (this.isUnwanted(size)) {
      node.active = false;
      return;
    }
    if (!node.activeInHierarchy) return;
    const referenceScale = this.adjustBy === AdjustBy.VisibleSize ? null : (this.#reference?.scaleX ?? null);
    const { x, y } = fitScale(this, {
      size,
      origin: this.#origin,
      referenceScale,
      pixelRatio: view.pixelRatio,
    });
    const change = 1 + this.scaleModificatorPercent / 100;
    node.setScale(x * change, y * change);
    // Assumes that the node's two scales are equal.
    if (this.width) node.width = size.width / node.scaleX;
    if (this.height) node.height = size.height / node.scaleX;
  }

  private chooseReference(): Node | null {
    if (this.adjustBy === AdjustBy.Parent) return this.node.parent;
    if (this.adjustBy === AdjustBy.Canvas) return this.#canvas;
    return this.adjustBy === AdjustBy.Target ? this.byTarget : null;
  }

  private referenceSize(): Size | null {
    if (this.adjustBy === AdjustBy.VisibleSize) return view.visibleSize;
    return (this.adjustBy === AdjustBy.Canvas ? this.#canvas : this.#reference)?.size ?? null;
  }

  /** Runs again for a node that has outlived its scene, to follow the next one's canvas. */
  private watchCanvas(): void {
    this.#canvas = director.scene?.child('Canvas') ?? null;
    this.#canvas?.on(NodeEvent.SIZE_CHANGED, this.adjust, this);
  }

  private isUnwanted({ width, height }: Size): boolean {
    const tolerance = this.admissionSizePercent / 100;
    const ratio = height > 0 ? width / height : 0;
    return (
      (this.hideIfHeightMoreWidth && height - height * tolerance > width) ||
      (this.hideIfWidthMoreHeight && width - width * tolerance > height) ||
      (this.hideIfWidthEqualHeight && Math.abs(ratio - 1) <= tolerance)
    );
  }
}
