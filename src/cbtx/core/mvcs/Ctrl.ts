/** Base class for the controller of a module. */
export abstract class Ctrl {
  constructor() {
    this.registerEventListener();
  }
  abstract registerEventListener(): void;
}
