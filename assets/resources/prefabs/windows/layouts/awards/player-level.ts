import { definePrefab, Layout, make, node, ProgressBar } from '@quorvane/stage';
import { bar } from '#assets/kit/bars';
import { localText } from '#assets/kit/localText';
import { picture, sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import type { TextKey } from '#assets/locales/TextKey';
import { PlayerLevelWindowLayoutComponent } from '#scripts/meta/windows/awards/PlayerLevelWindowLayoutComponent';

const words = (key: TextKey, y: number) =>
  localText('body', {
    name: 'words',
    key,
    y,
    width: 1100,
    height: 90,
    label: { fontSize: 46, overflow: 'shrink' },
  });

/** The level on its medal, the progress to the next one, and the reward for that. */
export default definePrefab(() => {
  const number = localText('amount', { name: 'level', y: 4, label: { fontSize: 110, wrap: false } });
  const medal = node({
    name: 'medal',
    y: 210,
    width: 230,
    height: 230,
    components: [picture('counters/level')],
    children: [number.node],
  });
  const progress = bar('progress', 'blue', 760);
  progress.y = 56;
  const points = localText('amount', { name: 'points', y: 56, label: { fontSize: 42, wrap: false } });
  const rewards = node({
    name: 'rewards',
    y: -178,
    scale: 1.2,
    height: 180,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 60 })],
  });
  const paper = node({
    name: 'paper',
    y: -178,
    width: 1060,
    height: 240,
    components: [sheet('panels/parchment')],
  });
  const next = node({ name: 'next', children: [words('nextLevelRewards', -16).node, paper, rewards] });
  const finished = node({
    name: 'finished',
    active: false,
    children: [words('lastLevelReached', -120).node],
  });
  const layout = make(PlayerLevelWindowLayoutComponent, {
    _progressBar: progress.getComponent(ProgressBar),
    _levelLabel: number.label,
    _progressLabel: points.label,
    _defaultNode: next,
    _finishedNode: finished,
    _content: rewards,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [medal, progress, points.node, next, finished],
  });
});
