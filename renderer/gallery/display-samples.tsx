/*
 * Shows the kit's display components in gallery cards, each filled with fixed sample data, so that
 * their variants can be seen side by side. `DisplaySamples` joins the cards in a fragment, which
 * adds no element of its own around them. The cards take no props and keep no React state. Two of
 * them map over the same `runs` array, so a change to that array alters both the list and the
 * table. Some texts come from `t` and follow the language, while the others are written out in
 * English.
 */
import { ListChecksIcon } from 'lucide-react';
import { GalleryCard, Row } from '#renderer/gallery/gallery-card.tsx';
import { Badge } from '#renderer/kit/badge.tsx';
import { Button } from '#renderer/kit/button.tsx';
import { CardList, CardNote } from '#renderer/kit/card.tsx';
import { Checkbox } from '#renderer/kit/checkbox.tsx';
import { CopyableText } from '#renderer/kit/copyable-text.tsx';
import { DocumentIllustration } from '#renderer/kit/document-illustration.tsx';
import { EmptyState } from '#renderer/kit/empty-state.tsx';
import { Favicon } from '#renderer/kit/favicon.tsx';
import {
  CloudIcon,
  DocumentIcon,
  DoubleCheckIcon,
  LocalFileIcon,
  LockIcon,
  MailIcon,
  ShieldCheckIcon,
} from '#renderer/kit/icons.tsx';
import { Notice } from '#renderer/kit/notice.tsx';
import { SectionHeading, ShowMoreButton } from '#renderer/kit/page-body.tsx';
import { ProgressBar } from '#renderer/kit/progress-bar.tsx';
import { ProgressRing } from '#renderer/kit/progress-ring.tsx';
import { QrCode } from '#renderer/kit/qr-code.tsx';
import { RelativeTime } from '#renderer/kit/relative-time.tsx';
import { ScrollArea } from '#renderer/kit/scroll-area.tsx';
import { StatusDot, StatusText } from '#renderer/kit/status-tone.tsx';
import { Table, TableBody, TableCell, TableHead, TableHeader, TableRow } from '#renderer/kit/table.tsx';
import { Tabs, TabsContent, TabsList, TabsTrigger } from '#renderer/kit/tabs.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';

/**
 * Worked out once, when the module loads: 3 × 86,400,000 ms is 259,200,000 ms, or three days.
 * Later renders get the same Date object, so the moment stays fixed while the window is open.
 */
const threeDaysAgo = new Date(Date.now() - 3 * 86_400_000);
/**
 * Used by both `Lists` and `TabsAndTable`, with `name` as the React key, so names must stay
 * unique. `as const` keeps each tone as a literal such as 'green' instead of widening it to
 * string, which lets `tone` be passed on as one of a fixed set. The order matters too: the table
 * selects the entry at index 1, whereas the list picks its pulsing dot by the amber tone. Both are
 * Papier & Tinte at present.
 */
const runs = [
  { name: 'Nordwind Hosting', tone: 'green', text: '12 documents' },
  { name: 'Papier & Tinte', tone: 'amber', text: 'Needs sign-in' },
  { name: 'Alpenstrom Energie', tone: 'red', text: 'The page has changed' },
  { name: 'Fjord Mobile', tone: 'muted', text: 'Waiting' },
] as const;

export function DisplaySamples() {
  return (
    <>
      <Statuses />
      <Notices />
      <Lists />
      <TabsAndTable />
      <Pictures />
    </>
  );
}

function Statuses() {
  return (
    <GalleryCard title="States">
      <Row>
        <Badge>Pending</Badge>
        <Badge tone="accent">Collecting</Badge>
        <Badge tone="success">Exported</Badge>
        <Badge tone="warning">Needs sign-in</Badge>
        <Badge tone="danger">Failed</Badge>
      </Row>
      <ProgressBar value={0} aria-label="Nothing" />
      <ProgressBar value={62} aria-label="Most" />
      <Row>
        <ProgressRing value={25} />
        <ProgressRing value={80} size={24} />
      </Row>
      <div className="grid justify-items-start gap-2 text-ui">
        <CopyableText value="INV-2026-00481" />
        <RelativeTime date={threeDaysAgo} className="text-muted" />
      </div>
      <ScrollArea showFadeIndicators className="h-28 rounded-md shadow-card">
        <ul className="grid gap-1 p-3 text-ui">
          {Array.from({ length: 14 }, (_, line) => `Line ${line + 1}`).map((line) => (
            <li key={line}>{line}</li>
          ))}
        </ul>
      </ScrollArea>
    </GalleryCard>
  );
}

/**
 * Goes through the notice without a tone and then success, warning and danger. Only the warning
 * has a title and an action, so it shows the fullest layout. Its button has no click handler and
 * serves for looks alone.
 */
