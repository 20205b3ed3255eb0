import AsyncStorage from '@react-native-async-storage/async-storage';
import { sameId } from '@/app/records/common';
import type { LoginInfo, UserInfo } from '@/app/records/user';
import { GUIDE_INFO } from '@/app/storage/keys';
import { UNCHOSEN } from '../profile/answers';
import { emptyGuideInfo, isFilled, readGuideInfo, type GuideInfo } from './guideInfo';
import { IDENTITY_PAGE, resumeIndex } from './guidePages';

class GuideStore {
  data = emptyGuideInfo();
  /** The page at which the guide opens. */
  index = IDENTITY_PAGE;
  /** The login record of the registration. */
  saveData: LoginInfo = {};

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
    }
    this.user = user;
  }

  /** Hands the answers given so far to the account that has just been created. */
  adopt(login: LoginInfo) {
    this.saveData = login;
    this.user = login.userInfo ?? {};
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
    this.index = resumeIndex(this.data);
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
