import { definePrefab } from '@quorvane/stage';
import { noticeContent } from '#assets/kit/windows/noticeContent';

export default definePrefab(() => noticeContent('windows/worried'));
