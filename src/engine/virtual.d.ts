declare module 'virtual:pictures' {
  /** Files and the pictures in each; without a file each picture is one. */
  const sheets: [file: string, names: string][];
  export default sheets;
}

declare module 'virtual:resources' {
  /** By path: what fetches its bundle, and its place in there. */
  const files: Map<string, [fetch: () => Promise<unknown[]>, place: number]>;
  export default files;
}

declare module 'virtual:letters' {
  /** Characters and the file that has them. */
  const slices: [letters: string, file: string][];
  export default slices;
}
