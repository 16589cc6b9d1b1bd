/** Where an ad is asked for. Conditions read `main`; `addition` is a finer place for the statistics. */
export interface AdPlacement {
  main: string;
  addition?: string;
}
