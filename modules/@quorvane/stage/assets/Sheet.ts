import { Texture } from './Texture';

/** Pictures that lie on one image. It is fetched when one of them is first looked at, not when it is loaded. */
export class Sheet extends Texture {
  private file: Promise<Blob> | null = null;

  constructor(
    width: number,
    height: number,
    url: string,
    private readonly download: () => Promise<Blob>,
  ) {
    super(width, height, null, url);
  }

  /** Ahead of time, so that nobody waits for the network later. A failure is not remembered. */
  fetch(): Promise<Blob> {
    if (this.file) return this.file;
    const file = this.download();
    this.file = file;
    file.catch(() => {
      this.file = null;
    });
    return file;
  }

  /** For a file that can't be read: perhaps it was cut off on its way. */
  forget(): void {
    this.file = null;
  }
}
