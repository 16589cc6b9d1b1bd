import { definePrefab, instantiateFrom, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { ResourceIconLayoutComponent } from '#scripts/meta/windows/rewards/ResourceIconLayoutComponent';
import { SelectItemWindowLayoutComponent } from '#scripts/meta/windows/select-item/SelectItemWindowLayoutComponent';

/** The item that makes others, and below it those from which the player chooses what it makes. */
export default definePrefab(() => {
  const maker = instantiateFrom('resources/prefabs/windows/layouts/common/resource');
  Object.assign(maker, { name: 'maker', scale: 0.9 });
  const words = localText('body', {
    name: 'words',
    key: 'selectItemText',
    height: 80,
    label: { fontSize: 48, wrap: false },
  });
  const heading = node({
    name: 'heading',
    y: 222,
    height: 170,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 24 })],
    children: [maker, words.node],
  });
  const cards = node({
    name: 'cards',
    y: -70,
    height: 360,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 48 })],
  });
  const choice = make(SelectItemWindowLayoutComponent, {
    _cardsRoot: cards,
    _initiatorIcon: maker.getComponent(ResourceIconLayoutComponent),
  });
  return node({ name: 'content', components: [filling(), choice], children: [heading, cards] });
});
