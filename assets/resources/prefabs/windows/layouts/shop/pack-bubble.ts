import { packInfo } from '../../../../../kit/panels/packInfo';

export default packInfo;
