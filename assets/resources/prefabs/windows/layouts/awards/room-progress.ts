import { definePrefab, Layout, make, type Node, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import {
  awardsBanner,
  awardsConfetti,
  awardsGifts,
  MAIN_BUTTON_WIDTH,
  onLowerEdge,
} from '#assets/kit/windows/awardsParts';
import { tapButton } from '#assets/kit/windows/tapButton';
import { RoomProgressWindowLayoutComponent } from '#scripts/meta/windows/awards/RoomProgressWindowLayoutComponent';

/** An empty frame, and the gift that appears in it if its prize has been won. */
function box(index: number): { frame: Node; gift: Node } {
  const place = { x: (index - 0.5) * 250 };
  const frame = node({
    name: `boxPlace${index}`,
    ...place,
    width: 220,
    height: 220,
    opacity: 0,
    components: [picture('buttons/round-cream')],
  });
  const gift = node({
    name: `box${index}`,
    ...place,
    scale: 0.4,
    opacity: 0,
    children: [node({ name: 'gift', scale: 1.7, components: [picture('icons/gift')] })],
  });
  return { frame, gift };
}

/** The prizes of a room, one for half of it and one for all of it, and what was just won. */
export default definePrefab(() => {
  const banner = awardsBanner('roomHalfComplete');
  const boxes = [box(0), box(1)];
  const gifts = awardsGifts();
  // The reward for sharing is written between the gifts and the buttons.
  gifts.row.y = 52;
  const next = tapButton('next', 'green', 'receive', '-large', MAIN_BUTTON_WIDTH);
  const share = tapButton('share', 'blue', 'share', '-large');
  for (const button of [next, share]) button.node.scale = 0;
  const hint = localText('amount', {
    name: 'words',
    width: 400,
    height: 54,
    label: { fontSize: 36, overflow: 'shrink', wrap: false },
  });
  const message = node({ name: 'hint', y: 112, opacity: 0, scale: 0.5, children: [hint.node] });
  const crystal = node({
    name: 'crystal',
    x: -228,
    y: 20,
    opacity: 0,
    scale: 0.3,
    components: [picture('resources/crystal')],
  });
  const pay = node({ name: 'pay', children: [message, crystal] });
  share.node.addChild(pay);
  const buttons = node({
    name: 'buttons',
    height: 168,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 40 }), onLowerEdge()],
    children: [share.node, next.node],
  });
  const confetti = awardsConfetti();
  const layout = make(RoomProgressWindowLayoutComponent, {
    _header: banner.label,
    _headerNode: banner.node,
    _awardResources: gifts.row,
    _boxesBG: boxes.map((each) => each.frame),
    _boxes: boxes.map((each) => each.gift),
    _nextButton: next.node,
    _buttonShareRootNode: share.node,
    _shareButton: share.button,
    _shareHintLabel: hint.label,
    _shareRewardHintNode: pay,
    _shareMessage: message,
    _shareIcon: crystal,
    _fireworks: confetti.skeletons,
  });
  // The prizes hang on the ribbon.
  const prizes = node({
    name: 'prizes',
    y: -98,
    scale: 0.46,
    children: boxes.flatMap(({ frame, gift }) => [frame, gift]),
  });
  banner.place.addChild(prizes);
  const parts = [confetti.place, gifts.place, buttons, banner.place];
  const content = node({ name: 'content', components: [filling(), layout], children: parts });
  callOnTap(next.node, layout, 'onContinueClick');
  callOnTap(share.node, layout, 'onShareClick');
  return content;
});
