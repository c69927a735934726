import { createServer } from 'node:net';

// The phone's state belongs to an origin with its port, so start and dev share one as long as it is free.
const usualPort = 4800;

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, 'localhost', () => server.close(() => resolve(true)));
  });

export async function findPort() {
  let port = usualPort;
  while (!(await isFree(port))) port++;
  return port;
}

export function printWelcome(port, people) {
  console.log(`\nVeltrum runs at http://localhost:${port}/phone\n`);
  if (!people.length) return;
  const width = Math.max(...people.map(({ name }) => name.length));
  console.log('Log in as');
  for (const { name, about } of people) console.log(`  ${name.padEnd(width)}  ${about}`);
  console.log();
}
