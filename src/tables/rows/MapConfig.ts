/** A chapter of the world map, from `map.xml`. */
export class MapConfig {
  sid = 0;
  name = '';
  map_sound = '';

  // Used only by the server.
  nextId = 0;
  sceneId = 0;
}
