import {
  type Action,
  Component,
  color,
  component,
  director,
  ease,
  fadeIn,
  fadeOut,
  globalEvents,
  globals,
  input,
  type Label,
  type Node,
  pauseActions,
  reportError,
  resumeActions,
  run,
  type Sprite,
  scaleTo,
  stopAllActions,
} from '@quorvane/stage';
import { report } from '#scripts/common/ask';
import { GameFlags } from '#scripts/common/GameFlags';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { service } from '#scripts/common/services';
import { startDots, stopDots } from '#scripts/fader-manager/loadingDots';
import { askForInterstitials } from '#scripts/scene-manager/askForInterstitials';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { SceneRequest } from './curtainGlobals';
import { choosePicture, type EventBackgrounds, type LoaderSprite } from './curtainPictures';

/** Events that ask the curtain to close and to open again. */
const FADE_IN = 'fadeIn';
const FADE_OUT = 'fadeOut';
const TOP = 10_000;
/** Seconds that the curtain takes to open or close. */
const FADE = 0.2;
/** Seconds for which the picture is shown before the curtain counts as closed. */
const HOLD = 0.5;
/** Seconds between the closed curtain and the callback. */
const END_DELAY = 0.3;
const HIDDEN_SCALE = 1.2;
const DOTS = { symbol: '.', count: 3, seconds: 0.8 };
/** Colours of the text, by what is behind it. */
const ON_PICTURE = color('#ffffff');
const ON_PAPER = color('#8c5634');

/**
 * The curtain of scenes that load others without `SceneManagerController`, which has its own. Not used yet.
 */
@component('faderScript')
export class faderScript extends Component {
  loadingLabel: Label | null = null;
  loadingDotsLabel: Label | null = null;
  /** Covers the scene unless `showsPicture`. */
  shadow: Node | null = null;
  /** Shows the picture that covers the scene if `showsPicture`. */
  background: Sprite | null = null;
  roomBackgrounds: LoaderSprite[] = [];
  eventBackgrounds: EventBackgrounds[] = [];

  currentSceneName = '';
  isLoader = false;
  isClosed = false;

  override onLoad(): void {
    this.node.zIndex = TOP;
    this.currentSceneName = director.scene?.name ?? '';
    this.isLoader = this.currentSceneName === SceneName.Loader;
    this.setBackground();
    startDots(this.loadingDotsLabel, DOTS);
    globalEvents.on(FADE_IN, this.onFadeIn, this);
    globalEvents.on(FADE_OUT, this.onFadeOut, this);
  }

  override start(): void {
    const [shadow, picture] = globals._isLoaded ? (this.showsPicture ? [0, 255] : [255, 0]) : [0, 0];
    this.cover(shadow!, picture!);
    if (!globals._isLoaded) globalEvents.emit(SceneEvents.FIRST_LOAD);
    globals._isLoaded = true;
    // The scene "loader" stays behind the curtain, if that is closed, and only starts its loading bar.
    if (this.isLoader) globalEvents.emit(SceneEvents.FADER_OUT);
    else globalEvents.emit(FADE_OUT, () => this.hideCurtain());
  }

  override onDestroy(): void {
    stopDots(this.loadingDotsLabel);
  }

  async onFadeIn(callback?: () => void): Promise<void> {
    input.cursor = 'auto';
    this.node.active = true;
    this.cover(0, 0);
    // A second request only calls back, and leaves the curtain transparent.
    if (this.isClosed) {
      callback?.();
      return;
    }
    if (this.showsPicture) {
      this.node.scale = HIDDEN_SCALE;
      void run(this.node, ease(scaleTo(FADE, 1), 'quintIn'));
      await this.play(this.background?.node, ease(fadeIn(FADE), 'quintIn'), HOLD);
    } else await this.play(this.shadow, fadeIn(FADE));
    if (!this.isValid) return;
    this.isClosed = true;
    startDots(this.loadingDotsLabel, DOTS);
    this.scheduleOnce(() => callback?.(), END_DELAY);
  }

  async onFadeOut(callback?: () => void): Promise<void> {
    input.cursor = 'auto';
    if (this.showsPicture) {
      void run(this.node, ease(scaleTo(FADE, HIDDEN_SCALE), 'quintIn'));
      await this.play(this.background?.node, ease(fadeOut(FADE), 'quintIn'));
    } else await this.play(this.shadow, fadeOut(FADE));
    if (!this.isValid) return;
    this.isClosed = false;
    globalEvents.emit(SceneEvents.FADE_OUT_END);
    if (!this.isLoader) globals._isGameClosing = false;
    stopDots(this.loadingDotsLabel);
    callback?.();
  }

