import {
  type Darkness,
  DETAIL,
  type DesignLook,
  detailOf,
  type Fixed,
  formerLook,
  pointOf,
  type RoomDesign,
  type Row,
  shellDetail,
  variantOf,
} from '#assets/rooms/art/design';
import { paints } from '#assets/rooms/art/paints';
import { measures, projection, type Space } from '#assets/rooms/art/space';
import { mix } from '../../shapes/pen';
import { box, group, type Ink, oval, type Picture, path, picture, round } from '../../ui/draw';
import { solidsOf } from '../builds';
import type { Builds } from '../builds/kit';
import { dirt } from './ruins';
import { drum, place } from './solids';
import { surface } from './surfaces';
import { outside, pane } from './views';
import { old } from './wear';

const [WIDE, HIGH] = [1280, 720];

/** A picture as large as the room, with the origin in its middle. */
const whole = (draw: (ink: Ink) => string, detail = DETAIL.area): Picture =>
  picture(WIDE * detail, HIGH * detail, (ink) =>
    group({ move: `scale(${detail}) translate(${WIDE / 2} ${HIGH / 2})` }, draw(ink)),
  );

/** Outdoors, the ceiling is so high that the sky is visible. */
const isOutdoors = (space: Space): boolean => measures(space).height > 500;

/**
 * Draws one look of a row: what covers a side of the room, or a thing at its place. `name` determines where
 * an old thing is damaged.
 */
function thing(design: RoomDesign, name: string, row: Row, look: DesignLook, ownBuilds: Builds): Picture {
  const { space, ruin, light } = design;
  if ('pattern' in look)
    return whole((ink) => surface(ink, space, row.area ?? 'floor', look, ruin, light), detailOf(row));
  const at = pointOf(design, row);
  const cord = row.how === 'hangs' ? measures(space).height - at[1] : 0;
  const bodies = solidsOf(look, ownBuilds);
  // What hangs has its upper end at 0. If there are several lamps, each is on its own cord.
  const tops = bodies.filter(({ at: [, y], size: [, high] }) => Math.abs(y + high) < 0.5);
  const hooks = tops.length > 0 ? tops.map(({ at: [x, , z] }) => [x, 0, z] as const) : [[0, 0, 0] as const];
  const cords = hooks.map((hook) => drum(hook, 1.2, cord / row.size, paints.dark));
  // No cords outdoors: without a ceiling they would be very long.
  const solids = [...bodies, ...(cord > 1 && cord < 400 ? cords : [])];
  const { reach, draw } = place(solids, projection(space), {
    at,
    faces: row.faces,
    size: row.size,
    light,
    shadow: row.how === 'stands' || row.how === 'lies' ? 'ground' : row.how === 'onWall' ? 'wall' : 'none',
    isBounded: row.how === 'stands',
    ...(look.isOld && { paint: old(ruin, name, look) }),
  });
  const detail = detailOf(row);
  // Neither side is longer than the room is wide.
  const [width, height] = [Math.min(reach.x, WIDE / 2), Math.min(reach.y, WIDE / 2)].map(
    (half) => 2 * Math.ceil(half * detail),
  );
  return picture(width!, height!, (ink) =>
    group({ move: `translate(${width! / 2} ${height! / 2}) scale(${detail})` }, draw(ink)),
  );
}

function windows({ space, view, windows = [] }: RoomDesign, ink: Ink): string {
  const { toPicture, sizeAt, onGround } = projection(space);
  const size = sizeAt(space.floor);
  const [light, base, deep] = paints.white;
  return windows
    .map(({ x, up = 85, width, height, arched }) => {
      const [px, py] = toPicture([onGround([x, space.floor])[0], up, 0]);
      const [w, h] = [width * size, height * size];
      const top = arched ? w / 2 + 7 : 3;
      return group(
        { move: `translate(${round(px)} ${round(-py)})` },
        box(-w / 2 - 5, -h - 4, w + 16, h + 14, top, { fill: '#33202c', opacity: 0.16 }),
        box(-w / 2 - 8, -h - 8, w + 16, h + 12, top, { fill: ink.down(light, base) }),
        pane(ink, view, w, h, arched),
        path(`M0 0V${round(-h)}M${round(-w / 2)} ${round(-h * 0.56)}H${round(w / 2)}`, {
          stroke: light,
          thick: 4.5,
        }),
        box(-w / 2 - 14, 0, w + 28, 8, 3, { fill: light }),
        box(-w / 2 - 14, 6, w + 28, 4, 2, { fill: deep }),
      );
    })
    .join('');
}

const SUN = '#fff0b0';
const SHADE = '#3a1848';

