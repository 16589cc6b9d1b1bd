/** The scenes by which the game and its servers know where the player is. */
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

/** Stands in while one scene is gone and the next is not there yet. */
export const EMPTY_SCENE = 'cleanup';

const BOOT_SCENES: readonly string[] = [SceneName.Login, SceneName.Loader, SceneName.Preloader];

/** Whether a scene only brings the game up. */
export function isBootScene(name: string | undefined): boolean {
  return name !== undefined && BOOT_SCENES.includes(name);
}

export function isMainLoopScene(name: string | undefined): boolean {
  return !isBootScene(name) && name !== SceneName.Intro;
}
