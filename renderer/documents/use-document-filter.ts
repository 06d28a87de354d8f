import { flagField, type UrlField, useUrlState } from '#renderer/kit/use-url-state.ts';

const idField: UrlField<string | undefined> = {
  read: (text) => {
    try {
      const value: unknown = JSON.parse(text ?? '');
      return typeof value === 'string' ? value : undefined;
    } catch {
      return undefined;
    }
  },
  write: (value) => (value === undefined ? null : JSON.stringify(value)),
};

const fields = {
  /** Documents of one integration only. */
  instanceId: idField,
  /** Documents of one vendor only. */
  vendorId: idField,
  /** The inbox in place of the accepted documents. */
  unsorted: flagField,
};

/** Which documents of the organization are shown; kept in the address, so that the sidebar can set it as well. */
export const useDocumentFilter = () => useUrlState(fields);
