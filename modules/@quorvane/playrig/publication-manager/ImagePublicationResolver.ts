import type { PlainRecord } from '@quorvane/corebits';
import { type Publication, PublicationResolver } from './PublicationResolver';

export interface ImagePublicationOptions {
  /** Picture addresses by publication; "{{name}}" stands for a value. */
  map?: Readonly<Record<string, string>>;
  params?: PlainRecord;
}

export class ImagePublicationResolver extends PublicationResolver {
  private readonly map: Readonly<Record<string, string>>;
  private readonly params: PlainRecord;

  constructor({ map = {}, params = {} }: ImagePublicationOptions = {}) {
    super();
    this.map = map;
    this.params = params;
  }

  /** Each placeholder is filled once; a second one of the same name stays. */
  override resolve(key: string, options: PlainRecord): Publication {
    let image = this.map[key];
    for (const [name, value] of Object.entries({ ...this.params, ...options })) {
      image = image?.replace(`{{${name}}}`, () => String(value));
    }
    return { image };
  }
}
