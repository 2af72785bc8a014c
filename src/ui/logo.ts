import { Image, loader, stage } from '../engine';

const LOGO = 'res/outside/logo/bg.png';

let logoImgBg: Image | undefined;

/** Covers the stage with the logo until the login screen has gone; only Android asks for it. `done` comes in any case. */
export function showLogo(done: () => void): void {
  logoImgBg = new Image();
  logoImgBg.skin = LOGO;
  stage.addChild(logoImgBg);
  loader.load(LOGO, { done });
}

export function hideLogo(): void {
  logoImgBg?.destroy();
  logoImgBg = undefined;
}
