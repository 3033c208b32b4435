import type { Layer } from '../../../engine/look/shapes.ts';
import type { Look } from '../../../engine/look/textures.ts';

/** The 20 schools, in their order. */
const SCHOOLS = [
  'house-with-garden',
  'tent',
  'school',
  'soccer-ball',
  'stadium',
  'factory',
  'office-building',
  'classical-building',
  'microscope',
  'telescope',
  'studio-microphone',
  'books',
  'crystal-ball',
  'test-tube',
  'satellite-antenna',
  'gear',
  'atom-symbol',
  'castle',
  'flying-saucer',
  'milky-way',
];

export const schoolPicture = (index: number): Look => SCHOOLS[index] ?? 'school';

/** Who each student is, and what nobody would know them without. */
const STUDENTS: Record<string, readonly [person: string, thing: string]> = {
  'a-1': ['boy', 'pear'],
  'a-2': ['child', 'elephant'],
  'a-3': ['man-student', 'pie'],
  'a-4': ['man-construction-worker', 'hammer'],
  'a-5': ['man-office-worker', 'roll-of-paper'],
  'a-6': ['boy', 'amphora'],
  'a-7': ['student', 'candle'],
  'a-8': ['man-beard', 'crescent-moon'],
  'a-9': ['man-scientist', 'frog'],
  'a-10': ['man-health-worker', 'pill'],
  'b-1': ['woman-fairy', 'rabbit'],
  'b-2': ['woman-dancing', 'new-moon-face'],
  'b-3': ['princess', 'crown'],
  'b-4': ['woman-guard', 'crossed-swords'],
  'b-5': ['woman-frowning', 'fish'],
  'b-6': ['woman-with-headscarf', 'goose'],
  'b-7': ['woman-singer', 'cherries'],
  'b-8': ['woman-rowing-boat', 'lotus'],
  'c-1': ['man-beard', 'megaphone'],
  'c-2': ['man-red-hair', 'dagger'],
  'c-3': ['man-superhero', 'horse'],
  'c-4': ['man-mage', 'bow-and-arrow'],
  'c-5': ['man-lifting-weights', 'cooking'],
  'c-6': ['man-guard', 'fountain-pen'],
  'd-1': ['pig-face', 'cooked-rice'],
  'd-2': ['woman-white-hair', 'umbrella'],
  'd-3': ['man-raising-hand', 'tiger-face'],
  'd-4': ['woman-with-veil', 'wilted-flower'],
  'd-5': ['child', 'fire'],
  'd-6': ['man-bald', 'prayer-beads'],
  'd-7': ['monkey-face', 'cloud'],
};

/** A student's picture for a node of that size; filled with a colour only the shadow. */
export function studentPicture(img: string, size: number, fill?: string): Look {
  const [person, thing] = STUDENTS[img];
  const part = (name: string, x: number, y: number, share: number): Layer => ({
    look: { draw: 'picture', name, fill },
    at: [x * size, y * size],
    size: [share * size, share * size],
  });
  return { draw: 'layers', layers: [part(person, -0.06, 0.05, 0.88), part(thing, 0.3, -0.3, 0.4)] };
}
