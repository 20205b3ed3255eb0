/** The address of a file that may be given as a bare path, whose name may hold "#", "[" or "%". */
export function fileUri(address: string): string {
  return address.startsWith('/') ? `file://${address.split('/').map(encodeURIComponent).join('/')}` : address;
}
