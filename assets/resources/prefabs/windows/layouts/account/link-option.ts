import { KeySpriteFrame } from '@quorvane/playrig';
import { definePrefab, make } from '@quorvane/stage';
import { extendedButton } from '#assets/kit/buttons';
import { frameOf } from '#assets/kit/pictures';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { LinkAccountOptionButtonComponent } from '#scripts/meta/windows/account/LinkAccountOptionButtonComponent';

/** The picture for each kind of account. */
const ICONS = { device: 'home', googlePlayGames: 'play', facebook: 'friends' };

export default definePrefab(() => {
  const button = extendedButton({ width: 500, height: 128, fontSize: 50, icon: 76, rise: 9 });
  const control = button.getComponent(ExtendedButtonControlComponent)!;
  control.initialize({ style: 'blue' });
  const icons = Object.entries(ICONS).map(([key, icon]) => new KeySpriteFrame(key, frameOf(`icons/${icon}`)));
  control._iconComponent?.initialize({ icons });
  return button.attach(
    make(LinkAccountOptionButtonComponent, { _label: localisedLabelOn(control._label?.node) }),
  );
});
