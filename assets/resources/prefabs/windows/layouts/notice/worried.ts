import { definePrefab } from '@quorvane/stage';
import { noticeContent } from '../../../../../kit/windows/noticeContent';

export default definePrefab(() => noticeContent('windows/worried'));
