/** The scenes of the game. Their names are also reported to analytics. */
export const SceneName = {
  Intro: 'intro',
  /** Follows "preloader" and leads to the first room. */
  Loader: 'loader',
  Login: 'login',
  Main: 'main',
  Merge: 'merge',
  /** The launch scene, in which the game's services start. */
  Preloader: 'preloader',
  ArtGallery: 'art-gallery',
  BoardGame: 'board-game',
} as const;

export type SceneName = (typeof SceneName)[keyof typeof SceneName];

/** Shown while one scene is gone and the next isn't there yet. */
export const EMPTY_SCENE = 'cleanup';

/** The start-up code launches these itself. The scene manager could show them, too, but isn't asked to. */
const BOOT_SCENES: readonly string[] = [SceneName.Login, SceneName.Loader, SceneName.Preloader];

/** Whether a scene only starts the game. */
export function isBootScene(name: string | undefined): boolean {
  return name !== undefined && BOOT_SCENES.includes(name);
}

/** Whether a scene belongs to the play itself, such as the room or the merge board. */
export function isMainLoopScene(name: string | undefined): boolean {
  return !isBootScene(name) && name !== SceneName.Intro;
}
