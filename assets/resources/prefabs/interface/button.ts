import { definePrefab } from '@quorvane/stage';
import { gameButton } from '#assets/kit/windows/gameButton';

export default definePrefab(() => gameButton({ width: 340, height: 128, fontSize: 54, icon: 76, rise: 9 }));
