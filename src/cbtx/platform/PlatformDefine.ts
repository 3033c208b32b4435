export enum eServerId {
  None,
  Lumo,
}
