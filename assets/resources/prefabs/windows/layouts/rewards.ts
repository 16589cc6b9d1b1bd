import { ListWindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, getAsset, Layout, make, node, Prefab } from '@quorvane/stage';
import { filling } from '#assets/kit/place';

/** A row of rewards in the middle of its place. */
export default definePrefab(() => {
  const row = node({
    name: 'rewards',
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 32 })],
  });
  const rewards = make(ListWindowLayoutComponent, { _listRoot: row });
  const reward = getAsset(Prefab, 'resources/prefabs/windows/layouts/reward');
  if (reward) rewards.initialize({ item: { prefab: reward } });
  return node({ name: 'rewards', components: [filling(), rewards], children: [row] });
});
