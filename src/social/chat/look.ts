import { ClientSender } from '../../net';

/** Requests the details of shared things. The chat panel opens the card when the answer arrives. */
export const look = {
  dragon(owner: bigint, dragonId: bigint): void {
    ClientSender.reqChatLookPet(owner, dragonId);
  },

  equipment(owner: bigint, equipId: bigint): void {
    ClientSender.reqChatLookEquip(owner, equipId);
  },
};
