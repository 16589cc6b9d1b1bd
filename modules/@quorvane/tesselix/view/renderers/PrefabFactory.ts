import { instantiateFrom, Node, type Prefab } from '@quorvane/stage';

/** A loaded prefab, or the address "bundle/path" of one. */
export type PrefabSource = Prefab | Node | string;

/** Makes view nodes by the names that a board gives to its prefabs. */
export class PrefabFactory {
  private readonly _prefabs: Record<string, PrefabSource>;
  private readonly _defaultPrefab?: string;

  constructor(
    prefabs: Readonly<Record<string, PrefabSource>> = {},
    { defaultPrefab }: { defaultPrefab?: string } = {},
  ) {
    this._prefabs = { ...prefabs };
    this._defaultPrefab = defaultPrefab;
  }

  /** An unknown key gets the prefab whose key is `defaultPrefab`, or an empty node. */
  createNode(key: string): Node {
    const prefab = this._prefabs[key] ?? this._prefabs[this._defaultPrefab ?? ''];
    return prefab ? instantiateFrom(prefab) : new Node();
  }

  setPrefabs(prefabs: Readonly<Record<string, PrefabSource>>): void {
    Object.assign(this._prefabs, prefabs);
  }
}
