/** A chapter of the world map, of `map.xml`. */
export class MapConfig {
  sid = 0;
  name = '';
  map_sound = '';

  // The server's own.
  nextId = 0;
  sceneId = 0;
}
