import { Button, definePrefab, make, node } from '@quorvane/stage';
import { onColour } from '#assets/kit/album/parts';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { CollectionGameCardInfoLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameCardInfoLayoutComponent';
import { CollectionGameCardsWindowAnimationController } from '#scripts/meta/windows/collection/CollectionGameCardsWindowAnimationController';

/** A single card, shown large. */
export default definePrefab(() => {
  const rays = node({ name: 'rays', y: 40, scale: 3, opacity: 120, components: [picture('board/rays')] });
  const card = node({ name: 'card', y: 40, scale: 2.1 });
  const hint = onColour({ name: 'hint', key: 'tapToClose', y: -446, width: 900, height: 80, size: 46 });
  const controller = make(CollectionGameCardsWindowAnimationController);
  const button = make(Button);
  const layout = make(CollectionGameCardInfoLayoutComponent, {
    _background: button,
    _cardRoot: card,
    _animationController: controller,
  });
  return node({
    name: 'content',
    components: [filling(), button, controller, layout],
    children: [rays, card, hint.node],
  });
});
