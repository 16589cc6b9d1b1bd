import { definePrefab, make, node } from '@quorvane/stage';
import { GoalCounterViewComponent } from '@quorvane/tesselix/view';
import { text } from '#assets/kit/texts';

/** A kind of toy, and how many of them are found, such as "1/2". */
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
