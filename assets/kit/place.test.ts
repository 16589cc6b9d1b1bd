import { node, view } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test } from 'vitest';
import { besideNotch, edge, filling } from './place';

test('buttons keep clear of the notch, also after the screen has changed', () => {
  const stage = createStage();
  const layer = node({ components: [filling(edge())] });
  stage.canvas.addChild(layer);
  /** Returns how much of the screen's width and height the layer leaves free, and the layer's `x`. */
  const free = () => {
    stage.advance(0.02);
    return [stage.canvas.width - layer.width, stage.canvas.height - layer.height, layer.x].map(Math.round);
  };
  expect(free()).toEqual([0, 0, 0]);
  // A phone whose notch of 47 points takes 130 design units on each side.
  view.setFrame(844, 390, 3, 47);
  expect(free()).toEqual([260, 0, 0]);
  const close = node({ width: 100, components: [besideNotch({ right: 30 })] });
  stage.canvas.addChild(close);
  stage.advance(0.02);
  const distanceFromRight = () => Math.round(stage.canvas.width / 2 - close.x - close.width / 2);
  expect(distanceFromRight()).toBe(130 + 30);
  view.setFrame(1024, 768, 2);
  expect(free()).toEqual([0, 0, 0]);
  expect(distanceFromRight()).toBe(30);
  stage.destroy();
});
