import { PlusIcon, TagsIcon } from 'lucide-react';
import { Reorder } from 'motion/react';
import { useState } from 'react';
import { type CustomAttributeDefinition, listAttributes, type Organization } from '#main/data/shared/organization.ts';
import { moveBy, reorderRecords } from '#renderer/data/reorder-records.ts';
import { Button } from '#renderer/kit/button.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { CustomAttributeDialog } from '#renderer/settings/attributes/custom-attribute-dialog.tsx';
import { CustomAttributeRow } from '#renderer/settings/attributes/custom-attribute-row.tsx';
import { SettingsSection } from '#renderer/settings/settings-section.tsx';

/** What the organization wants to know of its documents besides the usual. Documents show it in this order. */
export function CustomAttributesSection({ organization }: { organization: Organization }) {
  const { t } = useI18n();
  const [isOpen, setIsOpen] = useState(false);
  const [edited, setEdited] = useState<CustomAttributeDefinition>();
  const list = organization.customAttributes;
  const attributes = listAttributes(list);
  const shownIds = attributes.map(({ $jazz }) => $jazz.id);
  const reorder = (wantedIds: readonly string[]) => {
    if (list?.$isLoaded) reorderRecords(list, shownIds, wantedIds);
  };
  const open = (attribute?: CustomAttributeDefinition) => {
    setEdited(attribute);
    setIsOpen(true);
  };

  return (
    <SettingsSection icon={<TagsIcon />} title={t('dialogs.customAttributes')}>
      <div className="flex items-center justify-between gap-6">
        <p className="text-ui text-pretty text-muted">{t('dialogs.customAttributesIntro')}</p>
        <Button size="sm" variant="outline" onClick={() => open()}>
          <PlusIcon />
          {t('dialogs.addAttribute')}
        </Button>
      </div>
      {attributes.length === 0 ? (
        <div>
          <p className="rounded-md border border-dashed border-line-strong p-4 text-center text-ui text-muted">
            {t('dialogs.noCustomAttributes')}
          </p>
        </div>
      ) : (
        <Reorder.Group axis="y" values={shownIds} onReorder={reorder} className="px-2! py-1.5!">
          {attributes.map((attribute) => (
            <CustomAttributeRow
              key={attribute.$jazz.id}
              attribute={attribute}
              onEdit={() => open(attribute)}
              onMove={(delta) => reorder(moveBy(shownIds, attribute.$jazz.id, delta))}
            />
          ))}
        </Reorder.Group>
      )}
      <CustomAttributeDialog open={isOpen} onOpenChange={setIsOpen} organization={organization} attribute={edited} />
    </SettingsSection>
  );
}
