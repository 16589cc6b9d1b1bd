/** Finds what a configuration needs loaded. The base finds nothing. */
export class ResourceExtractor<Resource = unknown> {
  extract(_config: object): Resource[] {
    return [];
  }
}
