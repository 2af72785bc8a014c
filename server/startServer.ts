import { on, once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { setImmediate } from 'node:timers/promises';
import { type WebSocket, WebSocketServer } from 'ws';
import type { ConfigManager } from '../src/tables/ConfigManager.ts';
import { tablesFromDisk } from '../src/tables/fromDisk.ts';
import { Accounts } from './Accounts.ts';
import { answer } from './answer.ts';
import { Chance } from './Chance.ts';
import { Connection } from './Connection.ts';
import { startClock } from './clock.ts';
import { type Faults, noFaults } from './faults.ts';
import { importJson } from './importJson.ts';
import { leaveGame } from './modules/login.ts';
import { loadModules } from './registry.ts';
import { populateWorld } from './residents.ts';
import { Store } from './Store.ts';
import { World } from './World.ts';
import { type Fields, loadSchemas, MAX_REQUEST_LENGTH, type MessageId, type Request, RequestReader } from './wire.ts';

export interface ServerOptions {
  /** 0 selects a free port. */
  port: number;
  /** Folder of the database. Without it, all data is kept in memory only. */
  folder?: string;
  /** By default, the server accepts only local connections. */
  host?: string;
  /** Seed of the random generator, for reproducible runs. */
  seed?: number;
  /** Returns the time in milliseconds. */
  now?: () => number;
  /** Whether players can use game master commands in the chat. */
  hasGameMaster?: boolean;
  /** Whether to add simulated players. */
  hasResidents?: boolean;
  /** Whether timed events happen. Without them, only requests change anything. */
  hasClock?: boolean;
}

export interface RunningServer {
  port: number;
  world: World;
  store: Store;
  faults: Faults;
  /** Sends a message to every client. */
  push<Id extends MessageId>(id: Id, fields: Fields<Id>): void;
  /** Closes all connections, like a network failure. */
  disconnect(): void;
  stop(): Promise<void>;
}

/** Read once and shared by all servers of a process. */
let tables: ConfigManager | undefined;

/** Starts the gate and the game server on one port. */
export async function startServer(options: ServerOptions): Promise<RunningServer> {
  const {
    port,
    folder,
    host = '127.0.0.1',
    seed,
    now = Date.now,
    hasGameMaster = false,
    hasResidents = true,
    hasClock = true,
  } = options;
  loadSchemas();
  await loadModules();
  const chance = seed === undefined ? new Chance() : Chance.seeded(seed);
  const faults = noFaults();
  const connections = new Map<WebSocket, Connection>();
  // The port is opened first. If another server already uses it, this one must not open the database.
  const server = new WebSocketServer({ host, port, maxPayload: MAX_REQUEST_LENGTH });
  await once(server, 'listening');
  const store = new Store(folder, (empty) => folder && importJson(folder, empty));
  tables ??= tablesFromDisk();
  const world = new World(store, tables, chance, now);
  const realm = { accounts: new Accounts(store), world, port: (server.address() as AddressInfo).port, hasGameMaster };
  if (hasResidents) populateWorld(world);

  server.on('connection', (socket, { headers, socket: tcpSocket }) => {
    const connection = new Connection(socket, tcpSocket, hostOf(headers.host) ?? host, faults);
    connections.set(socket, connection);
    socket.on('error', () => socket.terminate());
    handleRequests(socket, (request) => answer(realm, connection, request)).then(() => {
      connections.delete(socket);
      if (connection.player?.connection === connection) leaveGame(connection.player);
    });
  });

  const stopClock = hasClock ? startClock(world) : () => {};
  return {
    port: realm.port,
    world,
    store,
    faults,
    push: (id, fields) => {
      for (const connection of connections.values()) connection.answer(id, fields);
    },
    disconnect: () => {
      for (const socket of connections.keys()) socket.terminate();
    },
    stop: async () => {
      stopClock();
      for (const { player } of connections.values()) if (player) leaveGame(player);
      for (const socket of connections.keys()) socket.terminate();
      await new Promise((resolve) => server.close(resolve));
      // Requests that have already arrived are still saved.
      while (connections.size > 0) await setImmediate();
      store.close();
    },
  };
}

/** The host name used by the client, without the port. */
const hostOf = (header: string | undefined): string | undefined => header?.replace(/:\d+$/, '');

/**
 * Handles the requests of a client in order until it has disconnected, and disconnects it after an invalid one. Other
 * clients' requests are handled in between, even if this one sends thousands at once.
 */
async function handleRequests(socket: WebSocket, handle: (request: Request) => Promise<void> | void): Promise<void> {
  const reader = new RequestReader();
  try {
    for await (const [data] of on(socket, 'message', { close: ['close'], highWaterMark: 1 })) {
      for (const request of reader.read(data)) {
        await handle(request);
        await setImmediate();
      }
    }
  } catch (error) {
    console.warn(`A client was disconnected: ${error}`);
    socket.terminate();
  }
}
