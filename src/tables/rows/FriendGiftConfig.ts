/** A gift to a friend, from `friend_gift.xml`. */
export class FriendGiftConfig {
  sid = 0;
  name = '';
  icon = '';
  /** Item id of the gift in the bag. */
  item = 0;
  /** Price in gems. */
  price = 0;
  /** Friendship points gained. */
  point = 0;
  awardsId = 0;
  awardsNum = 0;
  /** Maximum per day, over all friends. */
  sumTimes = 0;
  /** Maximum number per friend. */
  times = 0;
}
