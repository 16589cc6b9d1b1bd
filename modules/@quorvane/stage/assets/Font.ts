import { Asset } from './Asset';

export class Font extends Asset {
  constructor(readonly family: string) {
    super();
  }
}

/** Lets a game treat its bitmap fonts differently. The stage draws them like any other font. */
export class BitmapFont extends Font {}
