import { useNavigate, useParams } from 'react-router';
import { IntegrationSettingsPanel } from '#renderer/integrations/settings/integration-settings-panel.tsx';
import { Card } from '#renderer/kit/card.tsx';
import { PageBody } from '#renderer/kit/page-body.tsx';

export function IntegrationSettingsPage() {
  const { orgId, instanceId } = useParams();
  const navigate = useNavigate();
  if (!instanceId) return null;
  return (
    <PageBody>
      <Card>
        <IntegrationSettingsPanel
          key={instanceId}
          instanceId={instanceId}
          onDelete={() => void navigate(`/org/${orgId}/settings/general`)}
        />
      </Card>
    </PageBody>
  );
}
