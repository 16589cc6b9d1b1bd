import { definePrefab } from '@quorvane/stage';
import { bookWindow } from '../kit/album/book';

export default definePrefab(() => bookWindow('book/cover'));
