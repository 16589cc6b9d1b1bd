import { readDeviceRecords, writeDeviceRecords } from '#scripts/data-storage/deviceRecords';

function write(entries: Record<string, unknown>): boolean {
  try {
    writeDeviceRecords(entries);
    return true;
  } catch (error) {
    console.warn('Cannot write to the device storage:', error);
    return false;
  }
}

/** Values that belong to the device rather than to a player. They are stored beside the players' records. */
export const storage = {
  get: <T = unknown>(key: string): T | undefined => readDeviceRecords()[key] as T | undefined,

  /** False when nothing was written. */
  set: (key: string, value: unknown): boolean => write({ [key]: value }),

  /** An entry without a value is left out of the stored text. */
  delete: (key: string): boolean => write({ [key]: undefined }),
};

declare module '#scripts/common/services' {
  interface Services {
    storage: typeof storage;
  }
}
