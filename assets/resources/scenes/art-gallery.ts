import { CursorComponent } from '@quorvane/playrig';
import {
  Button,
  defineScene,
  getAsset,
  instantiateFrom,
  Layout,
  Mask,
  make,
  type Node,
  node,
  ProgressBar,
  Scene,
  Skeleton,
  SkeletonData,
} from '@quorvane/stage';
import { bar } from '#assets/kit/bars';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { FitComponent } from '#assets/kit/FitComponent';
import { COUNTER_ROW } from '#assets/kit/hud/counter';
import { ROUND_BUTTON_SIZE, roundButton, roundTool } from '#assets/kit/hud/roundButton';
import { slides } from '#assets/kit/hud/slides';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { interfaceItem } from '#assets/kit/panels/interfaceItem';
import { picture, sheet } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { rewardIcon } from '#assets/kit/rewardIcon';
import { touchBlocker } from '#assets/kit/touchBlocker';
import { addWindowsLayer } from '#assets/kit/windowsLayer';
import { ArtGalleryGameScene } from '#scripts/art-gallery/ArtGalleryGameScene';
import { ArtGalleryGameSceneManagerComponent } from '#scripts/art-gallery/ArtGalleryGameSceneManagerComponent';
import { HotKeysComponent } from '#scripts/legacy/components/interface/HotKeysComponent';
import { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { settingsPanel } from '#scripts/legacy/components/view/settingsPanel';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { HoldersSetComponent } from '#scripts/meta/components/HoldersSetComponent';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ProgressBarValueView } from '#scripts/meta/components/value-views/ProgressBarValueView';
import { ProgressRewardsStateComponent } from '#scripts/meta/components/value-views/ProgressRewardsStateComponent';

const PICTURE = { width: 1080, height: 720 };
/** The width of the golden frame. */
const FRAME_WIDTH = 54;
/** The shares of a picture at which every gallery pays. */
const MILESTONES = [0.25, 0.63, 1];
const EDGE = 24;
const SECOND_ROW = 190;

/**
 * The picture lies under a cloth. What is scratched off the cloth is no longer drawn, and shows the picture.
 */
function easel() {
  // Lets strokes begin on the frame: its button only makes it take touches, which go on to the painting. That
  // can't be larger itself, because its width determines how large a stroke is.
  const reach = node({
    name: 'reach',
    width: PICTURE.width + 2 * FRAME_WIDTH,
    height: PICTURE.height + 2 * FRAME_WIDTH,
    components: [make(Button)],
  });
  const painting = node({
    name: 'painting',
    ...PICTURE,
    // Invisible until the scene has loaded the event's own picture.
    opacity: 0,
    components: [picture('art-gallery/still-life')],
    children: [reach],
  });
  const cloth = node({ name: 'cloth', ...PICTURE, components: [picture('art-gallery/scene/cover')] });
  const mask = make(Mask, { type: 'drawn', inverted: true });
  const cover = node({ name: 'cover', ...PICTURE, components: [mask], children: [cloth] });
  // The lesson's hand strokes from one point to the other.
  const path = [
    [-300, 120],
    [300, -120],
  ].map(([x, y], index) => node({ name: `point-${index + 1}`, x, y }));
  // Its picture has more room above the frame, for a lamp.
  const frame = node({ name: 'frame', y: 15, components: [picture('art-gallery/scene/frame')] });
  const root = node({ name: 'easel', children: [frame, painting, cover, ...path] });
  return { root, painting, cover, mask, path };
}

/** Shows how much of the picture is uncovered, and which rewards have been paid. */
function progress() {
  const track = bar('bar', 'pink', PICTURE.width);
  const percent = localText('amount', {
    name: 'percent',
    key: 'percentAmount',
    label: { fontSize: 44, wrap: false },
  });
  const mark = (share: number, taken: boolean): Node =>
    node({
      name: `${taken ? 'check' : 'box'}${100 * share}`,
      x: (share - 0.5) * PICTURE.width,
      y: 8,
      active: !taken,
      scale: taken ? 1 : 0.8,
      components: [picture(taken ? 'marks/ready' : 'precise-throw/gift-available')],
    });
  const boxes = MILESTONES.map((share) => mark(share, false));
  const checks = MILESTONES.map((share) => mark(share, true));
  const skeletonData = getAsset(SkeletonData, 'resources/ui/skeletons/galleryReward');
  const spine = make(Skeleton, { skeletonData });
  const root = node({
    name: 'progress',
    children: [
      track,
      percent.node,
      ...boxes,
      ...checks,
      node({ name: 'rewardSpine', active: false, components: [spine] }),
    ],
  });
  const view = make(ProgressBarValueView, {
    _progressBar: track.getComponent(ProgressBar),
    percentAmount: percent.label,
  });
  const rewards = make(ProgressRewardsStateComponent, {
    _unconsumedNodes: boxes,
    _consumedNodes: checks,
    _rewardAnimation: spine,
    _percentLabel: percent.node,
  });
  root.attach(view).attach(rewards);
  return { root, view, rewards };
}

