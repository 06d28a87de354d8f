import { timingSafeEqual } from "node:crypto";
import { once } from "node:events";
// main/agents/local-server.ts
/** Clients close their connections. The server might do it in the moment when the next call comes, which would fail. */
var localServerOptions = { keepAliveTimeout: 0 };
/** Compares in a time that tells nothing of the secret but its length. */
function isSecret(presented, secret) {
	const [given, wanted] = [Buffer.from(presented ?? ""), Buffer.from(secret)];
	return given.length === wanted.length && timingSafeEqual(given, wanted);
}
/** Also cuts off whoever is connected: a stream would keep the server open for ever. */
async function closeServer(server) {
	const closed = once(server, "close");
	server.close();
	server.closeAllConnections();
	await closed;
}
export { isSecret as n, localServerOptions as r, closeServer as t };

//# sourceMappingURL=local-server-CTcph8fo.js.map