import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Layout, make, type Node, node, Skeleton, Sprite, Widget } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { emblems, type SeasonTone, seasons } from '#scripts/configs/windows/emblems';
import { GiftRow } from '../GiftRow';
import { GIFT } from '../gift';
import { localText } from '../localText';
import { MostWidthComponent } from '../MostWidthComponent';
import { frameOf, picture, sheet } from '../pictures';
import { at } from '../place';
import { seasonRibbons } from '../seasonRibbon';
import { confetti } from './confetti';

/** The distance of the ribbon from the top of the screen, and of the buttons from the bottom. */
const EDGE = 33;
/** The size of the ribbon's picture, and the height of the empty part at its top. */
const RIBBON = { width: 1095, height: 201, above: 10 };
/** The middle of the gifts, from the lower edge. */
const GIFTS_BOTTOM = 360;
/** The width that the gifts have beside the host. */
export const GIFTS_WIDTH = 1080;

/** The middle of a large button at the bottom, from the edge of the screen. 84 is half the height of one. */
export const FOOTER_BOTTOM = EDGE + 84;

/** The width of the button that leads on. */
export const MAIN_BUTTON_WIDTH = 576;

/** Places the buttons at the lower edge. */
export const onLowerEdge = (): Widget => at({ horizontalCenter: 0, bottom: EDGE });

/** Places what is celebrated above the buttons. */
export const overButton = (): Widget => at({ horizontalCenter: 0, bottom: GIFTS_BOTTOM });

/** Places the host, or his speech, beside the gifts. On a narrow screen he stands nearer to the left edge. */
export const besideGifts = (bottom: number): Widget =>
  make(Widget, { left: 0.145, leftInPercent: true, bottom });

/** Words on a wide ribbon at the top. It is invisible until the window lets it bounce in. */
export function awardsBanner(key: TextKey | '' = '') {
  const words = localText('title', {
    name: 'words',
    key,
    y: 13,
    width: 880,
    height: 120,
    label: { fontSize: 90, overflow: 'shrink', wrap: false },
  });
  const banner = node({
    name: 'header',
    width: RIBBON.width,
    height: RIBBON.height,
    opacity: 0,
    scale: 0.6,
    components: [sheet('ribbons/pink')],
    children: [words.node],
  });
  // The ribbon has a place of its own, so that it can grow from its middle.
  const top = EDGE - RIBBON.above + RIBBON.height / 2;
  const place = node({ name: 'top', components: [at({ horizontalCenter: 0, top })], children: [banner] });
  return { node: banner, place, label: words.label };
}

/** A banner that is there from the beginning. */
export function steadyBanner(key: TextKey | '' = '') {
  const banner = awardsBanner(key);
  Object.assign(banner.node, { opacity: 255, scale: 1 });
  return banner;
}

/** A banner in an event's colour. `ribbon` chooses it by the name of the event's emblem. */
export function eventBanner() {
  const banner = steadyBanner();
  const tones: Partial<Record<string, SeasonTone>> = seasons;
  const ribbon = make(IconComponent, {
    _iconSprite: banner.node.getComponent(Sprite),
    _icons: emblems.map((name) => new KeySpriteFrame(name, frameOf(seasonRibbons[tones[name] ?? 'pink']))),
  });
  banner.node.attach(ribbon);
  return { ...banner, ribbon };
}

/** A row for gifts above the button, with rays behind it. The window's component adds the gifts to `row`. */
export function awardsGifts(): { place: Node; row: Node } {
  const layout = make(Layout, { type: 'row', resize: 'container', spacingX: GIFT.step - GIFT.size });
  const row = node({
    name: 'rewards',
    height: GIFT.size,
    components: [layout, make(MostWidthComponent, { width: GIFTS_WIDTH }), make(GiftRow)],
  });
  const place = node({
    name: 'gifts',
    components: [overButton()],
    children: [awardsRays(0), row],
  });
  return { place, row };
}

/** Light behind what is celebrated. */
export const awardsRays = (y: number): Node =>
  node({ name: 'rays', y, scale: 3.6, opacity: 110, components: [picture('board/rays')] });

/** Showers of paper over the whole width. The window starts them one after the other. */
export function awardsConfetti(): { place: Node; skeletons: Skeleton[] } {
  const showers = [0, 620, -620].map((x, index) =>
    node({ name: `confetti${index}`, x, active: false, components: [confetti(index, 900)] }),
  );
  return {
    place: node({ name: 'sky', components: [at({ horizontalCenter: 0, top: -40 })], children: showers }),
    skeletons: showers.map((each) => each.getComponent(Skeleton)!),
  };
}

/** The same confetti for windows that don't start it themselves: it falls as soon as the window is there. */
export function fallingConfetti(): Node {
  const { place, skeletons } = awardsConfetti();
  for (const shower of skeletons) {
    Object.assign(shower, { defaultAnimation: 'firework', loop: false });
    shower.node.active = true;
  }
  return place;
}
