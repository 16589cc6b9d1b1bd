import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { CharacterSpriteViewComponent } from '#scripts/meta/components/characters/CharacterSpriteViewComponent';
import { CharacterLayoutComponent } from '#scripts/meta/windows/common/CharacterLayoutComponent';

/** Somebody beside the window. Who it is and how he feels comes with the content. */
export default definePrefab(() => {
  const sprite = make(Sprite, { sizeMode: 'raw' });
  const view = make(CharacterSpriteViewComponent, { _character: '', _sprite: sprite });
  const picture = node({ name: 'picture', anchorY: 0, x: 250, components: [sprite, view] });
  return node({
    name: 'character',
    components: [make(CharacterLayoutComponent, { _characterView: view })],
    children: [picture],
  });
});
