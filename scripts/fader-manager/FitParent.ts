import { Component, component, type Node, NodeEvent } from '@quorvane/stage';
import type { LayoutFitter } from './LayoutFitter';

/** Scales its node so that the picture on it fits the parent, whatever the shape of the screen. */
@component('FitParent')
export class FitParent extends Component implements LayoutFitter {
  /** If true, the picture covers the whole parent; otherwise all of the picture is visible. */
  _cover = true;
  /** The share of the parent's size to fill. */
  _share = 1;
  #parent: Node | null = null;

  override onEnable(): void {
    this.#parent = this.node.parent;
    this.#parent?.on(NodeEvent.SIZE_CHANGED, this.adjust, this);
    this.adjust();
  }

  override onDisable(): void {
    this.#parent?.off(NodeEvent.SIZE_CHANGED, this.adjust, this);
  }

  /** Does nothing, as the picture is measured whenever it is fitted. */
  updateOriginalParams(): void {}

  adjust(): void {
    const { parent } = this.node;
    const [picture] = this.node.children;
    if (!parent || !picture?.width || !picture.height) return;
    const choose = this._cover ? Math.max : Math.min;
    this.node.scale = this._share * choose(parent.width / picture.width, parent.height / picture.height);
  }
}
