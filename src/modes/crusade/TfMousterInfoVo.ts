import type { TfMousterInfo } from '../../net';
import { BaseVo } from '../../state';

/** A target of the crusade. */
export class TfMousterInfoVo extends BaseVo implements TfMousterInfo {
  id = 0n;
  /** Its row in `crusade_info.xml`. */
  configId = 0;
  isWin = false;
  /** The power and the look of each enemy. */
  forceList: number[] = [];
  imageList: number[] = [];

  constructor(info: TfMousterInfo) {
    super();
    this.parseBaseData(info);
  }

  get force(): number {
    return this.forceList.reduce((sum, force) => sum + force, 0);
  }
}
