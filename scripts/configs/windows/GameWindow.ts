import type { WindowOptions } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';

/** Options that are shown, by whichever part of a window has them. All others are for the program. */
interface Words {
  title?: TextKey;
  label?: TextKey | '';
  text?: TextKey;
  textKey?: TextKey;
  warning?: TextKey;
  letterContent?: TextKey;
  emptyMessage?: TextKey;
  itemLocale?: TextKey;
  adsButtonLabel?: TextKey;
}

/** What a part of a window is told. */
export interface Part extends Words {
  readonly [option: string]: Option;
}
type Option = Part | readonly Option[] | string | number | boolean | symbol | undefined;

/** A row of the game's windows: whatever is written in it has a text. */
export interface GameWindow extends WindowOptions {
  layouts?: Readonly<Record<string, Part>>;
}
