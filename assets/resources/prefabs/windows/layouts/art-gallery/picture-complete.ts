import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { ArtGalleryPaintFinishLayoutComponent } from '#scripts/meta/windows/events/ArtGalleryPaintFinishLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { frameOf, sheet } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { steadyBanner } from '../../../../../kit/windows/awardsParts';
import { celebratedGifts, waysOn } from '../../../../../kit/windows/completionParts';

/** A painting in its frame, and what it pays. */
export default definePrefab(() => {
  const banner = steadyBanner('pictureComplete');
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
  const gifts = celebratedGifts();
  gifts.place.y = -202;
  const { row: buttons, ways } = waysOn({ receive: ['green', 'receive'] });
  const layout = make(ArtGalleryPaintFinishLayoutComponent, {
    _headerTitle: null,
    _rewardsNode: gifts.place,
    _rewardsSetNode: gifts.row,
    _rewardButton: ways.receive.control,
    _titleNode: banner.node,
    _paintingNode: painting,
    _rewardTitleNode: caption.node,
    _rewardsBgNode: gifts.place,
    _continueTextNode: buttons,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [painting, caption.node, gifts.place, banner.place, buttons],
  });
});
