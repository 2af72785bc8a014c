/*
 * Shows the selected game server, connects to it and logs the player in there. A tap on start
 * copies the selection into `server`. The connection, the login request and the handling of the
 * answers then work from that field, not from the shared selection. The answer decides the way on:
 * player info leads to preloading, NO_ROLE to the role creation, and other errors or an account
 * already online release the start button for another try. In a single game, start goes straight
 * to preloading without a connection.
 */
import { AndroidJSCallUtil, EventManager, GameConfig, LG } from '../core';
import { layout, stage } from '../engine';
import { ClientSender, Protocol, SERVER_LOST, WebSocketManager } from '../net';
import { PreLoadingView } from '../start/PreLoadingView';
import { GameDataManager, roleReport } from '../state';
import type { ServerInfoVo } from '../tables';
import { BaseMediator, SceneMananger, TipsManager } from '../ui';
import { image, inks, label, nameStyle, roundButton } from '../ui/parts';
import { AnimationManager } from '../ui/roles';
import { ChoiceServerMediator, ChoiceServerViewUI } from './ChoiceServerMediator';
import { CreateRoleMediator } from './CreateRoleMediator';
import { handleLoginError, NO_ROLE, PlayerInfoHanlder, ServerLoginErrorHandler } from './handlers';
import { loginBackground } from './loginBackground';
import { serverLine, showServer } from './serverLine';

/** After this time without a connection, "start" can be tapped again. */
const CONNECTION_TIMEOUT = 10_000;

const { bold: labelBold, stroke: labelStroke, strokeColor: labelStrokeColor } = nameStyle;
const plain = { labelSize: 24, labelColors: inks.light, labelBold, labelStroke, labelStrokeColor } as const;

const EnterGameViewUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    { type: 'Sprite', var: 'sprSpine' },
    {
      type: 'Box',
      var: 'boxEnter',
      props: { width: 750, height: 1334 },
      child: [
        {
          type: 'Box',
          var: 'boxChoice',
          child: [
            {
              type: 'Button',
              var: 'btnChoice',
              props: {
                x: 168,
                y: 846,
                width: 414,
                height: 68,
                skin: 'unpack/login/img_dlxx.png',
                sizeGrid: '20,20,24,20',
              },
              child: [{ type: 'Box', props: { x: 6, y: 8 }, child: serverLine('lab_state') }],
            },
            {
              type: 'Button',
              var: 'btnSelect',
              props: { x: 470, y: 916, width: 120, height: 52, label: '换区 >', ...plain },
            },
          ],
        },
        {
          ...roundButton('btnLogin', 'login/btn_bg_dlyx.png', 235, 976, {
            width: 280,
            height: 96,
            sizeGrid: '30,40,34,40',
          }),
          child: [image('imgStart', { skin: 'login/img_txt_ksyx.png', centerX: 0, centerY: -4 })],
        },
        {
          type: 'Button',
          var: 'btnRegster',
          props: { x: 580, y: 28, width: 150, height: 64, label: '切换用户>', ...plain },
        },
      ],
    },
    label('lblVersion', { x: 45, y: 32, ...nameStyle, fontSize: 24, color: inks.light }),
    { type: 'View', var: 'serverListView', runtime: ChoiceServerViewUI, props: { visible: false } },
  ],
});

/** Shows the selected game server and connects to it. */
export class EnterGameMediator extends BaseMediator<InstanceType<typeof EnterGameViewUI>> {
  protected override readonly groups = ['UIObjs'] as const;
  /**
   * Undefined until initView has opened the child, hence the optional call in onBtnChoice.
   */
  private choiceServerMediator: ChoiceServerMediator | undefined;
  /** Server that the player is entering. The selection may change meanwhile. */
  private server: ServerInfoVo | undefined;

  protected initView(): void {
    const view = this.show(new EnterGameViewUI());
    view.lblVersion.text = LG.getTXT('client.version', [GameConfig.VERSION]);
    this.tap(view.btnLogin, this.onBtnLogin);
    this.tap(view.btnChoice, this.onBtnChoice);
    this.tap(view.btnSelect, this.onBtnChoice);
    this.tap(view.btnRegster, this.onBtnRegster);
    this.answer(PlayerInfoHanlder, this.onPlayerInfoHandler);
    this.answer(ServerLoginErrorHandler, this.onLoginError);
    this.answer(Protocol.RESP_SUBSTITUTE, this.onAlreadyOnline);
    this.listen(EventManager.SERVER_CONNECTED, this.onWebSocketConeneted);
    // A loss ends the pending attempt at once, without waiting for CONNECTION_TIMEOUT.
    this.listen(SERVER_LOST, () => this.setPending(false));
    this.choiceServerMediator = this.openChild(
      new ChoiceServerMediator(view.serverListView, () => this.updateServerInfo()),
    );
    stage.beforeRender(() => AnimationManager.ins.popCenterLittleToBig(view.boxEnter, 300));
    this.updateServerInfo();
    loginBackground(view.sprSpine);
  }

