import base64Source from 'base64-js/index.js?raw';
import bufferSource from 'buffer/index.js?raw';
import floatSource from 'ieee754/index.js?raw';

const toModule = (source: string) => `((exports) => { ${source}\nreturn exports; })({})`;

/** Gives the sandbox, which knows no such thing, the `Buffer` that plugin functions know from Node. */
export const bufferScript = `globalThis.Buffer = (() => {
  const packages = { 'base64-js': ${toModule(base64Source)}, ieee754: ${toModule(floatSource)} };
  const require = (name) => packages[name];
  return ${toModule(bufferSource)}.Buffer;
})();`;
