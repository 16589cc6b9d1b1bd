import { component, type Node, Sprite } from '@quorvane/stage';
import { playOnce } from '#scripts/legacy/components/meta/items/taskAnimations/playOnce';
import { fadeIn, fadeOut, RoomBehaviour, skeletonUnder } from './RoomBehaviour';

/** Shows the ribbon for the junkyard's opening, and cuts it. */
@component('JunkyardSceneMetaComponent', { menu: 'Ruzid/Common/Rooms/JunkyardSceneMetaComponent' })
export class JunkyardSceneMetaComponent extends RoomBehaviour {
  _ribbonsNode: Node | null = null;

  override onLoad(): void {
    this.updateOnViewLoaded(this._ribbonsNode);
  }

  spawnRibbon(): void {
    for (const node of this.ribbons('uncutRibbon')) fadeIn(node, 0.5);
  }

  cutRibbon(onDone?: () => void): void {
    for (const node of this.ribbons('uncutRibbon')) fadeOut(node, 0.5);
    for (const node of this.ribbons('cutRibbon')) node.active = true;
    const scissors = skeletonUnder(this._ribbonsNode);
    if (!scissors) {
      onDone?.();
      return;
    }
    scissors.node.active = true;
    playOnce(scissors, 'cut', () => fadeOut(scissors.node, 0.5, onDone));
  }

  override _updateState(): void {
    // Step 19 of the story brings the ribbon, and step 20 cuts it.
    if (this.nextStep < 20) return;
    for (const node of this.ribbons(this.nextStep < 21 ? 'uncutRibbon' : 'cutRibbon')) node.active = true;
  }

  private ribbons(name: string): Node[] {
    const pictures = this._ribbonsNode?.getComponentsInChildren(Sprite) ?? [];
    return pictures.map(({ node }) => node).filter((node) => node.name === name);
  }
}
