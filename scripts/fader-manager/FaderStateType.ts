export enum FaderStateType {
  FadeIn = 0,
  FadedIn = 1,
  FadeOut = 2,
  FadedOut = 3,
}
