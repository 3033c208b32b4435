import { createHash, randomUUID } from 'node:crypto';

/** Secret that only the game service and the coin platform know. */
const KEY = process.env.QTT_APP_KEY || randomUUID();
const MOST_AT_ONCE = 100;
const MOST_A_DAY = 200;

type Fields = Record<string, string | number>;

/** Signs a request with a hash of its fields and the key. */
export function sign({ sign: _, ...fields }: Fields, key = KEY): string {
  const all: Fields = { ...fields, app_key: key };
  const text = Object.keys(all)
    .sort()
    .map((name) => name + all[name])
    .join('');
  return createHash('md5').update(text).digest('hex');
}

const balances = new Map<string, number>();

/** Simulates the platform that stores the coins. */
function platform(request: Fields): object {
  if (request.sign !== sign(request)) return { code: 1 };
  const player = String(request.open_id);
  const coin_balance = (balances.get(player) ?? 0) + Number(request.coin_num ?? 0);
  balances.set(player, coin_balance);
  return { code: 0, data: { coin_balance } };
}

const granted = new Map<string, number>();

/** Grants coins, or only returns the balance if `wanted` is null. */
export function coins(open_id: string, wanted: string | null): object {
  const send = (fields: Fields) => platform({ ...fields, sign: sign(fields) });
  if (wanted === null) return send({ open_id });
  const coin_num = Number(wanted);
  const today = `${open_id} ${new Date().toDateString()}`;
  const sum = (granted.get(today) ?? 0) + coin_num;
  if (!(Number.isInteger(coin_num) && coin_num > 0 && coin_num <= MOST_AT_ONCE && sum <= MOST_A_DAY)) {
    return { code: 2 };
  }
  granted.set(today, sum);
  return send({ open_id, coin_num, trade_no: randomUUID() });
}
