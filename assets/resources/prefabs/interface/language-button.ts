import { KeySpriteFrame } from '@quorvane/playrig';
import { definePrefab, Font, getAsset } from '@quorvane/stage';
import { extendedButton } from '#assets/kit/buttons';
import { frameOf } from '#assets/kit/pictures';
import { languages } from '#scripts/configs/general/languages';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';

/** A button that chooses a language, with its flag. It is wide enough for the longest name. */
export default definePrefab(() => {
  const button = extendedButton({ width: 420, height: 128, fontSize: 50, icon: 84, rise: 9 });
  // Loads the letters of the Japanese name, which some devices lack.
  getAsset(Font, 'fonts/japanese-name');
  const flags = languages.availableLanguagesLocales.map(
    (locale) => new KeySpriteFrame(locale, frameOf(`flags/${locale}`)),
  );
  button.getComponent(ExtendedButtonControlComponent)?._iconComponent?.initialize({ icons: flags });
  return button;
});
