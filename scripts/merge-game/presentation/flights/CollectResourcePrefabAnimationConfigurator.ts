import type { Node } from '@quorvane/stage';
import { MultipleResourcesComponent } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';
import { LabelPrefabAnimationViewComponent } from '../toolkit/LabelPrefabAnimationViewComponent';
import type { PrefabAnimationContext, PrefabConfigurator } from './PrefabAnimationCreator';

/** Writes how much the player has got. Of several resources the first one has to do. */
export class CollectResourcePrefabAnimationConfigurator implements PrefabConfigurator {
  configure(node: Node, { entity }: Pick<PrefabAnimationContext, 'entity'>): void {
    const label = node.getComponent(LabelPrefabAnimationViewComponent);
    const pack = entity.getEnabledComponent(MultipleResourcesComponent.KEY);
    const [resource] = Object.values(pack?.resources ?? {});
    if (!label || !resource) return;
    if (!service('StylePreferences').collectResourceLabelEnabled) return;
    label.setLabelValue(`+${resource.amount}`);
    label.setColor(resource.type);
  }
}
