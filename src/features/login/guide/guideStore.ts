import AsyncStorage from '@react-native-async-storage/async-storage';
import { sameId } from '@/app/records/common';
import type { LoginInfo, UserInfo } from '@/app/records/user';
import { GUIDE_INFO } from '@/app/storage/keys';
import { getOwnerInfo } from '@/app/store/store';
import { UNCHOSEN } from '../profile/answers';
import { emptyGuideInfo, isFilled, readGuideInfo, type GuideInfo } from './guideInfo';
import { IDENTITY_PAGE, resumeIndex } from './guidePages';

class GuideStore {
  data = emptyGuideInfo();
  /** The page at which the guide opens. */
  index = IDENTITY_PAGE;
  /** The login record of the registration. */
  saveData: LoginInfo = {};
  /** The number or outside account of whoever gives the answers, also once it has become `userInfo`. */
  newcomer?: string;

  private user: UserInfo = {};

  /** Empty before the registration; until then nothing is stored. */
  get userInfo() {
    return this.user;
  }

  /** Another user inherits neither the answers nor the login record. */
  set userInfo(user: UserInfo) {
    if (!sameId(user.userId, this.user.userId)) {
      this.resetData();
      this.saveData = {};
      this.newcomer = undefined;
    }
    this.user = user;
  }

  /** Hands the answers given so far to the account that has just been created, unless another newcomer gave them. */
  adopt(login: LoginInfo, newcomer?: string) {
    if (newcomer !== this.newcomer) return false;
    this.saveData = login;
    this.user = login.userInfo ?? {};
    return true;
  }

  /** Whether this newcomer has become the user who is signed in. */
  hasAccountOf(newcomer?: string) {
    return (
      newcomer !== undefined && newcomer === this.newcomer && sameId(this.user.userId, getOwnerInfo().userId)
    );
  }

  /** Opens the guide at the latest answer. */
  resume() {
    this.index = resumeIndex(this.data);
  }

  /** Never rejects: an answer that cannot be written goes along with the next one. */
  async setValue<Key extends keyof GuideInfo>(key: Key, value: GuideInfo[Key]) {
    this.data[key] = value;
    if (isFilled(this.user)) await this.write(this.data).catch(() => undefined);
  }

  resetData() {
    this.data = emptyGuideInfo();
    this.index = IDENTITY_PAGE;
  }

  /** To reopen a guide: set `userInfo`, await this, then `initData`. Both reject when the storage fails. */
  async initDataWithSector(sector: number = UNCHOSEN) {
    if (!isFilled(this.user)) return;
    await this.write(Object.assign((await this.read()) ?? this.data, { sector }));
  }

  async initData() {
    const stored = isFilled(this.user) ? await this.read() : undefined;
    if (stored) this.data = readGuideInfo(stored);
    this.resume();
  }

  private get key() {
    return `${GUIDE_INFO}${this.user.userId ?? ''}`;
  }

  private async read(): Promise<Partial<GuideInfo> | undefined> {
    const text = await AsyncStorage.getItem(this.key);
    return text ? JSON.parse(text) : undefined;
  }

  private write(info: Partial<GuideInfo>) {
    return AsyncStorage.setItem(this.key, JSON.stringify(info));
  }
}

/** The onboarding guide's answers, stored for each user so that an unfinished guide resumes. */
export const guideStore = new GuideStore();
