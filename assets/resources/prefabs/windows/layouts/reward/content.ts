import { definePrefab, instantiateFrom, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { RewardWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardWindowLayoutComponent';

const WIDTH = 1200;
/** From the lower edge of the content to that of the button. */
const FOOTER_BOTTOM = -163;

/** A few words, the reward that comes with them, and the button that collects it. */
export default definePrefab(() => {
  const message = localText('body', {
    name: 'message',
    y: 160,
    width: WIDTH,
    height: 190,
    label: { fontSize: 48, overflow: 'shrink' },
  });
  const caption = localText('body', {
    name: 'caption',
    y: 24,
    width: WIDTH,
    height: 60,
    label: { fontSize: 42, overflow: 'shrink', wrap: false },
  });
  const paper = node({
    name: 'paper',
    y: -116,
    width: 900,
    height: 200,
    components: [sheet('panels/parchment')],
  });
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  rewards.y = -116;
  const receive = instantiateFrom('resources/prefabs/interface/button');
  receive.attach(at({ horizontalCenter: 0, bottom: FOOTER_BOTTOM }));
  const control = receive.getComponent(ExtendedButtonControlComponent);
  control?.initialize({ label: 'receive', style: 'green' });
  const layout = make(RewardWindowLayoutComponent, {
    _rewardsSetNode: rewards,
    _receiveButton: control,
    _messageLabel: message.label,
    _rewardsLabel: caption.label,
    _widestMessage: WIDTH,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [message.node, caption.node, paper, rewards, receive],
  });
});
