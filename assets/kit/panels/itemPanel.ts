import { Button, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { EntityInfoComponent } from '#scripts/merge-game/panels/item-info/EntityInfoComponent';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { RestOfRowComponent } from '../RestOfRowComponent';
import { itemActions } from './itemActions';

const HEIGHT = 148;
const PICTURE = 108;
const TITLE = 48;
/**
 * The help button, on the panel's left edge; `inwards` of its width is inside the panel. It has to fit
 * between the crystals' counter and the item's picture, which can be tapped, too.
 */
const HELP = { width: 76, height: HEIGHT, sign: 0.56, inwards: 36 };
const BUBBLE = { width: 640, height: 170 };

/** The selected item: what it is, what it is good for, and what can be done with it. */
export function itemPanel(width: number): Node {
  const item = itemPicture();
  const actions = itemActions();
  const help = itemHelp(-width / 2);
  const line = { align: 'left', overflow: 'shrink' } as const;
  const title = localText('body', {
    name: 'title',
    height: TITLE,
    components: [make(RestOfRowComponent)],
    label: { ...line, fontSize: 40, wrap: false },
  });
  // The status is beside the title, or in its place while no item is selected.
  const heading = node({
    name: 'heading',
    anchorX: 0,
    height: TITLE,
    components: [make(Layout, { type: 'row', spacingX: 24 })],
    children: [title.node, actions.status],
  });
  const description = localText('body', {
    name: 'description',
    anchorX: 0,
    height: 78,
    opacity: 215,
    label: { ...line, fontSize: 32 },
  });
  const words = node({
    name: 'words',
    anchorX: 0,
    components: [make(Layout, { type: 'column', resize: 'container' }), make(RestOfRowComponent)],
    children: [heading, description.node],
  });
  // A control node with a `Button` counts as an action on the item. The picture has one, too, so it lies in
  // this plain node.
  const place = node({ name: 'item', width: PICTURE, height: PICTURE, children: [item.node] });
  const panel = make(EntityInfoComponent, {
    _controlNodes: [place, title.node, ...actions.buttons],
    _title: title.label,
    _description: description.label,
    ...item.fields,
    ...help.fields,
    ...actions.fields,
  });
  const layout = make(Layout, { type: 'row', spacingX: 14, paddingLeft: HELP.inwards, paddingRight: 24 });
  const row = node({
    name: 'row',
    width,
    height: HEIGHT,
    components: [layout],
    children: [place, words, actions.node],
  });
  const root = node({
    name: 'itemPanel',
    width,
    height: HEIGHT,
    components: [sheet('panels/card'), panel],
    children: [row, help.button, help.bubble],
  });
  callOnTap(help.button, panel, 'showHelpBubble');
  callOnTap(item.node, panel, 'showMergeItemLineMetaWindow');
  for (const [button, handler] of actions.taps) callOnTap(button, panel, handler);
  return root;
}

/** The bubble opens beside the panel, not over the board below, where a booster may be dragged meanwhile. */
function itemHelp(edge: number) {
  const sign = node({
    name: 'sign',
    scale: HELP.sign,
    components: [picture('buttons/round-cream')],
    children: [node({ name: 'icon', y: 5, scale: 0.6, components: [picture('icons/question')] })],
  });
  const button = node({
    name: 'help',
    x: edge + HELP.inwards - HELP.width / 2,
    width: HELP.width,
    height: HELP.height,
    components: [make(Button, { transition: 'scale' })],
    children: [sign],
  });
  const text = localText('body', {
    name: 'text',
    width: BUBBLE.width - 130,
    height: 100,
    label: { fontSize: 40, overflow: 'shrink' },
  });
  const bubble = node({
    name: 'helpBubble',
    x: edge - BUBBLE.width / 2 - 20,
    ...BUBBLE,
    active: false,
    children: [node({ name: 'paper', ...BUBBLE, components: [sheet('bubbles/right')] }), text.node],
  });
  return { button, bubble, fields: { _helpButton: button, _helpBubble: bubble, _helpText: text.label } };
}

/** The item's picture. A tap on it shows the whole line. */
function itemPicture() {
  const sprite = make(Sprite);
  const corner = PICTURE / 2 - 10;
  const info = node({ name: 'info', x: corner, y: corner, scale: 0.6, components: [picture('marks/info')] });
  // The indicator animates this node's scale, so the sign has a node of its own.
  const news = node({
    name: 'news',
    x: -corner,
    y: corner,
    active: false,
    children: [node({ name: 'sign', scale: 0.75, components: [picture('marks/alert')] })],
  });
  const indicator = make(BaseAttentionIndicator, { _indicator: news });
  const button = make(Button, { transition: 'scale' });
  const time = localText('button', { name: 'time', y: 2, label: { fontSize: 26, wrap: false } });
  const timer = node({
    name: 'timer',
    y: -corner,
    width: 122,
    height: 44,
    components: [sheet('bubbles/tooltip')],
    children: [time.node],
  });
  return {
    node: node({
      name: 'picture',
      // The signs at its corners take taps, too.
      width: HEIGHT,
      height: HEIGHT,
      components: [button, indicator],
      children: [
        node({ name: 'sprite', width: PICTURE, height: PICTURE, components: [sprite] }),
        info,
        news,
        timer,
      ],
    }),
    fields: {
      _entitySprite: sprite,
      _infoButton: button,
      _infoIcon: info,
      _rewardsIndicator: indicator,
      _accelerateTimer: timer,
      _accelerateTimerLabel: time.label,
    },
  };
}
