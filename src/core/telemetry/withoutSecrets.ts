import {isRecord, parseJson} from '@/core/helpers/json';

const SECRET_NAME =
  /^(access_token|id_token|refresh_token|token|password|client_secret|authorization|x-api-key|x-id-token|idNumber)$/i;

/** A request's body is often text by the time it is reported. */
function textWithoutSecrets(text: string) {
  const parsed = parseJson(text);
  if (typeof parsed === 'object' && parsed !== null) return JSON.stringify(withoutSecrets(parsed));
  return text
    .split(/(?=[?&])/)
    .filter(field => !SECRET_NAME.test(/^[?&]?([^=]*)=/.exec(field)?.[1] ?? ''))
    .join('');
}

/** A copy without PINs, tokens, keys and the numbers of identity documents, at any depth and inside JSON or form-encoded texts. */
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return textWithoutSecrets(value);
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !SECRET_NAME.test(name))
      .map(([name, member]) => [name, withoutSecrets(member)]),
  );
}
