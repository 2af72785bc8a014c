/** What the client runs on. */
export enum SysTemPlatformType {
  /** A browser. */
  PC = 0,
  Android = 1,
  IOS = 2,
}
