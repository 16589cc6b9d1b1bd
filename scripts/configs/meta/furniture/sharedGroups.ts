import type { itemGroups } from '../itemGroups';
import type { Kind } from './kinds';

/**
 * Item groups that mean the same in every room, by the kind of thing and the thing itself. The thing's name,
 * such as "WallTiles", is part of the names of its items.
 */
export const sharedGroups: Partial<Record<Kind, Record<string, (keyof typeof itemGroups)[]>>> = {
  walls: {
    Walls: ['wallCovering'],
    WallTiles: ['wallTile'],
  },
  floor: {
    Floor: ['floorCovering'],
    DanceFloor: ['danceFloor'],
  },
  ceiling: {
    Ceiling: ['ceilingCovering'],
  },
  window: {
    Windows: ['windows'],
  },
  door: {
    Doors: ['doors'],
  },
  curtains: {
    Curtains: ['jalousie'],
  },
  carpet: {
    Carpet: ['carpet'],
    Rug: ['rug'],
  },
  seat: {
    Sofa: ['sofa'],
    Armchair: ['armchair'],
    WorkChair: ['workChair'],
    Chair: ['chair'],
    Stool: ['stool'],
    BarChairs: ['barArmchair'],
    Sunbed: ['sunbed'],
  },
  table: {
    Table: ['desktop', 'table'],
    CoffeeTable: ['coffeeTable'],
    Bar: ['bar'],
  },
  storage: {
    Shelves: ['shelves'],
    FixedShelves: ['staticShelves'],
    Cabinet: ['cupBoard'],
    Whatnot: ['whatnot'],
    TvStand: ['standTV'],
    FoldingScreen: ['foldingScreen'],
  },
  bed: {
    Bed: ['bed'],
    RabbitBed: ['rabbitBed'],
    CatBed: ['catBed'],
    WallCatBed: ['wallCatBed'],
  },
  kitchen: {
    LowerSet: ['kitchenLowerSet'],
    UpperSet: ['kitchenUpperSet'],
    Stove: ['stove'],
    Hood: ['hood'],
    Fridge: ['fridge'],
    CoffeeMaker: ['coffeeMaker'],
    Utensils: ['utensils'],
  },
  bath: {
    Bathtub: ['bathtub'],
    Shower: ['shower'],
    Sink: ['sink'],
    Toilet: ['toilet'],
  },
  fireplace: {
    Fireplace: ['fireplace'],
  },
  technics: {
    Tv: ['tv'],
    Piano: ['piano'],
    Turntable: ['turntable'],
    DjDesk: ['pultDJ'],
  },
  lamp: {
    FloorLamp: ['floorLamp'],
    Lanterns: ['outdoorLighting'],
    Lamps: ['lighting'],
    WallLamp: ['wallLamp'],
  },
  chandelier: {
    Chandelier: ['chandelier'],
    DiscoBall: ['discoBall'],
    Garlands: ['garlands'],
  },
  wallDecor: {
    Painting: ['painting'],
    Mirror: ['mirror'],
    Flags: ['flags'],
  },
  smallDecor: {
    Decor: ['decoration'],
    TableDecor: ['tableDecoration'],
    Food: ['food'],
    Pillows: ['pillows'],
    Balloons: ['balloons'],
    Cocktails: ['cocktails'],
    Cake: ['cake'],
  },
  figure: {
    GardenFigure: ['gardenFigures'],
    Statue: ['statue'],
    Installation: ['installation'],
    Easel: ['easel'],
    SleighPart1: ['sleighPart1'],
    SleighPart2: ['sleighPart2'],
    SleighPart3: ['sleighPart3'],
    SleighPart4: ['sleighPart4'],
    SleighPart5: ['sleighPart5'],
    SleighPart6: ['sleighPart6'],
    SnowmanPart1: ['snowmanPart1'],
    SnowmanPart2: ['snowmanPart2'],
    SnowmanPart3: ['snowmanPart3'],
    SnowmanPart4: ['snowmanPart4'],
    SnowmanPart5: ['snowmanPart5'],
    CarouselPart1: ['carouselPart1'],
    CarouselPart2: ['carouselPart2'],
    CarouselPart3: ['carouselPart3'],
    CarouselPart4: ['carouselPart4'],
    CarouselPart5: ['carouselPart5'],
    CarouselPart6: ['carouselPart6'],
    CastlePart1: ['castlePart1'],
    CastlePart2: ['castlePart2'],
    CastlePart3: ['castlePart3'],
    CastlePart4: ['castlePart4'],
    CastlePart5: ['castlePart5'],
    CastlePart6: ['castlePart6'],
  },
  toy: {
    Toys: ['toy'],
  },
  pet: {
    Aquarium: ['aquariums'],
    Pet: ['pet'],
  },
  clothes: {
    Underwear: ['underwear'],
    Hair: ['hairstyle'],
    Makeup: ['makeup'],
    Earrings: ['earrings'],
  },
  plant: {
    Plants: ['plants'],
    Flowers: ['flowers'],
    FacadeFlowers: ['facadeFlowers'],
    Tree: ['gardenTree', 'christmasTree'],
    OutdoorPlants: ['outdoorPlants'],
    WallPlants: ['wallPlants'],
    BottomPlants: ['bottomPlants'],
  },
  fence: {
    Fence: ['fencing'],
  },
  mailbox: {
    Mailbox: ['mailboxes'],
  },
  path: {
    Path: ['gardenPath'],
  },
  fountain: {
    Fountain: ['fountains'],
    FountainPartA: ['fountainPartA'],
    FountainPartB: ['fountainPartB'],
    FountainPartC: ['fountainPartC'],
  },
  building: {
    Facade: ['facadeCovering'],
    Pavilion: ['pavilions'],
    House: ['house'],
    Pillars: ['pillar'],
    Umbrella: ['umbrella'],
  },
};
