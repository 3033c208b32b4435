declare module 'virtual:pictures' {
  /** Each file with the names of the pictures in it. If `file` is empty, each of the pictures has its own file. */
  const sheets: [file: string, names: string][];
  export default sheets;
}

declare module 'virtual:resources' {
  /** For each path: a function that loads a bundle, and the index of the resource in that bundle. */
  const files: Map<string, [fetch: () => Promise<unknown[]>, place: number]>;
  export default files;
}

declare module 'virtual:letters' {
  /** Characters and the font file that contains them. An empty string stands for all other characters. */
  const slices: [letters: string, file: string][];
  export default slices;
}
