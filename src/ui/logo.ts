import { Image, stage } from '../engine';

let logoImgBg: Image | undefined;

/** Covers the stage with the logo until the login screen has gone; only Android asks for it. */
export function showLogo(): void {
  logoImgBg = new Image();
  logoImgBg.skin = 'res/outside/logo/bg.png';
  stage.addChild(logoImgBg);
}

export function hideLogo(): void {
  logoImgBg?.destroy();
  logoImgBg = undefined;
}
