import { Tabs, TabsContent, TabsList, TabsTrigger } from '#renderer/kit/tabs.tsx';
import { useI18n } from '#renderer/kit/use-i18n.ts';
import { clientSetups } from '#renderer/settings/agents/client-setups.ts';
import { CopyButton } from '#renderer/settings/agents/copy-button.tsx';

const clients = [
  { id: 'codex', name: 'Codex', instruction: 'automation.codexInstruction', copied: 'automation.codexSetupCopied' },
  { id: 'claude', name: 'Claude', instruction: 'automation.claudeInstruction', copied: 'automation.claudeSetupCopied' },
  { id: 'cursor', name: 'Cursor', instruction: 'automation.cursorInstruction', copied: 'automation.cursorSetupCopied' },
] as const;

export interface McpClientSetupGuideProps {
  url: string;
  /** Value of the header that the server asks for. */
  authorization: string;
}

/** For each of the known agents a text to copy. */
export function McpClientSetupGuide({ url, authorization }: McpClientSetupGuideProps) {
  const { t } = useI18n();
  return (
    <div className="grid gap-2">
      <h3 className="text-ui font-medium">{t('automation.setupGuide')}</h3>
      <Tabs defaultValue="codex" className="min-w-0 rounded-lg shadow-control">
        <TabsList aria-label={t('automation.agentSetup')}>
          {clients.map(({ id, name }) => (
            <TabsTrigger key={id} value={id}>
              {name}
            </TabsTrigger>
          ))}
        </TabsList>
        {clients.map(({ id, instruction, copied }) => (
          <TabsContent key={id} value={id} className="grid gap-3 p-4">
            <p className="text-ui text-pretty text-muted">{t(instruction)}</p>
            <CopyableCodeBlock
              code={clientSetups[id](url, authorization)}
              isCommand={id === 'claude'}
              message={t(copied)}
            />
            {id === 'claude' && (
              <details className="text-ui">
                <summary className="w-fit cursor-pointer rounded-xs font-medium focus-ring">
                  {t('automation.claudeDesktopChatSetup')}
                </summary>
                <div className="mt-3 grid gap-3">
                  <p className="text-pretty text-muted">{t('automation.claudeDesktopInstruction')}</p>
                  <CopyableCodeBlock
                    code={clientSetups.claudeChat(url, authorization)}
                    message={t('automation.claudeChatSetupCopied')}
                  />
                </div>
              </details>
            )}
          </TabsContent>
        ))}
      </Tabs>
    </div>
  );
}

interface CopyableCodeBlockProps {
  code: string;
  isCommand?: boolean;
  message: string;
}

function CopyableCodeBlock({ code, isCommand = false, message }: CopyableCodeBlockProps) {
  const { t } = useI18n();
  return (
    <div className="grid min-w-0 gap-2 rounded-md bg-press p-2">
      <CopyButton text={code} message={message} variant="secondary" size="sm" className="justify-self-end">
        {t(isCommand ? 'automation.copyCommand' : 'automation.copyConfig')}
      </CopyButton>
      <pre className="max-h-40 overflow-auto px-1 pb-1 font-mono text-small break-words whitespace-pre-wrap select-text">
        {code}
      </pre>
    </div>
  );
}
