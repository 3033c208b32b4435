/** The values of a record. */
export class VO {
  /** Names of the members that are saved. */
  saveField(): string[] {
    return [];
  }
}
