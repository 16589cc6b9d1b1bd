import { component, type Node, record } from '@quorvane/stage';
import { type EntityRenderer, ViewComponent, viewNodeOf } from '@quorvane/tesselix/view';
import type { SimpleOrientedGraph } from '../../graph/Graph';
import { VertexLinkComponent } from '../../graph/links';

/** The node of a place on the ring. */
export class GraphViewVertex {
  id = '';
  node: Node | null = null;

  constructor(fields: Partial<GraphViewVertex> = {}) {
    Object.assign(this, fields);
  }
}
record(GraphViewVertex);

/** The ring in the scene. Cells lie in its slots; buildings and the player's piece stand above all cells. */
@component('GraphViewComponent', { menu: 'BoardGame/GraphViewComponent' })
export class GraphViewComponent extends ViewComponent {
  /** Parent of the buildings and the piece. Shares the coordinates of the slots. */
  _entities: Node | null = null;
  _vertices: GraphViewVertex[] = [];

  getVertexNode(id: string | undefined): Node | null {
    return this._vertices.find((vertex) => vertex.id === id)?.node ?? null;
  }

  renderGraph(graph: SimpleOrientedGraph, renderer: EntityRenderer): void {
    for (const { id, node: slot } of this._vertices) {
      for (const entity of graph.getVertex(id)?.getEntities() ?? []) {
        renderer.render(entity);
        const node = viewNodeOf(entity);
        if (node && slot && node.parent !== slot) slot.addChild(node, entity.layer);
      }
    }
    for (const entity of graph.getEntities()) {
      renderer.render(entity);
      const node = viewNodeOf(entity);
      if (!node || !this._entities || node.parent === this._entities) continue;
      this._entities.addChild(node, entity.layer);
      const slot = this.getVertexNode(entity.getEnabledComponentByClass(VertexLinkComponent)?.vertexId);
      if (slot) node.position = slot.position;
    }
  }
}
