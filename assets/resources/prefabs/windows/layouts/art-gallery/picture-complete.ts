import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { ArtGalleryPaintFinishLayoutComponent } from '#scripts/meta/windows/events/ArtGalleryPaintFinishLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { frameOf, sheet } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { awardsBanner } from '../../../../../kit/windows/awardsParts';
import { rewardsOnPaper, waysOn } from '../../../../../kit/windows/completionParts';

/** A painting in its frame, and what it pays. */
export default definePrefab(() => {
  const banner = awardsBanner('pictureComplete', 424);
  Object.assign(banner.node, { opacity: 255, scale: 1 });
  const image = node({
    name: 'image',
    width: 440,
    height: 293,
    components: [make(Sprite, { spriteFrame: frameOf('emblems/artGallery'), sizeMode: 'custom' })],
  });
  const painting = node({
    name: 'painting',
    y: 152,
    width: 500,
    height: 353,
    components: [sheet('panels/wood')],
    children: [image],
  });
  const caption = localText('amount', {
    name: 'caption',
    key: 'yourRewards',
    y: -62,
    width: 800,
    height: 70,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const rewards = rewardsOnPaper();
  rewards.paper.y = -202;
  const { row: buttons, ways } = waysOn({ receive: ['green', 'receive'] });
  buttons.y = -424;
  const layout = make(ArtGalleryPaintFinishLayoutComponent, {
    _headerTitle: null,
    _rewardsNode: rewards.paper,
    _rewardsSetNode: rewards.row,
    _rewardButton: ways.receive.control,
    _titleNode: banner.node,
    _paintingNode: painting,
    _rewardTitleNode: caption.node,
    _rewardsBgNode: rewards.paper,
    _continueTextNode: buttons,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [painting, caption.node, rewards.paper, banner.node, buttons],
  });
});
