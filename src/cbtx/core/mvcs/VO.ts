/** Base class for the values that a module saves. */
export class VO {
  /** Returns the names of the members to save. */
  saveField(): string[] {
    return [];
  }
}
