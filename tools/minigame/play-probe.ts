import { openChromium } from '../chromium.ts';
import { serveMinigame } from './serve.ts';

const [folder, out, query = ''] = process.argv.slice(2);
const server = await serveMinigame(folder, 4711);
const browser = await openChromium();
const context = await browser.newContext({
  viewport: { width: 375, height: 667 },
  deviceScaleFactor: 2,
  hasTouch: true,
});
const page = await context.newPage();
page.on(
  'console',
  (message) => /error|warn/.test(message.type()) && console.log(`  [${message.type()}]`, message.text().slice(0, 400)),
);
page.on('pageerror', (error) => console.log('  [pageerror]', error.message));
await page.goto(`http://localhost:4711/${query}`);
await new Promise((d) => setTimeout(d, 5000));
await page.screenshot({ path: out });
console.log(JSON.stringify(await page.evaluate('reports')).slice(0, 3000));
await browser.close();
server.close();
process.exit(0);
