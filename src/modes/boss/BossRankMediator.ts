/*
 * Requests the damage ranking of one boss and fills the list and the player's own row from the
 * answer. World and clan answers come under separate protocols but share one handler, because the
 * kind of boss decides which message is sent.
 */
import { Protocol, type ResBossRank } from '../../net';
import { GameDataManager } from '../../state';
import { Screen } from '../../ui';
import { BossRankInfoVo } from './BossRankInfoVo';
import { BossRankUI } from './BossRankUI';
import type { BossVo } from './BossVo';
import { ask } from './requests';

const NOT_RANKED = -1;

type Row = BossRankUI['list_Rank']['cells'][number];

function drawHunter(row: Row, { playerName, force, damage }: BossRankInfoVo, index: number): void {
  // The index starts at 0, so the first entry shows 1; places follow the order of the list.
  row.lab_RankCount.text = index + 1;
  row.lab_PlayerName.text = playerName;
  row.lab_PlayerFight.text = force;
  row.lab_PlayerDamage.text = damage;
}

/** The damage ranking of a boss. */
export class BossRankMediator extends Screen<BossRankUI> {
  constructor(private readonly boss: BossVo) {
    super();
  }

  protected initView(): void {
    const view = this.show(new BossRankUI());
    this.closeWith(view.btn_Exit);
    // Hidden until the answer, which brings the player's rank and damage.
    view.box_MyRank.visible = false;
    this.answer(Protocol.RES_BOSS_RANK, this.respRankInfoData);
    this.answer(Protocol.RES_CLANS_BOSS_RANK, this.respRankInfoData);
    // Sent last, when both handlers are in place.
    ask('rank', this.boss);
  }

  private respRankInfoData({ rank, damage, rankList }: ResBossRank): void {
    const { view } = this;
    const { playerName, force } = GameDataManager.ins.selfPlayerData;
    const hunters = rankList.map((info) => new BossRankInfoVo(info));
    this.fill(view.list_Rank, hunters, drawHunter);
    view.lab_Msg.visible = rankList.length === 0;
    view.box_MyRank.visible = true;
    view.box_MyRank.disabled = rank === NOT_RANKED;
    view.lab_MyRankCount.text = rank === NOT_RANKED ? '无' : rank;
    view.lab_MyName.text = playerName;
    view.lab_MyFight.text = force ?? 0;
    view.lab_MyDamage.text = damage;
  }
}
