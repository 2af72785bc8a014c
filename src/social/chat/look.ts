import { ClientSender } from '../../net';

/** How the card of a dragon opens: to look at, to be shared, or from the breeding market. */
export enum DragonCard {
  VIEW = 1,
  SHARE = 2,
  BREEDING = 3,
}

/** Asks for what others show. The chat panel opens the card when the answer comes. */
export const look = {
  /** For the dragon that was asked for last. */
  card: DragonCard.VIEW,

  dragon(owner: bigint, dragonId: bigint, card = DragonCard.VIEW): void {
    look.card = card;
    ClientSender.reqChatLookPet(owner, dragonId);
  },

  equipment(owner: bigint, equipId: bigint): void {
    ClientSender.reqChatLookEquip(owner, equipId);
  },
};
