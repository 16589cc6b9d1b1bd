import type cards from './cards/en.json';
import type common from './common/en.json';
import type merge from './merge/en.json';
import type meta from './meta/en.json';
import type rooms from './rooms/en.json';
import type windows from './windows/en.json';

type Texts = typeof cards & typeof common & typeof merge & typeof meta & typeof rooms & typeof windows;
/** An interface, so that the compiler's messages say `keyof GameTexts` and don't list thousands of keys. */
interface GameTexts extends Texts {}

/** The keys of all the game's texts except dialogs. */
export type TextKey = keyof GameTexts;

type StartOf<Key, End extends string> = Key extends `${infer Start}${End}` ? Start : never;

/**
 * Everything that has a text of that kind: "halloween" is a `Subject<'Title'>`, because there is a
 * "halloweenTitle".
 */
export type Subject<Kind extends string> = StartOf<TextKey, Kind>;