  /**
   * Also the callback of the server choice, so it has to bring back boxChoice, which onBtnChoice
   * hides. Without a selection, the line keeps its former content.
   */
  private updateServerInfo(): void {
    const { boxChoice, lblServName, imgServState, lab_state } = this.view;
    boxChoice.visible = true;
    const server = GameDataManager.ins.curServerInfo;
    if (server) showServer(server, lblServName, imgServState, lab_state);
  }

  private onBtnChoice(): void {
    this.view.boxChoice.visible = false;
    this.choiceServerMediator?.setVisible(true);
  }

  private onBtnLogin(): void {
    if (GameConfig.SINGLE_GAME) {
      this.preload();
      return;
    }
    // Taken once per tap. If server 1 is tapped and server 2 is selected before the socket opens,
    // the login request still carries id 1, matching the address that was connected.
    this.server = GameDataManager.ins.curServerInfo;
    if (this.server) this.connect(this.server);
    else TipsManager.ins.showCenterFloatMsg('暂无可用服务器，请稍后重新登录');
  }

  private connect({ ip, port }: ServerInfoVo): void {
    this.setPending(true);
    this.after(CONNECTION_TIMEOUT, this.allowAnotherAttempt);
    WebSocketManager.ins.connect(ip, port);
  }

  /**
   * Nothing here stops the timer when the connection succeeds, so it has to check. With an open
   * connection the button stays as it is, and the server's answer or a loss releases it.
   */
  private allowAnotherAttempt(): void {
    if (!WebSocketManager.ins.connected) this.setPending(false);
  }

  /** The server's answer tells whether the player is new. */
  private onWebSocketConeneted(): void {
    // The event doesn't tell which connection was opened. Before the first tap on start there is
    // no server to log in to, so it is ignored.
    if (!this.server) return;
    // Reset before the request, because PlayerInfoHanlder reads it with the answer. A true left
    // over from an earlier role creation would report an existing player as new.
    GameConfig.isNewPlayer = false;
    ClientSender.loginServReq(this.server.serverId);
    // Needed again although connect has set it: if the socket opens after 11 s, the timeout has
    // already released the button at 10 s.
    this.setPending(true);
  }

  /** Disables "start" while a connection or a login is pending: another tap would begin anew. */
  private setPending(isPending: boolean): void {
    this.view.btnLogin.disabled = isPending;
  }

  private onPlayerInfoHandler(): void {
    const state = GameDataManager.ins;
    // Written back before the role report reads it, since another server may have been selected
    // after the tap.
    state.curServerInfo = this.server;
    AndroidJSCallUtil.jsCallAndroidSetRoleInfo(roleReport(state.selfPlayerData, state.curServerInfo));
    this.preload();
  }

  /**
   * NO_ROLE is no failure here: the login goes on with the role creation, and the button stays
   * disabled. With other codes the player can try again.
   */
  private onLoginError(code?: number): void {
    if (code !== NO_ROLE) {
      this.setPending(false);
      handleLoginError(code);
      return;
    }
    GameDataManager.ins.curServerInfo = this.server;
    // Makes PlayerInfoHanlder send the creation event when the player's record arrives.
    GameConfig.isNewPlayer = true;
    // The first callback opens a fresh server entry, the second closes this one.
    new CreateRoleMediator(
      () => new EnterGameMediator().open(),
      () => this.dispose(),
    ).open();
  }

  private onAlreadyOnline(): void {
    this.setPending(false);
    TipsManager.ins.showCenterFloatMsg('账号已在线，请稍后再试');
  }

  /**
   * Closing the screens and clearing the account is left to LoginScene.enter, so nothing is
   * disposed here.
   */
  private onBtnRegster(): void {
    SceneMananger.ins.enter(SceneMananger.LOGIN_SCENE);
  }

  private preload(): void {
    PreLoadingView.ins.show();
    SceneMananger.ins.enter(SceneMananger.PRE_LOAD_SCENE);
  }
}
