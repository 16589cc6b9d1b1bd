import { type Node, node } from '@quorvane/stage';
import type { SeasonTone } from '#scripts/configs/windows/emblems';
import { sheet } from './pictures';
import { at } from './place';

/** Blue, green and red are the headers of the wooden windows. */
export const seasonRibbons: Readonly<Record<SeasonTone, string>> = {
  pink: 'ribbons/pink',
  yellow: 'ribbons/yellow',
  orange: 'ribbons/orange',
  blue: 'windows/woodSmall/header',
  purple: 'ribbons/purple',
  green: 'windows/woodAdaptive/header',
  red: 'windows/wood/header',
};

/** A ribbon without words: one of the window's layouts lays the title over it. */
export const seasonRibbon = (tone: SeasonTone): Node =>
  node({
    name: 'ribbon',
    width: 760,
    height: 160,
    components: [sheet(seasonRibbons[tone]), at({ horizontalCenter: 0, top: 0 })],
  });
