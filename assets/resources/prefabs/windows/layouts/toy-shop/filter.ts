import { KeyNode } from '@quorvane/playrig';
import { Button, definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { ToyShopFilterComponent } from '#scripts/meta/windows/toy-shop/ToyShopFilterComponent';

const TAB = { width: 230, height: 122 };
const signs = { toys: 'icons/gift', stars: 'icons/star', garlands: 'icons/sparkle' };

/** A tab for one group. Its options name the sign on it. */
export default definePrefab(() => {
  const pictures = Object.entries(signs).map(([key, icon]) =>
    node({ name: key, y: 4, scale: 0.9, active: false, components: [picture(icon)] }),
  );
  const open = node({ name: 'open', ...TAB, active: false, components: [sheet('tabs/active')] });
  const words = localText('body', {
    name: 'words',
    key: 'toyShopLocked',
    width: 440,
    height: 70,
    label: { fontSize: 36, overflow: 'shrink', wrap: false },
  });
  const hint = node({
    name: 'hint',
    y: 112,
    width: 490,
    height: 96,
    active: false,
    components: [sheet('panels/cream')],
    children: [words.node],
  });
  const tab = make(ToyShopFilterComponent, {
    _selectedMark: open,
    _hint: hint,
    _nodes: pictures.map((node) => new KeyNode(node.name, node)),
  });
  const root = node({
    name: 'filter',
    ...TAB,
    components: [sheet('tabs/idle'), make(Button, { transition: 'scale' }), tab],
    children: [open, ...pictures, hint],
  });
  callOnTap(root, tab, 'onClick');
  return root;
});
