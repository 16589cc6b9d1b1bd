import { Button, definePrefab, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { ROW } from '#assets/kit/hud/taskPanel';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { frameOf, picture, sheet } from '#assets/kit/pictures';
import type { TextKey } from '#assets/locales/TextKey';
import { interfaceTaskItemMetaComponent } from '#scripts/legacy/components/interface/tasks/interfaceTaskItemMetaComponent';
import { ButtonHintComponent } from '#scripts/meta/components/ButtonHintComponent';

const BUTTON = { width: 236, height: 128 };

/** One face of the button; only one of them is seen. */
const face = (name: string, paint: string, children: Node[]): Node =>
  node({ name, ...BUTTON, active: false, components: [sheet(`buttons/${paint}`)], children });

const caption = (key: TextKey | '', width: number, x = 0) =>
  localText('button', {
    name: 'caption',
    key,
    x,
    y: 7,
    width,
    height: 80,
    label: { fontSize: 40, overflow: 'shrink' },
  });

/** A task of the room: what to do, the reward, and the button that starts it. */
export default definePrefab(() => {
  const taskIcon = make(Sprite, { spriteFrame: frameOf('icons/hammer') });
  const icon = node({ name: 'icon', x: 104 - ROW.width / 2, components: [taskIcon] });
  const title = localText('body', {
    name: 'title',
    x: -40,
    y: 50,
    width: 460,
    height: 76,
    label: { fontSize: 42, overflow: 'shrink', align: 'left' },
  });
  const count = localText('button', { name: 'count', y: 2, label: { fontSize: 36, wrap: false } });
  // How many pieces of furniture the task asks for, if more than one.
  const pieces = node({
    name: 'left',
    x: 156 - ROW.width / 2,
    y: -48,
    width: 62,
    height: 62,
    active: false,
    components: [sheet('badges/blue')],
    children: [count.node],
  });
  const rewardsContent = node({
    name: 'content',
    anchorX: 0,
    height: 90,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 78, paddingLeft: 26 })],
  });
  const rewards = node({
    name: 'rewards',
    x: -264,
    y: -22,
    scale: 1.35,
    active: false,
    children: [rewardsContent],
  });

  // The text names the event level that opens the task, whichever event it is.
  const [price, needed] = [caption('', 110, 30), caption('officePartyLevelUpForTask', BUTTON.width - 40)];
  const resource = node({ name: 'resource', x: -58, y: 8 });
  const faces = {
    buttonFreeNode: face('free', 'green', [caption('start', BUTTON.width - 40).node]),
    buttonCostNode: face('cost', 'green', [resource, price.node]),
    buttonBlockedNode: face('blocked', 'disabled', [needed.node]),
  };
  const attention = node({
    name: 'attention',
    x: 106,
    y: 52,
    active: false,
    components: [picture('marks/ready')],
  });
  const button = make(Button, { transition: 'scale' });
  const start = node({
    name: 'start',
    x: ROW.width / 2 - 150,
    ...BUTTON,
    components: [button, make(ButtonHintComponent)],
    children: [...Object.values(faces), attention],
  });
  const info = node({
    name: 'info',
    // In the corner, which no title reaches.
    x: 26 - ROW.width / 2,
    y: 72,
    width: 100,
    height: 100,
    active: false,
    components: [picture('marks/info'), make(Button, { transition: 'scale' })],
  });
  const item = make(interfaceTaskItemMetaComponent, {
    titleLabel: title.label,
    taskIcon,
    button,
    ...faces,
    attentionIcon: attention,
    buttonCostLabel: price.label,
    buttonCostResource: resource,
    buttonBlockedTextLabel: needed.node,
    rewardsNode: rewards,
    rewardsContent,
    infoButton: info,
    leftNode: pieces,
    leftCountLabel: count.label,
  });
  const root = node({
    name: 'task',
    ...ROW,
    components: [sheet('panels/parchment'), item],
    children: [icon, title.node, pieces, rewards, start, info],
  });
  callOnTap(start, item, 'onExecute');
  callOnTap(info, item, 'onInfoButtonClick');
  return root;
});
