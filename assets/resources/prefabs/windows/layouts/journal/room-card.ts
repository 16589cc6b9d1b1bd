import { Button, definePrefab, make, type Node, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture, sheet } from '#assets/kit/pictures';
import { GrayscaleComponent } from '#scripts/meta/components/GrayscaleComponent';
import { JournalRoomCardComponent } from '#scripts/meta/windows/journal/JournalRoomCardComponent';

const CARD = { width: 1000, height: 588 };
/** The room's picture is 680 wide, and is shown as wide as the card. */
const PICTURE_SCALE = CARD.width / 680;
const [TOP, LEFT] = [CARD.height / 2, -CARD.width / 2];
const STRIP = { width: 900, height: 172, y: 120 - TOP };

const words = (name: string) =>
  localText('body', {
    name,
    x: -150,
    width: 540,
    height: 136,
    active: false,
    label: { fontSize: 38, overflow: 'shrink', align: 'left' },
  });

function heading() {
  const number = localText('button', { name: 'number', y: 3, label: { fontSize: 44, wrap: false } });
  const badge = node({
    name: 'badge',
    x: -270,
    width: 92,
    height: 92,
    components: [sheet('badges/blue')],
    children: [number.node],
  });
  const title = localText('body', {
    name: 'title',
    x: 34,
    y: 2,
    width: 470,
    height: 80,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const paper = node({
    name: 'heading',
    x: LEFT + 322,
    y: TOP - 30,
    width: 580,
    height: 104,
    components: [sheet('panels/cream')],
    children: [title.node, badge],
  });
  return { paper, number: number.label, title: title.label };
}

function progress() {
  const fill = node({
    name: 'fill',
    x: -210,
    anchorX: 0,
    width: 420,
    height: 42,
    components: [sheet('bars/green')],
  });
  const share = localText('button', { name: 'share', y: 2, label: { fontSize: 36, wrap: false } });
  const track = node({
    name: 'progress',
    x: LEFT + 322,
    y: TOP - 120,
    width: 434,
    height: 56,
    active: false,
    components: [sheet('bars/track')],
    children: [fill, share.node],
  });
  return { track, fill, label: share.label };
}

/** Shown if the room can't be entered yet, on the left, as only that side of the next card is in view. */
function padlock(): { node: Node; icon: Node } {
  const icon = node({ name: 'icon', scale: 2, components: [picture('icons/padlock')] });
  return { node: node({ name: 'locked', x: -330, y: 40, active: false, children: [icon] }), icon };
}

/** A room with its name, its owner, and the button that leads there. */
export default definePrefab(() => {
  const { paper, number, title } = heading();
  const bar = progress();
  const image = node({ name: 'image', scale: PICTURE_SCALE });
  const character = node({ name: 'character', x: 90, y: STRIP.y + 40, scale: 0.78 });
  const [about, missing] = [words('about'), words('missing')];
  const caption = localText('button', {
    name: 'caption',
    y: 9,
    width: 236,
    height: 80,
    label: { fontSize: 50, overflow: 'shrink', wrap: false },
  });
  // The list handles its taps, as a tap anywhere on the card counts.
  const enter = make(Button, { transition: 'scale' });
  const button = node({
    name: 'enter',
    x: 286,
    width: 300,
    height: 128,
    components: [sheet('buttons/green'), enter],
    children: [caption.node],
  });
  const strip = node({
    name: 'strip',
    ...STRIP,
    components: [sheet('panels/parchment')],
    children: [about.node, missing.node, button],
  });
  const tasks = node({
    name: 'tasks',
    x: -LEFT - 60,
    y: TOP - 40,
    width: 104,
    height: 104,
    active: false,
    components: [picture('buttons/round-yellow')],
    children: [node({ name: 'icon', y: 4, scale: 0.7, components: [picture('icons/list')] })],
  });
  const locked = padlock();
  const soon = localText('body', {
    name: 'soon',
    key: 'journalComingSoon',
    y: -110,
    width: 700,
    height: 90,
    label: { fontSize: 52, overflow: 'shrink', wrap: false },
  });
  const blocked = node({
    name: 'blocked',
    width: CARD.width - 40,
    height: CARD.height - 40,
    active: false,
    components: [sheet('panels/parchment')],
    children: [node({ name: 'icon', y: 50, scale: 2, components: [picture('icons/clock')] }), soon.node],
  });
  // If the room is locked, the card also turns the pictures of the room and its owner gray.
  const gray = make(GrayscaleComponent, { _grayscaleItems: [button] });
  const card = make(JournalRoomCardComponent, {
    _roomTitleLabel: title,
    _roomNumberLabel: number,
    _roomNumberNode: paper,
    _descriptionLabel: about.label,
    _lockDescriptionLabel: missing.label,
    _roomButtonLabel: caption.label,
    _roomButton: enter,
    _enterButtonNode: strip,
    _progressLabel: bar.label,
    _progressBarNode: bar.track,
    _progressBarFillingNode: bar.fill,
    _tasksIconNode: tasks,
    _blockedNode: blocked,
    _grayscale: gray,
    _lockedNode: locked.node,
    _lockIconNode: locked.icon,
    _roomImageRoot: image,
    _characterRoot: character,
  });
  return node({
    name: 'card',
    ...CARD,
    components: [gray, card],
    children: [image, character, blocked, paper, bar.track, tasks, strip, locked.node],
  });
});
