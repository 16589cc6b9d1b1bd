import { IconComponent } from '@quorvane/playrig';
import { Button, definePrefab, globals, Layout, make, type Node, node, ScrollView } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import '#scripts/legacy/components/meta/roomNotes';
import { TemporaryVisibleComponent } from '#scripts/meta/components/interface/TemporaryVisibleComponent';
import { MetaTasksWindowLayoutComponent } from '#scripts/meta/windows/meta-tasks/MetaTasksWindowLayoutComponent';
import { purse } from '../../../../../kit/hud/counter';
import { localText } from '../../../../../kit/localText';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { picture, sheet } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { emblem } from '../../../../../kit/windows/emblems';
import { ShortListComponent } from '../../../../../kit/windows/ShortListComponent';
import { scrollArea } from '../../../../../kit/windows/scrollArea';

const AREA = { width: 760, height: 640, x: 332, y: -20 };
/** The room, with the bar below it. */
const ROOM = { x: -386, y: 62, width: 640, height: 450 };
/** What the bar measures when it is full, with the edges of its track. */
const TRACK = { length: 502, edge: 7, height: 56 };
const BAR = { x: ROOM.x, y: -236 };

function progress() {
  const fill = node({
    name: 'fill',
    x: -TRACK.length / 2,
    anchorX: 0,
    width: TRACK.length,
    height: TRACK.height - 2 * TRACK.edge,
    components: [sheet('bars/green')],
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
    components: [sheet('bars/track')],
    children: [fill, count.node],
  });
  return { track, fill, label: count.label };
}

/** A present above the bar. A tap shows for a while what is inside. */
function prize(name: string, share: number): { node: Node; rewards: Node } {
  const row = make(Layout, { type: 'row', resize: 'container', spacingX: 20 });
  const rewards = node({ name: 'rewards', height: 120, scale: 0.7, components: [row] });
  const hint = make(TemporaryVisibleComponent, { _animated: true });
  const bubble = node({
    name: 'bubble',
    y: 130,
    width: 440,
    height: 150,
    components: [sheet('bubbles/down'), hint],
    children: [rewards],
  });
  const box = node({
    name,
    x: BAR.x + TRACK.length * (share - 0.5),
    y: BAR.y + 6,
    width: 110,
    height: 110,
    active: false,
    components: [make(Button, { transition: 'scale', interactable: false })],
    children: [node({ name: 'box', scale: 1.1, components: [picture('icons/gift')] }), bubble],
  });
  callOnTap(box, hint, 'show');
  return { node: box, rewards };
}

/** In the room of an event nobody asks for money. */
function currency(): ResourceName {
  const room = config.meta.roomsConfig[globals.currentRoom?.configId ?? 0];
  const { resource } = Object.values(room?.tasks ?? {})[0] ?? {};
  return (resource && (config.general.resources[resource] as ResourceName)) || 'money';
}

/** The tasks of the room below its progress, or the way into the next room. */
export default definePrefab(() => {
  const bar = progress();
  const [half, whole] = [prize('prize1', 0.5), prize('prize2', 1)];
  const rows = node({
    name: 'rows',
    width: AREA.width,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 20, paddingBottom: 40 })],
  });
  const list = scrollArea({ name: 'tasks', ...AREA }, rows);
  list.attach(make(ShortListComponent, { rows }));
  list.opacity = 0;

  const image = node({ name: 'image', ...ROOM });
  const name = localText('amount', {
    name: 'roomName',
    x: ROOM.x,
    y: ROOM.y + ROOM.height / 2 - 60,
    width: ROOM.width - 70,
    height: 70,
    label: { fontSize: 54, overflow: 'shrink', wrap: false },
  });
  const event = emblem(400);
  event.setPosition(ROOM.x, ROOM.y);
  const news = localText('body', {
    name: 'words',
    key: 'goToNewRoom',
    x: AREA.x,
    y: 90,
    width: 740,
    height: 260,
    label: { fontSize: 52, overflow: 'shrink' },
  });
  const mark = (name: string, icon: string): Node =>
    node({ name, x: ROOM.x, y: ROOM.y, scale: 2.6, active: false, components: [picture(icon)] });
  const [finished, missing] = [mark('eventComplete', 'marks/ready'), mark('unavailable', 'icons/clock')];
  const play = localText('button', {
    name: 'caption',
    key: 'enterRoom',
    y: 9,
    width: 360,
    height: 90,
    label: { fontSize: 54, overflow: 'shrink', wrap: false },
  });
  const button = node({
    name: 'play',
    x: AREA.x,
    y: -150,
    width: 420,
    height: 128,
    components: [sheet('buttons/green'), make(Button, { transition: 'scale' })],
    children: [play.node],
  });
  const next = node({
    name: 'newRoom',
    active: false,
    children: [finished, missing, news.node, button],
  });

  const content = node({ name: 'content', components: [filling()] });
  const layout = make(MetaTasksWindowLayoutComponent, {
    _tasksRoot: rows,
    _tasksScrollView: list.getComponent(ScrollView),
    _tasksContainer: list,
    _newRoomImageRoot: image,
    _roomName: name.label,
    _eventEmblem: event.getComponent(IconComponent),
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
    event,
    name.node,
    list,
    next,
    bar.track,
    half.node,
    whole.node,
    purse(currency()),
  ])
    content.addChild(part);
  callOnTap(button, layout, 'handleOpenNewRoomClick');
  return content;
});
