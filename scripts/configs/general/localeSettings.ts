interface LabelSettings {
  fontSize: number;
}

/** Locale, text key and settings name to what a label takes there instead of its own default. */
export const localeSettings: Record<string, Record<string, Record<string, LabelSettings>>> = {};
