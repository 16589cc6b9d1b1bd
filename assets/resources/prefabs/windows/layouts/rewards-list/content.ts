import { definePrefab, instantiateFrom, Layout, make, node, ScrollView } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { scrollArea } from '#assets/kit/windows/scrollArea';
import { RewardsListWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsListWindowLayoutComponent';

/** The place of the list. It reaches down to the lower edge of the paper. */
const AREA = { width: 1400, height: 740, y: -29 };
const LAST_HEIGHT = 250;

/** The rewards for every stage of an event, and the grand reward at the end. */
export default definePrefab(() => {
  // The grand reward lies side by side here: `top` shows all of it except the last part, `bottom` that one.
  const [top, bottom] = ['top', 'bottom'].map((name) => {
    const row = instantiateFrom('resources/prefabs/interface/rewards');
    row.name = name;
    return row;
  });
  const words = localText('body', {
    name: 'words',
    key: 'grandReward',
    y: 82,
    width: 1200,
    height: 64,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const all = node({
    name: 'all',
    y: -30,
    height: 170,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 28 })],
    children: [top!, bottom!],
  });
  const last = node({
    name: 'last',
    width: 1300,
    height: LAST_HEIGHT,
    components: [sheet('panels/pink')],
    children: [words.node, all],
  });
  const stages = node({
    name: 'stages',
    // At the top, because the list scrolls to a stage by its distance from there.
    anchorY: 1,
    width: 1300,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 14 })],
  });
  const rows = node({
    name: 'rows',
    width: AREA.width,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 14, paddingBottom: 24 })],
    children: [stages, last],
  });
  const list = scrollArea({ name: 'list', ...AREA }, rows);
  const layout = make(RewardsListWindowLayoutComponent, {
    _rewardsRoot: stages,
    _scrollView: list.getComponent(ScrollView),
    _lastRewardMainNode: last,
    _lastRewardTopNode: top,
    _lastRewardBottomNode: bottom,
  });
  return node({ name: 'content', components: [filling(), layout], children: [list] });
});
