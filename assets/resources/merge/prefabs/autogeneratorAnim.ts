import { definePrefab } from '@quorvane/stage';
import { animatedMark, onGold } from '#assets/kit/itemMarks';

/** A green glow around an item. Not used yet: items that work by themselves have `autogeneratorIcon`. */
export default definePrefab(() => onGold(animatedMark('autogeneratorAnim')));
