import type { PlainRecord } from '@quorvane/corebits';
import type { Publication, PublicationManager } from '../../../publication-manager';
import { Action, type ActionOptions } from '../../Action';

interface Sharer {
  share(publication: Publication): Promise<unknown>;
}

export interface PublicationActionOptions extends ActionOptions {
  /** "request" does nothing. */
  type: 'share' | 'request';
  /** The publication's key. */
  key: string;
  /** For the resolvers that put the publication together. */
  shareOptions?: PlainRecord;
  publicationManager: PublicationManager;
  socialService: { getCurrentAdapter(): Sharer | null | undefined };
}

/** Shares a publication where there is a social platform. */
export class PublicationAction extends Action<PublicationActionOptions> {
  static readonly TYPE_SHARE = 'share';
  static readonly TYPE_REQUEST = 'request';

  override async run(): Promise<unknown> {
    const { type, key, shareOptions, publicationManager, socialService } = this.options;
    const adapter = socialService.getCurrentAdapter();
    const publication = publicationManager.getPublication(key, shareOptions);
    return type === PublicationAction.TYPE_SHARE ? adapter?.share(publication) : undefined;
  }
}
