import { type Entity, EntityFactory, type Options } from '@quorvane/tesselix/engine';

/** Whoever orders an item may have another one made in its place. */
export class HMEntityFactory extends EntityFactory {
  override create(type: string, options: Options = {}): Entity {
    return super.create((options['overrideType'] as string | undefined) || type, options);
  }
}
