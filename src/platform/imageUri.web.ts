export function imageUri(address: string): string {
  return address;
}
