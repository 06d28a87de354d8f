/*
 * Shows the kit's form controls in gallery cards, most of them live enough to be typed in, toggled
 * or picked from. Simple fields get a default value and look after themselves, while the
 * comboboxes, date pickers and radio cards are driven by `useState` in the card that holds them.
 * No value leaves its card: nothing is saved, and the state is lost when the card unmounts. Labels
 * reach their controls by id, and these ids begin with `g-` and must be unique across everything
 * shown on the same page.
 */
import { BuildingIcon, CloudIcon, InboxIcon, SparklesIcon, XIcon } from 'lucide-react';
import { useState } from 'react';
import { GalleryCard } from '#renderer/gallery/gallery-card.tsx';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { Combobox } from '#renderer/kit/combobox.tsx';
import { DatePicker } from '#renderer/kit/date-picker.tsx';
import { FieldError, FieldGroup } from '#renderer/kit/field-group.tsx';
import { Input } from '#renderer/kit/input.tsx';
import { Label, LabelDescription } from '#renderer/kit/label.tsx';
import { RadioCard } from '#renderer/kit/radio-card.tsx';
import { RadioGroup, RadioGroupItem } from '#renderer/kit/radio-group.tsx';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '#renderer/kit/select.tsx';
import { SettingRow } from '#renderer/kit/setting-row.tsx';
import { StartDateChoice } from '#renderer/kit/start-date-choice.tsx';
import type { StartDateMode } from '#renderer/kit/start-date.ts';
import { StartMonthPicker } from '#renderer/kit/start-month-picker.tsx';
import { Switch } from '#renderer/kit/switch.tsx';
import { Textarea } from '#renderer/kit/textarea.tsx';
import { toast } from '#renderer/kit/toast.ts';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/**
 * Each name serves as label, value and identity of its item, so a duplicate would make two entries
 * that cannot be told apart.
 */
const vendors = ['Nordwind Hosting', 'Papier & Tinte', 'Alpenstrom Energie', 'Fjord Mobile', 'Kontor Coworking'];
/**
 * Built outside the component, so the combobox gets the same array and the same icon elements on
 * each render.
 */
const vendorItems = vendors.map((label) => ({ value: label, label, icon: <BuildingIcon /> }));
/**
 * Turns 'eu-west-1' into { value: 'eu-west-1', label: 'eu-west-1' }, the same shape as the vendor
 * items but without an icon.
 */
const regions = ['eu-central-1', 'eu-west-1', 'us-east-1'].map((label) => ({ value: label, label }));

export function FieldSamples() {
  return (
    <>
      <TextFields />
      <Choices />
      <Settings />
      <StartDates />
      <VendorHandling />
    </>
  );
}

/**
 * Nothing is validated here: the amount "12,3,4" looks wrong because `aria-invalid` is set by
 * hand, and the error below it is fixed text that stays when the amount is corrected. The fields
 * use `defaultValue` so that they can be edited without state. The disabled one has a fixed
 * `value` instead, which needs no change handler because the user cannot edit it.
 */
function TextFields() {
  const { t } = useI18n();
  return (
    <GalleryCard title="Text fields">
      <FieldGroup>
        <Label htmlFor="g-name">{t('common.organizationName')}</Label>
        <Input id="g-name" placeholder="Meridian Design GmbH" />
      </FieldGroup>
      <FieldGroup>
        <Label htmlFor="g-vat" optional>
          {t('common.vatNumber')}
        </Label>
        <Input id="g-vat" defaultValue="DE 811 234 567" />
        <LabelDescription>{t('common.vatHint')}</LabelDescription>
      </FieldGroup>
      <div className="grid grid-cols-2 gap-4">
        <FieldGroup>
          <Label htmlFor="g-site">{t('dialogs.website')}</Label>
          <Input id="g-site" prefix="https://" defaultValue="nordwind.example" />
        </FieldGroup>
        <FieldGroup>
          <Label htmlFor="g-invalid">{t('common.amount')}</Label>
          <Input id="g-invalid" aria-invalid defaultValue="12,3,4" />
          <FieldError>Write one amount, such as 12.34.</FieldError>
        </FieldGroup>
      </div>
      <Input disabled aria-label="Disabled" value="Disabled" />
      <Textarea aria-label={t('common.addNote')} placeholder={t('common.addNote')} />
    </GalleryCard>
  );
}

/**
 * The select, radio buttons and checkboxes start from a default and run by themselves, whereas
 * both comboboxes and the date picker show what the state below holds and change only through its
 * setters.
 */
