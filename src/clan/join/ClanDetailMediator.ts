/*
 * Shows one clan's profile in a window on the tip layer and lets the player apply to it. The clan
 * comes in through the constructor or a later refill, and both paths write the same labels. The
 * apply button checks the clan that was filled in last, sends the request if the player qualifies,
 * and then closes the window.
 */
import { layout } from '../../engine';
import { type ClansInfo, ClientSender } from '../../net';
import { pages } from '../../state';
import type { ModuleConfig } from '../../tables';
import { LayerManager, Screen } from '../../ui';
import { button, framedWindow, inks, label, picture, STAGE, well, words } from '../../ui/parts';
import { tidy } from '../../ui/tidy';
import { digits } from '../parts';
import { canJoin } from './canJoin';

/**
 * Builds one captioned value box. The value is right-aligned and ends 14 units inside the well: x
 * 262 and width 386 put the label at 370 with width 264, so it ends at 634 of 648.
 */
const line = <const V extends string>(name: V, caption: string, x: number, y: number, width: number) =>
  [
    well(x, y, width, 48),
    words(caption, { x: x + 14, y: y + 13, fontSize: 20, color: inks.quiet }),
    label(name, {
      ...{ x: x + 108, y: y + 10, width: width - 122, align: 'right', fontSize: 24, color: inks.value, bold: true },
    }),
  ] as const;

const ClanDetailUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('部落详情', 620, 800),
    picture('clan/crest.png', { x: 98, y: 338 }),
    words('部落名字', { x: 268, y: 356, fontSize: 20, color: inks.quiet }),
    label('lab_Name', { x: 360, y: 344, width: 262, fontSize: 34, font: 'title', color: inks.head }),
    words('部落ID', { x: 268, y: 398, fontSize: 20, color: inks.quiet }),
    label('lab_ClanId', { x: 362, y: 394, width: 250, fontSize: 23, color: inks.quiet, ...digits }),
    ...line('lab_LeaderName', '首领', 262, 432, 386),
    ...line('lab_ClanLv', '部落等级', 102, 528, 268),
    ...line('lab_NeedCheck', '审批条件', 380, 528, 268),
    ...line('lab_Lv', '等级', 102, 586, 268),
    ...line('lab_Force', '战斗力', 380, 586, 268),
    words('部落宣言:', { x: 106, y: 654, bold: true, color: inks.head }),
    well(102, 690, 546, 214),
    label('lab_Manifrsto', {
      ...{ x: 122, y: 706, width: 506, height: 182, wordWrap: true, leading: 8, overflow: 'scroll' },
    }),
    button('btn_Apply', '申请加入', 'gold', { x: 255, y: 930, width: 240, height: 88 }),
  ],
});

/** A clan's profile and its terms for new members. */
export class ClanDetailMediator extends Screen<InstanceType<typeof ClanDetailUI>> {
  protected override readonly page = pages.MEDIATOR_CLAN_DETAIL;

  /** `wait` returns the seconds until the player may join a clan. */
  constructor(
    _row: ModuleConfig | undefined,
    private clan: ClansInfo,
    private readonly wait = () => 0,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new ClanDetailUI(), LayerManager.TIP_LAYER);
    this.closeBeside();
    this.closeForOthers();
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_Apply, 'common_click_2', this.onApply);
    // The labels are reached through this.view, so this has to come after show.
    this.refill(this.clan);
  }

  override refill(clan: ClansInfo): void {
    const { view } = this;
    // onApply reads this field. Without the assignment, a refill would show one clan while the
    // button applied to another.
    this.clan = clan;
    view.lab_Name.text = tidy(clan.clansName);
    view.lab_LeaderName.text = tidy(clan.masterName);
    view.lab_ClanLv.text = clan.lv;
    view.lab_ClanId.text = clan.clansId;
    // The sign matches canJoin, which refuses only lower values: with checkLv 30, level 30 passes
    // and 29 doesn't.
    view.lab_Lv.text = `≥${clan.checkLv}`;
    view.lab_Force.text = `≥${clan.checkForce}`;
    view.lab_NeedCheck.text = clan.isCheckJoin ? '需要审批' : '无需审批';
    view.lab_Manifrsto.text = clan.outNotice;
  }

  private onApply(): void {
    // The wait is read at the tap, not when the window opened. On refusal canJoin shows the reason
    // itself, and the window stays open.
    if (!canJoin(this.clan, this.wait())) return;
    ClientSender.reqClansApplyJoin(this.clan.clansId);
    this.dispose();
  }
}
