import { color, definePrefab } from '@quorvane/stage';
import { bookWindow } from '#assets/kit/album/book';

export default definePrefab(() => bookWindow('book/cover-winter', color('#a9c8ff')));
