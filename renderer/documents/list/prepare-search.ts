import type { DocumentSummary } from '#main/data/shared/document-summary.ts';
import { documentSearchText } from '#main/data/shared/search-documents.ts';

const preparedAtOnce = 500;

/** Makes the texts of `documents` in small steps, so that the first key need not wait for them. Gives the way to stop. */
export function prepareSearch(documents: readonly DocumentSummary[]): () => void {
  let [next, request] = [0, 0];
  const prepareLater = () => {
    request = requestIdleCallback(
      () => {
        for (const document of documents.slice(next, (next += preparedAtOnce))) documentSearchText(document);
        if (next < documents.length) prepareLater();
      },
      { timeout: 50 },
    );
  };
  prepareLater();
  return () => cancelIdleCallback(request);
}
