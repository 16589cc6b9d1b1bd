import { definePrefab, instantiate, make } from '@quorvane/stage';
import { ITEM_FIELD } from '#assets/kit/boardParts';
import { LidComponent } from '#scripts/merge-game/panels/grid/LidComponent';
import item from './entity';

/** Lies flat on a closed cell, and fills it. */
export default definePrefab(() => {
  const lid = instantiate(item);
  lid.child('shadow')?.destroy();
  lid.child('sprite')?.setSize(ITEM_FIELD, ITEM_FIELD);
  return lid.attach(make(LidComponent));
});
