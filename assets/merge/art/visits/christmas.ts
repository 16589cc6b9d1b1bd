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
    own('fireplace', '#9a90a0', at('wood', 0.5, 0.76, 0.4)),
    own('fireplace', '#c9715a', at('fire', 0.5, 0.66, 0.5)),
    [
      own('fireplace', '#c9715a', at('fire', 0.5, 0.68, 0.5)),
      at(own('garland', red), 0.5, 0.32, 0.94),
      at(own('stocking', red), 0.2, 0.58, 0.5),
      at(own('stocking', green), 0.84, 0.58, 0.5),
    ],
    treasure([
      own('fireplace', '#d94f4f', at('fire', 0.5, 0.68, 0.46)),
      at('christmas-tree', 0.27, 0.66, 0.5),
      at('wrapped-gift', 0.78, 0.76, 0.4),
    ]),
  ],
  'xmas2024-sweets': [
    [own('cane', red), at('ribbon', 0.42, 0.62, 0.5)],
    [own('gingerbread', '#a8653a'), at(own('santahat', red), 0.52, 0.14, 0.42)],
    own('gingerhouse', '#3fa55a'),
    treasure(own('jar', red, at(own('cane', red), 0.4, 0.6, 0.5), at('candy', 0.64, 0.68, 0.42))),
  ],
  'xmas2024-supersweets': [
    treasure(full('gift-open', red, own('cane', red), own('gingerbread', '#c9824a'), 'lollipop')),
  ],
  'xmas2024-coal': [own('coal', '#5b5570')],
} satisfies Record<string, Row>;
