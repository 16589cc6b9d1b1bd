import { Button, make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { localText } from '../localText';
import { sheet } from '../pictures';

interface TapButton {
  node: Node;
  button: Button;
  label: LocalisedLabel | null;
}

/** `rise` is how far above the button's middle its face lies, because of the rim below it. */
const SIZES = {
  '': { width: 340, height: 128, fontSize: 54, rise: 9 },
  '-large': { width: 460, height: 168, fontSize: 72, rise: 12 },
} as const;

/**
 * A plain button. Unlike that of `readyButton`, it shows no spinner while a tap is handled, and can be tapped
 * again meanwhile.
 */
export function tapButton(
  name: string,
  paint: string,
  key: TextKey | '' = '',
  size: keyof typeof SIZES = '',
  width: number = SIZES[size].width,
): TapButton {
  const { height, fontSize, rise } = SIZES[size];
  const caption = localText('button', {
    name: 'caption',
    key,
    y: rise,
    width: width - 50,
    height: height - 38,
    label: { fontSize, overflow: 'shrink', wrap: false },
  });
  const button = make(Button, { transition: 'scale' });
  const root = node({
    name,
    width,
    height,
    components: [sheet(`buttons/${paint}${size}`), button],
    children: [caption.node],
  });
  return { node: root, button, label: caption.label };
}
