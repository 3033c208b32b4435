import type { Button } from '../../engine/button.ts';
import { later, random } from '../../engine/clock.ts';
import { screen } from '../../engine/screen.ts';
import { storage } from '../../engine/storage.ts';
import { fw } from '../../packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { callHost, channelRuntime } from './hosts.ts';

export const isIOSNav = (): boolean => fw.isIOS;

/** A phone with a notch. */
export const isIphoneX = (): boolean => screen.ratio > 2;

/** Shakes the phone for a while. */
export function addVibrate(): void {
  if (fw.isWxLike) channelRuntime()?.vibrateLong?.();
  else if (fw.isIOS) callHost('ddd3');
  else if (fw.isANDROID) callHost('vibrate');
  else globalThis.navigator?.vibrate?.(400);
}

export function iOSonCommentBtn(): void {
  if (isIOSNav()) callHost('onCommentBtn');
}

/** Orders a product of the iOS host, which answers through `iOSSendBuy`. */
export function create_order_ios(product: string): void {
  if (isIOSNav()) callHost('createOrder', product);
}

export function hiddenIosAd(): void {
  if (isIOSNav()) callHost('hideAds');
}

export function saveUserInfo(purchases: number): void {
  if (isIOSNav()) callHost('saveUserInfo', String(purchases));
}

/** The number of days on which the game was started. */
export const getPlayDayNum = (): number => (storage.get('playAllDay') ?? '').split(',').filter(Boolean).length;

export function toOtherSmallGame(appId: string, image?: string, path?: string): void {
  fw.sdk.jumpApp(appId, image, path);
}

/** The button hears no tap for a while. */
export function imposeBtnClick(button: Button, seconds = 1): void {
  if (!button.interactable) return;
  button.interactable = false;
  later(seconds * 1000, () => {
    button.interactable = true;
  });
}

/** A whole number, both ends included. */
export const randomInt = (lowest: number, highest: number): number =>
  lowest + Math.floor(random() * (highest - lowest + 1));
