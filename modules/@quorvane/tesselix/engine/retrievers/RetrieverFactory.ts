import type { Random } from '@quorvane/corebits';
import type { Options } from '../models/records';
import { CombinationRetriever, GroupRetriever } from './GroupRetriever';
import {
  AllRetriever,
  DiagonalRetriever,
  EmptyCellRetriever,
  NeighborRetriever,
  RadialSquareRetriever,
  type Retriever,
  SingleRetriever,
} from './Retriever';

/** The options come from the configuration; each retriever knows its own. */
const RETRIEVERS: Readonly<Record<string, (options: Options, random: Random | null) => Retriever>> = {
  combination: (options) => new CombinationRetriever(options),
  single: (options) => new SingleRetriever(options),
  diagonal: (options) => new DiagonalRetriever(options),
  neighbor: (options) => new NeighborRetriever(options),
  group: (options) => new GroupRetriever(options),
  randomGroup: (options, random) => new GroupRetriever(options, { allowRandom: true, random }),
  all: () => new AllRetriever(),
  radialSquare: (options) => new RadialSquareRetriever(options),
  emptyCell: (options) => new EmptyCellRetriever(options),
};

/** Builds retrievers by the names that configurations use. */
export class RetrieverFactory {
  static readonly RETRIEVER_COMBINATION = 'combination';
  static readonly RETRIEVER_SINGLE = 'single';
  static readonly RETRIEVER_DIAGONAL = 'diagonal';
  static readonly RETRIEVER_NEIGHBOR = 'neighbor';
  static readonly RETRIEVER_GROUP = 'group';
  static readonly RETRIEVER_RANDOM_GROUP = 'randomGroup';
  static readonly RETRIEVER_ALL = 'all';
  static readonly RETRIEVER_RADIAL_SQUARE = 'radialSquare';
  static readonly RETRIEVER_EMPTY_CELL = 'emptyCell';

  private readonly _random: Random | null;

  constructor({ random = null }: { random?: Random | null } = {}) {
    this._random = random;
  }

  createRetriever(type: string, options: Options = {}): Retriever {
    if (!Object.hasOwn(RETRIEVERS, type)) throw new Error(`Not found retriever by type: ${type}`);
    return RETRIEVERS[type](options, this._random);
  }
}
