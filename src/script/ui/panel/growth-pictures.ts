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
  'bank',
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

/** By the letter of a student's kind, in the order of the numbers behind it. */
const STUDENTS: Record<string, string[]> = {
  a: [
    'man-cook',
    'man-mechanic',
    'woman-farmer',
    'man-pilot',
    'woman-detective',
    'man-artist',
    'woman-singer',
    'man-firefighter',
    'woman-technologist',
    'man-scientist',
  ],
  b: ['princess', 'woman-fairy', 'woman-dancing', 'woman-elf', 'woman-mage', 'woman-artist', 'woman-genie', 'prince'],
  c: ['ninja', 'man-superhero', 'woman-superhero', 'man-detective', 'man-vampire', 'person-with-crown'],
  d: ['man-mage', 'robot', 'man-genie', 'alien', 'mx-claus', 'santa-claus', 'unicorn'],
};

function studentName(img: string): string {
  const [kind, number] = img.split('-');
  return STUDENTS[kind]?.[Number(number) - 1] ?? 'man-student';
}

export const studentPicture = (img: string): Look => studentName(img);
/** Nobody yet knows who it is. */
export const studentShadow = (img: string): Look => ({ draw: 'picture', name: studentName(img), fill: '#3b2f2f' });
