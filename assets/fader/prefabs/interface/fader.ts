import {
  BlockInput,
  color,
  definePrefab,
  getAssetFrom,
  instantiate,
  Label,
  Layout,
  make,
  type Node,
  node,
  Prefab,
  ProgressBar,
  Sprite,
} from '@quorvane/stage';
import { sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { text } from '#assets/kit/texts';
import { config } from '#scripts/configs/config';
import { CrossSceneFader } from '#scripts/fader-manager/CrossSceneFader';
import { CurtainLogo } from '#scripts/fader-manager/CurtainLogo';
import { CurtainText } from '#scripts/fader-manager/CurtainText';
import { FitParent } from '#scripts/fader-manager/FitParent';
import { languageTranslator } from '#scripts/legacy/components/language/languageTranslator';
import { versionComponent } from '#scripts/legacy/components/room-scene/widgets/versionComponent';

const BAR = { width: 775, height: 56, margin: 7 };
const DOTS_WIDTH = 80;

/** The curtain over every change of scene. `FaderManagerUIConfig` lists its pictures. */
export default definePrefab(() => {
  const layer = (name: string): Node => node({ name, components: [make(FitParent)] });
  const background = layer('background');
  const foreground = node({
    name: 'foreground',
    anchorY: 0,
    components: [make(FitParent, { _cover: false, _share: 0.84 }), at({ bottom: 0, horizontalCenter: 0 })],
  });
  const shadow = layer('shadow');
  const loadingText = make(CurtainText, { _key: 'loading', _fallback: 'Loading' });
  const loading = text('title', { name: 'loading', components: [loadingText] });
  const dots = text('title', {
    name: 'dots',
    width: DOTS_WIDTH,
    height: 90,
    label: { overflow: 'clamp', align: 'left' },
  });
  const bar = progressBar();
  const info = node({
    name: 'info',
    anchorY: 0,
    components: [
      make(Layout, { type: 'column', resize: 'container', spacingY: 14 }),
      at({ bottom: 60, horizontalCenter: 0 }),
    ],
    children: [
      node({
        name: 'words',
        height: 90,
        // The padding balances the dots, so that the word "Loading" is in the middle.
        components: [make(Layout, { type: 'row', resize: 'container', paddingLeft: DOTS_WIDTH })],
        children: [loading, dots],
      }),
      bar.container,
    ],
  });
  const logo = node({
    name: 'logo',
    components: [make(CurtainLogo), at({ top: 190, horizontalCenter: 0 })],
    children: [instantiate(getAssetFrom('resources/prefabs/logo/en', Prefab))],
  });
  // `versionComponent` adds the player's id, for messages to support. It writes through the translator.
  const version = small('version', config.appVersion, { left: 36, bottom: 24 });
  for (const part of [make(languageTranslator), make(versionComponent)]) version.attach(part);
  const ageRating = small('ageRating', '3+', { right: 36, bottom: 24 });
  const labels = [loading, dots].map((part) => part.getComponent(Label)!);
  return node({
    name: 'fader',
    // Lessons and counters that are lifted to this camera would otherwise show through.
    group: 'topCamera',
    components: [
      filling(),
      make(BlockInput),
      make(CrossSceneFader, {
        _infoLayout: info,
        _loadingLabel: labels[0],
        _loadingDotsLabel: labels[1],
        _loadingText: loadingText,
        _loadingLabels: labels,
        _loadingLabelOutlineSize: 8,
        _backgroundTarget: background,
        _foregroundTarget: foreground,
        _foregroundShadowTarget: shadow,
        _progressBar: bar.progress,
        _progressBarContainer: bar.container,
        _progressBarLabel: bar.amount,
        _version: version,
        _logo: logo.getComponent(CurtainLogo),
        _ageRatingSamsung: ageRating,
      }),
    ],
    children: [background, shadow, foreground, logo, info, version, ageRating],
  });
});

function progressBar() {
  const fill = node({
    name: 'fill',
    anchorX: 0,
    x: BAR.margin - BAR.width / 2,
    width: BAR.width - 2 * BAR.margin,
    height: BAR.height - 2 * BAR.margin,
    components: [sheet('bars/yellow')],
  });
  const amount = make(CurtainText, { _fallback: '{0}%' });
  const progress = make(ProgressBar, { bar: fill.getComponent(Sprite) });
  const container = node({
    name: 'progress',
    width: BAR.width,
    height: BAR.height,
    components: [sheet('bars/track'), progress],
    children: [fill, text('button', { name: 'amount', label: { fontSize: 34 }, components: [amount] })],
  });
  return { container, progress, amount };
}

function small(name: string, string: string, place: Parameters<typeof at>[0]): Node {
  // The text grows away from the edge at which it stands.
  const anchorX = place.right === undefined ? 0 : 1;
  const part = text('body', { name, anchorX, label: { string, fontSize: 26 }, components: [at(place)] });
  part.color = color('#fff8e6');
  return part;
}
