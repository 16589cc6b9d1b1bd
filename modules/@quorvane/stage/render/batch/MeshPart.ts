import type { DefaultBatchableMeshElement } from 'pixi.js';
import type { Mesh } from '../pictures/spriteMesh';
import { Part } from './Part';

const EMPTY_MESH: Mesh = { positions: [], uvs: [], indices: [] };

/** Any shape made of triangles. */
export class MeshPart extends Part implements DefaultBatchableMeshElement {
  readonly packAsQuad = false;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  mesh: Mesh = EMPTY_MESH;
  private builtIndices: readonly number[] = [];

  get positions(): number[] {
    return this.mesh.positions;
  }
  get uvs(): number[] {
    return this.mesh.uvs;
  }
  get indices(): number[] {
    return this.mesh.indices;
  }
  get attributeSize(): number {
    return this.mesh.positions.length / 2;
  }
  get indexSize(): number {
    return this.mesh.indices.length;
  }

  get outline(): number[] {
    return this.mesh.positions;
  }

  override noteBuilt(): void {
    super.noteBuilt();
    this.builtIndices = this.mesh.indices;
  }

  /** The indices must be the same, because they are only written when the batch is built. */
  override fitsBatch(): boolean {
    const { indices } = this.mesh;
    const built = this.builtIndices;
    const isSame =
      built === indices || (built.length === indices.length && built.every((v, i) => v === indices[i]));
    return isSame && super.fitsBatch();
  }
}
