import type { PlainRecord } from '@quorvane/corebits';
import { type Publication, PublicationResolver } from './PublicationResolver';

export interface ImagePublicationOptions {
  /** Image addresses by publication key, with placeholders such as `{{name}}`. */
  map?: Readonly<Record<string, string>>;
  /** Values of the placeholders, unless `resolve` gets others. */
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

  /** Fills in only the first placeholder of each name. */
  override resolve(key: string, options: PlainRecord): Publication {
    let image = this.map[key];
    for (const [name, value] of Object.entries({ ...this.params, ...options })) {
      // Given as a text, a value such as "$&" would have a special meaning.
      image = image?.replace(`{{${name}}}`, () => String(value));
    }
    return { image };
  }
}
