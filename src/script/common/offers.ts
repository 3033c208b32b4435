/** Columns: `Offer.INITIAL`, `Offer.REDUCED` and `Offer.FULL`. 1 shows a feature, 0 hides it. */
const OFFERS = {
  isShowGift: [0, 0, 0],
  isShowMoreGame2: [0, 0, 1],
  isShowGroupShare: [0, 1, 0],
  isShowGroupShare1: [0, 0, 1],
  isShowGroupShare2: [1, 0, 0],
  isShowLuckDial: [0, 0, 0],
  isShowHelpFriendTip: [0, 0, 0],
  isShowGetKey: [0, 0, 1],
  isShowTimeGift: [0, 0, 1],
  isShowGetMoney: [0, 0, 1],
  isShowGetMoneyForce: [0, 0, 1],
  isShowShareLookAnswer: [0, 0, 1],
  isShowIQ: [0, 0, 1],
  isShowTaskAndGetKeyBtn: [undefined, 0, 1],
};

export enum Offer {
  INITIAL,
  REDUCED,
  FULL,
}

export const offerFlags = (much: Offer) =>
  Object.fromEntries(Object.entries(OFFERS).map(([name, flags]) => [name, flags[much]])) as Record<
    keyof typeof OFFERS,
    number | undefined
  >;
