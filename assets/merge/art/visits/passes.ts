import { at, bronze, gold, mark, own, type Row, steel, treasure } from '../brush';

/** A season's pass: its medals, and the boxes they come in. */
function pass<Name extends string>(name: Name, paint: string, sign: string) {
  const medal = (metal: string) => own('medal', metal, at(sign, 0.5, 0.63, 0.38));
  const rows: Record<string, Row> = {
    [`${name}-medalbox`]: [
      mark(own('case', paint), medal(bronze), 0.58, 0.62),
      mark(own('chest', paint), medal(steel), 0.36, 0.54),
      treasure(own('chest-open', paint, at(medal(gold), 0.5, 0.3, 0.86))),
    ],
    [`${name}-medal`]: [medal(bronze), medal(steel), treasure(medal(gold))],
  };
  return rows as Record<`${Name}-${'medalbox' | 'medal'}`, Row>;
}

export const passes = {
  ...pass('autumnpass', '#e0803a', 'maple-leaf'),
  ...pass('winterpass', '#5fa8f0', 'snowflake'),
  ...pass('springpass', '#7fc96a', 'cherry-blossom'),
  ...pass('summerpass', '#2fb5c9', 'sun'),
};
