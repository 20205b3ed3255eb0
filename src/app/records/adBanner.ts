/** A banner or notice that opens a page of the host. */
export interface AdBanner {
  img?: string;
  title?: string;
  /** The kind of host page that `url` names. */
  type?: number | string;
  url?: string;
}
