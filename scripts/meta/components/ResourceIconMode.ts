/** What an icon tells about its resource. The numbers are stored in prefabs. */
export enum ResourceIconMode {
  Amount = 0,
  Send = 1,
  Request = 2,
  None = 3,
}
