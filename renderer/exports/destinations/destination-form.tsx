import { Group } from 'jazz-tools';
import { useEffect, useRef, useState } from 'react';
import type { DocumentType } from '#main/data/shared/document.ts';
import {
  type ExportDestination,
  ExportDestinationList,
  ExportStatusMap,
  listOddRules,
} from '#main/data/shared/export-destination.ts';
import { Organization } from '#main/data/shared/organization.ts';
import { useAnalytics } from '#renderer/analytics/use-analytics.ts';
import { DOCUMENT_TYPE_LABEL_KEYS } from '#renderer/documents/document-types.ts';
import {
  destinationKindLabel,
  exportDestinationRegistry,
} from '#renderer/exports/destinations/destination-registry.ts';
import type { DestinationKind, FormIssue } from '#renderer/exports/destinations/destination-type.ts';
import { DocumentTypeFilter } from '#renderer/exports/destinations/document-type-filter.tsx';
import { findEarlierExports } from '#renderer/exports/destinations/find-earlier-exports.ts';
import { TestButton } from '#renderer/exports/destinations/test-button.tsx';
import { useExportTargets } from '#renderer/exports/status/export-targets.ts';
import { changedFields } from '#renderer/kit/changed-fields.ts';
import { CancelButton, DialogForm, FormFooter, SubmitButton, useFormDialog } from '#renderer/kit/form-dialog.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { StartDateChoice } from '#renderer/kit/start-date-choice.tsx';
import { isAllTimeStart, resolveStartDate, type StartDateMode, startOfMonth } from '#renderer/kit/start-date.ts';
import { Switch } from '#renderer/kit/switch.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

const allDocumentTypes = Object.keys(DOCUMENT_TYPE_LABEL_KEYS) as DocumentType[];

/** What is sent, whatever the destination: it is asked in the same way for all. */
interface Choices {
  startDateMode: StartDateMode;
  startDate: Date;
  manualOnly: boolean;
  documentTypes: readonly DocumentType[];
}

function readChoices(destination: ExportDestination | undefined, { startDate }: Organization): Choices {
  const start = destination ? destination.startDate : startDate;
  const stored = allDocumentTypes.filter((type) => destination?.documentTypes?.includes(type));
  return {
    startDateMode: isAllTimeStart(start) ? 'all' : 'specific',
    startDate: start ?? startOfMonth(new Date()),
    manualOnly: destination?.manualOnly ?? false,
    documentTypes: stored.length > 0 ? stored : allDocumentTypes,
  };
}

const writeChoices = ({ startDateMode, startDate, manualOnly, documentTypes }: Choices) => ({
  startDate: resolveStartDate(startDateMode, startDate),
  manualOnly,
  documentTypes: documentTypes.length === allDocumentTypes.length ? undefined : [...documentTypes],
});

interface DestinationFormProps {
  kind: DestinationKind;
  organization: Organization;
  /** The one that is edited. */
  destination?: ExportDestination | undefined;
}

