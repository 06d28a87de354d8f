/* oxlint-disable no-unused-expressions, typescript/unbound-method -- the script around it calls it */
// Runs in every document before the scripts of the page, and lets these open sockets to the given places alone: nobody
// else can hold them up. A page on which only the vendor has worked is free until `name` is called.
// What it uses later it keeps from the start, since scripts may change all that they find.
/**
 * @typedef {Record<string, true>} Places
 * @param {string} name
 * @param {string[]} ownPlaces
 */
(name, ownPlaces) => {
  const { WebSocket: Socket, URL, EventTarget, Object, Reflect } = globalThis;
  const { apply, construct } = Reflect;
  const { create, getOwnPropertyDescriptor, defineProperty } = Object;
  const readHost = getOwnPropertyDescriptor(URL.prototype, 'host')?.get;
  const readHostname = getOwnPropertyDescriptor(URL.prototype, 'hostname')?.get;
  /** @param {string[]} list */
  const toPlaces = (list) => {
    const found = /** @type {Places} */ (create(null));
    for (let index = 0; index < list.length; index++) found[String(list[index])] = true;
    return found;
  };
  const isFree = window.top === window && !window.opener && window.location.protocol[0] === 'h';
  /** @type {Places | undefined} */
  let places = isFree ? undefined : toPlaces(ownPlaces);

  /** @param {string} host */
  const isWithin = (host) => {
    let end = '';
    for (let index = host.length - 1; index >= 0; index--) {
      end = host[index] + end;
      if (places?.[end] && (index === 0 || host[index - 1] === '.')) return true;
    }
    return false;
  };
  /** @param {string} address */
  const isOpen = (address) => {
    if (!places || !readHost || !readHostname) return !places;
    const url = new URL(address, window.location.href);
    return isWithin(apply(readHost, url, [])) || isWithin(apply(readHostname, url, []));
  };
  class ClosedSocket extends EventTarget {
    readyState = 3;
    send() {}
    close() {}
  }
  /** @param {string | URL} url @param {string | string[]} [protocols] */
  function WebSocket(url, protocols) {
    const address = `${/** @type {string} */ (url)}`;
    if (!isOpen(address)) return new ClosedSocket();
    const given = protocols === undefined ? [address] : [address, protocols];
    return /** @type {object} */ (construct(Socket, given, new.target));
  }
  for (const [value, state] of ['CONNECTING', 'OPEN', 'CLOSING', 'CLOSED'].entries()) {
    defineProperty(WebSocket, state, { value, enumerable: true });
  }
  defineProperty(WebSocket, 'prototype', { value: Socket.prototype, writable: false });
  defineProperty(Socket.prototype, 'constructor', { value: WebSocket });
  defineProperty(globalThis, 'WebSocket', { value: WebSocket, writable: true, configurable: true });
  defineProperty(globalThis, name, {
    /** @param {string[]} list */
    value: (list) => {
      places ??= toPlaces(list);
    },
  });
};
