import type { ClansBuildInfo } from '../../net';
import { BaseVo } from '../../state/values/BaseVo';
import { type ClanBuildConfig, ConfigManager } from '../../tables';

/** One of the clan's buildings. */
export class ClansBuildInfoVo extends BaseVo {
  buildId = 0;
  buildLv = 0;

  constructor(info?: ClansBuildInfo) {
    super();
    this.parseBaseData(info);
  }

  /** Each level of a building has a row of its own. */
  getBuildConfig(): ClanBuildConfig | undefined {
    return ConfigManager.ins.getClanBuild(this.buildId);
  }

  get buildType(): number {
    return this.getBuildConfig()?.buildType ?? 0;
  }
}
