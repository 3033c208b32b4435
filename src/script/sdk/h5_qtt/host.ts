type ResultCallback = (result: number | string) => void;

interface Lottery {
  index?: number;
  gametype: number;
  rewardtype: 1;
  data: { title: string };
  callback: ResultCallback;
}

/** Functions that the Qutoutiao app offers to web pages. */
interface QttGame {
  showVideo?(heard: ResultCallback, how: { index?: number }): void;
  showHDAD?(lottery: Lottery): void;
  showBanner?(): void;
  hideBanner?(): void;
}

export const qttGame = (): QttGame => (globalThis as { qttGame?: QttGame }).qttGame ?? {};
