import { definePrefab } from '@quorvane/stage';
import { gameButton } from '#assets/kit/windows/gameButton';

export default definePrefab(() =>
  gameButton({ pictures: 'large', width: 460, height: 168, fontSize: 72, icon: 100, rise: 12 }),
);
