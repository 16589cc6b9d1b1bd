import { orders } from './orders';

export const OldTheatreTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        -     -    -      -     -      -      - design-tool-6
      1        1     1    -      1     -      -      - cleaning-tool-5 + cleaning-tool-4
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     2    2      1     2      2      1 cleaning-detergent-5 + cleaning-detergent-4 + garden-tool-6
      1        1     2    1      1     -      1      1 tree-apple-4
      2        2     4    4      2     2      2      2 repair-tool-7 + repair-lighting-4
      1        1     3    2      1     1      1      1 garden-tool-7 + design-food-5
      2        2     3    3      1     2      2      1 shop-furniture-5 + crane-plumbing-5
      1        1     -    -      -     -      -      - design-tool-7
      3        3     4    5      2     3      3      3 shop-furniture-7 + shop-storage-5 + cleaning-tool-5
      1        -     -    -      -     -      -      - design-tool-5
      1        1     1    1      1     -      1      1 repair-tool-5 + garden-statue-4
      1        1     -    -      -     -      -      - plant-flower-3
      1        1     2    2      1     2      2      1 cleaning-tool-7 + shop-furniture-6
      3        3     4    5      2     3      3      2 plant-flower-4 + design-food-6 + garden-tool-8
      1        1     1    1      1     -      -      1 garden-statue-5
  tree-apple-4 | crane-plumbing-5 + toilet-paper-5 + shop-storage-4 extra | plant-flower-5 extra |
  tree-apple-4 | toilet-paper-5 + garden-statue-5 extra | crane-plumbing-4 extra |
  plant-flower-5 + toilet-paper-5 | repair-lighting-5 extra | crane-plumbing-5 extra | garden-statue-4 |
  plant-flower-5 + tree-apple-4 extra | repair-lighting-4 extra | toilet-paper-5 + shop-storage-4 |
  garden-statue-4 extra | plant-flower-5 + crane-plumbing-4 extra |
  tree-apple-4 | plant-flower-5 + toilet-paper-5 | crane-plumbing-5 + tree-apple-4 | plant-flower-4 |
  toilet-paper-5 + tree-apple-4 | plant-flower-4 | garden-statue-6 + toilet-paper-5 | tree-apple-4 |
  plant-flower-5 + crane-plumbing-4 | repair-lighting-4 | shop-storage-6 + crane-plumbing-5 |
  cleaning-detergent-4 | toilet-paper-5 | design-food-4 |
  crane-plumbing-4 + cleaning-detergent-4 + garden-statue-3 |
  shop-furniture-6 | toilet-paper-6 + crane-plumbing-5 | cleaning-tool-5 + shop-furniture-5 |
  shop-furniture-5 | crane-plumbing-5 | cleaning-tool-4 | repair-tool-6 + repair-lighting-5 |
  crane-plumbing-4 | cleaning-tool-5 | shop-furniture-5 | repair-tool-7 | repair-lighting-5 |
  toilet-paper-5 + shop-storage-4 | crane-plumbing-4 | repair-lighting-5 |
  sewing-curtains-4 | shop-furniture-6 + pinata-candy-5 |
  repair-tool-4 + sewing-curtains-4 + cabinet-transport-3 | crane-plumbing-4 |
  repair-tool-5 + sewing-curtains-4 | cabinet-transport-4 | shop-storage-6 + shop-furniture-6 |
  shop-furniture-6 | crane-plumbing-5 + repair-lighting-4 | repair-tool-4 |
  crane-plumbing-6 + cabinet-transport-5 | shop-furniture-4 | pinata-candy-5 + crane-plumbing-4 |
  sewing-curtains-4 | repair-lighting-5 + repair-tool-5

  crane-plumbing-4 | repair-tool-5 + cleaning-tool-5 + toilet-paper-4 |
  crane-plumbing-4 + shop-furniture-4 + cleaning-detergent-3 | toilet-paper-4 | cleaning-tool-5 |
  toilet-paper-4 | crane-plumbing-6 | shop-furniture-5 |
  cleaning-detergent-4 + shop-storage-4 + shop-furniture-3 | repair-tool-4 |
  cleaning-tool-6 + toilet-paper-5 | shop-furniture-4 | cleaning-detergent-5 + shop-storage-4 |
  repair-lighting-4 | repair-tool-5

  shop-furniture-4 | toilet-paper-6 + cleaning-tool-5 | crane-plumbing-5 + shop-furniture-5 |
  toilet-paper-4 | cleaning-tool-5 + crane-plumbing-4 | shop-furniture-4 |
  repair-tool-6 + repair-lighting-5 | shop-storage-4 | cleaning-detergent-5 + cleaning-tool-5 |
  toilet-paper-4 | shop-storage-6 + shop-furniture-7 | crane-plumbing-4 | repair-tool-5 + toilet-paper-4 |
  repair-lighting-4 | crane-plumbing-4 + repair-tool-4 + cleaning-tool-3

  shop-furniture-5 | crane-plumbing-6 + sewing-curtains-5 |
  shop-furniture-5 + crane-plumbing-4 + cabinet-transport-3 | sewing-curtains-4 | pinata-candy-5 |
  crane-plumbing-4 | cabinet-transport-6 + sewing-curtains-5 | pinata-candy-4 |
  shop-furniture-4 + crane-plumbing-4 + sewing-curtains-3 | pinata-candy-4 | cabinet-transport-7 |
  pinata-candy-4 | repair-lighting-5 + repair-tool-5 | repair-tool-4 | shop-storage-5

  shop-furniture-6 | sewing-curtains-5 + crane-plumbing-5 + pinata-candy-4 |
  shop-furniture-4 + sewing-curtains-4 + crane-plumbing-3 | pinata-candy-4 |
  sewing-curtains-5 + shop-furniture-4 | crane-plumbing-4 | pinata-candy-5 + repair-tool-5 |
  sewing-curtains-4 | repair-lighting-5 + repair-tool-5 | crane-plumbing-4 |
  cabinet-transport-5 + pinata-candy-5 + repair-tool-4 | repair-lighting-4 |
  cabinet-transport-5 + repair-tool-5 | shop-storage-4 | shop-furniture-5

  sewing-curtains-4 | pinata-candy-5 + crane-plumbing-5 | sewing-curtains-5 + shop-furniture-4 |
  pinata-candy-4 | sewing-curtains-5 + crane-plumbing-4 | repair-tool-4 |
  pinata-candy-5 + sewing-curtains-5 | cabinet-transport-4 |
  crane-plumbing-4 + shop-furniture-4 + cabinet-transport-3 | pinata-candy-4 |
  shop-storage-6 + shop-furniture-6 | shop-furniture-6 | crane-plumbing-5 | cabinet-transport-4 |
  repair-lighting-5

  repair-tool-5 | sewing-curtains-6 + pinata-candy-5 | cabinet-transport-5 + repair-tool-4 |
  sewing-curtains-4 | pinata-candy-5 | cabinet-transport-5 | repair-lighting-6 + repair-tool-6 |
  sewing-curtains-4 | pinata-candy-4 + cabinet-transport-4 + repair-tool-3 | sewing-curtains-4 |
  design-tool-6 + design-food-5 | pinata-candy-4 | repair-lighting-5 | design-tool-4 |
  design-food-5 + design-tool-5

  repair-tool-6 | sewing-curtains-6 | cabinet-transport-5 | repair-tool-6 | pinata-candy-5 + design-tool-5 |
  sewing-curtains-4 | cabinet-transport-6 + repair-tool-5 | pinata-candy-4 | sewing-curtains-5 |
  pinata-candy-4 | cabinet-transport-6 + design-tool-5 | sewing-curtains-4 | pinata-candy-5 |
  design-food-4 | design-tool-5 + repair-lighting-4

  pinata-candy-4 | sewing-curtains-6 | repair-tool-4 + pinata-candy-4 + design-food-3 | design-tool-4 |
  repair-tool-5 | pinata-candy-4 | design-food-6 + design-tool-6 | design-tool-5 |
  sewing-curtains-5 + cabinet-transport-5 | pinata-candy-4 |
  design-tool-5 + sewing-curtains-5 + cabinet-transport-5 | repair-tool-4 |
  repair-lighting-4 + sewing-curtains-4 + cabinet-transport-3 | design-food-4 |
  repair-lighting-5 + repair-tool-5

  garden-tool-6 | plant-flower-5 + pinata-candy-5 | tree-apple-4 + garden-tool-6 | plant-flower-4 |
  design-tool-5 | pinata-candy-4 | tree-apple-4 + plant-flower-5 | garden-tool-4 | tree-apple-4 |
  sewing-curtains-4 | plant-flower-5 + pinata-candy-5 + cabinet-transport-5 | sewing-curtains-4 |
  tree-apple-4 | sewing-curtains-4 | cabinet-transport-4 + pinata-candy-4 + garden-tool-3

  plant-flower-4 | tree-apple-4 + plant-flower-5 + sewing-curtains-4 |
  cabinet-transport-4 + tree-apple-4 + plant-flower-3 | pinata-candy-4 | tree-apple-4 | garden-tool-4 |
  plant-flower-5 + pinata-candy-5 | cabinet-transport-5 | sewing-curtains-5 | tree-apple-4 |
  design-tool-6 + cabinet-transport-5 | sewing-curtains-4 | design-food-5 | pinata-candy-4 | garden-tool-5
`);
