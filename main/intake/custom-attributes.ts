import { Data, Effect } from 'effect';
import { demandWriter } from '#main/data/demand-writer.ts';
import { findDocument } from '#main/data/find-document.ts';
import { MainJazzClient } from '#main/data/main-jazz-client.ts';
import { addAttribute } from '#main/data/shared/add-attribute.ts';
import { attributeKeyFromName } from '#main/data/shared/attribute-key.ts';
import { type AttributeValue, parseAttributeValue } from '#main/data/shared/attribute-value.ts';
import { changeAttributes } from '#main/data/shared/document-attributes.ts';
import { isLoaded } from '#main/data/shared/loaded-records.ts';
import {
  type CustomAttributeDefinition,
  isAttributeAiEnabled,
  listAttributes,
  removeAttribute,
} from '#main/data/shared/organization.ts';
import { waitForSync } from '#main/data/wait-for-sync.ts';

class AttributeError extends Data.TaggedError('AttributeError')<{ readonly message: string }> {}
const refuse = (message: string) => new AttributeError({ message });

interface AttributeInput {
  readonly orgId: string;
  readonly name: string;
  readonly type: CustomAttributeDefinition['type'];
  readonly key?: string | undefined;
  readonly enumValues?: string[] | undefined;
  readonly aiEnabled: boolean;
  readonly prompt?: string | undefined;
}

/** What an organization adds to its documents, as scripts see it. */
export const describeAttribute = (definition: CustomAttributeDefinition) => {
  const { $jazz, key, name, type, enumValues, prompt } = definition;
  return { id: $jazz.id, key, name, type, enumValues, aiEnabled: isAttributeAiEnabled(definition), prompt };
};

export const loadAttributeDefinitions = Effect.fn('loadAttributeDefinitions')(function* (orgId: string) {
  const jazz = yield* MainJazzClient;
  const organization = yield* jazz.loadOrganization(orgId, {
    customAttributes: { $each: { $onError: 'catch' }, $onError: 'catch' },
  });
  const list = organization.customAttributes;
  if (list && !isLoaded(list)) return yield* refuse('Custom attributes are not loaded');
  return { organization, list, definitions: listAttributes(list) };
});

/** For whoever wants to change it or its values. */
const findAttributeDefinition = Effect.fnUntraced(function* (orgId: string, key: string) {
  const { organization, list, definitions } = yield* loadAttributeDefinitions(orgId);
  yield* demandWriter(organization);
  const definition = definitions.find((candidate) => candidate.key === key);
  if (!list || !definition) return yield* refuse(`Unknown custom attribute: ${key}`);
  return { list, definition };
});

export const createAttribute = Effect.fn('createAttribute')(function* (input: AttributeInput) {
  const { orgId, name, type, enumValues = [], aiEnabled, prompt } = input;
  const { organization, list, definitions } = yield* loadAttributeDefinitions(orgId);
  yield* demandWriter(organization);
  const taken = definitions.map(({ key }) => key);
  if (input.key && taken.includes(input.key)) {
    return yield* refuse(`Custom attribute ${input.key} already exists`);
  }
  if (type === 'enum' && enumValues.length === 0) {
    return yield* refuse('Selection attributes need at least one allowed value');
  }
  if (type !== 'enum' && enumValues.length > 0) {
    return yield* refuse('Allowed values are only valid for selection attributes');
  }
  const definition = yield* Effect.promise(() =>
    addAttribute(organization, {
      key: input.key ?? attributeKeyFromName(name, taken),
      name,
      type,
      enumValues: type === 'enum' ? enumValues : undefined,
      aiEnabled,
      prompt: aiEnabled ? prompt : undefined,
    }),
  );
  yield* waitForSync(list ? [list, definition] : [definition]);
  return describeAttribute(definition);
});

export const renameAttribute = Effect.fn('renameAttribute')(function* (orgId: string, key: string, name: string) {
  const { definition } = yield* findAttributeDefinition(orgId, key);
  definition.$jazz.set('name', name);
  yield* waitForSync([definition]);
  return describeAttribute(definition);
});

/** Documents keep the values that they have. */
export const deleteAttribute = Effect.fn('deleteAttribute')(function* (orgId: string, key: string) {
  const { list, definition } = yield* findAttributeDefinition(orgId, key);
  removeAttribute(list, definition.key);
  yield* waitForSync([list]);
});

interface AttributeOfDocument {
  readonly orgId: string;
  readonly documentId: string;
  readonly key: string;
}

const changeValue = Effect.fnUntraced(function* (
  { orgId, documentId, key }: AttributeOfDocument,
  value: AttributeValue | undefined,
) {
  const { id, document } = yield* findDocument(orgId, documentId, { ignoresExpired: true });
  changeAttributes(document, { [key]: value });
  yield* waitForSync([document]);
  return id;
});

export const setAttributeValue = Effect.fn('setAttributeValue')(function* (target: AttributeOfDocument, text: string) {
  const { definition } = yield* findAttributeDefinition(target.orgId, target.key);
  const value = yield* Effect.try({
    try: () => parseAttributeValue(definition, text),
    catch: (error) => refuse((error as Error).message),
  });
  return { documentId: yield* changeValue(target, value), key: target.key, value };
});

export const clearAttributeValue = Effect.fn('clearAttributeValue')(function* (target: AttributeOfDocument) {
  const { definition } = yield* findAttributeDefinition(target.orgId, target.key);
  const documentId = yield* changeValue(target, undefined);
  return { documentId, key: target.key, value: definition.type === 'boolean' ? false : null };
});
