import { definePrefab } from '@quorvane/stage';
import { gameButton } from '#assets/kit/windows/gameButton';

/** The main button of an event's window. */
export default definePrefab(() =>
  gameButton({ pictures: 'large', width: 554, height: 160, fontSize: 72, icon: 100, rise: 12 }),
);
