declare module 'virtual:pictures' {
  /** Files and the pictures in each; without a file each picture is one. */
  const sheets: [file: string, names: string][];
  export default sheets;
}

declare module 'virtual:resources' {
  /** What fetches the bundle of each file, and the place of the file in there, by path. */
  const files: Map<string, [fetch: () => Promise<unknown[]>, place: number]>;
  export default files;
}

declare module 'virtual:letters' {
  /** Characters and the file that has them. */
  const slices: [letters: string, file: string][];
  export default slices;
}
