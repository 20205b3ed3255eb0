export interface MenuEntry {
  title: string;
  onPress: () => unknown;
}
