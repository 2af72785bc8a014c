export { AnimationManager } from './AnimationManager';
export { FrameAnimation } from './FrameAnimation';
export { loadModel, roleModels } from './models';
export { RoleSpineAinName } from './RoleSpineAinName';
export { Skill } from './Skill';
export { type Part, Tableau } from './Tableau';
export { TankUtil } from './TankUtil';
export { UIRole } from './UIRole';
export { UISpine } from './UISpine';
