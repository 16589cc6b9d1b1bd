import { Inject } from '@quorvane/corebits';
import {
  bundles,
  Camera,
  director,
  findNode,
  gameSource,
  instantiateFrom,
  type Modules,
  make,
  type Node,
  node,
  Scene,
  setDefaultFont,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { eventWidget } from '#assets/kit/panels/eventWidget';
import { picture } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { rewardIcon } from '#assets/kit/rewardIcon';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import { RewardFlyAnimation } from '#scripts/animations/RewardFlyAnimation';
import { DelayedSequenceAnimation } from '#scripts/animations/sequences';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { interfaceItemComponent } from '#scripts/legacy/components/interface/items/interfaceItemComponent';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import '#scripts/legacy/components/language/languageTranslator';
import { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { TimerHelper } from '#scripts/legacy/components/services/timerHelper';
import { ButtonHintComponent } from '#scripts/meta/components/ButtonHintComponent';
import {
  ExtendedButtonControlComponent,
  type ExtendedButtonOptions,
} from '#scripts/meta/components/ExtendedButtonControlComponent';
import { HintComponent } from '#scripts/meta/components/HintComponent';
import { TestScreenshotRenderer } from '#scripts/meta/components/interface/TestScreenshotRenderer';
import { BackdropLoaderComponent } from '#scripts/meta/components/loaders/BackdropLoaderComponent';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});
const { money, crystal, energy, mergeItem, gardenPartyLevel, gardenPartyPoint } = resourcesEnum;
const amounts: Record<number, number> = { [gardenPartyLevel]: 3, [gardenPartyPoint]: 35 };
const GIFTS_SCALE = 1.2;
const GIFTS: readonly ShownReward[] = [
  { type: money, amount: 150 },
  { type: crystal, amount: 12 },
  { type: mergeItem, amount: 1, mergeItemId: mergeItemsEnum['box-2'] },
];

const party = {
  eventName: 'gardenParty',
  isActive: true,
  isAvailable: true,
  // A day, 2 hours, 3 minutes and 4 seconds.
  timeLeftForEnd: 93_784_000,
  config: { levelResourceType: gardenPartyLevel, pointsResourceType: gardenPartyPoint },
  getParam: (name: string) => (name === 'pointsNeededForNextLevel' ? 90 : 0),
};
const services: Record<string, unknown> = {
  languageHelper,
  metaHelper: new MetaHelper(),
  timerHelper: new TimerHelper(),
  userStorage: { getResource: (resource: number) => amounts[resource] ?? 0, checkResourcesDepends() {} },
  EventGameManager: { getEventByName: () => party },
  AnalyticsHandler: { handle: async () => {} },
  ActionManager: { run: async () => {} },
};
Inject.setRegistry({ getInject: (key) => services[key] });

function counter(id: string, type: number, left: number): Node {
  const icon = rewardIcon(110);
  icon.getComponent(ResourceIconComponent)!.setReward({ type, amount: 0 });
  return icon.attach(make(interfaceItemComponent, { id })).attach(at({ left, top: 30 }));
}

function aButton(name: string, x: number, options: ExtendedButtonOptions, prefab = 'button'): Node {
  const button = instantiateFrom(`resources/prefabs/interface/${prefab}`);
  button.getComponent(ExtendedButtonControlComponent)!.initialize(options);
  button.name = name;
  return button.attach(at({ bottom: 48, horizontalCenter: x }));
}

function rewards(): Node {
  const row = instantiateFrom('resources/prefabs/interface/rewards');
  row.getComponent(RewardsSetComponent)!.setReward(GIFTS);
  return node({ name: 'gifts', y: 30, scale: GIFTS_SCALE, children: [row] });
}

/** Takes the rewards like the game: each icon leaves its row and flies to its counter. */
async function takeRewards(): Promise<void> {
  const canvas = findNode('Canvas')!;
  const { metaHelper } = services as { metaHelper: MetaHelper };
  const icons = findNode('Canvas/gifts/rewards')!.getComponent(RewardsSetComponent)!.getAnimatedRewards();
  const flights = icons.map(({ type, animatedNode: rewardNode }) => {
    const place = canvas.toLocal(rewardNode!.toWorld({ x: 0, y: 0 }));
    rewardNode!.setParent(canvas);
    Object.assign(rewardNode!, { position: place, scale: GIFTS_SCALE });
    const flyTo = metaHelper.getResourceInterfaceItemNode(type);
    return new RewardFlyAnimation({
      rewardNode,
      flyTo,
      scaleFactor: GIFTS_SCALE,
      scaleFactorEnd: 0.7,
      speedFactor: 0.6,
    });
  });
  await new DelayedSequenceAnimation(flights, 120).run();
  // The event's widget notices the new points and wiggles.
  amounts[gardenPartyPoint] = 70;
}

function room(): Scene {
  const scene = new Scene('Room');
  const event = eventWidget(EventIds.gardenParty, { level: 'gardenPartyLevel' });
  const hint = instantiateFrom('resources/prefabs/interface/hint');
  hint.attach(at({ bottom: 200, horizontalCenter: 420 }));
  const off = { label: 'share', interactable: false, showDiscountIconForce: true } as const;
  const blocked = aButton('blocked', 420, off);
  const reason = make(ButtonHintComponent, { _hint: hint.getComponent(HintComponent) });
  blocked.attach(reason);
  const parts = [
    node({ name: 'room', components: [picture('scenery/room'), filling()] }),
    counter('money', money, 40),
    counter('crystals', crystal, 190),
    // The gift for the board flies to the button with this id, whatever it looks like.
    counter('playMerge', energy, 340),
    event.attach(at({ right: 40, top: 30 })),
    rewards(),
    aButton('take', 0, { label: 'receive', style: 'green' }),
    blocked,
    aButton('sound', -330, { style: 'soundOn' }, 'icon-button'),
    aButton('music', -470, { style: 'musicOff' }, 'icon-button'),
    aButton('terms', -750, { label: 'linkAccount' }, 'text-button'),
    hint,
    instantiateFrom('resources/prefabs/interface/backdrop-cat-loader'),
  ];
  for (const part of parts) scene.canvas.addChild(part);
  reason.setMessage('Reach level 5 first');
  scene.canvas.find('take')!.getComponent(ExtendedButtonControlComponent)!.events.on('click', takeRewards);
  return scene;
}

/** What the test can do and read. */
const report = {
  gifts: () => findNode('Canvas/gifts/rewards')!.children.length,
  isSeen: (path: string) => findNode(`Canvas/${path}`)!.activeInHierarchy,
  placeOf(path: string) {
    const point = findNode(`Canvas/${path}`)!.toWorld({ x: 0, y: 0 });
    return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
  },
  /** Returns the photo that the share window gets. */
  photo() {
    const camera = make(Camera);
    director.scene!.addChild(node({ components: [camera] }));
    return new TestScreenshotRenderer().render(camera, { width: 480, height: 270 }).dataURL;
  },
  async load() {
    const loader = findNode('Canvas/backdrop-cat-loader')!.getComponent(BackdropLoaderComponent)!;
    await loader.show();
    loader.setProgress(64);
  },
};

declare global {
  interface Window {
    kit: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules } }));
await languageHelper.setLanguage('en');
const resources = await bundles.load('resources');
await resources.loadFolder('prefabs/interface');
await Promise.all([resources.load('ui/scenery/room'), resources.loadFolder('merge/sprites/box')]);
director.runScene(room());
window.kit = report;
