import { orders } from './orders';

export const CastleCourtyardTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     -    -      1     -      -      - cleaning-tool-5
      1        1     1    -      1     -      -      - garden-statue-4
      1        1     -    -      1     -      -      - garden-tool-5
      1        1     1    1      1     -      -      1 garden-statue-5 + cleaning-detergent-3
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     1    1      1     -      -      - cleaning-detergent-5 + shop-furniture-2
      1        1     1    -      1     -      -      - cabinet-transport-4
      1        -     -    -      -     -      -      - cleaning-tool-3
      1        1     1    1      1     -      1      - garden-tool-4 + shop-storage-4
      1        1     -    -      1     -      -      - sewing-curtains-5
      1        1     3    2      1     2      2      1 cabinet-transport-5 + shop-furniture-5 + repair-tool-5
      5        6     5    8      3     3      3      5 crane-plumbing-7
      1        1     2    1      1     1      1      1 tree-apple-4
      1        1     2    2      1     1      1      1 plant-flower-5
      1        1     -    -      1     -      -      - design-tool-6 + design-food-4
      1        1     2    1      1     -      -      1 cabinet-transport-6
      1        1     1    1      1     -      -      1 crane-plumbing-4

  plant-flower-5 + shop-storage-3 | shop-storage-5 | shop-storage-4 | toilet-paper-6 |
  shop-storage-2 + design-food-5 + cleaning-tool-8 | toilet-paper-6 | garden-statue-6 | pinata-candy-4 |
  garden-statue-4 + garden-tool-7 + pinata-candy-3 | plant-flower-4 | repair-tool-8 | repair-lighting-7 |
  tree-apple-4 | cabinet-transport-8 + cleaning-tool-6 | repair-tool-6 + sewing-curtains-7

  design-tool-10 | shop-furniture-8 | toilet-paper-5 | shop-furniture-7 | garden-tool-6 |
  repair-lighting-7 | repair-lighting-5 | tree-apple-3 | crane-plumbing-4 | design-tool-10 |
  cabinet-transport-5 | repair-lighting-4 | sewing-curtains-6 | garden-statue-7 + crane-plumbing-2 |
  sewing-curtains-8

  shop-furniture-4 + tree-apple-2 + sewing-curtains-5 | shop-furniture-6 |
  design-food-5 + cleaning-tool-5 | cleaning-tool-9 | repair-lighting-6 + design-tool-9 |
  shop-furniture-5 | tree-apple-3 | shop-furniture-5 | crane-plumbing-3 | sewing-curtains-6 |
  crane-plumbing-4 | shop-furniture-7 | plant-flower-3 + garden-tool-9 | repair-tool-6 |
  cabinet-transport-6 + garden-tool-9

  plant-flower-4 | cleaning-tool-6 | pinata-candy-5 | cleaning-tool-9 | crane-plumbing-5 |
  shop-storage-4 + tree-apple-5 | sewing-curtains-7 + repair-lighting-6 + shop-storage-6 |
  garden-tool-5 + repair-tool-5 + sewing-curtains-4 | toilet-paper-7 | shop-furniture-9 |
  toilet-paper-3 + tree-apple-3 | repair-lighting-5 + cabinet-transport-5 |
  shop-furniture-4 + shop-storage-5 | garden-statue-6 + shop-storage-5 |
  toilet-paper-5 + cabinet-transport-5

  shop-storage-7 | toilet-paper-3 | crane-plumbing-2 + toilet-paper-5 | repair-tool-8 | shop-storage-7 |
  repair-tool-8 + crane-plumbing-5 | repair-tool-9 | tree-apple-4 | sewing-curtains-7 |
  plant-flower-3 + repair-tool-5 + design-tool-10 | crane-plumbing-4 + repair-tool-5 | repair-lighting-5 |
  plant-flower-5 | pinata-candy-5 | plant-flower-5 + shop-furniture-4

  shop-storage-7 | shop-furniture-5 | shop-storage-7 | repair-tool-5 + sewing-curtains-5 |
  sewing-curtains-7 + shop-furniture-7 | shop-storage-4 | cleaning-tool-8 | tree-apple-5 |
  cabinet-transport-3 + design-tool-10 + garden-statue-4 | garden-tool-7 | sewing-curtains-7 |
  garden-tool-8 | pinata-candy-4 | crane-plumbing-4 | shop-furniture-7

  pinata-candy-5 | garden-statue-5 | repair-lighting-6 | repair-lighting-4 | cleaning-detergent-5 |
  toilet-paper-3 + crane-plumbing-4 | repair-lighting-4 | cabinet-transport-7 |
  sewing-curtains-6 + repair-tool-3 + shop-storage-2 |
  toilet-paper-3 + sewing-curtains-8 + design-tool-9 | shop-storage-5 |
  cabinet-transport-5 + shop-furniture-7 | design-tool-10 | crane-plumbing-6 |
  cleaning-tool-7 + sewing-curtains-5

  design-tool-10 | design-food-6 | garden-statue-7 + sewing-curtains-8 |
  repair-lighting-3 + design-food-6 | cabinet-transport-8 | garden-tool-8 + sewing-curtains-7 |
  toilet-paper-3 | garden-statue-6 | shop-furniture-9 | shop-furniture-7 + repair-tool-7 + design-tool-8 |
  shop-storage-5 | design-food-5 + plant-flower-5 | toilet-paper-3 | tree-apple-2 | tree-apple-5
`);
