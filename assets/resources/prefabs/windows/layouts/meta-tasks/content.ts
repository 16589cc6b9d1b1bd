import {
  Button,
  color,
  definePrefab,
  Layout,
  Mask,
  make,
  type Node,
  node,
  ScrollView,
  Sprite,
} from '@quorvane/stage';
import { purse } from '#assets/kit/hud/counter';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { ShortListComponent } from '#assets/kit/windows/ShortListComponent';
import { scrollArea } from '#assets/kit/windows/scrollArea';
import { tapButton } from '#assets/kit/windows/tapButton';
import { taskPicture } from '#assets/kit/windows/taskPicture';
import { TASK_WIDTH } from '#assets/kit/windows/taskRow';
import { RoomPurseComponent } from '#scripts/legacy/components/interface/counters/RoomPurseComponent';
import { TemporaryVisibleComponent } from '#scripts/meta/components/interface/TemporaryVisibleComponent';
import { MetaTasksWindowLayoutComponent } from '#scripts/meta/windows/meta-tasks/MetaTasksWindowLayoutComponent';
import { RoomOwnerComponent } from '#scripts/meta/windows/meta-tasks/RoomOwnerComponent';

/** The place of the tasks, from below the ribbon to the frame. */
const AREA = { width: TASK_WIDTH, height: 768, x: 362, y: -16 };
const TOP = AREA.y + AREA.height / 2;
/** The room's picture; below it are the bar and the room's owner. */
const ROOM = { x: -395, y: TOP - 210, width: 690, height: 420 };
/** The length of the full bar, and the edges of its track. */
const TRACK = { length: 502, edge: 7, height: 56, scale: 1.25 };
const BAR = { x: ROOM.x - 22, y: ROOM.y - 276 };
const OWNER = { x: ROOM.x - 130, y: BAR.y - 170 };
const FACE = 176;
/** The colour of the thought bubble. On white, white furniture would be invisible. */
const SKY = color('#cde9f6');

function progress() {
  const fill = node({
    name: 'fill',
    x: -TRACK.length / 2,
    anchorX: 0,
    width: TRACK.length,
    height: TRACK.height - 2 * TRACK.edge,
    components: [sheet('bars/green')],
  });
  // After the room's first task, the bar begins to the left of the track.
  const opening = node({
    name: 'opening',
    width: TRACK.length,
    height: TRACK.height,
    components: [make(Mask)],
    children: [fill],
  });
  const count = localText('amount', {
    name: 'percent',
    x: 64 - TRACK.length / 2,
    y: 2,
    label: { fontSize: 38, wrap: false },
  });
  const track = node({
    name: 'progress',
    ...BAR,
    width: TRACK.length + 2 * TRACK.edge,
    height: TRACK.height,
    scale: TRACK.scale,
    components: [sheet('bars/track')],
    children: [opening, count.node],
  });
  return { track, fill, label: count.label };
}

/** A present on the progress bar. If the room gives anything for that share, a tap shows it for a while. */
function prize(name: string, share: number) {
  const row = make(Layout, { type: 'row', resize: 'container', spacingX: 20 });
  const rewards = node({ name: 'rewards', y: 12, height: 120, scale: 0.7, components: [row] });
  const hint = make(TemporaryVisibleComponent, { _animated: true });
  const bubble = node({
    name: 'bubble',
    y: 148,
    width: 500,
    height: 190,
    components: [sheet('bubbles/plain'), hint],
    children: [node({ name: 'tail', y: -80, components: [picture('bubbles/tail')] }), rewards],
  });
  const box = node({
    name,
    x: BAR.x + TRACK.scale * TRACK.length * (share - 0.5),
    y: BAR.y + 8,
    width: 122,
    height: 122,
    active: false,
    components: [make(Button, { transition: 'scale', interactable: false })],
    children: [node({ name: 'box', scale: 1.25, components: [picture('icons/gift')] }), bubble],
  });
  callOnTap(box, hint, 'show');
  return { node: box, rewards, hint };
}

