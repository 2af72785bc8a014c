/** The motions that figures have by these names in their files. */
export const RoleSpineAinName = {
  ATTACK: 'attack',
  INJURED: 'damage',
  DEATH: 'die',
  MOVE: 'move',
  /** Idle: every other motion returns to it. */
  STAND: 'wait',
  /** The player's own figure attacks with it. */
  ATTACK1: 'z_ji neng1',
  ATTACK2: 'z_ji neng2',
  /** The entrance of a newly got dragon. */
  z_z_dengchangdongzuo: 'z_z_dengchangdongzuo',
  z_z_buff: 'z_z_buff',
  z_z_touchui: 'z_z_touchui',
  z_z_yao: 'z_z_yao',
} as const;
