import { globalEvents, Label, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test, vi } from 'vitest';
import { metaItemsEnum } from '#scripts/configs/meta/metaItemsEnum';
import { christmasCourtyardSnowballFightMetaComponent } from './christmasCourtyardSnowballFightMetaComponent';

test('a snowball fight needs a press of the button for each step, and ends with laughter', async () => {
  const stage = createStage();
  const played: string[] = [];
  /** Ends all animations that are playing. */
  let end = (): void => {};
  const character = {
    data: {},
    updateState() {},
    animateIdle() {},
    animateCustom(name: string, _loop: boolean, onEnd: () => void) {
      played.push(name);
      const before = end;
      end = () => {
        before();
        onEnd();
      };
    },
  };
  const answer = (_id: number, callback: (found: never) => void): void => callback(character as never);
  globalEvents.on('roomCharacters:getCharacter', answer);
  const counterLabel = make(Label);
  const interfaceNode = node({ active: false, components: [counterLabel] });
  const fight = make(christmasCourtyardSnowballFightMetaComponent, { interfaceNode, counterLabel });
  stage.canvas.addChild(node({ components: [fight], children: [interfaceNode] }));
  const done = vi.fn();
  globalEvents.emit('tutorial:startSnowBallFight', 'fight1', done);
  expect([interfaceNode.active, counterLabel.string]).toEqual([true, '0/3']);
  for (const count of ['1/3', '2/3', '3/3']) {
    void fight.onPlayButton();
    // Ignored while the step is playing.
    void fight.onPlayButton();
    end();
    end = () => {};
    await stage.play(0.1);
    expect(counterLabel.string).toBe(count);
  }
  expect(played.slice(-3)).toEqual(['laugh', 'laugh', 'laugh']);
  // Ignored during the laughter, too.
  void fight.onPlayButton();
  expect(done).not.toHaveBeenCalled();
  end();
  await stage.play(0.5);
  expect([done.mock.calls.length, interfaceNode.active, played.length]).toEqual([1, false, 9]);
  // An unknown fight is over at once, so that the story goes on.
  globalEvents.emit('tutorial:startSnowBallFight', 'no such fight', done);
  expect(done).toHaveBeenCalledTimes(2);
  globalEvents.off('roomCharacters:getCharacter', answer);
  stage.destroy();
});

test('a snowball flies at a character that is hit, and past one that has ducked', async () => {
  const stage = createStage();
  const people = new Map<number, object>();
  const place = { [metaItemsEnum.Character_Doravi]: -200, [metaItemsEnum.Character_Robin]: 200 };
  for (const [id, x] of Object.entries(place)) {
    const animateCustom = (_name: string, _loop: boolean, onEnd: () => void) => setTimeout(onEnd);
    people.set(Number(id), { node: node({ x }), updateState() {}, animateIdle() {}, animateCustom });
  }
  const answer = (id: number, callback: (found: never) => void): void => callback(people.get(id) as never);
  globalEvents.on('roomCharacters:getCharacter', answer);
  const ball = node({ name: 'ball', active: false });
  const fight = make(christmasCourtyardSnowballFightMetaComponent, { ball });
  const snow = node({ components: [fight], children: [ball] });
  stage.canvas.addChild(snow);
  globalEvents.emit('tutorial:startSnowBallFight', 'fight1');
  const landing = async (): Promise<number> => {
    await fight.onPlayButton();
    await stage.play(1.25);
    const { x } = snow.children.at(-1)!;
    await stage.play(1);
    return Math.round(x);
  };
  // Robin ducks, then throws back.
  expect(await landing()).toBeGreaterThan(250);
  expect(await landing()).toBe(-200);
  expect(snow.children).toEqual([ball]);
  globalEvents.off('roomCharacters:getCharacter', answer);
  stage.destroy();
});
