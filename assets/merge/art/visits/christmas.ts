import { at, full, green, own, type Row, red, treasure } from '../brush';

/** Punch, fireplace and sweets. */
export const christmas = {
  'closed-xmas-punch': [[own('bowl', '#e04a5f'), own('cauldron-lid', green)]],
  'open-xmas-punch': [
    own('bowl', '#e04a5f', at('tangerine', 0.36, 0.34, 0.36), at('cherries', 0.64, 0.32, 0.36)),
  ],
  'closed-xmas-big-punch': [
    [own('bowl', '#8a3fd0'), own('cauldron-lid', red), at('snowflake', 0.5, 0.64, 0.34)],
  ],
  'open-xmas-big-punch': [
    treasure([
      own(
        'bowl',
        '#8a3fd0',
        at('tangerine', 0.3, 0.34, 0.36),
        at('strawberry', 0.5, 0.28, 0.38),
        at('cherries', 0.7, 0.32, 0.36),
      ),
      at('snowflake', 0.5, 0.64, 0.34),
    ]),
  ],
  'xmas2024-fireplace': [
    own('fireplace', '#b0887a'),
    own('fireplace', '#c9715a', at('fire', 0.5, 0.68, 0.42)),
    [
      own('fireplace', '#c9715a', at('fire', 0.5, 0.68, 0.42)),
      at(own('stocking', red), 0.2, 0.44, 0.44),
      at(own('stocking', green), 0.8, 0.44, 0.44),
    ],
    treasure([
      own('fireplace', '#d94f4f', at('fire', 0.5, 0.68, 0.46)),
      at('christmas-tree', 0.2, 0.62, 0.5),
      at('wrapped-gift', 0.8, 0.78, 0.4),
    ]),
  ],
  'xmas2024-sweets': [
    own('cane', red),
    own('gingerbread', '#c9824a'),
    own('house', '#c9824a', at('candy', 0.5, 0.72, 0.36)),
    treasure(own('jar', red, at(own('cane', red), 0.4, 0.6, 0.5), at('candy', 0.64, 0.68, 0.42))),
  ],
  'xmas2024-supersweets': [
    treasure(full('gift-open', red, own('cane', red), own('gingerbread', '#c9824a'), 'lollipop')),
  ],
  'xmas2024-coal': [own('coal', '#5b5570')],
} satisfies Record<string, Row>;
