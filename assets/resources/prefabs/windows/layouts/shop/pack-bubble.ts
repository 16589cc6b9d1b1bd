import { packInfo } from '#assets/kit/panels/packInfo';

export default packInfo;
