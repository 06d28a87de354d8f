import { byteArraySerializer } from '#main/rpc/shared/byte-array-serializer.ts';

/** Byte arrays in calls, by Node's own fast codec. Every handler and link of this process needs it. */
export const byteArrays = byteArraySerializer({
  encode: ({ buffer, byteOffset, byteLength }) => Buffer.from(buffer, byteOffset, byteLength).toString('base64'),
  decode: (text) => new Uint8Array(Buffer.from(text, 'base64')),
});
