/*
 * Logs the player in at the gate, by the form or through the native shell, and gives way to the
 * server entry. Requests from the form pass through `unsent`, which is emptied at once if the gate
 * is connected, or else by the next connection event. The login answer only stores the session
 * code; it is the server list that closes this screen. After a refusal or a lost connection,
 * loginBySdk runs again and decides whether the form is visible.
 */
import { AndroidJSCallUtil, consoleLog, EventManager, GameConfig, LG, MusicBGType, SoundsManager } from '../core';
import { layout, storage } from '../engine';
import {
  ClientSender,
  LOGIN_REFUSED,
  LoginServerInfo,
  type ResUserCode,
  SERVER_LOST,
  session,
  WebSocketManager,
} from '../net';
import { GameDataManager } from '../state';
import { BaseMediator, TipsManager } from '../ui';
import { hideLogo } from '../ui/logo';
import { image, inks, label, nameStyle, page, picture, roundButton, words } from '../ui/parts';
import { EnterGameMediator } from './EnterGameMediator';
import { NoticeBoardHanlder, ServerListInfoHandler, UserLoginHandler } from './handlers';
import { loginBackground } from './loginBackground';

/**
 * Storage key of the account name entered last. The password isn't stored with it.
 */
const ACCOUNT = 'loginAccount';
const LOGGED_IN = 1;
/** Time to read why a login was refused, before the shell's own login may cover it. */
const REFUSAL_MS = 2000;

/**
 * A tuple, so that sendAll can spread it into the arguments of a request.
 */
type Account = [name: string, password: string];
type Request = (...account: Account) => void;

/**
 * Background of one input. The inputs lie 7 below the top of their wells: 40 gives 47, and 126
 * gives 133.
 */
const field = (y: number) => picture('common/well.png', { x: 170, y, width: 346, height: 64, sizeGrid: '22,22,26,22' });
const typed = { x: 194, width: 300, height: 48, fontSize: 28, color: inks.ink, promptColor: inks.quiet } as const;

export const LoginViewUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    { type: 'Sprite', var: 'sprSpine' },
    {
      type: 'Box',
      var: 'boxLogin',
      props: { x: 82, y: 682, width: 586, height: 380 },
      child: [
        page(0, 0, 586, 380),
        field(40),
        field(126),
        words('账号:', { x: 86, y: 55, fontSize: 28, bold: true, color: inks.head }),
        words('密码:', { x: 86, y: 141, fontSize: 28, bold: true, color: inks.head }),
        { type: 'TextInput', var: 'inputAccount', props: { ...typed, y: 47, prompt: '请输入账号' } },
        { type: 'TextInput', var: 'inputPwd', props: { ...typed, y: 133, prompt: '请输入密码', type: 'password' } },
        roundButton('btnRegister', 'login/btn_register.png', 62, 216, { width: 172, height: 80 }),
        {
          ...roundButton('btnLogin', 'login/btn_bg_dlyx.png', 252, 214, {
            width: 270,
            height: 84,
            sizeGrid: '30,40,34,40',
          }),
          child: [image('imgLogin', { skin: 'login/img_txt_dlyx.png', centerX: 0, centerY: -4 })],
        },
        roundButton('btnForgetPwd', 'login/btn_forgetpwd.png', 398, 312),
      ],
    },
    label('lblVersion', { x: 45, y: 32, ...nameStyle, fontSize: 24, color: inks.light }),
  ],
});

/** First screen: logs in at the gate, and opens the server entry when the server list arrives. */
export class LoginMediator extends BaseMediator<InstanceType<typeof LoginViewUI>> {
  /** Requests made before the gate was connected. They are sent on connection. */
  private readonly unsent = new Map<Request, Account>();

