import { barPictures } from './bars';
import { birthdayPictures } from './birthday';
import { boardPictures } from './board';
import { buttonPictures } from './buttons';
import { catPictures } from './cat';
import { decoratorPictures } from './decorators';
import type { Picture } from './draw';
import { flagPictures } from './flags';
import { gemPictures } from './gems';
import { iconPictures } from './icons';
import { medalPictures } from './medals';
import { orderPictures } from './orders';
import { passPictures } from './passes';
import { poolPictures } from './pool';
import { sceneryPictures } from './scenery';
import { shopPictures } from './shop';
import { windowPictures } from './windows';

/** Panels, controls and signs, by their name under `ui/`. */
export const uiPictures = (): Record<string, Picture> => ({
  ...flagPictures(),
  ...gemPictures(),
  ...windowPictures(),
  ...buttonPictures(),
  ...catPictures(),
  ...iconPictures(),
  ...medalPictures(),
  ...barPictures(),
  ...birthdayPictures(),
  ...boardPictures(),
  ...decoratorPictures(),
  ...orderPictures(),
  ...passPictures(),
  ...poolPictures(),
  ...sceneryPictures(),
  ...shopPictures(),
});
