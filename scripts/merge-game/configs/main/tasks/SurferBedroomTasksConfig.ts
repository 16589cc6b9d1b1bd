import { orders } from './orders';

export const SurferBedroomTasksConfig = orders(`
  level pumpkins fruit dice lateDice sweets cards travel cocktail winter order
      1        1     1    1        -      1     -      -        -      - cabinet-transport-5
      2        3     4    4        -      2     2      3        -      3 crane-plumbing-6
      1        1     2    2        1      1     1      1        -      1 plant-flower-2 + garden-tool-7
      1        -     -    -        -      -     -      -        -      - cleaning-tool-3
      1        1     2    1        -      1     -      1        -      1 cabinet-transport-6
      1        1     2    1        -      1     -      1        -      1 crane-plumbing-4
      4        4     5    6        -      3     3      3        -      4 garden-statue-7 + crane-plumbing-5 + garden-statue-4
      1        1     1    1        -      1     -      -        -      - cleaning-tool-6
      1        1     1    -        -      1     -      -        -      - design-tool-7
      5        6     6    8        -      3     4      4        4      5 crane-plumbing-7 + cleaning-tool-5
      1        -     -    -        -      -     -      -        -      - design-tool-6
      1        2     3    2        -      1     1      1        -      1 plant-flower-5
      5        6     6    8        -      3     3      3        4      5 toilet-paper-7
      1        1     1    1        -      1     -      1        -      1 repair-tool-6
      1        1     2    1        -      1     1      2        -      1 tree-apple-2 + tree-apple-3

  toilet-paper-6 | cabinet-transport-6 | toilet-paper-4 | design-tool-10 | shop-storage-7 |
  cleaning-tool-9 | repair-lighting-5 | tree-apple-4 + crane-plumbing-3 | repair-tool-5 + design-tool-7 |
  garden-statue-7 | shop-furniture-5 + plant-flower-2 |
  cabinet-transport-6 + plant-flower-5 + garden-statue-6 | garden-statue-5 | shop-furniture-8 |
  garden-tool-9

  crane-plumbing-5 | design-tool-7 | design-tool-9 | shop-storage-3 | cabinet-transport-5 |
  repair-tool-6 | shop-furniture-5 | shop-storage-7 | design-tool-9 | plant-flower-3 | garden-statue-5 |
  repair-lighting-7 | shop-storage-3 | cleaning-tool-7 | tree-apple-2 + garden-statue-4

  garden-statue-7 | cabinet-transport-4 + garden-statue-6 + design-tool-8 | cabinet-transport-8 |
  design-tool-10 | garden-statue-5 | toilet-paper-5 | pinata-candy-5 + garden-statue-6 + garden-tool-5 |
  design-food-6 | toilet-paper-6 | repair-tool-6 | toilet-paper-5 | repair-lighting-6 | pinata-candy-3 |
  pinata-candy-5 | toilet-paper-3

  toilet-paper-6 | pinata-candy-2 + cleaning-tool-7 + garden-statue-6 |
  toilet-paper-5 + garden-statue-5 + tree-apple-2 | toilet-paper-3 | garden-statue-5 | repair-tool-5 |
  crane-plumbing-2 + design-tool-6 | repair-tool-6 | shop-storage-4 | plant-flower-4 |
  pinata-candy-2 + repair-lighting-3 | design-tool-7 | pinata-candy-4 | pinata-candy-3 |
  garden-statue-6 + design-tool-8

  toilet-paper-6 | cabinet-transport-5 + repair-lighting-5 | cleaning-tool-6 | cleaning-tool-6 |
  shop-furniture-6 + repair-tool-5 + cabinet-transport-7 | garden-statue-6 + shop-furniture-7 |
  shop-storage-6 | cabinet-transport-5 + cleaning-tool-6 | design-tool-7 | pinata-candy-3 |
  toilet-paper-6 | design-food-5 + garden-tool-4 + pinata-candy-3 | pinata-candy-3 | shop-furniture-8 |
  repair-tool-7

  repair-lighting-4 + plant-flower-4 | cleaning-tool-7 | shop-furniture-7 + garden-statue-5 |
  crane-plumbing-6 | shop-furniture-8 | repair-tool-7 + cleaning-tool-7 | design-food-6 |
  cleaning-tool-6 | tree-apple-3 | repair-tool-7 | design-tool-8 | cleaning-detergent-5 |
  cleaning-tool-9 | shop-furniture-6 | toilet-paper-3

  toilet-paper-3 | plant-flower-5 | crane-plumbing-6 | repair-tool-8 | repair-tool-7 | shop-storage-6 |
  cabinet-transport-7 + garden-tool-8 | shop-furniture-8 |
  repair-lighting-4 + plant-flower-4 + design-food-6 | repair-lighting-7 | shop-furniture-8 |
  shop-storage-5 | sewing-curtains-7 | garden-statue-4 + sewing-curtains-7 | garden-tool-6

  cleaning-detergent-5 | cleaning-tool-7 | cabinet-transport-6 | garden-tool-6 | shop-furniture-8 |
  cabinet-transport-6 | repair-lighting-5 + crane-plumbing-2 + garden-tool-4 |
  cleaning-detergent-4 + design-tool-9 | shop-storage-2 + repair-tool-6 + crane-plumbing-3 |
  repair-lighting-6 | crane-plumbing-5 | cleaning-tool-6 | sewing-curtains-6 |
  toilet-paper-4 + design-tool-10 | shop-furniture-5

  plant-flower-4 | cleaning-tool-9 | crane-plumbing-3 | sewing-curtains-6 | garden-statue-5 |
  design-tool-6 + sewing-curtains-5 | cleaning-tool-7 | shop-furniture-6 + cabinet-transport-6 |
  shop-storage-7 | garden-tool-9 | repair-tool-5 | cleaning-tool-7 | tree-apple-3 | shop-furniture-6 |
  shop-furniture-5

  garden-tool-5 + repair-lighting-3 | design-tool-8 + shop-storage-6 | cleaning-tool-7 + garden-statue-5 |
  garden-tool-8 | shop-furniture-5 | repair-lighting-6 | crane-plumbing-3 |
  design-food-6 + design-tool-8 | design-food-6 | shop-furniture-6 | garden-statue-7 |
  toilet-paper-5 + repair-tool-7 | toilet-paper-4 | shop-furniture-8 | garden-tool-7 + repair-lighting-6
`);
