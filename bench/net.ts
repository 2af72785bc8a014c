/*
 * Measures how fast the game's own network code cuts a byte stream into messages and decodes them,
 * compared with protobufjs decoding the same bodies. The messages are encoded and joined into one
 * stream beforehand, so only reading is timed. The library gets its bodies already cut, which
 * means that the cost of the framing counts against `ours` alone.
 */
import { readFileSync } from 'node:fs';
import { parse, Root } from 'protobufjs';
import { ByteBuffer } from '../src/engine/platform/bytes.ts';
import type { MessageFields } from '../src/net/MessageType.ts';
import type { Messages } from '../src/net/messages.ts';
import { PackageIn } from '../src/net/PackageIn.ts';
import { defineProtoClass, readSchemas, schemaFiles } from '../src/net/schemas.ts';
import { fastest, type Times } from './measurements.ts';

/**
 * The eight kinds of answers take turns, so each occurs 1,250 times.
 */
const COUNT = 10_000;
const ROUNDS = 15;

type Name = keyof Messages;

const goods = [
  { id: 102, num: 12_500n },
  { id: 401011002, num: 3n },
];
const attInfo = {
  atk: 812,
  defense: 401,
  speed: 118,
  hp: 9120,
  crit_Bfb: 1500,
  sourceType: 3,
  sourceLv: 2,
  force: 5210,
};
const sprite = { fighterId: 7_000_123n, hp: 8120, mp: 40, buffList: [{ type: 3, value: 120, num: 2 }] };
const dragon = {
  petId: 7_000_000_123n,
  configId: 110000007,
  lv: 31,
  exp: 1200,
  atkGrow: 31,
  attInfo,
  featureList: [3, 9],
  skillList: [{ skillId: 200110, exp: 4, type: 1 }],
  equipList: [{ equipId: 9_000_001n, configId: 300000111, att: { type: 14, value: 120 } }],
};

/** Typical messages of a minute of play, in roughly their real proportions. */
const answers: readonly [Name, MessageFields<Messages[Name]>][] = [
  ['ResHeart', { time: 1_600_000_000 }],
  ['ResAttribute', { playerAttributeList: [{ attType: 102, attValue: 1_234_567n }] }],
  ['ResPropInfo', { type: 3, propInfo: { propId: 5_000_000_007n, configId: 401011002, num: 12 } }],
  ['ResFightEnd', { type: 0, isWin: true, goodsList: goods }],
  ['ResPetLvExpInfo', { infoList: [{ petId: 7_000_000_123n, exp: 1250, lv: 31 }] }],
  [
    'ResChat',
    { type: 1, chatInfo: { playerId: 10_000_001n, playerName: '风中的龙', vipLv: 3, content: '求一只火龙配对' } },
  ],
  ['ResPetAllInfo', { gridList: [{ gridId: 0, petId: 7_000_000_123n }], petList: [dragon, dragon, dragon] }],
  ['ResFightLogInfo', { logInfo: { vsList: [{ atkList: [{ atk: sprite, enemyList: [sprite, sprite] }] }] } }],
];

/** Splitting a stream into frames and decoding them, against plain decoding of the same messages by the library. */
export function decodeAnswers(): Times {
  const texts = schemaFiles.map((file) => readFileSync(file, 'utf8'));
  // Must come before the first defineProtoClass, which looks up the messages read here.
  readSchemas(texts);
  const root = new Root();
  // Without `keepCase` the library would turn field names with underscores, such as crit_Bfb, into
  // camel case.
  for (const text of texts) parse(text, root, { keepCase: true });

  const bodies = Array.from({ length: COUNT }, (_, index) => {
    const [name, fields] = answers[index % answers.length] ?? ['ResHeart', {}];
    const body = defineProtoClass(name)?.encode(fields as never) ?? new Uint8Array();
    // The id is the position in `answers` and not a real protocol number. It comes back as
    // `frame.cmd` and selects the decoder in `types`, which has the same order.
    return { id: index % answers.length, body, plain: root.lookupType(name), ours: defineProtoClass(name) };
  });
  const stream = new ByteBuffer();
  for (const { id, body } of bodies) {
    // The length includes the four bytes of the id but not its own four: a body of 6 bytes is
    // announced as 10 and takes up 14 in the stream.
    stream.writeInt32(body.length + 4);
    stream.writeInt32(id);
    stream.append(body);
  }
  const bytes = stream.copy();
  const types = answers.map(([name]) => defineProtoClass(name));

  const plain = () => {
    for (const { body, plain } of bodies) plain.decode(body);
  };
  const ours = () => {
    // Reading uses up the buffer, so a round fills a new one from `bytes`. That copy is part of
    // the measured time.
    const buffer = new ByteBuffer();
    const frame = new PackageIn();
    buffer.append(bytes);
    // `frame` is reused for all messages, so its body is decoded before the next read.
    while (frame.read(buffer)) types[frame.cmd]?.decode(frame.body);
  };
  return fastest(ours, plain, ROUNDS);
}
