import type { Listed } from '@/app/http/paging';
import type { UserInfo } from '@/app/records/user';

export interface CustomerRecord {
  userInfo?: UserInfo;
  /** Milliseconds or a date's text. It is also the cursor of the next page. */
  created?: number | string;
}

export interface CustomerContact extends CustomerRecord {
  /** What the customer did: a key of `CONTACT_TEXTS`. */
  type?: number;
  wxNum?: string;
  phoneNum?: string;
}

export interface CustomerVisit extends CustomerRecord {
  /** What was visited: a key of `VISIT_TEXTS`. */
  visit?: number;
}

export interface ContactPage extends Listed<CustomerContact> {
  /** Contacts today. */
  dailyCount?: number;
  count?: number;
}

export interface VisitorPage extends Listed<CustomerVisit> {
  /** The number of new visits. */
  notice?: number;
  /** Visits withheld from a user without the real-name approval. */
  hideList?: CustomerVisit[];
  /** 0 for such a user. */
  v?: number;
}

/** The user's standing for the service. Both approvals are -1 in review, 0 none, 1 approved, 2 yearly review missing. */
export interface CustomerService {
  v?: number;
  company_v?: number;
  /** 1 when the user belongs to a shop. */
  company?: number;
  /** Customer service's WeChat id. */
  officialWxNum?: string;
}
