import { Button, definePrefab, Layout, make, type Node, node, Skeleton } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { letterSpine, presentSpine } from '#assets/kit/windows/birthdaySpines';
import { firework } from '#assets/kit/windows/firework';
import { speakingBust } from '#assets/kit/windows/speakingBust';
import { GameBirthdayControlComponent } from '#scripts/meta/windows/game-birthday/GameBirthdayControlComponent';
import { GameBirthdayPart1Component } from '#scripts/meta/windows/game-birthday/GameBirthdayPart1Component';
import { GameBirthdayPart2Component } from '#scripts/meta/windows/game-birthday/GameBirthdayPart2Component';
import { GameBirthdayPartComponent } from '#scripts/meta/windows/game-birthday/GameBirthdayPartComponent';
import { GameBirthdayWindowLayoutComponent } from '#scripts/meta/windows/game-birthday/GameBirthdayWindowLayoutComponent';

function guest(character: Parameters<typeof speakingBust>[0], side: 'left' | 'right'): Node {
  const bust = node({ name: character, scale: 1.3, components: [speakingBust(character)] });
  const place = side === 'left' ? { left: 230 } : { right: 230 };
  return node({ name: side, components: [at({ bottom: -40, ...place })], children: [bust] });
}

function letter() {
  const spine = node({ name: 'spine', components: [letterSpine()] });
  const text = localText('body', {
    name: 'text',
    y: 4,
    width: 740,
    height: 340,
    label: { fontSize: 42, overflow: 'shrink' },
  });
  const logic = make(GameBirthdayPart1Component, {
    _letterSpine: spine.getComponent(Skeleton),
    _letterContent: text.label,
  });
  const part = make(GameBirthdayPartComponent);
  return {
    part,
    logic,
    node: node({ name: 'letter', y: -24, components: [part, logic], children: [spine, text.node] }),
  };
}

function present() {
  const spine = node({ name: 'spine', y: 126, components: [presentSpine()] });
  const spawn = node({ name: 'spawn', y: 110 });
  const row = make(Layout, { type: 'row', resize: 'container' });
  const targets = node({ name: 'targets', y: -116, height: 128, components: [row] });
  const logic = make(GameBirthdayPart2Component, {
    _presentSpine: spine.getComponent(Skeleton),
    _spawnNode: spawn,
    _targetsLayout: row,
  });
  const part = make(GameBirthdayPartComponent);
  return {
    part,
    logic,
    node: node({ name: 'present', components: [part, logic], children: [spine, spawn, targets] }),
  };
}

/** A letter and a present between two friends. Each tap leads one step further. */
export default definePrefab(() => {
  const [first, second] = [letter(), present()];
  const hint = localText('body', {
    name: 'hint',
    key: 'tapToContinue',
    y: -300,
    width: 700,
    height: 60,
    opacity: 0,
    label: { fontSize: 40, overflow: 'shrink', wrap: false },
  });
  const control = make(GameBirthdayControlComponent, { _hintNode: hint.node });
  const tap = node({ name: 'tap', components: [filling(), make(Button), control] });
  callOnTap(tap, control, 'doClick');
  const sparks = node({ name: 'fireworks', y: 150, scale: 1.42, components: [firework(0)] });
  const garland = node({
    name: 'garland',
    scale: 1.6,
    components: [picture('birthday/garland'), at({ horizontalCenter: 0, top: -70 })],
  });
  const glow = node({ name: 'glow', y: 20, scale: 4, components: [picture('board/glow')] });
  const [doravi, robin] = [guest('Doravi', 'left'), guest('Rirov', 'right')];
  const spineOf = (part: Node): Skeleton | null => part.getComponentInChildren(Skeleton);
  const layout = make(GameBirthdayWindowLayoutComponent, {
    _contentPart1: first.part,
    _contentPart2: second.part,
    _controlComponent: control,
    _part1Component: first.logic,
    _part2Component: second.logic,
    _doraviSpine: spineOf(doravi),
    _robinSpine: spineOf(robin),
    _fireworksSpine: spineOf(sparks),
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [glow, garland, sparks, doravi, robin, first.node, second.node, hint.node, tap],
  });
});
