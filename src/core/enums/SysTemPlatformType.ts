/** The platform of the client. */
export enum SysTemPlatformType {
  /** A browser. */
  PC = 0,
  Android = 1,
  IOS = 2,
}
