import { r as __exportAll, s as __toESM, t as __commonJSMin } from "./rolldown-runtime-DYOUWt7G.js";
import { a as menuText, d as settings$1, f as themeSchema, l as languageSchema, m as getServiceAddresses, o as setLanguage, r as currentLanguage, s as currentPluginDirectory } from "./wrapper-DAnMthsX.js";
import { _ as openLogFolder, a as getDownloadedUpdateVersion, c as runUpdateCheck, d as onShutdown, g as logFolder, h as currentLogFile, i as downloadUpdate, l as updaterEvents, p as appendLogLine, r as setCliEnabled, s as installUpdateNow, t as getCliStatus } from "./cli-access-2CEWesDJ.js";
import { Cn as looseObject, Dt as _enum, Fn as number, In as object, Jt as date, Pt as array, Rt as boolean, Wn as record, Yn as string, cr as unknown, sr as union, t as getErrorMessage, un as int } from "./error-message-BTbdSd9O.js";
import { $ as UserInputAwaiter, $n as ExportStatus, $t as describeRequests, A as htmlFileStream, An as pluginStatusBus, At as loadOrgDocuments, B as startOfDay, Bn as SharedSecretProvider, Bt as loadCollection, C as getHealAgentUrl, Cn as clearRunningInstance, Ct as showDocument, D as InvoiceDocumentPersistence, Dn as runningInstances, Dt as orderByIds, E as persistDownloadedDocument, En as isShuttingDown, Et as documentVendorName, F as provideDocumentQueue, Fn as initialPluginRunState, Ft as loadAttributeDefinitions, G as constructFrom, Gn as readPlugin, Gt as loadInBatches, H as startOfWeek, Hn as loadLocalPlugins, I as PdfAnalysis, In as stepDepthFormat, It as renameAttribute, J as describeError, Jn as listLoaded, Jt as tabServicesLayer, K as millisecondsInDay, Kn as stepFormat, Kt as runInIntegrationBrowser, L as createEmailProvider, Ln as findPlugins, Lt as setAttributeValue, M as screenshotToImage, Mn as provideScrapeConfig, Mt as createAttribute, N as autofillConfigFields, Nn as provideStepRunState, Nt as deleteAttribute, O as parse$3, On as stopPlugin, Ot as loadReferenced, P as autofillConfigKeys, Pn as applyIdleStatus, Pt as describeAttribute, Q as replaceInstanceConfig, Qn as attributeTypes, Qt as AutomationBrowser, R as enUS, Rn as listAllPlugins, Rt as waitForSync$1, S as checkHealAgentHealth, Sn as Desktop, St as restoreDocumentsById, T as hideSignInTraffic, Tn as interruptRun, Tt as documentDisplayId, U as getDefaultOptions, Un as setCreatedPlugins, Ut as readEntry, V as normalizeDates, Vn as listLocalPlugins, Vt as summarizeDocument, W as toDate, Wn as pluginFormat, Wt as referencedId, X as makeDebugger, Xt as OpenBrowserWindows, Y as Debugger, Yn as MainJazzClient, Yt as extractAllScript, Z as changeInstanceConfig, Zn as credentialsSchema, Zt as BrowserWindow, _ as agentHeaders, _n as getExposedOptionKeys, _r as void_, _t as describeFailure, a as isoDayFormat, ar as RunHistoryEntry, at as authorizeInBrowser, b as applyFieldTransforms, bn as formatErrorText, bt as deleteDocumentsById, c as getRunInfo, cn as createInstance, cr as currentTranslator, ct as exportInvoiceFile, d as runPluginInstance, dn as listInstances, dr as layer, dt as writeNewFile, en as redactSecrets, er as ExportStatusMap, et as PluginConfigService, fn as setIntegrationArchived, fr as make$1, ft as writeWholeFile, g as stripSnippetExpansions, gn as applyConfigDefaults, gr as hasInterrupts, gt as ExportSyncError, h as mergeKeepingKeyOrder, hn as InstanceConfigStore, hr as runIn, ht as loadPdfForExport, i as runPluginInputFormat, ir as PluginInstance, it as randomHex, j as jsonFileStream, jn as provideKnownDocuments, jt as clearAttributeValue, k as followScrapeEvents, kn as PluginStatusHandler, kt as loadSources, l as listRunningInstances, ln as deleteInstance, lr as createTranslator, lt as toSystemPath, m as buildNewPluginPrompt, mn as forgetInstance, mr as await_, mt as loadFile, n as pluginConfigFormat, nn as MCPOrgContext, nr as CustomV1AiResult, nt as signInToMail, o as describeRun, or as findSyncParts, ot as findIdentityService, p as reviewAgentSteps, pn as toInstanceView, pr as unbounded, pt as markFirstExport, q as millisecondsInWeek, qt as tryScript, r as runModeFormat, rr as Document, rt as generatePKCECodes, s as findStepState, sn as PluginDevError, sr as demandWriter, st as createSecretMask, t as configChangesFormat, tn as readCleanHtml, tr as createExportStatusMap, tt as refreshMailToken, u as runIntegration, un as findInstance, ur as generateAuthToken, ut as writeFilePiece, v as askAgent, vn as usesNetworkCapture, vt as documentSearchFormat, w as isHealAgentOff, wt as compareForExport, x as expandTemplate, xn as clearMailboxMemories, xt as deleteModes, y as executeStep, yn as validatePluginConfig, yt as searchOrgDocuments, z as isValid, zn as PluginsProvider, zt as findDocument } from "./run-request-5WyeSfyk.js";
import { _ as Text$1, a as Text, c as isCDATA, d as isTag, f as isText, g as Tag, h as Root, i as Document$1, l as isComment, m as ElementType, n as render$1, o as cloneNode, p as Comment, s as hasChildren, t as parseDocument, u as isDocument } from "./esm-CvqB0SNB.js";
import { t as cutText } from "./cut-text-C929P4q0.js";
import { A as flatten, At as tap, B as ignore, Cn as makeUnsafe$1, Ct as runSyncWith, D as fail, Dn as hasInterruptsOnly, Dt as succeed, Et as sleep, G as logInfo, H as interrupt, Hn as fiberEnterUninterruptibleUnsafe, I as forkDetach, It as timeoutOrElse, J as mapError, Kt as withFiber, L as forkIn, Lt as tryPromise, M as fnUntraced, Mr as isNone, N as forEach, O as failCause, On as squash, Ot as suspend, Qt as spaced, S as context, Sr as isFailure, St as runSyncExitWith, T as ensuring, Tr as Service, W as logError, Wt as void_$1, Y as match, Z as onError$1, _n as makeUnsafe, _t as runPromiseExit, at as provideService, bn as done, bt as runSync$1, cn as succeed$1, d as as, dt as retry, et as option, ft as runCallback, g as catchCause, gn as make$2, gt as runPromise, hn as forkUnsafe, ht as runForkWith, i as toEmailProviderConfig, in as makeMemoMapUnsafe, it as provideContext, j as fn, jt as tapError, k as flatMap, kt as sync, ln as sync$1, mr as TaggedError, mt as runFork, nn as buildWithScope, nt as promise, on as mergeAll, or as scopeRemoveFinalizerUnsafe, ot as provideServiceEffect, pn as close, pt as runCallbackWith, q as map$1, rn as effect, rt as provide$1, sn as provideMerge, st as raceFirst, tn as buildWithMemoMap, tt as orElseSucceed, ut as result, vn as CurrentLogAnnotations, vt as runPromiseExitWith, w as die, wr as Reference, wt as scoped, x as catch_, xt as runSyncExit, y as catchTag, yn as _await, yt as runPromiseWith, z as gen } from "./email-provider-Cil4uIKv.js";
import { n as makeUnsafe$2, t as make$3 } from "./Semaphore-QC4XTBS3.js";
import { n as documentDay } from "./document-day-Bj8kheGw.js";
import { chmod, mkdir, mkdtemp, readFile, rm, stat, writeFile } from "node:fs/promises";
import path from "node:path";
import os$1, { tmpdir } from "node:os";
import { createHash, randomBytes } from "node:crypto";
import { EventEmitter, once as once$1 } from "node:events";
import { setTimeout as setTimeout$1 } from "node:timers/promises";
import { connect } from "node:tls";
import { connect as connect$1 } from "node:net";
import { Buffer as Buffer$1 } from "node:buffer";
import { createRequire } from "module";
import { resolveMx, resolveSrv } from "node:dns/promises";
// node_modules/domutils/lib/esm/stringify.js
/**
* @category Stringify
* @deprecated Use the `dom-serializer` module directly.
* @param node Node to get the outer HTML of.
* @param options Options for serialization.
* @returns `node`'s outer HTML.
*/
function getOuterHTML(node, options) {
	return render$1(node, options);
}
/**
* @category Stringify
* @deprecated Use the `dom-serializer` module directly.
* @param node Node to get the inner HTML of.
* @param options Options for serialization.
* @returns `node`'s inner HTML.
*/
function getInnerHTML(node, options) {
	return hasChildren(node) ? node.children.map((node) => getOuterHTML(node, options)).join("") : "";
}
/**
* Get a node's inner text. Same as `textContent`, but inserts newlines for `<br>` tags. Ignores comments.
*
* @category Stringify
* @deprecated Use `textContent` instead.
* @param node Node to get the inner text of.
* @returns `node`'s inner text.
*/
function getText(node) {
	if (Array.isArray(node)) return node.map(getText).join("");
	if (isTag(node)) return node.name === "br" ? "\n" : getText(node.children);
	if (isCDATA(node)) return getText(node.children);
	if (isText(node)) return node.data;
	return "";
}
/**
* Get a node's text content. Ignores comments.
*
* @category Stringify
* @param node Node to get the text content of.
* @returns `node`'s text content.
* @see {@link https://developer.mozilla.org/en-US/docs/Web/API/Node/textContent}
*/
function textContent(node) {
	if (Array.isArray(node)) return node.map(textContent).join("");
	if (hasChildren(node) && !isComment(node)) return textContent(node.children);
	if (isText(node)) return node.data;
	return "";
}
/**
* Get a node's inner text, ignoring `<script>` and `<style>` tags. Ignores comments.
*
* @category Stringify
* @param node Node to get the inner text of.
* @returns `node`'s inner text.
* @see {@link https://developer.mozilla.org/en-US/docs/Web/API/Node/innerText}
*/
function innerText(node) {
	if (Array.isArray(node)) return node.map(innerText).join("");
	if (hasChildren(node) && (node.type === ElementType.Tag || isCDATA(node))) return innerText(node.children);
	if (isText(node)) return node.data;
	return "";
}
// node_modules/domutils/lib/esm/traversal.js
/**
* Get a node's children.
*
* @category Traversal
* @param elem Node to get the children of.
* @returns `elem`'s children, or an empty array.
*/
function getChildren(elem) {
	return hasChildren(elem) ? elem.children : [];
}
/**
* Get a node's parent.
*
* @category Traversal
* @param elem Node to get the parent of.
* @returns `elem`'s parent node, or `null` if `elem` is a root node.
*/
function getParent(elem) {
	return elem.parent || null;
}
/**
* Gets an elements siblings, including the element itself.
*
* Attempts to get the children through the element's parent first. If we don't
* have a parent (the element is a root node), we walk the element's `prev` &
* `next` to get all remaining nodes.
*
* @category Traversal
* @param elem Element to get the siblings of.
* @returns `elem`'s siblings, including `elem`.
*/
function getSiblings(elem) {
	const parent = getParent(elem);
	if (parent != null) return getChildren(parent);
	const siblings = [elem];
	let { prev, next } = elem;
	while (prev != null) {
		siblings.unshift(prev);
		({prev} = prev);
	}
	while (next != null) {
		siblings.push(next);
		({next} = next);
	}
	return siblings;
}
/**
* Gets an attribute from an element.
*
* @category Traversal
* @param elem Element to check.
* @param name Attribute name to retrieve.
* @returns The element's attribute value, or `undefined`.
*/
function getAttributeValue(elem, name) {
	var _a;
	return (_a = elem.attribs) === null || _a === void 0 ? void 0 : _a[name];
}
/**
* Checks whether an element has an attribute.
*
* @category Traversal
* @param elem Element to check.
* @param name Attribute name to look for.
* @returns Returns whether `elem` has the attribute `name`.
*/
function hasAttrib(elem, name) {
	return elem.attribs != null && Object.prototype.hasOwnProperty.call(elem.attribs, name) && elem.attribs[name] != null;
}
/**
* Get the tag name of an element.
*
* @category Traversal
* @param elem The element to get the name for.
* @returns The tag name of `elem`.
*/
function getName(elem) {
	return elem.name;
}
/**
* Returns the next element sibling of a node.
*
* @category Traversal
* @param elem The element to get the next sibling of.
* @returns `elem`'s next sibling that is a tag, or `null` if there is no next
* sibling.
*/
function nextElementSibling(elem) {
	let { next } = elem;
	while (next !== null && !isTag(next)) ({next} = next);
	return next;
}
/**
* Returns the previous element sibling of a node.
*
* @category Traversal
* @param elem The element to get the previous sibling of.
* @returns `elem`'s previous sibling that is a tag, or `null` if there is no
* previous sibling.
*/
function prevElementSibling(elem) {
	let { prev } = elem;
	while (prev !== null && !isTag(prev)) ({prev} = prev);
	return prev;
}
// node_modules/domutils/lib/esm/manipulation.js
/**
* Remove an element from the dom
*
* @category Manipulation
* @param elem The element to be removed
*/
function removeElement(elem) {
	if (elem.prev) elem.prev.next = elem.next;
	if (elem.next) elem.next.prev = elem.prev;
	if (elem.parent) {
		const childs = elem.parent.children;
		const childsIndex = childs.lastIndexOf(elem);
		if (childsIndex >= 0) childs.splice(childsIndex, 1);
	}
	elem.next = null;
	elem.prev = null;
	elem.parent = null;
}
/**
* Replace an element in the dom
*
* @category Manipulation
* @param elem The element to be replaced
* @param replacement The element to be added
*/
function replaceElement(elem, replacement) {
	const prev = replacement.prev = elem.prev;
	if (prev) prev.next = replacement;
	const next = replacement.next = elem.next;
	if (next) next.prev = replacement;
	const parent = replacement.parent = elem.parent;
	if (parent) {
		const childs = parent.children;
		childs[childs.lastIndexOf(elem)] = replacement;
		elem.parent = null;
	}
}
/**
* Append a child to an element.
*
* @category Manipulation
* @param parent The element to append to.
* @param child The element to be added as a child.
*/
function appendChild(parent, child) {
	removeElement(child);
	child.next = null;
	child.parent = parent;
	if (parent.children.push(child) > 1) {
		const sibling = parent.children[parent.children.length - 2];
		sibling.next = child;
		child.prev = sibling;
	} else child.prev = null;
}
/**
* Append an element after another.
*
* @category Manipulation
* @param elem The element to append after.
* @param next The element be added.
*/
function append$1(elem, next) {
	removeElement(next);
	const { parent } = elem;
	const currNext = elem.next;
	next.next = currNext;
	next.prev = elem;
	elem.next = next;
	next.parent = parent;
	if (currNext) {
		currNext.prev = next;
		if (parent) {
			const childs = parent.children;
			childs.splice(childs.lastIndexOf(currNext), 0, next);
		}
	} else if (parent) parent.children.push(next);
}
/**
* Prepend a child to an element.
*
* @category Manipulation
* @param parent The element to prepend before.
* @param child The element to be added as a child.
*/
function prependChild(parent, child) {
	removeElement(child);
	child.parent = parent;
	child.prev = null;
	if (parent.children.unshift(child) !== 1) {
		const sibling = parent.children[1];
		sibling.prev = child;
		child.next = sibling;
	} else child.next = null;
}
/**
* Prepend an element before another.
*
* @category Manipulation
* @param elem The element to prepend before.
* @param prev The element be added.
*/
function prepend$1(elem, prev) {
	removeElement(prev);
	const { parent } = elem;
	if (parent) {
		const childs = parent.children;
		childs.splice(childs.indexOf(elem), 0, prev);
	}
	if (elem.prev) elem.prev.next = prev;
	prev.parent = parent;
	prev.prev = elem.prev;
	prev.next = elem;
	elem.prev = prev;
}
// node_modules/domutils/lib/esm/querying.js
/**
* Search a node and its children for nodes passing a test function. If `node` is not an array, it will be wrapped in one.
*
* @category Querying
* @param test Function to test nodes on.
* @param node Node to search. Will be included in the result set if it matches.
* @param recurse Also consider child nodes.
* @param limit Maximum number of nodes to return.
* @returns All nodes passing `test`.
*/
function filter$2(test, node, recurse = true, limit = 1e400) {
	return find$2(test, Array.isArray(node) ? node : [node], recurse, limit);
}
/**
* Search an array of nodes and their children for nodes passing a test function.
*
* @category Querying
* @param test Function to test nodes on.
* @param nodes Array of nodes to search.
* @param recurse Also consider child nodes.
* @param limit Maximum number of nodes to return.
* @returns All nodes passing `test`.
*/
function find$2(test, nodes, recurse, limit) {
	const result = [];
	/** Stack of the arrays we are looking at. */
	const nodeStack = [Array.isArray(nodes) ? nodes : [nodes]];
	/** Stack of the indices within the arrays. */
	const indexStack = [0];
	for (;;) {
		if (indexStack[0] >= nodeStack[0].length) {
			if (indexStack.length === 1) return result;
			nodeStack.shift();
			indexStack.shift();
			continue;
		}
		const elem = nodeStack[0][indexStack[0]++];
		if (test(elem)) {
			result.push(elem);
			if (--limit <= 0) return result;
		}
		if (recurse && hasChildren(elem) && elem.children.length > 0) {
			indexStack.unshift(0);
			nodeStack.unshift(elem.children);
		}
	}
}
/**
* Finds the first element inside of an array that matches a test function. This is an alias for `Array.prototype.find`.
*
* @category Querying
* @param test Function to test nodes on.
* @param nodes Array of nodes to search.
* @returns The first node in the array that passes `test`.
* @deprecated Use `Array.prototype.find` directly.
*/
function findOneChild(test, nodes) {
	return nodes.find(test);
}
/**
* Finds one element in a tree that passes a test.
*
* @category Querying
* @param test Function to test nodes on.
* @param nodes Node or array of nodes to search.
* @param recurse Also consider child nodes.
* @returns The first node that passes `test`.
*/
function findOne(test, nodes, recurse = true) {
	const searchedNodes = Array.isArray(nodes) ? nodes : [nodes];
	for (let i = 0; i < searchedNodes.length; i++) {
		const node = searchedNodes[i];
		if (isTag(node) && test(node)) return node;
		if (recurse && hasChildren(node) && node.children.length > 0) {
			const found = findOne(test, node.children, true);
			if (found) return found;
		}
	}
	return null;
}
/**
* Checks if a tree of nodes contains at least one node passing a test.
*
* @category Querying
* @param test Function to test nodes on.
* @param nodes Array of nodes to search.
* @returns Whether a tree of nodes contains at least one node passing the test.
*/
function existsOne(test, nodes) {
	return (Array.isArray(nodes) ? nodes : [nodes]).some((node) => isTag(node) && test(node) || hasChildren(node) && existsOne(test, node.children));
}
/**
* Search an array of nodes and their children for elements passing a test function.
*
* Same as `find`, but limited to elements and with less options, leading to reduced complexity.
*
* @category Querying
* @param test Function to test nodes on.
* @param nodes Array of nodes to search.
* @returns All nodes passing `test`.
*/
function findAll(test, nodes) {
	const result = [];
	const nodeStack = [Array.isArray(nodes) ? nodes : [nodes]];
	const indexStack = [0];
	for (;;) {
		if (indexStack[0] >= nodeStack[0].length) {
			if (nodeStack.length === 1) return result;
			nodeStack.shift();
			indexStack.shift();
			continue;
		}
		const elem = nodeStack[0][indexStack[0]++];
		if (isTag(elem) && test(elem)) result.push(elem);
		if (hasChildren(elem) && elem.children.length > 0) {
			indexStack.unshift(0);
			nodeStack.unshift(elem.children);
		}
	}
}
// node_modules/domutils/lib/esm/legacy.js
/**
* A map of functions to check nodes against.
*/
var Checks = {
	tag_name(name) {
		if (typeof name === "function") return (elem) => isTag(elem) && name(elem.name);
		else if (name === "*") return isTag;
		return (elem) => isTag(elem) && elem.name === name;
	},
	tag_type(type) {
		if (typeof type === "function") return (elem) => type(elem.type);
		return (elem) => elem.type === type;
	},
	tag_contains(data) {
		if (typeof data === "function") return (elem) => isText(elem) && data(elem.data);
		return (elem) => isText(elem) && elem.data === data;
	}
};
/**
* Returns a function to check whether a node has an attribute with a particular
* value.
*
* @param attrib Attribute to check.
* @param value Attribute value to look for.
* @returns A function to check whether the a node has an attribute with a
*   particular value.
*/
function getAttribCheck(attrib, value) {
	if (typeof value === "function") return (elem) => isTag(elem) && value(elem.attribs[attrib]);
	return (elem) => isTag(elem) && elem.attribs[attrib] === value;
}
/**
* Returns a function that returns `true` if either of the input functions
* returns `true` for a node.
*
* @param a First function to combine.
* @param b Second function to combine.
* @returns A function taking a node and returning `true` if either of the input
*   functions returns `true` for the node.
*/
function combineFuncs(a, b) {
	return (elem) => a(elem) || b(elem);
}
/**
* Returns a function that executes all checks in `options` and returns `true`
* if any of them match a node.
*
* @param options An object describing nodes to look for.
* @returns A function that executes all checks in `options` and returns `true`
*   if any of them match a node.
*/
function compileTest(options) {
	const funcs = Object.keys(options).map((key) => {
		const value = options[key];
		return Object.prototype.hasOwnProperty.call(Checks, key) ? Checks[key](value) : getAttribCheck(key, value);
	});
	return funcs.length === 0 ? null : funcs.reduce(combineFuncs);
}
/**
* Checks whether a node matches the description in `options`.
*
* @category Legacy Query Functions
* @param options An object describing nodes to look for.
* @param node The element to test.
* @returns Whether the element matches the description in `options`.
*/
function testElement(options, node) {
	const test = compileTest(options);
	return test ? test(node) : true;
}
/**
* Returns all nodes that match `options`.
*
* @category Legacy Query Functions
* @param options An object describing nodes to look for.
* @param nodes Nodes to search through.
* @param recurse Also consider child nodes.
* @param limit Maximum number of nodes to return.
* @returns All nodes that match `options`.
*/
function getElements(options, nodes, recurse, limit = 1e400) {
	const test = compileTest(options);
	return test ? filter$2(test, nodes, recurse, limit) : [];
}
/**
* Returns the node with the supplied ID.
*
* @category Legacy Query Functions
* @param id The unique ID attribute value to look for.
* @param nodes Nodes to search through.
* @param recurse Also consider child nodes.
* @returns The node with the supplied ID.
*/
function getElementById(id, nodes, recurse = true) {
	if (!Array.isArray(nodes)) nodes = [nodes];
	return findOne(getAttribCheck("id", id), nodes, recurse);
}
/**
* Returns all nodes with the supplied `tagName`.
*
* @category Legacy Query Functions
* @param tagName Tag name to search for.
* @param nodes Nodes to search through.
* @param recurse Also consider child nodes.
* @param limit Maximum number of nodes to return.
* @returns All nodes with the supplied `tagName`.
*/
function getElementsByTagName(tagName, nodes, recurse = true, limit = 1e400) {
	return filter$2(Checks["tag_name"](tagName), nodes, recurse, limit);
}
/**
* Returns all nodes with the supplied `className`.
*
* @category Legacy Query Functions
* @param className Class name to search for.
* @param nodes Nodes to search through.
* @param recurse Also consider child nodes.
* @param limit Maximum number of nodes to return.
* @returns All nodes with the supplied `className`.
*/
function getElementsByClassName(className, nodes, recurse = true, limit = 1e400) {
	return filter$2(getAttribCheck("class", className), nodes, recurse, limit);
}
/**
* Returns all nodes with the supplied `type`.
*
* @category Legacy Query Functions
* @param type Element type to look for.
* @param nodes Nodes to search through.
* @param recurse Also consider child nodes.
* @param limit Maximum number of nodes to return.
* @returns All nodes with the supplied `type`.
*/
function getElementsByTagType(type, nodes, recurse = true, limit = 1e400) {
	return filter$2(Checks["tag_type"](type), nodes, recurse, limit);
}
// node_modules/domutils/lib/esm/helpers.js
/**
* Given an array of nodes, remove any member that is contained by another
* member.
*
* @category Helpers
* @param nodes Nodes to filter.
* @returns Remaining nodes that aren't contained by other nodes.
*/
function removeSubsets(nodes) {
	let idx = nodes.length;
	while (--idx >= 0) {
		const node = nodes[idx];
		if (idx > 0 && nodes.lastIndexOf(node, idx - 1) >= 0) {
			nodes.splice(idx, 1);
			continue;
		}
		for (let ancestor = node.parent; ancestor; ancestor = ancestor.parent) if (nodes.includes(ancestor)) {
			nodes.splice(idx, 1);
			break;
		}
	}
	return nodes;
}
/**
* @category Helpers
* @see {@link http://dom.spec.whatwg.org/#dom-node-comparedocumentposition}
*/
var DocumentPosition;
(function(DocumentPosition) {
	DocumentPosition[DocumentPosition["DISCONNECTED"] = 1] = "DISCONNECTED";
	DocumentPosition[DocumentPosition["PRECEDING"] = 2] = "PRECEDING";
	DocumentPosition[DocumentPosition["FOLLOWING"] = 4] = "FOLLOWING";
	DocumentPosition[DocumentPosition["CONTAINS"] = 8] = "CONTAINS";
	DocumentPosition[DocumentPosition["CONTAINED_BY"] = 16] = "CONTAINED_BY";
})(DocumentPosition || (DocumentPosition = {}));
/**
* Compare the position of one node against another node in any other document,
* returning a bitmask with the values from {@link DocumentPosition}.
*
* Document order:
* > There is an ordering, document order, defined on all the nodes in the
* > document corresponding to the order in which the first character of the
* > XML representation of each node occurs in the XML representation of the
* > document after expansion of general entities. Thus, the document element
* > node will be the first node. Element nodes occur before their children.
* > Thus, document order orders element nodes in order of the occurrence of
* > their start-tag in the XML (after expansion of entities). The attribute
* > nodes of an element occur after the element and before its children. The
* > relative order of attribute nodes is implementation-dependent.
*
* Source:
* http://www.w3.org/TR/DOM-Level-3-Core/glossary.html#dt-document-order
*
* @category Helpers
* @param nodeA The first node to use in the comparison
* @param nodeB The second node to use in the comparison
* @returns A bitmask describing the input nodes' relative position.
*
* See http://dom.spec.whatwg.org/#dom-node-comparedocumentposition for
* a description of these values.
*/
function compareDocumentPosition(nodeA, nodeB) {
	const aParents = [];
	const bParents = [];
	if (nodeA === nodeB) return 0;
	let current = hasChildren(nodeA) ? nodeA : nodeA.parent;
	while (current) {
		aParents.unshift(current);
		current = current.parent;
	}
	current = hasChildren(nodeB) ? nodeB : nodeB.parent;
	while (current) {
		bParents.unshift(current);
		current = current.parent;
	}
	const maxIdx = Math.min(aParents.length, bParents.length);
	let idx = 0;
	while (idx < maxIdx && aParents[idx] === bParents[idx]) idx++;
	if (idx === 0) return DocumentPosition.DISCONNECTED;
	const sharedParent = aParents[idx - 1];
	const siblings = sharedParent.children;
	const aSibling = aParents[idx];
	const bSibling = bParents[idx];
	if (siblings.indexOf(aSibling) > siblings.indexOf(bSibling)) {
		if (sharedParent === nodeB) return DocumentPosition.FOLLOWING | DocumentPosition.CONTAINED_BY;
		return DocumentPosition.FOLLOWING;
	}
	if (sharedParent === nodeA) return DocumentPosition.PRECEDING | DocumentPosition.CONTAINS;
	return DocumentPosition.PRECEDING;
}
/**
* Sort an array of nodes based on their relative position in the document,
* removing any duplicate nodes. If the array contains nodes that do not belong
* to the same document, sort order is unspecified.
*
* @category Helpers
* @param nodes Array of DOM nodes.
* @returns Collection of unique nodes, sorted in document order.
*/
function uniqueSort(nodes) {
	nodes = nodes.filter((node, i, arr) => !arr.includes(node, i + 1));
	nodes.sort((a, b) => {
		const relative = compareDocumentPosition(a, b);
		if (relative & DocumentPosition.PRECEDING) return -1;
		else if (relative & DocumentPosition.FOLLOWING) return 1;
		return 0;
	});
	return nodes;
}
// node_modules/domutils/lib/esm/feeds.js
/**
* Get the feed object from the root of a DOM tree.
*
* @category Feeds
* @param doc - The DOM to to extract the feed from.
* @returns The feed.
*/
function getFeed(doc) {
	const feedRoot = getOneElement(isValidFeed, doc);
	return !feedRoot ? null : feedRoot.name === "feed" ? getAtomFeed(feedRoot) : getRssFeed(feedRoot);
}
/**
* Parse an Atom feed.
*
* @param feedRoot The root of the feed.
* @returns The parsed feed.
*/
function getAtomFeed(feedRoot) {
	var _a;
	const childs = feedRoot.children;
	const feed = {
		type: "atom",
		items: getElementsByTagName("entry", childs).map((item) => {
			var _a;
			const { children } = item;
			const entry = { media: getMediaElements(children) };
			addConditionally(entry, "id", "id", children);
			addConditionally(entry, "title", "title", children);
			const href = (_a = getOneElement("link", children)) === null || _a === void 0 ? void 0 : _a.attribs["href"];
			if (href) entry.link = href;
			const description = fetch$1("summary", children) || fetch$1("content", children);
			if (description) entry.description = description;
			const pubDate = fetch$1("updated", children);
			if (pubDate) entry.pubDate = new Date(pubDate);
			return entry;
		})
	};
	addConditionally(feed, "id", "id", childs);
	addConditionally(feed, "title", "title", childs);
	const href = (_a = getOneElement("link", childs)) === null || _a === void 0 ? void 0 : _a.attribs["href"];
	if (href) feed.link = href;
	addConditionally(feed, "description", "subtitle", childs);
	const updated = fetch$1("updated", childs);
	if (updated) feed.updated = new Date(updated);
	addConditionally(feed, "author", "email", childs, true);
	return feed;
}
/**
* Parse a RSS feed.
*
* @param feedRoot The root of the feed.
* @returns The parsed feed.
*/
function getRssFeed(feedRoot) {
	var _a, _b;
	const childs = (_b = (_a = getOneElement("channel", feedRoot.children)) === null || _a === void 0 ? void 0 : _a.children) !== null && _b !== void 0 ? _b : [];
	const feed = {
		type: feedRoot.name.substr(0, 3),
		id: "",
		items: getElementsByTagName("item", feedRoot.children).map((item) => {
			const { children } = item;
			const entry = { media: getMediaElements(children) };
			addConditionally(entry, "id", "guid", children);
			addConditionally(entry, "title", "title", children);
			addConditionally(entry, "link", "link", children);
			addConditionally(entry, "description", "description", children);
			const pubDate = fetch$1("pubDate", children) || fetch$1("dc:date", children);
			if (pubDate) entry.pubDate = new Date(pubDate);
			return entry;
		})
	};
	addConditionally(feed, "title", "title", childs);
	addConditionally(feed, "link", "link", childs);
	addConditionally(feed, "description", "description", childs);
	const updated = fetch$1("lastBuildDate", childs);
	if (updated) feed.updated = new Date(updated);
	addConditionally(feed, "author", "managingEditor", childs, true);
	return feed;
}
var MEDIA_KEYS_STRING = [
	"url",
	"type",
	"lang"
];
var MEDIA_KEYS_INT = [
	"fileSize",
	"bitrate",
	"framerate",
	"samplingrate",
	"channels",
	"duration",
	"height",
	"width"
];
/**
* Get all media elements of a feed item.
*
* @param where Nodes to search in.
* @returns Media elements.
*/
function getMediaElements(where) {
	return getElementsByTagName("media:content", where).map((elem) => {
		const { attribs } = elem;
		const media = {
			medium: attribs["medium"],
			isDefault: !!attribs["isDefault"]
		};
		for (const attrib of MEDIA_KEYS_STRING) if (attribs[attrib]) media[attrib] = attribs[attrib];
		for (const attrib of MEDIA_KEYS_INT) if (attribs[attrib]) media[attrib] = parseInt(attribs[attrib], 10);
		if (attribs["expression"]) media.expression = attribs["expression"];
		return media;
	});
}
/**
* Get one element by tag name.
*
* @param tagName Tag name to look for
* @param node Node to search in
* @returns The element or null
*/
function getOneElement(tagName, node) {
	return getElementsByTagName(tagName, node, true, 1)[0];
}
/**
* Get the text content of an element with a certain tag name.
*
* @param tagName Tag name to look for.
* @param where Node to search in.
* @param recurse Whether to recurse into child nodes.
* @returns The text content of the element.
*/
function fetch$1(tagName, where, recurse = false) {
	return textContent(getElementsByTagName(tagName, where, recurse, 1)).trim();
}
/**
* Adds a property to an object if it has a value.
*
* @param obj Object to be extended
* @param prop Property name
* @param tagName Tag name that contains the conditionally added property
* @param where Element to search for the property
* @param recurse Whether to recurse into child nodes.
*/
function addConditionally(obj, prop, tagName, where, recurse = false) {
	const val = fetch$1(tagName, where, recurse);
	if (val) obj[prop] = val;
}
/**
* Checks if an element is a feed root node.
*
* @param value The name of the element to check.
* @returns Whether an element is a feed root node.
*/
function isValidFeed(value) {
	return value === "rss" || value === "feed" || value === "rdf:RDF";
}
// node_modules/domutils/lib/esm/index.js
var esm_exports = /* @__PURE__ */ __exportAll({
	DocumentPosition: () => DocumentPosition,
	append: () => append$1,
	appendChild: () => appendChild,
	compareDocumentPosition: () => compareDocumentPosition,
	existsOne: () => existsOne,
	filter: () => filter$2,
	find: () => find$2,
	findAll: () => findAll,
	findOne: () => findOne,
	findOneChild: () => findOneChild,
	getAttributeValue: () => getAttributeValue,
	getChildren: () => getChildren,
	getElementById: () => getElementById,
	getElements: () => getElements,
	getElementsByClassName: () => getElementsByClassName,
	getElementsByTagName: () => getElementsByTagName,
	getElementsByTagType: () => getElementsByTagType,
	getFeed: () => getFeed,
	getInnerHTML: () => getInnerHTML,
	getName: () => getName,
	getOuterHTML: () => getOuterHTML,
	getParent: () => getParent,
	getSiblings: () => getSiblings,
	getText: () => getText,
	hasAttrib: () => hasAttrib,
	hasChildren: () => hasChildren,
	innerText: () => innerText,
	isCDATA: () => isCDATA,
	isComment: () => isComment,
	isDocument: () => isDocument,
	isTag: () => isTag,
	isText: () => isText,
	nextElementSibling: () => nextElementSibling,
	prepend: () => prepend$1,
	prependChild: () => prependChild,
	prevElementSibling: () => prevElementSibling,
	removeElement: () => removeElement,
	removeSubsets: () => removeSubsets,
	replaceElement: () => replaceElement,
	testElement: () => testElement,
	textContent: () => textContent,
	uniqueSort: () => uniqueSort
});
// node_modules/effect/dist/ManagedRuntime.js
/**
* Runs many effects against services built once from a `Layer`.
*
* A `ManagedRuntime` builds the services from a layer, keeps those services
* available for repeated effect runs, and releases acquired resources when it
* is disposed. This module includes the runtime type, a constructor, a guard,
* and runners for connecting Effect programs to JavaScript entry points such as
* promises, callbacks, and synchronous code.
*
* @stability stable
* @since 2.0.0
*/
var TypeId = "~effect/ManagedRuntime";
var DisposingRuntimes = /*#__PURE__*/ Reference("effect/ManagedRuntime/DisposingRuntimes", { defaultValue: () => /* @__PURE__ */ new Set() });
/**
* Creates a `ManagedRuntime` from a layer.
*
* **When to use**
*
* Use to create a reusable runtime from a `Layer` for application entry points
* or integration code that runs many effects without rebuilding services.
*
* **Details**
*
* The layer is built lazily on first use and its context is cached for
* subsequent runs. Resources acquired by the layer are owned by the runtime and
* are released when `dispose` or `disposeEffect` is run. `options.memoMap` can
* be used to share layer memoization with other layer builds.
*
* **Gotchas**
*
* Dispose the runtime when it is no longer needed. A runtime cannot be reused
* after disposal.
*
* A failed layer build is also cached: subsequent runs return the same build
* failure without rebuilding the layer. For transient failures, retry inside
* the layer before passing it to `make`, or dispose the runtime and create a
* new one to attempt a fresh build.
*
* **Example** (Creating a managed runtime)
*
* ```ts import.meta.vitest
* import { Context, Effect, Layer, ManagedRuntime } from "effect"
*
* const notifications: Array<string> = []
*
* class Notifications extends Context.Service<Notifications, {
*   readonly notify: (message: string) => Effect.Effect<void>
* }>()("Notifications") {
*   static readonly layer = Layer.succeed(this)({
*     notify: Effect.fn("Notifications.notify")((message) =>
*       Effect.sync(() => notifications.push(message))
*     )
*   })
* }
*
* const runtime = ManagedRuntime.make(Notifications.layer)
*
* const program = Effect.flatMap(
*   Notifications,
*   (_) => _.notify("Hello, world!")
* ).pipe(Effect.ensuring(runtime.disposeEffect))
*
* await runtime.runPromise(program)
* notifications // => ["Hello, world!"]
* ```
*
* @see {@link ManagedRuntime} for the returned runtime interface
* @see {@link Layer.MemoMap} for shared layer memoization
* @see {@link Layer.build} for lower-level scoped layer construction
*
* @stability stable
* @category constructors
* @since 2.0.0
*/
var make = (layer, options) => {
	const memoMap = options?.memoMap ?? makeMemoMapUnsafe();
	const scope = makeUnsafe("sequential");
	const layerScope = forkUnsafe(scope, "sequential");
	const fiberScope = forkUnsafe(scope, "parallel");
	const managedFibers = /* @__PURE__ */ new WeakSet();
	const disposingFibers = /* @__PURE__ */ new WeakSet();
	const defaultRunOptions = { onFiberStart(fiber) {
		managedFibers.add(fiber);
		if (disposingFibers.has(fiber)) return;
		runIn(fiber, fiberScope);
	} };
	const mergeRunOptions = (options) => options ? {
		...options,
		onFiberStart: options.onFiberStart ? (fiber) => {
			defaultRunOptions.onFiberStart(fiber);
			options.onFiberStart(fiber);
		} : defaultRunOptions.onFiberStart
	} : defaultRunOptions;
	let buildFiber;
	let disposed;
	const contextEffect = withFiber((fiber) => {
		if (!buildFiber) buildFiber = runFork(tap(buildWithMemoMap(layer, memoMap, layerScope), (context) => sync(() => {
			self.cachedContext = context;
		})), {
			scheduler: fiber.cache.scheduler,
			onFiberStart(fiber) {
				managedFibers.add(fiber);
				runIn(fiber, fiberScope);
			}
		});
		return flatten(await_(buildFiber));
	});
	const self = {
		[TypeId]: TypeId,
		memoMap,
		scope,
		contextEffect,
		cachedContext: void 0,
		context() {
			return self.cachedContext === void 0 ? runPromise(self.contextEffect) : Promise.resolve(self.cachedContext);
		},
		dispose() {
			return runPromise(self.disposeEffect);
		},
		[Symbol.asyncDispose]() {
			return self.dispose();
		},
		disposeEffect: withFiber((fiber) => {
			if (disposed !== void 0) {
				if (fiber.getRef(DisposingRuntimes).has(self)) return void_$1;
				for (let current = fiber; current; current = current._parent) if (managedFibers.has(current)) return void_$1;
				return _await(disposed);
			}
			fiberEnterUninterruptibleUnsafe(fiber);
			const done$1 = disposed = makeUnsafe$1();
			for (let current = fiber; current; current = current._parent) {
				disposingFibers.add(current);
				scopeRemoveFinalizerUnsafe(fiberScope, current);
			}
			self.contextEffect = die("ManagedRuntime disposed");
			self.cachedContext = void 0;
			return close(self.scope, void_).pipe(provideService(DisposingRuntimes, new Set(fiber.getRef(DisposingRuntimes)).add(self)), ensuring(done(done$1, void_)));
		}),
		runFork(effect, options) {
			return self.cachedContext === void 0 ? runFork(provide(self, effect), mergeRunOptions(options)) : runForkWith(self.cachedContext)(effect, mergeRunOptions(options));
		},
		runCallback(effect, options) {
			return self.cachedContext === void 0 ? runCallback(provide(self, effect), mergeRunOptions(options)) : runCallbackWith(self.cachedContext)(effect, mergeRunOptions(options));
		},
		runSyncExit(effect) {
			return self.cachedContext === void 0 ? runSyncExit(provide(self, effect)) : runSyncExitWith(self.cachedContext)(effect);
		},
		runSync(effect) {
			return self.cachedContext === void 0 ? runSync$1(provide(self, effect)) : runSyncWith(self.cachedContext)(effect);
		},
		runPromiseExit(effect, options) {
			return self.cachedContext === void 0 ? runPromiseExit(provide(self, effect), mergeRunOptions(options)) : runPromiseExitWith(self.cachedContext)(effect, mergeRunOptions(options));
		},
		runPromise(effect, options) {
			return self.cachedContext === void 0 ? runPromise(provide(self, effect), mergeRunOptions(options)) : runPromiseWith(self.cachedContext)(effect, mergeRunOptions(options));
		}
	};
	return self;
};
function provide(managed, effect) {
	return flatMap(managed.contextEffect, (context) => provideContext(effect, context));
}
// node_modules/date-fns/startOfISOWeek.js
/**
* The {@link startOfISOWeek} function options.
*/
/**
* @name startOfISOWeek
* @category ISO Week Helpers
* @summary Return the start of an ISO week for the given date.
*
* @description
* Return the start of an ISO week for the given date.
* The result will be in the local timezone.
*
* ISO week-numbering year: http://en.wikipedia.org/wiki/ISO_week_date
*
* @typeParam DateType - The `Date` type, the function operates on. Gets inferred from passed arguments. Allows to use extensions like [`UTCDate`](https://github.com/date-fns/utc).
* @typeParam ResultDate - The result `Date` type, it is the type returned from the context function if it is passed, or inferred from the arguments.
*
* @param date - The original date
* @param options - An object with options
*
* @returns The start of an ISO week
*
* @example
* // The start of an ISO week for 2 September 2014 11:55:00:
* const result = startOfISOWeek(new Date(2014, 8, 2, 11, 55, 0))
* //=> Mon Sep 01 2014 00:00:00
*/
function startOfISOWeek(date, options) {
	return startOfWeek(date, {
		...options,
		weekStartsOn: 1
	});
}
// node_modules/date-fns/getISOWeekYear.js
/**
* The {@link getISOWeekYear} function options.
*/
/**
* @name getISOWeekYear
* @category ISO Week-Numbering Year Helpers
* @summary Get the ISO week-numbering year of the given date.
*
* @description
* Get the ISO week-numbering year of the given date,
* which always starts 3 days before the year's first Thursday.
*
* ISO week-numbering year: http://en.wikipedia.org/wiki/ISO_week_date
*
* @param date - The given date
*
* @returns The ISO week-numbering year
*
* @example
* // Which ISO-week numbering year is 2 January 2005?
* const result = getISOWeekYear(new Date(2005, 0, 2))
* //=> 2004
*/
function getISOWeekYear(date, options) {
	const _date = toDate(date, options?.in);
	const year = _date.getFullYear();
	const fourthOfJanuaryOfNextYear = constructFrom(_date, 0);
	fourthOfJanuaryOfNextYear.setFullYear(year + 1, 0, 4);
	fourthOfJanuaryOfNextYear.setHours(0, 0, 0, 0);
	const startOfNextYear = startOfISOWeek(fourthOfJanuaryOfNextYear);
	const fourthOfJanuaryOfThisYear = constructFrom(_date, 0);
	fourthOfJanuaryOfThisYear.setFullYear(year, 0, 4);
	fourthOfJanuaryOfThisYear.setHours(0, 0, 0, 0);
	const startOfThisYear = startOfISOWeek(fourthOfJanuaryOfThisYear);
	if (_date.getTime() >= startOfNextYear.getTime()) return year + 1;
	else if (_date.getTime() >= startOfThisYear.getTime()) return year;
	else return year - 1;
}
// node_modules/date-fns/_lib/getTimezoneOffsetInMilliseconds.js
/**
* Google Chrome as of 67.0.3396.87 introduced timezones with offset that includes seconds.
* They usually appear for dates that denote time before the timezones were introduced
* (e.g. for 'Europe/Prague' timezone the offset is GMT+00:57:44 before 1 October 1891
* and GMT+01:00:00 after that date)
*
* Date#getTimezoneOffset returns the offset in minutes and would return 57 for the example above,
* which would lead to incorrect calculations.
*
* This function returns the timezone offset in milliseconds that takes seconds in account.
*/
function getTimezoneOffsetInMilliseconds(date) {
	const _date = toDate(date);
	const utcDate = new Date(Date.UTC(_date.getFullYear(), _date.getMonth(), _date.getDate(), _date.getHours(), _date.getMinutes(), _date.getSeconds(), _date.getMilliseconds()));
	utcDate.setUTCFullYear(_date.getFullYear());
	return +date - +utcDate;
}
// node_modules/date-fns/differenceInCalendarDays.js
/**
* The {@link differenceInCalendarDays} function options.
*/
/**
* @name differenceInCalendarDays
* @category Day Helpers
* @summary Get the number of calendar days between the given dates.
*
* @description
* Get the number of calendar days between the given dates. This means that the times are removed
* from the dates and then the difference in days is calculated.
*
* @param laterDate - The later date
* @param earlierDate - The earlier date
* @param options - The options object
*
* @returns The number of calendar days
*
* @example
* // How many calendar days are between
* // 2 July 2011 23:00:00 and 2 July 2012 00:00:00?
* const result = differenceInCalendarDays(
*   new Date(2012, 6, 2, 0, 0),
*   new Date(2011, 6, 2, 23, 0)
* )
* //=> 366
* // How many calendar days are between
* // 2 July 2011 23:59:00 and 3 July 2011 00:01:00?
* const result = differenceInCalendarDays(
*   new Date(2011, 6, 3, 0, 1),
*   new Date(2011, 6, 2, 23, 59)
* )
* //=> 1
*/
function differenceInCalendarDays(laterDate, earlierDate, options) {
	const [laterDate_, earlierDate_] = normalizeDates(options?.in, laterDate, earlierDate);
	const laterStartOfDay = startOfDay(laterDate_);
	const earlierStartOfDay = startOfDay(earlierDate_);
	const laterTimestamp = +laterStartOfDay - getTimezoneOffsetInMilliseconds(laterStartOfDay);
	const earlierTimestamp = +earlierStartOfDay - getTimezoneOffsetInMilliseconds(earlierStartOfDay);
	return Math.round((laterTimestamp - earlierTimestamp) / millisecondsInDay);
}
// node_modules/date-fns/startOfISOWeekYear.js
/**
* The {@link startOfISOWeekYear} function options.
*/
/**
* @name startOfISOWeekYear
* @category ISO Week-Numbering Year Helpers
* @summary Return the start of an ISO week-numbering year for the given date.
*
* @description
* Return the start of an ISO week-numbering year,
* which always starts 3 days before the year's first Thursday.
* The result will be in the local timezone.
*
* ISO week-numbering year: http://en.wikipedia.org/wiki/ISO_week_date
*
* @typeParam DateType - The `Date` type, the function operates on. Gets inferred from passed arguments. Allows to use extensions like [`UTCDate`](https://github.com/date-fns/utc).
* @typeParam ResultDate - The result `Date` type, it is the type returned from the context function if it is passed, or inferred from the arguments.
*
* @param date - The original date
* @param options - An object with options
*
* @returns The start of an ISO week-numbering year
*
* @example
* // The start of an ISO week-numbering year for 2 July 2005:
* const result = startOfISOWeekYear(new Date(2005, 6, 2))
* //=> Mon Jan 03 2005 00:00:00
*/
function startOfISOWeekYear(date, options) {
	const year = getISOWeekYear(date, options);
	const fourthOfJanuary = constructFrom(options?.in || date, 0);
	fourthOfJanuary.setFullYear(year, 0, 4);
	fourthOfJanuary.setHours(0, 0, 0, 0);
	return startOfISOWeek(fourthOfJanuary);
}
// node_modules/date-fns/startOfYear.js
/**
* The {@link startOfYear} function options.
*/
/**
* @name startOfYear
* @category Year Helpers
* @summary Return the start of a year for the given date.
*
* @description
* Return the start of a year for the given date.
* The result will be in the local timezone.
*
* @typeParam DateType - The `Date` type, the function operates on. Gets inferred from passed arguments. Allows to use extensions like [`UTCDate`](https://github.com/date-fns/utc).
* @typeParam ResultDate - The result `Date` type, it is the type returned from the context function if it is passed, or inferred from the arguments.
*
* @param date - The original date
* @param options - The options
*
* @returns The start of a year
*
* @example
* // The start of a year for 2 September 2014 11:55:00:
* const result = startOfYear(new Date(2014, 8, 2, 11, 55, 00))
* //=> Wed Jan 01 2014 00:00:00
*/
function startOfYear(date, options) {
	const date_ = toDate(date, options?.in);
	date_.setFullYear(date_.getFullYear(), 0, 1);
	date_.setHours(0, 0, 0, 0);
	return date_;
}
// node_modules/date-fns/getDayOfYear.js
/**
* The {@link getDayOfYear} function options.
*/
/**
* @name getDayOfYear
* @category Day Helpers
* @summary Get the day of the year of the given date.
*
* @description
* Get the day of the year of the given date.
*
* @param date - The given date
* @param options - The options
*
* @returns The day of year
*
* @example
* // Which day of the year is 2 July 2014?
* const result = getDayOfYear(new Date(2014, 6, 2))
* //=> 183
*/
function getDayOfYear(date, options) {
	const _date = toDate(date, options?.in);
	return differenceInCalendarDays(_date, startOfYear(_date)) + 1;
}
// node_modules/date-fns/getISOWeek.js
/**
* The {@link getISOWeek} function options.
*/
/**
* @name getISOWeek
* @category ISO Week Helpers
* @summary Get the ISO week of the given date.
*
* @description
* Get the ISO week of the given date.
*
* ISO week-numbering year: http://en.wikipedia.org/wiki/ISO_week_date
*
* @param date - The given date
* @param options - The options
*
* @returns The ISO week
*
* @example
* // Which week of the ISO-week numbering year is 2 January 2005?
* const result = getISOWeek(new Date(2005, 0, 2))
* //=> 53
*/
function getISOWeek(date, options) {
	const _date = toDate(date, options?.in);
	const diff = +startOfISOWeek(_date) - +startOfISOWeekYear(_date);
	return Math.round(diff / millisecondsInWeek) + 1;
}
// node_modules/date-fns/getWeekYear.js
/**
* The {@link getWeekYear} function options.
*/
/**
* @name getWeekYear
* @category Week-Numbering Year Helpers
* @summary Get the local week-numbering year of the given date.
*
* @description
* Get the local week-numbering year of the given date.
* The exact calculation depends on the values of
* `options.weekStartsOn` (which is the index of the first day of the week)
* and `options.firstWeekContainsDate` (which is the day of January, which is always in
* the first week of the week-numbering year)
*
* Week numbering: https://en.wikipedia.org/wiki/Week#The_ISO_week_date_system
*
* @param date - The given date
* @param options - An object with options.
*
* @returns The local week-numbering year
*
* @example
* // Which week numbering year is 26 December 2004 with the default settings?
* const result = getWeekYear(new Date(2004, 11, 26))
* //=> 2005
*
* @example
* // Which week numbering year is 26 December 2004 if week starts on Saturday?
* const result = getWeekYear(new Date(2004, 11, 26), { weekStartsOn: 6 })
* //=> 2004
*
* @example
* // Which week numbering year is 26 December 2004 if the first week contains 4 January?
* const result = getWeekYear(new Date(2004, 11, 26), { firstWeekContainsDate: 4 })
* //=> 2004
*/
function getWeekYear(date, options) {
	const _date = toDate(date, options?.in);
	const year = _date.getFullYear();
	const defaultOptions = getDefaultOptions();
	const firstWeekContainsDate = options?.firstWeekContainsDate ?? options?.locale?.options?.firstWeekContainsDate ?? defaultOptions.firstWeekContainsDate ?? defaultOptions.locale?.options?.firstWeekContainsDate ?? 1;
	const firstWeekOfNextYear = constructFrom(options?.in || date, 0);
	firstWeekOfNextYear.setFullYear(year + 1, 0, firstWeekContainsDate);
	firstWeekOfNextYear.setHours(0, 0, 0, 0);
	const startOfNextYear = startOfWeek(firstWeekOfNextYear, options);
	const firstWeekOfThisYear = constructFrom(options?.in || date, 0);
	firstWeekOfThisYear.setFullYear(year, 0, firstWeekContainsDate);
	firstWeekOfThisYear.setHours(0, 0, 0, 0);
	const startOfThisYear = startOfWeek(firstWeekOfThisYear, options);
	if (+_date >= +startOfNextYear) return year + 1;
	else if (+_date >= +startOfThisYear) return year;
	else return year - 1;
}
// node_modules/date-fns/startOfWeekYear.js
/**
* The {@link startOfWeekYear} function options.
*/
/**
* @name startOfWeekYear
* @category Week-Numbering Year Helpers
* @summary Return the start of a local week-numbering year for the given date.
*
* @description
* Return the start of a local week-numbering year.
* The exact calculation depends on the values of
* `options.weekStartsOn` (which is the index of the first day of the week)
* and `options.firstWeekContainsDate` (which is the day of January, which is always in
* the first week of the week-numbering year)
*
* Week numbering: https://en.wikipedia.org/wiki/Week#The_ISO_week_date_system
*
* @typeParam DateType - The `Date` type, the function operates on. Gets inferred from passed arguments. Allows to use extensions like [`UTCDate`](https://github.com/date-fns/utc).
* @typeParam ResultDate - The result `Date` type.
*
* @param date - The original date
* @param options - An object with options
*
* @returns The start of a week-numbering year
*
* @example
* // The start of an a week-numbering year for 2 July 2005 with default settings:
* const result = startOfWeekYear(new Date(2005, 6, 2))
* //=> Sun Dec 26 2004 00:00:00
*
* @example
* // The start of a week-numbering year for 2 July 2005
* // if Monday is the first day of week
* // and 4 January is always in the first week of the year:
* const result = startOfWeekYear(new Date(2005, 6, 2), {
*   weekStartsOn: 1,
*   firstWeekContainsDate: 4
* })
* //=> Mon Jan 03 2005 00:00:00
*/
function startOfWeekYear(date, options) {
	const defaultOptions = getDefaultOptions();
	const firstWeekContainsDate = options?.firstWeekContainsDate ?? options?.locale?.options?.firstWeekContainsDate ?? defaultOptions.firstWeekContainsDate ?? defaultOptions.locale?.options?.firstWeekContainsDate ?? 1;
	const year = getWeekYear(date, options);
	const firstWeek = constructFrom(options?.in || date, 0);
	firstWeek.setFullYear(year, 0, firstWeekContainsDate);
	firstWeek.setHours(0, 0, 0, 0);
	return startOfWeek(firstWeek, options);
}
// node_modules/date-fns/getWeek.js
/**
* The {@link getWeek} function options.
*/
/**
* @name getWeek
* @category Week Helpers
* @summary Get the local week index of the given date.
*
* @description
* Get the local week index of the given date.
* The exact calculation depends on the values of
* `options.weekStartsOn` (which is the index of the first day of the week)
* and `options.firstWeekContainsDate` (which is the day of January, which is always in
* the first week of the week-numbering year)
*
* Week numbering: https://en.wikipedia.org/wiki/Week#The_ISO_week_date_system
*
* @param date - The given date
* @param options - An object with options
*
* @returns The week
*
* @example
* // Which week of the local week numbering year is 2 January 2005 with default options?
* const result = getWeek(new Date(2005, 0, 2))
* //=> 2
*
* @example
* // Which week of the local week numbering year is 2 January 2005,
* // if Monday is the first day of the week,
* // and the first week of the year always contains 4 January?
* const result = getWeek(new Date(2005, 0, 2), {
*   weekStartsOn: 1,
*   firstWeekContainsDate: 4
* })
* //=> 53
*/
function getWeek(date, options) {
	const _date = toDate(date, options?.in);
	const diff = +startOfWeek(_date, options) - +startOfWeekYear(_date, options);
	return Math.round(diff / millisecondsInWeek) + 1;
}
// node_modules/date-fns/_lib/addLeadingZeros.js
function addLeadingZeros(number, targetLength) {
	return (number < 0 ? "-" : "") + Math.abs(number).toString().padStart(targetLength, "0");
}
// node_modules/date-fns/_lib/format/lightFormatters.js
var lightFormatters = {
	y(date, token) {
		const signedYear = date.getFullYear();
		const year = signedYear > 0 ? signedYear : 1 - signedYear;
		return addLeadingZeros(token === "yy" ? year % 100 : year, token.length);
	},
	M(date, token) {
		const month = date.getMonth();
		return token === "M" ? String(month + 1) : addLeadingZeros(month + 1, 2);
	},
	d(date, token) {
		return addLeadingZeros(date.getDate(), token.length);
	},
	a(date, token) {
		const dayPeriodEnumValue = date.getHours() / 12 >= 1 ? "pm" : "am";
		switch (token) {
			case "a":
			case "aa": return dayPeriodEnumValue.toUpperCase();
			case "aaa": return dayPeriodEnumValue;
			case "aaaaa": return dayPeriodEnumValue[0];
			default: return dayPeriodEnumValue === "am" ? "a.m." : "p.m.";
		}
	},
	h(date, token) {
		return addLeadingZeros(date.getHours() % 12 || 12, token.length);
	},
	H(date, token) {
		return addLeadingZeros(date.getHours(), token.length);
	},
	m(date, token) {
		return addLeadingZeros(date.getMinutes(), token.length);
	},
	s(date, token) {
		return addLeadingZeros(date.getSeconds(), token.length);
	},
	S(date, token) {
		const numberOfDigits = token.length;
		const milliseconds = date.getMilliseconds();
		return addLeadingZeros(Math.trunc(milliseconds * Math.pow(10, numberOfDigits - 3)), token.length);
	}
};
// node_modules/date-fns/_lib/format/formatters.js
var dayPeriodEnum = {
	am: "am",
	pm: "pm",
	midnight: "midnight",
	noon: "noon",
	morning: "morning",
	afternoon: "afternoon",
	evening: "evening",
	night: "night"
};
var formatters = {
	G: function(date, token, localize) {
		const era = date.getFullYear() > 0 ? 1 : 0;
		switch (token) {
			case "G":
			case "GG":
			case "GGG": return localize.era(era, { width: "abbreviated" });
			case "GGGGG": return localize.era(era, { width: "narrow" });
			default: return localize.era(era, { width: "wide" });
		}
	},
	y: function(date, token, localize) {
		if (token === "yo") {
			const signedYear = date.getFullYear();
			const year = signedYear > 0 ? signedYear : 1 - signedYear;
			return localize.ordinalNumber(year, { unit: "year" });
		}
		return lightFormatters.y(date, token);
	},
	Y: function(date, token, localize, options) {
		const signedWeekYear = getWeekYear(date, options);
		const weekYear = signedWeekYear > 0 ? signedWeekYear : 1 - signedWeekYear;
		if (token === "YY") return addLeadingZeros(weekYear % 100, 2);
		if (token === "Yo") return localize.ordinalNumber(weekYear, { unit: "year" });
		return addLeadingZeros(weekYear, token.length);
	},
	R: function(date, token) {
		return addLeadingZeros(getISOWeekYear(date), token.length);
	},
	u: function(date, token) {
		return addLeadingZeros(date.getFullYear(), token.length);
	},
	Q: function(date, token, localize) {
		const quarter = Math.ceil((date.getMonth() + 1) / 3);
		switch (token) {
			case "Q": return String(quarter);
			case "QQ": return addLeadingZeros(quarter, 2);
			case "Qo": return localize.ordinalNumber(quarter, { unit: "quarter" });
			case "QQQ": return localize.quarter(quarter, {
				width: "abbreviated",
				context: "formatting"
			});
			case "QQQQQ": return localize.quarter(quarter, {
				width: "narrow",
				context: "formatting"
			});
			default: return localize.quarter(quarter, {
				width: "wide",
				context: "formatting"
			});
		}
	},
	q: function(date, token, localize) {
		const quarter = Math.ceil((date.getMonth() + 1) / 3);
		switch (token) {
			case "q": return String(quarter);
			case "qq": return addLeadingZeros(quarter, 2);
			case "qo": return localize.ordinalNumber(quarter, { unit: "quarter" });
			case "qqq": return localize.quarter(quarter, {
				width: "abbreviated",
				context: "standalone"
			});
			case "qqqqq": return localize.quarter(quarter, {
				width: "narrow",
				context: "standalone"
			});
			default: return localize.quarter(quarter, {
				width: "wide",
				context: "standalone"
			});
		}
	},
	M: function(date, token, localize) {
		const month = date.getMonth();
		switch (token) {
			case "M":
			case "MM": return lightFormatters.M(date, token);
			case "Mo": return localize.ordinalNumber(month + 1, { unit: "month" });
			case "MMM": return localize.month(month, {
				width: "abbreviated",
				context: "formatting"
			});
			case "MMMMM": return localize.month(month, {
				width: "narrow",
				context: "formatting"
			});
			default: return localize.month(month, {
				width: "wide",
				context: "formatting"
			});
		}
	},
	L: function(date, token, localize) {
		const month = date.getMonth();
		switch (token) {
			case "L": return String(month + 1);
			case "LL": return addLeadingZeros(month + 1, 2);
			case "Lo": return localize.ordinalNumber(month + 1, { unit: "month" });
			case "LLL": return localize.month(month, {
				width: "abbreviated",
				context: "standalone"
			});
			case "LLLLL": return localize.month(month, {
				width: "narrow",
				context: "standalone"
			});
			default: return localize.month(month, {
				width: "wide",
				context: "standalone"
			});
		}
	},
	w: function(date, token, localize, options) {
		const week = getWeek(date, options);
		if (token === "wo") return localize.ordinalNumber(week, { unit: "week" });
		return addLeadingZeros(week, token.length);
	},
	I: function(date, token, localize) {
		const isoWeek = getISOWeek(date);
		if (token === "Io") return localize.ordinalNumber(isoWeek, { unit: "week" });
		return addLeadingZeros(isoWeek, token.length);
	},
	d: function(date, token, localize) {
		if (token === "do") return localize.ordinalNumber(date.getDate(), { unit: "date" });
		return lightFormatters.d(date, token);
	},
	D: function(date, token, localize) {
		const dayOfYear = getDayOfYear(date);
		if (token === "Do") return localize.ordinalNumber(dayOfYear, { unit: "dayOfYear" });
		return addLeadingZeros(dayOfYear, token.length);
	},
	E: function(date, token, localize) {
		const dayOfWeek = date.getDay();
		switch (token) {
			case "E":
			case "EE":
			case "EEE": return localize.day(dayOfWeek, {
				width: "abbreviated",
				context: "formatting"
			});
			case "EEEEE": return localize.day(dayOfWeek, {
				width: "narrow",
				context: "formatting"
			});
			case "EEEEEE": return localize.day(dayOfWeek, {
				width: "short",
				context: "formatting"
			});
			default: return localize.day(dayOfWeek, {
				width: "wide",
				context: "formatting"
			});
		}
	},
	e: function(date, token, localize, options) {
		const dayOfWeek = date.getDay();
		const localDayOfWeek = (dayOfWeek - options.weekStartsOn + 8) % 7 || 7;
		switch (token) {
			case "e": return String(localDayOfWeek);
			case "ee": return addLeadingZeros(localDayOfWeek, 2);
			case "eo": return localize.ordinalNumber(localDayOfWeek, { unit: "day" });
			case "eee": return localize.day(dayOfWeek, {
				width: "abbreviated",
				context: "formatting"
			});
			case "eeeee": return localize.day(dayOfWeek, {
				width: "narrow",
				context: "formatting"
			});
			case "eeeeee": return localize.day(dayOfWeek, {
				width: "short",
				context: "formatting"
			});
			default: return localize.day(dayOfWeek, {
				width: "wide",
				context: "formatting"
			});
		}
	},
	c: function(date, token, localize, options) {
		const dayOfWeek = date.getDay();
		const localDayOfWeek = (dayOfWeek - options.weekStartsOn + 8) % 7 || 7;
		switch (token) {
			case "c": return String(localDayOfWeek);
			case "cc": return addLeadingZeros(localDayOfWeek, token.length);
			case "co": return localize.ordinalNumber(localDayOfWeek, { unit: "day" });
			case "ccc": return localize.day(dayOfWeek, {
				width: "abbreviated",
				context: "standalone"
			});
			case "ccccc": return localize.day(dayOfWeek, {
				width: "narrow",
				context: "standalone"
			});
			case "cccccc": return localize.day(dayOfWeek, {
				width: "short",
				context: "standalone"
			});
			default: return localize.day(dayOfWeek, {
				width: "wide",
				context: "standalone"
			});
		}
	},
	i: function(date, token, localize) {
		const dayOfWeek = date.getDay();
		const isoDayOfWeek = dayOfWeek === 0 ? 7 : dayOfWeek;
		switch (token) {
			case "i": return String(isoDayOfWeek);
			case "ii": return addLeadingZeros(isoDayOfWeek, token.length);
			case "io": return localize.ordinalNumber(isoDayOfWeek, { unit: "day" });
			case "iii": return localize.day(dayOfWeek, {
				width: "abbreviated",
				context: "formatting"
			});
			case "iiiii": return localize.day(dayOfWeek, {
				width: "narrow",
				context: "formatting"
			});
			case "iiiiii": return localize.day(dayOfWeek, {
				width: "short",
				context: "formatting"
			});
			default: return localize.day(dayOfWeek, {
				width: "wide",
				context: "formatting"
			});
		}
	},
	a: function(date, token, localize) {
		const dayPeriodEnumValue = date.getHours() / 12 >= 1 ? "pm" : "am";
		switch (token) {
			case "a":
			case "aa": return localize.dayPeriod(dayPeriodEnumValue, {
				width: "abbreviated",
				context: "formatting"
			});
			case "aaa": return localize.dayPeriod(dayPeriodEnumValue, {
				width: "abbreviated",
				context: "formatting"
			}).toLowerCase();
			case "aaaaa": return localize.dayPeriod(dayPeriodEnumValue, {
				width: "narrow",
				context: "formatting"
			});
			default: return localize.dayPeriod(dayPeriodEnumValue, {
				width: "wide",
				context: "formatting"
			});
		}
	},
	b: function(date, token, localize) {
		const hours = date.getHours();
		let dayPeriodEnumValue;
		if (hours === 12) dayPeriodEnumValue = dayPeriodEnum.noon;
		else if (hours === 0) dayPeriodEnumValue = dayPeriodEnum.midnight;
		else dayPeriodEnumValue = hours / 12 >= 1 ? "pm" : "am";
		switch (token) {
			case "b":
			case "bb": return localize.dayPeriod(dayPeriodEnumValue, {
				width: "abbreviated",
				context: "formatting"
			});
			case "bbb": return localize.dayPeriod(dayPeriodEnumValue, {
				width: "abbreviated",
				context: "formatting"
			}).toLowerCase();
			case "bbbbb": return localize.dayPeriod(dayPeriodEnumValue, {
				width: "narrow",
				context: "formatting"
			});
			default: return localize.dayPeriod(dayPeriodEnumValue, {
				width: "wide",
				context: "formatting"
			});
		}
	},
	B: function(date, token, localize) {
		const hours = date.getHours();
		let dayPeriodEnumValue;
		if (hours >= 17) dayPeriodEnumValue = dayPeriodEnum.evening;
		else if (hours >= 12) dayPeriodEnumValue = dayPeriodEnum.afternoon;
		else if (hours >= 4) dayPeriodEnumValue = dayPeriodEnum.morning;
		else dayPeriodEnumValue = dayPeriodEnum.night;
		switch (token) {
			case "B":
			case "BB":
			case "BBB": return localize.dayPeriod(dayPeriodEnumValue, {
				width: "abbreviated",
				context: "formatting"
			});
			case "BBBBB": return localize.dayPeriod(dayPeriodEnumValue, {
				width: "narrow",
				context: "formatting"
			});
			default: return localize.dayPeriod(dayPeriodEnumValue, {
				width: "wide",
				context: "formatting"
			});
		}
	},
	h: function(date, token, localize) {
		if (token === "ho") {
			let hours = date.getHours() % 12;
			if (hours === 0) hours = 12;
			return localize.ordinalNumber(hours, { unit: "hour" });
		}
		return lightFormatters.h(date, token);
	},
	H: function(date, token, localize) {
		if (token === "Ho") return localize.ordinalNumber(date.getHours(), { unit: "hour" });
		return lightFormatters.H(date, token);
	},
	K: function(date, token, localize) {
		const hours = date.getHours() % 12;
		if (token === "Ko") return localize.ordinalNumber(hours, { unit: "hour" });
		return addLeadingZeros(hours, token.length);
	},
	k: function(date, token, localize) {
		let hours = date.getHours();
		if (hours === 0) hours = 24;
		if (token === "ko") return localize.ordinalNumber(hours, { unit: "hour" });
		return addLeadingZeros(hours, token.length);
	},
	m: function(date, token, localize) {
		if (token === "mo") return localize.ordinalNumber(date.getMinutes(), { unit: "minute" });
		return lightFormatters.m(date, token);
	},
	s: function(date, token, localize) {
		if (token === "so") return localize.ordinalNumber(date.getSeconds(), { unit: "second" });
		return lightFormatters.s(date, token);
	},
	S: function(date, token) {
		return lightFormatters.S(date, token);
	},
	X: function(date, token, _localize) {
		const timezoneOffset = date.getTimezoneOffset();
		if (timezoneOffset === 0) return "Z";
		switch (token) {
			case "X": return formatTimezoneWithOptionalMinutes(timezoneOffset);
			case "XXXX":
			case "XX": return formatTimezone(timezoneOffset);
			default: return formatTimezone(timezoneOffset, ":");
		}
	},
	x: function(date, token, _localize) {
		const timezoneOffset = date.getTimezoneOffset();
		switch (token) {
			case "x": return formatTimezoneWithOptionalMinutes(timezoneOffset);
			case "xxxx":
			case "xx": return formatTimezone(timezoneOffset);
			default: return formatTimezone(timezoneOffset, ":");
		}
	},
	O: function(date, token, _localize) {
		const timezoneOffset = date.getTimezoneOffset();
		switch (token) {
			case "O":
			case "OO":
			case "OOO": return "GMT" + formatTimezoneShort(timezoneOffset, ":");
			default: return "GMT" + formatTimezone(timezoneOffset, ":");
		}
	},
	z: function(date, token, _localize) {
		const timezoneOffset = date.getTimezoneOffset();
		switch (token) {
			case "z":
			case "zz":
			case "zzz": return "GMT" + formatTimezoneShort(timezoneOffset, ":");
			default: return "GMT" + formatTimezone(timezoneOffset, ":");
		}
	},
	t: function(date, token, _localize) {
		return addLeadingZeros(Math.trunc(+date / 1e3), token.length);
	},
	T: function(date, token, _localize) {
		return addLeadingZeros(+date, token.length);
	}
};
function formatTimezoneShort(offset, delimiter = "") {
	const sign = offset > 0 ? "-" : "+";
	const absOffset = Math.abs(offset);
	const hours = Math.trunc(absOffset / 60);
	const minutes = absOffset % 60;
	if (minutes === 0) return sign + String(hours);
	return sign + String(hours) + delimiter + addLeadingZeros(minutes, 2);
}
function formatTimezoneWithOptionalMinutes(offset, delimiter) {
	if (offset % 60 === 0) return (offset > 0 ? "-" : "+") + addLeadingZeros(Math.abs(offset) / 60, 2);
	return formatTimezone(offset, delimiter);
}
function formatTimezone(offset, delimiter = "") {
	const sign = offset > 0 ? "-" : "+";
	const absOffset = Math.abs(offset);
	const hours = addLeadingZeros(Math.trunc(absOffset / 60), 2);
	const minutes = addLeadingZeros(absOffset % 60, 2);
	return sign + hours + delimiter + minutes;
}
// node_modules/date-fns/_lib/format/longFormatters.js
var dateLongFormatter = (pattern, formatLong) => {
	switch (pattern) {
		case "P": return formatLong.date({ width: "short" });
		case "PP": return formatLong.date({ width: "medium" });
		case "PPP": return formatLong.date({ width: "long" });
		default: return formatLong.date({ width: "full" });
	}
};
var timeLongFormatter = (pattern, formatLong) => {
	switch (pattern) {
		case "p": return formatLong.time({ width: "short" });
		case "pp": return formatLong.time({ width: "medium" });
		case "ppp": return formatLong.time({ width: "long" });
		default: return formatLong.time({ width: "full" });
	}
};
var dateTimeLongFormatter = (pattern, formatLong) => {
	const matchResult = pattern.match(/(P+)(p+)?/) || [];
	const datePattern = matchResult[1];
	const timePattern = matchResult[2];
	if (!timePattern) return dateLongFormatter(pattern, formatLong);
	let dateTimeFormat;
	switch (datePattern) {
		case "P":
			dateTimeFormat = formatLong.dateTime({ width: "short" });
			break;
		case "PP":
			dateTimeFormat = formatLong.dateTime({ width: "medium" });
			break;
		case "PPP":
			dateTimeFormat = formatLong.dateTime({ width: "long" });
			break;
		default: dateTimeFormat = formatLong.dateTime({ width: "full" });
	}
	return dateTimeFormat.replace("{{date}}", dateLongFormatter(datePattern, formatLong)).replace("{{time}}", timeLongFormatter(timePattern, formatLong));
};
var longFormatters = {
	p: timeLongFormatter,
	P: dateTimeLongFormatter
};
// node_modules/date-fns/_lib/protectedTokens.js
var dayOfYearTokenRE = /^D+$/;
var weekYearTokenRE = /^Y+$/;
var throwTokens = [
	"D",
	"DD",
	"YY",
	"YYYY"
];
function isProtectedDayOfYearToken(token) {
	return dayOfYearTokenRE.test(token);
}
function isProtectedWeekYearToken(token) {
	return weekYearTokenRE.test(token);
}
function warnOrThrowProtectedError(token, format, input) {
	const _message = message(token, format, input);
	console.warn(_message);
	if (throwTokens.includes(token)) throw new RangeError(_message);
}
function message(token, format, input) {
	const subject = token[0] === "Y" ? "years" : "days of the month";
	return `Use \`${token.toLowerCase()}\` instead of \`${token}\` (in \`${format}\`) for formatting ${subject} to the input \`${input}\`; see: https://github.com/date-fns/date-fns/blob/master/docs/unicodeTokens.md`;
}
// node_modules/date-fns/format.js
var formattingTokensRegExp = /[yYQqMLwIdDecihHKkms]o|(\w)\1*|''|'(''|[^'])+('|$)|./g;
var longFormattingTokensRegExp = /P+p+|P+|p+|''|'(''|[^'])+('|$)|./g;
var escapedStringRegExp = /^'([^]*?)'?$/;
var doubleQuoteRegExp = /''/g;
var unescapedLatinCharacterRegExp = /[a-zA-Z]/;
/**
* The {@link format} function options.
*/
/**
* @name format
* @alias formatDate
* @category Common Helpers
* @summary Format the date.
*
* @description
* Return the formatted date string in the given format. The result may vary by locale.
*
* > ⚠️ Please note that the `format` tokens differ from Moment.js and other libraries.
* > See: https://github.com/date-fns/date-fns/blob/master/docs/unicodeTokens.md
*
* The characters wrapped between two single quotes characters (') are escaped.
* Two single quotes in a row, whether inside or outside a quoted sequence, represent a 'real' single quote.
* (see the last example)
*
* Format of the string is based on Unicode Technical Standard #35:
* https://www.unicode.org/reports/tr35/tr35-dates.html#Date_Field_Symbol_Table
* with a few additions (see note 7 below the table).
*
* Accepted patterns:
* | Unit                            | Pattern | Result examples                   | Notes |
* |---------------------------------|---------|-----------------------------------|-------|
* | Era                             | G..GGG  | AD, BC                            |       |
* |                                 | GGGG    | Anno Domini, Before Christ        | 2     |
* |                                 | GGGGG   | A, B                              |       |
* | Calendar year                   | y       | 44, 1, 1900, 2017                 | 5     |
* |                                 | yo      | 44th, 1st, 0th, 17th              | 5,7   |
* |                                 | yy      | 44, 01, 00, 17                    | 5     |
* |                                 | yyy     | 044, 001, 1900, 2017              | 5     |
* |                                 | yyyy    | 0044, 0001, 1900, 2017            | 5     |
* |                                 | yyyyy   | ...                               | 3,5   |
* | Local week-numbering year       | Y       | 44, 1, 1900, 2017                 | 5     |
* |                                 | Yo      | 44th, 1st, 1900th, 2017th         | 5,7   |
* |                                 | YY      | 44, 01, 00, 17                    | 5,8   |
* |                                 | YYY     | 044, 001, 1900, 2017              | 5     |
* |                                 | YYYY    | 0044, 0001, 1900, 2017            | 5,8   |
* |                                 | YYYYY   | ...                               | 3,5   |
* | ISO week-numbering year         | R       | -43, 0, 1, 1900, 2017             | 5,7   |
* |                                 | RR      | -43, 00, 01, 1900, 2017           | 5,7   |
* |                                 | RRR     | -043, 000, 001, 1900, 2017        | 5,7   |
* |                                 | RRRR    | -0043, 0000, 0001, 1900, 2017     | 5,7   |
* |                                 | RRRRR   | ...                               | 3,5,7 |
* | Extended year                   | u       | -43, 0, 1, 1900, 2017             | 5     |
* |                                 | uu      | -43, 01, 1900, 2017               | 5     |
* |                                 | uuu     | -043, 001, 1900, 2017             | 5     |
* |                                 | uuuu    | -0043, 0001, 1900, 2017           | 5     |
* |                                 | uuuuu   | ...                               | 3,5   |
* | Quarter (formatting)            | Q       | 1, 2, 3, 4                        |       |
* |                                 | Qo      | 1st, 2nd, 3rd, 4th                | 7     |
* |                                 | QQ      | 01, 02, 03, 04                    |       |
* |                                 | QQQ     | Q1, Q2, Q3, Q4                    |       |
* |                                 | QQQQ    | 1st quarter, 2nd quarter, ...     | 2     |
* |                                 | QQQQQ   | 1, 2, 3, 4                        | 4     |
* | Quarter (stand-alone)           | q       | 1, 2, 3, 4                        |       |
* |                                 | qo      | 1st, 2nd, 3rd, 4th                | 7     |
* |                                 | qq      | 01, 02, 03, 04                    |       |
* |                                 | qqq     | Q1, Q2, Q3, Q4                    |       |
* |                                 | qqqq    | 1st quarter, 2nd quarter, ...     | 2     |
* |                                 | qqqqq   | 1, 2, 3, 4                        | 4     |
* | Month (formatting)              | M       | 1, 2, ..., 12                     |       |
* |                                 | Mo      | 1st, 2nd, ..., 12th               | 7     |
* |                                 | MM      | 01, 02, ..., 12                   |       |
* |                                 | MMM     | Jan, Feb, ..., Dec                |       |
* |                                 | MMMM    | January, February, ..., December  | 2     |
* |                                 | MMMMM   | J, F, ..., D                      |       |
* | Month (stand-alone)             | L       | 1, 2, ..., 12                     |       |
* |                                 | Lo      | 1st, 2nd, ..., 12th               | 7     |
* |                                 | LL      | 01, 02, ..., 12                   |       |
* |                                 | LLL     | Jan, Feb, ..., Dec                |       |
* |                                 | LLLL    | January, February, ..., December  | 2     |
* |                                 | LLLLL   | J, F, ..., D                      |       |
* | Local week of year              | w       | 1, 2, ..., 53                     |       |
* |                                 | wo      | 1st, 2nd, ..., 53th               | 7     |
* |                                 | ww      | 01, 02, ..., 53                   |       |
* | ISO week of year                | I       | 1, 2, ..., 53                     | 7     |
* |                                 | Io      | 1st, 2nd, ..., 53th               | 7     |
* |                                 | II      | 01, 02, ..., 53                   | 7     |
* | Day of month                    | d       | 1, 2, ..., 31                     |       |
* |                                 | do      | 1st, 2nd, ..., 31st               | 7     |
* |                                 | dd      | 01, 02, ..., 31                   |       |
* | Day of year                     | D       | 1, 2, ..., 365, 366               | 9     |
* |                                 | Do      | 1st, 2nd, ..., 365th, 366th       | 7     |
* |                                 | DD      | 01, 02, ..., 365, 366             | 9     |
* |                                 | DDD     | 001, 002, ..., 365, 366           |       |
* |                                 | DDDD    | ...                               | 3     |
* | Day of week (formatting)        | E..EEE  | Mon, Tue, Wed, ..., Sun           |       |
* |                                 | EEEE    | Monday, Tuesday, ..., Sunday      | 2     |
* |                                 | EEEEE   | M, T, W, T, F, S, S               |       |
* |                                 | EEEEEE  | Mo, Tu, We, Th, Fr, Sa, Su        |       |
* | ISO day of week (formatting)    | i       | 1, 2, 3, ..., 7                   | 7     |
* |                                 | io      | 1st, 2nd, ..., 7th                | 7     |
* |                                 | ii      | 01, 02, ..., 07                   | 7     |
* |                                 | iii     | Mon, Tue, Wed, ..., Sun           | 7     |
* |                                 | iiii    | Monday, Tuesday, ..., Sunday      | 2,7   |
* |                                 | iiiii   | M, T, W, T, F, S, S               | 7     |
* |                                 | iiiiii  | Mo, Tu, We, Th, Fr, Sa, Su        | 7     |
* | Local day of week (formatting)  | e       | 2, 3, 4, ..., 1                   |       |
* |                                 | eo      | 2nd, 3rd, ..., 1st                | 7     |
* |                                 | ee      | 02, 03, ..., 01                   |       |
* |                                 | eee     | Mon, Tue, Wed, ..., Sun           |       |
* |                                 | eeee    | Monday, Tuesday, ..., Sunday      | 2     |
* |                                 | eeeee   | M, T, W, T, F, S, S               |       |
* |                                 | eeeeee  | Mo, Tu, We, Th, Fr, Sa, Su        |       |
* | Local day of week (stand-alone) | c       | 2, 3, 4, ..., 1                   |       |
* |                                 | co      | 2nd, 3rd, ..., 1st                | 7     |
* |                                 | cc      | 02, 03, ..., 01                   |       |
* |                                 | ccc     | Mon, Tue, Wed, ..., Sun           |       |
* |                                 | cccc    | Monday, Tuesday, ..., Sunday      | 2     |
* |                                 | ccccc   | M, T, W, T, F, S, S               |       |
* |                                 | cccccc  | Mo, Tu, We, Th, Fr, Sa, Su        |       |
* | AM, PM                          | a..aa   | AM, PM                            |       |
* |                                 | aaa     | am, pm                            |       |
* |                                 | aaaa    | a.m., p.m.                        | 2     |
* |                                 | aaaaa   | a, p                              |       |
* | AM, PM, noon, midnight          | b..bb   | AM, PM, noon, midnight            |       |
* |                                 | bbb     | am, pm, noon, midnight            |       |
* |                                 | bbbb    | a.m., p.m., noon, midnight        | 2     |
* |                                 | bbbbb   | a, p, n, mi                       |       |
* | Flexible day period             | B..BBB  | at night, in the morning, ...     |       |
* |                                 | BBBB    | at night, in the morning, ...     | 2     |
* |                                 | BBBBB   | at night, in the morning, ...     |       |
* | Hour [1-12]                     | h       | 1, 2, ..., 11, 12                 |       |
* |                                 | ho      | 1st, 2nd, ..., 11th, 12th         | 7     |
* |                                 | hh      | 01, 02, ..., 11, 12               |       |
* | Hour [0-23]                     | H       | 0, 1, 2, ..., 23                  |       |
* |                                 | Ho      | 0th, 1st, 2nd, ..., 23rd          | 7     |
* |                                 | HH      | 00, 01, 02, ..., 23               |       |
* | Hour [0-11]                     | K       | 1, 2, ..., 11, 0                  |       |
* |                                 | Ko      | 1st, 2nd, ..., 11th, 0th          | 7     |
* |                                 | KK      | 01, 02, ..., 11, 00               |       |
* | Hour [1-24]                     | k       | 24, 1, 2, ..., 23                 |       |
* |                                 | ko      | 24th, 1st, 2nd, ..., 23rd         | 7     |
* |                                 | kk      | 24, 01, 02, ..., 23               |       |
* | Minute                          | m       | 0, 1, ..., 59                     |       |
* |                                 | mo      | 0th, 1st, ..., 59th               | 7     |
* |                                 | mm      | 00, 01, ..., 59                   |       |
* | Second                          | s       | 0, 1, ..., 59                     |       |
* |                                 | so      | 0th, 1st, ..., 59th               | 7     |
* |                                 | ss      | 00, 01, ..., 59                   |       |
* | Fraction of second              | S       | 0, 1, ..., 9                      |       |
* |                                 | SS      | 00, 01, ..., 99                   |       |
* |                                 | SSS     | 000, 001, ..., 999                |       |
* |                                 | SSSS    | ...                               | 3     |
* | Timezone (ISO-8601 w/ Z)        | X       | -08, +0530, Z                     |       |
* |                                 | XX      | -0800, +0530, Z                   |       |
* |                                 | XXX     | -08:00, +05:30, Z                 |       |
* |                                 | XXXX    | -0800, +0530, Z, +123456          | 2     |
* |                                 | XXXXX   | -08:00, +05:30, Z, +12:34:56      |       |
* | Timezone (ISO-8601 w/o Z)       | x       | -08, +0530, +00                   |       |
* |                                 | xx      | -0800, +0530, +0000               |       |
* |                                 | xxx     | -08:00, +05:30, +00:00            | 2     |
* |                                 | xxxx    | -0800, +0530, +0000, +123456      |       |
* |                                 | xxxxx   | -08:00, +05:30, +00:00, +12:34:56 |       |
* | Timezone (GMT)                  | O...OOO | GMT-8, GMT+5:30, GMT+0            |       |
* |                                 | OOOO    | GMT-08:00, GMT+05:30, GMT+00:00   | 2     |
* | Timezone (specific non-locat.)  | z...zzz | GMT-8, GMT+5:30, GMT+0            | 6     |
* |                                 | zzzz    | GMT-08:00, GMT+05:30, GMT+00:00   | 2,6   |
* | Seconds timestamp               | t       | 512969520                         | 7     |
* |                                 | tt      | ...                               | 3,7   |
* | Milliseconds timestamp          | T       | 512969520900                      | 7     |
* |                                 | TT      | ...                               | 3,7   |
* | Long localized date             | P       | 04/29/1453                        | 7     |
* |                                 | PP      | Apr 29, 1453                      | 7     |
* |                                 | PPP     | April 29th, 1453                  | 7     |
* |                                 | PPPP    | Friday, April 29th, 1453          | 2,7   |
* | Long localized time             | p       | 12:00 AM                          | 7     |
* |                                 | pp      | 12:00:00 AM                       | 7     |
* |                                 | ppp     | 12:00:00 AM GMT+2                 | 7     |
* |                                 | pppp    | 12:00:00 AM GMT+02:00             | 2,7   |
* | Combination of date and time    | Pp      | 04/29/1453, 12:00 AM              | 7     |
* |                                 | PPpp    | Apr 29, 1453, 12:00:00 AM         | 7     |
* |                                 | PPPppp  | April 29th, 1453 at ...           | 7     |
* |                                 | PPPPpppp| Friday, April 29th, 1453 at ...   | 2,7   |
* Notes:
* 1. "Formatting" units (e.g. formatting quarter) in the default en-US locale
*    are the same as "stand-alone" units, but are different in some languages.
*    "Formatting" units are declined according to the rules of the language
*    in the context of a date. "Stand-alone" units are always nominative singular:
*
*    `format(new Date(2017, 10, 6), 'do LLLL', {locale: cs}) //=> '6. listopad'`
*
*    `format(new Date(2017, 10, 6), 'do MMMM', {locale: cs}) //=> '6. listopadu'`
*
* 2. Any sequence of the identical letters is a pattern, unless it is escaped by
*    the single quote characters (see below).
*    If the sequence is longer than listed in table (e.g. `EEEEEEEEEEE`)
*    the output will be the same as default pattern for this unit, usually
*    the longest one (in case of ISO weekdays, `EEEE`). Default patterns for units
*    are marked with "2" in the last column of the table.
*
*    `format(new Date(2017, 10, 6), 'MMM') //=> 'Nov'`
*
*    `format(new Date(2017, 10, 6), 'MMMM') //=> 'November'`
*
*    `format(new Date(2017, 10, 6), 'MMMMM') //=> 'N'`
*
*    `format(new Date(2017, 10, 6), 'MMMMMM') //=> 'November'`
*
*    `format(new Date(2017, 10, 6), 'MMMMMMM') //=> 'November'`
*
* 3. Some patterns could be unlimited length (such as `yyyyyyyy`).
*    The output will be padded with zeros to match the length of the pattern.
*
*    `format(new Date(2017, 10, 6), 'yyyyyyyy') //=> '00002017'`
*
* 4. `QQQQQ` and `qqqqq` could be not strictly numerical in some locales.
*    These tokens represent the shortest form of the quarter.
*
* 5. The main difference between `y` and `u` patterns are B.C. years:
*
*    | Year | `y` | `u` |
*    |------|-----|-----|
*    | AC 1 |   1 |   1 |
*    | BC 1 |   1 |   0 |
*    | BC 2 |   2 |  -1 |
*
*    Also `yy` always returns the last two digits of a year,
*    while `uu` pads single digit years to 2 characters and returns other years unchanged:
*
*    | Year | `yy` | `uu` |
*    |------|------|------|
*    | 1    |   01 |   01 |
*    | 14   |   14 |   14 |
*    | 376  |   76 |  376 |
*    | 1453 |   53 | 1453 |
*
*    The same difference is true for local and ISO week-numbering years (`Y` and `R`),
*    except local week-numbering years are dependent on `options.weekStartsOn`
*    and `options.firstWeekContainsDate` (compare [getISOWeekYear](https://date-fns.org/docs/getISOWeekYear)
*    and [getWeekYear](https://date-fns.org/docs/getWeekYear)).
*
* 6. Specific non-location timezones are currently unavailable in `date-fns`,
*    so right now these tokens fall back to GMT timezones.
*
* 7. These patterns are not in the Unicode Technical Standard #35:
*    - `i`: ISO day of week
*    - `I`: ISO week of year
*    - `R`: ISO week-numbering year
*    - `t`: seconds timestamp
*    - `T`: milliseconds timestamp
*    - `o`: ordinal number modifier
*    - `P`: long localized date
*    - `p`: long localized time
*
* 8. `YY` and `YYYY` tokens represent week-numbering years but they are often confused with years.
*    You should enable `options.useAdditionalWeekYearTokens` to use them. See: https://github.com/date-fns/date-fns/blob/master/docs/unicodeTokens.md
*
* 9. `D` and `DD` tokens represent days of the year but they are often confused with days of the month.
*    You should enable `options.useAdditionalDayOfYearTokens` to use them. See: https://github.com/date-fns/date-fns/blob/master/docs/unicodeTokens.md
*
* @param date - The original date
* @param format - The string of tokens
* @param options - An object with options
*
* @returns The formatted date string
*
* @throws `date` must not be Invalid Date
* @throws `options.locale` must contain `localize` property
* @throws `options.locale` must contain `formatLong` property
* @throws use `yyyy` instead of `YYYY` for formatting years using [format provided] to the input [input provided]; see: https://github.com/date-fns/date-fns/blob/master/docs/unicodeTokens.md
* @throws use `yy` instead of `YY` for formatting years using [format provided] to the input [input provided]; see: https://github.com/date-fns/date-fns/blob/master/docs/unicodeTokens.md
* @throws use `d` instead of `D` for formatting days of the month using [format provided] to the input [input provided]; see: https://github.com/date-fns/date-fns/blob/master/docs/unicodeTokens.md
* @throws use `dd` instead of `DD` for formatting days of the month using [format provided] to the input [input provided]; see: https://github.com/date-fns/date-fns/blob/master/docs/unicodeTokens.md
* @throws format string contains an unescaped latin alphabet character
*
* @example
* // Represent 11 February 2014 in middle-endian format:
* const result = format(new Date(2014, 1, 11), 'MM/dd/yyyy')
* //=> '02/11/2014'
*
* @example
* // Represent 2 July 2014 in Esperanto:
* import { eoLocale } from 'date-fns/locale/eo'
* const result = format(new Date(2014, 6, 2), "do 'de' MMMM yyyy", {
*   locale: eoLocale
* })
* //=> '2-a de julio 2014'
*
* @example
* // Escape string by single quote characters:
* const result = format(new Date(2014, 6, 2, 15), "h 'o''clock'")
* //=> "3 o'clock"
*/
function format(date, formatStr, options) {
	const defaultOptions = getDefaultOptions();
	const locale = options?.locale ?? defaultOptions.locale ?? enUS;
	const firstWeekContainsDate = options?.firstWeekContainsDate ?? options?.locale?.options?.firstWeekContainsDate ?? defaultOptions.firstWeekContainsDate ?? defaultOptions.locale?.options?.firstWeekContainsDate ?? 1;
	const weekStartsOn = options?.weekStartsOn ?? options?.locale?.options?.weekStartsOn ?? defaultOptions.weekStartsOn ?? defaultOptions.locale?.options?.weekStartsOn ?? 0;
	const originalDate = toDate(date, options?.in);
	if (!isValid(originalDate)) throw new RangeError("Invalid time value");
	let parts = formatStr.match(longFormattingTokensRegExp).map((substring) => {
		const firstCharacter = substring[0];
		if (firstCharacter === "p" || firstCharacter === "P") return (0, longFormatters[firstCharacter])(substring, locale.formatLong);
		return substring;
	}).join("").match(formattingTokensRegExp).map((substring) => {
		if (substring === "''") return {
			isToken: false,
			value: "'"
		};
		const firstCharacter = substring[0];
		if (firstCharacter === "'") return {
			isToken: false,
			value: cleanEscapedString(substring)
		};
		if (formatters[firstCharacter]) return {
			isToken: true,
			value: substring
		};
		if (firstCharacter.match(unescapedLatinCharacterRegExp)) throw new RangeError("Format string contains an unescaped latin alphabet character `" + firstCharacter + "`");
		return {
			isToken: false,
			value: substring
		};
	});
	if (locale.localize.preprocessor) parts = locale.localize.preprocessor(originalDate, parts);
	const formatterOptions = {
		firstWeekContainsDate,
		weekStartsOn,
		locale
	};
	return parts.map((part) => {
		if (!part.isToken) return part.value;
		const token = part.value;
		if (!options?.useAdditionalWeekYearTokens && isProtectedWeekYearToken(token) || !options?.useAdditionalDayOfYearTokens && isProtectedDayOfYearToken(token)) warnOrThrowProtectedError(token, formatStr, String(date));
		return (0, formatters[token[0]])(originalDate, token, locale.localize, formatterOptions);
	}).join("");
}
function cleanEscapedString(input) {
	const matched = input.match(escapedStringRegExp);
	if (!matched) return input;
	return matched[1].replace(doubleQuoteRegExp, "'");
}
// node_modules/@orpc/shared/dist/index.mjs
function resolveMaybeOptionalOptions(rest) {
	return rest[0] ?? {};
}
function toArray$1(value) {
	return Array.isArray(value) ? value : value === void 0 || value === null ? [] : [value];
}
var DEFAULT_MAX_BIGINT_DIGITS = 4300;
var BIGINT_PATTERN = /^-?(?:0|[1-9]\d*)$/;
function parseBigIntString(value, maxDigits) {
	if ((value.startsWith("-") ? value.length - 1 : value.length) > maxDigits || !BIGINT_PATTERN.test(value)) return;
	return BigInt(value);
}
function readAsBuffer(source) {
	if (typeof source.bytes === "function") return source.bytes();
	return source.arrayBuffer();
}
var ORPC_NAME = "orpc";
var ORPC_SHARED_PACKAGE_NAME = "@orpc/shared";
var ORPC_SHARED_PACKAGE_VERSION = "1.16.1";
var AbortError = class extends Error {
	constructor(...rest) {
		super(...rest);
		this.name = "AbortError";
	}
};
function once(fn) {
	let cached;
	return () => {
		if (cached) return cached.result;
		const result = fn();
		cached = { result };
		return result;
	};
}
function sequential(fn) {
	let lastOperationPromise = Promise.resolve();
	return (...args) => {
		return lastOperationPromise = lastOperationPromise.catch(() => {}).then(() => {
			return fn(...args);
		});
	};
}
var SPAN_ERROR_STATUS = 2;
var GLOBAL_OTEL_CONFIG_KEY = `__${ORPC_SHARED_PACKAGE_NAME}@${ORPC_SHARED_PACKAGE_VERSION}/otel/config__`;
function getGlobalOtelConfig() {
	return globalThis[GLOBAL_OTEL_CONFIG_KEY];
}
function startSpan(name, options = {}, context) {
	return (getGlobalOtelConfig()?.tracer)?.startSpan(name, options, context);
}
function setSpanError(span, error, options = {}) {
	if (!span) return;
	const exception = toOtelException(error);
	span.recordException(exception);
	if (!options.signal?.aborted || options.signal.reason !== error) span.setStatus({
		code: SPAN_ERROR_STATUS,
		message: exception.message
	});
}
function toOtelException(error) {
	if (error instanceof Error) {
		const exception = {
			message: error.message,
			name: error.name,
			stack: error.stack
		};
		if ("code" in error && (typeof error.code === "string" || typeof error.code === "number")) exception.code = error.code;
		return exception;
	}
	return { message: String(error) };
}
async function runWithSpan({ name, context, ...options }, fn) {
	const tracer = getGlobalOtelConfig()?.tracer;
	if (!tracer) return fn();
	const callback = async (span) => {
		try {
			return await fn(span);
		} catch (e) {
			setSpanError(span, e, options);
			throw e;
		} finally {
			span.end();
		}
	};
	if (context) return tracer.startActiveSpan(name, options, context, callback);
	else return tracer.startActiveSpan(name, options, callback);
}
async function runInSpanContext(span, fn) {
	const otelConfig = getGlobalOtelConfig();
	if (!span || !otelConfig) return fn();
	const ctx = otelConfig.trace.setSpan(otelConfig.context.active(), span);
	return otelConfig.context.with(ctx, fn);
}
var AsyncIdQueue = class {
	openIds = /* @__PURE__ */ new Set();
	queues = /* @__PURE__ */ new Map();
	waiters = /* @__PURE__ */ new Map();
	get length() {
		return this.openIds.size;
	}
	get waiterIds() {
		return Array.from(this.waiters.keys());
	}
	hasBufferedItems(id) {
		return Boolean(this.queues.get(id)?.length);
	}
	open(id) {
		this.openIds.add(id);
	}
	isOpen(id) {
		return this.openIds.has(id);
	}
	push(id, item) {
		this.assertOpen(id);
		const pending = this.waiters.get(id);
		if (pending?.length) {
			pending.shift()[0](item);
			if (pending.length === 0) this.waiters.delete(id);
		} else {
			const items = this.queues.get(id);
			if (items) items.push(item);
			else this.queues.set(id, [item]);
		}
	}
	async pull(id) {
		this.assertOpen(id);
		const items = this.queues.get(id);
		if (items?.length) {
			const item = items.shift();
			if (items.length === 0) this.queues.delete(id);
			return item;
		}
		return new Promise((resolve, reject) => {
			const waitingPulls = this.waiters.get(id);
			const pending = [resolve, reject];
			if (waitingPulls) waitingPulls.push(pending);
			else this.waiters.set(id, [pending]);
		});
	}
	close({ id, reason } = {}) {
		if (id === void 0) {
			this.waiters.forEach((pendingPulls, id2) => {
				const error2 = reason ?? new AbortError(`[AsyncIdQueue] Queue[${id2}] was closed or aborted while waiting for pulling.`);
				pendingPulls.forEach(([, reject]) => reject(error2));
			});
			this.waiters.clear();
			this.openIds.clear();
			this.queues.clear();
			return;
		}
		const error = reason ?? new AbortError(`[AsyncIdQueue] Queue[${id}] was closed or aborted while waiting for pulling.`);
		this.waiters.get(id)?.forEach(([, reject]) => reject(error));
		this.waiters.delete(id);
		this.openIds.delete(id);
		this.queues.delete(id);
	}
	assertOpen(id) {
		if (!this.isOpen(id)) throw new Error(`[AsyncIdQueue] Cannot access queue[${id}] because it is not open or aborted.`);
	}
};
function isAsyncIteratorObject(maybe) {
	if (!maybe || typeof maybe !== "object") return false;
	return "next" in maybe && typeof maybe.next === "function" && Symbol.asyncIterator in maybe && typeof maybe[Symbol.asyncIterator] === "function";
}
var asyncDisposeSymbol = Symbol.asyncDispose ?? Symbol.for("asyncDispose");
var AsyncIteratorClass = class {
	#isDone = false;
	#isExecuteComplete = false;
	#cleanup;
	#next;
	constructor(next, cleanup) {
		this.#cleanup = cleanup;
		this.#next = sequential(async () => {
			if (this.#isDone) return {
				done: true,
				value: void 0
			};
			try {
				const result = await next();
				if (result.done) this.#isDone = true;
				return result;
			} catch (err) {
				this.#isDone = true;
				throw err;
			} finally {
				if (this.#isDone && !this.#isExecuteComplete) {
					this.#isExecuteComplete = true;
					await this.#cleanup("next");
				}
			}
		});
	}
	next() {
		return this.#next();
	}
	async return(value) {
		this.#isDone = true;
		if (!this.#isExecuteComplete) {
			this.#isExecuteComplete = true;
			await this.#cleanup("return");
		}
		return {
			done: true,
			value
		};
	}
	async throw(err) {
		this.#isDone = true;
		if (!this.#isExecuteComplete) {
			this.#isExecuteComplete = true;
			await this.#cleanup("throw");
		}
		throw err;
	}
	/**
	* asyncDispose symbol only available in esnext, we should fallback to Symbol.for('asyncDispose')
	*/
	async [asyncDisposeSymbol]() {
		this.#isDone = true;
		if (!this.#isExecuteComplete) {
			this.#isExecuteComplete = true;
			await this.#cleanup("dispose");
		}
	}
	[Symbol.asyncIterator]() {
		return this;
	}
};
function asyncIteratorWithSpan({ name, ...options }, iterator) {
	let span;
	return new AsyncIteratorClass(async () => {
		span ??= startSpan(name);
		try {
			const result = await runInSpanContext(span, () => iterator.next());
			span?.addEvent(result.done ? "completed" : "yielded");
			return result;
		} catch (err) {
			setSpanError(span, err, options);
			throw err;
		}
	}, async (reason) => {
		try {
			if (reason !== "next") await runInSpanContext(span, () => iterator.return?.());
		} catch (err) {
			setSpanError(span, err, options);
			throw err;
		} finally {
			span?.end();
		}
	});
}
var EventPublisher = class {
	#listenersMap = /* @__PURE__ */ new Map();
	#maxBufferedEvents;
	constructor(options = {}) {
		this.#maxBufferedEvents = options.maxBufferedEvents ?? 100;
	}
	get size() {
		return this.#listenersMap.size;
	}
	/**
	* Emits an event and delivers the payload to all subscribed listeners.
	*/
	publish(event, payload) {
		const listeners = this.#listenersMap.get(event);
		if (!listeners) return;
		for (const listener of listeners) listener(payload);
	}
	subscribe(event, listenerOrOptions) {
		if (typeof listenerOrOptions === "function") {
			let listeners = this.#listenersMap.get(event);
			if (!listeners) this.#listenersMap.set(event, listeners = []);
			listeners.push(listenerOrOptions);
			return once(() => {
				listeners.splice(listeners.indexOf(listenerOrOptions), 1);
				if (listeners.length === 0) this.#listenersMap.delete(event);
			});
		}
		const signal = listenerOrOptions?.signal;
		const maxBufferedEvents = listenerOrOptions?.maxBufferedEvents ?? this.#maxBufferedEvents;
		signal?.throwIfAborted();
		const bufferedEvents = [];
		const pullResolvers = [];
		const unsubscribe = this.subscribe(event, (payload) => {
			const resolver = pullResolvers.shift();
			if (resolver) resolver[0]({
				done: false,
				value: payload
			});
			else {
				bufferedEvents.push(payload);
				if (bufferedEvents.length > maxBufferedEvents) bufferedEvents.shift();
			}
		});
		const abortListener = (event2) => {
			unsubscribe();
			pullResolvers.forEach((resolver) => resolver[1](event2.target.reason));
			pullResolvers.length = 0;
			bufferedEvents.length = 0;
		};
		signal?.addEventListener("abort", abortListener, { once: true });
		return new AsyncIteratorClass(async () => {
			if (signal?.aborted) throw signal.reason;
			if (bufferedEvents.length > 0) return {
				done: false,
				value: bufferedEvents.shift()
			};
			return new Promise((resolve, reject) => {
				pullResolvers.push([resolve, reject]);
			});
		}, async () => {
			unsubscribe();
			signal?.removeEventListener("abort", abortListener);
			pullResolvers.forEach((resolver) => resolver[0]({
				done: true,
				value: void 0
			}));
			pullResolvers.length = 0;
			bufferedEvents.length = 0;
		});
	}
};
function onError(callback) {
	return async (options, ...rest) => {
		try {
			return await options.next();
		} catch (error) {
			await callback(error, options, ...rest);
			throw error;
		}
	};
}
function intercept(interceptors, options, main) {
	const next = (options2, index) => {
		const interceptor = interceptors[index];
		if (!interceptor) return main(options2);
		return interceptor({
			...options2,
			next: (newOptions = options2) => next(newOptions, index + 1)
		});
	};
	return next(options, 0);
}
function parseEmptyableJSON(text) {
	if (!text) return;
	return JSON.parse(text);
}
function stringifyJSON(value) {
	return JSON.stringify(value);
}
function getConstructor(value) {
	if (!isTypescriptObject(value)) return null;
	return Object.getPrototypeOf(value)?.constructor;
}
function isObject(value) {
	if (!value || typeof value !== "object") return false;
	const proto = Object.getPrototypeOf(value);
	return proto === Object.prototype || !proto || !proto.constructor;
}
function isTypescriptObject(value) {
	return !!value && (typeof value === "object" || typeof value === "function");
}
function setOwn(object, key, value) {
	if (key === "__proto__") Object.defineProperty(object, key, {
		value,
		writable: true,
		enumerable: true,
		configurable: true
	});
	else object[key] = value;
}
function copyOnWrite(parent, key, original) {
	const value = parent[key];
	if (value !== original) return value;
	let copy;
	if (Array.isArray(value)) copy = value.slice();
	else if (isObject(value)) copy = { ...value };
	else return value;
	setOwn(parent, key, copy);
	return copy;
}
var NullProtoObj = /* @__PURE__ */ (() => {
	const e = function() {};
	e.prototype = /* @__PURE__ */ Object.create(null);
	Object.freeze(e.prototype);
	return e;
})();
function value(value2, ...args) {
	if (typeof value2 === "function") return value2(...args);
	return value2;
}
function overlayProxy(target, partial) {
	return new Proxy(typeof target === "function" ? partial : target, {
		get(_, prop) {
			const targetValue = prop in partial ? partial : value(target);
			const v = Reflect.get(targetValue, prop);
			return typeof v === "function" ? v.bind(targetValue) : v;
		},
		has(_, prop) {
			return Reflect.has(partial, prop) || Reflect.has(value(target), prop);
		}
	});
}
var REGEXP_FLAGS = /^[dgimsuvy]*$/;
function isValidRegExpFlags(flags) {
	return REGEXP_FLAGS.test(flags) && new Set(flags).size === flags.length && !(flags.includes("u") && flags.includes("v"));
}
function createLazyRegExp(pattern, flags) {
	let compiled;
	let lastIndex = 0;
	const compile = () => {
		if (compiled === void 0) {
			compiled = new RegExp(pattern, flags);
			compiled.lastIndex = lastIndex;
		}
		return compiled;
	};
	return new Proxy(Object.create(RegExp.prototype), {
		get(_, prop) {
			if (prop === Symbol.toStringTag) return "RegExp";
			if (compiled === void 0) {
				if (prop === "lastIndex") return lastIndex;
				if (!(prop in RegExp.prototype)) return;
			}
			const target = compile();
			const value = Reflect.get(target, prop, target);
			return typeof value === "function" && prop !== "constructor" ? value.bind(target) : value;
		},
		set(_, prop, value) {
			if (compiled === void 0 && prop === "lastIndex") {
				lastIndex = value;
				return true;
			}
			const target = compile();
			return Reflect.set(target, prop, value, target);
		},
		has(_, prop) {
			if (compiled === void 0) return prop === "lastIndex" || prop in RegExp.prototype;
			return Reflect.has(compiled, prop);
		}
	});
}
function tryDecodeURIComponent(value) {
	try {
		return decodeURIComponent(value);
	} catch {
		return value;
	}
}
// node_modules/@orpc/client/dist/shared/client.D_0j2fRr.mjs
var ORPC_CLIENT_PACKAGE_NAME = "@orpc/client";
var ORPC_CLIENT_PACKAGE_VERSION = "1.16.1";
var COMMON_ORPC_ERROR_DEFS = {
	BAD_REQUEST: {
		status: 400,
		message: "Bad Request"
	},
	UNAUTHORIZED: {
		status: 401,
		message: "Unauthorized"
	},
	FORBIDDEN: {
		status: 403,
		message: "Forbidden"
	},
	NOT_FOUND: {
		status: 404,
		message: "Not Found"
	},
	METHOD_NOT_SUPPORTED: {
		status: 405,
		message: "Method Not Supported"
	},
	NOT_ACCEPTABLE: {
		status: 406,
		message: "Not Acceptable"
	},
	TIMEOUT: {
		status: 408,
		message: "Request Timeout"
	},
	CONFLICT: {
		status: 409,
		message: "Conflict"
	},
	PRECONDITION_FAILED: {
		status: 412,
		message: "Precondition Failed"
	},
	PAYLOAD_TOO_LARGE: {
		status: 413,
		message: "Payload Too Large"
	},
	UNSUPPORTED_MEDIA_TYPE: {
		status: 415,
		message: "Unsupported Media Type"
	},
	UNPROCESSABLE_CONTENT: {
		status: 422,
		message: "Unprocessable Content"
	},
	TOO_MANY_REQUESTS: {
		status: 429,
		message: "Too Many Requests"
	},
	CLIENT_CLOSED_REQUEST: {
		status: 499,
		message: "Client Closed Request"
	},
	INTERNAL_SERVER_ERROR: {
		status: 500,
		message: "Internal Server Error"
	},
	NOT_IMPLEMENTED: {
		status: 501,
		message: "Not Implemented"
	},
	BAD_GATEWAY: {
		status: 502,
		message: "Bad Gateway"
	},
	SERVICE_UNAVAILABLE: {
		status: 503,
		message: "Service Unavailable"
	},
	GATEWAY_TIMEOUT: {
		status: 504,
		message: "Gateway Timeout"
	}
};
function fallbackORPCErrorStatus(code, status) {
	return status ?? COMMON_ORPC_ERROR_DEFS[code]?.status ?? 500;
}
function fallbackORPCErrorMessage(code, message) {
	return message || COMMON_ORPC_ERROR_DEFS[code]?.message || code;
}
var globalORPCErrorConstructors;
var ORPCError = class ORPCError extends Error {
	defined;
	code;
	status;
	data;
	static {
		const GLOBAL_ORPC_ERROR_CONSTRUCTORS_SYMBOL = Symbol.for(`__${ORPC_CLIENT_PACKAGE_NAME}@${ORPC_CLIENT_PACKAGE_VERSION}/error/ORPC_ERROR_CONSTRUCTORS__`);
		globalThis[GLOBAL_ORPC_ERROR_CONSTRUCTORS_SYMBOL] ??= /* @__PURE__ */ new WeakSet();
		globalORPCErrorConstructors = globalThis[GLOBAL_ORPC_ERROR_CONSTRUCTORS_SYMBOL];
		globalORPCErrorConstructors.add(ORPCError);
	}
	constructor(code, ...rest) {
		const options = resolveMaybeOptionalOptions(rest);
		if (options.status !== void 0 && !isORPCErrorStatus(options.status)) throw new Error("[ORPCError] Invalid error status code.");
		const message = fallbackORPCErrorMessage(code, options.message);
		super(message, options);
		this.code = code;
		this.status = fallbackORPCErrorStatus(code, options.status);
		this.defined = options.defined ?? false;
		this.data = options.data;
	}
	toJSON() {
		return {
			defined: this.defined,
			code: this.code,
			status: this.status,
			message: this.message,
			data: this.data
		};
	}
	/**
	* Workaround for Next.js where different contexts use separate
	* dependency graphs, causing multiple ORPCError constructors existing and breaking
	* `instanceof` checks across contexts.
	*
	* This is particularly problematic with "Optimized SSR", where orpc-client
	* executes in one context but is invoked from another. When an error is thrown
	* in the execution context, `instanceof ORPCError` checks fail in the
	* invocation context due to separate class constructors.
	*
	* @todo Remove this and related code if Next.js resolves the multiple dependency graph issue.
	*/
	static [Symbol.hasInstance](instance) {
		if (globalORPCErrorConstructors.has(this)) {
			const constructor = getConstructor(instance);
			if (constructor && globalORPCErrorConstructors.has(constructor)) return true;
		}
		return super[Symbol.hasInstance](instance);
	}
};
function toORPCError(error) {
	return error instanceof ORPCError ? error : new ORPCError("INTERNAL_SERVER_ERROR", {
		message: "Internal server error",
		cause: error
	});
}
function isORPCErrorStatus(status) {
	return status < 200 || status >= 400;
}
function isORPCErrorJson(json) {
	if (!isObject(json)) return false;
	const validKeys = [
		"defined",
		"code",
		"status",
		"message",
		"data"
	];
	if (Object.keys(json).some((k) => !validKeys.includes(k))) return false;
	return "defined" in json && typeof json.defined === "boolean" && "code" in json && typeof json.code === "string" && "status" in json && typeof json.status === "number" && isORPCErrorStatus(json.status) && "message" in json && typeof json.message === "string";
}
function createORPCErrorFromJson(json, options = {}) {
	return new ORPCError(json.code, {
		...options,
		...json
	});
}
// node_modules/@orpc/standard-server/dist/index.mjs
var EventEncoderError = class extends TypeError {};
var EventDecoderError = class extends TypeError {};
var ErrorEvent = class extends Error {
	data;
	constructor(options) {
		super(options?.message ?? "An error event was received", options);
		this.data = options?.data;
	}
};
var LINE_ENDING_REGEX$1 = /\r\n|\r(?!\n)|\n/;
var MESSAGE_DELIMITER_REGEX = /(?:\r\n|\r(?!\n)|\n){2}/;
var MESSAGE_DELIMITER_GLOBAL_REGEX = /(?:\r\n|\r(?!\n)|\n){2}/g;
var CR = 13;
var LF = 10;
var SPACE = 32;
function decodeEventMessage(encoded) {
	const message = {
		data: void 0,
		event: void 0,
		id: void 0,
		retry: void 0,
		comments: []
	};
	for (const line of encoded.split(LINE_ENDING_REGEX$1)) {
		if (line === "") continue;
		const index = line.indexOf(":");
		const value = index === -1 ? "" : line.slice(line.charCodeAt(index + 1) === SPACE ? index + 2 : index + 1);
		if (index === 0) {
			message.comments.push(value);
			continue;
		}
		switch (index === -1 ? line : line.slice(0, index)) {
			case "data":
				message.data = message.data === void 0 ? value : `${message.data}
${value}`;
				break;
			case "event":
				message.event = value;
				break;
			case "id":
				message.id = value;
				break;
			case "retry": {
				const maybeInteger = Number.parseInt(value, 10);
				if (maybeInteger >= 0 && maybeInteger.toString() === value) message.retry = maybeInteger;
				break;
			}
		}
	}
	return message;
}
var EventDecoder = class {
	constructor(options = {}) {
		this.options = options;
	}
	pending = [];
	tail = "";
	discardLeadingLF = false;
	feed(chunk) {
		if (chunk === "") return;
		if (this.discardLeadingLF) {
			this.discardLeadingLF = false;
			if (chunk.charCodeAt(0) === LF) {
				chunk = chunk.slice(1);
				if (chunk === "") return;
			}
		}
		const scan = this.tail + chunk;
		if (!MESSAGE_DELIMITER_REGEX.test(scan)) {
			this.pending.push(chunk);
			this.tail = scan.slice(-3);
			return;
		}
		this.pending.push(chunk);
		const buffered = this.pending.length === 1 ? chunk : this.pending.join("");
		const offset = buffered.length - scan.length;
		const parts = [];
		let start = 0;
		for (const match of scan.matchAll(MESSAGE_DELIMITER_GLOBAL_REGEX)) {
			parts.push(buffered.slice(start, offset + match.index));
			start = offset + match.index + match[0].length;
		}
		const incomplete = buffered.slice(start);
		this.pending.length = 0;
		this.tail = incomplete.slice(-3);
		if (incomplete === "") this.discardLeadingLF = chunk.charCodeAt(chunk.length - 1) === CR;
		else this.pending.push(incomplete);
		for (const encoded of parts) {
			const message = decodeEventMessage(encoded);
			if (this.options.onEvent) this.options.onEvent(message);
		}
	}
	end() {
		if (this.pending.length !== 0) throw new EventDecoderError("Event Iterator ended before complete");
	}
};
var EventDecoderStream = class extends TransformStream {
	constructor() {
		let decoder;
		super({
			start(controller) {
				decoder = new EventDecoder({ onEvent: (event) => {
					controller.enqueue(event);
				} });
			},
			transform(chunk) {
				decoder.feed(chunk);
			},
			flush() {
				decoder.end();
			}
		});
	}
};
var LINE_ENDING_REGEX = /\r\n|[\n\r]/;
var LINE_ENDING_GLOBAL_REGEX = /\r\n|[\n\r]/g;
function containsLineBreak(value) {
	return LINE_ENDING_REGEX.test(value);
}
function assertEventId(id) {
	if (containsLineBreak(id)) throw new EventEncoderError("Event's id must not contain a carriage return or newline character");
}
function assertEventName(event) {
	if (containsLineBreak(event)) throw new EventEncoderError("Event's event must not contain a carriage return or newline character");
}
function assertEventRetry(retry) {
	if (!Number.isInteger(retry) || retry < 0) throw new EventEncoderError("Event's retry must be a integer and >= 0");
}
function assertEventComment(comment) {
	if (containsLineBreak(comment)) throw new EventEncoderError("Event's comment must not contain a carriage return or newline character");
}
function encodeEventData(data) {
	if (data === void 0) return "";
	return `data: ${data.replace(LINE_ENDING_GLOBAL_REGEX, "\ndata: ")}
`;
}
function encodeEventComments(comments) {
	let output = "";
	for (const comment of comments ?? []) {
		assertEventComment(comment);
		output += `: ${comment}
`;
	}
	return output;
}
function encodeEventMessage(message) {
	let output = "";
	output += encodeEventComments(message.comments);
	if (message.event !== void 0) {
		assertEventName(message.event);
		output += `event: ${message.event}
`;
	}
	if (message.retry !== void 0) {
		assertEventRetry(message.retry);
		output += `retry: ${message.retry}
`;
	}
	if (message.id !== void 0) {
		assertEventId(message.id);
		output += `id: ${message.id}
`;
	}
	output += encodeEventData(message.data);
	output += "\n";
	return output;
}
var EVENT_SOURCE_META_SYMBOL = Symbol("ORPC_EVENT_SOURCE_META");
function withEventMeta(container, meta) {
	if (meta.id === void 0 && meta.retry === void 0 && !meta.comments?.length) return container;
	if (meta.id !== void 0) assertEventId(meta.id);
	if (meta.retry !== void 0) assertEventRetry(meta.retry);
	if (meta.comments !== void 0) for (const comment of meta.comments) assertEventComment(comment);
	return new Proxy(container, { get(target, prop, receiver) {
		if (prop === EVENT_SOURCE_META_SYMBOL) return meta;
		return Reflect.get(target, prop, receiver);
	} });
}
function getEventMeta(container) {
	return isTypescriptObject(container) ? Reflect.get(container, EVENT_SOURCE_META_SYMBOL) : void 0;
}
var HibernationEventIterator = class extends AsyncIteratorClass {
	/**
	* this property is not transferred to the client, so it should be optional for type safety
	*/
	hibernationCallback;
	constructor(hibernationCallback) {
		super(async () => {
			throw new Error("Cannot iterate over hibernating iterator directly");
		}, async (reason) => {
			if (reason !== "next") throw new Error("Cannot cleanup hibernating iterator directly");
		});
		this.hibernationCallback = hibernationCallback;
	}
};
function generateContentDisposition(filename, disposition = "inline") {
	return `${disposition}; filename="${filename.replace(/[^\x20-\x7E]/g, "_").replace(/"/g, "\\\"")}"; filename*=utf-8''${encodeURIComponent(filename).replace(/['()*]/g, (c) => `%${c.charCodeAt(0).toString(16).toUpperCase()}`).replace(/%(7C|60|5E)/g, (str, hex) => String.fromCharCode(Number.parseInt(hex, 16)))}`;
}
function getFilenameFromContentDisposition(contentDisposition) {
	const encodedFilenameStarMatch = contentDisposition.match(/filename\*=(UTF-8'')?([^;]*)/i);
	if (encodedFilenameStarMatch && typeof encodedFilenameStarMatch[2] === "string") return tryDecodeURIComponent(encodedFilenameStarMatch[2]);
	const encodedFilenameMatch = contentDisposition.match(/filename="((?:\\"|[^"])*)"/i);
	if (encodedFilenameMatch && typeof encodedFilenameMatch[1] === "string") return encodedFilenameMatch[1].replace(/\\"/g, "\"");
}
function flattenHeader(header) {
	if (typeof header === "string" || header === void 0) return header;
	if (header.length === 0) return;
	return header.join(", ");
}
function isEventIteratorHeaders(headers) {
	return Boolean(flattenHeader(headers["content-type"])?.startsWith("text/event-stream") && flattenHeader(headers["content-disposition"]) === void 0);
}
// node_modules/@orpc/client/dist/shared/client.BLtwTQUg.mjs
function mapEventIterator(iterator, maps) {
	const mapError = async (error) => {
		let mappedError = await maps.error(error);
		if (mappedError !== error) {
			const meta = getEventMeta(error);
			if (meta && isTypescriptObject(mappedError)) mappedError = withEventMeta(mappedError, meta);
		}
		return mappedError;
	};
	return new AsyncIteratorClass(async () => {
		const { done, value } = await (async () => {
			try {
				return await iterator.next();
			} catch (error) {
				throw await mapError(error);
			}
		})();
		let mappedValue = await maps.value(value, done);
		if (mappedValue !== value) {
			const meta = getEventMeta(value);
			if (meta && isTypescriptObject(mappedValue)) mappedValue = withEventMeta(mappedValue, meta);
		}
		return {
			done,
			value: mappedValue
		};
	}, async () => {
		try {
			await iterator.return?.();
		} catch (error) {
			throw await mapError(error);
		}
	});
}
// node_modules/@orpc/contract/dist/shared/contract.D_dZrO__.mjs
var ValidationError = class extends Error {
	issues;
	data;
	constructor(options) {
		super(options.message, options);
		this.issues = options.issues;
		this.data = options.data;
	}
};
function mergeErrorMap(errorMap1, errorMap2) {
	return {
		...errorMap1,
		...errorMap2
	};
}
async function validateORPCError(map, error) {
	const { code, status, message, data, cause, defined } = error;
	const config = map?.[error.code];
	if (!config || fallbackORPCErrorStatus(error.code, config.status) !== error.status) return defined ? new ORPCError(code, {
		defined: false,
		status,
		message,
		data,
		cause
	}) : error;
	if (!config.data) return defined ? error : new ORPCError(code, {
		defined: true,
		status,
		message,
		data,
		cause
	});
	const validated = await config.data["~standard"].validate(error.data);
	if (validated.issues) return defined ? new ORPCError(code, {
		defined: false,
		status,
		message,
		data,
		cause
	}) : error;
	return new ORPCError(code, {
		defined: true,
		status,
		message,
		data: validated.value,
		cause
	});
}
var ContractProcedure = class {
	/**
	* This property holds the defined options for the contract procedure.
	*/
	"~orpc";
	constructor(def) {
		if (def.route?.successStatus && isORPCErrorStatus(def.route.successStatus)) throw new Error("[ContractProcedure] Invalid successStatus.");
		if (Object.values(def.errorMap).some((val) => val && val.status && !isORPCErrorStatus(val.status))) throw new Error("[ContractProcedure] Invalid error status code.");
		this["~orpc"] = def;
	}
};
function isContractProcedure(item) {
	if (item instanceof ContractProcedure) return true;
	return (typeof item === "object" || typeof item === "function") && item !== null && "~orpc" in item && typeof item["~orpc"] === "object" && item["~orpc"] !== null && "errorMap" in item["~orpc"] && "route" in item["~orpc"] && "meta" in item["~orpc"];
}
// node_modules/@orpc/client/dist/shared/client.BPI7fHX3.mjs
var STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES = {
	BIGINT: 0,
	DATE: 1,
	NAN: 2,
	UNDEFINED: 3,
	URL: 4,
	REGEXP: 5,
	SET: 6,
	MAP: 7
};
var BUILT_IN_TYPES = new Set(Object.values(STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES));
var SERIALIZED_REGEXP_FORMAT = /^\/(.*)\/([a-z]*)$/;
function invalidSerializedData(detail) {
	return /* @__PURE__ */ new TypeError(`Invalid RPC serialized data: ${detail}`);
}
function invalidSerializedType(type, name, expected) {
	return invalidSerializedData(`type ${type} (${name}) expects ${expected}.`);
}
var StandardRPCJsonSerializer = class {
	customSerializers;
	constructor(options = {}) {
		this.customSerializers = options.customJsonSerializers ?? [];
		if (this.customSerializers.length !== new Set(this.customSerializers.map((custom) => custom.type)).size) throw new Error("Custom serializer type must be unique.");
	}
	serialize(data, segments = [], meta = [], maps = [], blobs = []) {
		for (const custom of this.customSerializers) if (custom.condition(data)) {
			const result = this.serialize(custom.serialize(data), segments, meta, maps, blobs);
			meta.push([custom.type, ...segments]);
			return result;
		}
		if (data instanceof Blob) {
			maps.push(segments);
			blobs.push(data);
			return [
				data,
				meta,
				maps,
				blobs
			];
		}
		if (typeof data === "bigint") {
			meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.BIGINT, ...segments]);
			return [
				data.toString(),
				meta,
				maps,
				blobs
			];
		}
		if (data instanceof Date) {
			meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.DATE, ...segments]);
			if (Number.isNaN(data.getTime())) return [
				null,
				meta,
				maps,
				blobs
			];
			return [
				data.toISOString(),
				meta,
				maps,
				blobs
			];
		}
		if (Number.isNaN(data)) {
			meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.NAN, ...segments]);
			return [
				null,
				meta,
				maps,
				blobs
			];
		}
		if (data instanceof URL) {
			meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.URL, ...segments]);
			return [
				data.toString(),
				meta,
				maps,
				blobs
			];
		}
		if (data instanceof RegExp) {
			meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.REGEXP, ...segments]);
			return [
				data.toString(),
				meta,
				maps,
				blobs
			];
		}
		if (data instanceof Set) {
			const result = this.serialize(Array.from(data), segments, meta, maps, blobs);
			meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.SET, ...segments]);
			return result;
		}
		if (data instanceof Map) {
			const result = this.serialize(Array.from(data.entries()), segments, meta, maps, blobs);
			meta.push([STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.MAP, ...segments]);
			return result;
		}
		if (Array.isArray(data)) return [
			data.map((v, i) => {
				if (v === void 0) {
					meta.push([
						STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.UNDEFINED,
						...segments,
						i
					]);
					return null;
				}
				return this.serialize(v, [...segments, i], meta, maps, blobs)[0];
			}),
			meta,
			maps,
			blobs
		];
		if (isObject(data)) {
			const json = {};
			for (const k in data) {
				if (k === "toJSON" && typeof data[k] === "function") continue;
				json[k] = this.serialize(data[k], [...segments, k], meta, maps, blobs)[0];
			}
			return [
				json,
				meta,
				maps,
				blobs
			];
		}
		return [
			data,
			meta,
			maps,
			blobs
		];
	}
	deserialize(json, meta, maps, getBlob) {
		const ref = { data: json };
		const input = { data: json };
		if (maps && getBlob) maps.forEach((segments, i) => {
			const blob = getBlob(i);
			if (!(blob instanceof Blob)) throw invalidSerializedData(`blob ${i} is not a Blob.`);
			let original = input;
			let currentRef = ref;
			let preSegment = "data";
			segments.forEach((segment) => {
				original = original[preSegment];
				currentRef = copyOnWrite(currentRef, preSegment, original);
				preSegment = segment;
				if (!Object.hasOwn(currentRef, preSegment)) throw invalidSerializedData(`segment "${preSegment}" does not exist.`);
			});
			currentRef[preSegment] = blob;
		});
		for (const item of meta) {
			const type = item[0];
			const custom = this.customSerializers.find((custom2) => custom2.type === type);
			if (custom === void 0 && !BUILT_IN_TYPES.has(type)) continue;
			let original = input;
			let currentRef = ref;
			let preSegment = "data";
			for (let i = 1; i < item.length; i++) {
				original = original[preSegment];
				currentRef = copyOnWrite(currentRef, preSegment, original);
				preSegment = item[i];
				if (!Object.hasOwn(currentRef, preSegment)) throw invalidSerializedData(`segment "${preSegment}" does not exist.`);
			}
			if (custom !== void 0) {
				currentRef[preSegment] = custom.deserialize(currentRef[preSegment]);
				continue;
			}
			const serialized = currentRef[preSegment];
			switch (type) {
				case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.BIGINT: {
					if (typeof serialized !== "string") throw invalidSerializedType(type, "bigint", "a string");
					const value = parseBigIntString(serialized, DEFAULT_MAX_BIGINT_DIGITS);
					if (value === void 0) throw invalidSerializedType(type, "bigint", `a decimal integer string of at most ${DEFAULT_MAX_BIGINT_DIGITS} digits`);
					currentRef[preSegment] = value;
					break;
				}
				case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.DATE:
					if (typeof serialized !== "string" && serialized !== null) throw invalidSerializedType(type, "date", "a string or null");
					currentRef[preSegment] = new Date(serialized ?? NaN);
					break;
				case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.NAN:
					if (serialized !== null) throw invalidSerializedType(type, "nan", "null");
					currentRef[preSegment] = NaN;
					break;
				case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.UNDEFINED:
					if (serialized !== null) throw invalidSerializedType(type, "undefined", "null");
					currentRef[preSegment] = void 0;
					break;
				case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.URL:
					if (typeof serialized !== "string") throw invalidSerializedType(type, "url", "a string");
					currentRef[preSegment] = new URL(serialized);
					break;
				case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.REGEXP: {
					if (typeof serialized !== "string") throw invalidSerializedType(type, "regexp", "a string");
					const match = serialized.match(SERIALIZED_REGEXP_FORMAT);
					if (match === null || !isValidRegExpFlags(match[2])) throw invalidSerializedData(`type ${type} (regexp) expects a "/pattern/flags" string.`);
					currentRef[preSegment] = createLazyRegExp(match[1], match[2]);
					break;
				}
				case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.SET:
					if (!Array.isArray(serialized)) throw invalidSerializedType(type, "set", "an array");
					currentRef[preSegment] = new Set(serialized);
					break;
				case STANDARD_RPC_JSON_SERIALIZER_BUILT_IN_TYPES.MAP:
					if (!Array.isArray(serialized)) throw invalidSerializedType(type, "map", "an array");
					currentRef[preSegment] = new Map(serialized);
			}
		}
		return ref.data;
	}
};
function toHttpPath(path) {
	return `/${path.map(encodeURIComponent).join("/")}`;
}
var StandardRPCSerializer = class {
	constructor(jsonSerializer) {
		this.jsonSerializer = jsonSerializer;
	}
	serialize(data) {
		if (isAsyncIteratorObject(data)) return mapEventIterator(data, {
			value: async (value) => this.#serialize(value, false),
			error: async (e) => {
				return new ErrorEvent({
					data: this.#serialize(toORPCError(e).toJSON(), false),
					cause: e
				});
			}
		});
		return this.#serialize(data, true);
	}
	#serialize(data, enableFormData) {
		const [json, meta_, maps, blobs] = this.jsonSerializer.serialize(data);
		const meta = meta_.length === 0 ? void 0 : meta_;
		if (!enableFormData || blobs.length === 0) return {
			json,
			meta
		};
		const form = new FormData();
		form.set("data", stringifyJSON({
			json,
			meta,
			maps
		}));
		blobs.forEach((blob, i) => {
			form.set(i.toString(), blob);
		});
		return form;
	}
	deserialize(data) {
		if (isAsyncIteratorObject(data)) return mapEventIterator(data, {
			value: async (value) => this.#deserialize(value),
			error: async (e) => {
				if (!(e instanceof ErrorEvent)) return e;
				const deserialized = this.#deserialize(e.data);
				if (isORPCErrorJson(deserialized)) return createORPCErrorFromJson(deserialized, { cause: e });
				return new ErrorEvent({
					data: deserialized,
					cause: e
				});
			}
		});
		return this.#deserialize(data);
	}
	#deserialize(data) {
		if (data === void 0) return;
		if (!(data instanceof FormData)) return this.jsonSerializer.deserialize(data.json, data.meta ?? []);
		const serialized = JSON.parse(data.get("data"));
		return this.jsonSerializer.deserialize(serialized.json, serialized.meta ?? [], serialized.maps, (i) => data.get(i.toString()));
	}
};
// node_modules/@orpc/contract/dist/index.mjs
function mergeMeta(meta1, meta2) {
	return {
		...meta1,
		...meta2
	};
}
function mergeRoute(a, b) {
	return {
		...a,
		...b
	};
}
function prefixRoute(route, prefix) {
	if (!route.path) return route;
	return {
		...route,
		path: `${prefix}${route.path}`
	};
}
function unshiftTagRoute(route, tags) {
	return {
		...route,
		tags: [...tags, ...route.tags ?? []]
	};
}
function mergePrefix(a, b) {
	return a ? `${a}${b}` : b;
}
function mergeTags(a, b) {
	return a ? [...a, ...b] : b;
}
function enhanceRoute(route, options) {
	let router = route;
	if (options.prefix) router = prefixRoute(router, options.prefix);
	if (options.tags?.length) router = unshiftTagRoute(router, options.tags);
	return router;
}
function enhanceContractRouter(router, options) {
	if (isContractProcedure(router)) return new ContractProcedure({
		...router["~orpc"],
		errorMap: mergeErrorMap(options.errorMap, router["~orpc"].errorMap),
		route: enhanceRoute(router["~orpc"].route, options)
	});
	if (typeof router !== "object" || router === null) return router;
	const enhanced = {};
	for (const key in router) enhanced[key] = enhanceContractRouter(router[key], options);
	return enhanced;
}
new class ContractBuilder extends ContractProcedure {
	constructor(def) {
		super(def);
		this["~orpc"].prefix = def.prefix;
		this["~orpc"].tags = def.tags;
	}
	/**
	* Sets or overrides the initial meta.
	*
	* @see {@link https://orpc.dev/docs/metadata Metadata Docs}
	*/
	$meta(initialMeta) {
		return new ContractBuilder({
			...this["~orpc"],
			meta: initialMeta
		});
	}
	/**
	* Sets or overrides the initial route.
	* This option is typically relevant when integrating with OpenAPI.
	*
	* @see {@link https://orpc.dev/docs/openapi/routing OpenAPI Routing Docs}
	* @see {@link https://orpc.dev/docs/openapi/input-output-structure OpenAPI Input/Output Structure Docs}
	*/
	$route(initialRoute) {
		return new ContractBuilder({
			...this["~orpc"],
			route: initialRoute
		});
	}
	/**
	* Sets or overrides the initial input schema.
	*
	* @see {@link https://orpc.dev/docs/procedure#initial-configuration Initial Procedure Configuration Docs}
	*/
	$input(initialInputSchema) {
		return new ContractBuilder({
			...this["~orpc"],
			inputSchema: initialInputSchema
		});
	}
	/**
	* Adds type-safe custom errors to the contract.
	* The provided errors are spared-merged with any existing errors in the contract.
	*
	* @see {@link https://orpc.dev/docs/error-handling#type%E2%80%90safe-error-handling Type-Safe Error Handling Docs}
	*/
	errors(errors) {
		return new ContractBuilder({
			...this["~orpc"],
			errorMap: mergeErrorMap(this["~orpc"].errorMap, errors)
		});
	}
	/**
	* Sets or updates the metadata for the contract.
	* The provided metadata is spared-merged with any existing metadata in the contract.
	*
	* @see {@link https://orpc.dev/docs/metadata Metadata Docs}
	*/
	meta(meta) {
		return new ContractBuilder({
			...this["~orpc"],
			meta: mergeMeta(this["~orpc"].meta, meta)
		});
	}
	/**
	* Sets or updates the route definition for the contract.
	* The provided route is spared-merged with any existing route in the contract.
	* This option is typically relevant when integrating with OpenAPI.
	*
	* @see {@link https://orpc.dev/docs/openapi/routing OpenAPI Routing Docs}
	* @see {@link https://orpc.dev/docs/openapi/input-output-structure OpenAPI Input/Output Structure Docs}
	*/
	route(route) {
		return new ContractBuilder({
			...this["~orpc"],
			route: mergeRoute(this["~orpc"].route, route)
		});
	}
	/**
	* Defines the input validation schema for the contract.
	*
	* @see {@link https://orpc.dev/docs/procedure#input-output-validation Input Validation Docs}
	*/
	input(schema) {
		return new ContractBuilder({
			...this["~orpc"],
			inputSchema: schema
		});
	}
	/**
	* Defines the output validation schema for the contract.
	*
	* @see {@link https://orpc.dev/docs/procedure#input-output-validation Output Validation Docs}
	*/
	output(schema) {
		return new ContractBuilder({
			...this["~orpc"],
			outputSchema: schema
		});
	}
	/**
	* Prefixes all procedures in the contract router.
	* The provided prefix is post-appended to any existing router prefix.
	*
	* @note This option does not affect procedures that do not define a path in their route definition.
	*
	* @see {@link https://orpc.dev/docs/openapi/routing#route-prefixes OpenAPI Route Prefixes Docs}
	*/
	prefix(prefix) {
		return new ContractBuilder({
			...this["~orpc"],
			prefix: mergePrefix(this["~orpc"].prefix, prefix)
		});
	}
	/**
	* Adds tags to all procedures in the contract router.
	* This helpful when you want to group procedures together in the OpenAPI specification.
	*
	* @see {@link https://orpc.dev/docs/openapi/openapi-specification#operation-metadata OpenAPI Operation Metadata Docs}
	*/
	tag(...tags) {
		return new ContractBuilder({
			...this["~orpc"],
			tags: mergeTags(this["~orpc"].tags, tags)
		});
	}
	/**
	* Applies all of the previously defined options to the specified contract router.
	*
	* @see {@link https://orpc.dev/docs/router#extending-router Extending Router Docs}
	*/
	router(router) {
		return enhanceContractRouter(router, this["~orpc"]);
	}
}({
	errorMap: {},
	route: {},
	meta: {}
});
var DEFAULT_CONFIG$1 = {
	defaultMethod: "POST",
	defaultSuccessStatus: 200,
	defaultSuccessDescription: "OK",
	defaultInputStructure: "compact",
	defaultOutputStructure: "compact"
};
function fallbackContractConfig(key, value) {
	if (value === void 0) return DEFAULT_CONFIG$1[key];
	return value;
}
// node_modules/@orpc/server/dist/shared/server.DEBcqOjg.mjs
var LAZY_SYMBOL = Symbol("ORPC_LAZY_SYMBOL");
function lazy(loader, meta = {}) {
	return { [LAZY_SYMBOL]: {
		loader,
		meta
	} };
}
function isLazy(item) {
	return (typeof item === "object" || typeof item === "function") && item !== null && LAZY_SYMBOL in item;
}
function getLazyMeta(lazied) {
	return lazied[LAZY_SYMBOL].meta;
}
function unlazy(lazied) {
	return isLazy(lazied) ? lazied[LAZY_SYMBOL].loader() : Promise.resolve({ default: lazied });
}
function isStartWithMiddlewares(middlewares, compare) {
	if (compare.length > middlewares.length) return false;
	for (let i = 0; i < middlewares.length; i++) {
		if (compare[i] === void 0) return true;
		if (middlewares[i] !== compare[i]) return false;
	}
	return true;
}
function mergeMiddlewares(first, second, options) {
	if (options.dedupeLeading && isStartWithMiddlewares(second, first)) return second;
	return [...first, ...second];
}
function addMiddleware(middlewares, addition) {
	return [...middlewares, addition];
}
var Procedure = class {
	/**
	* This property holds the defined options.
	*/
	"~orpc";
	constructor(def) {
		this["~orpc"] = def;
	}
};
function isProcedure(item) {
	if (item instanceof Procedure) return true;
	return isContractProcedure(item) && "middlewares" in item["~orpc"] && "inputValidationIndex" in item["~orpc"] && "outputValidationIndex" in item["~orpc"] && "handler" in item["~orpc"];
}
function mergeCurrentContext(context, other) {
	return {
		...context,
		...other
	};
}
function createORPCErrorConstructorMap(errors) {
	return new Proxy(errors, { get(target, code) {
		if (typeof code !== "string") return Reflect.get(target, code);
		const item = (...rest) => {
			const options = resolveMaybeOptionalOptions(rest);
			const config = errors[code];
			return new ORPCError(code, {
				defined: Boolean(config),
				status: config?.status,
				message: options.message ?? config?.message,
				data: options.data,
				cause: options.cause
			});
		};
		return item;
	} });
}
function middlewareOutputFn(output) {
	return {
		output,
		context: {}
	};
}
function createProcedureClient(lazyableProcedure, ...rest) {
	const options = resolveMaybeOptionalOptions(rest);
	return async (...[input, callerOptions]) => {
		const path = toArray$1(options.path);
		const { default: procedure } = await unlazy(lazyableProcedure);
		const clientContext = callerOptions?.context ?? {};
		const context = await value(options.context ?? {}, clientContext);
		const errors = createORPCErrorConstructorMap(procedure["~orpc"].errorMap);
		const validateError = async (e) => {
			if (e instanceof ORPCError) return await validateORPCError(procedure["~orpc"].errorMap, e);
			return e;
		};
		try {
			const output = await runWithSpan({
				name: "call_procedure",
				signal: callerOptions?.signal
			}, (span) => {
				span?.setAttribute("procedure.path", [...path]);
				return intercept(toArray$1(options.interceptors), {
					context,
					input,
					errors,
					path,
					procedure,
					signal: callerOptions?.signal,
					lastEventId: callerOptions?.lastEventId
				}, (interceptorOptions) => executeProcedureInternal(interceptorOptions.procedure, interceptorOptions));
			});
			if (isAsyncIteratorObject(output)) {
				if (output instanceof HibernationEventIterator) return output;
				return overlayProxy(output, mapEventIterator(asyncIteratorWithSpan({
					name: "consume_event_iterator_output",
					signal: callerOptions?.signal
				}, output), {
					value: (v) => v,
					error: (e) => validateError(e)
				}));
			}
			return output;
		} catch (e) {
			throw await validateError(e);
		}
	};
}
async function validateInput(procedure, input) {
	const schema = procedure["~orpc"].inputSchema;
	if (!schema) return input;
	return runWithSpan({ name: "validate_input" }, async () => {
		const result = await schema["~standard"].validate(input);
		if (result.issues) throw new ORPCError("BAD_REQUEST", {
			message: "Input validation failed",
			data: { issues: result.issues },
			cause: new ValidationError({
				message: "Input validation failed",
				issues: result.issues,
				data: input
			})
		});
		return result.value;
	});
}
async function validateOutput(procedure, output) {
	const schema = procedure["~orpc"].outputSchema;
	if (!schema) return output;
	return runWithSpan({ name: "validate_output" }, async () => {
		const result = await schema["~standard"].validate(output);
		if (result.issues) throw new ORPCError("INTERNAL_SERVER_ERROR", {
			message: "Output validation failed",
			cause: new ValidationError({
				message: "Output validation failed",
				issues: result.issues,
				data: output
			})
		});
		return result.value;
	});
}
async function executeProcedureInternal(procedure, options) {
	const middlewares = procedure["~orpc"].middlewares;
	const inputValidationIndex = Math.min(Math.max(0, procedure["~orpc"].inputValidationIndex), middlewares.length);
	const outputValidationIndex = Math.min(Math.max(0, procedure["~orpc"].outputValidationIndex), middlewares.length);
	const next = async (index, context, input) => {
		let currentInput = input;
		if (index === inputValidationIndex) currentInput = await validateInput(procedure, currentInput);
		const mid = middlewares[index];
		const output = mid ? await runWithSpan({
			name: `middleware.${mid.name}`,
			signal: options.signal
		}, async (span) => {
			span?.setAttribute("middleware.index", index);
			span?.setAttribute("middleware.name", mid.name);
			return (await mid({
				...options,
				context,
				next: async (...[nextOptions]) => {
					const nextContext = nextOptions?.context ?? {};
					return {
						output: await next(index + 1, mergeCurrentContext(context, nextContext), currentInput),
						context: nextContext
					};
				}
			}, currentInput, middlewareOutputFn)).output;
		}) : await runWithSpan({
			name: "handler",
			signal: options.signal
		}, () => procedure["~orpc"].handler({
			...options,
			context,
			input: currentInput
		}));
		if (index === outputValidationIndex) return await validateOutput(procedure, output);
		return output;
	};
	return next(0, options.context, options.input);
}
var HIDDEN_ROUTER_CONTRACT_SYMBOL = Symbol("ORPC_HIDDEN_ROUTER_CONTRACT");
function getHiddenRouterContract(router) {
	return router[HIDDEN_ROUTER_CONTRACT_SYMBOL];
}
function getRouter(router, path) {
	let current = router;
	for (let i = 0; i < path.length; i++) {
		const segment = path[i];
		if (!current) return;
		if (isProcedure(current)) return;
		if (!isTypescriptObject(current)) return;
		if (!isLazy(current)) {
			current = current[segment];
			continue;
		}
		const lazied = current;
		const rest = path.slice(i);
		return lazy(async () => {
			return unlazy(getRouter((await unlazy(lazied)).default, rest));
		}, getLazyMeta(lazied));
	}
	return current;
}
function createAccessibleLazyRouter(lazied) {
	return new Proxy(lazied, { get(target, key) {
		if (typeof key !== "string") return Reflect.get(target, key);
		return createAccessibleLazyRouter(getRouter(lazied, [key]));
	} });
}
function enhanceRouter(router, options) {
	if (isLazy(router)) {
		const laziedMeta = getLazyMeta(router);
		const enhancedPrefix = laziedMeta?.prefix ? mergePrefix(options.prefix, laziedMeta?.prefix) : options.prefix;
		return createAccessibleLazyRouter(lazy(async () => {
			const { default: unlaziedRouter } = await unlazy(router);
			return unlazy(enhanceRouter(unlaziedRouter, options));
		}, {
			...laziedMeta,
			prefix: enhancedPrefix
		}));
	}
	if (isProcedure(router)) {
		const newMiddlewares = mergeMiddlewares(options.middlewares, router["~orpc"].middlewares, { dedupeLeading: options.dedupeLeadingMiddlewares });
		const newMiddlewareAdded = newMiddlewares.length - router["~orpc"].middlewares.length;
		return new Procedure({
			...router["~orpc"],
			route: enhanceRoute(router["~orpc"].route, options),
			errorMap: mergeErrorMap(options.errorMap, router["~orpc"].errorMap),
			middlewares: newMiddlewares,
			inputValidationIndex: router["~orpc"].inputValidationIndex + newMiddlewareAdded,
			outputValidationIndex: router["~orpc"].outputValidationIndex + newMiddlewareAdded
		});
	}
	if (typeof router !== "object" || router === null) return router;
	const enhanced = {};
	for (const key in router) enhanced[key] = enhanceRouter(router[key], options);
	return enhanced;
}
function traverseContractProcedures(options, callback, lazyOptions = []) {
	let currentRouter = options.router;
	const hiddenContract = isTypescriptObject(options.router) ? getHiddenRouterContract(options.router) : void 0;
	if (hiddenContract !== void 0) currentRouter = hiddenContract;
	if (isLazy(currentRouter)) lazyOptions.push({
		router: currentRouter,
		path: options.path
	});
	else if (isContractProcedure(currentRouter)) callback({
		contract: currentRouter,
		path: options.path
	});
	else if (typeof currentRouter === "object" && currentRouter !== null) for (const key in currentRouter) traverseContractProcedures({
		router: currentRouter[key],
		path: [...options.path, key]
	}, callback, lazyOptions);
	return lazyOptions;
}
function createContractedProcedure(procedure, contract) {
	return new Procedure({
		...procedure["~orpc"],
		errorMap: contract["~orpc"].errorMap,
		route: contract["~orpc"].route,
		meta: contract["~orpc"].meta
	});
}
// node_modules/@orpc/server/dist/index.mjs
var DEFAULT_CONFIG = {
	initialInputValidationIndex: 0,
	initialOutputValidationIndex: 0,
	dedupeLeadingMiddlewares: true
};
function fallbackConfig(key, value) {
	if (value === void 0) return DEFAULT_CONFIG[key];
	return value;
}
function decorateMiddleware(middleware) {
	const decorated = ((...args) => middleware(...args));
	decorated.mapInput = (mapInput) => {
		return decorateMiddleware((options, input, ...rest) => middleware(options, mapInput(input), ...rest));
	};
	decorated.concat = (concatMiddleware, mapInput) => {
		const mapped = mapInput ? decorateMiddleware(concatMiddleware).mapInput(mapInput) : concatMiddleware;
		return decorateMiddleware((options, input, output, ...rest) => {
			return middleware({
				...options,
				next: (...[nextOptions1]) => mapped({
					...options,
					context: {
						...options.context,
						...nextOptions1?.context
					},
					next: (...[nextOptions2]) => options.next({ context: {
						...nextOptions1?.context,
						...nextOptions2?.context
					} })
				}, input, output, ...rest)
			}, input, output, ...rest);
		});
	};
	return decorated;
}
function createActionableClient(client) {
	const action = async (input) => {
		try {
			return [null, await client(input)];
		} catch (error) {
			if (error instanceof Error && "digest" in error && typeof error.digest === "string" && error.digest.startsWith("NEXT_")) throw error;
			if (error instanceof Response && "options" in error && isObject(error.options) || isObject(error) && error.isNotFound === true) throw error;
			return [toORPCError(error).toJSON(), void 0];
		}
	};
	return action;
}
var DecoratedProcedure = class DecoratedProcedure extends Procedure {
	/**
	* Adds type-safe custom errors.
	* The provided errors are spared-merged with any existing errors.
	*
	* @see {@link https://orpc.dev/docs/error-handling#type%E2%80%90safe-error-handling Type-Safe Error Handling Docs}
	*/
	errors(errors) {
		return new DecoratedProcedure({
			...this["~orpc"],
			errorMap: mergeErrorMap(this["~orpc"].errorMap, errors)
		});
	}
	/**
	* Sets or updates the metadata.
	* The provided metadata is spared-merged with any existing metadata.
	*
	* @see {@link https://orpc.dev/docs/metadata Metadata Docs}
	*/
	meta(meta) {
		return new DecoratedProcedure({
			...this["~orpc"],
			meta: mergeMeta(this["~orpc"].meta, meta)
		});
	}
	/**
	* Sets or updates the route definition.
	* The provided route is spared-merged with any existing route.
	* This option is typically relevant when integrating with OpenAPI.
	*
	* @see {@link https://orpc.dev/docs/openapi/routing OpenAPI Routing Docs}
	* @see {@link https://orpc.dev/docs/openapi/input-output-structure OpenAPI Input/Output Structure Docs}
	*/
	route(route) {
		return new DecoratedProcedure({
			...this["~orpc"],
			route: mergeRoute(this["~orpc"].route, route)
		});
	}
	use(middleware, mapInput) {
		const mapped = mapInput ? decorateMiddleware(middleware).mapInput(mapInput) : middleware;
		return new DecoratedProcedure({
			...this["~orpc"],
			middlewares: addMiddleware(this["~orpc"].middlewares, mapped)
		});
	}
	/**
	* Make this procedure callable (works like a function while still being a procedure).
	*
	* @see {@link https://orpc.dev/docs/client/server-side Server-side Client Docs}
	*/
	callable(...rest) {
		const client = createProcedureClient(this, ...rest);
		return new Proxy(client, {
			get: (target, key) => {
				return Reflect.has(this, key) ? Reflect.get(this, key) : Reflect.get(target, key);
			},
			has: (target, key) => {
				return Reflect.has(this, key) || Reflect.has(target, key);
			}
		});
	}
	/**
	* Make this procedure compatible with server action.
	*
	* @see {@link https://orpc.dev/docs/server-action Server Action Docs}
	*/
	actionable(...rest) {
		const action = createActionableClient(createProcedureClient(this, ...rest));
		return new Proxy(action, {
			get: (target, key) => {
				return Reflect.has(this, key) ? Reflect.get(this, key) : Reflect.get(target, key);
			},
			has: (target, key) => {
				return Reflect.has(this, key) || Reflect.has(target, key);
			}
		});
	}
};
var os = new class Builder {
	/**
	* This property holds the defined options.
	*/
	"~orpc";
	constructor(def) {
		this["~orpc"] = def;
	}
	/**
	* Sets or overrides the config.
	*
	* @see {@link https://orpc.dev/docs/client/server-side#middlewares-order Middlewares Order Docs}
	* @see {@link https://orpc.dev/docs/best-practices/dedupe-middleware#configuration Dedupe Middleware Docs}
	*/
	$config(config) {
		const inputValidationCount = this["~orpc"].inputValidationIndex - fallbackConfig("initialInputValidationIndex", this["~orpc"].config.initialInputValidationIndex);
		const outputValidationCount = this["~orpc"].outputValidationIndex - fallbackConfig("initialOutputValidationIndex", this["~orpc"].config.initialOutputValidationIndex);
		return new Builder({
			...this["~orpc"],
			config,
			dedupeLeadingMiddlewares: fallbackConfig("dedupeLeadingMiddlewares", config.dedupeLeadingMiddlewares),
			inputValidationIndex: fallbackConfig("initialInputValidationIndex", config.initialInputValidationIndex) + inputValidationCount,
			outputValidationIndex: fallbackConfig("initialOutputValidationIndex", config.initialOutputValidationIndex) + outputValidationCount
		});
	}
	/**
	* Set or override the initial context.
	*
	* @see {@link https://orpc.dev/docs/context Context Docs}
	*/
	$context() {
		return new Builder({
			...this["~orpc"],
			middlewares: [],
			inputValidationIndex: fallbackConfig("initialInputValidationIndex", this["~orpc"].config.initialInputValidationIndex),
			outputValidationIndex: fallbackConfig("initialOutputValidationIndex", this["~orpc"].config.initialOutputValidationIndex)
		});
	}
	/**
	* Sets or overrides the initial meta.
	*
	* @see {@link https://orpc.dev/docs/metadata Metadata Docs}
	*/
	$meta(initialMeta) {
		return new Builder({
			...this["~orpc"],
			meta: initialMeta
		});
	}
	/**
	* Sets or overrides the initial route.
	* This option is typically relevant when integrating with OpenAPI.
	*
	* @see {@link https://orpc.dev/docs/openapi/routing OpenAPI Routing Docs}
	* @see {@link https://orpc.dev/docs/openapi/input-output-structure OpenAPI Input/Output Structure Docs}
	*/
	$route(initialRoute) {
		return new Builder({
			...this["~orpc"],
			route: initialRoute
		});
	}
	/**
	* Sets or overrides the initial input schema.
	*
	* @see {@link https://orpc.dev/docs/procedure#initial-configuration Initial Procedure Configuration Docs}
	*/
	$input(initialInputSchema) {
		return new Builder({
			...this["~orpc"],
			inputSchema: initialInputSchema
		});
	}
	/**
	* Creates a middleware.
	*
	* @see {@link https://orpc.dev/docs/middleware Middleware Docs}
	*/
	middleware(middleware) {
		return decorateMiddleware(middleware);
	}
	/**
	* Adds type-safe custom errors.
	* The provided errors are spared-merged with any existing errors.
	*
	* @see {@link https://orpc.dev/docs/error-handling#type%E2%80%90safe-error-handling Type-Safe Error Handling Docs}
	*/
	errors(errors) {
		return new Builder({
			...this["~orpc"],
			errorMap: mergeErrorMap(this["~orpc"].errorMap, errors)
		});
	}
	use(middleware, mapInput) {
		const mapped = mapInput ? decorateMiddleware(middleware).mapInput(mapInput) : middleware;
		return new Builder({
			...this["~orpc"],
			middlewares: addMiddleware(this["~orpc"].middlewares, mapped)
		});
	}
	/**
	* Sets or updates the metadata.
	* The provided metadata is spared-merged with any existing metadata.
	*
	* @see {@link https://orpc.dev/docs/metadata Metadata Docs}
	*/
	meta(meta) {
		return new Builder({
			...this["~orpc"],
			meta: mergeMeta(this["~orpc"].meta, meta)
		});
	}
	/**
	* Sets or updates the route definition.
	* The provided route is spared-merged with any existing route.
	* This option is typically relevant when integrating with OpenAPI.
	*
	* @see {@link https://orpc.dev/docs/openapi/routing OpenAPI Routing Docs}
	* @see {@link https://orpc.dev/docs/openapi/input-output-structure OpenAPI Input/Output Structure Docs}
	*/
	route(route) {
		return new Builder({
			...this["~orpc"],
			route: mergeRoute(this["~orpc"].route, route)
		});
	}
	/**
	* Defines the input validation schema.
	*
	* @see {@link https://orpc.dev/docs/procedure#input-output-validation Input Validation Docs}
	*/
	input(schema) {
		return new Builder({
			...this["~orpc"],
			inputSchema: schema,
			inputValidationIndex: fallbackConfig("initialInputValidationIndex", this["~orpc"].config.initialInputValidationIndex) + this["~orpc"].middlewares.length
		});
	}
	/**
	* Defines the output validation schema.
	*
	* @see {@link https://orpc.dev/docs/procedure#input-output-validation Output Validation Docs}
	*/
	output(schema) {
		return new Builder({
			...this["~orpc"],
			outputSchema: schema,
			outputValidationIndex: fallbackConfig("initialOutputValidationIndex", this["~orpc"].config.initialOutputValidationIndex) + this["~orpc"].middlewares.length
		});
	}
	/**
	* Defines the handler of the procedure.
	*
	* @see {@link https://orpc.dev/docs/procedure Procedure Docs}
	*/
	handler(handler) {
		return new DecoratedProcedure({
			...this["~orpc"],
			handler
		});
	}
	/**
	* Prefixes all procedures in the router.
	* The provided prefix is post-appended to any existing router prefix.
	*
	* @note This option does not affect procedures that do not define a path in their route definition.
	*
	* @see {@link https://orpc.dev/docs/openapi/routing#route-prefixes OpenAPI Route Prefixes Docs}
	*/
	prefix(prefix) {
		return new Builder({
			...this["~orpc"],
			prefix: mergePrefix(this["~orpc"].prefix, prefix)
		});
	}
	/**
	* Adds tags to all procedures in the router.
	* This helpful when you want to group procedures together in the OpenAPI specification.
	*
	* @see {@link https://orpc.dev/docs/openapi/openapi-specification#operation-metadata OpenAPI Operation Metadata Docs}
	*/
	tag(...tags) {
		return new Builder({
			...this["~orpc"],
			tags: mergeTags(this["~orpc"].tags, tags)
		});
	}
	/**
	* Applies all of the previously defined options to the specified router.
	*
	* @see {@link https://orpc.dev/docs/router#extending-router Extending Router Docs}
	*/
	router(router) {
		return enhanceRouter(router, this["~orpc"]);
	}
	/**
	* Create a lazy router
	* And applies all of the previously defined options to the specified router.
	*
	* @see {@link https://orpc.dev/docs/router#extending-router Extending Router Docs}
	*/
	lazy(loader) {
		return enhanceRouter(lazy(loader), this["~orpc"]);
	}
}({
	config: {},
	route: {},
	meta: {},
	errorMap: {},
	inputValidationIndex: fallbackConfig("initialInputValidationIndex"),
	outputValidationIndex: fallbackConfig("initialOutputValidationIndex"),
	middlewares: [],
	dedupeLeadingMiddlewares: true
});
// node_modules/@orpc/server/dist/shared/server.DZ5BIITo.mjs
function resolveFriendlyStandardHandleOptions(options) {
	return {
		...options,
		context: options.context ?? {}
	};
}
// node_modules/@orpc/server/dist/shared/server.CMf4nKky.mjs
var CompositeStandardHandlerPlugin = class {
	plugins;
	constructor(plugins = []) {
		this.plugins = [...plugins].sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
	}
	init(options, router) {
		for (const plugin of this.plugins) plugin.init?.(options, router);
	}
};
var StandardHandler = class {
	constructor(router, matcher, codec, options) {
		this.matcher = matcher;
		this.codec = codec;
		new CompositeStandardHandlerPlugin(options.plugins).init(options, router);
		this.interceptors = toArray$1(options.interceptors);
		this.clientInterceptors = toArray$1(options.clientInterceptors);
		this.rootInterceptors = toArray$1(options.rootInterceptors);
		this.matcher.init(router);
	}
	interceptors;
	clientInterceptors;
	rootInterceptors;
	async handle(request, options) {
		const prefix = options.prefix?.replace(/\/$/, "") || void 0;
		if (prefix && !request.url.pathname.startsWith(`${prefix}/`) && request.url.pathname !== prefix) return {
			matched: false,
			response: void 0
		};
		return intercept(this.rootInterceptors, {
			...options,
			request,
			prefix
		}, async (interceptorOptions) => {
			return runWithSpan({ name: `${request.method} ${request.url.pathname}` }, async (span) => {
				let step;
				try {
					return await intercept(this.interceptors, interceptorOptions, async ({ request: request2, context, prefix: prefix2 }) => {
						const method = request2.method;
						const url = request2.url;
						const pathname = prefix2 ? url.pathname.replace(prefix2, "") : url.pathname;
						const match = await runWithSpan({ name: "find_procedure" }, () => this.matcher.match(method, `/${pathname.replace(/^\/|\/$/g, "")}`));
						if (!match) return {
							matched: false,
							response: void 0
						};
						span?.updateName(`${ORPC_NAME}.${match.path.join("/")}`);
						span?.setAttribute("rpc.system", ORPC_NAME);
						span?.setAttribute("rpc.method", match.path.join("."));
						step = "decode_input";
						let input = await runWithSpan({ name: "decode_input" }, () => this.codec.decode(request2, match.params, match.procedure));
						step = void 0;
						if (isAsyncIteratorObject(input)) input = asyncIteratorWithSpan({
							name: "consume_event_iterator_input",
							signal: request2.signal
						}, input);
						const client = createProcedureClient(match.procedure, {
							context,
							path: match.path,
							interceptors: this.clientInterceptors
						});
						step = "call_procedure";
						const output = await client(input, {
							signal: request2.signal,
							lastEventId: flattenHeader(request2.headers["last-event-id"])
						});
						step = void 0;
						return {
							matched: true,
							response: this.codec.encode(output, match.procedure)
						};
					});
				} catch (e) {
					if (step !== "call_procedure") setSpanError(span, e);
					const error = step === "decode_input" && !(e instanceof ORPCError) ? new ORPCError("BAD_REQUEST", {
						message: `Malformed request. Ensure the request body is properly formatted and the 'Content-Type' header is set correctly.`,
						cause: e
					}) : toORPCError(e);
					return {
						matched: true,
						response: this.codec.encodeError(error)
					};
				}
			});
		});
	}
};
var StandardRPCCodec = class {
	constructor(serializer) {
		this.serializer = serializer;
	}
	async decode(request, _params, _procedure) {
		const serialized = request.method === "GET" ? parseEmptyableJSON(request.url.searchParams.getAll("data").at(-1)) : await request.body();
		return this.serializer.deserialize(serialized);
	}
	encode(output, _procedure) {
		if (output instanceof ReadableStream) return {
			status: 200,
			headers: {},
			body: output
		};
		return {
			status: 200,
			headers: {},
			body: this.serializer.serialize(output)
		};
	}
	encodeError(error) {
		return {
			status: error.status,
			headers: {},
			body: this.serializer.serialize(error.toJSON())
		};
	}
};
var StandardRPCMatcher = class {
	filter;
	tree = new NullProtoObj();
	pendingRouters = [];
	constructor(options = {}) {
		this.filter = options.filter ?? true;
	}
	init(router, path = []) {
		const laziedOptions = traverseContractProcedures({
			router,
			path
		}, (traverseOptions) => {
			if (!value(this.filter, traverseOptions)) return;
			const { path: path2, contract } = traverseOptions;
			const httpPath = toHttpPath(path2);
			if (isProcedure(contract)) this.tree[httpPath] = {
				path: path2,
				contract,
				procedure: contract,
				router
			};
			else this.tree[httpPath] = {
				path: path2,
				contract,
				procedure: void 0,
				router
			};
		});
		this.pendingRouters.push(...laziedOptions.map((option) => ({
			...option,
			httpPathPrefix: toHttpPath(option.path)
		})));
	}
	async match(_method, pathname) {
		while (true) {
			const pendingRouter = this.pendingRouters.find((pendingRouter2) => pathname.startsWith(pendingRouter2.httpPathPrefix));
			if (!pendingRouter) break;
			pendingRouter.initPromise ??= unlazy(pendingRouter.router).then(({ default: router }) => {
				this.init(router, pendingRouter.path);
				this.pendingRouters.splice(this.pendingRouters.indexOf(pendingRouter), 1);
			}).catch((error) => {
				pendingRouter.initPromise = void 0;
				throw error;
			});
			await pendingRouter.initPromise;
		}
		const match = this.tree[pathname];
		if (!match) return;
		if (!match.procedure) {
			const { default: maybeProcedure } = await unlazy(getRouter(match.router, match.path));
			if (!isProcedure(maybeProcedure)) throw new Error(`
          [Contract-First] Missing or invalid implementation for procedure at path: ${toHttpPath(match.path)}.
          Ensure that the procedure is correctly defined and matches the expected contract.
        `);
			match.procedure = createContractedProcedure(maybeProcedure, match.contract);
		}
		return {
			path: match.path,
			procedure: match.procedure
		};
	}
};
var StandardRPCHandler = class extends StandardHandler {
	constructor(router, options = {}) {
		const serializer = new StandardRPCSerializer(new StandardRPCJsonSerializer(options));
		const matcher = new StandardRPCMatcher(options);
		const codec = new StandardRPCCodec(serializer);
		super(router, matcher, codec, options);
	}
};
// main/rpc/shared/byte-array-serializer.ts
/** Byte arrays cross every transport as base64 text of type 21. Each process brings its own codec. */
var byteArraySerializer = ({ encode, decode }) => ({
	type: 21,
	condition: (value) => value instanceof Uint8Array,
	serialize: encode,
	deserialize: decode
});
// main/rpc/byte-arrays.ts
/** Byte arrays in calls, by Node's own fast codec. Every handler and link of this process needs it. */
var byteArrays = byteArraySerializer({
	encode: ({ buffer, byteOffset, byteLength }) => Buffer.from(buffer, byteOffset, byteLength).toString("base64"),
	decode: (text) => new Uint8Array(Buffer.from(text, "base64"))
});
// main/rpc/log-rpc-error.ts
/** The error of a call that is refused for its form carries all that was sent, which may hold passwords. */
function logRpcError(source, error) {
	const { cause } = Object(error);
	if (cause instanceof ValidationError) console.error(source, cause.message, cause.issues);
	else console.error(source, error);
}
// main/agents/mcp/mcp-files.ts
var isWindows = process.platform === "win32";
var findFile = (name) => path.join(os$1.homedir(), ".quillkite", name);
var tokenFile = (orgId) => findFile(`mcp-token-${encodeURIComponent(orgId)}`);
var announcementFile = (orgId) => findFile(`mcp-server-${encodeURIComponent(orgId)}.json`);
/** The token that an organization keeps: agents were set up with it. Deleting its file gives it another one. */
async function loadOrCreateToken(orgId) {
	const file = tokenFile(orgId);
	const folder = path.dirname(file);
	await mkdir(folder, {
		recursive: true,
		mode: 448
	});
	if (!isWindows) await chmod(folder, 448);
	const token = randomBytes(16).toString("base64url");
	try {
		await writeFile(file, token, {
			flag: "wx",
			mode: 384
		});
		return token;
	} catch (error) {
		if (error.code !== "EEXIST") throw error;
	}
	if (!isWindows) await chmod(file, 384);
	const text = (await readFile(file, "utf8")).trim();
	if (text !== "") return readToken(text);
	await writeFile(file, token);
	return token;
}
function readToken(text) {
	if (/^[\w-]{22}$/.test(text)) return text;
	if (/^[\da-f]{64}$/.test(text)) return Buffer.from(text.slice(0, 32), "hex").toString("base64url");
	throw new Error("Invalid MCP token file");
}
/** Tells tools on this computer where the server of an organization listens. Gives the file's path. */
async function announceServer(orgId, port) {
	const file = announcementFile(orgId);
	const announcement = {
		name: `quillkite-${orgId}`,
		instanceId: orgId,
		transport: "http",
		host: "localhost",
		port,
		pid: process.pid,
		startedAt: (/* @__PURE__ */ new Date()).toISOString(),
		version: "1.0.0"
	};
	await writeFile(file, JSON.stringify(announcement, null, 2));
	return file;
}
async function withdrawAnnouncement(orgId) {
	await rm(announcementFile(orgId), { force: true }).catch((error) => {
		console.warn("The MCP server is gone, but its announcement stays", error);
	});
}
// main/agents/mcp/mcp-server-service.ts
/** Runs of the command and of the pages go on. */
var interruptAgentRuns = suspend(() => forEach([...runningInstances].filter(([, { runId }]) => runId.startsWith("mcp-")), ([instanceId, run]) => map$1(interruptRun(run, "mcp-server-stopped"), () => clearRunningInstance(instanceId, run.runId)), {
	concurrency: "unbounded",
	discard: true
}));
/** The one server through which local AI agents work, always with one organization. */
var MCPServerService = class MCPServerService extends Service()("MCPServerService") {
	static layer = effect(MCPServerService, gen(function* () {
		const services = yield* context();
		const turn = yield* make$3(1);
		let running;
		const start = async (orgId) => {
			const token = await loadOrCreateToken(orgId);
			const { startMcpHttpServer } = await import("./mcp-http-server-CaUY40Pk.js");
			const run = runPromiseWith(services);
			const tools = new AbortController();
			const server = await startMcpHttpServer({
				token,
				run: (call) => run(provideService(call, MCPOrgContext, { orgId }), { signal: tools.signal }),
				prepare: () => void run(ignore(loadOrgDocuments(orgId)))
			});
			try {
				console.info(`MCP server announced at ${await announceServer(orgId, server.port)}`);
			} catch (error) {
				await server.close();
				throw error;
			}
			return {
				...server,
				orgId,
				token,
				tools
			};
		};
		const stopRunning = gen(function* () {
			if (!running) return;
			const { close, orgId, tools } = running;
			running = void 0;
			tools.abort();
			yield* promise(close);
			yield* interruptAgentRuns;
			yield* promise(() => withdrawAnnouncement(orgId));
			yield* logInfo("MCP server stopped");
		});
		return {
			startForOrg: (orgId) => turn.withPermit(gen(function* () {
				if (running?.orgId === orgId) {
					yield* logInfo(`MCP server already running for org ${orgId} on port ${running.port}`);
					return running.port;
				}
				if (running) yield* logInfo("Stopping existing MCP server for different org");
				yield* stopRunning;
				running = yield* tryPromise({
					try: () => start(orgId),
					catch: (error) => error
				});
				yield* logInfo(`MCP server started for org ${orgId} on port ${running.port}`);
				return running.port;
			})),
			stop: turn.withPermit(stopRunning),
			getStatus: sync(() => {
				if (!running) return { running: false };
				const { port, token, orgId } = running;
				return {
					running: true,
					port,
					token,
					orgId
				};
			})
		};
	}));
};
// main/exports/export-progress-service.ts
/** Tells every window how the running syncs get on. */
var exportSyncEvents = new EventEmitter();
/** A destination is in here for as long as its sync runs. */
var ExportProgressService = class ExportProgressService extends Service()("ExportProgressService") {
	static layer = sync$1(ExportProgressService, () => {
		const progresses = /* @__PURE__ */ new Map();
		const currentState = () => ({
			syncingDestinationIds: [...progresses.keys()],
			progressMap: Object.fromEntries(progresses)
		});
		const emit = () => void exportSyncEvents.emit("sync-state-changed", currentState());
		return {
			setProgress: (progress) => sync(() => {
				progresses.set(progress.destinationId, progress);
				emit();
			}),
			getProgress: (destinationId) => sync(() => progresses.get(destinationId) ?? null),
			clearProgress: (destinationId) => sync(() => {
				progresses.delete(destinationId);
				emit();
			}),
			getSyncingDestinationIds: sync(() => [...progresses.keys()]),
			getCurrentState: sync(currentState)
		};
	});
};
// main/logging/step-tree-logger.ts
var reset = "\x1B[0m";
var bold = "\x1B[1m";
var grey = "\x1B[90m";
var yellow = "\x1B[33m";
var green = "\x1B[32m";
var blue = "\x1B[34m";
var maxValueLength = 24;
function drawBranches(levels) {
	return levels.map(([index, length], level) => {
		const isLastSibling = index === length - 1;
		if (level === levels.length - 1) return isLastSibling ? "└─ " : "├─ ";
		return isLastSibling ? "   " : "│  ";
	}).join("");
}
function toText(value) {
	if (typeof value === "string") return value;
	if (value instanceof Error) return value.stack ?? value.message;
	return JSON.stringify(value) ?? String(value);
}
function drawField([name, value]) {
	const text = toText(value);
	return `${name}: ${text.length > maxValueLength ? `${text.slice(0, maxValueLength)}...` : text}`;
}
function drawRecord(message, { depth, step }) {
	const levels = depth.flatMap((entry) => "index" in entry ? [[entry.index, entry.length]] : []);
	if (message === "Running") {
		const [index, length] = levels.at(-1) ?? [0, 1];
		const { action, ...fields } = step;
		const position = `${reset}${index + 1}${grey}/${length}${reset}`;
		const drawnFields = Object.entries(fields).map(drawField).join(" ");
		return `${grey}${drawBranches(levels)}${position} ${bold}${yellow}⚡️${action}${reset} ${grey}${drawnFields}${reset}`;
	}
	const colour = (message.includes("✔️") ? green : "") + (message.includes("/") ? blue : "");
	return `${grey}${drawBranches([...levels, [0, 2]])}${colour}${message}${reset}`;
}
/**
* Makes one line of every record. What a plugin step logs is drawn as a branch
* of the plugin's steps, so that a run reads as an outline.
*/
function makeStepTreeLogger(output) {
	return make$1(({ message, logLevel, fiber }) => {
		const values = [message].flat();
		const annotations = fiber.getRef(CurrentLogAnnotations);
		if (annotations.depth && annotations.step) output(drawRecord(values[0] === "Running" ? "Running" : values.map(toText).join(" "), annotations));
		else output(`[${logLevel}] ${values.map(toText).join(" ")}${logLevel === "Debug" ? "" : reset}`);
	});
}
// main/logging/run-log-sink.ts
/** Every log line of the main process, for those who watch a run live. */
var debugLogBus = new EventEmitter();
var runLogSink = makeStepTreeLogger((message) => debugLogBus.emit("log", {
	level: "",
	message
}));
// main/runs/history/notify-run-history-entry.ts
/** Tells the maker's web API of a new entry. The entry is stored whatever becomes of this. */
async function notifyRunHistoryEntry(entryId, organization, account) {
	const { webApi } = await getServiceAddresses();
	if (!webApi) return;
	const { $jazz, name } = organization;
	try {
		await (await fetch(new URL("/api/insert", webApi), {
			method: "POST",
			headers: { "Content-Type": "application/json" },
			body: JSON.stringify({
				type: "scrape",
				data: { entryId },
				userId: account.$jazz.id,
				userName: account.profile.$isLoaded ? account.profile.name : void 0,
				orgId: $jazz.id,
				orgName: name,
				orgGroupId: $jazz.owner.$jazz.id,
				orgServerStateId: $jazz.raw.get("serverState")
			})
		})).json();
	} catch (error) {
		console.error("The web API was not told of a new history entry", error);
	}
}
// main/runs/history/run-history-persistence.ts
var PersistRunHistoryError = class extends TaggedError("PersistRunHistoryError") {};
var depth = {
	runHistory: true,
	preferences: { $onError: "catch" },
	serverState: {
		runHistory: true,
		$onError: "catch"
	}
};
/** Remembers finished runs for the members of the organization and for the maker's support. */
var RunHistoryPersistence = class RunHistoryPersistence extends Service()("RunHistoryPersistence") {
	static layer = effect(RunHistoryPersistence, gen(function* () {
		const jazz = yield* MainJazzClient;
		const configs = yield* InstanceConfigStore;
		const persist = fn("persistRunHistory")(function* (input) {
			const account = yield* jazz.getAccount;
			const organization = yield* jazz.loadOrganization(input.orgId, depth);
			const mailConfig = input.pluginId === "mail" ? yield* configs.get(input.instanceId).pipe(orElseSucceed(() => void 0)) : void 0;
			return yield* tryPromise({
				try: async () => {
					const entry = await createEntry(input, organization, describeOptions(input, mailConfig));
					const instance = await addToLists(entry, organization, account);
					await waitForSync(entry, organization, instance);
					await notifyRunHistoryEntry(entry.$jazz.id, organization, account);
					return { entryId: entry.$jazz.id };
				},
				catch: (cause) => cause
			});
		});
		return { persistRunHistory: (input) => persist(input).pipe(mapError((cause) => new PersistRunHistoryError({ cause })), catch_(({ cause }) => {
			console.error("Failed to create history entry:", cause);
			return succeed({});
		})) };
	}));
};
var loadedServerState = ({ serverState }) => serverState?.$isLoaded ? serverState : void 0;
async function createEntry(input, organization, runOptions) {
	const serverState = loadedServerState(organization);
	const owner = (serverState ?? organization).$jazz.owner;
	const { result, duration, startedAt, error, state, html, screenshot } = input;
	const counts = state?.documentResult && onlyCounts(state.documentResult);
	const withPage = wantsPage(result, counts) && isReporting(organization);
	return RunHistoryEntry.create({
		result,
		duration,
		startedAt,
		finishedAt: /* @__PURE__ */ new Date(),
		errorMessage: error,
		documentsFound: { invoices: counts },
		runOptions,
		orgServerState: serverState,
		stateFilestream: state && await jsonFileStream(redactSecrets(state), owner),
		pluginSchemaFilestream: await jsonFileStream(input.plugin, owner),
		htmlFilestream: withPage && html ? await htmlFileStream(html, owner) : void 0,
		screenshot: withPage && screenshot ? await storeScreenshot(screenshot, owner) : void 0,
		pluginId: input.pluginId,
		instanceId: input.instanceId,
		isLocalPlugin: input.isLocalPlugin,
		org: input.orgId,
		checkAuthResult: input.checkAuthResult,
		startAuthResult: input.startAuthResult,
		getConfigOptionsResult: input.getConfigOptionsResult
	}, owner);
}
/** A run's state knows more of its documents than the entry holds. */
var onlyCounts = ({ new: added, alreadyExist, outOfRange, failed }) => ({
	new: added,
	alreadyExist,
	outOfRange,
	failed
});
var isReporting = ({ preferences }) => !preferences?.$isLoaded || preferences.autoReportIssues !== false;
/** A run that found nothing, or could not store what it found, needs looking into like a failed one. */
function wantsPage(result, counts) {
	if (result !== "success") return true;
	return counts !== void 0 && (counts.failed > 0 || Object.values(counts).every((count) => count === 0));
}
async function storeScreenshot(screenshot, owner) {
	try {
		return await screenshotToImage(screenshot, owner);
	} catch (error) {
		console.error("Failed to create run history screenshot image:", error);
		return;
	}
}
function describeOptions(input, mailConfig) {
	return {
		startDate: input.effectiveStartDate.toDateString(),
		debug: input.devMode ?? false,
		healWithAgent: input.healWithAgent ? true : void 0,
		config: input.pluginId === "mail" ? describeMailbox(mailConfig) : void 0
	};
}
function describeMailbox({ mailboxes = ["INBOX"], type = "imap", sharedMailbox } = {}) {
	return {
		mailboxes: [mailboxes].flat().map(String),
		type: String(type),
		sharedMailbox: sharedMailbox === void 0 ? void 0 : String(sharedMailbox)
	};
}
/** Gives the integration's record when there still is one. */
async function addToLists(entry, organization, loadAs) {
	if (organization.runHistory?.$isLoaded) organization.runHistory.$jazz.push(entry);
	try {
		const history = loadedServerState(organization)?.runHistory;
		if (history?.$isLoaded) history.$jazz.push(entry);
	} catch (error) {
		console.error("Failed to push history entry to server state:", error);
	}
	if (!entry.instanceId) return void 0;
	const instance = await PluginInstance.load(entry.instanceId, {
		loadAs,
		resolve: { runHistory: true }
	});
	if (!instance.$isLoaded) return void 0;
	instance.runHistory.$jazz.push(entry);
	return instance;
}
async function waitForSync(entry, organization, instance) {
	const [historyEntry, org, ...others] = await Promise.allSettled([
		entry.$jazz.waitForSync({ timeout: 1e4 }),
		organization.$jazz.waitForSync({ timeout: 6e3 }),
		instance?.$jazz.waitForSync({ timeout: 6e3 })
	]);
	if ([
		historyEntry,
		org,
		...others
	].every(({ status }) => status === "fulfilled")) return;
	console.error("History Sync Failed", {
		entryId: entry.$jazz.id,
		orgId: organization.$jazz.id,
		historyEntry,
		org
	});
}
// main/rpc/main-runtime.ts
var loggerLayer = layer([
	makeStepTreeLogger((line) => process.stdout.write(`${line}\n`)),
	makeStepTreeLogger(appendLogLine),
	runLogSink
]);
/** Makes each service once. What a service needs is provided here, beside it. */
var servicesLayer = MCPServerService.layer.pipe(provideMerge(mergeAll(ExportProgressService.layer, InvoiceDocumentPersistence.layer, OpenBrowserWindows.layer, PluginConfigService.layer, PluginStatusHandler.layer, PluginsProvider.layer, RunHistoryPersistence.layer, UserInputAwaiter.layer)), provideMerge(SharedSecretProvider.layer), provideMerge(mergeAll(InstanceConfigStore.layer, MainJazzClient.layer, PdfAnalysis.layer)), provideMerge(loggerLayer));
var mainRuntime;
/** Start-up calls it once, before anything runs an effect. */
function startMainRuntime(desktop) {
	mainRuntime = make(provideMerge(servicesLayer, succeed$1(Desktop, desktop)));
}
/** Runs an effect with the services of the process, until the signal stops it; rejects with its failure. */
async function runMain(effect, options) {
	if (!mainRuntime) throw new Error("The services of the main process have not started yet");
	return mainRuntime.runPromise(effect, options);
}
// main/rpc/procedure.ts
/** Base of every procedure. Without it callers would read "Internal server error" for each failure. */
var procedure$1 = os.$context().use(async ({ next }) => {
	try {
		return await next();
	} catch (error) {
		if (error instanceof ORPCError || !(error instanceof Error)) throw error;
		const { _tag, description } = error;
		throw new ORPCError("INTERNAL_SERVER_ERROR", {
			message: error.message,
			data: {
				_tag,
				description
			},
			cause: error
		});
	}
});
// main/rpc/account-procedures.ts
/** The `account` namespace: where the account's records are, and what this device keeps beside them. */
function createAccountProcedures() {
	return {
		getServiceAddresses: procedure$1.handler(async () => ({
			...await getServiceAddresses(),
			isHealAgentOff: isHealAgentOff()
		})),
		signOut: procedure$1.handler(async () => {
			await runMain(MainJazzClient.use((jazz) => jazz.clearCredentials));
			return null;
		}),
		/** For a deleted account. Removes as much as possible, also when a part fails. */
		clearLocalData: procedure$1.handler(async ({ context }) => {
			const errors = (await Promise.allSettled([
				runMain(InstanceConfigStore.use((configs) => configs.clear)),
				runMain(MainJazzClient.use((jazz) => jazz.forgetAccount)),
				context.shell.clearSessions(),
				clearMailboxMemories(),
				Promise.resolve().then(() => settings$1.delete("mcpEnabled")),
				Promise.resolve().then(() => settings$1.delete("mcpOrgId"))
			])).flatMap((result) => result.status === "rejected" ? [String(result.reason)] : []);
			return errors.length === 0 ? { success: true } : {
				success: false,
				error: errors.join("\n")
			};
		})
	};
}
// main/rpc/app-procedures.ts
/** The part of the `app` namespace that concerns the program as a whole. */
function createAppProcedures() {
	return {
		setLanguage: procedure$1.input(languageSchema).handler(({ input }) => setLanguage(input)),
		getLogInfo: procedure$1.handler(() => ({
			logFilePath: currentLogFile() ?? null,
			logDirectory: logFolder
		})),
		openLogDirectory: procedure$1.handler(async ({ context }) => {
			await openLogFolder(context.shell);
			return {
				success: true,
				path: logFolder
			};
		}),
		getPrinterAvailability: procedure$1.handler(async ({ context }) => {
			try {
				const { length: count } = await context.shell.printers();
				return {
					available: count > 0,
					count
				};
			} catch (error) {
				console.error("Failed to read printer availability", error);
				return {
					available: false,
					count: 0
				};
			}
		}),
		openInBrowser: procedure$1.input(object({ url: string() })).handler(async ({ input, context }) => {
			await context.shell.openExternal(input.url);
			return null;
		}),
		setThemeVibrancy: procedure$1.input(object({ theme: themeSchema })).handler(({ input: { theme }, context }) => {
			context.shell.setTheme(theme);
			if (settings$1.get("theme") !== theme) settings$1.set({ theme });
			return null;
		})
	};
}
// main/rpc/attributes-procedures.ts
var text$2 = string().trim().min(1);
var ofOrganization$1 = object({ orgId: string() });
var ofAttribute = ofOrganization$1.extend({ key: string() });
var ofDocument = ofAttribute.extend({ documentId: string() });
/** The `attributes` namespace: scripts define an organization's own attributes and fill them in. */
function createAttributesProcedures() {
	return {
		list: procedure$1.input(ofOrganization$1).handler(async ({ input: { orgId } }) => {
			const { definitions } = await runMain(loadAttributeDefinitions(orgId));
			return { attributes: definitions.map(describeAttribute) };
		}),
		create: procedure$1.input(ofOrganization$1.extend({
			name: text$2,
			type: _enum(attributeTypes),
			key: string().regex(/^[a-z][a-z0-9_]*$/).optional(),
			enumValues: array(text$2).optional(),
			aiEnabled: boolean().default(false),
			prompt: string().optional()
		})).handler(async ({ input }) => ({ attribute: await runMain(createAttribute(input)) })),
		rename: procedure$1.input(ofAttribute.extend({ name: text$2 })).handler(async ({ input: { orgId, key, name } }) => ({ attribute: await runMain(renameAttribute(orgId, key, name)) })),
		delete: procedure$1.input(ofAttribute).handler(async ({ input: { orgId, key } }) => {
			await runMain(deleteAttribute(orgId, key));
			return {
				key,
				deleted: true
			};
		}),
		setValue: procedure$1.input(ofDocument.extend({ value: string() })).handler(({ input: { value, ...target } }) => runMain(setAttributeValue(target, value))),
		clearValue: procedure$1.input(ofDocument).handler(({ input }) => runMain(clearAttributeValue(input)))
	};
}
// main/rpc/bus-event-stream.ts
/**
* A procedure that streams what `subscribe` pushes, in order and without loss.
* `subscribe` returns the function that ends it; it may push a first value at once.
*/
function busEventStream(subscribe) {
	return procedure$1.handler(({ signal, context }) => {
		const publisher = new EventPublisher({ maxBufferedEvents: 1e400 });
		const events = publisher.subscribe("event", { signal });
		const unsubscribe = subscribe((event) => publisher.publish("event", event), context);
		signal?.addEventListener("abort", unsubscribe, { once: true });
		return events;
	});
}
// main/rpc/browser-procedures.ts
var ofTab = procedure$1.input(object({ tabId: string() }));
var batchStatus = _enum([
	"queued",
	"checking",
	"ready",
	"active",
	"scraping",
	"completed",
	"failed",
	"skipped"
]);
var batchPhase = _enum([
	"check-auth",
	"start-auth",
	"scrape"
]).optional();
/** For commands that have no answer: the next snapshot shows what they did. */
var command = (run) => ({ context }) => {
	run(context.collectionBrowser);
	return null;
};
var tabCommand = (run) => ({ input, context }) => {
	run(context.collectionBrowser, input.tabId);
	return null;
};
var streamTabIds = (event) => busEventStream((push, { collectionBrowser: { events } }) => {
	events.on(event, push);
	return () => events.off(event, push);
});
/** The `browser` namespace: what pages see of the collection browser, and what the user does with it. */
function createBrowserProcedures() {
	return {
		state: busEventStream((push, { collectionBrowser: { events, snapshot } }) => {
			push(snapshot);
			events.on("state", push);
			return () => events.off("state", push);
		}),
		reportIssueRequests: streamTabIds("report-issue"),
		signInConfirmations: streamTabIds("sign-in-confirmed"),
		show: procedure$1.input(object({ tabId: string().optional() }).optional()).handler(({ input, context }) => context.collectionBrowser.visibility.show(input)),
		hide: procedure$1.handler(command((browser) => browser.visibility.hide())),
		toggle: procedure$1.handler(command((browser) => browser.visibility.toggle())),
		focusMainWindow: procedure$1.handler(command((browser) => browser.visibility.focusMainWindow())),
		selectTab: ofTab.handler(tabCommand((browser, tabId) => browser.visibility.selectTab(tabId))),
		closeTab: ofTab.handler(tabCommand((browser, tabId) => browser.closeTab(tabId))),
		toggleDevTools: ofTab.handler(tabCommand((browser, tabId) => browser.toggleDevTools(tabId))),
		reportIssue: ofTab.handler(tabCommand((browser, tabId) => browser.reportIssue(tabId))),
		confirmSignIn: ofTab.handler(tabCommand((browser, tabId) => browser.confirmSignIn(tabId))),
		navigate: procedure$1.input(object({
			tabId: string(),
			action: _enum([
				"back",
				"forward",
				"reload",
				"stop",
				"url"
			]),
			url: string().optional()
		})).handler(({ input: { tabId, action, url }, context }) => {
			context.collectionBrowser.navigate(tabId, action, url);
			return null;
		}),
		claimEmbeddedSurface: procedure$1.handler(command((browser) => browser.visibility.claimEmbeddedSurface())),
		releaseEmbeddedSurface: procedure$1.handler(command((browser) => browser.visibility.releaseEmbeddedSurface())),
		setBatch: procedure$1.input(array(object({
			instanceId: string(),
			label: string(),
			status: batchStatus,
			phase: batchPhase
		}))).handler(({ input, context }) => {
			context.collectionBrowser.setBatch(input);
			return null;
		}),
		updateBatchItem: procedure$1.input(object({
			instanceId: string(),
			status: batchStatus,
			phase: batchPhase
		})).handler(({ input: { instanceId, status, phase }, context }) => {
			context.collectionBrowser.updateBatchItem(instanceId, status, phase);
			return null;
		}),
		finishBatch: procedure$1.handler(command((browser) => browser.finishBatch()))
	};
}
// main/rpc/cli-procedures.ts
/** The `cli` namespace, for pages alone: no script decides whether scripts may reach the program. */
function createCliProcedures() {
	return {
		getStatus: procedure$1.handler(() => getCliStatus()),
		setEnabled: procedure$1.input(object({ enabled: boolean() })).handler(({ input: { enabled }, context: { cliServerControl } }) => setCliEnabled(enabled, cliServerControl))
	};
}
// main/exports/destinations/service-hosts.ts
var hosts = {
	buchhaltungsbutler: "https://webapp.buchhaltungsbutler.de",
	lexware: "https://api.lexware.io",
	sevdesk: "https://my.sevdesk.de",
	"datev-login": "https://login.datev.de",
	"datev-api": "https://api.datev.de",
	"datev-sandbox-api": "https://sandbox-api.datev.de",
	"datev-documents": "https://accounting-documents.api.datev.de"
};
/** At the service itself, or at its stand-in when the environment names one. */
function serviceUrl(service, path) {
	const standIns = process.env.QUILLKITE_EXPORT_SERVICES_URL;
	return `${standIns ? `${standIns}/${service}` : hosts[service]}${path}`;
}
// main/exports/destinations/datev/datev-settings.ts
/** The service sends the user's browser there after the sign-in; it knows this port only. */
var datevLoopbackPort = 42815;
var datevScopes = [
	"openid",
	"profile",
	"email",
	"accounting:documents",
	"accounting:documents:read",
	"accounting:documents:read-write",
	"accounting:documents:write",
	"datev:accounting:documents",
	"accounting:clients",
	"accounting:clients:read",
	"accounting:clients:read-write",
	"datev:accounting:clients"
];
/** Under which name and where this program talks to DATEV. The sandbox unless the environment says otherwise. */
async function readDatevSettings() {
	const { DATEV_CLIENT_ID, DATEV_CLIENT_SECRET, DATEV_TOKEN_PROXY_URL, DATEV_SANDBOX, DATEV_REDIRECT_URI } = process.env;
	const useSandbox = DATEV_SANDBOX !== "0";
	const { webApi } = await getServiceAddresses();
	const ofWebApi = (path) => webApi && new URL(path, webApi).href;
	const sandbox = useSandbox ? "sandbox" : "";
	return {
		clientId: DATEV_CLIENT_ID ?? "",
		clientSecret: DATEV_CLIENT_SECRET ?? "",
		useSandbox,
		/** Keeps the secret for us and exchanges codes for tokens. */
		tokenProxyUrl: DATEV_TOKEN_PROXY_URL ?? ofWebApi("/api/datev/token"),
		redirectUri: DATEV_REDIRECT_URI ?? (useSandbox ? void 0 : ofWebApi("/api/datev/callback")) ?? `http://localhost:42815/callback`,
		authorizeUrl: serviceUrl("datev-login", `/openid${sandbox}/authorize`),
		tokenUrl: serviceUrl(useSandbox ? "datev-sandbox-api" : "datev-api", "/token"),
		documentsUrl: serviceUrl("datev-documents", `/platform${useSandbox ? "-sandbox" : ""}/v2`)
	};
}
// main/exports/destinations/delivery.ts
/** Why a destination did not take a document, in the words that the user reads. */
var DeliveryError = class extends TaggedError("DeliveryError") {};
// main/exports/destinations/service-request.ts
/** What a failure says; that of a request hides behind "fetch failed". */
function describeRequestFailure(error) {
	if (!(error instanceof Error)) return String(error);
	const { cause, message } = error;
	const { message: reason, code } = Object(cause);
	return [
		reason,
		code,
		message
	].find(Boolean) ?? error.name;
}
/** Sends a request and reads its answer. Ends with whoever gives up waiting for it. */
var sendRequest = (url, request) => tryPromise({
	try: async (signal) => {
		const send = (redirect) => fetch(url, {
			...request,
			signal,
			redirect
		});
		let answer = await send(request.body === void 0 ? "follow" : "manual");
		if (answer.status === 307 || answer.status === 308) answer = await send("follow");
		const { status, statusText, headers } = answer;
		return {
			status,
			statusText,
			headers,
			text: await answer.text()
		};
	},
	catch: (error) => new DeliveryError({ message: describeRequestFailure(error) })
});
var pdfForm = (field, pdf, filename, form = new FormData()) => {
	form.append(field, new Blob([new Uint8Array(pdf)], { type: "application/pdf" }), filename);
	return form;
};
/** Undefined for HTML, an empty answer and all else that is no JSON. */
function parseJson(text) {
	try {
		return JSON.parse(text);
	} catch {
		return;
	}
}
/** A page for people where an answer for programs should be: something on the way, such as a sign-in, has taken it. */
var isWebPage = (text) => /^\s*</.test(text);
/** What a person would read on the page that a message holds: many servers tell their troubles on one. */
var readPage = (message) => /<(!doctype|html)\b/i.test(message) ? message.replaceAll(/<(style|script|title)\b[^]*?(<\/\1>|$)|<[^>]*(>|$)/gi, " ").replaceAll(/\s+/g, " ").trim() : message;
var maxRetryDelayMs = 6e4;
/** How long a service wants to be left alone: so many seconds, or until a date. */
function parseRetryAfter(text) {
	if (!text) return void 0;
	const delayMs = Number.isNaN(Number(text)) ? Date.parse(text) - Date.now() : Number(text) * 1e3;
	return Number.isNaN(delayMs) ? void 0 : Math.min(Math.max(delayMs, 0), maxRetryDelayMs);
}
var maxRetries = 3;
/** Where the service does not say. */
var defaultRetryDelayMs = 5e3;
var isBusy = ({ status }) => status === 429 || status === 503;
/** Sends again, up to three times, while the service is busy; then its last answer counts. */
var sendPatiently = fnUntraced(function* (send, name) {
	for (let attempt = 1;; attempt++) {
		const answer = yield* send;
		if (attempt > maxRetries || !isBusy(answer)) return answer;
		const delay = parseRetryAfter(answer.headers.get("retry-after")) ?? defaultRetryDelayMs;
		const progress = `attempt ${attempt}/${maxRetries}`;
		yield* logInfo(`${name}: rate limited (${answer.status}), retrying in ${delay}ms (${progress})`);
		yield* sleep(delay);
	}
});
// main/exports/destinations/datev/datev-sign-in.ts
var tokensSchema = object({
	access_token: string(),
	refresh_token: string().optional(),
	/** In seconds. */
	expires_in: number().optional()
});
var datevTokenExpiry = ({ expires_in: seconds }) => seconds === void 0 ? void 0 : Date.now() + seconds * 1e3;
/** Has the user sign in at DATEV. */
var signInToDatev = fn("signInToDatev")(function* () {
	const settings = yield* promise(readDatevSettings);
	const { clientId, redirectUri } = settings;
	if (clientId === "") return yield* new DeliveryError({ message: "DATEV is not configured. Set DATEV_CLIENT_ID to enable the integration." });
	const { verifier, challenge } = generatePKCECodes();
	const state = randomHex();
	const query = Object.entries({
		client_id: clientId,
		response_type: "code",
		redirect_uri: redirectUri,
		scope: datevScopes.join(" "),
		code_challenge: challenge,
		code_challenge_method: "S256",
		state,
		nonce: randomHex()
	}).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
	const url = `${settings.authorizeUrl}?${query.join("&")}`;
	const { code } = yield* authorizeInBrowser({
		createUrl: () => url,
		state,
		port: datevLoopbackPort
	});
	return yield* requestTokens(settings, "Failed to get tokens", {
		grant_type: "authorization_code",
		code,
		redirect_uri: redirectUri,
		code_verifier: verifier
	});
});
var refreshDatevToken = fn("refreshDatevToken")(function* (refreshToken) {
	return yield* requestTokens(yield* promise(readDatevSettings), "Failed to refresh token", {
		grant_type: "refresh_token",
		refresh_token: refreshToken
	});
});
/** At DATEV itself for those who have a secret, else through the maker's server, which adds its own. */
var requestTokens = fnUntraced(function* ({ clientId, clientSecret, tokenUrl, tokenProxyUrl, useSandbox }, errorPrefix, fields) {
	if (!clientSecret && !tokenProxyUrl) return yield* new DeliveryError({ message: `${errorPrefix}: the service for DATEV sign-ins cannot be reached` });
	const answer = yield* clientSecret ? sendRequest(tokenUrl, {
		method: "POST",
		headers: {
			"Content-Type": "application/x-www-form-urlencoded",
			Authorization: `Basic ${Buffer.from(`${clientId}:${clientSecret}`).toString("base64")}`
		},
		body: new URLSearchParams(fields).toString()
	}) : sendRequest(tokenProxyUrl ?? "", {
		method: "POST",
		headers: { "Content-Type": "application/json" },
		body: JSON.stringify({
			...fields,
			sandbox: useSandbox
		})
	});
	const json = parseJson(answer.text);
	const tokens = tokensSchema.safeParse(json).data;
	if (answer.status < 300 && tokens) return tokens;
	const { error, error_description: description } = Object(json);
	const reason = [error, description].filter((text) => typeof text === "string" && text !== "").join(": ");
	return yield* new DeliveryError({
		message: `${errorPrefix}: ${answer.statusText} - ${reason || "Unknown error"}`,
		statusCode: answer.status
	});
});
// main/rpc/datev-procedures.ts
/** The part of the `oauth` namespace that connects DATEV. */
function createDatevProcedures() {
	return { startDatevOAuth: procedure$1.handler(() => runMain(signInToDatev().pipe(map$1((tokens) => ({
		accessToken: tokens.access_token,
		refreshToken: tokens.refresh_token ?? "",
		tokenExpiresAt: datevTokenExpiry(tokens)
	})), tapError(({ message }) => logError("DATEV OAuth Error:", message))))) };
}
// main/rpc/debug-procedures.ts
/** The `debug` namespace: what runs write into the log, as it comes. */
function createDebugProcedures() {
	return { logs: busEventStream((push) => {
		debugLogBus.on("log", push);
		return () => void debugLogBus.off("log", push);
	}) };
}
// main/plugin-format/shortened-value.ts
var isShortened = (value) => typeof value === "object" && value !== null && "shortenedTo" in value;
// main/runs/run-step-in-window.ts
var DebuggerStepError = class extends TaggedError("DebuggerStepError") {
	message = "Debugger step failed";
	get description() {
		return formatErrorText(this.cause);
	}
};
/** By instance: the tab stays open for the next step that the developer tries. */
var openScopes = /* @__PURE__ */ new Map();
/** Runs one step in the page as it is now. No run state learns of it. */
var runStepInWindow = fnUntraced(function* (request) {
	const { pluginId, instanceId, browserContextId, step, state = {} } = request;
	const { depth = [{
		type: "step",
		index: 0,
		length: 1
	}] } = request;
	const scope = yield* make$2();
	const tabServices = tabServicesLayer({
		contextId: browserContextId ?? `${pluginId}-${instanceId}`,
		uniqueId: instanceId,
		enableNetworkCapture: usesNetworkCapture([step])
	});
	const tab = yield* buildWithScope(tabServices, scope).pipe(onError$1(() => close(scope, void_)));
	const earlier = openScopes.get(instanceId);
	openScopes.set(instanceId, scope);
	if (earlier) yield* close(earlier, void_);
	const mask = yield* PluginConfigService.use((configs) => configs.getSecretMask(instanceId));
	const queue = yield* unbounded();
	return yield* gen(function* () {
		yield* logInfo("Running plugin", runningInstances.get(instanceId)?.runId);
		if (step.action === "extractAll") yield* logInfo("Extracting all overwrite");
		const browser = yield* AutomationBrowser;
		const stepAlone = withoutIterations(step);
		yield* refuseShortened(stepAlone, state);
		const value = yield* executeStep(stepAlone, {
			depth,
			scopedState: state
		}, browser);
		const result = yield* transformItems(step, value, state);
		yield* logInfo("Result", result);
		return result;
	}).pipe(catchTag("SkipSteps", () => void_$1), tapError((error) => logError("Error running in window", formatErrorText(error))), mapError((cause) => new DebuggerStepError({ cause })), provideStepRunState, provideDocumentQueue(queue), provideKnownDocuments(succeed([])), provideScrapeConfig({
		instanceId,
		devMode: true
	}, mask), provideServiceEffect(Debugger, makeDebugger), provide$1(PluginStatusHandler.silentLayer), provide$1(tab));
});
/** Of a list the developer wants to see the items, not what is done with them. */
function withoutIterations(step) {
	if (step.action !== "extractAll") return step;
	const { script, selector = "", fields, iframe } = step;
	return {
		action: "runJs",
		script: script ?? extractAllScript(selector, fields),
		iframe
	};
}
/** With the beginning of a value a step may do something else than in its run. */
var refuseShortened = (step, state) => {
	const shortened = Array.from(JSON.stringify(step).matchAll(/\{\{\s*([^\s.{}]+)/g), ([, name = ""]) => name).find((name) => isShortened(readEntry(state, name)));
	return shortened === void 0 ? void_$1 : fail(`"${shortened}" was too large to be kept with the run. Run the plugin up to this step instead.`);
};
function transformItems(step, items, state) {
	if (step.action !== "extractAll" || !step.fields || !Array.isArray(items)) return succeed(items);
	const { fields } = step;
	const expand = (text) => expandTemplate(text, state);
	return forEach(items, (item) => applyFieldTransforms(item, fields, expand));
}
// main/rpc/debugger-procedures.ts
var ofInstance$2 = object({ instanceId: string() });
/** The `debugger` namespace: for those who develop a plugin in the tab of its integration. */
function createDebuggerProcedures() {
	return {
		runInWindow: procedure$1.input(object({
			pluginId: string(),
			instanceId: string(),
			browserContextId: string().optional(),
			step: stepFormat,
			depth: stepDepthFormat.optional(),
			state: record(string(), unknown()).optional()
		})).handler(({ input }) => runMain(runStepInWindow(input))),
		/** Lets a run go on that waits at its breakpoint. */
		next: procedure$1.input(ofInstance$2).handler(async ({ input: { instanceId } }) => {
			await runMain(runningInstances.get(instanceId)?.debuggerNext ?? void_$1);
			return null;
		}),
		setBrowserVisibility: procedure$1.input(ofInstance$2.extend({ visible: boolean() })).handler(({ input: { instanceId, visible }, context: { collectionBrowser } }) => {
			if (!visible) collectionBrowser.visibility.hide();
			else if (!collectionBrowser.visibility.show({ tabId: instanceId }).success) return {
				success: false,
				error: "No browser tab is open for this integration"
			};
			return { success: true };
		}),
		screenshot: procedure$1.input(ofInstance$2).handler(({ input: { instanceId } }) => runMain(runInIntegrationBrowser(instanceId, (browser) => browser.screenshot()))),
		html: procedure$1.input(ofInstance$2.extend({ selector: string().optional() })).handler(({ input: { instanceId, selector } }) => runMain(runInIntegrationBrowser(instanceId, (browser) => readCleanHtml(browser, selector)))),
		executeScript: procedure$1.input(ofInstance$2.extend({ script: string() })).handler(({ input: { instanceId, script } }) => runMain(runInIntegrationBrowser(instanceId, (browser) => tryScript(browser, script)))),
		network: procedure$1.input(ofInstance$2.extend({
			urlPattern: string().optional(),
			method: _enum([
				"GET",
				"POST",
				"PUT",
				"DELETE",
				"PATCH"
			]).optional(),
			limit: number().min(1).max(100).default(20),
			detailed: boolean().default(false)
		})).handler(({ input: { instanceId, ...query } }) => runMain(runInIntegrationBrowser(instanceId, (browser) => map$1(browser.getNetworkResponses(), (captured) => describeRequests(captured, query)))))
	};
}
// main/actions/integrations/describe-config.ts
/** By configuration key. The command reads the variables: credentials are no business of its parameters, which others see. */
var autofillEnvFields = {
	[autofillConfigKeys.username]: {
		field: "username",
		env: "QK_AUTOFILL_USERNAME"
	},
	[autofillConfigKeys.password]: {
		field: "password",
		env: "QK_AUTOFILL_PASSWORD"
	},
	[autofillConfigKeys.otp]: {
		field: "otpSecret",
		env: "QK_AUTOFILL_OTP_SECRET"
	}
};
/** What an integration wants to know of its account. The values stay where they are. */
var describeInstanceConfig = fnUntraced(function* (orgId, instanceId) {
	const { name, pluginId } = yield* findInstance(orgId, instanceId);
	const entry = (yield* findPlugins([pluginId])).get(pluginId);
	if (!entry) return yield* new PluginDevError({ message: `Plugin ${pluginId} not found` });
	if (entry.error !== void 0) return yield* new PluginDevError({ message: entry.error });
	const { plugin } = entry;
	const shown = Object.entries(plugin.configSchema ?? {}).filter(([, { hidden }]) => !hidden);
	return {
		integration: {
			id: instanceId,
			name,
			pluginId,
			pluginName: plugin.name
		},
		configFields: shown.map(([key, { title = key, type, required = false, description, default: preset }]) => ({
			key,
			title,
			type,
			required,
			description,
			default: preset
		})),
		autofillFields: Object.entries(autofillConfigFields(plugin.autofill)).map(([key, { title, type }]) => {
			const { field, env } = readEntry(autofillEnvFields, key) ?? {
				field: key,
				env: ""
			};
			return {
				field,
				key,
				title,
				type,
				env
			};
		})
	};
});
// main/actions/integrations/run-for-script.ts
/** Runs an integration for a script on this machine. Whatever goes wrong is told in the answer. */
var runForScript = ({ instanceId, ...request }) => findInstance(request.orgId, instanceId).pipe(flatMap((instance) => runIntegration(instance, {
	...request,
	caller: "cli"
})), catch_(({ message }) => succeed({
	result: "error",
	error: message
})), map$1(describeOutcome));
function describeOutcome({ result, state, summary, error }) {
	const { documentResult, warnings = [], pagination = [] } = state ?? {};
	const isPartial = warnings.length > 0 || (documentResult?.failed ?? 0) > 0;
	const outcome = {
		paused: "paused",
		cancelled: "cancelled",
		error: state?.status === "needs-auth" ? "not-authenticated" : "failed",
		success: isPartial ? "partial" : "ok"
	}[result];
	return {
		success: outcome === "ok" || outcome === "paused",
		outcome,
		result,
		summary,
		documentResult,
		warnings,
		pagination,
		error,
		message: result === "paused" ? "Breakpoint hit. Use dev:continue to resume execution." : void 0
	};
}
// main/rpc/dev-procedures.ts
/** The page remembers which organization the user had open last. */
async function findCurrentOrganization(mainWindow) {
	const id = await mainWindow.evaluate("localStorage.getItem('lastSelectedOrganization')");
	return typeof id === "string" && id ? id : null;
}
var listOrganizations = gen(function* () {
	const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
	const { root } = yield* promise(() => account.$jazz.ensureLoaded({ resolve: { root: { organizations: { $each: { $onError: "catch" } } } } }));
	return listLoaded(root.organizations).map(({ $jazz, name }) => ({
		id: $jazz.id,
		name
	}));
}).pipe(catch_(() => succeed([])));
/** What was refused stands in the answer. */
var refuse$4 = ({ message: error }) => succeed({
	success: false,
	error
});
var ofOrganization = object({ orgId: string() });
var ofRun = object({ instanceId: string() });
var ofInstance$1 = ofOrganization.extend(ofRun.shape);
/** The `dev` namespace: what scripts, and the command `quillkite`, need besides the pages' procedures. */
function createDevProcedures() {
	return {
		getCurrentOrg: procedure$1.handler(async ({ context }) => ({ orgId: await findCurrentOrganization(context.mainWindow) })),
		listOrganizations: procedure$1.handler(async ({ context }) => {
			const currentOrgId = await findCurrentOrganization(context.mainWindow);
			return {
				currentOrgId,
				organizations: (await runMain(listOrganizations)).map((organization) => ({
					...organization,
					current: organization.id === currentOrgId
				}))
			};
		}),
		listPlugins: procedure$1.handler(async () => ({ plugins: (await runMain(listAllPlugins)).map(({ plugin: { id, name, description, homepage }, type }) => {
			return {
				id,
				name,
				description,
				homepage,
				type
			};
		}) })),
		listInstances: procedure$1.input(ofOrganization).handler(async ({ input: { orgId } }) => ({ instances: (await runMain(listInstances(orgId))).map(toInstanceView) })),
		describeInstanceConfig: procedure$1.input(ofInstance$1).handler(({ input: { orgId, instanceId } }) => runMain(describeInstanceConfig(orgId, instanceId))),
		listRunningInstances: procedure$1.input(ofOrganization).handler(async ({ input: { orgId } }) => ({ instances: await runMain(listRunningInstances(orgId)) })),
		searchDocuments: procedure$1.input(documentSearchFormat.extend({
			...ofOrganization.shape,
			limit: number().min(1).max(500).default(50).transform(Math.trunc)
		})).handler(({ input: { orgId, ...search } }) => runMain(searchOrgDocuments(orgId, search))),
		getDocument: procedure$1.input(ofOrganization.extend({
			documentId: string(),
			includeText: boolean().default(false)
		})).handler(({ input: { orgId, documentId, includeText } }) => runMain(showDocument(orgId, documentId, includeText))),
		createInstance: procedure$1.input(ofOrganization.extend({
			pluginId: string(),
			name: string()
		})).handler(({ input: { orgId, pluginId, name } }) => runMain(createInstance(orgId, pluginId, name).pipe(map$1((instance) => ({
			success: true,
			...instance
		})), catchTag("PluginDevError", refuse$4)))),
		setInstanceArchived: procedure$1.input(ofInstance$1.extend({ archived: boolean() })).handler(({ input: { orgId, instanceId, archived } }) => runMain(flatMap(findInstance(orgId, instanceId), (instance) => setIntegrationArchived(instance, archived)))),
		deleteInstance: procedure$1.input(ofInstance$1).handler(({ input: { orgId, instanceId } }) => runMain(deleteInstance(orgId, instanceId).pipe(map$1((instance) => ({
			success: true,
			...instance
		})), catchTag("PluginDevError", refuse$4)))),
		getRunInfo: procedure$1.input(ofInstance$1).handler(({ input: { orgId, instanceId } }) => runMain(getRunInfo(orgId, instanceId))),
		runPlugin: procedure$1.input(ofInstance$1.extend({
			mode: runModeFormat,
			keepBrowserOpen: boolean().default(true),
			devMode: boolean().default(false),
			breakpoint: stepDepthFormat.optional(),
			configOverride: pluginConfigFormat.optional(),
			startDate: isoDayFormat.optional()
		})).handler(({ input }) => runMain(runForScript(input))),
		continuePlugin: procedure$1.input(ofRun).handler(async ({ input: { instanceId } }) => {
			const run = runningInstances.get(instanceId);
			if (!run) return {
				success: false,
				message: "No plugin currently running or paused for this instance"
			};
			await runMain(run.debuggerNext);
			return {
				success: true,
				message: "Plugin execution resumed"
			};
		}),
		getRunStateSummary: procedure$1.input(ofInstance$1).handler(({ input: { orgId, instanceId } }) => {
			const running = runningInstances.has(instanceId);
			return runMain(describeRun(orgId, instanceId).pipe(map$1(({ state, summary = null }) => ({
				running,
				status: state?.status ?? null,
				summary
			})), catchTag("PluginDevError", ({ message: error }) => succeed({
				running,
				status: null,
				summary: null,
				error
			}))));
		}),
		getStepState: procedure$1.input(ofRun.extend({ stepPath: string() })).handler(async ({ input: { instanceId, stepPath } }) => {
			const found = await runMain(findStepState(instanceId, stepPath));
			if (!found) return {
				success: false,
				error: "No plugin state available"
			};
			const { step, stepIds: availableSteps } = found;
			if (step) return {
				success: true,
				step
			};
			return {
				success: false,
				error: `No step found for ${stepPath}`,
				availableSteps
			};
		}),
		getRunningStatus: procedure$1.input(ofRun).handler(({ input: { instanceId } }) => {
			const { browserSettings = null } = runningInstances.get(instanceId) ?? {};
			return {
				running: runningInstances.has(instanceId),
				hasBrowser: browserSettings !== null,
				browserSettings
			};
		})
	};
}
// main/rpc/documents-procedures.ts
var chosenDocuments = object({
	orgId: string(),
	documentIds: array(string().min(1)).min(1).max(500)
});
/** The `documents` namespace: what scripts do to documents. Pages change the records themselves. */
function createDocumentsProcedures() {
	return {
		delete: procedure$1.input(chosenDocuments.extend({ mode: _enum(deleteModes).default("trash") })).handler(({ input }) => runMain(deleteDocumentsById(input))),
		restore: procedure$1.input(chosenDocuments).handler(({ input }) => runMain(restoreDocumentsById(input))),
		/** Null takes the note away. */
		setNote: procedure$1.input(object({
			orgId: string(),
			documentId: string(),
			note: string().min(1).nullable()
		})).handler(({ input: { orgId, documentId, note } }) => runMain(gen(function* () {
			const { id, document } = yield* findDocument(orgId, documentId);
			yield* demandWriter(document);
			if (note === null) document.$jazz.delete("note");
			else document.$jazz.set("note", note);
			yield* waitForSync$1([document]);
			return {
				documentId: id,
				note
			};
		})))
	};
}
// main/exports/destinations/datev/datev-requests.ts
/** Sends a request, again while DATEV is busy, and gives its last answer. */
var executeDatevRequest = fnUntraced(function* ({ operation, accessToken, path, ...request }) {
	const { documentsUrl, clientId } = yield* promise(readDatevSettings);
	const { method = "GET" } = request;
	const headers = {
		Authorization: `Bearer ${accessToken}`,
		"X-DATEV-Client-Id": clientId,
		...request.headers
	};
	return yield* sendPatiently(sendRequest(`${documentsUrl}${path}`, {
		...request,
		headers
	}).pipe(mapError(({ message }) => new DeliveryError({ message: `${operation}: request failed: ${message}` })), tap((answer) => {
		const id = datevRequestId(answer);
		return logInfo(`DATEV ${method} ${path} -> ${answer.status}${id ? ` (request-id: ${id})` : ""}`);
	})), `DATEV ${operation}`);
});
/** DATEV's support asks for it. */
var datevRequestId = ({ headers }) => [
	"x-datev-request-id",
	"x-request-id",
	"request-id",
	"x-correlation-id"
].map((name) => headers.get(name)).find((id) => id !== null) ?? void 0;
function describeDatevFailure(operation, answer) {
	const id = datevRequestId(answer);
	const { status, text } = answer;
	return new DeliveryError({
		message: `${operation} failed (${status}): ${text.slice(0, 200)}${id ? ` [request-id: ${id}]` : ""}`,
		statusCode: status
	});
}
var load$1 = fnUntraced(function* (operation, accessToken, path) {
	const answer = yield* executeDatevRequest({
		operation,
		accessToken,
		path
	});
	return answer.status >= 300 ? yield* describeDatevFailure(operation, answer) : parseJson(answer.text);
});
var listSchema$1 = array(record(string(), unknown()));
/** The companies whose books the user may reach. */
var listDatevClients = fn("listDatevClients")(function* (accessToken) {
	const clients = yield* load$1("Loading DATEV clients", accessToken, "/clients");
	if (clients === void 0) return yield* new DeliveryError({ message: "DATEV clients response was not JSON" });
	return listSchema$1.safeParse(clients).data ?? (yield* new DeliveryError({ message: "Unexpected DATEV clients response format" }));
});
var listDatevDocumentTypes = fn("listDatevDocumentTypes")(function* (accessToken, datevClientId) {
	const types = yield* load$1("Loading DATEV document types", accessToken, `/clients/${encodeURIComponent(datevClientId)}/document-types`);
	if (types === void 0) return yield* new DeliveryError({ message: "DATEV document types response was not JSON" });
	return listSchema$1.safeParse(types).data ?? [];
});
// main/exports/destinations/paperless.ts
/** The browser's names for what is wrong with a certificate, and what helps. */
var tlsErrors = {
	"net::ERR_CERT_AUTHORITY_INVALID": "TLS certificate is not trusted. Add the server certificate or its CA to your system's trusted certificates, then restart Quillkite.",
	"net::ERR_CERT_COMMON_NAME_INVALID": "TLS certificate does not match the server hostname. Use a URL covered by the certificate.",
	"net::ERR_CERT_DATE_INVALID": "TLS certificate is expired or not yet valid. Check the certificate and your system clock."
};
var describeTlsError = (failure) => Object.entries(tlsErrors).find(([name]) => String(failure).includes(name))?.[1] ?? describeRequestFailure(failure);
/** Servers of one's own often have certificates that only the user's system trusts. */
var sendTrustingly = fnUntraced(function* (url, apiToken, form) {
	const desktop = yield* Desktop;
	return yield* tryPromise({
		try: async (signal) => {
			const headers = {
				Authorization: `Token ${apiToken}`,
				Accept: "application/json; version=9"
			};
			const answer = await desktop.fetchTrustingSystem(url, {
				headers,
				signal,
				keepsBody: true,
				...form && await encodeForm(form, headers)
			});
			const { status } = answer;
			const location = status >= 300 && status < 400 && answer.headers.get("location");
			if (location) {
				const address = new URL(location, url).href.replace(/\/api\/.*/, "");
				throw new Error(`The server sends its visitors on to ${address}`);
			}
			return {
				status,
				text: await answer.text()
			};
		},
		catch: (error) => new DeliveryError({ message: describeTlsError(error) })
	});
});
async function encodeForm(form, headers) {
	const encoded = new Response(form);
	const contentType = encoded.headers.get("content-type") ?? "";
	const body = new Uint8Array(await encoded.arrayBuffer());
	return {
		method: "POST",
		headers: {
			...headers,
			"Content-Type": contentType
		},
		body
	};
}
var isSuccess = (status) => status >= 200 && status < 300;
var serverAddress = (url) => url.trim().replace(/\/$/, "");
var exportToPaperless = fn("exportToPaperless")(function* ({ destination: { url, apiToken }, document, pdf }) {
	const { documentId, invoiceId, key, date } = document;
	const vendor = documentVendorName(document);
	const id = [documentId, invoiceId].find(Boolean) ?? key;
	const form = pdfForm("document", pdf, `${[vendor, id].map((part) => part.replaceAll(/[^A-Za-z0-9]/g, "-")).join("-")}.pdf`);
	form.append("title", `${vendor} - ${id}`);
	if (date) form.append("created", format(date, "yyyy-MM-dd"));
	const { status, text } = yield* sendTrustingly(`${serverAddress(url)}/api/documents/post_document/`, apiToken, form).pipe(mapError(({ message }) => new DeliveryError({ message: `Request failed: ${message}` })));
	if (isSuccess(status) && !isWebPage(text)) return text.replace(/^"/, "").replace(/"$/, "");
	return yield* new DeliveryError({
		message: `Paperless request failed with status ${status}: ${text}`,
		statusCode: status
	});
});
/** Fails with what is wrong with the address or the token. */
var testPaperlessConnection = fn("testPaperlessConnection")(function* (url, apiToken) {
	const { status, text } = yield* sendTrustingly(`${serverAddress(url)}/api/documents/?page_size=1`, apiToken);
	if (status === 401 || status === 403) return yield* new DeliveryError({ message: "Invalid API token" });
	if (isSuccess(status) && isWebPage(text)) return yield* new DeliveryError({ message: "A web page answers at this address, not Paperless-ngx" });
	if (!isSuccess(status)) return yield* new DeliveryError({ message: `Connection failed with status ${status}` });
}, timeoutOrElse({
	duration: "10 seconds",
	orElse: () => fail(new DeliveryError({ message: "Connection timed out" }))
}));
// main/exports/shared/path-values.ts
/** What no file system takes in a name, and what would begin another folder. */
var forbidden = /[/\\?%*:|<>"\u0000-\u001F\u0080-\u009F]/g;
/** A value as part of a path: it can neither leave its folder nor begin another one. */
var sanitizePathValue = (value) => String(value).replaceAll(forbidden, "_").trim();
/** The same for a value that may stand alone between two slashes, where dots would lead elsewhere. */
function sanitizeSegmentValue(value) {
	const text = sanitizePathValue(value);
	return /^\.+$/.test(text) ? "_".repeat(text.length) : text;
}
/** Of a document's own attributes, those that have a text. */
function sanitizeAttributeValues(values) {
	const texts = Object.entries(values).flatMap(([key, value]) => {
		if (![
			"string",
			"number",
			"boolean"
		].includes(typeof value)) return [];
		const text = sanitizeSegmentValue(value);
		return text === "" ? [] : [[key, text]];
	});
	return Object.fromEntries(texts);
}
/** The same for texts at any depth. */
function sanitizeDeep(value) {
	if (typeof value === "string") return sanitizePathValue(value);
	if (Array.isArray(value)) return value.map(sanitizeDeep);
	if (typeof value !== "object" || value === null) return value;
	return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, sanitizeDeep(item)]));
}
/** Room for the ending and a number behind the name: file systems take 255 bytes. */
var maxSegmentBytes = 240;
/** Windows keeps them for devices, whatever follows after a dot. */
var deviceName = /^(con|prn|aux|nul|com\d|lpt\d)(?=\.|$)/i;
/** A name that every file system takes, also one from a very long vendor name or a vendor called "Con". */
function fitSegment(segment) {
	let name = segment.replace(deviceName, "$1_");
	const bytes = new TextEncoder().encode(name);
	if (bytes.length > maxSegmentBytes) name = new TextDecoder().decode(bytes.subarray(0, maxSegmentBytes)).replace(/\uFFFD+$/, "");
	return name.trim();
}
// main/exports/print-pdf.ts
/** Whoever has not cancelled by then is choosing a printer: the caller need not wait for that. */
var PRINT_HANDOFF_MS = 750;
/** The print job is named after the file. */
function printFileName(fileName = "") {
	const [name = ""] = fileName.split(/[/\\]/).slice(-1);
	return `${fitSegment(sanitizeSegmentValue(name.replace(/\.pdf$/i, ""))) || "document"}.pdf`;
}
/** Opens the print dialog for a PDF. Answers once it is open, unless the user closes it at once. */
async function printPdf({ contentBase64, fileName }, shell) {
	const folder = await mkdtemp(path.join(tmpdir(), "quillkite-print-"));
	const file = path.join(folder, printFileName(fileName));
	const print = async (onDialog) => {
		try {
			console.log("[printPdf] Creating temporary PDF for print dialog");
			await writeFile(file, Buffer.from(contentBase64, "base64"), { mode: 384 });
			const { accepted, reason } = await shell.printPdf(file, onDialog);
			if (accepted) return { success: true };
			if (/cancel/i.test(reason)) return {
				success: false,
				cancelled: true
			};
			console.error("[printPdf] Print dialog failed:", reason);
			return {
				success: false,
				error: reason.trim() || "Print dialog was dismissed."
			};
		} catch (error) {
			console.error("[printPdf] Print dialog flow failed", error);
			return describeFailure(error);
		} finally {
			await rm(folder, {
				recursive: true,
				force: true
			}).catch((error) => console.error("[printPdf] Failed to clean up print resources", error));
		}
	};
	return new Promise((answer) => {
		const handOver = () => void setTimeout$1(PRINT_HANDOFF_MS).then(() => answer({ success: true }));
		print(handOver).then(answer);
	});
}
// main/data/confirm-change.ts
/**
* Waits until the server has what this process has just changed in a record, and gives all that it had of it at that
* moment. Of several devices that change a record at once, the server has heard one first: by this each of them knows
* which. Nothing when there is no connection.
*/
function confirmChange(record, { $jazz }) {
	const id = record.$jazz.id;
	const node = $jazz.localNode;
	const sync = findSyncParts(node);
	const server = sync?.getServerPeers(id).find((peer) => peer.id !== "main-process-jazz" && !peer.closed);
	if (!sync || !server) return Promise.resolve(void 0);
	const session = node.currentSessionID;
	const core = node.getCoValue(id);
	const change = { [session]: core.knownState().sessions[session] ?? 0 };
	return new Promise((resolve) => {
		let confirmed;
		const hear = (sessions = {}) => {
			if (!confirmed && holds$1(sessions, change)) confirmed = { ...sessions };
			if (confirmed && holds$1(core.knownState().sessions, confirmed)) end(confirmed);
		};
		const end = (state) => {
			for (const stop of listeners) stop();
			resolve(state);
		};
		const listeners = [
			sync.syncState.subscribeToPeerUpdates(server.id, id, ({ sessions }) => hear(sessions)),
			core.subscribe(() => hear(), false),
			server.addCloseListener(() => end())
		];
		hear(server.getKnownState(id)?.sessions);
	});
}
var holds$1 = (state, wanted) => Object.entries(wanted).every(([session, count]) => (state[session] ?? 0) >= count);
// main/exports/unfinished-exports.ts
var running$1 = /* @__PURE__ */ new Set();
/** Of earlier starts of the program, which ended in the middle. */
var leftBehind;
var endedSessions = /* @__PURE__ */ new Set();
function getLeftBehind() {
	if (leftBehind) return leftBehind;
	leftBehind = new Set(settings$1.get("unfinishedExports"));
	for (const { session } of leftBehind) endedSessions.add(session);
	return leftBehind;
}
var store = () => settings$1.set({ unfinishedExports: [...getLeftBehind(), ...running$1] });
/** What this session was sending, nobody is sending any more. */
function isEndedSession(session) {
	getLeftBehind();
	return endedSessions.has(session);
}
/** Remembers a sync on disk until the returned function is called. */
function noteRunningExport(work) {
	running$1.add(work);
	store();
	return () => {
		running$1.delete(work);
		store();
	};
}
/** Those of an account, whose sessions begin with its id. */
var findUnfinishedExports = (accountID) => Array.from(getLeftBehind()).filter(({ session }) => session.startsWith(accountID));
function forgetUnfinishedExport(work) {
	getLeftBehind().delete(work);
	store();
}
// main/exports/export-status.ts
/** What a destination knows of the documents that were sent to it. */
var loadExportStatuses = fn("loadExportStatuses")(function* (destination, account) {
	const { $jazz } = destination;
	if (!$jazz.has("exports")) {
		yield* logInfo("Destination does not have exports, creating");
		destination.$jazz.set("exports", createExportStatusMap(destination));
	}
	const id = referencedId(destination, "exports") ?? "";
	const statuses = yield* promise(() => ExportStatusMap.load(id, { loadAs: account }));
	if (!statuses.$isLoaded) return yield* new ExportSyncError({ message: "Export history map not found" });
	return statuses;
});
/** Enough for a mail with many documents. Whoever began earlier and told no outcome was stopped. */
var longestSendMs = 3e5;
/** By other members, or by the user on another device. With `server`, only those of whom it had heard by then. */
function isBeingSentElsewhere({ status, $jazz: { raw } }, { $jazz: { localNode } }, server) {
	const words = new Map(Array.from(raw.editsAt("isSending"), (edit) => [edit.tx.sessionID, edit]));
	const begun = status === "in-progress" ? raw.lastEditAt("timestamp") : void 0;
	if (begun && !words.has(begun.tx.sessionID)) words.set(begun.tx.sessionID, {
		...begun,
		value: true
	});
	return Array.from(words.values()).some(({ tx: { sessionID, txIndex }, value, at }) => {
		if (value !== true || sessionID === localNode.currentSessionID || isEndedSession(sessionID)) return false;
		return localNode.stampNow() - at.getTime() < longestSendMs && (!server || txIndex < (server[sessionID] ?? 0));
	});
}
/** Whoever chose documents a moment ago could not know yet that a colleague was just sending them. */
var newsMs = 1e4;
/** A completed document is sent again when the user wants that, but not what somebody else has just sent. */
function isThere({ status, $jazz: { raw } }, { account, isForced, startedAt }) {
	if (status !== "completed" || !isForced) return status === "completed";
	const sent = raw.lastEditAt("status");
	const isOurs = sent?.tx.sessionID === account.$jazz.localNode.currentSessionID;
	return sent !== void 0 && !isOurs && sent.at.getTime() > startedAt - newsMs;
}
/** The status of a document. Members who create one at the same moment get the same record. */
var openStatus = fnUntraced(function* ({ statuses, account }, documentId) {
	const id = referencedId(statuses, documentId);
	if (id) {
		const entry = yield* promise(() => ExportStatus.load(id, { loadAs: account }));
		return entry.$isLoaded ? entry : yield* new ExportSyncError({ message: "Export history entry not found" });
	}
	const { id: mapId, owner } = statuses.$jazz;
	const options = {
		owner,
		unique: `${mapId} ${documentId}`,
		firstComesWins: true
	};
	const entry = ExportStatus.create({
		status: "pending",
		timestamp: /* @__PURE__ */ new Date()
	}, options);
	statuses.$jazz.set(documentId, entry);
	return entry;
});
/** Before a document is sent: of all devices that want to do that at the same moment, one gets it. */
var claimExport = fn("claimExport")(function* (run, documentId) {
	const { account } = run;
	const entry = yield* openStatus(run, documentId);
	const look = (server) => {
		if (isThere(entry, run)) return "there";
		return isBeingSentElsewhere(entry, account, server) ? "elsewhere" : "claimed";
	};
	const first = look();
	if (first !== "claimed") return {
		outcome: first,
		entry,
		isConfirmed: true
	};
	entry.$jazz.set("isSending", true);
	const server = yield* promise(() => confirmChange(entry, account));
	const outcome = look(server);
	if (outcome !== "claimed") releaseExport(entry);
	return {
		outcome,
		entry,
		isConfirmed: server !== void 0
	};
});
/** Lets others send the document. */
var releaseExport = ({ $jazz }) => $jazz.set("isSending", false);
/** Notes that a claimed document goes out: after this, nobody can say for sure that it has not arrived. */
var beginExport = ({ $jazz }) => void $jazz.applyDiff({
	status: "in-progress",
	timestamp: /* @__PURE__ */ new Date(),
	mayHaveArrived: false
});
/** `text` is what the destination answered, or why it failed. */
function recordExportOutcome({ $jazz }, success, text) {
	const outcome = success ? {
		status: "completed",
		webhookResponse: text
	} : {
		status: "failed",
		errorMessage: text
	};
	$jazz.applyDiff({
		...outcome,
		isSending: false
	});
}
/** The sending was cut off, and nobody can be asked whether the document has arrived. */
var leaveToUser = ({ $jazz }, errorMessage) => void $jazz.applyDiff({
	status: "failed",
	errorMessage,
	mayHaveArrived: true
});
var pollMs = 250;
/** How it went where another device was sending the document. */
var waitForOthers = fnUntraced(function* (entry, account, end) {
	while (isBeingSentElsewhere(entry, account) && performance.now() < end) yield* sleep(pollMs);
	return entry.status === "completed";
});
/** DATEV's own name for a kind of document, where it has one. "Other" documents need one to be sent. */
function datevDocumentTypeFor({ documentTypeMapping }, kind) {
	const mapped = documentTypeMapping?.[kind];
	if (mapped === "__skip__" || kind === "other" && mapped === void 0) return { skip: true };
	return mapped ? {
		skip: false,
		datevDocumentType: mapped
	} : { skip: false };
}
/** Whether a document belongs to a destination. What the user sends by hand may be of any kind and date. */
function isEligibleForDestination({ type, date }, destination, { skipDateCheck = false } = {}) {
	const { enabled, manualOnly = false, documentTypes = [] } = destination;
	if (!enabled || !date) return false;
	if (!manualOnly && documentTypes.length > 0 && !documentTypes.includes(type)) return false;
	if (destination.type === "datev" ? datevDocumentTypeFor(destination, type).skip : type === "other") return false;
	return manualOnly || skipDateCheck || !isBeforeStart(date, destination);
}
/** By the calendar, as the user has chosen the day. */
var isBeforeStart = (date, { startDate }) => startDate !== void 0 && date < documentDay(startDate);
// main/exports/select-due-documents.ts
/** Documents may have changed since they were selected. */
var isDue = (summary, { destination, isForced, isResumed }) => isEligibleForDestination(summary, destination, { skipDateCheck: isForced || isResumed });
/** What a destination still has to get, or what the user wants to send there. */
async function selectDueDocuments(documents, question) {
	const { destination, invoiceIds, isForced, isResumed } = question;
	const eligible = [];
	const failures = [];
	let skippedByDate = 0;
	for (const saved of documents) if (!saved.document) {
		const error = `Document could not be loaded (${saved.loadingState})`;
		if (invoiceIds?.includes(saved.id)) failures.push({
			invoiceId: saved.id,
			success: false,
			error
		});
	} else if (isDue(saved.summary, question)) eligible.push(saved);
	else {
		const { date } = saved.summary;
		if (!isForced && (!date || isBeforeStart(date, destination))) skippedByDate++;
	}
	const states = await loadInBatches(eligible, ({ id }) => loadStatus(id, question));
	const unclear = eligible.filter((_document, index) => states[index] === "unreadable");
	const error = "Whether it was sent before could not be found out";
	failures.push(...unclear.map(({ id }) => ({
		invoiceId: id,
		success: false,
		error
	})));
	const isDone = (state) => isResumed ? state !== "in-progress" : state === "completed" && !isForced;
	const due = eligible.filter((_document, index) => states[index] !== "unreadable" && !isDone(states[index]));
	return {
		due: invoiceIds?.length ? orderByIds(due, invoiceIds) : due.toSorted((a, b) => compareForExport(a.summary, b.summary)),
		failures,
		skippedByDate,
		alreadyCompleted: states.filter(isDone).length
	};
}
async function loadStatus(documentId, { statuses, account }) {
	const id = referencedId(statuses, documentId);
	if (!id) return void 0;
	const entry = await ExportStatus.load(id, {
		loadAs: account,
		skipRetry: true
	});
	return entry.$isLoaded ? entry.status : "unreadable";
}
// node_modules/mustache/mustache.mjs
/*!
* mustache.js - Logic-less {{mustache}} templates with JavaScript
* http://github.com/janl/mustache.js
*/
var objectToString = Object.prototype.toString;
var isArray = Array.isArray || function isArrayPolyfill(object) {
	return objectToString.call(object) === "[object Array]";
};
function isFunction(object) {
	return typeof object === "function";
}
/**
* More correct typeof string handling array
* which normally returns typeof 'object'
*/
function typeStr(obj) {
	return isArray(obj) ? "array" : typeof obj;
}
function escapeRegExp(string) {
	return string.replace(/[\-\[\]{}()*+?.,\\\^$|#\s]/g, "\\$&");
}
/**
* Null safe way of checking whether or not an object,
* including its prototype, has a given property
*/
function hasProperty(obj, propName) {
	return obj != null && typeof obj === "object" && propName in obj;
}
/**
* Safe way of detecting whether or not the given thing is a primitive and
* whether it has the given property
*/
function primitiveHasOwnProperty(primitive, propName) {
	return primitive != null && typeof primitive !== "object" && primitive.hasOwnProperty && primitive.hasOwnProperty(propName);
}
var regExpTest = RegExp.prototype.test;
function testRegExp(re, string) {
	return regExpTest.call(re, string);
}
var nonSpaceRe = /\S/;
function isWhitespace$1(string) {
	return !testRegExp(nonSpaceRe, string);
}
var entityMap = {
	"&": "&amp;",
	"<": "&lt;",
	">": "&gt;",
	"\"": "&quot;",
	"'": "&#39;",
	"/": "&#x2F;",
	"`": "&#x60;",
	"=": "&#x3D;"
};
function escapeHtml(string) {
	return String(string).replace(/[&<>"'`=\/]/g, function fromEntityMap(s) {
		return entityMap[s];
	});
}
var whiteRe = /\s*/;
var spaceRe = /\s+/;
var equalsRe = /\s*=/;
var curlyRe = /\s*\}/;
var tagRe = /#|\^|\/|>|\{|&|=|!/;
/**
* Breaks up the given `template` string into a tree of tokens. If the `tags`
* argument is given here it must be an array with two string values: the
* opening and closing tags used in the template (e.g. [ "<%", "%>" ]). Of
* course, the default is to use mustaches (i.e. mustache.tags).
*
* A token is an array with at least 4 elements. The first element is the
* mustache symbol that was used inside the tag, e.g. "#" or "&". If the tag
* did not contain a symbol (i.e. {{myValue}}) this element is "name". For
* all text that appears outside a symbol this element is "text".
*
* The second element of a token is its "value". For mustache tags this is
* whatever else was inside the tag besides the opening symbol. For text tokens
* this is the text itself.
*
* The third and fourth elements of the token are the start and end indices,
* respectively, of the token in the original template.
*
* Tokens that are the root node of a subtree contain two more elements: 1) an
* array of tokens in the subtree and 2) the index in the original template at
* which the closing tag for that section begins.
*
* Tokens for partials also contain two more elements: 1) a string value of
* indendation prior to that tag and 2) the index of that tag on that line -
* eg a value of 2 indicates the partial is the third tag on this line.
*/
function parseTemplate(template, tags) {
	if (!template) return [];
	var lineHasNonSpace = false;
	var sections = [];
	var tokens = [];
	var spaces = [];
	var hasTag = false;
	var nonSpace = false;
	var indentation = "";
	var tagIndex = 0;
	function stripSpace() {
		if (hasTag && !nonSpace) while (spaces.length) delete tokens[spaces.pop()];
		else spaces = [];
		hasTag = false;
		nonSpace = false;
	}
	var openingTagRe, closingTagRe, closingCurlyRe;
	function compileTags(tagsToCompile) {
		if (typeof tagsToCompile === "string") tagsToCompile = tagsToCompile.split(spaceRe, 2);
		if (!isArray(tagsToCompile) || tagsToCompile.length !== 2) throw new Error("Invalid tags: " + tagsToCompile);
		openingTagRe = new RegExp(escapeRegExp(tagsToCompile[0]) + "\\s*");
		closingTagRe = new RegExp("\\s*" + escapeRegExp(tagsToCompile[1]));
		closingCurlyRe = new RegExp("\\s*" + escapeRegExp("}" + tagsToCompile[1]));
	}
	compileTags(tags || mustache.tags);
	var scanner = new Scanner(template);
	var start, type, value, chr, token, openSection;
	while (!scanner.eos()) {
		start = scanner.pos;
		value = scanner.scanUntil(openingTagRe);
		if (value) for (var i = 0, valueLength = value.length; i < valueLength; ++i) {
			chr = value.charAt(i);
			if (isWhitespace$1(chr)) {
				spaces.push(tokens.length);
				indentation += chr;
			} else {
				nonSpace = true;
				lineHasNonSpace = true;
				indentation += " ";
			}
			tokens.push([
				"text",
				chr,
				start,
				start + 1
			]);
			start += 1;
			if (chr === "\n") {
				stripSpace();
				indentation = "";
				tagIndex = 0;
				lineHasNonSpace = false;
			}
		}
		if (!scanner.scan(openingTagRe)) break;
		hasTag = true;
		type = scanner.scan(tagRe) || "name";
		scanner.scan(whiteRe);
		if (type === "=") {
			value = scanner.scanUntil(equalsRe);
			scanner.scan(equalsRe);
			scanner.scanUntil(closingTagRe);
		} else if (type === "{") {
			value = scanner.scanUntil(closingCurlyRe);
			scanner.scan(curlyRe);
			scanner.scanUntil(closingTagRe);
			type = "&";
		} else value = scanner.scanUntil(closingTagRe);
		if (!scanner.scan(closingTagRe)) throw new Error("Unclosed tag at " + scanner.pos);
		if (type == ">") token = [
			type,
			value,
			start,
			scanner.pos,
			indentation,
			tagIndex,
			lineHasNonSpace
		];
		else token = [
			type,
			value,
			start,
			scanner.pos
		];
		tagIndex++;
		tokens.push(token);
		if (type === "#" || type === "^") sections.push(token);
		else if (type === "/") {
			openSection = sections.pop();
			if (!openSection) throw new Error("Unopened section \"" + value + "\" at " + start);
			if (openSection[1] !== value) throw new Error("Unclosed section \"" + openSection[1] + "\" at " + start);
		} else if (type === "name" || type === "{" || type === "&") nonSpace = true;
		else if (type === "=") compileTags(value);
	}
	stripSpace();
	openSection = sections.pop();
	if (openSection) throw new Error("Unclosed section \"" + openSection[1] + "\" at " + scanner.pos);
	return nestTokens(squashTokens(tokens));
}
/**
* Combines the values of consecutive text tokens in the given `tokens` array
* to a single token.
*/
function squashTokens(tokens) {
	var squashedTokens = [];
	var token, lastToken;
	for (var i = 0, numTokens = tokens.length; i < numTokens; ++i) {
		token = tokens[i];
		if (token) {
			if (token[0] === "text" && lastToken && lastToken[0] === "text") {
				lastToken[1] += token[1];
				lastToken[3] = token[3];
			} else {
				squashedTokens.push(token);
				lastToken = token;
			}
		}
	}
	return squashedTokens;
}
/**
* Forms the given array of `tokens` into a nested tree structure where
* tokens that represent a section have two additional items: 1) an array of
* all tokens that appear in that section and 2) the index in the original
* template that represents the end of that section.
*/
function nestTokens(tokens) {
	var nestedTokens = [];
	var collector = nestedTokens;
	var sections = [];
	var token, section;
	for (var i = 0, numTokens = tokens.length; i < numTokens; ++i) {
		token = tokens[i];
		switch (token[0]) {
			case "#":
			case "^":
				collector.push(token);
				sections.push(token);
				collector = token[4] = [];
				break;
			case "/":
				section = sections.pop();
				section[5] = token[2];
				collector = sections.length > 0 ? sections[sections.length - 1][4] : nestedTokens;
				break;
			default: collector.push(token);
		}
	}
	return nestedTokens;
}
/**
* A simple string scanner that is used by the template parser to find
* tokens in template strings.
*/
function Scanner(string) {
	this.string = string;
	this.tail = string;
	this.pos = 0;
}
/**
* Returns `true` if the tail is empty (end of string).
*/
Scanner.prototype.eos = function eos() {
	return this.tail === "";
};
/**
* Tries to match the given regular expression at the current position.
* Returns the matched text if it can match, the empty string otherwise.
*/
Scanner.prototype.scan = function scan(re) {
	var match = this.tail.match(re);
	if (!match || match.index !== 0) return "";
	var string = match[0];
	this.tail = this.tail.substring(string.length);
	this.pos += string.length;
	return string;
};
/**
* Skips all text until the given regular expression can be matched. Returns
* the skipped string, which is the entire tail if no match can be made.
*/
Scanner.prototype.scanUntil = function scanUntil(re) {
	var index = this.tail.search(re), match;
	switch (index) {
		case -1:
			match = this.tail;
			this.tail = "";
			break;
		case 0:
			match = "";
			break;
		default:
			match = this.tail.substring(0, index);
			this.tail = this.tail.substring(index);
	}
	this.pos += match.length;
	return match;
};
/**
* Represents a rendering context by wrapping a view object and
* maintaining a reference to the parent context.
*/
function Context(view, parentContext) {
	this.view = view;
	this.cache = { ".": this.view };
	this.parent = parentContext;
}
/**
* Creates a new context using the given view with this context
* as the parent.
*/
Context.prototype.push = function push(view) {
	return new Context(view, this);
};
/**
* Returns the value of the given name in this context, traversing
* up the context hierarchy if the value is absent in this context's view.
*/
Context.prototype.lookup = function lookup(name) {
	var cache = this.cache;
	var value;
	if (cache.hasOwnProperty(name)) value = cache[name];
	else {
		var context = this, intermediateValue, names, index, lookupHit = false;
		while (context) {
			if (name.indexOf(".") > 0) {
				intermediateValue = context.view;
				names = name.split(".");
				index = 0;
				/**
				* Using the dot notion path in `name`, we descend through the
				* nested objects.
				*
				* To be certain that the lookup has been successful, we have to
				* check if the last object in the path actually has the property
				* we are looking for. We store the result in `lookupHit`.
				*
				* This is specially necessary for when the value has been set to
				* `undefined` and we want to avoid looking up parent contexts.
				*
				* In the case where dot notation is used, we consider the lookup
				* to be successful even if the last "object" in the path is
				* not actually an object but a primitive (e.g., a string, or an
				* integer), because it is sometimes useful to access a property
				* of an autoboxed primitive, such as the length of a string.
				**/
				while (intermediateValue != null && index < names.length) {
					if (index === names.length - 1) lookupHit = hasProperty(intermediateValue, names[index]) || primitiveHasOwnProperty(intermediateValue, names[index]);
					intermediateValue = intermediateValue[names[index++]];
				}
			} else {
				intermediateValue = context.view[name];
				/**
				* Only checking against `hasProperty`, which always returns `false` if
				* `context.view` is not an object. Deliberately omitting the check
				* against `primitiveHasOwnProperty` if dot notation is not used.
				*
				* Consider this example:
				* ```
				* Mustache.render("The length of a football field is {{#length}}{{length}}{{/length}}.", {length: "100 yards"})
				* ```
				*
				* If we were to check also against `primitiveHasOwnProperty`, as we do
				* in the dot notation case, then render call would return:
				*
				* "The length of a football field is 9."
				*
				* rather than the expected:
				*
				* "The length of a football field is 100 yards."
				**/
				lookupHit = hasProperty(context.view, name);
			}
			if (lookupHit) {
				value = intermediateValue;
				break;
			}
			context = context.parent;
		}
		cache[name] = value;
	}
	if (isFunction(value)) value = value.call(this.view);
	return value;
};
/**
* A Writer knows how to take a stream of tokens and render them to a
* string, given a context. It also maintains a cache of templates to
* avoid the need to parse the same template twice.
*/
function Writer() {
	this.templateCache = {
		_cache: {},
		set: function set(key, value) {
			this._cache[key] = value;
		},
		get: function get(key) {
			return this._cache[key];
		},
		clear: function clear() {
			this._cache = {};
		}
	};
}
/**
* Clears all cached templates in this writer.
*/
Writer.prototype.clearCache = function clearCache() {
	if (typeof this.templateCache !== "undefined") this.templateCache.clear();
};
/**
* Parses and caches the given `template` according to the given `tags` or
* `mustache.tags` if `tags` is omitted,  and returns the array of tokens
* that is generated from the parse.
*/
Writer.prototype.parse = function parse(template, tags) {
	var cache = this.templateCache;
	var cacheKey = template + ":" + (tags || mustache.tags).join(":");
	var isCacheEnabled = typeof cache !== "undefined";
	var tokens = isCacheEnabled ? cache.get(cacheKey) : void 0;
	if (tokens == void 0) {
		tokens = parseTemplate(template, tags);
		isCacheEnabled && cache.set(cacheKey, tokens);
	}
	return tokens;
};
/**
* High-level method that is used to render the given `template` with
* the given `view`.
*
* The optional `partials` argument may be an object that contains the
* names and templates of partials that are used in the template. It may
* also be a function that is used to load partial templates on the fly
* that takes a single argument: the name of the partial.
*
* If the optional `config` argument is given here, then it should be an
* object with a `tags` attribute or an `escape` attribute or both.
* If an array is passed, then it will be interpreted the same way as
* a `tags` attribute on a `config` object.
*
* The `tags` attribute of a `config` object must be an array with two
* string values: the opening and closing tags used in the template (e.g.
* [ "<%", "%>" ]). The default is to mustache.tags.
*
* The `escape` attribute of a `config` object must be a function which
* accepts a string as input and outputs a safely escaped string.
* If an `escape` function is not provided, then an HTML-safe string
* escaping function is used as the default.
*/
Writer.prototype.render = function render(template, view, partials, config) {
	var tags = this.getConfigTags(config);
	var tokens = this.parse(template, tags);
	var context = view instanceof Context ? view : new Context(view, void 0);
	return this.renderTokens(tokens, context, partials, template, config);
};
/**
* Low-level method that renders the given array of `tokens` using
* the given `context` and `partials`.
*
* Note: The `originalTemplate` is only ever used to extract the portion
* of the original template that was contained in a higher-order section.
* If the template doesn't use higher-order sections, this argument may
* be omitted.
*/
Writer.prototype.renderTokens = function renderTokens(tokens, context, partials, originalTemplate, config) {
	var buffer = "";
	var token, symbol, value;
	for (var i = 0, numTokens = tokens.length; i < numTokens; ++i) {
		value = void 0;
		token = tokens[i];
		symbol = token[0];
		if (symbol === "#") value = this.renderSection(token, context, partials, originalTemplate, config);
		else if (symbol === "^") value = this.renderInverted(token, context, partials, originalTemplate, config);
		else if (symbol === ">") value = this.renderPartial(token, context, partials, config);
		else if (symbol === "&") value = this.unescapedValue(token, context);
		else if (symbol === "name") value = this.escapedValue(token, context, config);
		else if (symbol === "text") value = this.rawValue(token);
		if (value !== void 0) buffer += value;
	}
	return buffer;
};
Writer.prototype.renderSection = function renderSection(token, context, partials, originalTemplate, config) {
	var self = this;
	var buffer = "";
	var value = context.lookup(token[1]);
	function subRender(template) {
		return self.render(template, context, partials, config);
	}
	if (!value) return;
	if (isArray(value)) for (var j = 0, valueLength = value.length; j < valueLength; ++j) buffer += this.renderTokens(token[4], context.push(value[j]), partials, originalTemplate, config);
	else if (typeof value === "object" || typeof value === "string" || typeof value === "number") buffer += this.renderTokens(token[4], context.push(value), partials, originalTemplate, config);
	else if (isFunction(value)) {
		if (typeof originalTemplate !== "string") throw new Error("Cannot use higher-order sections without the original template");
		value = value.call(context.view, originalTemplate.slice(token[3], token[5]), subRender);
		if (value != null) buffer += value;
	} else buffer += this.renderTokens(token[4], context, partials, originalTemplate, config);
	return buffer;
};
Writer.prototype.renderInverted = function renderInverted(token, context, partials, originalTemplate, config) {
	var value = context.lookup(token[1]);
	if (!value || isArray(value) && value.length === 0) return this.renderTokens(token[4], context, partials, originalTemplate, config);
};
Writer.prototype.indentPartial = function indentPartial(partial, indentation, lineHasNonSpace) {
	var filteredIndentation = indentation.replace(/[^ \t]/g, "");
	var partialByNl = partial.split("\n");
	for (var i = 0; i < partialByNl.length; i++) if (partialByNl[i].length && (i > 0 || !lineHasNonSpace)) partialByNl[i] = filteredIndentation + partialByNl[i];
	return partialByNl.join("\n");
};
Writer.prototype.renderPartial = function renderPartial(token, context, partials, config) {
	if (!partials) return;
	var tags = this.getConfigTags(config);
	var value = isFunction(partials) ? partials(token[1]) : partials[token[1]];
	if (value != null) {
		var lineHasNonSpace = token[6];
		var tagIndex = token[5];
		var indentation = token[4];
		var indentedValue = value;
		if (tagIndex == 0 && indentation) indentedValue = this.indentPartial(value, indentation, lineHasNonSpace);
		var tokens = this.parse(indentedValue, tags);
		return this.renderTokens(tokens, context, partials, indentedValue, config);
	}
};
Writer.prototype.unescapedValue = function unescapedValue(token, context) {
	var value = context.lookup(token[1]);
	if (value != null) return value;
};
Writer.prototype.escapedValue = function escapedValue(token, context, config) {
	var escape = this.getConfigEscape(config) || mustache.escape;
	var value = context.lookup(token[1]);
	if (value != null) return typeof value === "number" && escape === mustache.escape ? String(value) : escape(value);
};
Writer.prototype.rawValue = function rawValue(token) {
	return token[1];
};
Writer.prototype.getConfigTags = function getConfigTags(config) {
	if (isArray(config)) return config;
	else if (config && typeof config === "object") return config.tags;
	else return;
};
Writer.prototype.getConfigEscape = function getConfigEscape(config) {
	if (config && typeof config === "object" && !isArray(config)) return config.escape;
	else return;
};
var mustache = {
	name: "mustache.js",
	version: "4.2.0",
	tags: ["{{", "}}"],
	clearCache: void 0,
	escape: void 0,
	parse: void 0,
	render: void 0,
	Scanner: void 0,
	Context: void 0,
	Writer: void 0,
	/**
	* Allows a user to override the default caching strategy, by providing an
	* object with set, get and clear methods. This can also be used to disable
	* the cache by setting it to the literal `undefined`.
	*/
	set templateCache(cache) {
		defaultWriter.templateCache = cache;
	},
	/**
	* Gets the default or overridden caching object from the default writer.
	*/
	get templateCache() {
		return defaultWriter.templateCache;
	}
};
var defaultWriter = new Writer();
/**
* Clears all cached templates in the default writer.
*/
mustache.clearCache = function clearCache() {
	return defaultWriter.clearCache();
};
/**
* Parses and caches the given template in the default writer and returns the
* array of tokens it contains. Doing this ahead of time avoids the need to
* parse templates on the fly as they are rendered.
*/
mustache.parse = function parse(template, tags) {
	return defaultWriter.parse(template, tags);
};
/**
* Renders the `template` with the given `view`, `partials`, and `config`
* using the default writer.
*/
mustache.render = function render(template, view, partials, config) {
	if (typeof template !== "string") throw new TypeError("Invalid template! Template should be a \"string\" but \"" + typeStr(template) + "\" was given as the first argument for mustache#render(template, view, partials)");
	return defaultWriter.render(template, view, partials, config);
};
mustache.escape = escapeHtml;
mustache.Scanner = Scanner;
mustache.Context = Context;
mustache.Writer = Writer;
// main/exports/shared/email-template.ts
var defaultEmailSubject = "Invoice {{invoiceId}} from {{vendor}}";
/** Where all documents go in one mail. */
var defaultZipEmailSubject = "Quillkite export ({{documentCount}} documents)";
var zipAttachmentName = "quillkite-export.zip";
/** The subject of a mail as it is previewed and sent: plain text in one line. A template that is not finished stays. */
function renderEmailTemplate(template, values) {
	try {
		return mustache.render(template, values, void 0, { escape: String }).replaceAll(/\s+/g, " ").trim();
	} catch {
		return template;
	}
}
// main/exports/shared/template-variables.ts
var twoDigits = (value) => String(value).padStart(2, "0");
function buildTemplateVariables(input) {
	const { vendor, invoiceId, documentId = invoiceId, amount = 0, currency = "USD", attributes = {} } = input;
	const day = documentDay(new Date(input.date));
	return {
		vendor,
		invoiceId,
		documentId,
		year: day.getFullYear(),
		month: twoDigits(day.getMonth() + 1),
		day: twoDigits(day.getDate()),
		quarter: `Q${Math.floor(day.getMonth() / 3) + 1}`,
		currency: currency === "" ? "USD" : currency,
		amount,
		attributes: sanitizeAttributeValues(attributes)
	};
}
function documentTemplateInput(document) {
	const { id, date, amount, currency, customAttributes } = document;
	return {
		vendor: documentVendorName(document),
		invoiceId: documentDisplayId(document),
		documentId: id,
		date: date ?? new Date((/* @__PURE__ */ new Date()).setHours(0, 0, 0, 0)),
		amount,
		currency,
		attributes: customAttributes
	};
}
var documentTemplateContext = (document) => ({
	...buildTemplateVariables(documentTemplateInput(document)),
	date: document.date,
	metadata: sanitizeDeep(document.pluginMetadata ?? {})
});
// main/exports/destinations/email.ts
var answerSchema$1 = object({
	success: boolean().nullish(),
	messageId: string().nullish(),
	error: string().nullish()
});
/** Has the maker's web API send a mail, and gives its id. */
var sendExportEmail = fn("sendExportEmail")(function* (email) {
	const { recipientEmail, subject, body, filename, organizationId: orgId, metadata, attachment, contentType } = email;
	const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
	const { webApi } = yield* promise(getServiceAddresses);
	if (!webApi) return yield* new DeliveryError({ message: "The service that sends mails cannot be reached" });
	const form = new FormData();
	form.append("attachmentBlob", new Blob([new Uint8Array(attachment)], { type: contentType }), filename);
	form.append("params", JSON.stringify({
		recipientEmail,
		subject,
		body,
		filename,
		orgId,
		metadata
	}));
	yield* logInfo("Email: Sending to", recipientEmail);
	const { status, text } = yield* sendRequest(new URL("/api/export/email", webApi).href, {
		method: "POST",
		headers: { Authorization: `Jazz ${generateAuthToken(account)}` },
		body: form
	});
	yield* logInfo("Email: Response status:", status);
	if (status !== 200) return yield* new DeliveryError({
		message: `Email send failed: ${text}`,
		statusCode: status
	});
	const answer = answerSchema$1.safeParse(parseJson(text)).data;
	if (answer?.success !== true) return yield* new DeliveryError({ message: [answer?.error].find(Boolean) ?? "Email send failed" });
	return answer.messageId ?? void 0;
}, mapError(({ message }) => new DeliveryError({ message })));
/** One mail for one document. */
var exportToEmail = ({ organizationId, destination, document, pdf, filename }) => sendExportEmail({
	organizationId,
	recipientEmail: destination.recipientEmail,
	subject: emailSubject(destination, defaultEmailSubject, {
		...documentTemplateContext(document),
		documentCount: 1
	}),
	attachment: pdf,
	contentType: "application/pdf",
	filename,
	body: "",
	metadata: {
		invoiceId: document.invoiceId,
		vendor: documentVendorName(document)
	}
});
var emailSubject = ({ subject }, fallback, values) => renderEmailTemplate(subject === void 0 || subject === "" ? fallback : subject, values);
// main/exports/finish-sends.ts
var permits = 1e3;
var sends = makeUnsafe$2(permits);
var isEnding = false;
/** For what sends documents and takes down how it went: none begins any more once the program ends. */
var sendCompletely = (send) => suspend(() => isEnding ? interrupt : sends.withPermit(send));
/** Lets documents that are on their way arrive. Cut off, they would be sent a second time. */
async function finishSends() {
	isEnding = true;
	await runPromise(sends.take(permits));
}
// main/exports/destination-secrets.ts
/** Services repeat in their answers what they were sent, and answers are shown, logged and shared. */
function createDestinationMask(destination) {
	switch (destination.type) {
		case "buchhaltungsbutler": {
			const { apiClient, apiSecret, apiKey } = destination;
			const basicToken = Buffer.from(`${apiClient}:${apiSecret}`).toString("base64");
			return createSecretMask({
				apiSecret,
				apiKey,
				basicToken
			});
		}
		case "sevdesk":
		case "lexware": return createSecretMask({ apiKey: destination.apiKey });
		case "paperless": return createSecretMask({ apiToken: destination.apiToken });
		case "datev": {
			const { accessToken, refreshToken } = destination;
			return createSecretMask({
				accessToken,
				refreshToken
			});
		}
		case "webhook": {
			const { password = "", searchParams = [] } = URL.parse(destination.url) ?? {};
			const secrets = [
				password,
				...Object.values(destination.headers ?? {}),
				...Array.from(searchParams, ([, value]) => value)
			].flatMap((text) => [text, ...text.split(" ").filter((part) => part.length > 8)]);
			return createSecretMask(Object.fromEntries(secrets.map((text, index) => [`secret${index}`, text])));
		}
		case "email":
		case "filesystem": return (value) => value;
	}
}
// main/exports/destinations/buchhaltungsbutler.ts
var types$1 = {
	outgoing_invoice: "invoice outbound",
	refund: "credit inbound",
	outgoing_credit_note: "credit outbound"
};
var buchhaltungsButlerType = (type) => types$1[type] ?? "invoice inbound";
var answerSchema = object({
	success: boolean().nullish(),
	filename: string().nullish(),
	message: string().nullish()
});
var exportToBuchhaltungsButler = fn("exportToBuchhaltungsButler")(function* ({ destination: { apiClient, apiSecret, apiKey }, document, pdf, filename }) {
	const { type, invoiceId, documentId, date, amount, currency } = document;
	const vendor = documentVendorName(document);
	const form = new FormData();
	form.append("api_key", apiKey);
	pdfForm("file", pdf, filename, form);
	const fields = {
		type: buchhaltungsButlerType(type),
		invoice_number: invoiceId,
		counterparty: vendor === "Unknown Vendor" ? void 0 : vendor,
		date: date && format(date, "yyyy-MM-dd"),
		amount: amount === void 0 || amount === 0 ? void 0 : String(amount),
		currency,
		id_by_customer: [documentId, invoiceId].find(Boolean)
	};
	for (const [name, value] of Object.entries(fields)) if (value) form.append(name, value);
	const Authorization = `Basic ${Buffer.from(`${apiClient}:${apiSecret}`).toString("base64")}`;
	const { status, text } = yield* sendRequest(serviceUrl("buchhaltungsbutler", "/api/v1/receipts/upload"), {
		method: "POST",
		headers: { Authorization },
		body: form
	});
	yield* logInfo("BuchhaltungsButler: Response status:", status);
	if (status !== 200) return yield* new DeliveryError({
		message: `BuchhaltungsButler upload failed: ${text}`,
		statusCode: status
	});
	const json = parseJson(text);
	if (json === void 0 && !isWebPage(text)) {
		yield* logInfo("BuchhaltungsButler: Empty or unreadable answer, assuming success");
		return filename.replace(".pdf", "");
	}
	const answer = answerSchema.safeParse(json).data;
	if (answer?.success !== true || !answer.filename) return yield* new DeliveryError({ message: [answer?.message].find(Boolean) ?? "BuchhaltungsButler upload did not succeed" });
	return answer.filename;
});
// main/exports/destinations/datev/datev.ts
/** Must never change: by it DATEV knows a document again that comes twice. */
var datevGuidNamespace = "6f0d1c52-3b0e-4a57-9d5e-8a4c2e7b91f3";
/** The same for a document on every device: a name-based UUID (RFC 4122, version 5). */
function datevDocumentGuid(recordId) {
	const namespace = Buffer.from(datevGuidNamespace.replaceAll("-", ""), "hex");
	const bytes = createHash("sha1").update(namespace).update(recordId).digest().subarray(0, 16);
	bytes.writeUInt8(bytes.readUInt8(6) & 15 | 80, 6);
	bytes.writeUInt8(bytes.readUInt8(8) & 63 | 128, 8);
	return bytes.toString("hex").replace(/^(.{8})(.{4})(.{4})(.{4})/, "$1-$2-$3-$4-");
}
var DATEV_TOKEN_REFRESH_MARGIN_MS = 6e4;
var otherDevicePauseMs = 2e3;
var isDatevReauthError = (message) => /invalid_grant|invalid_token|Unauthorized/.test(message);
/** All devices of the organization share the tokens, which are renewed when they are about to expire. */
var ensureDatevAccessToken = fn("ensureDatevAccessToken")(function* (destination) {
	const { accessToken, refreshToken, tokenExpiresAt = 0, $jazz } = destination;
	if (tokenExpiresAt > Date.now() + DATEV_TOKEN_REFRESH_MARGIN_MS) return accessToken;
	const renewed = yield* result(refreshDatevToken(refreshToken));
	if (isFailure(renewed)) {
		const { message } = renewed.failure;
		if (!isDatevReauthError(message)) return yield* new DeliveryError({ message: `DATEV token refresh failed: ${message}` });
		yield* sleep(otherDevicePauseMs);
		if (destination.refreshToken !== refreshToken) return destination.accessToken;
		$jazz.set("needsReauth", true);
		return yield* new DeliveryError({ message: "DATEV authentication expired. Please reconnect the DATEV integration in Export settings." });
	}
	const tokens = renewed.success;
	$jazz.applyDiff({
		accessToken: tokens.access_token,
		refreshToken: tokens.refresh_token ?? refreshToken,
		tokenExpiresAt: datevTokenExpiry(tokens) ?? destination.tokenExpiresAt,
		needsReauth: false
	});
	return tokens.access_token;
});
var exportToDatev = fn("exportToDatev")(function* ({ destination, document, pdf, filename }) {
	const { id, type, invoiceId, documentId } = document;
	const { skip, datevDocumentType } = datevDocumentTypeFor(destination, type);
	if (skip) return yield* new DeliveryError({ message: `Document type "${type}" is excluded from DATEV export` });
	const accessToken = yield* ensureDatevAccessToken(destination);
	const form = pdfForm("file", pdf, filename);
	const note = [documentVendorName(document), [invoiceId, documentId].find(Boolean)].filter(Boolean).join(" ");
	form.append("metadata", JSON.stringify({
		note,
		document_type: datevDocumentType
	}));
	const guid = datevDocumentGuid(id);
	const { datevClientId } = destination;
	yield* logInfo(`DATEV: Uploading document ${guid} to client ${datevClientId}`);
	const answer = yield* executeDatevRequest({
		operation: "DATEV upload",
		accessToken,
		method: "PUT",
		path: `/clients/${encodeURIComponent(datevClientId)}/documents/${guid}`,
		headers: { Accept: "application/json" },
		body: form
	});
	if (answer.status === 409) yield* logInfo(`DATEV upload: document ${guid} already transferred, skipping`);
	else if (answer.status >= 300) return yield* describeDatevFailure("DATEV upload", answer);
	return guid;
});
// main/exports/shared/path-pattern.ts
var defaultExportPathPattern = "{{vendor}}/{{invoiceId}}";
var renderPathTemplate = (template, variables) => mustache.render(template, variables, void 0, { escape: sanitizePathValue });
var sectionOrPlaceholder = /\{\{[#^]\s*([\w.]+)\s*\}\}.*?\{\{\/\s*\1\s*\}\}|\{\{\{\s*([\w.]+)\s*\}\}\}|\{\{&?\s*([\w.]+)\s*\}\}/gs;
/** Outside of sections, which show or hide by themselves. Unknown names stay: a mistyped one is not a missing value. */
var markEmptyPlaceholders = (pattern, variables, knownAttributeKeys) => pattern.replaceAll(sectionOrPlaceholder, (text, _section, rawName, escapedName) => {
	const name = rawName ?? escapedName;
	return name && isBlank(name.split("."), variables, knownAttributeKeys) ? "" : text;
});
function isBlank([first = "", ...rest], variables, knownKeys) {
	if (first === "attributes") {
		const [key, ...deeper] = rest;
		if (key === void 0 || deeper.length > 0 || knownKeys?.has(key) === false) return false;
		return !readEntry(variables.attributes, key);
	}
	if (!Object.hasOwn(variables, first)) return false;
	const value = [first, ...rest].reduce((parent, key) => typeof parent === "object" ? parent?.[key] : void 0, variables);
	return value === void 0 || value === null || typeof value === "string" && value.trim() === "";
}
var emptyBrackets = /\([ ._-]*\uE000[ ._\-\uE000]*\)|\[[ ._-]*\uE000[ ._\-\uE000]*\]|\{[ ._-]*\uE000[ ._\-\uE000]*\}/g;
/** Brackets around nothing but missing values are missing themselves. */
function collapseEmptyBrackets(segment) {
	const collapsed = segment.replaceAll(emptyBrackets, "");
	return collapsed === segment ? segment : collapseEmptyBrackets(collapsed);
}
/** It begins only where the signs begin: a site's numbers may be made of thousands of them, to hang the program. */
var missingWithSeparators = /(?<![ ._-])([ ._-]*)\uE000(?:[ ._-]*\uE000)*([ ._-]*)/g;
/** Takes missing values away together with the signs that would have joined them to their neighbours. */
var cleanPathSegment = (segment) => collapseEmptyBrackets(segment).replaceAll(missingWithSeparators, (run, before, after, start, whole) => {
	const [previous, next] = [whole[start - 1], whole[start + run.length]];
	if (!previous || !next || "([{".includes(previous) || ")]}".includes(next)) return "";
	return before || after;
}).trim();
/** Slashes come from the pattern alone, never from a value. */
var renderPatternPart = (pattern, variables, render, knownAttributeKeys) => joinSegments(render(markEmptyPlaceholders(pattern, variables, knownAttributeKeys), variables), cleanPathSegment);
var joinSegments = (path, clean) => path.split(/[/\\]+/).map((segment) => fitSegment(clean(segment))).filter(Boolean).join("/");
/** The path of a document below the chosen folder, still without its ending. Previews and written files get it here. */
function buildRelativeExportPath(variables, patterns, render = renderPathTemplate, knownAttributeKeys) {
	const subPathPattern = patterns?.subPathPattern?.trim() ?? "";
	const filePattern = patterns?.filePattern?.trim() ?? "";
	if (!subPathPattern && !filePattern) return joinSegments(render(defaultExportPathPattern, variables), (segment) => segment.trim());
	const { invoiceId, documentId } = variables;
	const fallback = documentId === invoiceId ? invoiceId : `${invoiceId}_${documentId}`;
	const [folders, file] = [subPathPattern, filePattern].map((pattern) => renderPatternPart(pattern, variables, render, knownAttributeKeys));
	return [folders, file === "" ? fitSegment(sanitizePathValue(fallback)) : file].filter(Boolean).join("/");
}
// main/exports/shared/export-path.ts
/** Where a document lies below the chosen folder. Fails for a path that would lead out of it. */
function resolveExportFilePath(document, patterns) {
	const path = buildRelativeExportPath(documentTemplateContext(document), patterns);
	if (path.split("/").includes("..")) throw new Error("Relative export path cannot traverse parent directories");
	return `${path}.pdf`;
}
/** The path itself, or the first free one with " (2)", " (3)" and so on behind its name. */
function numberPath(path, isTaken, describe = (number) => ` (${number})`) {
	const extension = /(?<=[^/])\.[^./]+$/.exec(path)?.[0] ?? "";
	const base = path.slice(0, path.length - extension.length);
	let candidate = path;
	for (let number = 2; isTaken(candidate); number++) candidate = `${base}${describe(number)}${extension}`;
	return candidate;
}
// main/exports/destinations/filesystem.ts
/** Writes the PDF below the chosen folder, and answers where. What lies there already stays as it is. */
var exportToFilesystem = ({ destination, document, patterns, pdf, isTaken }) => tryPromise({
	try: async () => {
		const { directoryPath } = destination;
		const relativePath = resolveExportFilePath(document, patterns);
		if (!(await stat(directoryPath).catch(() => void 0))?.isDirectory()) throw new Error(`The folder ${directoryPath} is not there`);
		const others = /* @__PURE__ */ new Set();
		for (;;) {
			const isOther = (file) => others.has(file) || isTaken(file);
			const file = numberPath(path.join(directoryPath, ...relativePath.split("/")), isOther);
			if (await writeNewFile(file, pdf) || await holds(file, pdf)) return file;
			others.add(file);
		}
	},
	catch: (error) => new DeliveryError({ message: getErrorMessage(error) })
});
/** The document was written there before: its status got lost, or the destination was set up anew. */
var holds = (file, pdf) => readFile(toSystemPath(file)).then((content) => content.equals(pdf), () => false);
// main/exports/destinations/lexware.ts
var types = {
	outgoing_invoice: "salesinvoice",
	outgoing_credit_note: "salescreditnote",
	refund: "purchasecreditnote"
};
var lexwareVoucherType = (type) => types[type] ?? "purchaseinvoice";
var createdSchema = object({ id: string().min(1) });
var readId = (text) => createdSchema.safeParse(parseJson(text)).data?.id;
var vouchersUrl$1 = (path = "") => serviceUrl("lexware", `/v1/vouchers${path}`);
/** Two steps: a voucher, then its file. */
var exportToLexware = fn("exportToLexware")(function* ({ destination: { apiKey }, document, pdf, filename, mayHaveArrived }) {
	const headers = {
		Authorization: `Bearer ${apiKey}`,
		Accept: "application/json"
	};
	const voucher = describeVoucher$1(document);
	const known = mayHaveArrived ? yield* findVoucher$1(voucher, headers) : void 0;
	const voucherId = known?.id ?? (yield* createVoucher(voucher, headers));
	if (!known?.hasFile) yield* uploadFile(voucherId, pdfForm("file", pdf, filename), headers);
	return voucherId;
});
function describeVoucher$1(document) {
	const { type, invoiceId, documentId, date, amount } = document;
	return {
		type: lexwareVoucherType(type),
		voucherStatus: "unchecked",
		taxType: "gross",
		useCollectiveContact: true,
		voucherNumber: [invoiceId, documentId].find(Boolean) ?? "",
		contactName: documentVendorName(document),
		voucherDate: date && format(date, "yyyy-MM-dd"),
		totalGrossAmount: amount?.toFixed(2)
	};
}
var listSchema = object({ content: array(object({
	id: string().min(1),
	voucherDate: string().nullish(),
	totalAmount: number().nullish()
})) });
var filesSchema = object({ files: array(unknown()) });
/** The one that an earlier attempt has made. Vendors may use the same numbers, so day and amount must fit as well. */
var findVoucher$1 = fnUntraced(function* (voucher, headers) {
	const { type: voucherType, voucherNumber, voucherDate = "", totalGrossAmount = 0 } = voucher;
	if (voucherNumber === "") return void 0;
	const ask = (url) => sendPatiently(sendRequest(url, { headers }), "Lexware");
	const listed = yield* ask(serviceUrl("lexware", `/v1/voucherlist?${new URLSearchParams({
		voucherType,
		voucherStatus: "any",
		voucherNumber
	}).toString()}`));
	const list = listSchema.safeParse(parseJson(listed.text)).data;
	if (!list) return yield* refuse$3("Lexware did not say whether it has the voucher", listed);
	const found = list.content.find(({ voucherDate: day, totalAmount }) => (day ?? "").startsWith(voucherDate) && (totalAmount ?? 0) === Number(totalGrossAmount));
	if (!found) return void 0;
	const loaded = yield* ask(vouchersUrl$1(`/${encodeURIComponent(found.id)}`));
	const files = filesSchema.safeParse(parseJson(loaded.text)).data?.files;
	if (!files) return yield* refuse$3("Lexware did not say whether the voucher has its file", loaded);
	yield* logInfo("Lexware: Voucher is there from an earlier attempt", found.id);
	return {
		id: found.id,
		hasFile: files.length > 0
	};
});
var createVoucher = fnUntraced(function* (voucher, headers) {
	yield* logInfo("Lexware: Creating voucher", voucher.type);
	const created = yield* sendRequest(vouchersUrl$1(), {
		method: "POST",
		headers: {
			...headers,
			"Content-Type": "application/json"
		},
		body: JSON.stringify(voucher)
	});
	if (created.status !== 200 && created.status !== 201) return yield* refuse$3("Lexware voucher creation failed", created);
	const voucherId = readId(created.text);
	if (!voucherId) return yield* new DeliveryError({ message: "Lexware voucher creation did not return voucher ID" });
	yield* logInfo("Lexware: Voucher created successfully", voucherId);
	return voucherId;
});
/** Given up early, the voucher would stay there without its file. */
var uploadFile = fnUntraced(function* (voucherId, body, headers) {
	const uploaded = yield* sendPatiently(sendRequest(vouchersUrl$1(`/${encodeURIComponent(voucherId)}/files`), {
		method: "POST",
		headers,
		body
	}).pipe(retry({
		times: 3,
		schedule: spaced("2 seconds")
	})), "Lexware upload");
	if (uploaded.status >= 300) return yield* refuse$3("Lexware file upload failed", uploaded);
	if (!readId(uploaded.text)) return yield* new DeliveryError({ message: "Lexware file upload did not return file ID" });
	yield* logInfo("Lexware: File uploaded successfully to voucher", voucherId);
});
var refuse$3 = (what, { status, text }) => new DeliveryError({
	message: `${what}: ${text}`,
	statusCode: status
});
// main/exports/destinations/sevdesk.ts
var sevDeskUserAgent = "Quillkite by Brambleworks GmbH";
var vouchersUrl = () => serviceUrl("sevdesk", "/api/v1/Voucher");
var uploadedSchema = object({ objects: object({ filename: string().min(1) }) });
var textSchema = union([string(), number().transform(String)]);
var voucherSchema = object({
	id: textSchema,
	voucherNumber: textSchema.nullish()
});
var savedSchema = object({ objects: object({ voucher: voucherSchema }) });
var foundSchema = object({ objects: array(voucherSchema.extend({
	description: string().nullish(),
	supplierName: string().nullish()
})) });
/** Two steps: the file, then the voucher that refers to it. */
var exportToSevDesk = fn("exportToSevDesk")(function* ({ destination: { apiKey, defaultTaxRate = 0 }, document, pdf, filename, mayHaveArrived }) {
	const headers = {
		Authorization: apiKey,
		"User-Agent": sevDeskUserAgent
	};
	const known = mayHaveArrived ? yield* findVoucher(document, headers) : void 0;
	if (known) return nameOf(known);
	const url = `${vouchersUrl()}/Factory`;
	yield* logInfo("SevDesk: Uploading temp file");
	const body = pdfForm("file", pdf, filename);
	const uploaded = yield* sendRequest(`${url}/uploadTempFile`, {
		method: "POST",
		headers,
		body
	});
	if (uploaded.status >= 300) return yield* refuse$2("SevDesk upload failed", uploaded);
	const temporaryFile = uploadedSchema.safeParse(parseJson(uploaded.text)).data?.objects.filename;
	if (!temporaryFile) return yield* new DeliveryError({ message: "SevDesk upload did not return filename" });
	yield* logInfo("SevDesk: Creating voucher");
	const saved = yield* sendRequest(`${url}/saveVoucher`, {
		method: "POST",
		headers: {
			...headers,
			"Content-Type": "application/json"
		},
		body: JSON.stringify(describeVoucher(document, temporaryFile, defaultTaxRate))
	});
	if (saved.status !== 200 && saved.status !== 201) return yield* refuse$2("SevDesk voucher creation failed", saved);
	const voucher = savedSchema.safeParse(parseJson(saved.text)).data?.objects.voucher;
	if (!voucher) return yield* refuse$2("SevDesk voucher creation failed", saved);
	return nameOf(voucher);
});
var nameOf = ({ voucherNumber, id }) => [voucherNumber, id].find(Boolean) ?? id;
/** The one that an earlier attempt has made: it has its file from the start. */
var findVoucher = fnUntraced(function* (document, headers) {
	const number = invoiceNumber(document);
	if (!number) return void 0;
	const query = new URLSearchParams({
		descriptionLike: number,
		limit: "1000"
	});
	const answer = yield* sendRequest(`${vouchersUrl()}?${query.toString()}`, { headers });
	const found = foundSchema.safeParse(parseJson(answer.text)).data?.objects;
	if (!found) return yield* refuse$2("SevDesk did not say whether it has the voucher", answer);
	const vendor = documentVendorName(document);
	return found.find(({ description, supplierName }) => description === number && supplierName === vendor);
});
var invoiceNumber = ({ invoiceId, documentId }) => [invoiceId, documentId].find(Boolean);
var refuse$2 = (what, { status, text }) => new DeliveryError({
	message: `${what}: ${text.slice(0, 100)}...`,
	statusCode: status
});
function describeVoucher(document, temporaryFile, defaultTaxRate) {
	const { date, amount, currency, taxAmount } = document;
	const voucherDate = date && format(date, "dd.MM.yyyy");
	return {
		voucher: {
			objectName: "Voucher",
			mapAll: true,
			voucherDate,
			supplier: null,
			supplierName: documentVendorName(document),
			description: invoiceNumber(document),
			payDate: null,
			status: 50,
			taxRule: {
				id: "9",
				objectName: "TaxRule"
			},
			creditDebit: "C",
			voucherType: "VOU",
			...currency && currency !== "EUR" && {
				currency,
				propertyForeignCurrencyDeadline: voucherDate
			}
		},
		voucherPosSave: [{
			objectName: "VoucherPos",
			mapAll: true,
			sumGross: amount ?? 0,
			taxRate: chooseSevDeskTaxRate(amount, taxAmount, defaultTaxRate),
			net: false
		}],
		voucherPosDelete: null,
		filename: temporaryFile
	};
}
/** In per cent. */
var sevDeskTaxRates = [
	0,
	7,
	10,
	13,
	19,
	20
];
/** The rate that the tax on the document stands for, else the destination's own. All rates are in per cent. */
function chooseSevDeskTaxRate(amount, taxAmount, defaultTaxRate) {
	const fallback = defaultTaxRate >= 0 && defaultTaxRate <= 100 ? Math.round(defaultTaxRate * 100) / 100 : 0;
	if (taxAmount === 0) return 0;
	if (amount === void 0 || taxAmount === void 0 || !Number.isFinite(amount)) return fallback;
	if (amount <= taxAmount || taxAmount < 0) return fallback;
	const impliedRate = taxAmount / (amount - taxAmount) * 100;
	const distance = (rate) => Math.abs(rate - impliedRate);
	const nearest = sevDeskTaxRates.toSorted((a, b) => distance(a) - distance(b))[0] ?? 0;
	return distance(nearest) <= .5 ? nearest : fallback;
}
// main/exports/destinations/webhook.ts
var exportToWebhook = fn("exportToWebhook")(function* ({ destination: { url, headers }, document, pdf }) {
	const allHeaders = new Headers({ "Content-Type": "application/json" });
	for (const [name, value] of Object.entries(headers ?? {})) allHeaders.set(name, value);
	const payload = {
		id: document.key,
		documentId: [document.documentId, document.invoiceId].find(Boolean),
		type: document.type,
		amount: document.amount,
		currency: document.currency,
		vendor: documentVendorName(document),
		date: dateText(document),
		pdfBase64: Buffer.from(pdf.buffer, pdf.byteOffset, pdf.byteLength).toString("base64")
	};
	const request = {
		method: "POST",
		headers: Object.fromEntries(allHeaders),
		body: JSON.stringify(payload)
	};
	const { status, text } = yield* sendRequest(url.trim(), request).pipe(mapError(({ message }) => new DeliveryError({ message: `Request failed: ${message}` })));
	if (status >= 200 && status < 300) return text;
	return yield* new DeliveryError({
		message: `Webhook request failed with status ${status}: ${text}`,
		statusCode: status
	});
});
/** A day that the user has picked is the same day for every receiver; other dates keep their time. */
function dateText({ storedDate }) {
	if (!storedDate) return void 0;
	const day = documentDay(storedDate);
	return day.getTime() === storedDate.getTime() ? `${format(day, "yyyy-MM-dd")}T00:00:00.000Z` : storedDate.toISOString();
}
// main/exports/send-to-destination.ts
var adapters = {
	email: {
		deliver: exportToEmail,
		name: "Email",
		limitSeconds: 30
	},
	sevdesk: {
		deliver: exportToSevDesk,
		name: "SevDesk",
		limitSeconds: 30,
		recognizes: true
	},
	lexware: {
		deliver: exportToLexware,
		name: "Lexware",
		limitSeconds: 30,
		recognizes: true
	},
	datev: {
		deliver: exportToDatev,
		name: "DATEV",
		limitSeconds: 60,
		recognizes: true
	},
	buchhaltungsbutler: {
		deliver: exportToBuchhaltungsButler,
		name: "BuchhaltungsButler",
		limitSeconds: 30
	},
	filesystem: {
		deliver: exportToFilesystem,
		name: "Folder",
		limitSeconds: 1e400,
		recognizes: true
	},
	webhook: {
		deliver: exportToWebhook,
		name: "Webhook",
		limitSeconds: 30
	},
	paperless: {
		deliver: exportToPaperless,
		name: "Paperless",
		limitSeconds: 30,
		recognizes: true
	}
};
var recognizesDocuments = (type) => adapters[type].recognizes === true;
/** Every member's device keeps what is stored of an answer, for each document. */
var longestText = 2e3;
/** Never fails: what is wrong stands in the result, without the destination's secrets. */
var settleDelivery = fnUntraced(function* (destination, delivering) {
	const { name, limitSeconds } = adapters[destination.type];
	const { success, messageId, error } = yield* delivering.pipe(timeoutOrElse({
		duration: limitSeconds * 1e3,
		orElse: () => new DeliveryError({ message: `${name} export timed out after ${limitSeconds} seconds` })
	}), map$1((answer) => ({
		success: true,
		messageId: answer
	})), catchCause((cause) => {
		if (hasInterruptsOnly(cause)) return interrupt;
		return succeed(describeFailure(squash(cause)));
	}));
	const show = (text) => text && cutText(createDestinationMask(destination)(text), longestText);
	return success ? {
		success,
		messageId: show(messageId)
	} : {
		success,
		error: show(error && readPage(error))
	};
});
var sendToDestination = fn("sendToDestination")(function* (delivery) {
	const { destination, document } = delivery;
	const { type } = destination;
	const { deliver } = adapters[type];
	const result = yield* settleDelivery(destination, deliver(delivery));
	if (!result.success) yield* logError(`Failed to export invoice ${document.id} to ${type}: ${result.error}`);
	return result;
});
// node_modules/fflate/esm/index.mjs
var require = createRequire("/");
var _a$1;
try {
	_a$1 = require("worker_threads"), _a$1.Worker, _a$1.isMarkedAsUntransferable;
} catch (e) {}
var u8 = Uint8Array, u16 = Uint16Array, i32 = Int32Array;
var fleb = new u8([
	0,
	0,
	0,
	0,
	0,
	0,
	0,
	0,
	1,
	1,
	1,
	1,
	2,
	2,
	2,
	2,
	3,
	3,
	3,
	3,
	4,
	4,
	4,
	4,
	5,
	5,
	5,
	5,
	0,
	0,
	0,
	0
]);
var fdeb = new u8([
	0,
	0,
	0,
	0,
	1,
	1,
	2,
	2,
	3,
	3,
	4,
	4,
	5,
	5,
	6,
	6,
	7,
	7,
	8,
	8,
	9,
	9,
	10,
	10,
	11,
	11,
	12,
	12,
	13,
	13,
	0,
	0
]);
new u8([
	16,
	17,
	18,
	0,
	8,
	7,
	9,
	6,
	10,
	5,
	11,
	4,
	12,
	3,
	13,
	2,
	14,
	1,
	15
]);
var freb = function(eb, start) {
	var b = new u16(31);
	for (var i = 0; i < 31; ++i) b[i] = start += 1 << eb[i - 1];
	var r = new i32(b[30]);
	for (var i = 1; i < 30; ++i) for (var j = b[i]; j < b[i + 1]; ++j) r[j] = j - b[i] << 5 | i;
	return {
		b,
		r
	};
};
var _a$1 = freb(fleb, 2), fl = _a$1.b, revfl = _a$1.r;
fl[28] = 258, revfl[258] = 28;
var _b = freb(fdeb, 0);
_b.b;
_b.r;
var rev = new u16(32768);
for (var i = 0; i < 32768; ++i) {
	var x = (i & 43690) >> 1 | (i & 21845) << 1;
	x = (x & 52428) >> 2 | (x & 13107) << 2;
	x = (x & 61680) >> 4 | (x & 3855) << 4;
	rev[i] = ((x & 65280) >> 8 | (x & 255) << 8) >> 1;
}
var flt = new u8(288);
for (var i = 0; i < 144; ++i) flt[i] = 8;
for (var i = 144; i < 256; ++i) flt[i] = 9;
for (var i = 256; i < 280; ++i) flt[i] = 7;
for (var i = 280; i < 288; ++i) flt[i] = 8;
var fdt = new u8(32);
for (var i = 0; i < 32; ++i) fdt[i] = 5;
var slc = function(v, s, e) {
	if (s == null || s < 0) s = 0;
	if (e == null || e > v.length) e = v.length;
	return new u8(v.subarray(s, e));
};
var ec = [
	"unexpected EOF",
	"invalid block type",
	"invalid length/literal",
	"invalid distance",
	"stream finished",
	"no stream handler",
	,
	"no callback",
	"invalid UTF-8 data",
	"invalid extra field",
	"date not in range 1980-2099",
	"filename too long",
	"stream finishing",
	"invalid zip data",
	"comment too long"
];
var err = function(ind, msg, nt) {
	var e = new Error(msg || ec[ind]);
	e.code = ind;
	if (Error.captureStackTrace) Error.captureStackTrace(e, err);
	if (!nt) throw e;
	return e;
};
var et = /*#__PURE__*/ new u8(0);
var crct = /*#__PURE__*/ (function() {
	var t = /* @__PURE__ */ new Int32Array(256);
	for (var i = 0; i < 256; ++i) {
		var c = i, k = 9;
		while (--k) c = (c & 1 && -306674912) ^ c >>> 1;
		t[i] = c;
	}
	return t;
})();
var crc = function() {
	var c = -1;
	return {
		p: function(d) {
			var cr = c;
			for (var i = 0; i < d.length; ++i) cr = crct[cr & 255 ^ d[i]] ^ cr >>> 8;
			c = cr;
		},
		d: function() {
			return ~c;
		}
	};
};
var mrg = function(a, b) {
	var o = {};
	for (var k in a) o[k] = a[k];
	for (var k in b) o[k] = b[k];
	return o;
};
var wbytes = function(d, b, v) {
	for (; v; ++b) d[b] = v, v >>>= 8;
};
var wbytes8 = function(d, b, v) {
	for (; v; ++b) v -= d[b] = v % 256, v /= 256;
};
var te = typeof TextEncoder != "undefined" && /*#__PURE__*/ new TextEncoder();
var td = typeof TextDecoder != "undefined" && /*#__PURE__*/ new TextDecoder();
try {
	td.decode(et, { stream: true });
} catch (e) {}
/**
* Converts a string into a Uint8Array for use with compression/decompression methods
* @param str The string to encode
* @param latin1 Whether or not to interpret the data as Latin-1. This should
*               not need to be true unless decoding a binary string.
* @returns The string encoded in UTF-8/Latin-1 binary
*/
function strToU8(str, latin1) {
	if (latin1) {
		var ar_1 = new u8(str.length);
		for (var i = 0; i < str.length; ++i) ar_1[i] = str.charCodeAt(i);
		return ar_1;
	}
	if (te) return te.encode(str);
	var l = str.length;
	var ar = new u8(str.length + (str.length >> 1));
	var ai = 0;
	var w = function(v) {
		ar[ai++] = v;
	};
	for (var i = 0; i < l; ++i) {
		if (ai + 5 > ar.length) {
			var n = new u8(ai + 8 + (l - i << 1));
			n.set(ar);
			ar = n;
		}
		var c = str.charCodeAt(i);
		if (c < 128 || latin1) w(c);
		else if (c < 2048) w(192 | c >> 6), w(128 | c & 63);
		else if (c > 55295 && c < 57344) c = 65536 + ((c & 1023) << 10) | str.charCodeAt(++i) & 1023, w(240 | c >> 18), w(128 | c >> 12 & 63), w(128 | c >> 6 & 63), w(128 | c & 63);
		else w(224 | c >> 12), w(128 | c >> 6 & 63), w(128 | c & 63);
	}
	return slc(ar, 0, ai);
}
var exfl = function(ex) {
	var le = 0;
	if (ex) for (var k in ex) {
		var l = ex[k].length;
		le += l + 4;
	}
	if (le > 65535) err(9);
	return le;
};
var z64es = function(su, sc, lh) {
	return Math.max(su, sc, lh) > 0xffffffff ? lh < 0 ? 20 : 28 : 0;
};
var wzh = function(d, b, f, fn, u, c, ce, co) {
	var fl = fn.length, col = co && co.length;
	var ex = f.extra, su = f.size;
	if (ex && ex[1]) err(9);
	wbytes(d, b, ce >= 0 ? 33639248 : 67324752), b += 4;
	if (ce >= 0) d[b++] = 20, d[b++] = f.os;
	d[b] = 20, b += 2;
	d[b++] = f.flag << 1 | (c < 0 && 8), d[b++] = u && 8;
	d[b++] = f.compression, d[b++] = f.compression >> 8;
	var dt = new Date(f.mtime == null ? Date.now() : f.mtime), y = dt.getFullYear() - 1980;
	if (y < 0 || y > 119) err(10);
	wbytes(d, b, y << 25 | dt.getMonth() + 1 << 21 | dt.getDate() << 16 | dt.getHours() << 11 | dt.getMinutes() << 5 | dt.getSeconds() >> 1), b += 4;
	if (c >= 0) {
		var z64s = z64es(su, c, ce);
		if (z64s) {
			var z64e = new u8(z64s - 4);
			ex = mrg(ex || {}, { 1: z64e });
			wbytes8(z64e, 0, su);
			wbytes8(z64e, 8, c);
			if (ce >= 0) {
				wbytes8(z64e, 16, ce);
				ce = 0xffffffff;
			}
			su = c = 0xffffffff;
		}
		wbytes(d, b, f.crc);
		wbytes(d, b + 4, c);
		wbytes(d, b + 8, su);
	}
	wbytes(d, b + 12, fl);
	wbytes(d, b + 14, exfl(ex)), b += 16;
	if (ce >= 0) {
		wbytes(d, b, col);
		wbytes(d, b + 6, f.attrs);
		wbytes(d, b + 10, ce), b += 14;
	}
	d.set(fn, b);
	b += fl;
	for (var k in ex) {
		var exf = ex[k], l = exf.length;
		wbytes(d, b, +k);
		wbytes(d, b + 2, l);
		d.set(exf, b + 4), b += 4 + l;
	}
	if (col) d.set(co, b), b += col;
	return b;
};
var zfl = function(c, e) {
	return c > 65535 || e > 0xffffffff ? 98 : 22;
};
var wzf = function(o, b, p, c, d, e) {
	if (c > 65535 || e > 0xffffffff) {
		wbytes(o, b, 0x6064b50);
		o[b + 4] = 44;
		o[b + 12] = o[b + 14] = 45;
		wbytes8(o, b + 24, c);
		wbytes8(o, b + 32, c);
		wbytes8(o, b + 40, d);
		wbytes8(o, b + 48, e);
		wbytes(o, b + 56, 0x7064b50);
		wbytes8(o, b + 64, b + p);
		o[b + 72] = 1;
		c = 65535, d = e = 0xffffffff, b += 76;
	}
	wbytes(o, b, 0x6054b50);
	wbytes(o, b + 8, c);
	wbytes(o, b + 10, c);
	wbytes(o, b + 12, d);
	wbytes(o, b + 16, e);
};
/**
* A pass-through stream to keep data uncompressed in a ZIP archive.
*/
var ZipPassThrough = /*#__PURE__*/ function() {
	/**
	* Creates a pass-through stream that can be added to ZIP archives
	* @param filename The filename to associate with this data stream
	*/
	function ZipPassThrough(filename) {
		this.filename = filename;
		this.c = crc();
		this.size = 0;
		this.compression = 0;
	}
	/**
	* Processes a chunk and pushes to the output stream. You can override this
	* method in a subclass for custom behavior, but by default this passes
	* the data through. You must call this.ondata(err, chunk, final) at some
	* point in this method.
	* @param chunk The chunk to process
	* @param final Whether this is the last chunk
	*/
	ZipPassThrough.prototype.process = function(chunk, final) {
		this.ondata(null, chunk, final);
	};
	/**
	* Pushes a chunk to be added. If you are subclassing this with a custom
	* compression algorithm, note that you must push data from the source
	* file only, pre-compression.
	* @param chunk The chunk to push
	* @param final Whether this is the last chunk
	*/
	ZipPassThrough.prototype.push = function(chunk, final) {
		if (!this.ondata) err(5);
		this.c.p(chunk);
		this.size += chunk.length;
		if (final) this.crc = this.c.d();
		this.process(chunk, final || false);
	};
	return ZipPassThrough;
}();
/**
* A zippable archive to which files can incrementally be added
*/
var Zip = /*#__PURE__*/ function() {
	/**
	* Creates an empty ZIP archive to which files can be added
	* @param cb The callback to call whenever data for the generated ZIP archive
	*           is available
	*/
	function Zip(cb) {
		this.ondata = cb;
		this.u = [];
		this.d = 1;
	}
	/**
	* Adds a file to the ZIP archive
	* @param file The file stream to add
	*/
	Zip.prototype.add = function(file) {
		var _this = this;
		if (!this.ondata) err(5);
		try {
			if (this.d & 2) err(4 + (this.d & 1) * 8);
			var f = strToU8(file.filename), fl_1 = f.length;
			var com = file.comment, o = com && strToU8(com), ol = o ? o.length : 0;
			var u = fl_1 != file.filename.length || o && com.length != ol;
			var hl_1 = fl_1 + exfl(file.extra) + 30;
			if (fl_1 > 65535) err(11);
			if (ol > 65535) err(15);
			var header = new u8(hl_1);
			wzh(header, 0, file, f, u, -1, -1);
			var chks_1 = [header];
			var pAll_1 = function() {
				for (var _i = 0, chks_2 = chks_1; _i < chks_2.length; _i++) {
					var chk = chks_2[_i];
					_this.ondata(null, chk, false);
				}
				chks_1 = [];
			};
			var tr_1 = this.d;
			this.d = 0;
			var ind_1 = this.u.length;
			var uf_1 = mrg(file, {
				f,
				u,
				o,
				t: function() {
					if (file.terminate) file.terminate();
				},
				r: function() {
					pAll_1();
					if (tr_1) {
						var nxt = _this.u[ind_1 + 1];
						if (nxt) mt(nxt.r);
						else _this.d = 1;
					}
					tr_1 = 1;
				}
			});
			var cl_1 = 0;
			file.ondata = function(err, dat, final) {
				if (err) {
					_this.ondata(err, dat, final);
					_this.terminate();
				} else {
					cl_1 += dat.length;
					chks_1.push(dat);
					if (final) {
						var z64 = Math.max(cl_1, file.size) > 0xffffffff;
						var dd = new u8(z64 ? 24 : 16);
						wbytes(dd, 0, 0x8074b50);
						wbytes(dd, 4, file.crc);
						wbytes8(dd, 8, cl_1);
						wbytes8(dd, z64 ? 16 : 12, file.size);
						chks_1.push(dd);
						uf_1.c = cl_1, uf_1.b = hl_1 + cl_1 + dd.length, uf_1.crc = file.crc, uf_1.size = file.size;
						if (tr_1) uf_1.r();
						tr_1 = 1;
					} else if (tr_1) pAll_1();
				}
			};
			this.u.push(uf_1);
		} catch (e) {
			this.ondata(e, null, null);
		}
	};
	/**
	* Ends the process of adding files and prepares to emit the final chunks.
	* This *must* be called after adding all desired files for the resulting
	* ZIP file to work properly.
	*/
	Zip.prototype.end = function() {
		var _this = this;
		if (this.d & 2) {
			this.ondata(err(4 + (this.d & 1) * 8, 0, 1), null, null);
			return;
		}
		if (this.d) this.e();
		else this.u.push({
			r: function() {
				if (!(_this.d & 1)) return;
				_this.u.splice(-1, 1);
				_this.e();
			},
			t: function() {}
		});
		this.d = 3;
	};
	Zip.prototype.e = function() {
		var bt = 0, l = 0, tl = 0, p = 0;
		for (var _i = 0, _a = this.u; _i < _a.length; _i++) {
			var f = _a[_i];
			tl += 46 + f.f.length + exfl(f.extra) + z64es(f.size, f.c, p) + (f.o ? f.o.length : 0), p += f.b;
		}
		var out = new u8(tl + zfl(this.u.length, p));
		for (var _b = 0, _c = this.u; _b < _c.length; _b++) {
			var f = _c[_b];
			bt = wzh(out, bt, f, f.f, f.u, f.c, l, f.o), l += f.b;
		}
		wzf(out, bt, p, this.u.length, tl, l);
		this.ondata(null, out, true);
		this.d = 2;
	};
	/**
	* A method to terminate any internal workers used by the stream. Subsequent
	* calls to add() will fail.
	*/
	Zip.prototype.terminate = function() {
		for (var _i = 0, _a = this.u; _i < _a.length; _i++) _a[_i].t();
		this.d = 2;
	};
	return Zip;
}();
var mt = typeof queueMicrotask == "function" ? queueMicrotask : typeof setTimeout == "function" ? setTimeout : function(fn) {
	fn();
};
// main/exports/shared/write-zip.ts
/** What the format's 32-bit numbers can say. */
var maxZipBytes = 2 ** 32 - 1;
/** Small enough for one call, and for one go between two frames. */
var pieceBytes = 4 * 1024 ** 2;
/**
* Makes a ZIP file piece by piece: only the entry that is being written is in memory. `write` gets the pieces one
* after the other. PDFs are compressed already, so entries are stored as they are.
*/
async function writeZip(entries, write) {
	let waiting = [];
	let size = 0;
	const writeWaiting = async () => {
		const piece = joinBytes(waiting);
		size += piece.length;
		if (size > maxZipBytes) throw new Error("A ZIP file holds 4 GB at most");
		waiting = [];
		await write(piece);
	};
	const zip = new Zip((error, bytes) => {
		if (error) throw error;
		waiting.push(bytes);
	});
	for await (const { path, content } of entries) {
		const entry = new ZipPassThrough(path);
		zip.add(entry);
		let start = 0;
		do {
			const end = start + pieceBytes;
			entry.push(content.subarray(start, end), end >= content.length);
			if (waiting.reduce((sum, { length }) => sum + length, 0) >= pieceBytes) await writeWaiting();
			start = end;
		} while (start < content.length);
	}
	zip.end();
	await writeWaiting();
}
function joinBytes(parts) {
	const whole = new Uint8Array(parts.reduce((sum, { length }) => sum + length, 0));
	let position = 0;
	for (const part of parts) {
		whole.set(part, position);
		position += part.length;
	}
	return whole;
}
// main/exports/exported-document.ts
async function describeForExport(document, account) {
	const [sources, ai] = await Promise.all([loadSources(document, account), loadReferenced(document, "ai", CustomV1AiResult, account)]);
	return {
		...summarizeDocument(document, sources),
		storedDate: document.date,
		taxAmount: ai && aiTaxAmount(ai)
	};
}
/** Earlier extraction services named it otherwise, so only the current one counts. */
function aiTaxAmount({ model, data }) {
	const { taxAmount } = model === "custom-v1" && data ? data : {};
	return typeof taxAmount === "number" && Number.isFinite(taxAmount) ? Math.abs(taxAmount) : void 0;
}
// main/exports/shared/export-file-name.ts
var slug = (text) => text.normalize("NFKD").replaceAll(/\p{Mark}/gu, "").toLowerCase().replaceAll(/[^\p{Letter}\p{Number}]+/gu, "-").replaceAll(/^-+|-+$/g, "");
/** What a document is called where no pattern names it: "invoice-acme-inc-2024-001.pdf". */
function documentExportFileName(vendorName, displayId) {
	return `${["invoice", ...[slug(vendorName), slug(displayId).replace(/^inv(oice)?-/, "")]].filter(Boolean).join("-").slice(0, 200)}.pdf`;
}
// main/exports/sync-run.ts
/** So long a run waits in the end for documents that others are sending. */
var othersLimitMs = 6e4;
var unconfirmed = "There is no connection to make sure that nobody else is sending this document";
/** Pages say it in the user's language. */
var cutOff = "The sending was cut off. The document may have arrived";
/** None for a document that cannot be sent, or that another device sends. */
var prepareDocumentForExport = fn("export/prepareInvoice")(function* (run, source) {
	const { account, destination, isForced, result } = run;
	const { id, document } = source;
	const pdfId = referencedId(document, "pdf");
	const pdfBuffer = pdfId === void 0 ? void 0 : yield* loadPdfForExport(pdfId, account);
	if (!pdfBuffer) {
		addFailure(result, id, pdfId === void 0 ? "No PDF ID" : "Failed to load PDF blob");
		return;
	}
	const invoice = yield* promise(() => describeForExport(document, account));
	const filename = documentExportFileName(documentVendorName(invoice), documentDisplayId(invoice));
	const { outcome, entry, isConfirmed } = yield* claimExport(run, id);
	if (outcome !== "claimed") {
		if (!isForced) result.alreadyCompleted++;
		else if (outcome === "there") addSuccess(result, id);
		else run.elsewhere.push({
			id,
			entry
		});
		return;
	}
	run.claimed.add(entry);
	const refuse = (error) => {
		run.claimed.delete(entry);
		releaseExport(entry);
		if (error !== void 0) addFailure(result, id, error);
	};
	if (!run.isStillDue(source)) return refuse();
	const { status, mayHaveArrived = false } = entry;
	if (!recognizesDocuments(destination.type)) {
		if (!isForced && (status === "in-progress" || mayHaveArrived)) {
			leaveToUser(entry, cutOff);
			return refuse(cutOff);
		}
		if (!isConfirmed) return refuse(unconfirmed);
	}
	return {
		source,
		invoice,
		filename,
		pdfBuffer,
		historyEntry: entry,
		mayHaveArrived: status === "in-progress" || status === "failed" || !isConfirmed
	};
});
/** From now on the documents count as on their way, whatever becomes of this process. Gives why they may not go. */
var beginSending = fnUntraced(function* (documents) {
	for (const { historyEntry } of documents) beginExport(historyEntry);
	return yield* MainJazzClient.use((jazz) => jazz.secureChanges).pipe(match({
		onSuccess: () => void 0,
		onFailure: (error) => describeFailure(error)
	}));
});
/** Takes down how the sending went: for every member, for the caller and for those who watch. */
function finishExport({ result, claimed }, { historyEntry, source }, { success, messageId, error = "Unknown error" }) {
	recordExportOutcome(historyEntry, success, success ? messageId : error);
	claimed.delete(historyEntry);
	if (success) addSuccess(result, source.id, markFirstExport(source.document));
	else addFailure(result, source.id, error);
}
/** The user has chosen these documents: whoever has sent them, it counts that they are there. */
var awaitOthers = fnUntraced(function* ({ elsewhere, account, result }) {
	const end = performance.now() + othersLimitMs;
	for (const { id, entry } of elsewhere) if (yield* waitForOthers(entry, account, end)) addSuccess(result, id);
	else addFailure(result, id, "Another device was sending this document");
});
function addSuccess(result, invoiceId, isFirst = false) {
	result.results.push({
		invoiceId,
		success: true
	});
	result.success++;
	result.synced++;
	if (isFirst) result.firstTimeExportCount++;
	else result.alreadyExportedCount++;
}
function addFailure(result, invoiceId, error) {
	result.results.push({
		invoiceId,
		success: false,
		error
	});
	result.failed++;
	result.synced++;
}
/** `prepared` documents wait for the others that go with them. */
var showProgress = ({ result, destination, due }, prepared = 0) => ExportProgressService.use((progress) => progress.setProgress({
	destinationId: destination.$jazz.id,
	processed: result.results.length + prepared,
	total: due.length,
	successful: result.success,
	failed: result.failed
}));
// main/exports/send-in-one-mail.ts
/** Mails carry their attachments in Base64, where three bytes take four. */
var base64EncodedLength = (bytes) => Math.ceil(bytes / 3) * 4;
var maxEmailedZipSize = 40 * 1024 ** 2;
var isTooLarge = (bytes) => base64EncodedLength(bytes) > maxEmailedZipSize;
function uniqueZipEntryName(name, used) {
	const unique = numberPath(name.trim() || "document.pdf", (candidate) => used.has(candidate), (number) => `-${number}`);
	used.add(unique);
	return unique;
}
/** Sends all documents as one ZIP file: either all of them arrive or none. */
var sendInOneMail = fnUntraced(function* (run, destination) {
	const candidates = [];
	let size = 0;
	for (const source of run.due) {
		const document = yield* prepareDocumentForExport(run, source);
		if (!document) continue;
		size += document.pdfBuffer.length;
		candidates.push(isTooLarge(size) ? {
			...document,
			pdfBuffer: /* @__PURE__ */ new Uint8Array()
		} : document);
		yield* showProgress(run, candidates.length);
	}
	yield* run.demandDestination;
	const prepared = candidates.filter(({ source }) => run.isStillDue(source));
	const [first] = prepared;
	const send = gen(function* () {
		if (!first) return void 0;
		const zip = isTooLarge(size) ? void 0 : yield* buildExportZip(prepared);
		const length = zip?.length ?? size;
		if (!zip || isTooLarge(length)) return yield* new DeliveryError({ message: `ZIP is too large to email after Base64 encoding (${Math.ceil(base64EncodedLength(length) / 1024 ** 2)}MB)` });
		const trouble = yield* beginSending(prepared);
		if (trouble) return yield* new DeliveryError({ message: trouble.error ?? "" });
		const values = {
			...documentTemplateContext(first.invoice),
			documentCount: prepared.length
		};
		return yield* sendExportEmail({
			organizationId: run.organizationId,
			recipientEmail: destination.recipientEmail,
			subject: emailSubject(destination, defaultZipEmailSubject, values),
			attachment: zip,
			contentType: "application/zip",
			filename: zipAttachmentName,
			body: "<p>Please find your documents attached.</p>",
			metadata: {
				invoiceCount: prepared.length,
				filename: zipAttachmentName
			}
		});
	});
	yield* sendCompletely(map$1(settleDelivery(destination, send), (outcome) => {
		for (const document of prepared) finishExport(run, document, outcome);
	}));
	yield* showProgress(run);
	yield* awaitOthers(run);
});
var buildExportZip = (documents) => tryPromise({
	try: async () => {
		const names = /* @__PURE__ */ new Set();
		const entries = documents.map(({ filename, pdfBuffer: content }) => {
			return {
				path: uniqueZipEntryName(filename, names),
				content
			};
		});
		const pieces = [];
		await writeZip(entries, async (piece) => void pieces.push(piece));
		return joinBytes(pieces);
	},
	catch: (error) => new DeliveryError({ message: `Failed to create ZIP: ${describeFailure(error).error}` })
});
// main/exports/send-one-by-one.ts
/** After each document, so that no service gets more requests than it allows. */
var pausesMs = {
	buchhaltungsbutler: 6500,
	datev: 2e3,
	filesystem: 50
};
var destinationPauseMs = (type) => pausesMs[type] ?? 1e3;
var sendOneByOne = fnUntraced(function* (run) {
	const { destination, due, organizationId } = run;
	const patterns = destination.type === "filesystem" && destination.patternMode === "custom" ? destination : run.patterns;
	const names = yield* promise(() => findNames(run));
	const send = fnUntraced(function* (source) {
		const prepared = yield* prepareDocumentForExport(run, source);
		if (!prepared) return false;
		const { invoice: document, pdfBuffer: pdf, filename, mayHaveArrived } = prepared;
		const isTaken = (name) => (names.get(name.toLowerCase()) ?? source.id) !== source.id;
		const delivery = {
			organizationId,
			destination,
			document,
			pdf,
			filename,
			patterns,
			mayHaveArrived,
			isTaken
		};
		const outcome = (yield* beginSending([prepared])) ?? (yield* sendToDestination(delivery));
		finishExport(run, prepared, outcome);
		if (outcome.messageId) names.set(outcome.messageId.toLowerCase(), source.id);
		yield* showProgress(run);
		return true;
	});
	for (const source of due) {
		yield* run.demandDestination;
		if (yield* sendCompletely(send(source))) yield* sleep(destinationPauseMs(destination.type));
	}
	yield* awaitOthers(run);
});
/** Where a document may be found that is there already: in a folder, or in a service that can be asked. */
var isSearched = (type) => [
	"filesystem",
	"lexware",
	"sevdesk"
].includes(type);
/** Under which names the destination has documents, with the ids of their records. */
async function findNames({ destination, statuses, account }) {
	if (!isSearched(destination.type)) return /* @__PURE__ */ new Map();
	const entries = await loadInBatches(statuses.$jazz.raw.keys(), async (documentId) => {
		const entry = await ExportStatus.load(referencedId(statuses, documentId) ?? "", {
			loadAs: account,
			skipRetry: true
		});
		return [(entry.$isLoaded ? entry.webhookResponse : void 0)?.toLowerCase() ?? "", documentId];
	});
	return new Map(entries);
}
// main/exports/sync-all-unsynced.ts
/** One sync at a time for each destination: the second finds out afresh what is still due. */
var turns = /* @__PURE__ */ new Map();
function turnOf(destinationId) {
	const turn = turns.get(destinationId) ?? makeUnsafe$2(1);
	turns.set(destinationId, turn);
	return turn;
}
/** Sends what a destination does not have yet, or what the user has chosen. Problems stand in the result. */
var syncAllUnsynced = fn("export-sync")(function* (input) {
	const { organizationId, destinationId, invoiceIds = [], force = false } = input;
	yield* logInfo(`Export sync requested (org=${organizationId}, destination=${destinationId}, invoiceIds=${invoiceIds.length}, force=${force})`);
	return yield* turnOf(destinationId).withPermit(runSync(input));
});
/** Finds out about documents that were on their way when the program ended, and sends what has not arrived. */
var resumeExports = fn("resumeExports")(function* () {
	const account = yield* MainJazzClient.use((jazz) => jazz.getAccount);
	const resume = fnUntraced(function* (unfinished) {
		const { error } = yield* turnOf(unfinished.destinationId).withPermit(runSync(unfinished, true));
		if (error === void 0) forgetUnfinishedExport(unfinished);
	});
	yield* forEach(findUnfinishedExports(account.$jazz.id), resume, {
		concurrency: "unbounded",
		discard: true
	});
});
var runSync = fnUntraced(function* (input, isResumed = false) {
	const progress = yield* ExportProgressService;
	const { destinationId } = input;
	const result = {
		results: [],
		total: 0,
		synced: 0,
		success: 0,
		failed: 0,
		skippedByDate: 0,
		alreadyCompleted: 0,
		firstTimeExportCount: 0,
		alreadyExportedCount: 0
	};
	yield* progress.setProgress({
		destinationId,
		processed: 0,
		total: 0,
		successful: 0,
		failed: 0
	});
	yield* sendDueDocuments(input, result, isResumed).pipe(catchCause((cause) => {
		if (hasInterruptsOnly(cause)) return failCause(cause);
		const error = squash(cause);
		result.error = getErrorMessage(error);
		return logError(`Export sync failed: ${describeError(error)}`);
	}), ensuring(progress.clearProgress(destinationId)));
	return result;
});
var sendDueDocuments = fnUntraced(function* (input, result, isResumed) {
	const { organizationId, destinationId, invoiceIds } = input;
	const jazz = yield* MainJazzClient;
	const account = yield* jazz.getAccount;
	const organization = yield* jazz.loadOrganization(organizationId, {
		invoices: true,
		exportDestinations: { $each: { $onError: "catch" } }
	});
	const demandDestination = suspend(() => {
		const destination = organization.exportDestinations?.find(({ $jazz }) => $jazz.id === destinationId);
		if (!destination?.$isLoaded) return new ExportSyncError({ message: "Destination not found" });
		if (!destination.enabled) return new ExportSyncError({ message: "Destination is disabled" });
		return succeed(destination);
	});
	const destination = yield* demandDestination;
	yield* demandWriter(destination);
	if (destination.manualOnly && !invoiceIds?.length && !isResumed) return yield* new ExportSyncError({ message: "Destination is manual-only; export documents individually instead" });
	const statuses = yield* loadExportStatuses(destination, account);
	const { invoices } = organization;
	result.total = invoices.$jazz.raw.keys().length;
	const saved = yield* promise(() => loadCollection(invoices, account, invoiceIds));
	const isForced = invoiceIds !== void 0 || input.force === true;
	const { due, failures, ...counters } = yield* promise(() => selectDueDocuments(saved, {
		destination,
		statuses,
		account,
		invoiceIds,
		isForced,
		isResumed
	}));
	Object.assign(result, counters);
	for (const { invoiceId, error = "" } of failures) addFailure(result, invoiceId, error);
	const { localNode } = account.$jazz;
	const run = {
		organizationId,
		account,
		destination,
		demandDestination,
		isStillDue: ({ id, document, summary }) => referencedId(invoices, summary.key) === id && isDue(summarizeDocument(document, {}), {
			destination,
			isForced,
			isResumed
		}),
		statuses,
		patterns: organization.export,
		due,
		isForced,
		startedAt: localNode.stampNow(),
		claimed: /* @__PURE__ */ new Set(),
		elsewhere: [],
		result
	};
	yield* showProgress(run);
	const forget = noteRunningExport({
		organizationId,
		destinationId,
		session: localNode.currentSessionID
	});
	const send = destination.type === "email" && destination.sendAllDocumentsInSingleEmail ? sendInOneMail(run, destination) : sendOneByOne(run);
	yield* ensuring(send, sync(() => {
		for (const entry of run.claimed) releaseExport(entry);
		forget();
	}));
});
// main/exports/test-webhook.ts
var refuse$1 = (message) => new ExportSyncError({ message });
/** Sends the organization's first document with a file, as a destination with these settings would get it. */
var testWebhook = fn("testWebhook")(function* ({ organizationId, url, headers }) {
	const jazz = yield* MainJazzClient;
	const account = yield* jazz.getAccount;
	const { invoices } = yield* jazz.loadOrganization(organizationId, { invoices: true }).pipe(mapError(() => refuse$1("Organization not found")));
	const ids = invoices.$jazz.raw.keys().map((key) => referencedId(invoices, key) ?? "");
	if (ids.length === 0) return yield* refuse$1("No invoices found in your organization. Please add an invoice first.");
	const first = yield* promise(() => loadFirst(ids, account));
	const pdfId = first && referencedId(first, "pdf");
	if (!first || !pdfId) return yield* refuse$1("Test invoice not found");
	const pdf = yield* promise(() => loadFile(pdfId, account).catch(() => void 0));
	const { error, messageId } = yield* sendToDestination({
		organizationId,
		destination: {
			type: "webhook",
			url,
			headers
		},
		document: yield* promise(() => describeForExport(first, account)),
		pdf: pdf ?? /* @__PURE__ */ new Uint8Array(),
		filename: "test.pdf",
		mayHaveArrived: false,
		isTaken: () => false
	});
	return error === void 0 ? { responseData: messageId ?? "" } : yield* refuse$1(error);
});
async function loadFirst(ids, account) {
	for (const id of ids) {
		const document = await Document.load(id, {
			loadAs: account,
			skipRetry: true
		});
		if (document.$isLoaded && referencedId(document, "pdf")) return document;
	}
}
// main/rpc/exports-procedures.ts
/** Forms show what went wrong beside their fields. */
var answer = (work) => runMain(work).then((result) => ({
	success: true,
	...result
}), describeFailure);
/** The `exports` namespace: what pages and scripts need to send documents to other places. */
function createExportsProcedures() {
	return {
		setJazzCredentials: procedure$1.input(credentialsSchema).handler(async ({ input }) => {
			await runMain(MainJazzClient.use((jazz) => jazz.setCredentials(input)));
			runMain(resumeExports()).catch((error) => console.warn("Unfinished exports were not looked at", error));
			return { success: true };
		}),
		/** Sends what is due, or the listed documents. A second call for the same destination waits for the first. */
		syncAllUnsynced: procedure$1.input(object({
			organizationId: string(),
			destinationId: string(),
			invoiceIds: array(string()).optional(),
			force: boolean().optional()
		})).handler(({ input }) => runMain(syncAllUnsynced(input))),
		/** The syncs that run now, then every change. */
		onSyncStateChange: busEventStream((push) => {
			let isTold = false;
			const tell = (state) => {
				isTold = true;
				push(state);
			};
			exportSyncEvents.on("sync-state-changed", tell);
			runMain(ExportProgressService.use(({ getCurrentState }) => map$1(getCurrentState, (state) => isTold ? void 0 : tell(state))));
			return () => void exportSyncEvents.off("sync-state-changed", tell);
		}),
		selectFilesystemDirectory: procedure$1.input(object({ exportAsZip: boolean().optional() }).optional()).handler(async ({ input, context }) => {
			const question = input?.exportAsZip ? {
				title: menuText("selectZipFolder"),
				button: menuText("exportZipHere")
			} : {
				title: menuText("selectExportFolder"),
				button: menuText("choose")
			};
			return await context.shell.chooseFolder(question) ?? null;
		}),
		/** Replaces a file that is there. A file too large for one call comes in pieces, and is there after the last. */
		writeFile: procedure$1.input(object({
			filePath: string(),
			contentBase64: string(),
			piece: object({
				transferId: string(),
				position: int().nonnegative(),
				isLast: boolean()
			}).optional()
		})).handler(async ({ input: { filePath, contentBase64, piece } }) => {
			const content = Buffer$1.from(contentBase64, "base64");
			try {
				await (piece ? writeFilePiece(filePath, content, piece) : writeWholeFile(filePath, content));
				return { success: true };
			} catch (error) {
				return describeFailure(error);
			}
		}),
		printPdf: procedure$1.input(object({
			contentBase64: string(),
			fileName: string().optional()
		})).handler(({ input, context }) => printPdf(input, context.shell)),
		/** Sends one of the organization's documents. */
		testWebhook: procedure$1.input(object({
			url: string(),
			headers: record(string(), string()).optional(),
			organizationId: string()
		})).handler(({ input }) => answer(testWebhook(input))),
		testPaperless: procedure$1.input(object({
			url: string(),
			apiToken: string()
		})).handler(({ input: { url, apiToken } }) => answer(testPaperlessConnection(url, apiToken))),
		listDatevClients: procedure$1.input(object({ accessToken: string() })).handler(({ input: { accessToken } }) => answer(map$1(listDatevClients(accessToken), (clients) => ({ clients })))),
		listDatevDocumentTypes: procedure$1.input(object({
			accessToken: string(),
			datevClientId: string()
		})).handler(({ input: { accessToken, datevClientId } }) => answer(map$1(listDatevDocumentTypes(accessToken, datevClientId), (documentTypes) => ({ documentTypes })))),
		/** Saves one document of any collection, also of the trash. */
		exportInvoiceFile: procedure$1.input(object({
			organizationId: string(),
			invoiceId: string(),
			filePath: string(),
			overwrite: boolean().default(false),
			dryRun: boolean().default(false)
		})).handler(({ input }) => runMain(exportInvoiceFile(input)))
	};
}
var featureFlags = Object.keys({
	"collect-tab": {
		name: "Collect",
		description: "The Collect mode with its own sidebar and embedded browser."
	},
	"csv-import-and-matching": {
		name: "Bank transactions",
		description: "CSV import of bank transactions and matching them to invoices."
	},
	"invoice-spreadsheet-tab": {
		name: "Invoice spreadsheet",
		description: "The spreadsheet view of invoices in the sidebar."
	},
	"datev-export-integration": {
		name: "DATEV export",
		description: "DATEV as an export destination."
	}
});
// main/rpc/flags-procedures.ts
var flagValues = {
	on: true,
	off: false,
	default: void 0
};
/** The `flags` namespace: developers switch parts of the program on and off. */
function createFlagsProcedures() {
	return {
		getOverrides: procedure$1.handler(({ context }) => context.flagOverrides.get()),
		onOverridesChange: busEventStream((push, { flagOverrides: { events } }) => {
			events.on("change", push);
			return () => events.off("change", push);
		}),
		set: procedure$1.input(object({
			key: _enum(featureFlags),
			value: _enum([
				"on",
				"off",
				"default"
			])
		})).handler(({ input: { key, value }, context }) => {
			context.flagOverrides.set(key, flagValues[value]);
			return null;
		}),
		reset: procedure$1.handler(({ context }) => {
			context.flagOverrides.reset();
			return null;
		})
	};
}
// main/intake/document-id.ts
/** Id of a document that has none of its own, such as a PDF imported from disk. */
var randomDocumentId = () => randomBytes(5).toString("hex");
// main/intake/import-local-invoice.ts
/** Larger files would take the memory of every member's device. */
var maxMegabytes = 100;
var LocalFileRefusedError = class extends TaggedError("LocalFileRefusedError") {
	message = this.describe(createTranslator("en"));
	/** For the user. */
	get description() {
		return this.describe(currentTranslator());
	}
};
var refuse = (describe) => new LocalFileRefusedError({ describe });
/** A person may drop hundreds of files at once; only so many are in memory at the same time. */
var slots = makeUnsafe$2(4);
/** Stores a PDF of this computer as a new document, also when the same file was imported before. */
var importLocalInvoice = fn("importLocalInvoice")(function* ({ id, filepath, organizationId }) {
	yield* logInfo(`Importing local invoice from ${filepath}`);
	const fileContent = yield* readDocument(filepath);
	yield* waitForSignIn;
	const date = startOfDay(/* @__PURE__ */ new Date());
	yield* persistDownloadedDocument({
		id,
		type: "invoice",
		date,
		currency: "EUR",
		fileContent
	}, {
		instanceId: "local",
		pluginId: "local",
		organizationId
	});
}, (effect) => slots.withPermit(effect));
/** A file that opens the program comes before the page has signed this process in. */
var waitForSignIn = MainJazzClient.use((jazz) => jazz.getAccount).pipe(retry({
	while: ({ _tag }) => _tag === "JazzCredentialsNotSet",
	schedule: spaced("200 millis"),
	times: 50
}));
var readDocument = fn("readDocument")(function* (filepath) {
	const name = path.basename(filepath);
	const fromFile = (read) => tryPromise({
		try: read,
		catch: (error) => refuse((t) => t("app.fileUnreadable", {
			name,
			error: getErrorMessage(error)
		}))
	});
	const { size } = yield* fromFile(() => stat(filepath));
	if (size === 0) return yield* refuse((t) => t("app.fileEmpty", { name }));
	const megabytes = Math.ceil(size / 1e6);
	if (megabytes > maxMegabytes) return yield* refuse((t) => t("app.fileTooLarge", {
		name,
		size: megabytes,
		max: maxMegabytes
	}));
	return yield* fromFile(() => readFile(filepath));
});
// main/rpc/running-imports.ts
var running = /* @__PURE__ */ new Map();
var quitting = new AbortController();
var patienceMs = 2500;
var runImport = (filepath, organizationId) => runFile({
	id: randomDocumentId(),
	filepath,
	organizationId
});
async function runFile(file) {
	const run = runMain(importLocalInvoice(file), { signal: quitting.signal });
	running.set(run, file);
	try {
		await run;
	} finally {
		running.delete(run);
	}
}
/** Hundreds of files may have been dropped at once. */
async function finishImports() {
	while (running.size > 0) await Promise.allSettled(running.keys());
}
/**
* What does not end in time is stopped, and follows at the next start: read without its helpers, a document would be
* stored without its text.
*/
function stopImportsAtEnd() {
	onShutdown("runs", "imported files", async () => {
		await Promise.race([finishImports(), setTimeout$1(patienceMs)]);
		try {
			if (running.size > 0) settings$1.set({ unfinishedImports: [...running.values()] });
		} finally {
			quitting.abort();
		}
	});
}
function resumeImports() {
	const files = settings$1.get("unfinishedImports");
	if (!files) return;
	settings$1.delete("unfinishedImports");
	for (const file of files) runFile(file).catch((error) => console.error(`${file.filepath} was not imported`, error));
}
// main/rpc/intake-procedures.ts
/** The part of the `app` namespace that takes documents in. */
function createIntakeProcedures() {
	return {
		addLocalInvoice: procedure$1.input(object({
			filepath: string(),
			organizationId: string()
		})).handler(async ({ input: { filepath, organizationId } }) => {
			await runImport(filepath, organizationId);
			return { success: true };
		}),
		/** What happens to documents, from the subscription on. */
		scrapeProgress: busEventStream((push) => {
			const unfollow = followScrapeEvents(push);
			resumeImports();
			return unfollow;
		})
	};
}
// node_modules/cheerio/dist/esm/options.js
var defaultOpts = { _useHtmlParser2: false };
/**
* Flatten the options for Cheerio.
*
* This will set `_useHtmlParser2` to true if `xml` is set to true.
*
* @param options - The options to flatten.
* @param baseOptions - The base options to use.
* @returns The flattened options.
*/
function flattenOptions(options, baseOptions) {
	if (!options) return baseOptions !== null && baseOptions !== void 0 ? baseOptions : defaultOpts;
	const opts = {
		_useHtmlParser2: !!options.xmlMode,
		...baseOptions,
		...options
	};
	if (options.xml) {
		opts._useHtmlParser2 = true;
		opts.xmlMode = true;
		if (options.xml !== true) Object.assign(opts, options.xml);
	} else if (options.xmlMode) opts._useHtmlParser2 = true;
	return opts;
}
// node_modules/cheerio/dist/esm/static.js
var static_exports = /* @__PURE__ */ __exportAll({
	contains: () => contains,
	extract: () => extract$1,
	html: () => html$1,
	merge: () => merge,
	parseHTML: () => parseHTML,
	root: () => root,
	text: () => text$1,
	xml: () => xml
});
/**
* Helper function to render a DOM.
*
* @param that - Cheerio instance to render.
* @param dom - The DOM to render. Defaults to `that`'s root.
* @param options - Options for rendering.
* @returns The rendered document.
*/
function render(that, dom, options) {
	if (!that) return "";
	return that(dom !== null && dom !== void 0 ? dom : that._root.children, null, void 0, options).toString();
}
/**
* Checks if a passed object is an options object.
*
* @param dom - Object to check if it is an options object.
* @param options - Options object.
* @returns Whether the object is an options object.
*/
function isOptions(dom, options) {
	return !options && typeof dom === "object" && dom != null && !("length" in dom) && !("type" in dom);
}
function html$1(dom, options) {
	const toRender = isOptions(dom) ? (options = dom, void 0) : dom;
	const opts = {
		...this === null || this === void 0 ? void 0 : this._options,
		...flattenOptions(options)
	};
	return render(this, toRender, opts);
}
/**
* Render the document as XML.
*
* @category Static
* @param dom - Element to render.
* @returns THe rendered document.
*/
function xml(dom) {
	const options = {
		...this._options,
		xmlMode: true
	};
	return render(this, dom, options);
}
/**
* Render the document as text.
*
* This returns the `textContent` of the passed elements. The result will
* include the contents of `<script>` and `<style>` elements. To avoid this, use
* `.prop('innerText')` instead.
*
* @category Static
* @param elements - Elements to render.
* @returns The rendered document.
*/
function text$1(elements) {
	const elems = elements !== null && elements !== void 0 ? elements : this ? this.root() : [];
	let ret = "";
	for (let i = 0; i < elems.length; i++) ret += textContent(elems[i]);
	return ret;
}
function parseHTML(data, context, keepScripts = typeof context === "boolean" ? context : false) {
	if (!data || typeof data !== "string") return null;
	if (typeof context === "boolean") keepScripts = context;
	const parsed = this.load(data, this._options, false);
	if (!keepScripts) parsed("script").remove();
	return [...parsed.root()[0].children];
}
/**
* Sometimes you need to work with the top-level root element. To query it, you
* can use `$.root()`.
*
* @category Static
* @example
*
* ```js
* $.root().append('<ul id="vegetables"></ul>').html();
* //=> <ul id="fruits">...</ul><ul id="vegetables"></ul>
* ```
*
* @returns Cheerio instance wrapping the root node.
* @alias Cheerio.root
*/
function root() {
	return this(this._root);
}
/**
* Checks to see if the `contained` DOM element is a descendant of the
* `container` DOM element.
*
* @category Static
* @param container - Potential parent node.
* @param contained - Potential child node.
* @returns Indicates if the nodes contain one another.
* @alias Cheerio.contains
* @see {@link https://api.jquery.com/jQuery.contains/}
*/
function contains(container, contained) {
	if (contained === container) return false;
	let next = contained;
	while (next && next !== next.parent) {
		next = next.parent;
		if (next === container) return true;
	}
	return false;
}
/**
* Extract multiple values from a document, and store them in an object.
*
* @category Static
* @param map - An object containing key-value pairs. The keys are the names of
*   the properties to be created on the object, and the values are the
*   selectors to be used to extract the values.
* @returns An object containing the extracted values.
*/
function extract$1(map) {
	return this.root().extract(map);
}
/**
* $.merge().
*
* @category Static
* @param arr1 - First array.
* @param arr2 - Second array.
* @returns `arr1`, with elements of `arr2` inserted.
* @alias Cheerio.merge
* @see {@link https://api.jquery.com/jQuery.merge/}
*/
function merge(arr1, arr2) {
	if (!isArrayLike(arr1) || !isArrayLike(arr2)) return;
	let newLength = arr1.length;
	const len = +arr2.length;
	for (let i = 0; i < len; i++) arr1[newLength++] = arr2[i];
	arr1.length = newLength;
	return arr1;
}
/**
* Checks if an object is array-like.
*
* @category Static
* @param item - Item to check.
* @returns Indicates if the item is array-like.
*/
function isArrayLike(item) {
	if (Array.isArray(item)) return true;
	if (typeof item !== "object" || item === null || !("length" in item) || typeof item.length !== "number" || item.length < 0) return false;
	for (let i = 0; i < item.length; i++) if (!(i in item)) return false;
	return true;
}
// node_modules/cheerio/dist/esm/utils.js
/**
* Checks if an object is a Cheerio instance.
*
* @category Utils
* @param maybeCheerio - The object to check.
* @returns Whether the object is a Cheerio instance.
*/
function isCheerio(maybeCheerio) {
	return maybeCheerio.cheerio != null;
}
/**
* Convert a string to camel case notation.
*
* @private
* @category Utils
* @param str - The string to be converted.
* @returns String in camel case notation.
*/
function camelCase(str) {
	return str.replace(/[._-](\w|$)/g, (_, x) => x.toUpperCase());
}
/**
* Convert a string from camel case to "CSS case", where word boundaries are
* described by hyphens ("-") and all characters are lower-case.
*
* @private
* @category Utils
* @param str - The string to be converted.
* @returns String in "CSS case".
*/
function cssCase(str) {
	return str.replace(/[A-Z]/g, "-$&").toLowerCase();
}
/**
* Iterate over each DOM element without creating intermediary Cheerio
* instances.
*
* This is indented for use internally to avoid otherwise unnecessary memory
* pressure introduced by _make.
*
* @category Utils
* @param array - The array to iterate over.
* @param fn - Function to call.
* @returns The original instance.
*/
function domEach(array, fn) {
	const len = array.length;
	for (let i = 0; i < len; i++) fn(array[i], i);
	return array;
}
var CharacterCode;
(function(CharacterCode) {
	CharacterCode[CharacterCode["LowerA"] = 97] = "LowerA";
	CharacterCode[CharacterCode["LowerZ"] = 122] = "LowerZ";
	CharacterCode[CharacterCode["UpperA"] = 65] = "UpperA";
	CharacterCode[CharacterCode["UpperZ"] = 90] = "UpperZ";
	CharacterCode[CharacterCode["Exclamation"] = 33] = "Exclamation";
})(CharacterCode || (CharacterCode = {}));
/**
* Check if string is HTML.
*
* Tests for a `<` within a string, immediate followed by a letter and
* eventually followed by a `>`.
*
* @private
* @category Utils
* @param str - The string to check.
* @returns Indicates if `str` is HTML.
*/
function isHtml(str) {
	if (typeof str !== "string") return false;
	const tagStart = str.indexOf("<");
	if (tagStart === -1 || tagStart > str.length - 3) return false;
	const tagChar = str.charCodeAt(tagStart + 1);
	return (tagChar >= CharacterCode.LowerA && tagChar <= CharacterCode.LowerZ || tagChar >= CharacterCode.UpperA && tagChar <= CharacterCode.UpperZ || tagChar === CharacterCode.Exclamation) && str.includes(">", tagStart + 2);
}
// node_modules/cheerio/dist/esm/api/attributes.js
var attributes_exports = /* @__PURE__ */ __exportAll({
	addClass: () => addClass,
	attr: () => attr,
	data: () => data,
	hasClass: () => hasClass,
	prop: () => prop,
	removeAttr: () => removeAttr,
	removeClass: () => removeClass,
	toggleClass: () => toggleClass,
	val: () => val
});
/**
* Methods for getting and modifying attributes.
*
* @module cheerio/attributes
*/
var _a;
var hasOwn = (_a = Object.hasOwn) !== null && _a !== void 0 ? _a : ((object, prop) => Object.prototype.hasOwnProperty.call(object, prop));
var rspace = /\s+/;
var dataAttrPrefix = "data-";
var rboolean = /^(?:autofocus|autoplay|async|checked|controls|defer|disabled|hidden|loop|multiple|open|readonly|required|scoped|selected)$/i;
var rbrace = /^{[^]*}$|^\[[^]*]$/;
function getAttr(elem, name, xmlMode) {
	var _a;
	if (!elem || !isTag(elem)) return void 0;
	(_a = elem.attribs) !== null && _a !== void 0 || (elem.attribs = {});
	if (!name) return elem.attribs;
	if (hasOwn(elem.attribs, name)) return !xmlMode && rboolean.test(name) ? name : elem.attribs[name];
	if (elem.name === "option" && name === "value") return text$1(elem.children);
	if (elem.name === "input" && (elem.attribs["type"] === "radio" || elem.attribs["type"] === "checkbox") && name === "value") return "on";
}
/**
* Sets the value of an attribute. The attribute will be deleted if the value is
* `null`.
*
* @private
* @param el - The element to set the attribute on.
* @param name - The attribute's name.
* @param value - The attribute's value.
*/
function setAttr(el, name, value) {
	if (value === null) removeAttribute(el, name);
	else el.attribs[name] = `${value}`;
}
function attr(name, value) {
	if (typeof name === "object" || value !== void 0) {
		if (typeof value === "function") {
			if (typeof name !== "string") throw new Error("Bad combination of arguments.");
			return domEach(this, (el, i) => {
				if (isTag(el)) setAttr(el, name, value.call(el, i, el.attribs[name]));
			});
		}
		return domEach(this, (el) => {
			if (!isTag(el)) return;
			if (typeof name === "object") for (const objName of Object.keys(name)) setAttr(el, objName, name[objName]);
			else setAttr(el, name, value);
		});
	}
	return arguments.length > 1 ? this : getAttr(this[0], name, this.options.xmlMode);
}
/**
* Gets a node's prop.
*
* @private
* @category Attributes
* @param el - Element to get the prop of.
* @param name - Name of the prop.
* @param xmlMode - Disable handling of special HTML attributes.
* @returns The prop's value.
*/
function getProp(el, name, xmlMode) {
	return name in el ? el[name] : !xmlMode && rboolean.test(name) ? getAttr(el, name, false) !== void 0 : getAttr(el, name, xmlMode);
}
/**
* Sets the value of a prop.
*
* @private
* @param el - The element to set the prop on.
* @param name - The prop's name.
* @param value - The prop's value.
* @param xmlMode - Disable handling of special HTML attributes.
*/
function setProp(el, name, value, xmlMode) {
	if (name in el) el[name] = value;
	else setAttr(el, name, !xmlMode && rboolean.test(name) ? value ? "" : null : `${value}`);
}
function prop(name, value) {
	var _a;
	if (typeof name === "string" && value === void 0) {
		const el = this[0];
		if (!el) return void 0;
		switch (name) {
			case "style": {
				const property = this.css();
				const keys = Object.keys(property);
				for (let i = 0; i < keys.length; i++) property[i] = keys[i];
				property.length = keys.length;
				return property;
			}
			case "tagName":
			case "nodeName":
				if (!isTag(el)) return void 0;
				return el.name.toUpperCase();
			case "href":
			case "src": {
				if (!isTag(el)) return void 0;
				const prop = (_a = el.attribs) === null || _a === void 0 ? void 0 : _a[name];
				if (typeof URL !== "undefined" && (name === "href" && (el.tagName === "a" || el.tagName === "link") || name === "src" && (el.tagName === "img" || el.tagName === "iframe" || el.tagName === "audio" || el.tagName === "video" || el.tagName === "source")) && prop !== void 0 && this.options.baseURI) return new URL(prop, this.options.baseURI).href;
				return prop;
			}
			case "innerText": return innerText(el);
			case "textContent": return textContent(el);
			case "outerHTML":
				if (el.type === Root) return this.html();
				return this.clone().wrap("<container />").parent().html();
			case "innerHTML": return this.html();
			default:
				if (!isTag(el)) return void 0;
				return getProp(el, name, this.options.xmlMode);
		}
	}
	if (typeof name === "object" || value !== void 0) {
		if (typeof value === "function") {
			if (typeof name === "object") throw new TypeError("Bad combination of arguments.");
			return domEach(this, (el, i) => {
				if (isTag(el)) setProp(el, name, value.call(el, i, getProp(el, name, this.options.xmlMode)), this.options.xmlMode);
			});
		}
		return domEach(this, (el) => {
			if (!isTag(el)) return;
			if (typeof name === "object") for (const key of Object.keys(name)) setProp(el, key, name[key], this.options.xmlMode);
			else setProp(el, name, value, this.options.xmlMode);
		});
	}
}
/**
* Sets the value of a data attribute.
*
* @private
* @param elem - The element to set the data attribute on.
* @param name - The data attribute's name.
* @param value - The data attribute's value.
*/
function setData(elem, name, value) {
	var _a;
	(_a = elem.data) !== null && _a !== void 0 || (elem.data = {});
	if (typeof name === "object") Object.assign(elem.data, name);
	else if (typeof name === "string" && value !== void 0) elem.data[name] = value;
}
/**
* Read _all_ HTML5 `data-*` attributes from the equivalent HTML5 `data-*`
* attribute, and cache the value in the node's internal data store.
*
* @private
* @category Attributes
* @param el - Element to get the data attribute of.
* @returns A map with all of the data attributes.
*/
function readAllData(el) {
	for (const domName of Object.keys(el.attribs)) {
		if (!domName.startsWith(dataAttrPrefix)) continue;
		const jsName = camelCase(domName.slice(5));
		if (!hasOwn(el.data, jsName)) el.data[jsName] = parseDataValue(el.attribs[domName]);
	}
	return el.data;
}
/**
* Read the specified attribute from the equivalent HTML5 `data-*` attribute,
* and (if present) cache the value in the node's internal data store.
*
* @private
* @category Attributes
* @param el - Element to get the data attribute of.
* @param name - Name of the data attribute.
* @returns The data attribute's value.
*/
function readData(el, name) {
	const domName = dataAttrPrefix + cssCase(name);
	const data = el.data;
	if (hasOwn(data, name)) return data[name];
	if (hasOwn(el.attribs, domName)) return data[name] = parseDataValue(el.attribs[domName]);
}
/**
* Coerce string data-* attributes to their corresponding JavaScript primitives.
*
* @private
* @category Attributes
* @param value - The value to parse.
* @returns The parsed value.
*/
function parseDataValue(value) {
	if (value === "null") return null;
	if (value === "true") return true;
	if (value === "false") return false;
	const num = Number(value);
	if (value === String(num)) return num;
	if (rbrace.test(value)) try {
		return JSON.parse(value);
	} catch {}
	return value;
}
function data(name, value) {
	var _a;
	const elem = this[0];
	if (!elem || !isTag(elem)) return;
	const dataEl = elem;
	(_a = dataEl.data) !== null && _a !== void 0 || (dataEl.data = {});
	if (name == null) return readAllData(dataEl);
	if (typeof name === "object" || value !== void 0) {
		domEach(this, (el) => {
			if (isTag(el)) {
				if (typeof name === "object") setData(el, name);
				else setData(el, name, value);
			}
		});
		return this;
	}
	return readData(dataEl, name);
}
function val(value) {
	const querying = arguments.length === 0;
	const element = this[0];
	if (!element || !isTag(element)) return querying ? void 0 : this;
	switch (element.name) {
		case "textarea": return this.text(value);
		case "select": {
			const option = this.find("option:selected");
			if (!querying) {
				if (this.attr("multiple") == null && typeof value === "object") return this;
				this.find("option").removeAttr("selected");
				const values = typeof value === "object" ? value : [value];
				for (const val of values) this.find(`option[value="${val}"]`).attr("selected", "");
				return this;
			}
			return this.attr("multiple") ? option.toArray().map((el) => text$1(el.children)) : option.attr("value");
		}
		case "button":
		case "input":
		case "option": return querying ? this.attr("value") : this.attr("value", value);
	}
}
/**
* Remove an attribute.
*
* @private
* @param elem - Node to remove attribute from.
* @param name - Name of the attribute to remove.
*/
function removeAttribute(elem, name) {
	if (!elem.attribs || !hasOwn(elem.attribs, name)) return;
	delete elem.attribs[name];
}
/**
* Splits a space-separated list of names to individual names.
*
* @category Attributes
* @param names - Names to split.
* @returns - Split names.
*/
function splitNames(names) {
	return names ? names.trim().split(rspace) : [];
}
/**
* Method for removing attributes by `name`.
*
* @category Attributes
* @example
*
* ```js
* $('.pear').removeAttr('class').prop('outerHTML');
* //=> <li>Pear</li>
*
* $('.apple').attr('id', 'favorite');
* $('.apple').removeAttr('id class').prop('outerHTML');
* //=> <li>Apple</li>
* ```
*
* @param name - Name of the attribute.
* @returns The instance itself.
* @see {@link https://api.jquery.com/removeAttr/}
*/
function removeAttr(name) {
	const attrNames = splitNames(name);
	for (const attrName of attrNames) domEach(this, (elem) => {
		if (isTag(elem)) removeAttribute(elem, attrName);
	});
	return this;
}
/**
* Check to see if _any_ of the matched elements have the given `className`.
*
* @category Attributes
* @example
*
* ```js
* $('.pear').hasClass('pear');
* //=> true
*
* $('apple').hasClass('fruit');
* //=> false
*
* $('li').hasClass('pear');
* //=> true
* ```
*
* @param className - Name of the class.
* @returns Indicates if an element has the given `className`.
* @see {@link https://api.jquery.com/hasClass/}
*/
function hasClass(className) {
	return this.toArray().some((elem) => {
		const clazz = isTag(elem) && elem.attribs["class"];
		let idx = -1;
		if (clazz && className.length > 0) while ((idx = clazz.indexOf(className, idx + 1)) > -1) {
			const end = idx + className.length;
			if ((idx === 0 || rspace.test(clazz[idx - 1])) && (end === clazz.length || rspace.test(clazz[end]))) return true;
		}
		return false;
	});
}
/**
* Adds class(es) to all of the matched elements. Also accepts a `function`.
*
* @category Attributes
* @example
*
* ```js
* $('.pear').addClass('fruit').prop('outerHTML');
* //=> <li class="pear fruit">Pear</li>
*
* $('.apple').addClass('fruit red').prop('outerHTML');
* //=> <li class="apple fruit red">Apple</li>
* ```
*
* @param value - Name of new class.
* @returns The instance itself.
* @see {@link https://api.jquery.com/addClass/}
*/
function addClass(value) {
	if (typeof value === "function") return domEach(this, (el, i) => {
		if (isTag(el)) {
			const className = el.attribs["class"] || "";
			addClass.call([el], value.call(el, i, className));
		}
	});
	if (!value || typeof value !== "string") return this;
	const classNames = value.split(rspace);
	const numElements = this.length;
	for (let i = 0; i < numElements; i++) {
		const el = this[i];
		if (!isTag(el)) continue;
		const className = getAttr(el, "class", false);
		if (className) {
			let setClass = ` ${className} `;
			for (const cn of classNames) {
				const appendClass = `${cn} `;
				if (!setClass.includes(` ${appendClass}`)) setClass += appendClass;
			}
			setAttr(el, "class", setClass.trim());
		} else setAttr(el, "class", classNames.join(" ").trim());
	}
	return this;
}
/**
* Removes one or more space-separated classes from the selected elements. If no
* `className` is defined, all classes will be removed. Also accepts a
* `function`.
*
* @category Attributes
* @example
*
* ```js
* $('.pear').removeClass('pear').prop('outerHTML');
* //=> <li class="">Pear</li>
*
* $('.apple').addClass('red').removeClass().prop('outerHTML');
* //=> <li class="">Apple</li>
* ```
*
* @param name - Name of the class. If not specified, removes all elements.
* @returns The instance itself.
* @see {@link https://api.jquery.com/removeClass/}
*/
function removeClass(name) {
	if (typeof name === "function") return domEach(this, (el, i) => {
		if (isTag(el)) removeClass.call([el], name.call(el, i, el.attribs["class"] || ""));
	});
	const classes = splitNames(name);
	const numClasses = classes.length;
	const removeAll = arguments.length === 0;
	return domEach(this, (el) => {
		if (!isTag(el)) return;
		if (removeAll) el.attribs["class"] = "";
		else {
			const elClasses = splitNames(el.attribs["class"]);
			let changed = false;
			for (let j = 0; j < numClasses; j++) {
				const index = elClasses.indexOf(classes[j]);
				if (index !== -1) {
					elClasses.splice(index, 1);
					changed = true;
					j--;
				}
			}
			if (changed) el.attribs["class"] = elClasses.join(" ");
		}
	});
}
/**
* Add or remove class(es) from the matched elements, depending on either the
* class's presence or the value of the switch argument. Also accepts a
* `function`.
*
* @category Attributes
* @example
*
* ```js
* $('.apple.green').toggleClass('fruit green red').prop('outerHTML');
* //=> <li class="apple fruit red">Apple</li>
*
* $('.apple.green').toggleClass('fruit green red', true).prop('outerHTML');
* //=> <li class="apple green fruit red">Apple</li>
* ```
*
* @param value - Name of the class. Can also be a function.
* @param stateVal - If specified the state of the class.
* @returns The instance itself.
* @see {@link https://api.jquery.com/toggleClass/}
*/
function toggleClass(value, stateVal) {
	if (typeof value === "function") return domEach(this, (el, i) => {
		if (isTag(el)) toggleClass.call([el], value.call(el, i, el.attribs["class"] || "", stateVal), stateVal);
	});
	if (!value || typeof value !== "string") return this;
	const classNames = value.split(rspace);
	const numClasses = classNames.length;
	const state = typeof stateVal === "boolean" ? stateVal ? 1 : -1 : 0;
	const numElements = this.length;
	for (let i = 0; i < numElements; i++) {
		const el = this[i];
		if (!isTag(el)) continue;
		const elementClasses = splitNames(el.attribs["class"]);
		for (let j = 0; j < numClasses; j++) {
			const index = elementClasses.indexOf(classNames[j]);
			if (state >= 0 && index === -1) elementClasses.push(classNames[j]);
			else if (state <= 0 && index !== -1) elementClasses.splice(index, 1);
		}
		el.attribs["class"] = elementClasses.join(" ");
	}
	return this;
}
// node_modules/css-what/lib/es/types.js
var SelectorType;
(function(SelectorType) {
	SelectorType["Attribute"] = "attribute";
	SelectorType["Pseudo"] = "pseudo";
	SelectorType["PseudoElement"] = "pseudo-element";
	SelectorType["Tag"] = "tag";
	SelectorType["Universal"] = "universal";
	SelectorType["Adjacent"] = "adjacent";
	SelectorType["Child"] = "child";
	SelectorType["Descendant"] = "descendant";
	SelectorType["Parent"] = "parent";
	SelectorType["Sibling"] = "sibling";
	SelectorType["ColumnCombinator"] = "column-combinator";
})(SelectorType || (SelectorType = {}));
var AttributeAction;
(function(AttributeAction) {
	AttributeAction["Any"] = "any";
	AttributeAction["Element"] = "element";
	AttributeAction["End"] = "end";
	AttributeAction["Equals"] = "equals";
	AttributeAction["Exists"] = "exists";
	AttributeAction["Hyphen"] = "hyphen";
	AttributeAction["Not"] = "not";
	AttributeAction["Start"] = "start";
})(AttributeAction || (AttributeAction = {}));
// node_modules/css-what/lib/es/parse.js
var reName = /^[^\\#]?(?:\\(?:[\da-f]{1,6}\s?|.)|[\w\-\u00b0-\uFFFF])+/;
var reEscape = /\\([\da-f]{1,6}\s?|(\s)|.)/gi;
var actionTypes = /* @__PURE__ */ new Map([
	[126, AttributeAction.Element],
	[94, AttributeAction.Start],
	[36, AttributeAction.End],
	[42, AttributeAction.Any],
	[33, AttributeAction.Not],
	[124, AttributeAction.Hyphen]
]);
var unpackPseudos = /* @__PURE__ */ new Set([
	"has",
	"not",
	"matches",
	"is",
	"where",
	"host",
	"host-context"
]);
/**
* Checks whether a specific selector is a traversal.
* This is useful eg. in swapping the order of elements that
* are not traversals.
*
* @param selector Selector to check.
*/
function isTraversal$1(selector) {
	switch (selector.type) {
		case SelectorType.Adjacent:
		case SelectorType.Child:
		case SelectorType.Descendant:
		case SelectorType.Parent:
		case SelectorType.Sibling:
		case SelectorType.ColumnCombinator: return true;
		default: return false;
	}
}
var stripQuotesFromPseudos = /* @__PURE__ */ new Set(["contains", "icontains"]);
function funescape(_, escaped, escapedWhitespace) {
	const high = parseInt(escaped, 16) - 65536;
	return high !== high || escapedWhitespace ? escaped : high < 0 ? String.fromCharCode(high + 65536) : String.fromCharCode(high >> 10 | 55296, high & 1023 | 56320);
}
function unescapeCSS(str) {
	return str.replace(reEscape, funescape);
}
function isQuote(c) {
	return c === 39 || c === 34;
}
function isWhitespace(c) {
	return c === 32 || c === 9 || c === 10 || c === 12 || c === 13;
}
/**
* Parses `selector`, optionally with the passed `options`.
*
* @param selector Selector to parse.
* @param options Options for parsing.
* @returns Returns a two-dimensional array.
* The first dimension represents selectors separated by commas (eg. `sub1, sub2`),
* the second contains the relevant tokens for that selector.
*/
function parse$2(selector) {
	const subselects = [];
	const endIndex = parseSelector(subselects, `${selector}`, 0);
	if (endIndex < selector.length) throw new Error(`Unmatched selector: ${selector.slice(endIndex)}`);
	return subselects;
}
function parseSelector(subselects, selector, selectorIndex) {
	let tokens = [];
	function getName(offset) {
		const match = selector.slice(selectorIndex + offset).match(reName);
		if (!match) throw new Error(`Expected name, found ${selector.slice(selectorIndex)}`);
		const [name] = match;
		selectorIndex += offset + name.length;
		return unescapeCSS(name);
	}
	function stripWhitespace(offset) {
		selectorIndex += offset;
		while (selectorIndex < selector.length && isWhitespace(selector.charCodeAt(selectorIndex))) selectorIndex++;
	}
	function readValueWithParenthesis() {
		selectorIndex += 1;
		const start = selectorIndex;
		let counter = 1;
		for (; counter > 0 && selectorIndex < selector.length; selectorIndex++) if (selector.charCodeAt(selectorIndex) === 40 && !isEscaped(selectorIndex)) counter++;
		else if (selector.charCodeAt(selectorIndex) === 41 && !isEscaped(selectorIndex)) counter--;
		if (counter) throw new Error("Parenthesis not matched");
		return unescapeCSS(selector.slice(start, selectorIndex - 1));
	}
	function isEscaped(pos) {
		let slashCount = 0;
		while (selector.charCodeAt(--pos) === 92) slashCount++;
		return (slashCount & 1) === 1;
	}
	function ensureNotTraversal() {
		if (tokens.length > 0 && isTraversal$1(tokens[tokens.length - 1])) throw new Error("Did not expect successive traversals.");
	}
	function addTraversal(type) {
		if (tokens.length > 0 && tokens[tokens.length - 1].type === SelectorType.Descendant) {
			tokens[tokens.length - 1].type = type;
			return;
		}
		ensureNotTraversal();
		tokens.push({ type });
	}
	function addSpecialAttribute(name, action) {
		tokens.push({
			type: SelectorType.Attribute,
			name,
			action,
			value: getName(1),
			namespace: null,
			ignoreCase: "quirks"
		});
	}
	/**
	* We have finished parsing the current part of the selector.
	*
	* Remove descendant tokens at the end if they exist,
	* and return the last index, so that parsing can be
	* picked up from here.
	*/
	function finalizeSubselector() {
		if (tokens.length && tokens[tokens.length - 1].type === SelectorType.Descendant) tokens.pop();
		if (tokens.length === 0) throw new Error("Empty sub-selector");
		subselects.push(tokens);
	}
	stripWhitespace(0);
	if (selector.length === selectorIndex) return selectorIndex;
	loop: while (selectorIndex < selector.length) {
		const firstChar = selector.charCodeAt(selectorIndex);
		switch (firstChar) {
			case 32:
			case 9:
			case 10:
			case 12:
			case 13:
				if (tokens.length === 0 || tokens[0].type !== SelectorType.Descendant) {
					ensureNotTraversal();
					tokens.push({ type: SelectorType.Descendant });
				}
				stripWhitespace(1);
				break;
			case 62:
				addTraversal(SelectorType.Child);
				stripWhitespace(1);
				break;
			case 60:
				addTraversal(SelectorType.Parent);
				stripWhitespace(1);
				break;
			case 126:
				addTraversal(SelectorType.Sibling);
				stripWhitespace(1);
				break;
			case 43:
				addTraversal(SelectorType.Adjacent);
				stripWhitespace(1);
				break;
			case 46:
				addSpecialAttribute("class", AttributeAction.Element);
				break;
			case 35:
				addSpecialAttribute("id", AttributeAction.Equals);
				break;
			case 91: {
				stripWhitespace(1);
				let name;
				let namespace = null;
				if (selector.charCodeAt(selectorIndex) === 124) name = getName(1);
				else if (selector.startsWith("*|", selectorIndex)) {
					namespace = "*";
					name = getName(2);
				} else {
					name = getName(0);
					if (selector.charCodeAt(selectorIndex) === 124 && selector.charCodeAt(selectorIndex + 1) !== 61) {
						namespace = name;
						name = getName(1);
					}
				}
				stripWhitespace(0);
				let action = AttributeAction.Exists;
				const possibleAction = actionTypes.get(selector.charCodeAt(selectorIndex));
				if (possibleAction) {
					action = possibleAction;
					if (selector.charCodeAt(selectorIndex + 1) !== 61) throw new Error("Expected `=`");
					stripWhitespace(2);
				} else if (selector.charCodeAt(selectorIndex) === 61) {
					action = AttributeAction.Equals;
					stripWhitespace(1);
				}
				let value = "";
				let ignoreCase = null;
				if (action !== "exists") {
					if (isQuote(selector.charCodeAt(selectorIndex))) {
						const quote = selector.charCodeAt(selectorIndex);
						let sectionEnd = selectorIndex + 1;
						while (sectionEnd < selector.length && (selector.charCodeAt(sectionEnd) !== quote || isEscaped(sectionEnd))) sectionEnd += 1;
						if (selector.charCodeAt(sectionEnd) !== quote) throw new Error("Attribute value didn't end");
						value = unescapeCSS(selector.slice(selectorIndex + 1, sectionEnd));
						selectorIndex = sectionEnd + 1;
					} else {
						const valueStart = selectorIndex;
						while (selectorIndex < selector.length && (!isWhitespace(selector.charCodeAt(selectorIndex)) && selector.charCodeAt(selectorIndex) !== 93 || isEscaped(selectorIndex))) selectorIndex += 1;
						value = unescapeCSS(selector.slice(valueStart, selectorIndex));
					}
					stripWhitespace(0);
					const forceIgnore = selector.charCodeAt(selectorIndex) | 32;
					if (forceIgnore === 115) {
						ignoreCase = false;
						stripWhitespace(1);
					} else if (forceIgnore === 105) {
						ignoreCase = true;
						stripWhitespace(1);
					}
				}
				if (selector.charCodeAt(selectorIndex) !== 93) throw new Error("Attribute selector didn't terminate");
				selectorIndex += 1;
				const attributeSelector = {
					type: SelectorType.Attribute,
					name,
					action,
					value,
					namespace,
					ignoreCase
				};
				tokens.push(attributeSelector);
				break;
			}
			case 58: {
				if (selector.charCodeAt(selectorIndex + 1) === 58) {
					tokens.push({
						type: SelectorType.PseudoElement,
						name: getName(2).toLowerCase(),
						data: selector.charCodeAt(selectorIndex) === 40 ? readValueWithParenthesis() : null
					});
					continue;
				}
				const name = getName(1).toLowerCase();
				let data = null;
				if (selector.charCodeAt(selectorIndex) === 40) {
					if (unpackPseudos.has(name)) {
						if (isQuote(selector.charCodeAt(selectorIndex + 1))) throw new Error(`Pseudo-selector ${name} cannot be quoted`);
						data = [];
						selectorIndex = parseSelector(data, selector, selectorIndex + 1);
						if (selector.charCodeAt(selectorIndex) !== 41) throw new Error(`Missing closing parenthesis in :${name} (${selector})`);
						selectorIndex += 1;
					} else {
						data = readValueWithParenthesis();
						if (stripQuotesFromPseudos.has(name)) {
							const quot = data.charCodeAt(0);
							if (quot === data.charCodeAt(data.length - 1) && isQuote(quot)) data = data.slice(1, -1);
						}
						data = unescapeCSS(data);
					}
				}
				tokens.push({
					type: SelectorType.Pseudo,
					name,
					data
				});
				break;
			}
			case 44:
				finalizeSubselector();
				tokens = [];
				stripWhitespace(1);
				break;
			default: {
				if (selector.startsWith("/*", selectorIndex)) {
					const endIndex = selector.indexOf("*/", selectorIndex + 2);
					if (endIndex < 0) throw new Error("Comment was not terminated");
					selectorIndex = endIndex + 2;
					if (tokens.length === 0) stripWhitespace(0);
					break;
				}
				let namespace = null;
				let name;
				if (firstChar === 42) {
					selectorIndex += 1;
					name = "*";
				} else if (firstChar === 124) {
					name = "";
					if (selector.charCodeAt(selectorIndex + 1) === 124) {
						addTraversal(SelectorType.ColumnCombinator);
						stripWhitespace(2);
						break;
					}
				} else if (reName.test(selector.slice(selectorIndex))) name = getName(0);
				else break loop;
				if (selector.charCodeAt(selectorIndex) === 124 && selector.charCodeAt(selectorIndex + 1) !== 124) {
					namespace = name;
					if (selector.charCodeAt(selectorIndex + 1) === 42) {
						name = "*";
						selectorIndex += 2;
					} else name = getName(1);
				}
				tokens.push(name === "*" ? {
					type: SelectorType.Universal,
					namespace
				} : {
					type: SelectorType.Tag,
					name,
					namespace
				});
			}
		}
	}
	finalizeSubselector();
	return selectorIndex;
}
// node_modules/css-select/lib/esm/sort.js
var import_boolbase = /* @__PURE__ */ __toESM((/* @__PURE__ */ __commonJSMin(((exports, module) => {
	module.exports = {
		trueFunc: function trueFunc() {
			return true;
		},
		falseFunc: function falseFunc() {
			return false;
		}
	};
})))());
var procedure = /* @__PURE__ */ new Map([
	[SelectorType.Universal, 50],
	[SelectorType.Tag, 30],
	[SelectorType.Attribute, 1],
	[SelectorType.Pseudo, 0]
]);
function isTraversal(token) {
	return !procedure.has(token.type);
}
var attributes = /* @__PURE__ */ new Map([
	[AttributeAction.Exists, 10],
	[AttributeAction.Equals, 8],
	[AttributeAction.Not, 7],
	[AttributeAction.Start, 6],
	[AttributeAction.End, 6],
	[AttributeAction.Any, 5]
]);
/**
* Sort the parts of the passed selector,
* as there is potential for optimization
* (some types of selectors are faster than others)
*
* @param arr Selector to sort
*/
function sortByProcedure(arr) {
	const procs = arr.map(getProcedure);
	for (let i = 1; i < arr.length; i++) {
		const procNew = procs[i];
		if (procNew < 0) continue;
		for (let j = i - 1; j >= 0 && procNew < procs[j]; j--) {
			const token = arr[j + 1];
			arr[j + 1] = arr[j];
			arr[j] = token;
			procs[j + 1] = procs[j];
			procs[j] = procNew;
		}
	}
}
function getProcedure(token) {
	var _a, _b;
	let proc = (_a = procedure.get(token.type)) !== null && _a !== void 0 ? _a : -1;
	if (token.type === SelectorType.Attribute) {
		proc = (_b = attributes.get(token.action)) !== null && _b !== void 0 ? _b : 4;
		if (token.action === AttributeAction.Equals && token.name === "id") proc = 9;
		if (token.ignoreCase) proc >>= 1;
	} else if (token.type === SelectorType.Pseudo) {
		if (!token.data) proc = 3;
		else if (token.name === "has" || token.name === "contains") proc = 0;
		else if (Array.isArray(token.data)) {
			proc = Math.min(...token.data.map((d) => Math.min(...d.map(getProcedure))));
			if (proc < 0) proc = 0;
		} else proc = 2;
	}
	return proc;
}
// node_modules/css-select/lib/esm/attributes.js
/**
* All reserved characters in a regex, used for escaping.
*
* Taken from XRegExp, (c) 2007-2020 Steven Levithan under the MIT license
* https://github.com/slevithan/xregexp/blob/95eeebeb8fac8754d54eafe2b4743661ac1cf028/src/xregexp.js#L794
*/
var reChars = /[-[\]{}()*+?.,\\^$|#\s]/g;
function escapeRegex(value) {
	return value.replace(reChars, "\\$&");
}
/**
* Attributes that are case-insensitive in HTML.
*
* @private
* @see https://html.spec.whatwg.org/multipage/semantics-other.html#case-sensitivity-of-selectors
*/
var caseInsensitiveAttributes = /* @__PURE__ */ new Set([
	"accept",
	"accept-charset",
	"align",
	"alink",
	"axis",
	"bgcolor",
	"charset",
	"checked",
	"clear",
	"codetype",
	"color",
	"compact",
	"declare",
	"defer",
	"dir",
	"direction",
	"disabled",
	"enctype",
	"face",
	"frame",
	"hreflang",
	"http-equiv",
	"lang",
	"language",
	"link",
	"media",
	"method",
	"multiple",
	"nohref",
	"noresize",
	"noshade",
	"nowrap",
	"readonly",
	"rel",
	"rev",
	"rules",
	"scope",
	"scrolling",
	"selected",
	"shape",
	"target",
	"text",
	"type",
	"valign",
	"valuetype",
	"vlink"
]);
function shouldIgnoreCase(selector, options) {
	return typeof selector.ignoreCase === "boolean" ? selector.ignoreCase : selector.ignoreCase === "quirks" ? !!options.quirksMode : !options.xmlMode && caseInsensitiveAttributes.has(selector.name);
}
/**
* Attribute selectors
*/
var attributeRules = {
	equals(next, data, options) {
		const { adapter } = options;
		const { name } = data;
		let { value } = data;
		if (shouldIgnoreCase(data, options)) {
			value = value.toLowerCase();
			return (elem) => {
				const attr = adapter.getAttributeValue(elem, name);
				return attr != null && attr.length === value.length && attr.toLowerCase() === value && next(elem);
			};
		}
		return (elem) => adapter.getAttributeValue(elem, name) === value && next(elem);
	},
	hyphen(next, data, options) {
		const { adapter } = options;
		const { name } = data;
		let { value } = data;
		const len = value.length;
		if (shouldIgnoreCase(data, options)) {
			value = value.toLowerCase();
			return function hyphenIC(elem) {
				const attr = adapter.getAttributeValue(elem, name);
				return attr != null && (attr.length === len || attr.charAt(len) === "-") && attr.substr(0, len).toLowerCase() === value && next(elem);
			};
		}
		return function hyphen(elem) {
			const attr = adapter.getAttributeValue(elem, name);
			return attr != null && (attr.length === len || attr.charAt(len) === "-") && attr.substr(0, len) === value && next(elem);
		};
	},
	element(next, data, options) {
		const { adapter } = options;
		const { name, value } = data;
		if (/\s/.test(value)) return import_boolbase.default.falseFunc;
		const regex = new RegExp(`(?:^|\\s)${escapeRegex(value)}(?:$|\\s)`, shouldIgnoreCase(data, options) ? "i" : "");
		return function element(elem) {
			const attr = adapter.getAttributeValue(elem, name);
			return attr != null && attr.length >= value.length && regex.test(attr) && next(elem);
		};
	},
	exists(next, { name }, { adapter }) {
		return (elem) => adapter.hasAttrib(elem, name) && next(elem);
	},
	start(next, data, options) {
		const { adapter } = options;
		const { name } = data;
		let { value } = data;
		const len = value.length;
		if (len === 0) return import_boolbase.default.falseFunc;
		if (shouldIgnoreCase(data, options)) {
			value = value.toLowerCase();
			return (elem) => {
				const attr = adapter.getAttributeValue(elem, name);
				return attr != null && attr.length >= len && attr.substr(0, len).toLowerCase() === value && next(elem);
			};
		}
		return (elem) => {
			var _a;
			return !!((_a = adapter.getAttributeValue(elem, name)) === null || _a === void 0 ? void 0 : _a.startsWith(value)) && next(elem);
		};
	},
	end(next, data, options) {
		const { adapter } = options;
		const { name } = data;
		let { value } = data;
		const len = -value.length;
		if (len === 0) return import_boolbase.default.falseFunc;
		if (shouldIgnoreCase(data, options)) {
			value = value.toLowerCase();
			return (elem) => {
				var _a;
				return ((_a = adapter.getAttributeValue(elem, name)) === null || _a === void 0 ? void 0 : _a.substr(len).toLowerCase()) === value && next(elem);
			};
		}
		return (elem) => {
			var _a;
			return !!((_a = adapter.getAttributeValue(elem, name)) === null || _a === void 0 ? void 0 : _a.endsWith(value)) && next(elem);
		};
	},
	any(next, data, options) {
		const { adapter } = options;
		const { name, value } = data;
		if (value === "") return import_boolbase.default.falseFunc;
		if (shouldIgnoreCase(data, options)) {
			const regex = new RegExp(escapeRegex(value), "i");
			return function anyIC(elem) {
				const attr = adapter.getAttributeValue(elem, name);
				return attr != null && attr.length >= value.length && regex.test(attr) && next(elem);
			};
		}
		return (elem) => {
			var _a;
			return !!((_a = adapter.getAttributeValue(elem, name)) === null || _a === void 0 ? void 0 : _a.includes(value)) && next(elem);
		};
	},
	not(next, data, options) {
		const { adapter } = options;
		const { name } = data;
		let { value } = data;
		if (value === "") return (elem) => !!adapter.getAttributeValue(elem, name) && next(elem);
		else if (shouldIgnoreCase(data, options)) {
			value = value.toLowerCase();
			return (elem) => {
				const attr = adapter.getAttributeValue(elem, name);
				return (attr == null || attr.length !== value.length || attr.toLowerCase() !== value) && next(elem);
			};
		}
		return (elem) => adapter.getAttributeValue(elem, name) !== value && next(elem);
	}
};
// node_modules/nth-check/lib/esm/parse.js
var whitespace = /* @__PURE__ */ new Set([
	9,
	10,
	12,
	13,
	32
]);
var ZERO = "0".charCodeAt(0);
var NINE = "9".charCodeAt(0);
/**
* Parses an expression.
*
* @throws An `Error` if parsing fails.
* @returns An array containing the integer step size and the integer offset of the nth rule.
* @example nthCheck.parse("2n+3"); // returns [2, 3]
*/
function parse$1(formula) {
	formula = formula.trim().toLowerCase();
	if (formula === "even") return [2, 0];
	else if (formula === "odd") return [2, 1];
	let idx = 0;
	let a = 0;
	let sign = readSign();
	let number = readNumber();
	if (idx < formula.length && formula.charAt(idx) === "n") {
		idx++;
		a = sign * (number !== null && number !== void 0 ? number : 1);
		skipWhitespace();
		if (idx < formula.length) {
			sign = readSign();
			skipWhitespace();
			number = readNumber();
		} else sign = number = 0;
	}
	if (number === null || idx < formula.length) throw new Error(`n-th rule couldn't be parsed ('${formula}')`);
	return [a, sign * number];
	function readSign() {
		if (formula.charAt(idx) === "-") {
			idx++;
			return -1;
		}
		if (formula.charAt(idx) === "+") idx++;
		return 1;
	}
	function readNumber() {
		const start = idx;
		let value = 0;
		while (idx < formula.length && formula.charCodeAt(idx) >= ZERO && formula.charCodeAt(idx) <= NINE) {
			value = value * 10 + (formula.charCodeAt(idx) - ZERO);
			idx++;
		}
		return idx === start ? null : value;
	}
	function skipWhitespace() {
		while (idx < formula.length && whitespace.has(formula.charCodeAt(idx))) idx++;
	}
}
// node_modules/nth-check/lib/esm/compile.js
/**
* Returns a function that checks if an elements index matches the given rule
* highly optimized to return the fastest solution.
*
* @param parsed A tuple [a, b], as returned by `parse`.
* @returns A highly optimized function that returns whether an index matches the nth-check.
* @example
*
* ```js
* const check = nthCheck.compile([2, 3]);
*
* check(0); // `false`
* check(1); // `false`
* check(2); // `true`
* check(3); // `false`
* check(4); // `true`
* check(5); // `false`
* check(6); // `true`
* ```
*/
function compile$2(parsed) {
	const a = parsed[0];
	const b = parsed[1] - 1;
	if (b < 0 && a <= 0) return import_boolbase.default.falseFunc;
	if (a === -1) return (index) => index <= b;
	if (a === 0) return (index) => index === b;
	if (a === 1) return b < 0 ? import_boolbase.default.trueFunc : (index) => index >= b;
	const absA = Math.abs(a);
	const bMod = (b % absA + absA) % absA;
	return a > 1 ? (index) => index >= b && index % absA === bMod : (index) => index <= b && index % absA === bMod;
}
// node_modules/nth-check/lib/esm/index.js
/**
* Parses and compiles a formula to a highly optimized function.
* Combination of {@link parse} and {@link compile}.
*
* If the formula doesn't match any elements,
* it returns [`boolbase`](https://github.com/fb55/boolbase)'s `falseFunc`.
* Otherwise, a function accepting an _index_ is returned, which returns
* whether or not the passed _index_ matches the formula.
*
* Note: The nth-rule starts counting at `1`, the returned function at `0`.
*
* @param formula The formula to compile.
* @example
* const check = nthCheck("2n+3");
*
* check(0); // `false`
* check(1); // `false`
* check(2); // `true`
* check(3); // `false`
* check(4); // `true`
* check(5); // `false`
* check(6); // `true`
*/
function nthCheck(formula) {
	return compile$2(parse$1(formula));
}
// node_modules/css-select/lib/esm/pseudo-selectors/filters.js
function getChildFunc(next, adapter) {
	return (elem) => {
		const parent = adapter.getParent(elem);
		return parent != null && adapter.isTag(parent) && next(elem);
	};
}
var filters = {
	contains(next, text, { adapter }) {
		return function contains(elem) {
			return next(elem) && adapter.getText(elem).includes(text);
		};
	},
	icontains(next, text, { adapter }) {
		const itext = text.toLowerCase();
		return function icontains(elem) {
			return next(elem) && adapter.getText(elem).toLowerCase().includes(itext);
		};
	},
	"nth-child"(next, rule, { adapter, equals }) {
		const func = nthCheck(rule);
		if (func === import_boolbase.default.falseFunc) return import_boolbase.default.falseFunc;
		if (func === import_boolbase.default.trueFunc) return getChildFunc(next, adapter);
		return function nthChild(elem) {
			const siblings = adapter.getSiblings(elem);
			let pos = 0;
			for (let i = 0; i < siblings.length; i++) {
				if (equals(elem, siblings[i])) break;
				if (adapter.isTag(siblings[i])) pos++;
			}
			return func(pos) && next(elem);
		};
	},
	"nth-last-child"(next, rule, { adapter, equals }) {
		const func = nthCheck(rule);
		if (func === import_boolbase.default.falseFunc) return import_boolbase.default.falseFunc;
		if (func === import_boolbase.default.trueFunc) return getChildFunc(next, adapter);
		return function nthLastChild(elem) {
			const siblings = adapter.getSiblings(elem);
			let pos = 0;
			for (let i = siblings.length - 1; i >= 0; i--) {
				if (equals(elem, siblings[i])) break;
				if (adapter.isTag(siblings[i])) pos++;
			}
			return func(pos) && next(elem);
		};
	},
	"nth-of-type"(next, rule, { adapter, equals }) {
		const func = nthCheck(rule);
		if (func === import_boolbase.default.falseFunc) return import_boolbase.default.falseFunc;
		if (func === import_boolbase.default.trueFunc) return getChildFunc(next, adapter);
		return function nthOfType(elem) {
			const siblings = adapter.getSiblings(elem);
			let pos = 0;
			for (let i = 0; i < siblings.length; i++) {
				const currentSibling = siblings[i];
				if (equals(elem, currentSibling)) break;
				if (adapter.isTag(currentSibling) && adapter.getName(currentSibling) === adapter.getName(elem)) pos++;
			}
			return func(pos) && next(elem);
		};
	},
	"nth-last-of-type"(next, rule, { adapter, equals }) {
		const func = nthCheck(rule);
		if (func === import_boolbase.default.falseFunc) return import_boolbase.default.falseFunc;
		if (func === import_boolbase.default.trueFunc) return getChildFunc(next, adapter);
		return function nthLastOfType(elem) {
			const siblings = adapter.getSiblings(elem);
			let pos = 0;
			for (let i = siblings.length - 1; i >= 0; i--) {
				const currentSibling = siblings[i];
				if (equals(elem, currentSibling)) break;
				if (adapter.isTag(currentSibling) && adapter.getName(currentSibling) === adapter.getName(elem)) pos++;
			}
			return func(pos) && next(elem);
		};
	},
	root(next, _rule, { adapter }) {
		return (elem) => {
			const parent = adapter.getParent(elem);
			return (parent == null || !adapter.isTag(parent)) && next(elem);
		};
	},
	scope(next, rule, options, context) {
		const { equals } = options;
		if (!context || context.length === 0) return filters["root"](next, rule, options);
		if (context.length === 1) return (elem) => equals(context[0], elem) && next(elem);
		return (elem) => context.includes(elem) && next(elem);
	},
	hover: dynamicStatePseudo("isHovered"),
	visited: dynamicStatePseudo("isVisited"),
	active: dynamicStatePseudo("isActive")
};
/**
* Dynamic state pseudos. These depend on optional Adapter methods.
*
* @param name The name of the adapter method to call.
* @returns Pseudo for the `filters` object.
*/
function dynamicStatePseudo(name) {
	return function dynamicPseudo(next, _rule, { adapter }) {
		const func = adapter[name];
		if (typeof func !== "function") return import_boolbase.default.falseFunc;
		return function active(elem) {
			return func(elem) && next(elem);
		};
	};
}
// node_modules/css-select/lib/esm/pseudo-selectors/pseudos.js
var pseudos = {
	empty(elem, { adapter }) {
		return !adapter.getChildren(elem).some((elem) => adapter.isTag(elem) || adapter.getText(elem) !== "");
	},
	"first-child"(elem, { adapter, equals }) {
		if (adapter.prevElementSibling) return adapter.prevElementSibling(elem) == null;
		const firstChild = adapter.getSiblings(elem).find((elem) => adapter.isTag(elem));
		return firstChild != null && equals(elem, firstChild);
	},
	"last-child"(elem, { adapter, equals }) {
		const siblings = adapter.getSiblings(elem);
		for (let i = siblings.length - 1; i >= 0; i--) {
			if (equals(elem, siblings[i])) return true;
			if (adapter.isTag(siblings[i])) break;
		}
		return false;
	},
	"first-of-type"(elem, { adapter, equals }) {
		const siblings = adapter.getSiblings(elem);
		const elemName = adapter.getName(elem);
		for (let i = 0; i < siblings.length; i++) {
			const currentSibling = siblings[i];
			if (equals(elem, currentSibling)) return true;
			if (adapter.isTag(currentSibling) && adapter.getName(currentSibling) === elemName) break;
		}
		return false;
	},
	"last-of-type"(elem, { adapter, equals }) {
		const siblings = adapter.getSiblings(elem);
		const elemName = adapter.getName(elem);
		for (let i = siblings.length - 1; i >= 0; i--) {
			const currentSibling = siblings[i];
			if (equals(elem, currentSibling)) return true;
			if (adapter.isTag(currentSibling) && adapter.getName(currentSibling) === elemName) break;
		}
		return false;
	},
	"only-of-type"(elem, { adapter, equals }) {
		const elemName = adapter.getName(elem);
		return adapter.getSiblings(elem).every((sibling) => equals(elem, sibling) || !adapter.isTag(sibling) || adapter.getName(sibling) !== elemName);
	},
	"only-child"(elem, { adapter, equals }) {
		return adapter.getSiblings(elem).every((sibling) => equals(elem, sibling) || !adapter.isTag(sibling));
	}
};
function verifyPseudoArgs(func, name, subselect, argIndex) {
	if (subselect === null) {
		if (func.length > argIndex) throw new Error(`Pseudo-class :${name} requires an argument`);
	} else if (func.length === argIndex) throw new Error(`Pseudo-class :${name} doesn't have any arguments`);
}
// node_modules/css-select/lib/esm/pseudo-selectors/aliases.js
/**
* Aliases are pseudos that are expressed as selectors.
*/
var aliases = {
	"any-link": ":is(a, area, link)[href]",
	link: ":any-link:not(:visited)",
	disabled: `:is(
        :is(button, input, select, textarea, optgroup, option)[disabled],
        optgroup[disabled] > option,
        fieldset[disabled]:not(fieldset[disabled] legend:first-of-type *)
    )`,
	enabled: ":not(:disabled)",
	checked: ":is(:is(input[type=radio], input[type=checkbox])[checked], option:selected)",
	required: ":is(input, select, textarea)[required]",
	optional: ":is(input, select, textarea):not([required])",
	selected: "option:is([selected], select:not([multiple]):not(:has(> option[selected])) > :first-of-type)",
	checkbox: "[type=checkbox]",
	file: "[type=file]",
	password: "[type=password]",
	radio: "[type=radio]",
	reset: "[type=reset]",
	image: "[type=image]",
	submit: "[type=submit]",
	parent: ":not(:empty)",
	header: ":is(h1, h2, h3, h4, h5, h6)",
	button: ":is(button, input[type=button])",
	input: ":is(input, textarea, select, button)",
	text: "input:is(:not([type!='']), [type=text])"
};
// node_modules/css-select/lib/esm/pseudo-selectors/subselects.js
/** Used as a placeholder for :has. Will be replaced with the actual element. */
var PLACEHOLDER_ELEMENT = {};
function ensureIsTag(next, adapter) {
	if (next === import_boolbase.default.falseFunc) return import_boolbase.default.falseFunc;
	return (elem) => adapter.isTag(elem) && next(elem);
}
function getNextSiblings(elem, adapter) {
	const siblings = adapter.getSiblings(elem);
	if (siblings.length <= 1) return [];
	const elemIndex = siblings.indexOf(elem);
	if (elemIndex < 0 || elemIndex === siblings.length - 1) return [];
	return siblings.slice(elemIndex + 1).filter(adapter.isTag);
}
function copyOptions(options) {
	return {
		xmlMode: !!options.xmlMode,
		lowerCaseAttributeNames: !!options.lowerCaseAttributeNames,
		lowerCaseTags: !!options.lowerCaseTags,
		quirksMode: !!options.quirksMode,
		cacheResults: !!options.cacheResults,
		pseudos: options.pseudos,
		adapter: options.adapter,
		equals: options.equals
	};
}
var is$2 = (next, token, options, context, compileToken) => {
	const func = compileToken(token, copyOptions(options), context);
	return func === import_boolbase.default.trueFunc ? next : func === import_boolbase.default.falseFunc ? import_boolbase.default.falseFunc : (elem) => func(elem) && next(elem);
};
var subselects = {
	is: is$2,
	/**
	* `:matches` and `:where` are aliases for `:is`.
	*/
	matches: is$2,
	where: is$2,
	not(next, token, options, context, compileToken) {
		const func = compileToken(token, copyOptions(options), context);
		return func === import_boolbase.default.falseFunc ? next : func === import_boolbase.default.trueFunc ? import_boolbase.default.falseFunc : (elem) => !func(elem) && next(elem);
	},
	has(next, subselect, options, _context, compileToken) {
		const { adapter } = options;
		const opts = copyOptions(options);
		opts.relativeSelector = true;
		const context = subselect.some((s) => s.some(isTraversal)) ? [PLACEHOLDER_ELEMENT] : void 0;
		const compiled = compileToken(subselect, opts, context);
		if (compiled === import_boolbase.default.falseFunc) return import_boolbase.default.falseFunc;
		const hasElement = ensureIsTag(compiled, adapter);
		if (context && compiled !== import_boolbase.default.trueFunc) {
			const { shouldTestNextSiblings = false } = compiled;
			return (elem) => {
				if (!next(elem)) return false;
				context[0] = elem;
				const childs = adapter.getChildren(elem);
				const nextElements = shouldTestNextSiblings ? [...childs, ...getNextSiblings(elem, adapter)] : childs;
				return adapter.existsOne(hasElement, nextElements);
			};
		}
		return (elem) => next(elem) && adapter.existsOne(hasElement, adapter.getChildren(elem));
	}
};
// node_modules/css-select/lib/esm/pseudo-selectors/index.js
function compilePseudoSelector(next, selector, options, context, compileToken) {
	var _a;
	const { name, data } = selector;
	if (Array.isArray(data)) {
		if (!(name in subselects)) throw new Error(`Unknown pseudo-class :${name}(${data})`);
		return subselects[name](next, data, options, context, compileToken);
	}
	const userPseudo = (_a = options.pseudos) === null || _a === void 0 ? void 0 : _a[name];
	const stringPseudo = typeof userPseudo === "string" ? userPseudo : aliases[name];
	if (typeof stringPseudo === "string") {
		if (data != null) throw new Error(`Pseudo ${name} doesn't have any arguments`);
		const alias = parse$2(stringPseudo);
		return subselects["is"](next, alias, options, context, compileToken);
	}
	if (typeof userPseudo === "function") {
		verifyPseudoArgs(userPseudo, name, data, 1);
		return (elem) => userPseudo(elem, data) && next(elem);
	}
	if (name in filters) return filters[name](next, data, options, context);
	if (name in pseudos) {
		const pseudo = pseudos[name];
		verifyPseudoArgs(pseudo, name, data, 2);
		return (elem) => pseudo(elem, options, data) && next(elem);
	}
	throw new Error(`Unknown pseudo-class :${name}`);
}
// node_modules/css-select/lib/esm/general.js
function getElementParent(node, adapter) {
	const parent = adapter.getParent(node);
	if (parent && adapter.isTag(parent)) return parent;
	return null;
}
function compileGeneralSelector(next, selector, options, context, compileToken) {
	const { adapter, equals } = options;
	switch (selector.type) {
		case SelectorType.PseudoElement: throw new Error("Pseudo-elements are not supported by css-select");
		case SelectorType.ColumnCombinator: throw new Error("Column combinators are not yet supported by css-select");
		case SelectorType.Attribute:
			if (selector.namespace != null) throw new Error("Namespaced attributes are not yet supported by css-select");
			if (!options.xmlMode || options.lowerCaseAttributeNames) selector.name = selector.name.toLowerCase();
			return attributeRules[selector.action](next, selector, options);
		case SelectorType.Pseudo: return compilePseudoSelector(next, selector, options, context, compileToken);
		case SelectorType.Tag: {
			if (selector.namespace != null) throw new Error("Namespaced tag names are not yet supported by css-select");
			let { name } = selector;
			if (!options.xmlMode || options.lowerCaseTags) name = name.toLowerCase();
			return function tag(elem) {
				return adapter.getName(elem) === name && next(elem);
			};
		}
		case SelectorType.Descendant: {
			if (options.cacheResults === false || typeof WeakSet === "undefined") return function descendant(elem) {
				let current = elem;
				while (current = getElementParent(current, adapter)) if (next(current)) return true;
				return false;
			};
			const isFalseCache = /* @__PURE__ */ new WeakSet();
			return function cachedDescendant(elem) {
				let current = elem;
				while (current = getElementParent(current, adapter)) if (!isFalseCache.has(current)) {
					if (adapter.isTag(current) && next(current)) return true;
					isFalseCache.add(current);
				}
				return false;
			};
		}
		case "_flexibleDescendant": return function flexibleDescendant(elem) {
			let current = elem;
			do
				if (next(current)) return true;
			while (current = getElementParent(current, adapter));
			return false;
		};
		case SelectorType.Parent: return function parent(elem) {
			return adapter.getChildren(elem).some((elem) => adapter.isTag(elem) && next(elem));
		};
		case SelectorType.Child: return function child(elem) {
			const parent = adapter.getParent(elem);
			return parent != null && adapter.isTag(parent) && next(parent);
		};
		case SelectorType.Sibling: return function sibling(elem) {
			const siblings = adapter.getSiblings(elem);
			for (let i = 0; i < siblings.length; i++) {
				const currentSibling = siblings[i];
				if (equals(elem, currentSibling)) break;
				if (adapter.isTag(currentSibling) && next(currentSibling)) return true;
			}
			return false;
		};
		case SelectorType.Adjacent:
			if (adapter.prevElementSibling) return function adjacent(elem) {
				const previous = adapter.prevElementSibling(elem);
				return previous != null && next(previous);
			};
			return function adjacent(elem) {
				const siblings = adapter.getSiblings(elem);
				let lastElement;
				for (let i = 0; i < siblings.length; i++) {
					const currentSibling = siblings[i];
					if (equals(elem, currentSibling)) break;
					if (adapter.isTag(currentSibling)) lastElement = currentSibling;
				}
				return !!lastElement && next(lastElement);
			};
		case SelectorType.Universal:
			if (selector.namespace != null && selector.namespace !== "*") throw new Error("Namespaced universal selectors are not yet supported by css-select");
			return next;
	}
}
function includesScopePseudo(t) {
	return t.type === SelectorType.Pseudo && (t.name === "scope" || Array.isArray(t.data) && t.data.some((data) => data.some(includesScopePseudo)));
}
var DESCENDANT_TOKEN = { type: SelectorType.Descendant };
var FLEXIBLE_DESCENDANT_TOKEN = { type: "_flexibleDescendant" };
var SCOPE_TOKEN = {
	type: SelectorType.Pseudo,
	name: "scope",
	data: null
};
function absolutize(token, { adapter }, context) {
	const hasContext = !!(context === null || context === void 0 ? void 0 : context.every((e) => {
		const parent = adapter.isTag(e) && adapter.getParent(e);
		return e === PLACEHOLDER_ELEMENT || parent && adapter.isTag(parent);
	}));
	for (const t of token) {
		if (t.length > 0 && isTraversal(t[0]) && t[0].type !== SelectorType.Descendant) {} else if (hasContext && !t.some(includesScopePseudo)) t.unshift(DESCENDANT_TOKEN);
		else continue;
		t.unshift(SCOPE_TOKEN);
	}
}
function compileToken(token, options, context) {
	var _a;
	token.forEach(sortByProcedure);
	context = (_a = options.context) !== null && _a !== void 0 ? _a : context;
	const isArrayContext = Array.isArray(context);
	const finalContext = context && (Array.isArray(context) ? context : [context]);
	if (options.relativeSelector !== false) absolutize(token, options, finalContext);
	else if (token.some((t) => t.length > 0 && isTraversal(t[0]))) throw new Error("Relative selectors are not allowed when the `relativeSelector` option is disabled");
	let shouldTestNextSiblings = false;
	const query = token.map((rules) => {
		if (rules.length >= 2) {
			const [first, second] = rules;
			if (first.type !== SelectorType.Pseudo || first.name !== "scope") {} else if (isArrayContext && second.type === SelectorType.Descendant) rules[1] = FLEXIBLE_DESCENDANT_TOKEN;
			else if (second.type === SelectorType.Adjacent || second.type === SelectorType.Sibling) shouldTestNextSiblings = true;
		}
		return compileRules(rules, options, finalContext);
	}).reduce(reduceRules, import_boolbase.default.falseFunc);
	query.shouldTestNextSiblings = shouldTestNextSiblings;
	return query;
}
function compileRules(rules, options, context) {
	var _a;
	return rules.reduce((previous, rule) => previous === import_boolbase.default.falseFunc ? import_boolbase.default.falseFunc : compileGeneralSelector(previous, rule, options, context, compileToken), (_a = options.rootFunc) !== null && _a !== void 0 ? _a : import_boolbase.default.trueFunc);
}
function reduceRules(a, b) {
	if (b === import_boolbase.default.falseFunc || a === import_boolbase.default.trueFunc) return a;
	if (a === import_boolbase.default.falseFunc || b === import_boolbase.default.trueFunc) return b;
	return function combine(elem) {
		return a(elem) || b(elem);
	};
}
// node_modules/css-select/lib/esm/index.js
var defaultEquals = (a, b) => a === b;
var defaultOptions = {
	adapter: esm_exports,
	equals: defaultEquals
};
function convertOptionFormats(options) {
	var _a, _b, _c, _d;
	const opts = options !== null && options !== void 0 ? options : defaultOptions;
	(_a = opts.adapter) !== null && _a !== void 0 || (opts.adapter = esm_exports);
	(_b = opts.equals) !== null && _b !== void 0 || (opts.equals = (_d = (_c = opts.adapter) === null || _c === void 0 ? void 0 : _c.equals) !== null && _d !== void 0 ? _d : defaultEquals);
	return opts;
}
function wrapCompile(func) {
	return function addAdapter(selector, options, context) {
		return func(selector, convertOptionFormats(options), context);
	};
}
var _compileToken = wrapCompile(compileToken);
function prepareContext(elems, adapter, shouldTestNextSiblings = false) {
	if (shouldTestNextSiblings) elems = appendNextSiblings(elems, adapter);
	return Array.isArray(elems) ? adapter.removeSubsets(elems) : adapter.getChildren(elems);
}
function appendNextSiblings(elem, adapter) {
	const elems = Array.isArray(elem) ? elem.slice(0) : [elem];
	const elemsLength = elems.length;
	for (let i = 0; i < elemsLength; i++) {
		const nextSiblings = getNextSiblings(elems[i], adapter);
		elems.push(...nextSiblings);
	}
	return elems;
}
// node_modules/cheerio-select/lib/esm/positionals.js
var filterNames = /* @__PURE__ */ new Set([
	"first",
	"last",
	"eq",
	"gt",
	"nth",
	"lt",
	"even",
	"odd"
]);
function isFilter(s) {
	if (s.type !== "pseudo") return false;
	if (filterNames.has(s.name)) return true;
	if (s.name === "not" && Array.isArray(s.data)) return s.data.some((s) => s.some(isFilter));
	return false;
}
function getLimit(filter, data, partLimit) {
	const num = data != null ? parseInt(data, 10) : NaN;
	switch (filter) {
		case "first": return 1;
		case "nth":
		case "eq": return isFinite(num) ? num >= 0 ? num + 1 : 1e400 : 0;
		case "lt": return isFinite(num) ? num >= 0 ? Math.min(num, partLimit) : 1e400 : 0;
		case "gt": return isFinite(num) ? 1e400 : 0;
		case "odd": return 2 * partLimit;
		case "even": return 2 * partLimit - 1;
		case "last":
		case "not": return 1e400;
	}
}
// node_modules/cheerio-select/lib/esm/helpers.js
function getDocumentRoot(node) {
	while (node.parent) node = node.parent;
	return node;
}
function groupSelectors(selectors) {
	const filteredSelectors = [];
	const plainSelectors = [];
	for (const selector of selectors) if (selector.some(isFilter)) filteredSelectors.push(selector);
	else plainSelectors.push(selector);
	return [plainSelectors, filteredSelectors];
}
// node_modules/cheerio-select/lib/esm/index.js
var UNIVERSAL_SELECTOR = {
	type: SelectorType.Universal,
	namespace: null
};
var SCOPE_PSEUDO = {
	type: SelectorType.Pseudo,
	name: "scope",
	data: null
};
function is$1(element, selector, options = {}) {
	return some([element], selector, options);
}
function some(elements, selector, options = {}) {
	if (typeof selector === "function") return elements.some(selector);
	const [plain, filtered] = groupSelectors(parse$2(selector));
	return plain.length > 0 && elements.some(_compileToken(plain, options)) || filtered.some((sel) => filterBySelector(sel, elements, options).length > 0);
}
function filterByPosition(filter, elems, data, options) {
	const num = typeof data === "string" ? parseInt(data, 10) : NaN;
	switch (filter) {
		case "first":
		case "lt": return elems;
		case "last": return elems.length > 0 ? [elems[elems.length - 1]] : elems;
		case "nth":
		case "eq": return isFinite(num) && Math.abs(num) < elems.length ? [num < 0 ? elems[elems.length + num] : elems[num]] : [];
		case "gt": return isFinite(num) ? elems.slice(num + 1) : [];
		case "even": return elems.filter((_, i) => i % 2 === 0);
		case "odd": return elems.filter((_, i) => i % 2 === 1);
		case "not": {
			const filtered = new Set(filterParsed(data, elems, options));
			return elems.filter((e) => !filtered.has(e));
		}
	}
}
function filter$1(selector, elements, options = {}) {
	return filterParsed(parse$2(selector), elements, options);
}
/**
* Filter a set of elements by a selector.
*
* Will return elements in the original order.
*
* @param selector Selector to filter by.
* @param elements Elements to filter.
* @param options Options for selector.
*/
function filterParsed(selector, elements, options) {
	if (elements.length === 0) return [];
	const [plainSelectors, filteredSelectors] = groupSelectors(selector);
	let found;
	if (plainSelectors.length) {
		const filtered = filterElements(elements, plainSelectors, options);
		if (filteredSelectors.length === 0) return filtered;
		if (filtered.length) found = new Set(filtered);
	}
	for (let i = 0; i < filteredSelectors.length && (found === null || found === void 0 ? void 0 : found.size) !== elements.length; i++) {
		const filteredSelector = filteredSelectors[i];
		if ((found ? elements.filter((e) => isTag(e) && !found.has(e)) : elements).length === 0) break;
		const filtered = filterBySelector(filteredSelector, elements, options);
		if (filtered.length) {
			if (!found) {
				if (i === filteredSelectors.length - 1) return filtered;
				found = new Set(filtered);
			} else filtered.forEach((el) => found.add(el));
		}
	}
	return typeof found !== "undefined" ? found.size === elements.length ? elements : elements.filter((el) => found.has(el)) : [];
}
function filterBySelector(selector, elements, options) {
	var _a;
	if (selector.some(isTraversal$1)) {
		const root = (_a = options.root) !== null && _a !== void 0 ? _a : getDocumentRoot(elements[0]);
		const opts = {
			...options,
			context: elements,
			relativeSelector: false
		};
		selector.push(SCOPE_PSEUDO);
		return findFilterElements(root, selector, opts, true, elements.length);
	}
	return findFilterElements(elements, selector, options, false, elements.length);
}
function select(selector, root, options = {}, limit = 1e400) {
	if (typeof selector === "function") return find$1(root, selector);
	const [plain, filtered] = groupSelectors(parse$2(selector));
	const results = filtered.map((sel) => findFilterElements(root, sel, options, true, limit));
	if (plain.length) results.push(findElements(root, plain, options, limit));
	if (results.length === 0) return [];
	if (results.length === 1) return results[0];
	return uniqueSort(results.reduce((a, b) => [...a, ...b]));
}
/**
*
* @param root Element(s) to search from.
* @param selector Selector to look for.
* @param options Options for querying.
* @param queryForSelector Query multiple levels deep for the initial selector, even if it doesn't contain a traversal.
*/
function findFilterElements(root, selector, options, queryForSelector, totalLimit) {
	const filterIndex = selector.findIndex(isFilter);
	const sub = selector.slice(0, filterIndex);
	const filter = selector[filterIndex];
	const partLimit = selector.length - 1 === filterIndex ? totalLimit : 1e400;
	const limit = getLimit(filter.name, filter.data, partLimit);
	if (limit === 0) return [];
	const elems = (sub.length === 0 && !Array.isArray(root) ? getChildren(root).filter(isTag) : sub.length === 0 ? (Array.isArray(root) ? root : [root]).filter(isTag) : queryForSelector || sub.some(isTraversal$1) ? findElements(root, [sub], options, limit) : filterElements(root, [sub], options)).slice(0, limit);
	let result = filterByPosition(filter.name, elems, filter.data, options);
	if (result.length === 0 || selector.length === filterIndex + 1) return result;
	const remainingSelector = selector.slice(filterIndex + 1);
	const remainingHasTraversal = remainingSelector.some(isTraversal$1);
	if (remainingHasTraversal) {
		if (isTraversal$1(remainingSelector[0])) {
			const { type } = remainingSelector[0];
			if (type === SelectorType.Sibling || type === SelectorType.Adjacent) result = prepareContext(result, esm_exports, true);
			remainingSelector.unshift(UNIVERSAL_SELECTOR);
		}
		options = {
			...options,
			relativeSelector: false,
			rootFunc: (el) => result.includes(el)
		};
	} else if (options.rootFunc && options.rootFunc !== import_boolbase.trueFunc) options = {
		...options,
		rootFunc: import_boolbase.trueFunc
	};
	return remainingSelector.some(isFilter) ? findFilterElements(result, remainingSelector, options, false, totalLimit) : remainingHasTraversal ? findElements(result, [remainingSelector], options, totalLimit) : filterElements(result, [remainingSelector], options);
}
function findElements(root, sel, options, limit) {
	return find$1(root, _compileToken(sel, options, root), limit);
}
function find$1(root, query, limit = 1e400) {
	return find$2((node) => isTag(node) && query(node), prepareContext(root, esm_exports, query.shouldTestNextSiblings), true, limit);
}
function filterElements(elements, sel, options) {
	const els = (Array.isArray(elements) ? elements : [elements]).filter(isTag);
	if (els.length === 0) return els;
	const query = _compileToken(sel, options);
	return query === import_boolbase.trueFunc ? els : els.filter(query);
}
// node_modules/cheerio/dist/esm/api/traversing.js
/**
* Methods for traversing the DOM structure.
*
* @module cheerio/traversing
*/
var traversing_exports = /* @__PURE__ */ __exportAll({
	_findBySelector: () => _findBySelector,
	add: () => add,
	addBack: () => addBack,
	children: () => children,
	closest: () => closest,
	contents: () => contents,
	each: () => each,
	end: () => end,
	eq: () => eq,
	filter: () => filter,
	filterArray: () => filterArray,
	find: () => find,
	first: () => first,
	get: () => get,
	has: () => has,
	index: () => index,
	is: () => is,
	last: () => last,
	map: () => map,
	next: () => next,
	nextAll: () => nextAll,
	nextUntil: () => nextUntil,
	not: () => not,
	parent: () => parent,
	parents: () => parents,
	parentsUntil: () => parentsUntil,
	prev: () => prev,
	prevAll: () => prevAll,
	prevUntil: () => prevUntil,
	siblings: () => siblings,
	slice: () => slice,
	toArray: () => toArray
});
var reContextSelector = /^\s*(?:[+~]|:scope\b)/;
/**
* Get the descendants of each element in the current set of matched elements,
* filtered by a selector, jQuery object, or element.
*
* @category Traversing
* @example
*
* ```js
* $('#fruits').find('li').length;
* //=> 3
* $('#fruits').find($('.apple')).length;
* //=> 1
* ```
*
* @param selectorOrHaystack - Element to look for.
* @returns The found elements.
* @see {@link https://api.jquery.com/find/}
*/
function find(selectorOrHaystack) {
	if (!selectorOrHaystack) return this._make([]);
	if (typeof selectorOrHaystack !== "string") {
		const haystack = isCheerio(selectorOrHaystack) ? selectorOrHaystack.toArray() : [selectorOrHaystack];
		const context = this.toArray();
		return this._make(haystack.filter((elem) => context.some((node) => contains(node, elem))));
	}
	return this._findBySelector(selectorOrHaystack, Number.POSITIVE_INFINITY);
}
/**
* Find elements by a specific selector.
*
* @private
* @category Traversing
* @param selector - Selector to filter by.
* @param limit - Maximum number of elements to match.
* @returns The found elements.
*/
function _findBySelector(selector, limit) {
	var _a;
	const context = this.toArray();
	const elems = reContextSelector.test(selector) ? context : this.children().toArray();
	const options = {
		context,
		root: (_a = this._root) === null || _a === void 0 ? void 0 : _a[0],
		xmlMode: this.options.xmlMode,
		lowerCaseTags: this.options.lowerCaseTags,
		lowerCaseAttributeNames: this.options.lowerCaseAttributeNames,
		pseudos: this.options.pseudos,
		quirksMode: this.options.quirksMode
	};
	return this._make(select(selector, elems, options, limit));
}
/**
* Creates a matcher, using a particular mapping function. Matchers provide a
* function that finds elements using a generating function, supporting
* filtering.
*
* @private
* @param matchMap - Mapping function.
* @returns - Function for wrapping generating functions.
*/
function _getMatcher(matchMap) {
	return function(fn, ...postFns) {
		return function(selector) {
			var _a;
			let matched = matchMap(fn, this);
			if (selector) matched = filterArray(matched, selector, this.options.xmlMode, (_a = this._root) === null || _a === void 0 ? void 0 : _a[0]);
			return this._make(this.length > 1 && matched.length > 1 ? postFns.reduce((elems, fn) => fn(elems), matched) : matched);
		};
	};
}
/** Matcher that adds multiple elements for each entry in the input. */
var _matcher = _getMatcher((fn, elems) => {
	let ret = [];
	for (let i = 0; i < elems.length; i++) {
		const value = fn(elems[i]);
		if (value.length > 0) ret = ret.concat(value);
	}
	return ret;
});
/** Matcher that adds at most one element for each entry in the input. */
var _singleMatcher = _getMatcher((fn, elems) => {
	const ret = [];
	for (let i = 0; i < elems.length; i++) {
		const value = fn(elems[i]);
		if (value !== null) ret.push(value);
	}
	return ret;
});
/**
* Matcher that supports traversing until a condition is met.
*
* @param nextElem - Function that returns the next element.
* @param postFns - Post processing functions.
* @returns A function usable for `*Until` methods.
*/
function _matchUntil(nextElem, ...postFns) {
	let matches = null;
	const innerMatcher = _getMatcher((nextElem, elems) => {
		const matched = [];
		domEach(elems, (elem) => {
			for (let next; next = nextElem(elem); elem = next) {
				if (matches === null || matches === void 0 ? void 0 : matches(next, matched.length)) break;
				matched.push(next);
			}
		});
		return matched;
	})(nextElem, ...postFns);
	return function(selector, filterSelector) {
		matches = typeof selector === "string" ? (elem) => is$1(elem, selector, this.options) : selector ? getFilterFn(selector) : null;
		const ret = innerMatcher.call(this, filterSelector);
		matches = null;
		return ret;
	};
}
function _removeDuplicates(elems) {
	return elems.length > 1 ? Array.from(new Set(elems)) : elems;
}
/**
* Get the parent of each element in the current set of matched elements,
* optionally filtered by a selector.
*
* @category Traversing
* @example
*
* ```js
* $('.pear').parent().attr('id');
* //=> fruits
* ```
*
* @param selector - If specified filter for parent.
* @returns The parents.
* @see {@link https://api.jquery.com/parent/}
*/
var parent = _singleMatcher(({ parent }) => parent && !isDocument(parent) ? parent : null, _removeDuplicates);
/**
* Get a set of parents filtered by `selector` of each element in the current
* set of match elements.
*
* @category Traversing
* @example
*
* ```js
* $('.orange').parents().length;
* //=> 2
* $('.orange').parents('#fruits').length;
* //=> 1
* ```
*
* @param selector - If specified filter for parents.
* @returns The parents.
* @see {@link https://api.jquery.com/parents/}
*/
var parents = _matcher((elem) => {
	const matched = [];
	while (elem.parent && !isDocument(elem.parent)) {
		matched.push(elem.parent);
		elem = elem.parent;
	}
	return matched;
}, uniqueSort, (elems) => elems.reverse());
/**
* Get the ancestors of each element in the current set of matched elements, up
* to but not including the element matched by the selector, DOM node, or
* cheerio object.
*
* @category Traversing
* @example
*
* ```js
* $('.orange').parentsUntil('#food').length;
* //=> 1
* ```
*
* @param selector - Selector for element to stop at.
* @param filterSelector - Optional filter for parents.
* @returns The parents.
* @see {@link https://api.jquery.com/parentsUntil/}
*/
var parentsUntil = _matchUntil(({ parent }) => parent && !isDocument(parent) ? parent : null, uniqueSort, (elems) => elems.reverse());
/**
* For each element in the set, get the first element that matches the selector
* by testing the element itself and traversing up through its ancestors in the
* DOM tree.
*
* @category Traversing
* @example
*
* ```js
* $('.orange').closest();
* //=> []
*
* $('.orange').closest('.apple');
* // => []
*
* $('.orange').closest('li');
* //=> [<li class="orange">Orange</li>]
*
* $('.orange').closest('#fruits');
* //=> [<ul id="fruits"> ... </ul>]
* ```
*
* @param selector - Selector for the element to find.
* @returns The closest nodes.
* @see {@link https://api.jquery.com/closest/}
*/
function closest(selector) {
	var _a;
	const set = [];
	if (!selector) return this._make(set);
	const selectOpts = {
		xmlMode: this.options.xmlMode,
		root: (_a = this._root) === null || _a === void 0 ? void 0 : _a[0]
	};
	const selectFn = typeof selector === "string" ? (elem) => is$1(elem, selector, selectOpts) : getFilterFn(selector);
	domEach(this, (elem) => {
		if (elem && !isDocument(elem) && !isTag(elem)) elem = elem.parent;
		while (elem && isTag(elem)) {
			if (selectFn(elem, 0)) {
				if (!set.includes(elem)) set.push(elem);
				break;
			}
			elem = elem.parent;
		}
	});
	return this._make(set);
}
/**
* Gets the next sibling of each selected element, optionally filtered by a
* selector.
*
* @category Traversing
* @example
*
* ```js
* $('.apple').next().hasClass('orange');
* //=> true
* ```
*
* @param selector - If specified filter for sibling.
* @returns The next nodes.
* @see {@link https://api.jquery.com/next/}
*/
var next = _singleMatcher((elem) => nextElementSibling(elem));
/**
* Gets all the following siblings of the each selected element, optionally
* filtered by a selector.
*
* @category Traversing
* @example
*
* ```js
* $('.apple').nextAll();
* //=> [<li class="orange">Orange</li>, <li class="pear">Pear</li>]
* $('.apple').nextAll('.orange');
* //=> [<li class="orange">Orange</li>]
* ```
*
* @param selector - If specified filter for siblings.
* @returns The next nodes.
* @see {@link https://api.jquery.com/nextAll/}
*/
var nextAll = _matcher((elem) => {
	const matched = [];
	while (elem.next) {
		elem = elem.next;
		if (isTag(elem)) matched.push(elem);
	}
	return matched;
}, _removeDuplicates);
/**
* Gets all the following siblings up to but not including the element matched
* by the selector, optionally filtered by another selector.
*
* @category Traversing
* @example
*
* ```js
* $('.apple').nextUntil('.pear');
* //=> [<li class="orange">Orange</li>]
* ```
*
* @param selector - Selector for element to stop at.
* @param filterSelector - If specified filter for siblings.
* @returns The next nodes.
* @see {@link https://api.jquery.com/nextUntil/}
*/
var nextUntil = _matchUntil((el) => nextElementSibling(el), _removeDuplicates);
/**
* Gets the previous sibling of each selected element optionally filtered by a
* selector.
*
* @category Traversing
* @example
*
* ```js
* $('.orange').prev().hasClass('apple');
* //=> true
* ```
*
* @param selector - If specified filter for siblings.
* @returns The previous nodes.
* @see {@link https://api.jquery.com/prev/}
*/
var prev = _singleMatcher((elem) => prevElementSibling(elem));
/**
* Gets all the preceding siblings of each selected element, optionally filtered
* by a selector.
*
* @category Traversing
* @example
*
* ```js
* $('.pear').prevAll();
* //=> [<li class="orange">Orange</li>, <li class="apple">Apple</li>]
*
* $('.pear').prevAll('.orange');
* //=> [<li class="orange">Orange</li>]
* ```
*
* @param selector - If specified filter for siblings.
* @returns The previous nodes.
* @see {@link https://api.jquery.com/prevAll/}
*/
var prevAll = _matcher((elem) => {
	const matched = [];
	while (elem.prev) {
		elem = elem.prev;
		if (isTag(elem)) matched.push(elem);
	}
	return matched;
}, _removeDuplicates);
/**
* Gets all the preceding siblings up to but not including the element matched
* by the selector, optionally filtered by another selector.
*
* @category Traversing
* @example
*
* ```js
* $('.pear').prevUntil('.apple');
* //=> [<li class="orange">Orange</li>]
* ```
*
* @param selector - Selector for element to stop at.
* @param filterSelector - If specified filter for siblings.
* @returns The previous nodes.
* @see {@link https://api.jquery.com/prevUntil/}
*/
var prevUntil = _matchUntil((el) => prevElementSibling(el), _removeDuplicates);
/**
* Get the siblings of each element (excluding the element) in the set of
* matched elements, optionally filtered by a selector.
*
* @category Traversing
* @example
*
* ```js
* $('.pear').siblings().length;
* //=> 2
*
* $('.pear').siblings('.orange').length;
* //=> 1
* ```
*
* @param selector - If specified filter for siblings.
* @returns The siblings.
* @see {@link https://api.jquery.com/siblings/}
*/
var siblings = _matcher((elem) => getSiblings(elem).filter((el) => isTag(el) && el !== elem), uniqueSort);
/**
* Gets the element children of each element in the set of matched elements.
*
* @category Traversing
* @example
*
* ```js
* $('#fruits').children().length;
* //=> 3
*
* $('#fruits').children('.pear').text();
* //=> Pear
* ```
*
* @param selector - If specified filter for children.
* @returns The children.
* @see {@link https://api.jquery.com/children/}
*/
var children = _matcher((elem) => getChildren(elem).filter(isTag), _removeDuplicates);
/**
* Gets the children of each element in the set of matched elements, including
* text and comment nodes.
*
* @category Traversing
* @example
*
* ```js
* $('#fruits').contents().length;
* //=> 3
* ```
*
* @returns The children.
* @see {@link https://api.jquery.com/contents/}
*/
function contents() {
	const elems = this.toArray().reduce((newElems, elem) => hasChildren(elem) ? newElems.concat(elem.children) : newElems, []);
	return this._make(elems);
}
/**
* Iterates over a cheerio object, executing a function for each matched
* element. When the callback is fired, the function is fired in the context of
* the DOM element, so `this` refers to the current element, which is equivalent
* to the function parameter `element`. To break out of the `each` loop early,
* return with `false`.
*
* @category Traversing
* @example
*
* ```js
* const fruits = [];
*
* $('li').each(function (i, elem) {
*   fruits[i] = $(this).text();
* });
*
* fruits.join(', ');
* //=> Apple, Orange, Pear
* ```
*
* @param fn - Function to execute.
* @returns The instance itself, useful for chaining.
* @see {@link https://api.jquery.com/each/}
*/
function each(fn) {
	let i = 0;
	const len = this.length;
	while (i < len && fn.call(this[i], i, this[i]) !== false) ++i;
	return this;
}
/**
* Pass each element in the current matched set through a function, producing a
* new Cheerio object containing the return values. The function can return an
* individual data item or an array of data items to be inserted into the
* resulting set. If an array is returned, the elements inside the array are
* inserted into the set. If the function returns null or undefined, no element
* will be inserted.
*
* @category Traversing
* @example
*
* ```js
* $('li')
*   .map(function (i, el) {
*     // this === el
*     return $(this).text();
*   })
*   .toArray()
*   .join(' ');
* //=> "apple orange pear"
* ```
*
* @param fn - Function to execute.
* @returns The mapped elements, wrapped in a Cheerio collection.
* @see {@link https://api.jquery.com/map/}
*/
function map(fn) {
	let elems = [];
	for (let i = 0; i < this.length; i++) {
		const el = this[i];
		const val = fn.call(el, i, el);
		if (val != null) elems = elems.concat(val);
	}
	return this._make(elems);
}
/**
* Creates a function to test if a filter is matched.
*
* @param match - A filter.
* @returns A function that determines if a filter has been matched.
*/
function getFilterFn(match) {
	if (typeof match === "function") return (el, i) => match.call(el, i, el);
	if (isCheerio(match)) return (el) => Array.prototype.includes.call(match, el);
	return function(el) {
		return match === el;
	};
}
function filter(match) {
	var _a;
	return this._make(filterArray(this.toArray(), match, this.options.xmlMode, (_a = this._root) === null || _a === void 0 ? void 0 : _a[0]));
}
function filterArray(nodes, match, xmlMode, root) {
	return typeof match === "string" ? filter$1(match, nodes, {
		xmlMode,
		root
	}) : nodes.filter(getFilterFn(match));
}
/**
* Checks the current list of elements and returns `true` if _any_ of the
* elements match the selector. If using an element or Cheerio selection,
* returns `true` if _any_ of the elements match. If using a predicate function,
* the function is executed in the context of the selected element, so `this`
* refers to the current element.
*
* @category Traversing
* @param selector - Selector for the selection.
* @returns Whether or not the selector matches an element of the instance.
* @see {@link https://api.jquery.com/is/}
*/
function is(selector) {
	const nodes = this.toArray();
	return typeof selector === "string" ? some(nodes.filter(isTag), selector, this.options) : selector ? nodes.some(getFilterFn(selector)) : false;
}
/**
* Remove elements from the set of matched elements. Given a Cheerio object that
* represents a set of DOM elements, the `.not()` method constructs a new
* Cheerio object from a subset of the matching elements. The supplied selector
* is tested against each element; the elements that don't match the selector
* will be included in the result.
*
* The `.not()` method can take a function as its argument in the same way that
* `.filter()` does. Elements for which the function returns `true` are excluded
* from the filtered set; all other elements are included.
*
* @category Traversing
* @example <caption>Selector</caption>
*
* ```js
* $('li').not('.apple').length;
* //=> 2
* ```
*
* @example <caption>Function</caption>
*
* ```js
* $('li').not(function (i, el) {
*   // this === el
*   return $(this).attr('class') === 'orange';
* }).length; //=> 2
* ```
*
* @param match - Value to look for, following the rules above.
* @returns The filtered collection.
* @see {@link https://api.jquery.com/not/}
*/
function not(match) {
	let nodes = this.toArray();
	if (typeof match === "string") {
		const matches = new Set(filter$1(match, nodes, this.options));
		nodes = nodes.filter((el) => !matches.has(el));
	} else {
		const filterFn = getFilterFn(match);
		nodes = nodes.filter((el, i) => !filterFn(el, i));
	}
	return this._make(nodes);
}
/**
* Filters the set of matched elements to only those which have the given DOM
* element as a descendant or which have a descendant that matches the given
* selector. Equivalent to `.filter(':has(selector)')`.
*
* @category Traversing
* @example <caption>Selector</caption>
*
* ```js
* $('ul').has('.pear').attr('id');
* //=> fruits
* ```
*
* @example <caption>Element</caption>
*
* ```js
* $('ul').has($('.pear')[0]).attr('id');
* //=> fruits
* ```
*
* @param selectorOrHaystack - Element to look for.
* @returns The filtered collection.
* @see {@link https://api.jquery.com/has/}
*/
function has(selectorOrHaystack) {
	return this.filter(typeof selectorOrHaystack === "string" ? `:has(${selectorOrHaystack})` : (_, el) => this._make(el).find(selectorOrHaystack).length > 0);
}
/**
* Will select the first element of a cheerio object.
*
* @category Traversing
* @example
*
* ```js
* $('#fruits').children().first().text();
* //=> Apple
* ```
*
* @returns The first element.
* @see {@link https://api.jquery.com/first/}
*/
function first() {
	return this.length > 1 ? this._make(this[0]) : this;
}
/**
* Will select the last element of a cheerio object.
*
* @category Traversing
* @example
*
* ```js
* $('#fruits').children().last().text();
* //=> Pear
* ```
*
* @returns The last element.
* @see {@link https://api.jquery.com/last/}
*/
function last() {
	return this.length > 0 ? this._make(this[this.length - 1]) : this;
}
/**
* Reduce the set of matched elements to the one at the specified index. Use
* `.eq(-i)` to count backwards from the last selected element.
*
* @category Traversing
* @example
*
* ```js
* $('li').eq(0).text();
* //=> Apple
*
* $('li').eq(-1).text();
* //=> Pear
* ```
*
* @param i - Index of the element to select.
* @returns The element at the `i`th position.
* @see {@link https://api.jquery.com/eq/}
*/
function eq(i) {
	var _a;
	i = +i;
	if (i === 0 && this.length <= 1) return this;
	if (i < 0) i = this.length + i;
	return this._make((_a = this[i]) !== null && _a !== void 0 ? _a : []);
}
function get(i) {
	if (i == null) return this.toArray();
	return this[i < 0 ? this.length + i : i];
}
/**
* Retrieve all the DOM elements contained in the jQuery set as an array.
*
* @example
*
* ```js
* $('li').toArray();
* //=> [ {...}, {...}, {...} ]
* ```
*
* @returns The contained items.
*/
function toArray() {
	return Array.prototype.slice.call(this);
}
/**
* Search for a given element from among the matched elements.
*
* @category Traversing
* @example
*
* ```js
* $('.pear').index();
* //=> 2 $('.orange').index('li');
* //=> 1
* $('.apple').index($('#fruit, li'));
* //=> 1
* ```
*
* @param selectorOrNeedle - Element to look for.
* @returns The index of the element.
* @see {@link https://api.jquery.com/index/}
*/
function index(selectorOrNeedle) {
	let $haystack;
	let needle;
	if (selectorOrNeedle == null) {
		$haystack = this.parent().children();
		needle = this[0];
	} else if (typeof selectorOrNeedle === "string") {
		$haystack = this._make(selectorOrNeedle);
		needle = this[0];
	} else {
		$haystack = this;
		needle = isCheerio(selectorOrNeedle) ? selectorOrNeedle[0] : selectorOrNeedle;
	}
	return Array.prototype.indexOf.call($haystack, needle);
}
/**
* Gets the elements matching the specified range (0-based position).
*
* @category Traversing
* @example
*
* ```js
* $('li').slice(1).eq(0).text();
* //=> 'Orange'
*
* $('li').slice(1, 2).length;
* //=> 1
* ```
*
* @param start - A position at which the elements begin to be selected. If
*   negative, it indicates an offset from the end of the set.
* @param end - A position at which the elements stop being selected. If
*   negative, it indicates an offset from the end of the set. If omitted, the
*   range continues until the end of the set.
* @returns The elements matching the specified range.
* @see {@link https://api.jquery.com/slice/}
*/
function slice(start, end) {
	return this._make(Array.prototype.slice.call(this, start, end));
}
/**
* End the most recent filtering operation in the current chain and return the
* set of matched elements to its previous state.
*
* @category Traversing
* @example
*
* ```js
* $('li').eq(0).end().length;
* //=> 3
* ```
*
* @returns The previous state of the set of matched elements.
* @see {@link https://api.jquery.com/end/}
*/
function end() {
	var _a;
	return (_a = this.prevObject) !== null && _a !== void 0 ? _a : this._make([]);
}
/**
* Add elements to the set of matched elements.
*
* @category Traversing
* @example
*
* ```js
* $('.apple').add('.orange').length;
* //=> 2
* ```
*
* @param other - Elements to add.
* @param context - Optionally the context of the new selection.
* @returns The combined set.
* @see {@link https://api.jquery.com/add/}
*/
function add(other, context) {
	const selection = this._make(other, context);
	const contents = uniqueSort([...this.get(), ...selection.get()]);
	return this._make(contents);
}
/**
* Add the previous set of elements on the stack to the current set, optionally
* filtered by a selector.
*
* @category Traversing
* @example
*
* ```js
* $('li').eq(0).addBack('.orange').length;
* //=> 2
* ```
*
* @param selector - Selector for the elements to add.
* @returns The combined set.
* @see {@link https://api.jquery.com/addBack/}
*/
function addBack(selector) {
	return this.prevObject ? this.add(selector ? this.prevObject.filter(selector) : this.prevObject) : this;
}
// node_modules/cheerio/dist/esm/parse.js
/**
* Get the parse function with options.
*
* @param parser - The parser function.
* @returns The parse function with options.
*/
function getParse(parser) {
	/**
	* Parse a HTML string or a node.
	*
	* @param content - The HTML string or node.
	* @param options - The parser options.
	* @param isDocument - If `content` is a document.
	* @param context - The context node in the DOM tree.
	* @returns The parsed document node.
	*/
	return function parse(content, options, isDocument$1, context) {
		if (typeof Buffer !== "undefined" && Buffer.isBuffer(content)) content = content.toString();
		if (typeof content === "string") return parser(content, options, isDocument$1, context);
		const doc = content;
		if (!Array.isArray(doc) && isDocument(doc)) return doc;
		const root = new Document$1([]);
		update(doc, root);
		return root;
	};
}
/**
* Update the dom structure, for one changed layer.
*
* @param newChilds - The new children.
* @param parent - The new parent.
* @returns The parent node.
*/
function update(newChilds, parent) {
	const arr = Array.isArray(newChilds) ? newChilds : [newChilds];
	if (parent) parent.children = arr;
	else parent = null;
	for (let i = 0; i < arr.length; i++) {
		const node = arr[i];
		if (node.parent && node.parent.children !== arr) removeElement(node);
		if (parent) {
			node.prev = arr[i - 1] || null;
			node.next = arr[i + 1] || null;
		} else node.prev = node.next = null;
		node.parent = parent;
	}
	return parent;
}
// node_modules/cheerio/dist/esm/api/manipulation.js
/**
* Methods for modifying the DOM structure.
*
* @module cheerio/manipulation
*/
var manipulation_exports = /* @__PURE__ */ __exportAll({
	_makeDomArray: () => _makeDomArray,
	after: () => after,
	append: () => append,
	appendTo: () => appendTo,
	before: () => before,
	clone: () => clone,
	empty: () => empty,
	html: () => html,
	insertAfter: () => insertAfter,
	insertBefore: () => insertBefore,
	prepend: () => prepend,
	prependTo: () => prependTo,
	remove: () => remove,
	replaceWith: () => replaceWith,
	text: () => text,
	toString: () => toString,
	unwrap: () => unwrap,
	wrap: () => wrap,
	wrapAll: () => wrapAll,
	wrapInner: () => wrapInner
});
/**
* Create an array of nodes, recursing into arrays and parsing strings if
* necessary.
*
* @private
* @category Manipulation
* @param elem - Elements to make an array of.
* @param clone - Optionally clone nodes.
* @returns The array of nodes.
*/
function _makeDomArray(elem, clone) {
	if (elem == null) return [];
	if (typeof elem === "string") return this._parse(elem, this.options, false, null).children.slice(0);
	if ("length" in elem) {
		if (elem.length === 1) return this._makeDomArray(elem[0], clone);
		const result = [];
		for (let i = 0; i < elem.length; i++) {
			const el = elem[i];
			if (typeof el === "object") {
				if (el == null) continue;
				if (!("length" in el)) {
					result.push(clone ? cloneNode(el, true) : el);
					continue;
				}
			}
			result.push(...this._makeDomArray(el, clone));
		}
		return result;
	}
	return [clone ? cloneNode(elem, true) : elem];
}
function _insert(concatenator) {
	return function(...elems) {
		const lastIdx = this.length - 1;
		return domEach(this, (el, i) => {
			if (!hasChildren(el)) return;
			const domSrc = typeof elems[0] === "function" ? elems[0].call(el, i, this._render(el.children)) : elems;
			concatenator(this._makeDomArray(domSrc, i < lastIdx), el.children, el);
		});
	};
}
/**
* Modify an array in-place, removing some number of elements and adding new
* elements directly following them.
*
* @private
* @category Manipulation
* @param array - Target array to splice.
* @param spliceIdx - Index at which to begin changing the array.
* @param spliceCount - Number of elements to remove from the array.
* @param newElems - Elements to insert into the array.
* @param parent - The parent of the node.
* @returns The spliced array.
*/
function uniqueSplice(array, spliceIdx, spliceCount, newElems, parent) {
	var _a, _b;
	const spliceArgs = [
		spliceIdx,
		spliceCount,
		...newElems
	];
	const prev = spliceIdx === 0 ? null : array[spliceIdx - 1];
	const next = spliceIdx + spliceCount >= array.length ? null : array[spliceIdx + spliceCount];
	for (let idx = 0; idx < newElems.length; ++idx) {
		const node = newElems[idx];
		const oldParent = node.parent;
		if (oldParent) {
			const prevIdx = oldParent.children.indexOf(node);
			if (prevIdx !== -1) {
				oldParent.children.splice(prevIdx, 1);
				if (parent === oldParent && spliceIdx > prevIdx) spliceArgs[0]--;
			}
		}
		node.parent = parent;
		if (node.prev) node.prev.next = (_a = node.next) !== null && _a !== void 0 ? _a : null;
		if (node.next) node.next.prev = (_b = node.prev) !== null && _b !== void 0 ? _b : null;
		node.prev = idx === 0 ? prev : newElems[idx - 1];
		node.next = idx === newElems.length - 1 ? next : newElems[idx + 1];
	}
	if (prev) prev.next = newElems[0];
	if (next) next.prev = newElems[newElems.length - 1];
	return array.splice(...spliceArgs);
}
/**
* Insert every element in the set of matched elements to the end of the target.
*
* @category Manipulation
* @example
*
* ```js
* $('<li class="plum">Plum</li>').appendTo('#fruits');
* $.html();
* //=>  <ul id="fruits">
* //      <li class="apple">Apple</li>
* //      <li class="orange">Orange</li>
* //      <li class="pear">Pear</li>
* //      <li class="plum">Plum</li>
* //    </ul>
* ```
*
* @param target - Element to append elements to.
* @returns The instance itself.
* @see {@link https://api.jquery.com/appendTo/}
*/
function appendTo(target) {
	(isCheerio(target) ? target : this._make(target)).append(this);
	return this;
}
/**
* Insert every element in the set of matched elements to the beginning of the
* target.
*
* @category Manipulation
* @example
*
* ```js
* $('<li class="plum">Plum</li>').prependTo('#fruits');
* $.html();
* //=>  <ul id="fruits">
* //      <li class="plum">Plum</li>
* //      <li class="apple">Apple</li>
* //      <li class="orange">Orange</li>
* //      <li class="pear">Pear</li>
* //    </ul>
* ```
*
* @param target - Element to prepend elements to.
* @returns The instance itself.
* @see {@link https://api.jquery.com/prependTo/}
*/
function prependTo(target) {
	(isCheerio(target) ? target : this._make(target)).prepend(this);
	return this;
}
/**
* Inserts content as the _last_ child of each of the selected elements.
*
* @category Manipulation
* @example
*
* ```js
* $('ul').append('<li class="plum">Plum</li>');
* $.html();
* //=>  <ul id="fruits">
* //      <li class="apple">Apple</li>
* //      <li class="orange">Orange</li>
* //      <li class="pear">Pear</li>
* //      <li class="plum">Plum</li>
* //    </ul>
* ```
*
* @see {@link https://api.jquery.com/append/}
*/
var append = _insert((dom, children, parent) => {
	uniqueSplice(children, children.length, 0, dom, parent);
});
/**
* Inserts content as the _first_ child of each of the selected elements.
*
* @category Manipulation
* @example
*
* ```js
* $('ul').prepend('<li class="plum">Plum</li>');
* $.html();
* //=>  <ul id="fruits">
* //      <li class="plum">Plum</li>
* //      <li class="apple">Apple</li>
* //      <li class="orange">Orange</li>
* //      <li class="pear">Pear</li>
* //    </ul>
* ```
*
* @see {@link https://api.jquery.com/prepend/}
*/
var prepend = _insert((dom, children, parent) => {
	uniqueSplice(children, 0, 0, dom, parent);
});
function _wrap(insert) {
	return function(wrapper) {
		const lastIdx = this.length - 1;
		const lastParent = this.parents().last();
		for (let i = 0; i < this.length; i++) {
			const el = this[i];
			const wrap = typeof wrapper === "function" ? wrapper.call(el, i, el) : typeof wrapper === "string" && !isHtml(wrapper) ? lastParent.find(wrapper).clone() : wrapper;
			const [wrapperDom] = this._makeDomArray(wrap, i < lastIdx);
			if (!wrapperDom || !hasChildren(wrapperDom)) continue;
			let elInsertLocation = wrapperDom;
			let j = 0;
			while (j < elInsertLocation.children.length) {
				const child = elInsertLocation.children[j];
				if (isTag(child)) {
					elInsertLocation = child;
					j = 0;
				} else j++;
			}
			insert(el, elInsertLocation, [wrapperDom]);
		}
		return this;
	};
}
/**
* The .wrap() function can take any string or object that could be passed to
* the $() factory function to specify a DOM structure. This structure may be
* nested several levels deep, but should contain only one inmost element. A
* copy of this structure will be wrapped around each of the elements in the set
* of matched elements. This method returns the original set of elements for
* chaining purposes.
*
* @category Manipulation
* @example
*
* ```js
* const redFruit = $('<div class="red-fruit"></div>');
* $('.apple').wrap(redFruit);
*
* //=> <ul id="fruits">
* //     <div class="red-fruit">
* //      <li class="apple">Apple</li>
* //     </div>
* //     <li class="orange">Orange</li>
* //     <li class="plum">Plum</li>
* //   </ul>
*
* const healthy = $('<div class="healthy"></div>');
* $('li').wrap(healthy);
*
* //=> <ul id="fruits">
* //     <div class="healthy">
* //       <li class="apple">Apple</li>
* //     </div>
* //     <div class="healthy">
* //       <li class="orange">Orange</li>
* //     </div>
* //     <div class="healthy">
* //        <li class="plum">Plum</li>
* //     </div>
* //   </ul>
* ```
*
* @param wrapper - The DOM structure to wrap around each element in the
*   selection.
* @see {@link https://api.jquery.com/wrap/}
*/
var wrap = _wrap((el, elInsertLocation, wrapperDom) => {
	const { parent } = el;
	if (!parent) return;
	const siblings = parent.children;
	const index = siblings.indexOf(el);
	update([el], elInsertLocation);
	uniqueSplice(siblings, index, 0, wrapperDom, parent);
});
/**
* The .wrapInner() function can take any string or object that could be passed
* to the $() factory function to specify a DOM structure. This structure may be
* nested several levels deep, but should contain only one inmost element. The
* structure will be wrapped around the content of each of the elements in the
* set of matched elements.
*
* @category Manipulation
* @example
*
* ```js
* const redFruit = $('<div class="red-fruit"></div>');
* $('.apple').wrapInner(redFruit);
*
* //=> <ul id="fruits">
* //     <li class="apple">
* //       <div class="red-fruit">Apple</div>
* //     </li>
* //     <li class="orange">Orange</li>
* //     <li class="pear">Pear</li>
* //   </ul>
*
* const healthy = $('<div class="healthy"></div>');
* $('li').wrapInner(healthy);
*
* //=> <ul id="fruits">
* //     <li class="apple">
* //       <div class="healthy">Apple</div>
* //     </li>
* //     <li class="orange">
* //       <div class="healthy">Orange</div>
* //     </li>
* //     <li class="pear">
* //       <div class="healthy">Pear</div>
* //     </li>
* //   </ul>
* ```
*
* @param wrapper - The DOM structure to wrap around the content of each element
*   in the selection.
* @returns The instance itself, for chaining.
* @see {@link https://api.jquery.com/wrapInner/}
*/
var wrapInner = _wrap((el, elInsertLocation, wrapperDom) => {
	if (!hasChildren(el)) return;
	update(el.children, elInsertLocation);
	update(wrapperDom, el);
});
/**
* The .unwrap() function, removes the parents of the set of matched elements
* from the DOM, leaving the matched elements in their place.
*
* @category Manipulation
* @example <caption>without selector</caption>
*
* ```js
* const $ = cheerio.load(
*   '<div id=test>\n  <div><p>Hello</p></div>\n  <div><p>World</p></div>\n</div>',
* );
* $('#test p').unwrap();
*
* //=> <div id=test>
* //     <p>Hello</p>
* //     <p>World</p>
* //   </div>
* ```
*
* @example <caption>with selector</caption>
*
* ```js
* const $ = cheerio.load(
*   '<div id=test>\n  <p>Hello</p>\n  <b><p>World</p></b>\n</div>',
* );
* $('#test p').unwrap('b');
*
* //=> <div id=test>
* //     <p>Hello</p>
* //     <p>World</p>
* //   </div>
* ```
*
* @param selector - A selector to check the parent element against. If an
*   element's parent does not match the selector, the element won't be
*   unwrapped.
* @returns The instance itself, for chaining.
* @see {@link https://api.jquery.com/unwrap/}
*/
function unwrap(selector) {
	this.parent(selector).not("body").each((_, el) => {
		this._make(el).replaceWith(el.children);
	});
	return this;
}
/**
* The .wrapAll() function can take any string or object that could be passed to
* the $() function to specify a DOM structure. This structure may be nested
* several levels deep, but should contain only one inmost element. The
* structure will be wrapped around all of the elements in the set of matched
* elements, as a single group.
*
* @category Manipulation
* @example <caption>With markup passed to `wrapAll`</caption>
*
* ```js
* const $ = cheerio.load(
*   '<div class="container"><div class="inner">First</div><div class="inner">Second</div></div>',
* );
* $('.inner').wrapAll("<div class='new'></div>");
*
* //=> <div class="container">
* //     <div class='new'>
* //       <div class="inner">First</div>
* //       <div class="inner">Second</div>
* //     </div>
* //   </div>
* ```
*
* @example <caption>With an existing cheerio instance</caption>
*
* ```js
* const $ = cheerio.load(
*   '<span>Span 1</span><strong>Strong</strong><span>Span 2</span>',
* );
* const wrap = $('<div><p><em><b></b></em></p></div>');
* $('span').wrapAll(wrap);
*
* //=> <div>
* //     <p>
* //       <em>
* //         <b>
* //           <span>Span 1</span>
* //           <span>Span 2</span>
* //         </b>
* //       </em>
* //     </p>
* //   </div>
* //   <strong>Strong</strong>
* ```
*
* @param wrapper - The DOM structure to wrap around all matched elements in the
*   selection.
* @returns The instance itself.
* @see {@link https://api.jquery.com/wrapAll/}
*/
function wrapAll(wrapper) {
	const el = this[0];
	if (el) {
		const wrap = this._make(typeof wrapper === "function" ? wrapper.call(el, 0, el) : wrapper).insertBefore(el);
		let elInsertLocation;
		for (let i = 0; i < wrap.length; i++) if (wrap[i].type === Tag) elInsertLocation = wrap[i];
		let j = 0;
		while (elInsertLocation && j < elInsertLocation.children.length) {
			const child = elInsertLocation.children[j];
			if (child.type === Tag) {
				elInsertLocation = child;
				j = 0;
			} else j++;
		}
		if (elInsertLocation) this._make(elInsertLocation).append(this);
	}
	return this;
}
/**
* Insert content next to each element in the set of matched elements.
*
* @category Manipulation
* @example
*
* ```js
* $('.apple').after('<li class="plum">Plum</li>');
* $.html();
* //=>  <ul id="fruits">
* //      <li class="apple">Apple</li>
* //      <li class="plum">Plum</li>
* //      <li class="orange">Orange</li>
* //      <li class="pear">Pear</li>
* //    </ul>
* ```
*
* @param elems - HTML string, DOM element, array of DOM elements or Cheerio to
*   insert after each element in the set of matched elements.
* @returns The instance itself.
* @see {@link https://api.jquery.com/after/}
*/
function after(...elems) {
	const lastIdx = this.length - 1;
	return domEach(this, (el, i) => {
		if (!hasChildren(el) || !el.parent) return;
		const siblings = el.parent.children;
		const index = siblings.indexOf(el);
		/* istanbul ignore next */
		if (index === -1) return;
		const domSrc = typeof elems[0] === "function" ? elems[0].call(el, i, this._render(el.children)) : elems;
		const dom = this._makeDomArray(domSrc, i < lastIdx);
		uniqueSplice(siblings, index + 1, 0, dom, el.parent);
	});
}
/**
* Insert every element in the set of matched elements after the target.
*
* @category Manipulation
* @example
*
* ```js
* $('<li class="plum">Plum</li>').insertAfter('.apple');
* $.html();
* //=>  <ul id="fruits">
* //      <li class="apple">Apple</li>
* //      <li class="plum">Plum</li>
* //      <li class="orange">Orange</li>
* //      <li class="pear">Pear</li>
* //    </ul>
* ```
*
* @param target - Element to insert elements after.
* @returns The set of newly inserted elements.
* @see {@link https://api.jquery.com/insertAfter/}
*/
function insertAfter(target) {
	if (typeof target === "string") target = this._make(target);
	this.remove();
	const clones = [];
	for (const el of this._makeDomArray(target)) {
		const clonedSelf = this.clone().toArray();
		const { parent } = el;
		if (!parent) continue;
		const siblings = parent.children;
		const index = siblings.indexOf(el);
		/* istanbul ignore next */
		if (index === -1) continue;
		uniqueSplice(siblings, index + 1, 0, clonedSelf, parent);
		clones.push(...clonedSelf);
	}
	return this._make(clones);
}
/**
* Insert content previous to each element in the set of matched elements.
*
* @category Manipulation
* @example
*
* ```js
* $('.apple').before('<li class="plum">Plum</li>');
* $.html();
* //=>  <ul id="fruits">
* //      <li class="plum">Plum</li>
* //      <li class="apple">Apple</li>
* //      <li class="orange">Orange</li>
* //      <li class="pear">Pear</li>
* //    </ul>
* ```
*
* @param elems - HTML string, DOM element, array of DOM elements or Cheerio to
*   insert before each element in the set of matched elements.
* @returns The instance itself.
* @see {@link https://api.jquery.com/before/}
*/
function before(...elems) {
	const lastIdx = this.length - 1;
	return domEach(this, (el, i) => {
		if (!hasChildren(el) || !el.parent) return;
		const siblings = el.parent.children;
		const index = siblings.indexOf(el);
		/* istanbul ignore next */
		if (index === -1) return;
		const domSrc = typeof elems[0] === "function" ? elems[0].call(el, i, this._render(el.children)) : elems;
		uniqueSplice(siblings, index, 0, this._makeDomArray(domSrc, i < lastIdx), el.parent);
	});
}
/**
* Insert every element in the set of matched elements before the target.
*
* @category Manipulation
* @example
*
* ```js
* $('<li class="plum">Plum</li>').insertBefore('.apple');
* $.html();
* //=>  <ul id="fruits">
* //      <li class="plum">Plum</li>
* //      <li class="apple">Apple</li>
* //      <li class="orange">Orange</li>
* //      <li class="pear">Pear</li>
* //    </ul>
* ```
*
* @param target - Element to insert elements before.
* @returns The set of newly inserted elements.
* @see {@link https://api.jquery.com/insertBefore/}
*/
function insertBefore(target) {
	const targetArr = this._make(target);
	this.remove();
	const clones = [];
	domEach(targetArr, (el) => {
		const clonedSelf = this.clone().toArray();
		const { parent } = el;
		if (!parent) return;
		const siblings = parent.children;
		const index = siblings.indexOf(el);
		/* istanbul ignore next */
		if (index === -1) return;
		uniqueSplice(siblings, index, 0, clonedSelf, parent);
		clones.push(...clonedSelf);
	});
	return this._make(clones);
}
/**
* Removes the set of matched elements from the DOM and all their children.
* `selector` filters the set of matched elements to be removed.
*
* @category Manipulation
* @example
*
* ```js
* $('.pear').remove();
* $.html();
* //=>  <ul id="fruits">
* //      <li class="apple">Apple</li>
* //      <li class="orange">Orange</li>
* //    </ul>
* ```
*
* @param selector - Optional selector for elements to remove.
* @returns The instance itself.
* @see {@link https://api.jquery.com/remove/}
*/
function remove(selector) {
	domEach(selector ? this.filter(selector) : this, (el) => {
		removeElement(el);
		el.prev = el.next = el.parent = null;
	});
	return this;
}
/**
* Replaces matched elements with `content`.
*
* @category Manipulation
* @example
*
* ```js
* const plum = $('<li class="plum">Plum</li>');
* $('.pear').replaceWith(plum);
* $.html();
* //=> <ul id="fruits">
* //     <li class="apple">Apple</li>
* //     <li class="orange">Orange</li>
* //     <li class="plum">Plum</li>
* //   </ul>
* ```
*
* @param content - Replacement for matched elements.
* @returns The instance itself.
* @see {@link https://api.jquery.com/replaceWith/}
*/
function replaceWith(content) {
	return domEach(this, (el, i) => {
		const { parent } = el;
		if (!parent) return;
		const siblings = parent.children;
		const cont = typeof content === "function" ? content.call(el, i, el) : content;
		const dom = this._makeDomArray(cont);
		update(dom, null);
		uniqueSplice(siblings, siblings.indexOf(el), 1, dom, parent);
		if (!dom.includes(el)) el.parent = el.prev = el.next = null;
	});
}
/**
* Removes all children from each item in the selection. Text nodes and comment
* nodes are left as is.
*
* @category Manipulation
* @example
*
* ```js
* $('ul').empty();
* $.html();
* //=>  <ul id="fruits"></ul>
* ```
*
* @returns The instance itself.
* @see {@link https://api.jquery.com/empty/}
*/
function empty() {
	return domEach(this, (el) => {
		if (!hasChildren(el)) return;
		for (const child of el.children) child.next = child.prev = child.parent = null;
		el.children.length = 0;
	});
}
function html(str) {
	if (str === void 0) {
		const el = this[0];
		if (!el || !hasChildren(el)) return null;
		return this._render(el.children);
	}
	return domEach(this, (el) => {
		if (!hasChildren(el)) return;
		for (const child of el.children) child.next = child.prev = child.parent = null;
		update(isCheerio(str) ? str.toArray() : this._parse(`${str}`, this.options, false, el).children, el);
	});
}
/**
* Turns the collection to a string. Alias for `.html()`.
*
* @category Manipulation
* @returns The rendered document.
*/
function toString() {
	return this._render(this);
}
function text(str) {
	if (str === void 0) return text$1(this);
	if (typeof str === "function") return domEach(this, (el, i) => this._make(el).text(str.call(el, i, text$1([el]))));
	return domEach(this, (el) => {
		if (!hasChildren(el)) return;
		for (const child of el.children) child.next = child.prev = child.parent = null;
		update(new Text(`${str}`), el);
	});
}
/**
* Clone the cheerio object.
*
* @category Manipulation
* @example
*
* ```js
* const moreFruit = $('#fruits').clone();
* ```
*
* @returns The cloned object.
* @see {@link https://api.jquery.com/clone/}
*/
function clone() {
	const clone = Array.prototype.map.call(this.get(), (el) => cloneNode(el, true));
	const root = new Document$1(clone);
	for (const node of clone) node.parent = root;
	return this._make(clone);
}
// node_modules/cheerio/dist/esm/api/css.js
var css_exports = /* @__PURE__ */ __exportAll({ css: () => css });
/**
* Set multiple CSS properties for every matched element.
*
* @category CSS
* @param prop - The names of the properties.
* @param val - The new values.
* @returns The instance itself.
* @see {@link https://api.jquery.com/css/}
*/
function css(prop, val) {
	if (prop != null && val != null || typeof prop === "object" && !Array.isArray(prop)) return domEach(this, (el, i) => {
		if (isTag(el)) setCss(el, prop, val, i);
	});
	if (this.length === 0) return;
	return getCss(this[0], prop);
}
/**
* Set styles of all elements.
*
* @private
* @param el - Element to set style of.
* @param prop - Name of property.
* @param value - Value to set property to.
* @param idx - Optional index within the selection.
*/
function setCss(el, prop, value, idx) {
	if (typeof prop === "string") {
		const styles = getCss(el);
		const val = typeof value === "function" ? value.call(el, idx, styles[prop]) : value;
		if (val === "") delete styles[prop];
		else if (val != null) styles[prop] = val;
		el.attribs["style"] = stringify(styles);
	} else if (typeof prop === "object") {
		const keys = Object.keys(prop);
		for (let i = 0; i < keys.length; i++) {
			const k = keys[i];
			setCss(el, k, prop[k], i);
		}
	}
}
function getCss(el, prop) {
	if (!el || !isTag(el)) return;
	const styles = parse(el.attribs["style"]);
	if (typeof prop === "string") return styles[prop];
	if (Array.isArray(prop)) {
		const newStyles = {};
		for (const item of prop) if (styles[item] != null) newStyles[item] = styles[item];
		return newStyles;
	}
	return styles;
}
/**
* Stringify `obj` to styles.
*
* @private
* @category CSS
* @param obj - Object to stringify.
* @returns The serialized styles.
*/
function stringify(obj) {
	return Object.keys(obj).reduce((str, prop) => `${str}${str ? " " : ""}${prop}: ${obj[prop]};`, "");
}
/**
* Parse `styles`.
*
* @private
* @category CSS
* @param styles - Styles to be parsed.
* @returns The parsed styles.
*/
function parse(styles) {
	styles = (styles || "").trim();
	if (!styles) return {};
	const obj = {};
	let key;
	for (const str of styles.split(";")) {
		const n = str.indexOf(":");
		if (n < 1 || n === str.length - 1) {
			const trimmed = str.trimEnd();
			if (trimmed.length > 0 && key !== void 0) obj[key] += `;${trimmed}`;
		} else {
			key = str.slice(0, n).trim();
			obj[key] = str.slice(n + 1).trim();
		}
	}
	return obj;
}
// node_modules/cheerio/dist/esm/api/forms.js
var forms_exports = /* @__PURE__ */ __exportAll({
	serialize: () => serialize,
	serializeArray: () => serializeArray
});
var submittableSelector = "input,select,textarea,keygen";
var r20 = /%20/g;
var rCRLF = /\r?\n/g;
/**
* Encode a set of form elements as a string for submission.
*
* @category Forms
* @example
*
* ```js
* $('<form><input name="foo" value="bar" /></form>').serialize();
* //=> 'foo=bar'
* ```
*
* @returns The serialized form.
* @see {@link https://api.jquery.com/serialize/}
*/
function serialize() {
	return this.serializeArray().map((data) => `${encodeURIComponent(data.name)}=${encodeURIComponent(data.value)}`).join("&").replace(r20, "+");
}
/**
* Encode a set of form elements as an array of names and values.
*
* @category Forms
* @example
*
* ```js
* $('<form><input name="foo" value="bar" /></form>').serializeArray();
* //=> [ { name: 'foo', value: 'bar' } ]
* ```
*
* @returns The serialized form.
* @see {@link https://api.jquery.com/serializeArray/}
*/
function serializeArray() {
	return this.map((_, elem) => {
		const $elem = this._make(elem);
		if (isTag(elem) && elem.name === "form") return $elem.find(submittableSelector).toArray();
		return $elem.filter(submittableSelector).toArray();
	}).filter("[name!=\"\"]:enabled:not(:submit, :button, :image, :reset, :file):matches([checked], :not(:checkbox, :radio))").map((_, elem) => {
		var _a;
		const $elem = this._make(elem);
		const name = $elem.attr("name");
		const value = (_a = $elem.val()) !== null && _a !== void 0 ? _a : "";
		if (Array.isArray(value)) return value.map((val) => ({
			name,
			value: val.replace(rCRLF, "\r\n")
		}));
		return {
			name,
			value: value.replace(rCRLF, "\r\n")
		};
	}).toArray();
}
// node_modules/cheerio/dist/esm/api/extract.js
var extract_exports = /* @__PURE__ */ __exportAll({ extract: () => extract });
function getExtractDescr(descr) {
	var _a;
	if (typeof descr === "string") return {
		selector: descr,
		value: "textContent"
	};
	return {
		selector: descr.selector,
		value: (_a = descr.value) !== null && _a !== void 0 ? _a : "textContent"
	};
}
/**
* Extract multiple values from a document, and store them in an object.
*
* @param map - An object containing key-value pairs. The keys are the names of
*   the properties to be created on the object, and the values are the
*   selectors to be used to extract the values.
* @returns An object containing the extracted values.
*/
function extract(map) {
	const ret = {};
	for (const key in map) {
		const descr = map[key];
		const isArray = Array.isArray(descr);
		const { selector, value } = getExtractDescr(isArray ? descr[0] : descr);
		const fn = typeof value === "function" ? value : typeof value === "string" ? (el) => this._make(el).prop(value) : (el) => this._make(el).extract(value);
		if (isArray) ret[key] = this._findBySelector(selector, Number.POSITIVE_INFINITY).map((_, el) => fn(el, key, ret)).get();
		else {
			const $ = this._findBySelector(selector, 1);
			ret[key] = $.length > 0 ? fn($[0], key, ret) : void 0;
		}
	}
	return ret;
}
// node_modules/cheerio/dist/esm/cheerio.js
/**
* The cheerio class is the central class of the library. It wraps a set of
* elements and provides an API for traversing, modifying, and interacting with
* the set.
*
* Loading a document will return the Cheerio class bound to the root element of
* the document. The class will be instantiated when querying the document (when
* calling `$('selector')`).
*
* @example This is the HTML markup we will be using in all of the API examples:
*
* ```html
* <ul id="fruits">
*   <li class="apple">Apple</li>
*   <li class="orange">Orange</li>
*   <li class="pear">Pear</li>
* </ul>
* ```
*/
var Cheerio = class {
	/**
	* Instance of cheerio. Methods are specified in the modules. Usage of this
	* constructor is not recommended. Please use `$.load` instead.
	*
	* @private
	* @param elements - The new selection.
	* @param root - Sets the root node.
	* @param options - Options for the instance.
	*/
	constructor(elements, root, options) {
		this.length = 0;
		this.options = options;
		this._root = root;
		if (elements) {
			for (let idx = 0; idx < elements.length; idx++) this[idx] = elements[idx];
			this.length = elements.length;
		}
	}
};
/** Set a signature of the object. */
Cheerio.prototype.cheerio = "[cheerio object]";
Cheerio.prototype.splice = Array.prototype.splice;
Cheerio.prototype[Symbol.iterator] = Array.prototype[Symbol.iterator];
Object.assign(Cheerio.prototype, attributes_exports, traversing_exports, manipulation_exports, css_exports, forms_exports, extract_exports);
// node_modules/cheerio/dist/esm/load.js
function getLoad(parse, render) {
	/**
	* Create a querying function, bound to a document created from the provided
	* markup.
	*
	* Note that similar to web browser contexts, this operation may introduce
	* `<html>`, `<head>`, and `<body>` elements; set `isDocument` to `false` to
	* switch to fragment mode and disable this.
	*
	* @param content - Markup to be loaded.
	* @param options - Options for the created instance.
	* @param isDocument - Allows parser to be switched to fragment mode.
	* @returns The loaded document.
	* @see {@link https://cheerio.js.org/docs/basics/loading#load} for additional usage information.
	*/
	return function load(content, options, isDocument = true) {
		if (content == null) throw new Error("cheerio.load() expects a string");
		const internalOpts = flattenOptions(options);
		const initialRoot = parse(content, internalOpts, isDocument, null);
		/**
		* Create an extended class here, so that extensions only live on one
		* instance.
		*/
		class LoadedCheerio extends Cheerio {
			_make(selector, context) {
				const cheerio = initialize(selector, context);
				cheerio.prevObject = this;
				return cheerio;
			}
			_parse(content, options, isDocument, context) {
				return parse(content, options, isDocument, context);
			}
			_render(dom) {
				return render(dom, this.options);
			}
		}
		function initialize(selector, context, root = initialRoot, opts) {
			if (selector && isCheerio(selector)) return selector;
			const options = flattenOptions(opts, internalOpts);
			const r = typeof root === "string" ? [parse(root, options, false, null)] : "length" in root ? root : [root];
			const rootInstance = isCheerio(r) ? r : new LoadedCheerio(r, null, options);
			rootInstance._root = rootInstance;
			if (!selector) return new LoadedCheerio(void 0, rootInstance, options);
			const elements = typeof selector === "string" && isHtml(selector) ? parse(selector, options, false, null).children : isNode(selector) ? [selector] : Array.isArray(selector) ? selector : void 0;
			const instance = new LoadedCheerio(elements, rootInstance, options);
			if (elements) return instance;
			if (typeof selector !== "string") throw new TypeError("Unexpected type of selector");
			let search = selector;
			const searchContext = context ? typeof context === "string" ? isHtml(context) ? new LoadedCheerio([parse(context, options, false, null)], rootInstance, options) : (search = `${context} ${search}`, rootInstance) : isCheerio(context) ? context : new LoadedCheerio(Array.isArray(context) ? context : [context], rootInstance, options) : rootInstance;
			if (!searchContext) return instance;
			return searchContext.find(search);
		}
		Object.assign(initialize, static_exports, {
			load,
			_root: initialRoot,
			_options: internalOpts,
			fn: LoadedCheerio.prototype,
			prototype: LoadedCheerio.prototype
		});
		return initialize;
	};
}
function isNode(obj) {
	return !!obj.name || obj.type === Root || obj.type === Text$1 || obj.type === Comment;
}
// node_modules/cheerio/dist/esm/slim.js
/**
* @file Alternative entry point for Cheerio that always uses htmlparser2. This
*   way, parse5 won't be loaded, saving some memory.
*/
/**
* Create a querying function, bound to a document created from the provided
* markup.
*
* @param content - Markup to be loaded.
* @param options - Options for the created instance.
* @param isDocument - Always `false` here, as we are always using
*   `htmlparser2`.
* @returns The loaded document.
* @see {@link https://cheerio.js.org#loading} for additional usage information.
*/
var load = getLoad(getParse(parseDocument), render$1);
// main/mail/detect-imap-settings.ts
var lookupTimeoutMs = 5e3;
var settings = (host, port = 993) => ({
	host,
	port,
	secure: port === 993
});
/** What a lookup does not find is no failure: there are others. */
var orNone = (lookup) => lookup.catch(() => []);
/** The mail server of an address: what its domain says, else the usual names. Only one that answers counts. */
async function detectImapSettings(email) {
	const domain = email.split("@").at(-1)?.trim().toLowerCase() ?? "";
	if (!email.includes("@") || !parse$3(domain).domain) return null;
	const lookups = [
		findServiceRecords(domain),
		findAutoconfiguration(domain, email),
		guessByMailExchanger(domain)
	];
	for (const candidates of lookups.map(orNone)) {
		const found = await findAnswering(await candidates);
		if (found) return found;
	}
	return findAnswering([
		`imap.${domain}`,
		`mail.${domain}`,
		domain
	].map((host) => settings(host)));
}
async function findServiceRecords(domain) {
	const [secure, plain] = await Promise.all(["_imaps", "_imap"].map((service) => orNone(resolveSrv(`${service}._tcp.${domain}`))));
	return [...secure ?? [], ...plain ?? []].filter(({ name }) => name !== "." && name !== "").map(({ name, port }) => settings(name, port));
}
/** The document that mail programs ask a domain for. */
async function findAutoconfiguration(domain, email) {
	const query = `mail/config-v1.1.xml?emailaddress=${encodeURIComponent(email)}`;
	const addresses = [`https://autoconfig.${domain}/${query}`, `https://${domain}/.well-known/autoconfig/${query}`];
	return (await Promise.all(addresses.map((address) => orNone(fetch(address, { signal: AbortSignal.timeout(lookupTimeoutMs) }).then(async (response) => response.ok ? readAutoconfiguration(await response.text()) : []))))).flat();
}
function readAutoconfiguration(document) {
	const $ = load(document, { xml: true });
	return $("incomingServer[type=\"imap\"]").toArray().map((server) => settings($("hostname", server).first().text().trim(), Number($("port", server).first().text()))).filter(({ host, port }) => host !== "" && port > 0).toSorted((one, other) => Number(other.secure) - Number(one.secure));
}
/** Whoever takes in the mail of a domain keeps it as a rule. */
async function guessByMailExchanger(domain) {
	const hosts = (await resolveMx(domain)).toSorted((one, other) => one.priority - other.priority).flatMap(({ exchange }) => parse$3(exchange).domain ?? []);
	return [...new Set(hosts)].flatMap((host) => [settings(`imap.${host}`), settings(`mail.${host}`)]);
}
async function findAnswering(candidates) {
	const answers = await Promise.all(candidates.map(answersAsMailServer));
	return candidates.find((_, index) => answers[index]) ?? null;
}
/** Only the greeting: a wrong password would count against the user. */
var answersAsMailServer = ({ host, port, secure }) => new Promise((resolve) => {
	const socket = secure ? connect({
		host,
		port,
		servername: host
	}) : connect$1({
		host,
		port
	});
	const finish = (isServer) => {
		socket.destroy();
		resolve(isServer);
	};
	socket.setTimeout(lookupTimeoutMs, () => finish(false));
	socket.once("error", () => finish(false));
	socket.once("data", (greeting) => finish(greeting.toString("latin1").startsWith("* OK")));
});
// main/rpc/mail-procedures.ts
var account = object({
	imapServer: string(),
	imapUsername: string(),
	imapPassword: string(),
	imapPort: number().optional(),
	type: _enum([
		"imap",
		"google",
		"microsoft"
	]).default("imap"),
	sharedMailbox: string().optional()
});
/** The part of the `app` namespace that looks for mailboxes. */
function createMailProcedures() {
	return {
		/** Null when nothing is found, for whatever reason: the user then types the server. */
		getIMAPSettings: procedure$1.input(object({ email: string() })).handler(({ input }) => detectImapSettings(input.email).catch(() => null)),
		getMailboxes: procedure$1.input(account).handler(async ({ input }) => {
			const { imapPort, sharedMailbox, ...others } = input;
			const config = {
				...others,
				...imapPort && { imapPort },
				...sharedMailbox && { sharedMailbox }
			};
			const mailboxes = createEmailProvider(toEmailProviderConfig(config)).pipe(flatMap(({ listMailboxes }) => listMailboxes), scoped, tapError((error) => logError("Error fetching mailboxes:", error.message)));
			try {
				return await runMain(mailboxes);
			} catch (cause) {
				throw new ORPCError("INTERNAL_SERVER_ERROR", {
					message: "Failed to fetch mailboxes. Please check your connection settings.",
					cause
				});
			}
		})
	};
}
// main/rpc/mail-sign-in-procedures.ts
var withRefreshToken = procedure$1.input(object({ refreshToken: string() }));
/** The part of the `oauth` namespace that signs mailboxes in. A page that goes away ends its sign-in. */
function createMailSignInProcedures() {
	return {
		/** The mail servers of the providers; null for one whose sign-in is not set up in this program. */
		getMailServers: procedure$1.handler(() => ({
			google: findIdentityService("google")?.mailServer ?? null,
			microsoft: findIdentityService("microsoft")?.mailServer ?? null
		})),
		startGoogleOAuth: procedure$1.handler(({ signal }) => runMain(signInToMail("google"), { signal })),
		startMicrosoftOAuth: procedure$1.handler(({ signal }) => runMain(signInToMail("microsoft"), { signal })),
		googleAuthRefresh: withRefreshToken.handler(({ input }) => runMain(refreshMailToken("google", input.refreshToken))),
		microsoftAuthRefresh: withRefreshToken.handler(({ input }) => runMain(refreshMailToken("microsoft", input.refreshToken)))
	};
}
// main/rpc/mcp-procedures.ts
/** The `mcp` namespace: switches the server for local agents, and remembers the choice for the next start. */
function createMcpProcedures() {
	return {
		status: procedure$1.handler(() => runMain(MCPServerService.use((mcp) => mcp.getStatus))),
		startForOrg: procedure$1.input(object({ orgId: string() })).handler(async ({ input: { orgId } }) => {
			const port = await runMain(MCPServerService.use((mcp) => mcp.startForOrg(orgId)));
			settings$1.set({
				mcpOrgId: orgId,
				mcpEnabled: true
			});
			return {
				port,
				orgId
			};
		}),
		stop: procedure$1.handler(async () => {
			await runMain(MCPServerService.use((mcp) => mcp.stop));
			settings$1.set({ mcpEnabled: false });
			return null;
		})
	};
}
// main/plugins/catalogue/save-plugin.ts
var PluginFileChangedError = class extends TaggedError("PluginFileChangedError") {
	message = `${this.file} has been changed by another program. Reload the plugins and edit it again.`;
};
/** Writes a plugin that was edited in the program back to its file. Only files that the directory lists are written. */
async function savePlugin({ plugin, lastUpdated }) {
	const directory = currentPluginDirectory();
	if (!directory) throw new Error("No plugin directory set");
	const entry = (await loadLocalPlugins(directory)).find((local) => local.plugin.id === plugin.id);
	if (!entry) throw new Error("no_plugin_found");
	const file = path.join(directory, entry.file);
	if (lastUpdated && (await stat(file)).mtimeMs > lastUpdated.getTime() + 1) throw new PluginFileChangedError({ file: entry.file });
	const merged = mergeKeepingKeyOrder(stripSnippetExpansions(plugin), await readJson(file));
	console.info("Writing plugin to", file);
	await writeWholeFile(file, Buffer.from(`${JSON.stringify(merged, null, 2)}\n`));
}
/** It only gives the order of the keys. */
async function readJson(file) {
	try {
		return JSON.parse((await readFile(file, "utf8")).replace(/^\uFEFF/, ""));
	} catch {
		return;
	}
}
// main/rpc/plugin-directory-procedures.ts
function countPluginFiles(entries) {
	const invalidCount = entries.filter(({ error }) => error !== void 0).length;
	return {
		pluginCount: entries.length,
		validCount: entries.length - invalidCount,
		invalidCount
	};
}
/** The part of the `app` namespace that concerns the folder of plugins in development. */
function createPluginDirectoryProcedures() {
	return {
		getPluginDirectory: procedure$1.handler(() => currentPluginDirectory() ?? null),
		choosePluginDirectory: procedure$1.handler(async ({ context }) => {
			const title = currentTranslator()("integrations.setPluginDirectory");
			const path = await context.shell.chooseFolder({
				title,
				button: menuText("choose")
			});
			if (path) settings$1.set({ pluginDirectory: path });
			return path ?? currentPluginDirectory() ?? null;
		}),
		setPluginDevelopmentDirectory: procedure$1.input(object({ path: string().min(1) })).handler(async ({ input: { path } }) => {
			const counts = countPluginFiles(await loadLocalPlugins(path));
			settings$1.set({ pluginDirectory: path });
			return {
				path,
				...counts
			};
		}),
		getPluginDirectoryStatus: procedure$1.handler(async () => {
			const path = currentPluginDirectory();
			if (!path) return {
				path: null,
				...countPluginFiles([])
			};
			try {
				return {
					path,
					...countPluginFiles(await loadLocalPlugins(path))
				};
			} catch (error) {
				return {
					path,
					...countPluginFiles([]),
					error: getErrorMessage(error)
				};
			}
		}),
		removePluginDirectory: procedure$1.handler(() => {
			settings$1.delete("pluginDirectory");
			return null;
		}),
		getPluginsFromDirectory: procedure$1.handler(listLocalPlugins),
		savePlugin: procedure$1.input(object({
			plugin: looseObject({ id: string() }),
			lastUpdated: date().optional()
		})).handler(async ({ input }) => {
			await savePlugin(input);
			return null;
		})
	};
}
// main/heal/create-plugin.ts
var timeoutMs = 27e5;
var maxAttempts = 3;
/** Lets the user sign in to a site, and the agent write the plugin for it. Nothing is stored here. */
var runAgentPluginCreation = fnUntraced(function* (creation, browser) {
	const { instanceId, runId, draft, contextId } = creation;
	if (isHealAgentOff()) return {
		status: "failed",
		failure: "The agent is off."
	};
	const site = new URL(draft.homepage ?? "").hostname.replace(/^www\./, "");
	const browserSettings = {
		contextId,
		uniqueId: instanceId,
		title: site,
		homepage: draft.homepage ?? "",
		enableNetworkCapture: true
	};
	const scope = yield* make$2();
	runningInstances.set(instanceId, {
		runId,
		scope,
		debuggerNext: void_$1,
		browserSettings
	});
	const queue = yield* unbounded();
	const tabClosed = BrowserWindow.use((tab) => tab.on("close")).pipe(as({ status: "cancelled" }));
	const work = raceFirst(createPlugin(creation, site, browser), tabClosed).pipe(ensuring(gen(function* () {
		browser.setAgentNotice(instanceId);
		yield* ignore(AutomationBrowser.use((tab) => tab.hideBrowser()));
		yield* PluginStatusHandler.use((handler) => handler.updateStatus("ready"));
	})), provide$1(tabServicesLayer(browserSettings)), provideStepRunState, provideDocumentQueue(queue), provideKnownDocuments(succeed([])), provideScrapeConfig({
		instanceId,
		runId,
		healWithAgent: true
	}));
	const exit = yield* flatMap(forkIn(work, scope), await_);
	clearRunningInstance(instanceId, runId);
	yield* close(scope, void_);
	return hasInterrupts(exit) ? { status: "cancelled" } : yield* exit;
});
var createPlugin = fnUntraced(function* (creation, site, browser) {
	const { instanceId, runId, draft, healToken } = creation;
	const agentUrl = yield* promise(getHealAgentUrl);
	if (!(yield* promise(() => checkHealAgentHealth(agentUrl)))) return {
		status: "failed",
		failure: `No heal agent at ${agentUrl}`
	};
	const handler = yield* PluginStatusHandler;
	const tab = yield* AutomationBrowser;
	yield* handler.dispatch({
		type: "prepareRun",
		runId,
		mode: "startAuth"
	});
	const homepage = draft.homepage ?? "";
	yield* ignore(tab.navigate(homepage));
	for (let attempt = 1;; attempt++) {
		yield* handler.updateStatus("start-auth", "startAuth");
		yield* tab.showBrowser("sign-in");
		browser.setAgentNotice(instanceId, {
			kind: "sign-in",
			site
		});
		browser.visibility.show({
			tabId: instanceId,
			focus: true
		});
		yield* BrowserWindow.use((window) => window.on("sign-in-confirmed"));
		browser.visibility.releaseAttention(instanceId);
		browser.setAgentNotice(instanceId, {
			kind: "working",
			site
		});
		yield* hideSignInTraffic(tab);
		yield* handler.updateStatus("scraping", "getDocuments");
		const url = yield* orElseSucceed(tab.getURL(), () => homepage);
		const places = [homepage, url];
		const { report, failure, toolCalls } = yield* askAgent({
			label: "[create]",
			agentUrl,
			headers: agentHeaders(healToken),
			timeoutMs,
			message: buildNewPluginPrompt({
				plugin: draft,
				url,
				language: currentLanguage()
			}),
			places
		});
		if (report?.outcome === "needs-user" && attempt < maxAttempts) continue;
		const result = readReport(draft, places, report, failure);
		if (result.status === "created") yield* logInfo(`[create] Wrote ${draft.id} after ${toolCalls.length} tool calls`);
		return result;
	}
});
function readReport(draft, places, report, failure = "The agent did not report a result.") {
	if (!report) return {
		status: "failed",
		failure
	};
	const { outcome, summary, plugin = {} } = report;
	if (outcome !== "fixed") return {
		status: outcome === "needs-user" ? outcome : "cannot-fix",
		summary
	};
	const written = readPlugin({
		...draft,
		...plugin,
		id: draft.id
	});
	if (!written.success || written.data.getDocuments.length === 0) return {
		status: "failed",
		summary,
		failure: "The agent did not return a valid plugin."
	};
	const { checkAuth, startAuth, getConfigOptions = [], getDocuments } = written.data;
	const objection = reviewAgentSteps([
		checkAuth,
		startAuth,
		getConfigOptions,
		getDocuments
	], draft, places);
	if (objection !== void 0) return {
		status: "failed",
		summary,
		failure: objection
	};
	return {
		status: "created",
		plugin: written.data,
		summary
	};
}
// main/plugin-format/run-state-changes.ts
var stepLists = [
	"checkAuth",
	"startAuth",
	"getConfigOptions",
	"getDocuments"
];
/** What a reader who knows the states `before` needs to know those of now. */
function findRunStateChanges(before, now) {
	return Object.fromEntries(Object.entries(now).flatMap(([instanceId, state]) => before[instanceId] === state ? [] : [[instanceId, compareStates(before[instanceId], state)]]));
}
function compareStates(before, now) {
	const lists = stepLists.flatMap((list) => {
		if (before?.[list] === now[list]) return [];
		const steps = now[list].flatMap((step, index) => before?.[list][index] === step ? [] : [[index, step]]);
		return [[list, {
			length: now[list].length,
			steps
		}]];
	});
	return {
		state: withoutSteps(now),
		lists: Object.fromEntries(lists)
	};
}
/** Enough to tell how each method of a run has ended. */
var withLastSteps = (state) => ({
	...state,
	...Object.fromEntries(stepLists.map((list) => [list, state[list].slice(-1)]))
});
var withoutSteps = (state) => ({
	...state,
	checkAuth: [],
	startAuth: [],
	getConfigOptions: [],
	getDocuments: []
});
/** Characters of JSON that a page reads within a frame. */
var portionLength = 15e4;
/**
* As much of the states of now as a reader who knows the states `before` can take in at once: further steps of long
* runs follow in later portions. Gives `now` itself when nothing is left.
*/
function takePortion(before, now) {
	let room = portionLength;
	let isWhole = true;
	const portion = Object.entries(now).map(([instanceId, state]) => {
		const known = before[instanceId];
		if (known === state) return [instanceId, state];
		const lists = stepLists.map((list) => {
			const steps = state[list];
			let end = Math.min(known?.[list].length ?? 0, steps.length);
			for (; end < steps.length && room > 0; end++) room -= JSON.stringify(steps[end]).length;
			if (end === steps.length) return [list, steps];
			isWhole = false;
			return [list, steps.slice(0, end)];
		});
		return [instanceId, {
			...state,
			...Object.fromEntries(lists)
		}];
	});
	return isWhole ? now : Object.fromEntries(portion);
}
// main/runs/initialize-instance-states.ts
/** Finds out which integrations could run now. Those at work keep their state. */
var initializeInstanceStates = fnUntraced(function* (instances) {
	const handler = yield* PluginStatusHandler;
	const plugins = yield* findPlugins(instances.map(({ pluginId }) => pluginId));
	const isCatalogueKnown = [...plugins.values()].some(({ type }) => type === "remote");
	for (const { pluginId, instanceId } of instances) {
		const entry = plugins.get(pluginId);
		const state = handler.getStateRaw(instanceId);
		let status = !isCatalogueKnown && state?.runId ? state.status : "not-found";
		if (entry?.error === void 0 && entry) {
			const isNew = !state || state.status === "not-found" || state.status === "needs-configuration";
			status = (yield* hasWholeConfig(entry.plugin, instanceId)) ? isNew ? "ready" : state.status : "needs-configuration";
		}
		handler.setPluginState(instanceId, applyIdleStatus(state, status));
	}
	const states = handler.getAllStates();
	pluginStatusBus.emit("pluginStatus", states);
	return states;
});
var hasWholeConfig = fnUntraced(function* (plugin, instanceId) {
	const stored = yield* InstanceConfigStore.use((store) => store.getInBackground(instanceId)).pipe(option);
	if (isNone(stored)) return true;
	const config = applyConfigDefaults(plugin.configSchema, stored.value);
	return validatePluginConfig(plugin.configSchema, config, getExposedOptionKeys(plugin)).isValid;
});
// main/runs/shared/run-history.ts
var phaseResult = _enum([
	"success",
	"error",
	"skipped",
	"cancelled"
]);
/** What the caller of a run adds to its request so that the run is remembered. */
var runHistoryOptionsFormat = object({
	/** The duration counts from here. */
	startedAt: date(),
	/** Earliest date of the documents that the run looked for. */
	effectiveStartDate: date(),
	isLocalPlugin: boolean().optional(),
	devMode: boolean().optional(),
	/** Known from an earlier run; missing ones are read from the state. */
	checkAuthResult: phaseResult.optional(),
	startAuthResult: phaseResult.optional(),
	getConfigOptionsResult: phaseResult.optional(),
	/** "error" remembers only runs that did not succeed. */
	persistOn: _enum(["always", "error"]).optional()
});
/** How one method of a run ended, by its last step. */
function summarizePhaseResult(steps, runResult) {
	const last = steps?.at(-1);
	if (!last) return "skipped";
	if (last.status === "success") return "success";
	return runResult === "cancelled" ? "cancelled" : "error";
}
// main/runs/history/record-run-history.ts
/** What every run does at its end, without anybody waiting for it. Only runs that ask for it are remembered. */
var recordRunHistory = fn("recordRunHistory")(function* (request, { result, state, error, html, screenshot }) {
	const options = request.persistRunHistory;
	if (!options || options.persistOn === "error" && result === "success") return {};
	const { orgId, pluginId, instanceId, plugin, healWithAgent } = request;
	const mailCheckAuth = pluginId === "mail" && result === "success" ? "success" : void 0;
	return yield* RunHistoryPersistence.use((histories) => histories.persistRunHistory({
		orgId,
		pluginId,
		instanceId,
		plugin,
		healWithAgent,
		isLocalPlugin: options.isLocalPlugin,
		devMode: options.devMode,
		startedAt: options.startedAt,
		effectiveStartDate: options.effectiveStartDate,
		duration: Date.now() - options.startedAt.getTime(),
		result,
		state,
		error,
		html,
		screenshot,
		checkAuthResult: options.checkAuthResult ?? mailCheckAuth ?? summarizePhaseResult(state?.checkAuth, result),
		startAuthResult: options.startAuthResult ?? summarizePhaseResult(state?.startAuth, result),
		getConfigOptionsResult: options.getConfigOptionsResult ?? summarizePhaseResult(state?.getConfigOptions, result)
	}));
});
// main/runs/run-plugin-and-record.ts
/** A run as a page asks for it; its history is written without anybody waiting. */
var runPluginAndRecord = fnUntraced(function* (input) {
	const outcome = yield* runPluginInstance(input);
	const result = outcome.result === "error" && isShuttingDown() ? {
		...outcome,
		result: "cancelled"
	} : outcome;
	yield* forkDetach(recordRunHistory(input, result));
	return result;
});
// main/runs/stream-run-states.ts
/** More often nobody could follow with the eyes. */
var pauseMs = 50;
/**
* Tells a reader how the run states change, beginning with all of them.
*
* Of states that follow each other quickly only the newest is sent, so neither a
* run of thousands of steps nor a slow reader holds anybody up.
*/
async function* streamRunStates(signal) {
	let newest = {};
	let sent = newest;
	const remember = (states) => {
		newest = states;
	};
	pluginStatusBus.on("pluginStatus", remember);
	try {
		while (true) {
			if (newest === sent) await once$1(pluginStatusBus, "pluginStatus", { signal });
			const portion = takePortion(sent, newest);
			const changes = findRunStateChanges(sent, portion);
			sent = portion;
			yield changes;
			await setTimeout$1(pauseMs, void 0, { signal });
		}
	} catch (error) {
		if (!signal?.aborted) throw error;
	} finally {
		pluginStatusBus.off("pluginStatus", remember);
	}
}
// main/rpc/plugin-procedures.ts
var ofInstance = procedure$1.input(object({ instanceId: string() }));
/** The part of the `app` namespace that concerns integrations and their runs. */
function createPluginProcedures() {
	return {
		/** Answers when the run has ended, however it did. Of its steps only the last ones: `pluginEvents` brought them all. */
		runPlugin: procedure$1.input(runPluginInputFormat.extend({ persistRunHistory: runHistoryOptionsFormat.optional() })).handler(async ({ input }) => {
			const { state, ...result } = await runMain(runPluginAndRecord(input));
			return {
				...result,
				...state && { state: withLastSteps(state) }
			};
		}),
		stopPlugin: ofInstance.handler(async ({ input: { instanceId } }) => {
			await runMain(stopPlugin(instanceId));
			return null;
		}),
		/** The steps of runs are left out: `pluginEvents` brings them in portions. */
		initializeInstanceState: procedure$1.input(array(object({
			pluginId: string(),
			instanceId: string()
		}))).handler(async ({ input }) => {
			const states = Object.entries(await runMain(initializeInstanceStates(input)));
			return Object.fromEntries(states.map(([instanceId, state]) => [instanceId, withoutSteps(state)]));
		}),
		getInstanceConfig: procedure$1.input(object({
			instanceId: string(),
			pluginId: string().optional(),
			/** The user has not asked for it, and is not asked to unlock the key store again. */
			inBackground: boolean().default(false)
		})).handler(async ({ input: { instanceId, pluginId, inBackground } }) => {
			const config = await runMain(InstanceConfigStore.use((store) => inBackground ? store.getInBackground(instanceId) : store.get(instanceId))) ?? {};
			if (pluginId === void 0) return config;
			const entry = (await runMain(findPlugins([pluginId]))).get(pluginId);
			return entry?.error === void 0 ? applyConfigDefaults(entry?.plugin.configSchema, config) : config;
		}),
		/** Those that can't be read as a plugin are left out. */
		setCreatedPlugins: procedure$1.input(object({ plugins: array(unknown()) })).handler(({ input }) => {
			const readings = input.plugins.map(readPlugin);
			setCreatedPlugins(readings.flatMap((reading) => reading.success ? [reading.data] : []));
			return null;
		}),
		/** Answers when the agent has written the plugin for a site, or has given up. */
		createPluginWithAgent: procedure$1.input(object({
			instanceId: string().min(1),
			runId: string().min(1),
			contextId: string().min(1),
			draft: pluginFormat.refine(({ homepage = "" }) => /^https?:/.test(homepage) && URL.canParse(homepage)),
			healToken: string().optional()
		})).handler(({ input, context }) => runMain(runAgentPluginCreation(input, context.collectionBrowser))),
		/** For an integration that has been removed: this device needs its sign-in data no more. */
		forgetInstance: procedure$1.input(object({
			orgId: string(),
			instanceId: string()
		})).handler(async ({ input: { orgId, instanceId } }) => {
			await runMain(forgetInstance(orgId, instanceId));
			return null;
		}),
		/** Pages keep the states with `applyRunStateChanges`. */
		pluginEvents: procedure$1.handler(({ signal }) => streamRunStates(signal)),
		/** Replaces the stored configuration. */
		setInstanceConfig: procedure$1.input(object({
			instanceId: string(),
			config: pluginConfigFormat
		})).handler(async ({ input: { instanceId, config: entered } }) => {
			const { inbox, ...others } = entered;
			const config = inbox && !others.mailboxes ? {
				...others,
				mailboxes: [String(inbox)]
			} : entered;
			await runMain(replaceInstanceConfig(instanceId, config));
			return null;
		}),
		/** Changes these values alone; what is null is removed. */
		updateInstanceConfig: procedure$1.input(object({
			instanceId: string(),
			changes: configChangesFormat
		})).handler(async ({ input: { instanceId, changes } }) => {
			await runMain(changeInstanceConfig(instanceId, changes));
			return null;
		})
	};
}
// main/rpc/sample-run-procedures.ts
var developmentProcedure = procedure$1.use(({ next }) => {
	return next();
});
var statuses = [
	"check-auth",
	"start-auth",
	"needs-dynamic-configuration",
	"scraping",
	"success",
	"needs-auth",
	"error",
	"cancelled"
];
/** Runs without a plugin, to try the collection browser while developing. They do nothing but hold a tab. */
function createSampleRunProcedures() {
	const handles = /* @__PURE__ */ new Map();
	const ofRun = developmentProcedure.input(object({ id: string() }));
	return {
		start: developmentProcedure.input(object({
			id: string(),
			title: string(),
			url: string(),
			contextId: string().optional(),
			/** Pages that the site opens get windows of their own. */
			allowsWindows: boolean().default(false)
		})).handler(({ input: { id, title, url, contextId = id, allowsWindows }, context }) => {
			const handle = context.collectionBrowser.acquireTab({
				uniqueId: id,
				contextId,
				title,
				homepage: url
			});
			handles.set(id, handle);
			if (allowsWindows) handle.tab.onPopup(() => "child");
			handle.tab.load(url).catch(() => void 0);
			handle.window.once("closed", () => handles.delete(id));
			return null;
		}),
		report: developmentProcedure.input(object({
			id: string(),
			status: _enum(statuses),
			documentsFound: number().default(0),
			error: string().nullable().default(null)
		})).handler(({ input: { id, status, documentsFound, error }, context }) => {
			const documentResult = {
				...initialPluginRunState.documentResult,
				new: documentsFound
			};
			context.collectionBrowser.onPluginStatus({ [id]: {
				...initialPluginRunState,
				status,
				error,
				documentResult
			} });
			return null;
		}),
		askForSignIn: ofRun.handler(({ input: { id } }) => {
			const handle = handles.get(id);
			handle?.window.once("sign-in-confirmed", () => handle.hide());
			handle?.show("sign-in");
			return null;
		}),
		end: ofRun.handler(({ input: { id }, context }) => {
			const handle = handles.get(id);
			if (handle) context.collectionBrowser.releaseTab(id, handle);
			return null;
		})
	};
}
// main/rpc/update-procedures.ts
var sampleInfo = {
	version: "1.2.3",
	files: [],
	path: "",
	sha512: "",
	releaseDate: (/* @__PURE__ */ new Date()).toISOString()
};
/** One event of each type, to see how pages show it. */
var sampleEvents = {
	idle: { type: "idle" },
	checking: { type: "checking" },
	available: {
		type: "available",
		info: sampleInfo
	},
	"not-available": { type: "not-available" },
	downloading: {
		type: "downloading",
		progress: {
			percent: 32,
			bytesPerSecond: 1024 ** 2,
			transferred: 50 * 1024 ** 2,
			total: 200 * 1024 ** 2,
			delta: 0
		}
	},
	downloaded: {
		type: "downloaded",
		info: sampleInfo
	},
	error: {
		type: "error",
		error: { message: "This is a mock update error." }
	}
};
var eventTypes = Object.keys(sampleEvents);
/** Answered to everybody, whoever asked for the sample. What was never downloaded is never installed. */
var sampleVersion;
/** The `update` namespace. */
function createUpdateProcedures() {
	return {
		onUpdaterEvent: busEventStream((push) => {
			updaterEvents.on("event", push);
			return () => updaterEvents.off("event", push);
		}),
		getUpdateState: procedure$1.handler(() => ({ downloadedVersion: sampleVersion ?? getDownloadedUpdateVersion() ?? null })),
		checkForUpdates: procedure$1.handler(async () => {
			await runUpdateCheck();
			return null;
		}),
		downloadUpdate: procedure$1.handler(async () => {
			await downloadUpdate();
			return null;
		}),
		installUpdate: procedure$1.handler(async () => {
			await finishImports();
			installUpdateNow();
			return null;
		}),
		debug_triggerUpdateEvent: procedure$1.input(object({ type: _enum(eventTypes) })).handler(({ input: { type } }) => {
			console.log("[DEBUG] Emitting update event:", type);
			if (type === "downloaded") sampleVersion = sampleInfo.version;
			updaterEvents.emit("event", sampleEvents[type]);
			return null;
		})
	};
}
// main/rpc/router.ts
/** All namespaces of the main process, each made by the subsystem that owns it. */
function createSharedRouter() {
	return {
		account: createAccountProcedures(),
		app: joinParts(createAppProcedures(), createIntakeProcedures(), createMailProcedures(), createPluginDirectoryProcedures(), createPluginProcedures()),
		attributes: createAttributesProcedures(),
		browser: createBrowserProcedures(),
		debug: createDebugProcedures(),
		debugger: createDebuggerProcedures(),
		dev: createDevProcedures(),
		documents: createDocumentsProcedures(),
		exports: createExportsProcedures(),
		flags: createFlagsProcedures(),
		mcp: createMcpProcedures(),
		oauth: joinParts(createMailSignInProcedures(), createDatevProcedures()),
		sampleRuns: createSampleRunProcedures(),
		update: createUpdateProcedures()
	};
}
/** One namespace of several parts. A name that two of them give would hide a procedure. */
function joinParts(...parts) {
	const names = parts.flatMap((part) => Object.keys(part));
	const twice = names.find((name, index) => names.indexOf(name) !== index);
	if (twice) throw new Error(`Two parts of a namespace offer "${twice}"`);
	return Object.assign({}, ...parts);
}
/** What pages may call. */
function createRendererRouter() {
	return {
		...createSharedRouter(),
		cli: createCliProcedures()
	};
}
/** What scripts on this machine may call over HTTP. */
function createCliHttpRouter() {
	return createSharedRouter();
}
export { intercept as A, runWithSpan as B, isEventIteratorHeaders as C, AsyncIdQueue as D, AbortError as E, once as F, value as G, startSpan as H, parseEmptyableJSON as I, readAsBuffer as L, isObject as M, isTypescriptObject as N, AsyncIteratorClass as O, onError as P, resolveMaybeOptionalOptions as R, getFilenameFromContentDisposition as S, ORPCError as T, stringifyJSON as U, setSpanError as V, toArray$1 as W, HibernationEventIterator as _, finishSends as a, generateContentDisposition as b, MCPServerService as c, CompositeStandardHandlerPlugin as d, StandardRPCHandler as f, EventDecoderStream as g, ErrorEvent as h, featureFlags as i, isAsyncIteratorObject as j, getGlobalOtelConfig as k, logRpcError as l, fallbackContractConfig as m, createRendererRouter as n, runMain as o, resolveFriendlyStandardHandleOptions as p, stopImportsAtEnd as r, startMainRuntime as s, createCliHttpRouter as t, byteArrays as u, encodeEventMessage as v, withEventMeta as w, getEventMeta as x, flattenHeader as y, runInSpanContext as z };

//# sourceMappingURL=router-Ce_7cUtm.js.map