import { Image, loader, stage } from '../engine';

const LOGO = 'res/outside/logo/bg.png';

let logoImgBg: Image | undefined;

/**
 * Covers the stage with the logo until the login screen closes. Only used on Android. `done` is also called if the
 * picture is missing.
 */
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
