import type { ClansBuildInfo } from '../../net';
import { BaseVo } from '../../state/values/BaseVo';
import { type ClanBuildConfig, ConfigManager } from '../../tables';

export class ClansBuildInfoVo extends BaseVo {
  buildId = 0;
  buildLv = 0;

  constructor(info?: ClansBuildInfo) {
    super();
    this.parseBaseData(info);
  }

  /** The table has one row for each level of a building. */
  getBuildConfig(): ClanBuildConfig | undefined {
    return ConfigManager.ins.getClanBuild(this.buildId);
  }

  get buildType(): number {
    return this.getBuildConfig()?.buildType ?? 0;
  }
}