  /** Goes to the loader scene, where the same call to its own curtain loads the requested one. */
  onLoadScene(request: SceneRequest): void {
    this.node.active = true;
    let scene: SceneName = request.scene;
    if (!this.isLoader) {
      // For the loader scene, which doesn't read it yet.
      globals['_sceneInfo'] = request;
      globals.nextScene = scene;
      globals.prevScene = this.currentSceneName;
      const isRoomOrBoard = scene === SceneName.Main || scene === SceneName.Merge;
      const room = service('userStorage').getParam<number>('currentRoomConfigId');
      globals._loaderBackgroundId = isRoomOrBoard ? (room ?? 0) : 0;
      scene = SceneName.Loader;
      this.setBackground();
    }
    // Reported once for each change: the loader scene only reports when it starts itself anew.
    if (!globals[GameFlags.LOADING_SCENE] || (this.isLoader && scene === SceneName.Loader)) {
      globals[GameFlags.LOADING_SCENE] = true;
      report('game:scene', { type: 'load', sceneName: request.scene });
    }
    stopAllActions(this.node);
    this.pauseScene(true);
    const load = (): void => this.load(scene, request);
    if (!this.isLoader && this.showsPicture) void this.onFadeIn(load);
    else load();
  }

  /** Whether a picture covers the scene, not the shadow: once a room has been shown, and after the intro. */
  private get showsPicture(): boolean {
    return globals._isMainOnceLoaded === true || globals.prevScene === SceneName.Intro;
  }

  private load(scene: SceneName, request: SceneRequest): void {
    // A paused game doesn't change scenes: it may be about to close.
    if (director.paused) {
      this.giveUp();
      return;
    }
    globals[GameFlags.SCENE_IS_LOADING] = true;
    director.loadScene(scene, (error) => {
      globals[GameFlags.SCENE_IS_LOADING] = false;
      if (error) {
        reportError(error);
        this.giveUp();
      } else if (scene !== SceneName.Loader) arrive(scene, request);
    });
  }

  /** The old scene stays, so it must be playable again. */
  private giveUp(): void {
    globals[GameFlags.LOADING_SCENE] = false;
    if (!this.isValid) return;
    this.pauseScene(false);
    void this.onFadeOut();
  }

  private hideCurtain(): void {
    if (this.currentSceneName === SceneName.Main) globals._isMainOnceLoaded = true;
    this.node.active = false;
  }

  private setBackground(): void {
    const paint = (globals._loaderBackgroundId ?? 0) > 0 ? ON_PICTURE : ON_PAPER;
    for (const label of [this.loadingLabel, this.loadingDotsLabel]) if (label) label.node.color = paint;
    const { background, roomBackgrounds, eventBackgrounds } = this;
    if (!background) return;
    const picture = choosePicture(roomBackgrounds, eventBackgrounds, this.currentSceneName);
    background.spriteFrame = picture ?? background.spriteFrame ?? roomBackgrounds[0]?.sprite ?? null;
  }

  private cover(shadow: number, picture: number): void {
    if (this.shadow) this.shadow.opacity = shadow;
    if (this.background) this.background.node.opacity = picture;
    this.node.scale = 1;
  }

  /** Resolves when its time is over, even if another fade takes its place. */
  private play(node: Node | null | undefined, action: Action, holdSeconds = 0): Promise<void> {
    if (node) {
      stopAllActions(node);
      void run(node, action);
    }
    return new Promise((resolve) => this.scheduleOnce(() => resolve(), FADE + holdSeconds));
  }

  private pauseScene(isPaused: boolean): void {
    const canvas = director.scene?.child('Canvas');
    if (!canvas) return;
    if (isPaused) {
      canvas.pauseInput(true);
      pauseActions(canvas);
    } else {
      canvas.resumeInput(true);
      resumeActions(canvas);
    }
  }
}

function arrive(scene: SceneName, { isFirstLoad, onEnd }: SceneRequest): void {
  report('game:scene', { type: 'loaded', sceneName: scene });
  globals[GameFlags.LOADING_SCENE] = false;
  if (isFirstLoad) {
    const { startGameTime } = globals;
    report('game', { type: 'loaded', loadingTime: startGameTime ? Date.now() - startGameTime : 0 });
  }
  onEnd?.();
  service('SceneFaderContext').finishSceneChange();
  askForInterstitials(service('ActionManager'), { sceneName: scene, isFirstLoad });
}
