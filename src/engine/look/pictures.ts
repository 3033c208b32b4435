import names from 'virtual:pictures';

const known = names && new Set(names);

/** In a built game the missing ones are gone already, so it takes every name. */
export const pictureExists = (name: string): boolean => !known || known.has(name);

const KEPT = 300;
const images = new Map<string, HTMLImageElement>();

/** A fetched picture, or null while it is not there. */
export const picture = (name: string): HTMLImageElement | null => images.get(name) ?? null;

export async function fetchPicture(name: string): Promise<void> {
  const there = images.get(name);
  if (there) {
    images.delete(name);
    images.set(name, there);
    return;
  }
  const image = new Image();
  image.src = `pictures/${name}.svg`;
  try {
    await image.decode();
  } catch {
    throw new Error(`no picture "${name}"`);
  }
  images.set(name, image);
  if (images.size > KEPT) images.delete(images.keys().next().value as string);
}
