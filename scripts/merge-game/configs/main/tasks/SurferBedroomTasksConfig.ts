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
  shop-furniture-5 | plant-flower-5 + design-food-5 extra | shop-storage-5 extra | tree-apple-4 |
  plant-flower-5 extra | shop-furniture-4 extra | plant-flower-5 + tree-apple-4 | design-food-4 extra |
  shop-storage-4 + shop-furniture-3 + tree-apple-3 extra | design-food-4 |
  shop-storage-5 + plant-flower-4 extra | tree-apple-4 extra | cleaning-detergent-5 |
  cleaning-tool-4 extra | shop-furniture-4 + cleaning-tool-4 extra |
  tree-apple-4 | plant-flower-5 + tree-apple-4 extra | tree-apple-4 + design-food-3 + plant-flower-3 |
  shop-furniture-4 | tree-apple-4 | design-food-4 | cleaning-tool-6 + cleaning-detergent-4 |
  shop-storage-4 | shop-furniture-4 + plant-flower-4 | cleaning-tool-4 |
  cleaning-detergent-5 + cleaning-tool-5 | shop-furniture-4 |
  plant-flower-4 + cleaning-tool-3 + cleaning-detergent-3 | shop-storage-4 |
  shop-furniture-5 + design-food-3 + cleaning-detergent-3 |
  pinata-candy-4 | crane-plumbing-5 + sewing-curtains-5 |
  shop-furniture-4 + pinata-candy-3 + crane-plumbing-3 | sewing-curtains-4 |
  crane-plumbing-4 + pinata-candy-4 | shop-furniture-4 | repair-lighting-5 + repair-tool-5 |
  crane-plumbing-4 | sewing-curtains-5 | pinata-candy-4 | repair-tool-5 + cabinet-transport-5 |
  sewing-curtains-4 | shop-storage-4 + shop-furniture-5 | repair-lighting-4 |
  repair-tool-4 + shop-furniture-3 + cabinet-transport-3

  crane-plumbing-4 | pinata-candy-5 + crane-plumbing-4 | sewing-curtains-4 + crane-plumbing-4 |
  pinata-candy-4 | shop-furniture-5 | repair-tool-4 | shop-storage-5 + crane-plumbing-5 | shop-furniture-5 |
  shop-furniture-5 + repair-lighting-3 + sewing-curtains-3 | pinata-candy-4 |
  cabinet-transport-5 + sewing-curtains-5 | repair-tool-4 | pinata-candy-4 + cabinet-transport-4 |
  shop-storage-4 | shop-furniture-5 + repair-lighting-4

  shop-furniture-4 | crane-plumbing-5 + repair-tool-5 | crane-plumbing-5 | shop-furniture-4 |
  crane-plumbing-4 + sewing-curtains-3 + pinata-candy-3 | shop-furniture-4 |
  repair-tool-6 + repair-lighting-4 | sewing-curtains-4 |
  pinata-candy-4 + cabinet-transport-3 + crane-plumbing-3 | sewing-curtains-4 |
  pinata-candy-5 + repair-lighting-4 | repair-tool-4 | sewing-curtains-4 + cabinet-transport-4 |
  shop-storage-4 | shop-furniture-5

  design-tool-4 | repair-tool-6 + repair-lighting-4 | pinata-candy-5 | cabinet-transport-5 |
  sewing-curtains-4 + design-tool-4 | sewing-curtains-4 | design-food-6 + design-tool-6 | design-tool-6 |
  sewing-curtains-5 | cabinet-transport-5 | pinata-candy-5 + repair-lighting-4 | sewing-curtains-4 |
  cabinet-transport-5 | pinata-candy-4 | repair-tool-4 + repair-lighting-4

  design-tool-4 | repair-tool-6 + sewing-curtains-4 | repair-lighting-4 + design-tool-4 | pinata-candy-4 |
  cabinet-transport-5 + sewing-curtains-4 | sewing-curtains-4 | pinata-candy-5 + cabinet-transport-4 |
  repair-tool-4 | design-tool-5 | sewing-curtains-4 | pinata-candy-5 + cabinet-transport-5 | design-food-4 |
  repair-tool-5 | repair-lighting-4 | cabinet-transport-4 + pinata-candy-3 + design-tool-3

  sewing-curtains-4 | pinata-candy-5 + cabinet-transport-5 | sewing-curtains-4 + cabinet-transport-4 |
  sewing-curtains-4 | pinata-candy-4 + design-tool-4 | cabinet-transport-4 |
  sewing-curtains-5 + pinata-candy-5 | cabinet-transport-5 | design-food-4 + design-tool-4 |
  pinata-candy-4 | repair-tool-6 + repair-lighting-4 | design-tool-4 | design-food-5 | design-tool-5 |
  repair-lighting-5

  garden-tool-6 | sewing-curtains-5 + tree-apple-4 | design-tool-5 | garden-tool-5 |
  sewing-curtains-4 + garden-tool-3 + tree-apple-3 | garden-statue-4 | sewing-curtains-5 + tree-apple-4 |
  cabinet-transport-4 | garden-tool-4 + design-tool-4 | tree-apple-4 | plant-flower-5 + garden-statue-5 |
  plant-flower-4 | pinata-candy-4 + cabinet-transport-5 | sewing-curtains-4 | design-food-5

  design-tool-5 | tree-apple-4 + garden-tool-6 | sewing-curtains-4 + design-tool-4 | tree-apple-4 |
  garden-tool-5 + pinata-candy-4 | design-tool-4 | tree-apple-4 + garden-tool-5 | cabinet-transport-4 |
  sewing-curtains-4 + pinata-candy-3 + plant-flower-3 | tree-apple-4 | design-food-6 + design-tool-6 |
  sewing-curtains-4 | cabinet-transport-5 + pinata-candy-4 | plant-flower-4 |
  garden-tool-6 + garden-statue-4

  design-tool-6 | tree-apple-4 + sewing-curtains-5 | pinata-candy-5 | design-tool-4 |
  tree-apple-4 + plant-flower-4 | garden-tool-4 | tree-apple-4 + cabinet-transport-4 | design-tool-4 |
  garden-tool-4 + garden-statue-3 + plant-flower-3 | tree-apple-4 |
  sewing-curtains-5 + cabinet-transport-5 | pinata-candy-4 | plant-flower-4 + garden-tool-6 |
  garden-statue-4 | cabinet-transport-4 + pinata-candy-3 + garden-tool-3

  cleaning-tool-5 | toilet-paper-5 + plant-flower-4 | tree-apple-4 + cleaning-tool-3 + garden-tool-3 |
  toilet-paper-4 | tree-apple-4 + cleaning-tool-5 | garden-tool-4 | toilet-paper-5 + tree-apple-4 |
  garden-statue-4 | plant-flower-4 + toilet-paper-4 | tree-apple-4 | design-tool-5 + garden-tool-5 |
  garden-statue-4 | plant-flower-4 + garden-tool-5 | design-food-4 | garden-statue-5

  garden-tool-5 | toilet-paper-5 + tree-apple-4 | plant-flower-4 + garden-tool-3 + toilet-paper-3 |
  tree-apple-4 | tree-apple-4 | garden-tool-4 | toilet-paper-5 + plant-flower-4 | tree-apple-4 |
  cleaning-tool-5 | design-tool-4 | plant-flower-5 + garden-tool-6 | garden-statue-4 |
  toilet-paper-4 + plant-flower-4 | cleaning-detergent-4 | cleaning-tool-4 + garden-statue-3 + design-tool-3
`);
