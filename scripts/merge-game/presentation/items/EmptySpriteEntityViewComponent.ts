import {
  BLACK,
  Component,
  component,
  Label,
  LabelOutline,
  make,
  node,
  type SpriteFrame,
  WHITE,
} from '@quorvane/stage';
import { EntityViewComponent, SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import { SpineEntityViewComponent } from './SpineEntityViewComponent';

const SHARE = 0.75;

/** An item without any look shows a stand-in with its name. */
@component('EmptySpriteEntityViewComponent', { menu: 'MergeGame/EmptySpriteEntityViewComponent' })
export class EmptySpriteEntityViewComponent extends Component {
  _spriteFrame: SpriteFrame | null = null;

  override onLoad(): void {
    const entity = this.getComponent(EntityViewComponent)?.entity;
    const sprite = this.getComponent(SpriteEntityViewComponent);
    const skeleton = this.getComponent(SpineEntityViewComponent);
    if (!entity || !sprite || !skeleton || sprite.getSpriteFrame() || skeleton.getSpine()) return;
    sprite.setSpriteFrame(this._spriteFrame);
    const { width, height } = this.node;
    const label = make(Label, {
      string: entity.type,
      fontSize: 30,
      bold: true,
      wrap: true,
      overflow: 'shrink',
      align: 'center',
      verticalAlign: 'center',
    });
    this.node.addChild(
      node({
        name: 'name',
        width: SHARE * width,
        height: SHARE * height,
        color: WHITE,
        components: [label, make(LabelOutline, { color: BLACK, width: 2 })],
      }),
    );
  }
}
