/** The chapters of the world map, in order. The music is a file in `sound/bg/`; the last two chapters have none. */
export const MAPS = [
  { sid: 1001, name: '边陲之地', music: 'map_flatland' },
  { sid: 1002, name: '龙语森林', music: 'map_forest' },
  { sid: 1003, name: '西部林地', music: 'map_forest' },
  { sid: 1004, name: '灰石丘陵', music: 'map_hills' },
  { sid: 1005, name: '猎手平原', music: 'map_flatland' },
  { sid: 1006, name: '疾风小径', music: 'map_hills' },
  { sid: 1007, name: '回音峡谷', music: 'map_desert' },
  { sid: 1008, name: '守望之地', music: 'map_flatland' },
  { sid: 1009, name: '龙翼哨岗', music: 'map_mountain' },
  { sid: 1010, name: '荒芜之地', music: 'map_mountain' },
  { sid: 1011, name: '埋骨之地', music: 'map_swamp' },
  { sid: 1012, name: '星陨坑', music: '0' },
  { sid: 1013, name: '无尽沙漠', music: '0' },
];
