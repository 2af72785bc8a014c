/** Names of the animations in the figures' files. */
export const RoleSpineAinName = {
  ATTACK: 'attack',
  INJURED: 'damage',
  DEATH: 'die',
  MOVE: 'move',
  /** Idle animation, to which all others return. */
  STAND: 'wait',
  /** Attack of the player's own figure. */
  ATTACK1: 'z_ji neng1',
  ATTACK2: 'z_ji neng2',
  /** Entrance of a newly received dragon. */
  z_z_dengchangdongzuo: 'z_z_dengchangdongzuo',
  z_z_buff: 'z_z_buff',
  z_z_touchui: 'z_z_touchui',
  z_z_yao: 'z_z_yao',
} as const;
