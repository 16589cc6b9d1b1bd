import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator } from '@quorvane/tesselix/view';
import { LightningViewComponent } from '../LightningViewComponent';
import { letBodyPulse } from './letBodyPulse';

/** Marks what gives items. */
export class GeneratorRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity, entityNode: Node): void {
    const view = node.getComponent(LightningViewComponent);
    if (!view) return;
    letBodyPulse(view, entityNode);
    this._prepareIcon(view, entity);
  }

  protected _prepareIcon(_view: LightningViewComponent, _entity: Entity): void {}
}