/** Draws the light that the two panes of each window throw on the floor, away from the sun. */
function beams({ space, windows = [], light }: RoomDesign, ink: Ink): string {
  const { toPicture, onGround } = projection(space);
  const sign = light === 'left' ? 1 : -1;
  const panes = [
    [-0.5, -0.04],
    [0.04, 0.5],
  ] as const;
  return windows
    .flatMap(({ x, width }) => {
      const middle = onGround([x, space.floor])[0];
      return panes.map(([from, to]) => {
        const corners = [
          [from, 30],
          [to, 30],
          [to, 270],
          [from, 270],
        ].map(([share, z]) => {
          const [px, py] = toPicture([middle + share! * width + (sign * z!) / 3, 0, z!]);
          return `${round(px)} ${round(-py)}`;
        });
        return path(`M${corners.join('L')}Z`, {
          fill: ink.down(`${SUN}/0.6`, `${SUN}/0.14`),
          filter: ink.blur(1.5),
        });
      });
    })
    .join('');
}

/**
 * Colour and strength (`bright`) of the sun, and strength of the shade in the lower (`below`) and the upper
 * (`above`) corner on the other side. Outdoors, a stronger shade would turn the sky grey.
 */
const strengths = {
  inside: { sun: SUN, bright: 0.42, below: 0.34, above: 0.24 },
  outside: { sun: '#fffbe8', bright: 0.2, below: 0.24, above: 0.06 },
};

/** Draws the light from one side, and the shade in the corners of the other. */
function lighting({ light, space }: RoomDesign, ink: Ink): string {
  const { sun, bright, below, above } = strengths[isOutdoors(space) ? 'outside' : 'inside'];
  const far = light === 'left' ? 640 : -640;
  const fading = (colour: string, strength: number) =>
    ink.round(`${colour}/${strength}`, `${colour}/${round(strength * 0.45)}`, `${colour}/0`);
  return [
    oval(-far * 0.7, -330, 680, 480, { fill: fading(sun, bright) }),
    oval(far, 360, 680, 440, { fill: fading(SHADE, below) }),
    oval(far, -360, 460, 400, { fill: fading(SHADE, above) }),
  ].join('');
}

/** Draws the night. Each lamp takes it away around itself, and adds some of its colour if it has one. */
function evening({ paint, depth, lights }: Darkness, ink: Ink): string {
  const holes = lights.map(([x, y, radius]) =>
    oval(x, -y, radius, radius * 0.82, { fill: ink.round('#000/1', '#000/0.7', '#000/0') }),
  );
  const night = `<rect x="-640" y="-360" width="1280" height="720" fill="#fff"/>${holes.join('')}`;
  return [
    box(-640, -360, WIDE, HIGH, 0, {
      fill: mix(paints[paint][2], '#140a2c', 0.5),
      opacity: depth,
      mask: ink.mask(night),
    }),
    ...lights.map(([x, y, radius, colour]) => {
      if (!colour) return '';
      const [, base] = paints[colour];
      return oval(x, -y, radius, radius * 0.82, {
        fill: ink.round(`${base}/0.24`, `${base}/0.12`, `${base}/0`),
      });
    }),
  ].join('');
}

/** Draws the sides of the room that are always there, on the view outdoors or on a plain ground. */
function shell(design: RoomDesign, ink: Ink): string {
  const { space, shell, view, ruin, light } = design;
  const sides = (['ceiling', 'walls', 'floor'] as const).flatMap((area) => {
    const look = shell[area];
    return look ? [surface(ink, space, area, look, ruin, light)] : [];
  });
  const behind = isOutdoors(space)
    ? outside(ink, view, -space.floor)
    : box(-640, -360, WIDE, HIGH, 0, { fill: '#d9c3a4' });
  return behind + sides.join('');
}

/** All pictures of a room: its sides, its light and dirt, what is fixed, and every look of every thing. */
export function roomPictures(design: RoomDesign, ownBuilds: Builds = {}): Record<string, Picture> {
  const things = Object.entries(design.things).flatMap(([name, row]) => {
    // Number 0 is the look before the player chooses. What has a single look has none, or is number 0 itself.
    const before = row.looks.length > 1 ? [[`things/${name}-0`, formerLook(row)] as const] : [];
    const looks = row.looks.map((look, i) => [`things/${name}-${variantOf(row, i)}`, look] as const);
    return [...before, ...looks].map(
      ([path, look]) => [path, thing(design, name, row, look, ownBuilds)] as const,
    );
  });
  const fixed = Object.entries({ ...design.fixed, ...design.parts }).map(
    ([name, row]: [string, Fixed]) =>
      [`scene/${name}`, thing(design, name, row, row.looks[0]!, ownBuilds)] as const,
  );
  return {
    'scene/shell': whole((ink) => shell(design, ink), shellDetail(design)),
    ...(design.windows?.length && {
      'scene/windows': whole((ink) => windows(design, ink) + beams(design, ink), DETAIL.thing),
    }),
    'scene/light': whole((ink) => lighting(design, ink), 0.5),
    ...(design.darkness && { 'scene/darkness': whole((ink) => evening(design.darkness!, ink), 0.5) }),
    ...Object.fromEntries(
      dirt(design.ruin, isOutdoors(design.space)).map((draw, i) => [
        `scene/dirt-${i + 1}`,
        whole(draw, DETAIL.rough),
      ]),
    ),
    ...Object.fromEntries([...fixed, ...things]),
  };
}
