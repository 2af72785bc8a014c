export { CGSpineAnimation } from './CGSpineAnimation';
export { LoginScene } from './LoginScene';
