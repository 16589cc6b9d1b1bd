import { definePrefab, make, node } from '@quorvane/stage';
import { GoalCounterViewComponent } from '@quorvane/tesselix/view';
import { text } from '../../kit/texts';

/** A kind of toy, with the number found so far. */
export default definePrefab(() => {
  const icon = node({ name: 'icon', y: 26 });
  const counter = text('body', { name: 'counter', y: -54, label: { fontSize: 44, wrap: false } });
  return node({
    name: 'goal',
    width: 120,
    height: 170,
    components: [make(GoalCounterViewComponent, { icon, counter })],
    children: [icon, counter],
  });
});
