import { Asset } from './Asset';

export class Font extends Asset {
  constructor(
    readonly family: string,
    readonly url = '',
  ) {
    super();
    this.name = family;
  }
}

/** Its letters are kept as pictures: cheap for texts that change all the time. */
export class BitmapFont extends Font {}
