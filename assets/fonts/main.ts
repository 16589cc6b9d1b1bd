import { Font } from '@quorvane/stage';
import { fontFamily } from './fonts';

export default new Font(fontFamily);
