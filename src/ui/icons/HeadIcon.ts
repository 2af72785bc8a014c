/*
 * Shows a head picture chosen by gender, with a small gender mark in the corner. `setData` fills
 * both and can be called again. `addCheckInfoEvent` stores a player id and makes taps request that
 * player's details; `dispose` takes off the same listener before it removes the icon.
 */
import { LookPlayerType } from '../../core';
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import { image } from '../parts';

const HeadIconUI = layout({
  type: 'View',
  props: { width: 120, height: 150 },
  child: [
    image('img_HeadBg', { x: 8, y: 8, width: 104, height: 104, skin: 'common/img_bg_txdk.png', visible: false }),
    image('img_Head', { x: 60, y: 60, width: 82, height: 81, anchorX: 0.5, anchorY: 0.5 }),
    image('img_Gender', { x: 6, y: 6, width: 26, height: 28 }),
  ],
});

const genderSkins = ['rolehead/woman.png', 'rolehead/man.png'];

/** A player's head. Optionally, a tap shows the player's details. */
export class HeadIcon extends HeadIconUI {
  PlayerId = 0n;

  /** A negative `sx` mirrors the head. */
  setData(isPlayer: boolean, gender = 0, sx = 1, headBgImg?: string): void {
    this.img_Head.skin = gender ? 'rolehead/img_man.png' : 'rolehead/img_woman.png';
    // The anchor is in the middle, so -1 flips the picture in place.
    this.img_Head.scaleX = sx;
    this.showGender(isPlayer, gender);
    if (headBgImg) this.img_HeadBg.skin = headBgImg;
  }

  showGender(show: boolean, gender?: number): void {
    this.img_Gender.visible = show;
    // 0 gives the woman and 1 the man. Without a gender the lookup at -1 finds nothing, and the
    // mark keeps its last picture.
    const skin = genderSkins[gender ?? -1];
    if (skin) this.img_Gender.skin = skin;
  }

  addCheckInfoEvent(playerId: bigint): void {
    this.PlayerId = playerId;
    this.on('click', this, this.checkPlayerInfo);
  }

  dispose(): void {
    this.off('click', this, this.checkPlayerInfo);
    this.removeSelf();
  }

  private checkPlayerInfo(): void {
    ClientSender.reqFriendMoreInfo(LookPlayerType.CHAT, this.PlayerId);
  }
}
