/** Runs a module: made once, it hears the module's events for the rest of the run. */
export abstract class Ctrl {
  constructor() {
    this.registerEventListener();
  }
  abstract registerEventListener(): void;
}
