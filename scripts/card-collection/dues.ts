import { type ResourceId, resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { CollectionEventGameCollection, CollectionEventGameProgress } from './album';
import type { CollectionEventGame } from './CollectionEventGame';

/** Something that a season owes the player. */
export interface Due {
  rewards: readonly RewardRecord[];
  isDue(): boolean;
  /** Saved together with the payment, and reverted if that fails. */
  mark(isPaid: boolean): void;
}

const progressDue = (eventGame: CollectionEventGame, progress: CollectionEventGameProgress): Due => ({
  rewards: progress.getReward(),
  isDue: () => progress.hasReward(),
  mark: (isPaid) => {
    progress.setRewardReceived(isPaid);
    eventGame.save();
  },
});

export const pageDue = (eventGame: CollectionEventGame, collection: CollectionEventGameCollection): Due =>
  progressDue(eventGame, collection.getProgress());

export const albumDue = (eventGame: CollectionEventGame): Due =>
  progressDue(eventGame, eventGame.getRepository().getProgress());

/** The first packs for a player who has restarted the album. */
export const restartDue = (eventGame: CollectionEventGame): Due => ({
  rewards: eventGame.getRepository().getProgress().getPrestigeStartReward(),
  isDue: () => eventGame.eventPrestigeCounter > 0 && !eventGame.isPrestigeStartAwardReceived,
  mark: (isPaid) => {
    eventGame.isPrestigeStartAwardReceived = isPaid;
    eventGame.save();
  },
});

/**
 * Energy for the stars into which unopened packs and spare cards are turned when the season ends or the album is
 * restarted.
 */
export const lostStarsDue = (
  eventGame: CollectionEventGame,
  type: ResourceId = resourcesEnum.energy,
): Due => {
  const repository = eventGame.getRepository();
  const stars = repository.getStarsForConversion();
  return {
    rewards: [{ type, amount: Math.ceil(stars * repository.getConversionRate()) }],
    isDue: () => repository.getStarsForConversion() > 0,
    mark: (isPaid) => {
      if (isPaid) repository.removeStarsForConversion();
      else repository.addStarsForConversion(stars);
      eventGame.save();
    },
  };
};
