import { definePrefab } from '@quorvane/stage';
import { gameButton } from '#assets/kit/windows/gameButton';

export default definePrefab(() =>
  gameButton({ pictures: 'small', width: 340, height: 88, fontSize: 38, icon: 52, rise: 7 }),
);
