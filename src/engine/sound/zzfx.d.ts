declare module 'zzfx' {
  export const ZZFX: {
    sampleRate: number;
    buildSamples(...sound: (number | undefined)[]): number[];
  };
}
