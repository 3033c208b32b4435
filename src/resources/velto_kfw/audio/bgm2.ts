export { default } from './velto_kfw_game_bgmusic.ts';
