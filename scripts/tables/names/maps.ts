/** The chapters of the world map, in order. */
export interface MapName {
  readonly sid: number;
  readonly name: string;
  /** Landscape type for the fight background. */
  readonly land: Land;
  /** Music file in `sound/bg/`. The last two chapters have no music. */
  readonly music: string;
  readonly idea: string;
}

export type Land = 'flatland' | 'forest' | 'hills' | 'desert' | 'mountain' | 'swamp';

const map = (sid: number, name: string, land: Land, idea: string, music = `map_${land}`): MapName => ({
  sid,
  name,
  land,
  music,
  idea,
});

export const MAPS: readonly MapName[] = [
  map(1001, '边陲之地', 'flatland', 'wheat, windmills, the last fence before the wild'),
  map(1002, '龙语森林', 'forest', 'deep green, old trees that whisper'),
  map(1003, '西部林地', 'forest', 'the same woods in gold and red, sawmills'),
  map(1004, '灰石丘陵', 'hills', 'grey stones, a sleeping stone giant'),
  map(1005, '猎手平原', 'flatland', 'tall yellow grass, tents, camp smoke'),
  map(1006, '疾风小径', 'hills', 'pale green ridges, wind wheels, drifting kites'),
  map(1007, '回音峡谷', 'desert', 'red mesas, a river far below, rope bridges'),
  map(1008, '守望之地', 'flatland', 'coast meadows under a lighthouse'),
  map(1009, '龙翼哨岗', 'mountain', 'snowy ledges, a keep with stone wings'),
  map(1010, '荒芜之地', 'mountain', 'cracked brown ground, a smoking cone'),
  map(1011, '埋骨之地', 'swamp', 'violet mist between giant ribs'),
  map(1012, '星陨坑', 'mountain', 'blue night, a glowing crater', '0'),
  map(1013, '无尽沙漠', 'desert', 'pale dunes, pyramids, one oasis', '0'),
];
