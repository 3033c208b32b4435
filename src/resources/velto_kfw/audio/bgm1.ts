export { default } from './velto_kfw_bgmusic.ts';
