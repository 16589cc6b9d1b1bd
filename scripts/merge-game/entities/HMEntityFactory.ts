import { type Entity, EntityFactory, type Options } from '@quorvane/tesselix/engine';

/** Creates `options.overrideType`, if given, instead of the requested type. */
export class HMEntityFactory extends EntityFactory {
  override create(type: string, options: Options = {}): Entity {
    return super.create((options['overrideType'] as string | undefined) || type, options);
  }
}
