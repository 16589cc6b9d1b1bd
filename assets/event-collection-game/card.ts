import { definePrefab, make, node } from '@quorvane/stage';
import { albumPicture, albumSheet, onColour, onPaper, touchable } from '#assets/kit/album/parts';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { sheet } from '#assets/kit/pictures';
import { CollectionGameCardLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameCardLayoutComponent';

/** A card of the album, or the empty place for it. */
export default definePrefab(() => {
  const place = node({ name: 'place', components: [albumPicture('card/place')] });
  const paper = node({ name: 'paper', components: [albumPicture('card/front')] });
  const image = node({ name: 'image', y: 56 });
  const plate = node({
    name: 'plate',
    y: -122,
    width: 232,
    height: 96,
    components: [albumSheet('card/plate')],
  });
  const name = onColour({ name: 'name', y: -120, width: 214, height: 88, size: 34, wrap: true });
  const position = onColour({
    name: 'position',
    x: -94,
    y: 146,
    width: 60,
    height: 48,
    key: 'raw',
    size: 34,
  });
  const question = onPaper({ name: 'question', key: 'raw', y: 60, width: 120, height: 160, size: 130 });
  question.label?.setString('raw', ['?']);
  question.node.opacity = 90;
  const empty = node({ name: 'empty', children: [place, question.node] });
  const stars = node({ name: 'stars', y: -58 });
  const amount = onColour({ name: 'amount', key: 'plusAmount', y: 2, width: 78, height: 50, size: 36 });
  const counter = node({
    name: 'counter',
    x: 92,
    y: 152,
    width: 92,
    height: 68,
    components: [sheet('badges/blue')],
    children: [amount.node],
  });
  // The key's feminine form of "new" fits the word for a card in Spanish, for example.
  const news = onColour({ name: 'words', key: 'sheNew', y: 2, width: 96, height: 50, size: 34 });
  const isNew = node({
    name: 'new',
    // Between the card's number and the counter.
    x: -18,
    y: 174,
    width: 122,
    height: 68,
    angle: 5,
    components: [sheet('badges/red')],
    children: [news.node],
  });
  const layout = make(CollectionGameCardLayoutComponent, {
    _accentLabelBackground: plate,
    _imageRoot: image,
    _starsRoot: stars,
    _isEmptyNode: empty,
    _nameLabel: name.label,
    _positionLabel: position.label,
    _counterNode: counter,
    _counterLabel: amount.label,
    _isNewNode: isNew,
  });
  const card = node({
    name: 'card',
    width: 260,
    height: 372,
    components: [...touchable(), layout],
    children: [paper, image, plate, name.node, position.node, empty, stars, counter, isNew],
  });
  callOnTap(card, layout, 'onClick');
  return card;
});
