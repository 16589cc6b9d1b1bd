import { EventEmitter } from '@quorvane/corebits';
import { definePrefab, Label, make, type Node, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { SceneComponent, SceneHolder } from '../scene-manager';
import { BackdropController, BackdropManager } from '../ui/backdrop';
import { CursorComponent } from '../ui/cursor';
import { DialogComponent, Hero, SingleViewDialogComponent } from '../ui/dialogs';
import { TypableTextComponent } from '../ui/typable-text';
import {
  BackdropScenarioProducer,
  CursorScenarioProducer,
  DialogScenarioProducer,
  HightlightScenarioProducer,
  InputScenarioProducer,
} from './producers';
import { ScenarioManager } from './ScenarioManager';
import {
  CompositeTargetResolver,
  FilteringTargetResolver,
  FindTargetResolver,
  NotOverlapsHighlightedNodesFilter,
  SceneHolderTargetResolver,
  ShownDialogHolderNodesFilter,
} from './target-resolvers';

/** A dialog box that types a letter every tenth of a second. */
export const dialogPrefab = definePrefab(() => {
  const text = make(TypableTextComponent, { _typeDelay: 0.1 });
  const rosa = node({ name: 'rosa', active: false });
  return node({
    name: 'box',
    width: 200,
    height: 100,
    components: [make(SingleViewDialogComponent, { _text: text, _heroes: [new Hero('rosa', rosa)] })],
    children: [rosa, node({ name: 'text', components: [make(Label), text] })],
  });
});

/**
 * Creates a scene with a kettle, a teapot, a hand and two holders for dialog boxes, "left" and "top". The
 * kettle stands where "left" is.
 */
export function createRoom() {
  const stage: TestStage = createStage();
  const backdrop = new BackdropManager();
  const events = new EventEmitter();
  const things: Record<string, Node> = {
    kettle: node({ name: 'kettle', x: -300, width: 100, height: 100 }),
    teapot: node({ name: 'teapot', x: 300, width: 100, height: 100 }),
    hand: node({ name: 'hand', components: [make(CursorComponent)] }),
    left: node({ name: 'left', x: -300, width: 400, height: 200 }),
    top: node({ name: 'top', y: 400, width: 400, height: 200 }),
  };
  const layer = make(BackdropController);
  const holders = Object.entries(things).map(([key, thing]) => new SceneHolder(key, thing));
  stage.scene.attach(make(SceneComponent, { _holders: holders }));
  for (const thing of Object.values(things)) stage.canvas.addChild(thing);
  stage.canvas.addChild(node({ name: 'backdrop', components: [layer] }));
  backdrop.setController(layer);

  const holderResolver = new SceneHolderTargetResolver();
  const targetResolver = new CompositeTargetResolver([
    holderResolver,
    new FindTargetResolver(),
    new FilteringTargetResolver({
      targetResolver: holderResolver,
      filters: {
        notOverlaps: new NotOverlapsHighlightedNodesFilter(backdrop),
        shownDialog: new ShownDialogHolderNodesFilter(),
      },
    }),
  ]);
  const options = {
    targetResolver,
    backdropManager: backdrop,
    eventEmitter: events,
    translationHandler: (key: string) => key.toUpperCase(),
  };
  const manager = new ScenarioManager({
    producers: {
      backdrop: new BackdropScenarioProducer(options),
      highlight: new HightlightScenarioProducer(options),
      input: new InputScenarioProducer(options),
      cursor: new CursorScenarioProducer(options),
      dialog: new DialogScenarioProducer(options),
    },
  });

  return {
    stage,
    backdrop,
    layer,
    events,
    things,
    options,
    box: () => stage.canvas.getComponentInChildren(DialogComponent),
    text: () => stage.canvas.find('left/box/text')?.getComponent(Label)?.string,
    /** Plays steps and records whether they have ended, and the error if they have failed. */
    play(...groups: object[][]) {
      const state = { ended: false, fault: null as unknown };
      manager
        .createScenario(groups)
        .run()
        .catch((error: unknown) => {
          state.fault = error;
        })
        .finally(() => {
          state.ended = true;
        });
      return state;
    },
  };
}
