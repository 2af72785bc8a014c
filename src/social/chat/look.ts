import { ClientSender } from '../../net';

/** Asks for what others show. The chat panel opens the card when the answer comes. */
export const look = {
  dragon(owner: bigint, dragonId: bigint): void {
    ClientSender.reqChatLookPet(owner, dragonId);
  },

  equipment(owner: bigint, equipId: bigint): void {
    ClientSender.reqChatLookEquip(owner, equipId);
  },
};
