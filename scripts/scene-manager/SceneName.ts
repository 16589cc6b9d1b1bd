/** The scenes of the game. Their names are also reported to analytics. */
export const SceneName = {
  Intro: 'intro',
  Loader: 'loader',
  Login: 'login',
  Main: 'main',
  Merge: 'merge',
  Preloader: 'preloader',
  ArtGallery: 'art-gallery',
  BoardGame: 'board-game',
} as const;

export type SceneName = (typeof SceneName)[keyof typeof SceneName];

/** Shown while one scene is gone and the next isn't there yet. */
export const EMPTY_SCENE = 'cleanup';

const BOOT_SCENES: readonly string[] = [SceneName.Login, SceneName.Loader, SceneName.Preloader];

/** Whether a scene only starts the game. */
export function isBootScene(name: string | undefined): boolean {
  return name !== undefined && BOOT_SCENES.includes(name);
}

export function isMainLoopScene(name: string | undefined): boolean {
  return !isBootScene(name) && name !== SceneName.Intro;
}
