import { barPictures } from './bars';
import { boardPictures } from './board';
import { buttonPictures } from './buttons';
import { decoratorPictures } from './decorators';
import type { Picture } from './draw';
import { iconPictures } from './icons';
import { orderPictures } from './orders';
import { sceneryPictures } from './scenery';
import { windowPictures } from './windows';

/** Panels, controls and signs, by their name under `ui/`. */
export const uiPictures = (): Record<string, Picture> => ({
  ...windowPictures(),
  ...buttonPictures(),
  ...iconPictures(),
  ...barPictures(),
  ...boardPictures(),
  ...decoratorPictures(),
  ...orderPictures(),
  ...sceneryPictures(),
});
