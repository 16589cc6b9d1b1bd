import { definePrefab, make, type Node, node } from '@quorvane/stage';
import { arrow } from '#assets/kit/album/arrow';
import { paper } from '#assets/kit/album/book';
import { places } from '#assets/kit/album/holders';
import { albumPicture, onPaper } from '#assets/kit/album/parts';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { CollectionGameCardsLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameCardsLayoutComponent';
import { CollectionGameCardsWindowAnimationController } from '#scripts/meta/windows/collection/CollectionGameCardsWindowAnimationController';

/** The middle of the left page. */
const LEFT = -610;
/** The middle of the cards, and the distance from one to the next. */
const CARDS = { x: 268, y: 8, columns: 4, width: 284, height: 398 };

const cardPlace = (index: number): Node =>
  node({
    name: `card${index}`,
    x: CARDS.x + ((index % CARDS.columns) - (CARDS.columns - 1) / 2) * CARDS.width,
    y: CARDS.y + (index < CARDS.columns ? 0.5 : -0.5) * CARDS.height,
  });

/** The open album: what the page is about on the left, its cards on the right. */
export default definePrefab(() => {
  const fold = node({
    name: 'fold',
    x: -352,
    y: -20,
    width: 110,
    height: 920,
    components: [albumPicture('book/fold', { type: 'sliced' })],
  });
  const at = (name: string, y: number, x = LEFT) => node({ name, x, y });
  const collection = node({ name: 'collection', x: LEFT, y: 230, scale: 1.5 });
  const progress = at('progress', 16);
  const prizes = onPaper({
    name: 'prizes',
    key: 'prizes',
    x: LEFT,
    y: -58,
    width: 400,
    height: 60,
    size: 44,
  });
  const tray = node({
    name: 'tray',
    x: LEFT,
    y: -184,
    width: 440,
    height: 190,
    components: [sheet('panels/parchment')],
  });
  const rewards = at('rewards', -184);
  const hint = onPaper({
    name: 'hint',
    key: 'collectAllCardsForReward',
    x: LEFT,
    y: -328,
    width: 430,
    height: 92,
    size: 34,
    wrap: true,
  });
  const check = node({ name: 'check', y: 40, scale: 2, components: [picture('marks/ready')] });
  const done = onPaper({ name: 'done', key: 'pageComplete', y: -76, width: 420, height: 70, size: 46 });
  const complete = node({ name: 'complete', x: LEFT, y: -184, children: [check, done.node] });
  const prize = node({ name: 'prize', children: [prizes.node, tray, rewards, hint.node] });
  const cards = Array.from({ length: 8 }, (_, index) => cardPlace(index));
  const dots = at('dots', -440, CARDS.x);
  const timer = at('timer', -430);
  const [infoControl, closeControl] = [at('infoControl', 434, -866), at('closeControl', 434, 866)];
  const [back, forward] = [arrow('back', -892, -20), arrow('forward', 892, -20)];
  const controller = make(CollectionGameCardsWindowAnimationController);
  const book = node({
    name: 'book',
    components: [controller],
    children: [paper(), fold, collection, progress, prize, complete, dots, ...cards],
  });
  const layout = make(CollectionGameCardsLayoutComponent, {
    _collectionRoot: collection,
    _progressBarRoot: progress,
    _rewardsRoot: rewards,
    _dotsRoot: dots,
    _completeNode: complete,
    _cardTargetRootList: cards,
    _arrowButtonList: [back, forward],
    _rootView: book,
    _animationController: controller,
    _holders: places(timer, prize, infoControl, closeControl),
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [book, timer, back, forward, infoControl, closeControl],
  });
  callOnTap(back, layout, 'onPrevClick');
  callOnTap(forward, layout, 'onNextClick');
  return content;
});
