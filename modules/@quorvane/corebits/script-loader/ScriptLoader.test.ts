import { afterEach, expect, test, vi } from 'vitest';
import { ScriptLoader } from './ScriptLoader';

afterEach(() => vi.unstubAllGlobals());

test('`loadScript` resolves with the load event of the script, or fails with its error event', async () => {
  class Script extends EventTarget {
    src = '';
    async = false;
    attributes: Record<string, string> = {};
    setAttribute(name: string, value: string): void {
      this.attributes[name] = value;
    }
  }
  const added: Script[] = [];
  vi.stubGlobal('document', {
    createElement: () => new Script(),
    body: { append: (s: Script) => added.push(s) },
  });
  const loads = [ScriptLoader.loadScript('a.js', { id: 'kit' }), ScriptLoader.loadScript('b.js')];
  expect(added[0]).toMatchObject({ src: 'a.js', async: true, attributes: { id: 'kit' } });
  added[0]!.dispatchEvent(new Event('load'));
  added[1]!.dispatchEvent(new Event('error'));
  await expect(loads[0]).resolves.toMatchObject({ type: 'load' });
  await expect(loads[1]).rejects.toMatchObject({ type: 'error' });
});
