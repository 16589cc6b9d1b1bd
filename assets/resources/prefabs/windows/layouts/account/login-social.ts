import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { filling } from '#assets/kit/place';
import { SIGN_INS, signInButton } from '#assets/kit/windows/signInButton';
import { LoginSocialLayoutComponent } from '#scripts/meta/windows/account/LoginSocialLayoutComponent';

export default definePrefab(() => {
  const buttons = SIGN_INS.map(signInButton);
  const [google, apple, microsoft, facebook] = buttons;
  const column = node({
    name: 'services',
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 18 })],
    children: buttons,
  });
  const layout = make(LoginSocialLayoutComponent, {
    _googleBtn: google,
    _appleBtn: apple,
    _microsoftBtn: microsoft,
    _facebookBtn: facebook,
  });
  return node({ name: 'content', components: [filling(), layout], children: [column] });
});
