// Not used yet.

import { component, record } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { NodeCaseComponent, positionIn, SwitchNodeComponent } from './SwitchNodeComponent';

const positionOf = (platform: string): number | undefined =>
  positionIn(Object.values(config.general.platforms), platform);

@record
export class PlatformNodeCaseComponent extends NodeCaseComponent {
  constructor(
    key: number = positionOf(config.general.platforms.Other) ?? 0,
    node: NodeCaseComponent['node'] = null,
  ) {
    super(key, node);
  }
}

/** Picks a node by where the game runs. */
@component('PlatformSwitchNodeComponent', { menu: 'Ruzid/SwitchNode/Platform' })
export class PlatformSwitchNodeComponent extends SwitchNodeComponent {
  override _cases: PlatformNodeCaseComponent[] = [];

  protected override _getCurrentCaseKey(): number | undefined | null {
    return config.currentPlatform ? positionOf(config.currentPlatform) : null;
  }
}
