import { Button, definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { frameOf, picture, sheet } from '#assets/kit/pictures';
import { GrayscaleButtonComponent } from '#scripts/meta/components/GrayscaleButtonComponent';
import { ChapterTabButtonComponent } from '#scripts/meta/windows/journal/ChapterTabButtonComponent';

const TAB = { width: 190, height: 122 };

/** The number of a chapter, with a padlock until the player gets there. */
export default definePrefab(() => {
  const paper = sheet('tabs/idle');
  const number = localText('body', { name: 'number', y: 4, label: { fontSize: 54, wrap: false } });
  const lock = node({
    name: 'lock',
    x: 52,
    y: 10,
    scale: 0.8,
    active: false,
    components: [picture('marks/lock')],
  });
  const tab = make(ChapterTabButtonComponent, {
    _toggledSpriteFrame: frameOf('tabs/active'),
    _defaultSpriteFrame: frameOf('tabs/idle'),
    _label: number.label,
    _backgroundSprite: paper,
    _lockedIcon: lock,
  });
  const root = node({
    name: 'chapter',
    ...TAB,
    components: [paper, make(Button, { transition: 'scale' })],
    children: [number.node, lock],
  });
  tab._grayscaleComponent = make(GrayscaleButtonComponent, { _grayscaleItems: [root] });
  root.attach(tab._grayscaleComponent).attach(tab);
  callOnTap(root, tab, 'handleClick');
  return root;
});
