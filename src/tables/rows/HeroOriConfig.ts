/** A row of `pet_ori.xml`, used only by the server. */
export class HeroOriConfig {
  sid = 0;
  typeId = 0;
  atkQuality = 0;
  defQuality = 0;
  hpQuality = 0;
  spdQuality = 0;
}