function Notices() {
  const { t } = useI18n();
  return (
    <GalleryCard title="Notices and empty places">
      <Notice>{t('common.autoReportHint')}</Notice>
      <Notice tone="success">{t('dialogs.vendorUpdateToast')}</Notice>
      <Notice
        tone="warning"
        title={t('common.futureDate')}
        actions={
          <Button variant="outline" size="sm">
            {t('common.rename')}
          </Button>
        }
      >
        {t('common.skipBeforeHint')}
      </Notice>
      <Notice tone="danger">{t('dialogs.vendorDeleteError')}</Notice>
      <EmptyState
        picture={<DocumentIllustration />}
        title={t('common.noDeletedDocuments')}
        description={t('common.deletedHint')}
      />
    </GalleryCard>
  );
}

/**
 * The dot pulses for the amber entry only, since `pulsing` is compared with the tone for each row.
 * The note in red sits inside the same `CardList` as the rows, so it shows how a closing remark
 * looks within the card. The count in "Show 8 more" is plain text and has no link to the length of
 * `runs`.
 */
function Lists() {
  return (
    <GalleryCard title="Lists of a page">
      <div className="grid gap-2">
        <SectionHeading icon={<ListChecksIcon />}>Integrations</SectionHeading>
        <CardList>
          {runs.map(({ name, tone, text }) => (
            <div key={name} className="flex h-11 items-center gap-3 px-4 text-ui">
              <StatusDot tone={tone} pulsing={tone === 'amber'} />
              <span className="flex-1 font-medium">{name}</span>
              <StatusText tone={tone}>{text}</StatusText>
            </div>
          ))}
          <CardNote tone="red">One integration could not finish.</CardNote>
        </CardList>
        <ShowMoreButton>Show 8 more</ShowMoreButton>
      </div>
    </GalleryCard>
  );
}

/**
 * The tabs are uncontrolled and start on "documents". A trigger finds its panel through an equal
 * `value`. "deleted" has no panel, which goes unnoticed only because its trigger is disabled;
 * enabling it calls for a `TabsContent` with that value.
 */
function TabsAndTable() {
  const { t } = useI18n();
  // Index 1 sets both `data-state` and `checked`, so the row's highlight and its checkbox agree;
  // change the two together. The other figures also come from the index: the numbers run from
  // INV-2026-0481 to INV-2026-0484, where the zero before the braces is literal text, and the
  // amounts are 48.90, 97.80, 146.70 and 195.60. `toFixed(2)` keeps the trailing zero, and
  // `tabular-nums` with right alignment puts the decimals under each other.
  return (
    <GalleryCard title="Tabs and tables" wide>
      <Tabs defaultValue="documents">
        <TabsList>
          <TabsTrigger value="documents">{t('common.allInvoices')}</TabsTrigger>
          <TabsTrigger value="transactions">{t('common.transactions')}</TabsTrigger>
          <TabsTrigger value="deleted" disabled>
            {t('common.recentlyDeleted')}
          </TabsTrigger>
        </TabsList>
        <TabsContent value="documents">
          <Table>
            <TableHeader>
              <TableRow>
                <TableHead>
                  <Checkbox aria-label="All" />
                </TableHead>
                <TableHead>{t('common.vendor')}</TableHead>
                <TableHead>{t('common.invoiceId')}</TableHead>
                <TableHead className="text-right">{t('common.amount')}</TableHead>
              </TableRow>
            </TableHeader>
            <TableBody>
              {runs.map(({ name }, index) => (
                <TableRow key={name} data-state={index === 1 ? 'selected' : undefined}>
                  <TableCell>
                    <Checkbox checked={index === 1} aria-label={name} />
                  </TableCell>
                  <TableCell className="font-medium">{name}</TableCell>
                  <TableCell className="text-muted">INV-2026-0{481 + index}</TableCell>
                  <TableCell className="text-right font-medium tabular-nums">
                    {(48.9 * (index + 1)).toFixed(2)} €
                  </TableCell>
                </TableRow>
              ))}
            </TableBody>
          </Table>
        </TabsContent>
        <TabsContent value="transactions" className="text-ui text-muted">
          {t('common.onlyUnmatched')}
        </TabsContent>
      </Tabs>
    </GalleryCard>
  );
}

/**
 * Sets the favicon up by provider, by fallback icon, in dev mode, and with separate classes for
 * the container and the picture. Three of the icons get `size-5` and the other four no class, so
 * the latter show the size they have by themselves.
 */
function Pictures() {
  return (
    <GalleryCard title="Icons and pictures" wide>
      <div className="flex flex-wrap items-center gap-8">
        <DocumentIllustration />
        <Row>
          <Favicon provider="mail" />
          <Favicon provider="local" />
          <Favicon fallbackIcon={CloudIcon} />
          <Favicon fallbackIcon={CloudIcon} isDevMode />
          <Favicon provider="mail" containerClassName="size-10" className="size-6" />
        </Row>
        <Row>
          <CloudIcon className="size-5" />
          <MailIcon className="size-5" />
          <ShieldCheckIcon className="size-5" />
          <LockIcon />
          <DoubleCheckIcon />
          <DocumentIcon />
          <LocalFileIcon />
        </Row>
        <QrCode text="https://quillkite.example/connect/3f9c1a" label="Connection code" className="size-24" />
      </div>
    </GalleryCard>
  );
}
