import { globalEvents, Label, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test, vi } from 'vitest';
import { christmasCourtyardSnowballFightMetaComponent } from './christmasCourtyardSnowballFightMetaComponent';

test('a snowball fight takes a press for each step and ends in laughter', async () => {
  const stage = createStage();
  const played: string[] = [];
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
  const answer = (_id: number, callback: (found: unknown) => void): void => callback(character);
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
    void fight.onPlayButton();
    end();
    end = () => {};
    await stage.play(0.1);
    expect(counterLabel.string).toBe(count);
  }
  expect(played.slice(-3)).toEqual(['laugh', 'laugh', 'laugh']);
  void fight.onPlayButton();
  expect(done).not.toHaveBeenCalled();
  end();
  await stage.play(0.5);
  expect([done.mock.calls.length, interfaceNode.active, played.length]).toEqual([1, false, 9]);
  globalEvents.emit('tutorial:startSnowBallFight', 'unknown', done);
  expect(done).toHaveBeenCalledTimes(2);
  globalEvents.off('roomCharacters:getCharacter', answer);
  stage.destroy();
});
