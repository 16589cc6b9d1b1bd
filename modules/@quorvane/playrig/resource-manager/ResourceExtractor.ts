/** Finds the resources that a configuration needs. The base class finds nothing. */
export class ResourceExtractor<Resource = unknown> {
  extract(_config: object): Resource[] {
    return [];
  }
}
