import type { Translate } from '#i18n/translations.ts';
import { UNKNOWN_VENDOR } from '#main/data/shared/document-rules.ts';

/** Who a document is from. Records and exports call the unknown vendor the same in every language. */
export const vendorLabel = (name: string, t: Translate): string =>
  name === UNKNOWN_VENDOR ? t('common.unknownVendor') : name;
