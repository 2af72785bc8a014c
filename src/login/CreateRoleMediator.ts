/*
 * Lets the player pick a sex and a name, then asks the server to create the role. The screen takes
 * over from the server entry once its view is up, drops its panel in and keeps the connection
 * alive for as long as it is open. If the line breaks, it logs in again on reconnecting, so the
 * answer is either the player's data or another notice that no role exists. Player data, whether
 * from creation or from such a login, leads on to the loading scene.
 */
import { AndroidJSCallUtil, EventManager } from '../core';
import { type Image, layout, loader } from '../engine';
import { ClientSender, WebSocketManager } from '../net';
import { PreLoadingView } from '../start/PreLoadingView';
import { GameDataManager, roleReport } from '../state';
import { BaseMediator, CommonUtil, SceneMananger, TipsManager } from '../ui';
import { image, inks, picture, roundButton } from '../ui/parts';
import { UIRole } from '../ui/roles';
import { handleLoginError, NO_ROLE, PlayerInfoHanlder, ServerLoginErrorHandler } from './handlers';
import { type NameLists, randomName, readNames } from './randomNames';

/**
 * Used twice: `assets` loads the file as text, and `initView` reads it from the cache under the
 * same address.
 */
const NAMES = 'res/config/player_random_name.xml';
/**
 * These values are also sent to the server and passed to `UIRole`, so they are more than local
 * labels.
 */
const WOMAN = 0;
const MAN = 1;
type Gender = typeof WOMAN | typeof MAN;

/** Entrance of the panel: y and duration of each step. */
const entranceSteps = [
  [200, 300],
  [150, 150],
  [180, 50],
] as const;

/** Position of the feet in a portrait. */
const FEET = { x: 120, y: 280 } as const;

const CreateRoleViewUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    picture('unpack/createrole/bg.jpg', { width: 750, height: 1334, mouseEnabled: true }),
    picture('unpack/login/logo.png', { x: 135, y: 16, width: 480, height: 236 }),
    {
      type: 'Image',
      var: 'img_Role',
      props: { x: 31, y: -900, skin: 'unpack/login/img_jssx.png' },
      child: [
        picture('createrole/img_title.png', { centerX: 0, y: 106 }),
        picture('createrole/img_bg.png', { x: 98, y: 188 }),
        picture('createrole/img_bg.png', { x: 338, y: 188 }),
        image('imgManSelect', { x: 98, y: 188, skin: 'createrole/img_bg_xz.png' }),
        image('imgWomanSelect', { x: 338, y: 188, skin: 'createrole/img_bg_xz.png', visible: false }),
        image('imgMan', { x: 94, y: 210, skin: 'createrole/img_roleman.png' }),
        image('imgWoman', { x: 350, y: 210, skin: 'createrole/img_rolewoman.png' }),
        { type: 'Sprite', var: 'boxRoleUI' },
        picture('createrole/img_sn.png', { x: 175, y: 496 }),
        picture('createrole/img_sv.png', { x: 415, y: 496 }),
        picture('createrole/img_bg_mzsx.png', { x: 108, y: 560, width: 400, sizeGrid: '20,24,20,24' }),
        {
          type: 'TextInput',
          var: 'inputName',
          props: {
            ...{ x: 120, y: 568, width: 376, height: 44 },
            ...{ fontSize: 30, bold: true, align: 'center', color: inks.ink, maxChars: 12 },
          },
        },
        {
          type: 'Animation',
          var: 'btnRandom',
          props: { x: 556, y: 592, scaleX: 0.4, scaleY: 0.4, source: 'res/ani/dice.ani' },
          child: [{ type: 'Poly', renderType: 'hit', props: { points: '-100,-100,100,-100,100,100,-100,100' } }],
        },
        {
          ...roundButton('btnSure', 'createrole/btn_2y.png', 229, 632, {
            width: 230,
            height: 88,
            sizeGrid: '30,40,34,40',
          }),
          child: [picture('createrole/img_txt_sure_y.png', { centerX: 0, centerY: -4 })],
        },
        roundButton('btnClose', 'createrole/btn_close.png', 610, 92, { name: 'btnClose' }),
      ],
    },
  ],
});

/** Creates a role for an account that has none on the chosen server. */
export class CreateRoleMediator extends BaseMediator<InstanceType<typeof CreateRoleViewUI>> {
  protected override readonly groups = ['UIObjs'] as const;
  private sex: Gender = MAN;
  /**
   * Assigned first thing in `initView`, before `drawName` needs it.
   */
  private names!: NameLists;
  private figure: UIRole | undefined;

  /** `back` returns to the server entry, which remains open until `shown` is called. */
  constructor(
    private readonly back: () => void,
    private readonly shown: () => void = () => {},
  ) {
    super();
  }

  protected override assets() {
    return [
      'res/atlas/createrole.atlas',
      'res/atlas/ani/dice.atlas',
      'unpack/createrole/bg.jpg',
      { url: NAMES, kind: 'text' } as const,
    ];
  }

