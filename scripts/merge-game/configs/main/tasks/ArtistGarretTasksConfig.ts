import { orders } from './orders';

export const ArtistGarretTasksConfig = orders(`
  toilet-paper-4 | tree-apple-4 + design-tool-3 | plant-flower-3 | design-tool-3 |
  toilet-paper-5 + tree-apple-4 | garden-tool-3 | plant-flower-4 + design-tool-3 | toilet-paper-3 |
  tree-apple-3 | garden-tool-4 + cleaning-detergent-3 | pinata-candy-4 | sewing-curtains-4 |
  cabinet-transport-5 | tree-apple-4 | toilet-paper-4 | tree-apple-4 | toilet-paper-4 + sewing-curtains-3 |
  pinata-candy-4 | tree-apple-4 | toilet-paper-5 | cabinet-transport-3 |
  sewing-curtains-4 + pinata-candy-3 | tree-apple-3 | toilet-paper-4 | plant-flower-5 | garden-tool-5 |
  garden-statue-4 | design-tool-5 | tree-apple-4 | plant-flower-4 | garden-tool-3 |
  toilet-paper-4 + tree-apple-3 | tree-apple-4 | sewing-curtains-3 | toilet-paper-5 | garden-tool-4 |
  toilet-paper-5 | tree-apple-4 | plant-flower-3 | cabinet-transport-4 + pinata-candy-3 | toilet-paper-4 |
  tree-apple-4 | design-food-5 | design-tool-3 | design-tool-5 | toilet-paper-4 |
  tree-apple-4 + design-tool-3 | tree-apple-4 | toilet-paper-4 | garden-statue-5 + garden-tool-5 extra |
  garden-tool-3 | tree-apple-4 | design-tool-3 | toilet-paper-3 | sewing-curtains-4 + cabinet-transport-3 |
  pinata-candy-4 | tree-apple-4 | toilet-paper-4 + garden-tool-3 | cabinet-transport-3 | sewing-curtains-4
`);
