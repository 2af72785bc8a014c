/*
 * Starts the server on a free port chosen by the system, and prints that port after a colon.
 */
import { parseArgs } from 'node:util';
import { startServer } from '../server/startServer.ts';

/** A game server without simulated residents. */
const { values } = parseArgs({ options: { folder: { type: 'string', default: '' } } });
const { port } = await startServer({ port: 0, folder: values.folder, hasResidents: false });
console.log(`:${port}`);
