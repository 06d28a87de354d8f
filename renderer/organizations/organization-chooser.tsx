import { useNavigate } from 'react-router';
import { CreateOrganizationForm } from '#renderer/organizations/create-organization-form.tsx';

/** Lists the account's organizations; creates or joins one. */
export function OrganizationChooser() {
  const navigate = useNavigate();
  return (
    <div className="grid h-full place-items-center overflow-y-auto bg-canvas p-6">
      <div className="w-full max-w-md">
        <CreateOrganizationForm onCreate={({ $jazz }) => void navigate(`/org/${$jazz.id}`)} />
      </div>
    </div>
  );
}
