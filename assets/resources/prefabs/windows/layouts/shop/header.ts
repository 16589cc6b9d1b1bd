import { definePrefab, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { ribbon } from '#assets/kit/windows/gameHeader';
import { HeaderWindowLayoutComponent } from '#scripts/meta/windows/common/HeaderWindowLayoutComponent';

/** The width of one piece of the awning, and the number of pieces that span the widest phone. */
const [PIECE, PIECES] = [244, 13];

/** The title of a shop, on a ribbon in front of an awning. */
export default definePrefab(() => {
  const pieces = Array.from({ length: PIECES }, (_, index) =>
    node({ name: 'piece', x: (index - (PIECES - 1) / 2) * PIECE, components: [picture('shop/awning')] }),
  );
  const awning = node({
    name: 'awning',
    height: 176,
    components: [at({ horizontalCenter: 0, top: 0 })],
    children: pieces,
  });
  const { node: front, title } = ribbon('blue', 760);
  return node({
    name: 'header',
    components: [filling(), make(HeaderWindowLayoutComponent, { _title: title })],
    children: [awning, front],
  });
});
