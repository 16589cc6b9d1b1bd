import { orders } from './orders';

export const ArtistGarretTasksConfig = orders(`
  garden-tool-6 | tree-apple-4 | plant-flower-5 | tree-apple-4 | garden-tool-5 | tree-apple-3 |
  design-food-6 | design-tool-3 | design-tool-6 | design-tool-5 | tree-apple-4 + plant-flower-4 |
  garden-tool-4 | design-tool-5 + plant-flower-3 | pinata-candy-3 | garden-statue-5

  garden-tool-6 | tree-apple-4 | plant-flower-4 + garden-tool-3 | design-tool-4 | tree-apple-4 |
  garden-tool-3 | tree-apple-4 | plant-flower-4 | plant-flower-4 + garden-tool-3 | tree-apple-4 |
  design-tool-6 | design-food-4 | plant-flower-4 + pinata-candy-3 | sewing-curtains-4 |
  cabinet-transport-4 + sewing-curtains-3

  tree-apple-4 | toilet-paper-5 | tree-apple-4 + garden-tool-3 | tree-apple-3 |
  toilet-paper-4 + design-food-3 | garden-tool-3 | tree-apple-4 + toilet-paper-4 | plant-flower-3 |
  garden-tool-6 + garden-statue-3 | toilet-paper-4 | plant-flower-5 | garden-tool-3 |
  garden-statue-4 + cleaning-detergent-3 | plant-flower-4 | cleaning-tool-5

  garden-tool-6 | toilet-paper-5 | garden-tool-5 + garden-statue-3 | tree-apple-4 |
  toilet-paper-4 + garden-tool-3 | plant-flower-4 | tree-apple-4 + toilet-paper-4 | garden-statue-4 |
  tree-apple-4 | garden-tool-5 | toilet-paper-5 + plant-flower-4 | garden-statue-3 |
  tree-apple-4 + cleaning-detergent-3 | cleaning-tool-4 | plant-flower-5

  garden-tool-6 | tree-apple-4 + garden-tool-5 | toilet-paper-5 | garden-statue-4 | tree-apple-4 |
  garden-tool-3 | toilet-paper-5 + garden-statue-4 | plant-flower-3 | tree-apple-4 + toilet-paper-3 |
  garden-statue-4 | design-food-6 | design-tool-3 | design-tool-6 + garden-tool-3 | design-tool-5 |
  toilet-paper-5

  toilet-paper-4 | tree-apple-4 + garden-tool-4 | toilet-paper-5 | crane-plumbing-3 | tree-apple-4 |
  tree-apple-4 | toilet-paper-5 + plant-flower-4 | shop-storage-3 | tree-apple-4 | toilet-paper-4 |
  garden-tool-5 + crane-plumbing-4 | shop-furniture-3 | shop-storage-4 + shop-furniture-3 |
  crane-plumbing-4 | garden-tool-4 + shop-furniture-3

  tree-apple-3 | toilet-paper-5 + tree-apple-4 | toilet-paper-5 | toilet-paper-4 |
  crane-plumbing-4 + tree-apple-3 | garden-statue-4 | toilet-paper-5 + garden-tool-4 | tree-apple-4 |
  shop-furniture-4 + crane-plumbing-3 | shop-storage-4 | garden-tool-6 | shop-furniture-5 |
  plant-flower-4 + crane-plumbing-3 | garden-statue-4 | shop-furniture-5

  plant-flower-3 | toilet-paper-5 | tree-apple-4 | crane-plumbing-4 | plant-flower-4 + toilet-paper-3 |
  tree-apple-4 | toilet-paper-5 | tree-apple-4 | tree-apple-4 + crane-plumbing-3 | toilet-paper-3 |
  cleaning-tool-6 | cleaning-detergent-3 | shop-storage-4 + shop-furniture-3 | shop-furniture-3 |
  crane-plumbing-5
`);
