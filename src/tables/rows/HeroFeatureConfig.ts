/** A dragon feature, from `pet_feature.xml`. */
export class HeroFeatureConfig {
  sid = 0;
  name = '';
  icon = '';
  desc = '';

  // Used only by the server.
  group = 0;
  lv = 0;
  evo = '';
  type = 0;
  effect = '';
}
