export abstract class Ctrl {
  constructor() {
    this.registerEventListener();
  }
  abstract registerEventListener(): void;
}
