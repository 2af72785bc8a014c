/** One level of a clan building, of `clan_build.xml`. */
export class ClanBuildConfig {
  sid = 0;
  buildType = 0;
  level = 0;
  /** 0 at the top. */
  nextBuild = 0;
  /** The clan level that it takes. */
  clanLevel = 0;
  cost = 0;
  name = '';
  desc = '';
  icon = '';
}
