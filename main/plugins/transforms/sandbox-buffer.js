/** The part of Node's `Buffer` that plugin functions use, as a script for the sandbox, which knows no such thing. */
export const bufferScript = String.raw`globalThis.Buffer = (() => {
  const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
  const sequence = /[\xc2-\xdf][\x80-\xbf]|[\xe0-\xef][\x80-\xbf]{2}|[\xf0-\xf4][\x80-\xbf]{3}|[\x80-\xff]/g;
  const toHex = (byte) => byte.toString(16).padStart(2, '0');
  const fromHex = (text) => (text.match(/../g) ?? []).map((pair) => parseInt(pair, 16));

  const latin1 = {
    encode: (text) => Array.from(text, (char) => char.charCodeAt(0)),
    decode: (bytes) => Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''),
  };
  const decodeSequence = (text) => {
    try {
      return decodeURIComponent(latin1.encode(text).map((byte) => '%' + toHex(byte)).join(''));
    } catch {
      return '\ufffd';
    }
  };
  const utf8 = {
    encode: (text) =>
      latin1.encode(encodeURIComponent(text).replace(/%(..)/g, (_, hex) => String.fromCharCode(parseInt(hex, 16)))),
    decode: (bytes) => latin1.decode(bytes).replace(sequence, decodeSequence),
  };
  const hex = { encode: fromHex, decode: (bytes) => Array.from(bytes, toHex).join('') };
  const base64 = {
    encode: (text) => {
      const values = Array.from(text.replace(/-/g, '+').replace(/_/g, '/'), (char) => alphabet.indexOf(char));
      const bits = values.filter((value) => value >= 0).map((value) => value.toString(2).padStart(6, '0')).join('');
      return (bits.match(/.{8}/g) ?? []).map((byte) => parseInt(byte, 2));
    },
    decode: (bytes) => {
      const bits = Array.from(bytes, (byte) => byte.toString(2).padStart(8, '0')).join('');
      const text = (bits.match(/.{1,6}/g) ?? []).map((part) => alphabet[parseInt(part.padEnd(6, '0'), 2)]).join('');
      return text.padEnd(Math.ceil(text.length / 4) * 4, '=');
    },
  };
  const base64url = {
    encode: base64.encode,
    decode: (bytes) => base64.decode(bytes).replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, ''),
  };
  const codecs = { latin1, binary: latin1, ascii: latin1, utf8, 'utf-8': utf8, hex, base64, base64url };

  return class Buffer extends Uint8Array {
    static from(value, encoding = 'utf8') {
      return new Buffer(typeof value === 'string' ? codecs[encoding.toLowerCase()].encode(value) : Array.from(value));
    }
    static concat(parts) {
      return Buffer.from(parts.flatMap((part) => Array.from(part)));
    }
    static isBuffer(value) {
      return value instanceof Buffer;
    }
    toString(encoding = 'utf8') {
      return codecs[encoding.toLowerCase()].decode(this);
    }
  };
})();`;
