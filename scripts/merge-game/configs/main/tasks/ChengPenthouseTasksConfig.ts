import { orders } from './orders';

export const ChengPenthouseTasksConfig = orders(`
  level pumpkins fruit dice sweets cards travel winter order
      1        1     1    -      1     -      -      - cleaning-tool-5
      2        2     4    3      2     2      2      2 tree-apple-5
      1        1     1    1      1     -      -      1 shop-furniture-5
      1        1     1    1      1     -      -      - cleaning-tool-6
      1        1     2    1      1     1      1      1 garden-tool-7
      1        -     -    -      -     -      -      - design-food-4
      1        1     1    1      1     1      1      1 design-tool-5 + cleaning-detergent-5
      1        1     1    1      1     -      -      - repair-lighting-4
      1        1     1    1      1     -      -      1 cabinet-transport-5
      1        1     1    -      1     -      1      - shop-furniture-4 + design-tool-6
      1        1     1    1      1     1      1      1 design-food-3 + shop-furniture-5
      1        1     3    2      1     1      2      1 shop-furniture-6 + garden-tool-5
      1        1     1    -      1     -      -      - cabinet-transport-4
      2        3     4    4      2     2      3      3 repair-tool-7 + shop-storage-4
      1        1     1    1      1     1      1      1 crane-plumbing-4
  plant-flower-4 | tree-apple-4 + garden-statue-5 extra | sewing-curtains-5 extra | plant-flower-4 |
  tree-apple-4 + garden-statue-3 + pinata-candy-3 extra | plant-flower-4 | tree-apple-4 + garden-statue-5 |
  pinata-candy-4 | sewing-curtains-4 + cabinet-transport-4 | pinata-candy-4 |
  tree-apple-4 + sewing-curtains-5 | cabinet-transport-4 | pinata-candy-4 + plant-flower-4 |
  repair-lighting-4 | cabinet-transport-4 + sewing-curtains-4 |
  pinata-candy-4 | tree-apple-4 + sewing-curtains-4 | cabinet-transport-5 | pinata-candy-4 |
  tree-apple-4 + sewing-curtains-3 + plant-flower-3 | pinata-candy-4 | tree-apple-4 + sewing-curtains-5 |
  cabinet-transport-5 | pinata-candy-4 + repair-lighting-4 | sewing-curtains-4 |
  cabinet-transport-5 + plant-flower-5 | tree-apple-4 | garden-statue-5 | repair-lighting-4 |
  plant-flower-4 + cabinet-transport-4 |
  garden-tool-6 | tree-apple-4 + pinata-candy-5 | garden-tool-5 + sewing-curtains-3 + tree-apple-3 |
  tree-apple-4 | garden-tool-4 + sewing-curtains-4 | design-food-4 | cabinet-transport-5 + pinata-candy-5 |
  sewing-curtains-4 | design-tool-4 + tree-apple-4 | pinata-candy-4 | cabinet-transport-5 + design-food-5 |
  design-tool-5 | sewing-curtains-4 + design-tool-4 | plant-flower-4 |
  garden-tool-5 + garden-statue-3 + plant-flower-3 |
  cleaning-tool-5 | toilet-paper-5 + garden-tool-5 | plant-flower-4 + tree-apple-4 | toilet-paper-4 |
  tree-apple-4 + cleaning-tool-4 | toilet-paper-4 | garden-statue-5 + garden-tool-5 | tree-apple-4 |
  toilet-paper-4 + cleaning-tool-4 | garden-tool-4 | design-food-6 + design-tool-6 | design-tool-6 |
  design-tool-5 + plant-flower-4 | garden-tool-5 | garden-statue-5

  garden-tool-6 | plant-flower-5 + tree-apple-4 | tree-apple-4 + garden-tool-4 | sewing-curtains-4 |
  design-tool-4 + tree-apple-4 | garden-tool-4 | design-food-6 + design-tool-6 | design-tool-5 |
  design-tool-5 + pinata-candy-4 | sewing-curtains-4 | cabinet-transport-6 + sewing-curtains-4 |
  pinata-candy-4 | plant-flower-4 + garden-tool-4 | garden-statue-4 | cabinet-transport-5

  pinata-candy-4 | sewing-curtains-5 + garden-tool-5 | tree-apple-4 | pinata-candy-4 |
  sewing-curtains-4 + plant-flower-4 | design-tool-4 | pinata-candy-5 + sewing-curtains-4 |
  cabinet-transport-4 | plant-flower-5 | garden-tool-6 | tree-apple-4 + garden-statue-4 |
  sewing-curtains-4 | garden-tool-4 + tree-apple-4 | plant-flower-4 |
  pinata-candy-4 + design-tool-3 + tree-apple-3

  toilet-paper-4 | toilet-paper-5 + tree-apple-4 | toilet-paper-5 | garden-tool-4 |
  plant-flower-4 + garden-tool-6 | tree-apple-4 | garden-statue-5 + toilet-paper-5 | plant-flower-4 |
  garden-tool-4 + tree-apple-4 | garden-statue-4 | plant-flower-5 + garden-tool-6 | garden-statue-4 |
  tree-apple-4 + plant-flower-4 | design-tool-4 | cleaning-tool-5

  garden-tool-5 | toilet-paper-5 + tree-apple-4 | tree-apple-4 + garden-tool-4 | toilet-paper-4 |
  plant-flower-5 | garden-tool-6 | tree-apple-4 + toilet-paper-4 | garden-statue-4 |
  garden-tool-5 + plant-flower-4 | toilet-paper-4 | tree-apple-4 + garden-statue-5 | plant-flower-4 |
  cleaning-detergent-4 + cleaning-tool-4 | design-tool-4 | design-food-4 + design-tool-3 + garden-statue-3

  garden-tool-5 | tree-apple-4 + toilet-paper-4 | tree-apple-4 | garden-tool-4 |
  plant-flower-4 + garden-tool-3 + toilet-paper-3 | garden-tool-5 | tree-apple-4 + plant-flower-5 |
  garden-statue-4 | toilet-paper-4 + tree-apple-4 | cleaning-tool-4 | design-food-6 + design-tool-6 |
  design-tool-6 | toilet-paper-4 + design-tool-4 | cleaning-detergent-4 | cleaning-tool-4 + plant-flower-4

  garden-tool-6 | crane-plumbing-5 + garden-tool-5 | tree-apple-4 + shop-furniture-3 + garden-tool-3 |
  crane-plumbing-4 | tree-apple-4 | plant-flower-4 | garden-statue-5 + crane-plumbing-4 | tree-apple-4 |
  garden-tool-5 + cleaning-tool-4 | toilet-paper-4 | tree-apple-4 + shop-furniture-5 | crane-plumbing-4 |
  plant-flower-4 + cleaning-tool-4 | toilet-paper-4 | toilet-paper-4 + cleaning-detergent-4

  tree-apple-4 | crane-plumbing-5 + cleaning-tool-4 | toilet-paper-5 | tree-apple-4 | garden-statue-5 |
  garden-tool-6 | cleaning-tool-5 + toilet-paper-5 | garden-tool-4 | tree-apple-4 + crane-plumbing-4 |
  shop-furniture-4 | garden-tool-6 + plant-flower-4 | crane-plumbing-4 | garden-statue-5 | garden-tool-5 |
  plant-flower-5

  tree-apple-4 | garden-tool-6 + plant-flower-4 | crane-plumbing-5 | shop-furniture-5 | tree-apple-4 |
  plant-flower-4 | tree-apple-4 + crane-plumbing-5 | shop-furniture-5 | shop-storage-4 + tree-apple-4 |
  crane-plumbing-4 | shop-furniture-5 + shop-storage-5 | plant-flower-4 | garden-tool-5 + garden-statue-4 |
  garden-tool-5 | cleaning-tool-5

  repair-tool-6 | shop-furniture-6 + repair-tool-5 | crane-plumbing-5 | repair-tool-5 |
  cleaning-detergent-4 + shop-storage-4 | shop-furniture-4 | cleaning-tool-5 + crane-plumbing-5 |
  shop-storage-4 | shop-furniture-5 | cleaning-detergent-4 | toilet-paper-5 + crane-plumbing-5 |
  cleaning-tool-4 | shop-furniture-5 | toilet-paper-4 | cleaning-detergent-5
`);
