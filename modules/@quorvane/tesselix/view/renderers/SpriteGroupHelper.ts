const LEVELLED = /([\w-]+)-(\d+)$/;

export class SpriteGroupHelper {
  /** The folder of an item's pictures: "pool-pump" for "pool-pump-2". */
  static getSpriteGroup<Type extends string | null | undefined>(type: Type): Type | string {
    return type?.match(LEVELLED)?.[1] ?? type;
  }
}
