import { isPlainRecord } from '@quorvane/corebits';
import { ResourceExtractor } from './ResourceExtractor';

/** Returns every prefab that a configuration names: each once, and before those nested in its entry. */
export class PrefabResourceExtractor<Resource = string> extends ResourceExtractor<Resource> {
  override extract(config: object): Resource[] {
    const found = new Set<Resource>();
    collect(config, found);
    return [...found];
  }
}

function collect<Resource>(value: object, found: Set<Resource>): void {
  if ('prefab' in value && value.prefab) found.add(value.prefab as Resource);
  for (const member of Object.values(value)) {
    if (Array.isArray(member) || isPlainRecord(member)) collect(member, found);
  }
}
