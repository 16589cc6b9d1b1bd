import { type LayoutOptions, WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { Button, definePrefab, make, node } from '@quorvane/stage';
import { createTestScene, label } from '../components/helpers/kit.fixture';

/** Records the content it is given, in place of a part that has its own tests. */
export class Part extends WindowLayoutComponent {
  content: unknown = null;
  override setContent(content: unknown): void {
    this.content = content;
  }
}
export const part = { prefab: definePrefab(() => node({ name: 'part', components: [make(Part)] })) };
export const contentsOf = (parent: {
  children: readonly { getComponent(type: typeof Part): Part | null }[];
}) => parent.children.map((child) => child.getComponent(Part)?.content);

/** The one text that a test looks up, for a tab. Other keys give their fallback. */
const texts: Readonly<Record<string, string>> = { tasks: 'To Do' };

/** Opens an empty window, into which `show` puts a layout with its options. */
export function openLayout(services: Record<string, unknown> = {}) {
  const languageHelper = { get: (key: string, fallback = '') => texts[key] ?? fallback };
  const kit = createTestScene({ languageHelper, ...services });
  const window = kit.add(make(WindowComponent));
  return {
    ...kit,
    window,
    show<T extends WindowLayoutComponent>(layout: T, options: LayoutOptions = {}): T {
      const root = layout.node ?? node({ components: [layout] });
      layout.window = window;
      layout.initialize(options);
      window.node.addChild(root);
      return layout;
    },
  };
}

export const button = (): Button => {
  const component = make(Button);
  node({ components: [component] });
  return component;
};
export { label };
