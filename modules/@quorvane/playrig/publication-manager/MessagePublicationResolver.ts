import type { PlainRecord } from '@quorvane/corebits';
import type { TranslationService } from '../i18n';
import { type Publication, PublicationResolver } from './PublicationResolver';

/** Translates a publication's members: for "invite", the member `message` is the text "invite.message". */
export class MessagePublicationResolver extends PublicationResolver {
  private readonly i18n: Pick<TranslationService, 't'>;
  private readonly keys: readonly string[];

  constructor({ i18n, keys = [] }: { i18n: Pick<TranslationService, 't'>; keys?: readonly string[] }) {
    super();
    this.i18n = i18n;
    this.keys = keys;
  }

  override resolve(key: string, options: PlainRecord): Publication {
    return Object.fromEntries(this.keys.map((name) => [name, this.i18n.t(`${key}.${name}`, options)]));
  }
}
