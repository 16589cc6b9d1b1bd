/** The curtain fades in to cover the screen, and out to show it. */
export enum FaderStateType {
  FadeIn = 0,
  FadedIn = 1,
  FadeOut = 2,
  FadedOut = 3,
}
