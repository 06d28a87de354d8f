/*
 * Gives a step's action its label key and its icon. The labels cover every action by type, while
 * the icons cover some and fall back to a common one.
 */
import {
  CircleDotIcon,
  FileTextIcon,
  GlobeIcon,
  ListIcon,
  type LucideIcon,
  MousePointerClickIcon,
  OctagonXIcon,
  PuzzleIcon,
  TextSelectIcon,
} from 'lucide-react';
import type { LabelKey } from '#i18n/translations.ts';
import type { Step } from '#main/plugin-format/step-format.ts';

/**
 * A full record: an action added to the step format fails the type check until it has a label
 * here. Cards title a `runSnippet` step by the name of its snippet instead of by this label.
 */
export const stepActionLabelKeys: Readonly<Record<Step['action'], LabelKey>> = {
  navigate: 'integrations.actionNavigate',
  waitForElement: 'integrations.actionWaitForElement',
  runJs: 'integrations.actionRunJs',
  checkElementExists: 'integrations.actionCheckElement',
  checkURL: 'integrations.actionCheckUrl',
  waitForURL: 'integrations.actionWaitForUrl',
  click: 'integrations.actionClick',
  type: 'integrations.actionType',
  dropdownSelect: 'integrations.actionDropdown',
  printPdf: 'integrations.actionPrintPdf',
  waitForPdfDownload: 'integrations.actionWaitPdf',
  runSnippet: 'integrations.actionRunSnippet',
  waitForNavigation: 'integrations.actionWaitNavigation',
  waitForNetworkIdle: 'integrations.actionWaitNetwork',
  waitForCondition: 'integrations.actionWaitCondition',
  stop: 'integrations.actionStop',
  sleep: 'integrations.actionSleep',
  downloadPdf: 'integrations.actionDownloadPdf',
  downloadBase64Pdf: 'integrations.actionDownloadBase64Pdf',
  extractNetworkResponse: 'integrations.actionExtractNetwork',
  extract: 'integrations.actionExtract',
  exposeOption: 'integrations.actionExposeOption',
  promptOptionSelection: 'integrations.actionPromptOption',
  extractAll: 'integrations.actionExtractAll',
  if: 'integrations.actionIf',
};

/**
 * Partial on purpose of the type, so a new action compiles without an entry. The three PDF actions
 * listed share one icon.
 */
const icons: Readonly<Partial<Record<Step['action'], LucideIcon>>> = {
  navigate: GlobeIcon,
  click: MousePointerClickIcon,
  runSnippet: PuzzleIcon,
  extract: TextSelectIcon,
  extractAll: ListIcon,
  stop: OctagonXIcon,
  downloadPdf: FileTextIcon,
  printPdf: FileTextIcon,
  waitForPdfDownload: FileTextIcon,
};

export function StepActionIcon({ action }: { action: Step['action'] }) {
  // `printPdf` gives the file icon; `sleep` has no entry and gets the dot. The capital letter is
  // needed for JSX to treat the variable as a component.
  const Icon = icons[action] ?? CircleDotIcon;
  return <Icon className="size-4 shrink-0 text-muted" />;
}
