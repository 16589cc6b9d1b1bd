import { type Node, record } from '@quorvane/stage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ResourceIconMode } from './ResourceIconMode';

/** How one resource looks in an icon. */
@record
export class ResourceIconNode {
  resource: number = resourcesEnum.money;
  node: Node | null = null;
  /** Whether `mode` replaces the icon's own. */
  overrideMode = false;
  dontShowAmount = false;
  mode = ResourceIconMode.Amount;
  amountDivider = 1;
  /** Contains {0} for the number; if empty, the icon's own format is used. */
  amountFormat = '';

  constructor(fields: Partial<ResourceIconNode> = {}) {
    Object.assign(this, fields);
  }
}
