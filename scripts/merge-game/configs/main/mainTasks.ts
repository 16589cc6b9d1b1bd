import type { DecoratedRoom } from '#scripts/configs/roomTasksMetaConfigs/roomTaskLists';
import type { MergeOrderList } from '../../orders/MergeOrder';
import { AmusementParkTasksConfig } from './tasks/AmusementParkTasksConfig';
import { ArabBazaarTasksConfig } from './tasks/ArabBazaarTasksConfig';
import { ArtistGardenTasksConfig } from './tasks/ArtistGardenTasksConfig';
import { ArtistGarretTasksConfig } from './tasks/ArtistGarretTasksConfig';
import { ArtistGirlroomTasksConfig } from './tasks/ArtistGirlroomTasksConfig';
import { BabiesRoomTasksConfig } from './tasks/BabiesRoomTasksConfig';
import { BookClubTasksConfig } from './tasks/BookClubTasksConfig';
import { BrooksGardenTasksConfig } from './tasks/BrooksGardenTasksConfig';
import { BrooksStudioTasksConfig } from './tasks/BrooksStudioTasksConfig';
import { CaptainCabinTasksConfig } from './tasks/CaptainCabinTasksConfig';
import { CaptainJettyTasksConfig } from './tasks/CaptainJettyTasksConfig';
import { CastleBathroomTasksConfig } from './tasks/CastleBathroomTasksConfig';
import { CastleCourtyardTasksConfig } from './tasks/CastleCourtyardTasksConfig';
import { CastleGreenhouseTasksConfig } from './tasks/CastleGreenhouseTasksConfig';
import { CastleHallTasksConfig } from './tasks/CastleHallTasksConfig';
import { CastleKitchenTasksConfig } from './tasks/CastleKitchenTasksConfig';
import { CatCafeTasksConfig } from './tasks/CatCafeTasksConfig';
import { ChaletInsideTasksConfig } from './tasks/ChaletInsideTasksConfig';
import { ChaletOutsideTasksConfig } from './tasks/ChaletOutsideTasksConfig';
import { ChampionshipTasksConfig } from './tasks/ChampionshipTasksConfig';
import { ChengFamilyhouseTasksConfig } from './tasks/ChengFamilyhouseTasksConfig';
import { ChengPenthouseTasksConfig } from './tasks/ChengPenthouseTasksConfig';
import { ChengTrophyRoomTasksConfig } from './tasks/ChengTrophyRoomTasksConfig';
import { DesertHouseTasksConfig } from './tasks/DesertHouseTasksConfig';
import { DetectiveRoomTasksConfig } from './tasks/DetectiveRoomTasksConfig';
import { EmberShopTasksConfig } from './tasks/EmberShopTasksConfig';
import { FarmCompetitionTasksConfig } from './tasks/FarmCompetitionTasksConfig';
import { FarmDoraviRoomTasksConfig } from './tasks/FarmDoraviRoomTasksConfig';
import { FarmYardTasksConfig } from './tasks/FarmYardTasksConfig';
import { FitnessRoomTasksConfig } from './tasks/FitnessRoomTasksConfig';
import { GenderPartyTasksConfig } from './tasks/GenderPartyTasksConfig';
import { GrannieGardenTasksConfig } from './tasks/GrannieGardenTasksConfig';
import { HotelLobbyTasksConfig } from './tasks/HotelLobbyTasksConfig';
import { HotelRoomTasksConfig } from './tasks/HotelRoomTasksConfig';
import { JunkyardTasksConfig } from './tasks/JunkyardTasksConfig';
import { KindergartenTasksConfig } from './tasks/KindergartenTasksConfig';
import { MagicSalonTasksConfig } from './tasks/MagicSalonTasksConfig';
import { MakeupRoomTasksConfig } from './tasks/MakeupRoomTasksConfig';
import { MargoBedroomTasksConfig } from './tasks/MargoBedroomTasksConfig';
import { MotorHomeTasksConfig } from './tasks/MotorHomeTasksConfig';
import { MuseumTasksConfig } from './tasks/MuseumTasksConfig';
import { MusicBarTasksConfig } from './tasks/MusicBarTasksConfig';
import { ObservatoryTasksConfig } from './tasks/ObservatoryTasksConfig';
import { OfficeChilloutTasksConfig } from './tasks/OfficeChilloutTasksConfig';
import { OfficeFrontYardTasksConfig } from './tasks/OfficeFrontYardTasksConfig';
import { OfficeStudioTasksConfig } from './tasks/OfficeStudioTasksConfig';
import { OfficeTrophyTasksConfig } from './tasks/OfficeTrophyTasksConfig';
import { OldTheatreTasksConfig } from './tasks/OldTheatreTasksConfig';
import { OldZooTasksConfig } from './tasks/OldZooTasksConfig';
import { RavaduTrophyRoomTasksConfig } from './tasks/RavaduTrophyRoomTasksConfig';
import { RecordingStudioTasksConfig } from './tasks/RecordingStudioTasksConfig';
import { RichladyBathroomTasksConfig } from './tasks/RichladyBathroomTasksConfig';
import { RichladyGardenTasksConfig } from './tasks/RichladyGardenTasksConfig';
import { RichladyKitchenTasksConfig } from './tasks/RichladyKitchenTasksConfig';
import { RobinRoomTasksConfig } from './tasks/RobinRoomTasksConfig';
import { RudurCafeTasksConfig } from './tasks/RudurCafeTasksConfig';
import { RudurGalleryTasksConfig } from './tasks/RudurGalleryTasksConfig';
import { RudurStudioTasksConfig } from './tasks/RudurStudioTasksConfig';
import { SheikhGardenTasksConfig } from './tasks/SheikhGardenTasksConfig';
import { SheikhRoomTasksConfig } from './tasks/SheikhRoomTasksConfig';
import { SurferBedroomTasksConfig } from './tasks/SurferBedroomTasksConfig';
import { SurferIslandTasksConfig } from './tasks/SurferIslandTasksConfig';
import { SurferTerraceTasksConfig } from './tasks/SurferTerraceTasksConfig';
import { SurferWeddingTasksConfig } from './tasks/SurferWeddingTasksConfig';
import { TreehouseTasksConfig } from './tasks/TreehouseTasksConfig';
import { WilliamCafeTasksConfig } from './tasks/WilliamCafeTasksConfig';
import { WilliamKitchenTasksConfig } from './tasks/WilliamKitchenTasksConfig';

