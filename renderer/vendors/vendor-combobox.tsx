import type { MaybeLoaded } from 'jazz-tools';
import type { Vendor } from '#main/data/shared/vendor.ts';
import { Combobox, type ComboboxItem } from '#renderer/kit/combobox.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/** A vendor to choose. Its value is the id of the record. */
interface VendorOption extends ComboboxItem {
  domain?: string | undefined;
}

export const toVendorOptions = (vendors: readonly (MaybeLoaded<Vendor> | null | undefined)[]): VendorOption[] =>
  vendors.flatMap((vendor) => {
    if (!vendor?.$isLoaded) return [];
    const { $jazz, name, domain, aliases = [] } = vendor;
    return [{ value: $jazz.id, label: name, domain, keywords: [name, $jazz.id, ...aliases] }];
  });

interface VendorComboboxProps {
  id?: string;
  items: readonly VendorOption[];
  value: string | undefined;
  onValueChange: (vendorId: string | undefined) => void;
  onCreateNew: () => void;
  buttonClassName?: string;
  popoverClassName?: string;
}

export function VendorCombobox({ items, ...rest }: VendorComboboxProps) {
  const { t } = useI18n();
  return (
    <Combobox
      items={items.map((item) => ({
        ...item,
        icon: item.domain && <Favicon url={item.domain} containerClassName="size-4 rounded-xs shadow-none" />,
      }))}
      placeholder={t('app.selectVendor')}
      searchPlaceholder={t('app.searchVendorDots')}
      emptyStateMessage={t('app.noVendorFound')}
      createNewLabel={t('app.createVendor')}
      {...rest}
    />
  );
}
