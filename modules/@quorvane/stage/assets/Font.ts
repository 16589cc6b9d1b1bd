import { Asset } from './Asset';

export class Font extends Asset {
  constructor(readonly family: string) {
    super();
  }
}

/** For texts that change all the time. It is drawn like any other font. */
export class BitmapFont extends Font {}
