import { WindowLayoutComponent } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { albumPicture, onColour } from '#assets/kit/album/parts';
import { picture } from '#assets/kit/pictures';
import type { TextKey } from '#assets/locales/TextKey';

/** Explains the stars on a pack, and what the stars of spare cards can buy. */
export default definePrefab(() => {
  const pack = node({ name: 'pack', x: -400, y: 20, components: [albumPicture('pack/3')] });
  const tearOffStrip = node({ name: 'strip', x: -400, y: 198, components: [albumPicture('strip/3')] });
  const line = (name: string, key: TextKey, y: number, icon: string) => [
    node({ name: `${name}Icon`, x: -120, y, scale: 1.1, components: [picture(icon)] }),
    onColour({ name, key, x: 290, y, width: 680, height: 150, size: 44, wrap: true }).node,
  ];
  return node({
    name: 'slide',
    components: [make(WindowLayoutComponent)],
    children: [
      pack,
      tearOffStrip,
      ...line('stars', 'howToReadStars', 130, 'icons/star'),
      ...line('spare', 'howToSpendStars', -70, 'icons/cart'),
    ],
  });
});
