/** In drawing order: later groups are drawn over all earlier ones. */
export const RENDER_GROUPS = ['default', 'windowsCamera', 'highlight', 'topCamera'] as const;

export type RenderGroup = (typeof RENDER_GROUPS)[number];

export const MIN_Z_INDEX = -32768;
export const MAX_Z_INDEX = 32767;