/** These rooms send the player to another board or use another room's list: see `orders` in `eventRooms`. */
type RoomWithoutOrders = 'christmasCourtyard' | 'chilloutXmas' | 'officePartyNew' | `makeover${string}`;

/**
 * Order lists, by the key that rooms and events name (`mergeGameTasks`, `mergeGameTasksKey`). Three rooms of
 * events reuse the list of an ordinary room.
 */
export const mainTasks = {
  championship: ChampionshipTasksConfig,
  officeFrontYard: OfficeFrontYardTasksConfig,
  officeStudio: OfficeStudioTasksConfig,
  richladyGarden: RichladyGardenTasksConfig,
  officeChillout: OfficeChilloutTasksConfig,
  richladyBathroom: RichladyBathroomTasksConfig,
  artistGarden: ArtistGardenTasksConfig,
  artistGirlroom: ArtistGirlroomTasksConfig,
  richladyKitchen: RichladyKitchenTasksConfig,
  sheikhGarden: SheikhGardenTasksConfig,
  sheikhRoom: SheikhRoomTasksConfig,
  artistGarret: ArtistGarretTasksConfig,
  officeParty: OfficeStudioTasksConfig,
  captainJetty: CaptainJettyTasksConfig,
  officeTrophy: OfficeTrophyTasksConfig,
  gardenParty: RichladyGardenTasksConfig,
  surferIsland: SurferIslandTasksConfig,
  captainCabin: CaptainCabinTasksConfig,
  treehouse: TreehouseTasksConfig,
  desertHouse: DesertHouseTasksConfig,
  chengPenthouse: ChengPenthouseTasksConfig,
  chengFamilyhouse: ChengFamilyhouseTasksConfig,
  chengTrophyRoom: ChengTrophyRoomTasksConfig,
  rudurCafe: RudurCafeTasksConfig,
  surferBedroom: SurferBedroomTasksConfig,
  frontYardHalloween: OfficeFrontYardTasksConfig,
  surferTerrace: SurferTerraceTasksConfig,
  surferWedding: SurferWeddingTasksConfig,
  chaletOutside: ChaletOutsideTasksConfig,
  chaletInside: ChaletInsideTasksConfig,
  castleCourtyard: CastleCourtyardTasksConfig,
  castleHall: CastleHallTasksConfig,
  margoBedroom: MargoBedroomTasksConfig,
  castleBathroom: CastleBathroomTasksConfig,
  castleGreenhouse: CastleGreenhouseTasksConfig,
  castleKitchen: CastleKitchenTasksConfig,
  farmYard: FarmYardTasksConfig,
  farmDoraviRoom: FarmDoraviRoomTasksConfig,
  farmCompetition: FarmCompetitionTasksConfig,
  rudurGallery: RudurGalleryTasksConfig,
  motorHome: MotorHomeTasksConfig,
  oldZoo: OldZooTasksConfig,
  junkyard: JunkyardTasksConfig,
  ravaduTrophyRoom: RavaduTrophyRoomTasksConfig,
  rudurStudio: RudurStudioTasksConfig,
  brooksGarden: BrooksGardenTasksConfig,
  brooksStudio: BrooksStudioTasksConfig,
  amusementPark: AmusementParkTasksConfig,
  oldTheatre: OldTheatreTasksConfig,
  williamKitchen: WilliamKitchenTasksConfig,
  williamCafe: WilliamCafeTasksConfig,
  kindergarten: KindergartenTasksConfig,
  detectiveRoom: DetectiveRoomTasksConfig,
  recordingStudio: RecordingStudioTasksConfig,
  museum: MuseumTasksConfig,
  catCafe: CatCafeTasksConfig,
  emberShop: EmberShopTasksConfig,
  robinRoom: RobinRoomTasksConfig,
  makeupRoom: MakeupRoomTasksConfig,
  musicBar: MusicBarTasksConfig,
  observatory: ObservatoryTasksConfig,
  hotelLobby: HotelLobbyTasksConfig,
  hotelRoom: HotelRoomTasksConfig,
  bookClub: BookClubTasksConfig,
  genderParty: GenderPartyTasksConfig,
  grannieGarden: GrannieGardenTasksConfig,
  fitnessRoom: FitnessRoomTasksConfig,
  magicSalon: MagicSalonTasksConfig,
  arabBazaar: ArabBazaarTasksConfig,
  babiesRoom: BabiesRoomTasksConfig,
} satisfies Record<'championship' | Exclude<DecoratedRoom, RoomWithoutOrders>, MergeOrderList>;
