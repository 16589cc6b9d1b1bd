import { definePrefab, getAsset, make, type Node, node, Sprite, SpriteFrame } from '@quorvane/stage';
import { AwardsWindowLayoutComponent } from '#scripts/meta/windows/awards/AwardsWindowLayoutComponent';
import { picture, sheet } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { awardsBanner, awardsRays, awardsRewards } from '../../../../../kit/windows/awardsParts';

const PHOTO = { width: 760, height: 400 };

const friend = (name: string, x: number): Node => {
  const spriteFrame = getAsset(SpriteFrame, `resources/characters/${name}/sprite/${name}_happy`);
  return node({ name, x, y: -40, scale: 0.72, components: [make(Sprite, { spriteFrame })] });
};

/** All friends on one photo, and the gift of the holidays below. */
export default definePrefab(() => {
  const banner = awardsBanner('newYearPhotoTitle', 428);
  Object.assign(banner.node, { opacity: 255, scale: 1 });
  const square = node({
    name: 'square',
    ...PHOTO,
    components: [picture('scenery/winter')],
    children: [friend('Rudur', -250), friend('Ravadu', 250), friend('Rirov', 90), friend('Doravi', -90)],
  });
  const photo = node({
    name: 'photo',
    ...{ y: 152, angle: 2, width: PHOTO.width + 44, height: PHOTO.height + 44 },
    components: [sheet('panels/cream')],
    children: [square],
  });
  const rewards = awardsRewards(-216);
  rewards.words.active = false;
  return node({
    name: 'content',
    components: [
      filling(),
      make(AwardsWindowLayoutComponent, { _header: banner.label, _awardResources: rewards.row }),
    ],
    children: [awardsRays(150), photo, rewards.paper, rewards.words, rewards.row, banner.node],
  });
});
