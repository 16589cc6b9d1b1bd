import { expect, test } from 'vitest';
import { painterWith, scratchCard, scratchTools, toText } from '../testing/scratchCard';
import { PatternBrush } from './brushes/lib/PatternBrush';
import { RectangleBrush } from './brushes/lib/RectangleBrush';
import type { ChangedPixel } from './ChangedPixel';
import { createToolFactory } from './createToolFactory';
import { PainterModule } from './modules/PainterModule';
import { Matrix } from './utils/Matrix';
import { Vector2D } from './utils/Vector2D';

const at = Vector2D.from;

test('a tool reveals a circle around its target, and each newly revealed pixel costs the price', async () => {
  const { painter, resource } = await scratchCard({ width: 10, height: 9, points: 100, price: 0.5 });
  await painter.useTool('scratch', at(5, 4));
  expect(toText(painter)).toEqual([
    '###....###',
    '##......##',
    '#........#',
    '#........#',
    '#........#',
    '#........#',
    '##......##',
    '###....###',
    '##########',
  ]);
  expect(resource.getResource()).toBe(74);
  await painter.useTool('scratch', at(5, 4));
  expect(resource.getResource()).toBe(74);
  expect(painter.checkTool('scratch', at(5, 4))).toBe(false);
  expect(painter.checkTool('scratch', at(6, 4))).toBe(true);
});

test('at the edge only the pixels inside the picture are revealed and paid for', async () => {
  const { painter, resource } = await scratchCard({ width: 6, height: 5, points: 100 });
  await painter.useTool('scratch', at(0, 0));
  expect(toText(painter)).toEqual(['....##', '....##', '...###', '..####', '######']);
  expect(resource.getResource()).toBe(87);
});

test('a circle is revealed row by row until the points run out', async () => {
  const { painter, resource } = await scratchCard({ width: 8, height: 8, points: 5.5 });
  await painter.useTool('scratch', at(4, 4));
  expect(toText(painter).slice(0, 3)).toEqual(['##....##', '#.######', '########']);
  expect(resource.getResource()).toBe(0.5);
});

test('`predictTool` returns the changes, but costs and changes nothing', async () => {
  const { painter, resource } = await scratchCard({ width: 8, height: 8, points: 10 });
  const predicted = painter.predictTool('scratch', at(4, 4));
  expect(toText(painter).join('')).toBe('#'.repeat(64));
  expect(resource.getResource()).toBe(10);
  let changes: readonly ChangedPixel[] = [];
  resource.afterChanges = async (batch) => {
    changes = batch;
  };
  // Without a target, the tool keeps its last one.
  await painter.useTool('scratch');
  expect(changes).toEqual(predicted);
  expect(changes).toHaveLength(10);
});

test('a brush passed to `useTool` stays with the tool, and need not cover the target', async () => {
  const { painter } = await scratchCard({ width: 4, height: 3 });
  await painter.useTool('needle', at(0, 0));
  await painter.useTool('needle', at(1, 1), {}, new RectangleBrush({ width: 2, height: 1 }));
  await painter.useTool('needle', at(2, 2));
  expect(toText(painter)).toEqual(['.###', '#..#', '##..']);
  // Covers only the pixel to the right of its target.
  const beside = new PatternBrush({ pattern: Matrix.fromArray2D([[0, 1]]), anchor: at(0, 0) });
  await painter.useTool('needle', at(2, 0), {}, beside);
  expect(toText(painter)[0]).toBe('.##.');
});

test('modules add to the context of a tool, and the caller’s values win', async () => {
  const moduleWith = (context: Record<string, unknown>): PainterModule =>
    Object.assign(new PainterModule(), { getToolContext: () => context });
  const painter = painterWith({
    a: moduleWith({ size: 1, ink: 'red' }),
    b: moduleWith({ size: 2, wet: true }),
  });
  await painter.init(1, 1, { stores: { progress: {} }, tools: { needle: scratchTools.needle } });
  painter.checkTool('needle', null, { wet: false });
  expect(painter.getTool('needle')?.context).toEqual({ size: 2, ink: 'red', wet: false });
});

test.each([
  ['Unknown tool type: saw', { type: 'saw' }],
  ['Unknown tool type: constructor', { type: 'constructor' }],
  ['Unknown brush type: broom', { ...scratchTools.needle, brush: { type: 'broom' } }],
  // The condition is read before the brush.
  ['Unknown condition type: <', { ...scratchTools.needle, condition: ['<'], brush: { type: 'broom' } }],
  ['Unknown operand type: moon', { ...scratchTools.needle, from: { moon: 1, value: 1 } }],
  ['Unknown pixel changes handler type: bell', { type: 'set', pixelChangesHandler: { type: 'bell' } }],
])('a wrong tool config is refused: %s', (message, config) => {
  expect(() => createToolFactory().create(painterWith({}), config)).toThrow(message);
});

test('an unknown operation fails only when the tool changes a pixel', async () => {
  const painter = painterWith({});
  const pixelChangesHandler = { type: 'operation', operation: ['*=', { value: 1 }, { value: 1 }] };
  await painter.init(1, 1, {
    stores: { progress: {} },
    tools: { odd: { ...scratchTools.needle, pixelChangesHandler } },
  });
  await expect(painter.useTool('odd')).rejects.toThrow('Invalid operation "*="');
});
