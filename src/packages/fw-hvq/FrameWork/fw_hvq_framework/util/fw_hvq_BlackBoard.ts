import { Emitter, type Listener } from '../../../../../engine/events.ts';

export class Observable<T> {
  private readonly changes = new Emitter();

  constructor(private current: T) {}

  get value(): T {
    return this.current;
  }
  set value(next: T) {
    const before = this.current;
    this.current = next;
    this.changes.emit('change', next, before);
  }

  /** Calls `listener` with the new and the old value. */
  on(listener: Listener, owner?: object): void {
    this.changes.on('change', listener, owner);
  }
  off(listener: Listener, owner?: object): void {
    this.changes.off('change', listener, owner);
  }
}

export interface BlackBoard {
  bms_token: Observable<string | null>;
  bms_isNew: Observable<boolean>;
  sys_openId: Observable<string | null>;
  sys_user_id: Observable<string | number | null>;
  bms_ipShield: Observable<boolean>;
  canSignIn: Observable<boolean>;
}
