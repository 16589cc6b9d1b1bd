import { soldPackInfo } from '#assets/kit/panels/packInfo';

export default soldPackInfo;
