import { doraviHair } from '#assets/rooms/art/hairstyles';
import { type Builds, ball, block, drum, prop } from '#tools/art/rooms/builds/kit';
import { wardrobe } from '#tools/art/rooms/builds/wardrobe';

export const builds: Builds = {
  ...wardrobe('Doravi', doraviHair),
  /** Every lid has another colour. */
  hatBoxes: ({ main, trim, accent }) => [
    drum([0, 0, 0], 62, 48, main),
    drum([0, 48, 0], 65, 11, trim),
    drum([8, 59, 0], 46, 38, accent),
    drum([8, 97, 0], 49, 9, main),
    prop('ribbon', 8, 100, 8, 52),
    drum([84, 0, 26], 34, 36, trim),
    drum([84, 36, 26], 36, 8, accent),
  ],
  cushions: ({ main, trim, accent }) => [
    drum([0, 0, 0], 46, 32, main),
    drum([0, 30, 0], 46, 8, trim, 42),
    ball([0, 36, 0], 5, accent),
    block([-14, 38, 6], [40, 12, 30], accent, 6),
    prop('high-heeled-shoe', 16, 37, 14, 30),
  ],
};
