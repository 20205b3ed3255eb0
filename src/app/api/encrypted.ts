import { ModelUtils } from '../host/ModelUtils';
import { dropPinyinGaps } from '../http/encoding';
import { localFailure, type ApiFailure } from '../http/response';

export interface EncryptedCredential {
  encryptedData: string;
  key: string;
}

async function encrypt(text: string): Promise<EncryptedCredential | undefined> {
  try {
    const { encryptedData, key }: Partial<EncryptedCredential> = JSON.parse(
      await ModelUtils.encrypt(dropPinyinGaps(String(text))),
    );
    // The server expects this encoded twice: here, then by the form or the query.
    return encryptedData && key ? { encryptedData: encodeURIComponent(encryptedData), key } : undefined;
  } catch {
    return undefined;
  }
}

/** Has the host encrypt `text`, then runs `send`. When it cannot, nothing is sent and the answer is a failure. */
export async function withEncrypted<Response>(
  text: string,
  send: (credential: EncryptedCredential) => Promise<Response>,
): Promise<Response | ApiFailure> {
  const credential = await encrypt(text);
  return credential ? send(credential) : localFailure('数据加密失败，请稍后重试');
}

/** Runs `send` with the record's `phonenum`, if it has one, replaced by its encrypted form. */
export function withEncryptedPhone<Response>(
  record: { phonenum?: string },
  send: (data: object) => Promise<Response>,
) {
  const { phonenum, ...rest } = record;
  return phonenum ? withEncrypted(phonenum, (credential) => send({ ...rest, ...credential })) : send(record);
}
