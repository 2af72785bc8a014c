import { Image, loader, stage } from '../engine';

const LOGO = 'res/outside/logo/bg.png';

let logoImgBg: Image | undefined;

/**
 * Covers the stage with the logo until the login screen closes. Only used on Android. `shown` is called after the first
 * frame with the logo, also if its picture is missing.
 */
export function showLogo(shown: () => void): void {
  const logo = Object.assign(new Image(), { skin: LOGO });
  logoImgBg = logo;
  const done = () => {
    // An image that loads while it is on the stage would fade in.
    stage.addChildAt(logo, 0);
    stage.afterRender(shown);
  };
  loader.load(LOGO, { done });
}

export function hideLogo(): void {
  logoImgBg?.destroy();
  logoImgBg = undefined;
}
