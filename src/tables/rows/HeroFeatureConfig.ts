/** A dragon feature of `pet_feature.xml`. */
export class HeroFeatureConfig {
  sid = 0;
  name = '';
  icon = '';
  desc = '';

  // The server's own.
  group = 0;
  lv = 0;
  evo = '';
  type = 0;
  effect = '';
}