/** The paint that is left: the number of full packs, and a bar for the rest. */
function paint() {
  const icon = rewardIcon(112);
  icon.x = -104;
  icon.child('amount')!.destroy();
  const track = bar('bar', 'purple-small', 196);
  Object.assign(track, { x: 56, y: -30 });
  const count = (name: string) =>
    localText('body', { name, key: 'raw', x: 56, y: 26, label: { fontSize: 54, wrap: false } });
  const [packs, noPacks] = [count('packs'), count('none')];
  noPacks.label?.setFormatData(0);
  const view = make(ProgressBarValueView, {
    _progressBar: track.getComponent(ProgressBar),
    _pointPackAmount: packs.label,
    _noPointPacksNode: noPacks.node,
  });
  const root = node({
    name: 'artGalleryIcon',
    width: 340,
    height: 150,
    components: [
      sheet('panels/parchment'),
      make(Button, { transition: 'scale' }),
      view,
      interfaceItem('artGalleryIcon'),
      at({ left: EDGE, top: SECOND_ROW }),
    ],
    children: [icon, track, packs.node, noPacks.node],
  });
  return { root, view, icon: icon.getComponent(ResourceIconComponent)! };
}

function clock() {
  const timeLeft = localText('button', { name: 'left', x: 16, y: 2, label: { fontSize: 36, wrap: false } });
  const sign = node({ name: 'sign', x: -100, scale: 0.5, components: [picture('icons/clock')] });
  const timer = make(CountdownTimerComponent, { _label: timeLeft.label, _hideWhenOver: true });
  const pill = node({
    name: 'clock',
    width: 280,
    height: 64,
    components: [sheet('bubbles/tooltip'), timer],
    children: [sign, timeLeft.node],
  });
  return { pill, timer };
}

/**
 * Looks like the button to the merge board, but can't be tapped. It appears when a reward flies there, and is
 * where it lands.
 */
const playButton = (): Node =>
  node({
    name: 'playButton',
    width: 250,
    height: 214,
    active: false,
    components: [sheet('buttons/green-large'), at({ right: EDGE, bottom: EDGE })],
    children: [node({ name: 'box', y: 8, scale: 0.8, components: [picture('board/carton')] })],
  });

/** The scene in which the pictures of the gallery events are scratched free. */
export default defineScene(() => {
  const [stand, progressBar, points, time] = [easel(), progress(), paint(), clock()];
  progressBar.root.y = -448;
  // The easel has a place of its own, because its animation moves it to 0.
  const standPlace = node({ name: 'stand', y: 26, children: [stand.root] });
  const middle = node({
    name: 'middle',
    width: 1860,
    height: 1060,
    components: [make(FitComponent)],
    children: [standPlace, progressBar.root],
  });
  const hand = instantiateFrom('resources/prefabs/interface/hand');
  const back = roundTool('backButton', 'orange', 'back');
  back.attach(at({ left: EDGE, top: EDGE })).attach(interfaceItem('backButton'));
  const rules = roundTool('rules', 'cream', 'question');
  const rewards = roundTool('stages', 'cream', 'gift');
  const side = node({
    name: 'side',
    width: 280,
    anchorY: 1,
    components: [
      make(Layout, { type: 'column', spacingY: 24, resize: 'container' }),
      at({ right: EDGE, top: SECOND_ROW }),
    ],
    children: [time.pill, rewards, rules],
  });
  const settings = roundButton('settings', {
    paint: 'cream',
    icon: 'settings',
    control: make(settingsPanel),
    handler: 'onMenuPressed',
    components: slides('settings', 'top', EDGE, {}, { left: 2 * EDGE + ROUND_BUTTON_SIZE }),
  });
  const crystals = instantiateFrom('resources/prefabs/interface/resources/crystals');
  const row = node({
    name: 'counters',
    anchorX: 1,
    height: COUNTER_ROW,
    components: [make(Layout, { type: 'row', resize: 'container' }), at({ right: EDGE, top: 0 })],
    children: [crystals],
  });
  const items = [settings, crystals];
  const hud = node({
    name: 'InterfaceComponent',
    components: [make(interfaceComponent, { items }), filling(edge())],
    children: [back, settings, row, points.root, side, playButton()],
  });

  const gallery = make(ArtGalleryGameScene, {
    _interactionNode: stand.painting,
    _overlay: stand.cover,
    _mask: stand.mask,
    _percentView: progressBar.view,
    _progressRewardsView: progressBar.rewards,
    _progressBarNode: progressBar.root,
    _resourceView: points.view,
    _pointsIcon: points.icon,
    _eventTimer: time.timer,
    _rewardsButton: rewards,
    _tutorialCursor: hand.getComponent(CursorComponent)!,
    _tutorialCursorPath: make(HoldersSetComponent, { _holders: stand.path }),
    _molbertNode: stand.root,
  });
  const canvas = node({
    components: [
      make(shopManagerComponent),
      make(HotKeysComponent),
      gallery,
      make(ArtGalleryGameSceneManagerComponent),
    ],
    children: [
      node({ name: 'hall', components: [picture('scenery/gallery'), make(CoverComponent)] }),
      node({ name: 'sides', components: [filling(edge())], children: [middle] }),
      hud,
      hand,
    ],
  });
  addWindowsLayer(canvas).addChild(touchBlocker());
  callOnTap(back, gallery, 'handleReturnButtonClick');
  callOnTap(rules, gallery, 'handleInfoButtonClick');
  callOnTap(rewards, gallery, 'handleTimerInfoButtonClick');
  callOnTap(points.root, gallery, 'handleResourceBarClick');
  return new Scene('art-gallery', canvas);
});
