import { instantiate } from '@quorvane/stage';
import { afterEach, expect, test, vi } from 'vitest';
import iconButton from '#assets/resources/prefabs/interface/icon-button';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';

let kit: ReturnType<typeof createTestScene>;
afterEach(() => kit.close());

test('a tap on the word below a round button is a tap on the button', async () => {
  kit = createTestScene({ AnalyticsHandler: { handle: async () => {} } });
  const button = instantiate(iconButton);
  kit.stage.canvas.addChild(button);
  await kit.stage.play(0.1);
  const clicked = vi.fn();
  button.getComponent(ExtendedButtonControlComponent)!.events.on('click', clicked);
  kit.stage.tap(button.child('caption')!);
  await kit.stage.play(0.1);
  expect(clicked).toHaveBeenCalledTimes(1);
});
