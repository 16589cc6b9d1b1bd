import { definePrefab } from '@quorvane/stage';
import { animatedMark, onGold } from '#assets/kit/itemMarks';

/** A glow around boosters, and around items that give something for a tap and cost no energy. */
export default definePrefab(() => onGold(animatedMark('generatorAnim')));
