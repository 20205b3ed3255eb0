import AsyncStorage from '@react-native-async-storage/async-storage';

const CAPACITY = 1000;

type Backing = Pick<typeof AsyncStorage, 'getItem' | 'setItem'>;

class KeyValueStore {
  /** JSON text, so that no caller can change a stored value in place. */
  private cache = new Map<string, string>();

  constructor(private backing?: Backing) {}

  /** Never rejects: a value that cannot be written still lasts as long as the process. */
  async save({ key, data }: { key: string; data: unknown }): Promise<void> {
    const text = JSON.stringify(data);
    this.remember(key, text);
    await this.backing?.setItem(key, text).catch(() => undefined);
  }

  /** Rejects when nothing is stored under the key. */
  async load<Value>({ key }: { key: string }): Promise<Value> {
    const stored = this.cache.has(key) ? undefined : await this.backing?.getItem(key);
    // A save made during the read is newer than what was read.
    const text = this.cache.get(key) ?? stored;
    if (text == null) throw new Error(`Nothing is stored under ${key}.`);
    this.remember(key, text);
    return JSON.parse(text);
  }

  /** `load` for callers to whom a missing or unreadable entry is simply absent. */
  find<Value>(key: string): Promise<Value | undefined> {
    return this.load<Value>({ key }).catch(() => undefined);
  }

  /** Most entries hold their content under `value`. */
  async findValue<Value>(key: string): Promise<Value | undefined> {
    return (await this.find<{ value?: Value } | null>(key))?.value;
  }

  saveValue(key: string, value: unknown): Promise<void> {
    return this.save({ key, data: { value } });
  }

  clearCache() {
    this.cache.clear();
  }

  private remember(key: string, text: string) {
    this.cache.delete(key);
    this.cache.set(key, text);
    const [oldest] = this.cache.keys();
    if (oldest !== undefined && this.cache.size > CAPACITY) this.cache.delete(oldest);
  }
}

/** Survives a restart. */
export const storage = new KeyValueStore(AsyncStorage);

/** Lasts as long as the process. */
export const memory = new KeyValueStore();
