/** Installs missing packages, builds the game and serves it: `npm start`. */
import { installPackages } from './setup.mjs';

installPackages();
const { build, preview } = await import('vite');

console.log('Building ...');
await build({ logLevel: 'warn' });

// If the game needs more services, start them here.
const server = await preview({ preview: { port: Number(process.env.PORT) || 8080, host: true } });
console.log('\nThe game is ready:');
server.printUrls();
