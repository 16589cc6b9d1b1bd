/** Where an ad is requested. Conditions read `main`; `addition` adds detail for the statistics. */
export interface AdPlacement {
  main: string;
  addition?: string;
}
