export { NewGuideManager } from './NewGuideManager';
