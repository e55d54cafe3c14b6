import { forgetLastInstallation, plainStore, secretStore, type KeyValue } from '@/platform/keyValue';

interface Entry {
  data: unknown;
  /** Time of expiry in milliseconds; null: never. */
  expires: number | null;
}

// Tokens are stored encrypted. The user detail is too large for that, so only its chat token is taken out of it.
const secretKeys = new Set(['token', 'adminToken']);
const secretField = { key: 'userDetail', field: 'chatToken', store: 'userDetail.chatToken' };

const cache = new Map<string, string>();
let writes: Promise<unknown> = forgetLastInstallation([...secretKeys, secretField.store]);

const storeOf = (key: string): KeyValue => (secretKeys.has(key) ? secretStore : plainStore);

/** Writes run one after the other, so that the last save of a key wins. */
function write(key: string, work: () => Promise<unknown>): Promise<void> {
  const done = writes.then(work).then(
    () => undefined,
    () => {
      cache.delete(key);
      console.warn(`storage: ${key} could not be written`);
    },
  );
  writes = done;
  return done;
}

async function writeEntry(key: string, entry: Entry) {
  if (key === secretField.key && typeof entry.data === 'object' && entry.data) {
    const { [secretField.field]: secret, ...rest } = entry.data as Record<string, unknown>;
    if (secret) await secretStore.setItem(secretField.store, String(secret));
    else await secretStore.removeItem(secretField.store);
    entry = { ...entry, data: rest };
  }
  await storeOf(key).setItem(key, JSON.stringify(entry));
}

async function readEntry(key: string): Promise<string | null> {
  const text = await storeOf(key).getItem(key);
  if (!text || key !== secretField.key) return text;
  const entry = JSON.parse(text) as Entry;
  const secret = await secretStore.getItem(secretField.store);
  return JSON.stringify({ ...entry, data: { ...(entry.data as object), [secretField.field]: secret ?? '' } });
}

/** The few values that outlive a run of the app, each with its own lifetime. */
export const storage = {
  /** Returns the value; rejects when there is none or it has expired. */
  async load<Value = unknown>({ key }: { key: string }): Promise<Value> {
    // A write that comes while this waits is waited for too: its old value must not get back into the cache.
    for (let seen; seen !== writes;) await (seen = writes);
    let text = cache.get(key) ?? null;
    if (text === null) {
      const before = writes;
      text = await readEntry(key);
      if (text !== null && writes === before) cache.set(key, text);
    }
    const entry = text === null ? undefined : (JSON.parse(text) as Entry);
    if (!entry || (entry.expires !== null && entry.expires <= Date.now())) throw new Error(`storage: no ${key}`);
    return entry.data as Value;
  },

  /** Returns undefined where `load` rejects. */
  find: <Value = unknown>(entry: { key: string }): Promise<Value | undefined> =>
    storage.load<Value>(entry).catch(() => undefined),

  /** `expires` is a lifetime in milliseconds; without it the value stays. */
  save({ key, data, expires }: { key: string; data: unknown; expires?: number | null }): Promise<void> {
    const entry = { data, expires: expires == null ? null : Date.now() + expires };
    cache.set(key, JSON.stringify(entry));
    return write(key, () => writeEntry(key, entry));
  },

  remove({ key }: { key: string }): Promise<void> {
    cache.delete(key);
    return write(key, async () => {
      await storeOf(key).removeItem(key);
      if (key === secretField.key) await secretStore.removeItem(secretField.store);
    });
  },
};

export const WEEK = 7 * 24 * 60 * 60 * 1000;
