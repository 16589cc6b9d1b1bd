// Not used yet.

import { component, type Node, record } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { ResourceIconLayoutComponent, type ResourceIconLayoutOptions } from './ResourceIconLayoutComponent';

/** One of the looks of an icon. */
@record
export class UnionResourceIconLayoutData {
  activeNodes: Node[] = [];
  /** The label that names the resource in this look. */
  resourceNameLabel: LocalisedLabel | null = null;
  isDefault = false;

  constructor(fields: Partial<UnionResourceIconLayoutData> = {}) {
    Object.assign(this, fields);
  }
}

/** A reward with several looks. The option `variant` chooses one of them by its index. */
@component('UnionResourceIconLayoutComponent', { menu: 'Windows/Common/UnionResourceIconLayoutComponent' })
export class UnionResourceIconLayoutComponent extends ResourceIconLayoutComponent {
  _variantConfigurations: UnionResourceIconLayoutData[] = [];

  override initialize(options: ResourceIconLayoutOptions & { variant?: number } = {}): void {
    const looks = this._variantConfigurations;
    // 0 stands for the default look, not for the first one.
    const wanted = options.variant ? looks[options.variant] : undefined;
    const chosen = wanted ?? looks.find(({ isDefault }) => isDefault) ?? looks[0];
    for (const look of looks) for (const node of look.activeNodes) node.active = false;
    // Looks may have nodes in common.
    for (const node of chosen?.activeNodes ?? []) node.active = true;
    if (chosen?.resourceNameLabel && this._resourceIconComponent)
      this._resourceIconComponent.resourceNameLabel = chosen.resourceNameLabel;
    super.initialize(options);
  }
}
