import { definePrefab } from '@quorvane/stage';
import { gameButton } from '#assets/kit/windows/gameButton';

/** The button that leads to the offer to start a full album over. */
export default definePrefab(() => gameButton({ width: 372, height: 128, fontSize: 46, icon: 70, rise: 9 }));
