declare module 'virtual:pictures' {
  /** Files and the pictures in each; without a file each picture is one. */
  const sheets: [file: string, names: string][];
  export default sheets;
}

declare module 'virtual:resources' {
  const files: Record<string, () => Promise<{ default: unknown }>>;
  export default files;
}

declare module 'virtual:letters' {
  /** Characters and the file that has them. */
  const slices: [letters: string, file: string][];
  export default slices;
}
