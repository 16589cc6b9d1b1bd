/**
 * What an icon tells about its resource. `Send` and `Request` show a sign in place of the amount; no prefab
 * has these signs yet. The numbers are stored in prefabs.
 */
export enum ResourceIconMode {
  Amount = 0,
  Send = 1,
  Request = 2,
  None = 3,
}
