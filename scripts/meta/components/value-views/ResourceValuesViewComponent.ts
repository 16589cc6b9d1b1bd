import { Component, component, type Label, record } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';

/** The numbers are stored in prefabs. */
export enum ResourceLabelType {
  Raw = 1,
  Translator = 2,
}

@record
export class ResourceViewConfig {
  resourceId: number = resourcesEnum.money;
  labelType = ResourceLabelType.Raw;
  /** For plain texts. */
  label: Label | null = null;
  /** For texts with a placeholder for the amount. */
  translator: LocalisedLabel | null = null;

  constructor(fields: Partial<ResourceViewConfig> = {}) {
    Object.assign(this, fields);
  }
}

/** Several amounts, each in a label of its own. */
@component('ResourceValuesViewComponent')
export class ResourceValuesViewComponent extends Component {
  _config: ResourceViewConfig[] = [];

  /** Takes the amounts by resource. */
  setContent(values: Readonly<Record<number, number>>): void {
    for (const [resource, amount] of Object.entries(values)) {
      const view = this._config.find(({ resourceId }) => resourceId === Number(resource));
      if (view?.labelType === ResourceLabelType.Translator) view.translator?.setFormatData(amount);
      else if (view?.label) view.label.string = String(amount);
    }
  }
}
