import { BitmapFont } from '@quorvane/stage';
import { fontFamily } from './fonts';

/** For the native game for Windows, and for labels with `onlyBMP`, which none has yet. */
export default new BitmapFont(fontFamily);
