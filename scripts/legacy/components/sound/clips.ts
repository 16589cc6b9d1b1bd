import { AudioClip, bundles, onReset, system } from '@quorvane/stage';

const playsMp3 = system.isNative || system.os === 'ios' || system.browser === 'safari';

/** The kind of sound file that this device plays. */
export const format = playsMp3 ? 'mp3' : 'ogg';

export const pathOfClip = (name: string): string => `sounds/${format}/${name}`;

const loadedClips = new Map<string, AudioClip>();
onReset(() => loadedClips.clear());

/** Returns the clip at once if it is loaded. Resolves to null, with a warning, when it can't be loaded. */
export function getClip(path: string): AudioClip | Promise<AudioClip | null> {
  return loadedClips.get(path) ?? load(path);
}

async function load(path: string): Promise<AudioClip | null> {
  try {
    const resources = await bundles.load('resources');
    const clip = resources.get(path, AudioClip) ?? (await resources.load(path, undefined, AudioClip));
    loadedClips.set(path, clip);
    return clip;
  } catch {
    console.warn(`Invalid sound ${path}`);
    return null;
  }
}
