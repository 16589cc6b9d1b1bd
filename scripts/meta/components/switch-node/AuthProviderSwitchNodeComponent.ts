// Not used yet.

import { component, record } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { NodeCaseComponent, positionIn, SwitchNodeComponent } from './SwitchNodeComponent';

/** Prefabs store positions in this list as the keys of the cases. */
const PROVIDERS = ['local', 'oauth-google', 'oauth-apple', 'oauth-microsoft', 'oauth-facebook'];

@record
export class AuthProviderNodeCaseComponent extends NodeCaseComponent {
  constructor(key = 0, node: NodeCaseComponent['node'] = null) {
    super(key, node);
  }
}

/** Picks a node by how the player has signed in. */
@component('AuthProviderSwitchNodeComponent', { menu: 'Ruzid/SwitchNode/AuthProvider' })
export class AuthProviderSwitchNodeComponent extends SwitchNodeComponent {
  override _cases: AuthProviderNodeCaseComponent[] = [];

  protected override _getCurrentCaseKey(): number | undefined | null {
    const type = service('sdks').social.getCurrentAuthProviderType();
    return type ? positionIn(PROVIDERS, type) : null;
  }
}
