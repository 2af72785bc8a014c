/** A level of a clan building, from `clan_build.xml`. */
export class ClanBuildConfig {
  sid = 0;
  buildType = 0;
  level = 0;
  /** 0 at the highest level. */
  nextBuild = 0;
  /** Required clan level. */
  clanLevel = 0;
  cost = 0;
  name = '';
  desc = '';
  icon = '';
}
