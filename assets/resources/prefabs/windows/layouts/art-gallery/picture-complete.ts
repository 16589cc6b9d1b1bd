import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { frameOf, sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { steadyBanner } from '#assets/kit/windows/awardsParts';
import { celebratedGifts, footerButtons } from '#assets/kit/windows/completionParts';
import { ArtGalleryPaintFinishLayoutComponent } from '#scripts/meta/windows/events/ArtGalleryPaintFinishLayoutComponent';

/** The reward for a finished painting. The frame shows the gallery's emblem, whichever painting it is. */
export default definePrefab(() => {
  const banner = steadyBanner('pictureComplete');
  const image = node({
    name: 'image',
    width: 400,
    height: 267,
    components: [make(Sprite, { spriteFrame: frameOf('emblems/artGallery'), sizeMode: 'custom' })],
  });
  const painting = node({
    name: 'painting',
    y: 158,
    width: 460,
    height: 327,
    components: [sheet('panels/wood')],
    children: [image],
  });
  const gifts = celebratedGifts();
  const { row, buttons } = footerButtons({ receive: ['green', 'receive'] });
  const layout = make(ArtGalleryPaintFinishLayoutComponent, {
    // The banner already has its text.
    _headerTitle: null,
    _rewardsNode: gifts.place,
    _rewardsSetNode: gifts.row,
    _rewardButton: buttons.receive.control,
    _titleNode: banner.node,
    _paintingNode: painting,
    // The same node as `_rewardsNode`: that field hides it without rewards, this one lets it bounce in.
    _rewardsBgNode: gifts.place,
    _continueTextNode: row,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    // The rays of the gifts shine behind the painting.
    children: [gifts.place, painting, banner.place, row],
  });
});
