import { Inject } from '@quorvane/corebits';
import { Component, component, Node, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import type { LabelText, LocalisedLabel } from '#scripts/common/LocalisedLabel';

/** Stands in for the game's label and remembers what it shows. */
@component('languageTranslator')
export class TestLabel extends Component implements LocalisedLabel {
  key = '';
  values: unknown[] = [];

  setString(key: string, ...[values = []]: unknown[]): void {
    this.key = key;
    this.values = [values].flat();
  }
  setFormatData(values: unknown): void {
    this.values = [values].flat();
  }
  setStringFromConfig(text: LabelText): void {
    const [key, ...values] = [text].flat();
    if (key) this.key = String(key);
    this.values = values;
  }

  /** The key and the values, separated by spaces. The key "raw" is left out. */
  get text(): string {
    return [this.key === 'raw' ? '' : this.key, ...this.values].filter((part) => part !== '').join(' ');
  }
}

export function label(name = 'label'): TestLabel {
  const made = new TestLabel();
  node({ name, components: [made] });
  return made;
}

/** A scene on the test's own clock, and the services that widgets may ask for. */
export function createTestScene(services: Record<string, unknown> = {}) {
  const stage = createStage();
  Inject.setRegistry({
    getInject(key) {
      if (!Object.hasOwn(services, key)) throw new Error(`The test has no service "${key}"`);
      return services[key];
    },
  });
  return {
    stage,
    services,
    /**
     * Puts a component into the scene and lets it load. If it has no node, it gets one with the others, which
     * are ignored otherwise.
     */
    add<T extends Component>(part: T, ...others: (Component | Node)[]): T {
      const components = others.filter((other) => other instanceof Component);
      const children = others.filter((other) => other instanceof Node);
      const holder = part.node ?? node({ components: [part, ...components], children });
      if (!holder.parent) stage.canvas.addChild(holder);
      stage.advance(0);
      return part;
    },
    close(): void {
      Inject.setRegistry(null);
      stage.destroy();
    },
  };
}
