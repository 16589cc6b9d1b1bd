import { SpriteFrame } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { AssetsManagerResource } from '../AssetsManagerResource';
import { AssetsManagerStrategy } from '../AssetsManagerStrategy';

export interface CharactersPlace {
  bundle: string;
  dir: string;
  /** Where the busts are, within the folder of their character. */
  spritePath: string;
  /** Likewise for the round portraits. */
  iconsPath: string;
}

export interface CharacterRequest {
  /** "sprite" for a bust, "icon" for a round portrait. */
  type: string;
  /** The character's number among the dialog characters. */
  character: number;
  /** For busts. All emotions if left out. */
  emotion?: string;
  /** The number of an icon. All icons if it is 0 or left out. */
  index?: number;
  /** For icons that only an event has. */
  eventName?: string;
  description?: string;
}

/** Busts and round portraits of the characters. */
export class AssetsManagerCharactersStrategy extends AssetsManagerStrategy<CharacterRequest> {
  static readonly KEY: string = 'characters';
  static readonly TYPE_SPRITE = 'sprite';
  static readonly TYPE_ICON = 'icon';
  /** There are no such assets yet: requests for them fail. */
  static readonly TYPE_SPINE = 'spine';

  constructor(private readonly place: CharactersPlace) {
    super();
  }

  override getResources(request: CharacterRequest): AssetsManagerResource[] {
    const { bundle } = this.place;
    const [path, isDir] = this.pathOf(request);
    return [{ bundle, path, type: SpriteFrame, isDir, description: request.description ?? '' }];
  }

  private pathOf({
    type,
    character,
    emotion = '',
    index = 0,
    eventName = '',
  }: CharacterRequest): [path: string, isDir: boolean] {
    const { dir, spritePath, iconsPath } = this.place;
    const name = config.general.dialogCharacters[character];
    if (type === AssetsManagerCharactersStrategy.TYPE_SPRITE) {
      const folder = `${dir}/${name}/${spritePath}`;
      return emotion ? [`${folder}/${name}_${emotion}`, false] : [folder, true];
    }
    if (type === AssetsManagerCharactersStrategy.TYPE_ICON) {
      const folder = `${dir}/${name}/${iconsPath}`;
      if (!index) return [folder, true];
      return [`${folder}/${eventName ? `${eventName}-` : ''}${name}-${index}`, false];
    }
    throw new Error(`Unknown asset type "${type}" for the character ${name}`);
  }
}
