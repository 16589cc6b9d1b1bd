import type { PlainRecord } from '@quorvane/corebits';

/** What a player shares on a social network: in this game a `message` and the address of an `image`. */
export type Publication = PlainRecord;

/** Provides some members of a publication. */
export abstract class PublicationResolver {
  /** `key` names the publication, such as "invite". `options` are the values for placeholders in it. */
  abstract resolve(key: string, options: PlainRecord): Publication | null | undefined;
}