function Choices() {
  const { t } = useI18n();
  // Must equal the `value` of an entry in `vendorItems` to show as chosen at the start.
  // `undefined` is part of the type because `allowDeselect` lets the user clear the choice.
  const [vendor, setVendor] = useState<string | undefined>('Fjord Mobile');
  // Starts empty to show the combobox without a choice. It is typed as string and not as one of
  // the regions, because `allowCustomValue` admits text that is not in the list.
  const [region, setRegion] = useState<string | undefined>();
  // Months count from zero, so this is 3 December 2026 in local time. A fixed day keeps the sample
  // the same whenever it is opened.
  const [date, setDate] = useState<Date | undefined>(new Date(2026, 11, 3));
  // `String(checked)` is needed twice: React renders nothing for a bare true or false, and a key
  // has to be text. The ids come out as `g-check-true`, `g-check-indeterminate` and
  // `g-check-false`. In the radio group only "off" is disabled, so one row shows the chosen, free
  // and blocked looks together.
  return (
    <GalleryCard title="Choices">
      <FieldGroup>
        <Label htmlFor="g-theme">{t('common.theme')}</Label>
        <Select defaultValue="system">
          <SelectTrigger id="g-theme">
            <SelectValue />
          </SelectTrigger>
          <SelectContent>
            <SelectItem value="system">{t('common.system')}</SelectItem>
            <SelectItem value="light">{t('common.light')}</SelectItem>
            <SelectItem value="dark">{t('common.dark')}</SelectItem>
            <SelectItem value="none" disabled>
              Disabled
            </SelectItem>
          </SelectContent>
        </Select>
      </FieldGroup>
      <FieldGroup>
        <Label htmlFor="g-vendor">{t('common.vendor')}</Label>
        <Combobox
          id="g-vendor"
          items={vendorItems}
          value={vendor}
          onValueChange={setVendor}
          onCreateNew={() => toast('New vendor')}
          allowDeselect
          searchPlaceholder={t('common.searchVendors')}
          createNewLabel={t('dialogs.createVendor')}
        />
      </FieldGroup>
      <FieldGroup>
        <Label htmlFor="g-region">Region, or any other text</Label>
        <Combobox id="g-region" items={regions} value={region} onValueChange={setRegion} allowCustomValue />
      </FieldGroup>
      <FieldGroup>
        <Label htmlFor="g-date">{t('common.date')}</Label>
        <DatePicker id="g-date" value={date} onChange={setDate} />
      </FieldGroup>
      <RadioGroup defaultValue="one" aria-label="Radio buttons" className="flex gap-6">
        {['one', 'two', 'off'].map((value) => (
          <label key={value} htmlFor={`g-radio-${value}`} className="flex items-center gap-2 text-body">
            <RadioGroupItem id={`g-radio-${value}`} value={value} disabled={value === 'off'} />
            {value}
          </label>
        ))}
      </RadioGroup>
      <div className="flex items-center gap-6">
        {([true, 'indeterminate', false] as const).map((checked) => (
          <label key={String(checked)} htmlFor={`g-check-${checked}`} className="flex items-center gap-2 text-body">
            <Checkbox id={`g-check-${checked}`} defaultChecked={checked} />
            {String(checked)}
          </label>
        ))}
        <Checkbox disabled defaultChecked aria-label="Disabled" />
      </div>
    </GalleryCard>
  );
}

/**
 * The first two switches sit in a `SettingRow`, which takes the label, the description and the id
 * of the control it belongs to. The third is paired with a bare `Label` to show the disabled look
 * outside such a row. Each `htmlFor` has to match the id of its switch.
 */
function Settings() {
  const { t } = useI18n();
  return (
    <GalleryCard title="Settings">
      <SettingRow htmlFor="g-heal" label={t('common.aiSelfHeal')} description={t('common.aiSelfHealHint')}>
        <Switch id="g-heal" defaultChecked />
      </SettingRow>
      <SettingRow htmlFor="g-report" label={t('common.autoReport')} description={t('common.autoReportHint')}>
        <Switch id="g-report" />
      </SettingRow>
      <div className="flex items-center gap-3">
        <Switch id="g-off" disabled />
        <Label htmlFor="g-off">{t('common.processLocal')}</Label>
      </div>
    </GalleryCard>
  );
}

/**
 * Both controls write to the same `date`, so a month chosen in the picker is also the date that
 * `StartDateChoice` receives on the next render. The mode belongs to the second control alone and
 * starts at 'specific'.
 */
function StartDates() {
  const [mode, setMode] = useState<StartDateMode>('specific');
  // The function form reads the clock on the first render only, so the starting date does not move
  // with later renders.
  const [date, setDate] = useState(() => new Date());
  return (
    <GalleryCard title="Start dates">
      <StartMonthPicker initialDate={date} onChange={setDate} />
      <StartDateChoice mode={mode} date={date} onModeChange={setMode} onDateChange={setDate} />
    </GalleryCard>
  );
}

/**
 * `handling` is the single source for the choice: a card reports its value through `onChange`, and
 * the comparison on the next render decides which card is checked.
 */
function VendorHandling() {
  const { t } = useI18n();
  const [handling, setHandling] = useState('accept');
  // Lives inside the component because the titles need `t`. `as const` makes each entry a tuple of
  // value, icon, title and description, so destructuring by position gives each part its own type.
  // The order must match the one in the `map` below. The key on the icons does not tell the cards
  // apart; `value` does that.
  const cards = [
    ['accept', <SparklesIcon key="icon" />, t('dialogs.autoAccept'), t('dialogs.autoAcceptDesc')],
    ['review', <InboxIcon key="icon" />, t('dialogs.manualReview'), t('dialogs.manualReviewDesc')],
    ['ignore', <XIcon key="icon" />, t('dialogs.ignore'), t('dialogs.ignoreDesc')],
  ] as const;
  // With 'review' in the state, `handling === value` is true for the second card alone, so two
  // cards can never be checked at once. The wrapping div carries the radiogroup role and its name
  // itself. The line under the cards prints the raw value, which makes a change visible.
  return (
    <GalleryCard title="Radio cards" wide>
      <div role="radiogroup" aria-label={t('dialogs.invoiceHandling')} className="grid grid-cols-3 gap-3">
        {cards.map(([value, icon, title, description]) => (
          <RadioCard
            key={value}
            id={`g-card-${value}`}
            value={value}
            checked={handling === value}
            icon={icon}
            title={title}
            description={description}
            onChange={setHandling}
          />
        ))}
      </div>
      <p className="flex items-center gap-2 text-ui text-muted">
        <CloudIcon className="size-4" />
        {handling}
      </p>
    </GalleryCard>
  );
}
