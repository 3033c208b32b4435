export class dataSyncCtrler {
  static readonly Instance = new dataSyncCtrler();
  readonly storagObjact: Record<string, unknown> = {};
  isDeleted = false;

  get(key: string): unknown {
    return this.storagObjact[key];
  }
  set(key: string, value: unknown): void {
    this.storagObjact[key] = value;
  }
  dataSyncLocal2Server(_asynchronous = true): void {}
}
