import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { portrait } from '#assets/kit/windows/portrait';
import { ConnectAccountLayoutComponent } from '#scripts/meta/windows/account/ConnectAccountLayoutComponent';

const WIDTH = 800;
/** How far the face and the reward are above the middle. */
const UPPER = 78;

/** Two lines below a face, or below the reward for connecting. */
export default definePrefab(() => {
  const message = localText('body', {
    name: 'message',
    y: -96,
    width: WIDTH,
    height: 130,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const row = make(Layout, { type: 'row', resize: 'container', spacingX: 56 });
  const rewards = node({
    name: 'paper',
    y: UPPER,
    width: 640,
    height: 200,
    active: false,
    components: [sheet('panels/parchment')],
    children: [node({ name: 'rewards', height: 170, components: [row] })],
  });
  const face = portrait('Doravi', { y: UPPER });
  const layout = make(ConnectAccountLayoutComponent, {
    _messageLabel: message.label,
    _rewardsLayout: row,
    _picture: face,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [face, rewards, message.node],
  });
});
