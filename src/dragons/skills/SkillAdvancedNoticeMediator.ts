/*
 * Shows the outcome of an advance, using one layout for both cases. Whether the result has a skill
 * configuration decides everything: the sound, the visibility of the success box and the text of
 * the failure label. With a configuration the box is filled and animated; without one `initView`
 * ends early and leaves the box hidden.
 */
import { SoundsManager } from '../../core';
import { layout } from '../../engine';
import type { HeroSkillVo } from '../../state';
import { iconOf, Screen } from '../../ui';
import { banner, button, card, cover, image, inks, label, page, picture, STAGE, titleStyle } from '../../ui/parts';
import { FrameAnimation } from '../../ui/roles';

/**
 * Shared by the centred labels. Their middle is 150 + 450 / 2 = 375, the same x as the shine and
 * the animation.
 */
const line = { x: 150, width: 450, align: 'center' } as const;

const SkillAdvancedNoticeViewUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    page(115, 430, 520, 500),
    {
      type: 'Box',
      var: 'boxSuccess',
      child: [
        picture('equip/papers/shine.png', { x: 375, y: 560, anchorX: 0.5, anchorY: 0.5, scaleX: 0.8, scaleY: 0.8 }),
        { type: 'Sprite', var: 'spr_ani', props: { x: 375, y: 560 } },
        card(150, 640, 450, 170),
        image('imgSkillIcon', { x: 330, y: 515, width: 90, height: 90 }),
        label('lblSkillName', { ...line, y: 652, font: 'title', fontSize: 30, color: inks.head }),
        label('lblRankName', { ...line, y: 694, fontSize: 23, bold: true, color: inks.value }),
        label('lblDesc', { x: 170, y: 730, width: 410, height: 70, wordWrap: true, align: 'center', fontSize: 20 }),
      ],
    },
    ...banner('lab_title', '技能进阶', 384, 'middle'),
    label('lblFaile', { ...line, y: 640, ...titleStyle(32) }),
    button('btnSure', '确定', 'jade', { x: 275, y: 816, width: 200, height: 80 }),
  ],
});

/** Shows whether a skill has reached its next rank. */
export class SkillAdvancedNoticeMediator extends Screen<InstanceType<typeof SkillAdvancedNoticeViewUI>> {
  /** `skillVo` is the result; its id is 0 after a failure. */
  constructor(private readonly skillVo: HeroSkillVo) {
    super();
  }

  protected initView(): void {
    const view = this.show(new SkillAdvancedNoticeViewUI());
    const skill = this.skillVo.getHeroSkillConfig();
    this.tapWithSound(view.btnSure, 'determine_click', this.dispose);
    // The guide is told twice, here when the result appears and again in `closing`, so opening and
    // closing this screen count as separate steps.
    this.guideStepDone();
    SoundsManager.ins.playEffect(skill ? 'skill_learning_success' : 'skill_learning_fail');
    view.boxSuccess.visible = skill !== undefined;
    // The label lies outside `boxSuccess`, so hiding the box doesn't affect it. It has to be
    // emptied on success, or it would cover the box.
    view.lblFaile.text = skill ? '' : '请别灰心，再接再厉';
    if (!skill) return;
    view.imgSkillIcon.skin = iconOf.skill(skill.icon);
    view.lblSkillName.text = skill.name;
    view.lblRankName.text = skill.rankSkillName;
    view.lblDesc.text = skill.skillDesc;
    new FrameAnimation(view.spr_ani).playAni('gachaSecend', true);
  }

  protected override closing(): void {
    this.guideStepDone();
  }
}
