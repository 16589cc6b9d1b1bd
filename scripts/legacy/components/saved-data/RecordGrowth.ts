import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { appTime } from '../services/appTime';
import { type EnergyRecovery, refillSince } from './energyRefill';
import type { RecordParams } from './RecordParams';
import type { ChangeAttributes } from './ResourceChange';

const { experienceLevel, experiencePoint } = resourcesEnum;
/** Parameters of the record: the points that the current level takes, and the total at which it began. */
const POINTS_NEEDED = 'needExperiencePointsForNextLevel';
const POINTS_BEFORE = 'experiencePointsBeforeNewLevel';

interface Purse {
  getResource(id: number): number;
  giveResource(id: number, amount: number, attributes: ChangeAttributes, save: boolean): void;
}

/** What grows by itself: energy over time, and the level with the experience points. */
export class RecordGrowth {
  private isRefilling = false;
  private isWaitingForTime = false;

  constructor(
    private readonly purse: Purse,
    private readonly params: RecordParams,
  ) {}

  /** Returns false if it was skipped, as within a refill: that gives energy, and every gain calls this. */
  checkEnergyRestore(save = true): boolean {
    const { energyTypes } = config.general;
    if (this.isRefilling || energyTypes.length === 0) return false;
    if (appTime.isDoubtful) {
      this.refillInTime(save);
      return false;
    }
    this.isRefilling = true;
    try {
      const { now } = appTime;
      for (const id of energyTypes) this.refill(id, now, save);
    } finally {
      this.isRefilling = false;
    }
    return true;
  }

  /**
   * Raises the level by one, or returns false if the points don't suffice. That gain starts another check, so
   * more levels follow while the points last.
   */
  checkExperienceLevel(save = true): boolean {
    const level = this.purse.getResource(experienceLevel);
    const points = this.purse.getResource(experiencePoint);
    const { experienceLevels } = config.general;
    const needOfLevel = level > 0 && experienceLevels[level]?.needExperiencePointsForNextLevel;
    if (!needOfLevel) return false;
    // A stored 0 is from when this level was the last one.
    if (!this.params.getParam(POINTS_NEEDED)) this.params.setParam(POINTS_NEEDED, needOfLevel, save);
    if (!this.params.hasParam(POINTS_BEFORE)) this.params.setParam(POINTS_BEFORE, points, save);
    const need = this.params.getParam<number>(POINTS_NEEDED)!;
    const before = this.params.getParam<number>(POINTS_BEFORE)!;
    if (points - before < need) return false;
    this.params.setParam(
      POINTS_NEEDED,
      experienceLevels[level + 1]?.needExperiencePointsForNextLevel ?? 0,
      save,
    );
    this.params.setParam(POINTS_BEFORE, before + need, save);
    this.purse.giveResource(experienceLevel, 1, { source: 'newUserLevel' }, save);
    return true;
  }

  /**
   * Refills once the server has told the time: a long sleep brings energy, a clock put forward doesn't.
   * Without an answer, the device's clock counts.
   */
  private refillInTime(save: boolean): void {
    if (this.isWaitingForTime) return;
    this.isWaitingForTime = true;
    appTime.updateAppTime(() => {
      this.isWaitingForTime = false;
      this.checkEnergyRestore(save);
    });
  }

  private refill(id: number, now: number, save: boolean): void {
    const { maxEnergyRestoreAmount, energyRecoveryTimeout, resources } = config.general;
    const missing = Math.max(0, maxEnergyRestoreAmount - this.purse.getResource(id));
    const name = `${resources[id]}RecoveryData`;
    const stored = this.params.getParam<EnergyRecovery>(name);
    if (missing === 0) {
      if (stored) this.params.removeParam(name, save);
      return;
    }
    if (!Number.isFinite(stored?.startTime)) this.params.setParam(name, { startTime: now }, save);
    const recovery = this.params.getParam<EnergyRecovery>(name)!;
    const refill = refillSince(recovery, now, missing, 1000 * energyRecoveryTimeout);
    if (refill.units === 0) return;
    this.params.setParam(name, refill.recovery, save);
    // After the clock was set back, the units are negative. That counts as a gain of 0.
    this.purse.giveResource(id, Math.min(missing, refill.units), { source: 'energyRestore' }, save);
  }
}
