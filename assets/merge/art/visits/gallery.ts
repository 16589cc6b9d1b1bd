import {
  at,
  blue,
  full,
  green,
  heap,
  hue,
  orange,
  own,
  pink,
  type Row,
  red,
  teal,
  treasure,
  violet,
  wood,
  yellow,
} from '../brush';

/** Customers order the pink one. */
const woodenPalette = hue('artist-palette', 40);

/** Painting and photographs. */
export const gallery = {
  'paint-tin': [
    own('tin', blue),
    heap(own('tin', red), own('tin', yellow)),
    treasure(full('crate', wood, own('tin', red), own('tin', blue), own('tin', yellow))),
  ],
  palette: [
    own('tube', red),
    [at(woodenPalette, 0.46, 0.56, 0.9), at('paintbrush', 0.7, 0.3, 0.6)],
    treasure([at('framed-picture', 0.5, 0.46, 0.92), at(woodenPalette, 0.76, 0.76, 0.48)]),
  ],
  'artGallery2025-paint-tin': [
    own('tin', violet),
    heap(own('tin', teal), own('tin', orange)),
    treasure(full('tray', teal, own('tin', pink), own('tin', teal), own('tin', orange))),
  ],
  'artGallery2025-palette': [
    // The brush tells it from the hand cream of a makeover.
    [at({ ...own('tube', teal), flip: true }, 0.6, 0.42, 0.86), at('paintbrush', 0.28, 0.66, 0.6)],
    [at(hue('artist-palette', 150), 0.46, 0.56, 0.9), at(hue('paintbrush', 180), 0.7, 0.3, 0.6)],
    treasure([
      at(hue('framed-picture', 60), 0.5, 0.46, 0.92),
      at(hue('artist-palette', 150), 0.76, 0.76, 0.48),
    ]),
  ],
  'photo-camera': ['camera', 'video-camera', treasure('movie-camera')],
  'photo-roll': [
    own('film', '#ffc23d'),
    heap(own('film', '#ffc23d'), own('film', green)),
    treasure('film-frames'),
  ],
} satisfies Record<string, Row>;
