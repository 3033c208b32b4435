declare module 'virtual:pictures' {
  /** All names there are; null in a build, which holds only the pictures that its code names. */
  const names: string[] | null;
  export default names;
}
