import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { RoomOffersModule } from '#scripts/meta/modules/room-offers/RoomOffersModule';
import type { AssetsManagerResource } from '../AssetsManagerResource';
import { AssetsManagerCharactersStrategy, type CharactersPlace } from './AssetsManagerCharactersStrategy';
import { ofCurrentRoom } from './ofCurrentRoom';

/** The images of a character to preload: icons by number, busts by emotion. True stands for all. */
export interface CharacterPreload {
  icons?: true | readonly number[];
  sprite?: true | readonly string[];
}

/** By the character's number. */
export type CharactersPreload = Readonly<Record<string, CharacterPreload>>;

interface CharacterLook {
  character: number;
  emotion: string;
}

interface PreloadCharactersOptions extends CharactersPlace {
  defaultPreloadConfig: CharactersPreload;
  /** By room id. */
  roomsPreloadConfig: Readonly<Record<string, CharactersPreload>>;
  /** By event name. */
  eventsPreloadConfig: Readonly<Record<string, CharactersPreload>>;
  /** The character that the journal shows for each room, by room id. */
  journalCharactersConfig: Readonly<Record<string, CharacterLook>>;
  journalPreloadCondition: { check(): boolean };
  /** The character in the window that offers a room's pack, by room id. */
  roomPackCharactersConfig: Readonly<Record<string, CharacterLook>>;
  roomOffersModule: Pick<RoomOffersModule, 'getRoomPackWindowContent'>;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
  userStorage: Pick<UserStorage, 'getParam'>;
}

export interface PreloadRequest {
  /** Includes the pictures for the journal, even if the player can't open it soon. */
  preload?: boolean;
  /** Ignored. The compiler demands a field that the requests of the base classes have, too. */
  description?: string;
}

const { TYPE_ICON, TYPE_SPRITE } = AssetsManagerCharactersStrategy;

/** The characters that the player may meet at any moment. */
export class AssetsManagerPreloadCharactersStrategy extends AssetsManagerCharactersStrategy {
  static override readonly KEY = 'preload-characters';

  constructor(private readonly options: PreloadCharactersOptions) {
    super(options);
  }

  override getResources({ preload }: PreloadRequest): AssetsManagerResource[] {
    const { defaultPreloadConfig, roomsPreloadConfig, userStorage } = this.options;
    return [
      ...this.all(defaultPreloadConfig),
      ...this.ofEvents(),
      ...this.all(ofCurrentRoom(roomsPreloadConfig, userStorage) ?? {}),
      ...(preload || this.options.journalPreloadCondition.check() ? this.ofJournal() : []),
      ...this.ofRoomPack(),
    ];
  }

  private ofEvents(): AssetsManagerResource[] {
    const { eventsPreloadConfig, eventGameManager } = this.options;
    return Object.entries(eventsPreloadConfig)
      .filter(([name]) => eventGameManager.getEventByName(name)?.isAvailable)
      .flatMap(([name, characters]) => this.all(characters, name));
  }

  private ofJournal(): AssetsManagerResource[] {
    return Object.values(this.options.journalCharactersConfig).flatMap((look) => this.bust(look));
  }

  private ofRoomPack(): AssetsManagerResource[] {
    const offer = this.options.roomOffersModule.getRoomPackWindowContent();
    const look = offer && this.options.roomPackCharactersConfig[offer.roomId];
    return look ? this.bust(look) : [];
  }

  private bust({ character, emotion }: CharacterLook): AssetsManagerResource[] {
    return this.one(character, { sprite: [emotion] });
  }

  private all(characters: CharactersPreload, eventName?: string): AssetsManagerResource[] {
    return Object.entries(characters).flatMap(([number, parts]) =>
      this.one(Number(number), parts, eventName),
    );
  }

  private one(
    character: number,
    { icons = [], sprite = [] }: CharacterPreload,
    eventName?: string,
  ): AssetsManagerResource[] {
    // The index 0 and the empty emotion stand for the whole folder.
    return [
      ...(icons === true ? [0] : icons).flatMap((index) =>
        super.getResources({ type: TYPE_ICON, character, index, eventName }),
      ),
      ...(sprite === true ? [''] : sprite).flatMap((emotion) =>
        super.getResources({ type: TYPE_SPRITE, character, emotion }),
      ),
    ];
  }
}
