import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import {
  definePrefab,
  getAsset,
  instantiateFrom,
  make,
  type Node,
  node,
  Sprite,
  SpriteFrame,
} from '@quorvane/stage';
import { purse } from '#assets/kit/hud/counter';
import { localText } from '#assets/kit/localText';
import { interfaceItem } from '#assets/kit/panels/interfaceItem';
import { sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { spinnerOf } from '#assets/kit/spinner';
import { readyButton } from '#assets/kit/windows/readyButton';
import { HintComponent } from '#scripts/meta/components/HintComponent';
import { FriendsWindowLayoutComponent } from '#scripts/meta/windows/friends/FriendsWindowLayoutComponent';

/** The column left of the page: the tabs' buttons, and below them a character's face. */
const STRIP = { x: -586, faceY: -222 };
const PAGE = { x: 122, y: -24, width: 1176, height: 760 };

function sidebar(): { node: Node; icon: IconComponent } {
  const sprite = make(Sprite);
  const faces = { friends: 'Doravi/icons/Doravi-1', mail: 'Lotty/icons/Lotty-2' };
  const icon = make(IconComponent, {
    _iconSprite: sprite,
    _icons: Object.entries(faces).map(
      ([key, face]) => new KeySpriteFrame(key, getAsset(SpriteFrame, `resources/characters/${face}`)),
    ),
  });
  const place = { x: STRIP.x, y: STRIP.faceY, width: 200, height: 200 };
  return { node: node({ name: 'face', ...place, components: [sprite, icon] }), icon };
}

function failure() {
  const words = localText('body', {
    name: 'words',
    key: 'connectionErrorText',
    y: 70,
    width: 900,
    height: 200,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const retry = readyButton({ label: 'tryAgain', style: 'green' }, { y: -110 });
  const shown = node({ name: 'failed', x: PAGE.x, active: false, children: [words.node, retry.node] });
  return { node: shown, retry: retry.control };
}

/** Two pages, one of them open. */
export default definePrefab(() => {
  // A sibling of the tabs' buttons, so that it can lie over those of closed tabs.
  const paper = node({
    name: 'paper',
    ...PAGE,
    x: PAGE.x - STRIP.x,
    components: [sheet('panels/cream')],
  });
  const strip = node({ name: 'strip', x: STRIP.x, children: [paper] });
  const pages = node({ name: 'pages', ...PAGE, width: PAGE.width - 32, height: PAGE.height - 32 });
  const spinner = spinnerOf(1, { x: PAGE.x });
  const face = sidebar();
  const failed = failure();
  const hint = instantiateFrom('resources/prefabs/interface/hint');
  // The window's title would otherwise cover the hint, which is part of the content.
  hint.group = 'topCamera';
  const layout = make(FriendsWindowLayoutComponent, {
    _tabButtonsNode: strip,
    _tabButtonsVerticalOffset: 120,
    _tabButtonsVerticalSpacing: 24,
    _tabContentNode: paper,
    _tabsNode: pages,
    _sidebarIcon: face.icon,
    _spinnerNode: spinner,
    _failedNode: failed.node,
    _retryButton: failed.retry,
    _hint: hint.getComponent(HintComponent),
  });
  // The friends' energy flies here. The room's counter would stand between the title and the close button.
  const energy = purse('energy').attach(interfaceItem('energy'));
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [face.node, strip, pages, spinner, failed.node, energy, hint],
  });
});