/** Sets a destination up or changes it. Stands in a `FormDialog`; its kind brings the fields. */
export function DestinationForm({ kind, organization, destination }: DestinationFormProps) {
  const { t } = useI18n();
  const { track } = useAnalytics();
  const definition = exportDestinationRegistry[kind];
  const isListed = useExportTargets().some(({ record }) => record.$jazz.id === destination?.$jazz.id);
  const [opened] = useState(() => ({
    values: definition.read(destination, organization),
    choices: readChoices(destination, organization),
  }));
  const [values, setValues] = useState(opened.values);
  const [choices, setChoices] = useState(opened.choices);
  const [issue, setIssue] = useState<FormIssue>();
  const fields = useRef<HTMLDivElement>(null);
  const { isBusy } = useFormDialog();
  useEffect(() => {
    if (!issue || isBusy) return;
    const field = fields.current?.querySelector<HTMLElement>('[aria-invalid=true]');
    field?.scrollIntoView({ block: 'center' });
    field?.focus({ preventScroll: true });
  }, [issue, isBusy]);

  const { manualOnly, documentTypes } = choices;
  const lacksTypes = !manualOnly && documentTypes.length === 0;
  const change = (changes: object) => {
    setValues((before) => ({ ...before, ...changes }));
    if (issue && issue.field in changes) setIssue(undefined);
  };
  const isComplete = () => {
    const found = definition.check(values, t, destination);
    setIssue(found);
    return !found;
  };
  const save = async () => {
    if (!isComplete() || lacksTypes) return false;
    const write = (state: typeof opened) => ({ ...definition.write(state.values), ...writeChoices(state.choices) });
    const written = write({ values, choices });
    const name = destinationKindLabel(kind, t);
    if (destination) {
      // Another member may have deleted it meanwhile.
      if (!isListed) throw new Error(t('export.integrationNotFound'));
      // What could not be read is from now on as the form has shown it.
      const unreadable = Object.fromEntries(
        listOddRules(destination).map((rule) => [rule, Reflect.get(written, rule)]),
      );
      destination.$jazz.applyDiff({ ...changedFields(write(opened), written), ...unreadable });
      for (const rule of listOddRules(destination)) destination.$jazz.raw.delete(rule);
      toast.success(t('export.integrationUpdated', { name }));
    } else {
      await addDestination(kind, written, organization);
      track('Export Integration Added', { integration_type: kind });
      toast.success(t('export.integrationAdded', { name }));
    }
    definition.writeShared?.(changedFields(opened.values, values), organization);
    return true;
  };

  return (
    <DialogForm onSubmit={save}>
      <div ref={fields} className="grid gap-4">
        <definition.Fields
          values={values}
          issue={issue}
          destination={destination}
          organization={organization}
          change={change}
          changeLoaded={(read) => {
            setValues((now) => ({ ...now, ...read(now) }));
            setIssue(undefined);
          }}
          text={(name: never) => ({
            value: values[name],
            error: issue?.field === name ? issue.message : undefined,
            onValueChange: (value) => change({ [name]: value }),
          })}
        />
      </div>
      {definition.test && (
        <TestButton
          // What came of a test holds only for what was tried.
          key={JSON.stringify(values)}
          {...definition.test}
          run={async () => (isComplete() ? definition.test?.run(values, organization.$jazz.id) : undefined)}
        />
      )}
      {!manualOnly && (
        <>
          <StartDateChoice
            mode={choices.startDateMode}
            date={choices.startDate}
            onModeChange={(startDateMode) => setChoices({ ...choices, startDateMode })}
            onDateChange={(startDate) => setChoices({ ...choices, startDate })}
          />
          <DocumentTypeFilter
            value={documentTypes}
            onChange={(types) => setChoices({ ...choices, documentTypes: types })}
          />
        </>
      )}
      <SettingRow htmlFor="manual-only" label={t('export.manualOnly')} description={t('export.manualOnlyHint')}>
        <Switch
          id="manual-only"
          checked={manualOnly}
          onCheckedChange={(isOn) => setChoices({ ...choices, manualOnly: isOn })}
        />
      </SettingRow>
      <FormFooter className="sticky -bottom-6 -mx-6 -mb-6 border-t border-line bg-raised px-6 py-4">
        <CancelButton />
        <SubmitButton>{t(destination ? 'export.saveChanges' : 'export.addDestinationButton')}</SubmitButton>
      </FormFooter>
    </DialogForm>
  );
}

async function addDestination(kind: DestinationKind, written: object, { $jazz }: Organization): Promise<void> {
  const { schema, isPersonal } = exportDestinationRegistry[kind];
  // Without a group of the organization nobody else can read it.
  const group = isPersonal ? Group.create() : $jazz.owner;
  const create = (exports: ExportStatusMap = ExportStatusMap.create({}, group)) =>
    schema.create({ ...written, type: kind, enabled: true, exports } as never, group);
  if (!$jazz.has('exportDestinations')) {
    $jazz.set('exportDestinations', ExportDestinationList.create([create()], $jazz.owner));
    return;
  }
  // One that has not come yet must not be taken for one that is missing.
  const organization = await Organization.load($jazz.id, { resolve: { exportDestinations: true } });
  if (!organization.$isLoaded || !organization.exportDestinations) throw new Error('The destinations cannot be loaded');
  const earlierExports = await findEarlierExports({ ...written, type: kind }, organization);
  organization.exportDestinations.$jazz.push(create(earlierExports));
}
