/** A gift to a friend, of `friend_gift.xml`. */
export class FriendGiftConfig {
  sid = 0;
  name = '';
  icon = '';
  /** The item of the bag that is given. */
  item = 0;
  /** In gems. */
  price = 0;
  /** The friendship that it brings. */
  point = 0;
  awardsId = 0;
  awardsNum = 0;
  /** Free gifts in all. */
  sumTimes = 0;
  /** Gifts of this kind to one friend. */
  times = 0;
}
