import { BitmapFont } from '@quorvane/stage';
import { fontFamily } from './fonts';

/** For counters and other texts that change all the time. */
export default new BitmapFont(fontFamily);
