import { definePrefab } from '@quorvane/stage';
import { bookWindow } from '#assets/kit/album/book';

export default definePrefab(() => bookWindow('book/cover'));
