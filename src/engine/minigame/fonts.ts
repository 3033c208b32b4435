import type { Fonts } from '../environment.ts';
import { runtime } from './runtime.ts';

export const fonts: Fonts = {
  family: runtime.loadFont?.('lettering.ttf') || 'sans-serif',
  isLoaded: () => true,
  load: async () => {},
  whenLoaded: async () => {},
};
