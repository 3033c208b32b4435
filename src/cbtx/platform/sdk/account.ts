interface Answer {
  code?: string;
  uid?: string;
  authSetting?: Record<string, boolean | undefined>;
  userInfo?: object;
}

type Ask = (how: object) => void;

const SCOPE = 'scope.userInfo';

/** Each mini-game runtime has these under the same names. */
function ask(operation: string, how: object = {}): Promise<Answer> {
  const all = globalThis as object as Partial<Record<string, Partial<Record<string, Ask>>>>;
  const runtime = all.tt ?? all.qq ?? all.swan ?? all.wx ?? all.qg;
  return new Promise((success, fail) => {
    if (runtime?.[operation]) runtime[operation]({ ...how, success, fail });
    else fail(new Error(`${operation}: 这里没有账号`));
  });
}

/** By what it gives, the game service can find out who plays. */
export async function silentLogin(): Promise<string> {
  const { code, uid } = (await ask('login')) ?? {};
  const known = code ?? uid;
  if (!known) throw new Error('login: 没有结果');
  return known;
}

/** Name and picture, once the player has agreed; whoever refused before is led to the settings. */
export async function getUserInfo(): Promise<object> {
  const { authSetting = {} } = await ask('getSetting');
  const agreed = authSetting[SCOPE];
  if (!agreed) {
    await ask('authorize', { scope: SCOPE }).catch((refused) => {
      if (agreed === undefined) throw refused;
      return ask('openSetting');
    });
  }
  const { userInfo } = await ask('getUserInfo');
  if (!userInfo) throw new Error('getUserInfo: 没有结果');
  return userInfo;
}
