import { definePrefab, make, node } from '@quorvane/stage';
import { AccumulatorViewComponent } from '#scripts/merge-game/presentation/marks/accumulator';
import { picture } from '../../../kit/pictures';

/** Marks an item that has to be filled with taps before it gives anything. */
export default definePrefab(() =>
  node({
    name: 'accumulator',
    components: [picture('decorators/accumulator'), make(AccumulatorViewComponent)],
  }),
);
