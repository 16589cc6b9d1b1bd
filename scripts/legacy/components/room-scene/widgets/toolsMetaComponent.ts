import { Component, component, Sprite } from '@quorvane/stage';

/**
 * A tool for making prefabs. Setting `scale` makes the node as large as its whole picture, with the empty
 * margin, times that factor. Not used yet.
 */
@component('toolsMetaComponent', { menu: 'Ruzid/Common/ToolsComponent' })
export class toolsMetaComponent extends Component {
  scaleWidth = 0;
  scaleHeight = 0;
  /** The value of `scale`. A `#scale` would not be copied with the node. */
  $scale = 1;

  get scale(): number {
    return this.$scale || 1;
  }
  set scale(scale: number) {
    this.$scale = scale;
    const frame = this.node?.getComponent(Sprite)?.spriteFrame;
    if (!frame) return;
    this.scaleWidth = Math.round(frame.originalSize.width * this.scale);
    this.scaleHeight = Math.round(frame.originalSize.height * this.scale);
    this.node.setSize(this.scaleWidth, this.scaleHeight);
  }
}