  protected initView(): void {
    this.names = readNames(loader.cached<string>(NAMES));
    const view = this.show(new CreateRoleViewUI());
    // Called only after the new view is shown, so the server entry stays up while the assets load.
    this.shown();
    this.drawName();
    // Puts the dice on its first frame, where it rests until tapped.
    view.btnRandom.goTo(0);
    this.tap(view.imgMan, this.onSexClick, MAN);
    this.tap(view.imgWoman, this.onSexClick, WOMAN);
    this.tap(view.btnRandom, this.onRandomName);
    this.tap(view.btnSure, this.onCreateRole);
    this.tap(view.btnClose, this.onBtnClose);
    // The new name is drawn when the dice stops, not at the tap.
    this.listenTo(view.btnRandom, 'end', this.onRandomCompleted);
    this.answer(PlayerInfoHanlder, this.onPlayerInfoHandler);
    this.answer(ServerLoginErrorHandler, this.onLoginError);
    this.listen(EventManager.SERVER_CONNECTED, this.logInAgain);
    // Comes after the listener for `SERVER_CONNECTED`, so a connection made from here cannot be
    // missed.
    this.keepConnected(WebSocketManager.ins);
    this.dropIn(0);
  }

  protected override closing(): void {
    // Automatic reconnecting is wanted only while this screen is open, so closing it undoes what
    // `keepConnected` switched on.
    WebSocketManager.ins.reconnects = false;
  }

  private keepConnected(line: WebSocketManager): void {
    line.reconnects = true;
    // If the line dropped before the screen opened, this dials the same address again; a live
    // connection is left alone.
    if (!line.connected) line.connect(line.ip, line.port);
  }

  /** The panel takes no taps while it moves: a tap meant for the name could hit the confirm button. */
  private dropIn(step: number): void {
    // From y -900 the panel falls to 200, springs back to 150 and settles at 180. The fourth call,
    // with step 3, finds no entry, gives the panel its default mouse behaviour back and ends the
    // chain.
    const motion = entranceSteps[step];
    this.view.img_Role.mouseEnabled = motion ? false : undefined;
    if (motion) this.move(this.view.img_Role, { y: motion[0] }, motion[1], { done: () => this.dropIn(step + 1) });
  }

  private drawName(): void {
    this.view.inputName.text = randomName(this.names, this.sex === MAN);
  }

  /** Replaces the portrait by an animated figure. The name is kept; only the dice changes it. */
  private onSexClick(sex: Gender): void {
    this.sex = sex;
    const { imgMan, imgWoman, imgManSelect, imgWomanSelect } = this.view;
    const isMan = sex === MAN;
    imgManSelect.visible = isMan;
    imgWomanSelect.visible = !isMan;
    // The chosen portrait gives way to the figure, and the other one comes back. Until the first
    // tap both portraits are visible, with only the frame marking the man.
    imgMan.visible = !isMan;
    imgWoman.visible = isMan;
    this.showFigure(isMan ? imgMan : imgWoman);
  }

  /** Shows the animated figure at the position of its portrait, facing the other one. */
  private showFigure(portrait: Image): void {
    const { boxRoleUI } = this.view;
    this.figure?.dispose();
    // The man's portrait at 94, 210 puts the feet at 214, 490; the woman's at 350, 210 puts them
    // at 470, 490.
    boxRoleUI.x = portrait.x + FEET.x;
    boxRoleUI.y = portrait.y + FEET.y;
    // The negative scale mirrors the man, who stands on the left.
    boxRoleUI.scaleX = this.sex === MAN ? -1.4 : 1.4;
    boxRoleUI.scaleY = 1.4;
    this.figure = new UIRole(this.sex, false);
    this.figure.addParent(boxRoleUI, 0, 0);
  }

  private onRandomName(): void {
    // Taps during a roll are ignored, so each roll yields one name.
    if (!this.view.btnRandom.playing) this.view.btnRandom.play(0, false);
  }

  private onRandomCompleted(): void {
    this.view.btnRandom.goTo(0);
    this.drawName();
  }

  private onCreateRole(): void {
    // The text returned by `checkBlockWord`, not the raw input, is checked and sent. A name that
    // fails the character check ends here; one made up only of spaces gets the message about an
    // empty name.
    const name = CommonUtil.checkBlockWord(this.view.inputName.text);
    if (CommonUtil.checkSpecialCharacter(name)) return;
    if (name.trim()) ClientSender.createPlayerReq(this.sex, name);
    else TipsManager.ins.showCenterFloatMsg('名字不能为空');
  }

  private onPlayerInfoHandler(): void {
    const { selfPlayerData, curServerInfo } = GameDataManager.ins;
    AndroidJSCallUtil.jsCallAndroidSetRoleInfo(roleReport(selfPlayerData, curServerInfo, { isCreate: true }), 1);
    PreLoadingView.ins.show();
    SceneMananger.ins.enter(SceneMananger.PRE_LOAD_SCENE);
  }

  /** Called after a reconnect. The role may already exist; otherwise the server answers again that there is none. */
  private logInAgain(): void {
    // Without a chosen server there is nothing to log in to, and the call does nothing.
    const server = GameDataManager.ins.curServerInfo;
    if (server) ClientSender.loginServReq(server.serverId);
  }

  private onLoginError(code?: number): void {
    // `NO_ROLE` is the expected answer to `logInAgain` as long as no role has been created, so the
    // screen simply stays open. Any other code goes to the common error handling.
    if (code !== NO_ROLE) handleLoginError(code);
  }

  private onBtnClose(): void {
    // The server entry is brought back before this screen goes.
    this.back();
    this.dispose();
  }
}
