import { boardFromRows, type StartBoard } from '../startBoard';

/** Merges open the boxes around them, so two free `design-box-1` are enough to reach the whole board. */
export const MainStateConfig: StartBoard = {
  tutorial: { key: 'start' },
  // biome-ignore format: it is a map
  tiles: boardFromRows('box', [
    '1:design-tool-7        1:cleaning-detergent-3 1:shop-furniture-2 2:design-food-4  3:garden-statue-2  2:design-tool-6    1:garden-tool-4   3:garden-statue-3      1:repair-tool-2       2:repair-lighting-4',
    '2:cleaning-tool-6      3:design-tool-6        1:garden-box-3     2:design-tool-3  1:design-tool-2    3:design-tool-5    3:design-food-1   1:design-food-3        2:repair-lighting-2   2:repair-tool-7',
    '3:cleaning-tool-2      3:cleaning-tool-5      1:design-food-2    1:design-tool-1  1:design-box-3     2:garden-box-2     1:design-tool-4   3:design-tool-7        1:repair-tool-4       3:garden-box-5',
    '3:cleaning-detergent-4 2:cleaning-detergent-1 2:design-tool-5    3:design-box-2   design-box-1       design-box-1       web:design-tool-2 2:garden-tool-1        2:garden-tool-5       2:shop-box-4',
    '2:design-tool-10       1:cleaning-tool-4      1:design-tool-3    1:design-food-1  1:design-food-3    1:garden-box-1     3:cleaning-tool-2 2:cleaning-detergent-3 2:design-tool-8       2:cleaning-tool-7',
    '1:shop-crane-2         3:shop-storage-4       2:shop-crane-1     1:shop-storage-1 1:shop-furniture-3 1:crane-plumbing-2 1:shop-storage-3  3:plant-box-4          2:cabinet-sewing-3    1:garden-tool-8',
    '2:crane-plumbing-6     1:design-box-5         2:shop-furniture-4 1:shop-storage-2 3:shop-crane-3     3:shop-furniture-6 2:cleaning-box-4  2:cabinet-transport-2  1:cabinet-transport-5 3:design-box-4',
  ]),
};
