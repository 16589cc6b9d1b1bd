import { SpriteFrame } from '@quorvane/stage';
import type { AssetsManagerResource } from '#scripts/assets-manager/AssetsManagerResource';
import { AssetsManagerStrategy } from '#scripts/assets-manager/AssetsManagerStrategy';

const DIRS = { collection: 'collections', card: 'cards', 'card-background': 'card-backgrounds' } as const;

type Kind = keyof typeof DIRS;

interface CardPictureRequest {
  type: Kind;
  id?: string;
  /** The season's bundle. Backgrounds don't need it, as all seasons share them. */
  bundle?: string;
  /** The colour of a background, as "#rrggbb". Its file is named after it. */
  style?: string;
}

interface Options {
  /** Holds what all seasons share. */
  bundle: string;
  dirs?: Readonly<Partial<Record<Kind, string>>>;
}

/** Knows where the pictures of cards and pages are. */
export class CollectionEventGameAssetsStrategy extends AssetsManagerStrategy<CardPictureRequest> {
  static readonly KEY = 'collection-event-game';
  static readonly TYPE_COLLECTION = 'collection';
  static readonly TYPE_CARD = 'card';
  static readonly TYPE_CARD_BACKGROUND = 'card-background';

  constructor(private readonly options: Options) {
    super();
  }

  override getResources({ type, id, bundle = '', style }: CardPictureRequest): AssetsManagerResource[] {
    const dir = { ...DIRS, ...this.options.dirs }[type];
    const isShared = type === CollectionEventGameAssetsStrategy.TYPE_CARD_BACKGROUND;
    const name = isShared ? (style?.slice(1) ?? 'empty') : id;
    return [{ bundle: isShared ? this.options.bundle : bundle, path: `${dir}/${name}`, type: SpriteFrame }];
  }
}
