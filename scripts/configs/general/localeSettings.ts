interface LabelSettings {
  fontSize: number;
}

/** Settings that replace a label's own defaults, keyed by locale, text key and settings name. None yet. */
export const localeSettings: Record<string, Record<string, Record<string, LabelSettings>>> = {};
