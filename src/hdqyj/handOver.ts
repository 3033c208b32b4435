/** What the main game hands over when it opens the sea game, and reads when the player comes back. */
export interface HandOver {
  collectMode: { level?: 1 | 2; item1: boolean; item2: boolean; item3: boolean };
  PF?: string;
}

export const handOver = (): HandOver | null => (globalThis as { cp?: HandOver | null }).cp ?? null;
