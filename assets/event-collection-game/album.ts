import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { paper } from '#assets/kit/album/book';
import { places } from '#assets/kit/album/holders';
import { albumPicture, onPaper } from '#assets/kit/album/parts';
import { sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { HMWindowLayoutComponent } from '#scripts/window-manager/HMWindowLayoutComponent';

/** The middle of the left page. */
const LEFT = -654;
/** A row of five pages. */
const COVERS = { width: 1296, spacing: 14 };

/** All pages at a glance, with the prize for the whole album beside them. */
export default definePrefab(() => {
  const at = (name: string, y: number, x = LEFT) => node({ name, x, y });
  const fold = node({
    name: 'fold',
    x: -448,
    y: -20,
    width: 90,
    height: 920,
    components: [albumPicture('book/fold', { type: 'sliced' })],
  });
  const collections = node({
    name: 'collections',
    x: 214,
    y: -62,
    width: COVERS.width,
    components: [make(Layout, { type: 'grid', resize: 'container', spacingX: COVERS.spacing, spacingY: 12 })],
  });
  const album = node({ name: 'album', children: [paper(), fold, collections] });

  const prize = node({
    name: 'prize',
    x: LEFT,
    y: 104,
    width: 396,
    height: 360,
    components: [sheet('panels/parchment')],
  });
  const caption = onPaper({
    name: 'caption',
    key: 'albumPrize',
    x: LEFT,
    y: 246,
    width: 360,
    height: 60,
    size: 42,
  });
  const rewards = at('rewards', 78);
  const rewardsNode = node({ name: 'rewardsNode', children: [prize, caption.node, rewards] });
  const hint = onPaper({
    name: 'hintLabel',
    key: 'collectAllCardsHint',
    x: LEFT,
    y: -206,
    width: 380,
    height: 100,
    size: 36,
    wrap: true,
  });
  const done = onPaper({
    name: 'completeLabel',
    key: 'albumComplete',
    x: LEFT,
    y: 232,
    width: 380,
    height: 110,
    size: 48,
    wrap: true,
  });
  // Replaces `rewardsNode` when the player has all cards. The picture shows a trophy.
  const trophy = node({ name: 'trophy', scale: 1.5, components: [albumPicture('how/album')] });
  const completeReward = node({ name: 'completeReward', x: LEFT, y: 50, children: [trophy] });

  const [mainLabel, timer] = [at('mainLabel', 438, 0), at('timer', 366)];
  const [progressBar, moreRewards, shopControl] = [
    at('progressBar', -122),
    at('moreRewards', -190),
    at('shopControl', -372),
  ];
  const [infoControl, closeControl] = [at('infoControl', 434, -866), at('closeControl', 434, 866)];
  const _holders = places(
    album,
    collections,
    rewards,
    rewardsNode,
    hint.node,
    done.node,
    completeReward,
    mainLabel,
    timer,
    progressBar,
    moreRewards,
    shopControl,
    infoControl,
    closeControl,
  );
  return node({
    name: 'content',
    components: [filling(), make(HMWindowLayoutComponent, { _holders })],
    children: [
      album,
      rewardsNode,
      completeReward,
      done.node,
      hint.node,
      timer,
      progressBar,
      moreRewards,
      shopControl,
      mainLabel,
      infoControl,
      closeControl,
    ],
  });
});
