import { orders } from './orders';

export const CaptainJettyTasksConfig = orders(`
  garden-tool-3 | toilet-paper-5 | tree-apple-3 | toilet-paper-4 | tree-apple-4 + design-tool-4 |
  crane-plumbing-3 | garden-tool-4 + toilet-paper-3 | tree-apple-4 | design-tool-3 |
  crane-plumbing-4 + shop-furniture-3 | shop-furniture-3 | shop-storage-4 | toilet-paper-5 | tree-apple-4 |
  crane-plumbing-3 | tree-apple-4 | toilet-paper-5 | crane-plumbing-3 | shop-furniture-3 | tree-apple-4 |
  toilet-paper-3 | toilet-paper-4 + crane-plumbing-3 | shop-furniture-3 | tree-apple-3 | design-food-5 |
  design-tool-5 | design-tool-3 | toilet-paper-5 | design-tool-3 | tree-apple-4 | toilet-paper-4 |
  tree-apple-4 + design-tool-3 | toilet-paper-4 | tree-apple-4 | toilet-paper-5 + crane-plumbing-4 |
  shop-furniture-5 | design-tool-4 + tree-apple-3 | shop-storage-3 | crane-plumbing-4 |
  shop-furniture-4 + toilet-paper-3 | tree-apple-4 | shop-storage-4 | cleaning-tool-5 | shop-furniture-4 |
  cleaning-detergent-3 | toilet-paper-4 | tree-apple-4 + crane-plumbing-3 | toilet-paper-3 | tree-apple-4 |
  shop-furniture-5 + crane-plumbing-4 | design-tool-3 | toilet-paper-4 + tree-apple-3 |
  cleaning-detergent-4 | cleaning-tool-4 | crane-plumbing-4 + shop-storage-3 | toilet-paper-4 |
  tree-apple-3 | cleaning-tool-5 | design-tool-3 | cleaning-detergent-3 | toilet-paper-3 |
  tree-apple-4 + toilet-paper-3 | tree-apple-4 | crane-plumbing-4 | shop-furniture-5 + shop-storage-4 |
  crane-plumbing-3 | toilet-paper-4 + tree-apple-3 | cleaning-tool-3 | shop-furniture-3 | shop-storage-5 |
  shop-furniture-5 | crane-plumbing-3 | toilet-paper-5 | shop-furniture-3 | tree-apple-4
`);
