import { z } from 'zod';
import { attributeTypes } from '#main/data/shared/organization.ts';
import {
  clearAttributeValue,
  createAttribute,
  deleteAttribute,
  describeAttribute,
  loadAttributeDefinitions,
  renameAttribute,
  setAttributeValue,
} from '#main/intake/custom-attributes.ts';
import { runMain } from '#main/rpc/main-runtime.ts';
import { procedure } from '#main/rpc/procedure.ts';

const text = z.string().trim().min(1);
const ofOrganization = z.object({ orgId: z.string() });
const ofAttribute = ofOrganization.extend({ key: z.string() });
const ofDocument = ofAttribute.extend({ documentId: z.string() });

/** The `attributes` namespace: scripts define an organization's own attributes and fill them in. */
export function createAttributesProcedures() {
  return {
    list: procedure.input(ofOrganization).handler(async ({ input: { orgId } }) => {
      const { definitions } = await runMain(loadAttributeDefinitions(orgId));
      return { attributes: definitions.map(describeAttribute) };
    }),

    create: procedure
      .input(
        ofOrganization.extend({
          name: text,
          type: z.enum(attributeTypes),
          key: z
            .string()
            .regex(/^[a-z][a-z0-9_]*$/)
            .optional(),
          enumValues: z.array(text).optional(),
          aiEnabled: z.boolean().default(false),
          prompt: z.string().optional(),
        }),
      )
      .handler(async ({ input }) => ({ attribute: await runMain(createAttribute(input)) })),

    rename: procedure.input(ofAttribute.extend({ name: text })).handler(async ({ input: { orgId, key, name } }) => ({
      attribute: await runMain(renameAttribute(orgId, key, name)),
    })),

    delete: procedure.input(ofAttribute).handler(async ({ input: { orgId, key } }) => {
      await runMain(deleteAttribute(orgId, key));
      return { key, deleted: true };
    }),

    setValue: procedure
      .input(ofDocument.extend({ value: z.string() }))
      .handler(({ input: { value, ...target } }) => runMain(setAttributeValue(target, value))),

    clearValue: procedure.input(ofDocument).handler(({ input }) => runMain(clearAttributeValue(input))),
  };
}
