export { PageTools as FakePlatformToolsCtrler } from '../PageTools.ts';
