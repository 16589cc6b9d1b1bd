import { Component, component, type Node, NodeEvent } from '@quorvane/stage';
import type { LayoutFitter } from './LayoutFitter';

/** Scales its node so that the picture on it fits the parent, whatever the shape of the screen. */
@component('FitParent')
export class FitParent extends Component implements LayoutFitter {
  /** Leaves nothing of the parent uncovered; otherwise all of the picture shows. */
  _cover = true;
  /** Of the parent's length, to be filled. */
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

  /** The picture is measured whenever it is fitted. */
  updateOriginalParams(): void {}

  adjust(): void {
    const { parent } = this.node;
    const [picture] = this.node.children;
    if (!parent || !picture?.width || !picture.height) return;
    const choose = this._cover ? Math.max : Math.min;
    this.node.scale = this._share * choose(parent.width / picture.width, parent.height / picture.height);
  }
}