  /**
   * All handlers and listeners are registered before connect is called, so that no event of the
   * new connection is missed.
   */
  protected initView(): void {
    const view = this.show(new LoginViewUI());
    view.lblVersion.text = LG.getTXT('client.version', [GameConfig.VERSION]);
    view.inputAccount.text = storage.get(ACCOUNT);
    this.tap(view.btnLogin, this.onBtnLogin);
    for (const key of ['enter', 'tab']) this.listenTo(view.inputAccount, key, () => view.inputPwd.focus());
    this.listenTo(view.inputPwd, 'enter', this.onBtnLogin);
    this.tap(view.btnRegister, this.onBtnRegister);
    this.answer(UserLoginHandler, this.onWebSocketLogined);
    this.answer(ServerListInfoHandler, this.onServerListRes);
    // The handler shows the notice itself, so nothing is left to do here.
    this.answer(NoticeBoardHanlder, () => {});
    this.listen(EventManager.SERVER_CONNECTED, this.sendAll);
    this.listen(LOGIN_REFUSED, this.onRefused);
    // After a loss, the login waits for the next connection, as it needs the gate. The wait may
    // outlast this screen, hence whileOpen.
    this.listen(SERVER_LOST, () => WebSocketManager.ins.whenConnected(this.whileOpen(this.loginBySdk)));
    // The fade changes alpha and loginBySdk changes visible, so neither undoes the other.
    view.boxLogin.alpha = 0;
    this.move(view.boxLogin, { alpha: 1 }, 500);
    SoundsManager.ins.playerMusicByEnum(MusicBGType.LOGIN_BG);
    SoundsManager.ins.applyStored();
    // Switched on before the first connection and off again in closing, so it applies while this
    // screen is open.
    WebSocketManager.ins.reconnects = true;
    this.connect();
    loginBackground(view.sprSpine);
    this.loginBySdk();
  }

  /** Connects to the gate, and drops a previous connection with its pending requests. */
  connect(): void {
    WebSocketManager.ins.connect(LoginServerInfo.IP, LoginServerInfo.PORT);
  }

  protected override closing(): void {
    WebSocketManager.ins.reconnects = false;
    hideLogo();
  }

  /** In the native shell, the player logs in there and can't enter an account here. */
  private loginBySdk(): void {
    this.view.boxLogin.visible = !AndroidJSCallUtil.loginBySdk();
  }

  private onRefused(reason: string): void {
    TipsManager.ins.showCenterFloatMsg(reason);
    this.after(REFUSAL_MS, this.loginBySdk);
  }

  private onBtnLogin(): void {
    if (GameConfig.SINGLE_GAME) {
      // The name is taken as it is, even if empty, and the password isn't read.
      GameDataManager.ins.saveSelfPlayerData({ data: this.view.inputAccount.text });
      // No server list arrives in a single game, so its handler is called directly.
      this.onServerListRes();
      return;
    }
    const account = this.enteredAccount();
    if (!account) return;
    this.sendWhenConnected(ClientSender.loginReq, account);
    // Stored when the request is made, whether or not the login succeeds later.
    storage.set(ACCOUNT, account[0]);
  }

  private onBtnRegister(): void {
    const account = this.enteredAccount();
    if (!account) return;
    this.sendWhenConnected(ClientSender.registerReq, account);
    // The gate doesn't answer registrations. Only the login shows whether it succeeded.
    TipsManager.ins.showCenterFloatMsg('注册已提交，请点击登录', 28, '#ffffff');
  }

  /**
   * The map is keyed by the request function, so a repeated tap replaces the waiting account and
   * doesn't queue a second request. Register, login, login before the connection gives one
   * registration and one login.
   */
  private sendWhenConnected(request: Request, account: Account): void {
    this.unsent.set(request, account);
    if (WebSocketManager.ins.connected) this.sendAll();
  }

  private sendAll(): void {
    // A map keeps the order of insertion, so a registration made before the first login tap is
    // sent before it.
    for (const [request, account] of this.unsent) request(...account);
    // Without this, the next connection would send the same requests again.
    this.unsent.clear();
  }

  /** The entered name and password. Shows a message if one is missing. */
  private enteredAccount(): Account | undefined {
    const { inputAccount, inputPwd } = this.view;
    // Only empty texts count as missing. Blanks are kept, so ' minna' is sent and stored with its
    // blank. If both texts are empty, the message is about the name.
    if (inputAccount.text && inputPwd.text) return [inputAccount.text, inputPwd.text];
    TipsManager.ins.showCenterFloatMsg(inputAccount.text ? '密码不能为空!' : '用户名不能为空!');
    return undefined;
  }

  private onWebSocketLogined({ state, code }: ResUserCode): void {
    consoleLog('登录成功', state);
    if (state === LOGGED_IN) session.code = code;
  }

  /**
   * The server entry takes no argument: it reads the selection from GameDataManager, where
   * ServerListInfoHandler puts it.
   */
  private onServerListRes(): void {
    new EnterGameMediator().open();
    this.dispose();
  }
}
