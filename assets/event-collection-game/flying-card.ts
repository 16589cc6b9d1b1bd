import { definePrefab, make, node } from '@quorvane/stage';
import { albumPicture, albumSkeleton } from '#assets/kit/album/parts';
import { picture } from '#assets/kit/pictures';
import { CollectionGameCardAnimationLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameCardAnimationLayoutComponent';

/** A card that comes out of a pack. Until then it keeps its place among the others, unseen. */
export default definePrefab(() => {
  const glowIfNew = albumSkeleton('card-glow');
  const shine = node({ name: 'shine', scale: 2.4, components: [picture('board/glow')] });
  const card = node({ name: 'card' });
  const flash = node({ name: 'flash', opacity: 200, components: [albumPicture('card/halo')] });
  const moving = node({
    name: 'moving',
    children: [shine, node({ name: 'glow', components: [glowIfNew] }), card, flash],
  });
  const layout = make(CollectionGameCardAnimationLayoutComponent, {
    _cardRoot: card,
    _animationNode: moving,
    _highlightNodes: [shine],
    _topHighlight: flash,
    _glowSpine: glowIfNew,
  });
  return node({
    name: 'flyingCard',
    width: 260,
    height: 372,
    scale: 0,
    components: [layout],
    children: [moving],
  });
});
