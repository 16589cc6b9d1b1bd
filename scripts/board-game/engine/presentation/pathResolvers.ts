import type { Entity } from '@quorvane/tesselix/engine';
import { SpritePathResolver } from '@quorvane/tesselix/view';

const within = (basePath: string, name: string): string => (basePath ? `${basePath}/${name}` : name);

/** Gives every entity the same picture. */
export class DirectSpritePathResolver extends SpritePathResolver {
  constructor(private readonly _path: string) {
    super();
  }

  override getSpritePath(): string {
    return this._path;
  }
}

interface MapOptions {
  basePath?: string;
  /** Keyed by entity type. The picture of any other type is named after it. */
  paths?: Readonly<Record<string, string>>;
}

export class EntityTypeMapSpritePathResolver extends SpritePathResolver {
  constructor(private readonly _options: MapOptions = {}) {
    super();
  }

  override getSpritePath({ type }: Entity): string {
    const { basePath = '', paths = {} } = this._options;
    return within(basePath, paths[type] ?? type);
  }
}

/** Each entity's picture is named after its type. Not used yet. */
export class EntityTypeSpritePathResolver extends SpritePathResolver {
  constructor(private readonly _options: Pick<MapOptions, 'basePath'> = {}) {
    super();
  }

  override getSpritePath({ type }: Entity): string {
    return within(this._options.basePath ?? '', type);
  }
}
