import { Layout, make, type Node, node } from '@quorvane/stage';
import { AuthProviderButtonComponent } from '#scripts/meta/components/auth/AuthProviderButtonComponent';
import { AuthProvidersButtonsComponent } from '#scripts/meta/components/auth/AuthProvidersButtonsComponent';
import { spinnerOf } from '../spinner';
import { SIGN_INS, signInButton } from '../windows/signInButton';

/** The button of a sign-in service, with a spinner that turns while the service starts. */
function provider(service: (typeof SIGN_INS)[number]) {
  const spinner = spinnerOf(0.7, { x: 272 });
  const button = make(AuthProviderButtonComponent, {
    _providerType: `oauth-${service.toLowerCase()}`,
    _spinnerNode: spinner,
    // Only the panel as a whole is hidden at first.
    _hideOnLoad: false,
  });
  return { node: signInButton(service).addChild(spinner).attach(button), button };
}

export function signInPanel(place: object): Node {
  const providers = SIGN_INS.map(provider);
  const panel = make(AuthProvidersButtonsComponent, { _buttons: providers.map(({ button }) => button) });
  return node({
    name: 'auth-buttons-panel',
    ...place,
    active: false,
    components: [panel, make(Layout, { type: 'column', resize: 'container', spacingY: 18 })],
    children: providers.map((one) => one.node),
  });
}
