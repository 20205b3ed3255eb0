/** Any other kind of address, such as a script's or a file's, would get more than a web page may have. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);
