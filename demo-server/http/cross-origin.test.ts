import { type IncomingMessage } from 'node:http';
import { crossOriginHeaders } from './cross-origin';

test.each([
  ['http://localhost:8081', true],
  ['http://192.168.1.20:8081', true],
  ['http://172.20.0.3', true],
  ['https://tarvilo.example', false],
  ['http://localhost.evil.example', false],
  ['http://10.0.0.1.evil.example', false],
  ['http://172.32.0.3', false],
  ['null', false],
  [undefined, false],
])('a page of %s may use the session: %s', (origin, allowed) => {
  const headers = crossOriginHeaders({ headers: { origin } } as IncomingMessage);
  expect(headers['Access-Control-Allow-Origin']).toBe(allowed ? origin : undefined);
});
