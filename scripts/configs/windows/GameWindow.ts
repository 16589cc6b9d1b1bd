import type { WindowOptions } from '@quorvane/playrig';
import type { TextKey } from '#assets/locales/TextKey';

/** Options that hold the key of a text, in whatever part they appear. */
interface Words {
  title?: TextKey;
  /** Empty for a button whose text is set while the game runs, such as a price. */
  label?: TextKey | '';
  text?: TextKey;
  textKey?: TextKey;
  warning?: TextKey;
  letterContent?: TextKey;
  emptyMessage?: TextKey;
  itemLocale?: TextKey;
  adsButtonLabel?: TextKey;
}

/** The options of one part of a window. */
export interface Part extends Words {
  readonly [option: string]: Option;
}
type Option = Part | readonly Option[] | string | number | boolean | symbol | undefined;

/** One window of the game. The compiler checks that all its texts exist. */
export interface GameWindow extends WindowOptions {
  layouts?: Readonly<Record<string, Part>>;
}
