/*
 * Shared base for screens that list other players' dragons, with layout pieces for the list and
 * its two-way switch. The switch buttons set one flag, which moves the knob and refreshes the
 * list, and each row is drawn according to that flag. A subclass has to supply a view with the
 * four named parts and call bindSwitch and showOffers itself.
 */
import type { Button, Image, List, Sprite } from '../../engine';
import { Screen } from '../../ui';
import { picture, titleStyle } from '../../ui/parts';
import type { Offer } from '../card/Parent';
import { SearchItem } from './SearchItem';

/** Distance between the two positions of the switch. */
const KNOB_TRAVEL = 68;

const side = <const V extends string>(name: V, label: string, x: number, y: number) => {
  const { fontSize, color, stroke, strokeColor } = titleStyle(24);
  const style = { labelFont: 'title', labelSize: fontSize, labelColors: color, labelStroke: stroke } as const;
  return {
    type: 'Button',
    var: name,
    props: { x, y, width: 76, height: 48, label, ...style, labelStrokeColor: strokeColor, labelPadding: '0,0,6,0' },
  } as const;
};

/** Rows of dragons, 140 high each. */
export const offerList = (x: number, y: number, height: number) =>
  ({
    type: 'List',
    var: 'list_Offers',
    props: { x, y, width: 620, height, repeatX: 1, vScrollBarSkin: '' },
    child: [{ type: 'View', renderType: 'render', runtime: SearchItem }],
  }) as const;

/** Switches the rows between attributes and skills. */
export const viewSwitch = (x: number, y: number) =>
  [
    picture('mating/switch.png', { x, y }),
    { type: 'Image', var: 'img_slider', props: { x: x + 6, y: y + 3, skin: 'mating/knob.png' } },
    side('btn_ShowFeature', '属性', x + 6, y + 3),
    side('btn_ShowSkill', '技能', x + 6 + KNOB_TRAVEL, y + 3),
  ] as const;

interface OffersView extends Sprite {
  readonly list_Offers: List<any, SearchItem>;
  readonly img_slider: Image;
  readonly btn_ShowFeature: Button;
  readonly btn_ShowSkill: Button;
}

/** A list of other players' dragons to choose from. */
export abstract class OffersScreen<V extends OffersView> extends Screen<V> {
  private showsSkills = false;

  protected bindSwitch(): void {
    this.tap(this.view.btn_ShowFeature, this.setShowsSkills, false);
    this.tap(this.view.btn_ShowSkill, this.setShowsSkills, true);
  }

  /** Fills the list. New rows show attributes first. A tap on one closes the screen. */
  protected showOffers<O extends Offer>(offers: readonly O[], chosen: (offer: O) => unknown): void {
    // Goes back to attributes first, so a second call does not keep the skill view of the first.
    this.setShowsSkills(false);
    // The flag is read at drawing time, not captured, so a refresh is enough to switch the rows.
    const draw = (row: SearchItem, offer: O) => row.updateItem(offer, this.showsSkills);
    this.fill(this.view.list_Offers, offers, draw, (offer) => {
      // This screen is disposed before the choice is reported, so whatever chosen opens comes
      // after it.
      this.dispose();
      chosen(offer);
    });
  }

  private setShowsSkills(showsSkills: boolean): void {
    // A tap on the side already shown neither moves the knob nor redraws.
    if (showsSkills === this.showsSkills) return;
    this.showsSkills = showsSkills;
    const { img_slider, list_Offers } = this.view;
    // The target is measured from the left button: with that at x = 100, the knob goes to 100 for
    // attributes and 168 for skills.
    this.move(img_slider, { x: this.view.btn_ShowFeature.x + (showsSkills ? KNOB_TRAVEL : 0) }, 80);
    list_Offers.refresh();
  }
}
