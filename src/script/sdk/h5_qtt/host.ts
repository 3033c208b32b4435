type ResultCallback = (result: number | string) => void;

interface Lottery {
  index?: number;
  gametype: number;
  rewardtype: 1;
  data: { title: string };
  callback: ResultCallback;
}

/** Functions of the Qutoutiao app for web pages. */
interface QttGame {
  showVideo?(heard: ResultCallback, how: { index?: number }): void;
  showHDAD?(lottery: Lottery): void;
  showBanner?(): void;
  hideBanner?(): void;
}

export const qttGame = (): QttGame => (globalThis as { qttGame?: QttGame }).qttGame ?? {};
