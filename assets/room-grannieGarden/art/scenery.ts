import { box, oval, type Picture, picture } from '#tools/art/ui/draw';

/**
 * The places that stay bright in the evening: the terrace, the gate, the pavilion and the tree. x, y and
 * radius in the small picture of the darkness.
 */
const lights = [
  [17, 18, 11],
  [28.5, 18, 8],
  [38, 18, 11],
  [50, 19, 9],
] as const;

export const pictures = (): Record<string, Picture> => ({
  'scene/evening': picture(64, 36, (ink) => {
    const holes = lights.map(([x, y, radius]) =>
      oval(x, y, radius, radius * 0.8, { fill: ink.round('#000/0.9', '#000/0.6', '#000/0') }),
    );
    const night = `<rect width="64" height="36" fill="#fff"/>${holes.join('')}`;
    return (
      box(0, 0, 64, 36, 0, { fill: '#23306e', opacity: 0.46, mask: ink.mask(night) }) +
      lights
        .map(([x, y, radius]) =>
          oval(x, y, radius, radius * 0.8, { fill: ink.round('#ffc46a/0.3', '#ffb45a/0.1', '#ffb45a/0') }),
        )
        .join('')
    );
  }),
});