/** The character who gets the room, and what they think of. */
function owner(): { node: Node; who: RoomOwnerComponent } {
  const face = make(Sprite);
  const thought = taskPicture(124, 'icons/heart');
  const bubble = node({
    name: 'bubble',
    x: FACE / 2 + 20,
    anchorX: 0,
    width: 290,
    height: 220,
    color: SKY,
    components: [sheet('bubbles/left')],
    children: [thought.node],
  });
  thought.node.setPosition(150, -2);
  const who = make(RoomOwnerComponent, {
    _face: face,
    _bubble: bubble,
    _sign: thought.icon,
    _thing: thought.thing,
  });
  const place = node({
    name: 'owner',
    ...OWNER,
    opacity: 0,
    components: [who],
    children: [
      node({ name: 'face', width: FACE, height: FACE, components: [face] }),
      node({ name: 'ring', scale: 0.94, components: [picture('windows/portrait')] }),
      bubble,
    ],
  });
  return { node: place, who };
}

/** The tasks of the room beside its picture, or the button to the next room. */
export default definePrefab(() => {
  const bar = progress();
  const [half, whole] = [prize('prize1', 0.5), prize('prize2', 1)];
  // There is room for only one hint at a time.
  callOnTap(half.node, whole.hint, 'hide');
  callOnTap(whole.node, half.hint, 'hide');
  const rows = node({
    name: 'rows',
    width: AREA.width,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 24 })],
  });
  const list = scrollArea({ name: 'tasks', ...AREA }, rows);
  list.attach(make(ShortListComponent, { rows }));
  // `showTasks` fades it in when the window is open.
  list.opacity = 0;

  const image = node({ name: 'image', ...ROOM });
  const name = localText('amount', {
    name: 'roomName',
    x: ROOM.x,
    y: ROOM.y + ROOM.height / 2 - 64,
    width: ROOM.width - 70,
    height: 70,
    label: { fontSize: 56, overflow: 'shrink', wrap: false, align: 'left' },
  });
  const news = localText('body', {
    name: 'words',
    key: 'goToNewRoom',
    x: AREA.x,
    y: 90,
    width: 740,
    height: 260,
    label: { fontSize: 52, overflow: 'shrink' },
  });
  const corner = { x: ROOM.x + ROOM.width / 2 - 70, y: ROOM.y - ROOM.height / 2 + 66 };
  const mark = (name: string, icon: string): Node =>
    node({ name, ...corner, scale: 1.5, active: false, components: [picture(icon)] });
  const [finished, missing] = [mark('eventComplete', 'marks/ready'), mark('unavailable', 'icons/clock')];
  const play = tapButton('play', 'green', 'enterRoom', '', 420);
  play.node.setPosition(AREA.x, -150);
  const next = node({
    name: 'newRoom',
    active: false,
    children: [finished, missing, news.node, play.node],
  });

  const content = node({ name: 'content', components: [filling()] });
  const roomOwner = owner();
  const layout = make(MetaTasksWindowLayoutComponent, {
    _tasksRoot: rows,
    _tasksScrollView: list.getComponent(ScrollView),
    _tasksContainer: list,
    _newRoomImageRoot: image,
    _roomName: name.label,
    _roomOwner: roomOwner.who,
    _newRoomView: next,
    _progressBar: bar.fill,
    _progressLabel: bar.label,
    _prize1: half.node,
    _prize2: whole.node,
    _prize1RewardsRoot: half.rewards,
    _prize2RewardsRoot: whole.rewards,
    _eventComplete: finished,
    _unavailableRoomBlock: missing,
    _goToNewRoomLabel: news.label,
    _playNewRoomButtonLabel: play.label,
    _content: content,
  });
  content.attach(layout);
  for (const part of [
    image,
    name.node,
    list,
    next,
    roomOwner.node,
    bar.track,
    half.node,
    whole.node,
    purse('money').attach(make(RoomPurseComponent)),
  ])
    content.addChild(part);
  callOnTap(play.node, layout, 'handleOpenNewRoomClick');
  return content;
});
